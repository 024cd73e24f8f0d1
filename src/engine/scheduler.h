#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "world/list.h"

class Engine;
struct Friend;
struct Item;
struct Task;

// Runs friends: one main friend, during which the player waits, and any number beside it.
class Scheduler {
public:
    explicit Scheduler(Engine& game) : engine(game) {}

    void ProcessTasks();  // one pass over everything that runs

    void Start(Friend* record, Item* target = nullptr);  // as the main friend, unless another one is
    void StartFreeFlow(Friend* record);                  // beside it
    bool IsFreeFlowRunning(Friend* record) const;
    // What it has begun goes on to its end, but nothing follows. Without one: the main friend.
    void StopFriend(Friend* record = nullptr);
    // All that it has begun ends as well. Without one: everything.
    void AbortAll(Friend* record = nullptr);

    // While an item restriction is on, only friends of these start; "%" ends the beginning of a name.
    bool IsItemEnabled(std::string_view id) const;
    void AddEnabledItem(std::string_view id);
    void RemoveEnabledItem(std::string_view id);

    void FinishPendingAdTasks();

    Engine& engine;
    Friend* curFlowFriend = nullptr;
    List<Friend*> FreeFlows;
    int nRunningFlows = 0;  // found at work by the last pass

    Friend* FriendToLunch = nullptr;  // the next main friend
    int curFramesDelay = 0, TotalFramesDelay = 0;
    static constexpr int FramesPerDelayUnit = 15;

    Friend* SkipIntroFriend = nullptr;  // runs when the intro is skipped
    Friend* NoFriendHandle = nullptr;   // runs when a thing is used where nothing takes it
    List<std::string> ItemsEnabled;

private:
    void begin(Friend& record, bool free);
    void LaunchQueuedFriend();
    void StopAllFriends();
    void StopWalkers(Friend* record);
    void AddFreeFlow(Friend* record);
    void RemoveFreeFlow(Friend* record);

    // --- the steps of a pass
    void advance(Task& task);
    void waitOutDelay(Task& task);
    void refreshGrid(Task& task);
    void stampBase(Task& task);
    static bool mayStart(const Task& task);
    void endWhenIdle(Friend& record);

    std::vector<Friend*> running() const;  // the main friend first
    void cutSceneChangeShort();
};
