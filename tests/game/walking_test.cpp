/*
 * Walks characters over the floors of rooms and checks where they end up, which pose they show and
 * which cells stay open. The first test takes the rooms of the loaded game: it collects marks from
 * clips and scripts, then drives the walker by hand from arrivals to targets. Most of the later
 * tests build a small Floor, place the hero or the guard, start a walk or a move, and let the
 * stage run some frames before they look again. The state they share is the scene's WalkGrid, in
 * which the footprints of items close cells of the underlying FloorGrid.
 */
#include <cmath>
#include <map>

#include "characters/find_path.h"
#include "engine/progress.h"
#include "floor.h"
#include "one_room.h"
#include "rooms/script.h"
#include "stage/outline.h"
#include "tasks/task_slots.h"
#include "world/flags.h"
#include "world/names.h"

namespace {

// Where characters arrive in each room and where they walk to: at ways out, at items, and at the marks that
// the scripts name.
class Marks {
public:
    // Gathers marks from two sources: clips in the rooms that have a child mcTarget, and the movie
    // names in WALK and SCENE tasks. Both maps are keyed by the path of the mark, so one that
    // turns up in both sources is walked to once.
    explicit Marks(Engine& engine) {
        for (Scene* scene : engine.world.Scenes)
            for (Clip thing : scene->Movie.children()) {
                const Clip mark = thing.child("mcTarget");
                const double x = thing.toStage({}).x;  // clips that never show are beside the stage
                // Leaves out things without a mark, things with a child mcBlock, and things beyond
                // the left or right edge of the stage.
                if (!mark || thing.child("mcBlock") || x < 0 || x > Stage::width) continue;
                targets[scene][mark.path()] = mark;
                // An arrow goes into both maps, since the hero can leave by it and also arrive
                // there.
                if (thing.name().starts_with("mcFlecha")) arrivals[scene][mark.path()] = mark;
            }
        for (const Task* task : engine.world.Tasks) {
            Scene* scene = task->Friend->Item->Scene;
            // A walk that names no character moves the hero. Walks of others are left out, because
            // the test moves the hero alone.
            if (task->Tipo == "WALK" && task->Action == "MOVIE" && task->CharacterMovieName.empty())
                add(targets, scene, task->MovieName);
            // The mark belongs to the room that the task leads to, which val names, and not to the
            // room of the task's own item.
            if (task->Tipo == "SCENE" && task->Action == "CHANGE")
                add(arrivals, engine.world.GetScene(task->val.text()), task->MovieName);
        }
    }
    std::map<Scene*, std::map<std::string, Clip>> arrivals, targets;

private:
    // Adds nothing if the scene is null, the path is empty or the scene has no such clip, so
    // callers can pass on whatever a task contains.
    static void add(std::map<Scene*, std::map<std::string, Clip>>& marks, Scene* scene,
                    const std::string& path) {
        if (Clip mark = scene && !path.empty() ? scene->FindMovieInScene(path) : Clip())
            marks[scene][mark.path()] = mark;
    }
};

}  // namespace

