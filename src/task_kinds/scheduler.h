#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "engine/list.h"

class Engine;
struct Friend;
struct Item;
struct Task;

// Runs friends: one main friend, for which the player waits, and any number of others beside it.
class Scheduler {
public:
    explicit Scheduler(Engine& game) : engine(game) {}

    void TickDelay();     // each frame, before the tasks: counts the delay of the next main friend
    void ProcessTasks();  // one pass over everything that runs

    // Starts it as the main friend, unless there is one. `target`: the item that the player has tapped for
    // it. `first`: begin with this task, not with the start task.
    void Start(Friend* record, Item* target = nullptr, Task* first = nullptr);
    void StartFreeFlow(Friend* record);  // beside the main friend
    bool IsFreeFlowRunning(Friend* record) const;
    // Starts no more of its tasks. Animations and walks that it has begun go on to their end; changes over
    // several frames are completed at once. Without a record: the main friend.
    void StopFriend(Friend* record = nullptr);
    // Also ends everything that the friend has begun. Without a record: all friends.
    void AbortAll(Friend* record = nullptr);
    void SkipIntro();

    // During an item restriction, a tap starts only friends of these; "KEY%" matches KEY and KEYHOLE.
    bool IsItemEnabled(std::string_view id) const;
    void AddEnabledItem(std::string_view id);
    void RemoveEnabledItem(std::string_view id);

    Engine& engine;

    // --- the delay of the next main friend: frames passed, and in total
    int curFramesDelay = 0, TotalFramesDelay = 0;
    double ReleaseXMouse = 0, ReleaseYMouse = 0;  // of the tap that started the last friend
    List<std::string> ItemsEnabled;

private:
    void begin(Friend& record, bool free, Task* first = nullptr);
    void LaunchQueuedFriend();
    void StopAllFriends();
    void StopWalkers(Friend* record);
    void settle(Friend& record);
    void RemoveFreeFlow(Friend* record);

    // --- the steps of a pass
    void advance(Task& task);
    void waitOutDelay(Task& task);
    void refreshGrid(Task& task);
    static bool awaitsFloor(const Task& task);
    static bool mayStart(const Task& task);
    void endWhenIdle(Friend& record);

    std::vector<Friend*> running() const;  // the main friend first
};
