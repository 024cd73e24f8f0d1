/*
 * Carries out the tasks for the items the player carries. RunInventory first looks the action up
 * in barActions, which concern the bar as a whole and need no item. Failing that, the action picks
 * the item through itemOf and the value says what happens to it, except that SELECT is itself the
 * deed. Adding and dropping split the count of a stack between this code and the bar, so the two
 * must be changed together.
 */
#include <algorithm>

#include "engine/document.h"
#include "engine/engine.h"
#include "inventory/inventario.h"
#include "task_kinds/handlers.h"
#include "tasks/task_slots.h"
#include "world/input_blocks.h"
#include "world/music.h"
#include "world/names.h"
#include "world/world.h"

// What the player carries: adding and removing items, taking them in hand, and the look of the bar.

namespace {

Item* itemOf(Task& task) {
    // TARGET and DRAG need a task with a Friend. For other actions an empty name means no item and
    // no search.
    if (task.Action == "TARGET") return task.Friend->TargetItem;
    if (task.Action == "DRAG") return task.Friend->DragItem;
    if (task.Action == "REAL_TARGET") return task.engine.inventory.RealTargetItem;
    return task.ItemName.empty() ? nullptr : task.engine.world.GetItem(task.ItemName, &task);
}

int countOf(Carrying& task) {
    const auto count = task.engine.names.GetText(task.InvMultipleCount, &task).number();
    if (!count)
        task.engine.HaltEngine(task.describe() + " needs a number of items, not \"" +
                               task.InvMultipleCount.text() + "\"");
    // A fraction is cut off, 2.7 to 2; the 1 is used should HaltEngine return.
    return int(count.value_or(1));
}

// In the publisher's edition, a sound plays when a plain tap brings an item.
void playTune(const Carrying& task) {
    const Engine& engine = task.engine;
    const Document& document = engine.document;
    const bool byTap = document.Morvelte && engine.inventory.FromRelease;
    // ForceAddSound works in every edition and without a tap; PlayAddSound needs byTap as well.
    if (!task.ForceAddSound && !(byTap && task.PlayAddSound)) return;
    engine.music.PlaySound(document.GameServer == "pellidor" ? "add_item_inventario_pellidor"
                                                             : "gana_item_add_item_inventory_morvelte",
                           1, 0, true);
}

// Counts all but one of the items; the bar itself adds or removes that one.
void add(Carrying& task, Item& item) {
    Engine& engine = task.engine;
    if (!task.FrameLabel.empty()) {
        item.curGraphFrame = engine.names.text(task.FrameLabel, &task);
        item.mc.child("mcGraph").goTo(item.curGraphFrame, Then::stop);
        item.mc.child("mcGraph").set("IsPlaying", false);
    }
    // With 2 in the stack and 3 to add, 2 + 3 - 1 = 4 is stored and AddItem brings the fifth. The
    // count is read only for items with InvMultiple, so a bad one halts nothing for the others.
    if (item.InvMultiple) item.InvMultipleCount = std::max(item.InvMultipleCount + countOf(task) - 1, 0);
    playTune(task);
    engine.inventory.AddItem(&item, task.MoveFirst, task.Owner);
}

void drop(Carrying& task, Item& item) {
    // Dropping 2 of 5 stores 5 - 2 + 1 = 4, and RemoveItem takes one more, which leaves 3.
    // Dropping 7 of 5 gives -1, raised to 1 so that the bar still has one to take; a whole stack
    // is dropped the same way.
    if (item.InvMultiple)
        item.InvMultipleCount =
            task.DropWholeStack ? 1 : std::max(item.InvMultipleCount - countOf(task) + 1, 1);
    task.engine.inventory.RemoveItem(&item);
}

// What is done with the bar itself. `on`: the value of the task.
constexpr struct {
    std::string_view action;
    // Lambdas without captures convert to this plain pointer, so the table can be constexpr. Those
    // with an unnamed bool ignore the value of the task.
    void (*does)(Inventario& bar, bool on);
} barActions[] = {
    {"VISIBLE", [](Inventario& bar, bool on) { bar.ShowInventory(on); }},
    {"ONE_ROW", [](Inventario& bar, bool) { bar.OneRow(); }},
    {"TWO_ROWS", [](Inventario& bar, bool) { bar.TwoRows(); }},
    {"DISPLAY_OWNER", [](Inventario& bar, bool on) { bar.DisplayOwner = on, bar.DrawInventory(); }},
    {"REFRESH", [](Inventario& bar, bool on) { bar.Refresh = on, bar.DrawInventory(); }},
    {"DROP_ALL", [](Inventario& bar, bool) { bar.DropAll(); }},
    {"UNSELECT", [](Inventario& bar, bool) { bar.Unselect(); }},
    {"SELECT_LAST_DRAGGED", [](Inventario& bar, bool) { bar.SelectItem(bar.engine.tasks.LastItemDragged); }},
};

}  // namespace

void RunInventory(Carrying& task) {
    Inventario& bar = task.engine.inventory;
    const auto action =
        std::ranges::find(barActions, task.Action, [](const auto& each) { return each.action; });
    if (action != std::end(barActions)) {
        action->does(bar, task.val.isTrue());
        return task.Finish();
    }

    Item* item = itemOf(task);
    const std::string what = task.val.text();
    // Comes before the value is looked at, so a wrong value halts the engine only for an item that
    // has a clip.
    if (!item || !item->mc) return task.Finish();
    if (task.Action == "SELECT") {
        bar.SelectItem(item);
    } else if (what == "ADD") {
        add(task, *item);
    } else if (what == "DROP") {
        drop(task, *item);
    } else if (what == "HOLD_UP") {
        bar.HoldUp(item);
    } else if (what == "MOVE_FIRST") {
        bar.MoveFirst(item);
        bar.DrawInventory();
        // The bar is redrawn in its new order before the item is selected in it.
        if (bar.keepsInHand()) bar.SelectItem(item);
    } else {
        task.engine.HaltEngine(task.describe() +
                               ": an item can be added, dropped, held up or moved first, not \"" + what +
                               "\"");
    }
    task.Finish();
}

// After a comment on a carried item the player has it in hand, as if he had just tapped it.
void RunInvDrag(Task& task) {
    task.Finish();
    task.engine.blocks.UnblockMouse();
    // "ITEM" is none of the special words in itemOf, so ItemName decides there. Any other action
    // takes the friend's TargetItem, but only if there is a DragMovie; otherwise the mouse is just
    // unblocked.
    if (task.Action == "ITEM")
        task.engine.inventory.SelectItem(itemOf(task));
    else if (task.Friend->DragMovie)
        task.engine.inventory.SelectItem(task.Friend->TargetItem);
}
