#include "app/farewell.h"

#include <X11/Xlib.h>

#include <csignal>
#include <cstdlib>

static Stage* played;

// Xlib would end the program here, and nothing of it may be called any more.
static int displayIsGone(Display*) {
    played->send(On::exiting);
    std::_Exit(1);
}

void saveWhenEndedFromOutside(Stage& stage) {
    played = &stage;
    XSetIOErrorHandler(displayIsGone);
    // SDL hears of SIGTERM, and has the window say so.
    if (std::signal(SIGHUP, [](int) { std::raise(SIGTERM); }) == SIG_IGN) std::signal(SIGHUP, SIG_IGN);  // nohup
}
