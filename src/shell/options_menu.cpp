#include "shell/options_menu.h"

#include "engine/document.h"
#include "engine/engine.h"
#include "engine/progress.h"
#include "engine/settings.h"
#include "engine/storage.h"
#include "shell/pause.h"
#include "shell/title.h"

Clip OptionsMenu::menu() const { return engine.stage.root().child("mcExit"); }
bool OptionsMenu::overTitle() const { return engine.progress.GameState == Progress::GameStateIntro; }

// --- what shows

void OptionsMenu::Open() {
    const bool saves = engine.storage.SavingAllowed;
    for (Clip part : menu().children()) part.show();
    for (const auto& [part, shows] : {std::pair{"mcSave", saves && !overTitle()},
                                      {"mcAutoSave", saves},
                                      {"mcAutoSaveLabel", saves},
                                      {"mcSaving", false},
                                      {"mcSaveFailed", false}})
        menu().child(part).setVisible(shows);
    engine.title.ShowLinks(menu());
    menu().child("txtVersion").setText(engine.document.VersionRelease);
    showChoices();
    menu().show();
    engine.stage.root().child("mcSetupGame").show();  // it closes the menu, too
}

void OptionsMenu::Close() { menu().hide(); }

void OptionsMenu::ShowSaving() {
    const bool wasOpen = menu().visible();
    for (Clip part : menu().children()) part.hide();
    menu().child("mcExitMovieBackground").setVisible(wasOpen);
    menu().child("mcSaving").show();
    menu().show();
}

void OptionsMenu::ShowSaveFailed() { menu().child("mcSaveFailed").show(); }

// Switches have two frames: off and on.
void OptionsMenu::showChoices() {
    const Settings& settings = engine.settings;
    for (const auto& [name, on] : {std::pair{"mcEfectoSonido", settings.SoundEnabled},
                                   {"mcSonidoAmbiental", settings.MusicEnabled},
                                   {"mcAutoSave", settings.AutoSaveEnabled},
                                   {"mcShortTimeCheck", settings.ReadingSpeed == 0},
                                   {"mcNormalTimeCheck", settings.ReadingSpeed == 1},
                                   {"mcLongTimeCheck", settings.ReadingSpeed == 2}})
        menu().child(name).goTo(on ? 2 : 1, Then::stop);
}

// --- buttons

const OptionsMenu::Button OptionsMenu::buttons[] = {
    {"mcTikTok", [](OptionsMenu& menu) { menu.openPage(&Title::OpenTikTokPage); }},
    {"mcFacebook", [](OptionsMenu& menu) { menu.openPage(&Title::OpenFacebookPage); }},
    {"mcInstagram", [](OptionsMenu& menu) { menu.openPage(&Title::OpenInstagramPage); }},
    {"mcPrivacyButton", [](OptionsMenu& menu) { menu.engine.title.OpenPrivacyPage(); }},

    {"mcEfectoSonido", [](OptionsMenu& menu) { menu.flip(menu.engine.settings.SoundEnabled); }},
    {"mcSonidoAmbiental", [](OptionsMenu& menu) { menu.flip(menu.engine.settings.MusicEnabled); }},
    {"mcAutoSave", [](OptionsMenu& menu) { menu.flip(menu.engine.settings.AutoSaveEnabled); }},
    {"mcShortTimeCheck", [](OptionsMenu& menu) { menu.chooseReadingSpeed(0); }},
    {"mcNormalTimeCheck", [](OptionsMenu& menu) { menu.chooseReadingSpeed(1); }},
    {"mcLongTimeCheck", [](OptionsMenu& menu) { menu.chooseReadingSpeed(2); }},

    {"mcContinue", [](OptionsMenu& menu) { menu.engine.pause.RequestPause(); }},
    {"mcSave", [](OptionsMenu& menu) { menu.engine.pause.SaveThen([&] { menu.engine.pause.GoOn(); }); }},
    {"mcExit", [](OptionsMenu& menu) { menu.exit(); }},
};

void OptionsMenu::OnPointerUp(Point point) {
    for (const Button& button : buttons) {
        const Clip clip = menu().child(button.name);
        if (clip.visible() && clip.boundsContain(point)) return button.press(*this);
    }
}

// Music that is switched on begins when the menu closes.
void OptionsMenu::flip(bool& choice) {
    choice = !choice;
    showChoices();
    engine.settings.SaveSettings();
}

void OptionsMenu::chooseReadingSpeed(int speed) {
    engine.settings.ReadingSpeed = speed;
    showChoices();
    engine.settings.SaveSettings();
}

void OptionsMenu::exit() {
    if (overTitle()) return engine.stage.exit(0);
    engine.pause.SaveThen([this] { engine.stage.exit(0); });
}

// Who leaves for the web may not come back: the game is saved first.
void OptionsMenu::openPage(void (Title::*page)()) {
    if (overTitle()) return (engine.title.*page)();
    engine.pause.SaveThen([this, page] {
        engine.pause.OpenMenu();
        (engine.title.*page)();
    });
}
