/*
 * Plays the game with adverts switched on and checks how long they hold it up, what they block,
 * and when they bring a hint. cellWithAdvert gives the first room a friend that shows an advert
 * and then sets the flag SHOWN, by which the tests see that the game went on. AdvertGame brings
 * this game to the point where it is played, with the engine's own network or with a MoodyNetwork
 * that behaves as its Moods say. The tests then start the friend or ask for a hint, and count
 * until the game goes on or the window is gone.
 */
#include "dialogs/adverts.h"
#include "dialogs/hints.h"
#include "engine/progress.h"
#include "game.h"
#include "rooms/script.h"
#include "shell/pause.h"
#include "stage/files.h"
#include "task_kinds/scheduler.h"
#include "tasks/task.h"
#include "tasks/task_slots.h"
#include "world/flags.h"

namespace {

// The cell, with a friend ADVERT that shows an advert if there is one, and then goes on.
Engine::Setup cellWithAdvert() {
    // Static, because the lambda below becomes the room's Start and has no captures to carry them.
    static void (*cell)(Engine&);
    static std::vector<Room> rooms;
    Engine::Setup setup = wendral("CUARTO_INICIO");
    // A fresh copy for each game, so `cell` is always the room's own Start. If the lambda were
    // wrapped a second time, it would call itself without end.
    rooms.assign(setup.rooms.begin(), setup.rooms.end());
    Room& first = *std::ranges::find(rooms, "CUARTO_INICIO", &Room::scene);
    cell = first.Start;
    first.Start = [](Engine& engine) {
        // The room is built first, so that the item which gets the friend exists. It is found by
        // FindItemByName, as GetItem finds nothing until the load has built its index.
        cell(engine);
        Script(engine.world.FindItemByName("DELAY_CUARTO_INICIO")->AddFriend("ADVERT"))
            .start(nothing("DUMMY_ANUNCIO"))
            .advert()
            .after("MUESTRA_ANUNCIO", setFlag("SHOWN", "SHOWN"));
    };
    setup.rooms = rooms;
    return setup;
}

// In seconds: more than eleven days, far beyond what any loop here waits for.
constexpr double never = 1e6;

// How an advert network behaves: how many seconds it takes, and what fails.
struct Moods {
    double loads = 0, shows = 0, closes = 3;
    // Counted for each kind of advert: with 1, the first load fails and the second succeeds.
    int failedLoads = 0;
    bool failsToShow = false, closedEarly = false;
    AdNetwork::Consent consent = AdNetwork::Consent::notRequired;
    double updates = 0, formCloses = 0;
    bool hasForm = true;
};

// Answers like a real network, but on the clock of the stage and according to its Moods, which it
// copies. It also counts loads and consent forms, so that a test can ask how often they were
// requested.
struct MoodyNetwork : AdNetwork {
    MoodyNetwork(Stage& on, const Moods& with) : stage(on), moods(with) {}

    bool isSupported() override { return true; }
    Consent consent() override { return moods.consent; }
    // The update itself always succeeds; only its delay varies.
    void updateConsent(Answer answer) override {
        after(moods.updates, [=] { answer(true); });
    }
    void loadConsentForm(Answer answer) override { answer(moods.hasForm); }
    void showConsentForm(std::function<void()> closed) override {
        ++formsShown;
        after(moods.formCloses, closed);
    }
    void initialise(std::function<void()> ready) override { ready(); }
    void load(Kind kind, Answer answer) override {
        // The load is counted when it is asked for. With failedLoads = 4, the loads 1 to 4 fail
        // and the fifth gives 5 > 4, a success.
        const bool comes = ++loads[kind] > moods.failedLoads;
        // The advert counts as loaded only when the time is up, so isLoaded stays false while a
        // slow load is under way.
        after(moods.loads, [=, this] { answer(loaded[kind] = comes); });
    }
    bool isLoaded(Kind kind) override { return loaded[kind]; }
    void show(Kind kind, std::function<void(Event)> tell) override {
        // An advert is used up by the attempt to show it, even by one that fails, so the next
        // needs another load.
        loaded[kind] = false;
        // After a failure neither `shown` nor `closed` follows.
        if (moods.failsToShow) return tell(Event::failed);
        after(moods.shows, [=, this] {
            tell(Event::shown);
            after(moods.closes, [=, this] {
                // The reward comes before the closing, and only for the kind `rewarded` if the
                // advert wasn't closed early.
                if (kind == rewarded && !moods.closedEarly) tell(Event::earned);
                tell(Event::closed);
            });
        });
    }

