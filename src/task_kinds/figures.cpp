/*
 * Carries out the tasks that direct characters: who is played, which room they are in, how they
 * are drawn and which way they face. RunCharacter resolves the task to a Figure, a clip name with
 * its items and room, and then runs the branch for the action. RunPosition works on a single item
 * and sets its pose. Neither sorts depths directly: they set CheckVisibilityEnterFrame to ask for
 * it, as RunVisibility does for PROCESS.
 */
#include <vector>

#include "characters/characters.h"
#include "characters/depth.h"
#include "characters/walk_grids.h"
#include "engine/engine.h"
#include "inventory/inventario.h"
#include "task_kinds/handlers.h"
#include "world/names.h"
#include "world/world.h"

// CHARACTER and POSITION tasks: who the player controls, where characters are, which way they face.

namespace {

// Stays empty, with no items and no scene, if the task names no character and the current room has
// none.
struct Figure {
    std::string name;          // of its clips
    std::vector<Item*> items;  // one in every room where it is drawn
    Scene* scene = nullptr;    // where it is now
};

// A character that is in no room yet, but is drawn in the current one, has just arrived there.
Scene* whereIs(Engine& engine, const std::string& name) {
    // Looking a character up can change the game, because one that is found only as a clip of the
    // current room is moved into it. The result is null if it is in no room and not drawn here
    // either.
    Scene* current = engine.world.curScene;
    if (Scene* scene = engine.characters.GetCharacterScene(name)) return scene;
    if (!current->Movie.child(name)) return nullptr;
    engine.characters.MoveCharacterToScene(name, current, false);
    if (MovieCharacter* character = engine.characters.FindMovieCharacter(name))
        character->ApplyVisibilityConditions();
    return current;
}

Figure figureOf(DirectingFigure& task) {
    Engine& engine = task.engine;
    if (!task.CharacterMovieName.empty()) {
        Figure figure{engine.names.text(task.CharacterMovieName, &task)};
        figure.scene = whereIs(engine, figure.name);
        // By default only the items in the character's present room are taken; AllCharacterItems
        // widens this to every room with a clip of that name.
        for (Item* item : engine.world.Items)
            if (item->IsCharacter && item->mc.name() == figure.name &&
                (task.AllCharacterItems || item->Scene == figure.scene))
                figure.items.push_back(item);
        return figure;
    }
    Item* item = task.ItemCharacter ? task.ItemCharacter : engine.world.curScene->CurCharacterItem;
    if (!item) return {};
    // A character given as an item, or taken from the current room, brings just that one item,
    // even with AllCharacterItems.
    return {item->mc.name(), {item}, whereIs(engine, item->mc.name())};
}

// From now on taps control this character, in every room where it can be.
void activate(Engine& engine, const Figure& figure) {
    World& world = engine.world;
    // A character that is not drawn in the current room cannot be activated; the task then goes on
    // without any change.
    if (!world.curScene->Movie.child(figure.name)) return;
    if (figure.scene) world.ActivatedScene = figure.scene;
    if (!world.ActivatedScene) return;
    const Item* played = world.ActivatedScene->CurCharacterItem;
    // Read before the loop below, which may replace the current character and so lose the name of
    // the earlier one.
    const std::string previous = played ? played->mc.name() : figure.name;

    for (Item* item : figure.items) item->Scene->SetCurrentCharacter(item->ID, true);
    useBlocksOfPlayedFigure(engine);
    // Rooms that still show the earlier character as the played one are cleared, or it would stay
    // in control there. Rooms that the loop above gave to the new character no longer match the
    // name. Activating the same character again skips this.
    if (previous != figure.name)
        for (Scene* scene : world.Scenes)
            if (scene->Personaje && scene->Personaje.name() == previous) scene->ClearCurrentCharacter();
    engine.inventory.DrawInventory();
}

// Draws the character in front of everything, or behind everything, wherever it stands.
void alwaysDrawn(Task& task, const Figure& figure, bool forward) {
    Depth& depth = task.engine.depth;
    // Any value other than START switches the drawing order off.
    const bool on = task.val.text() == "START";
    (forward ? depth.CharacterAlwaysForward : depth.CharacterAlwaysBackward) = on;
    for (Item* item : figure.items) {
        // Each item gets both marks, so the two cannot be on together: starting ALWAYS_FORWARD
        // also clears AlwaysBackward. Ending either one clears both.
        item->AlwaysForward = on && forward;
        item->AlwaysBackward = on && !forward;
    }
}

void stopWalk(Task& task, MovieCharacter& character) {
    character.StopWalks();
    if (Item* item = character.CurItem) task.ApplyExpresion(item->NormalExpresion, true, item);
    character.ApplyVisibilityConditions();
}

// The character faces the opposite way to an item, if that item faces sideways.
void turnOpposite(TakingSide& task) {
    const Item* other = task.engine.world.GetItem(task.ItemName, &task);
    if (!other || task.PositionType != "LATERAL_OPPOSITE") return;
    // Only LEFT and RIGHT are turned round: an item that faces LEFT gives RIGHT. For any other
    // side the Position written in the task stays, and RunPosition passes that on to SetPose.
    const std::string side = other->mc.get("LastOrientation").text();
    if (side == "LEFT" || side == "RIGHT") task.Position = side == "LEFT" ? "RIGHT" : "LEFT";
}

}  // namespace

