/*
 * Runs small scripted friends in a one-room game and checks on which frame their tasks start and
 * end. A test builds a friend through a script, hands it to the scheduler, lets frames pass, and
 * then reads task states, the blocking of the pointer, or the times as text. In that text `B 4-7`
 * means that B started in pass 4 and ended in pass 7; passes count from 0, and `?` stands for
 * something that hasn't happened. The table cases each get a fresh game, so nothing carries over
 * from one case to the next.
 */
#include "engine/progress.h"
#include "one_room.h"
#include "tasks/task_slots.h"
#include "world/input_blocks.h"

namespace {

// The hero already stands there, so this task waits only for the walk grid.
Step waits(const char* name) { return walkTo(name, "mcHero"); }

TEST(Scheduler, TasksKeepTheirFrames) {
    const struct {
        const char* what;
        void (*write)(Script&);
        // Compared as one whole text, with the tasks in the order the script lists them, not the
        // order in which they start.
        const char* times;
    } cases[] = {
        {"a friend ends on the second pass without work",  //
         [](Script& s) { s.start(nothing("A")); },         //
         "A 0-0, end 2"},
        {"a task later in the list still starts in the same pass",
         [](Script& s) { s.start(nothing("A")).after("A", nothing("B")).after("B", nothing("C")); },
         "A 0-0, B 1-1, C 1-1, end 2"},
        {"a task listed before its predecessor starts a pass later",
         [](Script& s) { s.start(nothing("A")).after("C", nothing("B")).after("A", nothing("C")); },
         "A 0-0, B 2-2, C 1-1, end 2"},
        {"an end delay of n frames is over in the pass after the one that counted to n",
         [](Script& s) {
             // A delay costs its frames plus one pass: A ends at 0 + 3 + 1 = 4, B starts in that
             // same pass and ends at 4 + 2 + 1 = 7.
             s.start(nothing("A").wait(3)).after("A", nothing("B").wait(2)).after("B", nothing("C"));
         },
         "A 0-4, B 4-7, C 7-7, end 8"},
        {"after any one of several tasks, without waiting for the others",
         [](Script& s) {
             // QUICK ends at 1 + 3 + 1 = 5 and lets B go, but the friend runs on until SLOW ends
             // at 1 + 9 + 1 = 11.
             s.start(nothing("A"))
                 .after("A", nothing("SLOW").wait(9), nothing("QUICK").wait(3))
                 .afterAny({"SLOW", "QUICK"}, nothing("B"));
         },
         "A 0-0, SLOW 1-11, QUICK 1-5, B 5-5, end 12"},
        {"after all of several tasks",
         [](Script& s) {
             // The same delays as above, but now the slower one decides: B has to wait for pass
             // 11.
             s.start(nothing("A"))
                 .after("A", nothing("SLOW").wait(9), nothing("QUICK").wait(3))
                 .afterAll({"SLOW", "QUICK"}, nothing("B"));
         },
         "A 0-0, SLOW 1-11, QUICK 1-5, B 11-11, end 12"},
        {"a task that waits for a missing one never starts, and doesn't keep the friend running",
         [](Script& s) { s.start(nothing("A")).after("NADA", nothing("B")); }, "A 0-0, B ?-?, end 2"},
        {"the walk grid is refreshed before anything follows",
         [](Script& s) { s.start(nothing("A")).after("A", waits("B")).after("B", nothing("C")); },
         "A 0-0, B 1-3, C 3-3, end 4"},
        {"an end delay begins once the grid is refreshed",
         [](Script& s) { s.start(nothing("A")).after("A", waits("B").wait(2)).after("B", nothing("C")); },
         "A 0-0, B 1-6, C 6-6, end 7"},
        {"a launcher starts every task that names it at once",
         [](Script& s) {
             // B also names C, which itself comes after B, so waiting for both would never end.
             // The launcher starts B in its own pass all the same.
             s.start(task("A", "LUNCHER"))
                 .after("A", nothing("B").with(&Task::Prev, {{"A"}, {"C"}}))
                 .after("B", nothing("C").wait(1));
         },
         "A 0-0, B 0-0, C 1-3, end 4"},
        {"only the case that holds goes on",
         [](Script& s) {
             // The first condition fails and the second holds, so HOME starts within the pass of
             // the decision. The targets that weren't chosen don't keep the friend from ending.
             s.start(decide("A").when("HAVE@RAIN", "WET").when("IN_SCENE@CUARTO_A", "HOME").otherwise("LOST"))
                 .named(nothing("WET"), nothing("HOME"), nothing("LOST"))
                 .after("HOME", nothing("B"));
         },
         "A 0-0, WET ?-?, HOME 0-0, LOST ?-?, B 1-1, end 2"},
        {"an item takes its new pose at once",
         [](Script& s) { s.start(pose("A", "BOX", "Open")).after("A", nothing("B")); },
         "A 0-0, B 1-1, end 2"},
        {"an animation of six frames reports on the last one",
         [](Script& s) {
             // B shows its first frame in pass 1 and its sixth in pass 6, and C starts in that
             // very pass.
             s.start(nothing("A")).after("A", play("B", "BOX", "Open")).after("B", nothing("C"));
         },
         "A 0-0, B 1-6, C 6-6, end 7"},
        {"a slide makes its first step at once, and ends with the walk grid",
         [](Script& s) { s.start(nothing("A")).after("A", slide("B", "BOX", "mcGuide", 10)); },
         "A 0-0, B 1-11, end 12"},
    };
    for (const auto& c : cases) {
        OneRoom game;
        EXPECT_EQ(game.timesOf(game.script("TEST", c.write)), c.times) << c.what;
    }
}

TEST(Scheduler, AFriendStartedAgainRunsOnlyOnce) {
    // The delay of 20 outlasts both checks after 5 frames, and is over well within the last 30.
    const auto furnish = [](RoomScript& room) { room.queued("TEST").start(nothing("A").wait(20)); };
    OneRoom game("Spanish", furnish);
    Scheduler& scheduler = game.engine.scheduler;
    Friend& record = *game.item("DELAY_CUARTO_A").FindFriend("TEST");
    for (const bool asMain : {false, true}) {
        scheduler.StartFreeFlow(&record);
        // Registers the friend once more by hand. It must still advance once per frame: running
        // twice would make the count 10 instead of 5.
        game.engine.tasks.FreeFlows.add(&record);  // as in older saved games
        game.stage.run(5);
        EXPECT_EQ(record.PassedFrames, 5);
        // Starts the friend again while it still runs as a free flow, once in each way. The count
        // must begin anew, or it would read 10 after the next 5 frames.
        asMain ? scheduler.Start(&record) : scheduler.StartFreeFlow(&record);
        game.stage.run(5);
        EXPECT_EQ(record.PassedFrames, 5);
        game.stage.run(30);
        EXPECT_FALSE(record.State);
        EXPECT_FALSE(scheduler.IsFreeFlowRunning(&record));
    }
    game.save();
    OneRoom loaded("Spanish", furnish, &game.stage.files());  // expects to get into play
}

// A task can block taps, or allow them again.
TEST(Scheduler, TasksBlockAndFreeThePointer) {
    using Switch = bool Task::*;
    const struct {
        const char* what;
        Step step;
        std::vector<Switch> on;
        bool whileRunning, atEnd;
    } cases[] = {
        {"a main friend blocks it", nothing("B").wait(3), {}, true, true},
        {"freed at the start", nothing("B").wait(3), {&Task::UnblockMouseAtStart}, false, false},
        {"blocked wins",
         nothing("B").wait(3),
         {&Task::UnblockMouseAtStart, &Task::BlockMouseAtStart, &Task::UnblockMouseAtEnd},
         true,
         false},
        {"kept as it is",
         nothing("B").wait(3),
         {&Task::UnblockMouseAtStart, &Task::KeepMouseAtStart, &Task::UnblockMouseAtEnd,
          &Task::KeepMouseAtEnd},
         true,
         true},
        {"after a wait for the walk grid, the switches at the end do nothing",
         waits("B"),
         {&Task::UnblockMouseAtEnd},
         true,
         true},
        {"with an end delay they work", waits("B").wait(3), {&Task::UnblockMouseAtEnd}, true, false},
    };
    // Copies each case, since the table is const and the switches are turned on in the step
    // itself.
    for (auto c : cases) {
        for (Switch one : c.on) c.step.with(one, true);
        OneRoom game;
        Friend& record = game.script("TEST", [&](Script& s) {
            // C's delay keeps the friend running beyond the end of B, so the second check sees
            // what B's switches did, not what the end of the friend does.
            s.start(nothing("A")).after("A", c.step).after("B", nothing("C").wait(9));
        });
        game.engine.scheduler.Start(&record);
        game.stage.run(1);
        EXPECT_EQ(game.engine.blocks.MouseBlocked, c.whileRunning) << c.what;
        while (game.task(record, "B").State != Task::Done) game.stage.run(1);
        EXPECT_EQ(game.engine.blocks.MouseBlocked, c.atEnd) << c.what;
    }
}

TEST(Scheduler, FinishingTwiceChangesNothing) {
    OneRoom game;
    Friend& record = game.script("TEST", [](Script& s) {
        s.start(nothing("A"))
            .after("A", nothing("B").with(&Task::ResetTaskOnFinish, "C").wait(4))
            .after("A", nothing("C"))
            .after("B", nothing("D").wait(9));
    });
    EXPECT_EQ(game.timesOf(record, 8), "A 0-0, B 1-6, C 1-1, D 6-?, end ?");
    Task& again = game.task(record, "C");
    // The text above still tells of C's first run, 1-1, so the second start is read here: the
    // current frame less the 8 that passed is pass 0, and B ended at 1 + 4 + 1 = 6.
    EXPECT_EQ(again.StartFrame, game.engine.progress.NewVersion - 8 + 6) << "B lets it run once more";
    // Set by hand as a marker: if finishing B again reset C a second time, this state would be
    // lost.
    again.State = Task::Running;
    game.task(record, "B").Finish();
    EXPECT_EQ(again.State, Task::Running);
}

}  // namespace
