#pragma once

#include <string>
#include <string_view>
#include <utility>
#include <vector>

// What a saved game consists of: named texts ("Engine.txt", "Items.txt" ...) that lie one after another in a
// single file. It is written at once, so a save that is cut short changes nothing.
class SlotFile {
public:
    void ClearSlotText() { sections.clear(); }
    void WriteSection(std::string name, std::string text);
    const std::string* ReadSection(std::string_view name) const;  // the first of that name

    std::string SlotText() const;
    // A section that was cut off is left out; anything else is no section.
    void ParseSlotText(std::string_view text);

private:
    std::vector<std::pair<std::string, std::string>> sections;
};
