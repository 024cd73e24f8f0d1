/*
 * Turns the action and value of a task into blocks on the player's input, kept in engine.blocks or
 * stored on a character. RunMouseState is the entry: it handles the actions for all input itself
 * and passes characters to blockFigure and single kinds of input to blockOneKind. A character's
 * blocks reach engine.blocks at once if it is the played one, or later through
 * useBlocksOfPlayedFigure while MouseStateCharacterMode is on. Taps on a single item are switched
 * on the item itself.
 */
#include "characters/characters.h"
#include "engine/engine.h"
#include "inventory/inventario.h"
#include "task_kinds/handlers.h"
#include "world/input_blocks.h"
#include "world/names.h"
#include "world/world.h"

// Tasks that decide what the player may do.

namespace {

void apply(InputBlocks& blocks, const Blocking& wanted) {
    // Only the Blocking part is assigned, so blocks.engine stays as it is.
    static_cast<Blocking&>(blocks) = wanted;
    blocks.engine.inventory.CloseIfBlocked();
}

// One kind of input alone: the value of the task is "ENABLED" or "DISABLED".
void blockOneKind(const AllowingInput& task, InputBlocks& blocks) {
    const bool blocked = task.val.text() == "DISABLED";
    // Any other value leaves the blocks untouched, MouseDisabled included.
    if (!blocked && task.val.text() != "ENABLED") return;
    blocks.MouseDisabled = false;
    if (task.Action == "WALK") blocks.WalkBlocked = blocked;
    if (task.Action == "MENUSCENE") {
        blocks.MenuSceneBlocked = blocked;
        // Exceptions count only together with a block, so lifting it empties the list.
        blocks.EnabledMenuItems = blocked ? task.EnabledMenuItems : "";
    }
    if (task.Action == "INVENTORY") {
        blocks.InventoryBlocked = blocked;
        blocks.EnabledInventoryItems = blocked ? task.DraggableItems : "";
    }
    if (task.Action == "TOTAL") {
        // Must come after the reset of MouseDisabled above, which would otherwise undo it.
        blocks.MouseDisabled = blocks.WalkBlocked = blocks.MenuSceneBlocked = blocks.InventoryBlocked =
            blocked;
        blocks.EnabledInventoryItems.clear();
    }
    blocks.engine.inventory.CloseIfBlocked();
}

// A character's blocks apply while the player controls it; if that is now, they apply at once.
void blockFigure(AllowingInput& task, InputBlocks& blocks) {
    Engine& engine = task.engine;
    const Item* played = engine.world.curScene->CurCharacterItem;
    MovieCharacter* character =
        task.CharacterMovieName == "CURRENT_CHARACTER"
            ? (played ? played->MovieCharacter : nullptr)
            : engine.characters.FindMovieCharacter(engine.names.text(task.CharacterMovieName, &task));
    blocks.MouseDisabled = false;
    // RunMouseState has just cleared MouseStateCharacterMode, so a character that isn't found
    // leaves the mode off.
    if (!character) return;

    // A CHARACTER_ action other than the two named here gives total = false and so lifts the
    // character's blocks.
    const bool total = task.Action == "CHARACTER_DISABLED_TOTAL";
    blocks.MouseStateCharacterMode = true;
    if (task.Action == "CHARACTER_DISABLED")
        static_cast<Blocking&>(*character) = task;
    else
        character->SetAllBlocked(total);
    if (!played || played->MovieCharacter != character) return;
    blocks.MouseDisabled = total;
    apply(blocks, *character);
}

}  // namespace

void useBlocksOfPlayedFigure(Engine& engine) {
    const Item* played = engine.world.curScene->CurCharacterItem;
    if (engine.blocks.MouseStateCharacterMode && played && played->MovieCharacter)
        apply(engine.blocks, *played->MovieCharacter);
}

void RunMouseState(AllowingInput& task) {
    InputBlocks& blocks = task.engine.blocks;
    // Only blockFigure turns this on again, so a task for the whole game ends the separate blocks
    // of characters.
    blocks.MouseStateCharacterMode = false;
    if (task.Action == "ENABLED") {
        blocks.SetInputBlocked(false);
    } else if (task.Action == "DISABLED") {
        blocks.MouseDisabled = false;
        apply(blocks, task);
    } else if (task.Action == "DISABLED_TOTAL") {
        blocks.SetInputBlocked(true);
        blocks.engine.inventory.CloseIfBlocked();
    } else if (task.Action.starts_with("CHARACTER_")) {
        blockFigure(task, blocks);
    } else {
        blockOneKind(task, blocks);
    }
    task.Finish();
}

// Makes an item ignore taps, or react to them again.
static void answerTaps(Task& task, bool answers) {
    // Without an item nothing is switched, but the task still finishes.
    if (Item* item = task.engine.world.GetItem(task.ItemName, &task)) {
        answers ? item->EnableEvents() : item->DisableEvents();
        item->MouseClickBlocked = !answers;
    }
    task.Finish();
}
void RunAnswerTaps(Task& task) { answerTaps(task, true); }
void RunIgnoreTaps(Task& task) { answerTaps(task, false); }
