#include "shell/title.h"

#include "engine/document.h"
#include "engine/engine.h"
#include "save/saved_games.h"

// The buttons of the title come later; what they do in the end is startGame().
void Title::SetupRootFrame() {
    Clip root = engine.stage.root();
    root.stop();
    root.child("mcExit").hide();
    root.child("mcSetupGame").setVisible(root.frame() != 5);
}

void Title::startGame() { engine.stage.root().goTo("BeginGame", Then::stop); }

void Title::ShowEndScreen() {}
