#pragma once

#include "stage/clip.h"

class Engine;

// The title screen and the way into the game.
class Title {
public:
    explicit Title(Engine& game) : engine(game) {}

    void SetupRootFrame();  // when the root reaches the title, and the game
    void OnPointerUp(Point) {}
    void startGame();       // leaves the title
    void ShowEndScreen();

    Engine& engine;
};
