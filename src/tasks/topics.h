#pragma once

#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "stage/clip.h"
#include "stage/sound.h"
#include "tasks/acting.h"
#include "tasks/countdown.h"

struct Scene;

// What only some kinds of task need, by topic. Each topic begins with the kinds that read it; the check of
// the rooms refuses a script that sets anything in it for another kind, for nothing would come of it.

// --- figures and rooms

struct Walking {
    static constexpr std::string_view readBy = "WALK";

    std::string PathMode = "NORMAL";   // "SLOW", "FAST"
    std::string WalkDirection;         // force this walk animation
    std::optional<bool> JumpToTarget;  // is there at once; unset: only on the way to an arrow that leads out
    std::optional<bool> ReleaseNearBases, FreeTargetPointIfBlocked;  // unset: as the scene says
    bool CancelIfNotWalkable = true;
    bool (*WalkPointFilter)(double x, double y) = nullptr;

    // Up to somebody.
    Clip TargetCharMovie;
    bool ProbeSides = true, ProbeFar = true, ProbeVertical = false;
    bool FaceEachOther = true, TurnTargetCharacter = true;

    bool operator==(const Walking&) const = default;
};

struct ChangingScene {
    static constexpr std::string_view readBy = "SCENE";

    std::string SceneNameVar;  // SceneName as the script gave it, if it names a variable
    bool MigrateCurChar = true, ShowCurrentCharacter = true, KeepCharacterAlpha = true;
    bool StartSceneMusic = true;
    bool Transition = false;      // the rooms go over into each other: both show for a while,
    bool TransitionFade = false;  // or it grows dark in between
    // Frames until the other room shows, or all is dark: "SUPER_FAST" 4, "FAST" 7, "NORMAL" 10, "SLOW" 20,
    // "SUPER_SLOW" 50, "ULTRA_SLOW" 100.
    std::string TransitionSpeed = "NORMAL";
    bool PlayMusicNow = true, RememberMusic = true, RememberAmbience = false;

    bool operator==(const ChangingScene&) const = default;
};

struct ChangingFigure {
    static constexpr std::string_view readBy = "CHARACTER";

    bool AllCharacterItems = true;  // in every room where it is drawn; off: only where it is

    bool operator==(const ChangingFigure&) const = default;
};

struct Turning {
    static constexpr std::string_view readBy = "WATCH POSITION/DYNAMIC";

    std::string PoseLabel = "Stand";
    std::string PositionType;  // "LATERAL_OPPOSITE": the other way than the thing looks

    bool operator==(const Turning&) const = default;
};

struct Sorting {
    static constexpr std::string_view readBy = "SORT_RULE";

    std::string SortRuleName;

    bool operator==(const Sorting&) const = default;
};

struct Zooming {
    static constexpr std::string_view readBy = "ZOOM";

    ::Scene* Scene = nullptr;
    int ZoomFrames = 0, CurZoomFrame = 0;
    bool ZoomFromCentre = false;
    double DeltaXScale = 0, DeltaYScale = 0, TargetXScale = 0, TargetYScale = 0;

    bool operator==(const Zooming&) const = default;
};

// --- clips and things

struct Moving {
    static constexpr std::string_view readBy = "MOVE";

    std::string MoveMode = "DIRECT";  // "TWEEN": over TweenFrames
    bool MoveToMouse = false;
    double OffsetX = 0, OffsetY = 0;
    double DistanceX = 0, DistanceY = 0;
    Clip TargetMovie;
    std::optional<bool> ProcessProximity;  // scaled by distance on the way; unset: if it is a figure

    bool operator==(const Moving&) const = default;
};

struct Fading {
    static constexpr std::string_view readBy = "ITEM MOVIE XFILESTEXT";

    std::string AlphaMode = "DIRECT";  // "TWEEN": over TweenFrames
    double AlphaFrom = 0, AlphaTo = 100;
    double DeltaAlpha = 0;

    bool operator==(const Fading&) const = default;
};

struct Rotating {
    static constexpr std::string_view readBy = "MOVIE";

    double RotateBy = 0, DeltaRotate = 0, CurRotation = 0, FinalRotation = 0;

    bool operator==(const Rotating&) const = default;
};

struct ChangingItem {
    static constexpr std::string_view readBy = "ITEM";

    std::string GraphFrameMode = "STOP";
    bool SyncShadow = false;
    double ResizeXPercent = 0, ResizeYPercent = 0;  // 0: not given
    bool RefreshInventoryLayout = true;

    bool operator==(const ChangingItem&) const = default;
};

// --- what the hero carries

struct Carrying {
    static constexpr std::string_view readBy = "INVENTORY";