// When the player taps something, the hero must get there over the floor, before the player loses patience;
// and the hero's size must not jump on the way.
TEST(Walking, LeadsFromEachArrivalToEachTargetOfEachRoom) {
    // This is 150 frames, counted in calls of the walker and not in time.
    constexpr int patience = 6 * 25;
    LoadedGame game;
    Engine& engine = game.engine;
    while (engine.progress.GameState != Progress::GameStatePlaying) game.stage.run(1);
    MovieCharacter& hero = *engine.characters.FindMovieCharacter("mcWendralman");
    // The walker wants a task along with the tap, so a friend with a WALK task is made by hand. It
    // is reused for all walks and never started through the scheduler.
    Friend& record = *engine.world.GetItem("DELAY_CUARTO_INICIO")->AddFriend("WALKS");
    auto& walk = dynamic_cast<Walking&>(record.AddTask("WALK", "WALK", "MOVIE", "", "START"));
    walk.FreeTargetPointIfBlocked = false;

    Marks marks(engine);
    int walks = 0;
    for (const auto& [scene, arrivals] : marks.arrivals) {
        if (scene->Movie.symbol() != SceneMovieName(scene->Name) || !scene->Mapped) continue;
        // No scene change runs here, so the current room, the room of the hero and the room's
        // current character are all set by hand before the first walk.
        engine.world.curScene = scene;
        engine.characters.ChangeCharacterScene("mcWendralman", scene->Name, true, true);
        scene->SetCurrentCharacter(hero.CurItem->ID, true);
        // Reads the grid anew at each call, so it sees changes that a walk makes to it.
        const auto isFree = [&](Point point) {
            return IsCellWalkable(scene->WalkGrid, WalkGrids::CellOfPoint(*scene, point));
        };
        // As arrows are in both maps, the pairs include the way from an arrow to itself. A room
        // without targets gets an empty map from the index operator and adds no walks.
        for (const auto& [from, arrival] : arrivals)
            for (const auto& [to, target] : marks.targets[scene]) {
                SCOPED_TRACE("from " + from + " to " + to);
                // Marks lie in their own clips. Their origin is converted to the coordinates of
                // the room's movie, in which the hero's place is given too.
                const Point goal = target.convert({}, scene->Movie);
                hero.CurMovie.setPlace(arrival.convert({}, scene->Movie));
                engine.walker.ProcessTerrainClick(hero, goal, walk);
                int frames = 0;
                // Calls the walker directly, one step per turn. A walk that doesn't end leaves the
                // loop with frames at 151, which the check against patience then reports.
                for (double before = 0; hero.swWalking && frames <= patience; frames++) {
                    engine.walker.ProcessWalkingCharacters();
                    const double size = hero.CurMovie.scaleY();
                    // In the first frame there is no earlier size, so the size is divided by
                    // itself and gives 1. After that a step from 100 to 104 passes and one from
                    // 100 to 106 fails.
                    EXPECT_NEAR(size / (frames > 0 ? before : size), 1, 0.05);
                    before = size;
                    const Point place{hero.CurMovie.x(), hero.CurMovie.y()};
                    // This ends the whole test at the first closed cell, so the remaining walks
                    // and rooms aren't tried. The trace above names the way that failed.
                    ASSERT_TRUE(isFree(place)) << "at " << place.x << ", " << place.y;
                }
                EXPECT_LE(frames, patience);
                EXPECT_EQ((Point{hero.CurMovie.x(), hero.CurMovie.y()}), goal);
                walks++;
            }
    }
    // Without this the test would also pass if no marks were found and the loops had nothing to
    // do.
    EXPECT_GT(walks, 20);
}

// The way is told from start to goal, each cell by its row and column.
TEST(FindPath, TakesTheSameWayEveryTime) {
    // The whole way is compared and not just its length. From 00 to 34 and on to 35, three
    // diagonal steps and two straight ones are needed in any order, but the diagonal ones have to
    // come first. A start may be closed or one cell beside the floor; a closed goal, or one that
    // can't be reached, gives an empty way.
    const struct {
        const char* what;
        std::vector<const char*> floor;  // "#" is closed
        GridCell start, goal;
        // Two digits per cell, so rows and columns must stay below 10.
        const char* way;
    } cases[] = {
        {"first diagonally, then straight",
         {"......", "......", "......", "......"},
         {0, 0},
         {3, 5},
         "00 11 22 33 34 35"},
        {"diagonally between two closed cells", {".#", "#."}, {0, 0}, {1, 1}, "00 11"},
        {"round a wall", {".....", "###..", "....."}, {0, 0}, {2, 0}, "00 01 02 13 22 21 20"},
        {"out of a closed cell", {"#.", ".."}, {0, 0}, {1, 1}, "00 11"},
        {"from beside the floor", {"..", ".."}, {0, 2}, {0, 0}, "02 01 00"},
        {"from far away", {"..", ".."}, {0, 9}, {0, 0}, ""},
        {"into a closed cell", {".#"}, {0, 0}, {0, 1}, ""},
        {"through a wall", {".#."}, {0, 0}, {0, 2}, ""},
        {"out of the room", {"..."}, {0, 0}, {4, 0}, ""},
        {"the goal is the start", {"..."}, {0, 1}, {0, 1}, "01"},
    };
    for (const auto& each : cases) {
        Scene::Grid grid;
        for (const std::string row : each.floor) {
            grid.emplace_back();
            // A dot is open; whatever else stands in the text is closed.
            for (char cell : row) grid.back().push_back(cell == '.');
        }
        std::string way;
        // findPath gives the goal first. Putting each cell in front of the text turns the order
        // round: 11 and then 00 become "00 11".
        for (const GridCell cell : findPath(grid, each.start, each.goal))
            way = std::to_string(cell.Row) + std::to_string(cell.Column) + (way.empty() ? "" : " ") + way;
        EXPECT_EQ(way, each.way) << each.what;
    }
}

