#pragma once

#include <functional>
#include <optional>
#include <source_location>
#include <string>
#include <string_view>
#include <vector>

#include "engine/list.h"
#include "stage/clip.h"
#include "stage/sound.h"
#include "tasks/gestures.h"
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
    void AddText(std::string text) { Messages.add(std::move(text)); }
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
// Room scripts make it once and set what its kind needs; after that only its run state changes.
struct Task : Blocking, Gestures {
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
    void AddText(std::string text);  // in the next language
    // The names of predecessors become tasks. False, and the game is halted, if one of them hands over by
    // itself (CONDITIONAL, MENUSCENE, MENU_INVENTORY) and so can't be waited for.
    bool ResolvePrevious();
    void ResolveAltPrevious();

    // --- running
    void Start(bool hold = false);  // `hold`: a timer that may not fire now
    void Finish();
    // The clip has come to the end of a run that this task set going. If the task no longer waits for it,
    // perhaps because its friend has begun anew, the clip only stops.
    void ClipEnded(Clip clip);
    void CloseFloor();  // under what it has moved, where that stands now
    void Process();     // the work of one frame in state Processed
    void startTaskByName(std::string_view name);
    // Shows the task's expression on the face of a figure or speaking thing; `expression` goes before it.
    // Without an item: on the figure of the task, else on the one that is played.
    void ApplyExpresion(std::string_view expression = {}, bool store = false, ::Item* item = nullptr);
    bool playsClip() const;  // from a label to its end
    void PlaySound(double from = 0, const Task* asking = nullptr);
    void PauseSound();
    void ResumeSound();
    void StopSound();          // and ends the wait for it
    void CheckSoundStalled();  // does so when the sound no longer moves on
    void EnableEvent();        // arms and disarms a watcher
    void DisableEvent();
    // How it reads in the log and in the reason of a halt.
    std::string describe() const;

    Engine& engine;

    // --- what it is
    int Index = 0;     // in the list of all tasks
    std::string ID;    // others name it by this
    std::string Tipo;  // kind: "ITEM", "WALK", "SCENE" ...
    std::string
        Action;  // what is done within the kind; of a PANEL, how many frames it stays (0: by its length)
    Value val;   // what it is done with: a name, flag, label, text or number; true or false for VISIBLE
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
    std::string CharacterMovieName;    // its clip name
    std::string TargetMovieCharacter;  // a figure to stop beside
    Clip TargetCharMovie;
    bool MoveRefreshTerrain = true;
    std::string Owner;  // whose thing it is, once carried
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
    std::string GraphFrameMode = "STOP";
    bool SyncShadow = false;

    // --- fading, turning, resizing
    std::string AlphaMode = "DIRECT";  // "TWEEN": over TweenFrames
    double AlphaFrom = 0, AlphaTo = 100;
    int TweenFrames = 0;
    double DeltaAlpha = 0;
    double RotateBy = 0, DeltaRotate = 0, InitialRotation = 0, CurRotation = 0, FinalRotation = 0;
    double ResizeXPercent = 0, ResizeYPercent = 0;  // 0: not given

    // --- moving
    std::string MoveMode = "DIRECT";  // "TWEEN"
    bool MoveToMouse = false;
    double OffsetX = 0, OffsetY = 0;
    bool KeepX = false, KeepY = false;
    bool UseTargetGuide = true;  // to the mcTarget of the destination, if it has one
    Clip MovingClip, TargetMovie;
    double DistanceX = 0, DistanceY = 0, TargetX = 0, TargetY = 0, DeltaX = 0, DeltaY = 0, CurrentX = 0,
           CurrentY = 0;
    bool ProcessProximity = false;  // scaled by distance on the way

    // --- zoom
    ::Scene* Scene = nullptr;
    int ZoomFrames = 0, CurZoomFrame = 0;
    bool ZoomFromCentre = false;
    double DeltaXScale = 0, DeltaYScale = 0, TargetXScale = 0, TargetYScale = 0;

    // --- walking
    std::string PathMode = "NORMAL";  // "SLOW", "FAST"
    std::string WalkDirection;        // force this walk animation
    bool BringCharacterHere = true;
    std::optional<bool> ReleaseNearBases, FreeTargetPointIfBlocked;  // unset: as the scene says
    bool ProbeSides = true, ProbeFar = true, ProbeVertical = false;
    std::function<bool(double x, double y)> WalkPointFilter;
    bool FaceEachOther = true, TurnTargetCharacter = true;
    std::optional<bool> JumpToTarget;  // is there at once; unset: only on the way to an arrow that leads out
    bool CancelIfNotWalkable = true;
    bool TurnToTarget = true;

