/*
 * Drives the developers' panel by tapping its clips on the stage, then checks the effect on the
 * engine, on the panel's text page, on the clipboard and on stored files. The Tools fixture brings
 * the game to a quiet room and opens the panel, and its helpers find clips by name so that a test
 * reads as a list of taps. Effects often show after a frame or more, which is why many checks
 * follow a run of the stage. The later tests write a bug report, read it back, and try damaged
 * ones.
 */
#include "test_tools/test_tools.h"

#include "cell.h"
#include "characters/movie_character.h"
#include "engine/log.h"
#include "engine/storage.h"
#include "inventory/inventario.h"
#include "stage/files.h"
#include "test_tools/bug_report.h"
#include "test_tools/log_codes.h"
#include "world/flags.h"
#include "world/input_blocks.h"

namespace {

// The cell at rest, with all buttons open over it.
struct Tools : Game {
    // The game starts in CUARTO_INICIO, whose name also appears in the expected log and report
    // texts below.
    Tools() : Game(wendral("CUARTO_INICIO")) {
        play();
        while (engine.progress.GameState != Progress::GameStatePlaying && !engine.GameOver) stage.run(1);
        // Drops what the start of the game has queued or still has running, so that a flow started
        // by a test has no rival and curFlowFriend begins empty.
        engine.tasks.FriendToLunch = nullptr;
        engine.scheduler.AbortAll();
        stage.run(1);
        press("btnTestTools");
    }

    // Searches the groups in this order and the panel itself last, so a name that exists in two
    // places gives the one in mcButtons. An unknown name gives an empty clip.
    Clip button(const char* name) {
        const Clip all = stage.root().child("mcTestTools");
        for (const Clip part : {all.child("mcButtons"), all.child("mcPage"), all.child("mcCountdown"), all})
            if (const Clip clip = part.child(name)) return clip;
        return {};
    }
    void press(const char* name) { tapOn(button(name)); }
    // The second frame of the background is the lit one.
    bool isLit(const char* name) { return button(name).child("mcFondo").frame() == 2; }
    // A hidden page reads as empty, so text left over from an earlier view can't satisfy a check.
    std::string page() {
        const Clip clip = button("mcPage");
        return clip.visible() ? clip.child("mcText").child("txtLog").text() : "";
    }

    // Builds a flow named TEST with one task named TASK and starts it at once. The result is a
    // reference to the engine's own record, so a test can compare its address later.
    Friend& start(const char* type, const char* action, Value value) {
        Friend* record = engine.world.GetItem("DELAY_CUARTO_INICIO")->AddFriend("TEST");
        Task& task = record->AddTask("TASK", type, action, std::move(value), "START");
        // Must be set before the start. A tap then can't close the text by itself, which the test
        // of btnFastPanel relies on. Tasks of another kind, such as WRITE_LOG, give null here and
        // are left alone.
        if (auto* panel = task.as<Speaking>()) panel->PanelClickClose = false;
        engine.scheduler.Start(record);
        return *record;
    }

