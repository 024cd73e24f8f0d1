/*
 * Replaces the script of the game's first room with small ones and checks what the script builder
 * makes of them, how the tasks then play, and what the content check reports. The builder's tests
 * compare task fields or an outline of which task follows which. The playing tests start single
 * steps and look at the figures some frames later. The content tests run deliberately mistaken
 * scripts and compare each report with its distance from a marked line, so the layout of those
 * scripts is part of the test.
 */
#include "rooms/script.h"

#include "dialogs/hints.h"
#include "engine/log.h"
#include "floor.h"
#include "rooms/check_content.h"
#include "world/flags.h"
#include "world/input_blocks.h"

namespace {

// A game whose first room has another script.
template <void (*script)(RoomScript&)>
struct WithRoom : LoadedGame {
    // `setup` is static because it runs before the base class exists.
    WithRoom() : LoadedGame(setup()) {}

    static Engine::Setup setup() {
        Engine::Setup game = wendral();
        // Static, so that the changed rooms outlive this call. Each script makes its own instance
        // of the template, and so has its own list, untouched by the other tests.
        static std::vector<Room> rooms(game.rooms.begin(), game.rooms.end());
        // The script is a template argument, so the lambda can call it without capturing anything.
        rooms[0].Start = [](Engine& engine) {
            RoomScript room(engine);
            script(room);
        };
        game.rooms = rooms;
        return game;
    }
    Task* task(std::string_view record, std::string_view name) {
        // Friends made with `room.queued` belong to this item. The record must exist, as its
        // pointer is used unchecked.
        return engine.world.FindItemByName("DELAY_CUARTO_INICIO")->FindFriend(record)->findTask(name);
    }
};

// Asks whether a text could be made from two languages alone. Within a concept a failed
// construction gives false instead of stopping the build, so the assertion below can demand that
// it fails.
template <class T>
concept TakesTwoLanguages = requires {
    T{"Hola", "Hello"};
};
static_assert(!TakesTwoLanguages<Text>);

constexpr Text Hello{
    .es = "Hola", .en = "Hello", .pt = "Olá", .fr = "Salut", .de = "Hallo", .it = "Ciao", .ru = "Привет"};

void Branches(RoomScript& room) {
    // `named` creates tasks without a predecessor, which start only when a decision leads to them.
    // NADA needs no task of its own: it is the way that goes nowhere.
    room.queued("BRANCHES")
        .start(decide("DECIDE").when("HAVE@KEY", "OPEN").otherwise("NADA"))
        .named(nothing("OPEN").wait(5), nothing("KNOCK"))
        .afterAny({"OPEN", "KNOCK"}, say("HELLO", Hello).facing("LEFT").with(&Speaking::PopUpFontSize, 18))
        .after("HELLO", say("HELLO_AGAIN", Hello));
    room.floor();
}

}  // namespace

TEST(Script, CreatesTasksWithTheirFields) {
    WithRoom<Branches> game;
    Task* decide = game.task("BRANCHES", "DECIDE");
    EXPECT_TRUE(decide->IsStartTask);
    const std::vector<BranchCase>& cases = decide->as<Branching>()->Conditions;
    ASSERT_EQ(cases.size(), 2u);
    EXPECT_EQ(cases[0].Target, "OPEN");
    // `otherwise` is stored as one more case, with the condition ELSE, behind those from `when`.
    EXPECT_EQ(cases[1].Condition, "ELSE");

    Task* open = game.task("BRANCHES", "OPEN");
    EXPECT_TRUE(open->Launched);
    EXPECT_EQ(open->WaitFramesAtEnd, 5);

    Task* hello = game.task("BRANCHES", "HELLO");
    // HELLO comes after other tasks, so it isn't marked as launched. `afterAny` puts its
    // predecessors in `AltPrev`, already resolved to the tasks themselves.
    EXPECT_FALSE(hello->Launched);
    ASSERT_EQ(hello->AltPrev.size(), 2u);
    EXPECT_EQ(hello->AltPrev[0].Task, open);
    EXPECT_EQ(hello->Message(), "Hola");
    EXPECT_EQ(hello->Messages[7], "Привет");
    EXPECT_EQ(hello->Position, "LEFT");
    EXPECT_EQ(hello->as<Speaking>()->PopUpFontSize, 18);
    // The script gives HELLO no wait of its own; the 5 comes from the builder, with HELLO_AGAIN
    // speaking right behind it.
    EXPECT_EQ(hello->WaitFramesAtEnd, 5) << "no pause before the next line";
}

