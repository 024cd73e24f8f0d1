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

// The tasks that run when something is done to an item. Named after the trigger: the item used on its owner,
// "ANY" item, the pointer item of the room (a tap), or a name by which other tasks start it.
struct Friend {
    Friend(Engine& engine, std::string name, ::Item* item);

    // --- building
    // `after` is "START", "START_INV", the name of a predecessor, or "" if only another task launches it.
    Task& AddTask(std::string name, std::string type, std::string action, Value value, std::string_view after,
                  std::source_location at = std::source_location::current());
    bool resolveTaskLinks();  // false: loading must stop

    // --- running
    Task* findTask(std::string_view name);
    void startTaskByName(std::string_view name);
    void stopStartedTasks();  // finishes tasks that have started but not ended
    bool hasTaskOfType(std::string_view type, std::string_view action = {}) const;
    std::string describe() const;  // for the log and the reason of a halt

    Engine& engine;

    // --- what it is
    int Index = 0;  // in the list of all friends
    std::string Name;
    ::Item* Item;  // its owner
    std::vector<Task*> Tasks;
    Task* StartingTask = nullptr;
    Task* StartingInvTask = nullptr;  // instead of it if the target is in the inventory
    Watching* EventTask = nullptr;    // its last watcher; for saved games only
    bool SkipIntro = false;           // runs when the intro is skipped
    bool NoFriendHandle = false;      // runs when an item is used where nothing accepts it

    // --- captions instead of the owner's name, if the owner is in the inventory and a tap starts this.
    // Messages2 takes precedence.
    List<std::string> Messages{""}, Messages2{""};

    // --- what it runs with
    ::Item* TargetItem = nullptr;  // what is acted on
    ::Item* DragItem = nullptr;    // what is used on it
    Clip DragMovie;

    // --- run state
    int State = 0;          // 1: running
    bool FreeFlow = false;  // runs alongside the main friend
    int StartFrame = 0;     // game frame of its last start
    int PassedFrames = 0;   // since then
    int conFinalizado = 2;  // passes in a row without an active task; the friend ends at 2
};

void savedFields(Friend& record, SavedFields& visit);
