#pragma once

#include <optional>
#include <source_location>
#include <string>
#include <string_view>
#include <tuple>
#include <vector>

#include "engine/list.h"
#include "stage/clip.h"
#include "tasks/topics.h"
#include "world/blocking.h"

class Engine;
class SavedFields;
struct Friend;
struct Item;
struct Scene;
struct Task;

// A task that must be done before another one starts.
struct Predecessor {
    std::string Name;
    std::source_location at;  // where the room script names it
    ::Task* Task = nullptr;   // found when the world is loaded; nothing if no task bears the name
};

// One case of a CONDITIONAL task: if the condition holds, the target is started.
struct BranchCase {
    std::string Condition;  // WORD@ARGUMENT, several joined by ";"; "ELSE" always holds
    std::string Target;     // a task of the same friend; one that doesn't exist means: nothing happens

    std::string ItemName, CharacterName;
    std::string MovieName;                 // clip of the conditions on hits
    std::string MatchMovie1, MatchMovie2;  // the two clips of MATCHXY
    double DeltaX = 20, DeltaY = 20;       // how far apart they may be
    bool UseLivePointer = false;           // where the pointer is now, not where it was pressed
};

// One line of the menu of a carried thing.
struct MenuOption {
    std::string Target;          // a task of the same friend, or "DRAG_ACTION": take the thing in hand
    List<std::string> Messages;  // one a language

    const std::string& Label(const Engine& engine) const;
};

// What one kind of task does. The table in task_kinds/handlers.cpp gives each type word its handler. Without
// a Start the task ends at once and the log says so.
struct Handler {
    // Does the work and calls Finish(); or sets it going, and whoever owns its end calls Finish() later. With
    // State = Task::Processed it gets Process on every frame from the next one on.
    void (*Start)(Task&) = nullptr;
    void (*Process)(Task&) = nullptr;
    // Within Finish(): puts away what belongs to the kind. The end delay, if any, begins now.
    void (*Ended)(Task&) = nullptr;
};

// One step of a friend: an animation, a walk, a line, a change of scene, a test ...
// Room scripts make it once and set what its kind needs; after that only its run state changes. What only one
// kind needs stands in topics.h.
struct Task : Blocking, TaskTopics {
    enum : int {
        Idle = 0,
        Running = 1,
        RefreshPending = 2,  // its thing has moved: the walk grid comes first
        Done = 3,
        Delayed = 4,     // finished, and waits out EndDelay
        Processed = 10,  // has work to do on every frame
        Arrived = 20,    // a long one has ended; the walk grid comes next
    };

    static constexpr int FramesPerDelayUnit = 15;

    // `after` is "START", "START_INV", the name of a predecessor, or "": only when another task launches it.
    Task(Engine& engine, std::string id, std::string type, std::string action, Value value, ::Friend* owner,
         std::string_view after, std::source_location at);

    // --- building
    void AddAfter(std::string name, std::source_location at = std::source_location::current());
    void AddAfterAny(std::string name, std::source_location at = std::source_location::current());
    BranchCase& AddCase(std::string condition, std::string target);
    MenuOption& AddOption(std::string label, std::string target);
    // The names of predecessors become tasks. False, and the game is halted, if one of them hands over by
    // itself (CONDITIONAL, MENUSCENE, MENU_INVENTORY) and so can't be waited for.
    bool ResolvePrevious();
    void ResolveAltPrevious();

    // --- running (task_run.cpp)
    void Start(bool hold = false);  // `hold`: a timer that may not fire now
    void Finish();
    // The clip has come to the end of a run that this task set going. If the task no longer waits for it,
    // perhaps because its friend has begun anew, the clip only stops.
    void ClipEnded(Clip clip);
    void CloseFloor();  // under what it has moved, where that stands now
    void Process();     // the work of one frame in state Processed
    void startTaskByName(std::string_view name);
    // Shows the task's expression on the face of a figure or speaking thing; `expression` goes before it.
    // Without an item: on the figure of the task, else on the one that is played (expression.cpp).
    void ApplyExpresion(std::string_view expression = {}, bool store = false, ::Item* item = nullptr);
    bool playsClip() const;  // from a label to its end
    // --- its sound (task_sound.cpp)
    void PlaySound(double from = 0, const Task* asking = nullptr);
    void PauseSound();
    void ResumeSound();
    void StopSound();          // and ends the wait for it
    void CheckSoundStalled();  // does so when the sound no longer moves on
    // --- a watcher is armed and disarmed (watchers.cpp)
    void EnableEvent();
    void DisableEvent();