// Puts one item on top of another, so that their footprints share cells. RefreshWalkRange with
// true must open the cells of the old place as well as close those of the new one, and with false
// it must not open what another item still closes.
TEST(WalkGrid, ForgetsWhereItemsStood) {
    Floor game;
    Item &spoon = *game.scene.GetItem("CUCHARA"), &bellows = *game.scene.GetItem("FUELLE");
    const Point before = game.placeOf(&spoon), onBellows{bellows.mc.x(), bellows.mc.y() + 16};
    ASSERT_FALSE(game.isFree(before));
    ASSERT_FALSE(game.isFree(onBellows));

    // Moved, and its footprint measured anew.
    game.place(&spoon, onBellows);
    spoon.ReScanBase = true;
    game.engine.grids.RefreshWalkRange(spoon, true);
    EXPECT_TRUE(game.isFree(before)) << "or there would be an invisible wall";

    game.engine.grids.RefreshWalkRange(spoon, false);
    EXPECT_FALSE(game.isFree(onBellows)) << "the bellows still lie there";
    // With the spoon, the bellows and the guard taken out, no footprint is left and the grid must
    // equal the bare floor. An item that left a cell closed behind it would show here.
    for (Item* item : {&bellows, game.guard}) game.engine.grids.RefreshWalkRange(*item, false);
    EXPECT_EQ(game.scene.WalkGrid, game.scene.FloorGrid);
}

TEST(WalkGrid, IsOpenEverywhereIfSwitchedOff) {
    Floor game;
    const Item& spoon = *game.scene.GetItem("CUCHARA");
    ASSERT_FALSE(game.isFree(game.placeOf(&spoon)));
    game.engine.document.NoWalkGrid = true;
    // The switch works when a room is mapped. The grid made by the constructor still has closed
    // cells, so the room has to be mapped again.
    game.engine.grids.MapScene(game.scene);
    // Looks at all cells, so walls have to be open too and not just the places of items.
    for (const auto& row : game.scene.WalkGrid) EXPECT_EQ(std::ranges::count(row, 0), 0);
}

// Moves the guard and then hides it, once with RefreshTerrain off and once with it on. Off, the
// old place stays closed and the new one open throughout, as if nothing had moved. On, the old
// place opens, the goal closes, and hiding the guard opens the goal again.
TEST(WalkGrid, StaysAsItIsIfTheScriptWantsThat) {
    const Point goal{540, 345};
    for (const bool wanted : {false, true}) {
        Floor game;
        const Point before = game.placeOf(game.guard);
        // Runs one step as a friend of its own, beside the main flow, and gives it five frames to
        // finish.
        const auto run = [&](Step step) {
            Friend& record = *game.engine.world.GetItem("DELAY_CUARTO_INICIO")->AddFriend("MOVES");
            Script(&record).start(step.with(&Task::RefreshTerrain, wanted));
            game.engine.scheduler.StartFreeFlow(&record);
            game.stage.run(5);
        };
        run(put("PUT", "GUARD", game.mark(goal)));
        EXPECT_EQ(game.isFree(before), wanted);
        EXPECT_EQ(game.isFree(goal), !wanted);
        run(hide("HIDE", "GUARD"));
        EXPECT_EQ(game.isFree(before), wanted);
        EXPECT_TRUE(game.isFree(goal));
    }
}

