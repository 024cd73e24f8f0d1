#include <algorithm>
#include <cmath>
#include <utility>

#include "dialogs/phrases.h"
#include "engine/engine.h"
#include "inventory/inventario.h"
#include "inventory/menus.h"
#include "shell/pointer.h"
#include "task_kinds/scheduler.h"
#include "tasks/kinds.h"
#include "tasks/task_slots.h"
#include "world/input_blocks.h"
#include "world/world.h"

// Using items: what a press and a release mean for the bar, and which items work together.

// --- the press

void Pointer::EndDrag() {
    const Point pointer = engine.stage.pointer();
    if (!engine.inventory.Dragging || isBetweenRooms()) return;
    if (engine.inventory.boxAt(pointer) == &engine.inventory.Boxes.at(engine.inventory.BoxDragged))
        return;  // the release puts it back

    Item* inHand = engine.inventory.ItemDragged;
    const Use use = FindDropTarget(pointer);
    if (engine.inventory.keepsInHand())  // then a target that doesn't accept the item is simply tapped
        return ProcessRelease(use.used, use.target, use.handler, false);
    engine.inventory.Unselect();
    // The release must not reach the room, or the hero would walk to where nothing happened.
    engine.inventory.AuxRelease = use.target || !engine.inventory.covers(pointer);
    if (engine.phrases.TrackAttempts) CountAttempt(inHand, use.target, pointer);
    ProcessRelease(use.used, use.target, use.handler, false);
}

// An item used where nothing accepts it may get an answer, which one friend has for all items.
void Pointer::CountAttempt(Item* used, Item* target, Point pointer) {
    if (target) return engine.phrases.attempts.Process(used, target, false);
    if (engine.inventory.covers(pointer)) return;
    if (const Item* tapped = itemAt(pointer); tapped && tapped->isWayOut()) return;  // tap on an exit
    Item* refuses = thingAt(pointer);
    if (!refuses) return;
    engine.phrases.attempts.Process(used, refuses, true);
    ProcessRelease(used, refuses, engine.tasks.NoFriendHandle, false);
}

Pointer::Use Pointer::FindDropTarget(Point pointer) {
    engine.inventory.RealItemDragged = engine.inventory.RealTargetItem = nullptr;
    const Task* dialog = engine.tasks.DialogTask;
    if (dialog && !dialog->Friend->FreeFlow) return {};
    if (!engine.inventory.covers(pointer)) return useInRoom(pointer);
    const Inventario::Box* box = engine.inventory.boxAt(pointer);
    return box ? useInBar(box->item) : Use();
}

// Two carried items can be combined in either order.
Pointer::Use Pointer::useInBar(Item* target) {
    const auto handlerOf = [](Item* used, Item* on) -> Friend* {
        for (Friend* link : used->Links)
            if (link->Item == on && link->StartingInvTask) return link;
        return nullptr;
    };
    const auto ofAnything = [](Item* on) -> Friend* {
        return on->AnyFriend && on->AnyFriend->StartingInvTask ? on->AnyFriend : nullptr;
    };
    Item* inHand = engine.inventory.ItemDragged;
    for (const Use& use :
         {Use{inHand, target, handlerOf(inHand, target)}, Use{target, inHand, handlerOf(target, inHand)},
          Use{target, inHand, ofAnything(inHand)}, Use{inHand, target, ofAnything(target)}})
        if (use.handler) {
            engine.inventory.RealItemDragged = inHand;
            engine.inventory.RealTargetItem = target;
            return use;
        }
    return {};
}

// A finger is wide: every item that touches the square around it counts. Of several, the one directly under
// it comes first, then the one whose origin is nearest.
Pointer::Use Pointer::useInRoom(Point pointer) {
    Clip finger = engine.stage.root().child("mcGlobalDrag");
    finger.setPlace(pointer);

    Use nearest;
    std::pair<bool, double> least;  // whether it is beside the finger, and how far away
    const auto offer = [&](Item* target, Friend* handler) {
        if (!handler || !handler->StartingTask || target->InInventory || !target->mc.visible()) return;
        const Clip area = target->mc.child("mcDrag");
        if (!area || !area.touches(finger)) return;
        const Point origin = area.toStage({0, 0});
        const std::pair distance(!area.boundsContain(pointer),
                                 std::hypot(origin.x - pointer.x, origin.y - pointer.y));
        if (nearest.target && distance >= least) return;
        least = distance;
        nearest = {engine.inventory.ItemDragged, target, handler};
    };
    for (Friend* link : engine.inventory.ItemDragged->Links)
        if (link->Item->Scene == engine.world.curScene) offer(link->Item, link);
    for (Item* item : engine.world.curScene->Items) offer(item, item->AnyFriend);

    engine.inventory.RealItemDragged = nearest.used;
    engine.inventory.RealTargetItem = nearest.target;
    return nearest;
}