    // --- sound and music
    std::string SoundName;
    int Loops = 1;
    std::optional<bool> StopAllSounds;
    bool IgnoreGlobalVolume = false;
    ChannelRef PlayingChannel;
    bool PlayingSound = false;
    std::string PlayingSoundID;
    double PlayingSoundPosition = 0, LastSoundPosition = -1;
    int StallFrames = 0;
    int SoundFailDelay = 0;
    bool PlayMusicNow = true, RememberMusic = true, RememberAmbience = false;

    // --- change of scene
    Value SceneName;           // `val` at first
    std::string SceneNameVar;  // as the script gave it, if it names a variable
    bool MigrateCurChar = true, ShowCurrentCharacter = true, KeepCharacterAlpha = true;
    bool StartSceneMusic = true;

    // --- friends started by it
    std::string FriendToLunch;  // of the item ItemName
    int DelayFrames = 0;
    bool ParallelFlow = false, AbortMainOnly = false;
    std::string JumpItemName;

    // --- balloons
    bool PanelAsInventoryText = false;
    std::string PanelSpeaker;
    bool EndFriendOnSkip = false, PanelClickClose = true, PanelNoClose = false;
    std::string PanelSide = "NONE", PanelArrow = "none";
    bool UsePanelAnchor = true, PanelGuideMode = false;
    std::optional<bool> AdjustPanelPosition;
    bool AdjustPanelWidth = true;
    std::string PopUpPosition;                      // such as "MID;LEFT"
    double PopUpFontSize = 0, PopUpExtraWidth = 0;  // 0: as always
    bool Rounded = true, Shadow = false, CenterOnScreen = false;

    // --- conversations
    bool HideDialogHelp = false, ShowBalloons = true;
    std::string MainBalloonClip;

    // --- screens and menus
    bool HideSceneOnScreen = true, HideInventoryOnScreen = true, ShowScreenBackground = true;
    bool HideScreenOnFinish = true;
    int ScreenTimeout = 0, CurScreenDelay = 0;  // frames; 0: it stays
    Value KeypadPreset;
    std::string VerbUse, VerbTalk, VerbLook;
    Clip mcMenuInv, mcMenuScene;

    // --- typewriter text
    int XFilesHoldFrames = 40, TextoXFilesCurDelay = 0;
    int curCharXFiles = 0, CharXFileDelay = 0, CharXFileCurDelay = 0;
    bool XFilesFadeOut = false;

    // --- inventory
    int InvMultipleCount = 1;
    bool ForceAddSound = false;
    bool DropWholeStack = false, MoveFirst = false, RefreshInventoryLayout = true;

    // --- variables, functions, the end
    Value VarValue = "";
    std::string FunctionPath;
    std::string FrontMovieName, BackMovieName;
    std::string EndSceneName = "Scene 2";
    std::optional<bool> PlayEndMusic;

    // --- watchers (CHECK_EVENT): polled while armed
    bool AutoStart = false;
    std::string EventFlag, DisableEventFlag;  // arm and disarm it; never stored as flags
    bool HasEnableAction = false;             // armed with the next frame
    bool Waiting = false;                     // armed
    bool HoldEvent = false;                   // a countdown that may go on now, but not end
    static constexpr int Fired = 5;
    int CheckCode = 0;  // Fired: it ends the work of the frame
    std::string FiredFlag, FiredFlags, RequiredFlag, ForbiddenFlag;
    ::Scene* EventScene = nullptr;
    bool EventSceneOnly = true, OnlyWhenIdle = false;
    std::string SuspendFlowNames, SuspendItemNames, AllowedFlowNames;
    std::vector<std::string> SuspendFlows, SuspendItems, AllowedFlows;  // the same, split
    std::string HitMovieName, HitMovie1, HitMovie2;
    bool HitPointTest = false;
    std::string XValueMovie;
    double XValue = 0;
    std::string FrameMovie;
    int FrameFrom = 0, FrameTo = 0;
    bool FrameRangeOutside = false;
    std::string OrientationMovie, OrientationSign;
    std::function<void()> EventCallback;

    // --- countdown of a watcher
    int TimerSeconds = 0;
    std::string TimerPauseFlag;
    std::string TimerState = "S";  // "S" stopped, "E" counting, "P" paused
    int TimerCounter = 0, TimerFrameCounter = 0;
    Clip mcTimer;

    // --- MOUSE_STATE, besides the fields of Blocking
    std::string DraggableItems;

private:
    void ApplyEndMouseBlock();
    void rearm(std::string_view name);
};

void savedFields(Task& task, SavedFields& visit);
