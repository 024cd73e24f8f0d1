#pragma once

#include <source_location>
#include <string>
#include <string_view>
#include <vector>

#include "engine/list.h"
#include "stage/clip.h"

class Engine;
class SavedFields;
struct Item;
struct Task;
struct Watching;

// What happens when something is done to an item: the tasks that run then. Named after what triggers it:
// the item used on its owner, "ANY" thing used on it, the pointer item of the room (a tap), or a name by
// which other tasks start it.
struct Friend {
    Friend(Engine& engine, std::string name, ::Item* item);

    // --- building
    // `after` is "START", "START_INV", the name of a predecessor, or "": only when another task launches it.
    Task& AddTask(std::string name, std::string type, std::string action, Value value, std::string_view after,
                  std::source_location at = std::source_location::current());
    bool resolveTaskLinks();  // false: the load must stop

    // --- running
    Task* findTask(std::string_view name);
    void startTaskByName(std::string_view name);
    void stopStartedTasks();  // finishes what has started and not ended
    bool hasTaskOfType(std::string_view type, std::string_view action = {}) const;
    std::string describe() const;  // for the log and the reason of a halt

    Engine& engine;

    // --- what it is
    int Index = 0;  // in the list of all friends
    std::string Name;
    ::Item* Item;  // its owner
    std::vector<Task*> Tasks;
    Task* StartingTask = nullptr;
    Task* StartingInvTask = nullptr;  // instead of it if the target is carried
    Watching* EventTask = nullptr;    // its last watcher; for saved games only
    bool SkipIntro = false;           // runs when the intro is skipped
    bool NoFriendHandle = false;      // runs when a thing is used where nothing takes it

    // --- what a mouse is told instead of the name of its owner, if that is carried and a tap starts this.
    // The second texts come first.
    List<std::string> Messages{""}, Messages2{""};

    // --- what it runs with
    ::Item* TargetItem = nullptr;  // what is acted on
    ::Item* DragItem = nullptr;    // what is used on it
    Clip DragMovie;

    // --- run state
    int State = 0;          // 1: running
    bool FreeFlow = false;  // beside the main friend
    int StartFrame = 0;     // game frame of its last start
    int PassedFrames = 0;   // since then
    int conFinalizado = 2;  // passes in a row without an active task; it ends at 2
};

void savedFields(Friend& record, SavedFields& visit);
