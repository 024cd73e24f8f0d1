#pragma once

#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "stage/clip.h"
#include "stage/sound.h"
#include "tasks/acting.h"
#include "tasks/countdown.h"
#include "tasks/task.h"
#include "world/blocking.h"

struct Scene;

// Fields that only some kinds of tasks have; room scripts use the same names. Fields that change while a task
// runs must also be listed in task_saved.cpp.
// Some fields, kinds and conditions are not used by any room of this game yet. They are part of the engine
// all the same; tests/game/rare_tasks_test.cpp tests most of these kinds.

// --- flow

// One case: if the condition holds, the target is started.
struct BranchCase {
    std::string Condition;  // WORD@ARGUMENT, several joined by ";"; "ELSE" always holds
    std::string Target;     // a task of the same friend; if it doesn't exist, nothing happens

    std::string ItemName, CharacterName;
    std::string MovieName;                 // the clip tested by hit conditions
    std::string MatchMovie1, MatchMovie2;  // the two clips of MATCHXY
    double DeltaX = 20, DeltaY = 20;       // how far apart they may be
    bool UseLivePointer = false;           // where the pointer is now, not where it was pressed
};

struct Branching : Task {  // CONDITIONAL
    using Task::Task;
    std::vector<BranchCase> Conditions;
};

// Starts another friend, of the item ItemName.
struct Launching : Task {  // DELAY, FREE_FLOW, ITEM_RESTRICTION
    using Task::Task;
    std::string FriendToLunch;
    bool ParallelFlow = false;  // beside the main friend
};

struct Jumping : Task {  // JUMP_FRIEND
    using Task::Task;
    std::string JumpItemName, JumpFriendName, JumpStartTask;  // "": from its beginning
};

struct AwaitingFlag : Task {  // WAIT_FOR_ACTION
    using Task::Task;
    int WaitLimitFrames = 0, CurWaitForActionFrames = 0;  // 0: no limit
};

struct Calculating : Task {  // VAR
    using Task::Task;
    Value VarValue = "";
    std::string Family;
};

struct CallingFunction : Task {  // FUNCTION
    using Task::Task;
    std::string FunctionPath;
    std::string FrontMovieName, BackMovieName;
};

struct EndingGame : Task {  // FINISH_GAME
    using Task::Task;
    std::string EndSceneName = "Scene 2";
    std::optional<bool> PlayEndMusic, StopAllSounds;
};

// --- events

// Polled while armed (watchers.cpp).
struct Watching : Launching, Countdown {  // CHECK_EVENT, CHECKTASK_ENABLE
    using Launching::Launching;
    void EnableEvent();
    void DisableEvent();

    bool AutoStart = false;
    std::string EventFlag, DisableEventFlag;  // arm and disarm it; never stored as flags
    bool HasEnableAction = false;             // will be armed on the next frame
    bool Waiting = false;                     // armed
    bool HoldEvent = false;                   // the countdown may go on now, but not fire
    static constexpr int Fired = 5;
    int CheckCode = 0;  // Fired: the scheduler skips the rest of the frame
    std::string FiredFlag, FiredFlags, RequiredFlag, ForbiddenFlag, TimerPauseFlag;
    bool EventSceneOnly = true, OnlyWhenIdle = false, AbortMainOnly = false;
    std::string SuspendFlowNames, SuspendItemNames, AllowedFlowNames;  // joined by ";"
    std::string Family;
    std::string HitMovieName, HitMovie1, HitMovie2;
    bool HitPointTest = false;
    std::string XValueMovie;
    double XValue = 0;
    std::string FrameMovie;
    int FrameFrom = 0, FrameTo = 0;
    bool FrameRangeOutside = false;
    std::string OrientationMovie, OrientationSign;
    void (*EventCallback)() = nullptr;
};

// --- characters and rooms

// For tasks that are aimed at a character.
struct Approaching {
    std::string TargetMovieCharacter;  // its clip name
};

struct Walking : Task, Approaching {  // WALK
    using Task::Task;
    std::string PathMode = "NORMAL";   // "SLOW", "FAST"
    std::string WalkDirection;         // force this walk animation
    std::optional<bool> JumpToTarget;  // arrives at once; unset: only if the walk leads to an exit
    std::optional<bool> ReleaseNearBases, FreeTargetPointIfBlocked;  // unset: as the scene says
    std::optional<bool> CanStop;                                     // a tap elsewhere ends it and its friend
    bool CancelIfNotWalkable = true, BringCharacterHere = true;
    bool KeepX = false, KeepY = false;
    bool UseTargetGuide = true;  // to the mcTarget of the destination, if it has one
    bool (*WalkPointFilter)(double x, double y) = nullptr;

