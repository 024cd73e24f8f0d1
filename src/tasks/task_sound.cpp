/*
 * Starts, pauses and stops the sound of a task on one channel. A sound that ends by itself, is
 * stopped or stalls goes through soundOver, which clears the channel and may finish the task.
 */
#include "engine/engine.h"
#include "tasks/kinds.h"
#include "world/music.h"

// The sound that a task plays.

static void soundOver(PlayingSounds& task) {
    task.PlayingChannel = nullptr;
    task.PlayingSound = false;
    if (task.Action == "SINCRONO" && task.State == Task::Running) task.Finish();
}

void PlayingSounds::PlaySound(double from, const PlayingSounds* asking) {
    // The old sound must lose its callback first, or its end would clear the new channel.
    if (PlayingChannel) PlayingChannel->onEnd({});
    PlayingChannel = engine.music.PlaySound(SoundName, Loops, from, true, asking);
    PlayingSound = bool(PlayingChannel);
    if (PlayingSound) PlayingChannel->onEnd([this] { soundOver(*this); });
}

void PlayingSounds::StopSound() {
    if (PlayingChannel) PlayingChannel->stop();
    soundOver(*this);
}

void PlayingSounds::CheckSoundStalled() {
    constexpr int patience = 50;  // frames
    if (PlayingChannel) {
        const double position = PlayingChannel->position();
        StallFrames = position == LastSoundPosition ? StallFrames + 1 : 0;
        LastSoundPosition = position;
        // The count restarts whenever the position moves, so the 51st check in a row without
        // movement stops the sound.
        if (StallFrames <= patience) return;
    }
    StopSound();
}

void PlayingSounds::PauseSound() {
    if (!PlayingChannel) return;
    PlayingSoundPosition = PlayingChannel->position();
    PlayingChannel->stop();
    // CheckSoundStalled must not run during the pause: without a channel it goes straight to
    // StopSound.
    PlayingChannel = nullptr;
}

// A sound that plays several times starts again from the beginning.
void PlayingSounds::ResumeSound() { PlaySound(Loops == 1 ? PlayingSoundPosition : 0); }
