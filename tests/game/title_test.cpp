/*
 * Plays the title screen by tapping clips by name, then checks the page, the save files and the
 * addresses opened. Most tests write the slot files first, call toTitle and then tap, so that the
 * title finds the files in place. A slot text can load, can parse and still be refused by the
 * world, or can fail to parse, and the tests tell these apart. The last game is in slot1.txt, the
 * one before it in slot1_before.txt, and a refused one is moved to slot1_unreadable_1.txt.
 * On::exiting stands for closing the window, and another TitlePage with the same files for a
 * restart.
 */
#include "shell/title.h"

#include <functional>

#include "../own_folder.h"
#include "engine/languages.h"
#include "engine/settings.h"
#include "engine/storage.h"
#include "game.h"
#include "shell/pause.h"
#include "stage/files.h"
#include "task_kinds/handlers.h"
#include "task_kinds/scheduler.h"

namespace {

struct TitlePage : Game {
    // The callback writes to opened, which is built after Game and destroyed before it, so it must
    // not run in Game's constructor or destructor. It keeps this, so a copy of the page would
    // still report to the original.
    explicit TitlePage(std::filesystem::path folder = {})
        : Game(wendral(), {.files = std::move(folder),
                           .openAddress = [this](const std::string& page) { opened = page; }}) {}

    void tap(std::string_view button) {
        const Clip clip = title().child(button);
        ASSERT_TRUE(clip.visible()) << button;
        stage.wait(1000);  // not a double tap
        tapOn(clip);
        stage.run(1);
    }
    Clip title() { return stage.root().child("mcPresentation"); }
    // While the title exists its own label names the page; afterwards the label of the root does.
    std::string page() { return title() ? title().label() : stage.root().label(); }

    std::string opened;
};

}  // namespace

TEST(Title, LeadsIntoTheGame) {
    struct Case {
        std::string slot, version, taps, page;
        bool newGame = false, resumed = false;
    };
    SlotFile some;
    // An empty Engine.txt is enough for the slot to parse. The world can't load it, but this test
    // looks one frame after the last tap, while the game is still being resumed.
    some.WriteSection("Engine.txt", "");
    const std::string save = some.SlotText(), damaged = save + "?", old = "1.0.1",
                      now = "NEW_VERSION|1.0.22|1.0.21";
    // A version file without a save counts as no game, and an unreadable version doesn't keep a
    // save from being resumed. A damaged save leads btnMainJugar to Incompatible, but a new game
    // can be begun without passing that page.
    for (const Case& c : std::initializer_list<Case>{
             {"", "", "btnMainJugar", "Instructions", true},
             {"", old, "btnMainJugar btnVolverIntro", "BeginGame", true},
             {save, now, "btnMainJugar", "BeginGame", false, true},
             {save, now, "btnMainComoJugar mcBotonMenuPrincipal btnMainJugar", "BeginGame", false, true},
             {save, now, "btnMainNuevoJuego", "Confirmacion"},
             {save, now, "btnMainNuevoJuego mcConfirmacionNO", "Intro"},
             {save, now, "btnMainNuevoJuego mcConfirmacionSI", "Instructions", true},
             {save, "NEW?VERSION", "btnMainJugar", "BeginGame", false, true},
             {damaged, now, "btnMainJugar", "Incompatible"},
             {damaged, now, "btnMainJugar btnIncompatibleMainContinuar", "Intro"},
             {damaged, now, "btnMainNuevoJuego mcConfirmacionSI", "Instructions", true},
         }) {
        TitlePage game;
        game.stage.files().write("wendral_guy_corvask/Player1/slot1.txt", c.slot);
        game.stage.files().write("wendral_guy_corvask/game_version.txt", c.version);
        game.toTitle();
        // A damaged save counts as well, so the title offers to continue before it knows whether
        // the text can be read.
        const bool saved = !c.slot.empty();
        EXPECT_EQ(game.title().child("btnMainNuevoJuego").visible(), saved);
        EXPECT_EQ(game.title().child("mcTextoBotonContinuarJuego").visible(), saved);
        EXPECT_EQ(game.title().child("mcTextoBotonJugar").visible(), !saved);

        std::istringstream taps(c.taps);
        for (std::string button; taps >> button;) game.tap(button);
        EXPECT_EQ(game.page(), c.page) << c.taps;
        EXPECT_EQ(game.engine.saves.NewGame, c.newGame) << c.taps;
        EXPECT_EQ(game.engine.saves.ResumingSavedGame, c.resumed) << c.taps;
        EXPECT_EQ(game.stage.files().read("wendral_guy_corvask/Player1/slot1.txt"), c.slot) << c.taps;
    }
}

