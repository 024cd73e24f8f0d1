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
// Made anew for every game; nothing of a dropped one is left behind.
//
// Some names are odd: NewVersion counts frames, and FriendToLunch is launched next. Room scripts, saved games
// and code use the same ones, so whoever looks for one finds all that has to do with it.
class Engine {
public:
    // The game that is played on it.
    struct Setup {
        std::span<const Room> rooms;       // built in this order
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
    const Handler& (*const handlerOf)(std::string_view type);  // what each kind of task does

    // The answer to every mistake in rooms and drawings: the game stops, takes no more input, and says why.
    void HaltEngine(const std::string& reason);
    void stop();  // the same without a mistake: the game is over
    bool GameOver = false, Halted = false;

private:
    struct Owners;
    std::unique_ptr<Owners> owners;

public:
    // By folder, from the ground up. Nobody calls upwards; only a task that starts or ends reaches, by
    // handlerOf, what its kind does.

    // engine/: what the program has without a game
    class Document& document;  // settings of this build
    class Storage& storage;    // folders and text files, the one saved game among them
    class Settings& settings;  // what the player chose: language, sound, reading speed
    class Languages& languages;
    class Log& log;
    struct Progress& progress;  // state, frames and score of the game

    // world/: what room scripts build
    class World& world;          // scenes, items, friends, tasks, and finding them by name
    class Variables& variables;  // game variables and the clips bound to them
    class Flags& flags;          // story flags, and what shows because of them
    class Names& names;          // what a name, path or text of a room script stands for
    class InputBlocks& blocks;   // what the player may not touch now
    class Music& music;          // sounds and music

    // tasks/, on the same floor
    class TaskSlots& tasks;    // what is at work now
    class Watchers& watchers;  // countdowns and danger zones: polled before any friend

    // characters/, there too
    class Characters& characters;  // one record a figure over all rooms
    class WalkGrids& grids;        // where one may walk now
    class Walker& walker;          // finds ways and walks them
    class Depth& depth;            // who is drawn in front, and how large

    // dialogs/ and inventory/: what lies over the rooms
    class Balloons& balloons;         // balloons and panels, and how long they stay
    class Screens& screens;           // lose screen, picture, keypad
    class BlockAdmin& DialogManager;  // conversations
    class Hints& hints;
    class Adverts& adverts;
    class Tips& tips;             // written ones, a few in each game
    class Phrases& phrases;       // groups of lines that take turns
    class Heads& heads;           // faces that talk
    class Voices& voices;         // who speaks aloud
    class Inventario& inventory;  // the bar
    class Menus& menus;           // verb menu, item menu

    // task_kinds/: what each kind of task does
    class Scheduler& scheduler;  // runs friends and their tasks

    // shell/ and save/: from start-up to the work of each frame
    class Startup& startup;  // the scripts of the root's frames
    class Loader& loader;    // builds the world in slices
    class FrameLoop& loop;   // the order of one frame
    class Pause& pause;      // pause, resume, exit
    class OptionsMenu& options;
    class Pointer& pointer;  // presses and releases: what was meant
    class Title& title;
    class Minigames& minigames;
    class SavedGames& saves;  // writing and reading the saved game, autosave
};
