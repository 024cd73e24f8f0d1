/*
 * Checks how the game reads, writes and protects its files: plain and packed ones, the log, the
 * settings and the saved game with its backups. `Start` is a game that has only looked at its
 * folders, so that a test can put damaged or old files in place before the game loads them. Tests
 * that need real files, such as links, blocked names or a second process, use `OnDisk` and pass
 * its folder to one game after another. Several of them kill a child process to show what is left
 * on the disk when a program ends without warning.
 */
#include "engine/storage.h"

#include <sys/resource.h>
#include <sys/wait.h>
#include <unistd.h>
#include <zlib.h>

#include <csignal>
#include <filesystem>
#include <fstream>
#include <random>
#include <sstream>

#include "../own_folder.h"
#include "dialogs/hints.h"
#include "engine/languages.h"
#include "engine/log.h"
#include "engine/settings.h"
#include "game.h"
#include "shell/frame_loop.h"
#include "shell/startup.h"
#include "stage/files.h"
#include "world/flags.h"

namespace {

std::string packed(const std::string& text) {
    // `length` goes in as the room for the worst case and comes back as the number of bytes used;
    // the rest is cut off below.
    uLongf length = compressBound(text.size());
    std::string result(length, '\0');
    compress(reinterpret_cast<Bytef*>(result.data()), &length, reinterpret_cast<const Bytef*>(text.data()),
             text.size());
    result.resize(length);
    return result;
}

constexpr const char* slot = "wendral_guy_corvask/Player1/slot1.txt";

// A game that has just looked at its files, on a machine that is set to German.
struct Start : Game {
    // Settings and versions are not loaded yet. Tests call LoadStartupFiles or toTitle for that,
    // once their own files are in place.
    explicit Start(std::filesystem::path folder = {})
        : Game(wendral(), {.files = std::move(folder), .language = "de"}) {
        engine.document.DeviceLanguage = "Aleman";
        engine.storage.BuildStorageFolders();
    }
    // Goes past Storage, to place content that Storage itself would not write.
    void find(const std::string& file, const std::string& content) { stage.files().write(file, content); }
    Clip title() { return stage.root().child("mcPresentation"); }
    void press(std::string_view button) {
        tapOn(title().child(button));
        // The tap takes effect in the next frame.
        stage.run(1);
    }
    SavedGames& saves = engine.saves;
    Storage& storage = engine.storage;
};

// The folder belongs to the fixture, not to a game, so it stays while several games of one test
// come and go.
struct OnDisk : testing::Test {
    OwnFolder own;
    const std::filesystem::path& folder = own.path;
};

}  // namespace

TEST(Storage, ReadsPlainAndCompressedFiles) {
    const std::string text = "Español;1\r\n";
    // 65 MiB of one letter pack into a small file. The reader does not unpack that much but
    // returns the packed bytes, as it does for packed data that breaks off after 9 bytes.
    const std::string tooLong = packed(std::string(65 << 20, 'x'));
    for (const auto& [content, expected] : {std::pair{text, text},
                                            {packed(text), text},
                                            {"", ""},
                                            {packed(text).substr(0, 9), packed(text).substr(0, 9)},
                                            {tooLong, tooLong}}) {
        Start game;
        game.find("wendral_guy_corvask/old.txt", content);
        // EXPECT_EQ would print the whole content if this failed; here the first 20 characters
        // have to do.
        EXPECT_TRUE(game.storage.ReadFile(game.storage.GameFolder, "old.txt") == expected)
            << expected.substr(0, 20);
        EXPECT_EQ(game.stage.files().read("wendral_guy_corvask/old.txt"), content)
            << "reading changes nothing";
    }
    Start game;
    // A missing file gives no value, whereas the empty file above gave an empty text.
    EXPECT_FALSE(game.storage.ReadFile(game.storage.GameFolder, "old.txt"));
    // Content that happens to look packed must come back as it was written. The small file
    // new_nocomp.txt beside it tells the reader not to unpack new.txt.
    EXPECT_TRUE(game.storage.WriteFile(game.storage.GameFolder, "new.txt", packed(text)));
    EXPECT_EQ(game.storage.ReadFile(game.storage.GameFolder, "new.txt"), packed(text))
        << "written as plain text";
    EXPECT_EQ(game.stage.files().read("wendral_guy_corvask/new_nocomp.txt"), "YES");
}

