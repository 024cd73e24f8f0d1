#include <cmath>
#include <map>

#include "characters/characters.h"
#include "characters/walk_grids.h"
#include "characters/walker.h"
#include "engine/frame_loop.h"
#include "engine/scheduler.h"
#include "game.h"
#include "rooms/script.h"
#include "tasks/task.h"
#include "world/names.h"
#include "world/world.h"

namespace {

// Where figures arrive in each room and where they walk to: at ways out, at things, and at the marks that the
// scripts name.
class Marks {
public:
    explicit Marks(Engine& engine) {
        for (Scene* scene : engine.world.Scenes)
            for (Clip thing : scene->Movie.children()) {
                const Clip mark = thing.child("mcTarget");
                if (!mark || thing.child("mcBlock")) continue;
                targets[scene][mark.path()] = mark;
                if (thing.name().starts_with("mcFlecha")) arrivals[scene][mark.path()] = mark;
            }
        for (const Task* task : engine.world.Tasks) {
            Scene* scene = task->Friend->Item->Scene;
            if (task->Tipo == "WALK" && task->Action == "MOVIE" && task->CharacterMovieName.empty())
                add(targets, scene, task->MovieName);
            if (task->Tipo == "SCENE" && task->Action == "CHANGE")
                add(arrivals, engine.world.GetScene(task->val.text()), task->MovieName);
        }
    }
    std::map<Scene*, std::map<std::string, Clip>> arrivals, targets;

private:
    static void add(std::map<Scene*, std::map<std::string, Clip>>& marks, Scene* scene,
                    const std::string& path) {
        if (Clip mark = scene && !path.empty() ? scene->FindMovieInScene(path) : Clip())
            marks[scene][mark.path()] = mark;
    }
};

}  // namespace

// A player who taps something must see the hero get there, over the floor, before he gets bored.
TEST(Walking, LeadsFromEachArrivalToEachTargetOfEachRoom) {
    constexpr int patience = 6 * 25;
    LoadedGame game;
    Engine& engine = game.engine;
    while (engine.loop.GameState != FrameLoop::GameStatePlaying) game.stage.run(1);
    MovieCharacter& hero = *engine.characters.FindMovieCharacter("mcWendralman");
    Friend& record = *engine.world.GetItem("DELAY_CUARTO_INICIO")->AddFriend("WALKS");
    Task& walk = record.AddTask("WALK", "WALK", "MOVIE", "", "START");
    walk.FreeTargetPointIfBlocked = false;

    Marks marks(engine);
    int walks = 0;
    for (const auto& [scene, arrivals] : marks.arrivals) {
        if (scene->Movie.symbol() != SceneMovieName(scene->Name) || !scene->Mapped) continue;
        engine.world.curScene = scene;
        engine.characters.ChangeCharacterScene("mcWendralman", scene->Name, true, true);
        scene->SetCurrentCharacter(hero.CurItem->ID, true);
        const auto isFree = [&](Point point) {
            return IsCellWalkable(scene->WalkGrid, WalkGrids::CellOfPoint(*scene, point));
        };
        for (const auto& [from, arrival] : arrivals)
            for (const auto& [to, target] : marks.targets[scene]) {
                SCOPED_TRACE("from " + from + " to " + to);
                const Point goal = target.convert({}, scene->Movie);
                hero.CurMovie.setPlace(arrival.convert({}, scene->Movie));
                engine.walker.ProcessTerrainClick(hero, goal, walk);
                int frames = 0;
                for (; hero.swWalking && frames <= patience; frames++) {
                    engine.walker.ProcessWalkingCharacters();
                    const Point place{hero.CurMovie.x(), hero.CurMovie.y()};
                    ASSERT_TRUE(isFree(place)) << "at " << place.x << ", " << place.y;
                }
                EXPECT_LE(frames, patience);
                EXPECT_EQ((Point{hero.CurMovie.x(), hero.CurMovie.y()}), goal);
                walks++;
            }
    }
    EXPECT_GT(walks, 20);
}
