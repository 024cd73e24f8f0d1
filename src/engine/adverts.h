#pragma once

class Engine;

// Adverts between rooms and for hints. On desktops they are simulated.
class Adverts {
public:
    explicit Adverts(Engine& game) : engine(game) {}

    void AdvertClosed() {}  // none is shown yet

    Engine& engine;
    bool AdShowing = false;
    bool RewardedAdPending = false, RewardSkipped = false, AdsTimedOut = false;
    bool InPrevAdIntroTimer = false, InAdIntroTimer = false, InShowingAdTimeoutTimer = false;
};
