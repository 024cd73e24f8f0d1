#pragma once

#include <memory>
#include <optional>
#include <source_location>
#include <string>
#include <string_view>
#include <vector>

#include "engine/list.h"
#include "stage/clip.h"

class Engine;
class SavedFields;
struct Friend;
struct Item;
struct Task;

// A task that must be done before another one starts.
struct Predecessor {
    std::string Name;
    std::source_location at;  // where the room script names it
    ::Task* Task = nullptr;   // found when the world is loaded; null if no task has that name
};

// What a room script specifies when it creates a task.
struct TaskHead {
    std::string ID;    // other tasks refer to it by this name
    std::string Tipo;  // kind: "ITEM", "WALK", "SCENE" ...
    // The action within the kind; for a PANEL, how many frames it stays (0: long enough to be read).
    std::string Action;
    Value val;  // the argument: a name, flag, label, text or number; true or false for VISIBLE
    ::Friend* Friend = nullptr;
    std::source_location at;  // where the room script creates it
};

// One step of a friend: an animation, a walk, a line, a change of scene, a test ...
// Room scripts create it once and set the fields that its kind needs. While it runs, some of them are
// replaced by what they refer to, such as the character; these are saved with its run state (task_saved.cpp).
// Task has the fields that all kinds share; kinds.h adds the fields of particular kinds.
struct Task : TaskHead {
    using AnyKind = Task;  // clips and saved games refer to every kind as this

    enum : int {
        Idle = 0,
        Running = 1,
        RefreshPending = 2,  // its item has moved: the walk grid is updated first
        Done = 3,
        Delayed = 4,     // finished, and waits out EndDelay
        Processed = 10,  // has work to do on every frame
        Arrived = 20,    // a long task has ended; the walk grid is updated next
    };

    explicit Task(TaskHead head);
    virtual ~Task() = default;

    // The task as that kind, or null if it is another.
    template <class Kind>
    Kind* as() {
        return dynamic_cast<Kind*>(this);
    }
    template <class Kind>
    const Kind* as() const {
        return dynamic_cast<const Kind*>(this);
    }

    // --- building
    void AddAfter(std::string name, std::source_location at = std::source_location::current());
    void AddAfterAny(std::string name, std::source_location at = std::source_location::current());
    // Finds the tasks named as predecessors. Halts the game and returns false if one of them chooses its own
    // successor (CONDITIONAL, MENUSCENE, MENU_INVENTORY): no task can wait for it.
    bool ResolvePrevious();
    void ResolveAltPrevious();

    // --- running (task_run.cpp)
    void Start();
    void Finish();
    // Called when a clip that this task started has played to its end. If the task no longer waits for it,
    // perhaps because its friend has restarted, the clip only stops.
    void ClipEnded(Clip clip);
    void CloseFloor();  // blocks the floor under the item that it moved
    void Process();     // the work of one frame in state Processed
    void startTaskByName(std::string_view name);
    // Shows the task's expression, or `expression` if given, on the face of a character or speaking item.
    // Without `item`: on the task's character, else on the player's (acting.cpp).
    void ApplyExpresion(std::string_view expression = {}, bool store = false, ::Item* item = nullptr);
    bool playsClip() const;  // from a label to the clip's end

    std::string describe() const;  // for the log and the reason of a halt

    Engine& engine;

    int Index = 0;  // in the list of all tasks

    // --- when it runs
    bool IsStartTask = false;                         // the first of its friend
    bool Launched = false;                            // only another task starts it
    std::vector<Predecessor> Prev;                    // starts when all of these are done,
    std::vector<Predecessor> AltPrev;                 // or one of these
    std::string ResetTaskOnStart, ResetTaskOnFinish;  // a task of the same friend that may run again then
    int EndDelay = 0;                                 // frames between its end and what follows

    List<std::string> Messages;          // one per language
    const std::string& Message() const;  // in the language of the game, else the first

    // --- run state
    int State = Idle;
    int StartFrame = 0;  // game frame of its last start; -1: not started since its friend was
    int WaitFramesAtEnd = 0, curWaitFramesAtEnd = 0;
    bool pRefreshTerrain = false;         // it moves an item or character: update the walk grid,
    bool WaitTerrainUntilFinish = false;  // but only after the task has ended
    bool sortDepths = true;               // afterwards, sort the drawing order again

    // --- blocking the pointer at its start and end
    bool UnblockMouseAtStart = false, BlockMouseAtStart = false, KeepMouseAtStart = false;
    bool UnblockMouseAtEnd = false, BlockMouseAtEnd = false, KeepMouseAtEnd = false;

    // --- the item or character it works with
    std::string ItemName;  // an item, or "CURRENT_CHARACTER", "TARGET", "DRAGGED_ITEM"
    ::Item* Item = nullptr;
    std::string CharacterName;  // the item of the character that acts
    ::Item* ItemCharacter = nullptr;
    std::string CharacterMovieName;      // its clip name
    std::optional<bool> RefreshTerrain;  // update the floor under it; unset: depends on the kind

    // --- facing and expression
    std::string Position;     // "LEFT", "RIGHT", "FRONT", "BACK" at the end of the task
    std::string Orientation;  // "POSITIVE" or "NEGATIVE": as drawn, or mirrored
    std::string Expresion;

    // --- the clip that it works with
    std::string MovieName;  // its path; for a walk or scene change, the destination
    std::string FrameLabel;
    std::string SyncMode = "ASYNC";  // "SYNC": done when the clip reports its end
    Clip AniMovieTarget;             // the clip that will report

private:
    void ApplyEndMouseBlock();
    void rearm(std::string_view name);
};

void savedFields(Task& task, SavedFields& visit);

// What one kind of task does. The table in task_kinds/handlers.cpp gives each type word its handler. Without
// a Start the task ends at once and the log says so.
struct Handler {
    std::unique_ptr<Task> (*Make)(TaskHead);
    // Does the work and calls Finish(), or starts something that calls Finish() when it is over. If it sets
    // State = Task::Processed, Process runs on every frame from the next one on.
    void (*Start)(Task&) = nullptr;
    void (*Process)(Task&) = nullptr;
    // Called by Finish() to clean up after the kind. The end delay, if any, begins now. A friend can end
    // while Process is still at work. Process isn't called again then, so this must complete the change:
    // nothing may stay half faded or half turned.
    void (*Ended)(Task&) = nullptr;
    // The possible values of Action, separated by spaces; "#" is any number. ONE|OTHER=ADD|DROP: for these
    // two, the task's value must be one of those words. Empty if the kind ignores Action.
    std::string_view Actions = {};
};
