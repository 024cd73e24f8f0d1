#include <utility>

#include "dialogs/adverts.h"
#include "dialogs/hints.h"
#include "engine/engine.h"
#include "engine/progress.h"
#include "save/saved_games.h"
#include "shell/options_menu.h"
#include "shell/pause.h"
#include "world/music.h"

// The player leaves the program, comes back, or presses the back key.

void Pause::InstallDeviceListeners() {
    Clip root = engine.stage.root();
    root.listen(On::activate, "device", [this](const Event&) { AppActive = true; });
    root.listen(On::deactivate, "device", [this](const Event&) { onDeactivate(); });
    root.listen(On::backKey, "device", [this](const Event&) { onBackKey(); });
    root.listen(On::keyUp, "device", [this](const Event& event) {
        if (event.key == Stage::escapeKey) onBackKeyUp();
    });
    root.listen(On::exiting, "device", [this](const Event&) { SaveAtOnce(); });
    engine.stage.mayClose = [this] { return mayClose(); };
}

// The last page stays silent until its sound button is pressed.
void Pause::silenceTheEnd() {
    engine.music.SetVolume(0);
    engine.stage.root().child("btnAudio").goTo(2, Then::stop);
}

// When the player comes back, the menu is open.
void Pause::onDeactivate() {
    if (engine.GameOver) return silenceTheEnd();
    AppActive = false;
    const bool menuIsOpen = engine.stage.root().child("mcExit").visible();
    if (engine.progress.GameState != Progress::GameStatePaused && !menuIsOpen) RequestPause();
}

// A held key repeats. The game is then dimmed until the key is released, which requests the pause once more.
// No key closes an advert.
void Pause::onBackKey() {
    constexpr double repeats = 100;  // milliseconds
    if (BackKeyHeld || engine.GameOver || engine.adverts.IsSeen()) return;
    const double now = engine.stage.now(), before = std::exchange(LastBackKeyTime, now);
    BackKeyHeld = now - before < repeats;
    if (!BackKeyHeld) return RequestPause();
    engine.stage.root().setAlpha(0.5);
}

void Pause::onBackKeyUp() {
    if (!std::exchange(BackKeyHeld, false)) return;
    RequestPause();
    engine.stage.root().setAlpha(1);
}

bool Pause::SaveAtOnce() {
    if (engine.GameOver || engine.progress.GameState == Progress::GameStateIntro) return true;
    if (engine.saves.YieldsToOldGame()) return true;
    if (engine.progress.GameState == Progress::GameStatePlaying) PauseGame();
    return engine.saves.SaveGame();
}

// The player closes the window. After reading that the game can't be saved, he may leave without saving.
bool Pause::mayClose() {
    const bool told = engine.options.TellsOfFailure();
    if (SaveAtOnce() || told) return true;
    engine.hints.HideHint();
    engine.adverts.Hide();
    leaves = true;
    tellOfFailure();
    return false;
}
