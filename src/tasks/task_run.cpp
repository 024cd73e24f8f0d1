/*
 * Carries a task through its states. Start resets it and hands it to the handler of its kind,
 * Process passes each call on to that handler, and Finish brings it to Done, by way of Delayed if
 * frames are to be waited at the end. ClipEnded lets the end of a clip finish the task or merely
 * stop the clip. The walk grid and the mouse block at the end depend on State, so the order of the
 * steps in Finish matters.
 */
#include "characters/depth.h"
#include "characters/movie_character.h"
#include "characters/walk_grids.h"
#include "engine/engine.h"
#include "engine/log.h"
#include "engine/progress.h"
#include "tasks/task.h"
#include "world/input_blocks.h"
#include "world/world.h"

// Start begins a task, Finish ends it. The scheduler starts the tasks that follow.

namespace {

void stopClip(Clip clip) {
    clip.stop();
    clip.set("IsPlaying", false);
}

// The three kinds named here get no pose at their end even if Position is set.
bool turnsFigure(const Task& task) {
    return !task.Position.empty() && !isOneOf(task.Tipo, "SCENE", "POSITION", "PANEL");
}

// The helper picture of the player's character must stay hidden during play.
void hideHelperOfFigure(Engine& engine) {
    const Clip figure = engine.world.curScene ? engine.world.curScene->Personaje : Clip();
    // Without a current scene the clip is empty too, so a task may end before a room is there.
    if (!figure) return;
    Clip helper = figure.named("mcGraph").clip();
    if (!helper) return engine.HaltEngine("the character " + figure.path() + " has no mcGraph");
    helper.hide();
}

}  // namespace

bool Task::playsClip() const { return Action == "GOTOANDPLAY" || Action == "GOTOANDPLAYMC"; }

void Task::Start() {
    if (engine.GameOver) return;
    const bool watches = Tipo == "CHECK_EVENT";
    if (!watches) {
        StartFrame = engine.progress.NewVersion;
        rearm(ResetTaskOnStart);
        engine.log.Step(*Friend, this, true);
    }
    // Only Done is reset here; a task started again while Delayed or Running keeps its state.
    if (State == Done) State = Idle;
    if (RefreshTerrain) pRefreshTerrain = *RefreshTerrain;
    // The fallback is stored in the task, so a later change of ItemName no longer reaches
    // CharacterName.
    if (!watches && Tipo != "WALK" && Tipo != "WATCH" && CharacterName.empty()) CharacterName = ItemName;
    if (!CharacterName.empty()) ItemCharacter = engine.world.GetItem(CharacterName, this);

    if (const Handler& handler = engine.handlerOf(Tipo); handler.Start) {
        handler.Start(*this);
    } else {
        engine.log.Trace("No code runs tasks of this kind: " + describe());
        Finish();
    }

    // The handler may have called Finish already. State is then Done or Delayed and must not go
    // back to Running.
    if (State == Idle) State = Running;
    if (!KeepMouseAtStart) {
        if (UnblockMouseAtStart) engine.blocks.UnblockMouse();
        if (BlockMouseAtStart) engine.blocks.BlockMouse();
    }
}

void Task::Process() {
    if (const Handler& handler = engine.handlerOf(Tipo); handler.Process) handler.Process(*this);
}

void Task::ClipEnded(Clip clip) {
    if (Tipo == "DUMMY_TASK") return;
    // A clip can outlast its task: an ASYNC task may be Done long before. Its clip then only has
    // to be stopped, and Finish must not run again.
    const bool over = isOneOf(State, Idle, Done, Delayed);
    if (!over && (SyncMode == "SYNC" || Friend->State)) return Finish();
    if (SyncMode == "ASYNC" && !playsClip()) return;
    stopClip(clip);
    refreshOwner(clip);
    if (pRefreshTerrain) CloseFloor();
}

void Task::Finish() {
    if (Tipo == "DUMMY_TASK" || State == Done) return;
    // If the frame loop ends the task, its clip still plays to the end.
    if (SyncMode == "SYNC" && playsClip() && !engine.progress.ProcessingExitFrame) stopClip(AniMovieTarget);

    // With WaitFramesAtEnd at 3, the first call leaves the task Delayed and does the end work
    // below. The next call comes in here and only completes the state, so Ended and the pose don't
    // run twice.
    if (State == Delayed) {
        State = Done;
        rearm(ResetTaskOnFinish);
        return ApplyEndMouseBlock();
    }
    if (Tipo != "CHECK_EVENT") engine.log.Step(*Friend, this, false);  // a watcher ends on every frame
    if (WaitFramesAtEnd > 0) {
        curWaitFramesAtEnd = 0;
        State = Delayed;
    } else {
        State = Done;
        rearm(ResetTaskOnFinish);
    }

    if (const Handler& handler = engine.handlerOf(Tipo); handler.Ended) handler.Ended(*this);
    if (turnsFigure(*this)) {
        ::Scene* scene = ItemCharacter ? ItemCharacter->Scene : engine.world.curScene;
        scene->SetPose(Position, ItemCharacter, true, "Stand", this);
        if (sortDepths) engine.depth.CheckVisibilityEnterFrame = true;
    }
    // While the friend runs, Arrived or Running replaces the state set above, so the last line of
    // this method doesn't touch the mouse yet.
    if (pRefreshTerrain) {
        // The walk grid is updated first. While the friend runs, the scheduler does this.
        if (Friend->State)
            State = WaitTerrainUntilFinish ? Arrived : Running;
        else
            CloseFloor();
    }
    hideHelperOfFigure(engine);
    if (State == Done) ApplyEndMouseBlock();
}

void Task::CloseFloor() {
    ::Item* moved = Item ? Item : ItemName.empty() ? nullptr : engine.world.GetItem(ItemName, this);
    if (!moved || !moved->mc.visible()) return;
    const ::Item* played = engine.world.curScene->CurCharacterItem;
    // The player's own figure is told by the name of its clip, not by the item's address.
    if (played && played->mc.name() == moved->mc.name()) return;
    if (moved->IsCharacter && moved->MovieCharacter->swWalking) return;
    engine.grids.RefreshWalkRange(*moved, true);
}

void Task::ApplyEndMouseBlock() {
    if (KeepMouseAtEnd) return;
    if (UnblockMouseAtEnd) engine.blocks.UnblockMouse();
    if (BlockMouseAtEnd) engine.blocks.BlockMouse();
}

// Lets another task of the same friend run again.
void Task::rearm(std::string_view name) {
    if (name.empty()) return;
    // An unknown name is passed over without a message.
    if (Task* other = Friend->findTask(name)) other->State = Idle;
}

void Task::startTaskByName(std::string_view name) { Friend->startTaskByName(name); }
