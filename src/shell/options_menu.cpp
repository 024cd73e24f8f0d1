#include "shell/options_menu.h"

#include <iterator>
#include <utility>

#include "dialogs/adverts.h"
#include "engine/document.h"
#include "engine/engine.h"
#include "engine/progress.h"
#include "engine/settings.h"
#include "engine/storage.h"
#include "save/saved_games.h"
#include "shell/pause.h"
#include "shell/title.h"
#include "world/music.h"

// The settings that can be switched. Each has two frames: off and on.
static constexpr std::pair<const char*, bool Settings::*> switches[] = {
    {"mcEfectoSonido", &Settings::SoundEnabled},
    {"mcSonidoAmbiental", &Settings::MusicEnabled},
    {"mcAutoSave", &Settings::AutoSaveEnabled},
};
static constexpr const char* readingSpeeds[] = {"mcShortTimeCheck", "mcNormalTimeCheck", "mcLongTimeCheck"};

Clip OptionsMenu::menu() const { return engine.stage.root().child("mcExit"); }
bool OptionsMenu::overTitle() const { return engine.progress.GameState == Progress::GameStateIntro; }

// --- what shows

// There may be room on the disk by now, so "Save" stays; only the switch for autosave is hidden.
void OptionsMenu::Open() {
    const bool saves = engine.storage.SavingAllowed;
    for (Clip part : menu().children()) part.show();
    for (const auto& [part, shows] : {std::pair{"mcSave", !overTitle()},
                                      {"mcBugButton", !overTitle() && ReportFault},
                                      {"mcAutoSave", saves},
                                      {"mcAutoSaveLabel", saves},
                                      {"mcPrivacyOptionsButton", engine.adverts.ConsentFormLoaded},
                                      {"mcMarcoMorvelte", engine.document.Morvelte},
                                      {"mcSaveExitScreen", false},
                                      {"mcSavingExit", false},
                                      {"mcSaving", false},
                                      {"mcSaveFailed", false},
                                      {"mcExitAnyway", false}})
        menu().child(part).setVisible(shows);
    closeGap();
    engine.title.ShowLinks(menu());
    menu().child("txtVersion").setText(versions());
    showChoices();
    menu().show();
    engine.stage.root().child("mcSetupGame").show();  // it closes the menu, too
}

// Over the title "Save" is hidden. "Exit" takes its place, or "Continue" in the publisher's edition.
void OptionsMenu::closeGap() {
    const bool publishers = engine.document.Morvelte;
    Clip neighbour = menu().child(publishers ? "mcContinue" : "mcExit"), save = menu().child("mcSave");
    const double y = neighbour.y();
    if ((y > save.y()) == (overTitle() == publishers)) return;
    neighbour.setY(save.y());
    save.setY(y);
}

// The version of this program; before it, if different, those that began and saved the loaded game, which may
// explain oddities in it.
std::string OptionsMenu::versions() const {
    const Document& document = engine.document;
    std::string all = document.VersionRelease, later = all;
    if (overTitle() || engine.saves.NewGame) return all;
    for (const std::string& earlier : {engine.saves.SavedBuild, document.StartedVersion}) {
        if (earlier.empty() || earlier == later) continue;
        all = earlier + "-" + all;
        later = earlier;
    }
    return all;
}

void OptionsMenu::Close() { menu().hide(); }

int OptionsMenu::ShowSaving() {
    const bool wasOpen = menu().visible();
    for (Clip part : menu().children()) part.hide();
    const bool publishers = wasOpen && engine.document.Morvelte;  // this edition has a screen for saving
    for (const auto& [part, shows] : {std::pair{"mcExitMovieBackground", wasOpen},
                                      {"mcSaveExitScreen", publishers},
                                      {"mcSavingExit", publishers},
                                      {"mcSaving", !publishers}})
        menu().child(part).setVisible(shows);
    menu().show();
    return wasOpen ? 20 : 1;  // long enough to be read by a player who asked for it
}

