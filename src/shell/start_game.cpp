/*
 * Carries the program from the loading picture to the running game, one step for each call of
 * PrepareWorld. The loader's stages come first, then the walk grids, until WorldBuilt is set; only
 * then is a saved game read into the world. StartPlayAfterLoading either resumes that game or has
 * StartGame open the first room, and sets GameState to playing at the end. WalkRangeScene and
 * WorldBuilt carry the progress from one call to the next.
 */
#include <utility>

#include "characters/depth.h"
#include "characters/walk_grids.h"
#include "dialogs/balloons.h"
#include "dialogs/screens.h"
#include "engine/document.h"
#include "engine/engine.h"
#include "engine/progress.h"
#include "save/saved_games.h"
#include "shell/frame_loop.h"
#include "shell/loader.h"
#include "shell/pause.h"
#include "shell/pointer.h"
#include "shell/startup.h"
#include "shell/title.h"
#include "task_kinds/scheduler.h"
#include "tasks/task_slots.h"
#include "world/flags.h"
#include "world/friend.h"
#include "world/input_blocks.h"
#include "world/music.h"
#include "world/world.h"

// From a loaded world into play. Whatever takes long has a frame of its own.

void FrameLoop::PrepareWorld() {
    if (engine.loader.LoaderStage <= Loader::LastLoaderStage) return engine.loader.RunLoaderStages();
    if (!WorldBuilt) return prepareWalkGrids();
    // A refused save returns before the loading picture is hidden, so the half-loaded world isn't
    // uncovered here.
    if (engine.saves.ResumingSavedGame && !engine.saves.LoadGame()) return engine.title.RefuseSavedGame();
    engine.startup.LoadingMovie.hide();
    StartPlayAfterLoading();
}

// Floors and footprints are measured from the drawings, one time slice per frame.
void FrameLoop::prepareWalkGrids() {
    engine.loader.StartTimeSlice();
    List<Scene*>& scenes = engine.world.Scenes;
    while (WalkRangeScene <= scenes.count()) {
        // Tested between scenes, so none is left half measured. If the time is up after scene 7,
        // WalkRangeScene is 8 and the next call goes on there.
        if (engine.loader.TimeSliceOver()) return;
        engine.grids.MapScene(*scenes[WalkRangeScene++]);
    }
    if (engine.document.testBuild()) engine.grids.ExportGrids();
    for (Scene* scene : scenes) {
        scene->PlaceWalkRangeBelowItems();
        if (scene != engine.world.curScene) scene->Movie.setY(OffStageY);
    }
    // Has to happen before LoadGame or StartGame changes anything, so that what is remembered is
    // the world as built.
    engine.saves.RememberBuiltWorld();
    WorldBuilt = true;
}

void FrameLoop::StartPlayAfterLoading() {
    for (Scene* scene : engine.world.Scenes)
        if (!scene->UpdateGraphRects()) return;

    // A resumed game must not pass through StartGame, which would put the player back into the
    // first room.
    if (engine.saves.ResumingSavedGame) {
        engine.music.StopTitleMusic();
        engine.pause.RestartGame();
        engine.saves.ResumingSavedGame = false;
        engine.pointer.InstallPointerDown();
    } else {
        engine.progress.NewVersion = 1;
        StartGame();
    }
    if (engine.GameOver) return;
    engine.progress.GameState = Progress::GameStatePlaying;
    // The time spent on loading doesn't count towards the first automatic save.
    engine.saves.AutoSaveClockStart = engine.stage.now();
    // A pause asked for earlier is made up for now that the game is playing; the flag is cleared
    // first, so it happens once.
    if (std::exchange(engine.pause.PauseRequested, false)) engine.pause.RequestPause();
}

void FrameLoop::StartGame() {
    World& world = engine.world;
    engine.balloons.RefreshCaption();
    engine.flags.RefreshVisibility(true);
    if (world.curScene->SortOnStart) engine.depth.sortDepths();

    Scene* scene = world.curScene = world.GetScene(world.StartSceneName);
    // curScene has already been overwritten, so with an unknown StartSceneName it is null from
    // here on.
    if (!scene) return engine.HaltEngine("there is no room to begin in: \"" + world.StartSceneName + "\"");
    scene->Movie.child(scene->AnimatedMovieName).goTo(2, Then::stop);
    for (const Item* item : scene->Characters) {
        if (!item->mc.visible()) continue;
        // Tells the group of each visible character that it is in this room now; hidden characters
        // leave their group as it was.
        if (SceneGroup* group = world.FindSceneGroupOfCharacterScene(item->mc.name(), scene->Name))
            group->CurrentScene = scene->Name;
    }
    scene->StartScene(!scene->AmbientalSound.empty());

    if (scene->StartFriend)
        engine.scheduler.Start(scene->StartFriend);
    else
        engine.blocks.UnblockMouse();
    // The button is offered only if the friend it skips belongs to the room in which the game
    // begins.
    const Friend* skip = engine.tasks.SkipIntroFriend;
    if (skip && skip->Item->Scene == scene) engine.screens.ShowSkipIntro();
    SetFrameRate(engine.document.InitialFrameRate);
}
