/*
 * Checks how the engine turns texts into variables' values, clips and items, and how flags and
 * variables then act on watchers, clips and conditions. Most tests share a fixture with a game
 * that is loaded afresh for each of them, so what one sets never reaches the next. They set
 * variables or flags first and look things up afterwards, without running a frame in between. The
 * comparison of values at the end needs no game.
 */
#include "world/names.h"

#include "game.h"
#include "tasks/kinds.h"
#include "tasks/watchers.h"
#include "world/flags.h"
#include "world/variables.h"

namespace {
struct NamesTest : testing::Test {
    LoadedGame game;
    // The references are bound to parts of `game`, and members are initialised in the order of
    // their declaration, so `game` must stay above them.
    Names& names = game.engine.names;
    Variables& variables = game.engine.variables;
};
using VariablesTest = NamesTest;
using FlagsTest = NamesTest;
}  // namespace

TEST_F(NamesTest, StandForVariables) {
    variables.SetVar("N", 7);
    variables.SetVar("B", 1);
    variables.SetVar("A1", "OK");
    variables.SetVar("ROOM", "CUARTO_VUDE");
    variables.SetVar("c", "x");
    // A pair runs from a "<" to the ">" that closes it, and the innermost goes first: "<A<B>>"
    // becomes "<A1>", as B is 1, and then "OK". In "a<b<c>" only "<c>" is a pair, so the first "<"
    // stays as plain text.
    const struct {
        const char *text, *meaning;
    } cases[] = {
        {"PUERTA", "PUERTA"},
        {"ROOM", "CUARTO_VUDE"},  // the bare name of a variable
        {"*ROOM", "CUARTO_VUDE"},
        {"*", "*"},
        {"<ROOM>", "CUARTO_VUDE"},
        {"<NOBODY>", ""},
        {"mc<N>Mapa", "mc7Mapa"},
        {"mc<NOBODY>Mapa", "mcMapa"},
        {"<A<B>>", "OK"},  // the inner one first
        {"a<b", "a<b"},
        {"a>b", "a>b"},
        {"a<b<c>", "a<bx"},
        {"a>b<N>", "a>b7"},
        {"", ""},
    };
    for (const auto& each : cases) EXPECT_EQ(names.GetText(each.text).text(), each.meaning) << each.text;
    // With the third argument true, the bare name of a variable stays as it is, unlike in the
    // table above.
    EXPECT_EQ(names.GetText("ROOM", nullptr, true), "ROOM");
    EXPECT_EQ(names.GetText(5), 5);
    // An unknown name that is the whole text gives an unset value, which reads as "" in the table.
    EXPECT_FALSE(names.GetText("<NOBODY>").isSet());
}

TEST_F(NamesTest, LeadToClips) {
    Clip root = game.stage.root(), cell = root.child("mcCuartoInicio"), spoon = cell.child("mcCuchara");
    const std::string full = "Main.Root.mcCuartoInicio.mcCuchara";
    variables.SetVar("THING", full);
    // A full path from "Main.Root" becomes the clip itself, also when it comes out of a variable.
    // One that leads nowhere stays a text.
    EXPECT_EQ(names.GetText(full).clip(), spoon);
    EXPECT_EQ(names.GetText("<THING>").clip(), spoon);
    EXPECT_EQ(names.GetText("Main.Root.mcNobody"), "Main.Root.mcNobody");

    EXPECT_EQ(names.clip(cell, "mcCuchara.mcGraph"), spoon.child("mcGraph"));
    EXPECT_EQ(names.clip(cell, "mcCuchara/mcGraph"), spoon.child("mcGraph"));
    EXPECT_EQ(names.clip(cell, "_root/mcCuartoInicio"), cell);
    EXPECT_EQ(names.clip(spoon, "mcCuartoInicio.mcCuchara"), spoon);  // the root has what the spoon hasn't
    // Dots and slashes may be mixed, but a missing last step gives no clip at all, not the last
    // one that was found.
    EXPECT_FALSE(names.clip(cell, "mcCuchara/mcGraph.mcNobody"));
    EXPECT_FALSE(names.clip(cell, ""));
    EXPECT_EQ(names.clip(cell, spoon), spoon);

    // As saved games write them.
    EXPECT_EQ(names.resolveDottedPath(spoon.path()), spoon);
    EXPECT_EQ(names.resolvePipePath("mcCuartoInicio|mcCuchara|"), spoon);
    // UNIQUE_CHILD isn't the name of a clip here: it leads to the first child.
    EXPECT_EQ(names.resolvePipePath("mcCuartoInicio|UNIQUE_CHILD|"), cell.childAt(0));
    // A clip can also be found without its name, by its number of frames and its place, joined
    // with "°".
    const std::string signature =
        numberText(spoon.frames()) + "°" + numberText(spoon.x()) + "°" + numberText(spoon.y());
    EXPECT_EQ(names.resolvePipePath("mcCuartoInicio|" + signature + "|"), spoon);
    EXPECT_FALSE(names.resolvePipePath("mcCuartoInicio|mcNobody|"));
}

