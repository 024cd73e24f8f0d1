/*
 * Checks how a scene poses its characters, passes control from one to another and moves them
 * between rooms. The fixture starts a game in one room and keeps references to that scene, to the
 * character who is current at the start and to his figure. These references don't follow a later
 * change of character, so hero still means the first one after a test has made another current.
 */
#include "characters/characters.h"
#include "task_kinds/handlers.h"

#include "characters/walk_grids.h"
#include "game.h"
#include "tasks/task_slots.h"
#include "world/input_blocks.h"

namespace {
// The order of the members matters, as each reference is taken from the member declared before it.
struct CharacterTest : testing::Test {
    LoadedGame game{wendral("CUARTO_INICIO")};
    Scene& cell = *game.engine.world.curScene;
    Item& hero = *cell.CurCharacterItem;
    MovieCharacter& figure = *hero.MovieCharacter;
};
}  // namespace

TEST_F(CharacterTest, TakesPoses) {
    const struct {
        const char* pose;
        bool mirrored;  // before
        const char* label;
        int side;  // of the scale, after
        const char* looks;
    } cases[] = {
        {"FRONT", true, "Stand_Front", 1, "FRONT"},         {"back", true, "Stand_Back", 1, "BACK"},
        {"LEFT", true, "Stand_Lateral", 1, "LEFT"},         {"RIGHT", false, "Stand_Lateral", -1, "RIGHT"},
        {"LATERAL", true, "Stand_Lateral", -1, "RIGHT"},    {"LATERAL", false, "Stand_Lateral", 1, "LEFT"},
        {"AgachaPerfil", true, "AgachaPerfil", -1, "LEFT"},  // any other label leaves the side as it is
    };
    for (const auto& each : cases) {
        // The side must be set before each pose, because some poses keep it: LATERAL at -1 stays
        // at -1 and counts as RIGHT, while LEFT and RIGHT set the side themselves.
        hero.mc.setScaleX(each.mirrored ? -1 : 1);
        cell.SetPose(each.pose);
        EXPECT_EQ(hero.mc.label(), each.label) << each.pose;
        EXPECT_EQ(hero.mc.scaleX(), each.side) << each.pose;
        EXPECT_EQ(hero.mc.get("LastOrientation"), each.looks) << each.pose;
    }
    cell.SetPose("NoSuchPose");
    EXPECT_EQ(hero.mc.frame(), 1);

    hero.Frozen = true;
    cell.SetPose("BACK");
    EXPECT_EQ(hero.mc.frame(), 1);
    // The third argument overrides Frozen; without it the same pose has just been refused and the
    // clip stayed on frame 1.
    cell.SetPose("BACK", &hero, true);
    EXPECT_EQ(hero.mc.label(), "Stand_Back");
}

TEST_F(CharacterTest, KeepsItsFaceDuringAConversation) {
    const std::vector<std::string> faces = hero.mc.child("mcCabeza").labels();
    // With a single face, faces[1] would be out of range.
    ASSERT_GT(faces.size(), 1u);
    hero.mc.set("Expresion", faces[1]);
    cell.SetPose("FRONT");
    EXPECT_EQ(hero.mc.child("mcCabeza").label(), faces[1]);
    // The dialog is never started: DialogTask being set is enough for SetPose to leave the head
    // alone, although Expresion has changed.
    game.engine.tasks.DialogTask =
        game.engine.world.Friends[1]->AddTask("TALK", "DIALOG", "", "", "").as<Conversing>();
    hero.mc.set("Expresion", faces[0]);
    cell.SetPose("FRONT");
    EXPECT_EQ(hero.mc.child("mcCabeza").label(), faces[1]);
}

TEST_F(CharacterTest, GivesThePlayerControlOfAnother) {
    game.engine.blocks.MouseStateCharacterMode = true;
    Item& puppet = *cell.GetItem("RAVIDA");
    cell.SetCurrentCharacter("RAVIDA", true);
    EXPECT_EQ(cell.Personaje, puppet.mc);
    EXPECT_TRUE(puppet.ActiveCharacter);
    EXPECT_FALSE(hero.ActiveCharacter);
    EXPECT_TRUE(hero.mc.visible()) << "he is still in the room";

    // The blocks are written to the hero's figure while he isn't current, and reach the engine
    // only after he is current again.
    figure.WalkBlocked = true;
    figure.EnabledInventoryItems = "CUCHARA";
    cell.SetCurrentCharacter(hero.ID, true);
    useBlocksOfPlayedFigure(game.engine);
    EXPECT_TRUE(game.engine.blocks.WalkBlocked);
    EXPECT_EQ(game.engine.blocks.EnabledInventoryItems, "CUCHARA");

    cell.SetCurrentCharacter("NOBODY", true);
    EXPECT_EQ(cell.CurCharacter, hero.ID);
}

TEST_F(CharacterTest, GoesToAnotherRoom) {
    Scene* street = game.engine.world.GetScene("CUARTO_CALLE");
    Scene* doctor = game.engine.world.GetScene("CUARTO_DOCTOR");
    const int before = cell.nVisibleChars;
    game.engine.characters.MoveCharacterToScene("mcWendralman", street);
    EXPECT_EQ(figure.CurrentScene, &cell) << "the street has no clip of him";
    game.engine.characters.MoveCharacterToScene("mcWendralman", doctor);
    EXPECT_EQ(figure.CurrentScene, doctor);
    EXPECT_EQ(figure.CurMovie, doctor->Movie.child("mcWendralman"));
    // Falls by one over both moves, so the refused move must not have counted.
    EXPECT_EQ(cell.nVisibleChars, before - 1);
}
