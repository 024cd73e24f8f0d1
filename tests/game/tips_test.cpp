/*
 * Checks when tips are offered, what they cost in waiting time and how they survive a save. Simple
 * boxes stand in for the real art, and the Stuck fixture puts the tip button and the tip window on
 * the stage of a single room. Its helpers tap these clips and describe what is visible as one
 * string, so a test reads as a dialogue of taps and answers.
 */
#include "dialogs/tips.h"

#include "one_room.h"
#include "shell/pause.h"
#include "stage/files.h"
#include "world/flags.h"

namespace {

// The bar is 100 wide; in the window, mcUseTip is on the left and mcCloseTips on the right.
std::pair<const Drawing*, const Drawing*> drawTips(Art& art) {
    // Each box has one frame and a height of 20, and its name is the symbol under which art keeps
    // it.
    const auto square = [&](const char* symbol, double width) {
        return art.add(symbol, {frame({box({0, 0, width, 20})})});
    };
    const Drawing *bar = square("bar", 100), *button = square("button", 20);
    const Piece use = clip("mcUseTip", button), close = clip("mcCloseTips", button, {.x = 100});
    return {art.add("mcTipButton",
                    {frame({clip("mcProgressTip", bar), clip("mcProgressTipBorder", bar),
                            clip("mcShowTipDisabledSpanish", button), clip("btnShowTipSpanish", button),
                            clip("mcShowTipDisabledEnglish", button), clip("btnShowTipEnglish", button)})}),
            art.add("mcTips", {frame({use, close}, "TipIntro"), frame({use, close}, "ConfirmTip"),
                               frame({close, text("txtTip", {})}, "ShowTip")})};
}

// Must be defined before the drawings below, which are built from it and point into it.
Art art;
const auto drawings = drawTips(art);

struct Stuck : OneRoom {
    explicit Stuck(const char* language = "Spanish") : OneRoom(language) {
        // Equal to the width of the bar, so one frame of waiting adds one unit and the numbers in
        // the tests can be read as frames.
        tips.TipWaitFrames = 100;
        // Either of the two flags makes this tip useless. The tips below have one flag each, with
        // the tip's own name.
        tips.AddTip("DOOR", {"Abre la puerta", "Open the door"}, "DOOR_IS_OPEN", "WALL_IS_GONE");
        for (const char* name : {"KEY", "COIN", "ROPE"}) tips.AddTip(name, {name, name}, name);
        stage.run(1);
    }
    // What the player sees of the tips after so many frames.
    std::string seen(int frames = 0) {
        stage.run(frames);
        // The window hides everything else from the answer. Its first two frames have no txtTip,
        // which is why "TipIntro " ends in a blank.
        if (window.visible()) return window.label() + " " + window.child("txtTip").text();
        std::string all;
        for (const char* name : {"btnShowTipSpanish", "btnShowTipEnglish"})
            if (button.child(name).visible()) all += name;
        const Clip bar = button.child("mcProgressTip");
        // Without a window, the answer is the visible button's name or the bar's width, and empty
        // when neither is shown.
        return all + (bar.visible() ? std::to_string(int(bar.width())) : "");
    }
    std::string tap(const Clip& clip) {
        const Point middle = clip.stageBounds().centre();
        stage.tap(middle.x, middle.y);
        return seen();
    }
    std::string ask() { return tap(button.child("btnShowTipSpanish")); }
    std::string use() { return tap(window.child("mcUseTip")); }
    // The comma drops the answer to the tap and runs one more frame, so a wait that begins on
    // closing already reads "1".
    std::string close() { return tap(window.child("mcCloseTips")), seen(1); }

    Clip add(const Drawing* drawing) {
        Clip clip = stage.root().add(stage.make(*drawing));
        clip.setPlace({500, 50});
        return clip;
    }

