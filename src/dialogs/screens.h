#pragma once

#include <string>

#include "stage/clip.h"

class Engine;

// Pictures that cover the room (defeat, a document, the lock with its keypad), the countdown, and the way to
// skip the intro.
class Screens {
public:
    explicit Screens(Engine& game) : engine(game) {}

    void HideOverlayScreens();
    void HideTimers();
    void HideScreenMovie();
    void ShowSkipIntro();
    void HideSkipIntro();
    void SkipIntro();
    void RememberTimerDisplays();

    Engine& engine;
    Clip curMovieScreen, LastMovieScreen;
    bool SkipIntroVisible = false;
    Clip SkipIntroText;
    std::string TextoIngresoCodigo, CodigoIngresado;  // typed on the keypad; confirmed last

    // The countdown as it stood at the last pause, for saved games.
    struct TimerDisplay {
        bool Visible = false;
        double Alpha = 1;
        std::string Text;
    };
    TimerDisplay mcTimer, mcTimerB, mcTimer2;
};
