/*
 * Plays sounds through the stage and keeps one looping channel for the title's music and one for
 * the room's. An empty channel means that this music isn't running, and StartMusic relies on that
 * to avoid a second loop. TitleMusicWanted and PlayingSceneMusic outlast StopMusic, so StartMusic
 * knows what to bring back. Which of the two is meant depends on beforePlay.
 */
#include "world/music.h"

#include "engine/document.h"
#include "engine/engine.h"
#include "engine/progress.h"
#include "engine/settings.h"
#include "tasks/kinds.h"
#include "world/names.h"
#include "world/world.h"

ChannelRef Music::PlaySound(std::string_view name, int loops, double from, bool effect,
                            const PlayingSounds* task) {
    const std::string sound = engine.names.text(name);
    // Only an effect depends on SoundEnabled, and a task with IgnoreGlobalVolume is heard even
    // then. Unheard means volume 0, so the sound still runs and has a channel.
    const bool heard = !effect || engine.settings.SoundEnabled || (task && task->IgnoreGlobalVolume);
    return sound.empty() ? nullptr : engine.stage.sounds().play(sound, loops, from, heard ? 1 : 0);
}

void Music::StopAllSounds() {
    engine.stage.sounds().stopAll();
    StopSoundTasks();
    // Channels left here would make StartMusic believe that music still plays. With both flags
    // cleared as well, it starts nothing until one of them is set again.
    SceneMusicChannel = TitleMusicChannel = nullptr;
    PlayingSceneMusic = TitleMusicWanted = false;
}

void Music::StopSoundTasks() {
    for (PlayingSounds* task : SoundTasks)
        if (task->PlayingSound) task->StopSound();
}

void Music::PauseAllSounds() {
    for (PlayingSounds* task : SoundTasks)
        if (task->PlayingSound) task->PauseSound();
}

void Music::ResumeAllSounds() {
    for (PlayingSounds* task : SoundTasks)
        if (task->PlayingSound) task->ResumeSound();
}

void Music::StartTitleMusic() {
    if (engine.document.TitleMusicStarted) return;
    engine.document.TitleMusicStarted = true;
    // Must come before TitleMusicWanted is set, because it clears that flag. The flag is then set
    // even if music is off, so StartMusic can begin the title's music once it is switched on.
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
    // Only exactly 1 counts as loud: from 0.5 the first press goes up to 1, not down to 0.
    const bool loud = engine.stage.sounds().masterVolume() == 1;
    SetVolume(loud ? 0 : 1);
    engine.stage.root().child("btnAudio").goTo(loud ? 2 : 1, Then::stop);
}

void Music::SetVolume(double volume) {
    engine.stage.sounds().setMasterVolume(volume);
    // Once the game is over only the volume changes; nothing is saved, and no music starts or
    // stops.
    if (engine.GameOver) return;
    engine.settings.SaveSettings();
    volume == 0 ? StopMusic() : StartMusic();
}

// The title's music also plays while the world is loaded.
bool Music::beforePlay() const { return engine.progress.GameState == Progress::GameStateIntro; }

bool Music::IsHeard(const std::string& music) const {
    return engine.settings.MusicEnabled || SoundNames.find(music);
}

void Music::StartMusic() {
    if (beforePlay()) {
        if (engine.settings.MusicEnabled && TitleMusicWanted && !TitleMusicChannel)
            TitleMusicChannel = PlaySound(engine.document.TitleMusic, loopsForEver);
    } else if (PlayingSceneMusic && !SceneMusicChannel && IsHeard(PrevAmbSound)) {
        SceneMusicChannel = PlaySound(PrevAmbSound, loopsForEver);
        // PlaySound starts music at volume 1, so the room's own volume has to be applied to each
        // new channel.
        SetSceneVolume(SceneMusicVolume);
    }
}

void Music::SetSceneVolume(double volume) {
    SceneMusicVolume = volume;
    if (SceneMusicChannel) SceneMusicChannel->setVolume(volume);
}

void Music::StopMusic() {
    // A reference, so that the member itself is emptied below. With a copy the member would stay
    // set, and StartMusic would not start the music again.
    ChannelRef& channel = beforePlay() ? TitleMusicChannel : SceneMusicChannel;
    if (channel) channel->stop();
    channel = nullptr;
}
