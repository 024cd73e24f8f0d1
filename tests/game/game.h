#pragma once

#include <gtest/gtest.h>

#include <string>

#include "../places.h"
#include "engine/document.h"
#include "engine/engine.h"
#include "engine/folders.h"
#include "rooms/rooms.h"
#include "save/saved_games.h"
#include "shell/frame_loop.h"
#include "shell/title.h"
#include "stage/drawing.h"
#include "world/world.h"

// The whole game without a window, from the loading picture on.
struct Game {
    explicit Game(Engine::Setup setup = wendral(), Stage::Setup machine = {})
        : stage(withArt(std::move(machine))), engine(stage, std::move(setup)) {}

    void toTitle() {
        for (int frames = 0; frames < 20 && stage.root().frame() != 5; ++frames) stage.run(1);
        ASSERT_EQ(stage.root().label(), "BeginGame2");
    }
    // Does what the title's button for a new game does.
    void play() {
        toTitle();
        engine.saves.NewGame = true;
        engine.title.startGame();
        for (int frames = 0; frames < 20 && loading(); ++frames) stage.run(1);
        ASSERT_FALSE(loading());
    }
    void tapOn(Clip clip) {
        const Point middle = clip.stageBounds().centre();
        stage.tap(middle.x, middle.y);
    }
    bool loading() const { return !engine.loop.WorldBuilt && !engine.GameOver; }

    // The drawings are read once for all tests.
    static Stage::Setup withArt(Stage::Setup machine) {
        static Drawings drawings(artFolder());
        machine.drawings = [](std::string_view symbol) { return drawings.find(symbol); };
        machine.sounds = soundsFolder();
        return machine;
    }

    Stage stage;
    Engine engine;
};

// The same with the world already built.
struct LoadedGame : Game {
    explicit LoadedGame(Engine::Setup setup = wendral()) : Game(std::move(setup)) { play(); }
};
