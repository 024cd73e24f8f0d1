/*
 * Checks tasks that change clips: animations, gradual changes, showing a character and zooming a
 * room. Most tests build a small room, add a friend whose step B follows an empty step A, and let
 * timesOf run it. Its text gives the first and last time of each step and the end of the friend,
 * and the clip is then checked for its final state. Some tests start the friend themselves and
 * move the stage on step by step, to look at a change halfway or to end it early.
 */
#include "one_room.h"
#include "world/names.h"

namespace {

// A MOVIE step isn't awaited unless SyncMode is set to SYNC, whereas play is awaited unless it is
// set to ASYNC.
Step movie(const char* name, const char* action, const char* clip) {
    return task(name, "MOVIE", action).with(&Task::MovieName, clip);
}

// An animation that no friend waits for still stops on the right frame.
TEST(ClipTasks, AnimationStopsWhereItReports) {
    // An awaited Open keeps B busy from 1 to 6, so the friend ends at 7. Without waiting, B is
    // over at 1 and the friend ends at 2; wait(9) then stretches B to 11. In all these cases the
    // clip must come to rest on the same frame.
    const struct {
        const char* what;
        Step step;
        const char* clip;
        int last;  // frame of the run
        const char* times;
    } cases[] = {
        {"item, awaited", play("B", "BOX", "Open"), "mcBox.mcGraph", 7, "A 0-0, B 1-6, end 7"},
        {"item", play("B", "BOX", "Open").with(&Task::SyncMode, "ASYNC"), "mcBox.mcGraph", 7,
         "A 0-0, B 1-1, end 2"},
        {"item, and a delay that outlasts it",
         play("B", "BOX", "Open").with(&Task::SyncMode, "ASYNC").wait(9), "mcBox.mcGraph", 7,
         "A 0-0, B 1-11, end 12"},
        {"clip, awaited", movie("B", "GOTOANDPLAY", "mcBox.mcGraph").with(&Task::SyncMode, "SYNC"),
         "mcBox.mcGraph", 7, "A 0-0, B 1-6, end 7"},
        {"clip", movie("B", "GOTOANDPLAY", "mcBox.mcGraph"), "mcBox.mcGraph", 7, "A 0-0, B 1-1, end 2"},
        {"clip, and a delay that outlasts it", movie("B", "GOTOANDPLAY", "mcBox.mcGraph").wait(9),
         "mcBox.mcGraph", 7, "A 0-0, B 1-11, end 12"},
        {"character, as a whole", play("B", "HERO", "Open"), "mcHero", 9, "A 0-0, B 1-6, end 7"},
    };
    for (auto c : cases) {
        OneRoom game;
        Friend& record = game.script("TEST", [&](Script& s) {
            s.start(nothing("A")).after("A", c.step.with(&Task::FrameLabel, "Open"));
        });
        // The stage must run on after the friend has ended: in the ASYNC case the friend is over
        // at 2, while the clip has yet to reach frame 7.
        EXPECT_EQ(game.timesOf(record, 30), c.times) << c.what;
        Clip clip = game.engine.stage.root().child("mcCuartoA");
        // Walks down the dotted path one child at a time, from the room to mcBox and then to the
        // mcGraph inside it.
        for (const std::string& name : split(c.clip, '.')) clip = clip.child(name);
        EXPECT_EQ(clip.label(), "Open") << c.what;
        // The last frame that still belongs to the label; one frame further and the clip would
        // show the start of the next run.
        EXPECT_EQ(clip.frame(), c.last) << c.what;
        EXPECT_FALSE(clip.playing()) << c.what;
    }
}

// Skipping means jumping to the end of the run, not leaving the clip as it was: B takes a single
// step even when awaited, yet Open must stand on 7 and Close on 11.
TEST(ClipTasks, DevelopersCanSkipAnimations) {
    const struct {
        Step step;
        const char* clip;
        int last;  // frame of the run
    } cases[] = {{play("B", "BOX", "Open"), "mcBox.mcGraph", 7},
                 {movie("B", "GOTOANDPLAY", "mcBox.mcGraph")
                      .with(&Task::SyncMode, "SYNC")
                      .with(&Task::FrameLabel, "Close"),
                  "mcBox.mcGraph", 11}};
    for (const auto& c : cases) {
        OneRoom game;
        game.engine.document.FastTesting = game.engine.document.FastTestingSkipAnimations = true;
        Friend& record = game.script("TEST", [&](Script& s) { s.start(nothing("A")).after("A", c.step); });
        EXPECT_EQ(game.timesOf(record, 10), "A 0-0, B 1-1, end 2");
        EXPECT_EQ(game.engine.names.clip(game.room(), c.clip).frame(), c.last);
    }
}

// Otherwise the friend would wait for ever, and so would the player.
TEST(ClipTasks, DoNotWaitForMissingClipsAndLabels) {
    // Each step lacks something else: the label, the item, the scene or the clip. All of them
    // would otherwise take time, such as the 20 frames of the zoom, but must be over at once.
    for (Step step : {play("B", "BOX", "Missing"), play("B", "NOBODY", "Open"),
                      zoomTo("B", "mcGuide", 20).with(&Zooming::SceneName, "CUARTO_NADIE"),
                      movie("B", "GOTOANDPLAY", "mcNowhere").with(&Task::SyncMode, "SYNC")}) {
        OneRoom game;
        Friend& record = game.script("TEST", [&](Script& s) { s.start(nothing("A")).after("A", step); });
        EXPECT_EQ(game.timesOf(record, 10), "A 0-0, B 1-1, end 2");
    }
}

// A change of n frames keeps B from 1 to n + 1, so 30 frames end at 31 and a slide of 7 ends at 8.
// DeltaAlpha gives the size of a step instead: from 100 to 0 by 4 takes 25 steps, so B ends at 26.
// Tasks count alpha in per cent and clips from 0 to 1, hence 40 becomes 0.4. The last case adds x
// and y to check both at once: x stays at 200, and y ends at 375 with the offset.
TEST(ClipTasks, GradualChangesEndAtTheExactValue) {
    const struct {
        Step step;
        const char* times;
        double (*value)(Clip);
        double expected;
    } cases[] = {
        {task("B", "ITEM", "ALPHA")
             .with(&ChangingItem::AlphaMode, "TWEEN")
             .with(&ChangingItem::TweenFrames, 30),
         "A 0-0, B 1-31, end 32", [](Clip box) { return box.alpha(); }, 1},
        {task("B", "ITEM", "ALPHA", 40), "A 0-0, B 1-1, end 2", [](Clip box) { return box.alpha(); }, 0.4},
        {movie("B", "ALPHA_TWEEN", "mcBox")
             .with(&ChangingClip::AlphaFrom, 100)
             .with(&ChangingClip::AlphaTo, 0)
             .with(&ChangingClip::DeltaAlpha, 4),
         "A 0-0, B 1-26, end 27", [](Clip box) { return box.alpha(); }, 0},
        {movie("B", "ROTATE_TWEEN", "mcBox")
             .with(&ChangingClip::RotateBy, 270)
             .with(&ChangingClip::TweenFrames, 30),
         "A 0-0, B 1-31, end 32", [](Clip box) { return box.rotation(); }, 270},
        {slide("B", "BOX", "mcGuide", 7), "A 0-0, B 1-8, end 9", [](Clip box) { return box.x(); }, 300},
        {slide("B", "BOX", "mcGuide", 7).with(&Moving::KeepX, true).with(&Moving::OffsetY, 35),
         "A 0-0, B 1-8, end 9", [](Clip box) { return box.x() + box.y(); }, 200 + 375},
    };
    for (auto c : cases) {
        OneRoom game;
        Friend& record = game.script("TEST", [&](Script& s) {
            // The ITEM steps name no item themselves, so the box is filled in here for all cases.
            s.start(nothing("A")).after("A", c.step.with(&Task::ItemName, "BOX"));
        });
        EXPECT_EQ(game.timesOf(record), c.times);
        // Compared without tolerance: the last step has to set the target itself, as a sum of many
        // small parts could miss it by a rounding error.
        EXPECT_EQ(c.value(game.room().child("mcBox")), c.expected);
    }
}

// A friend who is ended early must leave the clip as if the change had run its course, because
// nobody else would finish it.
TEST(ClipTasks, GradualChangesAreCompletedWhenTheirFriendIsEnded) {
    void (*const ends[])(OneRoom&, Friend&) = {
        [](OneRoom& game, Friend& record) { game.engine.scheduler.StopFriend(&record); },
        [](OneRoom& game, Friend& record) { game.engine.scheduler.AbortAll(&record); },
    };
    const struct {
        Step step;
        double (*value)(Clip box);
        double expected;
    } cases[] = {
        {slide("A", "BOX", "mcGuide", 20), [](Clip box) { return box.x(); }, 300},
        {fadeOut("A", "BOX", 20), [](Clip box) { return box.alpha(); }, 0},
        {movie("A", "ALPHA_TWEEN", "mcBox")
             .with(&ChangingClip::AlphaFrom, 100)
             .with(&ChangingClip::AlphaTo, 30)
             .with(&ChangingClip::TweenFrames, 20),
         [](Clip box) { return box.alpha(); }, 0.3},
        {movie("A", "ROTATE_TWEEN", "mcBox")
             .with(&ChangingClip::RotateBy, 90)
             .with(&ChangingClip::TweenFrames, 20),
         [](Clip box) { return box.rotation(); }, 90},
        {task("A", "ITEM", "RESIZE_TWEEN")
             .with(&Task::ItemName, "BOX")
             .with(&ChangingItem::ResizeXPercent, 200)
             .with(&ChangingItem::ResizeYPercent, 100)
             .with(&ChangingItem::TweenFrames, 20),
         [](Clip box) { return box.width(); }, 40},
        // Ends at the usual size, as nothing would zoom back later.
        {zoomTo("A", "mcGuide", 20), [](Clip box) { return box.parent().scaleX(); }, 1},
    };
    // Every change is tried with both ways of ending a friend, each time in a fresh game.
    for (const auto end : ends)
        for (const auto& c : cases) {
            OneRoom game;
            const Clip box = game.room().child("mcBox");
            Friend& record = game.script("TEST", [&](Script& s) { s.start(c.step); });
            // Measured before the friend is started, so this is the value as drawn.
            const double drawn = c.value(box);
            game.engine.scheduler.Start(&record);
            game.stage.run(10);
            // These two checks prove that the change is under way after 10 of its 20 frames. If it
            // hadn't begun or were already complete, ending the friend would show nothing.
            ASSERT_NE(c.value(box), c.expected);
            ASSERT_NE(c.value(box), drawn);
            end(game, record);
            EXPECT_NEAR(c.value(box), c.expected, 1e-6) << game.task(record, "A").describe();
        }
}

TEST(ClipTasks, ShowingACharacterInAnotherRoomMovesItThere) {
    OneRoom game;
    Clip here = game.room().child("mcHero");
    EXPECT_TRUE(here.visible());
    // Only run for its effect; the times don't matter here.
    game.timesOf(game.script("TEST", [](Script& s) { s.start(show("A", "HERO_B")); }), 5);
    EXPECT_FALSE(here.visible());
    EXPECT_TRUE(game.stage.root().child("mcCuartoB").child("mcHero").visible());
    EXPECT_EQ(game.engine.characters.GetCharacterScene("mcHero"), game.engine.world.GetScene("CUARTO_B"));
}

// The frame's corner then lies in the corner of the stage; zooming back puts the room where it was drawn.
TEST(ClipTasks, ZoomsIntoARoomAndBack) {
    // The wait keeps IN busy after the zoom itself is done, which gives the test a moment to
    // measure: 3 turns an immediate step from 1-1 into 1-5. OUT begins at the very time at which
    // IN ends.
    const struct {
        Step in, out;
        const char* times;
        double width;  // of the frame on the stage, once in
    } cases[] = {
        {zoomTo("IN", "mcGuide"), zoomBack("OUT"), "A 0-0, IN 1-5, OUT 5-5, end 6", 800},
        {zoomTo("IN", "mcGuide", 7), zoomBack("OUT", 7), "A 0-0, IN 1-11, OUT 11-18, end 19", 800},
        {zoomTo("IN", "mcWords"), zoomBack("OUT"), "A 0-0, IN 1-5, OUT 5-5, end 6", 4},  // nothing to see
    };
    for (auto c : cases) {
        OneRoom game;
        // The frame is a child of the room, so its bounds on the stage show how far the room is
        // zoomed and moved.
        const Clip room = game.room(), frame = room.child("mcGuide");
        const Rect drawn = frame.stageBounds();
        Friend& record = game.script(
            "TEST", [&](Script& s) { s.start(nothing("A")).after("A", c.in.wait(3)).after("IN", c.out); });
        game.engine.scheduler.Start(&record);
        while (game.task(record, "IN").State != Task::Delayed) game.stage.run(1);
        // IN is now in its wait, so the zoom in is complete and the zoom back hasn't begun. Here
        // 800 is the full width of the stage, while 4 is the frame's size in a room left unzoomed.
        EXPECT_NEAR(frame.stageBounds().width(), c.width, 1e-6);
        // Maps the frame's own origin to the stage: 0 once zoomed in, or its usual 300 if nothing
        // was zoomed.
        EXPECT_NEAR(frame.toStage({}).x, c.width == 800 ? 0 : 300, 1e-6);
        while (record.State) game.stage.run(1);
        EXPECT_EQ(frame.stageBounds(), drawn);
        // timesOf starts the friend itself, so this is a second run, which must work from the
        // restored room just like the first.
        EXPECT_EQ(game.timesOf(record), c.times);
    }
}

}  // namespace
