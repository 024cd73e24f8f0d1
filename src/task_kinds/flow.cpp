/*
 * Decides what runs after the current task. Flags are set or cleared, following tasks are started
 * directly, and other friends are started either in parallel or as the next main friend, which
 * waits in the task slots for the scheduler. RunDelay and RunFreeFlow share friendToStart to find
 * the friend and handOverItems to pass on the items being used. Conversations go to the
 * DialogManager, and EndDialog closes the one its task opened.
 */
#include <algorithm>

#include "characters/depth.h"
#include "dialogs/balloons.h"
#include "dialogs/block_admin.h"
#include "engine/engine.h"
#include "engine/log.h"
#include "engine/progress.h"
#include "task_kinds/handlers.h"
#include "task_kinds/scheduler.h"
#include "tasks/task_slots.h"
#include "tasks/watchers.h"
#include "world/flags.h"
#include "world/names.h"
#include "world/world.h"

// Tasks that control what comes next: joins, story flags, other friends, conversations.

void RunDummy(Task& task) { task.Finish(); }

void RunAction(Task& task) {
    Flags& flags = task.engine.flags;
    const std::string names = task.engine.names.text(task.val, &task);
    if (task.Action == "ADD") flags.SetFlags(names);
    if (task.Action == "DROP") flags.ClearFlags(names);
    task.Finish();
}

void EndAction(Task& task) {
    // Runs when the task ends, after RunAction has changed the flags, so what is shown follows
    // their new state.
    task.engine.flags.RefreshVisibility(true);
    if (task.sortDepths) task.engine.depth.CheckVisibilityEnterFrame = true;
}

// Starts every task that follows this one at once, whatever else those tasks wait for.
void RunLuncher(Task& task) {
    task.Finish();
    // A task counts as following if it names this one in either list, Prev or AltPrev.
    const auto names = [&](const Predecessor& before) { return before.Name == task.ID; };
    for (Task* next : task.Friend->Tasks)
        if (std::ranges::any_of(next->Prev, names) || std::ranges::any_of(next->AltPrev, names))
            next->Start();
}

// The friend that a task names; nothing if there is none.
static Friend* friendToStart(Launching& task) {
    Item* owner = task.engine.world.GetItem(task.ItemName, &task);
    const std::string name = task.engine.names.text(task.FriendToLunch, &task);
    // A missing item and a missing friend are treated alike: both are logged and give null, and
    // the caller decides whether that matters. RunDelay goes on, RunFreeFlow halts the game.
    Friend* record = owner ? owner->FindFriend(name) : nullptr;
    if (!record) task.engine.log.Trace(task.describe() + " finds no friend " + name + " of " + task.ItemName);
    return record;
}

static void handOverItems(const Task& task, Friend& next) {
    next.TargetItem = task.Friend->TargetItem;
    next.DragItem = task.Friend->DragItem;
}

// The next main friend waits until this one has ended and the delay is over.
void RunDelay(Launching& task) {
    Engine& engine = task.engine;
    Scheduler& scheduler = engine.scheduler;
    const bool watcher = task.Tipo == "CHECK_EVENT";
    if (watcher) engine.watchers.LastCheckEventDelayFrame = engine.progress.NewVersion;

    if (Friend* next = friendToStart(task)) {
        if (task.ParallelFlow) {
            // The items are handed over before the start, so that the friend has them from its
            // first task.
            handOverItems(task, *next);
            scheduler.StartFreeFlow(next);
        } else {
            engine.tasks.FriendToLunch = next;
            // The items come from this task's own friend, but are passed on only while the main
            // friend has a target item.
            if (engine.tasks.curFlowFriend && engine.tasks.curFlowFriend->TargetItem)
                handOverItems(task, *next);
        }
    }
    scheduler.curFramesDelay = 0;
    constexpr int framesPerUnit = 15;
    // A value of 2 waits 30 frames and 0.5 waits 7, as the fraction is cut off. A value that is
    // not a number means no delay, and a watcher does not wait at all.
    scheduler.TotalFramesDelay = watcher ? 0 : int(task.val.number().value_or(0) * framesPerUnit);
    task.Finish();
}

void RunFreeFlow(Launching& task) {
    Scheduler& scheduler = task.engine.scheduler;
    Friend* other = friendToStart(task);
    if (!other) {
        task.Finish();
        return task.engine.HaltEngine(task.describe() + " names no friend to start or end");
    }
    if (task.Action == "START") {
        handOverItems(task, *other);
        // Ending a friend that is not running does nothing.
        scheduler.StartFreeFlow(other);
    } else if (task.Action == "END" && scheduler.IsFreeFlowRunning(other)) {
        scheduler.AbortAll(other);
    }
    task.Finish();
}

// Hands the game to a conversation, which finishes the task at its end.
void RunDialog(Conversing& task) {
    Engine& engine = task.engine;
    engine.balloons.ClosePanel(task.Friend->FreeFlow);
    engine.balloons.HidePopUp("PANEL", task.Friend->FreeFlow);
    // Cleared before the start, so that a cancelled earlier conversation is not taken for this
    // one.
    engine.flags.ClearFlag("DIALOG_CANCELED");
    engine.DialogManager.StartDialog(task);
    task.ApplyExpresion();
    engine.stage.setSystemPointer(true);
}

void EndDialog(Conversing& task) {
    // Only the task that owns the open conversation may close it; another one may have taken its
    // place.
    if (task.engine.tasks.DialogTask == &task) task.engine.DialogManager.EndDialog();
    task.engine.stage.setSystemPointer(true);
}
