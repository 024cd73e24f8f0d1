/*
 * Checks what a press, a tap or a resting mouse does, depending on what lies under it and what the
 * game is busy with. A press may close a text, skip a spoken line, reach an item in the room or
 * the bar, or be swallowed by a window. Some taps have to wait until the running friend ends, and
 * others must be dropped because they follow an earlier one too closely. The tests therefore count
 * frames with care, since many of the rules differ by a few frames only.
 */
#include "shell/pointer.h"

#include "cell.h"
#include "dialogs/block_admin.h"
#include "dialogs/screens.h"
#include "engine/progress.h"
#include "hands.h"
#include "shell/pause.h"
#include "tasks/task_slots.h"

namespace {

TEST(Pointer, APressClosesATextThatHasBeenShown) {
    using Set = void (*)(Speaking&);
    // The first two cases mark the limit: after two frames a tap leaves the text open, after three
    // it closes it. The others use ten frames, so that time can't be the reason for their result.
    const struct {
        const char* what;
        int frames;  // that the text has been shown
        bool besideMain;
        const char* tap;
        // Changes the task before it starts. An empty one leaves it as the script made it.
        Set set;
        bool closed;
    } cases[] = {
        {"the tap that began it doesn't count", 2, false, "floor", {}, false},
        {"a later one does", 3, false, "floor", {}, true},
        {"the text can't be closed by tapping", 10, false, "floor",
         [](Speaking& panel) { panel.PanelClickClose = false; }, false},
        {"the text never closes", 10, false, "floor", [](Speaking& panel) { panel.PanelNoClose = true; },
         false},
        {"beside the main friend", 10, true, "empty box", {}, true},
        {"while an item is taken in hand", 10, true, "KEY", {}, false},
    };
    for (const auto& c : cases) {
        Hands game;
        Friend& record = game.script("TEST", [](Script& s) { s.start(::task("A", "PANEL", "50", "Hello")); });
        auto& panel = game.task<Speaking>(record, "A");
        if (c.set) c.set(panel);
        Scheduler& scheduler = game.engine.scheduler;
        // A free friend runs beside the main one, so the room and the bar stay open to taps while
        // its text shows. That is why a tap on the key takes the key and leaves the text alone.
        c.besideMain ? scheduler.StartFreeFlow(&record) : scheduler.Start(&record);
        game.stage.run(c.frames);
        game.tapSlowly(game.placeOf(c.tap));
        EXPECT_EQ(panel.State == Task::Done, c.closed) << c.what;
    }
}

TEST(Pointer, ATapThatClosesTheLastTextAlsoActsOnTheRoom) {
    const auto alsoSays = [](Script& s) { s.after("A", ::task("B", "PANEL", "50", "And")); };
    // The friend goes on for five frames after the text. A tap made meanwhile has to wait, and
    // acts once the friend has ended.
    const auto endsSoon = [](Script& s) { s.after("A", nothing("B").wait(5)); };
    const struct {
        const char* what;
        void (*then)(Script&);  // after the text
        const char* tap;
        const char* outcome;
    } cases[] = {
        {"nothing follows", [](Script&) {}, "DOOR", "tap on DOOR"},
        {"an item is taken in hand", [](Script&) {}, "KEY", "KEY in hand"},
        {"the friend ends soon", endsSoon, "DOOR", "tap on DOOR"},
        {"another text follows", alsoSays, "DOOR", ""},
        {"a conversation came before", [](Script& s) { s.named(converse("TALK", "")); }, "DOOR", ""},
        {"the text was about the item that is tapped", [](Script&) {}, "WINDOW", ""},
        {"the balloon is tapped", [](Script&) {}, "words", ""},
    };
    // The time between press and release must not matter, so each case is played with five lengths
    // of a press, from none to 30 frames.
    for (const auto& c : cases)
        for (const int frames : {0, 1, 2, 5, 30}) {  // that the finger stays down
            Hands game;
            Friend& record = game.script("TEST", [&](Script& s) {
                // Moves the balloon away from the things that are tapped. Otherwise the tap would
                // hit the balloon, which is a case of its own.
                s.start(::task("A", "PANEL", "50", "Hello")
                            .with(&Speaking::DeltaX, 450)
                            .with(&Speaking::DeltaY, 70));  // over the floor, far away
                c.then(s);
            });
            // Makes the text one about the window, which matters for the case that taps the
            // window.
            record.TargetItem = &game.item("WINDOW");
            game.engine.scheduler.Start(&record);
            // Marks the conversation as over without playing it. The friend then looks as if the
            // text came after a talk.
            if (Task* talk = record.findTask("TALK")) talk->State = Task::Done;
            game.stage.run(10);
            const Clip balloon = game.stage.root().child("mcPopUp");
            const Point place =
                c.tap == std::string("words") ? balloon.stageBounds().centre() : game.placeOf(c.tap);
            game.stage.press(place.x, place.y);
            game.stage.run(frames);
            game.stage.release(place.x, place.y);
            // The pointer is elsewhere by the time a waiting tap acts. The tap must still count
            // for the place where it was made.
            game.stage.pointerMoved({10, 10});
            // Long enough for the five frames of the friend that ends soon, and for the waiting
            // tap after it.
            game.stage.run(15);
            // If the friend still runs, another text is showing and the tap hasn't reached the
            // room. This counts as no outcome.
            const bool goesOn = game.engine.tasks.curFlowFriend == &record;
            EXPECT_EQ(goesOn ? "" : game.outcome(), c.outcome) << c.what << ", " << frames << " frames";
        }
}

TEST(Pointer, OfTwoWaitingTapsTheLastOneCounts) {
    Hands game;
    Friend& record = game.script("TEST", [](Script& s) {
        s.start(::task("A", "PANEL", "50", "Hello")).after("A", nothing("B").wait(5));
    });
    game.engine.scheduler.Start(&record);
    game.stage.run(10);
    // The first tap closes the text and waits for the friend, which needs five more frames. The
    // second comes two frames later and takes its place, so the door is never told.
    for (const char* thing : {"DOOR", "KEY"}) {
        game.tap(thing);
        game.stage.run(2);
    }
    game.stage.run(15);
    EXPECT_EQ(game.outcome(), "KEY in hand");
}

TEST(Pointer, FastTapsThroughTextsDoNotReachTheRoom) {
    Hands game;
    Friend& record = game.script("TEST", [](Script& s) {
        s.start(::task("A", "PANEL", "50", "Hello")).after("A", ::task("B", "PANEL", "50", "And"));
    });
    game.engine.scheduler.Start(&record);
    // Eight taps, seven frames apart, go on well after both texts are closed. Each tap comes too
    // soon after the one before it, so the door hears none of them. After a rest of 15 frames a
    // tap counts again.
    for (int taps = 0; taps < 8; ++taps) {
        game.stage.run(7);
        game.tap("DOOR");
    }
    EXPECT_EQ(game.outcome(), "");
    game.stage.run(15);
    game.tap("DOOR");
    EXPECT_EQ(game.outcome(), "tap on DOOR");
}

// When the window closes, the balloon and the item in hand are there again.
TEST(Pointer, TheOptionsAndHintButtonsOnlyOpenTheirWindows) {
    for (const char* button : {"mcSetupGame", "mcHintButton"}) {
        Cell game;
        game.engine.inventory.ShowInventory(true);
        game.engine.inventory.AddItem(game.engine.world.GetItem("CUCHARA"));
        game.engine.inventory.SelectItem(game.engine.world.GetItem("CUCHARA"));
        Task& words = game.task("PANEL", "200");
        words.Messages = {"Hello"};
        game.engine.scheduler.Start(words.Friend);
        game.stage.run(25);
        // The test shows the button itself, so that there is something to tap in both rounds.
        game.root.child("mcHintButton").show();
        game.tapOn(game.root.child(button));
        EXPECT_EQ(game.engine.progress.GameState, Progress::GameStatePaused) << button;
        // The same request that opens a pause also ends it, and so closes the window here.
        game.engine.pause.RequestPause();
        game.stage.run(5);
        // The tap on the button must neither close the text nor put the item back.
        EXPECT_EQ(game.engine.tasks.PanelTask, &words) << button;
        EXPECT_TRUE(game.engine.inventory.Dragging) << button;
    }
}

// The tap that skips a line must not choose what is offered next, nor reach the room.
TEST(Pointer, APressSkipsASpokenLine) {
    for (const bool mayBeSkipped : {true, false}) {
        Hands game;
        Friend& record = game.script("TEST", [](Script& s) { s.start(::task("A", "DIALOG")); });
        // Stands for one line of a conversation. The steps below put the game by hand into the
        // middle of that line, without a real conversation.
        Block line;
        line.TalkDelay = 80;
        line.Skippable = mayBeSkipped;
        game.engine.scheduler.StartFreeFlow(&record);
        game.engine.tasks.DialogTask = &game.task<Conversing>(record, "A");
        game.engine.DialogManager.curBlock = &line;
        game.stage.root().child("mcPopUp2").show();
        game.tap("DOOR");
        // A skipped line has its count set to the full delay at once, from 0 to 80. A line that
        // can't be skipped keeps its count, and the tap goes on to the door.
        EXPECT_EQ(line.curTalkDelay, mayBeSkipped ? 80 : 0);
        EXPECT_EQ(game.outcome(), mayBeSkipped ? "" : "tap on DOOR");
        // The line was made after the game and is destroyed before it, so the game must not keep a
        // pointer to it.
        game.engine.tasks.DialogTask = nullptr;
        game.engine.DialogManager.curBlock = nullptr;
    }
}

TEST(Pointer, ThePictureOfADefeatCoversAllOtherButtons) {
    Cell game;
    game.root.child("mcHintButton").show();
    game.root.child("mcPerdiste").show();
    for (const char* button : {"mcSetupGame", "mcHintButton"}) {
        // The buttons are visible, but the picture lies over them. A tap that got through would
        // pause the game.
        game.tapOn(game.root.child(button));
        EXPECT_EQ(game.engine.progress.GameState, Progress::GameStatePlaying) << button;
    }
    game.engine.pause.RequestPause();  // by key
    game.stage.wait(1000);
    // The button lies under the menu now, and the tap goes to the menu.
    game.tapOn(game.root.child("mcSetupGame"));
    EXPECT_EQ(game.engine.progress.GameState, Progress::GameStatePlaying) << "it closes the menu";
}

// Everything under a window ignores taps, and so does the bar.
TEST(Pointer, WindowsTakeAllTaps) {
    Cell game;
    game.engine.inventory.ShowInventory(true);
    game.engine.inventory.AddItem(game.engine.world.GetItem("CUCHARA"));
    for (const char* window : {"mcExit", "mcPerdiste", "mcScreen", "mcIngresoCodigo"}) {
        game.root.child(window).show();
        // One of these places holds the bellows, as the end of the test shows. A tap on it would
        // start a friend if the window let it through.
        for (const Point place : {Point{30, 395}, Point{184, 318}, Point{400, 340}}) {
            game.stage.tap(place.x, place.y);
            EXPECT_FALSE(game.engine.tasks.curFlowFriend) << window;
            EXPECT_FALSE(game.engine.inventory.Dragging) << window;
        }
        game.root.child(window).hide();
    }
    // The same tap without a window does start a friend. This proves that the loop above tapped
    // something that can answer.
    game.stage.tap(184, 318);
    EXPECT_TRUE(game.engine.tasks.curFlowFriend) << "the bellows lie there";
}

TEST(Pointer, TapsEnterACodeOnTheKeypad) {
    Cell game;
    Task& lock = game.task("SCREEN", "START");
    lock.MovieName = "mcIngresoCodigo";
    lock.FrameLabel = "Teclado";
    game.engine.scheduler.Start(lock.Friend);
    const auto press = [&](const char* button) {
        game.tapOn(game.root.child("mcIngresoCodigo").child(button));
    };
    // The second button wipes the 9 that was entered before it, so 4, 0 and 7 remain.
    for (const char* button : {"btnNum9", "btnLimpiarTablero", "btnNum4", "btnNum0", "btnNum7"})
        press(button);
    press("btnAceptarTablero");
    EXPECT_EQ(game.engine.screens.CodigoIngresado, "407");
    // Accepting the code also ends the task that showed the keypad.
    EXPECT_FALSE(game.engine.tasks.ScreenTask);
}

// In the next room, another arrow lies where the first one was.
TEST(Pointer, ADoubleTapOnAnExitChangesTheRoomOnlyOnce) {
    Cell game;
    game.engine.world.GetItem("FLECHA_DERECHA_CUARTO_INICIO")->mc.show();
    // Taps the same place each time, then lets some frames pass before it looks at the room.
    const auto roomAfterTap = [&](int frames) {
        game.stage.tap(752, 320);
        game.stage.run(frames);
        return game.engine.world.curScene->Name;
    };
    // Counted in the frames run here, the taps fall at 0, 5, 13 and 33. The second and the third
    // come too soon and do nothing. The fourth comes 20 frames after the third and opens the next
    // door.
    EXPECT_EQ(roomAfterTap(5), "CUARTO_PREVIO_PIKACHU");
    EXPECT_EQ(roomAfterTap(8), "CUARTO_PREVIO_PIKACHU");
    EXPECT_EQ(roomAfterTap(20), "CUARTO_PREVIO_PIKACHU") << "a third tap does nothing either";
    EXPECT_EQ(roomAfterTap(20), "CUARTO_PIKACHU");
}

TEST(Pointer, ADoubleTapThatClosesTheMenuDoesNotReachTheRoom) {
    Cell game;
    game.engine.pause.RequestPause();
    game.stage.wait(1000);
    const Point button = game.stage.root().child("mcExit").child("mcContinue").stageBounds().centre();
    game.stage.tap(button.x, button.y);
    ASSERT_EQ(game.engine.progress.GameState, Progress::GameStatePlaying);
    // Asks the pointer directly whether a tap at this place and time would count for the room, so
    // no tap is needed that would change the game.
    const auto roomHears = [&] { return game.engine.pointer.windowHears(game.stage.now(), button); };
    EXPECT_FALSE(roomHears());
    game.stage.run(20);
    EXPECT_TRUE(roomHears()) << "a separate tap";
}

// Never for a finger, nor while a character speaks.
TEST(Pointer, AnItemsNameShowsWhileTheMouseRestsOnIt) {
    Hands game;
    game.item("KEY").Messages = {"A key"};
    game.item("DOOR").Messages = {"A door"};
    const Clip balloon = game.stage.root().child("mcPopUp");
    // Gives no text while the balloon is hidden, since a hidden balloon may still hold its last
    // words.
    const auto shown = [&] { return balloon.visible() ? balloon.child("txtPopUp").text() : ""; };
    const auto after = [&](const char* thing, int frames) {
        game.stage.mouseMoved(game.placeOf(thing));
        game.stage.run(frames);
        return shown();
    };
    // Three frames of rest are too few and 15 are enough. The later checks use 15, so a missing
    // name there isn't a matter of time.
    EXPECT_EQ(after("KEY", 3), "") << "the mouse only passes";
    EXPECT_EQ(after("KEY", 15), "A key");
    // The name of the key must go as soon as the mouse has left it, before the name of the door is
    // due.
    EXPECT_EQ(after("DOOR", 1), "");
    EXPECT_EQ(after("DOOR", 15), "A door");
    EXPECT_EQ(after("WINDOW", 15), "") << "it has no name";

    // Brings the name up first, so that the tap has something to take away. It doesn't come back,
    // even after 100 frames of rest.
    after("DOOR", 15);
    game.tap("DOOR");
    game.stage.run(100);
    EXPECT_EQ(shown(), "") << "not for an item that was just tapped";
    // Moves the pointer as a finger does, unlike mouseMoved above.
    game.stage.pointerMoved(game.placeOf("KEY"));
    game.stage.run(15);
    EXPECT_EQ(shown(), "") << "never for a finger";

    Friend& record = game.script("TEST", [](Script& s) { s.start(::task("A", "PANEL", "50", "Hello")); });
    after("KEY", 15);
    game.engine.scheduler.Start(&record);
    game.stage.run(5);
    EXPECT_EQ(shown(), "Hello");
    // Resting on another item doesn't replace words that are being spoken.
    EXPECT_EQ(after("DOOR", 15), "Hello");
}

TEST(Pointer, ACarriedItemMayHaveAnotherCaption) {
    Hands game;
    Item& key = game.item("KEY");
    key.Messages = {"A key"};
    // The caption hangs on a friend of the item. The task below finds that friend by its name, so
    // it must exist before the script is made.
    key.MouseFriend = key.AddFriend("MOUSE");
    Friend& record = game.script("TEST", [&](Script& s) {
        s.start(task("A", "MODIFY_SELF_FRIEND", "ROLLMSG", key.MouseFriend->Name)
                    .with(&ChangingText::TextValue, "It is warm"));
    });
    record.TargetItem = &key;
    game.stage.mouseMoved(game.placeOf("KEY"));
    // Lets the frames pass first, both for the name to appear and for the task to do its work. The
    // mouse stays where it is, so the new caption has to show without another move.
    const auto told = [&] {
        game.stage.run(15);
        return game.stage.root().child("mcPopUp").child("txtPopUp").text();
    };
    EXPECT_EQ(told(), "A key");
    game.engine.scheduler.Start(&record);
    EXPECT_EQ(told(), "It is warm");
}

TEST(Pointer, TheNameOfACharacterShowsAtItsMark) {
    Hands game;
    Item& hero = game.item("HERO");
    hero.Messages = {"The hero"};
    hero.HasMouseEvents = true;
    // The mark is placed in the hero's own coordinates, 40 to the right of his origin and 90 above
    // it. The mouse rests on another part of him, so the balloon can be there only because of the
    // mark.
    Clip mark = hero.mc.add(game.stage.make("mark", "mcRoll"));
    mark.setPlace({40, -90});
    game.stage.mouseMoved(hero.mc.child("mcBlock").stageBounds().centre());
    game.stage.run(15);
    const Clip balloon = game.stage.root().child("mcPopUp");
    EXPECT_TRUE(balloon.visible());
    EXPECT_NEAR(balloon.stageBounds().centre().x, mark.stageBounds().centre().x, 1);
}

TEST(Pointer, TheNameUnderAMouseIsNotSavedWithTheGame) {
    Hands game;
    game.item("DOOR").Messages = {"A door"};
    game.stage.mouseMoved(game.placeOf("DOOR"));
    game.stage.run(15);
    ASSERT_TRUE(game.stage.root().child("mcPopUp").visible());
    game.save();
    // Starts a second game with the same room on the files that the first one has written.
    OneRoom loaded("Spanish", Hands::furnish, &game.stage.files());
    loaded.stage.run(2);
    EXPECT_FALSE(loaded.stage.root().child("mcPopUp").visible());
}

// A tap hits an item where it is drawn, or on its larger touch area. If it misses, the next item gets it.
TEST(Pointer, ReachesTheTopmostItemThatIsHit) {
    Hands game;
    Item &door = game.item("DOOR"), &window = game.item("WINDOW");
    // Asks for the item at a place without tapping it, so no friend starts between the checks.
    const auto at = [&](double x, double y) { return game.engine.pointer.itemAt({x, y}); };
    EXPECT_EQ(at(335, 220), &window) << "the window is above the door";
    window.mc.hide();
    EXPECT_EQ(at(335, 220), &door);
    // Six further to the right, the door is missed as well, and there is nothing behind it.
    EXPECT_EQ(at(341, 220), nullptr);
    window.mc.show();
    // The window is drawn as before, so being visible isn't enough to be hit.
    window.DisableEvents();
    EXPECT_EQ(at(335, 220), &door) << "the window ignores taps";
}

}  // namespace
