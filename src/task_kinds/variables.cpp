/*
 * Works out a new value for one story variable and stores it. The name, the current value and the
 * operand are read first, and then the Action decides how they combine. Most actions store through
 * `set`, and those that lack what they need, such as a number or an item, leave the variable
 * untouched. Except when the name is refused, the task finishes in the same call.
 */
#include "world/variables.h"

#include <cmath>

#include "engine/engine.h"
#include "inventory/inventario.h"
#include "task_kinds/handlers.h"
#include "tasks/task_slots.h"
#include "world/names.h"
#include "world/world.h"

namespace {

// Text is UTF-8, where a character may take several bytes. The loop drops the continuation bytes
// and the last step the leading one: for "é", stored as C3 A9, first A9 goes, then C3. Empty text
// stays empty.
void withoutLastCharacter(std::string& text) {
    while (!text.empty() && (text.back() & 0xC0) == 0x80) text.pop_back();
    if (!text.empty()) text.pop_back();
}

}  // namespace

// Sets or changes a story variable. One that doesn't exist yet has its own name as its value.
void RunVar(Calculating& task) {
    Engine& engine = task.engine;
    Variables& variables = engine.variables;
    // The task isn't finished in this case; the game halts instead.
    if (const std::string given = task.val.text(); given.starts_with('<') && given.ends_with('>'))
        return engine.HaltEngine(task.describe() + " must name the variable itself, without < and >");

    const std::string name = engine.names.GetText(task.val, nullptr, true).text();
    const Value current = engine.names.GetText(name);
    // Empty if the current value isn't a number. INC, DEC, ADD and ABS_DIFF then store nothing, so
    // a variable that was never set must be given a number by SET before it can count.
    const std::optional<double> number = current.number();
    const Value operand = engine.names.GetText(task.VarValue);
    // An operand that isn't a number counts as 0: ADD then keeps the number, and ABS_DIFF drops
    // its sign.
    const double amount = operand.number().value_or(0);
    const std::string& action = task.Action;
    const auto set = [&](const Value& value) { variables.SetVar(name, value); };
    const auto itemNamed = [&] { return engine.world.GetItem(engine.names.GetText(task.ItemName)); };

    if (action == "SET") {
        set(operand);
    } else if (action == "INC") {
        if (number) set(*number + 1);
    } else if (action == "DEC") {
        if (number) set(*number - 1);
    } else if (action == "ADD") {
        if (number) set(*number + amount);
    } else if (action == "ABS_DIFF") {
        // The order doesn't matter: 3 and 10 give 7, and so do 10 and 3.
        if (number) set(std::abs(*number - amount));
    } else if (action == "SET_RANDOM") {  // 1 to n
        set(std::floor(task.VarValue.number().value_or(0) * engine.stage.chance()) + 1);
    } else if (action == "CONCAT") {
        set(current.text() + operand.text());
    } else if (action == "DELETE_LAST_CHAR") {
        std::string text = current.text();
        withoutLastCharacter(text);
        set(text);
    } else if (action == "REMOVE_SEMICOLON") {
        std::string text = current.text();
        // Takes off one semicolon at most: "a;;" becomes "a;". Text that doesn't end with one
        // isn't stored again.
        if (text.ends_with(';')) {
            text.pop_back();
            set(text);
        }
    } else if (action == "DELETE") {
        variables.DeleteVar(name);
    } else if (action == "SAVE_STOCK") {
        // If the item isn't found, the variable keeps its old value instead of becoming 0.
        if (const Item* item = itemNamed()) set(item->InvMultipleCount);
    } else if (action == "SAVE_ITEM_GRAPH_FRAME") {
        if (const Item* item = itemNamed()) set(item->mc.child("mcGraph").frame());
    } else if (action == "SAVE_DRAGGED_ITEM") {
        if (const Item* item = engine.tasks.LastItemDragged) set(item->ID);
    } else if (action == "SAVE_CURRENT_SCENE") {
        set(engine.world.curScene->Name);
    } else if (action == "SAVE_CURRENT_CHARACTER") {
        set(engine.world.curScene->Personaje.name());
    } else if (action == "SAVE_INVENTORY_VISIBLE") {
        set(engine.inventory.Visible);
    } else if (action == "SAVE_FAMILY_CURRENT_SCENE") {
        if (const SceneGroup* group = engine.world.GetSceneGroup(engine.names.text(task.Family)))
            set(group->CurrentScene);
    } else {
        // A misspelt action ends up here, too: it sets a variable of that name and raises no
        // error.
        variables.SetVar(action, task.val);  // the action is the variable's name
    }
    task.Finish();
}
