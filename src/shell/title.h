#pragma once

#include <string_view>

#include "stage/clip.h"

class Engine;

// The title screen and the way into the game. Its pages are frames of one clip.
class Title {
public:
    explicit Title(Engine& game) : engine(game) {}

    void SetupRootFrame();  // when the root reaches the title, and the game
    void setupTitleScreen();
    void OnPointerUp(Point point);
    void startGame();  // leaves the title
    void ShowEndScreen();

    Engine& engine;

private:
    void OnPlayButton();

    struct Button {
        std::string_view page, clip;
        void (Title::*press)();
    };
    static const Button buttons[];
};
