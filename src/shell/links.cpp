/*
 * Opens the store, social and maker's pages in the language of the game where the address allows
 * it, and shows only the buttons that have a page. ShowLinks tests the document's fields from
 * which the other methods build their addresses. Those methods don't test for an empty field
 * themselves.
 */
#include <utility>

#include "engine/document.h"
#include "engine/engine.h"
#include "engine/languages.h"
#include "engine/words.h"
#include "shell/title.h"

static std::string inLanguage(const Engine& engine) {
    return "hl=" + std::string(Languages::LanguageCode(engine.document.Language));
}

// The id goes through AddressPart, but page is inserted as it stands and must already fit an
// address.
static std::string storePage(const Engine& engine, std::string_view page, std::string_view id) {
    return "https://play.google.com/store/apps/" + std::string(page) + "?id=" + AddressPart(id) + "&" +
           inLanguage(engine);
}

void Title::ShowLinks(Clip window) {
    const Document& document = engine.document;
    // Buttons may share a field: an empty MakerSite hides mcSiteButton, mcMorvelte and
    // mcPrivacyButton together. The table holds pointers, so no text is copied.
    for (const auto& [button, page] : {std::pair{"mcTikTok", &document.TikTokUser},
                                       {"mcFacebook", &document.FacebookPage},
                                       {"mcFacebookIntro", &document.FacebookPage},
                                       {"mcInstagram", &document.InstagramUser},
                                       {"mcInstagramIntro", &document.InstagramUser},
                                       {"mcRateIntro", &document.StorePackage},
                                       {"mcRate", &document.StorePackage},
                                       {"mcMoreGames", &document.StoreSearchName},
                                       {"mcSiteButton", &document.MakerSite},
                                       {"mcMorvelte", &document.MakerSite},
                                       {"mcPrivacyButton", &document.MakerSite}})
        window.child(button).setVisible(!page->empty());
}

void Title::OpenRatePage() {
    engine.stage.openAddress(storePage(engine, "details", engine.document.StorePackage));
}
void Title::OpenMoreGamesPage() {
    engine.stage.openAddress(storePage(engine, "developer", engine.document.StoreSearchName));
}
void Title::OpenTikTokPage() {
    engine.stage.openAddress("https://www.tiktok.com/@" + AddressPart(engine.document.TikTokUser));
}
void Title::OpenFacebookPage() {
    engine.stage.openAddress("https://www.facebook.com/" + AddressPart(engine.document.FacebookPage));
}
void Title::OpenInstagramPage() {
    engine.stage.openAddress("https://www.instagram.com/" + AddressPart(engine.document.InstagramUser) +
                             "/?" + inLanguage(engine));
}
void Title::OpenPrivacyPage() {
    // Every language but Spanish gets the other page. Both paths begin with a slash, so MakerSite
    // should end without one.
    const bool spanish = engine.document.Language == "Spanish";
    engine.stage.openAddress(engine.document.MakerSite +
                             (spanish ? "/politica-de-privacidad/" : "/privacypolicy/"));
}
// Used unchanged, so unlike the user names this field must hold a complete address.
void Title::OpenMakerSite() { engine.stage.openAddress(engine.document.MakerSite); }
