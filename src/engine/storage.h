#pragma once

#include <optional>
#include <string>
#include <string_view>

class Engine;
class Files;

// The player's files: small texts in folders of their own. A marker beside each says that it is plain text.
// Early versions of the game compressed their files and left no marker; those can still be read.
class Storage {
public:
    explicit Storage(Engine& game) : engine(game) {}

    void BuildStorageFolders();  // without them nothing is kept from game to game

    // False if that failed; the old file is then still intact.
    bool WriteFile(const std::string& folder, std::string_view name, std::string_view text);
    bool AppendToFile(const std::string& folder, std::string_view name, std::string_view text);
    // Nothing if there is no such file, or it can't be read.
    std::optional<std::string> ReadFile(const std::string& folder, std::string_view name) const;
    bool HasFile(const std::string& folder, std::string_view name) const;

    // --- the one saved game; an empty file counts as none
    void DetectSavedGame();
    void EraseSlotFile();
    void SetSlotFileAside();  // renames an unreadable one, so that it can still be repaired
    bool MoveSave(std::string_view name, std::string_view other);  // works on a full disk, too

    Engine& engine;
    bool SaveExists = false;
    bool SaveIsOfOldGame = false;        // the current game is new and was never saved
    bool SavingAllowed = false;          // the folders are there
    bool OpenElsewhere = false;          // another window runs this game: only that one may write
    std::string GameFolder, SlotFolder;  // files for all games; the one saved game
    static constexpr std::string_view SlotName = "Player1", slotFile = "slot1.txt",
                                      slotFileBefore = "slot1_before.txt";  // the save before it

private:
    Files& files() const;
};
