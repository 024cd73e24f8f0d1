/*
 * Checks how long balloons stay and what their friends do meanwhile, in the small game of two
 * rooms. Each test writes its friends, starts them in the main flow or beside it, and counts
 * frames. The two flows have balloons and panel tasks of their own, which must be cleared once the
 * text is over. In the expected times, "A 0-72, end 74" says that task A began in frame 0 and was
 * done in frame 72, and that the friend ended two frames later.
 */
#include "dialogs/balloons.h"
#include "dialogs/screens.h"
#include "engine/settings.h"
#include "one_room.h"
#include "tasks/task_slots.h"

namespace {

// `frames` is a text because it isn't always a number: "0" leaves the time to the length of the
// text and the reading speed, and ASINCRONO lets the friend go on at once.
Step says(const char* name, const char* text, const char* frames = "0") {
    return task(name, "PANEL", frames, text);
}

TEST(Panels, StayUntilTheyHaveBeenRead) {
    // The times of the quick reader fit 50 frames and 0.9 for each letter: ten letters take 59,
    // five take 54.5 and so 55. The Russian text has ten characters with its space, and takes as
    // long as the ten digits although it has more bytes.
    const struct {
        const char* what;
        int readingSpeed;
        const char *frames, *text;
        const char* times;
    } cases[] = {
        {"ten letters, a slow reader", 2, "0", "1234567890", "A 0-72, end 74"},
        {"a normal one", 1, "0", "1234567890", "A 0-64, end 66"},
        {"a quick one", 0, "0", "1234567890", "A 0-59, end 61"},
        {"half a frame is rounded up", 0, "0", "12345", "A 0-55, end 57"},
        {"letters count, not bytes", 1, "0", "Ёжик ёжику", "A 0-64, end 66"},
        {"the room script gives the time", 1, "30", "1234567890", "A 0-30, end 32"},
        {"a text without words ends at once", 1, "0", "", "A 0-1, end 3"},
        {"the friend goes on while the text stays", 1, "ASINCRONO", "1234567890", "A 0-0, end 2"},
    };
    for (const auto& c : cases) {
        OneRoom game;
        game.engine.settings.ReadingSpeed = c.readingSpeed;
        Friend& record = game.script("TEST", [&](Script& s) { s.start(says("A", c.text, c.frames)); });
        // The usual 60 frames would be too few to see the slow reader's friend end in frame 74.
        EXPECT_EQ(game.timesOf(record, 100), c.times) << c.what;
        EXPECT_FALSE(game.engine.tasks.PanelTask) << c.what;
    }
}

TEST(Panels, OutlastAFriendThatDoesNotWaitForThem) {
    for (const char* popUp : {"mcPopUp", "mcPopUp2"}) {
        OneRoom game;
        Scheduler& scheduler = game.engine.scheduler;
        Friend& record =
            game.script("TEST", [](Script& s) { s.start(says("A", "1234567890", "ASINCRONO")); });
        // The main flow speaks in mcPopUp, a friend beside it in mcPopUp2.
        std::string_view(popUp) == "mcPopUp" ? scheduler.Start(&record) : scheduler.StartFreeFlow(&record);
        // Between frames 60 and 65 lies the 64 that a normal reader gets for ten letters.
        game.stage.run(60);
        EXPECT_FALSE(record.State);
        EXPECT_TRUE(game.stage.root().child(popUp).visible()) << popUp;
        game.stage.run(5);
        EXPECT_FALSE(game.stage.root().child(popUp).visible()) << popUp;
    }
}

// Whatever hides a balloon, its friend must not wait for ever.
TEST(Panels, EndWhenSomethingHidesTheBalloon) {
    const struct {
        const char* what;
        void (*hide)(Engine&);
        // Whether the task is done one frame later, or keeps running until its own time is over.
        bool atOnce;
    } cases[] = {
        {"a menu hides it", [](Engine& engine) { engine.balloons.HidePopUp("PANEL"); }, true},
        {"the player taps it away", [](Engine& engine) { engine.balloons.ClosePanel(); }, true},
        {"the pause covers it", [](Engine& engine) { engine.stage.root().child("mcPopUp").hide(); }, false},
    };
    for (const auto& c : cases) {
        OneRoom game;
        Friend& record = game.script("TEST", [](Script& s) { s.start(says("A", "Hello", "50")); });
        game.engine.scheduler.Start(&record);
        game.stage.run(10);
        EXPECT_EQ(record.findTask("A")->State, Task::Running);
        c.hide(game.engine);
        game.stage.run(1);
        EXPECT_EQ(record.findTask("A")->State, c.atOnce ? Task::Done : Task::Running) << c.what;
        // With the 10 and 1 before, these make up the 50 frames of the text, so even the covered
        // balloon is done.
        game.stage.run(39);
        EXPECT_EQ(record.findTask("A")->State, Task::Done) << c.what;
    }
}

TEST(Panels, OneBesideTheMainFriendWaitsForTheMainOne) {
    OneRoom game;
    Friend& main = game.script("MAIN", [](Script& s) { s.start(says("A", "Hello", "40")); });
    Friend& beside = game.script("BESIDE", [](Script& s) { s.start(says("B", "Hello", "10")); });
    game.engine.scheduler.Start(&main);
    game.engine.scheduler.StartFreeFlow(&beside);
    // B asked for only 10 frames but is still there after 39. Both go in frame 40, when A is over.
    game.stage.run(39);
    EXPECT_TRUE(game.engine.tasks.PanelTask && game.engine.tasks.PanelTaskFreeFlow);
    game.stage.run(1);
    EXPECT_FALSE(game.engine.tasks.PanelTask || game.engine.tasks.PanelTaskFreeFlow);
}

// The next text takes the place of the one before, which then counts as read.
TEST(Panels, GiveWayToTheNext) {
    OneRoom game;
    Friend& record = game.script("TEST", [](Script& s) {
        // A and B start in the same frame. A is done right there instead of after its 50 frames,
        // while B gets its full 20, from 1 to 21.
        s.start(nothing("BOTH")).after("BOTH", says("A", "First", "50"), says("B", "Second", "20"));
    });
    EXPECT_EQ(game.timesOf(record), "BOTH 0-0, A 1-1, B 1-21, end 23");
}

TEST(SkipIntro, EndsAllFriendsAndStartsTheOneForSkipping) {
    OneRoom game;
    Scheduler& scheduler = game.engine.scheduler;
    Friend& intro = game.script("INTRO", [](Script& s) { s.start(says("A", "Once upon a time", "50")); });
    Friend& beside = game.script("BESIDE", [](Script& s) { s.start(says("A", "Psst!", "50")); });
    Friend& next = game.script("NEXT", [](Script& s) { s.start(nothing("A")); });
    // `SkipIntro` finds this friend by its name. Its wait keeps it in the main flow long enough to
    // be seen there.
    Friend& order = game.script("SKIP_INTRO", [](Script& s) { s.start(nothing("A").wait(5)); });
    scheduler.Start(&intro);
    scheduler.StartFreeFlow(&beside);
    scheduler.engine.tasks.FriendToLunch = &next;
    game.stage.run(10);

    game.engine.scheduler.SkipIntro();
    EXPECT_EQ(scheduler.engine.tasks.curFlowFriend, &order);
    EXPECT_TRUE(scheduler.engine.tasks.FreeFlows.empty());
    // This is well beyond the five frames of the wait, and nobody is left in the main flow by
    // then.
    game.stage.run(20);
    EXPECT_FALSE(scheduler.engine.tasks.curFlowFriend);
    EXPECT_EQ(next.StartFrame, 0);
}

}  // namespace
