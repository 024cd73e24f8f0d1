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

// What is at work now: friends, and the tasks of which only one can be at a time, because it owns the open
// conversation, screen, menu, balloon ...
class TaskSlots {
public:
    explicit TaskSlots(Engine& game) : engine(game) {}

    Engine& engine;

    Friend* curFlowFriend = nullptr;    // the main one, during which the player waits
    List<Friend*> FreeFlows;            // those beside it
    Friend* FriendToLunch = nullptr;    // the next main friend
    Friend* SkipIntroFriend = nullptr;  // runs when the intro is skipped
    Friend* NoFriendHandle = nullptr;   // runs when a thing is used where nothing takes it
    Item* LastItemDragged = nullptr;    // what the player used last

    Friend* CanceledDelayFriend = nullptr;  // the main one that was broken off with the test tools

    Task* DummyTask = nullptr;  // hung on clips that must not report to a real task

    Conversing* DialogTask = nullptr;
    CoveringScreen* ScreenTask = nullptr;
    OfferingVerbs* MenuSceneTask = nullptr;
    OfferingOptions* MenuInvTask = nullptr;
    ChangingScene* SceneChangeTask = nullptr;
    Speaking* PanelTask = nullptr;
    Speaking* PanelTaskFreeFlow = nullptr;
    Task* ShowAdTask = nullptr;                // its advert is still to come; until then, taps do nothing
    Launching* TaskItemRestriction = nullptr;  // while set, taps start only friends of enabled items
};
