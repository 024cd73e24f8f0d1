/*
 * Lets a box speak recorded lines and checks its mouth, eyes and arms by the frames of their
 * clips, where 1 is rest. Aloud builds the room with a conversation of two lines: A is spoken by
 * the box, and B shows that A is over. Tests of the conversation call begin and then read course;
 * tests of gestures call PlayDialog on the voice itself and then read moves. Times are counted in
 * frames, so a changed sound or reading time shifts the expected numbers.
 */
#include "dialogs/voices.h"

#include <regex>

#include "engine/settings.h"
#include "engine/storage.h"
#include "one_room.h"
#include "save/saved_games.h"
#include "shell/pause.h"
#include "stage/files.h"
#include "tasks/task_slots.h"

namespace {

// These sounds replace recorded lines. They last 82 frames, 35, and much longer than any line.
constexpr const char *slow = "ocarina4", *quick = "agua_splash", *endless = "gana_sc";

// The seven places hold the same words, so the reading time doesn't depend on the language.
consteval Text same(const char* words) { return {words, words, words, words, words, words, words}; }
constexpr Text hello = same("Hello, hero"), bye = same("Bye");  // read in 65 frames, and in 54

// The box has a face and two arms, and says A and B aloud.
struct Aloud : OneRoom {
    explicit Aloud(std::vector<Dialog> lines, bool drawn = true)
        : OneRoom("Spanish", furnish(std::move(lines), drawn)), box(item("BOX").mc) {}

    Friend& begin(bool aloud = true) {
        Friend& record = script(
            "TALK", [&](Script& s) { s.start(converse("DIALOG", "A").with(&Conversing::UseVoices, aloud)); });
        engine.scheduler.Start(&record);
        return record;
    }
    Voice& voice() { return *engine.voices.all[1]; }
    int frame(const char* part) { return box.child(part).frame(); }

    // When the mouth opens, when it shuts, and when the first line gives way to the next: "1 o | 83 - | 83
    // end".
    std::string course(int from = 1) {
        // Pass the number of the next frame as from if some have already run. The mouth counts as
        // shut at the start, so one that is already open is reported at once. A change in the very
        // frame where B begins is left out, and without B in 200 frames the text has no end.
        std::string all;
        bool open = false;
        for (int now = from; now < from + 200; now++) {
            stage.run(1);
            const bool ended = engine.DialogManager.curBlock->Name == "B";
            if (open != (frame("mcBoca") == 2) && !ended)
                all += std::to_string(now) + ((open = !open) ? " o | " : " - | ");
            if (ended) return all + std::to_string(now) + " end";
        }
        return all;
    }

