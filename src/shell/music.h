#pragma once

#include <string>
#include <string_view>

#include "stage/sound.h"
#include "world/list.h"

class Engine;
struct Task;

// Sounds and music.
class Music {
public:
    explicit Music(Engine& game) : engine(game) {}

    // Nothing if there is no sound of that name. An effect plays unheard if the player switched effects off.
    ChannelRef PlaySound(std::string_view name, int loops = 1, double from = 0, bool effect = false,
                         Task* task = nullptr);
    void StopAllSounds();
    void StopSoundTasks();
    void PauseAllSounds();
    void ResumeAllSounds();

    void StartMusic();  // again, after a pause or an advert
    void StopMusic();
    void StartTitleMusic();
    void StopTitleMusic();

    void ToggleAudio();
    void SetVolume(double volume);  // of everything
    void SetEffectsVolume(double volume);

    Engine& engine;
    List<Task*> SoundTasks;
    ChannelRef SceneMusicChannel, TitleMusicChannel;
    std::string PrevAmbSound;  // the music of a room chosen last
    bool PlayingSceneMusic = false, TitleMusicWanted = false;
    double SceneMusicVolume = 1;
};
