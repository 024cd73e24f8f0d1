#pragma once

#include <initializer_list>
#include <map>

#include "stage/stage.h"

// Keys and drawn buttons that the player holds down, or has tapped since the last check: a quick tap between
// two frames counts, too. Mouse and fingers can press several buttons at once.
class Controls {
public:
    void listen(Stage& stage);

    bool holds(Clip button, std::initializer_list<int> keysForIt) const;
    void forgetTaps();
    void forgetAll();  // what is held down counts only once it is pressed again

private:
    struct Press {
        Point at;
        bool isOver = false;
    };
    using Presses = std::map<int, Press>;  // by key or finger

    static void move(Presses& presses, int which, Point to);
    static void end(Presses& presses, int which);

    Presses keys, fingers;
    Stage* heard = nullptr;
};
