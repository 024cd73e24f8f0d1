#include "engine/storage.h"

#include <zlib.h>

#include "engine/document.h"
#include "engine/engine.h"
#include "stage/files.h"

namespace {

// "slot1.txt" has the marker "slot1_nocomp.txt".
std::string markerName(std::string_view name) {
    const size_t point = name.find('.');
    return std::string(name.substr(0, point)) + "_nocomp" + std::string(name.substr(point));
}

// Nothing if it isn't packed, or is longer than any file of the game.
std::optional<std::string> unpacked(const std::string& packed) {
    constexpr uLongf shortest = 1 << 20, longest = 64 << 20;
    std::string text;
    for (uLongf room = shortest; room <= longest; room *= 4) {
        text.resize(room);
        uLongf length = room;
        const int result = uncompress(reinterpret_cast<Bytef*>(text.data()), &length,
                                      reinterpret_cast<const Bytef*>(packed.data()), packed.size());
        text.resize(length);
        if (result == Z_OK) return text;
        if (result != Z_BUF_ERROR) return {};
    }
    return {};
}

}  // namespace

// Those who make the game find the files of their builds on the desktop.
Files& Storage::files() const {
    return engine.document.testBuild() ? engine.stage.desktop() : engine.stage.files();
}

void Storage::BuildStorageFolders() {
    const Document& document = engine.document;
    GameFolder = (document.testBuild() ? document.GameServer + "/" : "") + document.GameId;
    SlotFolder = GameFolder + "/" + std::string(SlotName);
    SavingAllowed = files().makeFolder(SlotFolder);
    OpenElsewhere = !files().claim(GameFolder + "/open");
}

// One that can't be read is a saved game too: nothing may write over it unasked. So is one that is gone while
// the save before it is there.
void Storage::DetectSavedGame() {
    SaveExists = HasFile(SlotFolder, slotFile) ? ReadFile(SlotFolder, slotFile) != ""
                                               : HasFile(SlotFolder, slotFileBefore);
}

// The game in it is finished. An old one that it never replaced is kept beside it.
void Storage::EraseSlotFile() {
    if (SaveIsOfOldGame) MoveSave(slotFile, slotFileBefore);
    WriteFile(SlotFolder, slotFile, "");
    SaveExists = false;
}

void Storage::SetSlotFileAside() {
    std::string name;
    for (int number = 1; name.empty() || HasFile(SlotFolder, name); ++number)
        name = "slot1_unreadable_" + std::to_string(number) + ".txt";
    MoveSave(slotFile, name);
}

bool Storage::MoveSave(std::string_view name, std::string_view other) {
    return !OpenElsewhere &&
           files().rename(SlotFolder + "/" + std::string(name), SlotFolder + "/" + std::string(other));
}

// The marker comes second: a plain text that a crash left without one is read all the same.
bool Storage::WriteFile(const std::string& folder, std::string_view name, std::string_view text) {
    if (OpenElsewhere || !files().write(folder + "/" + std::string(name), text)) return false;
    files().write(folder + "/" + markerName(name), "YES");
    return SavingAllowed = true;  // there may have been no room for the folders before
}

bool Storage::AppendToFile(const std::string& folder, std::string_view name, std::string_view text) {
    return SavingAllowed && !OpenElsewhere && files().append(folder + "/" + std::string(name), text);
}

std::optional<std::string> Storage::ReadFile(const std::string& folder, std::string_view name) const {
    std::optional<std::string> content = files().read(folder + "/" + std::string(name));
    if (!content || HasFile(folder, markerName(name))) return content;
    std::optional<std::string> text = unpacked(*content);
    return text ? text : content;
}

bool Storage::HasFile(const std::string& folder, std::string_view name) const {
    return files().exists(folder + "/" + std::string(name));
}
