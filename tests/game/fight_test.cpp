/*
 * The duel with Vude is mostly played one step at a time by calling the room's Process, with input
 * sent through the stage as a player would give it. The results are read from what is on screen:
 * the width of the energy bars, the visible clip of Vude, labels and drawing order. The minigame's
 * State tells whether the fight still runs, and the save hook lets a fight be stored, reset and
 * read back.
 */
#include <cmath>
#include <functional>

#include "engine/progress.h"
#include "game.h"
#include "shell/minigames.h"
#include "shell/pause.h"
#include "task_kinds/scheduler.h"
#include "tasks/task_slots.h"
#include "world/friend.h"

namespace {

// The last fight has just begun. The test makes its steps by hand, so nothing else moves.
struct Fight : Game {
    // The members depend on their order: play() has to run before the room is looked up, and hero
    // is then found inside room.
    explicit Fight(int touchPoints = 0)
        : Game(wendral("CUARTO_VUDE"), {.touchPoints = touchPoints}),
          room((play(), stage.root().child("mcCuartoVude"))),
          hero(room.child("mcWendral")),
          record(*engine.saves.FindSaveHook("VUDE")) {
        // Shown here so that the game itself has to hide them on a machine without touch points,
        // which the first test checks after a step.
        for (const char* button : {"mcRightButton", "mcLeftButton", "mcAttackButton"})
            room.child(button).show();
        room.call("Start");
    }
    void step() { room.call("Process"); }
    double energy(const char* whose) const {
        return room.child("mcEnergias").child(whose).child("movBarra").width();
    }
    // Returns the first visible clip of Vude in any child of the room. While he is out of sight it
    // gives an empty clip, which counts as false.
    Clip vude() const {
        for (const Clip tree : room.children())
            for (const char* side : {"mcVude_I", "mcVude_D"})
                if (const Clip clip = tree.child(side); clip && clip.visible()) return clip;
        return {};
    }
    int state() { return engine.minigames.FindMinigame("VUDE")->State; }

    Clip room, hero;
    SaveHook& record;
};

}  // namespace

TEST(FightWithVude, IsFoughtWithKeysMouseAndFingers) {
    for (const int touchPoints : {0, 10}) {
        Fight game(touchPoints);
        // Measures by making a step, so each check with it also moves the fight on, and the order
        // of the checks matters.
        const auto moved = [&] {
            const double before = game.hero.x();
            game.step();
            return game.hero.x() - before;
        };
        const auto middle = [&](const char* button) {
            return game.room.child(button).stageBounds().centre();
        };
        const Point right = middle("mcRightButton"), strike = middle("mcAttackButton");
        EXPECT_EQ(moved(), 0);
        EXPECT_EQ(game.room.child("mcRightButton").visible(), touchPoints > 0);

        // Also if the key is up again before the next frame.
        game.stage.key('A');
        EXPECT_EQ(moved(), -14);
        EXPECT_EQ(moved(), 0);

        // Buttons that aren't there can't be pressed.
        const double way = touchPoints ? 14 : 0;
        game.stage.press(right.x, right.y);
        EXPECT_EQ(moved(), way);
        game.stage.release(right.x, right.y);
        moved();

        game.stage.send(On::touchBegin, {.point = right, .touch = 1});
        EXPECT_EQ(moved(), way);
        // The first finger is still on the right button, yet the hero stops walking to strike.
        // Without touch points neither finger does anything.
        game.stage.send(On::touchBegin, {.point = strike, .touch = 2});
        EXPECT_EQ(moved(), 0);
        EXPECT_EQ(game.hero.label(), touchPoints ? "Ataca" : "Parado");
    }
}

