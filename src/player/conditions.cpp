#include "player/conditions.h"

#include <algorithm>

#include "dialogs/block_admin.h"
#include "engine/engine.h"
#include "engine/progress.h"
#include "player/find.h"
#include "shell/frame_loop.h"
#include "task_kinds/scheduler.h"
#include "tasks/task_slots.h"
#include "world/flags.h"
#include "world/input_blocks.h"
#include "world/names.h"
#include "world/variables.h"
#include "world/world.h"

namespace {

// Nothing happens that the player has to wait for, and nothing is about to.
bool isIdle(Engine& engine) {
    return engine.progress.GameState == Progress::GameStatePlaying && !engine.GameOver &&
           !engine.tasks.curFlowFriend && !engine.tasks.FriendToLunch && !engine.blocks.MouseBlocked &&
           !engine.blocks.MouseDisabled;
}

bool hasLabel(Engine& engine, const std::string& name, const std::string& label) {
    const Clip clip = findClip(engine, name);
    return clip.label() == label || clip.child("mcGraph").label() == label;
}

}  // namespace

const Condition::Kind Condition::kinds[] = {
    {"scene", "scene NAME", 1,
     [](Engine& engine, Words given) {
         return engine.world.curScene && engine.world.curScene->Name == upperCase(given[0]);
     }},
    {"flag", "flag NAME", 1,
     [](Engine& engine, Words given) { return engine.flags.HasFlag(upperCase(given[0])); }},
    {"have", "have ITEM", 1,
     [](Engine& engine, Words given) {
         const Item* item = findItem(engine, given[0]);
         return item && item->InInventory && !item->Used;
     }},
    {"var", "var NAME VALUE", 2,
     [](Engine& engine, Words given) { return engine.variables.GetVar(given[0]) == given[1]; }},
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
    {"idle", "idle", 0, [](Engine& engine, Words) { return isIdle(engine); }},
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
    return words.size() == kind->arguments + 1 ? "" : "this condition reads: " + std::string(kind->form);
}

Condition::Condition(Words given) : negated(given[0] == "not"), words(negated ? given.subspan(1) : given) {}

bool Condition::holds(Engine& engine) const {
    return find(words)->holds(engine, words.subspan(1)) != negated;
}
