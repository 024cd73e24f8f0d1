#pragma once

#include <string>
#include <string_view>

#include "stage/clip.h"

class Engine;
struct Item;
struct Scene;

// Who is drawn in front of whom, and how large in the distance.
class Depth {
public:
    explicit Depth(Engine& game) : engine(game) {}

    void sortDepths();
    std::string DescribeOrder() const;  // for the log of test builds

    // --- how large (proximity.cpp)
    // Scales a figure by its place between the two lines of its room, or by marks of its own; without one:
    // the figure played. `beyondLines`: also where it stands farther or nearer than they reach.
    void ProcessProximity(Clip figure = {}, bool beyondLines = false);
    // These clips of its room, joined by ";", tell how large it is: the nearest first.
    void AddProximityMovies(Item& figure, std::string_view names);

    Engine& engine;
    bool CheckVisibilityEnterFrame = false;  // sort at the end of this frame
    bool VisibilityDisabled = false;
    bool CheckProximity = true;
    bool MultiCharacterMode = false;
    bool CharacterAlwaysForward = false, CharacterAlwaysBackward = false;

private:
    void sortAroundWalker(Clip walker);
    void sortTypeFor(Item& item, Clip walker, const Rect& block, bool forced);
    void sortMultiCharacter(Scene& scene);  // depth_groups.cpp
};