// He may need a moment to find his keys again.
TEST(FightWithVude, WaitsForThePlayerAfterAPauseOrAnotherWindow) {
    for (const int touchPoints : {0, 10}) {
        Fight game(touchPoints);
        game.stage.run(10);
        game.engine.scheduler.AbortAll();  // Vude's greeting
        const Clip board = game.room.child("mcBotonEmpezar");
        const Point left = game.room.child("mcLeftButton").stageBounds().centre();
        // Lets five whole frames pass before it looks, so a board that closes by itself would be
        // noticed.
        const auto waits = [&] {
            game.stage.run(5);
            return board.visible() && game.state() == Minigame::Stopped;
        };
        const std::function<void()> interruptions[] = {
            [&] { game.stage.send(On::focusLost); },
            [&] {
                game.engine.pause.PauseGame();
                // A key pressed during the pause must not count as the answer to the board, which
                // still has to wait afterwards.
                game.stage.key('A');
                game.engine.pause.RestartGame();
            },
        };
        for (const auto& interrupt : interruptions) {
            EXPECT_FALSE(waits());
            interrupt();
            EXPECT_TRUE(waits());
            game.stage.key('X');
            EXPECT_TRUE(waits()) << "this key isn't on the board";
            // Either input answers the board and lets the fight go on. The next round begins by
            // checking this, and the line after the loop does so for the last round.
            touchPoints ? game.stage.send(On::touchBegin, {.point = left, .touch = 1}) : game.stage.key('A');
        }
        EXPECT_FALSE(waits());
    }
}

// The hero doesn't defend himself: Vude needs twelve blows, and each of them counts once.
TEST(FightWithVude, CountsEachBlowOnce) {
    Fight game;
    const double full = game.energy("mcVidaWendral");
    double energy = full;
    // Steps since the last blow. It starts high so that the first blow passes the check for a gap
    // of more than 25 steps.
    int blows = 0, since = 100;
    for (int step = 0; step < 10000 && game.state() == Minigame::Running; ++step, ++since) {
        game.step();
        // Only steps that change the energy are blows. The loop still counts the others in since,
        // so a blow that was counted twice in a row would show up as a gap of 1.
        if (game.energy("mcVidaWendral") == energy) continue;
        EXPECT_NEAR(energy - game.energy("mcVidaWendral"), full / 12, .01);
        EXPECT_GT(since, 25);
        EXPECT_GT(game.stage.sounds().untilNextEnd(), 0) << "it is heard";
        energy = game.energy("mcVidaWendral");
        since = 0;
        ++blows;
    }
    EXPECT_EQ(blows, 12);
    EXPECT_EQ(energy, 0);
    EXPECT_EQ(game.engine.tasks.curFlowFriend->Name, "DELAY_CUARTO_VUDE_PIERDE");
}

// Vude shows in front of the hero or over his head, never behind him.
TEST(FightWithVude, ShowsFromWhichSideVudeComes) {
    Fight game;
    // Tries 62 places from -370 to 362. Each one needs Reset before the hero is moved and Start
    // after it, so that the fights don't affect each other.
    for (double x = -370; x < 370; x += 12) {
        game.room.call("Reset");
        game.hero.setX(x);
        game.room.call("Start");
        for (int steps = 0; steps < 100 && !game.vude(); ++steps) game.step();
        ASSERT_TRUE(game.vude());
        // A higher index is drawn later and so lies in front. The check wants exactly one of the
        // two: Vude in front, or his top more than 50 above the hero's, as y grows downwards.
        const bool inFront = game.vude().parent().index() > game.hero.index();
        EXPECT_NE(inFront, game.vude().stageBounds().top < game.hero.stageBounds().top - 50) << x;
    }
}

// When he comes out from behind a tree, he is simply there.
TEST(FightWithVude, ShowsVudeDartBetweenTheGroundAndTheLeaves) {
    Fight game;
    Clip streak = game.room.child("mcRastro");
    int darts = 0;
    for (int step = 0; step < 1500 && game.state() == Minigame::Running; ++step) {
        const Clip before = game.vude();
        // Read before the step, because before and after may be the same clip, whose frame will
        // have moved on by then.
        const int frame = before.frame();
        // Rewound each time, so the label Salta can only come from the step that follows.
        streak.goTo(1, Then::stop);
        // Changes direction every 23 steps: D for steps 0 to 22, A for 23 to 45, and so on.
        game.stage.key(step / 23 % 2 ? 'A' : 'D');
        game.step();
        const Clip after = game.vude();
        // From frame 60 on he hangs from the leaves.
        const bool dart = before && after && (frame > 59) != (after.frame() > 59);
        EXPECT_EQ(streak.label() == "Salta", dart) << step;
        darts += dart;
    }
    // Without this the test would also pass if Vude never changed between ground and leaves.
    EXPECT_GT(darts, 5);
}

