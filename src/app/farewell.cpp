#include "app/farewell.h"

#include <X11/Xlib.h>

#include <csignal>
#include <cstdlib>

static Stage* played;

// Xlib ends the program after this, and no Xlib function may be called any more.
static int displayIsGone(Display*) {
    if (played) played->send(On::exiting);
    std::_Exit(1);
}

Farewell::Farewell(Stage& stage) {
    played = &stage;
    XSetIOErrorHandler(displayIsGone);
    // SDL catches SIGTERM, and tells the window. A game started with nohup goes on ignoring SIGHUP.
    if (std::signal(SIGHUP, [](int) { std::raise(SIGTERM); }) == SIG_IGN) std::signal(SIGHUP, SIG_IGN);
}

Farewell::~Farewell() { played = nullptr; }
