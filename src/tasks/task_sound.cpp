#include "engine/engine.h"
#include "tasks/task.h"
#include "world/music.h"

// The sound that a task has set going.

static void soundOver(Task& task) {
    task.PlayingChannel = nullptr;
    task.PlayingSound = false;
    if (task.Action == "SINCRONO" && task.State == Task::Running) task.Finish();
}

// The task hears only of its last sound; one that it has played before ends unnoticed.
void Task::PlaySound(double from, const Task* asking) {
    if (PlayingChannel) PlayingChannel->onEnd({});
    PlayingChannel = engine.music.PlaySound(SoundName, Loops, from, true, asking);
    PlayingSound = bool(PlayingChannel);
    if (PlayingSound) PlayingChannel->onEnd([this] { soundOver(*this); });
}

void Task::StopSound() {
    if (PlayingChannel) PlayingChannel->stop();
    soundOver(*this);
}

void Task::CheckSoundStalled() {
    constexpr int patience = 50;  // frames
    if (PlayingChannel) {
        const double position = PlayingChannel->position();
        StallFrames = position == LastSoundPosition ? StallFrames + 1 : 0;
        LastSoundPosition = position;
        if (StallFrames <= patience) return;
    }
    StopSound();
}

void Task::PauseSound() {
    if (!PlayingChannel) return;
    PlayingSoundPosition = PlayingChannel->position();
    PlayingChannel->stop();
    PlayingChannel = nullptr;
}

// One that plays several times begins anew.
void Task::ResumeSound() { PlaySound(Loops == 1 ? PlayingSoundPosition : 0); }
