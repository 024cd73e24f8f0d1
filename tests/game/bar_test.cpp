/*
 * The tests change the inventory through script steps or taps and compare the boxes, written out
 * as one line of text, with what is expected. Bar wraps each step in a small script and starts it
 * in a free flow, so a change takes the same way through the scheduler as in a room. Unless a test
 * alters it, the bar starts with KEY, COIN and ROPE in that order. Most tables build a new Bar for
 * each case, while the tests of counts and rows go on with the same one, so there each step
 * depends on those before it.
 */
#include "dialogs/balloons.h"
#include "hands.h"
#include "tasks/task_slots.h"
#include "world/input_blocks.h"
#include "world/variables.h"

namespace {

struct Bar : Hands {
    // From the first box on: "KEY 3 COIN ROPE", with counts where they are shown.
    std::string boxes() {
        // Reads the drawn boxes instead of the list of items, so a change that has not been drawn
        // yet doesn't show. Empty boxes are skipped, and a count is added only while its counter
        // is visible.
        std::string all;
        for (const Inventario::Box& box : bar.Boxes) {
            if (!box.item) continue;
            all += (all.empty() ? "" : " ") + box.item->ID;
            const Clip counter = box.clip.child("mcCounter");
            if (counter.visible()) all += " " + counter.child("txtCounter").text();
        }
        return all;
    }
    void run(const Step& step) {
        // The step is captured by reference, which is enough because the script is filled in
        // during this call.
        engine.scheduler.StartFreeFlow(&script("TEST", [&](Script& s) { s.start(step); }));
    }
    void run(const char* action, Value value, const char* thing = "", Value count = 1) {
        run(::task("A", "INVENTORY", action, value)
                .with(&Task::ItemName, thing)
                .with(&Carrying::InvMultipleCount, count));
    }
    void add(const char* thing, int count = 1) { run("ITEM", "ADD", thing, count); }
    void drop(const char* thing, int count = 1) { run("ITEM", "DROP", thing, count); }
};

TEST(Bar, HoldsWhatThePlayerGets) {
    using Does = void (*)(Bar&);
    const struct {
        const char* what;
        Does does;
        const char* boxes;
    } cases[] = {
        {"newest first", [](Bar&) {}, "KEY COIN ROPE"},
        {"an item added again moves to the front", [](Bar& bar) { bar.add("ROPE"); }, "ROPE KEY COIN"},
        {"an item used up", [](Bar& bar) { bar.drop("COIN"); }, "KEY ROPE"},
        {"an item used up and found again", [](Bar& bar) { bar.drop("COIN"), bar.add("COIN"); },
         "COIN KEY ROPE"},
        {"an item given back returns to its place", [](Bar& bar) { bar.drop("COIN"), bar.run(take("COIN")); },
         "KEY COIN ROPE"},
        {"all items used up", [](Bar& bar) { bar.run("DROP_ALL", ""); }, ""},
        {"an item moved to the front", [](Bar& bar) { bar.run("ITEM", "MOVE_FIRST", "COIN"); },
         "COIN KEY ROPE"},
        {"an item that can't be carried", [](Bar& bar) { bar.add("DOOR"); }, "KEY COIN ROPE"},
        {"not drawn for a while", [](Bar& bar) { bar.run("REFRESH", false), bar.drop("KEY"); },
         "KEY COIN ROPE"},
        {"drawn again",
         [](Bar& bar) { bar.run("REFRESH", false), bar.drop("KEY"), bar.run("REFRESH", true); }, "COIN ROPE"},
        {"items with a fixed place",
         [](Bar& bar) {
             // Setting the flags is a plain assignment, so something has to make the bar draw
             // again. KEY is already in front; adding it leaves the order alone, and the result
             // shows only the fixed places: first ROPE, third COIN, and then what is left.
             bar.item("ROPE").AlwaysFirstInInventory = bar.item("COIN").AlwaysThirdInInventory = true;
             bar.add("KEY");
         },
         "ROPE COIN KEY"},
        {"an item with two fixed places shows in both",
         [](Bar& bar) {
             // One item takes the first place of both kinds, and it is not repeated among the
             // ordinary items after them.
             bar.item("ROPE").AlwaysFirstInInventory = bar.item("ROPE").AlwaysThirdInInventory = true;
             bar.add("KEY");
         },
         "ROPE ROPE KEY COIN"},
        {"an item that belongs to somebody else is missing",
         [](Bar& bar) {
             // ForceOwner hides this one item by its owner, without the bar being switched to show
             // the hero's things only.
             bar.item("KEY").Owner = "mcOther", bar.item("KEY").ForceOwner = true;
             bar.add("COIN");
         },
         "COIN ROPE"},
        {"only the hero's items show",
         [](Bar& bar) {
             // KEY and COIN both belong to somebody else, but AllOwners keeps COIN visible once
             // the bar is limited to the hero's items; ROPE's owner is left as it was.
             bar.item("KEY").Owner = bar.item("COIN").Owner = "mcOther", bar.item("COIN").AllOwners = true;
             bar.run("DISPLAY_OWNER", true);
         },
         "COIN ROPE"},
    };
    for (const auto& c : cases) {
        // A new game for each case, since many of them change flags or lose items.
        Bar game;
        c.does(game);
        EXPECT_EQ(game.boxes(), c.boxes) << c.what;
    }
}

TEST(Bar, CountsItemsOfTheSameKind) {
    Bar game;
    Item& coin = game.item("COIN");
    // The coin is dropped before it becomes countable, so that counting starts from none.
    game.drop("COIN");
    coin.InvMultiple = true;
    // The count is limited at both ends: 3 + 200 stops at 99, and 3 - 9 removes the coin instead
    // of going below zero, so adding 3 afterwards gives 3. A single coin shows no number. A count
    // can also name a variable, with or without brackets: with PAY at 7, 3 becomes 10 and then 3
    // again.
    const struct {
        const char* action;
        Value count;
        const char* boxes;
    } steps[] = {
        {"ADD", 1, "COIN KEY ROPE"},          {"ADD", 2, "COIN 3 KEY ROPE"},
        {"ADD", 200, "COIN 99 KEY ROPE"},     {"DROP", 94, "COIN 5 KEY ROPE"},
        {"DROP", 2, "COIN 3 KEY ROPE"},       {"DROP", 9, "KEY ROPE"},
        {"ADD", 3, "COIN 3 KEY ROPE"},        {"ADD", "PAY", "COIN 10 KEY ROPE"},
        {"DROP", "<PAY>", "COIN 3 KEY ROPE"},
    };
    game.engine.variables.SetVar("PAY", "7");
    // The steps run in one game, so each expected count starts from the result of the step before.
    for (const auto& step : steps) {
        game.run("ITEM", step.action, "COIN", step.count);
        EXPECT_EQ(game.boxes(), step.boxes) << step.action << " " << step.count.text();
    }
    // The new KEY goes in front of the coins. The coin that follows raises their count from 3 to 4
    // but doesn't move them, unlike an ordinary item that is added again.
    game.add("KEY");
    game.add("COIN");
    EXPECT_EQ(game.boxes(), "KEY COIN 4 ROPE") << "more of the same goes where the first one lies";
    game.run("DROP_ALL", "");
    EXPECT_EQ(game.boxes(), "");
}

// The bar has 28 boxes; items for which no box is left can be removed like any other.
TEST(Bar, RemovesAlsoItemsWithoutABox) {
    Bar game;
    // With two boxes for three items, ROPE is carried but has no box. Removing it must therefore
    // work from the item itself, and must leave the two drawn boxes as they are.
    game.bar.Boxes.resize(2);
    game.bar.DrawInventory();
    EXPECT_EQ(game.boxes(), "KEY COIN");
    game.drop("ROPE");
    EXPECT_TRUE(game.item("ROPE").Used);
    EXPECT_FALSE(game.item("ROPE").InInventory);
    EXPECT_EQ(game.boxes(), "KEY COIN");
}

// An item in hand shows in three ways: the Dragging flag, the frame around its box and the balloon
// with its text. They have to stay or go together, whatever a script does meanwhile.
TEST(Bar, ShowsWhatIsInHand) {
    using Does = void (*)(Bar&);
    const struct {
        const char* what;
        Does does;
        bool staysInHand;
    } cases[] = {
        {"another item is added", [](Bar& bar) { bar.add("ROPE"); }, false},
        {"another item is used up", [](Bar& bar) { bar.drop("ROPE"); }, true},
        {"it is used up", [](Bar& bar) { bar.drop("COIN"); }, false},
        {"all items are used up", [](Bar& bar) { bar.run("DROP_ALL", ""); }, false},
        {"the bar is hidden", [](Bar& bar) { bar.run("VISIBLE", false); }, false},
        {"it is lowered", [](Bar& bar) { bar.run("ONE_ROW", ""); }, true},
        {"a script puts it back", [](Bar& bar) { bar.run("UNSELECT", ""); }, false},
    };
    for (const auto& c : cases) {
        Bar game;
        game.item("COIN").Messages = {"A coin"};
        game.tap("COIN");
        // COIN is in the second box. ROPE lies behind it, so using up ROPE doesn't move COIN, and
        // the same frame can be checked afterwards.
        const Clip frame = game.bar.Boxes[1].clip.child("mcBorde");
        EXPECT_TRUE(frame.visible());
        EXPECT_EQ(game.engine.balloons.mcPopUp.texto, "A coin");
        c.does(game);
        EXPECT_EQ(game.bar.Dragging, c.staysInHand) << c.what;
        EXPECT_EQ(frame.visible(), c.staysInHand) << c.what;
        EXPECT_EQ(game.engine.balloons.mcPopUp.visible, c.staysInHand) << c.what;
    }
}

TEST(Bar, GoesDownToOneRow) {
    Bar game;
    const Clip box = game.bar.Boxes[0].clip;
    const double up = box.y();
    // Each action is also a statement of the final place: a second ONE_ROW must leave the box 75
    // lower, not 150, and TWO_ROWS has to bring it back to exactly where it began.
    for (const auto& [action, y] : {std::pair("TWO_ROWS", up), std::pair("ONE_ROW", up + 75),
                                    std::pair("ONE_ROW", up + 75), std::pair("TWO_ROWS", up)}) {
        game.run(action, "");
        EXPECT_EQ(box.y(), y) << action;
        // A point in the upper row belongs to the bar only while both rows are up; otherwise taps
        // there have to reach the room.
        EXPECT_EQ(game.bar.covers({400, 364}), y == up) << "the room is where the upper row was";
    }
}

// A carried item can have a script for taps: it plays first, and then puts the item in the player's hand.
TEST(Bar, AnItemCanAnswerToATap) {
    Bar game;
    Item& key = game.item("KEY");
    // A tap in the bar starts at the step given to startInBar, not at the script's ordinary start.
    // That step waits 5 frames, and the one after it puts the item in hand.
    key.InventoryFriend = &game.script("TAPPED", [](Script& s) {
        s.start(nothing("NEVER")).startInBar(nothing("SAY").wait(5)).after("SAY", takeInHand("HAND_OVER"));
    });
    // takeInHand is given no item here; the link from the script back to the key tells which item
    // the script is about.
    key.InventoryFriend->Item = &key;
    game.tap("KEY");
    EXPECT_EQ(game.engine.tasks.curFlowFriend, key.InventoryFriend);
    // The script is already running, but the item must not be in hand until its turn comes.
    EXPECT_FALSE(game.bar.Dragging);
    game.stage.run(8);
    EXPECT_EQ(game.bar.ItemDragged, &key);
}

TEST(Bar, FadesUnusableItemsWhileTheHeroLooksInFromOutside) {
    Hands game;
    // The box is looked up by the item's index at each call; at() throws for an index outside the
    // boxes, so an item without a box can't pass unnoticed.
    const auto isFaded = [&](const char* thing) {
        return game.bar.Boxes.at(game.item(thing).BoxIndex).clip.alpha() < 1;
    };
    // Blocking alone must not fade anything. The same block fades KEY only once the hero's clip is
    // hidden, and COIN stays clear because it is on the list of enabled items.
    game.engine.blocks.InventoryBlocked = true;
    game.engine.blocks.EnabledInventoryItems = "COIN";
    game.engine.blocks.EnabledMenuItems = "FLECHA_DERECHA_CUARTO_A";
    game.stage.run(1);
    EXPECT_FALSE(isFaded("KEY")) << "in a chase, this would reveal which item helps";
    game.item("HERO").mc.hide();
    // The fading is worked out as frames run, so one frame has to pass between a change and its
    // check.
    game.stage.run(1);
    EXPECT_TRUE(isFaded("KEY"));
    EXPECT_FALSE(isFaded("COIN"));
    // The hero stays hidden here, so it is the end of the block alone that makes KEY clear again.
    game.engine.blocks.UnblockAllInput();
    game.stage.run(1);
    EXPECT_FALSE(isFaded("KEY"));
}

}  // namespace