    void after(double seconds, std::function<void()> act) {
        // Without a delay the answer comes at once, while the caller is still inside load() or
        // show(). With the default Moods the game is tested for that order too.
        seconds ? void(stage.startTimer(seconds * 1000, act)) : act();
    }
    Stage& stage;
    const Moods moods;
    int loads[2] = {}, formsShown = 0;
    bool loaded[2] = {};
};

struct AdvertGame : Game {
    // A game that has just begun, with no friend running; or one that continues with another game's files.
    explicit AdvertGame(const Files* left = nullptr, std::optional<Moods> moods = {}, bool internet = true)
        : Game(cellWithAdvert(), {.network = internet}) {
        // Adverts and network are set before the game is started, so the way through the title
        // already uses them.
        engine.document.AdsEnabled = true;
        if (moods) engine.adverts.network = std::make_unique<MoodyNetwork>(stage, *moods);
        if (left) {
            // The files are copied in before the title is reached, where the first button then
            // continues the saved game.
            stage.files() = *left;
            toTitle();
            tap("mcPresentation", "btnMainJugar");
        } else {
            play();
        }
        // The limit keeps a game that never gets going from hanging the test.
        for (int frames = 0; frames < 100 && !isPlaying(); ++frames) stage.run(1);
        if (!left) {
            stage.run(5);
            // Ends the friends that the room itself has started, so that only ADVERT is timed
            // later. A loaded game keeps its friends, as they are what is tested there.
            engine.scheduler.AbortAll();
        }
    }

