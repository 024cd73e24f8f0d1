/*
 * Arms, polls and disarms the watchers of the scenes. A matching flag only marks a watcher for
 * arming, and the next Poll arms it; disarming happens at once. Poll starts each armed watcher
 * anew and stops at the first that fires.
 */
#include "tasks/watchers.h"

#include <utility>

#include "engine/engine.h"
#include "engine/words.h"
#include "tasks/kinds.h"
#include "tasks/task_slots.h"
#include "world/flags.h"
#include "world/names.h"
#include "world/world.h"

void Watchers::BuildEventScenes() {
    for (Scene* scene : engine.world.Scenes)
        if (!scene->EventTasks.empty()) EventScenes.add(scene);
}

// Searches the watchers of other rooms too. The first match wins, and nobody else hears of the
// flag.
bool Watchers::MatchEventFlag(std::string_view flag) {
    for (Scene* scene : EventScenes)
        for (Watching* task : scene->EventTasks) {
            if (task->EventFlag == flag) {
                task->HasEnableAction = true;
                return true;
            }
            if (task->DisableEventFlag == flag) {
                task->DisableEvent();
                return true;
            }
        }
    return false;
}

bool Watchers::Poll() {
    TimerRunning = false;
    for (Scene* scene : EventScenes)
        for (Watching* task : scene->EventTasks) {
            if (task->EventSceneOnly && scene != engine.world.curScene) continue;
            // Arming comes before the test, so a watcher can be armed and fire in the same poll.
            if (task->HasEnableAction) task->EnableEvent();
            if (task->Waiting && fires(*task)) return true;
        }
    return false;
}

bool Watchers::fires(Watching& task) {
    const bool timer = task.Action == "TIMER", may = mayFire(task);
    // A countdown is started even when it may not fire; HoldEvent then lets it go on without
    // ending.
    if (!may && !timer) return false;
    if (may && timer) TimerRunning = true;
    task.State = Task::Idle;
    task.HoldEvent = !may;
    task.Start();
    task.HoldEvent = false;
    // The code is reset as it is read, so one firing counts once.
    return std::exchange(task.CheckCode, 0) == Watching::Fired;
}

bool Watchers::mayFire(const Watching& task) const {
    const Friend* main = engine.tasks.curFlowFriend;
    return !task.OnlyWhenIdle || !main || IsInList(task.AllowedFlowNames, main->Name);
}

void Watching::EnableEvent() {
    HasEnableAction = false;
    engine.flags.ClearFlags(FiredFlags);
    for (const std::string& flag : {FiredFlag, DisableEventFlag, EventFlag}) engine.flags.ClearFlag(flag);
    if (Action == "TIMER") StartTimer(*this);
    Finish();
    Waiting = true;
}

void Watching::DisableEvent() {
    HasEnableAction = false;
    engine.flags.ClearFlag(EventFlag);
    if (Action == "TIMER") {
        // In this state the countdown stays armed, and a friend it has queued stays queued; only
        // the flag and the pending arming are gone.
        if (TimerState == "S") return;
        HideTimer(*this);
    }
    Waiting = false;
    Finish();

    ::Friend*& queued = engine.tasks.FriendToLunch;
    // Item and name must both match, or the friend of another watcher would be dropped.
    if (queued && queued->Item == engine.world.GetItem(ItemName, this) &&
        queued->Name == engine.names.text(FriendToLunch, this))
        queued = nullptr;
}
