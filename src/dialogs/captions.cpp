/*
 * Keeps the names over the room in step with the item in hand, and clears buttons out of the way
 * of a balloon.
 */
#include "dialogs/balloons.h"
#include "engine/engine.h"
#include "inventory/inventario.h"
#include "tasks/task_slots.h"
#include "world/input_blocks.h"

// Names of carried items, and the buttons that balloons may cover.

void Balloons::RefreshCaption() {
    if (engine.tasks.curFlowFriend || engine.blocks.everythingBlocked()) return;
    engine.inventory.RefreshBoxCaption();
    // HidePopUp lets only the source "PANEL" close a panel, so with this one a task's text stays
    // up.
    if (LastPopUpSource != "INV" && !engine.tasks.DialogTask) HidePopUp("REFRESH_CAPTION");
}

void Balloons::ArrangePopUpOverButtons() {
    Clip root = engine.stage.root();
    Clip options = root.child("mcSetupGame"), hints = root.child("mcHintButton");
    Clip popUp = root.child("mcPopUp");
    if (!popUp.visible()) popUp = root.child("mcPopUp2");
    if (!popUp.visible()) return options.setVisible(!engine.tasks.ShowAdTask);
    if (popUp.touches(options)) options.hide();
    if (popUp.touches(hints) && popUp.index() < hints.index()) popUp.swap(hints);
}
