/*
 * Performs single script steps in a few small rooms and checks what they do to the scene, the
 * hero, the allowed input, the hints and the music. The fixture is made anew for each test, but
 * within a test the steps share one engine, so several tables below rely on their order. The last
 * test uses the whole game instead and ends it.
 */
#include "dialogs/hints.h"
#include "engine/log.h"
#include "engine/progress.h"
#include "game.h"
#include "one_room.h"
#include "tasks/task_slots.h"
#include "world/flags.h"
#include "world/input_blocks.h"
#include "world/music.h"
#include "world/variables.h"

namespace {

struct SceneTasks : testing::Test, OneRoom {
    void perform(const Step& step) {
        // The number gives each step a friend of its own: FRIEND1, FRIEND2 and so on.
        Friend& record =
            script(("FRIEND" + std::to_string(++number)).c_str(), [&](Script& s) { s.start(step); });
        engine.scheduler.Start(&record);
        // Six frames must be enough for a step. One that is still running then fails the check
        // below.
        stage.run(6);
        EXPECT_FALSE(engine.tasks.curFlowFriend);
    }
    int number = 0;
    const std::string& here() { return engine.world.curScene->Name; }
    // Looked up through the current scene on each call, so after a change of room this is another
    // clip.
    Clip hero() { return engine.world.curScene->Personaje; }
};

TEST_F(SceneTasks, TheHeroComesAlongToTheMark) {
    hero().setAlpha(0.5);
    hero().set("Expresion", "Normal");
    perform(goTo("GO", "CUARTO_B", "mcGuide").facing("RIGHT"));

    EXPECT_EQ(here(), "CUARTO_B");
    EXPECT_EQ(engine.world.PrevScene->Name, "CUARTO_A");
    EXPECT_EQ(engine.world.curScene->CurCharacter, "HERO_B");
    EXPECT_EQ(engine.characters.GetCharacterScene("mcHero"), engine.world.curScene);
    EXPECT_TRUE(room().visible());
    EXPECT_EQ(room().y(), 0);  // rooms that aren't shown wait outside the stage
    EXPECT_FALSE(engine.world.PrevScene->Movie.visible());
    EXPECT_TRUE(hero().visible());
    EXPECT_EQ(hero().x(), 300);
    // This is the clip in CUARTO_B, while 0.5 was set on the one in CUARTO_A, so the value has
    // been carried over.
    EXPECT_EQ(hero().alpha(), 0.5);
    EXPECT_EQ(hero().get("LastOrientation").text(), "RIGHT");
}

TEST_F(SceneTasks, TheHeroMayKeepHisSize) {
    // The size is taken along only in the last case: the first has it switched off, and the second
    // names CUARTO_A, the room he comes from, among the exceptions.
    const struct {
        bool same;
        const char* notFrom;
        double size;
    } cases[] = {{false, "", 1}, {true, "CUARTO_C;CUARTO_A", 1}, {true, "CUARTO_C", 0.5}};
    for (const auto& each : cases) {
        // Negative, so he is mirrored in this room. The 0.5 expected afterwards shows that the
        // size is taken over without the sign.
        hero().setScaleX(-0.5);
        hero().setScaleY(0.5);
        item("HERO_B").SincroSize = each.same;
        item("HERO_B").SincroSizeFilter = each.notFrom;
        perform(goTo("GO", "CUARTO_B"));
        EXPECT_EQ(hero().scaleX(), each.size) << "he still faces the way he did in that room";
        EXPECT_EQ(hero().scaleY(), each.size);
        // The next case has to start from CUARTO_A again, because the filter is about the room he
        // leaves.
        perform(goTo("BACK", "CUARTO_A"));
    }
}

TEST_F(SceneTasks, LeadToTheNamedOrThePreviousRoom) {
    engine.variables.SetVar("ROOM", "CUARTO_B");
    // Each row starts where the one before ended. Going from CUARTO_B to CUARTO_B must not make it
    // the previous room too, or the next row would not lead back to CUARTO_A.
    const struct {
        const char *action, *value, *leads, *cameFrom;
    } changes[] = {
        {"CHANGE_PREVIOUS", "", "CUARTO_A", "CUARTO_A"},  // the hero has been nowhere else
        {"CHANGE", "<ROOM>", "CUARTO_B", "CUARTO_A"},
        {"CHANGE", "CUARTO_B", "CUARTO_B", "CUARTO_A"},  // to the same room: he is only placed anew
        {"CHANGE_PREVIOUS", "", "CUARTO_A", "CUARTO_B"},
        {"CHANGE", "CUARTO_C", "CUARTO_A", "CUARTO_B"},  // no such room: all friends are aborted
    };
    for (const auto& change : changes) {
        perform(::task("GO", "SCENE", change.action, change.value));
        EXPECT_EQ(here(), change.leads) << change.action << " " << change.value;
        EXPECT_EQ(engine.world.PrevScene->Name, change.cameFrom) << change.action << " " << change.value;
        EXPECT_TRUE(room().visible() && room().alpha() == 1);
    }
    // A room that doesn't exist ends the step but not the game; the log names it.
    EXPECT_FALSE(engine.GameOver);
    EXPECT_NE(engine.log.lines.back().find("leads to no room: \"CUARTO_C\""), std::string::npos);
}

TEST_F(SceneTasks, CharactersMoveToOtherRoomsAndBecomeTheHero) {
    perform(moveCharacter("MOVE", "mcHero", "CUARTO_B"));
    EXPECT_EQ(engine.characters.GetCharacterScene("mcHero")->Name, "CUARTO_B");
    EXPECT_FALSE(item("HERO").mc.visible());
    EXPECT_TRUE(item("HERO_B").mc.visible());

    // Cleared first, so the names found below were set by this step. It does so in both rooms
    // where the character has an item, not only in the current one.
    for (Scene* scene : engine.world.Scenes) scene->ClearCurrentCharacter();
    perform(becomeHero("PLAY", "mcHero"));
    EXPECT_EQ(item("HERO").Scene->CurCharacter, "HERO");
    EXPECT_EQ(item("HERO_B").Scene->CurCharacter, "HERO_B");
}

TEST_F(SceneTasks, ChangeACharacterInEveryRoomOrOnlyInItsOwn) {
    // False must come first: HERO_B keeps AlwaysForward once it is set, and the narrow case could
    // no longer be told apart.
    for (const bool everywhere : {false, true}) {
        perform(::task("FRONT", "CHARACTER", "ALWAYS_FORWARD", "START")
                    .with(&Task::CharacterMovieName, "mcHero")
                    .with(&DirectingFigure::AllCharacterItems, everywhere));
        EXPECT_TRUE(item("HERO").AlwaysForward);
        EXPECT_EQ(item("HERO_B").AlwaysForward, everywhere);
    }
}

TEST_F(SceneTasks, DecideWhatThePlayerMayDo) {
    const auto mouse = [](const char* action, const char* value = "") {
        return ::task("MOUSE", "MOUSE_STATE", action, value);
    };
    // Sums up the blocks in one text. "BOX " means that the mouse, walking and the inventory are
    // blocked, with BOX still listed for the menu; "any walk items bar" means that nothing is
    // blocked.
    const auto allowed = [&] {
        const InputBlocks& now = engine.blocks;
        return std::string(now.MouseDisabled ? "" : "any ") + (now.WalkBlocked ? "" : "walk ") +
               (now.MenuSceneBlocked ? now.EnabledMenuItems + " " : "items ") +
               (now.InventoryBlocked ? now.EnabledInventoryItems : "bar");
    };
    // The blocks last from step to step. Disabling WALK, for instance, leaves BOX and HAMMER from
    // the step before.
    const struct {
        Step step;
        const char* allowed;
    } steps[] = {
        {allowOnly("CHASE", "BOX", "ANY"), "any BOX bar"},
        {allowOnly("FLIGHT", "BOX", "HAMMER").with(&AllowingInput::WalkBlocked, false),
         "any walk BOX HAMMER"},
        {mouse("WALK", "DISABLED"), "any BOX HAMMER"},
        {mouse("INVENTORY", "ENABLED"), "any BOX bar"},
        {mouse("TOTAL", "DISABLED"), "BOX "},
        {mouse("ENABLED"), "any walk items bar"},
        {mouse("DISABLED_TOTAL"), " "},
        {mouse("CHARACTER_ENABLED").with(&Task::CharacterMovieName, "CURRENT_CHARACTER"),
         "any walk items bar"},
    };
    for (const auto& each : steps) {
        perform(each.step);
        EXPECT_EQ(allowed(), each.allowed);
    }
}

TEST_F(SceneTasks, EarlierHintsCountAsDone) {
    for (const char* name : {"FIRST", "SECOND", "THIRD"}) engine.hints.AddHint(name);
    // Hints count in the order they were added, and the named one stays open. An unknown name, as
    // in the next step, must mark nothing rather than all three.
    perform(skipHintsBefore("KNOWS", "THIRD"));
    perform(skipHintsBefore("NOTHING", "NO_HINT"));
    EXPECT_EQ(engine.flags.Actions, (std::vector<std::string>{"FIRST", "SECOND"}));
}

TEST_F(SceneTasks, ChangeTheMusicOfTheNamedRoom) {
    Friend& there = script("THERE", [](Script& s) {
        s.start(music("A", "intro_shooter").with(&ChangingScene::SceneName, "CUARTO_B"));
    });
    engine.scheduler.Start(&there);
    stage.run(3);
    EXPECT_EQ(engine.world.GetScene("CUARTO_B")->AmbientalSound, "intro_shooter");
    EXPECT_FALSE(engine.music.SceneMusicChannel) << "the player is in another room";
    perform(goTo("GO", "CUARTO_B"));
    // Entering the room may have started its music already. Silence first makes sure that the
    // channel found below comes from the step.
    engine.music.StopAllSounds();
    engine.scheduler.Start(&there);
    stage.run(3);
    EXPECT_TRUE(engine.music.SceneMusicChannel) << "the player is in that room now";
    // Without a SceneName the step applies to the room the player is in.
    perform(music("A", "fondo_celda"));
    EXPECT_EQ(engine.world.curScene->AmbientalSound, "fondo_celda");
    EXPECT_TRUE(engine.music.SceneMusicChannel);
}

// After an hour of play. A faster player gets more points.
TEST(FinishGame, LeadsToTheLastPage) {
    Game game;
    game.play();
    // That is 90000, an hour at 25 a second. It must be set before the last step starts, because
    // the points depend on it.
    game.engine.progress.NewVersion2 = 25 * 60 * 60;
    Friend* last = game.engine.world.FindItemByName("DELAY_CUARTO_INICIO")->AddFriend("LAST");
    Script(last).start(task("FIN_JUEGO", "FINISH_GAME", "", "Ganaste").with(&EndingGame::EndSceneName, ""));
    // Stops the opening's own friends, which would otherwise still be running beside the last one.
    game.engine.scheduler.AbortAll();
    game.engine.scheduler.Start(last);

    // No frame is run before this, so Start itself must already have led to the page.
    EXPECT_EQ(game.stage.root().section(), "Scene 2");
    EXPECT_EQ(game.stage.root().label(), "Ganaste");
    EXPECT_EQ(game.engine.progress.Puntaje, 123333);
    // The sum of the digits of Puntaje, 15.
    EXPECT_EQ(game.engine.progress.pais, 1 + 2 + 3 + 3 + 3 + 3);
    // The stage must still be able to run after the game has ended.
    game.stage.run(5);
}

}  // namespace
