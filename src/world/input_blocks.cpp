#include "world/input_blocks.h"

#include "characters/movie_character.h"
#include "engine/engine.h"
#include "engine/words.h"
#include "tasks/watchers.h"
#include "world/item.h"
#include "world/world.h"

void InputBlocks::SetInputBlocked(bool blocked) {
    SetAllBlocked(blocked);
    MouseDisabled = blocked;
}

void InputBlocks::UnblockAllInput() {
    MouseBlocked = MouseDisabled = MenuSceneBlocked = InventoryBlocked = WalkBlocked = false;
}

// If blocked, only enabled items pass, even if they are blocked themselves. Otherwise all items pass that are
// neither disabled nor blocked themselves.
static bool passes(const Item& item, bool blocked, const std::string& enabled, const std::string& disabled,
                   bool itselfBlocked) {
    return blocked ? IsInList(enabled, item.ID) : !itselfBlocked && !IsInList(disabled, item.ID);
}

bool InputBlocks::CanTap(const Item& item) const {
    if (item.MouseBlocked || item.MouseClickBlocked) return false;
    return passes(item, MenuSceneBlocked, EnabledMenuItems, DisabledMenuItems, false);
}

bool InputBlocks::CanDrag(const Item& item) const {
    return passes(item, InventoryBlocked, EnabledInventoryItems, DisabledInventoryItems, item.MouseBlocked);
}

bool InputBlocks::CanDropOn(const Item& item) const {
    return item.InInventory ? passes(item, InventoryDragBlocked, EnabledInventoryDragItems,
                                     DisabledInventoryDragItems, item.MouseBlocked)
                            : passes(item, SceneDragBlocked, EnabledSceneDragItems, DisabledSceneDragItems,
                                     item.MouseBlocked || item.DropBlocked);
}

// In a chase he may be hidden because his pursuer's drawing shows him. While he looks in, the player may
// steer somebody else.
bool InputBlocks::heroLooksIn() const {
    const Item* played = engine.world.curScene->CurCharacterItem;
    const bool heroIsSeen = played && played->MovieCharacter->StartCharacter && played->mc.visible();
    return !EnabledMenuItems.empty() && !heroIsSeen && !engine.watchers.TimerRunning;
}
