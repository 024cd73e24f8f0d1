/*
 * Plays the real game, saves it to a slot and continues it in a second game, to check that both
 * then show the same. The later tests kill a game while it saves and load files with altered
 * contents. Those run in forked processes, so that a crash or an endless loop ends only the child
 * and the parent can judge the outcome from the files or the exit code.
 */
#include "save/saved_games.h"

#include <sys/wait.h>
#include <unistd.h>

#include <algorithm>
#include <cmath>
#include <csignal>
#include <fstream>
#include <iostream>
#include <random>
#include <sstream>

#include "../own_folder.h"
#include "engine/log.h"
#include "engine/progress.h"
#include "game.h"
#include "inventory/inventario.h"
#include "player/fidget.h"
#include "player/player.h"
#include "shell/pause.h"
#include "stage/files.h"
#include "task_kinds/scheduler.h"
#include "tasks/task_slots.h"

namespace {

constexpr const char* slot = "wendral_guy_corvask/Player1/slot1.txt";

struct WithSlot : Game {
    using Game::Game;

    bool isPlaying() const { return engine.progress.GameState == Progress::GameStatePlaying; }
    void toPlay() {
        // The limit of 100 frames keeps a game that never starts from hanging the test. Callers
        // must look at isPlaying or GameOver to learn how it ended.
        for (int frames = 0; frames < 100 && !isPlaying() && !engine.GameOver; ++frames) stage.run(1);
    }
    Clip title() { return stage.root().child("mcPresentation"); }
    void press(const char* button) { tapOn(title().child(button)); }
    std::string slotFile() { return stage.files().read(slot).value_or(""); }
};

// A game at play; or one that continues with another game's files.
struct Played : WithSlot {
    explicit Played(std::string room = "", std::filesystem::path files = {})
        : WithSlot(wendral(std::move(room)), {.files = std::move(files)}) {
        play();
        toPlay();
    }
    explicit Played(const Files& left) {
        // The files must be in place before the title's button is pressed, because the game then
        // continues from what they hold.
        stage.files() = left;
        toTitle();
        press("btnMainJugar");
        toPlay();
    }
    // Saves as the menu does.
    bool save() {
        engine.pause.PauseGame();
        // The result is kept until play has restarted, so a failed save doesn't leave the game
        // paused.
        const bool saved = engine.saves.SaveGame();
        engine.pause.RestartGame();
        return saved;
    }
};

// The first difference between what the two stages show; tiny ones don't count.
std::string difference(Stage& one, Stage& other) {
    std::istringstream first(one.shown()), second(other.shown());
    std::string a, b, before;
    // Goes on while either text has a word left, so a surplus at the end of one shows up as a
    // difference from an empty word.
    while (first >> a, second >> b, first || second) {
        const std::optional<double> x = readNumber(a), y = readNumber(b);
        // Two numbers such as 1 and 1.0000001 count as equal. A number against a word is compared
        // as text.
        if (x && y ? std::abs(*x - *y) > 1e-6 : a != b) return before + a + ", not " + b;
        // Collects the words that lead up to the difference, for the message. A word with a point
        // in it starts the collection afresh, which keeps it short.
        before = (a.find('.') == a.npos ? before : "") + a + " ";
        // Reading past the end leaves a string as it was. Without this, the shorter text would
        // seem to repeat its last word.
        a = b = "";
    }
    return "";
}

}  // namespace

// The opening has everything: people who walk and talk, animations, other rooms. A game that is loaded and
// saved at once gives the same file.
TEST(SavedGames, ContinueExactlyWhereTheyWereSaved) {
    Played game;
    // The comparison below runs 21 frames as well, so the saves come after 1, 222, 473, 794 and
    // 1215 frames.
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
            // Compares before running, so frame 0 checks the state right after loading. The first
            // difference ends the loop, as later frames would only repeat it.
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
    // SaveGame returns true whether it writes or not, so only this marker shows that a second save
    // without a frame in between leaves the file alone.
    game.stage.files().write(slot, "untouched");
    EXPECT_TRUE(game.save());
    EXPECT_EQ(game.slotFile(), "untouched");
    game.stage.run(1);
    EXPECT_TRUE(game.save());
    EXPECT_NE(game.slotFile(), "untouched");
}