// No place is safe, not even right under Vude.
TEST(FightWithVude, BeatsAHeroWhoOnlyStandsThere) {
    const struct {
        char there, back;
        int stepsBack;
    } places[] = {{'A', 'D', 2}, {'D', 'A', 1}, {'D', 'A', 3}};
    for (const auto& place : places) {
        Fight game;
        const auto walk = [&](char key, int steps) {
            for (; steps; --steps) {
                game.stage.key(key);
                game.step();
            }
        };
        // 55 steps of 14 make 770, more than the 740 between -370 and 370, so he ends at the edge
        // wherever he began. From there he goes back one to three steps and never strikes.
        walk(place.there, 55);
        walk(place.back, place.stepsBack);
        for (int step = 0; step < 4000 && game.state() == Minigame::Running; ++step) game.step();
        EXPECT_EQ(game.state(), Minigame::Stopped) << place.there << place.stepsBack;
    }
}

TEST(FightWithVude, ShowsTheWholeHeroAlsoAtTheEdges) {
    for (const int key : {'A', 'D'}) {
        Fight game;
        int met = 0;
        // HasFailure ends the loop at the first failed check, which would otherwise be reported
        // again at every step.
        while (game.state() == Minigame::Running && !HasFailure()) {
            game.stage.key(key);
            game.step();
            if (game.hero.label() == "Muere") break;
            const Rect seen = game.hero.stageBounds();
            EXPECT_GE(seen.left, 0);
            EXPECT_LE(seen.right, Stage::width);
            const Clip vude = game.vude();
            const bool atEdge = std::abs(game.hero.x()) > 360;
            // The drawing order matters only where the two really meet, so steps away from the
            // edge or without contact are skipped. The count met makes sure that such a meeting
            // took place on both sides.
            if (!atEdge || !game.hero.child("mcHit1").touches(vude.child("mcHit1"))) continue;
            EXPECT_GT(game.hero.index(), vude.parent().index()) << "Vude hides him";
            ++met;
        }
        EXPECT_GT(met, 0);
    }
}

TEST(FightWithVude, GoesOnWhereItWasSaved) {
    Fight game;
    for (int step = 0; step < 400; ++step) game.step();
    const std::string saved = game.record.Save();
    const double energy = game.energy("mcVidaWendral");
    game.room.call("Reset");
    // The fresh fight must differ from the saved one, or loading it back would prove nothing.
    EXPECT_NE(game.record.Save(), saved);
    game.record.Load(saved);
    EXPECT_EQ(game.record.Save(), saved);
    EXPECT_EQ(game.energy("mcVidaWendral"), energy);
}

// Otherwise the player would be stuck in a fight in which nothing happens.
TEST(FightWithVude, BeginsAnewIfItCantBeRead) {
    Fight game;
    // A record has nine fields, each closed by a semicolon. The first two texts are too short; the
    // others differ in one place from 0;0;0;0;9;0;1;0;0; by a number out of range, a letter or a
    // lost last semicolon.
    for (const char* damaged :
         {"", "0;0;0;", "0;0;0;0;9;0;7;0;0;", "0;0;0;0;9;0;0;0;0;", "0;0;13;0;9;0;1;0;0;",
          "0;0;x;0;9;0;1;0;0;", "0;0;0;0;9;0;1;0;0", "0;-1;0;0;9;0;1;0;0;"}) {
        // The fight runs and the board is hidden before each attempt, so both checks can only be
        // met by Load itself.
        game.room.call("Start");
        game.room.child("mcBotonEmpezar").hide();
        game.record.Load(damaged);
        EXPECT_EQ(game.state(), Minigame::Stopped) << damaged;
        EXPECT_TRUE(game.room.child("mcBotonEmpezar").visible()) << damaged;
    }
}
