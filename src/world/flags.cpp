/*
 * Keeps the names of the flags that are set and re-applies the visibility conditions that depend
 * on them. SetFlag and ClearFlag change the list and end in RefreshScene, which is limited to the
 * current scene; the plural forms go through them name by name. RefreshVisibility covers the
 * registered items and characters of any room. RefreshScene takes its items from the scene's own
 * list but its characters from the one registered here.
 */
#include "world/flags.h"

#include <algorithm>

#include "characters/movie_character.h"
#include "engine/engine.h"
#include "engine/words.h"
#include "tasks/watchers.h"
#include "world/world.h"

void Flags::SetFlag(const std::string& name) {
    if (name.empty()) return;
    // A stored flag isn't offered to the watchers again. The check also keeps a name from being
    // added twice, so ClearFlag needs to erase only one entry.
    if (!HasFlag(name) && !engine.watchers.MatchEventFlag(name)) Actions.push_back(name);
    RefreshScene();
}

void Flags::ClearFlag(std::string_view name) {
    auto at = std::find(Actions.begin(), Actions.end(), name);
    if (at != Actions.end()) Actions.erase(at);
    RefreshScene();
}

bool Flags::HasFlag(std::string_view name) const {
    return !name.empty() && std::find(Actions.begin(), Actions.end(), name) != Actions.end();
}

void Flags::SetFlags(std::string_view names) {
    if (names.empty()) return;
    // The scene is refreshed after each name: for "A;B" the first refresh sees A without B.
    for (const std::string& name : split(names, ';')) SetFlag(name);
}

void Flags::ClearFlags(std::string_view names) {
    if (names.empty()) return;
    for (const std::string& name : split(names, ';')) ClearFlag(name);
}

bool Flags::TestFlagConditions(std::string_view conditions) const {
    if (conditions.empty()) return true;
    // All terms must hold: with A and B both set, "HAVE@A;DONTHAVE@B" passes the first term and
    // fails at the second.
    for (const ConditionTerm& term : ParseCondition(conditions)) {
        if (term.Kind == "HAVE" && !HasFlag(term.Name)) return false;
        if (term.Kind == "DONTHAVE" && HasFlag(term.Name)) return false;
    }
    return true;
}

void Flags::RefreshVisibility(bool force) {
    for (Item* item : ConditionItems) {
        if (!item->mc) continue;
        Clip graph = item->mc.named("mcGraph").clip();
        if (!graph) return engine.HaltEngine("the clip of item " + item->ID + " has no mcGraph");
        if (force || item->mc.get("IsPlaying").isTrue() || graph.get("IsPlaying").isTrue())
            item->ApplyVisibilityConditions();
    }
    for (MovieCharacter* character : ConditionCharacters) {
        Clip clip = character->CurMovie;
        // A hidden clip is left out even with `force`.
        if (clip.visible() && (force || clip.get("IsPlaying").isTrue()))
            character->ApplyVisibilityConditions();
    }
}

void Flags::RefreshScene() {
    const Scene* here = engine.world.curScene;
    if (!here) return;
    for (Item* item : here->ConditionItems) item->ApplyVisibilityConditions();
    for (MovieCharacter* character : ConditionCharacters) {
        // The clip shown now decides which room the character counts for, through the item stored
        // in it.
        Item* item = itemShownBy(character->CurMovie);
        if (character->CurMovie.visible() && item && item->Scene == here)
            character->ApplyVisibilityConditions();
    }
}

void Flags::InitialVisibility() {
    // Call only once there is a current scene.
    const Scene& here = *engine.world.curScene;
    for (Item* figure : here.Characters) figure->MovieCharacter->ApplyVisibilityConditions();
    for (Item* item : here.ConditionItems) item->ApplyVisibilityConditions();
}

void Flags::RegisterItemVisualRules(Item* item) {
    // An item calls this for each condition it gets, so repeats are expected and ignored.
    if (!ConditionItems.find(item)) ConditionItems.add(item);
}

void Flags::RegisterCharacterVisualRules(MovieCharacter* character) {
    if (!ConditionCharacters.find(character)) ConditionCharacters.add(character);
}

std::string Flags::DumpActions() const {
    std::string text = "---ACTIONS\r\n";
    for (const std::string& flag : Actions) text += flag + "\r\n";
    return text + "---ACTIONS\r\n";
}
