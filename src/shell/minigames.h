#pragma once

#include <string>
#include <string_view>

#include "engine/list.h"
#include "stage/clip.h"

class Engine;
class SavedFields;

// A room clip with a game of its own. The clip has functions Process, Pause, Restart and Reset, and sets the
// state itself.
struct Minigame {
    enum : int { Stopped = 101, Running = 102, Paused = 103, Frozen = 104 };

    int Index = 0;
    std::string Name;
    Clip Movie;
    int State = Stopped;
};

void savedFields(Minigame& game, SavedFields& visit);

class Minigames {
public:
    explicit Minigames(Engine& game) : engine(game) {}

    Minigame* AddMinigame(std::string name, Clip clip);
    Minigame* FindMinigame(std::string_view name);
    void ProcessMinigames();  // once a frame
    void PauseMinigames();
    void RestartMinigames();
    bool IsPlayed() const;  // one of them is running

    Engine& engine;
    Records<Minigame> all;
    std::string MinigameIds;
};
