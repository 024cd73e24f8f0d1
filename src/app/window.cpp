/*
 * Carries the player's input from SDL to the stage, and the stage's picture to the screen. In each
 * round of the main loop deliver sleeps, then passes the waiting events to hear, which sorts them
 * by kind; after the stage's turn, show paints and copies the changes. Cairo paints straight into
 * the pixels of SDL's window surface, so both are renewed together when the size changes. show and
 * deliver share nextPicture and behind, which hold painting to about 60 pictures a second.
 */
#include "app/window.h"

#include <algorithm>
#include <cmath>
#include <cstdlib>
#include <stdexcept>
#include <utility>

#include "stage/painter.h"

namespace {

// The code by which the stage knows a key, as on a desktop keyboard; 0 if the game doesn't use it.
int keyCode(const SDL_Keysym& key) {
    // Letters and digits by their labels; on a keyboard without Latin letters by their position.
    if (key.sym >= 'a' && key.sym <= 'z') return key.sym - 'a' + 'A';
    if (key.sym >= '0' && key.sym <= '9') return key.sym;
    // SDL numbers the letter positions in a row, so the distance from A carries over: position Q
    // is 16 after A and gives 81, the code of 'Q'.
    if (key.scancode >= SDL_SCANCODE_A && key.scancode <= SDL_SCANCODE_Z)
        return key.scancode - SDL_SCANCODE_A + 'A';
    if (key.sym >= SDLK_F1 && key.sym <= SDLK_F12) return key.sym - SDLK_F1 + 112;
    switch (key.sym) {
        case SDLK_BACKSPACE:
            return 8;
        case SDLK_TAB:
            return 9;
        case SDLK_RETURN:
        case SDLK_KP_ENTER:
            return 13;
        case SDLK_LSHIFT:
        case SDLK_RSHIFT:
            return 16;
        case SDLK_LCTRL:
        case SDLK_RCTRL:
            return 17;
        case SDLK_LALT:
            return 18;
        case SDLK_AC_BACK:  // on phones
        case SDLK_ESCAPE:
            return Stage::escapeKey;
        case SDLK_SPACE:
            return 32;
        case SDLK_PAGEUP:
            return 33;
        case SDLK_PAGEDOWN:
            return 34;
        case SDLK_END:
            return 35;
        case SDLK_HOME:
            return 36;
        case SDLK_LEFT:
            return 37;
        case SDLK_UP:
            return 38;
        case SDLK_RIGHT:
            return 39;
        case SDLK_DOWN:
            return 40;
        case SDLK_DELETE:
            return 46;
        default:
            return 0;
    }
}

// Exactly in the proportions of the stage, so that there are no black bars.
SDL_Point firstSize() {
    // The usable bounds leave out panels, but not the window's own title bar.
    constexpr int titleBar = 40;
    int percent = 160;
    SDL_Rect screen;
    // Rounded down to a whole percent, so that the window still fits: a scale of 1.237 gives 123.
    // If SDL can't tell the bounds, 160 stands.
    if (SDL_GetDisplayUsableBounds(0, &screen) == 0)
        percent = std::min(percent, int(100 * Stage::fit(screen.w, screen.h - titleBar).scale));
    return {int(Stage::width) * percent / 100, int(Stage::height) * percent / 100};
}

}  // namespace

