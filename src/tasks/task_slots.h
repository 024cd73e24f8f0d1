#pragma once

#include "world/list.h"

class Engine;
struct Task;

// Tasks of which only one can be at work at a time: who owns the open conversation, screen, menu, balloon ...
class TaskSlots {
public:
    explicit TaskSlots(Engine& game) : engine(game) {}

    Engine& engine;

    Task* DummyTask = nullptr;  // hung on clips that must not report to a real task

    Task* DialogTask = nullptr;
    Task* ScreenTask = nullptr;
    Task* MenuSceneTask = nullptr;
    Task* MenuInvTask = nullptr;
    Task* SceneChangeTask = nullptr;
    Task* PanelTask = nullptr;
    Task* PanelTaskFreeFlow = nullptr;
    Task* TimerTask = nullptr;
    Task* SoundTask = nullptr;
    Task* ShowAdTask = nullptr;
    Task* RequestAdTask = nullptr;
    Task* TaskItemRestriction = nullptr;  // while set, only friends of enabled items start
};
