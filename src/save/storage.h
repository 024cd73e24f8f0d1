#pragma once

#include <optional>
#include <string>
#include <string_view>

class Engine;

// The player's folder.
class Storage {
public:
    explicit Storage(Engine& game) : engine(game) {}

    void BuildStorageFolders();
    bool WriteFile(std::string_view name, std::string_view text);
    std::optional<std::string> ReadFile(std::string_view name) const;
    void EraseSlotFile();

    Engine& engine;
    bool SavingAllowed = false;                  // the folder can be written
    static constexpr bool SaveAvailable = true;  // this build has saved games
};
