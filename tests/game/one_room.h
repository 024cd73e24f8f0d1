#pragma once

#include <gtest/gtest.h>

#include "../stage/art.h"
#include "characters/characters.h"
#include "engine/document.h"
#include "engine/engine.h"
#include "engine/progress.h"
#include "engine/storage.h"
#include "game.h"
#include "rooms/script.h"
#include "save/saved_games.h"
#include "shell/frame_loop.h"
#include "shell/pause.h"
#include "stage/files.h"
#include "task_kinds/handlers.h"
#include "task_kinds/scheduler.h"
#include "tasks/kinds.h"
#include "world/world.h"

// The whole game in two small rooms with hand-made drawings, at play after the first frames. In the first
// one, CUARTO_A, stand the hero mcHero (item HERO) and a box mcBox (item BOX); CUARTO_B has its own copy of
// the hero. The picture of the box has the still pose "Normal" and the runs "Open" (6 frames) and "Close" (4
// frames).
// `furnish` gives more clips of the first room their items: mcDoor and mcWindow, each 40 x 40 and overlapping
// by 10, the arrow mcFlechaDerecha, and mcKey, mcCoin and mcRope, which can be carried.
// With the files that another game has `left`, its saved game goes on. It can be the publisher's edition.
class OneRoom {
    Art art;

public:
    explicit OneRoom(
        const char* language = "Spanish", void (*furnish)(RoomScript&) = [](RoomScript&) {},
        const Files* left = nullptr, bool publishers = false)
        : stage(drawn()), engine(stage, setup(furnish)) {
        engine.document.Language = language;
        engine.document.Morvelte = publishers;
        stage.run(1);
        if (left) stage.files() = *left;
        engine.storage.BuildStorageFolders();
        engine.saves.ResumingSavedGame = left && engine.saves.ReadSlotFile();
        engine.saves.NewGame = !left;
        stage.root().goTo("BeginGame", Then::stop);
        for (int i = 0; i < 20 && engine.progress.GameState != Progress::GameStatePlaying; i++) stage.run(1);
        EXPECT_EQ(engine.progress.GameState, Progress::GameStatePlaying);
    }

    // Saves as the menu does.
    void save() {
        engine.pause.PauseGame();
        EXPECT_TRUE(engine.saves.SaveGame());
        engine.pause.RestartGame();
    }

    Item& item(std::string_view id) { return *engine.world.FindItemByName(id); }
    Clip room() { return engine.world.curScene->Movie; }

    // For `furnish`: adds a clip to the room, drawn like another one ("hero", "box", "mark") or as a "bag";
    // or adds a character, which looks like the hero.
    static Clip add(RoomScript& room, const char* drawing, const char* name, Point at) {
        Clip clip = room.engine.world.curScene->Movie.add(room.engine.stage.make(drawing, name));
        clip.setPlace(at);
        return clip;
    }

    static Thing addFigure(RoomScript& room, const char* id, const char* name, Point at) {
        add(room, "hero", name, at);
        const Thing figure = room.thing(id, name);
        room.engine.characters.FindMovieCharacter(name)->StartScene = "CUARTO_A";
        return figure;
    }

    // A new friend of the first room, written like those of the rooms. It runs once a test starts it.
    Friend& script(const char* name, const std::function<void(Script&)>& write) {
        Item& owner = item("DELAY_CUARTO_A");
        Friend* record = owner.AddFriend(name);
        Script tasks(record);
        write(tasks);
        owner.PrepareFriends();
        EXPECT_TRUE(record->resolveTaskLinks());
        // The check of the rooms must accept every task of the tests, except WHISPER, which doesn't exist.
        for (const Task* task : record->Tasks)
            EXPECT_NE(isUnderstood(*task), task->Action == "WHISPER") << task->describe();
        return *record;
    }
    template <class Kind = Task>
    static Kind& task(Friend& record, std::string_view name) {
        return dynamic_cast<Kind&>(*record.findTask(name));
    }