// Otherwise characters could walk through it from then on.
TEST(WalkGrid, ClosesUnderAMovedItemHoweverTheMoveEnds) {
    using Ends = void (*)(Floor&, Friend&);
    // The functions get a game in which the guard is halfway through a slide, and end that slide
    // in different ways. What is expected afterwards is the same for all of them, so a new way to
    // end a move needs just another line here.
    const struct {
        const char* what;
        Ends ends;
    } cases[] = {
        {"it arrives", [](Floor& game, Friend&) { game.stage.run(30); }},
        {"its friend is aborted", [](Floor& game, Friend& moves) { game.engine.scheduler.AbortAll(&moves); }},
        {"all friends are aborted", [](Floor& game, Friend&) { game.engine.scheduler.AbortAll(); }},
        {"its friend is stopped",
         [](Floor& game, Friend& moves) { game.engine.scheduler.StopFriend(&moves); }},
        {"its friend starts again",
         [](Floor& game, Friend& moves) {
             // Without a starting task the second start doesn't set the guard sliding again, which
             // would free the floor under it once more.
             moves.StartingTask = nullptr;
             game.engine.scheduler.StartFreeFlow(&moves);
         }},
    };
    for (const auto& each : cases) {
        SCOPED_TRACE(each.what);
        Floor game;
        Item* delays = game.engine.world.GetItem("DELAY_CUARTO_INICIO");
        Friend& moves = *delays->AddFriend("MOVES");
        Script(&moves).start(slide("SLIDE", "GUARD", game.mark({540, 345}), 20));
        delays->PrepareFriends();
        game.engine.scheduler.StartFreeFlow(&moves);
        // Half of the slide's 20 frames, so it is surely under way when the case ends it.
        game.stage.run(10);
        EXPECT_TRUE(game.isFree(game.placeOf(game.guard))) << "the floor stays free under a moving item";
        each.ends(game, moves);
        // The place is asked for again, because the guard may have stopped short of the mark.
        EXPECT_FALSE(game.isFree(game.placeOf(game.guard)));
        EXPECT_FALSE(game.guard->mc.get("Moving").isTrue());
    }
}

TEST(WalkGrid, TakesTaps) {
    Floor game;
    // The clip has to be in the room before HideWalkBlockers is called, or the call wouldn't find
    // it.
    Clip blocker = game.scene.Movie.add(game.stage.make(game.root.child("mcMain").symbol(), "mcBlockWalk"));
    blocker.draw(Clip::Outline::rect({500, 300, 560, 350}, {.alpha = 1}));
    game.scene.HideWalkBlockers();
    // The points tried at the blocker, 530 by 330, lie inside its 500 to 560 by 300 to 350. There
    // onFloor decides whether the blocker counts.
    const auto takes = [&](Point tap, bool onFloor = true) {
        return game.scene.IsWalkablePoint(tap.x, tap.y, onFloor);
    };
    EXPECT_TRUE(takes({450, 320}));
    EXPECT_FALSE(takes({450, 200})) << "a wall";
    EXPECT_FALSE(takes(game.placeOf(game.guard))) << "somebody stands there";
    EXPECT_TRUE(takes(game.placeOf(game.hero))) << "the hero is not in his own way";
    EXPECT_FALSE(takes({530, 330})) << "transparent, it still stops taps";
    EXPECT_TRUE(takes({530, 330}, false)) << "unless only the floor counts";
    // HideWalkBlockers leaves the clip in force as a blocker; hiding the clip itself lifts it.
    blocker.hide();
    EXPECT_TRUE(takes({530, 330}));
}

// The longer part of the way decides the view: 83 to the side against 1 down is a side view, 55
// down against 2 to the side a front view. One game serves all cases, so each starts with what the
// one before left.
TEST(Walking, TurnsTheCharacterTheWayItGoes) {
    const struct {
        const char* what;
        Point from, to;
        const char *walks, *stands;
        // The sign of the horizontal scale: 1 looks left, -1 looks right. The front and back views
        // are shown with 1.
        int side;  // of the scale
        bool frozen = false;
    } cases[] = {
        {"left", {540, 330}, {457, 331}, "Walk_Lateral", "Stand_Lateral", 1},
        {"right", {457, 330}, {540, 331}, "Walk_Lateral", "Stand_Lateral", -1},
        {"to the viewer", {500, 290}, {502, 345}, "Walk_Front", "Stand_Front", 1},
        {"away", {502, 345}, {500, 290}, "Walk_Back", "Stand_Back", 1},
        {"frozen", {540, 330}, {457, 331}, "Walk_Lateral", "Stand_Lateral", 1, true},
    };
    Floor game;
    MovieCharacter& hero = *game.hero->MovieCharacter;
    Clip clip = game.hero->mc;
    for (const auto& each : cases) {
        SCOPED_TRACE(each.what);
        game.hero->Frozen = each.frozen;
        game.place(game.hero, each.from);
        // Turns the clip over from how the case before left it. The case "away" thus begins
        // mirrored, and the walk itself has to bring the sign back to 1.
        clip.setScaleX(-clip.scaleX());
        game.engine.walker.ProcessTerrainClick(hero, each.to, game.task<Walking>("WALK", "MOVIE"));
        game.stage.run(5);
        EXPECT_EQ(clip.label(), each.walks);
        // copysign takes the sign alone, so the size of the character doesn't matter.
        EXPECT_EQ(std::copysign(1, clip.scaleX()), each.side);
        game.stage.run(20);
        EXPECT_EQ(clip.label(), each.stands);
        EXPECT_EQ(std::copysign(1, clip.scaleX()), each.side);
        EXPECT_EQ(game.placeOf(game.hero), each.to);
    }
}

