/*
 * Starts the game through its engine and checks the world that comes out: scenes, items, friends,
 * tasks, the hero's home, the language, and what a failed load says. Tests of a finished world
 * take a LoadedGame. Those that watch or disturb the load take a plain Game, call toTitle, then
 * title.startGame, and run the stage frame by frame, in that order. Broken rooms are fed in
 * through Engine::Setup, and the reason is read from the engine's log.
 */
#include "characters/characters.h"
#include "engine/languages.h"
#include "engine/log.h"
#include "game.h"
#include "shell/frame_loop.h"
#include "tasks/task.h"
#include "tasks/task_slots.h"

// A new game, and another one in the same process.
TEST(World, IsBuiltFromTheLoadingPictureOn) {
    // The first game is destroyed at the end of its round, so anything it left in statics would
    // change the beginnings of the ID lists in the second round.
    for (int time = 0; time < 2; ++time) {
        LoadedGame game;
        World& world = game.engine.world;

        // ASSERT leaves the test here if rooms are missing, since the scenes looked up below are
        // dereferenced without a check.
        ASSERT_EQ(world.Scenes.count(), int(wendral().rooms.size()));
        EXPECT_TRUE(world.SceneIds.starts_with("CUARTO_INICIO|CUARTO_CALLE|CUARTO_LEYENDA|CUARTO_MOUSE|"));
        EXPECT_EQ(world.GetScene("CUARTO_NOTAS")->AmbientalSound, "");
        EXPECT_EQ(world.GetScene("CUARTO_VUDE")->AmbientalSound, "intro_shooter");
        EXPECT_EQ(world.curScene->Name, "CUARTO_CALLE");

        // The objects that the engine makes for itself come first in every list.
        EXPECT_TRUE(world.ItemIds.starts_with("DUMMY_VIRTUAL_ITEM|ANY|STARTGAME_CUARTO_INICIO|"));
        EXPECT_TRUE(world.FriendIds.starts_with("1#DUMMY_VIRTUAL_FRIEND|3#STARTGAME|"));
        EXPECT_TRUE(world.TaskIds.starts_with("1#1#DUMMY_TASK|3#2#DUMMY|3#2#DELAY_INTRO|"));
        // Places in this list count from 1: the task named first in TaskIds stands at index 1, not
        // 0.
        EXPECT_EQ(game.engine.tasks.DummyTask, world.Tasks[1]);
    }
}

TEST(World, ItemsHaveTheirTasksInOrder) {
    LoadedGame game;
    Scene* cell = game.engine.world.GetScene("CUARTO_INICIO");
    Item* spoon = cell->GetItem("CUCHARA");
    ASSERT_TRUE(spoon->MouseFriend);
    std::string tasks;
    // Gives a line per task, with its first predecessor in front, or "start" if it has none.
    // Several tasks can follow the same one: EN_MANO_CUCHARA stands in front of three lines.
    for (Task* task : spoon->MouseFriend->Tasks)
        tasks += (task->Prev.empty() ? "start" : task->Prev[0].Task->ID) + " > " + task->ID + " " +
                 task->Tipo + "/" + task->Action + " " + task->val.text() + "\n";
    EXPECT_EQ(tasks,
              "start > CAMINAR WALK/TARGET \n"
              "CAMINAR > AGACHA_ESPALDA ITEM/GOTOANDSTOP \n"
              "AGACHA_ESPALDA > TOMA_CUCHARA ITEM/GOTOANDSTOP \n"
              "AGACHA_ESPALDA > EN_MANO_CUCHARA INVENTORY/ITEM HOLD_UP\n"
              "EN_MANO_CUCHARA > CAMBIA_INFO_CUCHARA ITEM/INFO Una cuchara\n"
              "EN_MANO_CUCHARA > GANA_CUCHARA INVENTORY/ITEM ADD\n"
              "EN_MANO_CUCHARA > CHAR_BACK POSITION/ FRONT\n");
    EXPECT_TRUE(spoon->HasMouseEvents);

    // Taps do nothing on items that ignore them, items without tasks, and hidden items such as the exit.
    EXPECT_FALSE(cell->GetItem("RAVIDA")->HasMouseEvents);
    EXPECT_FALSE(cell->GetItem("WENDRALMAN_CUARTO_INICIO")->MouseFriend);
    EXPECT_FALSE(cell->GetItem("FLECHA_DERECHA_CUARTO_INICIO")->mc.visible());
}

