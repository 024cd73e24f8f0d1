#pragma once

#include <gtest/gtest.h>

#include "engine/document.h"
#include "engine/engine.h"
#include "engine/loader.h"
#include "rooms/rooms.h"
#include "save/saved_games.h"
#include "shell/title.h"
#include "world/world.h"

// The whole game without a window, from the loading picture on.
struct Game {
    explicit Game(Engine::Setup setup = wendral(), std::string language = "es")
        : stage(
              {.art = DATA_FOLDER "/art", .sounds = DATA_FOLDER "/sounds", .language = std::move(language)}),
          engine(stage, std::move(setup)) {}

    void toTitle() {
        for (int frames = 0; frames < 20 && stage.root().frame() != 5; ++frames) stage.run(1);
        ASSERT_EQ(stage.root().label(), "BeginGame2");
    }
    // As the title's button for a new game does.
    void play() {
        toTitle();
        engine.saves.NewGame = true;
        engine.title.startGame();
        for (int frames = 0; frames < 20 && loading(); ++frames) stage.run(1);
        ASSERT_FALSE(loading());
    }
    bool loading() const { return engine.loader.LoaderStage <= Loader::LastLoaderStage && !engine.GameOver; }

    Stage stage;
    Engine engine;
};
