/*
 * Starts, stops and aborts friends and keeps track of which ones run: a single main friend in
 * curFlowFriend, others in FreeFlows. Start and StartFreeFlow both lead to begin, which resets the
 * tasks and starts the first one. StopFriend completes pending work through settle and, after a
 * main friend, lets the queued one start. AbortAll first finishes the tasks in the shared slots
 * and stops walks, then stops the friend or all friends.
 */
#include <algorithm>

#include "characters/characters.h"
#include "dialogs/balloons.h"
#include "dialogs/block_admin.h"
#include "dialogs/screens.h"
#include "engine/engine.h"
#include "engine/log.h"
#include "engine/progress.h"
#include "engine/words.h"
#include "inventory/inventario.h"
#include "task_kinds/scheduler.h"
#include "task_kinds/transitions.h"
#include "tasks/kinds.h"
#include "tasks/task_slots.h"
#include "world/input_blocks.h"
#include "world/world.h"

// Starting, ending and aborting friends.

void Scheduler::Start(Friend* record, Item* target, Task* first) {
    if (!record || engine.tasks.curFlowFriend) return;
    if (target && target->Tipo != "D") {
        const Point pointer = engine.stage.pointer();
        ReleaseXMouse = pointer.x;
        ReleaseYMouse = pointer.y;
    }
    // Only a start with a target, that is a tap, is restricted. The replacement is started without
    // one, so the nested call can't come back here. Friends of the replacement item itself are let
    // through even if it isn't enabled.
    if (const Launching* restriction = target ? engine.tasks.TaskItemRestriction : nullptr) {
        Item* instead = engine.world.GetItem(restriction->ItemName);
        if (!IsItemEnabled(record->Item->ID) && record->Item != instead) {
            if (instead) Start(instead->FindFriend(restriction->FriendToLunch));
            return;
        }
    }
    begin(*record, false, first);
}

void Scheduler::StartFreeFlow(Friend* record) {
    if (record) begin(*record, true);
}

void Scheduler::begin(Friend& record, bool free, Task* first) {
    if (engine.tasks.FriendToLunch == &record) engine.tasks.FriendToLunch = nullptr;
    if (!free) engine.blocks.BlockMouse();

    // Work left from an earlier run is completed before the states are reset. After the reset,
    // settle could no longer recognise a task that was in progress or waiting for its floor.
    settle(record);
    for (Task* task : record.Tasks) {
        task->State = Task::Idle;
        task->StartFrame = -1;
    }
    record.FreeFlow = free;
    record.PassedFrames = 0;
    record.State = 1;
    RemoveFreeFlow(&record);  // it may already be running beside the main friend
    if (free)
        engine.tasks.FreeFlows.add(&record);
    else
        engine.tasks.curFlowFriend = &record;
    engine.log.Step(record, nullptr, true);

    const bool inBar = record.TargetItem && record.TargetItem->InInventory && record.Item->Tipo != "D";
    // A task given by the caller takes precedence over both start tasks. With a target in the
    // inventory a missing start task is allowed: nothing runs then, and the friend ends after two
    // idle passes.
    if (!first) first = inBar ? record.StartingInvTask : record.StartingTask;
    if (!inBar && !first) return AbortAll(&record);
    if (first) first->Start();

    // The first task may already have ended the friend, so curFlowFriend can be empty again here.
    if (!free && !engine.tasks.curFlowFriend) engine.inventory.CheckRollOut();
    record.conFinalizado = 0;
    record.StartFrame = engine.progress.NewVersion;
    ExpectRoom(record);
}

void Scheduler::TickDelay() {
    if (engine.tasks.FriendToLunch && curFramesDelay < TotalFramesDelay) ++curFramesDelay;
}

void Scheduler::LaunchQueuedFriend() {
    // With a TotalFramesDelay of 3, TickDelay has to count 1, 2, 3 before the queued friend may
    // start. The count then returns to 0 for the next one.
    if (!engine.tasks.FriendToLunch || curFramesDelay < TotalFramesDelay) return;
    curFramesDelay = 0;
    Start(engine.tasks.FriendToLunch);
}

void Scheduler::StopFriend(Friend* record) {
    if (!record) record = engine.tasks.curFlowFriend;
    if (!record) return;

    const bool free = record->FreeFlow;
    // A text that the friend didn't wait for stays until it has been read.
    const Task* panel = free ? engine.tasks.PanelTaskFreeFlow : engine.tasks.PanelTask;
    if (panel && panel->State != Task::Done && panel->Friend == record)
        engine.balloons.HidePopUp("PANEL", free);
    if (record->State) engine.log.Step(*record, nullptr, false);
    // No further task can start from here on, since mayStart requires a State of 1.
    record->State = 0;
    record->conFinalizado = 2;
    settle(*record);

    if (free) {
        RemoveFreeFlow(record);
    } else if (record == engine.tasks.curFlowFriend) {
        // The order matters: Start refuses while there is a main friend, so the slot is emptied
        // first. The mouse is unblocked before the launch, because the next friend blocks it again
        // for itself.
        engine.tasks.curFlowFriend = nullptr;
        engine.blocks.UnblockMouse();
        LaunchQueuedFriend();
    }
    engine.balloons.RefreshCaption();
}

