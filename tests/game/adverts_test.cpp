#include "dialogs/hints.h"
#include "engine/progress.h"
#include "game.h"
#include "rooms/script.h"
#include "shell/pause.h"
#include "stage/files.h"
#include "task_kinds/scheduler.h"
#include "tasks/task.h"
#include "world/flags.h"

namespace {

// The cell, where a friend ADVERT shows an advert if one can be had, and goes on.
Engine::Setup cellWithAdvert() {
    static void (*cell)(Engine&);
    static std::vector<Room> rooms;
    Engine::Setup setup = wendral("CUARTO_INICIO");
    rooms.assign(setup.rooms.begin(), setup.rooms.end());
    Room& first = *std::ranges::find(rooms, "CUARTO_INICIO", &Room::scene);
    cell = first.Start;
    first.Start = [](Engine& engine) {
        cell(engine);
        Script(engine.world.FindItemByName("DELAY_CUARTO_INICIO")->AddFriend("ADVERT"))
            .start(nothing("DUMMY_ANUNCIO"))
            .advert()
            .after("MUESTRA_ANUNCIO", setFlag("SHOWN", "SHOWN"));
    };
    setup.rooms = rooms;
    return setup;
}

struct AdvertGame : Game {
    // One that has just begun, with nobody at work; or one that goes on with what another one has left.
    explicit AdvertGame(const Files* left = nullptr) : Game(cellWithAdvert()) {
        engine.document.AdsEnabled = true;
        if (left) {
            stage.files() = *left;
            toTitle();
            tap("mcPresentation", "btnMainJugar");
        } else {
            play();
        }
        for (int frames = 0; frames < 100 && !isPlaying(); ++frames) stage.run(1);
        if (!left) {
            stage.run(5);
            engine.scheduler.AbortAll();
        }
    }

    bool isPlaying() const { return engine.progress.GameState == Progress::GameStatePlaying; }
    bool isSeen(const char* window) { return stage.root().child(window).visible(); }
    bool isShown() const { return engine.flags.HasFlag("SHOWN"); }
    void tap(const char* window, const char* button) {
        const Clip clip = stage.root().child(window).child(button);
        ASSERT_TRUE(clip.visible()) << button;
        const Point middle = clip.stageBounds().centre();
        stage.tap(middle.x, middle.y);
    }
    Friend& start() {
        engine.flags.ClearFlag("SHOWN");
        Friend& record = *engine.world.GetItem("DELAY_CUARTO_INICIO")->FindFriend("ADVERT");
        engine.scheduler.Start(&record);
        return record;
    }
    // Seconds until an advert shows, or the friend ends without one.
    int waitForAdvert() {
        const Friend& record = start();
        int frames = 0;
        for (; isPlaying() && record.State; ++frames) stage.run(1);
        return frames / 25;
    }
    void askForHint() {
        engine.hints.IsHintButtonVisible = true;
        engine.hints.HideHint();
        const Point lamp = stage.root().child("mcHintButton").stageBounds().centre();
        stage.tap(lamp.x, lamp.y);
    }
};

TEST(Adverts, ShowBetweenTwoTasks) {
    const struct {
        const char* what;
        bool enabled;
        double loadSeconds;
        int seconds;
        bool shows, goesOn;  // with what follows the advert
    } cases[] = {
        {"this game has none", false, 0, 0, false, true}, {"announced first", true, 0, 1, true, true},
        {"a slow network", true, 10, 11, true, true},     {"too slow", true, 16, 15, false, false},
        {"nobody waits again", true, 0, 0, false, false},
    };
    AdvertGame game;
    for (const auto& c : cases) {
        game.stage.wait(31'000);
        game.engine.document.AdsEnabled = c.enabled;
        game.engine.document.AdLoadSeconds = c.loadSeconds;
        EXPECT_EQ(game.waitForAdvert(), c.seconds) << c.what;
        EXPECT_EQ(game.isSeen("mcTestAd"), c.shows) << c.what;
        if (c.shows) {
            game.stage.run(50);
            EXPECT_FALSE(game.isPlaying()) << c.what;
            EXPECT_FALSE(game.isShown()) << c.what;
            game.tap("mcTestAd", "mcClose");
            EXPECT_TRUE(game.isPlaying()) << c.what;
            game.stage.run(5);
        }
        EXPECT_FALSE(game.isSeen("mcTestAd") || game.isSeen("mcAdIntro")) << c.what;
        EXPECT_EQ(game.isShown(), c.goesOn) << c.what;
    }
}

TEST(Adverts, LeaveThePlayerInPeaceForAWhile) {
    AdvertGame game;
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

TEST(Adverts, AreOverInALoadedGame) {
    AdvertGame game;
    for (const bool announced : {true, false}) {
        game.start();
        game.stage.run(announced ? 10 : 50);
        EXPECT_TRUE(game.isSeen("mcAdIntro"));
        EXPECT_NE(game.isSeen("mcTestAd"), announced);
        game.stage.send(On::exiting);
        AdvertGame loaded(&game.stage.files());
        EXPECT_FALSE(loaded.isSeen("mcTestAd"));
        loaded.stage.run(50);
        if (announced) loaded.tap("mcTestAd", "mcClose");
        loaded.stage.run(5);
        EXPECT_TRUE(loaded.isPlaying());
        EXPECT_TRUE(loaded.isShown());
        EXPECT_FALSE(loaded.isSeen("mcAdIntro"));
        game.engine.pause.RestartGame();
        game.engine.scheduler.AbortAll();
    }
}

TEST(Adverts, PayForAHintOnce) {
    AdvertGame game;
    game.engine.hints.all[1].AlsoSeen = game.engine.hints.all[2].Name;
    const auto offer = [&] {
        game.askForHint();
        EXPECT_FALSE(game.isSeen("mcViewHint"));
        EXPECT_FALSE(game.isPlaying());
    };
    offer();
    game.tap("mcIntroHint", "mcVolver");
    EXPECT_TRUE(game.isPlaying());

    offer();
    game.tap("mcIntroHint", "mcHint");
    game.tap("mcTestAd", "mcClose");
    EXPECT_TRUE(game.isPlaying()) << "he hasn't seen it to the end";
    EXPECT_FALSE(game.isSeen("mcTestAd") || game.isSeen("mcIntroHint"));

    offer();
    game.tap("mcIntroHint", "mcHint");
    game.tap("mcTestAd", "mcCompleted");
    EXPECT_TRUE(game.isSeen("mcViewHint"));
    EXPECT_FALSE(game.isSeen("mcTestAd") || game.isSeen("mcIntroHint"));
    game.tap("mcViewHint", "mcAux");

    game.stage.run(1);
    game.stage.send(On::exiting);
    AdvertGame loaded(&game.stage.files());
    loaded.askForHint();
    EXPECT_TRUE(loaded.isSeen("mcViewHint")) << "he has had this one";
    loaded.tap("mcViewHint", "mcAux");

    loaded.engine.flags.SetFlag(loaded.engine.hints.all[1].Name);
    loaded.askForHint();
    EXPECT_TRUE(loaded.isSeen("mcViewHint")) << "and this one with it";
    loaded.tap("mcViewHint", "mcAux");

    loaded.engine.flags.SetFlag(loaded.engine.hints.all[2].Name);
    loaded.askForHint();
    EXPECT_TRUE(loaded.isSeen("mcIntroHint")) << "a new one";
    loaded.tap("mcIntroHint", "mcVolver");
    loaded.engine.document.AdLoadSeconds = 99;
    loaded.askForHint();
    EXPECT_TRUE(loaded.isSeen("mcViewHint")) << "no advert can be had";
}

}  // namespace
