#include <algorithm>
#include <ranges>

#include "dialogs/hints.h"
#include "engine/document.h"
#include "engine/engine.h"
#include "engine/progress.h"
#include "engine/storage.h"
#include "engine/words.h"
#include "save/saved_games.h"
#include "world/flags.h"

// The files of a saved game: the slot, and the version that wrote it. In the slot: the hints that there were.

static constexpr std::string_view versionFile = "game_version.txt", hintsSection = "hints_cache.txt";

// --- the slot; empty: there is no saved game

bool SavedGames::ReadSlotFile() {
    return slot.ParseSlotText(
        engine.storage.ReadFile(engine.storage.SlotFolder, Storage::slotFile).value_or(""));
}

bool SavedGames::WriteSlotFile() {
    const bool written =
        engine.storage.WriteFile(engine.storage.SlotFolder, Storage::slotFile, slot.SlotText());
    if (written) NewVersionSaved = engine.progress.NewVersion;
    return written;
}

// --- versions: "NEW_VERSION|saved with|begun with"; early ones wrote only one, and their games can't be read

void SavedGames::ReadVersionFile() {
    const std::string text = engine.storage.ReadFile(engine.storage.GameFolder, versionFile).value_or("");
    const std::vector<std::string> fields = split(text, '|');
    if (text.empty() || fields.size() > 3) return;
    SaveIncompatible = fields.size() == 1;
    SavedBuild = fields[SaveIncompatible ? 0 : 1];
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
