/*
 * Starts sounds by name and stops them, together with the tasks that wait on them. Title music
 * starts at most once per setting of the document's TitleMusicStarted, and the master volume is
 * saved with the settings.
 */
#include "shell/music.h"

#include "engine/document.h"
#include "engine/engine.h"
#include "save/settings.h"
#include "tasks/task.h"
#include "world/names.h"

ChannelRef Music::PlaySound(std::string_view name, int loops, double from, bool effect, Task* task) {
    const std::string sound = engine.names.text(name);
    // A silenced effect still plays, at volume 0, so the caller gets a channel as usual. A task
    // with IgnoreGlobalVolume is heard even when effects are off.
    const bool heard = !effect || engine.settings.SoundEnabled || (task && task->IgnoreGlobalVolume);
    return sound.empty() ? nullptr : engine.stage.sounds().play(sound, loops, from, heard ? 1 : 0);
}

void Music::StopAllSounds() {
    engine.stage.sounds().stopAll();
    StopSoundTasks();
    SceneMusicChannel = TitleMusicChannel = nullptr;
    PlayingSceneMusic = TitleMusicWanted = false;
}

void Music::StopSoundTasks() {
    for (Task* task : SoundTasks) {
        if (!task->PlayingSound) continue;
        if (task->PlayingChannel) {
            // The end handler is called by hand before the channel is stopped and let go, so what
            // hangs on the sound's end still happens.
            task->PlayingChannel->onEnd({});
            task->PlayingChannel->stop();
            task->PlayingChannel = nullptr;
        }
        // Other tasks only lose their sound here and aren't finished.
        if (task->Action == "SINCRONO") task->Finish();
        task->PlayingSound = false;
    }
}

void Music::StartTitleMusic() {
    if (engine.document.TitleMusicStarted) return;
    engine.document.TitleMusicStarted = true;
    // Must come before the lines below, because it clears TitleMusicChannel and TitleMusicWanted.
    StopAllSounds();
    if (engine.settings.MusicEnabled) TitleMusicChannel = PlaySound(engine.document.TitleMusic, loopsForEver);
    TitleMusicWanted = true;
}

void Music::StopTitleMusic() {
    if (!TitleMusicChannel) return;
    TitleMusicChannel->stop();
    TitleMusicChannel = nullptr;
    TitleMusicWanted = false;
}

void Music::ToggleAudio() {
    // Any volume other than exactly 1 counts as not loud: from 0.5 the button goes to 1, not to 0.
    const bool loud = engine.stage.sounds().masterVolume() == 1;
    SetVolume(loud ? 0 : 1);
    engine.stage.root().child("btnAudio").goTo(loud ? 2 : 1, Then::stop);
}

void Music::SetVolume(double volume) {
    engine.stage.sounds().setMasterVolume(volume);
    // After the game is over the volume still changes, but it isn't saved.
    if (engine.GameOver) return;
    engine.settings.SaveSettings();
    volume == 0 ? StopMusic() : StartMusic();
}

// Stopping and going on with the music around pauses comes with the pause itself.
void Music::StartMusic() {}
void Music::StopMusic() {}
void Music::SetEffectsVolume(double) {}
