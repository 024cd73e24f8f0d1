#include "shell/pause.h"

#include <utility>

#include "characters/characters.h"
#include "dialogs/adverts.h"
#include "dialogs/hints.h"
#include "dialogs/voices.h"
#include "engine/engine.h"
#include "engine/progress.h"
#include "engine/storage.h"
#include "inventory/menus.h"
#include "save/saved_games.h"
#include "shell/frame_loop.h"
#include "shell/minigames.h"
#include "shell/options_menu.h"
#include "tasks/task_slots.h"
#include "world/friend.h"
#include "world/music.h"

// --- what requests a pause

void Pause::RequestPause() {
    if (afterSave || engine.GameOver) return;
    const Clip menu = engine.stage.root().child("mcExit");
    const int state = engine.progress.GameState;
    if (state == Progress::GameStatePaused) {
        RestartGame();
    } else if (state == Progress::GameStatePlaying) {
        PauseGame();
        OpenMenu();
    } else if (engine.loop.Started) {
        PauseRequested = true;
    } else if (menu.visible()) {  // over the title
        release();
    } else if (menu) {
        hold();
        OpenMenu();
    }
}

// A tap in a friend's first frames may still belong to the one that started the friend.
void Pause::OnHintButton() {
    constexpr int firstFrames = 20;
    const Friend* main = engine.tasks.curFlowFriend;
    if (main && main->PassedFrames < firstFrames) return;
    PauseGame();
    OpenMenu();
    if (!engine.adverts.OfferHint()) engine.hints.ShowHint();
}

// --- pause and resume

void Pause::PauseGame() {
    engine.menus.Close();
    engine.progress.GameState = Progress::GameStatePaused;
    engine.progress.PausedByTask = false;  // this pause also serves one that a task has requested
    engine.minigames.PauseMinigames();
    hold();
    // For saved games:
    for (MovieCharacter* walker : engine.characters.WalkingMovieCharacters) walker->StorePathForSave();
}

void Pause::RestartGame() {
    engine.progress.GameState = Progress::GameStatePlaying;
    release();
    engine.minigames.RestartMinigames();
    engine.hints.HideHint();
    engine.adverts.Hide();
}

// The advert may have failed before the game was paused for it.
void Pause::ContinueAfterAd() {
    engine.progress.PausedByTask = false;
    if (engine.progress.GameState == Progress::GameStatePaused) RestartGame();
}

void Pause::hold() {
    PausedClips = engine.stage.root().playingClips();
    for (Clip clip : PausedClips) clip.stop();
    engine.music.PauseAllSounds();
    engine.voices.Pause();
    engine.music.StopMusic();
    engine.stage.sounds().stopAll();
}

void Pause::release() {
    engine.options.Close();
    engine.stage.setFrameRate(engine.progress.GameFrameRate);
    for (Clip clip : std::exchange(PausedClips, {})) clip.play();
    engine.music.ResumeAllSounds();
    engine.voices.Resume();
    engine.music.StartMusic();
}

// Nothing moves in the menu, so one frame a second is enough; taps still act at once.
void Pause::OpenMenu() {
    engine.options.Open();
    engine.stage.setFrameRate(1);
}

void Pause::GoOn() { AppActive ? RestartGame() : OpenMenu(); }

// --- saving

void Pause::SaveThen(std::function<void()> next) {
    if (afterSave) return;
    afterSave = std::move(next);
    framesBeforeSave = engine.options.ShowSaving();
    engine.stage.setFrameRate(engine.progress.GameFrameRate);
}

void Pause::SaveAndLeave() {
    if (engine.saves.YieldsToOldGame()) return engine.stage.exit(0);
    leaves = true;
    SaveThen([this] { engine.stage.exit(0); });
}

void Pause::SaveByItself() {
    PauseGame();
    SaveThen([this] { GoOn(); });
}

void Pause::ProcessPause() {
    if (!afterSave || framesBeforeSave-- > 0) return;
    const auto next = std::exchange(afterSave, {});
    const bool saved = engine.saves.SaveGame();
    engine.saves.AutoSaveClockStart = engine.stage.now();
    saved ? next() : tellOfFailure();
}

void Pause::tellOfFailure() {
    OpenMenu();
    engine.options.ShowSaveFailed(std::exchange(leaves, false));
}