    Value InvMultipleCount = 1;  // how many; a number, or a variable that holds one
    bool ForceAddSound = false;
    bool DropWholeStack = false;
    std::string Owner;  // whose thing it is from now on

    bool operator==(const Carrying&) const = default;
};

// --- words and windows

struct Balloon {
    static constexpr std::string_view readBy = "PANEL DIALOG";

    std::string PanelTemplate;  // the phrase group that gives the text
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

    bool operator==(const Balloon&) const = default;
};

struct Conversing {
    static constexpr std::string_view readBy = "DIALOG";

    bool HideDialogHelp = false, ShowBalloons = true;
    bool UseVoices = false;  // who has a voice speaks aloud
    std::string MainBalloonClip;

    bool operator==(const Conversing&) const = default;
};

struct CoveringScreen {
    static constexpr std::string_view readBy = "SCREEN";

    bool HideSceneOnScreen = true, HideInventoryOnScreen = true, ShowScreenBackground = true;
    bool HideScreenOnFinish = true;
    int ScreenTimeout = 0, CurScreenDelay = 0;  // frames; 0: it stays
    Value KeypadPreset;

    bool operator==(const CoveringScreen&) const = default;
};

struct OfferingMenu {
    static constexpr std::string_view readBy = "MENUSCENE MENU_INVENTORY";

    std::string VerbUse, VerbTalk, VerbLook;
    bool TurnToTarget = true;
    Clip mcMenuInv, mcMenuScene;

    bool operator==(const OfferingMenu&) const = default;
};

struct Typewriter {
    static constexpr std::string_view readBy = "XFILESTEXT";

    int XFilesHoldFrames = 40, TextoXFilesCurDelay = 0;
    int curCharXFiles = 0, CharXFileDelay = 0, CharXFileCurDelay = 0;
    bool XFilesFadeOut = false;

    bool operator==(const Typewriter&) const = default;
};

struct ChangingText {
    static constexpr std::string_view readBy = "DYNAMIC_TEXT MODIFY_SELF_FRIEND";

    std::string TextValue;

    bool operator==(const ChangingText&) const = default;
};

// --- sound

struct PlayingSounds {
    static constexpr std::string_view readBy = "SOUND";

    int Loops = 1;
    bool IgnoreGlobalVolume = false;
    int SoundFailDelay = 0;

    ChannelRef PlayingChannel;
    bool PlayingSound = false;
    double PlayingSoundPosition = 0, LastSoundPosition = -1;
    int StallFrames = 0;

    bool operator==(const PlayingSounds&) const = default;
};

// --- what happens by itself

// Polled while armed.
struct Watching {
    static constexpr std::string_view readBy = "CHECK_EVENT";

    bool AutoStart = false;
    std::string EventFlag, DisableEventFlag;  // arm and disarm it; never stored as flags
    bool HasEnableAction = false;             // armed with the next frame
    bool Waiting = false;                     // armed
    bool HoldEvent = false;                   // a countdown that may go on now, but not end
    static constexpr int Fired = 5;
    int CheckCode = 0;  // Fired: it ends the work of the frame
    std::string FiredFlag, FiredFlags, RequiredFlag, ForbiddenFlag, TimerPauseFlag;
    ::Scene* EventScene = nullptr;
    bool EventSceneOnly = true, OnlyWhenIdle = false, AbortMainOnly = false;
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
    void (*EventCallback)() = nullptr;

    bool operator==(const Watching&) const = default;
};

struct AwaitingFlag {
    static constexpr std::string_view readBy = "WAIT_FOR_ACTION";

    int WaitLimitFrames = 0, CurWaitForActionFrames = 0;  // 0: no limit

    bool operator==(const AwaitingFlag&) const = default;
};

struct Jumping {
    static constexpr std::string_view readBy = "JUMP_FRIEND";

    std::string JumpFriendName, JumpStartTask;  // "": from its beginning

    bool operator==(const Jumping&) const = default;
};

struct EndingGame {
    static constexpr std::string_view readBy = "FINISH_GAME";

    std::string EndSceneName = "Scene 2";
    std::optional<bool> PlayEndMusic;

    bool operator==(const EndingGame&) const = default;
};

// --- all of them

template <class... Topics>
struct AllOf : Topics... {};

using TaskTopics =
    AllOf<Acting, Walking, ChangingScene, ChangingFigure, Turning, Sorting, Zooming, Moving, Fading, Rotating,
          ChangingItem, Carrying, Balloon, Conversing, CoveringScreen, OfferingMenu, Typewriter, ChangingText,
          PlayingSounds, Watching, Countdown, AwaitingFlag, Jumping, EndingGame>;
