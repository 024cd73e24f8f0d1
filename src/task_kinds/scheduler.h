#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "engine/list.h"

class Engine;
struct Friend;
struct Item;
struct Task;

// Runs friends: one main friend, during which the player waits, and any number beside it.
class Scheduler {
public:
    explicit Scheduler(Engine& game) : engine(game) {}

    void TickDelay();     // each frame, before the tasks: the next main friend has waited one more
    void ProcessTasks();  // one pass over everything that runs

    // As the main friend, unless another one is. `target`: the thing that the player has tapped for it.
    // `first`: begin with this task, not with its start task.
    void Start(Friend* record, Item* target = nullptr, Task* first = nullptr);
    void StartFreeFlow(Friend* record);  // beside it
    bool IsFreeFlowRunning(Friend* record) const;
    // Nothing follows any more. What it has begun to play, and who walks, goes on to the end; what it changes
    // from frame to frame is there at once. Without one: the main friend.
    void StopFriend(Friend* record = nullptr);
    // All that it has begun ends as well. Without one: everything.
    void AbortAll(Friend* record = nullptr);
    void SkipIntro();

    // While an item restriction is on, a tap starts only friends of these; "%" ends the beginning of a name.
    bool IsItemEnabled(std::string_view id) const;
    void AddEnabledItem(std::string_view id);
    void RemoveEnabledItem(std::string_view id);

    Engine& engine;

    // --- how long the next main friend still waits
    int curFramesDelay = 0, TotalFramesDelay = 0;
    double ReleaseXMouse = 0, ReleaseYMouse = 0;  // of the tap that started the last friend
    List<std::string> ItemsEnabled;

private:
    void begin(Friend& record, bool free, Task* first = nullptr);
    void LaunchQueuedFriend();
    void StopAllFriends();
    void StopWalkers(Friend* record);
    void settle(Friend& record);
    void AddFreeFlow(Friend* record);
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
