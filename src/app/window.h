#pragma once

#include <SDL.h>
#include <cairo.h>

#include <string>
#include <vector>

#include "stage/stage.h"

// The window of the game: hands what the player does to a stage, and shows its picture.
class Window {
public:
    struct NoDisplay {};

    Window();  // throws NoDisplay
    ~Window();
    Window(const Window&) = delete;
    void drawIcon(Stage& stage);

    // Sleeps until the player does something or the stage has something to do, and delivers what he did.
    void deliver(Stage& stage);
    void show(Stage& stage);

private:
    struct Finger {
        SDL_FingerID id;
        Point at;
        bool isPointer;  // the first one is what the mouse is elsewhere
    };

    void openCanvas();
    Point onStage(double x, double y) const;  // from 0 to 1 across the window
    void hear(Stage& stage, const SDL_Event& event);
    void hearMouse(Stage& stage, Uint32 type, int x, int y);
    void hearFinger(Stage& stage, const SDL_TouchFingerEvent& event);
    void hearKey(Stage& stage, const SDL_KeyboardEvent& event);
    void hearWindow(Stage& stage, const SDL_WindowEvent& event);
    void fillScreen();  // or no longer
    void letGo(Stage& stage);

    SDL_Window* window = nullptr;
    SDL_Surface* pixels = nullptr;      // the window's own
    cairo_surface_t* canvas = nullptr;  // over the same pixels
    bool visible = true;
    bool uncovered = true;   // the system wants the picture again
    double nextPicture = 0;  // not before
    bool behind = false;     // there may be more to see than the window shows

    std::vector<int> heldKeys;
    std::vector<Finger> fingers;
    std::string clipboard;
};