// The same way down that shows Walk_Front in the test above must show the side view here, and keep
// the direction that SetPose gave.
TEST(Walking, KeepsTheSideViewOfCharactersDrawnOnlyFromTheSide) {
    Floor game;
    MovieCharacter& hero = *game.hero->MovieCharacter;
    hero.KeepFacingOnVertical = true;
    game.place(game.hero, {500, 290});
    game.scene.SetPose("RIGHT");
    game.engine.walker.ProcessTerrainClick(hero, {502, 345}, game.task<Walking>("WALK", "MOVIE"));
    game.stage.run(5);
    EXPECT_EQ(hero.CurMovie.label(), "Walk_Lateral");
    game.stage.run(20);
    EXPECT_EQ(hero.CurMovie.label(), "Stand_Lateral");
    EXPECT_LT(hero.CurMovie.scaleX(), 0) << "he still faces the same way";
}

// A damaged file may lack the way: then he stays where he is.
TEST(Walking, GoesOnAfterALoad) {
    // Saves in the middle of a walk and loads that into a second game. With the way he must arrive
    // at 300; without it he must stop short, and in both cases he must no longer count as walking.
    for (const bool wayIsSaved : {true, false}) {
        OneRoom game;
        game.stage.tap(300, 350);
        game.stage.run(5);
        // Clears the path but leaves swWalking set, so the file says that he walks and not where
        // to.
        if (!wayIsSaved) game.item("HERO").MovieCharacter->WalkPath.clear();
        game.save();
        OneRoom loaded(
            "Spanish", [](RoomScript&) {}, &game.stage.files());
        loaded.stage.run(100);
        const Item& hero = loaded.item("HERO");
        EXPECT_EQ(hero.mc.x() == 300, wayIsSaved) << hero.mc.x();
        EXPECT_FALSE(hero.MovieCharacter->swWalking);
    }
}

// Paths over cells are full of corners. The hero turns where the whole path does, not at each corner.
TEST(Walking, DoesNotTurnAtEachCorner) {
    Floor game;
    MovieCharacter& hero = *game.hero->MovieCharacter;
    // Feeds the walker a path of its own, without any search, and returns the first letters of the
    // walk modes in the order they appear. A mode that stays the same adds no letter.
    const auto turnsOn = [&](const std::vector<Point>& steps) {
        std::vector<Point> way{{400, 340}};
        for (const Point step : steps) way.push_back({way.back().x + step.x * 7, way.back().y + step.y * 5});
        game.place(game.hero, way.front());
        // A path is stored from goal to start, so the way is put in backwards.
        hero.WalkPath.assign(way.rbegin(), way.rend());
        // The index of the start, which is last in the path: seven steps make eight points, and
        // the start is number 7.
        hero.curWalking = int(steps.size());
        // One hero walks all cases. A mode or counter left over from the last one would change
        // when he turns.
        hero.curWalkMode.clear();
        hero.VWalkCounter = hero.HWalkCounter = 0;
        hero.swWalking = true;
        game.engine.characters.AddWalkingCharacter(&hero);
        std::string turns, last;
        for (size_t i = 0; i < steps.size(); i++) {
            game.engine.walker.ProcessWalkingCharacters();
            if (hero.curWalkMode != last) turns += hero.curWalkMode[0];
            last = hero.curWalkMode;
        }
        game.engine.walker.StopWalking(&hero);
        return turns;
    };
    // A cell is 7 wide and 5 high. In the case {1, 1}, {1, 1} and three times {0, 1}, the first
    // step alone goes more aside than down, 7 against 5, but the whole way goes 14 aside and 25
    // down, so the front view shows from the start. One last step down after four to the side is
    // too little for a turn; three are enough.
    const struct {
        const char* what;
        std::vector<Point> steps;  // in cells
        const char* turns;
    } cases[] = {
        {"up a slope", {{0, -1}, {0, -1}, {1, -1}, {0, -1}, {0, -1}, {1, -1}, {0, -1}}, "B"},
        {"along a slope", {{1, 0}, {1, -1}, {1, 0}, {1, -1}, {1, 0}}, "L"},
        {"round a corner", {{1, 0}, {1, 0}, {1, 0}, {1, 0}, {0, 1}, {0, 1}, {0, 1}}, "LF"},
        {"down, then aside", {{0, 1}, {0, 1}, {0, 1}, {1, 0}, {1, 0}, {1, 0}, {1, 0}}, "FL"},
        {"no side view flashes up first", {{1, 1}, {1, 1}, {0, 1}, {0, 1}, {0, 1}}, "F"},
        {"nor another one last", {{1, 0}, {1, 0}, {1, 0}, {1, 0}, {0, 1}}, "L"},
    };
    for (const auto& each : cases) EXPECT_EQ(turnsOn(each.steps), each.turns) << each.what;
}

