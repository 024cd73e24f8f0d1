/*
 * Checks the publisher's edition, in which an item stays in hand after it has been used, its name
 * stays in a balloon of its own, and a frame surrounds the rooms. The tests tap things or run one
 * task, then compare the outcome, the item in hand and the name shown. The last test follows the
 * frame through its changes, up to a change of room that takes it away in the dark.
 */
#include "hands.h"
#include "tasks/task_slots.h"

namespace {

// In the publisher's edition the bar works in a different way.
struct PublishersBar : Hands {
    PublishersBar() : Hands(true) {
        // Each thing is called by its own ID. This lets the tests expect the same word from inHand
        // and from name.
        for (const char* thing : {"KEY", "COIN", "ROPE"}) item(thing).Messages = {thing};
    }
    std::string inHand() const { return bar.Dragging ? bar.ItemDragged->ID : ""; }
    // The name of the item in hand. It shows as long as the item is there, whatever else is said.
    std::string name() {
        const Clip balloon = stage.root().child("mcPopUp3");
        return balloon.visible() ? balloon.child("txtPopUp").text() : "";
    }
    void run(const Step& step) {
        // Runs the step beside the main flow, so that it doesn't count as the friend the player is
        // waiting for.
        engine.scheduler.StartFreeFlow(&script("TEST", [&](Script& s) { s.start(step); }));
    }
};

TEST(PublishersEdition, AnItemStaysInHandUntilThePlayerPutsItBack) {
    const struct {
        const char *taps, *outcome, *inHand;
    } cases[] = {
        {"KEY, KEY", "", ""},
        {"KEY, ROPE", "ROPE in hand", "ROPE"},
        {"KEY, empty box", "KEY in hand", "KEY"},
        {"KEY, DOOR", "KEY on DOOR", "KEY"},
        {"KEY, COIN", "COIN on KEY", "KEY"},
        {"COIN, edge of door", "tap on DOOR", "COIN"},  // the door doesn't accept it
        {"KEY, floor", "tap on TERRENOCUARTOA", "KEY"},
    };
    // The name is compared in each case too, since balloon and hand must not drift apart.
    for (const auto& c : cases) {
        PublishersBar game;
        game.taps(c.taps);
        EXPECT_EQ(game.outcome(), c.outcome) << c.taps;
        EXPECT_EQ(game.inHand(), c.inHand) << c.taps;
        EXPECT_EQ(game.name(), c.inHand) << c.taps;
    }
}

TEST(PublishersEdition, TasksLeaveACarriedItemInHand) {
    const struct {
        const char* action;
        Value value;
        const char *thing, *inHand;
    } cases[] = {
        {"ITEM", "ADD", "ROPE", "COIN"},  // which lies in another box now
        {"ITEM", "DROP", "KEY", "COIN"}, {"ITEM", "DROP", "COIN", ""}, {"ITEM", "MOVE_FIRST", "ROPE", "ROPE"},
        {"VISIBLE", false, "", ""},      {"UNSELECT", "", "", ""},
    };
    for (const auto& c : cases) {
        PublishersBar game;
        // The coin is in hand before each task. Dropping another item or hiding the bar must leave
        // it there, while dropping the coin itself empties the hand.
        game.tap("COIN");
        game.run(task("BAR", "INVENTORY", c.action, c.value).with(&Task::ItemName, c.thing));
        EXPECT_EQ(game.inHand(), c.inHand) << c.action << " " << c.value.text();
        EXPECT_EQ(game.name(), c.inHand) << c.action << " " << c.value.text();
    }
}

TEST(PublishersEdition, TheMenuOfAnItemOpensOverItsBox) {
    PublishersBar game;
    Item& coin = game.item("COIN");
    // An item is in hand when the menu opens, and the last check sees it put back.
    game.tap("KEY");
    Friend& record = game.script("MENU", [](Script& s) { s.start(task("MENU", "MENU_INVENTORY")); });
    game.task<OfferingOptions>(record, "MENU").Options.add({"", {"Use"}});
    record.TargetItem = &coin;
    game.engine.scheduler.Start(&record);
    const Rect menu = game.stage.root().child("mcMenuInv").child("mcFondoMorvelte").stageBounds();
    // The menu starts at the left edge of the coin's box, within one pixel, though another item
    // was tapped.
    EXPECT_NEAR(menu.left, game.bar.Boxes[coin.BoxIndex].clip.x(), 1);
    EXPECT_NEAR(menu.bottom, 360, 1);
    EXPECT_EQ(game.inHand(), "");
}

TEST(PublishersEdition, ShowsAFrameAroundTheRooms) {
    Game game(wendral("CUARTO_INICIO"));
    // Must be set before play begins, as the first frame is expected right after it.
    game.engine.document.Morvelte = true;
    game.play();
    // Tells "BOTH" if two frames are visible, so a switch that shows one without hiding the other
    // fails.
    const auto frame = [root = game.stage.root()] {
        const bool small = root.child("mcMarcoMorvelte1").visible();
        return root.child("mcMarcoMorvelte2").visible() ? small ? "BOTH" : "LARGE" : small ? "SMALL" : "";
    };
    EXPECT_STREQ(frame(), "SMALL");
    const auto task = [&](const char* type, const char* action, const char* value) -> Task& {
        Friend* record = game.engine.world.GetItem("DELAY_CUARTO_INICIO")->AddFriend("TEST");
        return record->AddTask("TASK", type, action, value, "START");
    };
    // Ends with the large frame, which the change of room below starts from.
    for (const char* which : {"LARGE", "SMALL", "LARGE"}) {
        task("MORVELTE_SHOW_MASK", which, "").Start();
        EXPECT_STREQ(frame(), which);
    }
    // The cast throws if the task is of another kind, so the fields below are surely those of a
    // change of room.
    auto& change = dynamic_cast<ChangingScene&>(task("SCENE", "CHANGE", "CUARTO_DOCTOR"));
    change.Transition = change.TransitionFade = change.HidePublisherFrames = true;
    game.engine.scheduler.StartFreeFlow(change.Friend);
    // After five frames the picture is still fading and the frame must be there. Ten frames later
    // it must be gone.
    game.stage.run(5);
    EXPECT_STREQ(frame(), "LARGE") << "until it is dark";
    game.stage.run(10);
    EXPECT_STREQ(frame(), "");
}

}  // namespace
