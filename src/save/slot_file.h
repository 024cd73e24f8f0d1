#pragma once

#include <string>
#include <string_view>
#include <utility>
#include <vector>

// The content of a saved game: named texts ("Engine.txt", "Items.txt" ...), one after another in a single
// file. It is written in one step, so an interrupted save changes nothing; and it ends with a checksum, which
// reveals damage.
class SlotFile {
public:
    void ClearSlotText() { sections.clear(); }
    void WriteSection(std::string name, std::string text);
    const std::string* ReadSection(std::string_view name) const;  // the first of that name

    std::string SlotText() const;
    bool ParseSlotText(std::string_view text);  // false, and no sections, if it is damaged
    // The last 8 characters of the file, computed from all before them.
    static std::string checksumOf(std::string_view text);

private:
    std::vector<std::pair<std::string, std::string>> sections;
};
