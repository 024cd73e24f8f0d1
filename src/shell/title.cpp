#include "shell/title.h"

#include "engine/document.h"
#include "engine/engine.h"
#include "inventory/pointer.h"
#include "save/saved_games.h"
#include "shell/music.h"

// The first one under the pointer counts. What isn't here yet (languages, saved games, links) does nothing.
const Title::Button Title::buttons[] = {
    {"Intro", "btnMainJugar", &Title::OnPlayButton},
    {"Instructions", "btnVolverIntro", &Title::startGame},
};

static Clip pages(Engine& engine) { return engine.stage.root().child("mcPresentation"); }

void Title::SetupRootFrame() {
    Clip root = engine.stage.root();
    root.stop();
    root.child("mcExit").hide();
    root.child("mcSetupGame").setVisible(root.frame() != 5);
    engine.pointer.InstallPointerUp();
}

// Each time the first page shows.
void Title::setupTitleScreen() {
    Clip title = pages(engine);
    title.stop();
    title.child("mcSiteButton").child("mcMarca").goTo(engine.document.GameServer, Then::stop);
    engine.stage.root().child("mcSetupGame").show();
    const bool saved = engine.saves.SaveExists;
    title.child("mcTextoBotonJugar").setVisible(!saved);
    for (const char* name : {"mcTextoBotonContinuarJuego", "btnMainNuevoJuego", "mcTextoNuevoJuego"})
        title.child(name).setVisible(saved);
    engine.music.StartTitleMusic();
}

void Title::OnPointerUp(Point point) {
    const Clip title = pages(engine);
    for (const Button& button : buttons) {
        const Clip clip = title.child(button.clip);
        if (title.label() == button.page && clip.visible() && clip.boundsContain(point))
            return (this->*button.press)();
    }
}

void Title::OnPlayButton() {
    engine.saves.NewGame = true;
    pages(engine).goTo("Instructions", Then::stop);
}

void Title::startGame() { engine.stage.root().goTo("BeginGame", Then::stop); }

void Title::ShowEndScreen() {}
