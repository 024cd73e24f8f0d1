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
    ::Task* Task = nullptr;   // found when the world is loaded; nothing if no task bears the name
};

// What a room script says when it makes a task.
struct TaskHead {
    std::string ID;    // others name it by this
    std::string Tipo;  // kind: "ITEM", "WALK", "SCENE" ...
    // What is done within the kind; of a PANEL, how many frames it stays (0: by its length).
    std::string Action;
    Value val;  // what it is done with: a name, flag, label, text or number; true or false for VISIBLE
    ::Friend* Friend = nullptr;
    std::source_location at;  // where the room script makes it
};

// One step of a friend: an animation, a walk, a line, a change of scene, a test ...
// Room scripts make it once and set what its kind needs. While it runs, some of that gives way to what it
// then means, such as who does it; what can change so is saved with its run state (task_saved.cpp). This is
// what every task has. Many kinds need more: they stand in kinds.h.
struct Task : TaskHead {
    using AnyKind = Task;  // clips and saved games keep all of them as this

    enum : int {
        Idle = 0,
        Running = 1,
        RefreshPending = 2,  // its thing has moved: the walk grid comes first
        Done = 3,
        Delayed = 4,     // finished, and waits out EndDelay
        Processed = 10,  // has work to do on every frame
        Arrived = 20,    // a long one has ended; the walk grid comes next
    };

    explicit Task(TaskHead head);
    virtual ~Task() = default;

    // It as one of that kind, or nothing.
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
    // The names of predecessors become tasks. False, and the game is halted, if one of them hands over by
    // itself (CONDITIONAL, MENUSCENE, MENU_INVENTORY) and so can't be waited for.
    bool ResolvePrevious();
    void ResolveAltPrevious();

    // --- running (task_run.cpp)
    void Start();
    void Finish();
    // The clip has come to the end of a run that this task set going. If the task no longer waits for it,
    // perhaps because its friend has begun anew, the clip only stops.
    void ClipEnded(Clip clip);
    void CloseFloor();  // under what it has moved, where that stands now
    void Process();     // the work of one frame in state Processed
    void startTaskByName(std::string_view name);
    // Shows the task's expression on the face of a figure or speaking thing; `expression` goes before it.
    // Without an item: on the figure of the task, else on the one that is played (acting.cpp).
    void ApplyExpresion(std::string_view expression = {}, bool store = false, ::Item* item = nullptr);
    bool playsClip() const;  // from a label to its end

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

    List<std::string> Messages;          // one a language
    const std::string& Message() const;  // in the language of the game, else the first

    // --- run state
    int State = Idle;
    int StartFrame = 0;  // game frame of its last start; -1: not started since its friend was
    int WaitFramesAtEnd = 0, curWaitFramesAtEnd = 0;
    bool pRefreshTerrain = false;         // it moves a thing or figure: at its end comes the walk grid,
    bool WaitTerrainUntilFinish = false;  // and not before
    bool sortDepths = true;               // afterwards, look anew who stands in front

    // --- the pointer around it
    bool UnblockMouseAtStart = false, BlockMouseAtStart = false, KeepMouseAtStart = false;
    bool UnblockMouseAtEnd = false, BlockMouseAtEnd = false, KeepMouseAtEnd = false;

    // --- the thing or figure it works with
    std::string ItemName;  // an item, or "CURRENT_CHARACTER", "TARGET", "DRAGGED_ITEM"
    ::Item* Item = nullptr;
    std::string CharacterName;  // the item of the figure that does it
    ::Item* ItemCharacter = nullptr;
    std::string CharacterMovieName;      // its clip name
    std::optional<bool> RefreshTerrain;  // of the floor under it; unset: if this kind of task changes it

    // --- facing and expression
    std::string Position;     // "LEFT", "RIGHT", "FRONT", "BACK" at the end of the task
    std::string Orientation;  // "POSITIVE" or "NEGATIVE": as drawn, or mirrored
    std::string Expresion;

    // --- the clip that it works with
    std::string MovieName;  // its path; of a walk or scene change, where it leads
    std::string FrameLabel;
    std::string SyncMode = "ASYNC";  // "SYNC": done when the clip reports its end
    Clip AniMovieTarget;             // the one that will report

private:
    void ApplyEndMouseBlock();
    void rearm(std::string_view name);
};

void savedFields(Task& task, SavedFields& visit);

// What one kind of task does. The table in task_kinds/handlers.cpp gives each type word its handler. Without
// a Start the task ends at once and the log says so.
struct Handler {
    std::unique_ptr<Task> (*Make)(TaskHead);
    // Does the work and calls Finish(); or sets it going, and whoever owns its end calls Finish() later. With
    // State = Task::Processed it gets Process on every frame from the next one on.
    void (*Start)(Task&) = nullptr;
    void (*Process)(Task&) = nullptr;
    // Within Finish(): puts away what belongs to the kind. The end delay, if any, begins now.
    // A friend can end while Process is still at work. Nobody goes on with that, so what it changes must be
    // brought to where it was going: nothing stays half faded or half turned.
    void (*Ended)(Task&) = nullptr;
    // What Action can be, with blanks between; "#" is any number. ONE|OTHER=ADD|DROP: the value of these two
    // must be one of those words. Nothing if the kind reads no action.
    std::string_view Actions = {};
};