namespace {

// What a friend does, in order: each task with what comes before it.
std::string outline(const Friend& record) {
    std::string text;
    for (const Task* task : record.Tasks) {
        // A task with several predecessors gets them all on its line, and one without any stands
        // alone. Those from `afterAny` are kept elsewhere and don't appear.
        for (const Predecessor& before : task->Prev) text += before.Name + " > ";
        text += task->ID + "\n";
    }
    return text;
}

void Prize(RoomScript& room) {
    // The steps given to `noteFound` hang on the task named first, beside the one that hides the
    // note. `advert` takes no name and continues from the last task, DUMMY_ANUNCIO, while `defeat`
    // begins at the task it is told, GOLPEA.
    room.queued("PRIZE")
        .start(pose("AGACHA_PERFIL", "CURRENT_CHARACTER", "AgachaPerfil").wait(10))
        .noteFound("AGACHA_PERFIL", "HOJA", face("CHAR_RIGHT", "RIGHT"))
        .after("CHAR_RIGHT", nothing("DUMMY_ANUNCIO"))
        .advert()
        .named(nothing("GOLPEA"))
        .defeat("GOLPEA", "Jack", show("HOJA"));
    room.floor();
    room.thing("HOJA", "mcCuchara");
}

}  // namespace

TEST(Script, AddsTheTasksOfNotesAdvertsAndDefeats) {
    WithRoom<Prize> game;
    // The order of the lines matters as well: DELAY_INTRO stands ahead of DUMMY_ANUNCIO, though
    // both follow CHAR_RIGHT. MUESTRA_ANUNCIO and GOLPEA have no predecessor and wait to be
    // launched.
    EXPECT_EQ(outline(*game.engine.world.FindItemByName("DELAY_CUARTO_INICIO")->FindFriend("PRIZE")),
              "AGACHA_PERFIL\n"
              "AGACHA_PERFIL > OCULTA_HOJA\n"
              "AGACHA_PERFIL > CHAR_RIGHT\n"
              "CHAR_RIGHT > DELAY_INTRO\n"
              "CHAR_RIGHT > DUMMY_ANUNCIO\n"
              "DUMMY_ANUNCIO > REQUEST_AD\n"
              "REQUEST_AD > DECIDE_ADS_RETURNED\n"
              "MUESTRA_ANUNCIO\n"
              "GOLPEA\n"
              "GOLPEA > REINICIA_JUEGO\n"
              "REINICIA_JUEGO > SCREEN_PERDISTE\n"
              "REINICIA_JUEGO > MUESTRA_HOJA\n"
              "SCREEN_PERDISTE > REACTIVA_SONIDO\n");
}

namespace {

// A doll in its bed, that comes with its remote control.
void Doll(RoomScript& room) {
    room.floor();
    room.thing("MANDO", "mcFuelle");
    room.thing("MUNECA", "mcCuchara");
    // The items to take come from the extra steps, not from the thing that is tapped. With none of
    // these steps naming a predecessor, `pickUp` decides what each one waits for.
    room.thing("CAMA", "mcRavida")
        .pickUp("CHAR_GSTOP_AGACHA_PERFIL", "AgachaPerfil", "RIGHT", take("GANA_MUNECA", "MUNECA"),
                take("GANA_MANDO", "MANDO"), hide("OCULTA_CAMA", "CAMA"), face("ORIENTA_FRONT", "FRONT"))
        .after("ORIENTA_FRONT", say("MSJ", Hello));
}

}  // namespace

