/*
 * Keeps one record for each character, while the rooms hold their own copies of it as items; the
 * record points to the current room, item and clip. At the end of the load PrepareStartScene
 * settles the first room, and PlaceMovieCharacters, which compares against that room's name, has
 * to follow it. Later moves go through MoveCharacterToScene, which changes the records and counts,
 * while ChangeCharacterScene also shows and hides copies and updates the walk grids. Walking
 * characters are listed separately, which the depth sorting relies on.
 */
#include "characters/characters.h"

#include "characters/depth.h"
#include "characters/walk_grids.h"
#include "engine/engine.h"
#include "world/world.h"

void Characters::CreateMovieCharacter(Item* item) {
    const std::string& name = item->mc.name();
    item->MovieCharacter = FindMovieCharacter(name);
    if (item->MovieCharacter) return;
    item->MovieCharacter =
        MovieCharacters.add(std::make_unique<MovieCharacter>(engine, name, engine.world.curScene));
    // Counted after the record is added, so the first one gets 1.
    item->MovieCharacter->Index = MovieCharacters.count();
    MovieCharacterIds += name + "|";
}

MovieCharacter* Characters::FindMovieCharacter(std::string_view movieName) {
    for (MovieCharacter* character : MovieCharacters)
        if (character->MovieName == movieName) return character;
    return nullptr;
}

// Null if there is no such character, or if it is in no room yet.
Scene* Characters::GetCharacterScene(std::string_view movieName) {
    MovieCharacter* character = FindMovieCharacter(movieName);
    return character ? character->CurrentScene : nullptr;
}

void Characters::PrepareStartScene() {
    for (MovieCharacter* character : MovieCharacters) {
        Scene* home = engine.world.GetScene(character->StartScene);
        if (!home) continue;
        // A name that is already set wins; otherwise the first start character with an existing
        // room decides.
        if (character->StartCharacter && engine.world.StartSceneName.empty())
            engine.world.StartSceneName = character->StartScene;
        MoveCharacterToScene(character->MovieName, home, false);
    }
}

// Hides every copy of a character, except the one in the room where it begins.
void Characters::PlaceMovieCharacters() {
    for (Scene* scene : engine.world.Scenes)
        for (Item* item : scene->Characters)
            if (scene->ScaleByPerspective && item->ScaleByPerspective)
                engine.depth.ProcessProximity(item->mc);

    for (MovieCharacter* character : MovieCharacters) {
        // The labels are read from the first copy found, and the result holds for the character in
        // all rooms.
        bool probed = false;
        for (Scene* scene : engine.world.Scenes) {
            Item* item = scene->GetItemByMovieName(character->MovieName);
            if (!item || !item->IsCharacter) continue;
            if (!probed) {
                ProbeWalkLabels(character, item->mc);
                ProbeLateralLabels(character, item->mc);
                probed = true;
            }
            // MoveCharacterToScene has already counted the character in this room, so
            // nVisibleChars isn't touched here.
            if (character->StartScene == scene->Name) {
                item->StartScene = true;
                character->CurrentScene = scene;
                character->CurMovie = item->mc;
                character->CurItem = item;
            }
            if (item->StartScene && character->StartCharacter) {
                item->StartCharacter = true;
                if (scene->Name == engine.world.StartSceneName) StartCharacterMovie = item->mc.name();
            }
            // The marker is a clip inside the room, so it is looked up anew for each one.
            if (!character->StartMarkerName.empty())
                character->StartMarker = scene->Movie.child(character->StartMarkerName);
            scene->PlaceCharacter(item->ID, character->Expresion, character->Position, character->StartMarker,
                                  character->StartOrientation);
            if (engine.GameOver) return;
        }
    }
}

namespace {
// With the alias "Hat", "Walk_Front" is looked up as "Walk_Front@Hat".
bool hasWalk(const MovieCharacter* character, Clip clip, std::string label) {
    if (!character->WalkAlias.empty()) label += "@" + character->WalkAlias;
    return clip.hasLabel(label);
}
}  // namespace

void Characters::ProbeWalkLabels(MovieCharacter* character, Clip clip) {
    if (character->SingleLateral && hasWalk(character, clip, "Walk_Lateral") &&
        !hasWalk(character, clip, "Walk_Front") && !hasWalk(character, clip, "Walk_Back"))
        character->KeepFacingOnVertical = true;
}

void Characters::ProbeLateralLabels(MovieCharacter* character, Clip clip) {
    character->SingleLateral = !hasWalk(character, clip, "Walk_Lateral_D");
}

