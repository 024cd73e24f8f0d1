#pragma once

#include "engine/list.h"

class Engine;
struct ChangingScene;
struct Conversing;
struct CoveringScreen;
struct Friend;
struct Item;
struct Launching;
struct OfferingOptions;
struct OfferingVerbs;
struct Speaking;
struct Task;

// What is running now: friends, and those tasks that can only run one at a time, because they own the open
// conversation, screen, menu, balloon ...
class TaskSlots {
public:
    explicit TaskSlots(Engine& game) : engine(game) {}

    Engine& engine;

    Friend* curFlowFriend = nullptr;    // the main friend; the player waits while it runs
    List<Friend*> FreeFlows;            // friends that run beside it
    Friend* FriendToLunch = nullptr;    // the next main friend
    Friend* SkipIntroFriend = nullptr;  // runs when the intro is skipped
    Friend* NoFriendHandle = nullptr;   // runs when an item is used where it has no effect
    Item* LastItemDragged = nullptr;    // what the player used last

    Friend* CanceledDelayFriend = nullptr;  // the main friend that was aborted with the test tools

    Task* DummyTask = nullptr;  // set on clips that must not report to a real task

    Conversing* DialogTask = nullptr;
    CoveringScreen* ScreenTask = nullptr;
    OfferingVerbs* MenuSceneTask = nullptr;
    OfferingOptions* MenuInvTask = nullptr;
    ChangingScene* SceneChangeTask = nullptr;
    Speaking* PanelTask = nullptr;
    Speaking* PanelTaskFreeFlow = nullptr;
    Task* ShowAdTask = nullptr;                // its advert is about to show; until then, taps do nothing
    Launching* TaskItemRestriction = nullptr;  // while set, taps start only friends of enabled items
};
