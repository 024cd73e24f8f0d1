#include "dialogs/adverts.h"

#include "dialogs/hints.h"
#include "engine/document.h"
#include "engine/engine.h"
#include "engine/words.h"
#include "world/flags.h"

bool Adverts::TooSoon() const { return engine.stage.now() < NextAdTime && !engine.document.testBuild(); }

// Only one for a hint has an end that counts.
void Adverts::ShowTestAdvert(bool forHint) {
    Clip advert = engine.stage.root().child("mcTestAd");
    for (const char* part : {"mcCompleted", "mcTextoRewarded"}) advert.child(part).setVisible(forHint);
    advert.show();
}

void Adverts::Hide() {
    for (const char* window : {"mcTestAd", "mcIntroHint"}) engine.stage.root().child(window).hide();
}

// --- hints

// A flag, so that saved games keep it.
static std::string seen(const std::string& hint) { return "SEEN_" + hint; }

// Nobody is punished for an advert that can't be had.
bool Adverts::OfferHint() {
    if (!engine.document.AdsEnabled || engine.document.AdLoadSeconds > LoadTimeout) return false;
    Hints& hints = engine.hints;
    hints.FindCurrentHint();
    if (!hints.all.has(hints.CurrentHint)) return false;
    if (engine.flags.HasFlag(seen(hints.all[hints.CurrentHint].Name))) return false;
    engine.stage.root().child("mcIntroHint").show();
    return true;
}

void Adverts::GrantHint() {
    const Hints::Hint& hint = engine.hints.all[engine.hints.CurrentHint];
    engine.flags.SetFlag(seen(hint.Name));
    for (const std::string& other : split(hint.AlsoSeen, ';')) engine.flags.SetFlag(seen(other));
    Hide();
    engine.hints.ShowHint();
}