    // Starts the friend and tells when its tasks began and were done, in frames since then: "A 0-0, B 1-9".
    // "?" stands for a task that never did. `end` is the frame in which the friend ended.
    std::string timesOf(Friend& record, int frames = 60) {
        const int start = engine.progress.NewVersion;
        engine.scheduler.Start(&record);
        return follow(record, start, frames);
    }
    std::string follow(Friend& record, int start, int frames) {
        std::map<const Task*, std::pair<std::string, std::string>> times;
        std::string end = "?";
        bool ran = false;
        for (int frame = 0; frame <= frames; frame++) {
            if (frame) stage.run(1);
            for (const Task* task : record.Tasks) {
                auto& [began, done] = times[task];
                if (began.empty() && task->StartFrame >= 0 && task->State != Task::Idle)
                    began = std::to_string(task->StartFrame - start);
                if (done.empty() && task->State == Task::Done) done = std::to_string(frame);
            }
            ran |= record.PassedFrames || record.State;
            if (end == "?" && ran && !record.State) end = std::to_string(frame);
        }
        std::string text;
        for (const Task* task : record.Tasks) {
            const auto& [began, done] = times[task];
            text += task->ID + " " + (began.empty() ? "?" : began) + "-" + (done.empty() ? "?" : done) + ", ";
        }
        return text + "end " + end;
    }

private:
    static Engine::Setup setup(void (*furnish)(RoomScript&)) {
        static void (*more)(RoomScript&);
        more = furnish;
        static const Room rooms[] = {{"CUARTO_A",
                                      [](Engine& engine) {
                                          RoomScript room(engine);
                                          room.floor();
                                          room.thing("HERO", "mcHero");
                                          room.thing("BOX", "mcBox");
                                          more(room);
                                      },
                                      ""},
                                     {"CUARTO_B",
                                      [](Engine& engine) {
                                          RoomScript room(engine);
                                          room.floor();
                                          room.thing("HERO_B", "mcHero");
                                      },
                                      ""}};
        return {.rooms = rooms,
                .AddHints = [](Engine&) {},
                .SetUpCharacters =
                    [](Engine& engine) {
                        engine.world.StartSceneName = "CUARTO_A";
                        MovieCharacter* hero = engine.characters.FindMovieCharacter("mcHero");
                        hero->StartCharacter = true;
                        hero->StartScene = "CUARTO_A";
                    }};
    }

    // A pose of one frame, or a run that reports on its last one.
    static void addRun(std::vector<Frame>& frames, const char* label, int length,
                       const std::vector<Piece>& pieces) {
        for (int i = 0; i < length; i++) frames.push_back(frame(pieces, i ? "" : label));
        if (length > 1) frames.back().marks = {"report"};
    }

    Stage::Setup drawn() {
        draw();
        Stage::Setup setup = art.setup();
        setup.sounds = soundsFolder();
        return setup;
    }

