#pragma once

#include <filesystem>
#include <map>
#include <optional>
#include <string>
#include <string_view>

// A folder on the player's device. Names are relative to it ("slot/slot1.txt"); one that leads outside is
// refused. Text is UTF-8, line ends stay as they are. write() fills a second file and then renames it, so a
// crash leaves the old one intact; it creates missing folders.
class Files {
public:
    explicit Files(std::filesystem::path folder);  // empty: kept in memory

    bool makeFolder(std::string_view name);
    bool exists(std::string_view name) const;
    std::optional<std::string> read(std::string_view name) const;
    bool write(std::string_view name, std::string_view content);
    bool append(std::string_view name, std::string_view content);  // directly, without a second file
    bool remove(std::string_view name);
    bool rename(std::string_view name, std::string_view other);  // works for unreadable files, too
    // Locks a file for this program until it exits or crashes. False if another program has the lock.
    bool claim(std::string_view name);

private:
    bool isFolderInMemory(const std::filesystem::path& path) const;

    std::filesystem::path folder;
    std::map<std::string, std::string, std::less<>> memory;  // folders end in "/"
};
