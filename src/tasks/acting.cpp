/*
 * Puts poses and expressions on characters and items. act() serves a caller that knows the item,
 * while Task::ApplyExpresion first works out from the task's fields whose face is meant. Both end
 * in showFace, where the item's LockedExpresion wins over the wish. The clip that holds the head
 * also stores the kept expression in its "Expresion", from where a later call can bring it back.
 */
#include "tasks/acting.h"

#include "characters/movie_character.h"
#include "engine/engine.h"
#include "tasks/task.h"
#include "world/world.h"

static void takePose(Item& who, const std::string& pose) {
    if (!who.IsCharacter) {
        (who.mc.hasLabel(pose) ? who.mc : who.mc.child("mcGraph")).goTo(pose, Then::stop);
        return;
    }
    // Without a pose "Normal", the character keeps the side that it last faced.
    const bool asBefore = pose == "Normal" && !who.mc.hasLabel(pose);
    who.Scene->SetPose(asBefore ? who.mc.get("LastOrientation").text() : pose, &who);
}

Clip ownerOfHead(Clip who) {
    const Clip picture = who.child("mcGraph");
    // A head in the clip itself wins over one in the picture.
    return !who.child("mcCabeza") && picture.child("mcCabeza") ? picture : who;
}

// In a pose without a face, a kept expression waits for the next pose.
static void showFace(Item& who, Clip owner, const std::string& wished, bool keep) {
    const bool locked = !who.LockedExpresion.empty();
    const std::string& face = locked ? who.LockedExpresion : wished;
    owner.child("mcCabeza").goTo(face, Then::stop);
    if (keep || locked) owner.set("Expresion", face);
    if (who.IsCharacter) who.MovieCharacter->ApplyVisibilityConditions();
}

void act(Item* who, const std::string& pose, const std::string& face, bool keep) {
    // The pose comes first because it can change where the head is, and ownerOfHead must search
    // the clip as it then stands.
    if (who && !pose.empty()) takePose(*who, pose);
    if (who && !face.empty()) showFace(*who, ownerOfHead(who->mc), face, keep);
}

void Task::ApplyExpresion(std::string_view expression, bool store, ::Item* item) {
    Clip clip = item ? item->mc : Clip();
    ::Item* named = ItemName.empty() ? nullptr : engine.world.GetItem(ItemName, this);
    if (!ItemName.empty() && !named && Tipo != "PANEL")
        return engine.HaltEngine(describe() + " has no item " + ItemName + " to show an expression");
    if (named && named->HasFace) {
        item = named;
        clip = item->mc.child("mcGraph");
    } else if (!item) {
        if (!CharacterName.empty() && !(Tipo == "WALK" && Action == "CHARACTER"))
            item = engine.world.GetItem(CharacterName, this);
        else if (engine.world.curScene)
            item = engine.world.curScene->CurCharacterItem;
        if (item) clip = item->mc;
    }
    if (!item || !clip) return;
    clip = ownerOfHead(clip);

    const std::string before = clip.get("Expresion").text();
    // Say the clip keeps "Sad" and nothing is locked: a call with "Happy" and no `store` shows
    // "Happy" but leaves "Sad" stored, so a later call without an expression, from a task without
    // one, shows "Sad" again.
    const std::string face = !expression.empty()  ? std::string(expression)
                             : !Expresion.empty() ? Expresion
                             : !before.empty()    ? before
                                                  : item->NormalExpresion;
    showFace(*item, clip, face, store || expression.empty());
}
