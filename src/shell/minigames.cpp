/*
 * Keeps the minigames and passes frame, pause and restart calls to their clips, chosen by State.
 * Pausing sets the state here, but restarting leaves it at Paused: the clip sets Running itself,
 * and until then ProcessMinigames passes it over.
 */
#include "shell/minigames.h"

#include <algorithm>

#include "engine/engine.h"
#include "engine/saved_fields.h"

Minigame* Minigames::AddMinigame(std::string name, Clip clip) {
    auto game = std::make_unique<Minigame>();
    // Counted before the game is added, so the first one gets index 1.
    game->Index = all.count() + 1;
    game->Name = std::move(name);
    game->Movie = clip;
    MinigameIds += game->Name + "|";
    return all.add(std::move(game));
}

Minigame* Minigames::FindMinigame(std::string_view name) {
    for (Minigame* game : all)
        if (game->Name == name) return game;
    return nullptr;
}

void Minigames::ProcessMinigames() {
    for (Minigame* game : all)
        if (game->State == Minigame::Running) game->Movie.call("Process");
}

void Minigames::PauseMinigames() {
    for (Minigame* game : all)
        if (game->State == Minigame::Running) {
            // The clip is told while its state is still Running; Paused then replaces whatever
            // state it set meanwhile.
            game->Movie.call("Pause");
            game->State = Minigame::Paused;
        }
}

void Minigames::RestartMinigames() {
    for (Minigame* game : all)
        if (game->State == Minigame::Paused) game->Movie.call("Restart");  // it may wait for the player
}

bool Minigames::IsPlayed() const {
    return std::ranges::any_of(all, [](const Minigame* game) { return game->State == Minigame::Running; });
}

// Only the state is visited; index, name and clip are what AddMinigame gave.
void savedFields(Minigame& game, SavedFields& visit) { visit("State", game.State); }
