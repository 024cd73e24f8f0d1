/*
 * Turns the words of a condition into a question to the running game, or into a change of it.
 * check compares the words with the table of kinds, and holds and bringAbout rely on that: they
 * look up the row again and use it without a test for null. A leading `not` is taken off first,
 * and reaches the setters in the table only as `so` being false.
 */
#include "player/conditions.h"

#include <algorithm>

#include "dialogs/block_admin.h"
#include "engine/engine.h"
#include "engine/progress.h"
#include "engine/words.h"
#include "inventory/inventario.h"
#include "player/find.h"
#include "tasks/task_slots.h"
#include "world/flags.h"
#include "world/input_blocks.h"
#include "world/variables.h"
#include "world/world.h"

namespace {

// Nothing that the player has to wait for is happening, or about to.
bool isIdle(Engine& engine) {
    // answersAnyTap dereferences curScene, so it comes last, behind the test that the game is in
    // play.
    return engine.progress.GameState == Progress::GameStatePlaying && !engine.GameOver &&
           !engine.tasks.curFlowFriend && !engine.tasks.FriendToLunch && !engine.blocks.MouseBlocked &&
           answersAnyTap(engine);
}

bool isFree(Engine& engine) {
    const InputBlocks& blocks = engine.blocks;
    return isIdle(engine) && !blocks.WalkBlocked && !blocks.MenuSceneBlocked && !blocks.InventoryBlocked;
}

bool isCarried(Engine& engine, const std::string& name) {
    const Item* item = findItem(engine, name);
    return item && item->InInventory && !item->Used;
}

bool runs(const Engine& engine, const std::string& name) {
    const auto isIt = [&](const Friend* record) { return record && record->Name == name; };
    return isIt(engine.tasks.curFlowFriend) || std::ranges::any_of(engine.tasks.FreeFlows, isIt);
}

bool hasLabel(Engine& engine, const std::string& name, const std::string& label) {
    const Clip clip = findClip(engine, name);
    return clip.label() == label || clip.child("mcGraph").label() == label;
}

}  // namespace

// A row has the word, the form shown in messages, the number of arguments, the test and, where the
// state can be assumed, the setter. The functions index `given` without a check, so the number
// must cover each index they use.
const Condition::Kind Condition::kinds[] = {
    {"scene", "scene NAME", 1,
     [](Engine& engine, Words given) {
         return engine.world.curScene && engine.world.curScene->Name == upperCase(given[0]);
     }},
    {"flag", "flag NAME", 1,
     [](Engine& engine, Words given) { return engine.flags.HasFlag(upperCase(given[0])); },
     [](Engine& engine, Words given, bool so) -> std::string {
         const std::string flag = upperCase(given[0]);
         so ? engine.flags.SetFlag(flag) : engine.flags.ClearFlag(flag);
         return "";
     }},
    {"have", "have ITEM", 1, [](Engine& engine, Words given) { return isCarried(engine, given[0]); },
     [](Engine& engine, Words given, bool so) -> std::string {
         Item* item = findItem(engine, given[0]);
         if (!item) return "there is no item " + given[0];
         so ? engine.inventory.AddItem(item) : engine.inventory.RemoveItem(item);
         // Asks again after adding, because an item that is still marked Used doesn't count as
         // carried; a removal isn't checked.
         return isCarried(engine, given[0]) || !so ? "" : given[0] + " can't be carried";
     }},
    {"var", "var NAME VALUE", 2,
     [](Engine& engine, Words given) { return engine.variables.GetVar(given[0]) == given[1]; },
     [](Engine& engine, Words given, bool so) -> std::string {
         // With `not` the variable is deleted, whatever value it had; VALUE is then needed only
         // for the count of words.
         so ? engine.variables.SetVar(given[0], given[1]) : engine.variables.DeleteVar(given[0]);
         return "";
     }},
    {"text", "text \"part of a shown text\"", 1,
     [](Engine& engine, Words given) {
         return bool(findShown(engine.stage.root(), [&](Clip clip) {
             return clip.kind() == Clip::Kind::text && clip.text().find(given[0]) != std::string::npos;
         }));
     }},
    {"label", "label CLIP LABEL", 2,
     [](Engine& engine, Words given) { return hasLabel(engine, given[0], given[1]); }},
    {"visible", "visible NAME", 1,
     [](Engine& engine, Words given) { return isSeen(findClip(engine, given[0])); }},
    {"covers", "covers CLIP CLIP (of the same room)", 2,
     [](Engine& engine, Words given) {
         // Only the order counts; whether the two areas overlap isn't tested.
         return findClip(engine, given[0]).index() > findClip(engine, given[1]).index();
     }},
    // `idle`: the player needn't wait, and a tap can do something. `free`: also, no input is blocked.
    {"idle", "idle", 0, [](Engine& engine, Words) { return isIdle(engine); }},
    {"free", "free", 0, [](Engine& engine, Words) { return isFree(engine); }},
    {"untappable", "untappable ITEM", 1,
     [](Engine& engine, Words given) {
         // An unknown item isn't untappable, so a misspelt name makes `expect untappable` fail.
         const Item* item = findItem(engine, given[0]);
         return item && !answersTaps(engine, *item);
     }},
    {"runs", "runs FRIEND", 1, [](Engine& engine, Words given) { return runs(engine, upperCase(given[0])); }},
    {"choice", "choice", 0, [](Engine& engine, Words) { return engine.DialogManager.DialogWindowVisible; }},
};

const Condition::Kind* Condition::find(Words words) {
    const auto kind = words.empty() ? std::end(kinds) : std::ranges::find(kinds, words[0], &Kind::word);
    return kind == std::end(kinds) ? nullptr : kind;
}

std::string Condition::check(Words words) {
    if (!words.empty() && words[0] == "not") words = words.subspan(1);
    const Kind* kind = find(words);
    if (!kind) return "there is no condition \"" + (words.empty() ? "" : words[0]) + "\"";
    // `not have MAPA` is down to two words here, which fits the one argument of `have` plus the
    // word itself.
    return words.size() == kind->arguments + 1 ? "" : "this condition reads: " + std::string(kind->form);
}

// `negated` is declared before `words`, so it is ready when `words` is set. The span owns nothing:
// the strings it points to must outlive the condition.
Condition::Condition(Words given) : negated(given[0] == "not"), words(negated ? given.subspan(1) : given) {}

bool Condition::holds(Engine& engine) const {
    // For `not have MAPA` with MAPA carried, the test gives true, and true != true is false.
    return find(words)->holds(engine, words.subspan(1)) != negated;
}

std::string Condition::bringAbout(Engine& engine) const {
    const Kind* kind = find(words);
    if (!kind->bringAbout) return "only a flag, an item or a variable can be assumed";
    return kind->bringAbout(engine, words.subspan(1), !negated);
}