    Clip box;

private:
    // OneRoom takes a plain function, which can't capture anything, so the lines and the drawn
    // flag travel in statics. The next Aloud overwrites them, so the function has to run while its
    // own room is being built.
    static void (*furnish(std::vector<Dialog> lines, bool drawn))(RoomScript&) {
        static std::vector<Dialog> all;
        static bool parts;
        all = std::move(lines);
        parts = drawn;
        return [](RoomScript& room) {
            if (parts)
                for (const auto& [name, frames] :
                     {std::pair("mcBoca", 2), {"mcOjos", 3}, {"mcBrazo", 8}, {"mcBrazo2", 8}, {"mcCola", 5}})
                    room.engine.world.curScene->Movie.child("mcBox").add(
                        room.engine.stage.make(part(name, frames)));
            Thing(room.engine.world.FindItemByName("BOX"))
                .voice({"mcOjos", "mcBrazo", "mcBrazo2", "mcCola"}, all);
            room.conversation(line("A", "BOX", hello).with(&Block::VoiceID, all[0].ID).then("B"),
                              line("B", "MAIN", bye).ends());
        };
    }
    // Drawings are kept by name and shared by the rooms of all tests. The number of frames counts
    // at the first call for a name; later calls get the same drawing.
    static const Drawing& part(const char* name, int frames) {
        static Art art;
        static std::map<std::string, const Drawing*> made;
        const Drawing*& drawing = made[name];
        if (drawing) return *drawing;
        // The leading colons are needed because the members frame and box hide the functions of
        // the same names.
        std::vector<Frame> all(frames, ::frame({::box({-2, -2, 2, 2})}));
        all[0].marks = {"rest"};
        return *(drawing = art.add(name, all));
    }
};

TEST(Voices, MoveTheMouthByTheirMarks) {
    // The mouth opens with the line, and the marks shut and open it in turn: 400 shuts it at frame
    // 12, 900 opens it at 24, 1500 shuts it at 39. A line lasts as long as the longer of its sound
    // and its reading time, so quick ends at 72 like a line without sound. Switching the sound
    // off, or drawing no parts, leaves the end at 85.
    const struct {
        const char* what;
        Dialog line;
        const char* course;
        bool drawn = true, aloud = true, effects = true;
    } cases[] = {
        {"at the marks", {slow, {400, 900, 1500}}, "1 o | 12 - | 24 o | 39 - | 85 end"},
        {"without marks", {slow}, "1 o | 84 - | 85 end"},
        {"with sound switched off",
         {slow, {400, 900, 1500}},
         "1 o | 12 - | 24 o | 39 - | 85 end",
         true,
         true,
         false},
        {"a sound that ends before the text has been read", {quick}, "1 o | 37 - | 72 end"},
        {"a sound that is missing", {"nowhere", {400}}, "1 o | 66 - | 72 end"},
        {"a task that wants only text", {slow, {400}}, "1 o | 66 - | 72 end", true, false},
        {"nothing is drawn that could move", {slow, {400}}, "85 end", false},
    };
    for (const auto& c : cases) {
        Aloud game({c.line}, c.drawn);
        game.engine.settings.SoundEnabled = c.effects;
        game.begin(c.aloud);
        EXPECT_EQ(game.course(), c.course) << c.what;
    }
}

TEST(Voices, FallSilentWithATap) {
    Aloud game({{slow}});
    game.begin();
    game.stage.run(10);
    // Held by the test, so that the channel can still be asked after the voice has let go of it.
    const ChannelRef sound = game.voice().Channel;
    game.stage.tap(600, 100);
    EXPECT_FALSE(sound->playing());
    // No opening is reported, so the mouth is already shut in frame 11, the first after the tap.
    EXPECT_EQ(game.course(11), "12 end");
    EXPECT_EQ(game.frame("mcBoca"), 1);
}

TEST(Voices, FallSilentWithTheConversation) {
    Aloud game({{slow}});
    game.begin();
    game.stage.run(10);
    const ChannelRef sound = game.voice().Channel;
    game.engine.scheduler.AbortAll();
    game.stage.run(1);
    EXPECT_FALSE(sound->playing());
    EXPECT_EQ(game.frame("mcBoca"), 1);
}

TEST(Voices, EndWhenTheirSoundStalls) {
    Aloud game({{slow}});
    game.begin();
    game.stage.run(70);
    game.stage.sounds().stopAll();
    // The voice doesn't wait for ever for a sound that no longer plays. It shuts the mouth at 96,
    // later than the 84 of an undisturbed line, and the conversation goes on.
    EXPECT_EQ(game.course(71), "71 o | 96 - | 97 end");
}

TEST(Voices, GoOnAfterAPause) {
    const std::vector<Dialog> lines = {{slow, {400, 900, 1500, 1600, 2000}}};
    Aloud straight(lines), interrupted(lines);
    for (Aloud* game : {&straight, &interrupted}) game->begin();
    const auto moment = [](Aloud& game) {
        const ChannelRef& sound = game.voice().Channel;
        return game.stage.shown() + (sound ? std::to_string(sound->position()) : "silent");
    };
    // Both games run in step, and one of them is paused after each seventh frame. The next round
    // then compares the first frame after the pause, including the position in the sound. 159
    // frames cover both lines.
    for (int frame = 1; frame < 160; ++frame) {
        for (Aloud* game : {&straight, &interrupted}) game->stage.run(1);
        ASSERT_EQ(moment(interrupted), moment(straight)) << frame;
        if (frame % 7) continue;
        interrupted.engine.pause.RequestPause();
        interrupted.stage.wait(5000);
        // The pause gives up the channel, so the voice has to start the sound again where it
        // stopped. The second RequestPause ends the pause.
        EXPECT_FALSE(interrupted.voice().Channel);
        interrupted.engine.pause.RequestPause();
    }
}

TEST(Voices, GoOnInASavedGame) {
    const std::vector<Dialog> lines = {{slow, {400, 900, 1500}}};
    // With these marks the mouth is open at frame 5, shut at 20, and at 80 shut for good while the
    // sound still plays.
    for (const int frame : {5, 20, 80}) {
        Aloud before(lines), after(lines);
        for (Aloud* game : {&before, &after}) game->engine.storage.BuildStorageFolders();
        before.begin();
        before.stage.run(frame);
        before.engine.pause.PauseGame();
        ASSERT_TRUE(before.engine.saves.SaveGame());
        before.engine.pause.RestartGame();

        // The script has to exist here under the same name, but it isn't started: LoadGame must
        // bring the conversation back in the middle of its line.
        after.script("TALK", [](Script& s) { s.start(converse("DIALOG", "A")); });
        after.stage.files() = before.stage.files();
        ASSERT_TRUE(after.engine.saves.LoadGame());
        after.engine.pause.RestartGame();
        EXPECT_EQ(after.course(frame + 1), before.course(frame + 1)) << frame;
    }
}

// --- what moves by itself

// Each letter is a part that begins to move; those that do so in the same frame stand together.
std::string moves(Aloud& game, std::string_view watched = "erlx", int frames = 300) {
    std::string all;
    std::map<char, int> before;
    for (int now = 0; now < frames; ++now) {
        game.stage.run(1);
        std::string begun;
        for (const auto& [part, letter] :
             {std::pair("mcOjos", 'e'), {"mcBrazo", 'r'}, {"mcBrazo2", 'l'}, {"mcCola", 'x'}})
            if (std::exchange(before[letter], game.frame(part)) == 1 && game.frame(part) == 2 &&
                watched.find(letter) != watched.npos)
                begun += letter;
        if (!begun.empty()) all += begun + " ";
    }
    return all;
}
// At least three blinks, and no arm or mcCola moving in between.
bool blinksOnly(const std::string& seen) { return std::regex_match(seen, std::regex("(e ){3,}")); }

TEST(Voices, MoveArmsAloneAndThenTogether) {
    Aloud game({{endless}});
    game.voice().PlayDialog(endless);
    const std::string seen = moves(game, "rl", 900);
    // Two to four movements of single arms come before one of both, at least three times over: "r
    // l rl l r r rl r l rl r " fits. The last group may be cut off by the end of the 900 frames.
    EXPECT_TRUE(std::regex_match(seen, std::regex("(([rl] ){2,4}rl ){3,}([rl] ){0,4}"))) << seen;
}

TEST(Voices, BlinkInSilenceAndRestTheirArms) {
    Aloud game({{endless}, {slow, {}, false}});
    EXPECT_TRUE(blinksOnly(moves(game)));
    game.voice().PlayDialog(endless);
    while (game.frame("mcBrazo") != 3) game.stage.run(1);
    // The arm is at frame 3, in the middle of its movement. Nothing new may begin after the abort,
    // but this movement must still come back to frame 1.
    game.voice().AbortDialog();
    EXPECT_TRUE(blinksOnly(moves(game)));
    EXPECT_EQ(game.frame("mcBrazo"), 1) << "a movement that has begun plays to its end";
    game.voice().PlayDialog(slow);
    EXPECT_TRUE(blinksOnly(moves(game))) << "a line without gestures";
}

TEST(Voices, EndTheTaskThatWaitsForThem) {
    // PlayDialog is told to wait 10 frames after the line: quick takes 35 + 10 and one more, 46,
    // and lost, which has no sound, takes 11. Both finish the task. The box has no line called
    // unknown, so nothing starts and the task is left running.
    const struct {
        const char* line;
        bool heard;
        int frames;  // 10 of them after its end
        int state;
    } cases[] = {
        {quick, true, 46, Task::Done}, {"lost", false, 11, Task::Done}, {"unknown", false, 0, Task::Running}};
    Aloud game({{quick}, {"lost"}});
    Task& waiting = game.task(game.script("TEST", [](Script& s) { s.start(nothing("WAIT")); }), "WAIT");
    for (const auto& c : cases) {
        // Set by hand, since the first two lines leave the task done.
        waiting.State = Task::Running;
        EXPECT_EQ(game.voice().PlayDialog(c.line, 10, &waiting), c.heard) << c.line;
        int frames = 0;
        for (; game.voice().speaks(); ++frames) game.stage.run(1);
        EXPECT_EQ(frames, c.frames) << c.line;
        EXPECT_EQ(waiting.State, c.state) << c.line;
    }
}

}  // namespace