    std::string describe() const;  // for the log and the reason of a halt

    Engine& engine;

    // --- what it is
    int Index = 0;     // in the list of all tasks
    std::string ID;    // others name it by this
    std::string Tipo;  // kind: "ITEM", "WALK", "SCENE" ...
    // What is done within the kind; of a PANEL, how many frames it stays (0: by its length).
    std::string Action;
    Value val;  // what it is done with: a name, flag, label, text or number; true or false for VISIBLE
    ::Friend* Friend = nullptr;
    std::source_location at;  // where the room script makes it

    // --- when it runs
    bool IsStartTask = false;                         // the first of its friend
    bool Launched = false;                            // only another task starts it
    std::vector<Predecessor> Prev;                    // starts when all of these are done,
    std::vector<Predecessor> AltPrev;                 // or one of these
    std::string ResetTaskOnStart, ResetTaskOnFinish;  // a task of the same friend that may run again then
    int EndDelay = 0;                                 // frames between its end and what follows

    // --- cases, options, texts
    std::vector<BranchCase> Conditions;
    List<MenuOption> Options;
    List<std::string> Messages;          // one a language
    const std::string& Message() const;  // in the language of the game, else the first

    // --- run state
    int State = Idle;
    int StartFrame = 0;  // game frame of its last start; -1: not started since its friend was
    int WaitFramesAtEnd = 0, curWaitFramesAtEnd = 0;
    bool pRefreshTerrain = false;         // it moves a thing or figure: at its end comes the walk grid,
    bool WaitTerrainUntilFinish = false;  // and not before
    bool CanStop = false;                 // a tap elsewhere ends this walk and its friend
    bool CanStopSet = false;              // the room script decides
    bool sortDepths = true;               // afterwards, look anew who stands in front

    // --- the pointer around it
    bool UnblockMouseAtStart = false, BlockMouseAtStart = false, KeepMouseAtStart = false;
    bool UnblockMouseAtEnd = false, BlockMouseAtEnd = false, KeepMouseAtEnd = false;

    // --- the thing or figure it works with
    std::string ItemName;  // an item, or "CURRENT_CHARACTER", "TARGET", "DRAGGED_ITEM"
    ::Item* Item = nullptr;
    std::string CharacterName;  // the item of the figure that does it
    ::Item* ItemCharacter = nullptr;
    std::string CharacterMovieName;  // its clip name
    bool BringCharacterHere = true, MoveRefreshTerrain = true;
    std::optional<bool> RefreshTerrain;  // of the floor under it; unset: if this kind of task changes it
    std::string Family;

    // --- facing and expression
    std::string Position;     // "LEFT", "RIGHT", "FRONT", "BACK" at the end of the task
    std::string Orientation;  // "POSITIVE" or "NEGATIVE": as drawn, or mirrored
    std::string Expresion;

    // --- clips by path
    std::string MovieName;        // the clip acted on; of a walk or scene change, where it leads
    std::string TargetMovieName;  // destination or model
    Clip CurrentMovie, mcTarget;

    // --- animations
    std::string FrameLabel;
    std::string SyncMode = "ASYNC";  // "SYNC": done when the clip reports its end
    Clip AniMovieTarget;             // the one that will report

    // --- from here to there, over several frames
    Clip MovingClip;
    int TweenFrames = 0;
    bool KeepX = false, KeepY = false;
    bool UseTargetGuide = true;  // to the mcTarget of the destination, if it has one
    double TargetX = 0, TargetY = 0, CurrentX = 0, CurrentY = 0;
    double DeltaX = 0, DeltaY = 0;  // of a balloon: how far aside it stands

