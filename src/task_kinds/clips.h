#pragma once

#include "stage/clip.h"

struct Fading;
struct Task;

// Shared by the kinds of task that work on clips.

// The clip that a room script names: from the root, else in the current room. Nothing if there is none.
Clip findClip(Task& task, const Value& path);

// Goes to the task's FrameLabel. If the clip has no such frame, it stays as it is, and the result is false.
bool goToLabel(Task& task, Clip clip, Then then);

// A SYNC task lasts until the clip reports the end of its animation. A clip that isn't playing never reports.
void finishUnlessAwaited(Task& task, Clip clip);

void setOrientation(Task& task, Clip clip);

// --- changes over several frames

// One step closer to the target. True once it is reached; without a step it is reached at once.
bool approach(double& value, double step, double target);
void prepareFade(Fading& task);
void beginFade(Fading& task, Clip clip);  // over the next frames
void ProcessAlpha(Fading& task);
void endFade(const Fading& task);  // also if the fade is cut short
