/*
 * Finds the item under a resting mouse and shows its caption in a pop-up. NameWhatIsThere runs in
 * each frame of play and keeps the last item in underMouse; nameableAt decides what may be named,
 * and two helpers supply words and place. Its pop-ups carry the source "DRAG", which tells them
 * from those of others.
 */
#include "dialogs/balloons.h"
#include "engine/document.h"
#include "engine/engine.h"
#include "engine/languages.h"
#include "inventory/inventario.h"
#include "inventory/menus.h"
#include "shell/pointer.h"
#include "tasks/task_slots.h"
#include "world/friend.h"
#include "world/input_blocks.h"
#include "world/item.h"

// Shows the names of items under a mouse. Not for a finger, which would cover them.

// For a carried item, the friend of a tap on it may have a caption: Messages2, else Messages.
static const std::string& captionOf(const Item& thing) {
    if (thing.InInventory && thing.MouseFriend)
        for (const List<std::string>* words : {&thing.MouseFriend->Messages2, &thing.MouseFriend->Messages})
            if (const std::string& text = thing.engine.languages.choose(*words); !text.empty()) return text;
    return thing.Description();
}

static Clip placeOfCaption(const Item& thing) {
    if (thing.InInventory) return thing.engine.inventory.Boxes.at(thing.BoxIndex).clip.child("mcFondo");
    // The first mark that exists wins; a character with neither is treated like any other item.
    if (thing.IsCharacter)
        for (const char* mark : {"mcRoll", "mcCabeza"})
            if (const Clip clip = thing.mc.child(mark)) return clip;
    return thing.mc.child("mcGraph");
}

void Pointer::NameWhatIsThere() {
    constexpr double moment = 300;  // milliseconds
    const std::optional<double> rest = engine.stage.mouseRests();
    Balloons& balloons = engine.balloons;
    const bool named = balloons.LastPopUpSource == "DRAG";
    const bool anybodySpeaks =
        (!named && !balloons.LastPopUpSource.empty()) || !balloons.LastPopUpSourceFreeFlow.empty();
    const Item* there = rest && !anybodySpeaks ? nameableAt(engine.stage.pointer()) : nullptr;

    // The right caption is already up, so it isn't hidden and shown anew.
    if (there && there == underMouse && named) return;
    if (named) balloons.HidePopUp();
    // A new item must wait: after 200 milliseconds of rest it is dropped and underMouse becomes
    // null, so later frames try again until 300 are reached.
    if (there != underMouse && rest < moment) there = nullptr;
    underMouse = there;
    if (!there) return;
    balloons.ShowPopUp(captionOf(*there), placeOfCaption(*there), "DRAG");
}

const Item* Pointer::nameableAt(Point onStage) const {
    const InputBlocks& blocks = engine.blocks;
    if (engine.tasks.curFlowFriend || engine.menus.isOpen() || blocks.everythingBlocked()) return nullptr;
    if (isOnOwnButton() || isBetweenRooms()) return nullptr;
    // Within the inventory's area the search ends here, so items of the room behind it are not
    // named.
    if (engine.inventory.covers(onStage)) {
        if (engine.document.Morvelte) return nullptr;  // its bar names only the item in hand
        const Inventario::Box* box = engine.inventory.boxAt(onStage);
        return box && blocks.CanDrag(*box->item) ? box->item : nullptr;
    }
    const Item* thing = itemAt(onStage);
    return thing && blocks.CanTap(*thing) && !thing->Description().empty() ? thing : nullptr;
}
