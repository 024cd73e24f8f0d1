#pragma once

#include <functional>
#include <string>
#include <string_view>

#include "engine/list.h"
#include "save/save_codec.h"
#include "save/saved_clips.h"
#include "save/saved_records.h"
#include "save/slot_file.h"

class Engine;

// What a clip with code of its own saves: it gives a text, and gets it back.
struct SaveHook {
    std::string Name;
    std::function<std::string()> Save;
    std::function<void(const std::string&)> Load;
};

// Writes and reads the saved game: all changes since the world was built, in records and clips, and the texts
// of the hooks. Reading creates nothing; it changes the world that the room scripts have just built.
class SavedGames {
public:
    explicit SavedGames(Engine& game) : engine(game) {}

    void RememberBuiltWorld();  // once it is complete, before anything happens in it
    // Both in one step; false if it did not work.
    bool SaveGame();          // during a pause. If it fails, the last good save stays
    bool LoadGame();          // into a world that has just been built; the game is then paused
    bool JustLoaded() const;  // a minute of play ago, or less

    // --- its files (saved_game_files.cpp)
    bool ReadSlotFile();         // the save to be played; false if it is damaged
    bool WriteSlotFile();        // the sections gathered in `slot`; false if it did not work
    bool HasSaveBefore() const;  // an undamaged one that differs from the slot
    void GoBackToSaveBefore();
    // The save in the slot was refused but can't be replaced, so this game and the next play the backup.
    bool playsSaveBefore = false;
    void MakeRoomForNewGame();     // backs up the save in the slot
    bool YieldsToOldGame() const;  // the new game has hardly begun: leaving doesn't save it
    void ReadVersionFile();
    bool WriteVersionFile();
    void ReadHints();  // steps that this version has inserted among the known ones count as done
    void WriteHints();

    SaveHook* AddSaveHook(std::string name);  // halts the game if there is one of that name
    SaveHook* FindSaveHook(std::string_view name);

    Engine& engine;
    bool NewGame = false, ResumingSavedGame = false;  // what the player chose on the title
    std::string SavedBuild;                           // version of the program that saved it
    SlotFile slot;

    bool Loading = false;     // clips are being put back as they were
    int NewVersionSaved = 0;  // game frame of the last save

    // --- autosave: after 12 minutes, or a minute later if a friend is running
    static constexpr int AutoSaveInterval = 720, AutoSaveGrace = 60;  // seconds
    double AutoSaveClockStart = 0;                                    // milliseconds

    Records<SaveHook> SaveHooks;

private:
    void writeHooks();
    void readHooks();
    void putInOrder();  // after_load.cpp

    static constexpr int never = -1'000'000;
    int frameOfLoad = never;
    SaveCodec codec{engine};
    SavedRecords records{codec};
    SavedClips clips{codec};
};