    Tips& tips = engine.tips;
    // Initialised before the constructor body, so both clips are on the stage when its first frame
    // runs.
    Clip button = add(drawings.first), window = add(drawings.second);
};

TEST(Tips, AreFewAndTakeTheirTime) {
    Stuck game;
    EXPECT_EQ(game.seen(), "btnShowTipSpanish");
    EXPECT_EQ(game.ask(), "TipIntro ");
    EXPECT_EQ(game.close(), "btnShowTipSpanish") << "closing the window without a tip costs nothing";
    game.ask();
    EXPECT_EQ(game.use(), "ShowTip Abre la puerta");
    // Time doesn't run while the window is open: after these 50 frames, closing still gives "1".
    // Then 49 more make 50, and another 50 fill the bar and bring the button back.
    EXPECT_EQ(game.seen(50), "ShowTip Abre la puerta");
    EXPECT_EQ(game.close(), "1");
    EXPECT_EQ(game.seen(49), "50");
    EXPECT_EQ(game.seen(50), "btnShowTipSpanish");
    EXPECT_EQ(game.ask(), "ShowTip Abre la puerta") << "a tip can be read again";
    EXPECT_EQ(game.close(), "btnShowTipSpanish");

    // WALL_IS_GONE settles the tip about the door and KEY makes its own tip needless, so the next
    // one told is COIN. The window now asks with ConfirmTip, as the introduction has been seen.
    game.engine.flags.SetFlags("WALL_IS_GONE;KEY");
    EXPECT_EQ(game.ask(), "ConfirmTip ");
    EXPECT_EQ(game.use(), "ShowTip COIN");
    game.close();
    game.engine.flags.SetFlag("COIN");
    game.seen(100);
    game.ask();
    EXPECT_EQ(game.use(), "ShowTip ROPE");
    EXPECT_EQ(game.close(), "") << "that was the last one";
    EXPECT_EQ(game.seen(200), "");
}

TEST(Tips, AreOfferedWhenTheyAreOfUse) {
    Stuck game;
    game.engine.scheduler.Start(&game.script("BUSY", [](Script& s) { s.start(nothing("WORK").wait(50)); }));
    // No tip is offered while a flow is running. The work takes 50 frames, so it is over after 10
    // and 50 more.
    EXPECT_EQ(game.seen(10), "");
    EXPECT_EQ(game.seen(50), "btnShowTipSpanish");
    game.engine.flags.SetFlags("DOOR_IS_OPEN;KEY;COIN;ROPE");
    EXPECT_EQ(game.seen(1), "") << "there is nothing left to tell";

    // Starts the wait afresh. The 50 frames with the button hidden don't count, so one visible
    // frame gives "1".
    game.tips.CurTipWaitFrames = 0;
    game.button.hide();
    game.stage.run(50);
    game.button.show();
    EXPECT_EQ(game.seen(1), "1") << "the time runs only while the button is visible";
}

TEST(Tips, SpeakSpanishOrEnglish) {
    const struct {
        const char *language, *button, *tip;
    } cases[] = {{"Spanish", "btnShowTipSpanish", "Abre la puerta"},
                 {"English", "btnShowTipEnglish", "Open the door"},
                 {"Frances", "btnShowTipEnglish", "Open the door"}};
    // Tips exist in two languages, and French falls back to the English button and text.
    for (const auto& c : cases) {
        Stuck game(c.language);
        EXPECT_EQ(game.seen(), c.button);
        game.tap(game.button.child(c.button));
        EXPECT_EQ(game.use(), std::string("ShowTip ") + c.tip);
    }
}

TEST(Tips, StaySpentInASavedGame) {
    Stuck game, later;
    game.ask();
    game.use();
    game.close();
    // Closing has already counted one frame, so the wait is saved at 30 and the first frame after
    // loading shows 31.
    game.seen(29);
    game.engine.pause.PauseGame();
    ASSERT_TRUE(game.engine.saves.SaveGame());
    // The second game has given no tips itself, so what it knows can come only from the copied
    // files. That the tip can be read again without a question shows that it was saved as told.
    later.stage.files() = game.stage.files();
    ASSERT_TRUE(later.engine.saves.LoadGame());
    EXPECT_EQ(later.seen(1), "31");
    later.seen(100);
    EXPECT_EQ(later.ask(), "ShowTip Abre la puerta");
}

}  // namespace
