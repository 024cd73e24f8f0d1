/*
 * Settles consent, tries to keep an advert of each kind loaded, and shows them between rooms or in
 * exchange for a hint. InitAds leads to validateConsent, which starts the network and loads both
 * kinds. A load finishes in endLoad; ShowAd passes what the network reports to `hear`, which
 * grants the hint, ends the pause and loads the next advert. A nonzero entry in loadTimeouts means
 * that a load is running. Timers step in when the network is silent while loading an advert or
 * making it appear.
 */
#include "dialogs/adverts.h"

#include <utility>

#include "dialogs/hints.h"
#include "engine/document.h"
#include "engine/engine.h"
#include "engine/words.h"
#include "world/flags.h"

// Timeouts in seconds: for loading an advert in advance, for anything that keeps the player waiting, and for
// an advert to appear.
static constexpr double LoadTimeout = 15, RewardWaitTimeout = 5, ShowTimeout = 4;

namespace {

// The default network: it answers at once, and shows a drawn advert, whose buttons the router handles.
class DrawnAdverts : public AdNetwork {
public:
    explicit DrawnAdverts(Engine& game) : engine(game) {}

    bool isSupported() override { return true; }
    Consent consent() override { return Consent::notRequired; }
    void updateConsent(Answer answer) override { answer(true); }
    void loadConsentForm(Answer answer) override { answer(false); }
    void showConsentForm(std::function<void()> closed) override { closed(); }
    void initialise(std::function<void()> ready) override { ready(); }
    void load(Kind, Answer answer) override { answer(true); }
    bool isLoaded(Kind) override { return true; }
    void show(Kind kind, std::function<void(Event)> tell) override {
        Clip advert = engine.stage.root().child("mcTestAd");
        for (const char* part : {"mcCompleted", "mcTextoRewarded"})  // only these adverts earn a hint
            advert.child(part).setVisible(kind == rewarded);
        advert.show();
        // Telling this at once stops the timer of ShowAd, which would otherwise count the advert
        // as failed after four seconds.
        tell(Event::shown);
    }

private:
    Engine& engine;
};

}  // namespace

Adverts::Adverts(Engine& game) : engine(game), network(std::make_unique<DrawnAdverts>(game)) {}

// --- consent

// Players who have answered before don't wait; those who read the question have all the time they need.
void Adverts::InitAds(std::function<void()> continueAfterAd) {
    ContinueAfterAd = std::move(continueAfterAd);
    bool& enabled = engine.document.AdsEnabled;
    enabled = enabled && network->isSupported();
    ConsentValidated = !enabled;
    if (!enabled) return;

    const Consent known = network->consent();
    if (known == Consent::notRequired || known == Consent::obtained) validateConsent();
    engine.stage.startTimer(RewardWaitTimeout * 1000, [this] {
        if (!ConsentFormLoaded) validateConsent();
    });
    network->updateConsent([this](bool done) {
        const Consent consent = done ? network->consent() : Consent::undetermined;
        const bool asks = consent == Consent::required;
        // If consent was obtained earlier, the game goes on at once and the form is only loaded,
        // not shown.
        if (!asks) validateConsent();
        if (asks || consent == Consent::obtained) loadConsentForm(asks);
    });
}

void Adverts::loadConsentForm(bool show) {
    network->loadConsentForm([=, this](bool there) {
        if (!there) return validateConsent();
        ConsentFormLoaded = true;
        if (show) network->showConsentForm([this] { validateConsent(); });
    });
}

void Adverts::validateConsent() {
    // The timer, the network's answer and the closing of the form can all lead here, in any order.
    // Only the first call starts the network; the exchange turns the others away.
    if (std::exchange(ConsentValidated, true)) return;
    network->initialise([this] {
        load(Kind::interstitial);
        load(Kind::rewarded);
    });
}

// --- loading and showing

