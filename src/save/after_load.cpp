#include <algorithm>
#include <utility>

#include "characters/characters.h"
#include "characters/walk_grids.h"
#include "dialogs/balloons.h"
#include "dialogs/block_admin.h"
#include "dialogs/hints.h"
#include "engine/engine.h"
#include "inventory/inventario.h"
#include "save/saved_games.h"
#include "shell/pause.h"
#include "tasks/kinds.h"
#include "tasks/task_slots.h"
#include "world/variables.h"
#include "world/world.h"

// Repairs the loaded world: the saved game may come from another version, or be damaged.

namespace {

void refuseIf(bool wrong, const char* reason) {
    if (wrong) throw std::runtime_error(reason);
}

// The clip of a character is the one in the room where the character is.
void settleFigures(Engine& engine) {
    for (MovieCharacter* figure : engine.characters.MovieCharacters) {
        const Item* item = figure->CurItem;
        refuseIf(item && item->MovieCharacter != figure, "a character has the item of another one");
        figure->CurMovie = item ? item->mc : Clip();
        figure->CurrentScene = item ? item->Scene : nullptr;
        if (!item || figure->WalkAlias.empty()) continue;
        engine.characters.ProbeWalkLabels(figure, figure->CurMovie);
        engine.characters.ProbeLateralLabels(figure, figure->CurMovie);
    }
    for (Scene* scene : engine.world.Scenes) {
        const Item* played = scene->CurCharacterItem;
        refuseIf(played && (played->Scene != scene || !played->MovieCharacter),
                 "the player controls a character that isn't in the room");
        scene->CurCharacter = played ? played->ID : "";
        scene->Personaje = played ? played->mc : Clip();
    }
    auto& walkers = engine.characters.WalkingMovieCharacters;
    walkers.clear();
    for (MovieCharacter* figure : engine.characters.MovieCharacters)
        if (figure->swWalking) walkers.add(figure);
    engine.characters.RestoreWalkPaths();
}

// An active task that lacks its item, character or floor counts as done.
void settleTasks(Engine& engine) {
    for (Task* task : engine.world.Tasks) {
        if (task->State == Task::Idle) continue;
        const bool lacksItem = task->Tipo == "ITEM" && !task->Item,
                   lacksFigure = task->Tipo == "WALK" && task->Item && !task->Item->MovieCharacter,
                   lacksFloor = task->State == Task::RefreshPending && !task->pRefreshTerrain;
        if (lacksFigure) task->Item = nullptr;
        if (lacksItem || lacksFigure || lacksFloor) task->State = Task::Done;
    }
}

// The floor as it is drawn now, without what now stands on it.
void measure(Engine& engine) {
    for (Scene* scene : engine.world.Scenes) {
        for (Item* item : scene->Items)
            if (!item->FrontPieces.empty()) item->CollectFrontPieces();
        engine.grids.MeasureBases(*scene);
    }
}

// Faults that the player would notice only when the game no longer reacts.
void refuseWhatCannotGoOn(const Engine& engine) {
    const Scene* room = engine.world.curScene;
    const auto isHeroHere = [&](const MovieCharacter* figure) {
        return figure->StartCharacter && figure->CurrentScene == room;
    };
    refuseIf(!room->CurCharacterItem && std::ranges::any_of(engine.characters.MovieCharacters, isHeroHere),
             "the hero is in the room, but the player doesn't control him");

    const auto isLost = [](const Friend* running) { return running->State != 1; };
    const TaskSlots& tasks = engine.tasks;
    refuseIf(
        std::ranges::any_of(tasks.FreeFlows, isLost) || (tasks.curFlowFriend && isLost(tasks.curFlowFriend)),
        "a friend that has ended is still in the list of running ones");
    refuseIf(engine.variables.DynamicVars.count() != engine.variables.DynamicVarsValue.count(),
             "there are variables without a value");
}

}  // namespace

void SavedGames::putInOrder() {
    refuseIf(!engine.world.curScene, "the room in which it was saved no longer exists");
    settleTasks(engine);
    settleFigures(engine);
    refuseWhatCannotGoOn(engine);
    measure(engine);

    // An advert that had been requested won't come any more.
    for (Task* task : engine.world.Tasks)
        if (isOneOf(task->Tipo, "REQUEST_AD", "SHOW_AD") && task->State == Task::Processed) task->Finish();
    engine.tasks.ShowAdTask = nullptr;

    // The clip that a task waits for may no longer exist.
    for (const int number : records.tasksWithoutClip) {
        Task& task = *engine.world.Tasks[number];
        if (task.Tipo != "CHECK_EVENT" && task.State != Task::Idle) task.State = Task::Done;
    }
    for (const Clip clip : clips.endedClips)
        if (Task* task = clip.get("Task").record<Task>()) task->ClipEnded(clip);

    engine.variables.applyVariableBindings();
    engine.inventory.ShowAsSaved();
    engine.balloons.DrawAsSaved();
    engine.DialogManager.GoOnAfterLoad();
    engine.stage.root().child("mcHintButton").setVisible(engine.hints.IsHintButtonVisible);

    // Everything stands still until the pause ends.
    engine.pause.PausedClips = engine.stage.root().playingClips();
    for (Clip clip : engine.pause.PausedClips) clip.stop();
}