TEST(World, EachCharacterIsSeenOnlyAtHome) {
    for (const std::string start : {"", "CUARTO_INICIO"}) {
        LoadedGame game(wendral(start));
        // The hero's home depends on where the game begins: CUARTO_INICIO if it starts there,
        // CUARTO_DOCTOR if no start is given.
        const std::string home = start.empty() ? "CUARTO_DOCTOR" : start;
        MovieCharacter* hero = game.engine.characters.FindMovieCharacter("mcWendralman");
        EXPECT_EQ(hero->CurrentScene->Name, home);
        for (Scene* scene : game.engine.world.Scenes)
            if (Item* copy = scene->GetItemByMovieName("mcWendralman")) {
                // Several scenes can hold an item for the same movie. They all have to point to
                // the one MovieCharacter, while just the copy in the home scene is visible.
                EXPECT_EQ(copy->mc.visible(), scene->Name == home) << scene->Name;
                EXPECT_EQ(copy->MovieCharacter, hero);
            }
        // The player controls the hero from the start only if the game begins in the hero's home room.
        EXPECT_EQ(game.engine.world.curScene->CurCharacter, start.empty() ? "" : "WENDRALMAN_CUARTO_INICIO");
    }
}

TEST(World, SpeaksTheLanguageOfTheDevice) {
    // The last two rows expect the same result: ja ends up with English and index 2, exactly like
    // the made-up code xx.
    const struct {
        const char *device, *language;
        int text;
    } cases[] = {{"es", "Spanish", 1},
                 {"fr", "Frances", 4},
                 {"ru", "Ruso", 7},
                 {"ja", "English", 2},
                 {"xx", "English", 2}};
    for (const auto& each : cases) {
        Game game(wendral(), {.language = each.device});
        game.toTitle();
        game.engine.title.startGame();
        EXPECT_EQ(game.engine.document.Language, each.language);
        EXPECT_EQ(game.engine.languages.LanguageIndex, each.text);
    }
    // For a language without texts the game shows those of the first one.
    Game game;
    // The name is set by hand on a game that never left its beginning, so SetLanguageIndex has to
    // run after it and before choose is asked.
    game.engine.document.Language = "Chino";
    game.engine.languages.SetLanguageIndex();
    EXPECT_EQ(game.engine.languages.choose({"uno", "one"}), "uno");
}

TEST(World, CanBeEnteredPastTheTitle) {
    Game game;
    // Has to be set before the first frame runs. The loop then ends as soon as there are scenes,
    // or after 20 frames, so a load that never comes fails the count below instead of hanging.
    game.engine.document.DirectStart = true;
    for (int frames = 0; frames < 20 && game.engine.world.Scenes.empty(); ++frames) {
        game.stage.run(1);
        EXPECT_NE(game.stage.root().label(), "BeginGame2");
    }
    EXPECT_TRUE(game.engine.saves.NewGame);
    EXPECT_EQ(game.engine.world.Scenes.count(), int(wendral().rooms.size()));
}

// --- what stops the load, and what it says

namespace {
// Takes the last line of the log as the reason, so the halt must be the last thing that writes
// there. Five frames are enough time for the load to reach it.
std::string reasonOfHalt(Engine::Setup setup) {
    Game game(std::move(setup));
    game.toTitle();
    game.engine.title.startGame();
    game.stage.run(5);
    EXPECT_TRUE(game.engine.GameOver);
    return game.engine.log.lines.back();
}

// Hands over the address of the room with a count of one, so the room has to outlive the game that
// is made from this setup.
Engine::Setup oneRoom(const Room& room) {
    Engine::Setup setup = wendral();
    setup.rooms = {&room, 1};
    return setup;
}
}  // namespace