void OptionsMenu::ShowSaveFailed(bool leaves) {
    menu().child("mcSaveFailed").show();
    failureSince = engine.stage.now();
    if (!leaves) return;
    menu().child("mcExitAnyway").show();
    for (const char* covered : {"mcPrivacyButton", "txtVersion"}) menu().child(covered).hide();
}

bool OptionsMenu::TellsOfFailure() const {
    constexpr double toRead = 1000;  // milliseconds
    return menu().visible() && menu().child("mcSaveFailed").visible() &&
           engine.stage.now() - failureSince > toRead;
}

void OptionsMenu::showChoices() {
    const auto show = [&](const char* name, bool on) { menu().child(name).goTo(on ? 2 : 1, Then::stop); };
    const Settings& settings = engine.settings;
    for (const auto& [name, choice] : switches) show(name, settings.*choice);
    for (int speed = 0; speed < int(std::size(readingSpeeds)); ++speed)
        show(readingSpeeds[speed], settings.ReadingSpeed == speed);
}

// --- buttons

const OptionsMenu::Button OptionsMenu::buttons[] = {
    {"mcBugButton", [](OptionsMenu& menu) { menu.ReportFault(); }},
    {"mcTikTok", [](OptionsMenu& menu) { menu.openPage(&Title::OpenTikTokPage); }},
    {"mcFacebook", [](OptionsMenu& menu) { menu.openPage(&Title::OpenFacebookPage); }},
    {"mcInstagram", [](OptionsMenu& menu) { menu.openPage(&Title::OpenInstagramPage); }},
    {"mcPrivacyButton", [](OptionsMenu& menu) { menu.engine.title.OpenPrivacyPage(); }},
    {"mcPrivacyOptionsButton", [](OptionsMenu& menu) { menu.engine.adverts.PrivacyLoadConsentForm(); }},

    {"mcContinue", [](OptionsMenu& menu) { menu.engine.pause.RequestPause(); }},
    {"mcSave", [](OptionsMenu& menu) { menu.engine.pause.SaveThen([&] { menu.engine.pause.GoOn(); }); }},
    {"mcExit", [](OptionsMenu& menu) { menu.exit(); }},
    {"mcExitAnyway", [](OptionsMenu& menu) { menu.exitAnyway(); }},
};

void OptionsMenu::OnPointerUp(Point point) {
    const auto isPressed = [&](std::string_view name) {
        const Clip clip = menu().child(name);
        return clip.visible() && clip.boundsContain(point);
    };
    for (const Button& button : buttons)
        if (isPressed(button.name)) {
            engine.music.PlaySound("click", 1, 0, true);
            return button.press(*this);
        }

    Settings& settings = engine.settings;
    for (const auto& [name, choice] : switches)
        if (isPressed(name)) {
            settings.*choice = !(settings.*choice);
            return keepChoices();
        }
    for (int speed = 0; speed < int(std::size(readingSpeeds)); ++speed)
        if (isPressed(readingSpeeds[speed])) {
            settings.ReadingSpeed = speed;
            return keepChoices();
        }
}

// Music that is switched on begins when the menu closes.
void OptionsMenu::keepChoices() {
    showChoices();
    engine.settings.SaveSettings();
    engine.music.PlaySound("click", 1, 0, true);
}

void OptionsMenu::exit() {
    if (overTitle()) return engine.stage.exit(0);
    engine.pause.SaveAndLeave();
}

// There may be room on the disk by now.
void OptionsMenu::exitAnyway() {
    engine.saves.SaveGame();
    engine.stage.exit(0);
}

// A player who opens a web page may not come back, so the game is saved first.
void OptionsMenu::openPage(void (Title::*page)()) {
    if (overTitle()) return (engine.title.*page)();
    engine.pause.SaveThen([this, page] {
        engine.pause.OpenMenu();
        (engine.title.*page)();
    });
}
