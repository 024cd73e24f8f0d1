/*
 * Checks the tasks that steer the story: decisions that depend on conditions, and tasks that
 * change variables and flags. Each test starts from `Story`, a room with a few flags and variables
 * already set, and runs a tiny script in it. Decisions are judged by which of the tasks they lead
 * to has run, the other tasks by what they leave in `engine.variables` and `engine.flags`.
 */
#include "one_room.h"
#include "tasks/watchers.h"
#include "world/flags.h"
#include "world/variables.h"

namespace {

struct Story : OneRoom {
    // NIGHT is 2 so that SAW_GHOST<NIGHT> names a flag that is set. CODE is a text, whose leading
    // zeros have to last.
    Story() {
        engine.flags.SetFlag("RAIN");
        engine.flags.SetFlag("SAW_GHOST2");
        engine.variables.SetVar("NIGHT", 2);
        engine.variables.SetVar("CODE", "0042");
        engine.variables.SetVar("WORD", "ocarina");
    }
};

TEST(Conditions, OfRooms) {
    // A semicolon joins parts that must all hold, and ELSE holds by itself. NIGHT<10 shows why
    // numbers matter: as a text, "2" would come after "10". CODE has 4 characters, which is not
    // the 2 that <NIGHT> stands for.
    const struct {
        const char* condition;
        bool holds;
    } cases[] = {
        {"HAVE@RAIN", true},
        {"HAVE@rain", true},  // flags are upper-case
        {"DONTHAVE@RAIN", false},
        {"HAVE@RAIN;HAVE@SNOW", false},
        {"HAVE@RAIN;DONTHAVE@SNOW", true},
        {"HAVE@SAW_GHOST<NIGHT>", true},
        {"HAVE@RAIN;ELSE", true},
        {"DYNVAR@NIGHT=2", true},
        {"DYNVAR@NIGHT=02", true},  // numbers, not texts
        {"DYNVAR@NIGHT!=2", false},
        {"DYNVAR@NIGHT>=3", false},
        {"DYNVAR@NIGHT<10", true},
        {"DYNVAR@WORD=ocarina", true},
        {"DYNVAR@MISSING=MISSING", true},  // a missing variable stands for its name
        {"DYNVAR@WORD<3", false},          // a text is neither less nor more than a number
        {"DYNVAR_LEN@CODE=4", true},
        {"DYNVAR_LEN@CODE=<NIGHT>", false},
        {"IN_SCENE@CUARTO_A", true},
        {"IN_SCENE@CUARTO_B", false},
        {"PREVIOUS_SCENE@CUARTO_B", false},  // the hero hasn't been there
        {"CURCHAR_IS@mcHero", true},
        {"CURCHAR_IS@mcZorro", false},
        {"TIMER_RUNNING", false},
    };
    Story game;
    for (const auto& c : cases) {
        // `named` adds YES and NO without a task before them, so only the decision can start them.
        Friend& record = game.script(c.condition, [&](Script& s) {
            s.start(decide("A").when(c.condition, "YES").otherwise("NO"))
                .named(nothing("YES"), nothing("NO"));
        });
        game.engine.scheduler.Start(&record);
        // Looking at both branches shows that exactly one of them has run.
        EXPECT_EQ(game.task(record, "YES").State == Task::Done, c.holds) << c.condition;
        EXPECT_NE(game.task(record, "NO").State == Task::Done, c.holds) << c.condition;
        EXPECT_EQ(game.task(record, "A").State, Task::Done);
        // All cases share one game, so each script has to end before the next one starts.
        game.engine.scheduler.StopFriend();
    }
}

// In room scripts one case always holds.
TEST(Conditions, MistakesStopTheGame) {
    // The decision below has no `otherwise`, so even a sound condition that fails, like HAVE@SNOW,
    // leaves it without a way on. The others have an empty part after the semicolon, an unknown
    // word and an unknown character.
    for (const char* condition :
         {"HAVE@SNOW", "HAVE@RAIN;", "KNOWS@RAIN", "CHAR_ORIENTATION@mcNobody=LEFT"}) {
        Story game;
        // Has to come before Start, which takes the decision at once, without a frame in between.
        testing::internal::CaptureStderr();
        game.engine.scheduler.Start(&game.script("TEST", [&](Script& s) {
            s.start(decide("CHOICE").when(condition, "YES")).named(nothing("YES"));
        }));
        EXPECT_TRUE(game.engine.GameOver) << condition;
        const std::string reason = testing::internal::GetCapturedStderr();
        EXPECT_NE(reason.find("CHOICE"), reason.npos) << reason;
    }
}

TEST(Variables, TasksChangeThem) {
    // An operand that names a variable gives its value, so SET X NIGHT stores 2. EMPTY was never
    // set and stands for its name. INC leaves a word alone. The é goes as one letter although
    // UTF-8 needs two bytes for it, and of `a;b;` only the last semicolon goes.
    const struct {
        const char *action, *variable, *operand, *result;
    } cases[] = {
        {"SET", "X", "new", "new"},
        {"SET", "X", "NIGHT", "2"},
        {"SET", "GHOST<NIGHT>", "boo", "boo"},
        {"INC", "NIGHT", "", "3"},
        {"DEC", "NIGHT", "", "1"},
        {"INC", "WORD", "", "ocarina"},
        {"ADD", "NIGHT", "0.5", "2.5"},
        {"ABS_DIFF", "NIGHT", "9", "7"},
        {"CONCAT", "CODE", "7", "00427"},
        {"CONCAT", "EMPTY", "7", "EMPTY7"},
        {"DELETE_LAST_CHAR", "ACCENT", "", "caf"},
        {"REMOVE_SEMICOLON", "LIST", "", "a;b"},
        {"SAVE_CURRENT_SCENE", "X", "", "CUARTO_A"},
    };
    for (const auto& c : cases) {
        // A new game for each case, as several of them change NIGHT.
        Story game;
        game.engine.variables.SetVar("ACCENT", "café");
        game.engine.variables.SetVar("LIST", "a;b;");
        game.timesOf(
            game.script(
                "TEST",
                [&](Script& s) {
                    s.start(task("A", "VAR", c.action, c.variable).with(&Calculating::VarValue, c.operand));
                }),
            2);
        // The task puts 2 in place of <NIGHT> in the name as well, so the result is found under
        // GHOST2.
        const std::string name = std::string(c.variable) == "GHOST<NIGHT>" ? "GHOST2" : c.variable;
        EXPECT_EQ(game.engine.variables.GetVar(name), c.result) << c.action << " " << c.variable;
    }
}

TEST(Flags, TasksSetAndClearThem) {
    Story game;
    game.timesOf(
        game.script("TEST",
                    [](Script& s) {
                        s.start(setFlag("A", "SNOW;GHOST<NIGHT>")).after("A", clearFlag("B", "RAIN;SNOW"));
                    }),
        3);
    // RAIN and SAW_GHOST2 are joined by SNOW and GHOST2, then RAIN and SNOW go. The rest keeps the
    // order in which it was set.
    EXPECT_EQ(game.engine.flags.Actions, (std::vector<std::string>{"SAW_GHOST2", "GHOST2"}));
}

}  // namespace
