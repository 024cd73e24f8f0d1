/*
 * Plays real sounds in a small room and checks how long the tasks behind them hold up their
 * script, how loud they are and what stops them. `sound` makes one step of a script, and
 * `framesOfEffect` measures the effect, so that the expected times follow from its real length.
 * The scripts run through the scheduler while the stage counts frames of 40 ms. Afterwards the
 * tests look at the state of a task or at its `PlayingChannel`, so the task must have started by
 * then.
 */
#include <cmath>

#include "engine/settings.h"
#include "one_room.h"
#include "world/music.h"
#include "world/variables.h"

namespace {

const std::string effect = "cartoon_sube_go_up";

Step sound(const char* name, const char* action, std::string played = effect) {
    return task(name, "SOUND", action).with(&PlayingSounds::SoundName, std::move(played));
}

// Measured instead of written down, so that the tests hold for a sound of another length. A part
// of a frame counts as a whole one: 1010 ms / 40 = 25.25 gives 26. Without loops there is nothing
// to wait for, and nothing is played.
int framesOfEffect(OneRoom& game, int loops = 1) {
    if (!loops) return 0;
    Sounds& sounds = game.stage.sounds();
    const ChannelRef channel = sounds.play(effect, loops);
    const double milliseconds = sounds.untilNextEnd();
    // The time left has to be read before this. The channel must not sound on into the run that is
    // measured next.
    channel->stop();
    return int(std::ceil(milliseconds / 40));
}

TEST(SoundTasks, TakeTheirTime) {
    const struct {
        const char* what;
        Step step;
        int rounds;  // how often it waits for the whole sound
        int more;    // further frames that it waits
        bool effects = true;
    } cases[] = {
        {"waited for", sound("S", "SINCRONO"), 1, 0},
        {"twice", sound("S", "SINCRONO").with(&PlayingSounds::Loops, 2), 2, 0},
        {"unheard", sound("S", "SINCRONO"), 1, 0, false},
        {"in the background", sound("S", "ASINCRONO"), 0, 0},
        {"missing", sound("S", "SINCRONO", "nowhere").with(&PlayingSounds::SoundFailDelay, 25), 0, 26},
        {"missing, with a delay",
         sound("S", "SINCRONO", "nowhere").wait(4).with(&PlayingSounds::SoundFailDelay, 5), 0, 10},
        {"an unknown action", sound("S", "WHISPER"), 0, 0},
    };
    for (const auto& c : cases) {
        OneRoom game;
        game.engine.settings.SoundEnabled = c.effects;
        Friend& record = game.script(
            "TEST", [&](Script& s) { s.start(nothing("A")).after("A", c.step).after("S", nothing("B")); });
        const int length = framesOfEffect(game, c.rounds);
        // The 40 extra frames cover the cases of length 0, of which the longest waits for 26. The
        // same record then runs again, to show that a finished task keeps nothing that would
        // change its next run.
        const std::string times = game.timesOf(record, 2 * length + 40);
        EXPECT_EQ(times, game.timesOf(record, 2 * length + 40)) << c.what << ", the second time";
        // S starts in frame 1. A missing sound costs the task's own wait, SoundFailDelay and one
        // frame more: 4 + 5 + 1 = 10, so that case is done in frame 11.
        const std::string done = std::to_string(1 + length + c.more);
        EXPECT_EQ(times.substr(0, times.find(", B")), "A 0-0, S 1-" + done) << c.what;
    }
}

TEST(SoundTasks, SomeAreHeardEvenIfEffectsAreSwitchedOff) {
    OneRoom game;
    game.engine.settings.SoundEnabled = false;
    Friend& record = game.script("TEST", [](Script& s) {
        s.start(sound("MUTE", "ASINCRONO"))
            .after("MUTE", sound("LOUD", "ASINCRONO").with(&PlayingSounds::IgnoreGlobalVolume, true));
    });
    game.engine.scheduler.Start(&record);
    game.stage.run(1);
    // A muted sound still gets a channel, with volume 0. This is why the unheard case above takes
    // as long as the one that is heard.
    EXPECT_EQ(game.task<PlayingSounds>(record, "MUTE").PlayingChannel->volume(), 0);
    EXPECT_EQ(game.task<PlayingSounds>(record, "LOUD").PlayingChannel->volume(), 1);
}

TEST(SoundTasks, StopEndsTheWaitForSoundsOfThatName) {
    OneRoom game;
    game.engine.world.curScene->SetMusic(effect);
    game.engine.world.curScene->StartScene(true);
    Friend& waiting =
        game.script("WAITING", [](Script& s) { s.start(sound("S", "SINCRONO")).after("S", nothing("B")); });
    // `<NOISE>` in the script below stands for the value of this variable, so STOP ends up with
    // the same sound name as WAITING.
    game.engine.variables.SetVar("NOISE", effect);
    Friend& stop = game.script("STOP", [](Script& s) { s.start(sound("S", "STOP", "<NOISE>")); });
    game.engine.scheduler.Start(&waiting);
    game.stage.run(2);
    // Fetched before the stop, as the test asks about the channel that was playing until then.
    const ChannelRef channel = game.task<PlayingSounds>(waiting, "S").PlayingChannel;
    game.engine.scheduler.StartFreeFlow(&stop);
    EXPECT_FALSE(channel->playing());
    EXPECT_EQ(game.task(waiting, "S").State, Task::Done);
    EXPECT_TRUE(game.engine.music.SceneMusicChannel->playing())
        << "music stops only if no task plays that sound";

    // By now no task plays the effect, so the same script reaches the music of that name.
    game.stage.run(3);
    game.engine.scheduler.StartFreeFlow(&stop);
    EXPECT_FALSE(game.engine.music.SceneMusicChannel);
}

TEST(SoundTasks, TheVolumeOfTheMusicLastsUntilTheRoomChanges) {
    OneRoom game;
    game.engine.world.curScene->SetMusic(effect);
    game.engine.world.curScene->StartScene(true);
    game.engine.scheduler.Start(
        &game.script("SOFT", [](Script& s) { s.start(task("S", "SOUND", "SCENE_VOLUME", "0.3")); }));
    // Looks the channel up at each call, since saving or a change of room may put another one in
    // its place.
    const auto volume = [](const OneRoom& in) { return in.engine.music.SceneMusicChannel->volume(); };
    EXPECT_EQ(volume(game), 0.3);
    game.save();
    EXPECT_EQ(volume(game), 0.3) << "after a pause";
    // Reads the files that `game` has just saved, so `game` must outlive it.
    OneRoom loaded(
        "Spanish", [](RoomScript&) {}, &game.stage.files());
    EXPECT_EQ(volume(loaded), 0.3);
    loaded.engine.world.GetScene("CUARTO_B")->SetMusic(effect);
    loaded.engine.scheduler.Start(&loaded.script("GO", [](Script& s) { s.start(goTo("GO", "CUARTO_B")); }));
    EXPECT_EQ(volume(loaded), 1);
}

TEST(SoundTasks, StopWaitingForASoundThatDoesNotAdvance) {
    OneRoom game;
    Friend& record = game.script("TEST", [](Script& s) { s.start(sound("S", "SINCRONO")); });
    game.engine.scheduler.Start(&record);
    game.stage.sounds().stopAll();
    // The stopped channel never reaches its end. The task gives up in the 52nd frame, so the
    // script does not hang.
    game.stage.run(51);
    EXPECT_EQ(game.task(record, "S").State, Task::Running);
    game.stage.run(1);
    EXPECT_EQ(game.task(record, "S").State, Task::Done);
}

TEST(SoundTasks, IgnoreTheEndOfASoundFromTheirPreviousRun) {
    OneRoom game;
    Friend& record = game.script(
        "TEST", [](Script& s) { s.start(nothing("A").wait(10)).after("A", sound("S", "SINCRONO")); });
    const int length = framesOfEffect(game);
    const std::string times = game.timesOf(record, 20);
    // S starts in frame 11, so a length above 10 makes sure that its sound is not over after 20
    // frames.
    ASSERT_GT(length, 10);
    // If the sound lasts 30 frames, about 21 are left here. Its end would fall near frame 21 of
    // the next run, where S should last from 11 to 41, and would cut S short.
    game.engine.scheduler.AbortAll();
    EXPECT_EQ(game.timesOf(record, 60 + length),
              "A 0-11, S 11-" + std::to_string(11 + length) + ", end " + std::to_string(12 + length));
}

TEST(SoundTasks, ContinueAfterAPauseIfTheyPlayOnce) {
    OneRoom game;
    Music& music = game.engine.music;
    Friend& record = game.script("TEST", [](Script& s) {
        s.start(sound("ONCE", "SINCRONO")).after("ONCE", nothing("B"));
        s.named(sound("TWICE", "ASINCRONO").with(&PlayingSounds::Loops, 2));
    });
    game.engine.scheduler.Start(&record);
    record.startTaskByName("TWICE");
    game.stage.wait(200);
    // The channels stop before the music hears of the pause, so the position to go on from has to
    // survive that.
    game.stage.sounds().stopAll();
    music.PauseAllSounds();
    // 5000 ms are 125 frames, far more than the 52 after which a task gives up on a silent sound.
    // Time in a pause must not count.
    game.stage.wait(5000);
    EXPECT_EQ(game.task(record, "ONCE").State, Task::Running);

    music.ResumeAllSounds();
    // A sound that plays once goes on 200 ms after its start; one with two loops begins again.
    EXPECT_NEAR(game.task<PlayingSounds>(record, "ONCE").PlayingChannel->position(), 200, 1);
    EXPECT_NEAR(game.task<PlayingSounds>(record, "TWICE").PlayingChannel->position(), 0, 1);
}

}  // namespace
