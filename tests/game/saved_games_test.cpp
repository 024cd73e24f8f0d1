#include "save/saved_games.h"

#include <sys/wait.h>
#include <unistd.h>

#include <cmath>
#include <csignal>
#include <fstream>
#include <random>
#include <sstream>

#include "../own_folder.h"
#include "engine/progress.h"
#include "game.h"
#include "inventory/inventario.h"
#include "shell/pause.h"
#include "stage/files.h"
#include "task_kinds/scheduler.h"
#include "tasks/task_slots.h"

namespace {

constexpr const char* slot = "wendral_guy_corvask/Player1/slot1.txt";

// A game at play; or one that goes on with the files that another one has left.
struct Played : Game {
    explicit Played(std::string room = "", std::filesystem::path files = {})
        : Game(wendral(std::move(room)), {.files = std::move(files)}) {
        play();
        toPlay();
    }
    explicit Played(const Files& left) : Game(wendral()) {
        stage.files() = left;
        toTitle();
        press("btnMainJugar");
        toPlay();
    }

    bool isPlaying() const { return engine.progress.GameState == Progress::GameStatePlaying; }
    void toPlay() {
        for (int frames = 0; frames < 100 && !isPlaying() && !engine.GameOver; ++frames) stage.run(1);
    }
    Clip title() { return stage.root().child("mcPresentation"); }
    void press(const char* button) {
        const Point point = title().child(button).stageBounds().centre();
        stage.tap(point.x, point.y);
    }
    // As the menu does it.
    bool save() {
        engine.pause.PauseGame();
        const bool saved = engine.saves.SaveGame();
        engine.pause.RestartGame();
        return saved;
    }
    std::string slotFile() { return stage.files().read(slot).value_or(""); }
};

// The first thing that the two show differently; a hair doesn't count.
std::string difference(Stage& one, Stage& other) {
    std::istringstream first(one.shown()), second(other.shown());
    std::string a, b, before;
    while (first >> a, second >> b, first || second) {
        const std::optional<double> x = readNumber(a), y = readNumber(b);
        if (x && y ? std::abs(*x - *y) > 1e-6 : a != b) return before + a + ", not " + b;
        before = (a.find('.') == a.npos ? before : "") + a + " ";
        a = b = "";
    }
    return "";
}

}  // namespace

// The opening has it all: people who walk and talk, animations, other rooms. Saved again at once, a game is
// the same.
TEST(SavedGames, GoOnAsIfNothingHadHappened) {
    Played game;
    for (const int frames : {1, 200, 230, 300, 400}) {
        game.stage.run(frames);
        ASSERT_TRUE(game.save());
        Played loaded(game.stage.files());
        ASSERT_TRUE(loaded.save());
        std::istringstream before(game.slotFile()), after(loaded.slotFile());
        for (std::string was, is; !HasFailure() && std::getline(before, was);) {
            std::getline(after, is);
            EXPECT_EQ(was.substr(0, 1000), is.substr(0, 1000));
        }

        for (int frame = 0; frame <= 20 && !HasFailure(); ++frame) {
            EXPECT_EQ(difference(loaded.stage, game.stage), "")
                << "frame " << game.engine.progress.NewVersion;
            loaded.stage.run(1);
            game.stage.run(1);
        }
    }
}

TEST(SavedGames, AreWrittenOnlyAfterSomePlay) {
    Played game;
    EXPECT_TRUE(game.save());
    game.stage.files().write(slot, "untouched");
    EXPECT_TRUE(game.save());
    EXPECT_EQ(game.slotFile(), "untouched");
    game.stage.run(1);
    EXPECT_TRUE(game.save());
    EXPECT_NE(game.slotFile(), "untouched");
}

