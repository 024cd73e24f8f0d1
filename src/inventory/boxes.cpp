/*
 * Lays the carried items out in the boxes of the bar, shows and shifts the bar, and finds the box
 * under a tap. DrawInventory rebuilds the layout from Items: FillBox fills boxes from the first
 * one on, EmptyBox clears the rest, and then the item in hand is compared with its box. An item
 * and its box point at each other through BoxIndex and Box::item, so both have to change together.
 * The boxes must have been added before the first drawing.
 */
#include <utility>

#include "engine/document.h"
#include "engine/engine.h"
#include "inventory/inventario.h"
#include "tasks/task.h"
#include "tasks/task_slots.h"
#include "world/input_blocks.h"
#include "world/world.h"

// How the bar is laid out: 28 boxes in two rows.

void Inventario::AddBox(Clip clip, std::string_view row) {
    clip.child("mcFondo").set("Position", row);  // balloons are placed differently over the two rows
    clip.child("mcBorde").hide();
    // Growing the vector can move its boxes, so a pointer from boxAt must not be kept across this
    // call.
    Boxes.push_back({.clip = clip});
    EmptyBox(Boxes.back());
}

bool Inventario::isShown(const Item& item) const {
    if (!item.mc || item.Used) return false;
    const Clip figure = engine.world.curScene->Personaje;
    const bool owned = figure && item.Owner == figure.name();
    // With DisplayOwner there must be a character, who sees his own items and those with
    // AllOwners. Without it, an item is held back only if it has ForceOwner and belongs to someone
    // other than the character present.
    if (DisplayOwner) return figure && (owned || item.AllOwners);
    return !figure || owned || !item.ForceOwner;
}

void Inventario::DrawInventory() {
    if (!Refresh) return;
    if (!engine.world.curScene) return engine.HaltEngine("the bar is drawn, but there is no room");
    // Old links go first, so that an item which gets no box this time ends with BoxIndex -1.
    nBoxesVisible = 0;
    for (Item* item : Items) {
        item->BoxIndex = -1;
        item->InventoryMovie = {};
    }

    // Each pass continues at the next free box. If Items is A, B, C and C alone is
    // AlwaysFirstInInventory, then C gets box 0, A box 1 and B box 2. Once the boxes run out,
    // further items get none.
    const auto layOut = [&](auto comesNow) {
        for (Item* item : Items)
            if (nBoxesVisible < int(Boxes.size()) && isShown(*item) && comesNow(*item))
                FillBox(Boxes[nBoxesVisible++], item);
    };
    layOut([](const Item& item) { return item.AlwaysFirstInInventory; });
    layOut([](const Item& item) { return item.AlwaysSecondInInventory; });
    layOut([](const Item& item) { return item.AlwaysThirdInInventory; });
    layOut([](const Item& item) {
        return !item.AlwaysFirstInInventory && !item.AlwaysSecondInInventory && !item.AlwaysThirdInInventory;
    });
    for (size_t i = nBoxesVisible; i < Boxes.size(); ++i) EmptyBox(Boxes[i]);

    // The item in hand may have been used up, or may be in another box now.
    if (Dragging && Boxes.at(BoxDragged).item != ItemDragged)
        keepsInHand() ? SelectItem(ItemDragged) : Unselect();
}

void Inventario::FillBox(Box& box, Item* item) {
    EmptyBox(box);
    box.item = item;
    // The index comes from the address, so box must be an element of Boxes and not a copy.
    item->BoxIndex = int(&box - Boxes.data());
    box.clip.child("mcFondo").show();
    if (item->InvMultiple && item->InvMultipleCount > 1) {
        box.clip.child("mcCounter").child("txtCounter").setText(std::to_string(item->InvMultipleCount));
        box.clip.child("mcCounter").show();
    }

    box.picture = item->InventoryMovie = Draw(item, box.clip.child("mcShowBox"));
    item->ApplyVisibilityConditions();
}

