/*
 * Switches the input blocks together, those inherited from Blocking included.
 */
#include "engine/input_blocks.h"

// MouseBlocked keeps its value here, unlike in BlockAllInput.
void InputBlocks::SetInputBlocked(bool blocked) {
    SetAllBlocked(blocked);
    MouseDisabled = blocked;
}

void InputBlocks::BlockAllInput() {
    MouseBlocked = MouseDisabled = MenuSceneBlocked = InventoryBlocked = WalkBlocked = true;
}

void InputBlocks::UnblockAllInput() {
    MouseBlocked = MouseDisabled = MenuSceneBlocked = InventoryBlocked = WalkBlocked = false;
}
