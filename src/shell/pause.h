#pragma once

#include <functional>
#include <vector>

#include "stage/clip.h"

class Engine;

// The game is paused behind the menu, behind a hint, and while it is saved. Pausing, resuming and saving are
// one step each, between two frames, so nothing is interrupted halfway.
class Pause {
public:
    explicit Pause(Engine& game) : engine(game) {}

    void InstallDeviceListeners();
    void OnHintButton();
    void RequestPause();  // opens the menu, or closes it and resumes; while the game loads, it waits
    void ProcessPause();  // the work of a frame during a pause

    void PauseGame();
    void RestartGame();      // ends the pause, also that of a game that has just been loaded
    void ContinueAfterAd();  // the advert has closed, or never appeared

    // --- saving happens a few frames later, so that the player sees it
    // If saving fails, the menu opens, and `next` isn't called.
    void SaveThen(std::function<void()> next);
    void SaveAndLeave();
    void SaveByItself();  // autosave; play continues afterwards
    bool SaveAtOnce();    // there may be no next frame. False if there is a game that can't be saved
    void GoOn();          // resumes, or waits in the menu if the window is hidden
    void OpenMenu();

    Engine& engine;
    bool PauseRequested = false;    // waits until play begins
    bool AppActive = true;          // the window is visible
    std::vector<Clip> PausedClips;  // those that played when the pause began, and will play on afterwards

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
    bool leaves = false;  // the player wants to leave
    void tellOfFailure();
    double LastBackKeyTime = -1000;  // never
    bool BackKeyHeld = false;
};