// The system kills a program whose file grows too long, so this one dies in the middle of writing.
TEST_F(OnDisk, CrashWhileWritingLeavesTheOldFileWhole) {
    Start game(folder);
    game.find(slot, packed("old game"));
    const pid_t crashing = fork();
    if (crashing == 0) {
        // Writing 2000 bytes passes the limit of 1000 and brings the signal SIGXFSZ. The limit is
        // set after the fork, so it binds the child alone.
        const rlimit shortFiles{1000, 1000};
        setrlimit(RLIMIT_FSIZE, &shortFiles);
        game.storage.WriteFile(game.storage.SlotFolder, "slot1.txt", std::string(2000, 'x'));
        // Reached only if the write survives the limit; WIFSIGNALED is then false and the test
        // fails. _exit keeps the child from going on with the parent's tests and destructors.
        _exit(0);
    }
    int end = 0;
    ASSERT_EQ(waitpid(crashing, &end, 0), crashing);
    ASSERT_TRUE(WIFSIGNALED(end));
    EXPECT_TRUE(std::filesystem::exists(folder / (std::string(slot) + ".new"))) << "it was half written";
    // The old file is packed, the new one would have been plain. If the crash had left a marker
    // for plain text, this would return the packed bytes.
    EXPECT_EQ(game.storage.ReadFile(game.storage.SlotFolder, "slot1.txt"), "old game");
    // The half-written .new file must not get in the way of the next save.
    EXPECT_TRUE(game.storage.WriteFile(game.storage.SlotFolder, "slot1.txt", "new game"));
    EXPECT_EQ(game.storage.ReadFile(game.storage.SlotFolder, "slot1.txt"), "new game");
}

TEST_F(OnDisk, TheTitleTellsThatNothingCanBeSaved) {
    // The stream is a temporary, so the file is closed before the game starts. No folder can be
    // made at or below a path that is taken by a file.
    std::ofstream(folder / "taken") << "a file in its place";
    Start game(folder / "taken");
    game.toTitle();
    EXPECT_FALSE(game.storage.SavingAllowed || game.storage.SaveExists);
    // Without a settings file the language of the device is used.
    EXPECT_EQ(game.engine.document.Language, "Aleman");
    EXPECT_TRUE(game.title().child("mcSinGuardar").visible());
    game.press("btnStorageContinuar");
    EXPECT_TRUE(game.title().child("btnMainJugar").visible());

    // SavingAllowed was false at the start, yet saving has to try the folder again.
    std::filesystem::remove(folder / "taken");
    EXPECT_TRUE(game.saves.WriteSlotFile()) << "the folder can be made by now";
}

TEST_F(OnDisk, OnlyOneWindowCanPlayTheGame) {
    // The child sends a byte once its game is up. The parent's read blocks until then, so the
    // second game really comes second.
    int ready[2];
    ASSERT_EQ(pipe(ready), 0);
    const pid_t first = fork();
    if (first == 0) {
        const Start game(folder);
        // Keeps the first game open. If the test stops early and never kills the child, it goes
        // away by itself after 60 seconds.
        if (write(ready[1], "!", 1) == 1) sleep(60);
        _exit(0);
    }
    char sign;
    ASSERT_EQ(read(ready[0], &sign, 1), 1);
    {
        Start second(folder);
        second.toTitle();
        EXPECT_TRUE(second.title().child("mcOtraVentana").visible());
        EXPECT_FALSE(second.saves.WriteSlotFile());
        // Behind this warning, the button leaves the game instead of leading to the menu.
        second.press("btnStorageContinuar");
        EXPECT_EQ(second.stage.exitCode(), 0);
    }
    // SIGKILL leaves no time to tidy up, so the claim on the folder has to end with the process.
    // waitpid makes sure that it has ended before the next game looks.
    kill(first, SIGKILL);
    waitpid(first, nullptr, 0);
    Start next(folder);
    next.toTitle();
    EXPECT_TRUE(next.title().child("btnMainJugar").visible()) << "even though the first one was killed";
}