TEST(Script, PicksUpSeveralItemsAtOnce) {
    WithRoom<Doll> game;
    const Friend& record = *game.engine.world.FindItemByName("CAMA")->MouseFriend;
    // The bed is hidden as soon as the hero has bent down, together with TOMA_CAMA. Both gains and
    // the turn to the front wait for EN_MANO_CAMA.
    EXPECT_EQ(outline(record),
              "CAMINAR\n"
              "CAMINAR > CHAR_GSTOP_AGACHA_PERFIL\n"
              "CHAR_GSTOP_AGACHA_PERFIL > TOMA_CAMA\n"
              "CHAR_GSTOP_AGACHA_PERFIL > EN_MANO_CAMA\n"
              "EN_MANO_CAMA > GANA_MUNECA\n"
              "EN_MANO_CAMA > GANA_MANDO\n"
              "CHAR_GSTOP_AGACHA_PERFIL > OCULTA_CAMA\n"
              "EN_MANO_CAMA > ORIENTA_FRONT\n"
              "ORIENTA_FRONT > MSJ\n");
    // The positions follow the outline above: 3 is EN_MANO_CAMA, 4 and 5 are the two gains.
    EXPECT_EQ(record.Tasks[3]->ItemName, "MUNECA") << "he holds up the doll, not its bed";
    EXPECT_TRUE(record.Tasks[4]->as<Carrying>()->ForceAddSound);
    EXPECT_FALSE(record.Tasks[5]->as<Carrying>()->ForceAddSound) << "the tune plays only once";
}

namespace {

struct Actors : Floor {
    // Plays a single step as a friend of its own, numbered so that no two share a name. Whatever
    // still runs is aborted before `Start`; the other way round, the new friend would be stopped
    // too.
    void begin(const Step& step) {
        Item* owner = engine.world.GetItem("DELAY_CUARTO_INICIO");
        Friend* record = owner->AddFriend("WORD" + std::to_string(++number));
        Script(record).start(step);
        owner->PrepareFriends();
        engine.scheduler.AbortAll();
        engine.scheduler.Start(record);
    }
    // Read from the clip, so this is the way the figure really stands, not what the task asked
    // for.
    std::string side(const Item* figure) { return figure->mc.get("LastOrientation").text(); }
    std::string headOf(const Item* figure) { return figure->mc.child("mcCabeza").label(); }
    int number = 0;
};

}  // namespace

TEST(Script, OtherCharactersWalkAndTurn) {
    Actors game;
    const Point heroStood = game.placeOf(game.hero);

    // `by` takes the name of a clip here and the name of an item further down; both mean the same
    // guard.
    game.begin(walkTo("WALK", game.mark({300, 350})).by("mcGuard").facing("FRONT"));
    game.stage.run(60);
    EXPECT_EQ(game.placeOf(game.guard), (Point{300, 350}));
    EXPECT_EQ(game.side(game.guard), "FRONT");

    game.begin(face("TURN", "LEFT").by("GUARD"));
    game.stage.run(2);
    EXPECT_EQ(game.side(game.guard), "LEFT");

    game.begin(walkUpTo("CATCH", "mcWendralman").by("mcGuard"));
    game.stage.run(100);
    // The guard halts 62 to one side of the hero. The distance is taken without its sign, as
    // either side will do.
    EXPECT_NEAR(std::abs(game.placeOf(game.guard).x - heroStood.x), 62, 1e-9);
    EXPECT_EQ(game.placeOf(game.hero), heroStood);
    // Standing face to face, the two must look in opposite directions.
    EXPECT_NE(game.side(game.guard), game.side(game.hero));
}

TEST(Script, ItemsIgnoreTapsAndBlockTheFloor) {
    Actors game;
    Item& spoon = *game.engine.world.GetItem("CUCHARA");
    const auto state = [&] {
        // Only what departs from the usual state is added, so each expected text also demands that
        // the other settings are off.
        return std::string(game.engine.blocks.CanTap(spoon) ? "answers taps" : "ignores taps") +
               (spoon.BaseBlocked ? ", in the way" : "") + (spoon.AlwaysForward ? ", in front" : "");
    };
    // All steps act on the same spoon, in pairs: the second of a pair takes back what the first
    // did, and the next pair relies on that.
    const struct {
        Step step;
        const char* then;
    } steps[] = {
        {blockFloor("BLOCK", "CUCHARA"), "answers taps, in the way"},
        {freeFloor("FREE", "CUCHARA"), "answers taps"},
        {keepInFront("FRONT", "CUCHARA"), "answers taps, in front"},
        {keepInFront("AS_BEFORE", "CUCHARA", false), "answers taps"},
        {ignoreTaps("IGNORE", "CUCHARA"), "ignores taps"},
        {answerTaps("ANSWER", "CUCHARA"), "answers taps"},
    };
    for (const auto& each : steps) {
        game.begin(each.step);
        game.stage.run(3);
        EXPECT_EQ(state(), each.then);
    }
}