// A game that version 1.0.23 has left: the hero has a spoon and a bellows, and is about to fetch the
// lightning rod. It must load in all later versions.
TEST(SavedGames, OfEarlierVersionsGoOn) {
    std::ifstream file(artFolder() / "../tests/game/saved_by_1.0.23.txt", std::ios::binary);
    Files left({});
    left.write(slot, std::string(std::istreambuf_iterator<char>(file), {}));
    left.write("wendral_guy_corvask/game_version.txt", "NEW_VERSION|1.0.23|1.0.22");
    Played game(left);
    ASSERT_TRUE(game.isPlaying());
    World& world = game.engine.world;
    EXPECT_EQ(world.curScene->Name, "CUARTO_PREVIO_PIKACHU");
    game.stage.run(200);
    for (const char* thing : {"CUCHARA", "FUELLE", "MAPA", "PARARRAYOS"}) {
        EXPECT_TRUE(world.GetItem(thing)->InInventory) << thing;
        EXPECT_GE(world.GetItem(thing)->BoxIndex, 0) << thing;
        EXPECT_FALSE(world.GetItem(thing)->mc.visible()) << thing;
    }
    EXPECT_FALSE(game.engine.tasks.curFlowFriend);
    EXPECT_TRUE(game.engine.tasks.NoFriendHandle) << "younger than the saved game";

    game.engine.pause.OpenMenu();
    EXPECT_EQ(game.stage.root().child("mcExit").child("txtVersion").text(),
              "1.0.22-1.0.23-" + game.engine.document.VersionRelease);
}

// --- what can go wrong

TEST(SavedGames, OutliveTheProgramAtAnyMoment) {
    OwnFolder own;
    Played game("", own.path);
    ASSERT_TRUE(game.save());
    std::mt19937 dice(1);
    for (int times = 0; times < 12; ++times) {
        const pid_t player = fork();
        if (player == 0)
            for (;;) {
                game.stage.run(1);
                game.save();
            }
        usleep(1000 + dice() % 50000);
        kill(player, SIGKILL);
        waitpid(player, nullptr, 0);
        ASSERT_TRUE(SlotFile().ParseSlotText(game.slotFile())) << "after " << times;
    }
    EXPECT_TRUE(Played(game.stage.files()).isPlaying());
}

namespace {

// Some letters or digits are others, some lines are gone or come twice; but the checksum fits.
std::string damaged(std::string text, std::mt19937& dice) {
    text.resize(text.size() - 8);
    const auto somewhere = [&] {  // small sections as often as large ones
        std::vector<size_t> starts{0};
        for (size_t at = 0; (at = text.find("_$#|_", at + 1)) != text.npos;) starts.push_back(at);
        const size_t section = dice() % (starts.size() - 1);
        return starts[section] + dice() % (starts[section + 1] - starts[section]);
    };
    for (unsigned times = 1 + dice() % 20; times; --times) {
        const size_t at = somewhere();
        const size_t digit = text.find_first_of("0123456789", at);
        const size_t line = std::min(text.find("\r\n", at), text.size()),
                     end = std::min(text.find("\r\n", line + 1), text.size());
        switch (dice() % 6) {
            case 0:
                text[at] = char(dice());
                break;
            case 1:
                text.erase(line, end - line);
                break;
            case 2:
                text.insert(line, text.substr(line, end - line));
                break;
            default:
                if (digit != text.npos) text[digit] = char('0' + dice() % 10);
        }
    }
    return text + SlotFile::checksumOf(text);
}

}  // namespace

// Each loads and can be played, or leads to the page that says that it can't. WENDRAL_DAMAGED_GAMES=3000
// tries more of them.
TEST(SavedGames, ThatAreDamagedDoNoHarm) {
    Played game;
    std::vector<std::string> good;
    for (const int frames : {100, 350, 400, 300}) {
        game.stage.run(frames);
        ASSERT_TRUE(game.save());
        good.push_back(game.slotFile());
    }
    const char* wanted = std::getenv("WENDRAL_DAMAGED_GAMES");
    const int all = wanted ? std::atoi(wanted) : 16;

    const int together = 4;
    Played fresh;
    for (int first = 1; first <= all; first += together) {
        pid_t players[together];
        for (int i = 0; i < together; ++i)
            if ((players[i] = fork()) == 0) {
                alarm(60);
                std::mt19937 dice(first + i);
                fresh.stage.files().write(slot, damaged(good[i], dice));
                if (fresh.engine.saves.LoadGame()) {
                    fresh.engine.pause.RestartGame();
                    fresh.stage.run(100);
                    _exit(fresh.engine.GameOver);
                }
                fresh.engine.title.RefuseSavedGame();
                fresh.stage.run(5);
                _exit(fresh.title().label() != "Incompatible");
            }
        for (int i = 0; i < together; ++i) {
            int end = 0;
            waitpid(players[i], &end, 0);
            EXPECT_EQ(end, 0) << "damaged game " << first + i;
        }
    }
}
