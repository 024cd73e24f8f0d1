#pragma once

#include <string>

#include "stage/clip.h"
#include "stage/sound.h"

class Engine;
struct CoveringScreen;

// Pictures that cover the room (defeat, an item to look at, the lock with its keypad), and the way to skip
// the intro.
class Screens {
public:
    explicit Screens(Engine& game) : engine(game) {}

    // Each picture is shown by a SCREEN task, which ends when the player closes it.
    void ShowScreen(CoveringScreen& task);
    void HideScreenMovie();  // if its task asks for it

    // --- their buttons
    void CloseLoseScreen();
    void CloseScreen();
    void PressKeypadDigit(Clip button);
    void ClearKeypad();
    void AcceptKeypad();  // the variable CLAVE_INGRESADA gets the code
    void CloseKeypad();   // the variable stays "UNDEFINED"

    // --- skipping the intro
    void ShowSkipIntro();  // the score timer stops meanwhile
    void HideSkipIntro();
    void LeaveIntro();

    Engine& engine;
    Clip curMovieScreen;
    Clip SkipIntroText;
    std::string CodigoIngresado;  // the code last confirmed on the keypad

private:
    void SetupLoseScreen();
    void SetupKeypad();
    void finishTaskOf(const char* screen);
    Clip typedCode() const;

    ChannelRef loseSound;
};
