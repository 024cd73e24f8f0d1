/*
 * Builds the chain of tasks behind a trigger and links it up. AddTask translates the type, has the
 * handler make the task, enters it in the lists of the world and of this friend, and notes how it
 * begins. Predecessors are given by name, so resolveTaskLinks must run after building and before
 * the tasks are used; it also fills in settings that depend on the owner and its scene. The
 * remaining methods search, start or finish what is in Tasks.
 */
#include "world/friend.h"

#include "engine/engine.h"
#include "engine/saved_fields.h"
#include "engine/words.h"
#include "tasks/kinds.h"
#include "world/flags.h"
#include "world/music.h"
#include "world/world.h"

Friend::Friend(Engine& game, std::string name, ::Item* item)
    : engine(game), Name(std::move(name)), Item(item) {}

namespace {
// Some kinds of task have a second name. Applied from top to bottom, each to the result of the ones before.
struct SecondName {
    std::string_view type, action;  // action "*": any
    std::string_view newType, newAction;
};
// The order matters: INV with SLOTS_VISIBLE has to come before INV with "*", which would change
// the type and keep the first row from matching.
constexpr SecondName secondNames[] = {
    {"INV", "SLOTS_VISIBLE", "INVENTORY", "VISIBLE"},
    {"INV", "*", "INVENTORY", "*"},
    {"MENUINV", "*", "MENU_INVENTORY", "*"},
    {"MOVIE_ITEM", "*", "ITEM", "*"},
    {"CHANGE_SCENE_SOUND", "*", "SCENE", "CHANGE_MUSIC"},
    {"SCENE", "", "SCENE", "CHANGE"},
    {"TALK", "DIALOG", "DIALOG", ""},
    {"RESUME_SCENE_SOUND", "", "SCENE", "RESUME_MUSIC"},
    {"CHAR_DIRECTION", "", "POSITION", ""},
    {"ITEM_PROPERTY", "*", "ITEM", "*"},
    {"CHANGE_SCENE", "*", "FINISH_GAME", "*"},
};

// Null for a task of any other type, so callers can use it as a test.
Watching* asWatcher(Task* task) { return task->Tipo == "CHECK_EVENT" ? task->as<Watching>() : nullptr; }

}  // namespace

// The owner and Index must be set before this is called, as both go into TaskIds. A watcher also
// needs its room to be the current scene.
Task& Friend::AddTask(std::string name, std::string type, std::string action, Value value,
                      std::string_view after, std::source_location where) {
    for (const SecondName& second : secondNames)
        if (type == second.type && (second.action == "*" || action == second.action)) {
            type = second.newType;
            if (second.newAction != "*") action = second.newAction;
        }

    // Looked up by the translated type, and before `type` is moved into the new task.
    const Handler& handler = engine.handlerOf(type);
    Task* task = engine.world.Tasks.add(
        handler.Make({std::move(name), std::move(type), std::move(action), std::move(value), this, where}));
    // Taken after adding, so the first task gets 1.
    task->Index = engine.world.Tasks.count();
    // Task WALK in friend 5 of item 3 adds "3#5#WALK|".
    engine.world.TaskIds += std::to_string(Item->Index) + "#" + std::to_string(Index) + "#" + task->ID + "|";
    Tasks.push_back(task);

    // The first start task keeps its place; a further one is only noted in DoubleStartTask.
    auto begins = [&](Task*& place) {
        if (place)
            engine.world.DoubleStartTask = task;
        else
            place = task;
    };
    if (after == "START") begins(StartingTask);
    if (after == "START_INV") begins(StartingInvTask);
    task->IsStartTask = isOneOf(after, "START", "START_INV");
    // An empty `after` means launched by another task, a start word sets IsStartTask, and any
    // other text is taken as a predecessor's name.
    task->Launched = after.empty();
    if (!task->IsStartTask && !task->Launched) task->AddAfter(std::string(after), where);

    if (auto* sound = task->as<PlayingSounds>()) engine.music.SoundTasks.add(sound);
    if (Watching* watcher = asWatcher(task)) {
        engine.world.curScene->EventTasks.add(watcher);
        // Each watcher replaces the one before, so the last added remains.
        EventTask = watcher;
    }
    return *task;
}

bool Friend::resolveTaskLinks() {
    for (Task* task : Tasks) {
        // Stops at the first failure and leaves the later tasks unlinked.
        if (!task->ResolvePrevious()) return false;
        task->ResolveAltPrevious();
        if (auto* walk = task->as<Walking>()) {
            const ::Scene* scene = Item->Scene;
            // A task that has the setting on keeps it; otherwise the scene decides. Without a
            // scene, ReleaseNearBases becomes true and FreeTargetPointIfBlocked stays false.
            if (!walk->ReleaseNearBases) walk->ReleaseNearBases = !scene || scene->ReleaseNearBases;
            if (!walk->FreeTargetPointIfBlocked)
                walk->FreeTargetPointIfBlocked = scene && scene->FreeTargetPointIfBlocked;
        }
        Watching* watcher = asWatcher(task);
        if (!watcher) continue;

        if (watcher->ItemName.empty() || watcher->ItemName == "CURRENT_DELAY") watcher->ItemName = Item->ID;
        // SetFlag offers the flag to the watchers before storing it, so ItemName has to be filled
        // in by now.
        if (watcher->AutoStart) engine.flags.SetFlag(watcher->EventFlag);
        if (watcher->Action == "HIT_CHAR") {
            Clip zone = Item->Scene->Movie.child(watcher->HitMovieName);
            if (!zone) {
                engine.HaltEngine(watcher->describe() +
                                  " watches a clip that isn't there: " + watcher->HitMovieName);
                return false;
            }
            if (Item->Scene->HideHitZones) zone.hide();
        }
    }
    return true;
}

Task* Friend::findTask(std::string_view name) {
    for (Task* task : Tasks)
        if (task->ID == name) return task;
    // Null if there is none, which startTaskByName silently accepts.
    return nullptr;
}

void Friend::startTaskByName(std::string_view name) {
    if (Task* task = findTask(name)) task->Start();
}

// StartFrame 0 counts as not started. Watchers are skipped and stay as they are.
void Friend::stopStartedTasks() {
    for (Task* task : Tasks)
        if (task->StartFrame > 0 && task->State != Task::Done && task->Tipo != "CHECK_EVENT") task->Finish();
}

// An empty action matches every action of that type.
bool Friend::hasTaskOfType(std::string_view type, std::string_view action) const {
    for (Task* task : Tasks)
        if (task->Tipo == type && (action.empty() || task->Action == action)) return true;
    return false;
}

std::string Friend::describe() const {
    return "friend " + Name + " of " + (Item ? Item->ID : "nothing") +
           (Item && Item->Scene ? " in " + Item->Scene->Name : "");
}

// The tasks themselves aren't visited, only the run state. FinishedTasks and LastWalkTask have no
// field behind them and are visited as fixed values.
void savedFields(Friend& record, SavedFields& visit) {
    visit("StartFrame", record.StartFrame);
    visit("TargetItem", record.TargetItem);
    visit("EventTask", record.EventTask);
    visit("DragMovie", record.DragMovie);
    visit("DragItem", record.DragItem);
    visit.count("nMessages", record.Messages);
    visit("Messages", record.Messages);
    visit("Messages2", record.Messages2);
    visit.constant("FinishedTasks", 0);
    visit("PassedFrames", record.PassedFrames);
    visit.constant("LastWalkTask", false);
    visit("FreeFlow", record.FreeFlow);
    visit("State", record.State);
    visit("conFinalizado", record.conFinalizado);
}
