#pragma once

#include <string>

class Engine;
struct MovieCharacter;

// Finds ways and walks them.
class Walker {
public:
    explicit Walker(Engine& game) : engine(game) {}

    void ProcessWalkingCharacters();  // one step of everybody who walks
    void StopWalking(MovieCharacter* character);

    Engine& engine;
    std::string curWalkMode;
    double DeltaX = 0, DeltaY = 0;
};
