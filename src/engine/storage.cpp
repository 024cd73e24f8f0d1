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

// Nothing if it isn't compressed, or is longer than any file of the game.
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

// Test builds keep their files on the desktop, where developers find them.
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

// An unreadable file counts as a saved game, so that it is never overwritten without asking. So does a
// missing one if the save before it is there.
void Storage::DetectSavedGame() {
    SaveExists = HasFile(SlotFolder, slotFile) ? ReadFile(SlotFolder, slotFile) != ""
                                               : HasFile(SlotFolder, slotFileBefore);
}

// Called when the game is finished. If it was never saved, the file still holds an older game, which is kept
// beside it.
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

// The marker is written second: if a crash prevents that, the plain text can still be read.
bool Storage::WriteFile(const std::string& folder, std::string_view name, std::string_view text) {
    if (OpenElsewhere || !files().write(folder + "/" + std::string(name), text)) return false;
    files().write(folder + "/" + markerName(name), "YES");
    return SavingAllowed = true;  // before, the disk may have been too full for the folders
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
