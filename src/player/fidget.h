#pragma once

#include <functional>
#include <random>
#include <string>

#include "stage/geometry.h"

class Engine;

// Plays like a child: taps on everything, twice, too fast, and drags what can't be dragged. The same seed
// always plays the same. Finds what no written play covers: rooms in which the player gets stuck.
class Fidget {
public:
    using Run = std::function<std::string(int frames)>;  // what was wrong; "" if nothing was

    Fidget(Engine& game, unsigned seed, Run run) : engine(game), dice(seed), runFrames(std::move(run)) {}
    std::string play(int taps);

private:
    int roll(int sides) { return int(dice() % unsigned(sides)); }
    Point somewhere();
    Point target();
    bool leadsOut(Point point) const;
    std::string tap(Point point);
    std::string run(int frames);
    std::string complaint();

    Engine& engine;
    std::mt19937 dice;
    Run runFrames;
    size_t logged = 0;  // lines of the log that were there before
    int waited = 0;     // frames in which the player could do nothing
};
