#include "inventory/menus.h"

#include "engine/engine.h"
#include "tasks/task.h"
#include "tasks/task_slots.h"

// No menu opens yet, so nothing is chosen.
void Menus::OpenSceneMenu(Item*, Task& task) { task.Finish(); }
void Menus::OpenInventoryMenu(Task& task) { task.Finish(); }

void Menus::FinishInventoryMenu() {
    Task* task = engine.tasks.MenuInvTask;
    if (task && engine.stage.root().child("mcMenuInv").visible()) task->Finish();
}

void Menus::HideMenuScene() { engine.stage.root().child("mcMenuScene").hide(); }
void Menus::HideMenuInv() { engine.stage.root().child("mcMenuInv").hide(); }
