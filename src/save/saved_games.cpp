#include "save/saved_games.h"

// There are no saved games yet.
bool SavedGames::SaveGame() { return true; }
bool SavedGames::LoadGame() { return true; }
