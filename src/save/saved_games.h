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

// What a drawn clip with rules of its own wants to keep: it gives a text, and gets it back.
struct SaveHook {
    std::string Name;
    std::function<std::string()> Save;
    std::function<void(const std::string&)> Load;
};

// Writing and reading the saved game. It tells what has changed since the world was built: records, clips,
// and what hooks give. Reading makes nothing new; it changes the world that the room scripts have just built.
class SavedGames {
public:
    explicit SavedGames(Engine& game) : engine(game) {}

    void RememberBuiltWorld();  // once it is complete, before anything happens in it
    // Both in one step; false if it did not work.
    bool SaveGame();          // during a pause. A failure costs nothing: the last good game stays
    bool LoadGame();          // into a world that has just been built; it is paused then
    bool JustLoaded() const;  // a minute of play ago, or less

    // --- its files (saved_game_files.cpp)
    bool ReadSlotFile();         // what is to be played; false if it is damaged
    bool WriteSlotFile();        // the sections gathered in `slot`; false if it did not work
    bool HasSaveBefore() const;  // a sound one, and another than lies in the slot
    void GoBackToSaveBefore();
    // What lies in the slot was refused, and can't be moved away. The next game of this program must know.
    bool playsSaveBefore = false;
    void MakeRoomForNewGame();     // whatever lies in the slot is kept beside it
    bool YieldsToOldGame() const;  // nobody has played it yet: to leave doesn't save it
    void ReadVersionFile();
    bool WriteVersionFile();
    void ReadHints();  // steps that came into the game since, before the player's last one, are done
    void WriteHints();

    SaveHook* AddSaveHook(std::string name);  // halts the game if there is one of that name
    SaveHook* FindSaveHook(std::string_view name);

    Engine& engine;
    bool NewGame = false, ResumingSavedGame = false;  // what the player chose on the title
    std::string SavedBuild;                           // version of the program that saved it
    SlotFile slot;

    bool Loading = false;     // clips are being put back as they were
    int NewVersionSaved = 0;  // game frame of the last save

    // --- saving by itself: after 12 minutes, or a minute later if somebody is busy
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
