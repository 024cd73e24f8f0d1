#pragma once

class Engine;

// Adverts between rooms (REQUEST_AD, SHOW_AD) and for hints, in games that want them: Document::AdsEnabled.
// No network sends any here; a drawn one stands in for them. While it is seen, the game stands still.
class Adverts {
public:
    explicit Adverts(Engine& game) : engine(game) {}

    bool TooSoon() const;  // after the one before
    void ShowTestAdvert(bool forHint = false);
    void Hide();  // it, and the offer

    // --- a hint that is new to the player costs one
    bool OfferHint();  // false: he gets it without
    void GrantHint();  // he has seen the advert to its end

    Engine& engine;
    static constexpr double LoadTimeout = 15, MinInterval = 30;  // seconds
    double NextAdTime = 0;                                       // milliseconds
    bool TimedOut = false;                                       // one didn't come: nobody waits for another
};
