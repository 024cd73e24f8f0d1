// bench: how fast the stage and the game on it are. Prints a line for each figure: name, value, unit.

#include <cairo.h>
#include <malloc.h>
#include <unistd.h>

#include <algorithm>
#include <chrono>
#include <cstdio>
#include <filesystem>
#include <functional>
#include <memory>
#include <string>
#include <vector>

#include "characters/characters.h"
#include "characters/find_path.h"
#include "characters/walker.h"
#include "engine/document.h"
#include "engine/engine.h"
#include "engine/frame_loop.h"
#include "engine/scheduler.h"
#include "rooms/rooms.h"
#include "shell/title.h"
#include "stage/outline.h"
#include "stage/stage.h"
#include "world/world.h"

namespace {

namespace fs = std::filesystem;

const fs::path art = DATA_FOLDER "/art";
constexpr int roomCount = 35, roomChildren = 58;

double milliseconds(const std::function<void()>& work) {
    const auto start = std::chrono::steady_clock::now();
    work();
    return std::chrono::duration<double, std::milli>(std::chrono::steady_clock::now() - start).count();
}

double medianOf(int times, const std::function<double()>& figure) {
    std::vector<double> all(times);
    for (double& one : all) one = figure();
    std::nth_element(all.begin(), all.begin() + times / 2, all.end());
    return all[times / 2];
}

double medianTime(int times, const std::function<void()>& work) {
    return medianOf(times, [&] { return milliseconds(work); });
}

// A stage with nothing on it yet.
std::unique_ptr<Stage> openStage(const fs::path& drawings) {
    auto stage = std::make_unique<Stage>(Stage::Setup{.art = drawings});
    stage->run(1);
    stage->root().goTo("Empty", Then::stop);
    return stage;
}

// A room, filled with more of its own things until it is as full as the fullest.
Clip addFullRoom(Stage& stage, const std::string& symbol = "mcCuartoInicio") {
    Clip room = stage.root().add(stage.make(symbol, symbol));
    std::vector<std::string> things;
    for (Clip child : room.children())
        if (child.child("mcGraph")) things.push_back(child.symbol());
    for (int i = 0; room.count() < roomChildren; i++) {
        Clip thing = room.add(stage.make(things[i % things.size()], "thing" + std::to_string(i)));
        thing.setPlace({60.0 + i * 97 % 700, 240.0 + i * 61 % 240});
    }
    return room;
}

// An art folder with many such rooms, each in a file of its own.
class ManyRooms {
public:
    const fs::path folder = fs::temp_directory_path() / ("bench" + std::to_string(getpid()));

    ManyRooms() {
        fs::copy(art, folder, fs::copy_options::recursive);
        for (int i = 0; i < roomCount; i++) fs::copy(art / "mcCuartoInicio.svg", folder / (name(i) + ".svg"));
    }
    ~ManyRooms() { fs::remove_all(folder); }

    static std::string name(int i) { return "mcCuarto" + std::to_string(i); }

    std::unique_ptr<Stage> load() const {
        std::unique_ptr<Stage> stage = openStage(folder);
        for (int i = 0; i < roomCount; i++) addFullRoom(*stage, name(i)).setVisible(i == 0);
        return stage;
    }
};

struct Canvas {
    cairo_surface_t* surface;

    explicit Canvas(double scale)
        : surface(cairo_image_surface_create(CAIRO_FORMAT_RGB24, int(Stage::width * scale),
                                             int(Stage::height * scale))) {}
    ~Canvas() { cairo_surface_destroy(surface); }
    Canvas(const Canvas&) = delete;
};

struct FullRoom {
    std::unique_ptr<Stage> stage = openStage(art);
    Clip room = addFullRoom(*stage);
    Canvas canvas;

