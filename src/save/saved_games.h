#pragma once

#include <string>

class Engine;

// Writing and reading the saved game, a step a frame.
class SavedGames {
public:
    explicit SavedGames(Engine& game) : engine(game) {}

    bool SaveGame();  // one step; true when it has ended
    bool LoadGame();

    Engine& engine;
    bool NewGame = false, ResumingSavedGame = false;  // what the player chose on the title
    std::string StartedVersion;                       // of the program that began this game
    bool SaveExists = false, SaveIncompatible = false;

    bool Saving = false, SavePending = false, AutoSaving = false;
    int SavingState = -1, SaveStartDelay = 0;
    bool Loading = false, LoadStepBusy = false;
    int LoadingState = -1;
    int NewVersionSaved = 0;  // game frame of the last save
    bool ExitAfterSave = false, StayPausedAfterSave = false;

    // --- saving by itself: after 12 minutes, or a minute later if somebody is busy
    static constexpr int AutoSaveInterval = 720, AutoSaveGrace = 60;  // seconds
    double AutoSaveClockStart = 0;                                    // milliseconds
    bool ForceAutoSaveAd = false;
};
