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
#include "tasks/task.h"
#include "tasks/task_slots.h"
#include "world/variables.h"
#include "world/world.h"

// What a saved game leaves open: it may come from another version, or be damaged.

namespace {

// Wherever a figure is, the clip there is its own.
void settleFigures(Engine& engine) {
    for (MovieCharacter* figure : engine.characters.MovieCharacters) {
        Item*& item = figure->CurItem;
        if (item && item->MovieCharacter != figure) item = nullptr;
        figure->CurMovie = item ? item->mc : Clip();
        figure->CurrentScene = item ? item->Scene : nullptr;
        if (!item || figure->WalkAlias.empty()) continue;
        engine.characters.ProbeWalkLabels(figure, figure->CurMovie);
        engine.characters.ProbeLateralLabels(figure, figure->CurMovie);
    }
    for (Scene* scene : engine.world.Scenes) {
        Item*& played = scene->CurCharacterItem;
        if (played && (played->Scene != scene || !played->MovieCharacter)) played = nullptr;
        scene->CurCharacter = played ? played->ID : "";
        scene->Personaje = played ? played->mc : Clip();
    }
    auto& walkers = engine.characters.WalkingMovieCharacters;
    walkers.clear();
    for (MovieCharacter* figure : engine.characters.MovieCharacters)
        if (figure->swWalking) walkers.add(figure);
    engine.characters.RestoreWalkPaths();
}

void settleSlots(TaskSlots& slots) {
    for (const auto& [slot, type] : {std::pair{&slots.DialogTask, "DIALOG"},
                                     {&slots.ScreenTask, "SCREEN"},
                                     {&slots.MenuSceneTask, "MENUSCENE"},
                                     {&slots.MenuInvTask, "MENU_INVENTORY"},
                                     {&slots.PanelTask, "PANEL"},
                                     {&slots.PanelTaskFreeFlow, "PANEL"},
                                     {&slots.SceneChangeTask, "SCENE"},
                                     {&slots.TaskItemRestriction, "ITEM_RESTRICTION"}})
        if (*slot && (*slot)->Tipo != type) *slot = nullptr;
}

// The floor as it is drawn now, less what stands on it now.
void measure(Engine& engine) {
    for (Scene* scene : engine.world.Scenes) {
        for (Item* item : scene->Items)
            if (!item->FrontPieces.empty()) item->CollectFrontPieces();
        engine.grids.MeasureBases(*scene);
    }
}

}  // namespace

void SavedGames::putInOrder() {
    if (!engine.world.curScene) throw std::runtime_error("the room is gone in which it was saved");
    settleSlots(engine.tasks);
    settleFigures(engine);
    measure(engine);

    // What somebody waits for may no longer exist.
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

    // All stands still until the pause ends.
    engine.pause.PausedClips = engine.stage.root().playingClips();
    for (Clip clip : engine.pause.PausedClips) clip.stop();
}
