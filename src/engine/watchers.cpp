/*
 * Collects the scenes that have event tasks and hands a flag to the first task that names it, to
 * enable or disable that task. BuildEventScenes has to run first, because MatchEventFlag searches
 * just the collected scenes.
 */
#include "engine/watchers.h"

#include "engine/engine.h"
#include "tasks/task.h"
#include "world/world.h"

void Watchers::BuildEventScenes() {
    for (Scene* scene : engine.world.Scenes)
        if (!scene->EventTasks.empty()) EventScenes.add(scene);
}

bool Watchers::MatchEventFlag(std::string_view flag) {
    for (Scene* scene : EventScenes)
        for (Task* task : scene->EventTasks) {
            // Enabling merely marks the task here; disabling also calls DisableEvent at once.
            if (task->EventFlag == flag) {
                task->HasEnableAction = true;
                return true;
            }
            if (task->DisableEventFlag == flag) {
                task->HasDisableAction = true;
                task->DisableEvent();
                return true;
            }
        }
    return false;
}

// Watchers are armed, but not polled yet.
bool Watchers::Poll() {
    TimerRunning = false;
    return false;
}
