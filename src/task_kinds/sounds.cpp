#include "engine/engine.h"
#include "engine/log.h"
#include "task_kinds/handlers.h"
#include "world/music.h"
#include "world/names.h"
#include "world/world.h"

// SOUND tasks. ASINCRONO starts a sound and goes on; SINCRONO waits for its end.

namespace {

void startAndWait(PlayingSounds& task) {
    task.StallFrames = 0;
    task.LastSoundPosition = -1;
    task.PlaySound();
    task.WaitFramesAtEnd = task.EndDelay + (task.PlayingSound ? 0 : task.SoundFailDelay);
    if (!task.PlayingSound) task.Finish();
}

// Stops every sound of that name. If no task plays one, it may be the music of the room.
void stopNamed(PlayingSounds& task) {
    Engine& engine = task.engine;
    const std::string name = engine.names.text(task.SoundName, &task);
    bool stopped = false;
    for (PlayingSounds* other : engine.music.SoundTasks) {
        if (!other->PlayingChannel || engine.names.text(other->SoundName, other) != name) continue;
        other->StopSound();
        stopped = true;
    }
    if (!stopped && engine.world.curScene->AmbientalSound == name) engine.world.curScene->StopSceneMusic();
}

}  // namespace

void RunSound(PlayingSounds& task) {
    if (task.StopAllSounds == true) task.engine.music.StopAllSounds();
    if (task.Action == "SINCRONO") return startAndWait(task);

    if (task.Action == "ASINCRONO")
        task.PlaySound(0, &task);
    else if (task.Action == "STOP")
        stopNamed(task);
    else if (task.Action == "SCENE_VOLUME")
        task.engine.music.SetSceneVolume(task.val.number().value_or(1));
    else
        task.engine.log.Trace("Unknown action: " + task.describe());
    task.Finish();
}
