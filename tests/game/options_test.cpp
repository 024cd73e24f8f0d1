/*
 * Uses the options menu by taps, at the title and at play, and checks the pause, the settings,
 * saving and leaving. Taps on the menu are spaced out so that two of them don't count as a double
 * tap. Saving shows a message for a while, so the tests run some 25 frames between a choice that
 * saves and its outcome. To make saving fail they block the file of the saved game before they
 * open the menu.
 */
#include "shell/options_menu.h"

#include <map>

#include "../own_folder.h"
#include "engine/progress.h"
#include "engine/settings.h"
#include "engine/storage.h"
#include "game.h"
#include "shell/pause.h"
#include "stage/files.h"

namespace {

// A game at play, or at the title, whose menu is used by taps.
struct MenuInUse : Game {
    // Pages are noted in `opened` instead of being shown. The function keeps `this`, so a game
    // must not be copied or moved, and as `opened` is made after the base class, no page may be
    // opened while that is being built.
    explicit MenuInUse(std::filesystem::path folder = {})
        : Game(wendral("CUARTO_INICIO"),
               {.files = std::move(folder),
                .openAddress = [this](const std::string& page) { opened = page; }}) {}

    // ASSERT_ macros need a function that returns nothing, and they leave only this helper: the
    // test itself goes on after a failure.
    void toPlay() {
        play();
        stage.run(1);
        ASSERT_EQ(engine.progress.GameState, Progress::GameStatePlaying);
    }
    Clip menu() { return stage.root().child("mcExit"); }
    bool shows(std::string_view part) { return menu().visible() && menu().child(part).visible(); }
    bool isPaused() const { return engine.progress.GameState == Progress::GameStatePaused; }
    void tapSlowly(Clip button) {
        ASSERT_TRUE(button.visible()) << button.name();
        stage.wait(1100);  // not a double tap
        tapOn(button);
    }
    void tap(std::string_view button) { tapSlowly(menu().child(button)); }
    void tapCorner() { tapSlowly(stage.root().child("mcSetupGame")); }

    // Puts a folder in the place of the saved game, so that the file can't be written.
    void blockFile() { stage.files().write("wendral_guy_corvask/Player1/slot1.txt/x", ""); }

