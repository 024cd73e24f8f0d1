/*
 * Keeps the rooms of one group and remembers which of them is current. CreateScene adds a member,
 * and the lookups scan Members by the name of the room. A change of the current room also notes
 * this group in the world, where World::FindSceneGroupOfScene looks if the current room has no
 * Personaje.
 */
#include "world/scene_group.h"

#include "engine/engine.h"
#include "engine/saved_fields.h"
#include "world/world.h"

void SceneGroup::CreateScene(std::string scene, std::string character, bool callIntro) {
    // The first room added becomes the current one.
    if (CurrentScene.empty()) CurrentScene = scene;
    Members.add({std::move(scene), std::move(character), callIntro});
}

bool SceneGroup::HasScene(std::string_view scene) const {
    for (const Member& member : Members)
        if (member.Scene == scene) return true;
    return false;
}

bool SceneGroup::CallsDelayIntro(std::string_view scene) const {
    for (const Member& member : Members)
        if (member.Scene == scene) return member.CallDelayIntro;
    return false;
}

void SceneGroup::CancelDelayIntro(std::string_view scene) {
    for (Member& member : Members)
        if (member.Scene == scene) member.CallDelayIntro = false;
}

void SceneGroup::setGroupCurrentScene(Engine& engine, std::string_view scene) {
    CurrentScene = scene;
    engine.world.LastSceneGroupUsed = ID;
}

void savedFields(SceneGroup& group, SavedFields& visit) {
    visit("CurrentScene", group.CurrentScene);
    visit.constant("PreviousScene", "");
    visit.ofEach("CallDelayIntros", group.Members, &SceneGroup::Member::CallDelayIntro);
}
