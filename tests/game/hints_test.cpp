/*
 * Checks which step of the game is hinted at, what the hint window says and which pictures it
 * shows. Steps count as done through flags, so most tests set the flags of the steps before the
 * one they want and then ask for a hint. The first request gives a nudge in words, and further
 * ones turn the pages of a map scrap that shows where to go. The last test goes through the real
 * buttons, with the game paused while the window is open.
 */
#include "dialogs/hints.h"

#include "dialogs/map_scrap.h"
#include "engine/progress.h"
#include "engine/words.h"
#include "game.h"
#include "inventory/inventario.h"
#include "task_kinds/scheduler.h"
#include "tasks/task_slots.h"
#include "tasks/watchers.h"
#include "world/flags.h"
#include "world/friend.h"
#include "world/input_blocks.h"

namespace {

TEST(Hints, TellTheFirstStepThatIsLeft) {
    // The search has to return the first gap, not the step after the last one done: with
    // HINT_RIEGA_SEMILLA set early, HINT_LLENA_JARRA is still next. Some steps also count as done
    // through the flag of another: HINT_PONE_MASCARA_2 settles HINT_PONE_MASCARA, and the search
    // goes on to HINT_PONE_MESA.
    const struct {
        const char* what;
        const char* doneBefore;  // all steps before this one are done
        const char* flags;       // and this has happened
        const char* next;
    } cases[] = {
        {"a new game", "HINT_APAGA_FOSFORO", "", "HINT_APAGA_FOSFORO"},
        {"the first step is done", "HINT_PONE_SEMILLA", "", "HINT_PONE_SEMILLA"},
        {"a later one is done already", "HINT_LLENA_JARRA", "HINT_RIEGA_SEMILLA", "HINT_LLENA_JARRA"},
        {"he has taken the other mask", "HINT_PONE_MASCARA", "HINT_PONE_MASCARA_2", "HINT_PONE_MESA"},
        {"he has taken this one", "HINT_ENTREGA_MASCARA_2", "", "HINT_QUITA_MAJORA"},
        {"a bomb that burns needs no paint", "HINT_PINTA_BOMBA", "HINT_PRENDE_BOMBA", "HINT_PINTA_BOMBA2"},
    };
    LoadedGame game;
    Hints& hints = game.engine.hints;
    for (const auto& c : cases) {
        // One game serves all the cases, so the flags of the case before have to go first.
        game.engine.flags.Actions.clear();
        // Steps are counted from 1, and the named step itself stays open.
        for (int step = 1; step < hints.HintIndex(c.doneBefore); ++step)
            game.engine.flags.SetFlag(hints.all[step].Name);
        game.engine.flags.SetFlags(c.flags);
        hints.FindCurrentHint();
        EXPECT_EQ(hints.all[hints.CurrentHint].Name, c.next) << c.what;
    }
}

TEST(Hints, CountAnItemAsFoundAlsoWhenItHasBeenUsed) {
    LoadedGame game;
    Hints& hints = game.engine.hints;
    Item* spoon = game.engine.world.GetItem("CUCHARA");
    // With the existing steps done, the two added below are the only ones left. They have to be
    // added after this loop, or their own flags would be set too.
    for (const Hints::Hint& step : hints.all) game.engine.flags.SetFlag(step.Name);
    // Nothing here sets HAS_FORK, yet the step ends once the spoon has been carried. So one
    // condition of the list is enough.
    hints.AddHint("FIND_SPOON", "HAS_FORK;IN_INVENTORY@CUCHARA");
    hints.AddHint("EAT_SOUP");

    hints.FindCurrentHint();
    EXPECT_EQ(hints.all[hints.CurrentHint].Name, "FIND_SPOON");
    // The spoon is out of the bar again when the search runs, so a look at what he carries now
    // wouldn't find it.
    game.engine.inventory.AddItem(spoon);
    game.engine.inventory.RemoveItem(spoon);
    hints.FindCurrentHint();
    EXPECT_EQ(hints.all[hints.CurrentHint].Name, "EAT_SOUP");
}

// A finished game that has just been loaded has shown no hint yet.
TEST(Hints, ShowTheLastStepOfAFinishedGame) {
    LoadedGame game;
    Hints& hints = game.engine.hints;
    // No step is left to be found, so the search has to fall back on the end of the list instead
    // of leaving an index that points nowhere.
    for (const Hints::Hint& step : hints.all) game.engine.flags.SetFlag(step.Name);
    hints.FindCurrentHint();
    EXPECT_EQ(hints.all[hints.CurrentHint].Name, "HINT_GANO_8_NOTAS");
}

TEST(Hints, FitTheirBalloonInEveryLanguage) {
    LoadedGame game;
    const Hints& hints = game.engine.hints;
    Clip window = game.stage.root().child("mcViewHint"), words = window.child("txtHint");
    // Of the balloon's height, 40 is kept free as a margin around the words.
    const double room = window.child("mcGlobo").height() - 40;
    const auto fits = [&](const std::string& text) {
        words.setText(text);
        EXPECT_LE(words.height(), room) << text;
    };
    for (const Hints::Hint& hint : hints.all) {
        ASSERT_EQ(hint.Pages.size(), 2) << hint.Name;
        // Texts are numbered by language from 1, so the count itself is still a valid index.
        for (int language = 1; language <= hint.Pages[0].count(); ++language) {
            // Either sentence about the room can stand before the first page, so both are measured
            // together with it. The second page is shown without them and is measured alone.
            fits(hints.RightPlace[language] + " " + hint.Pages[0][language]);
            fits(hints.NotThereYet[language] + " " + hint.Pages[0][language]);
            fits(hint.Pages[1][language]);
        }
    }
}

TEST(Hints, SayWhetherThePlayerTriesInTheRightRoom) {
    const struct {
        const char *what, *hero, *lostIn;
        int stepSince;                         // the number of a step that is done after the defeat
        const List<std::string> Hints::*says;  // before the nudge
    } cases[] = {
        {"far away", "CUARTO_INICIO", "", 0, nullptr},
        {"there", "CUARTO_MOUSE", "", 0, &Hints::RightPlace},
        {"lost there", "CUARTO_INICIO", "CUARTO_MOUSE", 0, &Hints::RightPlace},
        {"lost elsewhere", "CUARTO_MOUSE", "CUARTO_JACK", 0, &Hints::NotThereYet},
        {"lost elsewhere long ago", "CUARTO_INICIO", "CUARTO_JACK", 1, nullptr},
        {"has had his revenge, but left out a step", "CUARTO_INICIO", "CUARTO_JACK", 21, nullptr},
    };
    for (const auto& c : cases) {
        // A defeat stays remembered, so each case needs a game of its own.
        LoadedGame game(wendral("CUARTO_INICIO"));
        Hints& hints = game.engine.hints;
        World& world = game.engine.world;
        // The defeat has to be stored before the flag is set, because a step done since then makes
        // it old. In "lost elsewhere long ago" step 1 follows the defeat, and the sentence about
        // the room is left out.
        if (*c.lostIn) hints.RememberDefeat(*world.GetScene(c.lostIn));
        if (c.stepSince) game.engine.flags.SetFlag(hints.all[c.stepSince].Name);
        world.curScene = world.GetScene(c.hero);
        hints.ShowHint();
        // For "lost there" the window must show RightPlace[1], a space and then the first page.
        // For "far away" the page stands alone.
        const std::string before = c.says ? (hints.*c.says)[1] + " " : "";
        EXPECT_EQ(game.stage.root().child("mcViewHint").child("txtHint").text(),
                  before + hints.all[hints.CurrentHint].Pages[0][1])
            << c.what;
    }
}

TEST(Hints, PutTheHeroInTheRoomFromWhichHeLooksIn) {
    LoadedGame game;
    World& world = game.engine.world;
    // Both rooms are set directly, without starting the scenes, so the previous room stays the
    // same through the test until the end. It is the answer expected whenever the hero isn't in
    // the current room himself.
    world.PrevScene = world.GetScene("CUARTO_PREVIO_RAKE");
    world.curScene = world.GetScene("CUARTO_RAKE");
    // This enabled item is what makes the current room one that he only looks into. It stays
    // enabled to the end, so in the last check the running timer has to outweigh it.
    game.engine.blocks.EnabledMenuItems = "FLECHA_DERECHA_CUARTO_RAKE";
    EXPECT_EQ(RoomOfHero(world), "CUARTO_PREVIO_RAKE");
    world.curScene = world.GetScene("CUARTO_ZORRITO");
    world.curScene->SetCurrentCharacter("ZORRO_CUARTO_ZORRITO", true, false);
    EXPECT_EQ(RoomOfHero(world), "CUARTO_PREVIO_RAKE") << "the player steers the toy fox";
    world.curScene = world.GetScene("CUARTO_RAKE");
    game.engine.watchers.TimerRunning = true;  // a chase, so he is really there
    EXPECT_EQ(RoomOfHero(world), "CUARTO_RAKE");
}

TEST(Hints, ShowMoreToPlayersWhoAskAgain) {
    LoadedGame game;
    // The frame of this clip is the page on show.
    const Clip pictures = game.stage.root().child("mcViewHint").child("mcHints").childAt(0);
    std::string shown;
    for (int times = 0; times < 4; ++times) {
        game.engine.hints.ShowHint();
        shown += std::to_string(pictures.frame());
    }
    // The fourth request finds no further page and stays on the third instead of starting again.
    EXPECT_EQ(shown, "1233");
}

TEST(Hints, ShowWhereToUseAnItemAndThenWhereToGetIt) {
    const struct {
        const char* step;
        // The order matters: the second request for a hint must uncover the first room, and the
        // third one the second room.
        const char* rooms[2];        // where the item is used, and where it can be found
        const char* takenFrom = "";  // where the item was at first,
        const char* putDown = "";    // and where it is now
    } cases[] = {
        {"HINT_PONE_SEMILLA", {"CUARTO_PREVIO_SONIC", "CUARTO_DESPUES_PIKACHU"}},
        {"HINT_BATERIA_REFLECTOR",
         {"CUARTO_LAVENDER", "CUARTO_PREVIO_RAKE"},
         "BATERIA",
         "AUX_GANAR_BATERIA02"},
    };
    for (const auto& c : cases) {
        LoadedGame game;
        Hints& hints = game.engine.hints;
        for (int step = 1; step < hints.HintIndex(c.step); ++step)
            game.engine.flags.SetFlag(hints.all[step].Name);
        // Hiding one clip and showing the other is how the item changes its place here. The map
        // must then lead to the room where it is visible now, not to the one where it was at
        // first.
        if (Item* item = game.engine.world.FindItemByName(c.takenFrom)) item->mc.hide();
        if (Item* item = game.engine.world.FindItemByName(c.putDown)) item->mc.show();
        const Clip pictures = game.stage.root().child("mcViewHint").child("mcHints").childAt(0);
        hints.ShowHint();  // the nudge
        for (const char* room : c.rooms) {
            hints.ShowHint();
            const Clip map = pictures.child("mcPapel").child("mcCuartoMapa");
            // A curtain covers each room on the map, and the room that the hint means is the one
            // whose curtain is gone. The assertion on the clip keeps a wrong name from passing as
            // an open curtain.
            const Clip curtain = map.child("mcSigno" + NameOnMap(room));
            ASSERT_TRUE(curtain);
            EXPECT_FALSE(curtain.visible()) << room;
        }
    }
}

TEST(Hints, ShowAMapOnlyIfTheHeroHasToGoSomewhere) {
    const struct {
        const char *what, *step, *carried;
        const char* running;  // friend of the room Lavender
        bool map, missing;
    } cases[] = {
        {"both items are in the bar", "HINT_JUNTA_PINCEL", "PALETA;PINCEL", "", false, false},
        {"one is missing", "HINT_JUNTA_PINCEL", "PALETA", "", true, true},
        {"the battery is missing", "HINT_BATERIA_REFLECTOR", "", "", true, true},
        {"he is just putting it down", "HINT_BATERIA_REFLECTOR", "", "DELAY_CUARTO_LAVENDER_BATERIA", true,
         false},
    };
    for (const auto& c : cases) {
        LoadedGame game;
        Hints& hints = game.engine.hints;
        for (int step = 1; step < hints.HintIndex(c.step); ++step)
            game.engine.flags.SetFlag(hints.all[step].Name);
        for (const std::string& name : split(c.carried, ';'))
            if (Item* item = game.engine.world.FindItemByName(name)) game.engine.inventory.AddItem(item);
        // A friend that is running can already be using the item. It is then gone from the bar
        // without being missing, so the map stays but there is no page about where to get it.
        game.engine.tasks.curFlowFriend =
            game.engine.world.GetItem("DELAY_CUARTO_LAVENDER")->FindFriend(c.running);
        hints.ShowHint();  // the nudge
        hints.ShowHint();
        const Clip window = game.stage.root().child("mcViewHint");
        // The paper is there if he has to go somewhere, the button for more only if there is an
        // item to look for. The last case has the first without the second.
        EXPECT_EQ(window.child("mcHints").childAt(0).child("mcPapel").visible(), c.map) << c.what;
        EXPECT_EQ(window.child("mcMas").visible(), c.missing) << c.what;
    }
}

TEST(Hints, RingARoomAtTheEdgeOfTheMapWithoutLeavingThePaper) {
    LoadedGame game;
    const Clip scrap = game.stage.root().child("mcViewHint").child("mcHints").childAt(0);
    const Clip paper = scrap.child("mcPapel"), ring = scrap.child("mcMarca");
    for (const char* room : {"CUARTO_INICIO", "CUARTO_SKULL_KID", "CUARTO_TELETUBIE"}) {
        LayMap(game.engine, scrap, room);
        // Both rectangles are measured in the coordinates of the scrap, as they couldn't be
        // compared in those of their own clips.
        const Rect page = paper.bounds(scrap), line = ring.bounds(scrap);
        EXPECT_TRUE(line.left >= page.left && line.right <= page.right && line.top >= page.top &&
                    line.bottom <= page.bottom)
            << room;
        const Clip drawn = paper.child("mcCuartoMapa").child("mc" + NameOnMap(room));
        // Moving the ring back onto the paper isn't enough: it still has to enclose the origin of
        // the room's drawing.
        EXPECT_TRUE(line.contains(drawn.convert({}, scrap))) << room;
    }
}

TEST(Hints, AreToldDuringAPause) {
    LoadedGame game(wendral("CUARTO_INICIO"));
    const Clip root = game.stage.root(), window = root.child("mcViewHint");
    const auto tap = [&](const Clip& button) {
        const Point middle = button.stageBounds().centre();
        game.stage.wait(1000);  // not a double tap
        game.stage.tap(middle.x, middle.y);
    };
    game.engine.hints.IsHintButtonVisible = true;
    game.engine.hints.HideHint();
    game.stage.run(5);
    tap(root.child("mcHintButton"));
    EXPECT_FALSE(window.visible()) << "he has just begun to wake up";

    // Ends the waking up, which kept the first tap from opening the window. The same tap now
    // works.
    game.engine.scheduler.AbortAll();
    tap(root.child("mcHintButton"));
    EXPECT_TRUE(window.visible());
    EXPECT_EQ(window.child("txtHint").text(), game.engine.hints.all[1].Pages[0][1]);
    EXPECT_EQ(game.engine.progress.GameState, Progress::GameStatePaused);

    const Clip more = window.child("mcMas");
    EXPECT_TRUE(more.visible()) << "this is only the nudge";
    // Two taps lead from the nudge to frame 3. After the first the button has to stay, because the
    // missing bellows have a page of their own.
    tap(more);
    EXPECT_TRUE(more.visible()) << "the hero doesn't have the bellows";
    tap(more);
    EXPECT_EQ(window.child("mcHints").childAt(0).frame(), 3);
    EXPECT_FALSE(more.visible()) << "this is the last page";
    // Closing the window must also end the pause that opening it began.
    tap(window.child("mcAux"));
    EXPECT_FALSE(window.visible());
    EXPECT_EQ(game.engine.progress.GameState, Progress::GameStatePlaying);
}

}  // namespace
