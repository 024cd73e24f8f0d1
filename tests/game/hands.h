#pragma once

#include "inventory/inventario.h"
#include "one_room.h"
#include "tasks/task_slots.h"

// A room with items to tap and to use; in the bar lie a key, a coin and a rope.
struct Hands : OneRoom {
    explicit Hands(bool publishers = false)
        : OneRoom("Spanish", furnish, nullptr, publishers), bar(engine.inventory) {
        bar.ShowInventory(true);
        for (const char* thing : {"ROPE", "COIN", "KEY"}) bar.AddItem(&item(thing));
    }

    static Step busy(const char* name) { return nothing(name).wait(50); }
    static void furnish(RoomScript& room) {
        Thing door = room.thing("DOOR", "mcDoor"), window = room.thing("WINDOW", "mcWindow");
        Thing key = room.thing("KEY", "mcKey"), rope = room.thing("ROPE", "mcRope");
        room.thing("COIN", "mcCoin");
        door.onTap().start(busy("OPEN"));
        door.onUse("KEY").start(busy("UNLOCK"));
        window.onTap().start(busy("LOOK"));
        window.onUse("ANY").start(busy("THROW"));
        key.onUse("COIN").startInBar(busy("SCRATCH"));
        rope.onUse("COIN").start(busy("ONLY_IN_THE_ROOM"));
        room.thing("FLECHA_DERECHA_CUARTO_A", "mcFlechaDerecha").onTap().start(busy("LEAVE"));
    }

    // The place where an item lies now, or one of these named places.
    Point placeOf(const std::string& what) {
        if (what == "floor") return {600, 320};
        if (what == "empty box") return {770, 460};
        if (what == "between boxes") return {57, 430};
        if (what == "edge of door") return {305, 230};
        if (what == "door near window") return {325, 230};
        if (what == "door and window") return {335, 205};
        if (what == "over the bar") return {600, 364};
        const Item& thing = item(what);
        if (thing.InInventory) return bar.Boxes.at(thing.BoxIndex).clip.stageBounds().centre();
        return thing.mc.child("mcGraph").stageBounds().centre();
    }
    void tap(const std::string& what) {
        const Point place = placeOf(what);
        stage.tap(place.x, place.y);
    }
    // The finger stays for a fifth of a second.
    void tapSlowly(Point place) {
        stage.press(place.x, place.y);
        stage.run(5);
        stage.release(place.x, place.y);
    }
    // "KEY, DOOR"
    void taps(const std::string& places) {
        std::istringstream names(places);
        for (std::string name; std::getline(names >> std::ws, name, ',');) tap(name);
    }

    // What the taps have led to: "KEY on DOOR", "tap on DOOR", "KEY in hand", or nothing.
    std::string outcome() {
        if (const Friend* runs = engine.tasks.curFlowFriend) {
            const bool finger = runs->DragItem == engine.world.curScene->MouseItem;
            return (finger ? "tap" : runs->DragItem->ID) + " on " + runs->TargetItem->ID;
        }
        return bar.Dragging ? bar.ItemDragged->ID + " in hand" : "";
    }

    Inventario& bar;
};