// A game that version 1.0.23 has left: the hero has a spoon and a bellows, and is about to fetch the
// lightning rod. It must load in all later versions.
TEST(SavedGames, OfEarlierVersionsContinue) {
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
    EXPECT_TRUE(game.engine.tasks.NoFriendHandle) << "newer than the saved game";

    // This version is already in game_version.txt, so the menu must not add it a second time.
    game.engine.document.VersionRelease = "1.0.23";
    game.engine.pause.OpenMenu();
    EXPECT_EQ(game.stage.root().child("mcExit").child("txtVersion").text(), "1.0.22-1.0.23")
        << "each version only once";
}

// --- what can go wrong

TEST(SavedGames, SurviveACrashAtAnyMoment) {
    // The saves must go to a real folder: a forked child has its own memory, and the parent can
    // see its work only through files.
    OwnFolder own;
    Played game("", own.path);
    ASSERT_TRUE(game.save());
    std::mt19937 dice(1);
    for (int times = 0; times < 12; ++times) {
        const pid_t player = fork();
        if (player == 0)
            for (;;) {
                // A frame has to pass before each save, or SaveGame would leave the file untouched
                // and there would be nothing to interrupt.
                game.stage.run(1);
                game.save();
            }
        // Between 1 and 51 milliseconds, so that the kill falls at different moments of playing
        // and saving.
        usleep(1000 + dice() % 50000);
        kill(player, SIGKILL);
        // Waits until the child is really gone, so that the file can't change while it is read.
        waitpid(player, nullptr, 0);
        ASSERT_TRUE(SlotFile().ParseSlotText(game.slotFile())) << "after " << times;
    }
    EXPECT_TRUE(Played(game.stage.files()).isPlaying());
}

namespace {

// Changes some letters or digits, and drops or repeats some lines, but corrects the checksum.
std::string damaged(std::string text, std::mt19937& dice) {
    text.resize(text.size() - 8);
    const auto somewhere = [&] {  // small sections as often as large ones
        std::vector<size_t> starts{0};
        // With starts {0, 50, 400}, section 0 or 1 is chosen first and then a place inside it. The
        // last start serves only as an end, so the text needs at least one separator; otherwise
        // the modulo would be by 0.
        for (size_t at = 0; (at = text.find("_$#|_", at + 1)) != text.npos;) starts.push_back(at);
        const size_t section = dice() % (starts.size() - 1);
        return starts[section] + dice() % (starts[section + 1] - starts[section]);
    };
    // Makes 1, 2, 4, 8 or 16 changes.
    for (unsigned times = 1U << dice() % 5; times; --times) {
        const size_t at = somewhere();
        const size_t digit = text.find_first_of("0123456789", at);
        // From the end of the line at this place to the end of the next. In "a\r\nb\r\nc" with at
        // = 0 these are 1 and 4, so erasing gives "a\r\nc" and repeating gives "a\r\nb\r\nb\r\nc".
        // On the last line both are the text's size and nothing changes.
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
            // Half of the draws come here, as 3, 4 and 5 have no case of their own. The new digit
            // may equal the old one.
            default:
                if (digit != text.npos) text[digit] = char('0' + dice() % 10);
        }
    }
    return text + SlotFile::checksumOf(text);
}

// Games saved while others talk, and while the player chooses, walks, is free to act, and is chased.
std::vector<std::string> savedGames() {
    // Each piece continues the one before: doctor begins with cell, and the last play below begins
    // with doctor.
    const std::string free = "\nuntil free within 300\n", cell = "skip" + free,
                      doctor = cell + "tap FUELLE" + free +
                               "tap FLECHA_DERECHA_CUARTO_INICIO\n"
                               "until scene CUARTO_PREVIO_PIKACHU within 300" +
                               free +
                               "tap FLECHA_ARRIBA_CUARTO_PREVIO_PIKACHU\n"
                               "until scene CUARTO_DOCTOR within 300" +
                               free;
    const OwnFolder own;
    const std::string file = own.path / "saved.txt";
    std::vector<std::string> texts;
    for (const std::string& play :
         {std::string("wait 350"), std::string("until choice within 4000"), cell + "tap 300 340\nwait 5",
          doctor,
          doctor + "tap FLECHA_DERECHA_CUARTO_DOCTOR\nuntil scene CUARTO_MOUSE within 400\nwait 20"}) {
        EXPECT_TRUE(Player(std::cerr).play("new game\n" + play + "\nsave " + file, "play"));
        std::ifstream in(file, std::ios::binary);
        texts.emplace_back(std::istreambuf_iterator<char>(in), std::istreambuf_iterator<char>());
    }
    return texts;
}

