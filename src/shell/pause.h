#pragma once

#include <functional>
#include <vector>

#include "stage/clip.h"

class Engine;

// The game stands still behind the menu, behind a hint, and while it is saved. To pause, to go on and to save
// are one step each, between two frames, so nothing is caught half done.
class Pause {
public:
    explicit Pause(Engine& game) : engine(game) {}

    void InstallDeviceListeners();
    void OnHintButton();
    void RequestPause();  // opens the menu, or closes it and goes on; while the game loads, it waits
    void ProcessPause();  // the work of a frame during a pause

    void PauseGame();
    void RestartGame();      // undoes the pause, also that of a game which has just been loaded
    void ContinueAfterAd();  // it has closed, or never showed

    // --- saving; it happens a frame later, so that the player sees it
    // A save that fails ends in the menu, whatever was to come next.
    void SaveThen(std::function<void()> next);
    void SaveAndLeave();
    void SaveByItself();  // and play goes on
    bool SaveAtOnce();    // for no frame may follow. False if there is a game and it can't be saved
    void GoOn();          // or, if nobody sees the game, waits in the menu
    void OpenMenu();

    Engine& engine;
    bool PauseRequested = false;    // waits until play begins
    bool AppActive = true;          // the window is seen
    std::vector<Clip> PausedClips;  // they played when the pause began, and play on afterwards

private:
    // --- the program is left or closed, or the back key pressed (device_events.cpp)
    void onDeactivate();
    void onBackKey();
    void onBackKeyUp();
    bool mayClose();
    void silenceTheEnd();

    // --- the pause itself
    void hold();  // clips, sounds and music
    void release();

    std::function<void()> afterSave;  // while the game is being saved
    int framesBeforeSave = 0;
    bool leaves = false;  // the player wants to
    void tellOfFailure();
    double LastBackKeyTime = -1000;  // never
    bool BackKeyHeld = false;
};
