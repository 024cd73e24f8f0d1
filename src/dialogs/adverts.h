#pragma once

#include <functional>
#include <memory>

#include "dialogs/ad_network.h"
#include "stage/stage.h"

class Engine;

// Adverts between rooms (REQUEST_AD, SHOW_AD) and for hints, in games that set Document::AdsEnabled. The game
// pauses while one shows. The player never waits long for an advert, and loses nothing if none comes.
class Adverts {
public:
    explicit Adverts(Engine& game);

    // --- when the program starts
    void InitAds(std::function<void()> continueAfterAd);  // the callback ends the pause for an advert
    void PrivacyLoadConsentForm() { loadConsentForm(true); }
    bool ConsentValidated = false;   // the player has been asked, if need be; the title waits for this
    bool ConsentFormLoaded = false;  // so the player can change the answer in the menu

    // --- between rooms
    bool TooSoon() const;  // after the last advert
    void RequestAd();
    bool IsAwaited() const { return loadTimeouts[AdNetwork::interstitial] && !TimedOut; }
    bool IsAdReady() const { return network->isLoaded(AdNetwork::interstitial); }
    void ShowAd(AdNetwork::Kind kind);
    bool IsSeen() const { return AdShowing; }

    // --- a hint that is new to the player costs an advert
    bool OfferHint();        // false: the hint is free
    void WatchHintAdvert();  // the player accepts the offer
    void GrantHint();        // the advert was watched to its end, or none was available
    void Hide();             // the advert and the offer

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
    bool playerWaits(Kind kind) const;  // for the offered hint

    std::function<void()> ContinueAfterAd;
    Stage::Timer loadTimeouts[2] = {};  // one per kind, while it loads
    bool TimedOut = false;              // an advert between rooms came too late: don't wait for others
    bool AdShowing = false;             // the game is paused for it
};
