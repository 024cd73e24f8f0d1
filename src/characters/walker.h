#pragma once

#include <vector>

#include "stage/clip.h"

class Engine;
struct MovieCharacter;
struct Walking;

// Finds ways and walks them: one cell of the walk grid a frame.
class Walker {
public:
    explicit Walker(Engine& game) : engine(game) {}

    // Sends a figure to a point of its room. The WALK task ends when it is there. False: there is no way.
    bool ProcessTerrainClick(MovieCharacter& walker, Point target, Walking& task);
    void ProcessWalkingCharacters();  // one step of everybody who walks
    // Stands still from now on; its WALK task ends.
    void StopWalking(MovieCharacter* walker);

    Engine& engine;
    bool JumpToExits = true;  // nobody waits for the hero to reach a way out

private:
    std::vector<Point> findWay(const MovieCharacter& walker, Point target, const Walking& task);
    void WalkStep(MovieCharacter& walker);
    void AdvanceOnPath(MovieCharacter& walker);
};
