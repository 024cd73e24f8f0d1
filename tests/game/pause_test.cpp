/*
 * Checks that a pause leaves a running game as it was, that a pause asked for during loading is
 * kept until play begins, and at which moments the game saves itself. The tests drive whole games
 * by a number of frames and compare what the stage shows, which sounds play and what state the
 * game is in. The escape key, the loss of focus and a back-dated save clock start the pauses and
 * the saves.
 */
#include "shell/pause.h"

#include "engine/progress.h"
#include "engine/settings.h"
#include "game.h"
#include "task_kinds/scheduler.h"
#include "tasks/kinds.h"
#include "tasks/task_slots.h"
#include "tasks/watchers.h"
#include "world/music.h"

namespace {

// What the player sees and hears, except the music, which restarts.
std::string moment(Game& game) {
    std::string all = game.stage.shown();
    // Tasks without a playing channel are left out. The position goes in too, so a sound that ran
    // on during a pause shows up as a difference.
    for (const PlayingSounds* task : game.engine.music.SoundTasks)
        if (task->PlayingChannel)
            all += task->SoundName + " " + std::to_string(task->PlayingChannel->position()) + "\n";
    return all;
}

// The opening has everything: walks, animations, spoken lines, sounds that tasks wait for.
TEST(Pause, ChangesNothing) {
    // Both games get the same frames, and one of them is paused now and then. Any difference
    // between them therefore comes from the pauses.
    LoadedGame straight, interrupted;
    for (int frame = 0; frame < 1200; frame++) {
        straight.stage.run(1);
        interrupted.stage.run(1);
        ASSERT_EQ(moment(interrupted), moment(straight)) << "frame " << frame;
        // Goes on only at frames 0, 40, 80 and so on up to 1160, which makes 30 pauses.
        if (frame % 40) continue;
        interrupted.stage.key(Stage::escapeKey);
        ASSERT_EQ(interrupted.engine.progress.GameState, Progress::GameStatePaused);
        const std::string still = moment(interrupted);
        // The other game doesn't run these three frames. The two stay in step only if paused
        // frames don't count.
        interrupted.stage.run(3);
        EXPECT_EQ(moment(interrupted), still);
        interrupted.stage.key(Stage::escapeKey);
    }
}

// Nothing may cover the loading picture, or the game would wait for a tap without showing why.
TEST(Pause, RequestedWhileTheGameLoadsWaitsForPlay) {
    Game game;
    game.toTitle();
    game.engine.saves.NewGame = true;
    game.engine.title.startGame();
    const Clip menu = game.stage.root().child("mcExit");
    // The window loses its focus while the game still loads. The menu must stay hidden now and
    // come up by itself within the next 20 frames.
    game.stage.send(On::deactivate);
    EXPECT_FALSE(menu.visible());
    game.stage.run(20);
    EXPECT_TRUE(menu.visible());
    EXPECT_EQ(game.engine.progress.GameState, Progress::GameStatePaused);
}

TEST(Pause, SavesAutomaticallyAtSuitableMoments) {
    struct Case {
        const char* what;
        double minutes;  // since the last save
        bool busy = false, chased = false, choosing = false, wanted = true;
        bool saves = false;
    };
    for (const Case& c : {Case{.what = "not yet", .minutes = 11},
                          {.what = "after twelve minutes", .minutes = 12.1, .saves = true},
                          {.what = "not while a friend is running", .minutes = 12.1, .busy = true},
                          {.what = "a minute later even then", .minutes = 13.1, .busy = true, .saves = true},
                          {.what = "never in a chase", .minutes = 99, .chased = true},
                          {.what = "not over an open menu", .minutes = 99, .choosing = true},
                          {.what = "switched off", .minutes = 99, .wanted = false}}) {
        LoadedGame game(wendral("CUARTO_INICIO"));
        Engine& engine = game.engine;
        game.stage.run(5);
        // The opening keeps friends running after five frames, which counts as busy. The other
        // cases need them gone.
        if (!c.busy) engine.scheduler.AbortAll();
        engine.watchers.TimerRunning = c.chased;
        if (c.choosing)
            engine.tasks.MenuInvTask =
                engine.world.Friends[1]->AddTask("MENU", "MENU_INVENTORY", "", "", "").as<OfferingOptions>();
        engine.settings.AutoSaveEnabled = c.wanted;
        // Moves the start of the clock into the past instead of waiting: 12.1 minutes become
        // 726,000 milliseconds before now.
        engine.saves.AutoSaveClockStart = game.stage.now() - c.minutes * 60'000;
        game.stage.run(1);
        const Clip menu = game.stage.root().child("mcExit");
        EXPECT_EQ(menu.visible(), c.saves) << c.what;
        if (!c.saves) continue;
        EXPECT_FALSE(menu.child("mcContinue").visible()) << "only the note that the game is being saved";
        // The save closes its own note, so play goes on without a tap.
        game.stage.run(2);
        EXPECT_EQ(engine.progress.GameState, Progress::GameStatePlaying) << c.what;
    }
}

}  // namespace