    void draw() {
        const Drawing* empty = art.add("empty", {frame({})});
        const Drawing* square = art.add("square", {frame({box({-10, -20, 10, 0})})});
        const Drawing* mark = art.add("mark", {frame({box({-2, -2, 2, 2})})});

        std::vector<Frame> poses;
        for (const auto& [label, length] :
             {std::pair("Normal", 1), std::pair("Open", 6), std::pair("Close", 4)})
            addRun(poses, label, length, {box({-10, -20, 10, 0})});
        poses[0].marks = {"rest"};
        const Drawing* picture = art.add("picture", poses);
        const Drawing* thing = art.add("box", {frame({clip("mcGraph", picture), clip("mcTarget", mark)})});

        const std::vector<Piece> parts = {
            clip("mcBase", mark), clip("mcBlock", square),
            clip("mcGraph", art.add("body", {frame({clip("mcGraphJuego", square)})}))};
        std::vector<Frame> hero;
        for (const char* pose : {"Stand_Front", "Stand_Back", "Stand_Lateral"}) addRun(hero, pose, 1, parts);
        addRun(hero, "Open", 6, parts);
        hero[0].marks = {"rest"};
        const Drawing* figure = art.add("hero", hero);

        std::vector<Frame> words = {frame({}, "", {"rest", "language"}), frame({}, "English"),
                                    frame({}, "Frances")};
        std::vector<Frame> night(4, frame({}));
        night[0].marks = {"rest", "variable NIGHT"};
        const Piece marked[] = {
            clip("mcWords", art.add("words", words)),
            clip("mcLayout", art.add("layout", {frame({}, "", {"rest", "layout"}), frame({})})),
            clip("mcNight", art.add("night", night))};

        const Drawing* hole = art.add("hole", {frame({box({0, 0, 40, 40})})});
        const Drawing* place =
            art.add("place", {frame({clip("mcGraph", hole), clip("mcDrag", hole), clip("mcTarget", mark)})});
        const Drawing* tool =
            art.add("tool", {frame({clip("mcGraph", square), clip("mcTarget", mark)}, "Escenary"),
                             frame({clip("mcFondo", hole), clip("mcGraph", square)}, "Inventory")});

        const Drawing* inside = art.add("inside", {frame({box({-5, -5, 5, 0})})});
        art.add("bag",
                {frame({clip("mcGraph", square)}, "Normal"), frame({clip("mcGraph", inside)}, "Open")});

        const Piece floor = clip("mcWalkRange", art.add("floor", {frame({box({0, 300, 800, 400})})}));
        const Piece target = clip("mcGuide", mark, {.x = 300, .y = 340});
        const Drawing* a = art.add(
            "roomA",
            {frame({floor, clip("mcHero", figure, {.x = 100, .y = 340}),
                    clip("mcBox", thing, {.x = 200, .y = 340}), target, marked[0], marked[1], marked[2],
                    clip("mcDoor", place, {.x = 300, .y = 200}),
                    clip("mcWindow", place, {.x = 330, .y = 200}),
                    clip("mcFlechaDerecha", place, {.x = 700, .y = 200}),
                    clip("mcKey", tool, {.x = 400, .y = 340}), clip("mcCoin", tool, {.x = 450, .y = 340}),
                    clip("mcRope", tool, {.x = 500, .y = 340})})});
        const Drawing* b =
            art.add("roomB", {frame({floor, clip("mcHero", figure, {.x = 50, .y = 340}), target})});

        const std::vector<Piece> always = {clip("mcMain", empty), clip("mcExit", empty)};
        std::vector<Piece> game = always;
        game.push_back(clip("mcStageLoader", empty));
        game.push_back(clip("mcTimer", art.add("timer", {frame({text("txtTimer", {})})})));
        game.push_back(clip("mcCuartoA", a));
        game.push_back(clip("mcCuartoB", b));
        game.push_back(clip("mcBlackFade", empty));
        // Bar, menus, balloons and choices are the real ones.
        const auto window = [](const char* symbol, const std::string& name, Place at) {
            return clip(name, Game::withArt({}).drawings(symbol), at);
        };
        game.push_back(window("mcFondoInventario", "mcFondoInventario", {.y = 360}));
        for (int i = 0; i < 28; i++)
            game.push_back(window("mcBox", "mcBox" + std::to_string(i + 1),
                                  {.x = 1.0 + i % 14 * 57, .y = i < 14 ? 365.0 : 435.0}));
        for (const char* menu : {"mcMenuScene", "mcMenuInv"}) game.push_back(window(menu, menu, {}));
        for (const char* balloon : {"mcPopUp", "mcPopUp2", "mcPopUp3"})
            game.push_back(window("mcPopUp", balloon, {}));
        game.push_back(window("mcDialogWindow", "mcDialogWindow", {.y = 360}));
        game.push_back(clip("mcGlobalDrag", art.add("finger", {frame({box({-10, -10, 10, 10})})})));
        std::vector<Frame> root(6, frame(always));
        root.push_back(frame(game, "BeginGame"));
        art.add("root", root);
    }

public:
    Stage stage;
    Engine engine;
};
