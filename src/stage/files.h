#pragma once

#include <filesystem>
#include <map>
#include <optional>
#include <string>
#include <string_view>

// A folder of the player's device. Names are relative to it ("slot/slot1.txt"); one that leads out is
// refused. Text is UTF-8, line ends stay as they are. A write goes to a second file that then takes the name,
// so a crash leaves the old one whole; it makes the folders that are missing.
class Files {
public:
    explicit Files(std::filesystem::path folder);  // empty: kept in memory

    bool makeFolder(std::string_view name);
    bool exists(std::string_view name) const;
    std::optional<std::string> read(std::string_view name) const;
    bool write(std::string_view name, std::string_view content);
    bool append(std::string_view name, std::string_view content);  // to the file itself
    bool remove(std::string_view name);
    bool rename(std::string_view name, std::string_view other);  // also what can't be read
    // A file that one program at a time can have, until it ends in whatever way. False if another has it.
    bool claim(std::string_view name);

private:
    bool isFolderInMemory(const std::filesystem::path& path) const;

    std::filesystem::path folder;
    std::map<std::string, std::string, std::less<>> memory;  // folders end in "/"
};
