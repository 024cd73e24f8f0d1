#include "characters/walk_grids.h"
#include "dialogs/screens.h"
#include "engine/engine.h"
#include "task_kinds/handlers.h"
#include "task_kinds/scheduler.h"
#include "tasks/task_slots.h"
#include "world/music.h"
#include "world/names.h"
#include "world/world.h"

// Calls to functions of drawn clips, and settings of the game or a character that last until they are undone.

namespace {

// PATH.NAME, looked up from the root, then from the rooms of the friend's items, then from the current room.
void callFunctionOfClip(const CallingFunction& task) {
    Engine& engine = task.engine;
    const size_t dot = task.FunctionPath.rfind('.');
    const std::string name = task.FunctionPath.substr(dot == std::string::npos ? 0 : dot + 1);
    const Value owner = dot == std::string::npos ? Value() : Value(task.FunctionPath.substr(0, dot));

    const auto roomOf = [](const Item* item) { return item && item->Scene ? item->Scene->Movie : Clip(); };
    for (Clip base : {engine.stage.root(), roomOf(task.Friend->Item), roomOf(task.Friend->TargetItem),
                      engine.world.curScene->Movie}) {
        Clip clip = owner.isSet() ? engine.names.clip(base, owner) : base;
        if (clip.call(name)) return;
    }
}

void swapDepths(const CallingFunction& task, bool onlyIfBehind) {
    const Clip room = task.engine.world.curScene->Movie;
    Clip front = room.child(task.FrontMovieName), back = room.child(task.BackMovieName);
    if (front && back && (!onlyIfBehind || front.index() < back.index())) front.swap(back);
}

}  // namespace

void RunFunction(CallingFunction& task) {
    Engine& engine = task.engine;
    if (task.Action == "SHOWSKIP") {
        engine.screens.ShowSkipIntro();
    } else if (task.Action == "HIDESKIP") {
        engine.screens.HideSkipIntro();
    } else if (task.Action == "SHOWMAP") {
        engine.grids.DrawTerrainMap();
    } else if (task.Action == "STOPALLSOUNDS") {
        engine.music.StopAllSounds();
    } else if (task.Action == "CUSTOM") {
        callFunctionOfClip(task);
    } else if (task.Action == "SWAP_DEPTHS" || task.Action == "ORDER_DEPTHS") {
        swapDepths(task, task.Action == "ORDER_DEPTHS");
    } else if (task.Action == "SWAPDEPTHS") {
        return engine.HaltEngine(task.describe() + ": write SWAP_DEPTHS");
    }
    task.Finish();
}

// A frozen character keeps its pose, whatever is tapped.
void RunFreeze(Task& task) {
    Item* figure =
        task.CharacterName.empty() ? task.engine.world.curScene->CurCharacterItem : task.ItemCharacter;
    if (figure && task.Action == "START") figure->Frozen = true;
    if (figure && task.Action == "END") figure->Frozen = false;
    task.Finish();
}

// While a restriction is on, only the items of a list can be used.
void RunItemRestriction(Launching& task) {
    Engine& engine = task.engine;
    if (task.Action == "START") engine.tasks.TaskItemRestriction = &task;
    if (task.Action == "END") engine.tasks.TaskItemRestriction = nullptr;
    if (task.Action == "ADD") engine.scheduler.AddEnabledItem(task.val.text());
    if (task.Action == "DROP") engine.scheduler.RemoveEnabledItem(task.val.text());
    task.Finish();
}

// A clip can mask only one other clip at a time.
void RunMask(Task& task) {
    Engine& engine = task.engine;
    Scene& scene = *engine.world.curScene;
    Clip masked = scene.FindMovieInScene(engine.names.GetText(task.val, &task));
    Clip mask = scene.FindMovieInScene(engine.names.GetText(task.MovieName, &task));
    if (task.Action == "START" && mask) masked.setMask(mask);
    if (task.Action == "END") masked.setMask({});
    task.Finish();
}
