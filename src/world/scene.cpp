/*
 * Sets a room up from its clip, collects its items into lists and finds them again by id or clip
 * name. AddItem must have run for all items before CollectGraphItems and CollectSortables, which
 * pick theirs out of Items. The searches go through the lists in order, so the first match wins.
 * The rest keeps the view, the floor's place among the clips and the fields for saved games.
 */
#include "world/scene.h"

#include "characters/sort_rule.h"
#include "engine/document.h"
#include "engine/engine.h"
#include "engine/saved_fields.h"
#include "engine/words.h"
#include "world/names.h"
#include "world/world.h"

std::string NameOnMap(std::string_view scene) { return CapitalizeWords(ReplaceAll(scene, "CUARTO_", "")); }

Scene::Scene(Engine& game, std::string name, Clip movie, std::string music, double volume)
    : engine(game),
      Name(std::move(name)),
      Movie(movie),
      AmbientalSound(std::move(music)),
      MusicVolume(volume) {
    // The clip holds the address of this room, so the object must stay where it was built.
    Movie.set("Scene", this);
    // Both views start equal; SaveView later changes only the current one.
    InitialX = CurrentX = Movie.x();
    InitialY = CurrentY = Movie.y();
    InitialXScale = CurrentXScale = Movie.scaleX();
    InitialYScale = CurrentYScale = Movie.scaleY();

    if (Clip floor = Movie.child("mcWalkRange")) WalkRangeRect = floor.bounds(Movie);
    ProximityLineBottom = Movie.child("mcProximityLineBottom");
    HasProximityLines = bool(ProximityLineBottom);
    // The bottom line alone decides. The front one is looked up only if the bottom one exists, so
    // HasProximityLines doesn't promise that there is a front clip.
    if (HasProximityLines) {
        ProximityLineFront = Movie.child("mcProximityLineFront");
        ProximityLineFront.hide();
        ProximityLineBottom.hide();
    }
}

void Scene::AddItem(Item* item) {
    Items.add(item);
    if (item->IsCharacter) Characters.add(item);
}

// An item without a clip doesn't count, even if its id matches, whereas GetItem would return it.
bool Scene::HasItem(Clip movie, std::string_view id, bool onlyID) const {
    for (Item* item : Items)
        if (item->mc && (item->ID == id || (!onlyID && item->mc.name() == movie.name()))) return true;
    return false;
}

SortRule* Scene::AddSortRule(std::string name) {
    // Rule "Door" of the room with index 3 adds "3#Door|".
    engine.world.SortRuleIds += std::to_string(Index) + "#" + name + "|";
    // The world's list owns the rule; the room keeps a plain pointer to it.
    SortRule* rule = engine.world.SortRules.add(std::make_unique<SortRule>(engine, std::move(name), this));
    // Taken after the rule was added, so the first rule has index 1.
    rule->Index = engine.world.SortRules.count();
    SortRules.add(rule);
    // The first rule added stays the main one, and SortByRule places the items of that rule only,
    // so the order of these calls matters.
    if (!MainSortRule) MainSortRule = rule;
    return rule;
}

void Scene::CollectGraphItems() {
    for (Item* item : Items)
        if (!item->isFloor() && item->mc.named("mcGraph").isClip()) GraphItems.add(item);
}

void Scene::CollectSortables() {
    for (Item* item : Items) {
        if (!item->IsCharacter && !item->SortAsCharacter) continue;
        Sortables.add(item);
        // An item without a block clip has its picture answer to that name as well.
        if (!item->mc.named("mcBlock").isClip()) item->mc.alias("mcBlock", "mcGraph");
    }
}

void Scene::RegisterConditionItem(Item* item) {
    if (!ConditionItems.find(item)) ConditionItems.add(item);
}

// Transparent but still visible, because only visible ones keep a tap from starting a walk.
void Scene::HideWalkBlockers() {
    if (engine.document.TestMode) return;
    Movie.child("mcBlockWalk").setAlpha(0);
    // Stops at the first number missing: with 1, 2 and 4, the fourth keeps its alpha.
    for (int i = 1; Clip blocker = Movie.child("mcBlockWalk" + std::to_string(i)); ++i) blocker.setAlpha(0);
}

Item* Scene::GetItem(std::string_view id) {
    for (Item* item : Items)
        if (item->ID == id) return item;
    return nullptr;
}

Item* Scene::GetItemByMovieName(std::string_view name) {
    for (Item* item : Items)
        if (item->mc && item->mc.name() == name) return item;
    return nullptr;
}

// If the room's clip lacks the first name of the path, the search starts at the root instead.
Clip Scene::FindMovieInScene(const Value& path) { return engine.names.clip(Movie, path); }

SortRule* Scene::GetSortRule(std::string_view name) {
    for (SortRule* rule : SortRules)
        if (rule->Name == name) return rule;
    return nullptr;
}

void Scene::SaveView() {
    CurrentX = Movie.x();
    CurrentY = Movie.y();
    CurrentXScale = Movie.scaleX();
    CurrentYScale = Movie.scaleY();
}

void Scene::RestoreView() {
    Movie.setPlace({CurrentX, CurrentY});
    Movie.setScaleX(CurrentXScale);
    Movie.setScaleY(CurrentYScale);
}

void Scene::PlaceWalkRangeBelowItems() {
    Clip floor = Movie.child("mcWalkRange");
    for (Clip child : Movie.children()) {
        // Reaching the floor before any item means that it already lies below them all. Otherwise
        // it takes the place of the first child that shows an item, and clips without an item stay
        // beneath it.
        if (child == floor) return;
        if (itemShownBy(child)) return floor.moveTo(child.index());
    }
}

bool Scene::UpdateGraphRects() {
    // Ends at the first item that can't be measured, so those after it keep their former
    // rectangles.
    for (Item* item : GraphItems)
        if (!item->ComputeGraphRect()) return false;
    return true;
}

void savedFields(Scene& scene, SavedFields& visit) {
    visit.constant("Mapped");
    visit("nVisibleChars", scene.nVisibleChars);
    visit("MaxDepth", scene.MaxDepth);
    visit("AmbientalSound", scene.AmbientalSound);
    visit.constant("mcBlockWalk");
    // Only the current view is passed on; the initial one is read from the clip by the
    // constructor.
    visit("CurrentY", scene.CurrentY);
    visit("CurrentX", scene.CurrentX);
    visit("CurrentXScale", scene.CurrentXScale);
    visit("CurrentYScale", scene.CurrentYScale);
    visit("InZoom", scene.InZoom);
    // CurCharacterItem, Personaje and CurCharacter describe the same character and are set
    // together by SetCurrentCharacter, though they are separate entries here.
    visit("CurCharacterItem", scene.CurCharacterItem);
    visit("Personaje", scene.Personaje);
    visit.constant("nCols");
    visit.constant("nRows");
    visit("CurCharacter", scene.CurCharacter);
    visit.constant("PrevCharacter");
    visit.constant("NewVersionSube", 0);
    visit.constant("TunedSorted", false);
}
