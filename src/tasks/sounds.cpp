/*
 * Runs the SOUND actions and keeps each task in step with the channel that it plays on. RunSound
 * picks the action; play() starts the sound and hangs soundOver on its end, which finishes a
 * waiting SINCRONO task. StopSound goes through soundOver too, and CheckSoundStalled calls it for
 * a sound that hangs, so the wait doesn't depend on the channel alone.
 */
#include "engine/engine.h"
#include "shell/log.h"
#include "shell/music.h"
#include "tasks/handlers.h"
#include "tasks/task.h"
#include "tasks/task_slots.h"
#include "world/names.h"
#include "world/world.h"

// SOUND tasks. ASINCRONO starts a sound and goes on; SINCRONO waits for its end.

namespace {

void soundOver(Task& task) {
    task.PlayingChannel = nullptr;
    task.PlayingSound = false;
    // An ASINCRONO task is finished by RunSound instead, and a SINCRONO one that no longer runs
    // must not finish again.
    if (task.Action == "SINCRONO" && task.State == Task::Running) task.Finish();
}

// The task hears only of its last sound; one that it has played before ends unnoticed.
void play(Task& task, double from = 0, const Task* asking = nullptr) {
    if (task.PlayingChannel) task.PlayingChannel->onEnd({});
    task.PlayingChannel = task.engine.music.PlaySound(task.SoundName, task.Loops, from, true, asking);
    task.PlayingSound = bool(task.PlayingChannel);
    if (task.PlayingSound) task.PlayingChannel->onEnd([&task] { soundOver(task); });
}

void start(Task& task, const Task* asking = nullptr) {
    task.engine.tasks.SoundTask = &task;
    task.PlayingSoundID = task.SoundName;
    play(task, 0, asking);
}

void startAndWait(Task& task) {
    task.StallFrames = 0;
    task.LastSoundPosition = -1;
    start(task);
    // Set before Finish(), where the end delay begins. If the sound fails to start, an EndDelay of
    // 5 and a SoundFailDelay of 40 give 45 frames.
    task.WaitFramesAtEnd = task.EndDelay + (task.PlayingSound ? 0 : task.SoundFailDelay);
    if (!task.PlayingSound) task.Finish();
}

// Every sound of that name. If no task plays it, it may be the music of the room.
void stopNamed(Task& task) {
    Engine& engine = task.engine;
    const std::string name = engine.names.text(task.SoundName, &task);
    bool stopped = false;
    for (Task* other : engine.music.SoundTasks) {
        if (!other->PlayingChannel || engine.names.text(other->SoundName, other) != name) continue;
        // This also ends the wait of a SINCRONO task that plays the sound.
        other->StopSound();
        stopped = true;
    }
    if (!stopped && engine.world.curScene->AmbientalSound == task.SoundName)
        engine.world.curScene->StopSceneMusic();
}

void setMusicVolume(Task& task) {
    Music& music = task.engine.music;
    music.SceneMusicVolume = task.val.number().value_or(1);
    if (music.SceneMusicChannel) music.SceneMusicChannel->setVolume(music.SceneMusicVolume);
}

}  // namespace

void RunSound(Task& task) {
    // This must come before the start, or the task would silence its own new sound.
    if (task.StopAllSounds == true) task.engine.music.StopAllSounds();
    if (task.Action == "SINCRONO") return startAndWait(task);

    if (task.Action == "ASINCRONO")
        start(task, &task);
    else if (task.Action == "STOP")
        stopNamed(task);
    else if (task.Action == "SCENE_VOLUME")
        setMusicVolume(task);
    else
        task.engine.log.Trace("Nobody knows this action: " + task.describe());
    task.Finish();
}

void Task::StopSound() {
    if (PlayingChannel) PlayingChannel->stop();
    soundOver(*this);
}

void Task::CheckSoundStalled() {
    constexpr int patience = 50;  // frames
    if (PlayingChannel) {
        const double position = PlayingChannel->position();
        // The 50th check in a row without progress is still tolerated, the 51st stops the sound.
        // Without a channel, as after PauseSound, the wait ends at once.
        StallFrames = position == LastSoundPosition ? StallFrames + 1 : 0;
        LastSoundPosition = position;
        if (StallFrames <= patience) return;
    }
    StopSound();
}

void Task::PauseSound() {
    if (!PlayingChannel) return;
    // Read before the channel stops, since ResumeSound goes on from here if the sound plays once.
    PlayingSoundPosition = PlayingChannel->position();
    PlayingChannel->stop();
    PlayingChannel = nullptr;
}

// One that plays several times begins anew.
void Task::ResumeSound() { play(*this, Loops == 1 ? PlayingSoundPosition : 0); }
