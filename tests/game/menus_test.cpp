/*
 * Checks the two menus that tasks can open: the one with the verbs hand, mouth and eye, and the
 * one with lines of text for carried items. Each test gives an item a friend whose first task is a
 * menu, starts it and then taps on the stage. A choice either moves the friend on to the task it
 * names or, for DRAG_ACTION, puts the item into the player's hand. Tests that need lines of text
 * stop the friend, fill in the options and start it again, since the menu reads them when it
 * opens.
 */
#include "inventory/menus.h"

#include "hands.h"
#include "tasks/task_slots.h"

namespace {

// Adds menus to the items and the bar of Hands. The friend that open() returns is the one to
// restart after its options have been changed, and the one in which running() looks for the task
// that a choice led to.
struct MenuGame : Hands {
    // Starts a friend of this item that opens the menu, with the finger at this place.
    Friend& open(const char* thing, const Step& menu, Point finger) {
        item(thing).AddFriend("MENU");
        // The friend just added is the last in the list, also if the item had others before.
        Friend& record = *item(thing).Friends.back();
        Script script(&record);
        // An item in the bar has to start its menu through the bar's own kind of start, as KEY
        // does here.
        item(thing).InInventory ? script.startInBar(menu) : script.start(menu);
        // The targets for the choices. Being busy, they are still running when a test asks which
        // one was reached.
        script.named(busy("TAKE"), busy("TALK"), busy("LOOK"));
        item(thing).PrepareFriends();
        record.TargetItem = &item(thing);
        // The finger has to be in place before the start, because the menu opens around it.
        stage.pointerMoved(finger);
        engine.scheduler.Start(&record);
        return record;
    }
    Friend& openVerbs(Point finger) {
        return open("DOOR",
                    ::task("MENU", "MENUSCENE")
                        .with(&OfferingVerbs::VerbUse, "TAKE")
                        .with(&OfferingVerbs::VerbTalk, "TALK")
                        .with(&OfferingVerbs::VerbLook, "LOOK"),
                    finger);
    }
    Clip verbs() { return stage.root().child("mcMenuScene"); }
    Clip lines() { return stage.root().child("mcMenuInv"); }
    void tapOn(Clip clip) {
        const Point middle = clip.stageBounds().centre();
        stage.tap(middle.x, middle.y);
    }
    // The name of the running task.
    static std::string running(const Friend& record) {
        // Gives the first task that is neither idle nor done, or an empty name if the friend has
        // come to its end.
        for (const Task* task : record.Tasks)
            if (task->State != Task::Idle && task->State != Task::Done) return task->ID;
        return "";
    }
};

TEST(Menus, VerbsStartTheirTasks) {
    const struct {
        const char *button, *task;
    } cases[] = {{"mcTouchHand", "TAKE"}, {"mcTouchMouth", "TALK"}, {"mcTouchEye", "LOOK"}};
    for (const auto& c : cases) {
        MenuGame game;
        const Friend& record = game.openVerbs({400, 250});
        game.tapOn(game.verbs().child(c.button));
        EXPECT_EQ(game.running(record), c.task);
        EXPECT_FALSE(game.verbs().visible());
        // The slot has to be emptied along with the clip, or the menu would still count as open.
        EXPECT_FALSE(game.engine.tasks.MenuSceneTask);
    }
}

TEST(Menus, ATapBesideThemClosesThem) {
    // Inside the menu, a tap that hits no button leaves it open. Outside, the tap is used up by
    // closing it, even on things that would otherwise react.
    const struct {
        const char* what;
        Point tap;
        bool staysOpen;
    } cases[] = {{"below the verbs", {400, 235}, true},
                 {"beside the menu", {600, 250}, false},
                 {"on a door", {310, 210}, false},
                 {"on an item in the bar", {30, 400}, false}};
    for (const auto& c : cases) {
        MenuGame game;
        game.openVerbs({400, 250});
        game.tapSlowly(c.tap);
        EXPECT_EQ(game.verbs().visible(), c.staysOpen) << c.what;
        EXPECT_FALSE(game.bar.Dragging || game.bar.LastItemTargeted) << c.what << ": and does nothing else";
    }
}

TEST(Menus, StayOnTheStage) {
    // The corner normally lies 109 to the left of the finger and 112 above it: (400, 300) gives
    // (291, 188). Near an edge it is held back: at (800, 340) x stops at 587 instead of 691 while
    // y is still 228, and at (800, 500) y stops at 366 instead of 388.
    const struct {
        Point finger, corner;
    } cases[] = {
        {{0, 0}, {-5, 10}}, {{800, 340}, {587, 228}}, {{800, 500}, {587, 366}}, {{400, 300}, {291, 188}}};
    for (const auto& c : cases) {
        MenuGame game;
        game.openVerbs(c.finger);
        EXPECT_EQ(game.verbs().x(), c.corner.x) << c.finger.x;
        EXPECT_EQ(game.verbs().y(), c.corner.y) << c.finger.y;
    }
}

TEST(Menus, ATapOnTheBarOnlyClosesThem) {
    MenuGame game;
    game.openVerbs({400, 250});
    const Point key = game.placeOf("KEY");
    // A press, a move and a release over several frames would drag the key if no menu were open.
    // The press closes the menu, and the rest of the gesture must not pick the key up.
    game.stage.press(key.x, key.y);
    game.stage.run(5);
    game.stage.pointerMoved({600, 320});
    game.stage.run(5);
    game.stage.release(600, 320);
    EXPECT_EQ(game.outcome(), "");
}

TEST(Menus, ATapOnATargetUsesTheOfferedItem) {
    // The key is used only if the menu has a line for dragging it and the tap lands on something
    // that takes it. The other three cases each lack one of these and just close the menu.
    const struct {
        const char *line, *tap, *outcome;
    } cases[] = {{"DRAG_ACTION", "DOOR", "KEY on DOOR"},
                 {"DRAG_ACTION", "floor", ""},
                 {"DRAG_ACTION", "COIN", ""},
                 {"LOOK", "DOOR", ""}};
    for (const auto& c : cases) {
        MenuGame game;
        Friend& record = game.open("KEY", ::task("MENU", "MENU_INVENTORY"), {30, 400});
        // open() has already started the menu without lines, so it is stopped here and started
        // again once it has one.
        game.engine.scheduler.AbortAll();
        game.task<OfferingOptions>(record, "MENU").Options.add({c.line, {"Use"}});
        game.engine.scheduler.Start(&record);
        game.stage.run(5);
        game.tapSlowly(game.placeOf(c.tap));
        EXPECT_FALSE(game.lines().visible());
        EXPECT_EQ(game.outcome(), c.outcome) << c.line << ", " << c.tap;
    }
}

// The menu shows the first four lines that a script gives, on a background that fits them.
TEST(Menus, OfCarriedItemsShowTheirLines) {
    MenuGame game;
    Friend& record = game.open("KEY", ::task("MENU", "MENU_INVENTORY"), {400, 300});
    auto& menu = game.task<OfferingOptions>(record, "MENU");
    const char* const words[] = {"Use", "Look at it more closely", "Take", "Smell", "Too many"};
    // These belong to the words by position. The second names no task, and the fifth lies beyond
    // the four lines that can be shown.
    const char* const targets[] = {"TAKE", "NOWHERE", "DRAG_ACTION", "LOOK", "TALK"};
    const auto reopen = [&](int lines) {
        game.engine.scheduler.AbortAll();
        menu.Options.clear();
        for (int i = 0; i < lines; i++) menu.Options.add({targets[i], {words[i]}});
        game.engine.scheduler.Start(&record);
    };
    for (const int lines : {2, 5}) {
        reopen(lines);
        const int shown = std::min(lines, 4);
        const Clip last = game.lines().child("mcOpcion" + std::to_string(shown));
        for (int i = 1; i <= 4; i++)
            EXPECT_EQ(game.lines().child("mcOpcion" + std::to_string(i)).visible(), i <= shown) << i;
        const Clip longest = game.lines().child("mcOpcion2").child("txtOpcion"),
                   ground = game.lines().child("mcFondo");
        // The left margin of the longest line is repeated on its right. In height the ground ends
        // 3 below the last line shown, so it grows with their number.
        EXPECT_DOUBLE_EQ(ground.width(), longest.width() + 2 * longest.x());
        EXPECT_DOUBLE_EQ(ground.height(), last.y() + last.height() + 3);
    }

    game.tapOn(game.lines().child("mcOpcion1"));
    EXPECT_EQ(game.running(record), "TAKE");
    // The choice before has closed the menu and moved the friend on, so each further choice needs
    // a fresh start.
    reopen(5);
    game.tapOn(game.lines().child("mcOpcion2"));
    EXPECT_EQ(game.running(record), "") << "a line that leads nowhere";
    EXPECT_FALSE(game.lines().visible());
    reopen(5);
    game.tapOn(game.lines().child("mcOpcion3"));
    EXPECT_EQ(game.bar.ItemDragged, &game.item("KEY"));
    EXPECT_FALSE(game.lines().visible());
}

TEST(Menus, CanOpenOtherMenus) {
    MenuGame game;
    Friend& record = game.open("KEY", ::task("MENU", "MENU_INVENTORY"), {400, 300});
    // Adds a second menu to the same friend, as a task that the first one can name.
    Script(&record).named(::task("MORE", "MENU_INVENTORY"));
    game.engine.scheduler.AbortAll();
    game.task<OfferingOptions>(record, "MENU").Options.add({"MORE", {"More"}});
    game.task<OfferingOptions>(record, "MORE").Options.add({"TAKE", {"Take"}});
    game.engine.scheduler.Start(&record);
    // Both menus use the same clip and the same first line. It must therefore be visible again,
    // with the new options, after the first tap.
    for (const char* next : {"MORE", "TAKE"}) {
        ASSERT_TRUE(game.lines().visible());
        game.tapOn(game.lines().child("mcOpcion1"));
        EXPECT_EQ(game.running(record), next);
    }
}

// The hero stands at the origin of his clip; the item is 40 x 40 at (300, 200).
TEST(Menus, TheHeroTurnsToTheTappedItem) {
    MenuGame game;
    const Clip hero = game.item("HERO").mc, door = game.item("DOOR").mc.child("mcGraph");
    // The item reaches from 300 to 340 across and from 200 to 240 down. The larger distance beyond
    // its edges decides, and a tie goes to front or back: (290, 190) is 10 away both ways and
    // gives FRONT, while (280, 190) is 20 to the left and 10 above and gives RIGHT. Within its
    // width and height the middle, 220, divides FRONT from BACK.
    const struct {
        Point hero;
        std::string_view side;
    } cases[] = {
        {{320, 210}, "FRONT"}, {{320, 230}, "BACK"},  {{300, 220}, "BACK"}, {{250, 220}, "RIGHT"},
        {{400, 220}, "LEFT"},  {{320, 100}, "FRONT"}, {{320, 300}, "BACK"}, {{290, 190}, "FRONT"},
        {{280, 190}, "RIGHT"}, {{350, 180}, "FRONT"}, {{380, 180}, "LEFT"}, {{280, 250}, "RIGHT"},
        {{290, 250}, "BACK"},  {{350, 250}, "BACK"},  {{360, 250}, "LEFT"},
    };
    for (const auto& c : cases) {
        Clip(hero).setPlace(c.hero);
        EXPECT_EQ(FacingToward(hero, door), c.side) << c.hero.x << " " << c.hero.y;
    }

    for (const bool frozen : {false, true}) {
        // From here the door lies to his right, so he has to turn unless he is frozen. The pose is
        // set back as well, or the second round would begin with the turned one.
        Clip(hero).setPlace({250, 220});
        game.engine.world.curScene->SetPose("FRONT");
        game.item("HERO").Frozen = frozen;
        game.openVerbs({400, 250});
        game.tapOn(game.verbs().child("mcTouchEye"));
        EXPECT_EQ(hero.label(), frozen ? "Stand_Front" : "Stand_Lateral");
        game.engine.scheduler.AbortAll();
    }
}

}  // namespace