// The log is complete however the program ends, as nothing has to be written at the end.
TEST_F(OnDisk, TheLogIsWrittenAsItGrowsAndThatOfTheLastRunIsKept) {
    const auto run = [&](const char* event) {
        Start game(folder);
        game.engine.document.SaveLogFile = true;
        // What is logged while saving is not allowed must be kept and come out ahead of the later
        // lines.
        game.storage.SavingAllowed = false;
        game.engine.log.Trace("before there is a folder");
        game.storage.SavingAllowed = true;
        for (const char* line : {event, "more", "last"}) game.engine.log.Trace(line);
        const auto linesIn = [&](const char* file) {
            // value() throws if there is no file, so even the first run needs a log_2.txt, though
            // an empty one.
            std::istringstream text(game.storage.ReadFile(game.storage.GameFolder, file).value());
            std::string all;
            // What follows `..<` is not compared. A line without it is taken whole.
            for (std::string line; std::getline(text, line);) all += line.substr(0, line.find("..<")) + ";";
            return all;
        };
        // Read while the game still lives, so that no destructor can have added anything.
        return linesIn("log_2.txt") + " " + linesIn("log.txt");
    };
    EXPECT_EQ(run("first"), " before there is a folder;first;more;last;");
    EXPECT_EQ(run("second"),
              "before there is a folder;first;more;last; before there is a folder;second;more;last;");
}

// --- settings

TEST(Settings, TakeTheirUsualValuesWhereTheFileIsDamaged) {
    // The values given here are those expected for a missing or damaged field; a case names only
    // what differs.
    struct Case {
        std::string file, language;
        bool music = true, effects = true, autoSave = true;
        int speed = 1;
    };
    using namespace std::string_literals;
    // An empty file leaves the language of the device, but an unknown name such as Rus gives
    // English. Capitals do not matter. A bad field does not spoil the others: `fal` leaves the
    // music on, a speed of 7, -1 or nan becomes 1, and 2.9 is cut to 2. The suffix `s` is needed
    // to keep the bytes after `\0`.
    for (const Case& c : std::initializer_list<Case>{
             {"", "Aleman"},
             {"English;0.5;false;true;false;2", "English", false, true, false, 2},
             {packed("Ruso;1;true;false;true;0"), "Ruso", true, false, true, 0},
             {"ruso;1;true;true;true;1", "Ruso"},
             {"Rus;1;true;true;true", "English"},
             {"Chino;1;true;true;true;7", "English"},
             {";;;;;-1", "English"},
             {"Italiano;1;fal", "Italiano"},
             {"Frances;1;true;true;true;2.9;more", "Frances", true, true, true, 2},
             {"\x78\x9c\0\xff;;;;;nan"s, "English"},
         }) {
        Start game;
        game.find("wendral_guy_corvask/settings.txt", c.file);
        game.engine.startup.LoadStartupFiles();
        const Settings& settings = game.engine.settings;
        EXPECT_EQ(game.engine.document.Language, c.language) << c.file;
        EXPECT_EQ(settings.MusicEnabled, c.music) << c.file;
        EXPECT_EQ(settings.SoundEnabled, c.effects) << c.file;
        EXPECT_EQ(settings.AutoSaveEnabled, c.autoSave) << c.file;
        EXPECT_EQ(settings.ReadingSpeed, c.speed) << c.file;
    }
}

TEST(Settings, StayValidWhateverTheDamage) {
    Start game;
    const Settings& settings = game.engine.settings;
    // With a fixed seed, a failure comes back in the next run.
    std::mt19937 dice(1);
    for (int times = 0; times < 2000; ++times) {
        std::string text = "English;0.5;true;false;true;2";
        // Overwrites 1 to 8 bytes, perhaps one of them twice. The text is then cut to a length
        // from 0 to its full 29 bytes.
        for (unsigned changes = 1 + dice() % 8; changes; --changes) text[dice() % text.size()] = char(dice());
        game.find("wendral_guy_corvask/settings.txt", text.substr(0, dice() % (text.size() + 1)));
        game.engine.settings.ReadSettings();
        ASSERT_TRUE(settings.ReadingSpeed >= 0 && settings.ReadingSpeed < 3) << text;
        ASSERT_TRUE(Languages::FindLanguage(game.engine.document.Language)) << text;
    }
}

// --- the saved game

