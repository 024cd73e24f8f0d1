#pragma once

#include <functional>
#include <memory>
#include <span>
#include <string>
#include <string_view>

#include "stage/stage.h"

class Engine;
struct Handler;
struct Task;

struct Room {
    std::string_view scene;
    void (*Start)(Engine&);  // its script: builds the items, friends and tasks
    std::string_view music = "fondo_celda";
};

// The running game: one object of each class that owns a part of its state, and nothing else.
// Every game gets a new Engine, so nothing is left over from the last one.
//
// Some names are odd: NewVersion counts frames, and FriendToLunch is launched next. Room scripts, saved games
// and code share these names, so that a search for one finds everything related to it.
class Engine {
public:
    // The game to run.
    struct Setup {
        std::span<const Room> rooms;       // built in this order
        void (*AddHints)(Engine&);         // before the rooms are built
        void (*SetUpCharacters)(Engine&);  // after that: where a new game begins, and where each character is
        std::string startScene;            // begin here instead; for trying out a single room
    };
    Engine(Stage& stage, Setup setup);
    ~Engine();
    Engine(const Engine&) = delete;
    Engine& operator=(const Engine&) = delete;

    Stage& stage;
    const Setup setup;
    const Handler& (*const handlerOf)(std::string_view type);  // what each kind of task does

    // Called for every mistake in rooms and drawings: the game stops, takes no more input, and says why.
    void HaltEngine(const std::string& reason);
    void stop();  // the same without a mistake: the game is over
    bool GameOver = false, Halted = false;

private:
    struct Owners;
    std::unique_ptr<Owners> owners;

public:
    // By folder, lowest layer first. No layer calls a higher one; only a task that starts or ends calls the
    // code of its kind, through handlerOf.

    // engine/: what doesn't depend on the game's content
    class Document& document;  // settings of this build
    class Storage& storage;    // folders and text files, including the one saved game
    class Settings& settings;  // what the player chose: language, sound, reading speed
    class Languages& languages;
    class Log& log;
    struct Progress& progress;  // state, frames and score of the game

    // world/: what room scripts build
    class World& world;          // scenes, items, friends, tasks, and finding them by name
    class Variables& variables;  // game variables and the clips bound to them
    class Flags& flags;          // story flags, and what is visible because of them
    class Names& names;          // what a name, path or text of a room script stands for
    class InputBlocks& blocks;   // what the player may not touch now
    class Music& music;          // sounds and music

    // tasks/, on the same layer
    class TaskSlots& tasks;    // what is running now
    class Watchers& watchers;  // countdowns and danger zones: polled before any friend

    // characters/, on the same layer
    class Characters& characters;  // one record per character, for all rooms
    class WalkGrids& grids;        // where characters can walk now
    class Walker& walker;          // finds paths and walks them
    class Depth& depth;            // which characters are drawn in front, and how large

    // dialogs/ and inventory/: what is shown on top of the rooms
    class Balloons& balloons;         // balloons and panels, and how long they stay
    class Screens& screens;           // lose screen, picture, keypad
    class BlockAdmin& DialogManager;  // conversations
    class Hints& hints;
    class Adverts& adverts;
    class Tips& tips;             // written tips, a few per game
    class Phrases& phrases;       // groups of lines that are used in turn
    class Heads& heads;           // faces that talk
    class Voices& voices;         // recorded lines
    class Inventario& inventory;  // the inventory bar
    class Menus& menus;           // verb menu, item menu

    // task_kinds/: what each kind of task does
    class Scheduler& scheduler;  // runs friends and their tasks

    // shell/ and save/: from start-up to the work of each frame
    class Startup& startup;  // the scripts of the root's frames
    class Loader& loader;    // builds the world in slices
    class FrameLoop& loop;   // the order of one frame
    class Pause& pause;      // pause, resume, exit
    class OptionsMenu& options;
    class Pointer& pointer;  // presses and releases, and what they mean
    class Title& title;
    class Minigames& minigames;
    class SavedGames& saves;  // writing and reading the saved game, autosave
};