// The hints are set before the steps that read them: starting SDL and creating the window. No
// destructor runs after a constructor throws, so once SDL has started, the ways out with NoDisplay
// call SDL_Quit themselves.
Window::Window() {
    SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0");  // touches are not sent as mouse events
    SDL_SetHint(SDL_HINT_VIDEO_X11_NET_WM_BYPASS_COMPOSITOR, "0");
    // Otherwise SDL swallows the click that brings the window to the front, and the player has to
    // click again.
    SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1");
    // With SDL's default, closing the window would also send SDL_QUIT, for which hear ends the
    // game without asking mayClose.
    SDL_SetHint(SDL_HINT_QUIT_ON_LAST_WINDOW_CLOSE, "0");  // the game may ask something first
    // Wayland can't work without this folder, and complains about it.
    if (!std::getenv("XDG_RUNTIME_DIR")) SDL_SetHint(SDL_HINT_VIDEODRIVER, "x11,kmsdrm");
    if (SDL_Init(SDL_INIT_VIDEO) != 0) throw NoDisplay();
    // Without a display SDL falls back on a driver that shows nothing.
    const std::string driver = SDL_GetCurrentVideoDriver();
    if (driver == "offscreen" || driver == "dummy") {
        SDL_Quit();
        throw NoDisplay();
    }
    // X11 reads the picture directly from memory. Elsewhere SDL needs OpenGL.
    if (driver == "x11") SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0");
    const SDL_Point size = firstSize();
    window = SDL_CreateWindow("Wendral Guy", SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED, size.x, size.y,
                              SDL_WINDOW_RESIZABLE | SDL_WINDOW_ALLOW_HIGHDPI);
    if (!window) {
        SDL_Quit();
        throw NoDisplay();
    }
    SDL_SetWindowMinimumSize(window, 320, 200);
    openCanvas();
}

// The canvas points into pixels that SDL frees with the window, so it goes first.
Window::~Window() {
    cairo_surface_destroy(canvas);
    SDL_DestroyWindow(window);
    SDL_Quit();
}

void Window::drawIcon(Stage& stage) {
    constexpr int size = 128;
    const Clip drawing = stage.make("icon", "icon");
    if (!drawing) return;
    // Both formats are 32-bit words with alpha in the top byte, so Cairo can draw directly into
    // SDL's memory. SDL clears a new surface, so what the drawing leaves out stays transparent.
    SDL_Surface* icon = SDL_CreateRGBSurfaceWithFormat(0, size, size, 32, SDL_PIXELFORMAT_ARGB8888);
    if (!icon) return;
    cairo_surface_t* surface = cairo_image_surface_create_for_data(
        static_cast<unsigned char*>(icon->pixels), CAIRO_FORMAT_ARGB32, icon->w, icon->h, icon->pitch);
    cairo_t* on = cairo_create(surface);
    cairo_scale(on, size / 64.0, size / 64.0);
    Painter::paintOnce(*drawing.node, on);
    cairo_destroy(on);
    cairo_surface_destroy(surface);
    // SDL keeps its own copy of the icon, so the surface can be freed right after.
    SDL_SetWindowIcon(window, icon);
    SDL_FreeSurface(icon);
}

// After a change of size the old window surface is no longer valid, nor is a canvas over it. The
// canvas is set to null before anything can throw, or the destructor would destroy it a second
// time.
void Window::openCanvas() {
    cairo_surface_destroy(std::exchange(canvas, nullptr));
    pixels = SDL_GetWindowSurface(window);
    if (!pixels) throw std::runtime_error(std::string("The window can't be painted: ") + SDL_GetError());
    canvas = cairo_image_surface_create_for_data(static_cast<unsigned char*>(pixels->pixels),
                                                 CAIRO_FORMAT_RGB24, pixels->w, pixels->h, pixels->pitch);
}

void Window::deliver(Stage& stage) {
    double sleep = stage.untilNextTurn();
    // The last show came too early to paint, so wake when the picture is due, but no later than
    // the stage's next turn. With the picture due in 6.7 ms and the turn in 40, this sleeps 6.7.
    // The clamp needs a `sleep` of at least 0.
    if (behind) sleep = std::clamp(nextPicture - stage.now(), 0.0, sleep);
    SDL_Event event;
    // Rounded up, 6.7 to 7: rounded down, it would wake just before the time and go round again
    // for nothing.
    if (!SDL_WaitEventTimeout(&event, int(std::ceil(sleep)))) return;
    do {
        hear(stage, event);
    } while (!stage.exitCode() && SDL_PollEvent(&event));
}