// Starts the guard's walk by the scheduler and follows it frame by frame. The cells under the
// guard open when the walk starts, and those at the goal close when it ends, with none closed in
// between.
TEST(Walking, OthersGoRoundTheHeroAndBlockTheFloorOnlyWhereTheyStop) {
    Floor game;
    const Point before = game.placeOf(game.guard), goal{540, 345};
    game.place(game.hero, {400, 347});
    auto& walk = game.task<Walking>("WALK", "MOVIE");
    walk.CharacterMovieName = "mcGuard";
    walk.MovieName = game.mark(goal);
    game.engine.scheduler.Start(walk.Friend);
    EXPECT_TRUE(game.isFree(before));
    const Clip heroBase = game.hero->mc.child("mcBase");
    for (int i = 0; i < 80 && game.guard->MovieCharacter->swWalking; i++) {
        game.stage.run(1);
        // The guard's place is in the coordinates of the room, while the shape is tested with a
        // point on the stage.
        EXPECT_FALSE(heroBase.shapeContains(game.scene.Movie.toStage(game.placeOf(game.guard))));
    }
    // Some frames more, so that the end of the walk is dealt with before the floor is checked.
    game.stage.run(5);
    EXPECT_EQ(game.placeOf(game.guard), goal);
    EXPECT_FALSE(game.isFree(goal));
    EXPECT_TRUE(game.isFree({480, 345})) << "on the way";

    walk.MovieName = game.mark(game.placeOf(game.hero));
    game.engine.scheduler.Start(walk.Friend);
    EXPECT_TRUE(game.guard->MovieCharacter->swWalking) << "the hero stands where the guard has to go";
}

// The hero starts on cells that the guard closes. His way may begin there, but starting it must
// not open them, so the grid is compared with a copy from before the start.
TEST(Walking, LeadsOutOfAFootprint) {
    Floor game;
    game.place(game.hero, game.placeOf(game.guard));
    auto& walk = game.task<Walking>("WALK", "MOVIE");
    walk.MovieName = game.mark({540, 345});
    const Scene::Grid before = game.scene.WalkGrid;
    game.engine.scheduler.Start(walk.Friend);
    EXPECT_TRUE(game.hero->MovieCharacter->swWalking);
    EXPECT_EQ(game.scene.WalkGrid, before) << "others still go round the guard";
}

// An item can shut the hero in. It doesn't stop other characters that touch it, so that they can do what the
// story wants.
TEST(Walking, OnlyTheHeroIsShutInByItems) {
    Floor game;
    Item& wall = *game.scene.GetItem("CUCHARA");
    const Clip base = wall.mc.child("mcBase");
    // The base is drawn in its own coordinates, so corners given in the room go by way of the
    // stage into those of the clip.
    const auto corner = [&](Point inRoom) { return base.fromStage(game.scene.Movie.toStage(inRoom)); };
    // A strip 15 wide and 200 high, between the hero at 150 and the mark at 540.
    const Point first = corner({245, 250}), last = corner({260, 450});
    Clip(base).draw(Clip::Outline::rect({first.x, first.y, last.x, last.y}, {.alpha = 1}));
    // The base has a new shape. The item is taken out of the grid and put in again so that the
    // strip closes its cells.
    game.engine.grids.RefreshWalkRange(wall, false);
    game.engine.grids.RefreshWalkRange(wall, true);

    game.place(game.hero, {150, 347});
    for (Item* figure : {game.hero, game.guard}) {
        auto& walk = game.task<Walking>("WALK", "MOVIE");
        walk.CharacterMovieName = figure->mc.name();
        walk.MovieName = game.mark({540, 345});
        game.engine.scheduler.Start(walk.Friend);
        // Both get the same kind of task with the same mark; the hero must not set off, and the
        // guard must.
        EXPECT_EQ(figure->MovieCharacter->swWalking, figure == game.guard) << figure->ID;
    }
}

