// bench: measures how fast the stage and the game are. Prints a line for each result: name, value, unit.

#include <benchmark/benchmark.h>
#include <cairo.h>
#include <malloc.h>
#include <unistd.h>

#include <algorithm>
#include <chrono>
#include <cstdio>
#include <cstdlib>
#include <ctime>
#include <filesystem>
#include <memory>
#include <string>
#include <vector>

#include "characters/characters.h"
#include "characters/find_path.h"
#include "characters/walker.h"
#include "engine/document.h"
#include "engine/engine.h"
#include "engine/folders.h"
#include "engine/progress.h"
#include "rooms/rooms.h"
#include "save/saved_games.h"
#include "shell/frame_loop.h"
#include "shell/pause.h"
#include "shell/title.h"
#include "stage/files.h"
#include "stage/outline.h"
#include "stage/stage.h"
#include "task_kinds/scheduler.h"
#include "tasks/kinds.h"
#include "tasks/task_slots.h"
#include "world/world.h"

namespace {

namespace fs = std::filesystem;

const fs::path art = artFolder();
constexpr int roomCount = 35, roomChildren = 58;

// An empty stage.
std::unique_ptr<Stage> openStage(const fs::path& drawings) {
    auto stage = std::make_unique<Stage>(Stage::Setup{.art = drawings});
    stage->run(1);
    stage->root().goTo("Empty", Then::stop);
    return stage;
}

// A room with copies of its own items added, until it has as many as the fullest room.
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

// An art folder with many such rooms, each in its own file.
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

// --- the measurements, each the median of several repetitions

using benchmark::State;

// For repeated work: the mean of many runs.
void often(benchmark::internal::Benchmark* figure) {
    figure->Iterations(200)->Repetitions(5)->Unit(benchmark::kMillisecond);
}

// For work that is slow only the first time: each repetition starts from scratch.
void once(benchmark::internal::Benchmark* figure) {
    figure->Iterations(1)->Repetitions(5)->Unit(benchmark::kMillisecond);
}

// Shows and hides a faint veil over everything, so that everything below it is repainted.
void wholeRepaint(State& state, double scale) {
    FullRoom full(scale);
    Clip veil = full.stage->root().add(full.stage->make("mcCuartoInicio.mcWalkRange", "veil"));
    veil.setAlpha(0.01);
    veil.draw(Clip::Outline::rect({-400, -400, 1200, 900}, {.colour = 0, .alpha = 0.01}));
    full.paint();
    for (auto _ : state) {
        veil.setVisible(!veil.visible());
        full.paint();
    }
}
BENCHMARK_CAPTURE(wholeRepaint, small, 1)  // at most 1 ms
    ->Name("whole repaint of a full room, 800 x 500")
    ->Apply(often);
BENCHMARK_CAPTURE(wholeRepaint, large, 2)  // at most 4 ms
    ->Name("whole repaint of a full room, 1600 x 1000")
    ->Apply(often);

// The hero walks towards the back, getting smaller with each step; the items move by uneven steps. The
// result is the median frame, since on some frames cloth and hair change their pose.
void livelyFrame(State& state) {
    using Clock = std::chrono::steady_clock;
    FullRoom full(2);
    full.paint();
    Clip hero = full.room.child("mcWendralman");
    hero.goTo("Walk_Lateral", Then::play);
    double step = 1.3;
    std::vector<double> seconds;
    for (auto _ : state) {
        for (int frame = 1; frame <= 200; frame++) {
            const Clock::time_point start = Clock::now();
            if (frame % 50 == 0) step = -step;
            hero.setPlace({hero.x() + 2 * step, hero.y() - step / 2});
            hero.setScaleX(hero.scaleX() - step / 500);
            hero.setScaleY(hero.scaleY() - step / 500);
            for (int i = 1; i <= 20; i++) {
                Clip thing = full.room.childAt(full.room.count() - i);
                thing.setX(thing.x() + step);
            }
            full.stage->run(1);
            full.paint();
            seconds.push_back(std::chrono::duration<double>(Clock::now() - start).count());
        }
        std::ranges::nth_element(seconds, seconds.begin() + seconds.size() / 2);
        state.SetIterationTime(seconds[seconds.size() / 2]);
    }
}
BENCHMARK(livelyFrame)  // at most 3 ms
    ->Name("hero and twenty things moving, 1600 x 1000")
    ->Apply(once)
    ->UseManualTime();

void firstSight(State& state) {
    FullRoom full(2);
    for (auto _ : state) full.paint();
}
BENCHMARK(firstSight)  // at most 40 ms
    ->Name("first paint of a room, 1600 x 1000")
    ->Apply(once);

void stillFrame(State& state) {
    const std::unique_ptr<Stage> stage = ManyRooms().load();
    Canvas canvas(2);
    stage->root().stopAll();
    stage->paint(canvas.surface);
    for (auto _ : state) {
        stage->run(1);
        if (!stage->paint(canvas.surface).empty()) {
            state.SkipWithError("something was painted though nothing had changed");
            break;
        }
    }
}
BENCHMARK(stillFrame)  // at most 0.05 ms
    ->Name("frame without changes, 35 rooms")
    ->Apply(often);

void loading(State& state) {
    const ManyRooms rooms;
    std::unique_ptr<Stage> stage;
    for (auto _ : state) stage = rooms.load();
}
BENCHMARK(loading)->Name("loading 35 rooms")->Apply(once);  // at most 200 ms

void memory(State& state) {
    const ManyRooms rooms;
    std::unique_ptr<Stage> stage;
    const size_t before = mallinfo2().uordblks;
    for (auto _ : state) stage = rooms.load();
    state.counters["MB"] = double(mallinfo2().uordblks - before) / 1e6;
}
BENCHMARK(memory)->Name("memory of 35 rooms")->Apply(once);  // at most 60 MB

// With items that have never been painted.
void shapeQuestions(State& state) {
    FullRoom full(1);
    int hits = 0;
    for (auto _ : state)
        for (int i = 0; i < 8000; i++)
            hits += full.room.childAt(i % full.room.count())
                        .shapeContains({double(i * 7 % 800), double(i * 3 % 500)});
    if (!hits) state.SkipWithError("no point was on a shape");
}
BENCHMARK(shapeQuestions)  // at most 2 ms
    ->Name("8000 tests whether a point is on a shape")
    ->Apply(once);

// From pressing "play" to the first frame of play, including building every room.
void enteringTheGame(State& state) {
    Stage stage({.art = art, .sounds = soundsFolder()});
    Engine engine(stage, wendral());
    while (stage.root().frame() != 5) stage.run(1);
    for (auto _ : state) {
        engine.title.startGame();
        while (engine.progress.GameState != Progress::GameStatePlaying) stage.run(1);
    }
}
BENCHMARK(enteringTheGame)->Name("from pressing play to the game")->Apply(once);

// The game during play, started in `room`.
struct Play {
    Stage stage{{.art = art, .sounds = soundsFolder()}};
    Engine engine;