void Window::hear(Stage& stage, const SDL_Event& event) {
    switch (event.type) {
        case SDL_MOUSEMOTION:
            return hearMouse(stage, event.type, event.motion.x, event.motion.y);
        case SDL_MOUSEBUTTONDOWN:
        case SDL_MOUSEBUTTONUP:
            if (event.button.button == SDL_BUTTON_LEFT)
                hearMouse(stage, event.type, event.button.x, event.button.y);
            return;
        case SDL_FINGERDOWN:
        case SDL_FINGERMOTION:
        case SDL_FINGERUP:
            return hearFinger(stage, event.tfinger);
        case SDL_KEYDOWN:
        case SDL_KEYUP:
            return hearKey(stage, event.key);
        case SDL_WINDOWEVENT:
            return hearWindow(stage, event.window);
        case SDL_CLIPBOARDUPDATE:
            if (char* text = SDL_GetClipboardText()) {
                // Remembered here too, so that show doesn't take the text for a new one from the
                // game and send it back to the system.
                clipboard = text;
                stage.setClipboard(clipboard);
                SDL_free(text);
            }
            return;
        case SDL_QUIT:  // requested by the system, which waits for no answer
            stage.send(On::exiting);
            stage.exit(0);
            return;
    }
}

Point Window::onStage(double x, double y) const {
    // Fractions of the window fit both mouse and finger positions, whatever the pixel density: 0.5
    // in a surface 1280 pixels wide is pixel 640, which fit then turns into stage coordinates.
    return Stage::fit(pixels->w, pixels->h).toStage({x * pixels->w, y * pixels->h});
}

void Window::hearMouse(Stage& stage, Uint32 type, int x, int y) {
    int width, height;  // in mouse coordinates, which are not always pixels
    SDL_GetWindowSize(window, &width, &height);
    const Point point = onStage(double(x) / width, double(y) / height);
    if (type == SDL_MOUSEMOTION)
        SDL_GetMouseState(nullptr, nullptr) ? stage.pointerMoved(point) : stage.mouseMoved(point);
    else
        stage.send(type == SDL_MOUSEBUTTONDOWN ? On::pointerDown : On::pointerUp, {.point = point});
}

void Window::hearFinger(Stage& stage, const SDL_TouchFingerEvent& event) {
    const Event data{.point = onStage(event.x, event.y), .touch = int(event.fingerId)};
    auto finger =
        std::find_if(fingers.begin(), fingers.end(), [&](const Finger& f) { return f.id == event.fingerId; });
    // A finger becomes the pointer only if no other is down. When it lifts, the remaining ones
    // don't take over: the next pointer is the first finger after all have been lifted.
    if (event.type == SDL_FINGERDOWN) {
        const bool first = fingers.empty();
        fingers.push_back({event.fingerId, data.point, first});
        stage.send(On::touchBegin, data);
        if (first) stage.send(On::pointerDown, data);
    } else if (finger != fingers.end()) {
        // Copied, because the erase below makes `finger` invalid. Fingers that letGo has already
        // released are no longer in the list, so their later movements and lifting are ignored.
        const bool isPointer = finger->isPointer;
        if (event.type == SDL_FINGERMOTION) {
            // letGo needs the last place, to say where the finger was released.
            finger->at = data.point;
            if (isPointer) stage.pointerMoved(data.point);
            stage.send(On::touchMove, data);
        } else {
            fingers.erase(finger);
            stage.send(On::touchEnd, data);
            if (isPointer) stage.send(On::pointerUp, data);
        }
    }
}

void Window::fillScreen() {
    const bool filled = SDL_GetWindowFlags(window) & SDL_WINDOW_FULLSCREEN;
    SDL_SetWindowFullscreen(window, filled ? 0 : SDL_WINDOW_FULLSCREEN_DESKTOP);
}