// They change back with the text, even if the player taps it away.
TEST(Script, FacesChangeWhileTheTextShows) {
    Actors game;
    const auto faces = [&] { return game.headOf(game.guard) + " " + game.headOf(game.hero); };
    game.begin(say("BOO", Hello).by("GUARD").looks("Enojado").heroLooks("Asusta").aside(0, 40));
    game.stage.run(10);
    EXPECT_EQ(faces(), "Enojado Asusta");
    // Closes the balloon early, as a tap would. Both faces must go back although the text hasn't
    // run its time.
    game.engine.balloons.ClosePanel();
    game.stage.run(2);
    EXPECT_EQ(faces(), "Normal Normal");
}

namespace {
void Chased(RoomScript& room) {
    room.chase("GHOST", 2);
    // The delay keeps this friend running once it has started, so that it can still be seen as the
    // current one.
    room.queued("DELAY_ATRAPA_GHOST").start(nothing("BOO").wait(50));
    room.floor();
}
}  // namespace

TEST(Script, CatchesTheHeroAfterTheTimeOfAChase) {
    WithRoom<Chased> game;
    game.stage.run(5);
    // A reference to the engine's own pointer, so it follows each change of the current friend. A
    // copy would go on naming the one from frame 5.
    Friend* const& running = game.engine.tasks.curFlowFriend;
    game.engine.flags.SetFlag("ACTIVA_TIMER_GHOST");
    // The chase lasts 2 times 26 = 52 frames from the flag on. After 51 another friend must still
    // be running, and the next frame brings the catch.
    game.stage.run(2 * 26 - 1);
    ASSERT_TRUE(running);
    EXPECT_NE(running->Name, "DELAY_ATRAPA_GHOST");
    EXPECT_TRUE(game.stage.root().child("mcTimer").visible());
    game.stage.run(1);
    EXPECT_EQ(running->Name, "DELAY_ATRAPA_GHOST") << "in any room, whatever was running there";
}

namespace {

// Counts down to the statement that can't be built, so nothing may be inserted between here and
// there. The same goes for the two constants below.
const int misplaced = __LINE__ + 2;
void Misplaced(RoomScript& room) {
    // `wider` belongs to steps that show a text, so a sound can't take it.
    room.queued("MISPLACED").start(sound("SPLASH", "agua_splash").wider(5));
    room.floor();
}

const int withoutFloor = __LINE__ + 2;
void WithoutFloor(RoomScript& room) {
    room.thing("CUCHARA", "mcCuchara").pickUp("REACH", "AgachaPerfil", "LEFT", Hello);
}

const int repeatedLine = __LINE__ + 2;
void RepeatedLine(RoomScript& room) {
    // The two lines share a name, which the builder refuses even though their texts are the same.
    room.conversation(line("SALUDO_RAVIDA_1", "MAIN", Hello), line("SALUDO_RAVIDA_1", "MAIN", Hello));
    room.floor();
}

template <void (*script)(RoomScript&)>
void expectHalt(const std::string& what, int line) {
    // The script fails while the game is being loaded, yet the constructor returns: the engine
    // ends the game and writes the reason to its log.
    WithRoom<script> game;
    EXPECT_TRUE(game.engine.GameOver);
    const std::string place = "script_test.cpp:" + std::to_string(line);
    // Reason and place have to stand in the same entry, so that the report leads to the statement
    // at fault.
    EXPECT_TRUE(std::ranges::any_of(game.engine.log.lines, [&](const std::string& told) {
        return told.starts_with("The game has stopped") && told.find(what) != told.npos &&
               told.find(place) != told.npos;
    })) << what;
}

}  // namespace

TEST(Script, NamesTheLineThatCantBeBuilt) {
    expectHalt<Misplaced>("task SPLASH", misplaced);
    expectHalt<RepeatedLine>("the line SALUDO_RAVIDA_1 needs another name", repeatedLine);
    expectHalt<WithoutFloor>("CUCHARA can be tapped only if room.floor()", withoutFloor);
}

