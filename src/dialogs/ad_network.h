#pragma once

#include <functional>

// What a network must offer to bring adverts into the game. Whoever has one derives a class from this. Where
// main.cpp makes the engine, he hands it to Adverts::network and switches Document::AdsEnabled on. Without
// one, a drawn advert stands in for all.
//
// It answers on the game's own thread, at once, late or never; and no more when it is destroyed.
class AdNetwork {
public:
    using Answer = std::function<void(bool)>;

    virtual ~AdNetwork() = default;
    virtual bool isSupported() = 0;  // by this device

    // --- may it use what it knows of the player?
    enum class Consent { undetermined, notRequired, required, obtained };
    virtual Consent consent() = 0;             // as far as it is known by now
    virtual void updateConsent(Answer) = 0;    // true: now it is up to date
    virtual void loadConsentForm(Answer) = 0;  // the question itself; false: there is none
    virtual void showConsentForm(std::function<void()> closed) = 0;  // also if it can't be shown

    // --- adverts, once that is settled
    enum Kind { interstitial, rewarded };  // between two rooms; for a hint
    virtual void initialise(std::function<void()> ready) = 0;
    virtual void load(Kind, Answer) = 0;  // false: none can be had; asked again meanwhile, it may answer once
    virtual bool isLoaded(Kind) = 0;
    // In this order. Earned: he has seen enough for a hint. Once it is shown, it must be closed at last.
    enum class Event { shown, earned, closed, failed };
    virtual void show(Kind, std::function<void(Event)> tell) = 0;
};
