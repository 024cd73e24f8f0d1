/*
 * Two aids for checking the walk grids are tested: the text files that a test build writes while
 * the rooms are set up, and the picture of the grid that test mode lays over a room.
 */
#include "characters/walk_grids.h"
#include "engine/storage.h"
#include "one_room.h"

// The floor of the room begins at (0,300), in 114 x 20 cells of 7 x 5. A crate stands on four of them.
TEST(GridView, TestBuildsWriteTheGridsAsText) {
    OneRoom game("Spanish", [](RoomScript& room) {
        room.engine.document.TestVersion = true;
        Clip base =
            OneRoom::add(room, "box", "mcCrate", {35, 310}).add(room.engine.stage.make("hole", "mcBase"));
        base.setWidth(14);
        base.setHeight(10);
        room.thing("CRATE", "mcCrate");
    });
    // The crate covers columns 5 and 6 in rows 2 and 3, each written as row;column;width. The
    // terrain counts cells from 1 and lists where free and blocked stretches begin: 2 * 114 + 5 +
    // 1 = 234 is blocked, 236 is free again.
    const struct {
        const char *file, *text;
    } cases[] = {
        {"CUARTO_A_terrain.txt", "AddTerrainMap('CUARTO_A',[1,234,236,348,350,-1],[1,-1]);"},
        {"CUARTO_A_item_base.txt", "AddItemBaseCache('CRATE','2;5;2|3;5;2');\r\n"},
        {"CUARTO_B_item_base.txt", ";\r\n"},
    };
    const std::string folder = game.engine.storage.GameFolder + "/grids/";
    for (const auto& [file, text] : cases) EXPECT_EQ(game.stage.desktop().read(folder + file), text);
}

TEST(GridView, LiesOverTheRoomInTestMode) {
    OneRoom game;
    game.engine.grids.SetTestMode(true);
    game.engine.scheduler.Start(&game.script("WALK", [](Script& s) { s.start(walkTo("WALK", "mcGuide")); }));
    game.stage.run(1);
    const Clip view = game.room().child("mcTerrainMap_Aux");
    EXPECT_NEAR(view.width(), 114 * 7, 1);
    EXPECT_TRUE(game.room().child("mcGuide").visible());
    // Another room is made the current one first, so the view has to vanish from a room that is no
    // longer shown.
    game.engine.world.curScene = game.engine.world.GetScene("CUARTO_B");
    game.engine.grids.SetTestMode(false);
    EXPECT_EQ(view.width(), 0) << "in all rooms";
}