namespace {

// What the check finds in this script, each with its line, counted from `first`.
template <void (*script)(RoomScript&)>
std::vector<std::string> faultsOf(int first) {
    WithRoom<script> game;
    std::vector<std::string> found;
    for (const std::string& fault : checkContent(game.engine))
        if (const size_t here = fault.find("script_test.cpp:"); here != fault.npos) {
            // 16 is the length of `script_test.cpp:`, so the text now begins with the line number.
            // With `first` 117, `120: no clip` becomes `3: no clip`: `stoi` stops at the colon,
            // and the rest is put back behind the difference.
            const std::string line = fault.substr(here + 16);
            found.push_back(std::to_string(std::stoi(line) - first) + line.substr(line.find(':')));
        }
    return found;
}

// Points to the step B, which is therefore 0 in the list of expected reports; each line further
// down adds one. A line put in or taken out shifts all the numbers after it.
const int firstFault = __LINE__ + 4;
void Faulty(RoomScript& room) {
    room.newGame()
        .start(nothing("A"))
        .after("NOBODY", nothing("B"))
        .after("A", decide("C").when("ELSE", "NOWHERE"))
        .after("A", pose("D", "NOTHING", "Normal"))
        .after("A", pose("E", "CUCHARA", "Sings"))
        .after("A", play("F", "CUCHARA", "Normal"))
        .after("A", playClip("G", "mcNobody", "Normal"))
        .after("A", goTo("H", "CUARTO_NADIE"))
        .after("A", goTo("I", "CUARTO_INICIO", "mcNowhere"))
        .after("A", music("J", "silence"))
        .after("A", queue("K", "DELAY_CUARTO_CALLE", "NOBODY"))
        .after("A", converse("L", "WORDLESS"))
        .after("A", becomeHero("M", "mcNobody"))
        .after("A", task("N", "DANCE"))
        .after("A", allowOnly("O", "CUCHARA", "NOTHING"));
    room.floor();
    room.thing("CUCHARA", "mcCuchara").onUse("HERO").start(nothing("P"));
    room.thing("GHOST", "mcGhost");
    // The flags of both parts are reported here, at the item, but a part that doesn't exist is
    // reported at its own `showsPart`.
    room.thing("HERO", "mcWendralman")
        .showsPart("mcBrazo.mcMascara", "MASK")
        .showsPart("mcBrazo.mcHat", "HAT");
    room.hideAtFirst({"mcGhost"});
    room.thing("RAVIDA", "mcRavida").onUse("SPOON").start(lose("Q", "RAVIDA"));
}

}  // namespace

TEST(ContentCheck, FindsEveryNameThatLeadsNowhere) {
    // The reports are compared in the order in which the check makes them, which isn't the order
    // of the script: the first four concern items, and tasks follow.
    const std::vector<std::string> expected = {
        "15: HERO can't be used on CUCHARA, which has no mcDrag",
        "17: nothing sets the flag MASK",
        "17: nothing sets the flag HAT",
        "21: there is no item SPOON to use on RAVIDA",
        "0: B comes after a task that doesn't exist: NOBODY",
        "1: C leads to a task that doesn't exist: NOWHERE",
        "2: there is no item NOTHING",
        "3: mcCuartoInicio.mcCuchara.mcGraph has no label Sings",
        "4: F would wait for ever: Normal of mcCuartoInicio.mcCuchara.mcGraph is a still pose, not an "
        "animation",
        "5: there is no clip mcNobody",
        "6: there is no room CUARTO_NADIE",
        "7: there is no clip mcNowhere",
        "8: there is no sound silence",
        "9: DELAY_CUARTO_CALLE has no friend NOBODY",
        "10: no conversation has a line WORDLESS",
        "11: there is no character mcNobody",
        "12: there is no kind of task DANCE",
        "13: there is no item NOTHING",
        "21: RAVIDA can't be carried: mcRavida has no frame Inventory",
        "16: there is no clip mcGhost for GHOST",
        "19: HERO has no part mcBrazo.mcHat",
        "20: there is no clip mcGhost",
    };
    EXPECT_EQ(faultsOf<Faulty>(firstFault), expected);
}