    explicit FullRoom(double scale) : canvas(scale) {}
    void paint() { stage->paint(canvas.surface); }
};

// --- the figures

double firstSight() {
    return medianOf(9, [] {
        FullRoom full(2);
        return milliseconds([&] { full.paint(); });
    });
}

// A faint veil over everything comes and goes, so all below it is painted again.
double wholeRepaint(double scale) {
    FullRoom full(scale);
    Clip veil = full.stage->root().add(full.stage->make("mcCuartoInicio.mcWalkRange", "veil"));
    veil.setAlpha(0.01);
    veil.draw(Clip::Outline::rect({-400, -400, 1200, 900}, {.colour = 0, .alpha = 0.01}));
    full.paint();
    return medianTime(101, [&] {
        veil.setVisible(!veil.visible());
        full.paint();
    });
}

// The hero walks towards the back, getting smaller with each step; the things move by uneven steps.
double livelyFrame() {
    FullRoom full(2);
    Clip hero = full.room.child("mcWendralman");
    hero.goTo("Walk_Lateral", Then::play);
    double step = 1.3;
    int frame = 0;
    return medianTime(201, [&] {
        if (++frame % 50 == 0) step = -step;
        hero.setPlace({hero.x() + 2 * step, hero.y() - step / 2});
        hero.setScaleX(hero.scaleX() - step / 500);
        hero.setScaleY(hero.scaleY() - step / 500);
        for (int i = 1; i <= 20; i++) {
            Clip thing = full.room.childAt(full.room.count() - i);
            thing.setX(thing.x() + step);
        }
        full.stage->run(1);
        full.paint();
    });
}

double stillFrame() {
    const std::unique_ptr<Stage> stage = ManyRooms().load();
    Canvas canvas(2);
    stage->root().stopAll();
    stage->paint(canvas.surface);
    return medianTime(1001, [&] {
        stage->run(1);
        if (stage->paint(canvas.surface)) std::puts("Something was painted in a still room.");
    });
}

double loadingTime() {
    const ManyRooms rooms;
    return medianTime(5, [&] { rooms.load(); });
}

double loadingMemory() {
    const ManyRooms rooms;
    const size_t before = mallinfo2().uordblks;
    const std::unique_ptr<Stage> stage = rooms.load();
    return double(mallinfo2().uordblks - before) / 1e6;
}

// Of things that were never seen.
double shapeQuestions() {
    return medianOf(9, [] {
        FullRoom full(1);
        int hits = 0;
        const double time = milliseconds([&] {
            for (int i = 0; i < 8000; i++)
                hits += full.room.childAt(i % full.room.count())
                            .shapeContains({double(i * 7 % 800), double(i * 3 % 500)});
        });
        return hits ? time : 0;
    });
}

// From the press on "play" to the first frame of play, with every room built.
double enteringTheGame() {
    Stage stage({.art = art, .sounds = DATA_FOLDER "/sounds"});
    Engine engine(stage, wendral());
    while (stage.root().frame() != 5) stage.run(1);
    return milliseconds([&] {
        engine.title.startGame();
        while (engine.loop.GameState != FrameLoop::GameStatePlaying) stage.run(1);
    });
}

// The opening plays by itself, with all rooms alive, and nothing is painted.
double minuteOfPlay() {
    Stage stage({.art = art, .sounds = DATA_FOLDER "/sounds"});
    Engine engine(stage, wendral());
    engine.document.DirectStart = true;
    while (engine.loop.GameState != FrameLoop::GameStatePlaying) stage.run(1);
    return milliseconds([&] { stage.run(60 * 25); });
}

// The game at play, in a room without people at work.
struct Play {
    Stage stage{{.art = art, .sounds = DATA_FOLDER "/sounds"}};
    Engine engine;

    explicit Play(const char* room) : engine(stage, wendral(room)) {
        engine.document.DirectStart = true;
        while (engine.loop.GameState != FrameLoop::GameStatePlaying) stage.run(1);
        engine.scheduler.FriendToLunch = nullptr;
        engine.scheduler.AbortAll();
    }
};

// The slowest search from one end of the floor to any place, in the room that has the most floor.
double longestWay() {
    Play play("CUARTO_INICIO");
    const auto size = [](const Scene* scene) { return scene->nRows * scene->nCols; };
    const Scene::Grid& grid =
        (*std::ranges::max_element(play.engine.world.Scenes, std::less<>(), size))->WalkGrid;
    std::vector<GridCell> floor;
    for (int column = 0; column < int(grid[0].size()); column++)
        for (int row = 0; row < int(grid.size()); row++)
            if (grid[row][column]) floor.push_back({row, column});
    double slowest = 0;
    for (const GridCell goal : floor)
        slowest = std::max(slowest, medianTime(5, [&] { findPath(grid, floor.front(), goal); }));
    return slowest;
}

// They walk to and fro between the things of the room.
double fourWalkers() {
    Play play("CUARTO_INICIO");
    Engine& engine = play.engine;
    Scene& scene = *engine.world.curScene;
    std::vector<MovieCharacter*> walkers{scene.CurCharacterItem->MovieCharacter};
    for (const char* name : {"mcSecond", "mcThird", "mcFourth"}) {
        scene.Movie.add(play.stage.make("mcWendralman", name)).setPlace({250, 345});
        Item* item = engine.world.AddItem(name, name, "W");
        scene.GraphItems.add(item);
        engine.characters.MoveCharacterToScene(name, &scene);
        walkers.push_back(item->MovieCharacter);
    }
    Task& walk = *engine.world.Tasks.last();
    int turn = 0;
    return medianTime(1001, [&] {
        for (MovieCharacter* walker : walkers)
            if (!walker->swWalking)
                engine.walker.ProcessTerrainClick(*walker, ++turn % 2 ? Point{690, 340} : Point{260, 290},
                                                  walk);
        play.stage.run(1);
    });
}

}  // namespace

int main() {
    const struct {
        const char* name;
        const char* unit;
        std::function<double()> measure;
    } figures[] = {
        {"whole repaint of a full room, 800 x 500", "ms", [] { return wholeRepaint(1); }},
        {"whole repaint of a full room, 1600 x 1000", "ms", [] { return wholeRepaint(2); }},
        {"hero and twenty things moving, 1600 x 1000", "ms", livelyFrame},
        {"first sight of a room, 1600 x 1000", "ms", firstSight},
        {"frame in which nothing changes, 35 rooms", "ms", stillFrame},
        {"loading 35 rooms", "ms", loadingTime},
        {"memory of 35 rooms", "MB", loadingMemory},
        {"8000 questions whether a point is on a shape", "ms", shapeQuestions},
        {"from the press on play to the game", "ms", enteringTheGame},
        {"a minute of play, without painting", "ms", minuteOfPlay},
        {"the longest way in the largest room", "ms", longestWay},
        {"a frame with four walking figures", "ms", fourWalkers},
    };
    for (const auto& figure : figures) {
        std::printf("%-46s %9.3f %s\n", figure.name, figure.measure(), figure.unit);
        std::fflush(stdout);
    }
}