TEST(SlotFile, KeepsItsSections) {
    SlotFile written, read;
    // The content holds the same mark with which the whole text begins, and must not be split
    // there.
    written.WriteSection("Engine.txt", "a;b\r\n_$#");
    written.WriteSection("xFiles.txt", "");
    // Does not replace the first section of that name: reading still gives the first content.
    written.WriteSection("Engine.txt", "second");
    const std::string text = written.SlotText();
    EXPECT_TRUE(text.starts_with("_$#|_Engine.txt_$|#_a;b"));

    ASSERT_TRUE(read.ParseSlotText(text));
    ASSERT_TRUE(read.ReadSection("Engine.txt") && read.ReadSection("xFiles.txt"));
    EXPECT_EQ(*read.ReadSection("Engine.txt"), "a;b\r\n_$#");
    EXPECT_EQ(*read.ReadSection("xFiles.txt"), "");
    EXPECT_FALSE(read.ReadSection("engine.txt"));

    std::string changed = text;
    // Marks and name take up the indexes 0 to 19, so this is the `a` of `a;b`. The structure stays
    // whole, and only a check of the content can notice the change.
    changed[20] ^= 1;
    for (const std::string& damaged : {changed, text.substr(0, text.size() - 1), text + "0", std::string(),
                                       std::string("not a saved game"), SlotFile().SlotText()}) {
        // `read` holds the good text when the loop begins, so a failed parse must also drop the
        // sections from before. A text without sections counts as damaged, too.
        EXPECT_FALSE(read.ParseSlotText(damaged)) << damaged;
        EXPECT_FALSE(read.ReadSection("Engine.txt"));
    }
}

TEST_F(OnDisk, EvenAnUnreadableFileCountsAsASavedGame) {
    // Starts a new game for each answer, since SaveExists tells what was found while loading.
    const auto exists = [&] {
        Start game(folder);
        game.engine.startup.LoadStartupFiles();
        return game.storage.SaveExists;
    };
    EXPECT_FALSE(exists());
    Start game(folder);
    game.saves.slot.WriteSection("Engine.txt", "it");
    EXPECT_TRUE(game.saves.WriteSlotFile());
    EXPECT_TRUE(exists());
    game.storage.EraseSlotFile();
    EXPECT_FALSE(exists());
    game.find(slot, "damaged");
    EXPECT_TRUE(exists());
    std::filesystem::remove(folder / slot);
    // A folder with this name stands for a file that is there but cannot be read.
    std::filesystem::create_directory(folder / slot);
    EXPECT_TRUE(exists()) << "it can't be read";
}

TEST_F(OnDisk, SavingANewGameKeepsTheOldOne) {
    Start game(folder);
    // Returns the saved text, or an empty one if saving failed, which then differs from what the
    // test expects in the file.
    const auto save = [&](const char* what) {
        game.saves.slot.ClearSlotText();
        game.saves.slot.WriteSection("Engine.txt", what);
        return game.saves.WriteSlotFile() ? game.saves.slot.SlotText() : "";
    };
    const auto kept = [&](const char* name) { return game.storage.ReadFile(game.storage.SlotFolder, name); };
    const auto saveNewGame = [&](const char* what) {
        // Marks the file in the slot as that of another game than the one about to be saved.
        game.storage.SaveIsOfOldGame = true;
        return save(what);
    };
    const std::string first = save("first"), second = save("second");
    // The backup is one save behind: after `second` it holds `first`, and after `other` it holds
    // `second`.
    EXPECT_EQ(kept("slot1_before.txt"), first);
    const std::string other = saveNewGame("other");
    EXPECT_EQ(kept("slot1.txt"), other);
    EXPECT_EQ(kept("slot1_before.txt"), second);

    // Neither damaged nor unreadable content may push out the good backup. Each moves to a number
    // of its own, the damaged text to 1 and the folder to 2, while slot1_before.txt still holds
    // `second`.
    game.find(slot, "damaged");
    saveNewGame("after a damaged one");
    std::filesystem::remove(folder / slot);
    std::filesystem::create_directory(folder / slot);  // it can't be read
    const std::string third = saveNewGame("third");
    EXPECT_EQ(kept("slot1.txt"), third);
    EXPECT_EQ(kept("slot1_unreadable_1.txt"), "damaged");
    EXPECT_TRUE(std::filesystem::is_directory(folder / "wendral_guy_corvask/Player1/slot1_unreadable_2.txt"));
    EXPECT_EQ(kept("slot1_before.txt"), second);
    // With a folder in place of the backup, `third` cannot go there. Although it is readable, it
    // gets the next number, 3, instead of being lost under `last`.
    std::filesystem::remove(folder / "wendral_guy_corvask/Player1/slot1_before.txt");
    std::filesystem::create_directory(folder / "wendral_guy_corvask/Player1/slot1_before.txt");
    saveNewGame("last");
    EXPECT_EQ(kept("slot1_unreadable_3.txt"), third) << "the place of the backup is blocked";
}

