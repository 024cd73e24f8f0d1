/*
 * Plays short texts of steps through the player program and compares what it prints. A text is
 * checked as a whole before it is played, then its steps run one after the other until one fails.
 * Some tests use the game's own rooms, others a changed first room in which two items have a menu,
 * a comment and a use together. A last word, good or bad, is added to the output, so a test of
 * success can simply expect "good" and nothing else.
 */
#include "player/player.h"

#include <gtest/gtest.h>

#include <sstream>

#include "rooms/script.h"
#include "save/saved_games.h"

namespace {

// What the player program prints. The last line says whether all went well.
std::string told(std::string_view steps, Player::GameFrom game = wendral) {
    std::ostringstream out;
    const bool good = Player(out, game).play(steps, "it");
    return out.str() + (good ? "good" : "bad");
}

TEST(Player, RefusesTextsWithMistakesBeforePlaying) {
    // Several mistakes are told at once, each with its line. The remark after # is cut off before
    // the step is read, so "wait" lacks its number. Quoted words count as one, so the fourth line
    // is accepted.
    EXPECT_EQ(told("dance\n"
                   "wait # how long?\n"
                   "expect not happy\n"
                   "until text \"two words\" within 5\n"
                   "until flag within 5\n"
                   "use SPOON WALL on\n"),
              "it:1: dance\n  there is no step \"dance\"\n"
              "it:2: wait\n  this step reads: wait FRAMES\n"
              "it:3: expect not happy\n  there is no condition \"happy\"\n"
              "it:5: until flag within 5\n  this condition reads: flag NAME\n"
              "bad");
}

TEST(Player, TellsWhatFailedAndWhatIsRunning) {
    // The empty line counts as well, so the failing step is number 3. The game begins in another
    // room, and the report then lists what was running there.
    const std::string text = told("new game\n\nuntil scene CUARTO_INICIO within 20\nwait 5");
    EXPECT_TRUE(text.starts_with(
        "it:3: until scene CUARTO_INICIO within 20\n  this hasn't happened within 20 frames\n"));
    for (const char* part : {"room        CUARTO_CALLE", "DELAY_CUARTO_CALLE_INTRO of DELAY_CUARTO_CALLE",
                             "MUEVE_VIEJITA_VIEJITA_END", "then VIEJITA_GSTOP_NORMAL", "cuarto_calle.cpp:"})
        EXPECT_NE(text.find(part), std::string::npos) << part << " in\n" << text;
}

TEST(Player, PlaysTheSameTextTheSameWay) {
    // The seed fixes the random choices, without which two runs could differ.
    constexpr std::string_view text = "seed 7\nnew game in CUARTO_INICIO\nwait 30\nstate";
    const std::string first = told(text);
    EXPECT_NE(first.find("MSJ_WENDRALMAN"), std::string::npos) << first;
    EXPECT_EQ(told(text), first);
}

// The cell, where a tap on the spoon opens a menu, and one on the bellows a comment. The two can be combined.
Engine::Setup cell(std::string startScene) {
    // Static, because the rooms must outlive this call. A second call fills the same vector again.
    static std::vector<Room> rooms;
    Engine::Setup game = wendral(std::move(startScene));
    rooms.assign(game.rooms.begin(), game.rooms.end());
    rooms[0].Start = [](Engine& engine) {
        // The room's own start comes first, and the answers to taps are set on top of it. A fresh
        // setup is asked for, since rooms[0].Start is by now this very function.
        wendral().rooms[0].Start(engine);
        const auto same = [](const char* text) {
            // Both entries hold the same words, so it doesn't matter which of them the game shows.
            const std::string words = text;
            return List<std::string>{words, words};
        };
        Thing spoon(engine.world.FindItemByName("CUCHARA")), bellows(engine.world.FindItemByName("FUELLE"));
        spoon.onTapInBar()
            .startInBar(nothing("BEFORE"))
            .after("BEFORE",
                   menu("MENU").with(&OfferingOptions::Options, {{"LOCK", same("Lock all but the door")},
                                                                 {"LOCK_ALL", same("Lock all")},
                                                                 {"DRAG_ACTION", same("Grab")}}))
            .named(allowOnly("LOCK", "FLECHA_DERECHA_CUARTO_INICIO"), allowOnly("LOCK_ALL"));
        bellows.onTapInBar()
            .startInBar(task("SPEAK", "PANEL", "30", "Here").with(&Task::Messages, same("Here")))
            .after("SPEAK", task("DELIVER", "INV_DRAG"));
        // The use is declared for the bellows alone, yet the steps below must reach it with either
        // item in hand.
        bellows.onUse("CUCHARA").startInBar(setFlag("JOINED", "JOINED"));
    };
    game.rooms = rooms;
    return game;
}
constexpr const char* inTheCell =
    "new game\nskip\nuntil free within 200\nassume have CUCHARA\nassume have FUELLE\n";

TEST(Player, TakesItemsInHandDespiteAMenuOrAComment) {
    for (const char* use : {"use CUCHARA on FUELLE\n", "use FUELLE on CUCHARA\n"})
        EXPECT_EQ(told(std::string(inTheCell) + use + "expect flag JOINED\n", cell), "good");
}

TEST(Player, DoesNotCountFramesInWhichTheGameSavesItself) {
    const auto savesAtEachTap = [](std::string startScene) {
        Engine::Setup game = cell(std::move(startScene));
        // Static, so that the function below can use it without a capture. It keeps the start of
        // the cell, which that function replaces.
        static Room first;
        static std::vector<Room> rooms;
        first = game.rooms[0];
        rooms.assign(game.rooms.begin(), game.rooms.end());
        rooms[0].Start = [](Engine& engine) {
            first.Start(engine);
            engine.stage.root().listen(On::pointerUp, "test", [&engine](const Event&) {
                // Puts the start of the clock far before the game began, so a save is due after
                // each tap.
                engine.saves.AutoSaveClockStart = -1000.0 * 2 * SavedGames::AutoSaveInterval;
            });
        };
        game.rooms = rooms;
        return game;
    };
    // The choice locks all items, which must show within three frames although the game saves
    // itself in between.
    EXPECT_EQ(
        told(std::string(inTheCell) + "tap CUCHARA\nchoose \"Lock all\"\nuntil untappable MAPA within 3\n",
             savesAtEachTap),
        "good");
}

TEST(Player, BeginsOnlyInRoomsThatCanBeLeft) {
    for (const std::string picture : {"CUARTO_NOTAS", "CUARTO_MAPA"}) {
        const std::string text = told("new game in " + picture + "\nwait 1");
        EXPECT_TRUE(
            text.starts_with("it:1: new game in " + picture + "\n  the hero can't walk in " + picture))
            << text;
    }
}

TEST(Player, RefusesToTapWhatIgnoresTaps) {
    const std::string text = told(std::string(inTheCell) +
                                      "tap CUCHARA\nchoose \"but the door\"\nuntil idle within 5\n"
                                      "expect not free\nexpect untappable CUCHARA\n"
                                      "expect not untappable FLECHA_DERECHA_CUARTO_INICIO\ntap MAPA\n",
                                  cell);
    EXPECT_TRUE(text.starts_with("it:12: tap MAPA\n  MAPA ignores taps\n")) << text;
}

TEST(Player, FidgetNoticesThatAllTapsAreIgnored) {
    // Options are counted from 1, so this takes "Lock all", which allows no item at all.
    const std::string text =
        told(std::string(inTheCell) + "tap CUCHARA\nchoose 2\nwait 5\nexpect not idle\nfidget 300\n", cell);
    EXPECT_NE(text.find("all taps have been ignored for a minute"), std::string::npos) << text;
}

}  // namespace
