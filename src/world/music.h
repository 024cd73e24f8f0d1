#pragma once

#include <string>
#include <string_view>
#include <utility>

#include "engine/list.h"
#include "stage/sound.h"

class Engine;
struct PlayingSounds;

// Sounds and music.
class Music {
public:
    explicit Music(Engine& game) : engine(game) {}

    // Nothing if there is no sound of that name. An effect plays unheard if the player switched effects off.
    ChannelRef PlaySound(std::string_view name, int loops = 1, double from = 0, bool effect = false,
                         const PlayingSounds* task = nullptr);
    void StopAllSounds();
    void StopSoundTasks();
    void PauseAllSounds();
    void ResumeAllSounds();

    // Around pauses and adverts: the music that belongs to the moment is silent, and begins anew.
    void StartMusic();
    void StopMusic();
    void StartTitleMusic();
    void StopTitleMusic();
    void SetSceneVolume(double volume);  // of the music of the room, until another one is entered

    void ToggleAudio();
    void SetVolume(double volume);  // of everything

    // Music of rooms that is a sound of the place, such as rain: it plays although music is switched off.
    void AddSoundName(std::string name) { SoundNames.add(std::move(name)); }
    bool IsHeard(const std::string& music) const;

    Engine& engine;
    List<PlayingSounds*> SoundTasks;
    List<std::string> SoundNames;
    ChannelRef SceneMusicChannel, TitleMusicChannel;
    std::string PrevAmbSound;  // the music of a room chosen last
    bool PlayingSceneMusic = false, TitleMusicWanted = false;
    double SceneMusicVolume = 1;

private:
    bool beforePlay() const;
};
