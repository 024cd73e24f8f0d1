#include "hands.h"
#include "shell/pause.h"

namespace {

TEST(Device, AsksForThePause) {
    const auto escape = [](Hands& game, On event) { game.stage.send(event, {.key = Stage::escapeKey}); };
    Hands game;
    Pause& pause = game.engine.pause;
    pause.InstallDeviceListeners();
    const auto asked = [&] { return std::exchange(pause.PauseRequested, false); };

    game.stage.send(On::deactivate);
    EXPECT_TRUE(asked());
    EXPECT_FALSE(pause.AppActive);
    game.stage.send(On::activate);
    EXPECT_FALSE(asked()) << "the player comes back to the menu";

    game.stage.key(Stage::escapeKey);
    EXPECT_TRUE(asked());
    game.stage.wait(500);
    escape(game, On::keyDown);
    EXPECT_TRUE(asked());
    for (int repeat = 0; repeat < 5; repeat++) {
        game.stage.wait(50);
        escape(game, On::keyDown);
        EXPECT_FALSE(asked());
        EXPECT_EQ(game.stage.root().alpha(), 0.5);
    }
    escape(game, On::keyUp);
    EXPECT_TRUE(asked()) << "once more when a held key is let go";
    EXPECT_EQ(game.stage.root().alpha(), 1);

    game.engine.stop();
    game.stage.key(Stage::escapeKey);
    game.stage.send(On::deactivate);
    EXPECT_FALSE(asked());
    EXPECT_EQ(game.stage.sounds().masterVolume(), 0) << "the last page falls silent";
}

}  // namespace
