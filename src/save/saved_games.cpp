#include "save/saved_games.h"

#include "engine/engine.h"
#include "shell/pointer.h"

// There are no saved games yet. One that another version of the game left is kept, and the game begins anew.
bool SavedGames::SaveGame() { return true; }
bool SavedGames::LoadGame() {
    ResumingSavedGame = false;
    engine.pointer.InstallPointerDown();
    return false;
}

SaveHook* SavedGames::AddSaveHook(std::string name) {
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