// The friend's tasks get no more frames. So a change of rooms is completed at once, no advert is shown,
// changes over several frames are completed, and the floor is blocked under items that have moved.
void Scheduler::settle(Friend& record) {
    for (Task* task : record.Tasks) {
        // A change of rooms is finished whatever its state, other tasks only while they are being
        // processed.
        if (task == engine.tasks.SceneChangeTask || task->State == Task::Processed) task->Finish();
        if (!task->pRefreshTerrain || !awaitsFloor(*task)) continue;
        // The steps that refreshGrid spreads over several passes are taken at once, without the
        // delay at the end.
        task->CloseFloor();
        task->State = Task::Done;
    }
}

void Scheduler::AbortAll(Friend* record) {
    TaskSlots& slots = engine.tasks;
    const auto concerned = [&](const Task* task) { return task && (!record || task->Friend == record); };
    if (concerned(slots.SceneChangeTask)) slots.SceneChangeTask->Finish();
    if (concerned(slots.ScreenTask)) slots.ScreenTask->Finish();
    if (concerned(slots.PanelTask)) {
        slots.PanelTask->Finish();
        slots.PanelTask = nullptr;
        engine.balloons.HidePopUp("PANEL");
    }
    if (concerned(slots.PanelTaskFreeFlow)) {
        slots.PanelTaskFreeFlow->Finish();
        slots.PanelTaskFreeFlow = nullptr;
        engine.balloons.HidePopUp("PANEL", true);
    }
    // The task is copied from the slot, so its friend can still be reached if AbortDialog empties
    // the slot.
    if (Task* dialog = slots.DialogTask; concerned(dialog) && engine.DialogManager.AbortDialog())
        StopFriend(dialog->Friend);
    StopWalkers(record);
    if (concerned(slots.MenuSceneTask)) slots.MenuSceneTask->Finish();
    if (concerned(slots.MenuInvTask)) slots.MenuInvTask->Finish();

    if (!record) return StopAllFriends();
    record->stopStartedTasks();
    StopFriend(record);
}

void Scheduler::SkipIntro() {
    engine.screens.LeaveIntro();
    engine.tasks.FriendToLunch = nullptr;  // or it would start when the others end
    AbortAll();
    Start(engine.tasks.SkipIntroFriend);
}

void Scheduler::StopAllFriends() {
    // The loop goes over a copy, so StopFriend may remove friends from FreeFlows meanwhile. A
    // queued friend that starts when the main one stops isn't in the copy, unless it was already
    // running, and so goes on.
    for (Friend* record : running()) {
        record->stopStartedTasks();
        StopFriend(record);
    }
}

// --- walks

void Scheduler::StopWalkers(Friend* record) {
    for (MovieCharacter* character : engine.characters.MovieCharacters)
        if (const Task* walk = character->WalkTask; walk && (!record || walk->Friend == record))
            character->StopWalks();
}

// --- friends beside the main one

bool Scheduler::IsFreeFlowRunning(Friend* record) const { return engine.tasks.FreeFlows.find(record); }

void Scheduler::RemoveFreeFlow(Friend* record) {
    // The list counts from 1. Going backwards, a removal doesn't shift entries still to be
    // checked, so both B's disappear from A, B, B.
    for (int i = engine.tasks.FreeFlows.count(); i >= 1; i--)
        if (engine.tasks.FreeFlows[i] == record) engine.tasks.FreeFlows.removeAt(i);
}

// --- items that may start friends while an item restriction is on

bool Scheduler::IsItemEnabled(std::string_view id) const {
    const std::string name = upperCase(id);
    return std::ranges::any_of(ItemsEnabled, [&](const std::string& enabled) {
        // Whatever follows the first % is ignored, and % alone lets every item through. Entries
        // are compared as stored, which works because AddEnabledItem stores them in upper case.
        const size_t beginning = enabled.find('%');
        return beginning == enabled.npos ? enabled == name
                                         : name.starts_with(std::string_view(enabled).substr(0, beginning));
    });
}

void Scheduler::AddEnabledItem(std::string_view id) {
    if (const std::string name = upperCase(id); !ItemsEnabled.find(name)) ItemsEnabled.add(name);
}

void Scheduler::RemoveEnabledItem(std::string_view id) {
    // The entry is blanked and the list keeps its length. Only the same text is matched: removing
    // KEYHOLE leaves KEY% in force, which still enables KEYHOLE.
    std::ranges::replace(ItemsEnabled, upperCase(id), std::string());
}
