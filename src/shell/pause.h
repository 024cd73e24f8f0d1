#pragma once

#include "engine/list.h"
#include "stage/clip.h"

class Engine;

// Pause, resume and exit. Everybody only asks; the frame loop carries it out over the next frames.
class Pause {
public:
    explicit Pause(Engine& game) : engine(game) {}

    void InstallDeviceListeners();
    void OnSetupButton();  // the two buttons over the room; they stay hidden until there is a menu
    void OnHintButton();
    void RequestPause();
    void CheckDeactivatePause();
    bool ProcessPause();     // true if it took the frame
    bool ProcessPauseKey();  // the same over the title
    void PauseGame();
    void RestartGame();
    void TogglePause();  // the button of test builds

    Engine& engine;
    bool PauseRequested = false, Pausing = false, Unpausing = false;
    int PauseKeyStep = 0, PauseStep = 0;
    bool PauseOnDeactivate = false;
    bool HasGameLoader = false;
    bool HintRequested = false;  // asked for by the hint button
    bool PausedByTask = false;   // without the menu
    bool AppActive = true;       // in the foreground
    struct PausedClip {
        Clip clip;
        int frame;
    };
    List<PausedClip> PausedClips;

private:
    void onActivate();
    void onDeactivate();
    void onBackKey();
    void onBackKeyUp();
    void silenceTheEnd();

    double LastBackKeyTime = -1000;  // never
    bool BackKeyHeld = false;
};
