#include "characters/characters.h"
#include "characters/depth.h"
#include "engine/engine.h"
#include "task_kinds/clips.h"
#include "task_kinds/handlers.h"
#include "world/flags.h"
#include "world/names.h"
#include "world/world.h"

// How characters stand in relation to each other and to items: facing them, aligned with them, in front of or
// behind them; and locked expressions.

namespace {

void sortIfAsked(const Task& task) {
    if (task.sortDepths) task.engine.depth.CheckVisibilityEnterFrame = true;
}

// The character that acts: named by its clip or as an item, else the one that the player controls.
Item* figureOf(Task& task) {
    Scene& scene = *task.engine.world.curScene;
    if (!task.CharacterMovieName.empty())
        return scene.GetItemByMovieName(task.engine.names.text(task.CharacterMovieName, &task));
    return task.CharacterName.empty() ? scene.CurCharacterItem : task.ItemCharacter;
}

Clip seenBy(const Item& watcher, Turning& task) {
    if (task.Action == "MOVIE") return findClip(task, task.MovieName);
    Clip seen;
    if (task.Action == "CHARACTER")
        seen = watcher.Scene->Movie.child(task.engine.names.text(task.TargetMovieCharacter, &task));
    else if (const Item* item = task.engine.world.GetItem(task.ItemName, &task))
        seen = item->mc;
    if (const Clip base = seen.child("mcBase")) return base;
    return task.Action == "ITEM" ? seen.child("mcGraph") : seen;
}

}  // namespace

void RunWatch(Turning& task) {
    Item* watcher = figureOf(task);
    const Clip seen = watcher ? seenBy(*watcher, task) : Clip();
    if (seen) {
        const std::string_view side = FacingToward(watcher->mc, seen);
        watcher->Scene->SetPose(side, watcher, true, task.PoseLabel, &task);
        task.ApplyExpresion({}, false, watcher);
        sortIfAsked(task);
    }
    task.Finish();
}

// Moves the second clip to where the first one stands, or makes the second character face the same way.
void RunAlign(Aligning& task) {
    Engine& engine = task.engine;
    Clip model = findClip(task, task.MovieName), other = findClip(task, task.TargetMovieName);
    if (task.Action == "POSITION_ITEM") {
        const Item* first = engine.world.GetItem(engine.names.text(task.ItemName, &task), &task);
        const Item* second = engine.world.GetItem(engine.names.text(task.JumpItemName, &task), &task);
        model = first ? first->mc : Clip();
        other = second ? second->mc : Clip();
    }
    Item* owner = itemShownBy(other);
    if (task.Action.starts_with("POSITION_")) {
        const Item* shown = itemShownBy(model);
        if (!shown || !shown->IsCharacter || !owner || !owner->IsCharacter) {
            task.Finish();
            return engine.HaltEngine(task.describe() + " needs two characters");
        }
        if (const std::string side = model.get("LastOrientation").text(); !side.empty())
            engine.world.curScene->SetPose(side, owner);
    } else if (model && other) {
        if (isOneOf(task.Action, "X", "XY")) other.setX(model.x());
        if (isOneOf(task.Action, "Y", "XY")) other.setY(model.y());
    }
    task.Finish();
    sortIfAsked(task);
    if (other && task.ProcessProximity.value_or(owner && owner->IsCharacter))
        engine.depth.ProcessProximity(other, true);
}

// Swaps the depths of a clip of the room and a character, if they are in the wrong order.
void RunCharacterPosition(Task& task) {
    const Item* figure = figureOf(task);
    Clip clip = figure ? figure->Scene->Movie.child(task.MovieName) : Clip();
    if (clip) {
        const bool before = clip.index() > figure->mc.index();
        if (before == (task.Action == "FRONT")) clip.swap(figure->mc);
        sortIfAsked(task);
    }
    task.Finish();
}

// A locked expression stays, whatever else is asked for, in every room where the character is drawn.
void RunExpresion(Task& task) {
    Engine& engine = task.engine;
    std::vector<Item*> items;
    if (!task.ItemName.empty()) {
        Item* item = engine.world.GetItem(task.ItemName, &task);
        if (!item) return engine.HaltEngine(task.describe() + " finds no item " + task.ItemName);
        items = {item};
    } else if (const Item* figure = figureOf(task)) {
        for (Item* item : engine.world.Items)
            if (item->mc && item->mc.name() == figure->mc.name()) items.push_back(item);
    }
    if (isOneOf(task.Action, "LOCK", "UNLOCK")) {
        if (task.Action == "UNLOCK") task.Expresion = "Normal";
        for (Item* item : items) {
            item->LockedExpresion = task.Expresion == "Normal" ? "" : task.Expresion;
            item->NormalExpresion = task.Expresion;
            item->mc.set("Expresion", task.Expresion);
        }
    }
    if (!items.empty()) task.ApplyExpresion({}, false, figureOf(task));
    task.Finish();
}

// Whether characters look smaller in the distance: all of them, or a single one.
void RunProximity(Task& task) {
    Engine& engine = task.engine;
    const bool on = isOneOf(task.Action, "ENABLED", "CHARACTER_ENABLED");
    if (task.Action.starts_with("CHARACTER_")) {
        const std::string name = engine.names.text(task.CharacterMovieName, &task);
        if (MovieCharacter* character = engine.characters.FindMovieCharacter(name))
            character->ProcessProximity = on;
    } else {
        engine.depth.CheckProximity = on;
    }
    task.Finish();
}

// A character has changed clothes.
void RunDisfraz(Task& task) {
    task.engine.flags.RefreshVisibility(true);
    task.Finish();
}
