#include "shell/title.h"

#include <algorithm>

#include "engine/document.h"
#include "engine/engine.h"
#include "engine/languages.h"
#include "engine/progress.h"
#include "engine/settings.h"
#include "engine/storage.h"
#include "save/saved_games.h"
#include "shell/pointer.h"
#include "world/music.h"

void Title::SetupRootFrame() {
    Clip root = engine.stage.root();
    root.stop();
    engine.pointer.InstallPointerUp();
    root.child("mcExit").hide();
    root.child("mcSetupGame").show();
}

// --- pages

void Title::setupTitleScreen(Clip title) {
    TitleClip = title;
    title.child("mcSiteButton").child("mcMarca").goTo(engine.document.GameServer, Then::stop);
    ShowLinks(title);
    showMainMenu();
    engine.settings.SaveSettings();  // a language chosen a moment ago, too
}

void Title::showMainMenu() {
    TitleClip.stop();
    const bool saved = engine.storage.SaveExists;
    TitleClip.child("mcTextoBotonJugar").setVisible(!saved);
    for (const char* name : {"mcTextoBotonContinuarJuego", "btnMainNuevoJuego", "mcTextoNuevoJuego"})
        TitleClip.child(name).setVisible(saved);
    engine.music.StartTitleMusic();
}

void Title::setupLanguagePage() {
    Clip names = TitleClip.child("mcLanguages");
    const std::vector<std::string> offered = engine.languages.offered();
    for (const LanguageRecord& language : Languages::all) {
        const std::string name(language.Name);
        const bool isOffered = std::ranges::find(offered, name) != offered.end();
        if (name == engine.document.Language) names.goTo(language.Number, Then::stop);
        TitleClip.child("btn" + name).setVisible(isOffered);
        names.child("mcLangText" + name).setVisible(isOffered);
    }
}

// --- buttons

// Of all pages: only those of the page that shows are there. The first one under the pointer counts.
const Title::Button Title::buttons[] = {
    {"mcTikTok", &Title::OpenTikTokPage},
    {"mcRateIntro", &Title::OpenRatePage},
    {"mcMoreGames", &Title::OpenMoreGamesPage},
    {"mcIdiomas", &Title::OnLanguagesButton},
    {"btnMainJugar", &Title::OnPlayButton},
    {"btnMainNuevoJuego", &Title::OnNewGameButton},
    {"mcSiteButton", &Title::OpenMakerSite},

    {"mcConfirmacionSI", &Title::OnConfirmYes},
    {"mcConfirmacionNO", &Title::OnConfirmNo},
    {"btnVolverIntro", &Title::startGame},
    {"btnIncompatibleMainContinuar", &Title::OnIncompatibleButton},
};

void Title::OnPointerUp(Point point) {
    const auto isPressed = [&](std::string_view name) {
        const Clip button = TitleClip.child(name);
        return button.visible() && button.boundsContain(point);
    };
    for (const Button& button : buttons)
        if (isPressed(button.name)) {
            engine.music.PlaySound("click", 1, 0, true);
            return (this->*button.press)();
        }
    for (const std::string& language : engine.languages.offered())
        if (isPressed("btn" + language)) return OnLanguageButton(language);
}

void Title::OnPlayButton() {
    SavedGames& saves = engine.saves;
    if (!engine.storage.SaveExists) {
        saves.NewGame = true;
        goToPage("Instructions");
    } else if (saves.SaveIncompatible || !saves.ReadSlotFile()) {
        goToPage("Incompatible");
    } else {
        saves.ResumingSavedGame = true;
        startGame();
    }
}

void Title::OnConfirmYes() {
    engine.storage.EraseSlotFile();
    engine.saves.NewGame = true;
    goToPage("Instructions");
}

void Title::RefuseSavedGame() {
    engine.stop();
    engine.stage.root().goTo("BeginGame2", Then::stop);
    goToPage("Incompatible");
}

// The file stays until the player begins a new game. Once a load has begun there is no way on: its world is
// half built.
void Title::OnIncompatibleButton() { engine.GameOver ? engine.stage.exit(0) : goToPage("Intro"); }

// Menus that are already there take the new language; all else does when it comes.
static void relabel(Engine& engine, Clip clip) {
    if (clip.get("MovieLanguage").isTrue()) engine.document.GotoLanguage(clip);
    for (const Clip child : clip.children()) relabel(engine, child);
}

void Title::OnLanguageButton(const std::string& language) {
    engine.document.Language = language;
    relabel(engine, engine.stage.root().child("mcExit"));
    goToPage("Intro");
}

void Title::startGame() { engine.stage.root().goTo("BeginGame", Then::stop); }

// --- the last page

// Who comes here without a score hasn't won, and is not celebrated aloud.
void Title::ShowEndScreen() {
    ShowLinks(engine.stage.root());
    engine.music.StopAllSounds();
    if (engine.progress.Puntaje == 0) engine.stage.sounds().setMasterVolume(0);
    if (engine.progress.PlayEndMusic) engine.music.PlaySound(engine.document.WinMusic, loopsForEver, 0, true);
}
