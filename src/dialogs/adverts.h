#pragma once

#include <functional>
#include <memory>

#include "dialogs/ad_network.h"
#include "stage/stage.h"

class Engine;

// Adverts between rooms (REQUEST_AD, SHOW_AD) and for hints, in games that want them: Document::AdsEnabled.
// While one is seen, the game stands still. Nobody waits long for one, or is punished if it can't be had.
class Adverts {
public:
    explicit Adverts(Engine& game);

    // --- when the program starts
    void InitAds(std::function<void()> continueAfterAd);  // that one ends the pause for an advert
    void PrivacyLoadConsentForm() { loadConsentForm(true); }
    bool ConsentValidated = false;   // the player has been asked, if need be; the title waits for it
    bool ConsentFormLoaded = false;  // so he may think again, in the menu

    // --- between rooms
    bool TooSoon() const;  // after the one before
    void RequestAd();
    bool IsAwaited() const { return loadTimeouts[AdNetwork::interstitial] && !TimedOut; }
    bool IsAdReady() const { return network->isLoaded(AdNetwork::interstitial); }
    void ShowAd(AdNetwork::Kind kind);
    bool IsSeen() const { return AdShowing; }

    // --- a hint that is new to the player costs one
    bool OfferHint();        // false: he gets it without
    void WatchHintAdvert();  // he takes the offer
    void GrantHint();        // he has seen the advert to its end
    void Hide();             // it, and the offer

    Engine& engine;
    std::unique_ptr<AdNetwork> network;
    static constexpr double MinInterval = 30;  // seconds
    double NextAdTime = 0;                     // milliseconds

private:
    using Kind = AdNetwork::Kind;
    using Event = AdNetwork::Event;
    using Consent = AdNetwork::Consent;

    void loadConsentForm(bool show);
    void validateConsent();
    void load(Kind kind, int tries = 2);
    void endLoad(Kind kind);
    void hear(Kind kind, Event event);
    Clip offer() const;
    bool playerWaits(Kind kind) const;  // in front of the offer

    std::function<void()> ContinueAfterAd;
    Stage::Timer loadTimeouts[2] = {};  // of each kind, while it is loaded
    bool TimedOut = false;              // one between rooms didn't come: nobody waits for another
    bool AdShowing = false;             // the game stands still for it
};
