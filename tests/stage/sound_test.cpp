/*
 * Checks when sounds end, what position they report and what is heard, with tones that the fixture
 * writes into a folder of its own. Most tests play them on a stage, move its time on with run or
 * wait, and compare the reported end or position with the length written: 300 ms for "short", 2500
 * ms for "long". One test reads the mixed samples themselves, and another drives a stage by a
 * clock that it sets by hand.
 */
#include <gtest/gtest.h>
#include <sndfile.h>

#include <algorithm>
#include <cmath>
#include <filesystem>
#include <fstream>
#include <numbers>

#include "../own_folder.h"
#include "art.h"

namespace {

using Lines = std::vector<std::string>;

// A stage with sounds of its own.
class Sound : public testing::Test {
protected:
    // This body runs after the members are built, so the stage exists before its sound files do.
    // Files that a single test adds later must be found as well.
    Sound() {
        write("short", 300);
        write("long", 2500);
    }

    void write(const std::string& name, int milliseconds) const {
        constexpr int rate = 44100;
        SF_INFO info{.samplerate = rate, .channels = 1, .format = SF_FORMAT_OGG | SF_FORMAT_VORBIS};
        SNDFILE* file = sf_open((folder / (name + ".ogg")).c_str(), SFM_WRITE, &info);
        ASSERT_TRUE(file) << sf_strerror(nullptr);
        // 300 ms give 44100 * 300 / 1000 = 13230 samples. The product is an int, so lengths must
        // stay below 48 seconds.
        std::vector<float> samples(std::size_t(rate * milliseconds / 1000));
        for (std::size_t i = 0; i < samples.size(); i++) samples[i] = tone(i);
        sf_write_float(file, samples.data(), sf_count_t(samples.size()));
        sf_close(file);
    }
    // One wave takes 100 samples. The remainder is taken before the conversion to float, so the
    // tone stays exact however high the index is.
    static float tone(std::size_t sample) {
        constexpr std::size_t wave = 100;
        return 0.5F * std::sin(2 * std::numbers::pi_v<float> * float(sample % wave) / wave);
    }
    Stage::Setup setup() const {
        Stage::Setup setup = art.setup();
        setup.sounds = folder;
        return setup;
    }