    bool isPlaying() const { return engine.progress.GameState == Progress::GameStatePlaying; }
    bool isSeen(const char* window) { return stage.root().child(window).visible(); }
    bool isShown() const { return engine.flags.HasFlag("SHOWN"); }
    void tap(const char* window, const char* button) {
        const Clip clip = stage.root().child(window).child(button);
        ASSERT_TRUE(clip.visible()) << button;
        stage.wait(1000);  // not a double tap
        tapOn(clip);
    }
    Friend& start() {
        // Cleared for each start, or the flag of the advert before would pass for a new result.
        engine.flags.ClearFlag("SHOWN");
        Friend& record = *engine.world.GetItem("DELAY_CUARTO_INICIO")->FindFriend("ADVERT");
        engine.scheduler.Start(&record);
        return record;
    }
    void waitForAdvert() {
        // Ends either when the advert has stopped the game or when the friend is done without one.
        const Friend& record = start();
        while (isPlaying() && record.State) stage.run(1);
    }
    // Seconds until the friend has ended and the game goes on.
    int playPastAdvert() {
        const Friend& record = start();
        int frames = 0;
        // Both conditions are needed: the friend stands still while an advert pauses the game, and
        // the game may already go on before the friend has ended. The limit of 9999 frames is
        // almost 400 seconds.
        for (; (!isPlaying() || record.State) && frames < 9999; ++frames) stage.run(1);
        // Cuts off the fraction: an announcement of 1.5 seconds and an advert of 3 take about 112
        // frames, which gives 4.
        return frames / 25;
    }
    void askForHint() {
        // Makes the button available without waiting for the game to offer it, and closes a hint
        // that may still be open.
        engine.hints.IsHintButtonVisible = true;
        engine.hints.HideHint();
        tapOn(stage.root().child("mcHintButton"));
    }
    void takeOffer() {
        tap("mcIntroHint", "mcHint");
        stage.wait(1);
    }
};

// An advert is announced for a second and a half before it shows, and closed after three seconds.
TEST(Adverts, NeverHoldTheGameUpForLong) {
    const struct {
        const char* what;
        Moods network;
        int seconds;
        bool loads;    // and the tasks after it run
        int nextTime;  // half a minute later: seconds
    } cases[] = {
        {"it has loaded before", {}, 4, true, 4},
        {"it is slow", {.loads = 10}, 14, true, 4},
        {"it fails once", {.failedLoads = 1}, 4, true, 4},
        {"it fails again", {.failedLoads = 4}, 0, false, 4},
        {"it takes too long, but is ready the next time", {.loads = 20}, 14, false, 4},
        {"it never loads, and the game doesn't wait again", {.loads = never}, 14, false, 0},
        {"it can't be shown", {.failsToShow = true}, 1, true, 1},
        {"it never appears, and none is shown again", {.shows = never}, 5, true, 0},
    };
    for (const auto& c : cases) {
        // Each case gets a new game and network, so its count of failed loads starts at zero.
        AdvertGame game(nullptr, c.network);
        EXPECT_EQ(game.playPastAdvert(), c.seconds) << c.what;
        // The flag shows whether the tasks after the advert ran; if nothing could be loaded, the
        // friend ends without them.
        EXPECT_EQ(game.isShown(), c.loads) << c.what;
        EXPECT_FALSE(game.isSeen("mcAdIntro")) << c.what;
        // Just over the half minute in which no other advert is shown, so the second result
        // depends on the network alone.
        game.stage.wait(31'000);
        EXPECT_EQ(game.playPastAdvert(), c.nextTime) << c.what;
    }
}

TEST(Adverts, PauseTheGameUntilTheyAreClosed) {
    AdvertGame game;
    game.waitForAdvert();
    EXPECT_TRUE(game.isSeen("mcTestAd"));
    // Two seconds pass, to show that the window doesn't close by itself and that the friend's next
    // task waits.
    game.stage.run(50);
    EXPECT_FALSE(game.isPlaying());
    EXPECT_FALSE(game.isShown());
    game.tap("mcTestAd", "mcClose");
    EXPECT_TRUE(game.isPlaying());
    game.stage.run(5);
    EXPECT_TRUE(game.isShown());
    game.engine.document.AdsEnabled = false;
    EXPECT_EQ(game.playPastAdvert(), 0);
    EXPECT_TRUE(game.isShown()) << "without adverts, the next tasks run at once";
}

TEST(Adverts, AreNotShownAgainWithinHalfAMinute) {
    AdvertGame game;
    // The second round starts only a few frames after the first advert was closed; the friend then
    // has to end without showing another.
    for (const bool shows : {true, false}) {
        game.waitForAdvert();
        EXPECT_EQ(game.isSeen("mcTestAd"), shows);
        if (shows) game.tap("mcTestAd", "mcClose");
        game.stage.run(5);
    }
    game.stage.wait(31'000);
    game.waitForAdvert();
    EXPECT_TRUE(game.isSeen("mcTestAd"));
}

TEST(Adverts, BlockTapsFromTheirAnnouncementOn) {
    AdvertGame game;
    // A tap on the floor counts as a walk if it leaves a friend in curFlowFriend.
    const auto walks = [&] {
        game.stage.tap(500, 330);
        return game.engine.tasks.curFlowFriend != nullptr;
    };
    Friend& record = *game.engine.world.GetItem("DELAY_CUARTO_INICIO")->FindFriend("ADVERT");
    // First the friend is stopped during the announcement, then the advert really comes; taps have
    // to work again after both.
    for (const bool comes : {false, true}) {
        // Also ends the walk that the last check of the round before has started.
        game.engine.scheduler.AbortAll();
        game.engine.scheduler.StartFreeFlow(&record);
        // 10 frames are 0.4 seconds, well inside the announcement of 1.5 seconds.
        game.stage.run(10);
        EXPECT_FALSE(walks());
        if (comes) {
            game.stage.run(50);
            // The escape key must not bring the game back while the advert is open.
            game.stage.key(Stage::escapeKey);
            EXPECT_FALSE(game.isPlaying());
            game.tap("mcTestAd", "mcClose");
            game.stage.run(20);
        } else {
            game.engine.scheduler.StopFriend(&record);
        }
        EXPECT_TRUE(walks());
    }
}

TEST(Adverts, DoNotComeBackInALoadedGame) {
    AdvertGame game;
    // The game is left once during the announcement, after 10 frames, and once while the advert is
    // open, after 50.
    for (const bool announced : {true, false}) {
        game.start();
        game.stage.run(announced ? 10 : 50);
        EXPECT_TRUE(game.isSeen("mcAdIntro"));
        EXPECT_NE(game.isSeen("mcTestAd"), announced);
        game.stage.send(On::exiting);
        AdvertGame loaded(&game.stage.files());
        // Longer than an announcement lasts, so an advert that came back would be seen by now.
        loaded.stage.run(50);
        EXPECT_FALSE(loaded.isSeen("mcTestAd"));
        EXPECT_TRUE(loaded.isPlaying());
        // The friend isn't lost with its advert: its next task has run in the loaded game.
        EXPECT_TRUE(loaded.isShown());
        EXPECT_FALSE(loaded.isSeen("mcAdIntro"));
        game.engine.pause.RestartGame();
        game.engine.scheduler.AbortAll();
    }
}

TEST(Adverts, NeedToBeWatchedOnceForEachHint) {
    AdvertGame game;
    // The hint all[1] names all[2] as seen along with it, so one advert has to pay for both.
    game.engine.hints.all[1].AlsoSeen = game.engine.hints.all[2].Name;
    // An offer is not yet a hint: the game stands still, but the hint must stay hidden.
    const auto offer = [&] {
        game.askForHint();
        EXPECT_FALSE(game.isSeen("mcViewHint"));
        EXPECT_FALSE(game.isPlaying());
    };
    offer();
    game.tap("mcIntroHint", "mcVolver");
    EXPECT_TRUE(game.isPlaying());

    offer();
    game.takeOffer();
    game.tap("mcTestAd", "mcClose");
    EXPECT_TRUE(game.isPlaying()) << "no hint, as the advert was closed early";
    EXPECT_FALSE(game.isSeen("mcTestAd") || game.isSeen("mcIntroHint"));

    offer();
    game.takeOffer();
    // The test window has two ways out: mcCompleted earns the hint, mcClose does not.
    game.tap("mcTestAd", "mcCompleted");
    EXPECT_TRUE(game.isSeen("mcViewHint"));
    EXPECT_FALSE(game.isSeen("mcTestAd") || game.isSeen("mcIntroHint"));
    game.tap("mcViewHint", "mcAux");

    game.stage.run(1);
    game.stage.send(On::exiting);
    AdvertGame loaded(&game.stage.files());
    loaded.askForHint();
    EXPECT_TRUE(loaded.isSeen("mcViewHint")) << "he has already paid for this hint";
    loaded.tap("mcViewHint", "mcAux");

    // With this flag the first hint is done and the next one is due.
    loaded.engine.flags.SetFlag(loaded.engine.hints.all[1].Name);
    loaded.askForHint();
    EXPECT_TRUE(loaded.isSeen("mcViewHint")) << "the first hint came with this one";
    loaded.tap("mcViewHint", "mcAux");

    loaded.engine.flags.SetFlag(loaded.engine.hints.all[2].Name);
    loaded.askForHint();
    EXPECT_TRUE(loaded.isSeen("mcIntroHint")) << "this hint is new";
}

TEST(Adverts, ThatFailStillBringTheHint) {
    // Whatever fails on the network's side, the player gets his hint; only closing the advert
    // early costs it.
    const struct {
        const char* what;
        Moods network;
        int seconds;  // until then the player sees the offer
        bool hint;    // else the game goes on
    } cases[] = {
        {"watched to the end", {}, 3, true},
        {"closed early", {.closedEarly = true}, 3, false},
        {"it is slow", {.loads = 3}, 5, true},
        {"it takes too long", {.loads = never}, 5, true},
        {"it fails again and again", {.failedLoads = 9}, 0, true},
        {"it can't be shown", {.failsToShow = true}, 0, true},
        {"it never appears", {.shows = never}, 4, true},
    };
    for (const auto& c : cases) {
        AdvertGame game(nullptr, c.network);
        game.askForHint();
        game.takeOffer();
        // Moves the checks to the middle of a second: an advert that closes after 3 seconds is
        // still seen at 2.5 and gone at 3.5, which counts as 3 without doubt.
        game.stage.wait(500);
        int seconds = 0;
        for (; game.isSeen("mcIntroHint") && seconds < 99; ++seconds) game.stage.wait(1000);
        EXPECT_EQ(seconds, c.seconds) << c.what;
        EXPECT_EQ(game.isSeen("mcViewHint"), c.hint) << c.what;
        // An open hint keeps the game paused; without one it has to go on.
        EXPECT_EQ(game.isPlaying(), !c.hint) << c.what;
    }

    // Without internet the offer stays open with a message, and the player leaves it himself.
    AdvertGame lonely(nullptr, {}, false);
    lonely.askForHint();
    lonely.takeOffer();
    EXPECT_EQ(lonely.stage.root().child("mcIntroHint").label(), "NoInternet");
    lonely.tap("mcIntroHint", "mcVolver");
    EXPECT_TRUE(lonely.isPlaying());
}

TEST(Adverts, AskForConsentBeforeTheTitle) {
    using enum AdNetwork::Consent;
    const struct {
        const char* what;
        Moods network;
        int seconds;
        bool button;  // in the menu, to change the answer
    } cases[] = {
        {"no consent is required", {}, 0, false},
        {"the player reads for a while", {.consent = required, .formCloses = 20}, 20, true},
        {"the player has answered before", {.consent = obtained, .updates = 1}, 0, true},
        {"there is no form", {.consent = required, .hasForm = false}, 0, false},
        {"it is unknown, and the network doesn't answer",
         {.consent = undetermined, .updates = never},
         5,
         false},
    };
    for (const auto& c : cases) {
        // Uses Game directly, as AdvertGame would already have played past the title.
        Game game(wendral("CUARTO_INICIO"));
        game.engine.document.AdsEnabled = true;
        // The engine owns the network; the plain pointer is kept only to read its counters.
        auto* network = new MoodyNetwork(game.stage, c.network);
        game.engine.adverts.network.reset(network);
        const auto isAtTitle = [&] {
            game.stage.run(20);
            return game.stage.root().label() == "BeginGame2";
        };
        int seconds = 0;
        for (; !isAtTitle() && seconds < 99; ++seconds) game.stage.wait(980);
        EXPECT_EQ(seconds, c.seconds) << c.what;
        // One advert for hints is requested by the time of the title, whatever came of the
        // consent.
        EXPECT_EQ(network->loads[AdNetwork::rewarded], 1) << c.what;

        game.stage.wait(2000);
        game.play();
        game.stage.run(5);
        game.stage.key(Stage::escapeKey);
        game.stage.wait(1000);
        const Clip button = game.stage.root().child("mcExit").child("mcPrivacyOptionsButton");
        EXPECT_EQ(button.visible(), c.button) << c.what;
        const int before = network->formsShown;
        // Tapped even if it is hidden, which must not open the form. The bool adds 1 or 0 to the
        // number expected.
        game.tapOn(button);
        EXPECT_EQ(network->formsShown, before + c.button) << c.what;
    }
}

}  // namespace