// A monster that catches the hero walks up to him, wherever he stands.
TEST(Walking, GoesUpToSomebodyWhereThereIsRoom) {
    const struct {
        double heroX;
        double arrivesAt;  // an arm's length of 62 beside him
        const char *side, *guardLooks, *heroLooks;
    } cases[] = {{480, 480 - 62, "WALK_CHARACTER_LEFT", "RIGHT", "LEFT"},
                 {160, 160 + 62, "WALK_CHARACTER_RIGHT", "LEFT", "RIGHT"}};  // a wall at his left
    for (const auto& each : cases) {
        Floor game;
        game.place(game.hero, {each.heroX, 347});
        // The guard begins on the side where it has to stop: 230 is left of 480 - 62 = 418, and
        // 300 is right of 160 + 62 = 222. It was moved by hand, so its footprint has to be
        // measured again.
        game.place(game.guard, {each.heroX < 200 ? 300.0 : 230.0, 350});
        game.guard->ReScanBase = true;
        game.engine.grids.RefreshWalkRange(*game.guard, true);
        auto& walk = game.task<Walking>("WALK", "CHARACTER");
        walk.CharacterMovieName = "mcGuard";
        walk.TargetMovieCharacter = "mcWendralman";
        game.engine.scheduler.Start(walk.Friend);
        // The side is chosen when the walk starts, so the flag is there before the first frame. At
        // the end the two face each other.
        EXPECT_TRUE(game.engine.flags.HasFlag(each.side));
        for (int i = 0; i < 80 && game.guard->MovieCharacter->swWalking; i++) game.stage.run(1);
        EXPECT_NEAR(game.guard->mc.x(), each.arrivesAt, 1e-9);
        EXPECT_EQ(game.guard->mc.get("LastOrientation"), each.guardLooks);
        EXPECT_EQ(game.hero->mc.get("LastOrientation"), each.heroLooks);
    }
}

// The player needn't wait until the hero reaches an exit; but when he flees from a monster, the walk shows.
TEST(Walking, IsSkippedOnlyToTheArrowThatWasTapped) {
    constexpr const char* wholePath = "Main.Root.mcCuartoInicio.mcGuiaStart";
    const struct {
        const char *what, *action, *mark;
        // Empty leaves the choice to the walk; true or false overrides it either way.
        std::optional<bool> jumps;
        bool walks;
    } cases[] = {{"to the arrow", "TARGET", "", {}, false},
                 {"the script wants it seen", "TARGET", "", false, true},
                 {"away from there", "MOVIE", "mcGuiaStart", {}, true},
                 {"to a mark by its whole path", "MOVIE", wholePath, {}, true},
                 {"the script wants it skipped", "MOVIE", wholePath, true, false}};
    for (const auto& each : cases) {
        SCOPED_TRACE(each.what);
        Floor game;
        game.place(game.hero, {400, 330});
        // Called for its effect alone, as the cases bring their own names for the mark.
        game.mark({540, 345});
        auto& walk = game.task<Walking>("WALK", each.action);
        walk.MovieName = each.mark;
        walk.JumpToTarget = each.jumps;
        // The arrow is set in all cases, also where the hero walks to a mark. A target item by
        // itself must not make him jump.
        walk.Friend->TargetItem = game.engine.world.GetItem("FLECHA_DERECHA_CUARTO_INICIO");
        game.engine.scheduler.Start(walk.Friend);
        EXPECT_EQ(game.hero->MovieCharacter->swWalking, each.walks);
        // No frame has run yet: whoever walks is still at the start, and whoever jumps has already
        // left it.
        EXPECT_EQ(game.placeOf(game.hero) == Point(400, 330), each.walks);
    }
}

