/*
 * Covers the room with a picture, or opens a menu of verbs or of options, each on behalf of a
 * task. Opening records the task in engine.tasks and closing clears that entry, so it shows which
 * picture or menu is open. A picture with a timeout also counts its calls until it finishes
 * itself, and an END task finishes whichever picture is recorded. What is hidden at the start is
 * brought back at the end by the same two settings of the task.
 */
#include "dialogs/screens.h"

#include "dialogs/balloons.h"
#include "engine/engine.h"
#include "inventory/inventario.h"
#include "inventory/menus.h"
#include "task_kinds/conditions.h"
#include "task_kinds/handlers.h"
#include "tasks/task_slots.h"
#include "world/world.h"

// Pictures that cover the room, and the menus of items.

void RunScreen(CoveringScreen& task) {
    Engine& engine = task.engine;
    if (task.Action == "END") {
        if (Task* open = engine.tasks.ScreenTask) open->Finish();
        return task.Finish();
    }
    // Without a timeout the state is left alone here and the count isn't started.
    if (task.ScreenTimeout > 0) {
        task.CurScreenDelay = 0;
        task.State = Task::Processed;
    }
    engine.stage.setSystemPointer(true);
    engine.balloons.HidePopUp("PANEL");
    engine.menus.FinishInventoryMenu();
    // The first case that holds replaces the label before ShowScreen gets the task. If none holds,
    // the label stays as it was.
    if (const BranchCase* frame = firstThatHolds(task, task.Frames)) task.FrameLabel = frame->Target;
    engine.screens.ShowScreen(task);
    engine.tasks.ScreenTask = &task;
    if (task.HideSceneOnScreen) engine.world.curScene->SaveView();
    if (task.HideInventoryOnScreen) engine.inventory.ShowInventory(false);
}

void ProcessScreen(CoveringScreen& task) {
    // The count is compared before it goes up: with a ScreenTimeout of 3, the calls compare 0, 1,
    // 2 and 3, and the fourth one finishes the task.
    if (task.CurScreenDelay++ >= task.ScreenTimeout) task.Finish();
}

void EndScreen(CoveringScreen& task) {
    Engine& engine = task.engine;
    // A task that isn't the recorded one, such as an END task or a picture that another has
    // replaced, must not take down the picture of somebody else.
    if (engine.tasks.ScreenTask != &task) return;
    engine.tasks.ScreenTask = nullptr;
    engine.screens.HideScreenMovie();
    if (task.HideSceneOnScreen) engine.world.curScene->RestoreView();
    if (task.HideInventoryOnScreen) engine.inventory.ShowInventory(true);
    engine.stage.setSystemPointer(true);
}

// --- menus

void RunMenuScene(OfferingVerbs& task) {
    Engine& engine = task.engine;
    engine.tasks.MenuSceneTask = &task;
    engine.stage.setSystemPointer(true);
    engine.balloons.HidePopUp("PANEL");
    if (const Item* hero = engine.world.curScene->CurCharacterItem)
        task.ApplyExpresion(hero->NormalExpresion, true);
    engine.menus.OpenSceneMenu(task);
}

void EndMenuScene(OfferingVerbs& task) {
    task.engine.menus.HideMenuScene();
    task.engine.tasks.MenuSceneTask = nullptr;
}

void RunMenuInventory(OfferingOptions& task) {
    Engine& engine = task.engine;
    engine.tasks.MenuInvTask = &task;
    engine.stage.setSystemPointer(true);
    engine.balloons.HidePopUp("PANEL");
    engine.menus.OpenInventoryMenu(task);
}

void EndMenuInventory(OfferingOptions& task) {
    task.engine.menus.HideMenuInv();
    task.engine.tasks.MenuInvTask = nullptr;
}
