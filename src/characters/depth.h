#pragma once

#include <string>
#include <string_view>

#include "stage/clip.h"

class Engine;
struct Item;
struct Scene;

// Which characters and items are drawn in front, and how distance scales them.
class Depth {
public:
    explicit Depth(Engine& game) : engine(game) {}

    void sortDepths();
    std::string DescribeOrder() const;  // for the log of test builds

    // --- size (proximity.cpp)
    // Scales a character by its position between the two lines of its room, or by its own marks; by default,
    // the player's character. `beyondLines`: also if it stands outside the two lines.
    void ProcessProximity(Clip figure = {}, bool beyondLines = false);
    // Adds clips of the room, joined by ";", as marks for the character's size: the nearest first.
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
