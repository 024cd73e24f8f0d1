/*
 * Checks how a stage advances its clips: which frame a clip shows after a run or a jump, and in
 * which order scripts and listeners are called meanwhile. A test describes drawings in an Art,
 * builds a Stage from its setup, drives it with run, goTo or key, and compares what the callbacks
 * gathered with an exact list. Frames count from 1, and the first run shows the first frames
 * without moving on. Drawings added with true play by themselves, while the others wait until they
 * are sent on. Scripts need a clip on display, so several tests call run once before they record.
 */
#include <gtest/gtest.h>

#include "art.h"

namespace {

using Names = std::vector<std::string>;

// `count` frames that each report to the game, with the same children.
std::vector<Frame> reporting(int count, const std::vector<Piece>& pieces = {}) {
    return std::vector<Frame>(count, frame(pieces, "", {"report"}));
}

// Keeps the order of the list, which for children goes from the bottom to the top.
Names namesOf(const std::vector<Clip>& clips) {
    Names names;
    for (Clip clip : clips) names.push_back(clip.name());
    return names;
}

// Records which clip reports, as "name frame".
struct Log {
    Names lines;
    // Takes over the stage's onMark, so reports from before this point are not recorded. The
    // callback holds this, so the Log must stay where it is while the stage can still report.
    explicit Log(Stage& stage) {
        stage.onMark = [this](Clip clip, const std::string&) {
            lines.push_back(clip.name() + " " + std::to_string(clip.frame()));
        };
    }
    // Empties the list as it hands it over, so that an expectation sees just what happened since
    // the one before.
    Names take() { return std::exchange(lines, {}); }
};

TEST(Frames, OneFrameRunsInOrder) {
    Art art;
    const Drawing* inner = art.add("inner", reporting(3), true);
    const Drawing* low = art.add("low", reporting(3, {clip("inLow", inner)}), true);
    const Drawing* high = art.add("high", reporting(3), true);
    // Pieces are listed from the bottom up: low is drawn first and high lies above it.
    art.add("root", {frame({clip("low", low), clip("high", high)})});
    Stage stage(art.setup());
    Log log(stage);
    const auto write = [&](const char* what) {
        // The text is captured by value because the parameter is gone by the time the listener
        // runs.
        return [&, what](const Event&) { log.lines.push_back(what); };
    };
    stage.root().listen(On::exitFrame, "pass", write("exit"));
    stage.root().listen(On::enterFrame, "mark", write("enter"));

    // The first run stays on frame 1 but runs its scripts. They come between the two events, a
    // parent before its children and a lower clip before a higher one.
    stage.run(1);
    EXPECT_EQ(log.take(), (Names{"enter", "low 1", "inLow 1", "high 1", "exit"}));
    stage.run(1);  // all have moved before the first script runs
    EXPECT_EQ(log.take(), (Names{"enter", "low 2", "inLow 2", "high 2", "exit"}));
    // Scripts follow the present stacking, not the drawn one, so high now reports before low. The
    // two runs show frame 3 and then, after the wrap, frame 1.
    stage.root().child("high").toBottom();
    stage.run(2);
    EXPECT_EQ(log.take(), (Names{"enter", "high 3", "low 3", "inLow 3", "exit",  //
                                 "enter", "high 1", "low 1", "inLow 1", "exit"}));
}

TEST(Frames, AnimationStartedAtTheEndOfAFrameReportsOnItsLastFrame) {
    Art art;
    std::vector<Frame> frames(6, frame({}));
    // The vector counts from 0 and the stage from 1: these are frames 3 and 6 of the door.
    frames[2].label = "Open";
    frames[5].marks = {"report"};
    art.add("root", {frame({clip("door", art.add("door", frames))})});
    Stage stage(art.setup());
    Clip door = stage.root().child("door");
    std::vector<int> seen;
    int reportedBeforePass = 0, pass = 0;
    stage.onMark = [&](Clip clip, const std::string&) {
        // Scripts run before the pass listener raises its counter, so the pass of the current
        // frame is the counter plus one.
        reportedBeforePass = pass + 1;
        clip.stop();
    };
    stage.root().listen(On::exitFrame, "pass", [&](const Event&) {
        // The jump takes effect inside the listener, so the same pass already sees frame 3. The
        // next run moves on to 4, without showing 3 a second time.
        if (++pass == 2) door.goTo("Open", Then::play);
        seen.push_back(door.frame());
    });
    stage.run(7);
    EXPECT_EQ(seen, (std::vector<int>{1, 3, 4, 5, 6, 6, 6}));
    // The animation covers the four frames 3 to 6. The first of them falls into pass 2 itself, so
    // the last one comes in pass 5, and its script runs before that pass is counted.
    EXPECT_EQ(reportedBeforePass, 2 + 4 - 1);

    door.goTo("Open", Then::play);  // between two frames
    EXPECT_EQ(door.frame(), 3);
    stage.run(1);
    EXPECT_EQ(door.frame(), 4);
}

TEST(Frames, GoToFindsFramesOrChangesNothing) {
    Art art;
    art.add("root", {frame({}, "One"), frame({}), frame({}, "Three"), frame({})});
    art.addSection("root", "Scene 2", {frame({}, "End"), frame({})});
    Stage stage(art.setup());
    Clip root = stage.root();
    // The cases run in this order and build on each other, because a failed jump leaves the root
    // where the case before put it. An empty section means the current one: 7 is cut to 2 once the
    // root is in "Scene 2". Numbers out of range are cut to the nearest frame, so 99 gives 4 and
    // -5 gives 1. Text that reads as a number counts as one, labels must match in case, and a
    // frame without a label answers with the last label before it.
    const struct {
        Value where;
        std::string section;
        bool found;
        int frame;
        std::string label;
    } cases[] = {
        {2, "", true, 2, "One"},         {" 4 ", "", true, 4, "Three"},
        {"Three", "", true, 3, "Three"}, {99, "", true, 4, "Three"},
        {-5, "", true, 1, "One"},        {"three", "", false, 1, "One"},
        {"", "", false, 1, "One"},       {Value(), "", false, 1, "One"},
        {"End", "", false, 1, "One"},    {"End", "Scene 2", true, 1, "End"},
        {7, "", true, 2, "End"},         {1, "Scene 3", false, 2, "End"},
    };
    for (const auto& c : cases) {
        // Playing first makes a successful jump visible, since Then::stop must end it. After a
        // failed jump the clip must still be playing.
        root.play();
        EXPECT_EQ(root.goTo(c.where, Then::stop, c.section), c.found) << c.where.text();
        EXPECT_EQ(root.frame(), c.frame) << c.where.text();
        EXPECT_EQ(root.label(), c.label) << c.where.text();
        EXPECT_EQ(root.playing(), !c.found) << c.where.text();
    }
}

TEST(Frames, GoToRunsScriptsInsideTheCall) {
    Art art;
    const Drawing* leaf = art.add("leaf", reporting(2));
    const Drawing* branch = art.add("branch", reporting(2, {clip("leaf", leaf)}));
    art.add("root", {frame({}), frame({clip("a", branch), clip("b", branch)}, "", {"report"}), frame({})});
    Stage stage(art.setup());
    // Puts the root on display before the Log exists, so that the jumps below can run scripts.
    stage.run(1);
    Log log(stage);

    // Scripts run before goTo returns, each branch down to its leaf before the next one begins.
    stage.root().goTo(2, Then::stop);
    EXPECT_EQ(log.take(), (Names{"root 2", "a 1", "leaf 1", "b 1", "leaf 1"}));
    stage.root().goTo(2, Then::stop);  // already shown: no script
    EXPECT_EQ(log.take(), Names{});

    // A script moves clips on: the rest of it still runs, but the scripts of frames already left don't.
    stage.root().goTo(1, Then::stop);
    // Replaces the callback that the Log installed but goes on writing to the same list.
    stage.onMark = [&](Clip clip, const std::string&) {
        log.lines.push_back(clip.name() + " " + std::to_string(clip.frame()));
        if (clip.name() != "root") return;
        // This jump is nested in the script of the root, whose children are already there with
        // their scripts still waiting. "a 2" is recorded at once and "a 1" is dropped. The leaf
        // stands in both frames of the branch, so it is not new, and its script comes after "rest"
        // in the outer call.
        stage.root().child("a").goTo(2, Then::stop);
        log.lines.push_back("rest");
    };
    stage.root().goTo(2, Then::stop);
    EXPECT_EQ(log.take(), (Names{"root 2", "a 2", "rest", "leaf 1", "b 1", "leaf 1"}));

    stage.root().goTo(1, Then::stop);
    stage.onMark = [&](Clip clip, const std::string&) {
        log.lines.push_back(clip.name());
        // Frame 3 is empty, so both branches leave before their scripts have had a turn, and the
        // root's own mark is the sole one left.
        stage.root().goTo(3, Then::stop);
    };
    stage.root().goTo(2, Then::stop);
    EXPECT_EQ(log.take(), (Names{"root"}));
}

TEST(Frames, ScriptsOfFramesAlreadyLeftDontRun) {
    Art art;
    const Drawing* clock = art.add("clock", reporting(4), true);
    art.add("root", {frame({clip("a", clock), clip("b", clock), clip("c", clock)})});
    Stage stage(art.setup());
    stage.run(1);
    Names lines;
    stage.onMark = [&](Clip clip, const std::string&) {
        lines.push_back(clip.name() + " " + std::to_string(clip.frame()));
        // When a reports, b and c have already moved to frame 2 but their scripts still wait. The
        // jump runs the script of frame 4 at once and cancels the one of c's frame 2, so c shows
        // up once in the list, ahead of b.
        if (clip.name() == "a" && clip.frame() == 2) stage.root().child("c").goTo(4, Then::play);
    };
    stage.run(1);
    EXPECT_EQ(lines, (Names{"a 2", "c 4", "b 2"}));
    EXPECT_EQ(stage.root().child("c").frame(), 4);  // did not move twice
    // The jump was made with Then::play, so c goes on from frame 4, its last, and wraps to 1.
    stage.run(1);
    EXPECT_EQ(stage.root().child("c").frame(), 1);
}

TEST(Frames, ChildrenKeepTheirStateWhileTheirDrawingIsTheSame) {
    Art art;
    const Drawing* front = art.add("front", {frame({}), frame({}, "Happy")});
    const Drawing* side = art.add("side", {frame({}), frame({}, "Happy")});
    // The head is the same drawing in frames 1 and 2 and another one in frame 3, while the hat
    // exists in frame 1 alone. That gives the three cases below: going on, beginning anew and
    // leaving.
    art.add("root", {frame({clip("head", front, {.x = 1}), clip("hat", front)}),
                     frame({clip("head", front, {.x = 2})}), frame({clip("head", side, {.x = 3})})});
    Stage stage(art.setup());
    stage.run(1);
    Clip root = stage.root(), head = root.child("head"), hat = root.child("hat");
    head.set("Expresion", "Happy");
    head.goTo("Happy", Then::stop);
    head.setAlpha(0.5);
    hat.set("Owner", 7);
    hat.setX(50);
    hat.goTo(2, Then::stop);

    // The alpha was written by the game and stays at 0.5. The place was not, so x changes from 1
    // to the 2 drawn in this frame.
    root.goTo(2, Then::stop);  // same drawing: goes on; what was not written follows the drawing
    EXPECT_EQ(root.child("head"), head);
    EXPECT_EQ(head.frame(), 2);
    EXPECT_EQ(head.x(), 2);
    EXPECT_EQ(head.alpha(), 0.5);
    EXPECT_FALSE(root.child("hat"));
    // A handle stays usable after its clip has left, but its path is then the same "U" that an
    // empty handle gives.
    EXPECT_EQ(hat.path(), "U");

    head.setY(9);              // place, scales and rotation count as one
    root.goTo(3, Then::stop);  // another drawing: begins anew
    // The handle and the properties survive the change of drawing. The frame, the place and the
    // alpha are taken from the new drawing, even where the game had written them.
    EXPECT_EQ(root.child("head"), head);
    EXPECT_EQ(head.symbol(), "side");
    EXPECT_EQ(head.frame(), 1);
    EXPECT_EQ(head.x(), 3);
    EXPECT_EQ(head.y(), 0);
    EXPECT_EQ(head.alpha(), 1);
    EXPECT_EQ(head.get("Expresion"), Value("Happy"));

    root.goTo(1, Then::stop);  // comes back as drawn, with its properties
    EXPECT_EQ(root.child("hat"), hat);
    EXPECT_EQ(hat.frame(), 1);
    EXPECT_EQ(hat.x(), 0);
    EXPECT_EQ(hat.get("Owner"), Value(7));

    head.setX(70);
    root.goTo(2, Then::stop);
    EXPECT_EQ(head.x(), 70);  // written: stays until it leaves
}

TEST(Frames, NewChildAppearsDirectlyAboveTheOneDrawnBelowIt) {
    Art art;
    const Drawing* dot = art.add("dot", {frame({})});
    art.add("root", {frame({clip("a", dot), clip("b", dot), clip("d", dot)}),
                     frame({clip("a", dot), clip("b", dot), clip("c", dot), clip("d", dot)}),
                     frame({clip("e", dot), clip("a", dot)})});
    Stage stage(art.setup());
    Clip root = stage.root();
    root.add(stage.make("dot", "mine"));
    root.child("b").toTop();  // a d mine b
    // In the drawing, c lies directly above b. The game has moved b to the top, so c follows it
    // there instead of going back between b and d.
    root.goTo(2, Then::stop);
    EXPECT_EQ(namesOf(root.children()), (Names{"a", "d", "mine", "b", "c"}));
    // Nothing is drawn below e, so it goes to the very bottom. The clip added by the game belongs
    // to no frame and stays when b, c and d leave.
    root.goTo(3, Then::stop);
    EXPECT_EQ(namesOf(root.children()), (Names{"e", "a", "mine"}));
}

TEST(Frames, HiddenClipsPlayButRemovedOnesDont) {
    Art art;
    const Drawing* fly = art.add("fly", reporting(3), true);
    const Drawing* still = art.add("still", reporting(1), true);
    const Drawing* room = art.add("room", {frame({clip("fly", fly), clip("still", still)})});
    art.add("root", {frame({clip("room", room)}), frame({})});
    Stage stage(art.setup());
    Clip root = stage.root(), fly1 = root.child("room").child("fly");
    root.child("room").hide();
    stage.run(3);
    // Three runs show frames 1, 2 and 3, although the room that holds the clip is hidden.
    EXPECT_EQ(fly1.frame(), 3);
    EXPECT_EQ(namesOf(root.playingClips()), (Names{"fly"}));  // one frame never plays

    root.goTo(2, Then::stop);
    stage.run(2);
    // Leaving the display stops the clip where it was. When the room returns, the same handle
    // works again and begins at frame 1.
    EXPECT_FALSE(fly1.playing());
    EXPECT_EQ(fly1.frame(), 3);
    root.goTo(1, Then::stop);
    EXPECT_EQ(fly1.frame(), 1);
    stage.run(1);
    EXPECT_EQ(fly1.frame(), 2);
    // Reaches clips at any depth: the one that stops here is a child of the room.
    root.stopAll();
    stage.run(1);
    EXPECT_EQ(fly1.frame(), 2);
}

TEST(Frames, LoopThatAppearsWhileOthersMoveOnShowsItsFirstFrame) {
    Art art;
    const Drawing* left = art.add("left", reporting(4), true);
    const Drawing* right = art.add("right", reporting(4), true);
    // The two frames use the same name for different drawings, so each step of the body swaps the
    // head and makes it begin anew.
    const Drawing* body = art.add("body", {frame({clip("head", left)}), frame({clip("head", right)})}, true);
    art.add("root", {frame({clip("body", body)})});
    Stage stage(art.setup());
    Log log(stage);
    stage.run(3);
    // A head that has just appeared must not move on in the same run, or these would be 2 from the
    // second run on. With the body stopped, the head keeps its drawing and counts up.
    EXPECT_EQ(log.take(), (Names{"head 1", "head 1", "head 1"}));
    stage.root().child("body").stop();
    stage.run(2);
    EXPECT_EQ(log.take(), (Names{"head 2", "head 3"}));
}

TEST(Frames, ClipsMadeByTheGameAreReusedAsIfNew) {
    Art art;
    art.add("coin", {frame({}, "", {"rest"}), frame({}, "Inventory", {"report"})});
    const Drawing* box = art.add("box", {frame({})});
    art.add("root", {frame({clip("box", box)})});
    Stage stage(art.setup());
    stage.run(1);
    Log log(stage);
    EXPECT_FALSE(stage.make("nothing", "x"));

    Clip coin = stage.make("coin", "coin_x"), target = stage.root().child("box");
    coin.goTo("Inventory", Then::stop);
    EXPECT_EQ(log.take(), Names{});  // scripts run only on display
    // Being added runs the script of the frame the clip is on now, which is 2. The mark of frame 1
    // is never reported.
    target.add(coin);
    EXPECT_EQ(log.take(), (Names{"coin_x 2"}));
    EXPECT_EQ(coin.path(), "box.coin_x");
    EXPECT_EQ(target.child("coin_x"), coin);

    coin.set("Item", 3);
    coin.setX(5);
    // Would fail in the last run of this test if the listener outlived the removal and were still
    // attached when the clip is used again.
    coin.listen(On::exitFrame, "pass", [](const Event&) { FAIL() << "heard by a removed clip"; });
    target.remove(coin);
    EXPECT_FALSE(target.child("coin_x"));
    // The clip comes back under another name and without its old frame, place, properties and
    // listeners. This differs from a drawn child, which keeps its properties when it returns.
    EXPECT_EQ(stage.make("coin", "coin_y"), coin);  // used again, as if new
    EXPECT_EQ(coin.frame(), 1);
    EXPECT_EQ(coin.x(), 0);
    EXPECT_FALSE(coin.has("Item"));
    target.add(coin);
    stage.run(1);
}

TEST(Frames, DrawnChildThatTheGameMovesElsewhereStaysThere) {
    Art art;
    const Drawing* dot = art.add("dot", {frame({})});
    const std::vector<Piece> pieces = {clip("hat", dot), clip("hook", dot)};
    art.add("root", {frame(pieces), frame({clip("hook", dot)}), frame(pieces)});
    Stage stage(art.setup());
    stage.run(1);
    Clip root = stage.root(), hat = root.child("hat"), hook = root.child("hook");
    root.goTo(2, Then::stop);
    // The hat has left the root at this point, and the game puts it into the hook. Frame 3 asks
    // for a hat again and must get a new clip rather than pull this one back.
    hook.add(hat);
    root.goTo(3, Then::stop);
    EXPECT_EQ(hat.path(), "hook.hat");
    EXPECT_NE(root.child("hat"), hat);
    EXPECT_TRUE(root.child("hat"));
    // The hook is the parent of the hat, so this would close a circle. The call changes nothing.
    hat.add(hook);  // can't stand in itself
    EXPECT_EQ(hook.parent(), root);
}

TEST(Frames, ClassRunsItsScriptsAndAnswersByName) {
    Art art;
    const Drawing* wheel = art.add("wheel", {frame({}, "", {"rest"}), frame({}, "Spin"), frame({})});
    art.add("root", {frame({clip("wheel", wheel)}), frame({})});
    Stage stage(art.setup());
    Names lines;
    stage.onMark = [&](Clip, const std::string& mark) { lines.push_back(mark); };
    stage.setClass("wheel", [&](Clip clip) {
        ClipClass rules;
        // Frames are found by number or by label. The clip is captured by value because the
        // parameter is gone when the script runs.
        rules.frames["1"] = [&, clip]() mutable {
            lines.push_back("first");
            clip.goTo("Spin", Then::stop);
            lines.push_back("rest of first");
        };
        rules.frames["Spin"] = [&] { lines.push_back("spin"); };
        rules.functions["Stop"] = [&] { lines.push_back("stop"); };
        rules.texts["Save"] = [] { return "saved"; };
        rules.step = [&] { lines.push_back("step"); };
        return rules;
    });
    stage.run(1);
    // The mark of the drawing comes before the script of the class, and the script of "Spin" runs
    // inside the goTo. There is no "step" in the run in which the clip appears.
    EXPECT_EQ(std::exchange(lines, {}), (Names{"rest", "first", "spin", "rest of first"}));
    stage.run(1);
    EXPECT_EQ(std::exchange(lines, {}), (Names{"step"}));

    Clip clip = stage.root().child("wheel");
    EXPECT_TRUE(clip.call("Stop"));
    EXPECT_FALSE(clip.call("Start"));
    EXPECT_EQ(clip.named("Save"), Value("saved"));
    EXPECT_EQ(std::exchange(lines, {}), (Names{"stop"}));
    // Takes the wheel off the display, after which its step is no longer called.
    stage.root().goTo(2, Then::stop);
    stage.run(1);
    EXPECT_EQ(lines, Names{});
}

TEST(Frames, ListenersAddedDuringAnEventHearOnlyTheNext) {
    Art art;
    art.add("root", {frame({})});
    Stage stage(art.setup());
    Clip root = stage.root();
    Names lines;
    // While the event is being delivered, this listener removes b, which must then not be called,
    // and adds c, which must wait for the next key.
    root.listen(On::keyDown, "a", [&](const Event&) {
        lines.push_back("a");
        root.unlisten(On::keyDown, "b");
        root.listen(On::keyDown, "c", [&](const Event&) { lines.push_back("c"); });
    });
    // The key "a" is already taken for this event, so the first listener stays and this one is
    // ignored. The same rule keeps c from being doubled when the second key press adds it again.
    root.listen(On::keyDown, "a", [&](const Event&) { lines.push_back("a again"); });
    root.listen(On::keyDown, "b", [&](const Event&) { lines.push_back("b"); });
    stage.key(65);  // not on display yet
    EXPECT_EQ(lines, Names{});
    stage.run(1);
    stage.key(65);
    EXPECT_EQ(std::exchange(lines, {}), (Names{"a"}));
    stage.key(65);
    EXPECT_EQ(lines, (Names{"a", "c"}));
}

}  // namespace