    explicit Play(const char* room = "") : engine(stage, wendral(room)) {
        engine.document.DirectStart = true;
        while (engine.progress.GameState != Progress::GameStatePlaying) stage.run(1);
    }
};

// Finds visible stutter: the slowest of several frames in a window of 1280 x 800, each run and painted. A
// frame may take 40 ms, and a slow computer takes three times as long.
class SlowestFrame {
public:
    explicit SlowestFrame(Stage& seen) : stage(seen) { stage.paint(canvas.surface); }

    template <class Work>
    void during(Work work) {
        const std::clock_t start = std::clock();
        work();
        stage.paint(canvas.surface);
        slowest = std::max(slowest, std::clock() - start);
    }
    void run(int frames) {
        while (frames-- > 0) during([&] { stage.run(1); });
    }
    void forget() { slowest = 0; }
    double seconds() const { return double(slowest) / CLOCKS_PER_SEC; }

private:
    Stage& stage;
    Canvas canvas{1.6};
    std::clock_t slowest = 0;  // processor time, as other programs may be running
};

void untilFree(Play& play, SlowestFrame& frames) {
    do frames.run(50);
    while (play.engine.tasks.curFlowFriend || play.engine.tasks.FriendToLunch);
}

// Zooms in on the computer's screen, and back out.
void zoom(State& state) {
    Play play("CUARTO_COMPUTADORA");
    SlowestFrame frames(play.stage);
    untilFree(play, frames);
    frames.forget();
    Clip room = play.engine.world.curScene->Movie;
    constexpr int steps = 25;
    for (auto _ : state) {
        for (int frame = 1; frame < 2 * steps; frame++) {
            const double part = double(steps - std::abs(steps - frame)) / steps;
            room.setPlace({-967 * part, -317 * part});
            room.setScaleX(1 + 2.33 * part);
            room.setScaleY(1 + 2.33 * part);
            frames.run(1);
        }
        state.SetIterationTime(frames.seconds());
    }
}
BENCHMARK(zoom)  // at most 8 ms
    ->Name("slowest frame of a zoom")
    ->Apply(once)
    ->UseManualTime();

// The player's finger stays on the arrow for a tenth of a second.
void wayOut(State& state, const char* from, const char* arrow) {
    Play play(from);
    SlowestFrame frames(play.stage);
    untilFree(play, frames);
    frames.forget();
    const Scene* here = play.engine.world.curScene;
    Clip way = play.engine.world.GetItem(arrow)->mc;
    way.show();
    const Point point = way.stageBounds().centre();
    for (auto _ : state) {
        frames.during([&] { play.stage.press(point.x, point.y); });
        frames.run(3);
        frames.during([&] { play.stage.release(point.x, point.y); });
        for (int frame = 0; frame < 100 && play.engine.world.curScene == here; frame++) frames.run(1);
        state.SetIterationTime(frames.seconds());
    }
    if (play.engine.world.curScene == here) state.SkipWithError("the hero did not leave the room");
}
BENCHMARK_CAPTURE(wayOut, pikachoo, "CUARTO_PREVIO_PIKACHU", "FLECHA_DERECHA_CUARTO_PREVIO_PIKACHU")
    ->Name("slowest frame on the way to Pikachoo.exe")  // at most 15 ms, like those below
    ->Apply(once)
    ->UseManualTime();
BENCHMARK_CAPTURE(wayOut, zalgo, "CUARTO_LINK", "FLECHA_DERECHA_CUARTO_LINK")
    ->Name("slowest frame on the way to Zalgo")
    ->Apply(once)
    ->UseManualTime();
BENCHMARK_CAPTURE(wayOut, cloakroom, "CUARTO_LINK", "FLECHA_ABAJO_CUARTO_LINK")
    ->Name("slowest frame on the way to the cloakroom")
    ->Apply(once)
    ->UseManualTime();

// A new game, from the instructions page, in the room that takes longest to draw.
void beginning(State& state) {
    Stage stage({.art = art, .sounds = soundsFolder()});
    Engine engine(stage, wendral("CUARTO_PIKACHU"));
    while (stage.root().frame() != 5) stage.run(1);
    stage.root().child("mcPresentation").goTo("Instructions", Then::stop);
    SlowestFrame frames(stage);
    frames.run(50);
    frames.forget();
    for (auto _ : state) {
        frames.during([&] { engine.title.startGame(); });
        while (engine.progress.GameState != Progress::GameStatePlaying) frames.run(1);
        state.SetIterationTime(frames.seconds());
    }
}
BENCHMARK(beginning)  // at most 40 ms
    ->Name("slowest frame from pressing play to the game")
    ->Apply(once)
    ->UseManualTime();

// The opening plays on its own, with all rooms loaded, and nothing is painted.
void minuteOfPlay(State& state) {
    Play play;
    for (auto _ : state) play.stage.run(60 * 25);
}
BENCHMARK(minuteOfPlay)->Name("a minute of play, without painting")->Apply(once);

// In the middle of the opening.
void saving(State& state) {
    Play play;
    play.stage.run(500);
    play.engine.pause.PauseGame();
    for (auto _ : state) play.engine.saves.SaveGame();
}
BENCHMARK(saving)->Name("saving a game")->Apply(once);  // at most 60 ms

void sizeOfSavedGame(State& state) {
    Play play;
    play.stage.run(500);
    for (auto _ : state) play.engine.saves.SaveGame();
    state.counters["MB"] = double(play.engine.saves.slot.SlotText().size()) / 1e6;
}
BENCHMARK(sizeOfSavedGame)->Name("size of a saved game")->Apply(once);  // at most 1 MB

void resuming(State& state) {
    Play play;
    play.stage.run(500);
    play.engine.pause.PauseGame();
    play.engine.saves.SaveGame();
    Play fresh;
    fresh.stage.files() = play.stage.files();
    for (auto _ : state) fresh.engine.saves.LoadGame();
}
BENCHMARK(resuming)->Name("loading a saved game")->Apply(once);  // at most 60 ms

void rememberingTheWorld(State& state) {
    Play play;
    for (auto _ : state) play.engine.saves.RememberBuiltWorld();
}
BENCHMARK(rememberingTheWorld)->Name("storing the initial state of the world")->Apply(once);

// From one end of the floor to the point that is most steps away, in the room with the largest floor.
void longestWay(State& state) {
    Play play("CUARTO_INICIO");
    const auto size = [](const Scene* scene) { return scene->nRows * scene->nCols; };
    const Scene::Grid& grid =
        (*std::ranges::max_element(play.engine.world.Scenes, std::less<>(), size))->WalkGrid;
    std::vector<GridCell> floor;
    for (int column = 0; column < int(grid[0].size()); column++)
        for (int row = 0; row < int(grid.size()); row++)
            if (grid[row][column]) floor.push_back({row, column});
    const auto steps = [&](GridCell goal) { return findPath(grid, floor.front(), goal).size(); };
    const GridCell goal = *std::ranges::max_element(floor, std::less<>(), steps);
    for (auto _ : state) benchmark::DoNotOptimize(findPath(grid, floor.front(), goal));
}
BENCHMARK(longestWay)->Name("finding the longest path in the largest room")->Apply(often);

// Four characters walk back and forth between the items in the room.
void fourWalkers(State& state) {
    Play play("CUARTO_INICIO");
    Engine& engine = play.engine;
    engine.tasks.FriendToLunch = nullptr;
    engine.scheduler.AbortAll();  // nothing else is running
    Scene& scene = *engine.world.curScene;
    std::vector<MovieCharacter*> walkers{scene.CurCharacterItem->MovieCharacter};
    for (const char* name : {"mcSecond", "mcThird", "mcFourth"}) {
        scene.Movie.add(play.stage.make("mcWendralman", name)).setPlace({250, 345});
        Item* item = engine.world.AddItem(name, name, "W");
        scene.GraphItems.add(item);
        engine.characters.MoveCharacterToScene(name, &scene);
        walkers.push_back(item->MovieCharacter);
    }
    Friend* record = engine.world.Friends[1];
    auto* walk = record->AddTask("WALK", "WALK", "MOVIE", "", "").as<Walking>();
    int turn = 0;
    for (auto _ : state) {
        for (MovieCharacter* walker : walkers)
            if (!walker->swWalking)
                engine.walker.ProcessTerrainClick(*walker, ++turn % 2 ? Point{690, 340} : Point{260, 290},
                                                  *walk);
        play.stage.run(1);
    }
}
BENCHMARK(fourWalkers)->Name("a frame with four walking characters")->Apply(often);

// Prints a line for each result: name, value, unit. If a benchmark counts something other than time, it
// prints that value, with the counter's name as its unit.
class Lines : public benchmark::BenchmarkReporter {
    bool ReportContext(const Context&) override { return true; }

    void ReportRuns(const std::vector<Run>& runs) override {
        for (const Run& run : runs) {
            const char* name = run.run_name.function_name.c_str();
            if (run.error_occurred) {
                std::printf("%-46s %s\n", name, run.error_message.c_str());
                break;
            }
            if (run.aggregate_name != "median") continue;
            if (run.counters.empty())
                print(name, run.GetAdjustedRealTime(), benchmark::GetTimeUnitString(run.time_unit));
            for (const auto& [unit, counter] : run.counters) print(name, counter.value, unit.c_str());
        }
    }

    static void print(const char* name, double value, const char* unit) {
        std::printf("%-46s %9.3f %s\n", name, value, unit);
        std::fflush(stdout);
    }
};

}  // namespace

int main(int argc, char** argv) {
    benchmark::Initialize(&argc, argv);
    Lines lines;
    benchmark::RunSpecifiedBenchmarks(&lines);
}
