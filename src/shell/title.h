#pragma once

#include <string>
#include <string_view>

#include "stage/clip.h"

class Engine;

// The title screen, the way into the game and the way out of it. The title's pages are frames of one clip.
class Title {
public:
    explicit Title(Engine& game) : engine(game) {}

    void SetupRootFrame();              // when the root reaches the title, and the game
    void setupTitleScreen(Clip title);  // each time the page "Intro" shows
    void setupLanguagePage();           // and the page "Language"
    void setupHowToPlayPage();          // and the page "Instructions"
    void OnPointerUp(Point point);
    void startGame();  // leaves the title
    void ShowEndScreen();
    void RefuseSavedGame();   // the saved game can't be continued
    void TellOfHalt();        // the game was halted by an error
    void setupRefusal();      // each time the page "Incompatible" shows
    void setupStoragePage();  // and the page "Storage"

    // --- pages on the web, for title, menu and end screen (links.cpp)
    void ShowLinks(Clip window);  // only to pages that exist
    void OpenRatePage();
    void OpenMoreGamesPage();
    void OpenTikTokPage();
    void OpenFacebookPage();
    void OpenInstagramPage();
    void OpenMakerSite();
    void OpenPrivacyPage();

    Engine& engine;

private:
    void showMainMenu();
    void showOnlyPage(std::string_view label);
    bool isSaveToBlame() const;
    void goToPage(std::string_view label) { TitleClip.goTo(label, Then::stop); }

    void OnPlayButton();
    void OnNewGameButton() { goToPage("Confirmacion"); }
    void OnHowToPlayButton() { goToPage("Instructions"); }
    void OnConfirmYes();
    void OnConfirmNo() { goToPage("Intro"); }
    void OnIncompatibleButton();
    void OnStorageButton();
    void OnLanguagesButton() { goToPage("Language"); }
    void OnLanguageButton(const std::string& language);

    struct Button {
        std::string_view name;
        void (Title::*press)();
    };
    static const Button buttons[];
    Clip TitleClip;
    bool toldOfStorage = false;
};
