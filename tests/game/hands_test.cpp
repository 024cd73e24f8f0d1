/*
 * Taps and drags on the room and the bar are played from tables, and each row names the outcome it
 * expects. The rows get a fresh Hands each, since a friend that has started keeps the mouse
 * blocked. Hands turns names into places on the stage and sums up the result as a friend that
 * runs, an item in hand or nothing. The later tests change the blocks or the walk before tapping,
 * and the last one reads the blocks as text.
 */
#include "hands.h"

#include "dialogs/balloons.h"
#include "tasks/task_slots.h"
#include "world/input_blocks.h"

namespace {

TEST(Hands, FirstTapTakesAnItemSecondTapUsesIt) {
    // A pair works if either item has a friend for the other. Only the key knows the coin, so KEY,
    // COIN is turned round to COIN on KEY. The rope's use of the coin isn't meant for the bar, so
    // there the second tap just takes the rope instead.
    const struct {
        const char *taps, *outcome;
    } cases[] = {
        {"DOOR", "tap on DOOR"},
        {"floor", "tap on TERRENOCUARTOA"},
        {"over the bar", ""},
        {"KEY", "KEY in hand"},
        {"KEY, KEY", ""},
        {"KEY, empty box", ""},
        {"KEY, between boxes", ""},
        // in the room
        {"KEY, DOOR", "KEY on DOOR"},
        {"COIN, WINDOW", "COIN on WINDOW"},  // the window takes anything
        {"COIN, edge of door", ""},          // the door doesn't take it
        {"COIN, door near window", "COIN on WINDOW"},
        {"KEY, door near window", "KEY on DOOR"},   // right under the finger, though WINDOW is near
        {"KEY, door and window", "KEY on WINDOW"},  // whose corner is nearer
        {"KEY, floor", ""},                         // the hero doesn't walk there
        {"KEY, FLECHA_DERECHA_CUARTO_A", "tap on FLECHA_DERECHA_CUARTO_A"},
        // in the bar, either way round
        {"COIN, KEY", "COIN on KEY"},
        {"KEY, COIN", "COIN on KEY"},
        {"KEY, ROPE", "ROPE in hand"},   // the two don't go together
        {"COIN, ROPE", "ROPE in hand"},  // only while the rope lies in the room
        // while a friend runs, the player can do nothing more
        {"DOOR, KEY", "tap on DOOR"},
        {"DOOR, WINDOW", "tap on DOOR"},
    };
    for (const auto& c : cases) {
        Hands game;
        game.taps(c.taps);
        EXPECT_EQ(game.outcome(), c.outcome) << c.taps;
    }
}

TEST(Hands, UseADraggedItemWhereTheyLetGo) {
    const struct {
        const char *from, *to, *outcome;
    } cases[] = {
        {"KEY", "DOOR", "KEY on DOOR"},       {"KEY", "floor", ""},
        {"KEY", "COIN", "COIN on KEY"},       {"KEY", "KEY", "KEY in hand"},
        {"empty box", "DOOR", "tap on DOOR"}, {"WINDOW", "DOOR", "tap on DOOR"},
    };
    for (const auto& c : cases) {
        Hands game;
        // Both places are looked up before the press, while the items still lie where they began.
        const Point from = game.placeOf(c.from), to = game.placeOf(c.to);
        game.stage.press(from.x, from.y);
        game.stage.run(5);
        game.stage.pointerMoved(to);
        game.stage.run(5);
        // The names become strings so that their text is compared and not their addresses. A key
        // that hasn't left its box isn't in hand yet; it gets there on release, as with a tap.
        const bool isDrawn = c.from == std::string("KEY") && c.to != std::string("KEY");
        EXPECT_EQ(game.outcome(), isDrawn ? "KEY in hand" : "") << "only a carried item can be dragged";
        // Only letting go starts anything. If nothing is carried, the release counts as a tap on
        // the place where it happens, so a drag from WINDOW to DOOR opens the door.
        game.stage.release(to.x, to.y);
        EXPECT_EQ(game.outcome(), c.outcome) << c.from << " to " << c.to;
    }
}

TEST(Hands, RememberWhatThePlayerChose) {
    Hands game;
    game.taps("KEY, COIN");
    // The pair is turned round before use, but the player's own order is kept: the key was picked
    // first and the coin was the target. LastItemDragged holds the coin, which is what was really
    // used.
    EXPECT_EQ(game.bar.RealItemDragged, &game.item("KEY"));
    EXPECT_EQ(game.bar.RealTargetItem, &game.item("COIN"));
    EXPECT_EQ(game.bar.engine.tasks.LastItemDragged, &game.item("COIN"));
}

// With a block, only the enabled items can be used; without one, all but the disabled ones can.
TEST(Hands, CantUseWhatIsBlocked) {
    using Set = void (*)(InputBlocks&, Hands&);
    // Each row sets its blocks on a fresh game before the taps. Blocks exist for the whole game
    // and as flags on single items, and which of them wins differs between room and bar.
    const struct {
        const char* what;
        Set set;
        const char *taps, *outcome;
    } cases[] = {
        {"all items in the room are blocked", [](InputBlocks& b, Hands&) { b.MenuSceneBlocked = true; },
         "DOOR", ""},
        {"but the floor isn't", [](InputBlocks& b, Hands&) { b.MenuSceneBlocked = true; }, "floor",
         "tap on TERRENOCUARTOA"},
        {"all items but the door are blocked",
         [](InputBlocks& b, Hands&) {
             // Under a block only the list of enabled items counts, with semicolons between the
             // names. That DOOR is also in the disabled list changes nothing.
             b.MenuSceneBlocked = true, b.EnabledMenuItems = "X;DOOR", b.DisabledMenuItems = "DOOR";
         },
         "DOOR", "tap on DOOR"},
        {"and the door ignores taps itself",
         [](InputBlocks& b, Hands& game) {
             // In the room the item's own flag is the stronger one: being on the enabled list
             // doesn't help the door.
             b.MenuSceneBlocked = true, b.EnabledMenuItems = "DOOR";
             game.item("DOOR").MouseBlocked = true;
         },
         "DOOR", ""},
        {"only the door is blocked", [](InputBlocks& b, Hands&) { b.DisabledMenuItems = "DOOR"; }, "DOOR",
         ""},
        {"items can be used on one that ignores taps",
         [](InputBlocks&, Hands& game) { game.item("DOOR").MouseClickBlocked = true; }, "KEY, DOOR",
         "KEY on DOOR"},
        {"walking is blocked", [](InputBlocks& b, Hands&) { b.WalkBlocked = true; }, "floor", ""},

        {"all carried items are blocked", [](InputBlocks& b, Hands&) { b.InventoryBlocked = true; }, "KEY",
         ""},
        {"all but the key are blocked",
         [](InputBlocks& b, Hands& game) {
             // In the bar it is the other way round: the key is on the enabled list, so it can be
             // taken in spite of its own flag.
             b.InventoryBlocked = true, b.EnabledInventoryItems = "KEY";
             game.item("KEY").MouseBlocked = true;
         },
         "KEY", "KEY in hand"},
        {"only the key is blocked", [](InputBlocks& b, Hands&) { b.DisabledInventoryItems = "KEY"; }, "KEY",
         ""},
        {"the mouse is blocked", [](InputBlocks& b, Hands&) { b.MouseBlocked = true; }, "KEY", ""},

        {"no item can be used in the room", [](InputBlocks& b, Hands&) { b.SceneDragBlocked = true; },
         "KEY, DOOR", ""},
        {"items can be used only on the door",
         [](InputBlocks& b, Hands& game) {
             // The enabled list also wins for drops in the room, against the door's own
             // DropBlocked.
             b.SceneDragBlocked = true, b.EnabledSceneDragItems = "DOOR";
             game.item("DOOR").DropBlocked = true;
         },
         "KEY, DOOR", "KEY on DOOR"},
        {"no item can be used on the door", [](InputBlocks& b, Hands&) { b.DisabledSceneDragItems = "DOOR"; },
         "KEY, DOOR", ""},
        {"the door accepts no items", [](InputBlocks&, Hands& game) { game.item("DOOR").DropBlocked = true; },
         "KEY, DOOR", ""},
        {"no item can be used on carried ones", [](InputBlocks& b, Hands&) { b.InventoryDragBlocked = true; },
         "COIN, KEY", "KEY in hand"},
        {"blocks for the room don't apply to carried items",
         [](InputBlocks& b, Hands& game) {
             // Both settings would stop a drop in the room. Between carried items only
             // InventoryDragBlocked matters, so the coin still reaches the key.
             b.SceneDragBlocked = true;
             game.item("KEY").DropBlocked = true;
         },
         "COIN, KEY", "COIN on KEY"},
    };
    for (const auto& c : cases) {
        Hands game;
        c.set(game.engine.blocks, game);
        game.taps(c.taps);
        EXPECT_EQ(game.outcome(), c.outcome) << c.what << ": " << c.taps;
    }
}

// The hero can be stopped while he only walks somewhere, but not on his way to do something.
TEST(Hands, StopTheHeroWhileHeOnlyWalks) {
    // Each row has two taps: the first sets something going and the second tries to break in. The
    // outcome shows which of the two won.
    const struct {
        const char* what;
        void (*set)(Walking& walk);
        const char *taps, *outcome;
    } cases[] = {
        {"a tap on an item in the room", {}, "floor, DOOR", "tap on DOOR"},
        {"a tap on a carried item", {}, "floor, KEY", "KEY in hand"},
        {"the script forbids it", [](Walking& walk) { walk.CanStop = false; }, "floor, DOOR",
         "tap on TERRENOCUARTOA"},
        {"he is on his way to do something", {}, "DOOR, KEY", "tap on DOOR"},
    };
    for (const auto& c : cases) {
        Hands game;
        // Most rows leave set empty, and calling an empty function pointer would crash. The walk
        // is the first task of the floor's friend and has to be changed before the tap that starts
        // it.
        if (c.set) c.set(*game.item("TERRENOCUARTOA").MouseFriend->Tasks[0]->as<Walking>());
        const MovieCharacter& hero = *game.item("HERO").MovieCharacter;
        const std::string places = c.taps;
        game.tap(places.substr(0, places.find(',')));
        // Three frames are enough for him to set off, but not to arrive, so the second tap meets
        // him on his way.
        game.stage.run(3);
        EXPECT_EQ(hero.swWalking, places.starts_with("floor"));
        // Takes what follows the first space: in "floor, DOOR" the space is at 6, so the name
        // begins at 7. This needs exactly one space in each row.
        game.tap(places.substr(places.find(' ') + 1));
        EXPECT_EQ(game.outcome(), c.outcome) << c.what;
        // He may still be walking only if the friend of the floor goes on; a tap that gets through
        // has to stop him at once.
        EXPECT_EQ(hero.swWalking, game.outcome() == "tap on TERRENOCUARTOA") << c.what;
    }
}

TEST(Hands, ReportTheirBlocks) {
    Hands game;
    InputBlocks& blocks = game.engine.blocks;
    EXPECT_EQ(blocks.DescribeMouseState(), "---MOUSE\r\n-\r\nSTANDARD\r\n-\r\n---MOUSE\r\n");
    // Blocks that are set add their own lines to the report, and a list of enabled items appears
    // under the block it belongs to.
    blocks.WalkBlocked = blocks.InventoryBlocked = true;
    blocks.EnabledInventoryItems = "KEY;COIN";
    EXPECT_EQ(blocks.DescribeMouseState(),
              "---MOUSE\r\n-\r\nSTANDARD\r\n-\r\nWALK BLOCKED\r\n-\r\n"
              "MENU_INVENTORY_BLOCKED\r\nDRAGGABLE_ITEMS;KEY;COIN\r\n-\r\n---MOUSE\r\n");
    // In this mode the report lists the blocks of each character instead. The walk and inventory
    // blocks from above are still set, but no longer appear.
    blocks.MouseStateCharacterMode = true;
    game.item("HERO").MovieCharacter->DisabledMenuItems = "DOOR";
    EXPECT_EQ(blocks.DescribeMouseState(),
              "---MOUSE\r\n---\r\nMOUSE_BY_CHARACTER\r\n---\r\n"
              "mcHero\r\n-DISABLED_MENU_ITEMS;DOOR\r\n-\r\n-\r\n---MOUSE\r\n");
}

}  // namespace
