#include "one_room.h"
#include "tasks/task_slots.h"
#include "world/variables.h"

namespace {

TEST(Marks, WordsAndLayoutsFollowTheLanguage) {
    const struct {
        const char *language, *words;
        int layout;
    } cases[] = {{"Spanish", "English", 1},
                 {"English", "English", 1},
                 {"Frances", "Frances", 2},
                 {"Ruso", "English", 2}};
    for (const auto& c : cases) {
        OneRoom game(c.language);
        EXPECT_EQ(game.room().child("mcWords").label(), c.words) << c.language;
        EXPECT_EQ(game.room().child("mcLayout").frame(), c.layout) << c.language;
    }
}

TEST(Marks, ClipShowsItsVariable) {
    OneRoom game;
    const Clip night = game.room().child("mcNight");
    EXPECT_EQ(night.frame(), 1);
    game.engine.variables.SetVar("NIGHT", 3);
    EXPECT_EQ(night.frame(), 3);
}

// A clip stops on its first frame unless it belongs to a task; the do-nothing task counts as one.
TEST(Marks, ClipWithoutATaskStopsOnItsFirstFrame) {
    OneRoom game;
    Clip picture = game.room().child("mcBox").child("mcGraph");
    EXPECT_EQ(picture.get("Task"), Value(game.engine.tasks.DummyTask));
    picture.play();
    game.stage.run(25);
    EXPECT_TRUE(picture.playing());
    picture.unset("Task");
    game.stage.run(25);
    EXPECT_FALSE(picture.playing());
    EXPECT_EQ(picture.frame(), 1);

    game.engine.saves.Loading = true;  // clips are put back as they were
    picture.play();
    game.stage.run(25);
    EXPECT_TRUE(picture.playing());
}

// When a friend restarts, a report from its last run must not end its task.
TEST(Marks, LateReportOnlyStopsTheClip) {
    OneRoom game;
    Friend& record = game.script("TEST", [](Script& s) {
        s.start(nothing("A").wait(8))
            .after("A", play("B", "BOX", "Open").with(&Task::SyncMode, "ASYNC"))
            .after("B", nothing("C"));
    });
    game.engine.scheduler.Start(&record);
    while (record.State) game.stage.run(1);
    EXPECT_TRUE(game.room().child("mcBox").child("mcGraph").playing());
    EXPECT_EQ(game.timesOf(record), "A 0-9, B 9-9, C 9-9, end 10");
}

}  // namespace