    // --- walking up to a character
    Clip TargetCharMovie;
    bool ProbeSides = true, ProbeFar = true, ProbeVertical = false;
    bool FaceEachOther = true, TurnTargetCharacter = true;
};

// Turns to face an item or character.
struct Turning : Task, Approaching {  // WATCH
    using Task::Task;
    std::string PoseLabel = "Stand";
};

struct TakingSide : Task {  // POSITION
    using Task::Task;
    std::string PositionType;  // "LATERAL_OPPOSITE": the opposite of the item's side
};

struct Aligning : Task {  // ALIGN
    using Task::Task;
    std::string TargetMovieName, JumpItemName;
    std::optional<bool> ProcessProximity;  // scaled by distance; unset: only characters
};

// Tasks that work in a room, or on one.
struct NamingScene : Task {
    using Task::Task;
    Value SceneName = val;
};

struct DirectingFigure : NamingScene {  // CHARACTER
    using NamingScene::NamingScene;
    bool MoveRefreshTerrain = true;
    bool AllCharacterItems = true;  // in every room where it is drawn; off: only where it is now
};

struct Sorting : NamingScene {  // SORT_RULE
    using NamingScene::NamingScene;
    std::string SortRuleName;
};

struct ChangingScene : NamingScene {  // SCENE
    using NamingScene::NamingScene;
    std::string SceneNameVar;  // SceneName as the script gave it, if it names a variable
    std::string Family;
    bool MigrateCurChar = true, ShowCurrentCharacter = true, KeepCharacterAlpha = true;
    bool StartSceneMusic = true;
    bool Transition = false;      // the rooms crossfade: both show for a while,
    bool TransitionFade = false;  // or the screen goes dark in between
    // Frames until the new room shows, or it is dark: "SUPER_FAST" 4, "FAST" 7, "NORMAL" 10, "SLOW" 20,
    // "SUPER_SLOW" 50, "ULTRA_SLOW" 100.
    std::string TransitionSpeed = "NORMAL";
    bool HidePublisherFrames = false;  // once the screen is dark

    std::string SoundName;  // the room's music from now on
    bool PlayMusicNow = true, RememberMusic = true, RememberAmbience = false;
};

// What the player may do.
struct AllowingInput : Task, Blocking {  // MOUSE_STATE
    using Task::Task;
    std::string DraggableItems;
};

// --- clips and items

// A gradual change of position or size, over several frames.
struct Sliding {
    Clip MovingClip;
    double TargetX = 0, TargetY = 0, CurrentX = 0, CurrentY = 0;
    double DeltaX = 0, DeltaY = 0;
};

struct Moving : Task, Sliding {  // MOVE
    using Task::Task;
    std::string TargetMovieName;
    std::string JumpItemName;         // "TARGET": to the arrow that the friend belongs to
    std::string MoveMode = "DIRECT";  // "TWEEN": over TweenFrames
    int TweenFrames = 0;
    bool MoveToMouse = false;
    bool KeepX = false, KeepY = false;
    bool UseTargetGuide = true;  // to the mcTarget of the destination, if it has one
    double OffsetX = 0, OffsetY = 0;
    double DistanceX = 0, DistanceY = 0;
    Clip TargetMovie;                      // for saved games only
    std::optional<bool> ProcessProximity;  // scaled by distance on the way; unset: only characters
};

struct Zooming : NamingScene, Sliding {  // ZOOM
    using NamingScene::NamingScene;
    ::Scene* Scene = nullptr;
    int ZoomFrames = 0, CurZoomFrame = 0;
    bool ZoomFromCentre = false;
    double DeltaXScale = 0, DeltaYScale = 0, TargetXScale = 0, TargetYScale = 0;
};

struct Fading : Task {
    using Task::Task;
    Clip CurrentMovie;
    int TweenFrames = 0;
    std::string AlphaMode = "DIRECT";  // "TWEEN": over TweenFrames
    double AlphaFrom = 0, AlphaTo = 100;
    double DeltaAlpha = 0;
};

struct ChangingClip : Fading {  // MOVIE
    using Fading::Fading;
    double RotateBy = 0, DeltaRotate = 0, CurRotation = 0, FinalRotation = 0;
};

