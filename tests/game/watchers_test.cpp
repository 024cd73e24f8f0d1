/*
 * Tests tasks that lie in wait: a flag arms them, and when their event happens they launch a
 * friend. Watched supplies the friend CAUGHT to be launched and the long friend WALK to be
 * interrupted. A test adds a watcher, sets its flag, runs the stage and takes the State of CAUGHT
 * as the sign that the watcher fired. Many checks count exact frames, so it matters whether a flag
 * is set with or without running a frame after it.
 */
#include "tasks/watchers.h"

#include "one_room.h"
#include "tasks/task_slots.h"
#include "world/flags.h"

namespace {

// GUARD is the flag that arms the watcher unless a later with replaces it, as chase does with RUN.
Step sees(const char* event) {
    return task("SEES", "CHECK_EVENT", event).with(&Watching::EventFlag, "GUARD");
}

// A room with a watcher, which starts the friend CAUGHT.
struct Watched : OneRoom {
    // Makes a friend that holds the watcher and returns the watcher itself, so that tests can
    // change it afterwards.
    Watching& watch(const char* name, Step step) {
        step.with(&Launching::FriendToLunch, "CAUGHT");
        Friend& record = script(name, [&](Script& s) { s.named(step); });
        // Built while it is still empty, which means after the first watcher has been added;
        // further ones don't build it again.
        if (engine.watchers.EventScenes.empty()) engine.watchers.BuildEventScenes();
        return *record.EventTask;
    }
    // The hero has two seconds to get away.
    Watching& chase() {
        return watch("CHASE", sees("TIMER")
                                  .with(&Watching::EventFlag, "RUN")
                                  .with(&Watching::DisableEventFlag, "AWAY")
                                  .with(&Watching::TimerPauseFlag, "WAIT")
                                  .with(&Watching::mcTimer, display)
                                  .with(&Watching::TimerSeconds, 2));
    }
    // An empty text stands for a hidden display, so tests needn't ask for both.
    std::string shown() { return display.visible() ? display.child("txtTimer").text() : ""; }
    // Uses up one frame, which already counts for the countdown. Where that matters, tests call
    // SetFlag themselves.
    void set(const char* flag) {
        engine.flags.SetFlag(flag);
        stage.run(1);
    }
    // The number of frames until CAUGHT starts, or -1.
    int framesLeft(int limit = 200) {
        for (int frame = 1; frame <= limit; frame++) {
            stage.run(1);
            if (caught.State) return frame;
        }
        return -1;
    }

