/*
 * Checks the stage's time, input, links to the outside and files, without drawing anything. The
 * time tests move a stage on with run and wait, or set a clock by hand and call turn, then compare
 * which timers and frames came and in what order. The file tests run twice with the same
 * expectations, once in memory and once on the disk, so that both kinds of storage behave alike.
 */
#include "stage/stage.h"

#include <gtest/gtest.h>

#include "../own_folder.h"
#include "art.h"
#include "stage/files.h"

namespace {

using Names = std::vector<std::string>;

// Makes listeners that record each event under a name.
struct Heard {
    Names lines;
    // The function keeps pointers to this object and to the text. So the object must stay in place
    // while events can come, and the text should be a literal.
    std::function<void(const Event&)> operator()(const char* what) {
        return [this, what](const Event&) { lines.push_back(what); };
    }
    // Empties the record, so that each check sees only what came after the previous one.
    Names take() { return std::exchange(lines, {}); }
};

TEST(Time, TimersGoByTheClockAtOneFrameASecond) {
    Stage stage({});
    Heard heard;
    stage.run(1);
    stage.root().listen(On::exitFrame, "pass", heard("frame"));
    stage.setFrameRate(1);
    const auto timer = [&](double after, const char* what) {
        return stage.startTimer(after, [&heard, what] { heard.lines.push_back(what); });
    };
    timer(700, "late");
    timer(300, "early");
    timer(1000, "with the frame");
    stage.stopTimer(timer(400, "stopped"));
    // A timer started by another counts from the moment that one runs: 500 + 100 = 600 ms, between
    // "early" at 300 and "late" at 700. The timer due at 1000 together with the frame runs before
    // the frame's exit.
    stage.startTimer(500, [&] { timer(100, "from a timer"); });
    stage.run(1);
    EXPECT_EQ(heard.take(), (Names{"early", "from a timer", "late", "with the frame", "frame"}));

    timer(300, "early");
    stage.wait(299);
    EXPECT_EQ(heard.take(), Names{});
    stage.wait(1);
    EXPECT_EQ(heard.take(), (Names{"early"}));

    timer(300, "after the end");
    // After the exit neither timers nor frames run, even though five more frames are asked for.
    stage.exit(3);
    stage.run(5);
    EXPECT_EQ(heard.take(), Names{});
    EXPECT_EQ(stage.exitCode(), 3);
}

TEST(Time, FramesFollowARealClockWithoutBursts) {
    double time = 5000;
    Stage stage({.clock = [&] { return time; }});
    int frames = 0;
    // This turn at 5000 sets the beat. The listener is added after it, so that only later frames
    // count.
    stage.turn();
    stage.root().listen(On::exitFrame, "pass", [&](const Event&) { frames++; });
    // At 25 frames a second one is due every 40 ms. The frame due at 5040 comes at 5041, but the
    // next is still due at 5080, not 5081. At 6000 many are overdue and only one comes, with the
    // next due at 6040. At rate 1 the frame after 6040 would be due at 7040, so 6500 gives none;
    // back at 25 it was due at 6080 and comes at 6501.
    const struct {
        double time, rate;
        int frames;
    } turns[] = {
        {5039, 25, 0}, {5041, 25, 1}, {5079, 25, 1},                  // the beat keeps its place
        {5080, 25, 2}, {6000, 25, 3}, {6001, 25, 3},                  // after a delay it starts again
        {6040, 25, 4}, {6500, 1, 4},  {6501, 25, 5}, {6510, 350, 6},  // a new rate counts from the last frame
    };
    for (const auto& turn : turns) {
        time = turn.time;
        stage.setFrameRate(turn.rate);
        stage.turn();
        EXPECT_EQ(frames, turn.frames) << time;
    }
}

TEST(Time, StandsStillWhileTheComputerSleeps) {
    double time = 5000;
    Stage stage({.clock = [&] { return time; }});
    int ends = 0;
    stage.startTimer(1000, [&] { ends++; });
    stage.turn();
    constexpr double threeDays = 3 * 24 * 3600 * 1000.0;
    // So long a gap is left out of the stage's time altogether: now() stays at 5000 and the timer
    // still has its full 1000 ms to go. A gap of one second, as below, counts in full.
    time += threeDays;
    stage.turn();
    EXPECT_EQ(stage.now(), 5000);
    EXPECT_EQ(ends, 0);
    time += 1000;
    stage.turn();
    EXPECT_EQ(ends, 1);
}

TEST(Time, DateContinuesFromTheStartDate) {
    // 750 ms from .500 lead 250 ms into the new year, so every part of the date has to carry over.
    // Month and day count from 1.
    Stage stage({.date = "2027-12-31 23:59:59.500"});
    stage.wait(750);
    const Stage::Date date = stage.date();
    EXPECT_EQ(date.year, 2028);
    EXPECT_EQ(date.month, 1);
    EXPECT_EQ(date.day, 1);
    EXPECT_EQ(date.hours + date.minutes + date.seconds, 0);
    EXPECT_EQ(date.milliseconds, 250);
}

// No frame is run after the calls, so the events must arrive within tap and key themselves. The
// escape key also gives a backKey event, between its keyDown and keyUp.
TEST(Input, ReachesListenersAtOnceWithItsPlaceAndKey) {
    Stage stage({});
    stage.run(1);
    Names lines;
    const std::pair<On, const char*> events[] = {{On::pointerDown, "down"},
                                                 {On::pointerUp, "up"},
                                                 {On::keyDown, "key"},
                                                 {On::backKey, "back"},
                                                 {On::keyUp, "free"}};
    for (const auto& [event, name] : events)
        stage.root().listen(event, "game", [&, name](const Event& data) {
            // Only key events have a key other than 0. They are recorded as "key65", pointer
            // events with a space and the place, as "down 604".
            lines.push_back(name + (data.key ? numberText(data.key) : " " + numberText(stage.pointer().x)));
            EXPECT_EQ(data.point.x, data.key ? 0 : stage.pointer().x);
        });
    stage.tap(604, 250);
    stage.key(65);
    stage.key(Stage::escapeKey);
    EXPECT_EQ(lines, (Names{"down 604", "up 604", "key65", "free65", "key27", "back27", "free27"}));
}

TEST(Outside, NetworkAnswersLaterAndOnlyWebAddressesOpen) {
    Names opened;
    Stage stage(
        {.network = false, .openAddress = [&](const std::string& address) { opened.push_back(address); }});
    // Empty until the answer comes, which tells "not answered yet" from the answer false. The
    // first check is for emptiness, the second for the value.
    std::optional<bool> answer;
    stage.askNetwork([&](bool there) { answer = there; });
    EXPECT_FALSE(answer);
    stage.run(1);
    EXPECT_EQ(answer, false);

    // Only the first two get through, and unchanged: an address must begin with http or https, in
    // small letters or capitals, directly followed by the colon and slashes, and the one with a
    // space in it is refused.
    for (const char* address :
         {"https://a.example/x?y=1", "HTTP://b.example", "file:///etc/passwd", "mailto:a@b.example",
          "https://a.example/ --flag", "-https://a.example", "httpsx://a.example", ""})
        stage.openAddress(address);
    EXPECT_EQ(opened, (Names{"https://a.example/x?y=1", "HTTP://b.example"}));
}

TEST(Outside, ChanceIsRepeatableAndBelowOne) {
    Stage one({.seed = 7}), same({.seed = 7}), other({.seed = 8});
    double sum = 0;
    bool differs = false;
    for (int i = 0; i < 10000; i++) {
        // Each call moves the sequence on, so the value is kept for all the comparisons. All three
        // stages are asked once in each round and stay in step.
        const double chance = one.chance();
        EXPECT_TRUE(chance >= 0 && chance < 1);
        EXPECT_EQ(chance, same.chance());
        differs |= chance != other.chance();
        sum += chance;
    }
    // The mean of 10000 even chances strays by about 0.003, so 0.02 leaves ample room.
    EXPECT_NEAR(sum / 10000, 0.5, 0.02);
    EXPECT_TRUE(differs);
}

// In memory and on the disk.
class FilesOf : public testing::TestWithParam<bool> {
protected:
    OwnFolder own;
    // An empty path keeps the files in memory. The folder has to be declared first, as its path is
    // read here.
    Files files{GetParam() ? own.path : std::filesystem::path()};
};

TEST_P(FilesOf, KeepWhatIsWritten) {
    // The length is given because the text contains a zero byte, at which it would otherwise end;
    // the last letter takes two bytes. Cut after 6 bytes, in the middle of "dos", it must come
    // back whole, with its line ends unchanged.
    const std::string content = std::string("uno\r\ndos\n\0tres ñ", 17);
    EXPECT_FALSE(files.read("slot/slot1.txt"));
    EXPECT_TRUE(files.write("slot/slot1.txt", "old"));
    EXPECT_TRUE(files.write("slot/./slot1.txt", content.substr(0, 6)));
    EXPECT_TRUE(files.append("slot/slot1.txt", content.substr(6)));
    EXPECT_EQ(files.read("slot/slot1.txt"), content);
    EXPECT_TRUE(files.exists("slot") && files.exists("slot/slot1.txt"));
    // Each of these must be false: a name that is only the beginning of another does not exist,
    // and a folder can be neither read nor written like a file.
    EXPECT_FALSE(files.exists("slot/slot1") || files.write("slot", "in place of a folder") ||
                 files.append("slot", "x") || files.read("slot"));
    EXPECT_FALSE(files.exists("slot.new"));
    EXPECT_TRUE(files.remove("slot/slot1.txt"));
    EXPECT_FALSE(files.remove("slot/slot1.txt") || files.exists("slot/slot1.txt"));
    EXPECT_TRUE(files.makeFolder("empty") && files.exists("empty"));
}

TEST_P(FilesOf, StayInTheirFolder) {
    // Besides names that lead out of the folder, those that mean the folder itself, such as "."
    // and "a/..", are refused by every operation.
    for (const char* name : {"../out.txt", "/tmp/out.txt", "a/../../out.txt", "..", ".", "", "a/.."}) {
        EXPECT_FALSE(files.write(name, "x") || files.append(name, "x") || files.exists(name) ||
                     files.read(name))
            << name;
        EXPECT_FALSE(files.makeFolder(name) || files.remove(name)) << name;
    }
}

TEST(Files, ThatTheDiskCannotReadGiveNothing) {
    const OwnFolder own;
    // Linux refuses to read this file from its start, like one on a damaged disk.
    std::filesystem::create_symlink("/proc/self/mem", own.path / "slot1.txt");
    // The file exists, but reading it must give no value at all, which differs from the empty text
    // of an empty file.
    const Files files(own.path);
    EXPECT_TRUE(files.exists("slot1.txt"));
    EXPECT_FALSE(files.read("slot1.txt"));
}

// The names replace the bare parameter, as in FilesOf.KeepWhatIsWritten/OnDisk.
INSTANTIATE_TEST_SUITE_P(, FilesOf, testing::Bool(),
                         [](const auto& test) { return test.param ? "OnDisk" : "InMemory"; });

}  // namespace