    // Members are built after the Game base but before the constructor body, so play() already
    // finds the tools in place although they are declared last.
    TestTools tools{engine};  // before the first frame, as the program does
};

bool has(const std::string& text, const char* words) { return text.find(words) != text.npos; }

// Uses a plain Cell, which builds no TestTools, to show what players get: no panel, no log lines
// even from tasks that write them, and an exit menu with the save button but no button for bugs.
TEST(TestTools, ExistOnlyForDevelopers) {
    Cell game;
    game.say("Boo");
    EXPECT_FALSE(game.root.child("mcTestTools"));
    EXPECT_FALSE(game.engine.log.onStep);
    EXPECT_FALSE(game.engine.document.testBuild());
    for (const char* type : {"WRITE_LOG", "SHOW_VISIBILITY_LOG"}) game.task(type, "", "words").Start();
    EXPECT_TRUE(game.engine.log.lines.empty());
    game.stage.key(Stage::escapeKey);
    EXPECT_TRUE(game.root.child("mcExit").child("mcSave").visible());
    EXPECT_FALSE(game.root.child("mcExit").child("mcBugButton").visible());
}

TEST(TestTools, AreClosedAtFirstAndKeepTapsFromTheRoom) {
    Tools game;
    const Clip buttons = game.button("mcButtons");
    // Measured while the panel is open, then used again after it closes, so both taps hit the same
    // spot: first a button, later the floor.
    const Point overTheFloor = game.button("mcCopyGameData").stageBounds().centre();
    // A tap that reaches the floor starts a flow, so a current flow means that the room got the
    // tap.
    const auto walks = [&] {
        game.stage.tap(overTheFloor.x, overTheFloor.y);
        return game.engine.tasks.curFlowFriend != nullptr;
    };
    EXPECT_TRUE(buttons.visible());
    EXPECT_FALSE(walks());
    // The first tap landed on mcCopyGameData and so opened the page with a report. The page has to
    // go too, or the second tap would not test the closed panel alone.
    game.press("mcCloseLog");
    game.press("btnTestTools");
    EXPECT_FALSE(buttons.visible());
    EXPECT_TRUE(walks());
}

TEST(TestTools, SwitchesOfTheGame) {
    Tools game;
    Engine& engine = game.engine;
    const Clip root = game.stage.root();
    // Looked up anew at each call, so the check doesn't hold on to a clip that a switch may have
    // replaced.
    const auto grid = [&] { return engine.world.curScene->Movie.child("mcTerrainMap_Aux"); };
    // Pairs a button with the state it controls, read from the engine or the stage and not from
    // the button's own light.
    const struct {
        const char* button;
        std::function<bool()> isOn;
    } switches[] = {
        {"btnPauseGame", [&] { return engine.progress.GameState == Progress::GameStatePaused; }},
        {"btnFastTesting", [&] { return engine.document.FastTesting; }},
        {"btnFastAnimations", [&] { return engine.document.FastTestingSkipAnimations; }},
        {"btnFastPanel", [&] { return engine.document.FastPanels; }},
        {"btnShowMap", [&] { return grid().width() > 0; }},
        {"btnShowAux", [&] { return game.button("mcAreas").width() > 0; }},
        {"btnShowPanel",
         [&] { return root.child("mcPopUp").alpha() == 1 && root.child("mcPopUp2").alpha() == 1; }},
        {"btnShowInv",
         [&] { return root.child("mcFondoInventario").alpha() == 1 && root.child("mcBox1").alpha() == 1; }},
        {"btnShowLog", [&] { return has(game.page(), "SCENE-DOWN") || has(game.page(), "Empezamos"); }},
        {"btnShowActions", [&] { return has(game.page(), "---ACTIONS"); }},
        {"btnShowVars", [&] { return has(game.page(), "---VARS"); }},
        {"btnShowMouse", [&] { return has(game.page(), "---MOUSE"); }},
    };
    // The first state may be on or off, since a tap is compared with the state just before it.
    // Three taps are an odd number, so a switch stays flipped while the next ones are tried: the
    // game, for one, remains paused after the first row.
    for (const auto& [button, isOn] : switches)
        for (int taps = 0; taps < 3; taps++) {
            // From the second round on, this also checks that the light followed the previous tap.
            EXPECT_EQ(game.isLit(button), isOn()) << button << " after " << taps;
            const bool before = isOn();
            game.press(button);
            EXPECT_NE(isOn(), before) << button << " after " << taps;
        }
}

TEST(TestTools, SpeedOutlastsAPauseAndANewStart) {
    Tools game;
    // The list ends with 5, the rate expected in the rest of the test. It passes 25 just before,
    // so the dark btn25FPS below shows that a new choice puts out the old light.
    for (const int rate : {1, 5, 10, 50, 150, 25, 5}) {
        const std::string button = "btn" + std::to_string(rate) + "FPS";
        game.press(button.c_str());
        EXPECT_EQ(game.stage.frameRate(), rate);
        EXPECT_TRUE(game.isLit(button.c_str()));
    }
    EXPECT_FALSE(game.isLit("btn25FPS"));
    game.stage.key(Stage::escapeKey);
    EXPECT_EQ(game.stage.frameRate(), 1) << "one frame a second is enough for the menu";
    game.stage.key(Stage::escapeKey);
    EXPECT_EQ(game.stage.frameRate(), 5);
    // The engine asks for its usual rate, but the developer's choice of 5 still holds.
    game.engine.loop.SetFrameRate(game.engine.document.InitialFrameRate);
    EXPECT_EQ(game.stage.frameRate(), 5);
}

TEST(TestTools, SkipTextsAndAbortTheMainFriend) {
    Tools game;
    const auto isSaid = [&] { return game.engine.tasks.PanelTask != nullptr; };
    game.start("PANEL", "500", "Blah");
    game.stage.run(5);
    // The same point is tapped before and after btnFastPanel, so the switch is what makes the
    // difference.
    game.stage.tap(400, 20);
    EXPECT_TRUE(isSaid()) << "players can't skip this text";
    game.press("btnFastPanel");
    game.stage.tap(400, 20);
    EXPECT_FALSE(isSaid());

    game.stage.run(5);
    // The first text is closed by now, so a fresh one is needed to abort. The record is kept to
    // check that precisely this flow was cancelled and that the mouse was released with it.
    Friend& record = game.start("PANEL", "500", "Blah");
    game.stage.run(5);
    game.press("btnAbortFlow");
    EXPECT_FALSE(record.State);
    EXPECT_FALSE(game.engine.blocks.MouseBlocked);
    EXPECT_EQ(game.engine.tasks.CanceledDelayFriend, &record);
}

TEST(TestTools, PauseOrEndACountdown) {
    Tools game;
    game.engine.flags.SetFlag("ACTIVA_TIMER_EYELESS");
    game.stage.run(2);
    const Clip time = game.stage.root().child("mcTimer").child("txtTimer");
    // Compares the shown time across 60 frames, enough for a running countdown to change its text.
    const auto changes = [&] {
        const std::string before = time.text();
        game.stage.run(60);
        return time.text() != before;
    };
    game.press("btnTimerPausar");
    EXPECT_FALSE(changes());
    game.press("btnTimerContinuar");
    EXPECT_TRUE(changes());
    // Jumps to the end of the countdown: the clock disappears and the flow that follows from it
    // begins.
    game.press("btnTimerAlcanzar");
    game.stage.run(2);
    EXPECT_FALSE(game.stage.root().child("mcTimer").visible());
    EXPECT_TRUE(game.engine.tasks.curFlowFriend);
}

TEST(TestTools, TheLogShowsWhatIsRunning) {
    Tools game;
    game.press("btnShowLog");
    game.start("WRITE_LOG", "", "Here I am");
    game.stage.run(5);
    // Each search begins at the previous match, so the lines must appear in this order. After a
    // failure the position is npos and the later searches fail as well.
    size_t at = 0;
    for (const char* line :
         {"%%% Empezamos el flujo (friend): TEST.", "---Empezamos la tarea:  TASK Type: WRITE_LOG",
          "Here I am", "---Terminó la tarea: TASK", "%%% TERMINO EL FLUJO: TEST"}) {
        at = game.page().find(line, at);
        EXPECT_NE(at, std::string::npos) << line;
    }

    // More lines than the page can show, so that there is something to scroll.
    for (int i = 0; i < 100; i++) game.engine.log.Trace("more");
    game.stage.run(1);
    const Clip text = game.button("mcPage").child("mcText").child("txtLog");
    const int end = text.firstLine();
    EXPECT_GT(end, 80) << "it shows the end";
    game.press("mcScrollUpLog");
    const int before = text.firstLine();
    EXPECT_LT(before, end - 10);
    game.engine.log.Trace("one more");
    game.stage.run(1);
    EXPECT_EQ(text.firstLine(), before) << "new lines don't move the text for a reader";
    // Two steps down more than undo one step up, so the view stops at the end. That end has moved
    // by the one line added meanwhile: if it was 90, it is now 91.
    game.press("mcScrollDownLog");
    game.press("mcScrollDownLog");
    EXPECT_EQ(text.firstLine(), end + 1);

    const Storage& storage = game.engine.storage;
    // The same lines also go to a file. A missing file reads as empty text and fails the check.
    EXPECT_TRUE(
        has(storage.ReadFile(storage.GameFolder, "log.txt").value_or(""), "Empezamos la tarea:  TASK"));
}

TEST(TestTools, OrderOfDrawing) {
    Tools game;
    game.press("btnShowVis");
    // The list follows the order of drawing, so the smaller position belongs to the clip drawn
    // first.
    EXPECT_LT(game.page().find("FUELLE"), game.page().find("FLECHA_DERECHA_CUARTO_INICIO"));
}

TEST(TestTools, AreNotSaved) {
    Tools game;
    // The page is open during the save, so the tools have something on the stage that must stay
    // out of the slot.
    game.press("btnShowLog");
    ASSERT_TRUE(game.engine.saves.SaveGame());
    EXPECT_FALSE(has(game.engine.saves.slot.SlotText(), "mcTestTools"));
}

// --- reports

TEST(TestTools, AReportIsAFileThatCanBeReadAgain) {
    Tools game;
    // A flag, a mask and a running text give the report one known entry of each kind to look for
    // after it is read back.
    game.engine.flags.SetFlag("BELL");
    const Clip room = game.engine.world.curScene->Movie;
    room.child("mcFuelle").setMask(room.child("mcCuchara"));
    game.start("PANEL", "500", "Blah");
    game.stage.run(5);
    game.press("mcCopyGameData");
    const std::string report = game.stage.clipboard();
    const std::string place = "Player1/bug_report_2026-01-01_00-00-";
    const size_t name = game.page().find(place);
    ASSERT_NE(name, std::string::npos) << game.page();
    // Skips the 8 characters of "Player1/", since SlotFolder already stands for that folder. The
    // remaining 28 characters of the fixed part and 6 that vary make a file name of 34.
    const std::string file = game.page().substr(name + 8, place.size() - 8 + 6);
    EXPECT_EQ(game.engine.storage.ReadFile(game.engine.storage.SlotFolder, file), report);
    // The report holds codes in place of names. Reading it below turns them back into words.
    EXPECT_FALSE(has(report, "TASK"));

    game.press("mcProcessClipboard");
    // The line ends in the patterns pin whole lines, so BELL can't match inside a longer name.
    for (const char* line : {"CURRENT_RELEASE;1.0.23", "\nBELL\r", "\nNUM;1\r",
                             "\nNum=1\r\n-\r\nmcCuartoInicio.mcFuelle;mcCuartoInicio.mcCuchara\r\n",
                             "\nFLOW=TEST\r", "\nTASK=TASK State: 1 Startframe: "})
        EXPECT_TRUE(has(game.page(), line)) << line;
    EXPECT_EQ(game.stage.clipboard(), game.page());
}

// This holds for every button that writes a report.
TEST(TestTools, AReportAlsoSavesTheGame) {
    Tools game;
    const Clip menu = game.stage.root().child("mcExit");
    // Reads the slot file afresh, so a flag set just before the report proves that a new save was
    // made.
    const auto saved = [&](const char* flag) {
        const Storage& storage = game.engine.storage;
        return has(storage.ReadFile(storage.SlotFolder, "slot1.txt").value_or(""), flag);
    };
    game.engine.flags.SetFlag("BELL");
    game.press("mcCopyGameData");
    EXPECT_TRUE(saved("BELL"));
    EXPECT_TRUE(has(game.page(), "Written to"));
    EXPECT_EQ(game.engine.progress.GameState, Progress::GameStatePlaying);

    // Closed so that the next "Written to" must come from the second report. A new flag is needed
    // for the same reason, as BELL is already in the file.
    game.press("mcCloseLog");
    game.engine.flags.SetFlag("WHISTLE");
    game.stage.run(20);
    game.stage.key(Stage::escapeKey);
    game.stage.wait(1000);
    game.tapOn(menu.child("mcBugButton"));
    EXPECT_TRUE(saved("WHISTLE"));
    EXPECT_TRUE(has(game.page(), "Written to"));
    EXPECT_TRUE(menu.visible());
}

TEST(TestTools, TheLogDoesNotRepeatARecentLine) {
    Tools game;
    Log& log = game.engine.log;
    // The depth is how many of the last lines are searched before adding. After one "more" the
    // line is still among the last two and is not repeated; after another it is not, so the count
    // rises to 2. With npos the whole log is searched.
    const auto times = [&](size_t depth) {
        log.TraceOnce("No way", depth);
        return std::ranges::count_if(log.lines, [](const std::string& line) { return has(line, "No way"); });
    };
    EXPECT_EQ(times(2), 1);
    log.Trace("more");
    EXPECT_EQ(times(2), 1);
    log.Trace("more");
    EXPECT_EQ(times(2), 2);
    for (int i = 0; i < 5; i++) log.Trace("more");
    EXPECT_EQ(times(std::string::npos), 2);
}

TEST(TestTools, ReadScrambledReports) {
    Tools game;
    // Changed after the fixture has opened the panel. The release line stays readable in a
    // scrambled report, while the flag appears again once it is read.
    game.engine.document.TestVersion = false;
    game.engine.document.ScrambleLogLines = true;
    game.engine.flags.SetFlag("BELL");
    const std::string report = BugReport(game.engine);
    EXPECT_TRUE(has(report, "CURRENT_RELEASE;1.0.23"));
    EXPECT_FALSE(has(report, "BELL"));
    EXPECT_TRUE(has(ReadBugReport(game.engine, report).value_or(""), "\nBELL\r"));
}

TEST(TestTools, RefuseDamagedReports) {
    Tools game;
    const std::string report = BugReport(game.engine);
    const auto with = [&](std::string_view old, std::string_view now) {
        std::string text = report;
        // Moves past the replacement, because " ;\t" contains the ";" that is searched for and the
        // loop would otherwise never end.
        for (size_t at = 0; (at = text.find(old, at)) != text.npos; at += now.size())
            text.replace(at, old.size(), now);
        return text;
    };
    // Reports get pasted into messages, so text around them, other line ends and blanks beside the
    // separators are accepted. A changed value, a lost end mark or an empty body is not.
    EXPECT_TRUE(ReadBugReport(game.engine, "Look at this:\n" + with("\r\n", "\r") + "Bye"));
    EXPECT_TRUE(ReadBugReport(game.engine, with(";", " ;\t")));
    for (const std::string& damaged : {with("RUNNING=false", "RUNNING=true"), with("GAME_DATA_END", ""),
                                       std::string("GAME_DATA_START\r\nGAME_DATA_END"), std::string()})
        EXPECT_FALSE(ReadBugReport(game.engine, damaged)) << damaged;

    game.stage.setClipboard("mine");
    game.press("mcProcessClipboard");
    EXPECT_TRUE(game.page().starts_with("ERROR"));
    // A refused report leaves the player's clipboard as it was.
    EXPECT_EQ(game.stage.clipboard(), "mine");
}

TEST(TestTools, LeaveUnknownCodesAsTheyAre) {
    Tools game;
    for (const char* line :
         {"", "-", "NUM;1", "ST;", "ST;999999", "ST;-1", "FL;1;999999", "TK;1", "SD;0..<1:2:3:4>"})
        EXPECT_EQ(ExpandLogCode(game.engine, line), line);
    // Numbers count from 1, so 0 above names no scene. The rest of the line after the code is
    // kept.
    EXPECT_EQ(ExpandLogCode(game.engine, "SD;1..<1:2:3:4>"), "SCENE-DOWN: CUARTO_INICIO..<1:2:3:4>");
    game.engine.document.ProgrammerLanguage = "English";
    EXPECT_EQ(ExpandLogCode(game.engine, "FT;1"), "---Task ends: DUMMY_TASK");
}

}  // namespace
