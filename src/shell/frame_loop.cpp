#include "shell/frame_loop.h"

#include <utility>

#include "characters/depth.h"
#include "characters/walker.h"
#include "dialogs/balloons.h"
#include "dialogs/block_admin.h"
#include "dialogs/heads.h"
#include "engine/adverts.h"
#include "engine/document.h"
#include "engine/engine.h"
#include "engine/progress.h"
#include "engine/settings.h"
#include "engine/storage.h"
#include "save/saved_games.h"
#include "shell/loader.h"
#include "shell/minigames.h"
#include "shell/pause.h"
#include "task_kinds/scheduler.h"
#include "tasks/task_slots.h"
#include "tasks/watchers.h"
#include "world/flags.h"
#include "world/world.h"

namespace {
constexpr const char *gameLoop = "main loop", *titleLoop = "title loop";
}

void FrameLoop::install() {
    Clip beat = engine.stage.root().child("mcMain");
    beat.listen(On::enterFrame, gameLoop, [this](const Event&) { CanProcessExitFrame = true; });
    beat.listen(On::exitFrame, gameLoop, [this](const Event&) { OnExitFrame(); });
}

void FrameLoop::remove() {
    Clip beat = engine.stage.root().child("mcMain");
    beat.unlisten(On::enterFrame, gameLoop);
    beat.unlisten(On::exitFrame, gameLoop);
}

void FrameLoop::installTitleLoop() {
    Clip beat = engine.stage.root().child("mcMain2");
    beat.listen(On::enterFrame, titleLoop, [this](const Event&) { CanProcessExitFrame3 = true; });
    beat.listen(On::exitFrame, titleLoop, [this](const Event&) {
        if (!std::exchange(CanProcessExitFrame3, false)) return;
        engine.pause.ProcessPauseKey();
        engine.pause.CheckDeactivatePause();
    });
}

void FrameLoop::removeTitleLoop() {
    Clip beat = engine.stage.root().child("mcMain2");
    beat.unlisten(On::enterFrame, titleLoop);
    beat.unlisten(On::exitFrame, titleLoop);
}

void FrameLoop::OnExitFrame() {
    if (!std::exchange(CanProcessExitFrame, false) || engine.GameOver) return;
    engine.progress.ProcessingExitFrame = true;
    ProcessFrame();
    engine.progress.ProcessingExitFrame = false;
}

// Whatever takes a frame for itself ends it there.
void FrameLoop::ProcessFrame() {
    if (engine.saves.Loading) return loadSavedGame();
    if (engine.saves.Saving) return writeSavedGame();

    const Clip menu = engine.stage.root().child("mcExit");
    if (!menu) return engine.HaltEngine("there is no menu: mcExit");
    if (engine.progress.GameState == Progress::GameStateIntro && menu.visible()) return;

    engine.pause.CheckDeactivatePause();
    if (engine.progress.GameState == Progress::GameStatePlaying) ++engine.progress.NewVersion;
    if (!engine.saves.ResumingSavedGame) {
        if (engine.progress.GameState != Progress::GameStateIntro && engine.pause.ProcessPause()) return;
        Scheduler& scheduler = engine.scheduler;
        if (engine.tasks.FriendToLunch && scheduler.curFramesDelay < scheduler.TotalFramesDelay)
            ++scheduler.curFramesDelay;
    }

    if (engine.loader.LoaderStage <= Loader::LastLoaderStage) return engine.loader.RunLoaderStages();
    if (engine.saves.ResumingSavedGame) return resumeSavedGame();
    if (WalkRangeScene <= engine.world.Scenes.count()) return prepareWalkGrids();

    engine.tasks.DialogTask ? engine.DialogManager.TickDialogTimer() : engine.balloons.TickPanelTimer();
    if (startAutoSave()) return engine.minigames.ProcessMinigames();
    if (engine.progress.ProcessScoreTimer) ++engine.progress.NewVersion2;
    if (JustProcessMiniGames) return engine.minigames.ProcessMinigames();
    Play();
}

void FrameLoop::Play() {
    engine.walker.ProcessWalkingCharacters();
    engine.scheduler.ProcessTasks();
    if (engine.GameOver) return;
    if (!engine.DialogManager.Perform()) engine.scheduler.AbortAll();
    engine.balloons.PanelTimer();
    engine.heads.UpdateTalkingHeads();
    engine.heads.MoveMouths();
    engine.flags.RefreshVisibility(false);
    if (engine.depth.CheckVisibilityEnterFrame) {
        engine.depth.sortDepths();
        engine.depth.CheckVisibilityEnterFrame = false;
    }
    engine.minigames.ProcessMinigames();
    engine.balloons.ArrangePopUpOverButtons();
}

// --- saved games

void FrameLoop::loadSavedGame() {
    SavedGames& saves = engine.saves;
    if (saves.LoadStepBusy || !engine.pause.AppActive || !saves.LoadGame()) return;
    saves.Loading = false;
    saves.LoadingState = -1;
    engine.progress.GameState = Progress::GameStatePaused;
    WalkRangeScene = engine.world.Scenes.count() + 1;  // the grids came with the saved game
}

void FrameLoop::resumeSavedGame() {
    if (WalkRangeScene == 1)
        engine.saves.LoadGame();
    else
        beginPlay();
}

void FrameLoop::writeSavedGame() {
    SavedGames& saves = engine.saves;
    if (!saves.SaveGame()) return;
    if (saves.ExitAfterSave) {
        remove();
        return engine.stage.exit(0);
    }
    saves.Saving = saves.SavePending = false;
    saves.SavingState = -1;
    if (engine.pause.AppActive && !saves.StayPausedAfterSave) return engine.pause.RestartGame();
    saves.StayPausedAfterSave = engine.pause.PauseRequested = false;
    SetFrameRate(1);
}

// Only while nobody is chased, and a minute later even if a friend runs.
bool FrameLoop::startAutoSave() {
    SavedGames& saves = engine.saves;
    if (!engine.storage.SavingAllowed || !engine.settings.AutoSaveEnabled || saves.AutoSaving) return false;
    const double seconds = (engine.stage.now() - saves.AutoSaveClockStart) / 1000;
    const bool forced = saves.ForceAutoSaveAd;
    if (!forced && seconds < SavedGames::AutoSaveInterval) return false;
    if (engine.watchers.TimerRunning || !engine.tasks.FreeFlows.empty() || engine.adverts.AdShowing)
        return false;
    const bool longOverdue = seconds > SavedGames::AutoSaveInterval + SavedGames::AutoSaveGrace;
    if (engine.tasks.curFlowFriend && !longOverdue && !forced) return false;
    saves.AutoSaving = true;
    engine.pause.RequestPause();
    return true;
}

void FrameLoop::SetFrameRate(double framesASecond) {
    if (engine.document.testBuild() && framesASecond == engine.document.InitialFrameRate)
        framesASecond = TestFrameRate;
    if (engine.stage.frameRate() == framesASecond) return;
    GameFrameRate = framesASecond;
    engine.stage.setFrameRate(framesASecond);
}
