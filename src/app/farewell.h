#pragma once

#include "stage/stage.h"

// Saves the game when the program is ended from outside: its terminal closes, or the display goes away.
class Farewell {
public:
    explicit Farewell(Stage& stage);
    ~Farewell();
    Farewell(const Farewell&) = delete;
};
