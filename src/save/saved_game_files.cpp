#include <algorithm>
#include <optional>
#include <ranges>

#include "dialogs/hints.h"
#include "dialogs/screens.h"
#include "engine/document.h"
#include "engine/engine.h"
#include "engine/progress.h"
#include "engine/storage.h"
#include "engine/words.h"
#include "save/saved_games.h"
#include "world/flags.h"

// The files of a saved game: the slot, which also lists the known hints, and the version that wrote it.

static constexpr std::string_view versionFile = "game_version.txt", hintsSection = "hints_cache.txt";

// --- the slot; if it is empty, there is no saved game

bool SavedGames::ReadSlotFile() {
    const std::string_view file = playsSaveBefore ? Storage::slotFileBefore : Storage::slotFile;
    return slot.ParseSlotText(engine.storage.ReadFile(engine.storage.SlotFolder, file).value_or(""));
}

// The text of a file, if it is an undamaged saved game.
static std::optional<std::string> readSound(const Storage& storage, std::string_view file) {
    std::optional<std::string> text = storage.ReadFile(storage.SlotFolder, file);
    return text && SlotFile().ParseSlotText(*text) ? text : std::nullopt;
}

// The replaced save becomes the backup only after the new one has been written.
bool SavedGames::WriteSlotFile() {
    if (playsSaveBefore) GoBackToSaveBefore();  // this may be possible by now
    Storage& storage = engine.storage;
    std::optional<std::string> replaced;
    if (storage.SaveIsOfOldGame)
        MakeRoomForNewGame();  // a whole game is worth more than a save, so it is backed up first
    else
        replaced = readSound(storage, Storage::slotFile);
    if (!storage.WriteFile(storage.SlotFolder, Storage::slotFile, slot.SlotText())) {
        if (!storage.HasFile(storage.SlotFolder, Storage::slotFile))  // undoes MakeRoomForNewGame()
            storage.MoveSave(Storage::slotFileBefore, Storage::slotFile);
        return false;
    }
    if (replaced) storage.WriteFile(storage.SlotFolder, Storage::slotFileBefore, *replaced);
    storage.SaveIsOfOldGame = false;
    NewVersionSaved = engine.progress.NewVersion;
    return true;
}

// After going back both files are the same: if that save fails, too, there is no other.
bool SavedGames::HasSaveBefore() const {
    if (playsSaveBefore) return false;
    const Storage& storage = engine.storage;
    const std::optional<std::string> before = readSound(storage, Storage::slotFileBefore);
    return before && before != storage.ReadFile(storage.SlotFolder, Storage::slotFile);
}

// Copies an undamaged saved game, or moves it if the disk is full.
static bool putInPlace(Storage& storage, std::string_view file, std::string_view place) {
    const std::optional<std::string> save = readSound(storage, file);
    return save && (storage.WriteFile(storage.SlotFolder, place, *save) || storage.MoveSave(file, place));
}

// If nothing can be written, the backup is played from its own file.
void SavedGames::GoBackToSaveBefore() {
    engine.storage.SetSlotFileAside();
    playsSaveBefore = !putInPlace(engine.storage, Storage::slotFileBefore, Storage::slotFile);
}

void SavedGames::MakeRoomForNewGame() {
    if (!putInPlace(engine.storage, Storage::slotFile, Storage::slotFileBefore))
        engine.storage.SetSlotFileAside();
}

// A player who has begun a new game by mistake leaves while its intro is still running.
bool SavedGames::YieldsToOldGame() const {
    return engine.storage.SaveIsOfOldGame && engine.screens.SkipIntroText.visible();
}

// --- versions: "NEW_VERSION|saved with|begun with"; early ones wrote only one. Whether a game can be read
// depends on the slot alone.

void SavedGames::ReadVersionFile() {
    const std::string text = engine.storage.ReadFile(engine.storage.GameFolder, versionFile).value_or("");
    const std::vector<std::string> fields = split(text, '|');
    if (text.empty() || fields.size() > 3) return;
    SavedBuild = fields[fields.size() == 1 ? 0 : 1];
    engine.document.StartedVersion = fields.back();
}

bool SavedGames::WriteVersionFile() {
    return engine.storage.WriteFile(
        engine.storage.GameFolder, versionFile,
        "NEW_VERSION|" + engine.document.VersionRelease + "|" + engine.document.StartedVersion);
}

// --- hints

void SavedGames::ReadHints() {
    const std::string* text = slot.ReadSection(hintsSection);
    const std::vector<std::string> known = split(text ? *text : "", ';');
    int last = 0;
    for (const std::string& name : std::views::reverse(known))
        if ((last = engine.hints.HintIndex(name))) break;
    for (int number = 1; number < last; ++number) {
        const std::string& name = engine.hints.all[number].Name;
        if (std::ranges::find(known, name) == known.end() && !engine.flags.HasFlag(name))
            engine.flags.SetFlag(name);
    }
}

void SavedGames::WriteHints() {
    std::string names;
    for (const Hints::Hint& hint : engine.hints.all) names += (names.empty() ? "" : ";") + hint.Name;
    slot.WriteSection(std::string(hintsSection), names);
}
