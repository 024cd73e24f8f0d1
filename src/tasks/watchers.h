#pragma once

#include <string_view>

#include "engine/list.h"

class Engine;
struct Scene;
struct Watching;

// Tasks that wait for an event: the end of a countdown, a character in a danger zone. They are polled before
// any friend, and if one fires, the scheduler skips the rest of the frame.
class Watchers {
public:
    explicit Watchers(Engine& game) : engine(game) {}

    void BuildEventScenes();
    bool Poll();  // true: one fired
    // True if the flag arms or disarms a watcher; then it is not stored.
    bool MatchEventFlag(std::string_view flag);

    Engine& engine;
    List<Scene*> EventScenes;          // scenes with watchers
    bool TimerRunning = false;         // a countdown is running
    int LastCheckEventDelayFrame = 0;  // game frame in which a watcher last queued a friend

private:
    bool fires(Watching& task);
    bool mayFire(const Watching& task) const;
};