// On a full disk no copy can be made.
TEST_F(OnDisk, OnAFullDiskTheSavedGameIsMoved) {
    Start game(folder);
    game.saves.slot.WriteSection("Engine.txt", "it");
    ASSERT_TRUE(game.saves.WriteSlotFile());
    const std::string save = game.saves.slot.SlotText();
    // Folders take the names of the temporary files, so neither the save nor its copy can be
    // written. The `x` inside matters: an empty folder could be removed or replaced by a rename.
    for (const char* file : {"slot1.txt.new/x", "slot1_before.txt.new/x"})
        std::filesystem::create_directories(folder / "wendral_guy_corvask/Player1" / file);
    ASSERT_FALSE(game.saves.WriteSlotFile());
    // Moving a file needs no second copy. The save leaves slot1.txt for slot1_before.txt, and
    // GoBackToSaveBefore brings it back.
    game.saves.MakeRoomForNewGame();
    EXPECT_EQ(game.storage.ReadFile(game.storage.SlotFolder, "slot1_before.txt"), save);
    game.saves.GoBackToSaveBefore();
    EXPECT_EQ(game.storage.ReadFile(game.storage.SlotFolder, "slot1.txt"), save);
    game.storage.SaveIsOfOldGame = true;
    // Here the old game may have to give way within the call itself, so a failed write must end
    // with it back in slot1.txt.
    EXPECT_FALSE(game.saves.WriteSlotFile());
    EXPECT_EQ(game.storage.ReadFile(game.storage.SlotFolder, "slot1.txt"), save)
        << "the new game could not be saved";
}

TEST_F(OnDisk, TheSavedGameCanBeALinkToAnotherFolder) {
    Start game(folder);
    std::ofstream(folder / "elsewhere") << "old";
    // Renaming a finished .new file onto this path would put a file in place of the link, so the
    // write has to follow the link to its target.
    std::filesystem::create_symlink(folder / "elsewhere", folder / slot);
    EXPECT_TRUE(game.storage.WriteFile(game.storage.SlotFolder, "slot1.txt", "new"));
    EXPECT_TRUE(std::filesystem::is_symlink(folder / slot));
    EXPECT_EQ(game.stage.files().read("elsewhere"), "new");
}

TEST(SavedGames, KnowTheVersionsThatMadeThem) {
    struct Case {
        const char *file, *saved, *begun;
    };
    // A bare version counts for both values. After NEW_VERSION comes the version that saved, then
    // the one that began the game; if the latter is left out, as with 1.0.21, the first counts for
    // both.
    for (const Case& c : {Case{"", "", ""},
                          {"1.0.20", "1.0.20", "1.0.20"},
                          {"NEW_VERSION|1.0.21", "1.0.21", "1.0.21"},
                          {"NEW_VERSION|1.0.22|1.0.21", "1.0.22", "1.0.21"}}) {
        Start game;
        game.find("wendral_guy_corvask/game_version.txt", c.file);
        game.engine.startup.LoadStartupFiles();
        EXPECT_EQ(game.saves.SavedBuild, c.saved);
        EXPECT_EQ(game.engine.document.StartedVersion, c.begun);

        // Writing replaces the version that saved by the running one, but has to carry along the
        // one that began the game, even if it is empty.
        game.saves.WriteVersionFile();
        game.saves.ReadVersionFile();
        EXPECT_EQ(game.saves.SavedBuild, "1.0.23");
        EXPECT_EQ(game.engine.document.StartedVersion, c.begun);
    }
}

TEST(SavedGames, CountNewHintsBeforeThePlayersLastOneAsDone) {
    // The order of AddHint is the order of the story. In `A;B;D` the last hint is D, so the
    // unlisted C before it counts as done, while E still lies ahead. In `B;X` the unknown X is
    // passed over, B is the last and A counts as done. Without a known hint, none does.
    for (const auto& [saved, done] : {std::pair{"A;B;D", "C"}, {"X;Y", ""}, {"", ""}, {"B;X", "A"}}) {
        Start game;
        for (const char* step : {"A", "B", "C", "D", "E"}) game.engine.hints.AddHint(step);
        game.saves.slot.WriteSection("hints_cache.txt", saved);
        game.saves.ReadHints();
        std::string flags;
        for (const std::string& flag : game.engine.flags.Actions) flags += flag;
        EXPECT_EQ(flags, done) << saved;
    }
    Start game;
    for (const char* step : {"A", "B"}) game.engine.hints.AddHint(step);
    game.saves.WriteHints();
    EXPECT_EQ(*game.saves.slot.ReadSection("hints_cache.txt"), "A;B");
}
