/*
 * The ending is reached in two ways here: through EndGame, which works out the score, and by a
 * jump to the last page with a score set by hand. What the player gets is then read from the
 * clips, the sounds and the exit code. The last test is about save hooks, whose names must not
 * clash.
 */
#include "dialogs/screens.h"
#include "engine/progress.h"
#include "game.h"
#include "shell/frame_loop.h"
#include "task_kinds/handlers.h"

static std::string scoreSeen(Game& game) {
    const Clip sign = game.stage.root().child("mcMorvelteFinalScreen").child("mcPuntaje");
    return sign.visible() ? sign.child("mcCartel").child("txtPuntaje").text() : "";
}

TEST(EndOfTheGame, GivesMorePointsToFasterPlayers) {
    // The scores fit 120000 + 300000000 / frames without the fraction. For 90000 frames, an hour,
    // that adds 3333; no frames count as one.
    const struct {
        int frames;
        double score;
        int digits;  // their sum
    } cases[] = {{25 * 60 * 60, 123333, 15}, {25 * 60, 320000, 5}, {0, 300120000, 6}};
    for (const auto& each : cases) {
        LoadedGame game;
        FrameLoop& loop = game.engine.loop;
        loop.engine.progress.NewVersion = 1;
        loop.engine.progress.NewVersion2 = each.frames;
        EndGame(loop.engine);
        EXPECT_EQ(loop.engine.progress.Puntaje, each.score);
        EXPECT_EQ(loop.engine.progress.pais, each.digits);
        EXPECT_TRUE(game.engine.GameOver);
        EXPECT_EQ(game.stage.root().label(), "Ganaste");
        game.stage.run(20);
        EXPECT_EQ(scoreSeen(game), numberText(each.score)) << "also while the sign with the score moves";
    }
}

TEST(EndOfTheGame, HasButtonsForSoundAndExit) {
    LoadedGame game;
    game.engine.screens.ShowSkipIntro();  // the game can end during an intro, too
    EndGame(game.engine);
    EXPECT_FALSE(game.engine.screens.SkipIntroText.visible());
    const auto press = [&](const char* button) { game.tapOn(game.stage.root().child(button)); };
    // The first tap comes right after the end and must be ignored; the same button works once a
    // second has passed.
    press("mcExit");
    EXPECT_FALSE(game.stage.exitCode()) << "that tap was meant for the room";
    game.stage.wait(1000);
    press("btnAudio");
    EXPECT_EQ(game.stage.sounds().masterVolume(), 0);
    press("btnAudio");
    EXPECT_EQ(game.stage.sounds().masterVolume(), 1);
    EXPECT_FALSE(game.stage.exitCode());
    press("mcExit");
    EXPECT_EQ(game.stage.exitCode(), 0);
}

// A player who gets there without a score hasn't won.
TEST(EndOfTheGame, IsSilentWithoutAScore) {
    for (const double score : {0.0, 123333.0}) {
        LoadedGame game;
        game.engine.stop();
        game.engine.progress.Puntaje = score;
        game.stage.root().goTo("Ganaste", Then::stop, "Scene 2");
        EXPECT_EQ(game.stage.sounds().masterVolume(), score ? 1 : 0);
        EXPECT_EQ(scoreSeen(game), score ? "123333" : "");
    }
}

TEST(SaveHooks, MustHaveDifferentNames) {
    LoadedGame game;
    EXPECT_TRUE(game.engine.saves.AddSaveHook("CODE"));
    // The complaint goes to stderr, so the capture has to begin before the second call. A name
    // used twice also ends the game.
    testing::internal::CaptureStderr();
    EXPECT_FALSE(game.engine.saves.AddSaveHook("CODE"));
    EXPECT_NE(testing::internal::GetCapturedStderr().find("CODE"), std::string::npos);
    EXPECT_TRUE(game.engine.GameOver);
}
