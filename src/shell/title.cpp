#include "shell/title.h"

#include "engine/document.h"
#include "engine/engine.h"
#include "inventory/pointer.h"
#include "save/saved_games.h"
#include "shell/music.h"

// The buttons of the title come later; what they do in the end is startGame().
void Title::SetupRootFrame() {
    Clip root = engine.stage.root();
    root.stop();
    engine.pointer.InstallPointerUp();
    root.child("mcExit").hide();
    const bool title = root.frame() == 5;
    root.child("mcSetupGame").setVisible(!title);
    if (title) engine.music.StartTitleMusic();
}

void Title::startGame() { engine.stage.root().goTo("BeginGame", Then::stop); }

void Title::ShowEndScreen() {}