// A player who has begun a new game by mistake closes the window sooner or later.
TEST(Title, OffersTheOldGameUntilTheNewOneIsSaved) {
    const std::string folder = "wendral_guy_corvask/Player1/";
    SlotFile some;
    some.WriteSection("Engine.txt", "old");
    const std::string old = some.SlotText();
    // Leaves the instructions and gives the opening 30 frames to show its skip text. ASSERT_TRUE
    // ends just this lambda, so the rest of the case still runs.
    const auto toOpening = [](TitlePage& game) {
        game.tap("btnVolverIntro");
        game.stage.run(30);
        ASSERT_TRUE(game.stage.root().child("mcSkipIntroText").visible());
    };
    struct Case {
        const char* when;
        std::function<void(TitlePage&)> play;
        std::string offered, beside;
    };
    // Until the new game is saved both files stay as they were, even if SaveAndLeave is used in
    // the opening. Its first save moves the old game to slot1_before.txt and takes slot1.txt.
    // EndGame leaves the slot empty, with the old game still beside it.
    for (const Case& c : std::initializer_list<Case>{
             {"on the instructions", [](TitlePage&) {}, "old", "none"},
             {"in the opening", toOpening, "old", "none"},
             {"in the opening, by the menu",
              [&](TitlePage& game) {
                  toOpening(game);
                  game.engine.pause.RequestPause();
                  game.engine.pause.SaveAndLeave();
                  game.stage.run(10);
                  EXPECT_EQ(game.stage.exitCode(), 0);
              },
              "old", "none"},
             {"in the opening, but saved",
              [&](TitlePage& game) {
                  toOpening(game);
                  EXPECT_TRUE(game.engine.saves.SaveGame());
              },
              "new", "old"},
             {"after the opening",
              [&](TitlePage& game) {
                  toOpening(game);
                  game.engine.scheduler.SkipIntro();
                  game.stage.run(30);
              },
              "new", "old"},
             {"at the end, without a save",
              [&](TitlePage& game) {
                  toOpening(game);
                  EndGame(game.engine);
              },
              "none", "old"},
         }) {
        TitlePage game;
        const Files& files = game.stage.files();
        game.stage.files().write(folder + "slot1.txt", old);
        game.toTitle();
        game.tap("btnMainNuevoJuego");
        game.tap("mcConfirmacionSI");
        c.play(game);
        // Once the opening is over, the exit itself saves: the case after SkipIntro calls no
        // SaveGame and still expects a new game in the slot.
        game.stage.send(On::exiting);
        const auto whatIsIn = [&](const char* file) {
            const std::string text = files.read(folder + file).value_or("");
            return text == old ? "old" : text.empty() ? "none" : "new";
        };
        EXPECT_EQ(whatIsIn("slot1.txt"), c.offered) << c.when;
        EXPECT_EQ(whatIsIn("slot1_before.txt"), c.beside) << c.when;
    }
}

