#pragma once

#include <optional>
#include <string>
#include <string_view>

class Engine;
class Files;

// The player's files: small texts in folders of their own. Beside each lies a marker that says that it is
// plain text. Early versions of the game packed their files and left no marker; those are still read.
class Storage {
public:
    explicit Storage(Engine& game) : engine(game) {}

    void BuildStorageFolders();  // without them nothing is kept from game to game

    // False if it did not work; the old file is then still there, whole.
    bool WriteFile(const std::string& folder, std::string_view name, std::string_view text);
    bool AppendToFile(const std::string& folder, std::string_view name, std::string_view text);
    // Nothing if there is no such file, or it can't be read.
    std::optional<std::string> ReadFile(const std::string& folder, std::string_view name) const;
    bool HasFile(const std::string& folder, std::string_view name) const;

    // --- the one saved game; an empty file is none
    void DetectSavedGame();
    void EraseSlotFile();
    void SetSlotFileAside();  // it can't be read; somebody may still mend it
    bool MoveSave(std::string_view name, std::string_view other);  // needs no room on the disk

    Engine& engine;
    bool SaveExists = false;
    bool SaveIsOfOldGame = false;        // a new one is played, and was never saved
    bool SavingAllowed = false;          // the folders are there
    bool OpenElsewhere = false;          // another window plays this game: only it may write
    std::string GameFolder, SlotFolder;  // what holds for the game; the one saved game
    static constexpr std::string_view SlotName = "Player1", slotFile = "slot1.txt",
                                      slotFileBefore = "slot1_before.txt";  // the save before it

private:
    Files& files() const;
};