namespace {

const int firstDoubtful = __LINE__ + 3;
void Doubtful(RoomScript& room) {
    room.queued("DOUBTFUL")
        .start(setFlag("A", "DOOR"), setFlag("B", "NOTE<N>"))
        .after("A", decide("C").when("HAVE@DOOR;DONTHAVE@NOTE7;HAVE@X<N>;TIMER_RUNNING", "NADA"))
        .after("A", decide("D").when("GRAPH_FRAME_NUMBER@CUCHARA>=2;IN_SCENE@CUARTO_CALLE", "NADA"))
        .after("A", decide("E").when("HAVEE@DOOR", "NADA"))
        .after("A", decide("F").when("HAVE@DOOR;DONTHAVE@WINDOW", "NADA"))
        .after("A", decide("G").when("ITEM_IN_INVENTORY@FORK", "NADA"))
        .after("A", decide("H").when("CHAR_POSITION@mcNobody=LEFT", "NADA"))
        .after("A", decide("I").when("MOVIE_IS_VISIBLE@mcNowhere", "NADA"))
        .after("A", decide("J").when("NOT_IN_SCENE@CUARTO_NADIE", "NADA"))
        .after("A", decide("K").when("CURDELAY_IS@NOBODY", "NADA"))
        .after("A", queue("L", "DELAY_CUARTO_INICIO", "<NEXT>"), becomeHero("M", "<WHO>"))
        .defeat("A", {{"HAVE@GATE", "Jack"}, {"ELSE", "Jill"}});
    room.floor();
    room.thing("CUCHARA", "mcCuchara");
    // The options of a choice know fewer conditions than a decision does, so the report for HAVENT
    // lists those allowed here.
    room.conversation(choice("L").option(Hello, "L", "HAVE@DOOR;HAVENT@WINDOW"),
                      line("P", "mcFuelle.mcTarget", Hello), line("Q", "mcNowhere", Hello));
    room.queued("HEARS").start(
        task("N", "CHECK_EVENT", "HAVE_ACTION").with(&Watching::FiredFlags, "BELL;STEPS"));
    room.queued("HEARD").start(decide("O").when("HAVE@STEPS", "NADA"));
}

}  // namespace

TEST(ContentCheck, FindsMistakesInConditions) {
    const std::vector<std::string> expected = {
        "3: E has an unknown condition: HAVEE@DOOR",
        "4: nothing sets the flag WINDOW",
        "5: there is no item FORK",
        "6: there is no character mcNobody",
        "7: there is no clip mcNowhere",
        "8: there is no room CUARTO_NADIE",
        "9: there is no friend NOBODY",
        "11: nothing sets the flag GATE",
        "11: mcPerdiste has no label Jill",
        "14: there is no condition HAVENT here, only HAVE, DONTHAVE, ORIENTATION and DYNVAR",
        "15: Q has no speaker: there is no item or clip mcNowhere",
    };
    EXPECT_EQ(faultsOf<Doubtful>(firstDoubtful), expected);
}

namespace {

const int firstUnheard = __LINE__ + 3;
void Unheard(RoomScript& room) {
    room.newGame()
        .start(nothing("A"))
        .after("A", walkTo("B", "mcGuiaStart").by("CUCHARA"))
        .after("A", take("C", "CUCHARA").over("mcGuiaStart"))
        .after("A", say("E", Hello).looks("Sleepy"))
        .after("A", say("F", Hello).by("CUCHARA").poses("Bent"))
        .after("A", task("G", "ITEM", "VISIBEL", true).with(&Task::ItemName, "CUCHARA"))
        .after("A", say("H", Hello).with(&Speaking::PopUpPosition, "TOP;RIGHT"))
        .after("A", say("I", Hello).with(&Speaking::PopUpPosition, "LEFT"))
        .after("A", task("J", "VAR", "INCR", "NUMBER"))
        .after("A", task("K", "INVENTORY", "ITEM", "ADDD").with(&Task::ItemName, "CUCHARA"))
        .after("A", task("L", "MOUSE_STATE", "WALK", "DISABLE"))
        .after("A", task("M", "DUMMY", "SHOW"))
        .after("A", nothing("H"));
    room.floor();
    room.hero();
    room.thing("CUCHARA", "mcCuchara").with(&Item::PopUpPosition, "LEFT;TOP");
    // Two remarks answer the same tap, so the second one competes with the first for one event.
    room.thing("FUELLE", "mcFuelle").remark(Hello).remark(Hello);
    // N waits for O and O waits for N, so neither can ever begin, although each names a task that
    // exists.
    room.thing("RAVIDA", "mcRavida").onTap().after("O", nothing("N")).after("N", nothing("O"));
    // A friend that is only queued needs something that starts it, unlike the one made by
    // `newGame`.
    room.queued("ALONE").start(nothing("P"));
}

}  // namespace

