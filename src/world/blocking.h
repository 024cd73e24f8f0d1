#pragma once

#include <string>

// What the player may not touch. The game has one in force (InputBlocks); every figure keeps its own for
// the time when it is the one that is played, and a MOUSE_STATE task brings one along.
// Names of items are joined by ";"; they make exceptions to the flag above them.
struct Blocking {
    bool WalkBlocked = false;

    bool MenuSceneBlocked = false;  // the verb menu of things in the room
    std::string EnabledMenuItems, DisabledMenuItems;

    bool InventoryBlocked = false;  // saved with the game as DraggableItems and NotDraggableItems:
    std::string EnabledInventoryItems, DisabledInventoryItems;

    bool SceneDragBlocked = false;  // using something on things in the room
    std::string EnabledSceneDragItems, DisabledSceneDragItems;

    bool InventoryDragBlocked = false;  // using something on things in the bar
    std::string EnabledInventoryDragItems, DisabledInventoryDragItems;

    bool operator==(const Blocking&) const = default;

    // All five flags at once, without exceptions.
    void SetAllBlocked(bool blocked) {
        *this = {};
        WalkBlocked = MenuSceneBlocked = InventoryBlocked = SceneDragBlocked = InventoryDragBlocked = blocked;
    }
};
