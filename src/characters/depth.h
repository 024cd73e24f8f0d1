#pragma once

#include "stage/clip.h"

class Engine;

// Who is drawn in front of whom, and how large in the distance.
class Depth {
public:
    explicit Depth(Engine& game) : engine(game) {}

    void sortDepths();
    void ProcessProximity(Clip character, bool beyondLines = false);  // scales it by its place in the room

    Engine& engine;
    bool CheckVisibilityEnterFrame = false;  // sort at the end of this frame
    bool VisibilityDisabled = false;
    bool CheckProximity = true;
    bool MultiCharacterMode = false;
    bool CharacterAlwaysForward = false, CharacterAlwaysBackward = false;
    Clip CurWalkingMovie;  // the figure sorted around
};