TEST(ContentCheck, FindsFieldsAndActionsWithoutEffect) {
    const std::vector<std::string> expected = {
        "12: this friend already has a task H: give this one another name",
        "18: nothing starts ALONE",
        "15: no balloon can stand at LEFT;TOP",
        "16: FUELLE has another script for the same event, in script_test.cpp:",
        "1: B sets an item (by, ItemName), which does nothing for WALK/MOVIE, only for ITEM",
        "2: C sets a clip (over, MovieName), which does nothing for INVENTORY/ITEM, only for MOVIE",
        "3: WENDRALMAN_CUARTO_INICIO has no face Sleepy",
        "4: CUCHARA speaks, but mcCuartoInicio.mcCuchara has no mouth, mcBoca",
        "4: CUCHARA has no pose Bent",
        "5: G can't be done: ITEM has no action VISIBEL, only VISIBLE",
        "7: no balloon can stand at LEFT: write",
        "8: J can't be done: VAR has no action INCR, only SET",
        "9: K can't be done: INVENTORY has no action ITEM ADDD, only ITEM",
        "10: L can't be done: MOUSE_STATE has no action WALK DISABLE, only ENABLED",
        "11: M can't be done: DUMMY has no action SHOW",
        "17: N never starts: it waits for tasks that wait for it",
        "17: O never starts",
    };
    const std::vector<std::string> found = faultsOf<Unheard>(firstUnheard);
    // Has to stop the test when the counts differ, since the loop reads both lists by the same
    // index.
    ASSERT_EQ(found.size(), expected.size());
    // Only the beginnings are compared, because some reports go on, for instance with the place of
    // another script in this file.
    for (size_t i = 0; i < found.size(); ++i) EXPECT_TRUE(found[i].starts_with(expected[i])) << found[i];
}

namespace {

// A script of the cell that names clips in other rooms, and clips that don't show yet.
void FarReaching(RoomScript& room) {
    // Valid throughout, as a counterpart to the scripts above: the check must not take a clip for
    // absent just because it belongs to another room or isn't visible yet.
    room.newGame()
        .start(walkUpTo("A", "mcWendralman", "mcGuiaEyeless"))
        .after("A", walkUpTo("B", "mcWendralman", "mcGuiaJack").by("mcJackC"),
               goTo("C", "CUARTO_PREVIO_PIKACHU"), showClip("D", "mcPikachuMuro"));
    room.floor();
    room.hero();
    room.thing("CUCHARA", "mcCuchara").onTapInBar().startInBar(walkTo("E", "mcPikachuMuro"));
    room.thing("FUELLE", "mcFuelle")
        .onTap()
        .start(queue("F", "DELAY_CUARTO_INICIO", "THERE"))
        .after("F", task("H", "ITEM_RESTRICTION", "START")
                        .with(&Task::ItemName, "DELAY_CUARTO_INICIO")
                        .with(&Launching::FriendToLunch, "INSTEAD"));
    room.queued("THERE").start(walk("G"));
    room.queued("INSTEAD").start(nothing("I"));
}

}  // namespace

TEST(ContentCheck, FindsClipsInOtherRoomsAndScriptsThatOthersStart) {
    // With 0 as the first line, an unexpected report would show its real place in this file.
    EXPECT_EQ(faultsOf<FarReaching>(0), std::vector<std::string>{});
}

