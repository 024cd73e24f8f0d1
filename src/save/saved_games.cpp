/*
 * Runs a whole save or load in a fixed order over the parts that hold the state: hints, hooks,
 * clips, records and the tables of numbers, all of which pass through the one slot.
 * RememberBuiltWorld() must have run before SaveGame(), because clips and records write only what
 * differs from it.
 */
#include "save/saved_games.h"

#include <exception>

#include "engine/engine.h"
#include "engine/log.h"
#include "engine/progress.h"

void SavedGames::RememberBuiltWorld() {
    records.RememberBuilt();
    clips.RememberBuilt();
}

// If no frame was played since the last save, there is nothing to write.
bool SavedGames::SaveGame() {
    if (NewVersionSaved == engine.progress.NewVersion) return true;
    try {
        slot.ClearSlotText();
        WriteHints();
        writeHooks();
        clips.Write(slot);
        records.Write(slot);
        codec.WriteIdTables(slot);
    } catch (const std::exception& error) {
        engine.log.Trace(std::string("The game can't be saved: ") + error.what());
        return false;
    }
    // The slot comes last: if the version file can't be written, the slot's file isn't touched.
    // Only WriteSlotFile() sets NewVersionSaved, so after a failure the next call tries again.
    return WriteVersionFile() && WriteSlotFile();
}

bool SavedGames::LoadGame() {
    if (!ReadSlotFile()) return false;
    Loading = true;
    try {
        // The tables come first because records.Read() translates saved numbers through them.
        codec.ReadIdTables(slot);
        clips.Read(slot);
        if (!records.Read(slot)) throw std::runtime_error("parts of it are missing");
        putInOrder();
        ReadHints();
        readHooks();
    } catch (const std::exception& error) {
        engine.log.Trace(std::string("The saved game can't be read: ") + error.what());
        engine.stop();
    }
    Loading = false;
    frameOfLoad = engine.progress.NewVersion;
    return !engine.GameOver;
}

bool SavedGames::JustLoaded() const {
    constexpr int aMinute = 1500;
    // Before any load, frameOfLoad is a million frames below zero, so the difference is far too
    // large.
    return engine.progress.NewVersion - frameOfLoad < aMinute;
}

// --- what clips with code of their own save

static std::string sectionOf(const SaveHook& hook) { return hook.Name + "_cd.txt"; }

void SavedGames::writeHooks() {
    for (const SaveHook* hook : SaveHooks) slot.WriteSection(sectionOf(*hook), escaped(hook->Save()));
}

// A clip that can't read what it saved starts as if it were new.
void SavedGames::readHooks() {
    for (const SaveHook* hook : SaveHooks) {
        const std::string* text = slot.ReadSection(sectionOf(*hook));
        // An empty text is not handed to Load, so a hook can't tell it from a missing one.
        if (!text || text->empty()) continue;
        try {
            hook->Load(unescaped(*text));
        } catch (const std::exception& error) {
            engine.log.Trace(hook->Name + " can't read what it has saved: " + error.what());
        }
    }
}

SaveHook* SavedGames::AddSaveHook(std::string name) {
    // The name also names the section, so two hooks of one name would overwrite each other's text.
    // Callers get null then.
    if (FindSaveHook(name)) {
        engine.HaltEngine("two clips save something under the name " + name);
        engine.stage.root().setAlpha(0);
        return nullptr;
    }
    auto hook = std::make_unique<SaveHook>();
    hook->Name = std::move(name);
    return SaveHooks.add(std::move(hook));
}

SaveHook* SavedGames::FindSaveHook(std::string_view name) {
    for (SaveHook* hook : SaveHooks)
        if (hook->Name == name) return hook;
    return nullptr;
}