TEST(World, SaysWhyItStops) {
    // Holds back stderr until GetCapturedStderr below, so the output of all four halts is
    // collected, though just the text of the last one is looked for.
    testing::internal::CaptureStderr();
    constexpr Room noClip{"CUARTO_NADIE", [](Engine&) {}};
    // The message names the clip that belongs to the room: CUARTO_NADIE leads to mcCuartoNadie.
    EXPECT_NE(reasonOfHalt(oneRoom(noClip)).find("mcCuartoNadie"), std::string::npos);

    // Two tasks of one friend both follow START. The message names the item together with its
    // room, STARTGAME plus CUARTO_INICIO.
    constexpr Room twoStarts{"CUARTO_INICIO", [](Engine& engine) {
                                 Friend* record =
                                     engine.world.AddItem("", "STARTGAME", "S")->AddFriend("STARTGAME");
                                 record->AddTask("A", "DUMMY", "", "", "START");
                                 record->AddTask("B", "DUMMY", "", "", "START");
                             }};
    EXPECT_NE(reasonOfHalt(oneRoom(twoStarts)).find("STARTGAME_CUARTO_INICIO"), std::string::npos);

    // LATER waits for a CONDITIONAL task by its plain name, without saying which branch; the
    // message names the task that waits.
    constexpr Room waitsForBranch{"CUARTO_CALLE", [](Engine& engine) {
                                      Friend* record = engine.world.AddItem("", "DELAY", "D")->AddFriend("X");
                                      record->AddTask("DECIDE", "CONDITIONAL", "", "", "START");
                                      record->AddTask("LATER", "DUMMY", "", "", "DECIDE");
                                  }};
    EXPECT_NE(reasonOfHalt(oneRoom(waitsForBranch)).find("LATER"), std::string::npos);

    EXPECT_NE(reasonOfHalt(wendral("CUARTO_NADIE")).find("CUARTO_NADIE"), std::string::npos);
    EXPECT_NE(testing::internal::GetCapturedStderr().find("CUARTO_NADIE"), std::string::npos);
}

TEST(World, IsNotStartedTwiceInOneGame) {
    LoadedGame game;
    testing::internal::CaptureStderr();
    // The world is already built here. Going back to this label by hand lets startGame be called a
    // second time, and that has to end the game.
    game.stage.root().goTo("BeginGame2", Then::stop);
    game.engine.title.startGame();
    testing::internal::GetCapturedStderr();
    EXPECT_TRUE(game.engine.GameOver);
}

// Each frame ends after the room that used up its time, never in the middle of a room.
TEST(World, IsBuiltInSlicesOfTime) {
    // The lambdas below capture nothing, so what they share lives in statics. These keep their
    // values if the test is repeated in one process, hence the reset.
    static double now;
    static int rooms;
    now = rooms = 0;
    const auto slow = [](Engine&) { now += 30, ++rooms; };
    Engine::Setup setup = wendral();
    std::vector<Room> all(setup.rooms.begin(), setup.rooms.end());
    for (Room& room : all) room.Start = slow;
    // The vector is declared before the game and so outlives it, which matters if the setup merely
    // refers to the rooms.
    setup.rooms = all;

    Game game(setup, {.clock = [] { return now; }});
    game.toTitle();
    game.engine.title.startGame();
    std::vector<int> perFrame;
    while (rooms < int(all.size())) {
        const int before = rooms;
        // The clock moves only by this jump and by 30 for each room, so the time spent within a
        // turn comes from the rooms alone.
        now += 1000;
        game.stage.turn();
        perFrame.push_back(rooms - before);
    }
    perFrame.pop_back();  // the rest
    // Three rooms take 90 and four take 120, and the frame ends after the fourth. With 10 rooms
    // the frames hold 4, 4 and 2; without the last one, two remain, and (10 - 1) / 4 is 2. With 8
    // rooms they hold 4 and 4, one remains, and (8 - 1) / 4 is 1.
    EXPECT_EQ(perFrame, std::vector<int>((all.size() - 1) / 4, 4));
}