    // --- names of other things
    Value SceneName;  // `val` at first
    std::string SoundName;
    std::optional<bool> StopAllSounds;
    std::string FriendToLunch;  // of the item ItemName
    std::string JumpItemName;   // another one; of a MOVE "TARGET": the arrow that the friend belongs to
    std::string TargetMovieCharacter;  // clip name of the figure that is walked up to, or looked at
    int DelayFrames = 0;
    bool ParallelFlow = false;
    bool MoveFirst = false;  // in the bar
    Value VarValue = "";
    std::string FunctionPath;
    std::string FrontMovieName, BackMovieName;
    std::string DraggableItems;  // of MOUSE_STATE, besides the fields of Blocking

private:
    void ApplyEndMouseBlock();
    void rearm(std::string_view name);
};

void savedFields(Task& task, SavedFields& visit);

// Who reads the fields that several kinds share, or some of their actions. What is not in this table counts
// for all: when a task runs, which way its figure looks afterwards, and what is only run state.
template <class Field>
struct SharedField {
    std::string_view name;
    Field Task::*field;
    std::string_view readBy;
};
inline constexpr std::tuple sharedFields{
    SharedField{"ItemName", &Task::ItemName,
                "ITEM INVENTORY MOVE/ITEM WALK/ITEM POSITION CHARACTER FREEZE WATCH ALIGN EXPRESION PANEL "
                "SCENE DELAY FREE_FLOW VAR "
                "CHECK_EVENT DESTROY_EVENTS DISABLE_EVENTS ENABLE_EVENTS INV_DRAG/ITEM ITEM_RESTRICTION"},
    SharedField{"CharacterMovieName", &Task::CharacterMovieName,
                "WALK MOVE CHARACTER WATCH EXPRESION PROXIMITY MOUSE_STATE"},
    SharedField{"MovieName", &Task::MovieName,
                "MOVIE MASK MOVE/MOVIE WALK/MOVIE WALK/CHARACTER WATCH ALIGN CHARACTER_POSITION SCENE ZOOM "
                "PANEL SCREEN"},
    SharedField{"TargetMovieName", &Task::TargetMovieName, "MOVE ITEM ALIGN"},
    SharedField{"JumpItemName", &Task::JumpItemName, "MOVE ALIGN JUMP_FRIEND"},
    SharedField{"TargetMovieCharacter", &Task::TargetMovieCharacter, "WALK WATCH"},
    SharedField{"FrameLabel", &Task::FrameLabel, "ITEM MOVIE SCENE SCREEN INVENTORY"},
    SharedField{"SyncMode", &Task::SyncMode, "ITEM MOVIE"},
    SharedField{"TweenFrames", &Task::TweenFrames, "ITEM MOVIE MOVE"},
    SharedField{"DeltaX", &Task::DeltaX, "PANEL MOVE ITEM ZOOM"},
    SharedField{"DeltaY", &Task::DeltaY, "PANEL MOVE ITEM ZOOM"},
    SharedField{"SoundName", &Task::SoundName, "SOUND SCENE/CHANGE_MUSIC"},
    SharedField{"StopAllSounds", &Task::StopAllSounds, "SOUND FINISH_GAME"},
    SharedField{"FriendToLunch", &Task::FriendToLunch, "DELAY FREE_FLOW CHECK_EVENT ITEM_RESTRICTION"},
    SharedField{"ParallelFlow", &Task::ParallelFlow, "DELAY CHECK_EVENT"},
    SharedField{"MoveFirst", &Task::MoveFirst, "INVENTORY ITEM"},
    SharedField{"Family", &Task::Family, "SCENE VAR CHECK_EVENT"},
    SharedField{"VarValue", &Task::VarValue, "VAR"},
    SharedField{"FunctionPath", &Task::FunctionPath, "FUNCTION"},
    SharedField{"FrontMovieName", &Task::FrontMovieName, "FUNCTION"},
    SharedField{"BackMovieName", &Task::BackMovieName, "FUNCTION"},
    SharedField{"DraggableItems", &Task::DraggableItems, "MOUSE_STATE"},
};