namespace {

const int firstJumbled = __LINE__ + 6;
void Jumbled(RoomScript& room) {
    Clip bellows = room.engine.world.curScene->Movie.child("mcFuelle");
    // Further down in the picture means nearer to the viewer. Moved by 30, the bellows stand
    // before the spoon, while the row below still names the spoon first.
    bellows.setY(bellows.y() + 30);
    room.floor();
    room.thing("CUCHARA", "mcCuchara");
    room.thing("FUELLE", "mcFuelle");
    room.with(&Scene::RuleSorting, true).frontToBack("ROW", {"CUCHARA", "FUELLE"});
}

}  // namespace

TEST(ContentCheck, FindsItemsInTheWrongOrder) {
    EXPECT_EQ(faultsOf<Jumbled>(firstJumbled),
              std::vector<std::string>{
                  "0: FUELLE stands nearer to the viewer than CUCHARA: ROW must name it first"});
}

namespace {

const int firstHomeless = __LINE__ + 7;
void Homeless(RoomScript& room) {
    Clip cell = room.engine.world.curScene->Movie;
    // Adds two more figures to the room's clip, so both items find theirs and only their
    // visibility is in question.
    for (const char* figure : {"mcGuard", "mcGuest"})
        cell.add(room.engine.stage.make("mcWendralman", figure));
    // Showing GUEST at some point is enough to spare it the report, which leaves GUARD as the only
    // one.
    room.newGame().start(show("GUEST"));
    room.floor();
    room.thing("GUARD", "mcGuard");
    room.thing("GUEST", "mcGuest");
}

const int firstFloorless = __LINE__ + 5;
void Floorless(RoomScript& room) {
    Clip cell = room.engine.world.curScene->Movie;
    // Takes the floor's clip away before `room.floor()` runs. The report still falls on the hero,
    // who needs that floor to walk on.
    cell.remove(cell.child("mcWalkRange"));
    room.floor();
    room.hero();
}

void Heroless(RoomScript& room) { room.floor(); }

}  // namespace

TEST(ContentCheck, FindsCharactersWithoutRoomOrFloor) {
    const std::vector<std::string> unseen = faultsOf<Homeless>(firstHomeless);
    ASSERT_EQ(unseen.size(), 1u);
    EXPECT_TRUE(unseen[0].starts_with("0: GUARD will never be seen")) << unseen[0];
    EXPECT_EQ(
        faultsOf<Floorless>(firstFloorless),
        std::vector<std::string>{"0: WENDRALMAN_CUARTO_INICIO has no floor: there is no clip mcWalkRange"});

    // Searches all the reports by their text, without asking for a place in this file.
    WithRoom<Heroless> game;
    const std::vector<std::string> faults = checkContent(game.engine);
    EXPECT_TRUE(std::ranges::any_of(faults, [](const std::string& fault) {
        return fault.find("CUARTO_INICIO has no hero") != fault.npos;
    }));
}

namespace {

void Hinted(RoomScript& room) {
    Hints& hints = room.engine.hints;
    // The second argument is the condition that ends the hint. It asks for an item that doesn't
    // exist, so it can never hold.
    hints.AddHint("HINT_NEVER", "IN_INVENTORY@NOTHING");
    hints.AddHint("HINT_LAST");
    room.floor();
}

}  // namespace

TEST(ContentCheck, FindsHintsThatNeverEnd) {
    WithRoom<Hinted> game;
    std::string found;
    // Reports about hints carry the place hints.cpp, so `faultsOf` would pass over them.
    for (const std::string& fault : checkContent(game.engine))
        if (fault.find("hints.cpp") != fault.npos) found += fault + "\n";
    EXPECT_NE(found.find("HINT_NEVER is never done"), found.npos) << found;
    EXPECT_NE(found.find("once IN_INVENTORY@NOTHING holds"), found.npos) << found;
    EXPECT_NE(found.find("HINT_NEVER has no picture"), found.npos) << found;
    // A hint without an ending condition is allowed when it is the last, so nothing may be said
    // about it.
    EXPECT_EQ(found.find("HINT_LAST"), found.npos) << found;
}

TEST(ContentCheck, AllRoomsAreInOrder) {
    LoadedGame game;
    // Checks the game with its own rooms. Each report becomes a failure that doesn't end the test,
    // so a single run shows them all.
    for (const std::string& fault : checkContent(game.engine)) ADD_FAILURE() << fault;
}
