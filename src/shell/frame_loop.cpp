/*
 * Does the game's work once for each frame of mcMain. Entering a frame raises a flag and leaving
 * it uses the flag up, so a second exit without a new entry does nothing. ProcessFrame then gives
 * the whole frame to a pause, to the building of the world or to a due save; only if none of these
 * applies do the timers advance and Play run its steps in their fixed order.
 */
#include "shell/frame_loop.h"

#include <utility>

#include "characters/depth.h"
#include "characters/walker.h"
#include "dialogs/balloons.h"
#include "dialogs/block_admin.h"
#include "dialogs/heads.h"
#include "dialogs/tips.h"
#include "dialogs/voices.h"
#include "engine/document.h"
#include "engine/engine.h"
#include "engine/progress.h"
#include "engine/settings.h"
#include "engine/storage.h"
#include "inventory/inventario.h"
#include "inventory/menus.h"
#include "save/saved_games.h"
#include "shell/minigames.h"
#include "shell/pause.h"
#include "shell/pointer.h"
#include "shell/title.h"
#include "task_kinds/scheduler.h"
#include "tasks/task_slots.h"
#include "tasks/watchers.h"
#include "world/flags.h"

// Both listeners are added and removed under this name, so install and remove must go on sharing
// it.
static constexpr const char* gameLoop = "main loop";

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

void FrameLoop::OnExitFrame() {
    if (!std::exchange(CanProcessExitFrame, false)) return;
    if (engine.Halted) return engine.title.TellOfHalt();
    if (engine.GameOver) return;
    engine.progress.ProcessingExitFrame = true;
    ProcessFrame();
    engine.progress.ProcessingExitFrame = false;
}

void FrameLoop::ProcessFrame() {
    // The first case that applies takes the frame. The paused state is asked first, so a game
    // already paused is neither paused nor saved again from here.
    if (engine.progress.GameState == Progress::GameStatePaused) return engine.pause.ProcessPause();
    if (engine.progress.GameState == Progress::GameStateIntro) return PrepareWorld();
    if (engine.progress.PausedByTask) return engine.pause.PauseGame();
    // A frame spent on saving advances no counter or timer below.
    if (isTimeToSave()) return engine.pause.SaveByItself();

    ++engine.progress.NewVersion;
    engine.scheduler.TickDelay();
    // Only one of the two timers advances in a frame: the panel's stands still while there is a
    // dialog task.
    engine.tasks.DialogTask ? engine.DialogManager.TickDialogTimer() : engine.balloons.TickPanelTimer();
    if (engine.progress.ProcessScoreTimer) ++engine.progress.NewVersion2;
    Play();
}

void FrameLoop::Play() {
    engine.walker.ProcessWalkingCharacters();
    engine.voices.Process();
    engine.scheduler.ProcessTasks();
    // A task may have ended the game just now; the steps below are then left out.
    if (engine.GameOver) return;
    if (!engine.DialogManager.Perform()) engine.scheduler.AbortAll();
    engine.pointer.GoOnWithTap();
    engine.balloons.PanelTimer();
    engine.tips.Tick();
    engine.heads.UpdateTalkingHeads();
    engine.heads.MoveMouths();
    engine.flags.RefreshVisibility(false);
    // Sorting waits for a request, so several requests raised earlier in the frame cost one sort.
    if (engine.depth.CheckVisibilityEnterFrame) {
        engine.depth.sortDepths();
        engine.depth.CheckVisibilityEnterFrame = false;
    }
    engine.minigames.ProcessMinigames();
    engine.inventory.FadeUnusableItems();
    engine.pointer.ShowItemPulledOut();
    engine.pointer.NameWhatIsThere();
    engine.balloons.ArrangePopUpOverButtons();
}

// Never during a chase or a fight; while a friend runs, only when a minute overdue. Never between two taps
// that belong together: a pause would swallow the second one.
bool FrameLoop::isTimeToSave() const {
    const SavedGames& saves = engine.saves;
    if (!engine.storage.SavingAllowed || !engine.settings.AutoSaveEnabled) return false;
    if (saves.YieldsToOldGame()) return false;
    // The stage's clock counts milliseconds: 90000 since the start of the clock are 90 seconds.
    const double seconds = (engine.stage.now() - saves.AutoSaveClockStart) / 1000;
    if (seconds < SavedGames::AutoSaveInterval) return false;
    if (engine.minigames.IsPlayed()) return false;
    if (engine.watchers.TimerRunning || !engine.tasks.FreeFlows.empty()) return false;
    if (engine.pointer.PointerIsDown || engine.menus.isOpen()) return false;
    if (engine.inventory.Dragging && !engine.inventory.keepsInHand()) return false;
    const bool longOverdue = seconds > SavedGames::AutoSaveInterval + SavedGames::AutoSaveGrace;
    return !engine.tasks.curFlowFriend || longOverdue;
}

void FrameLoop::SetFrameRate(double framesASecond) {
    // Only the initial rate is replaced. With an initial rate of 25 and a TestFrameRate of 50,
    // asking for 25 sets 50, while asking for 12 still sets 12.
    if (engine.document.testBuild() && framesASecond == engine.document.InitialFrameRate)
        framesASecond = TestFrameRate;
    engine.progress.GameFrameRate = framesASecond;
    engine.stage.setFrameRate(framesASecond);
}
