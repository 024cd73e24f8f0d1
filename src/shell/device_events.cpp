#include <utility>

#include "engine/adverts.h"
#include "engine/engine.h"
#include "engine/log.h"
#include "engine/progress.h"
#include "save/saved_games.h"
#include "shell/frame_loop.h"
#include "shell/pause.h"
#include "world/music.h"

// The player leaves the program, comes back, or presses the back key.

void Pause::InstallDeviceListeners() {
    Clip root = engine.stage.root();
    root.listen(On::activate, "device", [this](const Event&) { onActivate(); });
    root.listen(On::deactivate, "device", [this](const Event&) { onDeactivate(); });
    root.listen(On::backKey, "device", [this](const Event&) { onBackKey(); });
    root.listen(On::keyUp, "device", [this](const Event& event) {
        if (event.key == Stage::escapeKey) onBackKeyUp();
    });
    root.listen(On::exiting, "device", [this](const Event&) { engine.log.SaveLogFile(); });
}

// The last page stays silent until its sound button is pressed.
void Pause::silenceTheEnd() {
    engine.music.SetVolume(0);
    engine.stage.root().child("btnAudio").goTo(2, Then::stop);
}

void Pause::onDeactivate() {
    if (engine.GameOver) return silenceTheEnd();
    AppActive = false;
    const Clip menu = engine.stage.root().child("mcExit");
    if (!menu) return;
    const int state = engine.progress.GameState;
    if (engine.saves.Saving) {
        engine.saves.StayPausedAfterSave = true;  // the save goes on, and ends in the menu
    } else if (state == Progress::GameStatePlaying ||
               (state == Progress::GameStateIntro && !menu.visible())) {
        PauseOnDeactivate = true;
        RequestPause();
    }
}

void Pause::onActivate() {
    if (engine.GameOver) return silenceTheEnd();
    AppActive = true;
    if (engine.saves.StayPausedAfterSave) return;
    // Without the menu it was an advert that had paused the game. It's gone now.
    const Clip menu = engine.stage.root().child("mcExit");
    if (menu && !menu.visible() && engine.progress.GameState == Progress::GameStatePaused &&
        !engine.adverts.RewardedAdPending)
        engine.adverts.AdvertClosed();
}

// A held key repeats. Then the game is dimmed until it is let go, and that asks once more.
void Pause::onBackKey() {
    constexpr double repeats = 100;  // milliseconds
    if (BackKeyHeld || engine.adverts.AdShowing || engine.GameOver) return;
    const double now = engine.stage.now(), before = std::exchange(LastBackKeyTime, now);
    BackKeyHeld = now - before < repeats;
    if (!BackKeyHeld) return RequestPause();
    engine.stage.root().setAlpha(0.5);
}

void Pause::onBackKeyUp() {
    if (engine.adverts.AdShowing || !std::exchange(BackKeyHeld, false)) return;
    RequestPause();
    engine.stage.root().setAlpha(1);
}
