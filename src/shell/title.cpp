#include "shell/title.h"

#include <algorithm>
#include <utility>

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
    const bool saved = engine.settings.SaveSettings();  // a language chosen a moment ago, too
    if (!saved && !std::exchange(toldOfStorage, true)) return goToPage("Storage");
    Clip mark = title.child("mcSiteButton").child("mcMarca");
    mark.goTo(engine.document.Morvelte ? "morvelte" : engine.document.GameServer, Then::stop);
    ShowLinks(title);
    showMainMenu();
}

void Title::showMainMenu() {
    TitleClip.stop();
    const bool saved = engine.storage.SaveExists;
    TitleClip.child("mcTextoBotonJugar").setVisible(!saved);
    for (const char* name : {"mcTextoBotonContinuarJuego", "btnMainNuevoJuego", "mcTextoNuevoJuego"})
        TitleClip.child(name).setVisible(saved);
    const bool explains = saved || engine.document.Morvelte;  // otherwise the new game does
    TitleClip.child("btnMainComoJugar").setVisible(explains);
    TitleClip.child("mcPeon").setVisible(!explains);  // it stands in the place of that button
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

// The buttons of all pages; only those of the current page exist. The first one under the pointer counts.
const Title::Button Title::buttons[] = {
    {"mcTikTok", &Title::OpenTikTokPage},
    {"mcFacebookIntro", &Title::OpenFacebookPage},
    {"mcInstagramIntro", &Title::OpenInstagramPage},
    {"mcRateIntro", &Title::OpenRatePage},
    {"mcMoreGames", &Title::OpenMoreGamesPage},
    {"btnMainComoJugar", &Title::OnHowToPlayButton},
    {"mcIdiomas", &Title::OnLanguagesButton},
    {"btnMainJugar", &Title::OnPlayButton},
    {"btnMainNuevoJuego", &Title::OnNewGameButton},
    {"mcSiteButton", &Title::OpenMakerSite},

    {"mcConfirmacionSI", &Title::OnConfirmYes},
    {"mcConfirmacionNO", &Title::OnConfirmNo},
    {"btnVolverIntro", &Title::startGame},
    {"mcBotonMenuPrincipal", &Title::OnConfirmNo},
    {"btnStorageContinuar", &Title::OnStorageButton},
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
    } else if (!saves.ReadSlotFile()) {
        goToPage("Incompatible");
    } else {
        saves.ResumingSavedGame = true;
        startGame();
    }
}

void Title::OnConfirmYes() {
    engine.storage.SaveIsOfOldGame = true;
    engine.saves.NewGame = true;
    goToPage("Instructions");
}

// --- what is said before the game begins

// Also shown to players who only want to read it and then return to the title.
void Title::setupHowToPlayPage() {
    TitleClip.child("btnVolverIntro").setVisible(engine.saves.NewGame);
    TitleClip.child("mcBotonMenuPrincipal").setVisible(!engine.saves.NewGame);
}

void Title::setupStoragePage() {
    TitleClip.child("mcSinGuardar").setVisible(!engine.storage.OpenElsewhere);
    TitleClip.child("mcOtraVentana").setVisible(engine.storage.OpenElsewhere);
}

// If nothing can be saved, the player can still play.
void Title::OnStorageButton() { engine.storage.OpenElsewhere ? engine.stage.exit(0) : goToPage("Intro"); }

// --- games that can't continue

void Title::RefuseSavedGame() {
    engine.stop();
    showOnlyPage("Incompatible");
}

// Developers see the halted game instead.
void Title::TellOfHalt() {
    if (engine.document.testBuild() || engine.stage.root().label() == "BeginGame2") return;
    engine.music.StopAllSounds();
    showOnlyPage("Incompatible");
}

// Replaces the game, which has stopped for good.
void Title::showOnlyPage(std::string_view label) {
    engine.stage.root().goTo("BeginGame2", Then::stop);
    engine.stage.root().child("mcSetupGame").hide();
    goToPage(label);
}

// A game that halts soon after loading would do so again, unless the player has caused it.
bool Title::isSaveToBlame() const {
    return !engine.Halted || (engine.saves.JustLoaded() && !engine.pointer.Played);
}

void Title::setupRefusal() {
    const bool blamed = isSaveToBlame(), before = engine.saves.HasSaveBefore();
    TitleClip.child("mcEnredo").setVisible(!blamed);
    TitleClip.child("mcAnterior").setVisible(blamed && before);
    TitleClip.child("mcAntiguo").setVisible(blamed && !before);
}

// A saved game that can't be read stays in place until there is another one to replace it. A world that is
// half loaded, or has halted, is useless, so the program begins anew.
void Title::OnIncompatibleButton() {
    const bool before = isSaveToBlame() && engine.saves.HasSaveBefore();
    if (before) engine.saves.GoBackToSaveBefore();
    if (engine.GameOver) return engine.stage.exit(Stage::beginAnew);
    before ? OnPlayButton() : goToPage("Intro");
}

// Menus that already exist take the new language here; everything else does when it is created.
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

// A player without a score hasn't won, so the sound is off.
void Title::ShowEndScreen() {
    const double score = engine.progress.Puntaje;
    Clip sign = engine.stage.root().child("mcMorvelteFinalScreen").child("mcPuntaje");
    sign.setVisible(score != 0);
    sign.child("mcCartel").child("txtPuntaje").setText(numberText(score));
    ShowLinks(engine.stage.root());
    engine.music.StopAllSounds();
    if (score == 0) engine.stage.sounds().setMasterVolume(0);
    if (engine.progress.PlayEndMusic) engine.music.PlaySound(engine.document.WinMusic, loopsForEver, 0, true);
}
