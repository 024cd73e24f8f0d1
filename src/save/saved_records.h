#pragma once

#include <map>
#include <string>
#include <string_view>

#include "save/save_codec.h"

class Engine;
class SlotFile;

// Writes and reads the records of all kinds. A value that is still as the room scripts have made it is left
// out, so that a later version may make it differently.
class SavedRecords {
public:
    explicit SavedRecords(const SaveCodec& with) : codec(with) {}

    void RememberBuilt();  // before play begins
    void Write(SlotFile& slot) const;
    bool Read(const SlotFile& slot);    // false if something that every game has is missing
    std::vector<int> tasksWithoutClip;  // whose clip no longer exists

private:
    const SaveCodec& codec;
    std::map<std::string_view, std::map<int, std::string>> built;  // by kind and number
};
