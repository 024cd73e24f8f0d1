#include "dialogs/balloons.h"
#include "engine/engine.h"
#include "engine/input_blocks.h"
#include "engine/scheduler.h"
#include "inventory/inventario.h"
#include "tasks/task_slots.h"
#include "world/world.h"

// Names of the things under the pointer, and the buttons that balloons may cover.

namespace {

// The box of the bar that lies there, if it holds something.
Clip filledBoxAt(const Inventario& bar, Point pointer) {
    for (Clip box : bar.Boxes)
        if (box.get("Item").isSet() && box.visible() && box.shapeContains(pointer)) return box;
    return {};
}

// The topmost one; of a thing in hand, the one that it can be used on.
Item* thingAt(const Scene& scene, const Inventario& bar, Point pointer) {
    if (!scene.Movie.shapeContains(pointer)) return nullptr;
    Clip inHand;
    if (bar.Dragging) {
        const Clip picture = bar.DragClips.at(bar.BoxDragged);
        inHand = picture.child("mcDrag") ? picture.child("mcDrag") : picture.child("mcGraph");
    }
    Item* top = nullptr;
    for (Item* item : scene.Items) {
        if (!item->RefreshPanel || !item->HasMouseEvents || item->IsCharacter || !item->mc.visible()) continue;
        const bool hit = bar.Dragging ? item->Tipo != "T" && item->mc.child("mcDrag").touches(inHand)
                                      : item->mc.child("mcGraph").shapeContains(pointer);
        if (hit && (!top || item->mc.index() > top->mc.index())) top = item;
    }
    return top;
}

}  // namespace

bool Balloons::namesAreOff() const {
    return engine.blocks.MouseDisabled && engine.blocks.MenuSceneBlocked && engine.blocks.WalkBlocked;
}

void Balloons::RefreshCaption(bool force) {
    if (engine.scheduler.curFlowFriend || namesAreOff()) return;
    Inventario& bar = engine.inventory;
    const Point pointer = engine.stage.pointer();
    const Clip ground = engine.stage.root().child("mcFondoInventario");
    const bool onBar = ground.visible() && ground.shapeContains(pointer);
    if (const Clip box = onBar ? filledBoxAt(bar, pointer) : Clip()) {
        if (!bar.Dragging || force)
            ShowPopUp(box.get("Item").record<Item>()->Description(), box.child("mcFondo"), "INV");
        return;
    }

    bar.ItemRolled = thingAt(*engine.world.curScene, bar, pointer);
    if (!bar.ItemRolled && LastPopUpSource != "INV" && !engine.tasks.DialogTask) HidePopUp("REFRESH_CAPTION");
}

void Balloons::ArrangePopUpOverButtons() {
    Clip root = engine.stage.root();
    Clip options = root.child("mcSetupGame"), hints = root.child("mcHintButton");
    Clip popUp = root.child("mcPopUp");
    if (!popUp.visible()) popUp = root.child("mcPopUp2");
    if (!popUp.visible()) return options.show();
    if (popUp.touches(options)) options.hide();
    if (popUp.touches(hints) && popUp.index() < hints.index()) popUp.swap(hints);
}
