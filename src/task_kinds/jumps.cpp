#include "dialogs/balloons.h"
#include "engine/engine.h"
#include "inventory/inventario.h"
#include "task_kinds/handlers.h"
#include "task_kinds/scheduler.h"
#include "tasks/task_slots.h"
#include "world/flags.h"
#include "world/names.h"
#include "world/world.h"

// Rarer ways to continue: with another friend, only after a flag is set, or not at all.

// The task finishes before its friend is aborted, so no task after it starts.
void RunFinishMainFlow(Task& task) {
    Engine& engine = task.engine;
    task.Finish();
    if (engine.tasks.curFlowFriend)
        engine.scheduler.AbortAll(engine.tasks.curFlowFriend);
    else
        engine.inventory.Unselect();
}

void RunJumpFriend(Jumping& task) {
    Scheduler& scheduler = task.engine.scheduler;
    Item* item = task.engine.world.GetItem(upperCase(task.JumpItemName), &task);
    Friend* next = item ? item->FindFriend(upperCase(task.JumpFriendName)) : nullptr;
    task.Finish();
    scheduler.StopFriend(task.Friend);
    if (!next) return;
    next->DragItem = task.Friend->DragItem;
    next->TargetItem = task.Friend->TargetItem;
    scheduler.Start(next, nullptr, next->findTask(task.JumpStartTask));
}

void RunWaitForAction(AwaitingFlag& task) {
    task.CurWaitForActionFrames = 0;
    task.State = Task::Processed;
}

void ProcessWaitForAction(AwaitingFlag& task) {
    const bool tooLong = task.WaitLimitFrames > 0 && task.CurWaitForActionFrames >= task.WaitLimitFrames;
    ++task.CurWaitForActionFrames;
    if (tooLong || task.engine.flags.HasFlag(task.engine.names.text(task.val, &task))) task.Finish();
}

// Changes the text that a mouse shows over a carried item.
void RunModifySelfFriend(ChangingText& task) {
    Item* target = task.Friend->TargetItem;
    Friend* record = target ? target->FindFriend(task.val.text()) : nullptr;
    if (record && task.Action == "ROLLMSG") {
        record->Messages = {task.TextValue};
        task.engine.balloons.RefreshCaption();
    }
    task.Finish();
}

void RunExitApplication(Task& task) { task.engine.stage.exit(0); }