TEST_F(NamesTest, LeadToItems) {
    World& world = game.engine.world;
    EXPECT_EQ(world.GetItem("CUCHARA"), world.FindItemByName("CUCHARA"));
    EXPECT_FALSE(world.GetItem("STARTGAME_CUARTO_INICIO"));  // tasks never act on these
    EXPECT_FALSE(world.GetItem("12"));
    EXPECT_FALSE(world.GetItem(""));
    EXPECT_FALSE(world.GetItem("CURRENT_CHARACTER"));  // the player controls nobody yet
    variables.SetVar("THING", "FUELLE");
    EXPECT_EQ(world.GetItem("<THING>")->ID, "FUELLE");
    EXPECT_EQ(world.GetItem("THING")->ID, "FUELLE");
}

TEST_F(VariablesTest, AreTextsAndKeepTheirPlaces) {
    variables.SetVar("A", 3);
    variables.SetVar("B", true);
    variables.SetVar("C", "see");
    variables.SetVar("A", 4.5);
    EXPECT_EQ(variables.GetVar("A"), "4.5");
    EXPECT_EQ(variables.GetVar("B"), "true");
    // Places are compared with that of A rather than with 0, so variables that the game already
    // has don't matter. Setting A again didn't move it behind C, and deleting B closes the gap: C
    // goes from `first` + 2 to `first` + 1.
    const int first = variables.VarIndex("A");
    EXPECT_EQ(variables.VarIndex("C"), first + 2);
    variables.DeleteVar("B");
    EXPECT_EQ(variables.GetVar("B"), std::nullopt);
    EXPECT_EQ(variables.VarIndex("C"), first + 1);
}

TEST_F(VariablesTest, SetTheFramesOfClipsThatFollowThem) {
    Clip clip = game.stage.root().child("mcCuartoCalle").child("mcViejita").child("mcGraph");
    variables.bindClipToVariable(clip, "LADY");
    // A text leads to the frame with that label, a number to the frame with that number.
    variables.SetVar("LADY", "Camina");
    EXPECT_EQ(clip.label(), "Camina");
    variables.SetVar("LADY", 1);
    EXPECT_EQ(clip.frame(), 1);
    variables.DeleteVar("LADY");
    EXPECT_EQ(variables.GetVar("LADY"), "1") << "a clip still follows it";
}

TEST_F(FlagsTest, AreSetOnceAndTested) {
    Flags& flags = game.engine.flags;
    flags.SetFlag("DONE");
    flags.SetFlag("DONE");
    flags.SetFlag("");
    // The second DONE and the empty flag add nothing.
    EXPECT_EQ(flags.Actions, std::vector<std::string>{"DONE"});
    EXPECT_FALSE(flags.HasFlag(""));
    EXPECT_TRUE(flags.TestFlagConditions(""));
    // Case doesn't matter, and DONTHAVE holds as long as the flag isn't set. WHATEVER@X doesn't
    // spoil the condition, though X was never set.
    EXPECT_TRUE(flags.TestFlagConditions("done;DONTHAVE@OTHER;WHATEVER@X"));
    EXPECT_FALSE(flags.TestFlagConditions("DONE;OTHER"));
    flags.ClearFlags("OTHER;DONE");
    EXPECT_FALSE(flags.HasFlag("DONE"));
}

TEST_F(FlagsTest, AreTakenByTheWatchersThatTheyArm) {
    // The cast to a reference throws if CHECK_EVENT makes a task of another kind, so the test
    // can't go on with a wrong one.
    auto& watcher =
        dynamic_cast<Watching&>(game.engine.world.Friends[1]->AddTask("W", "CHECK_EVENT", "TIMER", "", ""));
    // The flag's name is filled in before the scenes are built, and the flag is set last. It arms
    // the watcher and is used up by that, so it's gone straight away.
    watcher.EventFlag = "ARM";
    game.engine.watchers.BuildEventScenes();
    game.engine.flags.SetFlag("ARM");
    EXPECT_TRUE(watcher.HasEnableAction);
    EXPECT_FALSE(game.engine.flags.HasFlag("ARM"));
}

TEST_F(FlagsTest, ShowPartsOfItems) {
    Item* lady = game.engine.world.GetItem("VIEJITA");
    Clip graph = lady->mc.child("mcGraph");
    // Both parts must hold. The value is compared as a number, so "3.0" meets MOOD=3, and the
    // picture follows each change at once.
    lady->AddVisibilityCondition("mcGraph", "HAVE@awake;DYNVAR@MOOD=3");
    game.engine.flags.SetFlag("AWAKE");
    EXPECT_FALSE(graph.visible()) << "a variable that doesn't exist";
    game.engine.variables.SetVar("MOOD", "3.0");
    EXPECT_TRUE(graph.visible());
    game.engine.flags.ClearFlag("AWAKE");
    EXPECT_FALSE(graph.visible());
}

TEST(CompareValues, AsNumbersIfBothAreNumbers) {
    // As texts "10" would come before "9". An empty text counts as 0, and an unknown operation
    // never holds, not even between equal values.
    const struct {
        const char *left, *operation, *right;
        bool holds;
    } cases[] = {
        {"10", ">", "9", true},   {"b", ">", "a", true},    {"3.0", "=", "3", true}, {"", "=", "0", true},
        {"abc", "<", "3", false}, {"abc", "!=", "3", true}, {"1", "<=", "1", true},  {"1", "~", "1", false},
    };
    for (const auto& each : cases)
        EXPECT_EQ(CompareValues(each.left, each.operation, each.right), each.holds)
            << each.left << each.operation;
    // The fourth argument matters: "año" equals 3 here, while "abc" differs from 3 in the table,
    // which leaves it out.
    EXPECT_TRUE(CompareValues("año", "=", "3", true));
}
