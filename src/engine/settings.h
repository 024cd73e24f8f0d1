#pragma once

class Engine;

// What the player chose: kept from game to game.
class Settings {
public:
    explicit Settings(Engine& game) : engine(game) {}

    void ReadSettings();  // and settles the language
    bool SaveSettings();  // false if it did not work

    Engine& engine;
    bool MusicEnabled = true, SoundEnabled = true, AutoSaveEnabled = true;
    int ReadingSpeed = 1;  // 0 short, 1 normal, 2 long
};
