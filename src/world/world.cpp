/*
 * Builds the rooms, items and groups that the scripts ask for, and finds them by name. CreateScene
 * makes its room the current one, and AddItem puts what follows into that room, so the order of
 * the calls decides where an item belongs. The Records own the objects, while rooms and the index
 * hold plain pointers to them. GetItem depends on indexItem having been called for an item;
 * FindItemByName scans the whole list instead.
 */
#include "world/world.h"

#include "characters/sort_rule.h"
#include "engine/document.h"
#include "engine/engine.h"
#include "tasks/task.h"
#include "world/names.h"

World::World(Engine& game) : engine(game) {}
World::~World() = default;

Scene* World::CreateScene(const std::string& name, Clip movie, const std::string& music, double volume) {
    if (!movie) return nullptr;
    if (movie.frames() > 1) {
        engine.HaltEngine("the clip " + movie.name() + " of a room has more than one frame");
        return nullptr;
    }
    if (GetScene(name)) return nullptr;

    movie.hide();
    if (!engine.document.TestMode) movie.child("mcWalkRange").setAlpha(0);

    Scene* scene = Scenes.add(std::make_unique<Scene>(engine, name, movie, music, volume));
    // Taken after the record was added, so numbers start at 1 and agree with the order in
    // SceneIds.
    scene->Index = Scenes.count();
    SceneIds += name + "|";
    curScene = scene;
    // The item ANY is made once, with the first room. It can't be made earlier, because AddItem
    // needs curScene.
    if (!AnyItemAdded) {
        AnyItemAdded = true;
        AddItem("", "ANY", "A");
    }
    scene->HideWalkBlockers();
    return scene;
}

Scene* World::GetScene(std::string_view name) {
    if (name == "CURRENT_SCENE") return curScene;
    for (Scene* scene : Scenes)
        if (scene->Name == name) return scene;
    return nullptr;
}

Item* World::AddItem(std::string_view movie, std::string_view name, std::string kind, std::string text,
                     std::source_location at) {
    std::string id = upperCase(name);
    // Gives each room a start item of its own: in CUARTO_INICIO it becomes
    // STARTGAME_CUARTO_INICIO.
    if (id == "STARTGAME") id += "_" + curScene->Name;

    Clip clip = movie.empty() ? Clip() : curScene->Movie.child(movie);
    // Items without a clip skip this comparison with the items of the rooms.
    if (clip)
        for (Scene* scene : Scenes)
            if (scene->HasItem(clip, id, scene != curScene)) return nullptr;

    auto made = std::make_unique<Item>(engine, clip, id, kind, at);
    made->Scene = curScene;
    made->Messages[1] = std::move(text);
    // The room gets a plain pointer first, as the next line hands the ownership to Items and
    // leaves `made` empty.
    curScene->AddItem(made.get());
    Item* item = Items.add(std::move(made));
    item->Index = Items.count();
    ItemIds += id + "|";

    if (kind == "M") curScene->MouseItem = item;
    if (kind == "I") curScene->InventoryItem = item;
    if (clip && !item->isFloor()) {
        for (const char* helper :
             {"mcBase", "mcFront", "mcTarget", "mcDrag", "mcPanel", "mcSincro", "mcRoll"})
            clip.child(helper).hide();
        clip.child("mcFondo").setAlpha(0);
        if (engine.document.TestMode) clip.child("mcSombra").hide();
        item->SyncAuxiliaryFrames();
    }
    return item;
}

Item* World::GetItem(const Value& name, Task* task) {
    const std::string asked = name.text();
    if (asked == "CURRENT_CHARACTER" || asked == "MAIN")
        return curScene ? curScene->CurCharacterItem : nullptr;
    if (task && task->Friend) {
        // With a friend, these names are answered even if the result is null; they never reach the
        // index.
        if (asked == "TARGET" || asked == "TARGET_ITEM") return task->Friend->TargetItem;
        if (asked == "DRAGGED_ITEM") return task->Friend->DragItem;
    }
    auto found = itemIndex.find(engine.names.text(name, task));
    return found == itemIndex.end() ? nullptr : found->second;
}

Item* World::FindItemByName(std::string_view id) {
    for (Item* item : Items)
        if (item->ID == id) return item;
    return nullptr;
}

// Start items are left out; so are names that read as numbers, which mean something else to a room script.
void World::indexItem(Item* item) {
    // If two items have the same ID, emplace keeps the one indexed first.
    if (item->Tipo != "S" && !readNumber(item->ID)) itemIndex.emplace(item->ID, item);
}

bool World::IsFamilyComplete(std::string_view family) const {
    bool any = false;
    for (const Item* item : Items) {
        // Only the item's side is converted, so the caller has to pass the family in upper case.
        if (item->Family.empty() || upperCase(item->Family) != family) continue;
        // An item that was used up still counts as collected; a single one that is neither held
        // nor used decides the answer.
        if (!item->InInventory && !item->Used) return false;
        any = true;
    }
    return any;
}

void World::AddSceneGroup(const std::string& id, std::string scene, std::string character, bool callIntro) {
    // Called once for each room: the first call with an id makes the group, later ones add members
    // to it.
    SceneGroup* group = GetSceneGroup(id);
    if (!group) {
        group = SceneGroups.add(std::make_unique<SceneGroup>());
        group->ID = id;
        group->Index = SceneGroups.count();
        SceneGroupIds += id + "|";
    }
    // Has to come before the next line, which moves the name away. A room that doesn't exist yet
    // still becomes a member, but gets no SceneFamily here.
    if (Scene* member = GetScene(scene)) member->SceneFamily = id;
    group->CreateScene(std::move(scene), std::move(character), callIntro);
}

SceneGroup* World::GetSceneGroup(std::string_view id) {
    for (SceneGroup* group : SceneGroups)
        if (group->ID == id) return group;
    return nullptr;
}

SceneGroup* World::FindSceneGroupOfScene(std::string_view scene) {
    // If the room shows a character, his name picks the group. Otherwise the group used last is
    // taken, provided that it has the room.
    if (curScene && curScene->Personaje)
        return FindSceneGroupOfCharacterScene(curScene->Personaje.name(), scene);
    SceneGroup* group = GetSceneGroup(LastSceneGroupUsed);
    return group && group->HasScene(scene) ? group : nullptr;
}

SceneGroup* World::FindSceneGroupOfCharacterScene(std::string_view character, std::string_view scene) {
    for (SceneGroup* group : SceneGroups)
        for (const SceneGroup::Member& member : group->Members)
            if (member.Character == character && member.Scene == scene) return group;
    return nullptr;
}