// Scales the picture to the size of the place.
Clip Inventario::Draw(Item* item, Clip place) {
    Clip picture = engine.stage.make(item->ExportMovieName, item->mc.name() + "_x");
    Clip graph = picture.goTo("Inventory", Then::stop) ? picture.child("mcGraph") : Clip();
    if (!graph) {
        engine.HaltEngine("the drawing of item " + item->ID + " has no frame Inventory with an mcGraph");
        return {};
    }
    if (graph.frames() > 1) {
        graph.set("Task", engine.tasks.DummyTask);
        graph.goTo(item->curGraphFrame, Then::stop);
    }
    picture.child("mcDrag").hide();
    picture.child("mcFondo").setAlpha(0);

    // Measured before the picture is added, which could otherwise enlarge the bounds it is to be
    // fitted to.
    const Rect square = place.bounds(place);
    place.add(picture);
    picture.setWidth(square.width());
    picture.setHeight(square.height());
    return picture;
}

void Inventario::EmptyBox(Box& box) {
    box.clip.child("mcShowBox").remove(std::exchange(box.picture, {}));
    // With Morvelte set, an empty box keeps its background; otherwise the background appears with
    // an item. BoxIndex of the former item is left to DrawInventory.
    box.clip.child("mcFondo").setVisible(engine.document.Morvelte);
    box.clip.child("mcCounter").hide();
    box.item = nullptr;
}

void Inventario::ShowInventory(bool show) {
    Visible = show;
    if (!show) Unselect();
    engine.stage.root().child("mcFondoInventario").setVisible(show);
    for (Box& box : Boxes) box.clip.setVisible(show);
}

void Inventario::ShowAsSaved() {
    // OneRow does nothing while the flag is set, so the loaded flag is cleared to make it really
    // shift the clips.
    if (std::exchange(SlotsDown, false)) OneRow();
    // Drop items that can't be carried in this version of the game.
    std::erase_if(Items, [](const Item* item) { return !item->mc.hasLabel("Inventory"); });
    // The hand is emptied during the drawing, because the saved box number may not fit the new
    // layout. Afterwards BoxDragged is taken from the item's new BoxIndex.
    Item* const inHand = std::exchange(ItemDragged, nullptr);
    Dragging = false;
    BoxDragged = -1;
    // Forces this one drawing even if the loaded Refresh is off, then restores the loaded value.
    const bool refreshes = std::exchange(Refresh, true);
    DrawInventory();
    Refresh = refreshes;
    ShowInventory(Visible);
    if (!inHand || inHand->BoxIndex < 0) return;
    Dragging = true;
    ItemDragged = inHand;
    BoxDragged = inHand->BoxIndex;
    Boxes[BoxDragged].clip.child("mcBorde").show();
}

// The hero can use few of his items, and not even his map, while he only looks into a room from outside; and
// sometimes he can't use any.
void Inventario::FadeUnusableItems() {
    const InputBlocks& blocks = engine.blocks;
    const bool fades =
        blocks.InventoryBlocked && (blocks.heroLooksIn() || blocks.EnabledInventoryItems.empty());
    // someFaded holds the last result. When fading ends, the loop runs once more to set the boxes
    // back to 1; after that the call returns here.
    if (!std::exchange(someFaded, fades) && !fades) return;
    for (const Box& box : Boxes) {
        Clip clip = box.clip;
        clip.setAlpha(fades && box.item && !blocks.CanDrag(*box.item) ? 0.35 : 1);
    }
}

void Inventario::OneRow() {
    // The flag keeps shifts from adding up: calling OneRow twice and TwoRows once ends at the
    // starting place.
    if (!std::exchange(SlotsDown, true)) ShiftSlots(75);
}
void Inventario::TwoRows() {
    if (std::exchange(SlotsDown, false)) ShiftSlots(-75);
}
void Inventario::ShiftSlots(double down) {
    Clip ground = engine.stage.root().child("mcFondoInventario");
    ground.setY(ground.y() + down);
    for (Box& box : Boxes) box.clip.setY(box.clip.y() + down);
}

// A tap slightly above the bar still counts.
bool Inventario::covers(Point onStage) const {
    const Clip first = Boxes.empty() ? Clip() : Boxes[0].clip;
    // Only the height counts, measured from the top of the first box: y -2 still belongs to the
    // bar, -3 does not.
    return first.visible() && first.child("mcFondo").fromStage(onStage).y >= -2;
}

const Inventario::Box* Inventario::boxAt(Point onStage) const {
    if (!covers(onStage)) return nullptr;
    for (const Box& box : Boxes)
        if (box.item && box.clip.child("mcFondo").boundsContain(onStage)) return &box;
    return nullptr;
}