void RunCharacter(DirectingFigure& task) {
    Engine& engine = task.engine;
    const std::string& action = task.Action;
    const Figure figure = figureOf(task);
    MovieCharacter* character = engine.characters.FindMovieCharacter(figure.name);
    // With AllCharacterItems an empty list is accepted, as long as the character itself is known.
    // Otherwise the game halts and the task is not finished.
    if (!character || (!task.AllCharacterItems && figure.items.empty()))
        return engine.HaltEngine(task.describe() + " finds no character \"" + task.CharacterMovieName + "\"");

    if (action == "ACTIVATE") activate(engine, figure);
    if (action == "ALWAYS_FORWARD" || action == "ALWAYS_BACKWARD")
        alwaysDrawn(task, figure, action == "ALWAYS_FORWARD");
    if (action == "CHANGE_SCENE") {
        engine.characters.ChangeCharacterScene(figure.name, engine.names.text(task.SceneName, &task),
                                               task.pRefreshTerrain, task.MoveRefreshTerrain);
        // CurItem is read after the change of scene, so the expression goes to the item that the
        // character has then.
        if (character->CurItem) task.ApplyExpresion({}, false, character->CurItem);
    }
    if (action == "STOP_WALK") stopWalk(task, *character);
    if (action == "PROXIMITY_ENABLED") character->ProcessProximity = true;
    if (action == "PROXIMITY_DISABLED") character->ProcessProximity = false;
    if (action == "WALK_ALIAS") {
        // The alias has to be in place before the walk and lateral labels are probed again.
        character->WalkAlias = task.val.text();
        engine.characters.ProbeWalkLabels(character, character->CurMovie);
        engine.characters.ProbeLateralLabels(character, character->CurMovie);
    }
    task.Finish();
    if (task.sortDepths) engine.depth.CheckVisibilityEnterFrame = true;
}

void RunPosition(TakingSide& task) {
    Engine& engine = task.engine;
    Item* item = task.CharacterName.empty() ? engine.world.curScene->CurCharacterItem
                                            : engine.world.GetItem(task.CharacterName, &task);
    // Unlike RunCharacter, a missing character does not halt the game here; the task just ends.
    if (!item) return task.Finish();
    // A walk is stopped before the pose is set, so that it does not carry on under the new pose.
    if (item->MovieCharacter && item->MovieCharacter->swWalking) item->MovieCharacter->StopWalks();
    // Must come before SetPose, since it may replace task.Position.
    if (task.Action == "DYNAMIC") turnOpposite(task);
    if (task.pRefreshTerrain) {
        task.Item = item;
        engine.grids.RefreshWalkRange(*item, false);
        item->ReScanBase = true;
    }
    item->Scene->SetPose(task.Position, item, true, "Stand", &task);
    if (task.sortDepths) engine.depth.CheckVisibilityEnterFrame = true;
    task.ApplyExpresion();
    task.Finish();
}

void RunVisibility(Task& task) {
    Depth& depth = task.engine.depth;
    if (task.Action == "ENABLED") depth.VisibilityDisabled = false;
    if (task.Action == "DISABLED") depth.VisibilityDisabled = true;
    if (task.Action == "PROCESS") depth.CheckVisibilityEnterFrame = true;
    task.Finish();
}
