/*
 * Finds whose face a task means and shows an expression on it. The item that the task names comes
 * first if it has a face, then the given `item`, then the task's character or the room's current
 * one. The head changes in each case, but the clip's "Expresion" only where the choice is to be
 * kept.
 */
#include "engine/engine.h"
#include "tasks/acting.h"
#include "tasks/task.h"
#include "world/flags.h"
#include "world/world.h"

void Task::ApplyExpresion(std::string_view expression, bool store, ::Item* item) {
    Clip clip = item ? item->mc : Clip();
    ::Item* named = ItemName.empty() ? nullptr : engine.world.GetItem(ItemName, this);
    if (!ItemName.empty() && !named && Tipo != "PANEL")
        return engine.HaltEngine(describe() + " has no item " + ItemName + " to show an expression");
    if (named && named->HasFace) {
        item = named;
        clip = item->mc.child("mcGraph");
    } else if (!item) {
        // A WALK with the action CHARACTER shows the face of the room's current character, even if
        // CharacterName is set.
        if (!CharacterName.empty() && !(Tipo == "WALK" && Action == "CHARACTER"))
            item = engine.world.GetItem(CharacterName, this);
        else if (engine.world.curScene)
            item = engine.world.curScene->CurCharacterItem;
        if (item) clip = item->mc;
    }
    if (!item || !clip) return;
    clip = ownerOfHead(clip);

    const auto showAndKeep = [&](const std::string& face) {
        clip.child("mcCabeza").goTo(face, Then::stop);
        clip.set("Expresion", face);
    };
    // The lock beats even an explicit expression, and replaces what the clip kept before.
    if (!item->LockedExpresion.empty())
        showAndKeep(item->LockedExpresion);
    else if (!expression.empty() && store)
        showAndKeep(std::string(expression));
    else if (!expression.empty())
        clip.child("mcCabeza").goTo(expression, Then::stop);
    else if (!Expresion.empty())
        showAndKeep(Expresion);
    else if (clip.get("Expresion").isTrue())
        clip.child("mcCabeza").goTo(clip.get("Expresion"), Then::stop);
    else
        showAndKeep(item->NormalExpresion);

    if (item->IsCharacter) engine.flags.RefreshVisibility(item->MovieCharacter);
}