    // The order matters: folder refers into own, and setup() reads both art and folder while the
    // stage is being built. The stage is also destroyed before them.
    Art art;
    OwnFolder own;
    const std::filesystem::path& folder = own.path;
    Stage stage{setup()};
    Sounds& sounds = stage.sounds();
};

// A frame lasts 40 ms, so the end at 2500 ms falls between frame 62 at 2480 and frame 63 at 2520.
// The two listeners mark the time within a frame, in which no end may be reported.
TEST_F(Sound, EndsOnceAndBetweenFrames) {
    int frames = 0, ends = 0;
    bool inFrame = false;
    stage.root().listen(On::enterFrame, "in", [&](const Event&) { inFrame = true, frames++; });
    stage.root().listen(On::exitFrame, "out", [&](const Event&) { inFrame = false; });
    const ChannelRef channel = sounds.play("long");
    channel->onEnd([&] {
        ends++;
        EXPECT_FALSE(inFrame);
        EXPECT_EQ(frames, 62);  // 2480 of 2500 milliseconds
    });
    stage.run(62);
    EXPECT_EQ(ends, 0);
    EXPECT_TRUE(channel->playing());
    stage.run(100);
    EXPECT_EQ(ends, 1);
    EXPECT_FALSE(channel->playing());
}

// The start position shortens the first loop only: three loops from 100 last 200 + 300 + 300 = 800
// ms. Zero loops count as one. A start beyond the end uses up the first loop, so two loops from
// 999 last 300 ms.
TEST_F(Sound, PlaysOnlyTheFirstLoopFromTheStartPosition) {
    const struct {
        int loops;
        double from, lasts;
    } cases[] = {{1, 0, 300},   {0, 0, 300}, {1, 100, 200}, {3, 0, 900},
                 {3, 100, 800}, {1, 300, 0}, {2, 999, 300}};
    for (const auto& [loops, from, lasts] : cases) {
        const double start = stage.now();
        // Stays at -1 if no end is reported, which then fails the comparison below.
        double end = -1;
        sounds.play("short", loops, from)->onEnd([&] { end = stage.now(); });
        stage.wait(1000);
        EXPECT_NEAR(end - start, lasts, 1) << loops << " loops from " << from;
    }
}

TEST_F(Sound, MusicNeverEnds) {
    // Starting at 250, the first loop has 50 ms left, so after 100 ms the second one stands at 50.
    // The 60000 ms that follow are exactly 200 loops and lead back to the same position.
    const ChannelRef music = sounds.play("short", 9999, 250);
    music->onEnd([] { FAIL(); });
    stage.wait(100);
    EXPECT_NEAR(music->position(), 50, 0.1);
    stage.wait(60000);
    EXPECT_NEAR(music->position(), 50, 0.1);
    EXPECT_TRUE(music->playing());
}

// A loop of whole waves gives one endless tone. Any part that is lost, played twice or late breaks it.
TEST_F(Sound, MusicRepeatsWithoutAGapWhileOthersComeAndGo) {
    // 2000 ms are 88200 samples, or 882 whole waves, so the end of the file meets its beginning
    // without a step.
    write("music", 2000);
    // Declared before the player, which goes on adding samples to it with each advance and so must
    // not outlive it.
    std::vector<float> heard;
    const std::unique_ptr<Sounds> own = openSounds(folder, false, &heard);
    // Compares everything heard since `from` with the tone counted from the very first sample, so
    // a shift by a few samples shows as well. One playing sound is expected at twice the height
    // that was written, and sounds in step simply add up.
    const auto worstFault = [&](std::size_t from, float tones) {
        float worst = 0;
        for (std::size_t i = from; i < heard.size(); i++)
            worst = std::max(worst, std::abs(heard[i] - 2 * tones * tone(i)));
        return worst;
    };
    const ChannelRef music = own->play("music", loopsForEver);
    own->advance(10000);
    // The checks below use 441000 as the index where the next part begins. It is a multiple of
    // 100, so the two sounds added there are in step with the music.
    ASSERT_EQ(heard.size(), 441000);
    EXPECT_LT(worstFault(0, 1), 0.05);

    int ends = 0;
    const ChannelRef stopped = own->play("music", 3), ending = own->play("music", 2);
    ending->onEnd([&] { ends++; });
    // 1000.6 ms are about 44126 samples, 26 into a wave whose crest is at 25. Cutting a sound off
    // here would make a jump of about 1, while three tones by themselves change by at most 0.19
    // from one sample to the next.
    own->advance(1000.6);  // to the crest of a wave
    EXPECT_LT(worstFault(441000, 3), 0.15);

    const std::size_t cut = heard.size();
    stopped->stop();
    own->advance(40);
    for (std::size_t i = cut; i < heard.size(); i++)
        ASSERT_LT(std::abs(heard[i] - heard[i - 1]), 0.25) << "a click";
    // Four more seconds take the sound with two loops past its end at 4000 ms. The stopped one
    // would have lasted 6000 ms.
    for (int i = 0; i < 100; i++) own->advance(40);
    EXPECT_EQ(ends, 1);

    const std::size_t alone = heard.size();
    own->advance(10000);
    EXPECT_LT(worstFault(alone, 1), 0.05);
}

// A silent sound must still move on and report its end: 8 frames are 320 ms, more than the 300 it
// lasts. The master volume is kept apart from the channel's own, which still reads 0.5.
TEST_F(Sound, LastsAsLongWhenMuted) {
    bool ended = false;
    const ChannelRef mute = sounds.play("short", 1, 0, 0), muted = sounds.play("long");
    mute->onEnd([&] { ended = true; });
    sounds.setMasterVolume(0);
    muted->setVolume(0.5);
    stage.run(1);
    EXPECT_NEAR(mute->position(), 40, 0.1);
    EXPECT_NEAR(muted->position(), 40, 0.1);
    EXPECT_EQ(muted->volume(), 0.5);
    stage.run(7);
    EXPECT_TRUE(ended);
}

// A stopped channel keeps its position, however much time passes, and reports no end. Playing
// again from 120 leaves 300 - 120 = 180 ms.
TEST_F(Sound, ContinuesWhereAPauseStoppedIt) {
    const ChannelRef first = sounds.play("short"), second = sounds.play("long");
    first->onEnd([] { FAIL() << "stopped, not ended"; });
    stage.wait(120);
    sounds.stopAll();
    stage.wait(5000);
    EXPECT_FALSE(first->playing());
    EXPECT_NEAR(first->position(), 120, 0.1);
    EXPECT_NEAR(second->position(), 120, 0.1);

    const double start = stage.now();
    double end = -1;
    sounds.play("short", 1, first->position())->onEnd([&] { end = stage.now(); });
    stage.wait(1000);
    EXPECT_NEAR(end - start, 180, 0.1);
}

TEST_F(Sound, ItsEndCanStartAndStopOthers) {
    Lines log;
    const ChannelRef first = sounds.play("short"), second = sounds.play("short");
    second->onEnd([&] { log.push_back("second"); });
    first->onEnd([&] {
        log.push_back("first");
        // The handler replaces itself while it is running and uses its captures afterwards, so the
        // caller has to keep the running function alive until it returns.
        first->onEnd({});
        sounds.stopAll();  // the second has ended too, but not reported it yet
        sounds.play("short")->onEnd([&] { log.push_back("next"); });
    });
    stage.wait(1000);
    EXPECT_EQ(log, (Lines{"first", "next"}));
}

// The window sleeps until the next event. One that it missed would come with the next frame, a second late.
TEST_F(Sound, StageKnowsWhatIsDueFirst) {
    double time = 1000;
    Stage::Setup real = setup();
    real.clock = [&] { return time; };
    Stage sleeping(real);
    sleeping.turn();
    // With a whole second between frames, the sound at 300 ms and then the timer at 120 ms are
    // each due before the frame. Once the timer has run, 300 - 120 = 180 ms remain for the sound.
    sleeping.setFrameRate(1);
    EXPECT_NEAR(sleeping.untilNextTurn(), 1000, 1);
    const ChannelRef channel = sleeping.sounds().play("short");
    EXPECT_NEAR(sleeping.untilNextTurn(), 300, 1);
    sleeping.startTimer(120, [] {});
    EXPECT_NEAR(sleeping.untilNextTurn(), 120, 1);
    time += 120;
    EXPECT_EQ(sleeping.untilNextTurn(), 0);
    sleeping.turn();
    EXPECT_NEAR(sleeping.untilNextTurn(), 180, 1);
}

TEST_F(Sound, UnknownAndDamagedOnesGiveNothing) {
    // Makes line.mp3.ogg, since the ending is always added. So "line.mp3" can be played, but
    // "line" is unknown.
    write("line.mp3", 100);
    write("half", 2500);
    std::filesystem::resize_file(folder / "half.ogg", std::filesystem::file_size(folder / "half.ogg") / 2);
    std::ofstream(folder / "words.ogg") << "no sound";
    testing::internal::CaptureStderr();
    EXPECT_TRUE(sounds.play("line.mp3"));
    const std::string endless(300, 'x');  // longer than a file can be called
    // "words" stands here twice, and each name is asked for by two calls, yet the expected output
    // has one message for each damaged file. Unknown names give no message.
    for (const char* name : {"", "line", "half", "words", "words", endless.c_str()}) {
        EXPECT_FALSE(sounds.exists(name)) << name;
        EXPECT_FALSE(sounds.play(name)) << name;
    }
    const std::string file = folder / "", reason = ".ogg is damaged or no sound\n";
    EXPECT_EQ(testing::internal::GetCapturedStderr(), file + "half" + reason + file + "words" + reason);
}

// Every second sound is stopped at once and the others overlap, about 15 at a time. Neither kind
// may use up anything that a later play needs.
TEST_F(Sound, ThousandsPlayOneAfterAnother) {
    for (int i = 0; i < 3000; i++) {
        const ChannelRef channel = sounds.play("short");
        ASSERT_TRUE(channel) << i;
        if (i % 2) channel->stop();
        stage.wait(10);
    }
}

TEST_F(Sound, StagesDontHearEachOther) {
    auto other = std::make_unique<Stage>(setup());
    const ChannelRef here = sounds.play("long"), there = other->sounds().play("long");
    stage.wait(100);
    other->wait(200);
    other->sounds().stopAll();
    EXPECT_NEAR(here->position(), 100, 0.1);
    EXPECT_NEAR(there->position(), 200, 0.1);

    const ChannelRef left = other->sounds().play("short");
    // The channel reference outlives its stage and must still answer, as no longer playing.
    other.reset();
    EXPECT_FALSE(left->playing());
    stage.wait(100);
    EXPECT_NEAR(here->position(), 200, 0.1);
}

}  // namespace
