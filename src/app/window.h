#pragma once

#include <SDL.h>
#include <cairo.h>

#include <string>
#include <vector>

#include "stage/stage.h"

// The window of the game: passes the player's input to a stage, and shows its picture.
class Window {
public:
    struct NoDisplay {};

    Window();  // throws NoDisplay
    ~Window();
    Window(const Window&) = delete;
    void drawIcon(Stage& stage);

    // Sleeps until there is input or the stage has something to do, and delivers the input.
    void deliver(Stage& stage);
    void show(Stage& stage);

private:
    struct Finger {
        SDL_FingerID id;
        Point at;
        bool isPointer;  // the first one acts as the mouse
    };

    void openCanvas();                        // again after each change of the window's size
    Point onStage(double x, double y) const;  // from 0 to 1 across the window
    void hear(Stage& stage, const SDL_Event& event);
    void hearMouse(Stage& stage, Uint32 type, int x, int y);
    void hearFinger(Stage& stage, const SDL_TouchFingerEvent& event);
    void hearKey(Stage& stage, const SDL_KeyboardEvent& event);
    void hearWindow(Stage& stage, const SDL_WindowEvent& event);
    void fillScreen();  // switches full screen on or off
    void letGo(Stage& stage);

    SDL_Window* window = nullptr;
    SDL_Surface* pixels = nullptr;      // the window's own
    cairo_surface_t* canvas = nullptr;  // over the same pixels
    bool visible = true;
    bool uncovered = true;   // the system wants the picture redrawn
    double nextPicture = 0;  // earliest time for the next painting
    bool behind = false;     // the stage may have changed since the last picture

    std::vector<int> heldKeys;
    std::vector<Finger> fingers;
    std::string clipboard;
};
