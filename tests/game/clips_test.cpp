/*
 * Checks clips of the loaded game that react to its state: the markers and the score on the map,
 * and a sound that depends on whether its room is visible. The tests set that state by hand and
 * then read the clips directly from the stage.
 */
#include "game.h"
#include "task_kinds/scheduler.h"
#include "tasks/task.h"

// All 29 markers of the map loop, but only that of the room that the hero has just left may play.
TEST(MapClip, AnimatesOnlyTheRoomThatTheHeroHasLeft) {
    LoadedGame game;
    const Clip map = game.stage.root().child("mcCuartoMapa");
    // Each name is followed by a space, which the expected texts must include. With hiddenToo,
    // clips that play out of sight count as well.
    const auto playing = [&](bool hiddenToo) {
        std::string names;
        for (const Clip child : map.children())
            if (child.playing() && (hiddenToo || child.visible())) names += child.name() + " ";
        return names;
    };
    EXPECT_EQ(playing(true), "");

    Item* owner = game.engine.world.GetItem("DELAY_CUARTO_MAPA");
    Task& update = owner->AddFriend("TEST")->AddTask("TASK", "MAP", "UPDATE", "", "START");
    for (const auto& [room, marker] : {std::pair{"CUARTO_INICIO", "mcInicio "},
                                       {"CUARTO_PREVIO_PIKACHU", "mcPrevioPikachu "},
                                       {"CUARTO_VUDE", ""}}) {
        // The same task is started again for each room, so it must also clear the marker of the
        // room before; the last room has none to show.
        game.engine.world.PrevScene = game.engine.world.GetScene(room);
        update.Start();
        EXPECT_EQ(playing(false), marker);
    }
}

TEST(MapClip, GivesTheHeroAPointForEachMonsterCrossedOut) {
    LoadedGame game;
    Clip map = game.stage.root().child("mcCuartoMapa");
    const Clip score = map.child("mcMarcador");
    for (const char* monster : {"mcEquisMouse", "mcEquisZalgo"}) {
        Clip cross = map.child(monster);
        cross.show();
    }
    map.call("CountScore");
    // Frame 1 stands for no points, so two crosses lead to frame 3.
    EXPECT_EQ(score.frame(), 3);
    for (Clip child : map.children())
        if (child.name().starts_with("mcEquis")) child.show();
    map.call("CountScore");
    EXPECT_EQ(score.frame(), score.frames());
}

// The clips of all rooms play at the same time.
TEST(Drawings, AreHeardOnlyInTheRoomThatIsShown) {
    LoadedGame game;
    Clip room = game.stage.root().child("mcCuartoMouse");
    Clip mouse = room.child("mcMouse").child("mcGraph");
    const auto blownOut = [&] {
        // Older sounds must go first, or one of them could be taken for the new one.
        game.stage.sounds().stopAll();
        // Leaves Apaga first, so that the next line enters its frame afresh on every call.
        mouse.goTo("Normal", Then::stop);
        mouse.goTo("Apaga", Then::stop);
        return game.stage.sounds().untilNextEnd() > 0;
    };
    EXPECT_FALSE(blownOut());
    room.show();
    EXPECT_TRUE(blownOut());
    game.engine.saves.Loading = true;
    EXPECT_FALSE(blownOut()) << "loading a game plays no sounds";
}
