#pragma once

#include "dialogs/balloons.h"
#include "engine/progress.h"
#include "game.h"
#include "shell/frame_loop.h"
#include "task_kinds/scheduler.h"
#include "tasks/kinds.h"
#include "tasks/task_slots.h"

// The cell with the hero in it, and no friend running.
struct Cell : Game {
    Cell() : Game(wendral("CUARTO_INICIO")) {
        play();
        while (engine.progress.GameState != Progress::GameStatePlaying && !engine.GameOver) stage.run(1);
        engine.tasks.FriendToLunch = nullptr;
        engine.scheduler.AbortAll();
        root = stage.root();
        popUp = root.child("mcPopUp");
        hero = engine.world.curScene->CurCharacterItem;
    }

    // A new friend with one task.
    template <class Kind = Task>
    Kind& task(const char* type, const char* action, Value value = "") {
        Friend* record = engine.world.GetItem("DELAY_CUARTO_INICIO")->AddFriend("TEST");
        return dynamic_cast<Kind&>(record->AddTask("TASK", type, action, std::move(value), "START"));
    }
    // A text said by an item, or by the hero.
    void say(const char* text, const char* item = "", const char* position = "") {
        auto& said = task<Speaking>("PANEL", "0", text);
        said.ItemName = item;
        said.ItemCharacter = engine.world.GetItem(item);
        said.PopUpPosition = position;
        engine.balloons.ShowPanel(said);
    }

    Clip root, popUp;
    Item* hero = nullptr;
};
