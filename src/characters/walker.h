#pragma once

#include <vector>

#include "stage/clip.h"

class Engine;
struct MovieCharacter;
struct Walking;

// Finds paths and moves characters along them: one cell of the walk grid per frame.
class Walker {
public:
    explicit Walker(Engine& game) : engine(game) {}

    // Sends a character to a point of its room. The WALK task ends when it arrives. False: there is no path.
    bool ProcessTerrainClick(MovieCharacter& walker, Point target, Walking& task);
    void ProcessWalkingCharacters();  // one step of every walking character
    // Stops the character and ends its WALK task.
    void StopWalking(MovieCharacter* walker);

    Engine& engine;
    bool JumpToExits = true;  // the hero reaches exits at once, without walking

private:
    std::vector<Point> findWay(const MovieCharacter& walker, Point target, const Walking& task);
    void WalkStep(MovieCharacter& walker);
    void AdvanceOnPath(MovieCharacter& walker);
};
