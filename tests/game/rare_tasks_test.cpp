/*
 * Tries kinds of tasks one at a time in a small room, and checks the flags, clips and settings
 * they change. Most tests write a short script, start it, let some frames pass and look at the
 * result, often at flags that show which steps were reached. Where a task acts at once, no frames
 * are run, and the script is stopped so that the next one can start. The tests of item families
 * and phrases further down work partly without tasks, on the objects themselves.
 */
#include "cell.h"
#include "characters/depth.h"
#include "characters/sort_rule.h"
#include "dialogs/phrases.h"
#include "inventory/inventario.h"
#include "one_room.h"
#include "shell/pause.h"
#include "tasks/task_slots.h"
#include "tasks/watchers.h"
#include "world/flags.h"
#include "world/variables.h"

// Kinds of tasks that the rooms of this game don't use.

namespace {

struct Rare : OneRoom {
    using OneRoom::OneRoom;

    // Runs one step, and returns its friend.
    Friend& run(Step step, int frames = 3) {
        Friend& record = script("RARE", [&](Script& s) { s.start(std::move(step)); });
        // Starts it as the main friend, so a test can go on only after it has ended or been
        // aborted. The friend is returned because its State tells whether it still runs.
        engine.scheduler.Start(&record);
        stage.run(frames);
        return record;
    }
    std::string side(const char* figure = "HERO") { return item(figure).mc.get("LastOrientation").text(); }
    bool isSet(const char* flag) { return engine.flags.HasFlag(flag); }
};

// --- what comes next

TEST(RareTasks, JumpIntoTheMiddleOfAnotherFriend) {
    Rare game;
    game.script("OTHER", [](Script& s) {
        s.start(setFlag("ONE", "ONE"))
            .after("ONE", setFlag("TWO", "TWO"))
            .after("TWO", setFlag("THREE", "THREE"));
    });
    // The jump leads to the second of three tasks. The first must be left out and the third must
    // follow as usual, while the rest of this friend is given up.
    Friend& first = game.script("FIRST", [](Script& s) {
        s.start(task("JUMP", "JUMP_FRIEND")
                    .with(&Jumping::JumpItemName, "DELAY_CUARTO_A")
                    .with(&Jumping::JumpFriendName, "OTHER")
                    .with(&Jumping::JumpStartTask, "TWO"))
            .after("JUMP", setFlag("STAYED", "STAYED"));
    });
    game.engine.scheduler.Start(&first);
    game.stage.run(10);
    EXPECT_FALSE(game.isSet("ONE"));
    EXPECT_TRUE(game.isSet("TWO"));
    EXPECT_TRUE(game.isSet("THREE"));
    EXPECT_FALSE(game.isSet("STAYED"));
    // The friend that was jumped to has ended as well, and nothing holds the main flow any longer.
    EXPECT_FALSE(game.engine.tasks.curFlowFriend);
}

TEST(RareTasks, EndTheMainFriendBeforeItsNextTask) {
    Rare game;
    Friend& record = game.script("RARE", [](Script& s) {
        // The next task is there to show that it isn't reached, since its flag stays unset.
        s.start(task("END", "FINISH_MAIN_FLOW")).after("END", setFlag("STAYED", "STAYED"));
    });
    game.engine.scheduler.Start(&record);
    game.stage.run(5);
    EXPECT_FALSE(game.isSet("STAYED"));
    EXPECT_FALSE(game.engine.tasks.curFlowFriend);
}

TEST(RareTasks, WaitForAFlagButNotForEver) {
    Rare game;
    const auto wait = [](int limit) {
        return task("WAIT", "WAIT_FOR_ACTION", "", "BELL").with(&AwaitingFlag::WaitLimitFrames, limit);
    };
    // A limit of 0 means none, so the friend still waits after 100 frames and ends only once the
    // flag is set.
    Friend& patient = game.run(wait(0), 100);
    EXPECT_TRUE(patient.State);
    game.engine.flags.SetFlag("BELL");
    game.stage.run(5);
    EXPECT_FALSE(patient.State);

    // Without this, the second wait would find the flag set and end at once, whatever its limit.
    game.engine.flags.ClearFlag("BELL");
    // With a limit of 20 it still waits after 15 frames, and has given up after 30 although the
    // flag never came.
    Friend& hurried = game.run(wait(20), 15);
    EXPECT_TRUE(hurried.State);
    game.stage.run(15);
    EXPECT_FALSE(hurried.State);
}

TEST(RareTasks, PauseUntilThePlayerGoesOn) {
    for (const bool playerWasFaster : {false, true}) {
        Rare game;
        Friend& record = game.script("RARE", [](Script& s) {
            s.start(task("PAUSE", "PAUSE_GAME")).after("PAUSE", setFlag("ON", "ON"));
        });
        game.engine.scheduler.Start(&record);
        // The player asks for a pause before the task gets its turn. Since a second request ends a
        // pause, the task must not simply ask again, or the game would go on.
        if (playerWasFaster) game.engine.pause.RequestPause();
        game.stage.run(50);
        EXPECT_EQ(game.engine.progress.GameState, Progress::GameStatePaused);
        EXPECT_FALSE(game.isSet("ON"));
        // Ends the pause, and with it the wait of the task.
        game.engine.pause.RequestPause();
        game.stage.run(5);
        EXPECT_TRUE(game.isSet("ON"));
    }
}

// --- characters

TEST(RareTasks, CharactersTurnToItems) {
    // The box is at about 200 across. Standing left of it the hero turns right, and standing below
    // it he shows his back. In the last case he is 40 to the side but much further below, and the
    // larger distance decides.
    const struct {
        double x, y;
        const char* side;
    } cases[] = {
        {100, 340, "RIGHT"}, {300, 340, "LEFT"}, {200, 300, "FRONT"}, {200, 395, "BACK"}, {240, 480, "BACK"}};
    for (const auto& [x, y, side] : cases) {
        Rare game;
        game.item("HERO").mc.setPlace({x, y});
        game.run(task("WATCH", "WATCH", "ITEM").with(&Task::ItemName, "BOX"));
        EXPECT_EQ(game.side(), side) << x << " " << y;
    }
}

TEST(RareTasks, LockAnExpressionInEveryRoom) {
    Rare game;
    // The lock is given once and must reach the hero of the other room too.
    game.run(task("LOCK", "EXPRESION", "LOCK", "Triste"));
    EXPECT_EQ(game.item("HERO").LockedExpresion, "Triste");
    EXPECT_EQ(game.item("HERO_B").LockedExpresion, "Triste");
    game.run(task("UNLOCK", "EXPRESION", "UNLOCK"));
    EXPECT_EQ(game.item("HERO_B").LockedExpresion, "");
    // Unlocking leaves the usual expression alone.
    EXPECT_EQ(game.item("HERO_B").NormalExpresion, "Normal");
}

TEST(RareTasks, AlignClipsAndSwapTheirDepths) {
    Rare game;
    Clip hero = game.item("HERO").mc, box = game.item("BOX").mc;
    // Kept from before the task, to see that aligning in one direction leaves the other as it was.
    const double y = box.y();
    game.run(task("ALIGN", "ALIGN", "X")
                 .with(&Task::MovieName, "mcHero")
                 .with(&Aligning::TargetMovieName, "mcBox"));
    EXPECT_EQ(box.x(), hero.x());
    EXPECT_EQ(box.y(), y);
    // The word tells where the character goes, in front of the box or behind it. The last "FRONT"
    // finds the order right already and must not swap the two again.
    for (const char* place : {"FRONT", "BACK", "FRONT", "FRONT"}) {
        Step step = task("PLACE", "CHARACTER_POSITION", place)
                        .with(&Task::MovieName, "mcBox")
                        .with(&Task::sortDepths, false);
        Friend& record = game.script("PLACE", [&](Script& s) { s.start(std::move(step)); });
        game.engine.scheduler.Start(&record);
        // The task has done its work as soon as it starts, so no frame is run. Depth sorting is
        // switched off in the step, as it could change the order by itself.
        EXPECT_EQ(hero.index() > box.index(), std::string(place) == "FRONT") << place;
        game.engine.scheduler.AbortAll();
    }
}

TEST(RareTasks, ACharacterFacesTheOppositeWayToAnItem) {
    Rare game;
    // The box is said to face left, so the opposite for the hero is right, in spite of the "FRONT"
    // given to the task.
    game.item("BOX").mc.set("LastOrientation", "LEFT");
    game.run(task("TURN", "POSITION", "DYNAMIC", "FRONT")
                 .with(&Task::CharacterName, "HERO")
                 .with(&Task::ItemName, "BOX")
                 .with(&TakingSide::PositionType, "LATERAL_OPPOSITE"));
    EXPECT_EQ(game.side(), "RIGHT");
}

// --- switches of the whole game

TEST(RareTasks, SwitchesOfTheGame) {
    Rare game;
    Engine& engine = game.engine;
    // All cases run in the same game, so their order matters. Each "off" comes before its "on", or
    // the "on" would prove nothing, and the task that leaves the game has to be the last.
    const struct {
        const char *type, *action;
        Value value;
        std::function<bool()> holds;
    } cases[] = {
        {"SCORE_TIMER", "STOP", "", [&] { return !engine.progress.ProcessScoreTimer; }},
        {"SCORE_TIMER", "START", "", [&] { return engine.progress.ProcessScoreTimer; }},
        {"FRAME_RATE", "", 10, [&] { return engine.stage.frameRate() == 10; }},
        {"PROXIMITY", "DISABLED", "", [&] { return !engine.depth.CheckProximity; }},
        {"PROXIMITY", "ENABLED", "", [&] { return engine.depth.CheckProximity; }},
        {"TEST_MODE", "", true, [&] { return engine.document.TestMode; }},
        {"POOL", "STATE", true, [&] { return engine.phrases.TrackAttempts; }},
        {"POOL", "COUNTER_STATE", true, [&] { return engine.phrases.AttemptPhrases; }},
        {"DATA", "REMOVE", "", [] { return true; }},
        {"WRITE_LOG", "", "", [] { return true; }},
        {"SHOW_VISIBILITY_LOG", "", "", [] { return true; }},
        {"DISFRAZ", "", "", [] { return true; }},
        {"MORVELTE_SHOW_MASK", "SMALL", "", [] { return true; }},
        {"EXIT_APPLICATION", "", "", [&] { return engine.stage.exitCode() == 0; }},
    };
    for (const auto& c : cases) {
        const Friend& record = game.run(task("SWITCH", c.type, c.action, c.value), 5);
        EXPECT_TRUE(c.holds()) << c.type << " " << c.action;
        // Each friend must have ended after five frames, which is all that is checked where the
        // condition is simply true. The exception is the task that leaves the game, whose friend
        // never gets to its end.
        EXPECT_EQ(record.State != 0, c.type == std::string("EXIT_APPLICATION")) << c.type;
    }
}

TEST(RareTasks, HideAndShowTheOptionsButton) {
    Cell cell;
    Clip button = cell.root.child("mcSetupGame");
    cell.task("SETUP_BUTTON", "HIDE").Start();
    // The button becomes fully transparent, so its alpha is what to look at.
    EXPECT_EQ(button.alpha(), 0);
    cell.task("SETUP_BUTTON", "SHOW").Start();
    EXPECT_EQ(button.alpha(), 1);
}

TEST(RareTasks, OpenWebPagesExceptDuringAChase) {
    std::string opened;
    // Takes the place of the browser, so the page is only noted down.
    Game game(wendral("CUARTO_INICIO"), {.openAddress = [&](const std::string& page) { opened = page; }});
    game.play();
    const auto open = [&](const char* action, const char* value) {
        Friend* record = game.engine.world.GetItem("DELAY_CUARTO_INICIO")->AddFriend("LINK");
        record->AddTask("LINK", "LINK_YOUTUBE", action, value, "START").Start();
        // Empties the note for the next call. An address left from an earlier one would otherwise
        // look like a page opened during the chase.
        return std::exchange(opened, "");
    };
    EXPECT_EQ(open("URL", "https://example.org/"), "https://example.org/");
    // Without "URL" the value is a name that is put into an address. Its slash is written as %2F,
    // or it would start a new part of the path.
    EXPECT_EQ(open("", "a/b"), "https://www.youtube.com/user/a%2Fb");
    game.engine.watchers.TimerRunning = true;
    EXPECT_EQ(open("URL", "https://example.org/"), "");
}

TEST(RareTasks, ChangeTextFields) {
    Rare game;
    const char* path = "Main.Root.mcTimer.txtTimer";
    // The variable holds the path of the field, so the field can be given by its path or by the
    // variable, the latter in three spellings.
    game.engine.variables.SetVar("FIELD", path);
    for (const char* field : {path, "FIELD", "*FIELD", "<FIELD>"}) {
        const auto write = [&](const char* action, const char* text) {
            game.run(task("WRITE", "DYNAMIC_TEXT", action, field).with(&ChangingText::TextValue, text));
            return game.stage.root().child("mcTimer").child("txtTimer").text();
        };
        // The three steps build on each other: "Boo" is set, "!" is added to it, and then all is
        // cleared.
        EXPECT_EQ(write("SET", "Boo"), "Boo") << field;
        EXPECT_EQ(write("CONCAT", "!"), "Boo!") << field;
        EXPECT_EQ(write("CLEAR", ""), "") << field;
    }
}

TEST(RareTasks, SwitchSortRulesOnAndOff) {
    Rare game("Spanish", [](RoomScript& room) {
        room.thing("DOOR", "mcDoor");
        room.thing("WINDOW", "mcWindow");
        room.frontToBack("RULE_DOOR", {"DOOR", "WINDOW"});
    });
    SortRule& rule = *game.engine.world.curScene->GetSortRule("RULE_DOOR");
    Clip door = game.item("DOOR").mc, window = game.item("WINDOW").mc;
    const auto sort = [&](const char* action, const char* state) {
        // Puts the door behind the window first, against the rule. If it is in front afterwards,
        // the rule has been applied by this very step.
        if (door.index() > window.index()) door.swap(window);
        Step step = task("SORT", "SORT_RULE", action, state)
                        .with(&Sorting::SceneName, "CURRENT_SCENE")
                        .with(&Sorting::SortRuleName, "RULE_DOOR")
                        .with(&Task::sortDepths, false);
        Friend& record = game.script("SORT", [&](Script& s) { s.start(std::move(step)); });
        game.engine.scheduler.Start(&record);
        // Frees the main flow for the next call. No frame has been run, so the task has to sort as
        // soon as it starts.
        game.engine.scheduler.AbortAll();
        return door.index() > window.index();
    };
    EXPECT_FALSE(sort("STATE", "DISABLED"));
    EXPECT_FALSE(rule.Enabled);
    // Sorts although the rule is still disabled, as it is asked for directly.
    EXPECT_TRUE(sort("PROCESS", ""));
    // Enabling the rule sorts at once, without another "PROCESS".
    EXPECT_TRUE(sort("STATE", "ENABLED"));
}

// --- families of rooms and items

TEST(RareTasks, AFamilyOfRoomsLeadsToItsCurrentOne) {
    Rare game;
    // Names the room in which the family is at present. The task below is given the family alone
    // and has to find the room from it.
    game.engine.world.AddSceneGroup("HOUSE", "CUARTO_B", "mcHero");
    game.run(task("GO", "SCENE", "CHANGE_FAMILY").with(&ChangingScene::Family, "HOUSE"));
    EXPECT_EQ(game.engine.world.curScene->Name, "CUARTO_B");
    EXPECT_EQ(game.engine.world.curScene->SceneFamily, "HOUSE");
}

TEST(ItemFamilies, AreCompleteOnceAllHaveBeenCarried) {
    Rare game("Spanish", [](RoomScript& room) {
        room.thing("KEY", "mcKey");
        room.thing("COIN", "mcCoin");
    });
    World& world = game.engine.world;
    EXPECT_FALSE(world.IsFamilyComplete("TREASURE")) << "it has no items";
    Item &key = game.item("KEY"), &coin = game.item("COIN");
    // Written in other letters than in the questions, so capitals must not matter.
    key.Family = coin.Family = "Treasure";
    game.engine.inventory.AddItem(&key);
    EXPECT_FALSE(world.IsFamilyComplete("TREASURE"));
    game.engine.inventory.AddItem(&coin);
    EXPECT_TRUE(world.IsFamilyComplete("TREASURE"));
    // What counts is that an item has been carried once, not that it is still in the bar.
    game.engine.inventory.RemoveItem(&key);
    EXPECT_TRUE(world.IsFamilyComplete("TREASURE")) << "the key has been used up";
}

// --- phrases

TEST(Phrases, TakeTurnsAndMayWaitForSeveralFailures) {
    Phrases phrases;
    PhraseGroup& group = phrases.AddPhraseGroup("NO");
    for (const char* text : {"No.", "No!", "NO!"}) group.AddPhrase(text);
    phrases.AddPhraseGroup("AGAIN").AddPhrase("Still no.");
    // Reads the second entry, where the phrases added with a single text are found.
    const auto next = [&] { return phrases.NextPhrase(group).Messages[1]; };
    std::string said;
    for (int i = 0; i < 4; i++) said += next();
    // Four calls for three phrases, so the fourth begins again with the first.
    EXPECT_EQ(said, "No.No!NO!No.");
    // The chance is spread over the three phrases: 0.34 times 3 is 1.02 and gives the second,
    // 0.999 gives the last. The final 0.0 leaves the group just after "No.", so "No!" is due next.
    for (const auto& [chance, text] : {std::pair{0.999, "NO!"}, {0.34, "No!"}, {0.0, "No."}}) {
        group.RandomizePhrase(chance);
        EXPECT_EQ(next(), text);
    }

    group.Counted = phrases.AttemptPhrases = true;
    group.RepeatGroup = "AGAIN";
    // These are not real items. They may be compared but never read through, which is all that
    // counting failures needs.
    Item* things[] = {reinterpret_cast<Item*>(8), reinterpret_cast<Item*>(16)};
    const auto fail = [&](int used) { phrases.attempts.Process(things[used], things[0], true); };
    // Uses the first, the second and again the first on the same thing, so no pair fails twice in
    // a row.
    for (int i = 0; i < 3; i++) fail(i % 2);
    EXPECT_EQ(next(), "") << "nothing is said after three failures";
    fail(1);
    // The fourth failure brings an answer. It is the second phrase, so the silence before it has
    // used none up.
    EXPECT_EQ(next(), "No!");
    // The same pair fails four times in a row, and the other group answers instead.
    for (int i = 0; i < 4; i++) fail(0);
    EXPECT_EQ(next(), "Still no.") << "the same two items again and again";
    // An attempt that doesn't fail ends the count, and there is nothing to say.
    phrases.attempts.Process(things[0], things[0], false);
    EXPECT_EQ(next(), "");
}

TEST(Phrases, AnswerItemsThatNothingAccepts) {
    Rare game("Spanish", [](RoomScript& room) {
        room.thing("DOOR", "mcDoor");
        room.thing("KEY", "mcKey");
    });
    Engine& engine = game.engine;
    // This friend answers when nothing else does. Its flag shows whether it was called.
    engine.tasks.NoFriendHandle =
        &game.script("NOFRIEND_HANDLE", [](Script& s) { s.start(setFlag("ANSWERED", "ANSWERED")); });
    engine.inventory.ShowInventory(true);
    engine.inventory.AddItem(&game.item("KEY"));
    // Takes the key in hand again each time, since the first use may have put it back.
    const auto useOnDoor = [&] {
        engine.inventory.SelectItem(&game.item("KEY"));
        game.stage.tap(310, 210);
        game.stage.run(3);
        return game.isSet("ANSWERED");
    };
    EXPECT_FALSE(useOnDoor());
    engine.phrases.TrackAttempts = true;
    EXPECT_TRUE(useOnDoor());
    // The use before tracking was switched on isn't counted, so this is one and not two.
    EXPECT_EQ(engine.phrases.attempts.FailCount, 1);
}

}  // namespace
