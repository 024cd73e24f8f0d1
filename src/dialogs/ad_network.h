#pragma once

#include <functional>

// The interface to an advert network. To add one, derive a class from this, assign it to Adverts::network
// where main.cpp creates the engine, and set Document::AdsEnabled. Without one, a drawn advert is shown.
//
// It answers on the game's own thread, at once, late or never, but not after it has been destroyed.
class AdNetwork {
public:
    using Answer = std::function<void(bool)>;

    virtual ~AdNetwork() = default;
    virtual bool isSupported() = 0;  // by this device

    // --- consent to the use of the player's data
    enum class Consent { undetermined, notRequired, required, obtained };
    virtual Consent consent() = 0;             // as far as it is known by now
    virtual void updateConsent(Answer) = 0;    // true: now it is up to date
    virtual void loadConsentForm(Answer) = 0;  // the question to the player; false: there is none
    virtual void showConsentForm(std::function<void()> closed) = 0;  // calls back even if it can't be shown

    // --- adverts, once consent is settled
    enum Kind { interstitial, rewarded };  // between two rooms; for a hint
    virtual void initialise(std::function<void()> ready) = 0;
    virtual void load(Kind, Answer) = 0;  // false: none available; if asked again meanwhile, may answer once
    virtual bool isLoaded(Kind) = 0;
    // In this order. Earned: the player has seen enough for a hint. After `shown`, `closed` must follow.
    enum class Event { shown, earned, closed, failed };
    virtual void show(Kind, std::function<void(Event)> tell) = 0;
};