// The next page has its own buttons, some in the same places. A second tap counts only if the pointer has
// moved to another button.
TEST(Title, ADoubleTapOnlyOpensAPage) {
    for (const auto& [taps, page] : {std::pair{"btnMainNuevoJuego", "Confirmacion"},
                                     {"btnMainNuevoJuego mcConfirmacionNO", "Intro"},
                                     {"mcIdiomas btnFrances", "Intro"},
                                     {"btnMainJugar", "Incompatible"}}) {
        TitlePage game;
        game.stage.files().write("wendral_guy_corvask/Player1/slot1.txt", "damaged");
        game.toTitle();
        std::istringstream names(taps);
        for (std::string button; names >> button;) game.tap(button);
        // The pointer still lies on the button tapped last. This tap goes there without the wait
        // in TitlePage::tap, so it is the second half of a double tap.
        const Point place = game.stage.pointer();
        game.stage.tap(place.x, place.y);
        EXPECT_EQ(game.page(), page) << taps;
        if (page != std::string("Confirmacion")) continue;
        game.tapOn(game.title().child("mcConfirmacionNO"));
        EXPECT_EQ(game.page(), "Intro") << "a quick tap on another button counts";
    }
}

TEST(Title, LanguageAndSettingsSurviveARestart) {
    const OwnFolder files;
    std::string before = "Spanish";  // the language of the device
    // A round starts on the files left by the round before, expects the language chosen there and
    // picks the next one. The last choice stays for the checks after the loop.
    for (const std::string& language : TitlePage().engine.languages.offered()) {
        TitlePage game(files.path);
        game.toTitle();
        EXPECT_EQ(game.engine.document.Language, before);
        EXPECT_EQ(game.title().child("mcTextoBotonJugar").label(), before);
        game.tap("mcIdiomas");
        EXPECT_EQ(game.title().child("mcLanguages").frame(), Languages::FindLanguage(before)->Number);
        game.engine.settings.SoundEnabled = false;
        game.engine.settings.ReadingSpeed = 2;
        game.tap("btn" + language);
        EXPECT_EQ(game.page(), "Intro");
        EXPECT_EQ(game.title().child("mcTextoBotonJugar").label(), language);
        before = language;
    }
    TitlePage game(files.path);
    game.toTitle();
    // Holds as long as Ruso comes last in offered(); a language added behind it changes the name
    // expected here.
    EXPECT_EQ(game.engine.document.Language, "Ruso");
    EXPECT_FALSE(game.engine.settings.SoundEnabled);
    EXPECT_EQ(game.engine.settings.ReadingSpeed, 2);
    game.tap("mcIdiomas");
    EXPECT_FALSE(game.title().child("btnChino").visible());
}

// The options menu lies over the title from the start.
TEST(Title, AMenuThatExistsTakesTheNewLanguage) {
    TitlePage game;
    game.toTitle();
    // The text is put into mcExit, outside mcPresentation, so the change of language has to reach
    // clips beyond the title itself.
    const Clip words =
        game.stage.root().child("mcExit").add(game.stage.make("mcPresentation.mcTextoNuevoJuego", "mcTexto"));
    game.tap("mcIdiomas");
    EXPECT_EQ(words.label(), "Spanish");
    game.tap("btnAleman");
    EXPECT_EQ(words.label(), "Aleman");
}

