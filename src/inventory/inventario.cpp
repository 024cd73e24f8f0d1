/*
 * Keeps the list of carried items and, on each item, its count, its owner and whether it is
 * carried or used up. AddItem and RemoveItem change these and then have the bar drawn again. A
 * used-up item stays in Items until ForgetItem takes it out, so being listed doesn't mean being
 * carried. HoldUp can show an item in the hero's hand beforehand; AddItem clears that picture.
 */
#include "inventory/inventario.h"

#include <algorithm>

#include "characters/walk_grids.h"
#include "dialogs/hints.h"
#include "engine/engine.h"
#include "engine/saved_fields.h"
#include "tasks/task_slots.h"
#include "world/world.h"

// Adding items to the bar and removing them.

void Inventario::AddItem(Item* item, std::optional<bool> moveFirst, std::string_view owner) {
    if (!item->mc.hasLabel("Inventory")) return;  // it can't be carried
    // Both are read before anything changes. An item can be known but not carried: it was used up
    // and now comes back.
    const bool carried = item->InInventory, known = std::ranges::find(Items, item) != Items.end();
    // Counted before the place is chosen: going from 0 to 1 moves a known item to the front, from
    // 1 to 2 leaves it where it is, unless moveFirst decides otherwise.
    if (item->InvMultiple) item->InvMultipleCount = std::min(item->InvMultipleCount + 1, MaxMultipleCount);
    // More items of the same kind go where the first one is.
    if (!known)
        Items.insert(Items.begin(), item);
    else if (moveFirst.value_or(!item->InvMultiple || item->InvMultipleCount == 1))
        MoveFirst(item);
    PutAway();
    // One more of a carried item changes just count and place; a given owner is ignored.
    if (carried) return DrawInventory();

    // A given owner wins, then the character in the scene; with neither, the item keeps its old
    // Owner.
    const Scene* scene = engine.world.curScene;
    if (!owner.empty())
        item->Owner = owner;
    else if (scene && scene->Personaje)
        item->Owner = scene->Personaje.name();
    item->InInventory = true;
    item->Used = false;
    item->mc.hide();
    engine.grids.RefreshWalkRange(*item, false);
    DrawInventory();
    if (!known) engine.hints.MarkInventoryHints();
}

void Inventario::HoldUp(Item* item) {
    // heldUp remembers a single picture, so an earlier one must go before it is overwritten.
    // Without mcMano nothing is drawn, but the item is still hidden in the room.
    PutAway();
    if (const Clip hand = engine.world.curScene->Personaje.child("mcMano")) heldUp = Draw(item, hand);
    item->mc.hide();
}

void Inventario::PutAway() {
    if (heldUp) heldUp.parent().remove(heldUp);
    heldUp = {};
}

void Inventario::RemoveItem(Item* item, bool redraw) {
    if (!item->InInventory) return;
    // From 3 to 2 the item stays carried; from 1 to 0 it is used up.
    if (item->InvMultiple) item->InvMultipleCount = std::max(item->InvMultipleCount - 1, 0);
    if (!item->InvMultiple || item->InvMultipleCount == 0) {
        item->Used = true;
        item->InInventory = false;
    }
    if (redraw) DrawInventory();
}

void Inventario::DropAll() {
    for (Item* item : Items) {
        // Cutting the count to 1 lets a single RemoveItem drop the whole stack. That call leaves
        // Items itself unchanged, so the loop stays valid.
        item->InvMultipleCount = std::min(item->InvMultipleCount, 1);
        RemoveItem(item, false);
    }
    DrawInventory();
}

void Inventario::MoveFirst(Item* item) {
    const auto place = std::ranges::find(Items, item);
    // The others keep their order: A, B, C with C moved becomes C, A, B.
    if (place != Items.end()) std::rotate(Items.begin(), place, place + 1);
}

void Inventario::ForgetItem(Item* item) {
    if (!item->Used) return;
    // Once out of the list, the item counts as new for AddItem, which then inserts it and marks
    // the hints again.
    std::erase(Items, item);
    item->InInventory = item->Used = false;
    item->InventoryMovie = {};
}

void savedFields(Inventario& inventory, SavedFields& visit) {
    // Setting this flag moves no clips; ShowAsSaved does that after a load.
    visit("SlotsDown", inventory.SlotsDown);
    visit("Refresh", inventory.Refresh);
    visit("FromRelease", inventory.FromRelease);
    visit.constant("nBoxesVisible");
    visit.constant("ConMsgInvBorde", 0);
    visit.constant("LabelFromDragHit", false);
    visit.constant("AnulaBoxOnPress", false);
    visit.constant("AnularDragBoxOnPress", false);
    visit.constant("LastBoxPressed");
    visit("AuxRelease", inventory.AuxRelease);
    visit("Dragging", inventory.Dragging);
    visit("BoxDragged", inventory.BoxDragged);
    visit("RealItemDragged", inventory.RealItemDragged);
    visit("RealTargetItem", inventory.RealTargetItem);
    visit("ItemDragged", inventory.ItemDragged);
    // Kept with the tasks, but saved among the fields of the bar.
    visit("LastItemDragged", inventory.engine.tasks.LastItemDragged);
    visit("LastItemTargeted", inventory.LastItemTargeted);
    visit.constant("FirstIndex", 0);
    visit.count("nItems", inventory.Items);
    visit.count("nBoxes", inventory.Boxes);
    visit("DisplayOwner", inventory.DisplayOwner);
    visit.constant("CurTargetItem");  // found and used within one press
    visit.constant("CurFriend");
    visit.constant("ItemRolled");
    visit("Visible", inventory.Visible);
    visit("Items", inventory.Items);
    visit.constant("BoxRectLeft");
}
