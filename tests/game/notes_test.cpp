/*
 * Lets the hero find one note after another by starting the friend of the notes' room, and checks
 * the counter, the pictures, the flags and where he is afterwards. Each search goes on from the
 * state that the one before left in the game.
 */
#include "cell.h"
#include "inventory/inventario.h"
#include "tasks/task_slots.h"
#include "world/flags.h"
#include "world/variables.h"

namespace {

struct Notes : Cell {
    // The bar is open from the start, so that the test can tell whether each note brings it back.
    Notes() : Cell() { engine.inventory.ShowInventory(true); }

    // Does what the rooms do when the hero picks up a note. Returns the frames until he is free again.
    int find() {
        engine.scheduler.Start(
            engine.world.GetItem("DELAY_CUARTO_NOTAS")->FindFriend("DELAY_CUARTO_NOTAS_INTRO"));
        int frames = 0;
        // The limit ends the loop if the friend never does; the 500 it then returns is too many
        // for the test of the time below.
        for (; engine.tasks.curFlowFriend && frames < 500; ++frames) stage.run(1);
        return frames;
    }
    std::string count() { return engine.variables.GetVar("NUMERO_NOTAS").value_or("?"); }
    Clip notes() { return root.child("mcCuartoNotas"); }
};

}  // namespace

TEST(FoundNotes, AreCountedShownAndBroughtBack) {
    Notes game;
    // The count reads 9 before the first note, which then makes it 1.
    EXPECT_EQ(game.count(), "9");
    EXPECT_EQ(game.notes().child("mcContadorNotas").frame(), 9);
    for (int found = 1; found < 8; ++found) {
        game.find();
        const std::string number = std::to_string(found);
        EXPECT_EQ(game.count(), number);
        EXPECT_EQ(game.notes().child("mcContadorNotas").frame(), found);
        EXPECT_TRUE(game.engine.flags.HasFlag("GANO_NOTA" + number));
        EXPECT_FALSE(game.engine.flags.HasFlag("GANO_NOTA" + std::to_string(found + 1)));
        const Clip note = game.notes().child("mcNotas").child("mcGraph").child("mcNota" + number);
        EXPECT_TRUE(note.visible());
        EXPECT_EQ(note.alpha(), 1);

        EXPECT_EQ(game.engine.world.curScene->Name, "CUARTO_INICIO");
        EXPECT_TRUE(game.engine.inventory.Visible);
        EXPECT_EQ(game.hero->mc.label(), "Stand_Front");
        EXPECT_EQ(game.hero->mc.alpha(), 1);
    }
    // The eighth note leads to the last room instead of back.
    game.find();
    EXPECT_EQ(game.count(), "8");
    EXPECT_EQ(game.engine.world.curScene->Name, "CUARTO_FINAL");
}

// 10 frames before the note, 25 while it arrives, 25 more to look at it, 10 once he is back.
TEST(FoundNotes, AreShownForAWhile) {
    Notes game;
    const int frames = game.find();
    // The four spans add up to 70 frames; up to ten more are allowed for the steps between them.
    EXPECT_GE(frames, 70);
    EXPECT_LE(frames, 80);
}
