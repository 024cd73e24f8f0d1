/*
 * Starts changes of room and writes down, frame by frame, how opaque both rooms and the black clip
 * are. The room's script offers four friends: two lead to CUARTO_B, by a fade or through the dark,
 * and two lead back. start runs one of them as a free flow, seen describes the present frame, and
 * seenFor strings such descriptions together for comparison. The tests then tap, save or interrupt
 * in the middle of a transition.
 */
#include "one_room.h"
#include "tasks/task_slots.h"

// Fades from one room to another.

namespace {

struct Transitions : OneRoom {
    explicit Transitions(const Files* left = nullptr)
        : OneRoom(
              "Spanish",
              [](RoomScript& room) {
                  room.queued("FADE").start(goTo("GO", "CUARTO_B").fading("SUPER_FAST"));
                  room.queued("DARK").start(goTo("GO", "CUARTO_B").throughDark("SUPER_FAST"));
                  room.queued("BACK").start(goTo("GO", "CUARTO_A"));
                  room.queued("FADE_BACK").start(goTo("GO", "CUARTO_A").fading());
              },
              left) {}

    Friend* find(const char* name) { return item("DELAY_CUARTO_A").FindFriend(name); }
    void start(const char* name) { engine.scheduler.StartFreeFlow(find(name)); }

    // What is visible, in per cent: "A 75, B 25".
    std::string seen() {
        // Clips at alpha 0 are left out, and a bare name means full opacity. An alpha of 0.999
        // gives "A 100" and not "A", so a clip that stops just short of opaque fails the
        // comparison.
        std::string text;
        for (const auto& [name, clip] :
             {std::pair("A", "mcCuartoA"), {"B", "mcCuartoB"}, {"dark", "mcBlackFade"}}) {
            const Clip each = stage.root().child(clip);
            if (!each.visible() || each.alpha() == 0) continue;
            text += (text.empty() ? "" : ", ") + std::string(name);
            if (each.alpha() < 1) text += " " + std::to_string(int(std::lround(each.alpha() * 100)));
        }
        return text;
    }
    // Describes the present state before it runs a frame, so n frames give n + 1 entries.
    std::string seenFor(int frames) {
        std::string text = seen();
        while (frames--) {
            stage.run(1);
            text += " | " + seen();
        }
        return text;
    }
};

TEST(Transitions, ShowBothRoomsOrGrowDark) {
    const struct {
        const char *name, *seen;
    } cases[] = {
        {"FADE", "A | A 75, B 25 | A 50, B 50 | A 25, B 75 | B | B"},
        {"DARK",
         "A | A, dark 25 | A, dark 50 | A, dark 75 | B, dark | B, dark 75 | B, dark 50 | B, dark 25 | B | B"},
    };
    for (const auto& c : cases) {
        Transitions game;
        game.start(c.name);
        // The world is in the new room as soon as the friend starts, while the picture still shows
        // the old one.
        EXPECT_EQ(game.engine.world.curScene->Name, "CUARTO_B");
        // The bars in the expected text set the number of frames: five for FADE, nine for DARK.
        // DARK needs four frames to turn black, changes the room there, and needs four more to
        // clear.
        EXPECT_EQ(game.seenFor(int(std::ranges::count(std::string_view(c.seen), '|'))), c.seen);
        game.stage.run(2);
        EXPECT_FALSE(game.find(c.name)->State);
    }
}

// During a transition the player may see one room while another would get his taps.
TEST(Transitions, IgnoreTapsUntilTheirEnd) {
    Transitions game;
    const auto walks = [&] {
        game.stage.tap(500, 340);
        return game.engine.tasks.curFlowFriend != nullptr;
    };
    game.start("FADE");
    game.stage.run(2);
    EXPECT_FALSE(walks());
    game.stage.run(20);
    EXPECT_TRUE(walks());
}

TEST(Transitions, ContinueInALoadedGame) {
    // After 1 or 3 frames both kinds are under way. After 5, FADE already shows B alone, while
    // DARK has changed rooms and is growing light again.
    for (const char* name : {"FADE", "DARK"})
        for (const int frames : {1, 3, 5}) {
            Transitions game;
            game.start(name);
            game.stage.run(frames);
            game.save();
            Transitions loaded(&game.stage.files());
            EXPECT_EQ(loaded.seenFor(10), game.seenFor(10)) << name << " after " << frames;
            EXPECT_FALSE(loaded.engine.tasks.SceneChangeTask);
        }
}

// Whatever interrupts a transition, in the end one room shows, and is fully opaque.
TEST(Transitions, LeaveNothingBehindWhenTheyAreCutShort) {
    const struct {
        const char* what;
        void (*happens)(Transitions&, Friend* running);
        const char* seen;
    } cases[] = {
        {"another change", [](Transitions& game, Friend*) { game.start("BACK"); }, "A"},
        {"one that fades as well", [](Transitions& game, Friend*) { game.start("FADE_BACK"); }, "A"},
        {"all friends are aborted", [](Transitions& game, Friend*) { game.engine.scheduler.AbortAll(); },
         "B"},
        {"its friend ends",
         [](Transitions& game, Friend* running) { game.engine.scheduler.StopFriend(running); }, "B"},
        {"its friend starts again",
         [](Transitions& game, Friend* running) { game.engine.scheduler.StartFreeFlow(running); }, "B"},
    };
    // The interruption comes before the first frame, halfway to B or to black, or after 6 frames,
    // when FADE has reached B and DARK is clearing. The 20 frames that follow leave time for
    // FADE_BACK to finish its own fade.
    for (const auto& c : cases)
        for (const char* name : {"FADE", "DARK"})
            for (const int frames : {0, 2, 6}) {
                Transitions game;
                game.start(name);
                game.stage.run(frames);
                c.happens(game, game.find(name));
                game.stage.run(20);
                EXPECT_EQ(game.seen(), c.seen) << c.what << " during " << name << " after " << frames;
                EXPECT_FALSE(game.engine.tasks.SceneChangeTask);
                EXPECT_TRUE(game.engine.tasks.FreeFlows.empty());
            }
}

}  // namespace
