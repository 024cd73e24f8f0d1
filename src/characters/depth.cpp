#include "characters/depth.h"

#include <algorithm>
#include <vector>

#include "characters/characters.h"
#include "characters/sort_rule.h"
#include "engine/engine.h"
#include "world/world.h"

void Depth::sortDepths() {
    Scene* scene = engine.world.curScene;
    if (VisibilityDisabled || !scene) return;
    MultiCharacterMode = scene->RuleSorting && scene->nVisibleChars > 1;
    if (scene->RuleSorting) return scene->UseSceneSort ? scene->SortByRule() : sortMultiCharacter(*scene);

    const List<MovieCharacter*>& walkers = engine.characters.WalkingMovieCharacters;
    if (walkers.empty()) return sortAroundWalker(scene->Personaje);
    for (const MovieCharacter* walker : walkers)
        if (walker->CurrentScene == scene) sortAroundWalker(walker->CurMovie);
}

// Moves only items that the character touches or covers. Items of one rule keep their order.
void Depth::sortAroundWalker(Clip walker) {
    if (!walker) return;
    Scene& scene = *engine.world.curScene;
    const Rect block = walker.named("mcBlock").clip().bounds(scene.Movie);
    for (Item* item : scene.GraphItems) {
        item->SortType = "NONE";
        item->SortValidated = item->mc == walker || !item->mc.visible();
    }

    std::vector<SortRule*> rules;
    for (Item* item : scene.GraphItems) {
        if (item->SortValidated) continue;
        sortTypeFor(*item, walker, block, false);
        if (item->SortType == "NONE" || !item->HaveRule || item->isWayOut()) continue;
        SortRule* rule = item->SortRule;
        if (std::ranges::find(rules, rule) == rules.end()) rules.push_back(rule);
        if (!rule->Strict) continue;
        for (Item* member : rule->Items)
            if (member->SortType == "NONE" && member->mc != walker) sortTypeFor(*member, walker, block, true);
    }

    // First raise the character above what it covers, then raise what covers the character.
    for (Item* item : scene.GraphItems)
        if (item->SortType == "FRONT" && item->mc.index() > walker.index()) item->mc.swap(walker);
    for (Item* item : scene.GraphItems)
        if (item->SortType == "BACK" && item->mc.index() < walker.index()) item->mc.toTop();
    for (SortRule* rule : rules)
        if (rule->Enabled) rule->Process();
}

// Is the character in FRONT of the item, behind it (BACK), or apart from it? `forced`: never apart.
void Depth::sortTypeFor(Item& item, Clip walker, const Rect& block, bool forced) {
    item.SortValidated = true;
    if (CharacterAlwaysForward || CharacterAlwaysBackward) {
        item.SortType = CharacterAlwaysForward ? "FRONT" : "BACK";
    } else if (item.AlwaysForward || item.AlwaysBackward) {
        item.SortType = item.AlwaysForward ? "BACK" : "FRONT";
    } else if (item.isWayOut()) {
        item.SortType = "BACK";  // an arrow for the player, which no character may hide
    } else if (item.GraphRect) {
        const Rect& graph = *item.GraphRect;
        const bool inLine = block.left <= graph.right && block.right >= graph.left;
        const bool hits = inLine && block.bottom >= graph.top &&
                          item.mc.named("mcGraph").clip().bounds(item.Scene->Movie).overlaps(block);
        // The character's feet are clear of an item on the floor, but its body covers the item.
        const bool covers = inLine && block.top >= graph.bottom && !item.FrontPieces.empty();
        if (!forced && !hits && !covers) return;
        const bool front =
            covers || (item.HaveRule ? item.IsInFront(walker, block) : item.HitsFrontPieces(block));
        item.SortType = front ? "FRONT" : "BACK";
    }
}
