/*
 * Small scripts are started in a single room to see how the scheduler shares out its slots. One
 * main friend runs in curFlowFriend and blocks the mouse, one more can wait in FriendToLunch, and
 * others run beside them in FreeFlows. Most tests call the scheduler directly and look at the
 * slots at once; where time matters, they let the stage run some frames.
 */
#include "engine/progress.h"
#include "one_room.h"
#include "tasks/task_slots.h"
#include "world/input_blocks.h"

namespace {

// Lasts 20 frames, so a friend that begins with it is still running when the test looks.
Step busy(const char* name) { return nothing(name).wait(20); }

TEST(Friends, OneMainFriendRunsAndAnyNumberBesideIt) {
    OneRoom game;
    Scheduler& scheduler = game.engine.scheduler;
    Friend& main = game.script("MAIN", [](Script& s) { s.start(busy("A")); });
    Friend& other = game.script("OTHER", [](Script& s) { s.start(busy("A")); });
    Friend& free = game.script("FREE", [](Script& s) { s.start(busy("A")); });

    scheduler.Start(&main);
    EXPECT_TRUE(game.engine.blocks.MouseBlocked);
    // The friend is queued first and then started while MAIN still runs. The start is refused, and
    // the entry in the queue has to survive that.
    scheduler.engine.tasks.FriendToLunch = &other;
    scheduler.Start(&other);
    EXPECT_EQ(scheduler.engine.tasks.curFlowFriend, &main);
    EXPECT_EQ(scheduler.engine.tasks.FriendToLunch, &other) << "a refused start leaves the queue alone";

    scheduler.StartFreeFlow(&free);
    scheduler.StartFreeFlow(&free);
    EXPECT_EQ(scheduler.engine.tasks.FreeFlows.count(), 1) << "it has begun again";
    scheduler.StopFriend(&free);
    EXPECT_TRUE(scheduler.engine.tasks.FreeFlows.empty());
    EXPECT_EQ(main.State, 1);

    // Without an argument this ends the main friend, and the queued one takes its place within the
    // same call.
    scheduler.StopFriend();
    EXPECT_EQ(scheduler.engine.tasks.curFlowFriend, &other) << "the next one follows without a gap";
    EXPECT_EQ(scheduler.engine.tasks.FriendToLunch, nullptr);
    scheduler.StopFriend(&main);
    EXPECT_EQ(scheduler.engine.tasks.curFlowFriend, &other) << "one that has ended can't end another";
    // Nothing is queued any more, so this time the main slot stays empty and the player gets the
    // mouse back.
    scheduler.StopFriend();
    EXPECT_FALSE(game.engine.blocks.MouseBlocked);
}

// The delay counts units of 15 frames, also while another friend runs.
TEST(Friends, QueuedFriendWaitsForItsDelayAndForTheMainFriend) {
    // The later of two limits decides. Two units are 2 * 15 = 30 frames, so with no work A comes
    // at 30; with 40 frames of work the main friend ends later, and A comes at 43.
    const struct {
        const char* units;
        int work;  // frames that the first friend goes on
        const char* times;
    } cases[] = {{"0", 0, "A 2-2, end 4"},
                 {"0", 10, "A 13-13, end 15"},
                 {"2", 0, "A 30-30, end 31"},
                 {"2", 40, "A 43-43, end 45"}};
    for (const auto& c : cases) {
        OneRoom game;
        Friend& next = game.script("NEXT", [](Script& s) { s.start(nothing("A")); });
        Friend& first = game.script("FIRST", [&](Script& s) {
            s.start(task("QUEUE", "DELAY", "", c.units)
                        .with(&Task::ItemName, "DELAY_CUARTO_A")
                        .with(&Launching::FriendToLunch, "NEXT"))
                .after("QUEUE", nothing("B").wait(c.work));
        });
        const int start = game.engine.progress.NewVersion;
        game.engine.scheduler.Start(&first);
        EXPECT_EQ(game.follow(next, start, 60), c.times)
            << c.units << " units, " << c.work << " frames of work";
    }
}

TEST(Friends, AbortingEndsTheTasksThatAFriendHasStarted) {
    OneRoom game;
    Scheduler& scheduler = game.engine.scheduler;
    Friend& main = game.script("MAIN", [](Script& s) {
        // PLAY and WAIT both follow A and run side by side, and B waits for PLAY alone. After two
        // frames the picture is moving.
        s.start(nothing("A"))
            .after("A", play("PLAY", "BOX", "Open"), busy("WAIT"))
            .after("PLAY", nothing("B"));
    });
    Friend& free = game.script("FREE", [](Script& s) { s.start(busy("A")); });
    scheduler.Start(&main);
    scheduler.StartFreeFlow(&free);
    game.stage.run(2);
    Clip picture = game.room().child("mcBox").child("mcGraph");
    EXPECT_TRUE(picture.playing());

    scheduler.AbortAll(&main);
    EXPECT_EQ(main.State, 0);
    EXPECT_FALSE(picture.playing());
    // The abort marks PLAY as Done, but this must not count as a normal end: B, which follows
    // PLAY, stays Idle in the frames after it.
    EXPECT_EQ(game.task(main, "PLAY").State, Task::Done);
    EXPECT_EQ(game.task(free, "A").State, Task::Delayed) << "others go on";
    game.stage.run(3);
    EXPECT_EQ(game.task(main, "B").State, Task::Idle) << "nothing comes after it";

    scheduler.Start(&main);
    // Without an argument all friends end, those in FreeFlows included.
    scheduler.AbortAll();
    EXPECT_EQ(scheduler.engine.tasks.curFlowFriend, nullptr);
    EXPECT_TRUE(scheduler.engine.tasks.FreeFlows.empty());
    EXPECT_EQ(free.State, 0);
}

// Each item has its own friends: two items can have waiting friends of the same name.
TEST(Friends, EndingOneLeavesItsNamesakeAlone) {
    OneRoom game;
    Scheduler& scheduler = game.engine.scheduler;
    TaskSlots& slots = game.engine.tasks;
    Friend& ended = game.script("WAITS", [](Script& s) { s.start(busy("A")); });
    // Has the same name as the first one but belongs to BOX, so a search by name alone would
    // confuse the two.
    Friend& other = *game.item("BOX").AddFriend("WAITS");
    Script(&other).start(say("A", {"Hola", "Hello", "Oi", "Salut", "Hallo", "Ciao", "Привет"}));

    slots.FriendToLunch = &other;
    scheduler.Start(&ended);
    EXPECT_EQ(slots.FriendToLunch, &other);
    // If it were still queued, ending the main friend would start it there as well.
    slots.FriendToLunch = nullptr;
    // Both ways of ending a friend have to keep the namesakes apart, so the same checks run
    // through a member pointer, with AbortAll clearing up between the rounds.
    for (const auto end : {&Scheduler::StopFriend, &Scheduler::AbortAll}) {
        scheduler.StartFreeFlow(&ended);
        scheduler.StartFreeFlow(&other);
        (scheduler.*end)(&ended);
        ASSERT_EQ(slots.FreeFlows.count(), 1);
        // FreeFlows counts from 1, so this is the only entry left.
        EXPECT_EQ(slots.FreeFlows[1], &other);
        EXPECT_TRUE(slots.PanelTaskFreeFlow) << "its words stay";
        EXPECT_FALSE(scheduler.IsFreeFlowRunning(&ended));
        scheduler.AbortAll();
    }
}

TEST(Friends, OneWithoutAStartTaskEndsOnlyItself) {
    OneRoom game;
    Scheduler& scheduler = game.engine.scheduler;
    Friend& main = game.script("MAIN", [](Script& s) { s.start(busy("A")); });
    // The task is only named and not made a start task, so the friend has nothing to begin with.
    Friend& empty = game.script("EMPTY", [](Script& s) { s.named(nothing("A")); });
    scheduler.Start(&main);
    scheduler.StartFreeFlow(&empty);
    EXPECT_EQ(scheduler.engine.tasks.curFlowFriend, &main);
    EXPECT_TRUE(scheduler.engine.tasks.FreeFlows.empty());
    scheduler.StopFriend();
    scheduler.Start(&empty);
    EXPECT_EQ(scheduler.engine.tasks.curFlowFriend, nullptr);
    EXPECT_FALSE(game.engine.blocks.MouseBlocked);
}

TEST(Friends, RestrictionLetsTapsStartOnlyFriendsOfEnabledItems) {
    OneRoom game("Spanish", [](RoomScript& room) { room.thing("DOOR", "mcDoor"); });
    Scheduler& scheduler = game.engine.scheduler;
    Friend& other = game.script("OTHER", [](Script& s) { s.start(busy("A")); });
    Friend* refusal = game.item("BOX").AddFriend("NOT_NOW");
    Script(refusal).start(busy("A"));
    // The cast to a reference throws if this kind of task is not a Launching, so the test stops
    // here instead of going on with a null pointer.
    auto& restriction = dynamic_cast<Launching&>(other.AddTask("R", "ITEM_RESTRICTION", "START", "", ""));
    restriction.ItemName = "BOX";
    restriction.FriendToLunch = "NOT_NOW";
    // Put into its slot by hand, so the restriction applies without a friend having to run the
    // task.
    game.engine.tasks.TaskItemRestriction = &restriction;

    // What counts is the item that owns the friend, not the DOOR that was tapped. Case doesn't
    // matter, and a % at the end matches any rest: Delay% covers DELAY_CUARTO_A, but
    // DELAY_CUARTO_B% doesn't. Otherwise the friend named NOT_NOW on BOX starts instead.
    const struct {
        const char* enabled;
        Friend* started;
    } cases[] = {{"", refusal}, {"delay_cuarto_a", &other}, {"Delay%", &other}, {"DELAY_CUARTO_B%", refusal}};
    for (const auto& c : cases) {
        scheduler.AddEnabledItem(c.enabled);
        scheduler.Start(&other, &game.item("DOOR"));
        EXPECT_EQ(scheduler.engine.tasks.curFlowFriend, c.started) << c.enabled;
        scheduler.StopFriend();
        // Taken out again so that each row is tested with its own entry alone.
        scheduler.RemoveEnabledItem(c.enabled);
    }

    // This applies only to what the player taps. A friend that the story has queued still starts.
    game.engine.tasks.FriendToLunch = &other;
    game.stage.run(1);
    EXPECT_EQ(scheduler.engine.tasks.curFlowFriend, &other);
}

}  // namespace