void Window::hearKey(Stage& stage, const SDL_KeyboardEvent& event) {
    const SDL_Keysym& key = event.keysym;
    if (key.sym == SDLK_F11 || (key.sym == SDLK_RETURN && key.mod & KMOD_ALT)) {
        // Repeats are left out, or holding the key would switch back and forth. The stage hears
        // neither the press nor the release of this key.
        if (event.type == SDL_KEYDOWN && !event.repeat) fillScreen();
        return;
    }
    const int code = keyCode(key);
    // A held key counts once; only the back key needs its repeats.
    if (!code || (event.repeat && code != Stage::escapeKey)) return;
    // Removed first in either case, so that repeats of the back key don't enter it twice.
    std::erase(heldKeys, code);
    if (event.type == SDL_KEYDOWN) heldKeys.push_back(code);
    stage.send(event.type == SDL_KEYDOWN ? On::keyDown : On::keyUp, {.key = code});
}

void Window::hearWindow(Stage& stage, const SDL_WindowEvent& event) {
    if (event.event == SDL_WINDOWEVENT_SIZE_CHANGED) openCanvas();
    if (event.event == SDL_WINDOWEVENT_EXPOSED) uncovered = true;
    if (event.event == SDL_WINDOWEVENT_FOCUS_LOST) {
        letGo(stage);
        stage.send(On::focusLost);
    }
    if (event.event == SDL_WINDOWEVENT_LEAVE) stage.pointerMoved(stage.pointer());  // the mouse has left
    if (event.event == SDL_WINDOWEVENT_CLOSE) {
        // Without a mayClose the window closes at once. If it refuses, the game goes on.
        if (!stage.mayClose || stage.mayClose()) return stage.exit(0);
        if (!visible) SDL_RestoreWindow(window);  // to show what the game asks
    }

    // Compared after each window event that doesn't end the game, so hiding, minimizing and
    // restoring need no cases of their own, and the stage hears only real changes.
    const bool now = !(SDL_GetWindowFlags(window) & (SDL_WINDOW_HIDDEN | SDL_WINDOW_MINIMIZED));
    if (now != visible) stage.send(now ? On::activate : On::deactivate);
    visible = now;
}

// Releases all keys and fingers: if they are lifted over another window, nothing reports it.
void Window::letGo(Stage& stage) {
    // The list is emptied before the stage hears of the first release; the loop runs over the old
    // contents.
    for (int key : std::exchange(heldKeys, {})) stage.send(On::keyUp, {.key = key});
    for (const Finger& finger : std::exchange(fingers, {})) {
        const Event data{.point = finger.at, .touch = int(finger.id)};
        stage.send(On::touchEnd, data);
        if (finger.isPointer) stage.send(On::pointerUp, data);
    }
}

void Window::show(Stage& stage) {
    if (stage.clipboard() != clipboard) {
        clipboard = stage.clipboard();
        SDL_SetClipboardText(clipboard.c_str());
    }
    SDL_ShowCursor(stage.systemPointer() ? SDL_ENABLE : SDL_DISABLE);
    stage.keepAwake() ? SDL_DisableScreenSaver() : SDL_EnableScreenSaver();

    // Tells deliver to wake for the postponed picture. An uncovered window doesn't wait for it,
    // and a hidden one isn't painted at all.
    behind = stage.now() < nextPicture;
    if (!visible || (behind && !uncovered)) return;
    std::vector<Pixels> areas = stage.paint(canvas);
    // paint reports just what it changed, but the system needs the whole picture again.
    if (uncovered) areas = {{0, 0, pixels->w, pixels->h}};
    // nextPicture stays as it is, so a round without changes doesn't delay the next real picture.
    if (areas.empty()) return;
    std::vector<SDL_Rect> changed;
    for (const Pixels& area : areas) changed.push_back({area.left, area.top, area.width(), area.height()});
    SDL_UpdateWindowSurfaceRects(window, changed.data(), int(changed.size()));
    constexpr double refresh = 1000 / 60.0;  // more pictures than that would not be noticed
    nextPicture = stage.now() + refresh;
    uncovered = false;
}