// What happens to a saved game when somebody then taps on everything. `Halted`: the player got a message.
enum Fate { GoesOn, Refused, Halted, IgnoresTaps, NoMessage, Crashed, fates };
constexpr int exitCodes = 100;  // from here on; sanitizers end a program with small ones

Fate fateOf(WithSlot& game, const std::string& saved, unsigned seed) {
    game.stage.files().write(slot, saved);
    game.toPlay();
    // Decided before the first tap: a game that is over by now was refused on loading, while one
    // that ends later was halted.
    const Fate end = game.engine.GameOver ? Refused : Halted;
    Fidget player(game.engine, seed, [&](int frames) {
        game.stage.run(frames);
        return std::string();
    });
    for (int taps = 0; taps < 60 && !game.engine.GameOver; ++taps)
        if (player.play(1).find("for a minute") != std::string::npos) return IgnoresTaps;
    game.stage.run(1);
    // "Scene 2" is the page that a finished game leads to, so reaching it by tapping is a proper
    // end.
    if (!game.engine.GameOver || game.stage.root().section() == "Scene 2") return GoesOn;
    return game.title().label() == "Incompatible" ? end : NoMessage;
}

}  // namespace

// WENDRAL_DAMAGED_GAMES=3000 tries more of them. The first ones are undamaged.
TEST(SavedGames, ThatAreDamagedAreRefusedOrPlayed) {
    const std::vector<std::string> good = savedGames();
    const char* wanted = std::getenv("WENDRAL_DAMAGED_GAMES");
    const int all = wanted ? std::atoi(wanted) : 16;

    WithSlot onTheWay;  // the world is built; the next frame loads
    // Just something to continue with. Each child writes its own text to the slot in fateOf,
    // before the frame that reads it.
    onTheWay.stage.files().write(slot, good[0]);
    onTheWay.toTitle();
    onTheWay.press("btnMainJugar");
    while (onTheWay.loading()) onTheWay.stage.run(1);
    const int together = 4;
    int ended[fates] = {};
    // The slow building is done once and each fork starts from it. Numbers go up in fours, so
    // asking for 18 plays 20.
    for (int first = 0; first < all; first += together) {
        pid_t players[together];
        for (int i = 0; i < together; ++i)
            if ((players[i] = fork()) == 0) {
                // A child that hangs is ended by the signal after two minutes and then counts as
                // Crashed.
                alarm(120);
                const unsigned number = first + i;
                const std::string& saved = good[number % good.size()];
                // The number seeds both the damage and the taps, so a failure that is reported
                // with its number can be repeated.
                std::mt19937 dice(number);
                // Leaves at once, without running the parent's destructors or the rest of the
                // tests in the child. Halted, for example, becomes 102.
                _exit(exitCodes +
                      fateOf(onTheWay, number < good.size() ? saved : damaged(saved, dice), number));
            }
        for (int i = 0; i < together; ++i) {
            int end = 0;
            waitpid(players[i], &end, 0);
            // A signal gives -1 and a sanitizer's exit code 1 gives -99. Both are below 0 and mean
            // Crashed.
            const int code = WIFEXITED(end) ? WEXITSTATUS(end) - exitCodes : -1;
            const int fate = code < 0 ? Crashed : code;
            EXPECT_LE(fate, first + i < int(good.size()) ? GoesOn : Halted) << "damaged game " << first + i;
            ++ended[fate];
        }
    }
    std::cout << ended[GoesOn] << " went on, " << ended[Refused] << " were refused, " << ended[Halted]
              << " halted with a message\n";
}