// Changes records only; no clip is shown or hidden. All checks come before the first change, so a
// missing character, room or copy leaves the counts right. A move to the same room takes one off
// and adds it again.
void Characters::MoveCharacterToScene(std::string_view movieName, Scene* scene, bool updateGroup) {
    MovieCharacter* character = FindMovieCharacter(movieName);
    if (!character || !scene) return;
    Item* item = scene->GetItemByMovieName(movieName);
    if (!item) return;
    if (character->CurrentScene) --character->CurrentScene->nVisibleChars;
    ++scene->nVisibleChars;
    character->CurrentScene = scene;
    character->CurItem = item;
    character->CurMovie = item->mc;
    if (SceneGroup* group = engine.world.FindSceneGroupOfCharacterScene(movieName, scene->Name);
        group && updateGroup)
        group->setGroupCurrentScene(engine, scene->Name);
}

// Frees the floor under the old copy and blocks it under the new one, except for the player's character.
void Characters::ChangeCharacterScene(std::string_view movieName, std::string_view sceneName,
                                      bool refreshTerrain, bool hideOldClip) {
    Scene* current = engine.world.curScene;
    // Read before the move, which overwrites the character's current room.
    Scene* from = GetCharacterScene(movieName);
    Scene* to = sceneName.empty() ? current : engine.world.GetScene(sceneName);
    if (!to) {
        // A wrong room name halts the game only for a character that is in a room; otherwise the
        // call does nothing.
        if (from)
            engine.HaltEngine(std::string(movieName) + " is sent from " + from->Name +
                              " to a room that doesn't exist: " + std::string(sceneName));
        return;
    }
    const bool played = current && current->Personaje && current->Personaje.name() == movieName;
    const bool stamps = refreshTerrain && !played;
    if (from != to) {
        MoveCharacterToScene(movieName, to);
        if (Item* left = from && hideOldClip ? from->GetItemByMovieName(movieName) : nullptr) {
            left->mc.hide();
            if (stamps) engine.grids.RefreshWalkRange(*left, false);
        }
    }
    Item* here = to->GetItemByMovieName(movieName);
    if (!here) return;
    // The character that the new room itself holds as its current one must not block the floor
    // either.
    if (stamps && to->CurCharacter != here->ID) engine.grids.RefreshWalkRange(*here, true);
    here->mc.show();
    // At alpha 0 the copy would stay invisible although shown. Other values, such as 0.5, are
    // kept.
    if (here->mc.alpha() == 0) here->mc.setAlpha(1);
}

void Characters::AddWalkingCharacter(MovieCharacter* character) {
    if (!WalkingMovieCharacters.find(character)) WalkingMovieCharacters.add(character);
}

void Characters::RemoveWalkingCharacter(MovieCharacter* character) {
    if (character->CurItem) character->CurItem->ReScanBase = true;
    // find gives 0 for a missing entry and positions start at 1, so removing a character that
    // isn't listed is harmless.
    if (int at = WalkingMovieCharacters.find(character)) WalkingMovieCharacters.removeAt(at);
}

// If a game saved by another version lacks the character or its path, the character stays where it is.
void Characters::RestoreWalkPaths() {
    for (MovieCharacter* character : MovieCharacters) {
        if (!character->swWalking) continue;
        character->RestorePathAfterLoad();
        // curWalking is a place in WalkPath, so the path must be restored before this test. With 5
        // steps the last valid place is 4; at 5 the walk is stopped instead of reading past the
        // end.
        if (!character->CurItem || character->curWalking >= int(character->WalkPath.size()))
            character->StopWalks();
    }
}

// Compares the character's origin with the target's bounds on the stage, where y grows downwards:
// a character above the target looks down at it, which is "FRONT".
std::string_view FacingToward(Clip character, Clip target) {
    const Rect thing = target.stageBounds();
    const Point at = character.toStage({0, 0});
    const bool leftOf = at.x < thing.left;
    const bool rightOf = at.x > thing.right;
    const bool behind = at.y < thing.top;
    const bool before = at.y > thing.bottom;

    // Level with the target, the nearer half decides: above its centre the character looks down,
    // otherwise up.
    const bool looksDown = behind || (!before && at.y < thing.centre().y);
    const std::string_view upright = looksDown ? "FRONT" : "BACK", sideways = leftOf ? "RIGHT" : "LEFT";
    if (!leftOf && !rightOf) return upright;
    if (!behind && !before) return sideways;
    // Off a corner, the larger gap to the edges wins, and a tie goes to the upright direction.
    // From (250, 170) to a target with left 300 and top 200 the gaps are 50 and 30: "RIGHT". From
    // (280, 170) they are 20 and 30: "FRONT".
    const double across = leftOf ? thing.left - at.x : at.x - thing.right;
    const double along = behind ? thing.top - at.y : at.y - thing.bottom;
    return across > along ? sideways : upright;
}