struct ChangingItem : Fading, Sliding {  // ITEM
    using Fading::Fading;
    Clip mcTarget;  // the clip that has the item's poses
    std::string GraphFrameMode = "STOP";
    bool SyncShadow = false;
    std::string TargetMovieName;                    // take the size of this clip,
    double ResizeXPercent = 0, ResizeYPercent = 0;  // or these percentages of the original size
    bool BringCharacterHere = true;
    bool MoveFirst = false, RefreshInventoryLayout = true;  // in the inventory bar
};

// --- inventory

struct Carrying : Task {  // INVENTORY
    using Task::Task;
    Value InvMultipleCount = 1;  // how many; a number, or a variable that holds one
    bool ForceAddSound = false;
    bool PlayAddSound = true;  // in the publisher's edition, for items gained by a plain tap
    bool DropWholeStack = false;
    std::optional<bool> MoveFirst;  // in the bar; unset: yes, unless it joins others of its kind
    std::string Owner;              // the item's new owner
};

// --- texts and windows

struct ShowingBalloon : Task {
    using Task::Task;
    std::string PanelTemplate;  // the phrase group that gives the text
    bool PanelAsInventoryText = false;
    std::string PanelSpeaker;
    bool EndFriendOnSkip = false, PanelClickClose = true, PanelNoClose = false;
    std::string PanelSide = "NONE", PanelArrow = "none";
    bool UsePanelAnchor = true, PanelGuideMode = false;
    std::optional<bool> AdjustPanelPosition;
    bool AdjustPanelWidth = true;
    std::string PopUpPosition;                      // such as "MID;LEFT"
    double PopUpFontSize = 0, PopUpExtraWidth = 0;  // 0: the default
    double DeltaX = 0, DeltaY = 0;                  // offset of the balloon
    bool Rounded = true, Shadow = false;
    std::optional<bool> CenterOnScreen;  // unset: depends on the edition
};

struct Speaking : ShowingBalloon, Acting {  // PANEL
    using ShowingBalloon::ShowingBalloon;
};

struct Conversing : ShowingBalloon {  // DIALOG
    using ShowingBalloon::ShowingBalloon;
    bool HideDialogHelp = false, ShowBalloons = true;
    bool UseVoices = false;  // characters with a voice speak aloud
    std::string MainBalloonClip;
};

struct CoveringScreen : Task {  // SCREEN
    using Task::Task;
    bool HideSceneOnScreen = true, HideInventoryOnScreen = true, ShowScreenBackground = true;
    bool HideScreenOnFinish = true;
    int ScreenTimeout = 0, CurScreenDelay = 0;  // in frames; 0: no timeout
    std::vector<BranchCase> Frames;             // the first one that holds replaces FrameLabel by its target
    Value KeypadPreset;
};

struct OfferingVerbs : Task {  // MENUSCENE
    using Task::Task;
    std::string VerbUse, VerbTalk, VerbLook;
    bool TurnToTarget = true;
    Clip mcMenuScene;
};

// One line in the menu of a carried item.
struct MenuOption {
    std::string Target;          // a task of the same friend, or "DRAG_ACTION": take the item in hand
    List<std::string> Messages;  // one per language

    const std::string& Label(const Engine& engine) const;
};

struct OfferingOptions : Task {  // MENU_INVENTORY
    using Task::Task;
    List<MenuOption> Options;
    Clip mcMenuInv;
};

struct Typewriter : Task {  // XFILESTEXT
    using Task::Task;
    int XFilesHoldFrames = 40, TextoXFilesCurDelay = 0;
    int curCharXFiles = 0, CharXFileDelay = 0, CharXFileCurDelay = 0;
    bool XFilesFadeOut = false;
    double DeltaAlpha = 10;
};

struct ChangingText : Task {  // MODIFY_SELF_FRIEND, DYNAMIC_TEXT
    using Task::Task;
    std::string TextValue;
};

// --- sound

struct PlayingSounds : Task {  // SOUND
    using Task::Task;
    // The task is told only when its latest sound ends, not when an earlier one does (task_sound.cpp).
    void PlaySound(double from = 0, const PlayingSounds* asking = nullptr);
    void PauseSound();
    void ResumeSound();
    void StopSound();          // also ends the wait for it
    void CheckSoundStalled();  // stops a sound that no longer advances

    std::string SoundName;
    std::optional<bool> StopAllSounds;
    int Loops = 1;
    bool IgnoreGlobalVolume = false;
    int SoundFailDelay = 0;

    ChannelRef PlayingChannel;
    bool PlayingSound = false;
    double PlayingSoundPosition = 0, LastSoundPosition = -1;
    int StallFrames = 0;
};
