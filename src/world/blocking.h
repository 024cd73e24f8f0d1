#pragma once

#include <string>

// What the player may not touch. InputBlocks holds what applies now; each character has its own blocks for
// when the player controls it, and a MOUSE_STATE task sets new ones.
// Names of items are joined by ";"; they are exceptions to the flag above them.
struct Blocking {
    bool WalkBlocked = false;

    bool MenuSceneBlocked = false;  // the verb menu of items in the room
    std::string EnabledMenuItems, DisabledMenuItems;

    bool InventoryBlocked = false;  // saved with the game as DraggableItems and NotDraggableItems:
    std::string EnabledInventoryItems, DisabledInventoryItems;

    bool SceneDragBlocked = false;  // using an item on others in the room
    std::string EnabledSceneDragItems, DisabledSceneDragItems;

    bool InventoryDragBlocked = false;  // using an item on others in the inventory bar
    std::string EnabledInventoryDragItems, DisabledInventoryDragItems;

    bool operator==(const Blocking&) const = default;

    // All five flags at once, without exceptions.
    void SetAllBlocked(bool blocked) {
        *this = {};
        WalkBlocked = MenuSceneBlocked = InventoryBlocked = SceneDragBlocked = InventoryDragBlocked = blocked;
    }
};
