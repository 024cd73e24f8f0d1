/*
 * Plays whole talks between the hero and a box and compares what the screen shows with a written
 * record. `Talk` builds a room from a list of lines; `begin` starts a script with the talk in it,
 * `hear` runs it frame by frame and taps the choices, and `seen` turns balloons and options into
 * text. Most tests are tables of lines, taps and the expected record, while others look at flags,
 * tasks and friends after a talk has ended, been aborted or been replaced. The last two use the
 * real cell, to check the hero's face and the room for the words.
 */
#include "cell.h"
#include "dialogs/block_admin.h"
#include "engine/languages.h"
#include "one_room.h"
#include "player/find.h"
#include "tasks/task_slots.h"
#include "world/flags.h"

namespace {

// One text for all seven languages, so the results do not depend on the language that is set.
consteval Text same(const char* words) { return {words, words, words, words, words, words, words}; }

Spoken hero(const char* name, const Text& text) { return line(name, "MAIN", text); }
Spoken box(const char* name, const Text& text) { return line(name, "BOX", text); }

// Texts of ten letters, which show for 64 frames.
constexpr Text hello = same("Hello, box"), hi = same("Hi, hero.."), bye = same("Good bye..");
constexpr Text why = same("Why?"), who = same("Who?"), how = same("How?"), when = same("When?");

// The hero talks with a box, starting with the block A.
struct Talk : OneRoom {
    // The base class builds the room with its lines first; only then is there a stage in which to
    // look up the window.
    explicit Talk(const std::vector<Spoken>& lines)
        : OneRoom("Spanish", furnish(lines)), window(stage.root().child("mcDialogWindow")) {}

    // The two names let a talk in the main flow and one beside it exist in the same game. The
    // tasks wait for 500 frames, so a test finds them Delayed if they were started. Nothing in the
    // script starts MEANWHILE or LATER; a line of the talk has to do it.
    Friend& begin(bool beside = false) {
        Friend& record = script(beside ? "BESIDE" : "TALK", [](Script& s) {
            s.start(converse("DIALOG", "A"))
                .after("DIALOG", nothing("AFTER").wait(500))
                .named(nothing("MEANWHILE").wait(500), nothing("LATER").wait(500));
        });
        beside ? engine.scheduler.StartFreeFlow(&record) : engine.scheduler.Start(&record);
        return record;
    }

    // Everything that shows until the talk ends or `choices` runs out. With `times`: also the frame in which
    // each text appears.
    std::string hear(std::string choices = "", bool times = false) {
        // The state of this task tells when the talk is over, as an empty screen may just be the
        // pause between two lines.
        const Task& dialog = *begin().findTask("DIALOG");
        std::string heard, last;
        // The limit of 2000 frames keeps a talk that never ends from hanging the test.
        for (int frame = 1; frame < 2000 && last != "end"; ++frame) {
            stage.run(1);
            const std::string now = dialog.State == Task::Done ? "end" : seen();
            // Only changes are recorded, and empty frames only if times are asked for. A text that
            // follows itself without a gap would thus show up once.
            if (now != last && (times || now != "-"))
                heard += (heard.empty() ? "" : " | ") + (times ? std::to_string(frame) + " " : "") + now;
            last = now;
            if (!window.visible()) continue;
            // Leaves the talk at an open choice, which is then the last entry of the record. With
            // taps left, the first one is used up and the loop goes on: "21" taps the second
            // option, and the first when a choice shows again.
            if (choices.empty()) break;
            tapLine(choices[0]);
            choices.erase(0, 1);
        }
        return heard;
    }
    void tapLine(char number) {
        const Point line = window.child(std::string("mcOption") + number).stageBounds().centre();
        stage.tap(line.x, line.y);
    }