// The player may tap on a character that is walking, and leave the room meanwhile.
TEST(Walking, OthersStopWhenTheyAreTurnedAndWhenNobodySeesThem) {
    Floor game;
    Item* delays = game.engine.world.GetItem("DELAY_CUARTO_INICIO");
    const auto guardGoes = [&](const char* name) {
        return walkTo(name, game.mark({540, 345})).with(&Task::CharacterMovieName, "mcGuard");
    };
    // Three walks in a row and then a flag. Turning the guard ends the first, leaving the room
    // ends the second, and the third has to end by itself unseen, or the flag is never set.
    Friend& patrol = *delays->AddFriend("PATROL");
    Script(&patrol)
        .start(guardGoes("GO"))
        .after("GO", guardGoes("GO_ON"))
        .after("GO_ON", guardGoes("UNSEEN"))
        .after("UNSEEN", setFlag("END", "WENT_ON"));
    Friend& turns = *delays->AddFriend("TURNS");
    Script(&turns).start(face("TURN", "LEFT").with(&Task::CharacterName, "GUARD"));
    Friend& leaves = *delays->AddFriend("LEAVES");
    Script(&leaves).start(goTo("LEAVE", "CUARTO_PREVIO_PIKACHU"));
    delays->PrepareFriends();
    ASSERT_TRUE(patrol.resolveTaskLinks());

    // Runs beside the main flow, so that starting the other two friends doesn't take its place.
    game.engine.scheduler.StartFreeFlow(&patrol);
    game.stage.run(3);
    game.engine.scheduler.Start(&turns);
    EXPECT_FALSE(game.guard->MovieCharacter->swWalking);
    game.stage.run(6);
    EXPECT_TRUE(game.guard->MovieCharacter->swWalking) << "his friend goes on";
    game.engine.scheduler.Start(&leaves);
    game.stage.run(10);
    EXPECT_EQ(game.engine.world.curScene->Name, "CUARTO_PREVIO_PIKACHU");
    EXPECT_TRUE(game.engine.flags.HasFlag("WENT_ON"));
    EXPECT_FALSE(game.engine.GameOver);
}

// If a character can't reach its goal, the game goes on.
TEST(Walking, WithoutAWayEndsAtMostItsOwnFriend) {
    // goesOn says whether the task after the walk is reached. With CHARACTER that happens in spite
    // of cancels being set.
    const struct {
        const char* what;
        const char* action;
        bool cancels, goesOn;
    } cases[] = {{"the friend ends", "MOVIE", true, false},
                 {"the friend goes on if its script wants that", "MOVIE", false, true},
                 {"a character that can't reach the hero still catches him", "CHARACTER", true, true}};
    for (const auto& each : cases) {
        SCOPED_TRACE(each.what);
        Floor game;
        for (auto& row : game.scene.FloorGrid) row[40] = row[41] = 0;  // a wall through the room
        game.engine.grids.RefreshWalkRange(*game.guard, false);

        Item* delays = game.engine.world.GetItem("DELAY_CUARTO_INICIO");
        Friend& other = *delays->AddFriend("MAIN");
        // Long enough to be still running at the end, so that a change of the main friend would be
        // noticed.
        Script(&other).start(nothing("LONG").wait(500));
        Friend& own = *delays->AddFriend("BESIDE");
        Script(&own)
            .start(
                task("GO", "WALK", each.action)
                    .with(&Task::CharacterMovieName, "mcGuard")
                    .with(&Task::MovieName, each.action == std::string("MOVIE") ? game.mark({540, 345}) : "")
                    .with(&Walking::TargetMovieCharacter, "mcWendralman")
                    .with(&Walking::CancelIfNotWalkable, each.cancels))
            .after("GO", task("THEN", "ACTION", "ADD", "WENT_ON"));
        delays->PrepareFriends();
        ASSERT_TRUE(own.resolveTaskLinks() && other.resolveTaskLinks());
        game.engine.scheduler.Start(&other);
        game.engine.scheduler.StartFreeFlow(&own);
        game.stage.run(10);
        EXPECT_FALSE(game.engine.GameOver);
        EXPECT_EQ(game.engine.tasks.curFlowFriend, &other);
        // The guard's friend is over in all cases, either cancelled or finished, while the main
        // friend runs on.
        EXPECT_TRUE(game.engine.tasks.FreeFlows.empty());
        EXPECT_EQ(game.engine.flags.HasFlag("WENT_ON"), each.goesOn);
        // A walk that has no way and still goes on leaves this flag for the script; a cancelled
        // one doesn't.
        EXPECT_EQ(game.engine.flags.HasFlag("NOT_WALKABLE"), each.goesOn);
    }
}