    Clip display = stage.root().child("mcTimer");
    // It lasts some frames, so its State is still set when framesLeft looks at the end of a frame.
    Friend& caught = script("CAUGHT", [](Script& s) { s.start(nothing("A").wait(5)); });
    Friend& walk = script("WALK", [](Script& s) { s.start(nothing("A").wait(500)); });
};

// A second of the countdown lasts 26 frames.
TEST(Watchers, CountdownCatchesWhoeverIsStillThere) {
    // The frame in set is the first. After 25 more, 26 have passed and the display still says 2;
    // the 27th changes it. Of the 52 frames in all, 52 - 27 = 25 are left.
    Watched game;
    Watching& chase = game.chase();
    game.engine.scheduler.Start(&game.walk);
    EXPECT_EQ(game.shown(), "");
    game.set("RUN");
    EXPECT_FALSE(game.engine.flags.HasFlag("RUN")) << "taken by the watcher, not stored";
    EXPECT_EQ(game.shown(), "00:02");
    game.stage.run(25);
    EXPECT_EQ(game.shown(), "00:02");
    game.stage.run(1);
    EXPECT_EQ(game.shown(), "00:01");
    EXPECT_TRUE(game.engine.watchers.TimerRunning);
    EXPECT_EQ(game.framesLeft(), 2 * 26 - 27);
    EXPECT_EQ(game.shown(), "");
    EXPECT_EQ(game.walk.State, 0);
    EXPECT_EQ(game.engine.tasks.curFlowFriend, &game.caught) << "at once, as nobody else runs any more";

    EXPECT_FALSE(chase.Waiting);
    // CAUGHT has long ended by then. Had the watcher fired again, nothing would show here unless
    // CAUGHT were still running, so Waiting is checked as well.
    game.stage.run(100);
    EXPECT_EQ(game.caught.State, 0) << "only once";
    // A new length applies the next time the watcher is armed, and is shown in minutes and
    // seconds.
    chase.TimerSeconds = 600;
    game.set("RUN");
    EXPECT_EQ(game.shown(), "10:00");
}

TEST(Watchers, CountdownCanBePausedAndStopped) {
    Watched game;
    Watching& chase = game.chase();
    game.set("RUN");
    game.stage.run(29);  // 30 of 52
    game.set("WAIT");
    EXPECT_FALSE(game.engine.flags.HasFlag("WAIT"));
    // While paused, the limit of 200 frames passes without a catch, and the display keeps its last
    // value.
    EXPECT_EQ(game.framesLeft(), -1);
    EXPECT_EQ(game.shown(), "00:01");
    // The flag that starts the countdown also resumes it, with the 52 - 30 = 22 frames that were
    // left.
    game.engine.flags.SetFlag("RUN");
    // No friend is running that this one could follow at once, so it starts in the next frame.
    EXPECT_EQ(game.framesLeft(), 22 + 1);

    game.stage.run(20);
    game.set("RUN");
    // Works at once, without a frame in between: the display is gone before the stage runs again.
    game.engine.flags.SetFlag("AWAY");
    EXPECT_EQ(game.shown(), "");
    EXPECT_FALSE(game.engine.flags.HasFlag("AWAY"));
    EXPECT_EQ(game.framesLeft(), -1);

    game.set("RUN");
    // Queues the friend by hand, as at the moment when the time has just run out.
    game.engine.tasks.FriendToLunch = &game.caught;
    game.engine.flags.SetFlag("AWAY");
    EXPECT_EQ(game.engine.tasks.FriendToLunch, nullptr) << "the queued friend is dropped";
    game.engine.flags.SetFlag("RUN");
    game.engine.flags.SetFlag("AWAY");
    game.stage.run(1);
    EXPECT_FALSE(chase.Waiting) << "disarmed before it began";
}

TEST(Watchers, CountdownGoesOnInALoadedGame) {
    const auto haunt = [](RoomScript& room) {
        room.chase("GHOST", 2);
        room.queued("DELAY_ATRAPA_GHOST").start(setFlag("CAUGHT", "CAUGHT"));
    };
    // Counts the frames until the flag is there, and gives 200 if it doesn't come.
    const auto framesLeft = [](OneRoom& game) {
        int frames = 0;
        while (!game.engine.flags.HasFlag("CAUGHT") && ++frames < 200) game.stage.run(1);
        return frames;
    };
    OneRoom game("Spanish", haunt);
    game.engine.flags.SetFlag("ACTIVA_TIMER_GHOST");
    // 30 of 52 frames pass before saving, so 22 are left, and one more until the queued friend
    // starts. The saved game runs on too and must need the same 23.
    game.stage.run(30);
    game.save();
    OneRoom loaded("Spanish", haunt, &game.stage.files());
    EXPECT_EQ(loaded.stage.root().child("mcTimer").child("txtTimer").text(), "00:01");
    EXPECT_EQ(framesLeft(game), 23);
    EXPECT_EQ(framesLeft(loaded), 23);
}

// The zone is a hidden clip. The friend STEP moves the hero into it in its first frame and would
// reach D in the next one; the catch must come before that.
TEST(Watchers, DangerZoneCatchesOnceAndBeforeAnyFriendGoesOn) {
    Watched game;
    Watching& zone = game.watch(
        "ZONE",
        sees("HIT_CHAR").with(&Watching::HitMovieName, "mcGuide").with(&Watching::FiredFlags, "SEEN;HEARD"));
    EXPECT_FALSE(game.room().child("mcGuide").visible());
    Friend& step = game.script("STEP", [](Script& s) {
        s.start(nothing("A"))
            .after("A", task("B", "MOVE", "ITEM")
                            .with(&Task::ItemName, "HERO")
                            .with(&Moving::TargetMovieName, "mcGuide"))
            .after("A", nothing("C").wait(1))
            .after("C", nothing("D"));
    });
    game.engine.scheduler.Start(&step);
    game.stage.run(2);
    EXPECT_EQ(game.caught.State, 0) << "not armed";
    game.engine.scheduler.AbortAll();
    // He is still in the zone from the first try. Armed there, the watcher would fire before the
    // second try begins.
    game.item("HERO").mc.setPlace({100, 340});
    game.set("GUARD");

    game.engine.scheduler.Start(&step);
    game.stage.run(1);
    EXPECT_EQ(game.item("HERO").mc.x(), 300);
    EXPECT_EQ(game.caught.State, 0);
    game.stage.run(1);
    EXPECT_EQ(game.engine.tasks.curFlowFriend, &game.caught);
    EXPECT_EQ(game.caught.PassedFrames, 0) << "all other work of the frame is dropped";
    EXPECT_EQ(game.task(step, "D").State, Task::Idle);
    // FiredFlags is a list with semicolons, and all flags in it are set.
    EXPECT_TRUE(game.engine.flags.HasFlag("SEEN") && game.engine.flags.HasFlag("HEARD"));
    game.stage.run(20);
    EXPECT_EQ(game.caught.State, 0) << "the hero still stands there, but the zone is no longer armed";
    EXPECT_FALSE(zone.Waiting);
}

// Both watchers name GUARD. The flag is used up by the one added first, so the second stays
// unarmed.
TEST(Watchers, FlagArmsTheFirstThatNamesIt) {
    Watched game;
    Watching& first = game.watch("FIRST", sees("X_VALUE"));
    Watching& second = game.watch("SECOND", sees("X_VALUE"));
    game.set("GUARD");
    EXPECT_TRUE(first.Waiting);
    EXPECT_FALSE(second.Waiting);
}

TEST(Watchers, WaitForTheirRoomAndForFriendsThatSuspendThem) {
    const struct {
        const char* what;
        // Applied after WALK has started and before RUN is set, so the change is in force for the
        // whole countdown.
        std::function<void(Watching&)> change;
        bool fires;
    } cases[] = {
        {"nothing prevents it", [](Watching&) {}, true},
        {"the main friend suspends it", [](Watching& t) { t.SuspendFlowNames = "OTHER;WALK"; }, false},
        {"the item of the main friend suspends it",
         [](Watching& t) { t.SuspendItemNames = "DELAY_CUARTO_A"; }, false},
        {"the room is changing",
         [](Watching& t) {
             t.engine.tasks.SceneChangeTask =
                 t.Friend->AddTask("GO", "SCENE", "CHANGE", "", "").as<ChangingScene>();
         },
         false},
        {"it fires only while no friend runs", [](Watching& t) { t.OnlyWhenIdle = true; }, false},
        {"or while this friend runs",
         [](Watching& t) {
             t.OnlyWhenIdle = true;
             t.AllowedFlowNames = "WALK";
         },
         true},
        {"in another room",
         [](Watching& t) { t.engine.world.curScene = t.engine.world.GetScene("CUARTO_B"); }, false},
        {"in another room, but it works in all rooms",
         [](Watching& t) {
             t.engine.world.curScene = t.engine.world.GetScene("CUARTO_B");
             t.EventSceneOnly = false;
         },
         true},
        {"a required flag is missing", [](Watching& t) { t.RequiredFlag = "DARK"; }, false},
        {"a forbidden flag is set", [](Watching& t) { t.ForbiddenFlag = "GARLIC"; }, false},
    };
    for (const auto& c : cases) {
        Watched game;
        Watching& chase = game.chase();
        // Set in all cases, but it matters just in the one whose watcher forbids it.
        game.engine.flags.SetFlag("GARLIC");
        game.engine.scheduler.Start(&game.walk);
        c.change(chase);
        game.engine.flags.SetFlag("RUN");
        // A watcher that isn't held up fires after the full 2 * 26 frames; one that is gets 200
        // frames and must still not fire.
        EXPECT_EQ(game.framesLeft(), c.fires ? 52 : -1) << c.what;
    }
}

TEST(Watchers, SeeWhatClipsDo) {
    const auto touch = [&](const char* event, const char* one, const char* other) {
        return sees(event).with(&Watching::HitMovie1, one).with(&Watching::HitMovie2, other);
    };
    const auto frame = [&](const char* event, int from, int to) {
        return sees(event)
            .with(&Watching::FrameMovie, "mcBox.mcGraph")
            .with(&Watching::FrameFrom, from)
            .with(&Watching::FrameTo, to);
    };
    const auto x = [&](double value) {
        return sees("X_VALUE").with(&Watching::XValueMovie, "mcBox").with(&Watching::XValue, value);
    };
    // For HIT_MOVIE the order of the two clips matters: the same pair gives different results when
    // swapped. A range of frames includes its ends, and FrameRangeOutside turns the answer round.
    // The same orientation condition prevents MATCH_FRAME but not X_VALUE.
    const struct {
        Step step;
        bool happens;
    } cases[] = {
        // The box covers 190 to 210 by 320 to 340 and shows frame 2; the hero's feet are at 205, 345.
        {touch("HIT_MOVIE", "mcHero.mcTarget", "mcBox"), false},
        {touch("HIT_MOVIE", "mcHero", "mcBox"), false},
        {touch("HIT_MOVIE", "mcBox", "mcHero"), true},
        {touch("HIT_MOVIE_RECT", "mcHero", "mcBox"), true},
        {touch("HIT_MOVIE_RECT", "mcGuide", "mcBox"), false},
        {frame("MATCH_FRAME", 2, 3), true},
        {frame("MATCH_FRAME", 3, 4), false},
        {frame("MATCH_FRAME", 3, 4).with(&Watching::FrameRangeOutside, true), true},
        {x(249), true},
        {x(250), false},
        {sees("HAVE_ACTION"), true},
        {sees("HAVE_ACTION").with(&Watching::RequiredFlag, "DARK"), false},
        {x(200).with(&Watching::OrientationMovie, "mcBox").with(&Watching::OrientationSign, "NEGATIVE"),
         true},
        {frame("MATCH_FRAME", 2, 2)
             .with(&Watching::OrientationMovie, "mcBox")
             .with(&Watching::OrientationSign, "NEGATIVE"),
         false},
    };
    int number = 0;
    for (const auto& c : cases) {
        Watched game;
        game.item("HERO").mc.setPlace({205, 345});
        // Stopped, so that the frame is still 2 while the watcher looks.
        game.room().child("mcBox").child("mcGraph").goTo(2, Then::stop);
        game.watch("WATCH", c.step);
        game.engine.flags.SetFlag("GUARD");
        // There is no countdown here, so three frames are enough for an event that is already
        // true.
        EXPECT_EQ(game.framesLeft(3) > 0, c.happens) << "case " << number;
        number++;
    }
}

}  // namespace