// --- the release

// An item pulled out of its box is used where the player lets go. Until then it is framed and named.
Item* Pointer::itemPulledOut() const {
    constexpr double farther = 30;  // units of the stage, more than a finger slips
    const Point pointer = engine.stage.pointer();
    const Inventario::Box* box = engine.inventory.boxAt(pressedAt);
    const double way = std::hypot(pointer.x - pressedAt.x, pointer.y - pressedAt.y);
    if (!box || engine.inventory.AuxRelease || way < farther || engine.inventory.boxAt(pointer) == box)
        return nullptr;
    return box->item;
}

void Pointer::ShowItemPulledOut() {
    if (!PointerIsDown || SwallowNextRelease) return;
    if (engine.inventory.Dragging || engine.tasks.curFlowFriend) return;
    if (isBetweenRooms() || engine.blocks.MouseBlocked || engine.blocks.MouseDisabled) return;
    if (Item* pulled = itemPulledOut()) engine.inventory.SelectItem(pulled);
}

bool Pointer::UseItemPulledOut() {
    Item* pulled = itemPulledOut();
    if (!pulled) return false;
    if (isBetweenRooms() || engine.blocks.MouseBlocked || engine.blocks.MouseDisabled ||
        !CancelWalkOnRelease())
        return true;
    closeIfRead(true);  // the press has left it open
    engine.inventory.SelectItem(pulled);
    EndDrag();
    return true;
}

void Pointer::CheckBoxTap() {
    const Inventario::Box* box = engine.inventory.boxAt(engine.stage.pointer());
    if (!box || !CancelWalkOnRelease()) return;
    Item* item = box->item;
    const bool putBack = engine.inventory.putsBack(*item);
    engine.inventory.Unselect();
    if (putBack || !engine.blocks.CanDrag(*item)) return;
    if (engine.blocks.MouseBlocked || engine.blocks.MouseDisabled) return;

    Friend* own = item->InventoryFriend;
    if (!own) return engine.inventory.SelectItem(item);
    own->DragMovie = box->clip;
    own->TargetItem = item;
    own->DragItem = item->Scene->InventoryItem;
    engine.scheduler.Start(own, item);
}

// --- what happens then

void Pointer::ProcessRelease(Item* used, Item* target, Friend* handler, bool fromRelease) {
    if (!target) return;
    if (target->isFloor() && engine.blocks.WalkBlocked) return;
    if (engine.menus.isOpen()) {
        engine.menus.closeUnless(engine.stage.pointer());
        return;
    }
    if (!CancelWalkOnRelease()) return;
    if (!fromRelease && !engine.blocks.CanDropOn(*target)) return;

    engine.inventory.FromRelease = fromRelease;
    engine.tasks.LastItemDragged = used;
    engine.inventory.LastItemTargeted = target;
    if (!handler) return;
    handler->DragItem = used;
    handler->TargetItem = target;
    SwallowNextRelease |= target->InInventory || !fromRelease;  // using an item must not leave the room, too
    engine.scheduler.Start(handler, target);
}

// A tap cancels a walk across the floor, but nothing else that the player waits for.
bool Pointer::CancelWalkOnRelease() {
    Friend* main = engine.tasks.curFlowFriend;
    if (!main) return true;
    const Item* floor = main->TargetItem;
    if (!floor || !floor->isFloor() || main != floor->MouseFriend) return false;

    bool walks = false, mayStop = false, mustGoOn = false;
    for (const Task* task : main->Tasks) {
        if (task->Tipo == "CHECK_EVENT" || task->State == Task::Idle) continue;
        const bool branches = task->Tipo == "CONDITIONAL" || task->Tipo == "DUMMY";
        if (task->State == Task::Done) {
            mustGoOn |= !branches;  // the walk was only a part of the friend
            continue;
        }
        mustGoOn |= branches;
        const auto* walk = task->as<Walking>();
        if (!walk) continue;
        walks = true;
        if (walk->CanStop) (*walk->CanStop ? mayStop : mustGoOn) = true;
    }
    if (!walks || (mustGoOn && !mayStop)) return false;
    engine.scheduler.AbortAll(main);
    return !engine.tasks.curFlowFriend;
}
