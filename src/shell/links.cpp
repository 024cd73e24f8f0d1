#include <utility>

#include "engine/document.h"
#include "engine/engine.h"
#include "engine/languages.h"
#include "shell/title.h"

// As one value of an address, whatever is in it.
static std::string encoded(std::string_view value) {
    constexpr std::string_view plain = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789-._~";
    constexpr char digits[] = "0123456789ABCDEF";
    std::string text;
    for (const char byte : value) {
        if (plain.find(byte) != plain.npos)
            text += byte;
        else
            text.append({'%', digits[(byte >> 4) & 15], digits[byte & 15]});
    }
    return text;
}

static std::string storePage(const Engine& engine, std::string_view page, std::string_view id) {
    return "https://play.google.com/store/apps/" + std::string(page) + "?id=" + encoded(id) +
           "&hl=" + encoded(Languages::LanguageCode(engine.document.Language));
}

void Title::ShowLinks(Clip window) {
    const Document& document = engine.document;
    for (const auto& [button, page] : {std::pair{"mcTikTok", &document.TikTokUser},
                                       {"mcFacebook", &document.FacebookPage},
                                       {"mcInstagram", &document.InstagramUser},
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
    engine.stage.openAddress("https://www.tiktok.com/@" + encoded(engine.document.TikTokUser));
}
void Title::OpenFacebookPage() {
    engine.stage.openAddress("https://www.facebook.com/" + encoded(engine.document.FacebookPage));
}
void Title::OpenInstagramPage() {
    engine.stage.openAddress("https://www.instagram.com/" + encoded(engine.document.InstagramUser));
}
void Title::OpenPrivacyPage() {
    const bool spanish = engine.document.Language == "Spanish";
    engine.stage.openAddress(engine.document.MakerSite +
                             (spanish ? "/politica-de-privacidad/" : "/privacypolicy/"));
}
void Title::OpenMakerSite() { engine.stage.openAddress(engine.document.MakerSite); }
