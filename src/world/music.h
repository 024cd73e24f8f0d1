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

    // Null if there is no sound of that name. An effect plays silently if the player switched effects off.
    ChannelRef PlaySound(std::string_view name, int loops = 1, double from = 0, bool effect = false,
                         const PlayingSounds* task = nullptr);
    void StopAllSounds();
    void StopSoundTasks();
    void PauseAllSounds();
    void ResumeAllSounds();

    // For pauses and adverts: the current music stops, and starts again from its beginning.
    void StartMusic();
    void StopMusic();
    void StartTitleMusic();
    void StopTitleMusic();
    void SetSceneVolume(double volume);  // of the room's music, until another room is entered

    void ToggleAudio();
    void SetVolume(double volume);  // of everything

    // Room music that is really an ambient sound, such as rain: it plays even if music is switched off.
    void AddSoundName(std::string name) { SoundNames.add(std::move(name)); }
    bool IsHeard(const std::string& music) const;

    Engine& engine;
    List<PlayingSounds*> SoundTasks;
    List<std::string> SoundNames;
    ChannelRef SceneMusicChannel, TitleMusicChannel;
    std::string PrevAmbSound;  // the room music chosen last
    bool PlayingSceneMusic = false, TitleMusicWanted = false;
    double SceneMusicVolume = 1;

private:
    bool beforePlay() const;
};
