#pragma once

#include "world/blocking.h"

class Engine;
struct Item;

// What the player may not touch now.
class InputBlocks : public Blocking {
public:
    explicit InputBlocks(Engine& game) : engine(game) {}

    void SetInputBlocked(bool blocked);  // everything, without exceptions
    void BlockMouse() { MouseBlocked = true; }
    void UnblockMouse() { MouseBlocked = false; }
    void UnblockAllInput();

    // --- may the player do this now?
    bool CanTap(const Item& item) const;     // an item in the room
    bool CanDrag(const Item& item) const;    // one in the inventory, to take it in hand
    bool CanDropOn(const Item& item) const;  // either kind, to use an item on it
    bool everythingBlocked() const { return MouseDisabled && MenuSceneBlocked && WalkBlocked; }
    // The hero only looks into this room, from the previous one: he isn't seen in it, and can tap few things.
    bool heroLooksIn() const;

    std::string DescribeMouseState() const;  // for the bug report

    Engine& engine;
    bool MouseBlocked = false;             // while a main friend runs
    bool MouseDisabled = false;            // no taps at all
    bool MouseStateCharacterMode = false;  // the blocks are those of the character that is played
};