    // "hero: Hello", "1. Why? 2. Who?" or "-". In brackets: what can't be said again.
    std::string seen() {
        std::string all;
        const auto balloon = [&](const char* name, const Balloons::Snapshot& drawn) {
            const Clip clip = stage.root().child(name);
            // Two balloons may show at once, so the speaker is told by what was drawn, not by
            // which clip it is.
            if (clip.visible())
                all += (drawn.fondo == "A" ? "hero: " : "box: ") + clip.child("txtPopUp").text();
        };
        balloon("mcPopUp", engine.balloons.mcPopUp);
        balloon("mcPopUp2", engine.balloons.mcPopUp2);
        for (const char* name : {"mcOption1", "mcOption2", "mcOption3"}) {
            const Clip option = window.child(name);
            if (!window.visible() || !option.visible()) continue;
            // An option that can't be chosen again stays visible but faded, so its alpha is what
            // tells it apart.
            const std::string text = option.child("txtOpcion").text();
            all += (all.empty() ? "" : " ") + (option.alpha() < 1 ? "(" + text + ")" : text);
        }
        return all.empty() ? "-" : all;
    }

    Clip window;

private:
    // The room takes a plain function, which cannot carry the lines along, so they go through a
    // static list. Each new Talk overwrites it; the lines are therefore those of the Talk built
    // last.
    static void (*furnish(const std::vector<Spoken>& lines))(RoomScript&) {
        static std::vector<Spoken> all;
        all = lines;
        return [](RoomScript& room) {
            for (const Spoken& each : all) room.conversation(each);
        };
    }
};

TEST(Talks, GiveTimeToRead) {
    // A text that appears in frame 1 is gone in frame 1 + 64 = 65, and the next line comes in 71.
    // After a delay of 10 the line shows from 11 to 74, and the talk ends in 75. When a line is
    // said again, it shows from 72 to 135 and the choice is back in 141, so 5 empty frames instead
    // of 6.
    const struct {
        const char* what;
        std::vector<Spoken> lines;
        const char* choices;
        const char* heard;
    } cases[] = {
        {"five empty frames after each line",
         {hero("A", hello).then("B"), box("B", hi).ends()},
         "",
         "1 hero: Hello, box | 65 - | 71 box: Hi, hero.. | 135 - | 140 end"},
        {"ten before the line, none after it",
         {hero("A", hello).with(&Block::InitialDelay, 10).with(&Block::AditionalDelay, 0).ends()},
         "",
         "1 - | 11 hero: Hello, box | 75 end"},
        {"one frame less after a line that is said again",
         {hero("A", hello).then("B"), choice("B").option(hi, "A")},
         "1",
         "1 hero: Hello, box | 65 - | 71 1. Hi, hero.. | 72 hero: Hello, box | 136 - | 141 1. Hi, hero.."},
    };
    for (const auto& c : cases) EXPECT_EQ(Talk(c.lines).hear(c.choices, true), c.heard) << c.what;
}

TEST(Talks, GoOnWithATapOnALine) {
    Talk talk({hero("A", hello).then("B"), box("B", hi).with(&Block::Skippable, false).ends()});
    talk.begin();
    talk.stage.run(10);
    // Left alone, the first line would show for 54 more frames and the second would not come
    // before frame 71.
    talk.stage.tap(600, 100);
    talk.stage.run(2);
    EXPECT_EQ(talk.seen(), "box: Hi, hero..");
    // The second line is not Skippable, so the same tap has to leave it on the screen.
    talk.stage.tap(600, 100);
    talk.stage.run(10);
    EXPECT_EQ(talk.seen(), "box: Hi, hero..");
}

TEST(Talks, FollowChoicesAndStory) {
    const Spoken end = box("END", bye).ends();
    // At most three options show, in the order of the script, and a line without a next block
    // returns to the last choice. The option to leave waits until the blocks that the others lead
    // to have been heard. This is why it comes after one answer where all three lead to SAY, but
    // after two where one leads to ASK. Without a free place, the first option gives way to it.
    const struct {
        const char* what;
        std::vector<Spoken> lines;
        const char *flags, *choices;
        const char* heard;
    } cases[] = {
        {"the hero says what was chosen, and the choice comes back",
         {choice("A").option(why, "SAY").option(who, "SAY"), repeatChoice("SAY").then("B"), box("B", hi)},
         "",
         "21",
         "1. Why? 2. Who? | hero: Who? | box: Hi, hero.. | 1. Why? 2. Who? | hero: Why? | box: Hi, hero.. | "
         "1. Why? 2. Who?"},
        {"three are offered, of those whose condition holds",
         {choice("A")
              .option(why, "END", "HAVE@RAIN")
              .option(who, "SAY", "DONTHAVE@RAIN;SUN")
              .option(how, "END")
              .option(when, "END")
              .option(bye, "END"),
          repeatChoice("SAY").ends(), end},
         "SUN",
         "1",
         "1. Who? 2. How? 3. When? | hero: Who? | end"},
        {"an option to leave, once all others have been answered",
         {choice("A").option(why, "SAY").option(who, "ASK").leave(bye), repeatChoice("SAY"),
          repeatChoice("ASK")},
         "",
         "123",
         "1. Why? 2. Who? | hero: Why? | 1. Why? 2. Who? | hero: Who? | 1. Why? 2. Who? 3. Good bye.. | end"},
        {"it replaces the first option if there is no room",
         {choice("A").option(why, "SAY").option(who, "SAY").option(how, "SAY").leave(bye),
          repeatChoice("SAY")},
         "",
         "13",
         "1. Why? 2. Who? 3. How? | hero: Why? | 1. Who? 2. How? 3. Good bye.. | end"},
        {"a greeting is said once",
         {hero("A", hello).unless("GREETED", "B"), choice("B").option(why, "END"), end},
         "GREETED",
         "1",
         "1. Why? | box: Good bye.. | end"},
        {"the same, with flag and block in one field",
         {hero("A", hello).with(&Block::StartRedirect, "GREETED@END"), end},
         "GREETED",
         "",
         "box: Good bye.. | end"},
        {"the greeting has not been said yet",
         {hero("A", hello).unless("GREETED", "B").then("END"), end},
         "",
         "",
         "hero: Hello, box | box: Good bye.. | end"},
        {"a flag decides what follows a line",
         {hero("A", hello)
              .then("B")
              .with(&Block::EndRedirect, "HAVE@RAIN")
              .with(&Block::EndRedirectTarget, "END"),
          end},
         "RAIN",
         "",
         "hero: Hello, box | box: Good bye.. | end"},

        {"nothing comes next", {hero("A", hello).then("")}, "", "", "hero: Hello, box | end"},
        {"there is no choice to return to", {hero("A", hello)}, "", "", "hero: Hello, box | end"},
        {"no option is available", {choice("A").option(why, "END", "RAIN"), end}, "", "", "end"},
    };
    for (const auto& c : cases) {
        Talk talk(c.lines);
        // Set before the talk starts, since conditions on the first block are looked at right
        // away.
        talk.engine.flags.SetFlags(c.flags);
        EXPECT_EQ(talk.hear(c.choices), c.heard) << c.what;
    }
}

// A choice that was used stays in its place, faded, and a tap on it does nothing.
TEST(Talks, LetSomeThingsBeSaidOnce) {
    Spoken question = choice("A").option(why, "SAY").option(who, "SAY");
    Talk talk({question, repeatChoice("SAY").then("A")});
    // Both options lead to SAY, yet each is used up by itself: after `Why?` only that one fades.
    for (DialogOption& option : talk.engine.DialogManager.FindBlock("A")->Options) option.OnceOnly = true;
    EXPECT_EQ(talk.hear("1"), "1. Why? 2. Who? | hero: Why? | (1. Why?) 2. Who?");
    talk.tapLine('1');
    talk.stage.run(1);
    EXPECT_EQ(talk.seen(), "(1. Why?) 2. Who?");
    talk.tapLine('2');
    // 100 frames are enough for the line, its 64 frames and the pause after it. The talk would
    // then return to a choice with no option left, and ends instead.
    talk.stage.run(100);
    EXPECT_FALSE(talk.engine.tasks.DialogTask) << "nothing is left to say";
}

TEST(Talks, AnswerOptionsThatLeadNowhere) {
    // The empty target means that the choice stays open. The answers of the option show beside it,
    // one for each tap.
    Talk talk({choice("A").option(why, "").answer(hello).answer(bye).option(who, "SAY").leave(bye),
               repeatChoice("SAY").then("A")});
    EXPECT_EQ(talk.hear(), "1. Why? 2. Who?");
    const auto tap = [&](char number, int frames) {
        talk.tapLine(number);
        talk.stage.run(frames);
        return talk.seen();
    };
    // The answer shows for 64 frames like any line of ten letters: still there after 60, gone
    // after 10 more.
    EXPECT_EQ(tap('1', 60), "hero: Hello, box 1. Why? 2. Who?");
    talk.stage.run(10);
    EXPECT_EQ(talk.seen(), "1. Why? 2. Who?") << "the answer has been read";
    EXPECT_EQ(tap('1', 1), "hero: Good bye.. 1. Why? 2. Who?");
    // After the second answer the first one comes again. A tap also replaces an answer that is
    // still showing.
    EXPECT_EQ(tap('1', 1), "hero: Hello, box 1. Why? 2. Who?") << "the answers take turns";
    EXPECT_EQ(tap('2', 1), "hero: Who?");

    // Options[1] is the option shown as number 1, here `Why?`. It is changed while the hero says
    // `Who?`, so the choice is already drawn with it when it comes back.
    talk.engine.DialogManager.FindBlock("A")->Options[1].OnceOnly = true;
    talk.stage.run(100);
    EXPECT_EQ(tap('1', 100), "(1. Why?) 2. Who? 3. Good bye..");
}

// The option names SAY, but its redirect leads to ASK, so SAY is never heard. The way out must
// depend on the block that was really taken, or it would never be offered here. Both blocks repeat
// the chosen words, so the record looks the same either way up to the last choice.
TEST(Talks, CanBeLeftAfterAnotherAnswerThanUsual) {
    Talk talk({choice("A").option(why, "SAY").leave(bye), repeatChoice("SAY"), repeatChoice("ASK")});
    DialogOption& option = talk.engine.DialogManager.FindBlock("A")->Options[1];
    option.EndRedirect = "HAVE@RAIN";
    option.EndRedirectTarget = "ASK";
    talk.engine.flags.SetFlag("RAIN");
    EXPECT_EQ(talk.hear("1"), "1. Why? | hero: Why? | 1. Why? 2. Good bye..");
}

TEST(Talks, EndAndLetTheirFriendGoOn) {
    const struct {
        const char* what;
        std::vector<Spoken> lines;
        const char *choices, *heard;
    } cases[] = {
        {"after a line", {hero("A", hello).then("FIN_JUEGO")}, "", "hero: Hello, box | end"},
        {"with a choice", {choice("A").option(why, "FIN_JUEGO")}, "1", "1. Why? | end"},
        {"without a word",
         {hero("A", hello).then("B"), hero("B", hi).with(&Block::BlockKind, "A")},
         "",
         "hero: Hello, box | end"},
    };
    for (const auto& c : cases) {
        Talk talk(c.lines);
        EXPECT_EQ(talk.hear(c.choices), c.heard) << c.what;
        talk.stage.run(1);
        // Delayed means that AFTER has begun its wait of 500 frames: the script went on although
        // the talk ended early.
        EXPECT_EQ(talk.engine.tasks.curFlowFriend->findTask("AFTER")->State, Task::Delayed) << c.what;
    }
}

TEST(Talks, ChangeTheStory) {
    Talk talk({choice("A").option(why, "B"),
               hero("B", hello).sets("GREETED").meanwhile("MEANWHILE").afterwards("LATER").ends()});
    // Belongs to the option `Why?`, so it is set by the tap and not by the line that follows.
    talk.engine.DialogManager.FindBlock("A")->Options[1].Flag = "ASKED";
    Friend& record = talk.begin();
    talk.stage.run(1);
    talk.tapLine('1');
    // Still within the 64 frames of the line. What goes with it has happened by now, while GREETED
    // and LATER have to wait for its end.
    talk.stage.run(60);
    EXPECT_EQ(talk.engine.flags.Actions, std::vector<std::string>{"ASKED"});
    EXPECT_EQ(record.findTask("MEANWHILE")->State, Task::Delayed);
    EXPECT_EQ(record.findTask("LATER")->State, Task::Idle);
    // 80 frames after the tap the line and its pause are over, so the talk has ended as well and
    // AFTER runs beside LATER.
    talk.stage.run(20);
    EXPECT_EQ(talk.engine.flags.Actions, (std::vector<std::string>{"ASKED", "GREETED"}));
    EXPECT_EQ(record.findTask("LATER")->State, Task::Delayed);
    EXPECT_EQ(record.findTask("AFTER")->State, Task::Delayed);
}

TEST(Talks, CanBeAborted) {
    const struct {
        const char* what;
        Spoken first;
        bool friendGoesOn;
    } cases[] = {
        {"in a line", hero("A", hello), true},
        {"in a line with a gesture", box("A", hello).poses("Open"), true},
        {"in a choice", choice("A").option(why, "A"), true},
        {"with the friend that it belongs to", hero("A", hello).with(&Block::CancelStopsFriend, true), false},
    };
    for (const auto& c : cases) {
        Talk talk({c.first});
        const Friend& record = talk.begin();
        talk.stage.run(10);
        // Makes sure that there is something to abort; without it an empty screen at the end would
        // prove nothing.
        EXPECT_NE(talk.seen(), "-") << c.what;
        const Clip box = talk.item("BOX").mc.child("mcGraph");
        // c.what is a pointer, so one side has to be a std::string for the words to be compared.
        // Only the line with a gesture changes the pose, and aborting has to bring Normal back.
        EXPECT_EQ(box.label(), c.what == std::string("in a line with a gesture") ? "Open" : "Normal");
        // AbortDialog tells whether the friend has to stop too, but leaves it to the caller to do
        // so. That is the case with CancelStopsFriend.
        if (talk.engine.DialogManager.AbortDialog()) talk.engine.scheduler.StopFriend();
        talk.stage.run(10);
        EXPECT_EQ(talk.seen(), "-") << c.what;
        EXPECT_EQ(box.label(), "Normal") << c.what;
        EXPECT_EQ(talk.engine.tasks.curFlowFriend, c.friendGoesOn ? &record : nullptr) << c.what;
        EXPECT_TRUE(talk.engine.flags.HasFlag("DIALOG_CANCELED")) << c.what;
    }
}

TEST(Talks, EndEverythingIfTheyLeadNowhere) {
    Talk talk({hero("A", hello).then("NOWHERE")});
    // A script that has nothing to do with the talk, started beside it to show that it is ended as
    // well.
    Friend& beside = talk.script("PATROL", [](Script& s) { s.start(nothing("WALK").wait(500)); });
    talk.engine.scheduler.StartFreeFlow(&beside);
    EXPECT_EQ(talk.hear(), "hero: Hello, box | end");
    EXPECT_FALSE(talk.engine.tasks.curFlowFriend);
    EXPECT_TRUE(talk.engine.tasks.FreeFlows.empty());
    // A missing block ends the scripts in both flows, but unlike the mistakes further down it does
    // not halt the game.
    EXPECT_FALSE(talk.engine.GameOver);
}

TEST(Talks, CutPanelsShort) {
    Talk talk({hero("A", hello).ends()});
    Friend& record = talk.script("TEST", [](Script& s) {
        // Both start in frame 1 once BOTH is done. The talk closes the panel in that same frame
        // instead of letting its text run its time. DIALOG ends in frame 1 + 64 + 5 = 70.
        s.start(nothing("BOTH")).after("BOTH", say("PANEL", why), converse("DIALOG", "A"));
    });
    EXPECT_EQ(talk.timesOf(record, 100), "BOTH 0-0, PANEL 1-1, DIALOG 1-70, end 72");
}

TEST(Talks, HaltTheGameIfTheirScriptIsWrong) {
    const struct {
        const char* reason;
        void (*mistake)(BlockAdmin&);
    } cases[] = {
        {"the line A needs another name", [](BlockAdmin& talks) { talks.AddBlock(*talks.FindBlock("A")); }},
        {"controls no character", [](BlockAdmin& talks) { talks.MainMovie = {}; }},
    };
    for (const auto& c : cases) {
        Talk talk({hero("A", hello).ends()});
        talk.begin();
        // Capturing starts before the mistake is made, as adding a second block A may complain at
        // once, while the missing character can only be noticed by the talk in a later frame.
        testing::internal::CaptureStderr();
        c.mistake(talk.engine.DialogManager);
        talk.stage.run(1);
        EXPECT_NE(testing::internal::GetCapturedStderr().find(c.reason), std::string::npos);
        EXPECT_TRUE(talk.engine.GameOver);
    }
}

// No task must wait for a talk that another one has replaced.
TEST(Talks, GiveWayToTheNext) {
    // The talk beside the main flow uses mcPopUp2 and the one in the main flow mcPopUp, so the
    // visible clip tells which talk is speaking.
    Talk talk({hero("A", hello).ends()});
    const Friend& first = talk.begin(true);
    talk.stage.run(10);
    EXPECT_TRUE(talk.stage.root().child("mcPopUp2").visible());
    talk.begin();
    talk.stage.run(1);
    // `seen` joins the texts of both balloons, so a single line also shows that the first talk's
    // balloon is gone.
    EXPECT_EQ(talk.seen(), "hero: Hello, box");
    EXPECT_TRUE(talk.stage.root().child("mcPopUp").visible());
    // Tasks[0] is DIALOG. The talk it waited for never reached its end, so it has to be finished
    // from outside, or its script would stand still for good.
    EXPECT_EQ(first.Tasks[0]->State, Task::Done);
}

TEST(Talks, ChangeTheSpeakersFace) {
    Cell game;
    Block line;
    line.Name = line.Speaker = "MAIN";
    line.Messages = {"Boo!"};
    // An empty name means that nothing comes next, so the talk is over after this line.
    line.NextBlock = "";
    line.MainPositionStart = "FRONT";
    line.MainExpresionStart = "Asusta";
    line.MainExpresionEnd = "Alegre";
    game.engine.DialogManager.AddBlock(line);
    const Clip figure = game.hero->mc;
    game.engine.scheduler.Start(game.task("DIALOG", "", "MAIN").Friend);
    game.stage.run(2);
    EXPECT_EQ(figure.label(), "Stand_Front");
    EXPECT_EQ(figure.child("mcCabeza").label(), "Asusta");
    // Long enough for four letters and the pause. The face at the end belongs to the line and
    // stays after the talk, while the one at the start lasts only as long as the words.
    game.stage.run(100);
    EXPECT_FALSE(game.engine.tasks.DialogTask);
    EXPECT_EQ(figure.child("mcCabeza").label(), "Alegre");
}

// All choices and lines in the cell, in every language, must show in full, and must not cover the hero's
// face.
TEST(Talks, HaveRoomForTheirWords) {
    Cell game;
    const Clip window = game.root.child("mcDialogWindow"), face = game.hero->mc.child("mcCabeza");
    int texts = 0;
    for (const Block* block : game.engine.DialogManager.Blocks) {
        // Blocks are told apart by the source file in which they were written, so those from other
        // files are passed over.
        const bool elsewhere = !std::string_view(block->at.file_name()).ends_with("cuarto_inicio.cpp");
        for (int language = 1; language <= 7 && !elsewhere; ++language) {
            // Set before the start, so that the talk shows its first words in this language.
            game.engine.languages.LanguageIndex = language;
            game.engine.scheduler.Start(game.task("DIALOG", "", block->Name).Friend);
            game.stage.run(1);
            const std::string what = block->Name + ", language " + std::to_string(language);
            for (const char* name : {"mcOption1", "mcOption2", "mcOption3"}) {
                const Clip line = window.child(name), words = line.child("txtOpcion");
                // A block shows either options or a line, and not each choice has three options.
                if (!isSeen(line)) continue;
                // The words have to end more than 20 units before the right edge of their button.
                EXPECT_LT(words.stageBounds().right,
                          window.child(name + std::string("Button")).stageBounds().right - 20)
                    << what;
                ++texts;
            }
            if (game.popUp.visible()) {
                const Rect balloon = game.popUp.child("mc_globe_mcx").stageBounds();
                // The lower edge is not checked; the balloon may touch the left, right and upper
                // edges but not pass them.
                EXPECT_TRUE(balloon.left >= 0 && balloon.right <= Stage::width && balloon.top >= 0) << what;
                EXPECT_FALSE(balloon.overlaps(face.stageBounds())) << what;
                ++texts;
            }
            // Clears the screen, so that nothing of this talk is measured with the next one.
            game.engine.scheduler.AbortAll();
        }
    }
    // Guards against a test that passes because nothing was shown: 7 languages with at least 14
    // texts each make 98.
    EXPECT_GE(texts, 7 * 14);
}

}  // namespace
