/*
 * The pause menu is driven here by stage events alone: losing the window, or the escape key going
 * down, opens it, and releasing the key closes it, until the engine stops and neither does
 * anything.
 */
#include "hands.h"
#include "shell/pause.h"

namespace {

TEST(Device, LeavingTheWindowAndTheBackKeyOpenTheMenu) {
    Hands game;
    game.engine.pause.InstallDeviceListeners();
    const auto escape = [&](On event) { game.stage.send(event, {.key = Stage::escapeKey}); };
    const auto isPaused = [&] { return game.engine.progress.GameState == Progress::GameStatePaused; };

    game.stage.send(On::deactivate);
    EXPECT_TRUE(isPaused());
    game.stage.send(On::activate);
    EXPECT_TRUE(isPaused()) << "the menu is open when the player comes back";
    game.stage.key(Stage::escapeKey);
    EXPECT_FALSE(isPaused());

    game.stage.wait(500);
    escape(On::keyDown);
    EXPECT_TRUE(isPaused());
    // While a key is held, keyDown events keep coming. They must neither toggle the open menu nor
    // dim the root again, so alpha stays at 0.5.
    for (int repeat = 0; repeat < 5; repeat++) {
        game.stage.wait(50);
        escape(On::keyDown);
        EXPECT_TRUE(isPaused());
        EXPECT_EQ(game.stage.root().alpha(), 0.5);
    }
    escape(On::keyUp);
    EXPECT_FALSE(isPaused()) << "releasing a held key closes the menu";
    EXPECT_EQ(game.stage.root().alpha(), 1);

    game.engine.stop();
    game.stage.key(Stage::escapeKey);
    game.stage.send(On::deactivate);
    EXPECT_FALSE(isPaused());
    EXPECT_EQ(game.stage.sounds().masterVolume(), 0) << "the last page falls silent";
}

}  // namespace