// An advert that comes too late is kept for the next time.
void Adverts::load(Kind kind, int tries) {
    const double seconds = playerWaits(kind) ? RewardWaitTimeout : LoadTimeout;
    engine.stage.stopTimer(loadTimeouts[kind]);
    // Set before the network is asked, because the network may answer within the call, and an
    // answer without a running timer is ignored.
    loadTimeouts[kind] = engine.stage.startTimer(seconds * 1000, [=, this] {
        TimedOut |= kind == Kind::interstitial;
        endLoad(kind);
    });
    network->load(kind, [=, this](bool there) {
        if (!loadTimeouts[kind]) return;
        // With the default of two tries, a first refusal loads again with tries = 1 and a fresh
        // timer, and a second one gives up.
        there || tries == 1 ? endLoad(kind) : load(kind, tries - 1);
    });
}

void Adverts::endLoad(Kind kind) {
    engine.stage.stopTimer(std::exchange(loadTimeouts[kind], 0));
    // If the player is waiting for the hint, a load that failed or timed out grants it without an
    // advert.
    if (playerWaits(kind)) network->isLoaded(kind) ? ShowAd(kind) : GrantHint();
}

void Adverts::ShowAd(Kind kind) {
    AdShowing = true;
    const Stage::Timer timeout = engine.stage.startTimer(ShowTimeout * 1000, [=, this] {
        engine.document.AdsEnabled = false;  // the next advert wouldn't appear either
        hear(kind, Event::failed);
    });
    network->show(kind, [=, this](Event event) {
        engine.stage.stopTimer(timeout);
        hear(kind, event);
    });
}

void Adverts::hear(Kind kind, Event event) {
    const bool failed = event == Event::failed, ends = failed || event == Event::closed;
    const bool paid = kind == Kind::rewarded && (failed || event == Event::earned);
    // GrantHint clears AdShowing through Hide. So when `closed` follows `earned`, the hint isn't
    // granted twice, and ContinueAfterAd isn't called for it.
    if (AdShowing && paid) GrantHint();
    if (AdShowing && ends) {
        AdShowing = false;
        ContinueAfterAd();
    }
    if (ends) load(kind);
}

void Adverts::Hide() {
    AdShowing = false;
    for (const char* window : {"mcTestAd", "mcIntroHint"}) engine.stage.root().child(window).hide();
}

// --- between rooms

bool Adverts::TooSoon() const { return engine.stage.now() < NextAdTime && !engine.document.testBuild(); }

void Adverts::RequestAd() {
    if (!IsAdReady() && !loadTimeouts[Kind::interstitial]) load(Kind::interstitial);
}

// --- hints

// A flag, so that saved games keep it.
static std::string seen(const std::string& hint) { return "SEEN_" + hint; }

Clip Adverts::offer() const { return engine.stage.root().child("mcIntroHint"); }
bool Adverts::playerWaits(Kind kind) const {
    return kind == Kind::rewarded && offer().visible() && offer().label() == "LoadingReward";
}

bool Adverts::OfferHint() {
    if (!engine.document.AdsEnabled) return false;
    Hints& hints = engine.hints;
    hints.FindCurrentHint();
    if (!hints.all.has(hints.CurrentHint)) return false;
    if (engine.flags.HasFlag(seen(hints.all[hints.CurrentHint].Name))) return false;
    offer().goTo("IntroHint", Then::stop);
    offer().show();
    return true;
}

void Adverts::WatchHintAdvert() {
    engine.stage.askNetwork([this](bool there) {
        // The answer may come after the player has closed the offer, or once an advert is already
        // showing.
        if (!offer().visible() || AdShowing) return;
        if (!there) {
            offer().goTo("NoInternet", Then::stop);
        } else if (network->isLoaded(Kind::rewarded)) {
            ShowAd(Kind::rewarded);
        } else {
            // The label must change before the load starts: playerWaits reads it, to choose the
            // shorter timeout and to let endLoad show the advert or grant the hint.
            offer().goTo("LoadingReward", Then::stop);
            load(Kind::rewarded);
        }
    });
}

void Adverts::GrantHint() {
    // Relies on CurrentHint as OfferHint found it.
    const Hints::Hint& hint = engine.hints.all[engine.hints.CurrentHint];
    engine.flags.SetFlag(seen(hint.Name));
    for (const std::string& other : split(hint.AlsoSeen, ';')) engine.flags.SetFlag(seen(other));
    Hide();
    engine.hints.ShowHint();
}
