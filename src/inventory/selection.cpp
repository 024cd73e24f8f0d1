/*
 * Puts one carried item in the player's hand and takes it out again. Dragging, ItemDragged and
 * BoxDragged are set together by selectBox and cleared together by Unselect, so CloseIfBlocked and
 * RefreshBoxCaption ask Dragging before they follow the pointer or the index. Whether an item may
 * be taken, or stay in hand, depends on the engine's blocks.
 */
#include "dialogs/balloons.h"
#include "engine/document.h"
#include "engine/engine.h"
#include "engine/words.h"
#include "inventory/inventario.h"
#include "inventory/menus.h"
#include "tasks/task_slots.h"
#include "world/input_blocks.h"
#include "world/item.h"

// The item in hand, and the names of items.

void Inventario::SelectItem(Item* item) {
    // The old item goes first, even if the new one is then refused; a null item just empties the
    // hand.
    Unselect();
    if (item && item->InInventory && item->BoxIndex >= 0 && engine.blocks.CanDrag(*item))
        selectBox(item->BoxIndex);
}

void Inventario::selectBox(int index) {
    Dragging = true;
    BoxDragged = index;
    ItemDragged = Boxes.at(index).item;
    Boxes[index].clip.child("mcBorde").show();
    RefreshBoxCaption();
}

void Inventario::Unselect() {
    // This has to see Dragging before it is cleared below.
    if (Dragging) engine.balloons.HideNameInHand();
    for (Box& box : Boxes) box.clip.child("mcBorde").hide();
    Dragging = false;
    ItemDragged = nullptr;
    BoxDragged = -1;
}

// In a chase, players in a hurry tap the item in hand to try again.
bool Inventario::putsBack(const Item& tapped) const {
    return &tapped == ItemDragged && (keepsInHand() || !engine.blocks.InventoryBlocked);
}

bool Inventario::keepsInHand() const { return engine.document.Morvelte; }

void Inventario::CloseIfBlocked() {
    if (!engine.blocks.InventoryBlocked) return;
    engine.menus.FinishInventoryMenu();
    if (Dragging && !IsInList(engine.blocks.EnabledInventoryItems, ItemDragged->ID)) Unselect();
}

void Inventario::RefreshBoxCaption() {
    if (!Dragging || engine.blocks.everythingBlocked()) return;
    engine.balloons.ShowPopUp(ItemDragged->Description(), Boxes.at(BoxDragged).clip.child("mcFondo"), "INV");
}

void Inventario::CheckRollOut() {
    if (engine.GameOver || Dragging) return;
    if (!engine.tasks.curFlowFriend) engine.balloons.HidePopUp("ROLLOUT_ITEM");
    if (engine.tasks.FreeFlows.empty()) engine.balloons.HidePopUp("ROLLOUT_ITEM", true);
}