// Either the file is damaged, or the world can't load it. In the second case the program restarts.
TEST(Title, TheBackupReplacesASavedGameThatCannotBeRead) {
    const std::string folder = "wendral_guy_corvask/Player1/";
    SlotFile empty, other;
    empty.WriteSection("Engine.txt", "");
    other.WriteSection("Engine.txt", "before");
    // The text with the question mark fails to parse; the other parses and fails when the world
    // loads it, which can take some frames. Each meets a backup that is absent, damaged,
    // different, or the bare empty save.
    for (const std::string& last : {empty.SlotText() + "?", empty.SlotText()})
        for (const std::string& before :
             {std::string(), other.SlotText() + "?", other.SlotText(), empty.SlotText()}) {
            TitlePage game;
            Files& files = game.stage.files();
            files.write(folder + "slot1.txt", last);
            if (!before.empty()) files.write(folder + "slot1_before.txt", before);
            game.toTitle();
            game.tap("btnMainJugar");
            for (int frames = 0; frames < 100 && game.page() != "Incompatible"; ++frames) game.stage.run(1);
            const bool halfLoaded = last == empty.SlotText();
            // A backup helps if it parses and differs from the slot. The text of empty helps
            // against the slot with the question mark, but not against a slot holding the same
            // text, which has just been refused. Whether the world could load it plays no part
            // here.
            const bool helps = SlotFile().ParseSlotText(before) && before != last;
            EXPECT_EQ(game.title().child("mcAnterior").visible(), helps);
            EXPECT_EQ(game.title().child("mcAntiguo").visible(), !helps);

            game.tap("btnIncompatibleMainContinuar");
            // After a half-loaded world the program ends with beginAnew whether or not the backup
            // helps, so no page is left to check. Otherwise it must go on running or have ended
            // with 0.
            EXPECT_EQ(game.stage.exitCode().value_or(0), halfLoaded ? Stage::beginAnew : 0);
            if (!halfLoaded) {
                EXPECT_EQ(game.page(), helps ? "BeginGame" : "Intro");
            }
            EXPECT_EQ(files.read(folder + "slot1.txt"), helps ? before : last);
            EXPECT_EQ(files.read(folder + "slot1_unreadable_1.txt"),
                      helps ? std::optional(last) : std::nullopt);
        }
}

TEST(Title, TheBackupCanBePlayedEvenIfNothingCanBeWritten) {
    const std::string folder = "wendral_guy_corvask/Player1/";
    SlotFile before;
    before.WriteSection("Engine.txt", "before");
    TitlePage game;
    game.stage.files().write(folder + "slot1.txt", "damaged");
    game.stage.files().write(folder + "slot1_before.txt", before.SlotText());
    game.toTitle();
    // Set once the files are in place and the title is open. The backup can't be moved into the
    // slot now, so the last check looks at saves.slot in memory and not at a file.
    game.engine.storage.OpenElsewhere = true;
    game.tap("btnMainJugar");
    game.tap("btnIncompatibleMainContinuar");
    EXPECT_EQ(game.page(), "BeginGame");
    EXPECT_EQ(game.engine.saves.slot.SlotText(), before.SlotText());
}

// The restarted program finds the refused save in the slot again.
TEST(Title, ARefusedSaveThatCannotBeMovedIsOfferedOnlyOnce) {
    const std::string folder = "wendral_guy_corvask/Player1/";
    SlotFile refused, refusedToo;
    refused.WriteSection("Engine.txt", "");
    refusedToo.WriteSection("Engine.txt", "before");
    // A save that the world accepts has to come from a game that was played and closed; the texts
    // made by hand above parse but are refused.
    TitlePage good;
    good.play();
    good.stage.run(10);
    good.stage.send(On::exiting);
    const std::string sound = good.stage.files().read(folder + "slot1.txt").value_or("");
    for (const std::string& before : {sound, refusedToo.SlotText()}) {
        // goOn reads this by reference at the time of the call: false for the first program, and
        // for the second the value that the first one left.
        bool playsSaveBefore = false;
        const auto goOn = [&](TitlePage& game) {
            game.stage.files().write(folder + "slot1.txt", refused.SlotText());
            game.stage.files().write(folder + "slot1_before.txt", before);
            game.toTitle();
            game.engine.storage.OpenElsewhere = true;  // nothing can be written
            game.engine.saves.playsSaveBefore = playsSaveBefore;
            game.tap("btnMainJugar");
            game.stage.run(20);
        };
        TitlePage first, second;
        goOn(first);
        ASSERT_EQ(first.page(), "Incompatible");
        EXPECT_TRUE(first.title().child("mcAnterior").visible());
        first.tap("btnIncompatibleMainContinuar");
        EXPECT_EQ(first.stage.exitCode(), Stage::beginAnew);
        playsSaveBefore = first.engine.saves.playsSaveBefore;

        goOn(second);
        // The second program must go to the backup without trying the refused slot again. If the
        // world refuses the backup too, the page returns, now with mcAntiguo.
        EXPECT_EQ(second.page(), before == sound ? "BeginGame" : "Incompatible");
        if (before == sound) {
            // With writing possible again, the save on exit makes up for the move that failed: the
            // refused text goes to slot1_unreadable_1.txt, the backup stays, and the slot gets the
            // running game.
            second.engine.storage.OpenElsewhere = false;
            second.stage.send(On::exiting);
            const Files& files = second.stage.files();
            EXPECT_NE(files.read(folder + "slot1.txt"), refused.SlotText())
                << "saved, now that files can be written";
            EXPECT_EQ(files.read(folder + "slot1_before.txt"), sound);
            EXPECT_EQ(files.read(folder + "slot1_unreadable_1.txt"), refused.SlotText());
        } else {
            EXPECT_TRUE(second.title().child("mcAntiguo").visible()) << "a new game is needed";
        }
    }
}

