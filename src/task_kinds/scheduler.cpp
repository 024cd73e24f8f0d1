#include "task_kinds/scheduler.h"

#include <algorithm>
#include <vector>

#include "engine/engine.h"
#include "inventory/inventario.h"
#include "tasks/kinds.h"
#include "tasks/task_slots.h"
#include "tasks/watchers.h"
#include "world/world.h"

// One pass over everything that runs, once a frame. The timing of all rooms depends on its order: a task sees
// what earlier tasks have changed in the same pass, and what it starts itself continues in the next pass.

void Scheduler::ProcessTasks() {
    if (!engine.world.curScene) return engine.HaltEngine("there is no current room");
    if (engine.watchers.Poll()) return;
    if (!engine.tasks.curFlowFriend) LaunchQueuedFriend();

    for (Friend* record : running()) {
        ++record->PassedFrames;
        for (Task* task : record->Tasks) advance(*task);
        for (Task* task : record->Tasks)
            if (mayStart(*task)) task->Start();
        endWhenIdle(*record);
    }
}

std::vector<Friend*> Scheduler::running() const {
    std::vector<Friend*> friends;
    if (engine.tasks.curFlowFriend) friends.push_back(engine.tasks.curFlowFriend);
    for (Friend* record : engine.tasks.FreeFlows)  // an older saved game may list one twice
        if (std::ranges::find(friends, record) == friends.end()) friends.push_back(record);
    return friends;
}

void Scheduler::advance(Task& task) {
    if (task.State == Task::Running && task.Action == "SINCRONO")
        if (auto* sound = task.as<PlayingSounds>()) sound->CheckSoundStalled();
    if (task.State == Task::Processed) task.Process();
    if (task.State == Task::Running && task.Tipo == "ITEM" && task.playsClip()) task.Process();
    if (task.State == Task::Delayed) waitOutDelay(task);
    if (task.State == Task::Running && task.Tipo == "SCENE") task.Finish();  // the room has changed
    if (task.State != Task::Idle && task.pRefreshTerrain) refreshGrid(task);
}

// A delay of n frames is over in the pass after the one that counted to n.
void Scheduler::waitOutDelay(Task& task) {
    if (task.curWaitFramesAtEnd < task.WaitFramesAtEnd) {
        ++task.curWaitFramesAtEnd;
    } else {
        task.curWaitFramesAtEnd = 0;
        task.Finish();
    }
}

bool Scheduler::awaitsFloor(const Task& task) {
    return isOneOf(task.State, Task::RefreshPending,
                   task.WaitTerrainUntilFinish ? Task::Arrived : Task::Running);
}

// An item that has moved blocks the floor under it before the next task may start: one step per pass.
void Scheduler::refreshGrid(Task& task) {
    if (task.State == Task::RefreshPending) {
        task.CloseFloor();
        task.curWaitFramesAtEnd = 0;
        task.State = task.WaitFramesAtEnd > 0 ? Task::Delayed : Task::Done;
    } else if (awaitsFloor(task)) {
        task.State = Task::RefreshPending;
    }
}

bool Scheduler::mayStart(const Task& task) {
    const auto done = [](const Predecessor& before) {
        return before.Task && before.Task->State == Task::Done;
    };
    if (task.State != Task::Idle || task.IsStartTask || task.Friend->State != 1) return false;
    if (std::ranges::any_of(task.AltPrev, done)) return true;
    return !task.Launched && !task.Prev.empty() && std::ranges::all_of(task.Prev, done);
}

// A friend ends in the second pass in a row in which none of its tasks is active.
void Scheduler::endWhenIdle(Friend& record) {
    const auto works = [](const Task* task) {
        return isOneOf(task->State, Task::Running, Task::RefreshPending, Task::Delayed, Task::Processed);
    };
    if (std::ranges::any_of(record.Tasks, works)) {
        record.conFinalizado = 0;
        return;
    }
    if (++record.conFinalizado < 2) return;
    if (record.State) StopFriend(&record);
    engine.inventory.RefreshBoxCaption();
}
