#pragma once

class Engine;

// The player's choices, kept from game to game.
class Settings {
public:
    explicit Settings(Engine& game) : engine(game) {}

    void ReadSettings();  // and sets the language
    bool SaveSettings();  // false if that failed

    Engine& engine;
    bool MusicEnabled = true, SoundEnabled = true, AutoSaveEnabled = true;
    int ReadingSpeed = 1;  // 0 short, 1 normal, 2 long
};
