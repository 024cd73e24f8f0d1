#pragma once

class Engine;

// There are none in this game. What saved games know of them:
class Adverts {
public:
    explicit Adverts(Engine& game) : engine(game) {}

    Engine& engine;
    bool InPrevAdIntroTimer = false, InAdIntroTimer = false, InShowingAdTimeoutTimer = false;
};
