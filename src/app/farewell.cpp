#include "app/farewell.h"

#include <X11/Xlib.h>

#include <csignal>
#include <cstdlib>

static Stage* played;

// Xlib would end the program here, and nothing of it may be called any more.
static int displayIsGone(Display*) {
    if (played) played->send(On::exiting);
    std::_Exit(1);
}

Farewell::Farewell(Stage& stage) {
    played = &stage;
    XSetIOErrorHandler(displayIsGone);
    // SDL hears of SIGTERM, and tells the window. Who started the game with nohup wants it to go on.
    if (std::signal(SIGHUP, [](int) { std::raise(SIGTERM); }) == SIG_IGN) std::signal(SIGHUP, SIG_IGN);
}

Farewell::~Farewell() { played = nullptr; }
