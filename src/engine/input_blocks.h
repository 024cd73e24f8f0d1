#pragma once

#include "world/blocking.h"

class Engine;

// What the player may not touch now.
class InputBlocks : public Blocking {
public:
    explicit InputBlocks(Engine& game) : engine(game) {}

    void SetInputBlocked(bool blocked);  // everything, without exceptions
    void BlockMouse() { MouseBlocked = true; }
    void UnblockMouse() { MouseBlocked = false; }
    void BlockAllInput();
    void UnblockAllInput();

    Engine& engine;
    bool MouseBlocked = false;             // while a main friend runs
    bool MouseDisabled = false;            // no taps at all
    bool MouseStateCharacterMode = false;  // the blocks are those of the figure that is played
};
