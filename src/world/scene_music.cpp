/*
 * Shows a room and starts or stops its music. StartScene sets the room's volume and leaves the
 * rest to PlayMusic, which compares the sound with PrevAmbSound, shared by all rooms through
 * engine.music, to decide whether anything has to change.
 */
#include "engine/engine.h"
#include "world/music.h"
#include "world/scene.h"
#include "world/world.h"

// Only one piece of music plays at a time: between rooms that share it, it continues without a break.

void Scene::StartScene(bool playMusic) {
    if (MaxDepth) Movie.toTop();
    Movie.show();
    if (!playMusic || AmbientalSound.empty()) return;
    engine.music.SetSceneVolume(MusicVolume);
    PlayMusic();
}

void Scene::PlayMusic(std::string sound, bool remember, bool force) {
    Music& music = engine.music;
    if (sound.empty()) sound = AmbientalSound;
    if (sound.empty()) return;

    bool first = music.PrevAmbSound.empty();
    if (first || force || sound != music.PrevAmbSound) {
        if (first) music.StopAllSounds();  // the title's music too
        if (music.SceneMusicChannel) music.SceneMusicChannel->stop();
        music.SceneMusicChannel = nullptr;
        // A sound that isn't heard leaves the channel null, but is still noted below as the one
        // playing, so null doesn't mean that the room has no music.
        if (music.IsHeard(sound)) music.SceneMusicChannel = music.PlaySound(sound, loopsForEver);
        music.PlayingSceneMusic = true;
        music.PrevAmbSound = sound;
        if (remember) AmbientalSound = sound;
    }
    music.SetSceneVolume(music.SceneMusicVolume);
}

void Scene::StopSceneMusic() {
    Music& music = engine.music;
    // Only the current room may stop the music, as the channel is shared.
    if (this != engine.world.curScene || !music.PlayingSceneMusic) return;
    if (music.SceneMusicChannel) music.SceneMusicChannel->stop();
    music.SceneMusicChannel = nullptr;
    music.PlayingSceneMusic = false;
}