TEST(Title, TellsThatTheGameWasHaltedByAnError) {
    TitlePage game;
    game.play();
    game.stage.run(10);
    // No save was loaded here, so the page has to show mcEnredo and not mcAntiguo.
    game.engine.HaltEngine("an error in a room");
    game.stage.run(2);
    EXPECT_EQ(game.page(), "Incompatible");
    EXPECT_TRUE(game.title().child("mcEnredo").visible());
    EXPECT_FALSE(game.title().child("mcAntiguo").visible());
    game.tap("btnIncompatibleMainContinuar");
    EXPECT_EQ(game.stage.exitCode(), Stage::beginAnew);
}

TEST(Title, BlamesTheSaveForAHaltOnlyUntilThePlayerActs) {
    TitlePage game;
    game.play();
    game.stage.run(10);
    game.stage.send(On::exiting);
    // The files are copied afresh for both rounds, so the first halt can't affect the second. The
    // tap on btnMainJugar doesn't count as acting; the tap in the room does.
    for (const bool acts : {false, true}) {
        TitlePage next;
        next.stage.files() = game.stage.files();
        next.toTitle();
        next.tap("btnMainJugar");
        next.stage.run(20);
        ASSERT_EQ(next.page(), "BeginGame");
        if (acts) next.stage.tap(400, 300);
        next.engine.HaltEngine("an error in a room");
        next.stage.run(2);
        EXPECT_EQ(next.title().child("mcAntiguo").visible(), !acts);
        EXPECT_EQ(next.title().child("mcEnredo").visible(), acts);
    }
}

TEST(Title, OpensTheMakersWebPages) {
    TitlePage game;
    Document& document = game.engine.document;
    // Names enter the addresses percent-encoded, byte by byte in UTF-8: Ñ becomes %C3%91, a space
    // %20, the ampersand %26 and a slash %2F. So a slash in a user name can't start a new part of
    // the path. MakerSite is a whole address and is opened unchanged.
    document.StoreSearchName = "Ñu & Sons Games";
    document.TikTokUser = document.FacebookPage = document.InstagramUser = "a/b";
    document.StorePackage = "maker.game";
    document.MakerSite = "https://maker.example";
    game.toTitle();
    for (const auto& [button, address] :
         {std::pair{"mcRateIntro", "https://play.google.com/store/apps/details?id=maker.game&hl=es"},
          {"mcMoreGames",
           "https://play.google.com/store/apps/developer?id=%C3%91u%20%26%20Sons%20Games&hl=es"},
          {"mcTikTok", "https://www.tiktok.com/@a%2Fb"},
          {"mcFacebookIntro", "https://www.facebook.com/a%2Fb"},
          {"mcInstagramIntro", "https://www.instagram.com/a%2Fb/?hl=es"},
          {"mcSiteButton", "https://maker.example"}}) {
        game.tap(button);
        EXPECT_EQ(game.opened, address);
        EXPECT_EQ(game.page(), "Intro");
    }
    // Choosing a language, even the one in use, sets up the buttons anew, and without a user name
    // mcTikTok has to disappear.
    document.TikTokUser = "";
    game.tap("mcIdiomas");
    game.tap("btnSpanish");
    EXPECT_FALSE(game.title().child("mcTikTok").visible());
}
