/*
 * Places characters in a room, gives them poses and switches the one that is played.
 * PlaceCharacter stores the expression on the clip and leaves the pose to SetPose, which builds a
 * frame label and then has size and depth worked out for the new picture. SetCurrentCharacter and
 * ClearCurrentCharacter keep CurCharacter, CurCharacterItem and Personaje in step, and
 * ActiveCharacter on the item with them.
 */
#include "characters/characters.h"
#include "characters/depth.h"
#include "characters/walk_grids.h"
#include "engine/engine.h"
#include "tasks/task_slots.h"
#include "world/names.h"
#include "world/world.h"

void Scene::PlaceCharacter(std::string_view id, std::string_view expression, std::string_view pose,
                           Clip startPoint, std::string_view orientation) {
    Item* item = GetItem(id);
    if (!item || !item->mc)
        return engine.HaltEngine("the character " + std::string(id) + " has no clip in " + Name);
    Clip clip = item->mc;
    // Kept on the clip because SetPose reads it back to set the head again after each change of
    // pose.
    clip.set("Expresion", expression);
    clip.child("mcCabeza").goTo(expression, Then::stop);

    // A character that doesn't start here is hidden, and its pose, start point and orientation are
    // ignored.
    if (!item->StartScene) {
        clip.hide();
    } else {
        if (startPoint) clip.setPlace({startPoint.x(), startPoint.y()});
        SetPose(pose.empty() ? "FRONT" : pose, item);
        // Has to follow SetPose, which may mirror the clip itself and would undo this.
        if (!orientation.empty()) mirror(clip, orientation != "POSITIVE");
    }
    if (item->StartCharacter) item->StampsWalkGrid = false;

    Clip touch = clip.child("mcGraph").child("mcGraphJuego");
    if (!touch)
        return engine.HaltEngine("the character " + clip.path() + " has no mcGraph with mcGraphJuego in it");
    // Transparent, not hidden, so the clip still counts as visible.
    touch.setAlpha(0);
    clip.child("mcBlock").hide();
    item->HideAuxiliary();
}

void Scene::SetPose(std::string_view pose, Item* item, bool force, std::string_view prefix, Task* task) {
    if (!item) item = CurCharacterItem;
    Clip clip = item ? item->mc : Personaje;
    if (!clip)
        return engine.HaltEngine("there is no character in " + Name + " to take the pose " +
                                 std::string(pose));
    // A frozen character keeps its pose unless `force` is given.
    if (!item || (item->Frozen && !force)) return;
    MovieCharacter* character = engine.characters.FindMovieCharacter(clip.name());
    if (!character) return;

    // The words for directions count in upper or lower case, while any other label is used exactly
    // as written.
    const std::string asked = engine.names.text(pose, task), word = upperCase(asked);
    // LateralSide tells which way the unmirrored drawing looks; a negative scale means that it is
    // mirrored now.
    const bool mirrored = clip.scaleX() < 0, looksLeft = character->LateralSide == "LEFT";
    std::string label(prefix);

    // Sideways: either one side view that is mirrored, or one for each side.
    auto sideways = [&](bool left) {
        // With the prefix "Stand", left gives Stand_Lateral if there is a single side view, else
        // Stand_Lateral_I.
        label += character->SingleLateral ? "_Lateral" : left ? "_Lateral_I" : "_Lateral_D";
        clip.set("LastOrientation", left ? "LEFT" : "RIGHT");
    };
    if (word == "LATERAL") {
        // Keeps the way the character looks now: drawn to the left and mirrored, it looks right,
        // as true != true is false.
        sideways(looksLeft != mirrored);
    } else if (word == "LEFT" || word == "RIGHT") {
        sideways(word == "LEFT");
        // Mirrored only if the drawing looks the other way: drawn to the left, RIGHT gives true
        // and LEFT gives false.
        mirror(clip, looksLeft != (word == "LEFT"));
    } else if (word == "FRONT" || word == "BACK") {
        if (!character->KeepFacingOnVertical) mirror(clip, false);
        label += word == "FRONT" ? "_Front" : "_Back";
        clip.set("LastOrientation", word);
    } else if (asked.empty()) {
        label += "_Lateral";
        character->LastWalkMode = "LATERAL";
    } else {
        // Replaces the prefix too, so such a label must be complete except for the alias added
        // below.
        label = asked;
    }
    if (!character->WalkAlias.empty()) label += "@" + character->WalkAlias;
    // A label that the clip doesn't have leads to its first frame.
    if (!clip.goTo(label, Then::stop)) clip.goTo(1, Then::stop);
    clip.set("IsPlaying", false);

    clip.child("mcPanel").hide();
    // While a dialog task is set, the head is left as it is. Otherwise a locked expression goes
    // before the one stored on the clip.
    if (!engine.tasks.DialogTask) {
        Value expression =
            item->LockedExpresion.empty() ? clip.get("Expresion") : Value(item->LockedExpresion);
        if (expression.isSet()) clip.child("mcCabeza").goTo(expression, Then::stop);
    }
    character->ApplyVisibilityConditions();

    // Only now, because the rectangle depends on the frame chosen above.
    item->ComputeGraphRect();
    if (character->CurItem) engine.depth.ProcessProximity(character->CurItem->mc);
    engine.depth.CheckVisibilityEnterFrame = true;
}

void Scene::SetCurrentCharacter(std::string_view id, bool keepScene, bool refreshGrid) {
    if (id == CurCharacter) {
        if (!keepScene) engine.characters.MoveCharacterToScene(Personaje.name(), this);
        return;
    }
    Item* next = engine.world.GetItem(id);
    // An unknown id changes nothing: the former character stays the one that is played.
    if (!next) return;
    if (refreshGrid) engine.grids.RefreshWalkRange(*next, false);  // a character doesn't block its own way
    next->DisableEvents();

    if (Item* old = CurCharacterItem) {
        if (!old->MouseClickBlocked && old->MouseFriend) old->EnableEvents();

        Scene* home = old->MovieCharacter ? old->MovieCharacter->CurrentScene : nullptr;
        Item* played = engine.world.curScene ? engine.world.curScene->CurCharacterItem : nullptr;
        // The old clip stays if its character is in this room, or if the current room has a played
        // character and the old one is that character or belongs to no room.
        if (home != this && (!played || (old != played && home))) old->mc.hide();

        // Must follow the hiding above, since it passes on whether the clip is still visible.
        if (!old->AlwaysWalkable) engine.grids.RefreshWalkRange(*old, old->mc.visible());
        old->ActiveCharacter = false;
    }
    CurCharacter = id;
    CurCharacterItem = next;
    Personaje = next->mc;
    next->ActiveCharacter = true;
}

// Needs a played character with a MovieCharacter, as neither pointer is tested. Its clip is hidden
// before Personaje is emptied, because afterwards the room no longer has hold of it.
void Scene::ClearCurrentCharacter() {
    CurCharacterItem->ActiveCharacter = false;
    if (CurCharacterItem->MovieCharacter->CurrentScene != this) Personaje.hide();
    CurCharacter.clear();
    CurCharacterItem = nullptr;
    Personaje = {};
}
