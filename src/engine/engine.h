#pragma once

#include <functional>
#include <memory>
#include <span>
#include <string>
#include <string_view>

#include "stage/stage.h"

class Engine;

struct Room {
    std::string_view scene;
    void (*Start)(Engine&);  // its script: builds the items, friends and tasks
    std::string_view music = "fondo_celda";
};

// The running game: one object of each class that owns a part of its state, and nothing else.
// Made anew for every game; nothing of a dropped one is left behind.
class Engine {
public:
    // The game that is played on it.
    struct Setup {
        std::span<const Room> rooms;       // saved games number them in this order
        void (*AddHints)(Engine&);         // before the rooms are built
        void (*SetUpCharacters)(Engine&);  // and afterwards: where a new game begins, and who is where
        std::string startScene;            // begin it there instead; for trying a room alone
    };
    Engine(Stage& stage, Setup setup);
    ~Engine();
    Engine(const Engine&) = delete;
    Engine& operator=(const Engine&) = delete;

    Stage& stage;
    const Setup setup;

    // The answer to every mistake in rooms and drawings: the game stops, takes no more input, and says why.
    void HaltEngine(const std::string& reason);
    void stop();  // the same without a mistake: the game is over
    bool GameOver = false;

private:
    struct Owners;
    std::unique_ptr<Owners> owners;

public:
    // engine/: from start-up to the work of each frame
    class Document& document;    // settings, the scripts of the root's frames, start-up
    class Loader& loader;        // builds the world in slices
    class FrameLoop& loop;       // the order of one frame; counters, game state, score
    class Pause& pause;          // pause, resume, exit
    class Scheduler& scheduler;  // runs friends and their tasks; queued friend
    class Watchers& watchers;    // countdowns and danger zones: polled before any friend
    class InputBlocks& blocks;   // what the player may not touch now
    class Minigames& minigames;

    // world/: what room scripts build
    class World& world;          // scenes, items, friends, tasks, and finding them by name
    class Variables& variables;  // game variables and the clips bound to them
    class Flags& flags;          // story flags, and what shows because of them
    class Names& names;          // what a name, path or text of a room script stands for

    // tasks/: the slots of tasks of which only one runs at a time
    class TaskSlots& tasks;

    // characters/
    class Characters& characters;  // one record a figure over all rooms
    class WalkGrids& grids;        // where one may walk now
    class Walker& walker;          // finds ways and walks them
    class Depth& depth;            // who is drawn in front, and how large

    // inventory/
    class Inventario& inventory;  // the bar
    class Pointer& pointer;       // presses and releases: what was meant
    class Menus& menus;           // verb menu, item menu

    // dialogs/
    class Balloons& balloons;         // balloons and panels, and how long they stay
    class Screens& screens;           // lose screen, picture, keypad
    class BlockAdmin& DialogManager;  // conversations
    class Hints& hints;
    class Heads& heads;  // faces that talk

    // save/
    class Storage& storage;    // folders and text files
    class SavedGames& saves;   // writing and reading the saved game, autosave
    class Settings& settings;  // what the player chose: language, sound, reading speed

    // shell/
    class Music& music;  // sounds and music
    class Languages& languages;
    class Title& title;
    class Adverts& adverts;
    class Log& log;
};