    std::string opened;
};

TEST(OptionsMenu, OpensAndClosesWithItsButton) {
    MenuInUse game;
    game.toTitle();
    game.tapCorner();
    EXPECT_TRUE(game.shows("mcContinue"));
    EXPECT_FALSE(game.shows("mcSave")) << "there is no game behind it";
    game.tap("mcContinue");
    EXPECT_FALSE(game.menu().visible());

    game.toPlay();
    game.tapCorner();
    EXPECT_TRUE(game.isPaused());
    EXPECT_TRUE(game.shows("mcSave"));
    // This tap comes without the wait of `tapCorner`, right after the one that opened the menu,
    // and so must not close it again.
    game.tapOn(game.stage.root().child("mcSetupGame"));
    EXPECT_TRUE(game.isPaused()) << "the second tap of a double tap";
    game.tapCorner();
    EXPECT_FALSE(game.isPaused());
    EXPECT_FALSE(game.menu().visible());
}

// Gives each setting a plain function with the same type, whatever the type of the member, so that
// settings can be keys of a map. The three buttons for the reading speed share one function and
// thus one key.
template <auto choice>
int chosen(const Settings& settings) {
    return settings.*choice;
}

TEST(OptionsMenu, SavesEverySetting) {
    using Choice = int (*)(const Settings&);
    struct Case {
        const char* button;
        int frame;  // off, on
        Choice choice;
        int after;
    };
    // The games share a folder, so each row builds on those before it: the last one turns on the
    // music that the first turned off.
    const Case cases[] = {{"mcSonidoAmbiental", 1, chosen<&Settings::MusicEnabled>, false},
                          {"mcEfectoSonido", 1, chosen<&Settings::SoundEnabled>, false},
                          {"mcAutoSave", 1, chosen<&Settings::AutoSaveEnabled>, false},
                          {"mcShortTimeCheck", 2, chosen<&Settings::ReadingSpeed>, 0},
                          {"mcLongTimeCheck", 2, chosen<&Settings::ReadingSpeed>, 2},
                          {"mcNormalTimeCheck", 2, chosen<&Settings::ReadingSpeed>, 1},
                          {"mcSonidoAmbiental", 2, chosen<&Settings::MusicEnabled>, true}};
    const OwnFolder files;
    std::map<Choice, int> expected;
    // Made without the shared folder, this game gives the values that hold before any button is
    // tapped.
    const MenuInUse untouched;
    for (const Case& c : cases) expected[c.choice] = c.choice(untouched.engine.settings);
    for (const Case& c : cases) {
        MenuInUse game(files.path);
        game.toTitle();
        game.tapCorner();
        game.tap(c.button);
        EXPECT_EQ(game.menu().child(c.button).frame(), c.frame) << c.button;
        // The first game is still there when the second one reads the folder, so the setting must
        // have been written at the tap and not when the game ends.
        MenuInUse next(files.path);
        next.toTitle();
        expected[c.choice] = c.after;
        // All settings are compared each time, which also catches a button that changes one that
        // isn't its own.
        for (const auto& [choice, value] : expected) {
            EXPECT_EQ(choice(game.engine.settings), value) << c.button;
            EXPECT_EQ(choice(next.engine.settings), value) << c.button << " is forgotten";
        }
    }
}

TEST(OptionsMenu, ShowsThatTheGameIsBeingSaved) {
    MenuInUse game;
    game.toPlay();
    game.tapCorner();
    game.tap("mcSave");
    EXPECT_TRUE(game.shows("mcSaving"));
    EXPECT_FALSE(game.shows("mcContinue"));
    // The key must not cut the message short: it's still there after 15 frames, and after 25 the
    // menu and the pause are over.
    game.stage.key(Stage::escapeKey);
    game.stage.run(15);
    EXPECT_TRUE(game.shows("mcSaving")) << "long enough to be read";
    game.stage.run(10);
    EXPECT_FALSE(game.menu().visible());
    EXPECT_FALSE(game.isPaused());
}

TEST(OptionsMenu, StaysOpenWhenSavingFails) {
    for (const char* button : {"mcSave", "mcExit", "mcTikTok"}) {
        MenuInUse game;
        game.engine.document.TikTokUser = "somebody";
        game.toPlay();
        game.blockFile();
        game.tapCorner();
        game.tap(button);
        game.stage.run(25);
        EXPECT_TRUE(game.shows("mcSaveFailed")) << button;
        // Comparing with a std::string compares the letters; two plain pointers would be compared
        // by address.
        EXPECT_EQ(game.shows("mcExitAnyway"), button == std::string("mcExit"))
            << button << ": offered only to players who want to leave";
        // The exit code is empty as long as the game goes on.
        EXPECT_FALSE(game.stage.exitCode()) << button;
        EXPECT_EQ(game.opened, "") << button;
        game.tap("mcContinue");
        EXPECT_FALSE(game.isPaused()) << button;

        // The file is still blocked, so leaving fails once more, and only the second button ends
        // the game without saving.
        game.tapCorner();
        game.tap("mcExit");
        game.stage.run(25);
        game.tap("mcExitAnyway");
        EXPECT_EQ(game.stage.exitCode(), 0) << button;
    }
}

TEST(OptionsMenu, SavesOnceThereIsRoomOnTheDisk) {
    MenuInUse game;
    game.toPlay();
    // The test never allows saving again itself: once the player has saved by hand, the automatic
    // saving is offered again.
    game.engine.storage.SavingAllowed = false;
    game.tapCorner();
    EXPECT_FALSE(game.shows("mcAutoSave"));
    game.tap("mcSave");
    game.stage.run(25);
    EXPECT_TRUE(game.stage.files().read("wendral_guy_corvask/Player1/slot1.txt"));
    game.tapCorner();
    EXPECT_TRUE(game.shows("mcAutoSave"));
}

// No frame follows after the window is closed.
TEST(OptionsMenu, ClosingTheWindowSavesOrTellsThatSavingFails) {
    MenuInUse game;
    game.toTitle();
    EXPECT_TRUE(game.stage.mayClose());
    game.toPlay();
    game.stage.run(5);
    EXPECT_TRUE(game.stage.mayClose());
    // The file is looked for without another frame, as `mayClose` has to finish saving before it
    // returns.
    EXPECT_TRUE(game.stage.files().read("wendral_guy_corvask/Player1/slot1.txt"));

    MenuInUse full;
    full.toPlay();
    full.blockFile();
    for (int times = 0; times < 2; ++times) {
        EXPECT_FALSE(full.stage.mayClose());
        EXPECT_TRUE(full.shows("mcSaveFailed"));
        // Going on with the game answers the message, so the next try to close the window is
        // refused anew, although more than a second has passed.
        full.tap("mcContinue");
        full.stage.run(5);
    }
    // Trying again quickly doesn't help. Only when the message has stood for a while does the
    // window close, without a saved game.
    for (int times = 0; times < 3; ++times)
        EXPECT_FALSE(full.stage.mayClose()) << "the player hasn't had time to read it";
    full.stage.wait(1100);
    EXPECT_TRUE(full.stage.mayClose()) << "the player has had time to read it";
}

TEST(OptionsMenu, SavesBeforeThePlayerLeaves) {
    MenuInUse game;
    game.engine.document.TikTokUser = "somebody";
    game.toPlay();
    game.tapCorner();
    game.tap("mcTikTok");
    // The tap alone opens nothing: the page has to wait until the game is saved.
    EXPECT_EQ(game.opened, "");
    game.stage.run(25);
    EXPECT_EQ(game.opened, "https://www.tiktok.com/@somebody");
    EXPECT_TRUE(game.shows("mcContinue")) << "the menu is open when the player comes back";
    game.tap("mcExit");
    game.stage.run(25);
    EXPECT_EQ(game.stage.exitCode(), 0);
}

}  // namespace
