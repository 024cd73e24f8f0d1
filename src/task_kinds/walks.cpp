#include <cmath>
#include <optional>

#include "characters/characters.h"
#include "characters/walk_grids.h"
#include "characters/walker.h"
#include "dialogs/balloons.h"
#include "engine/document.h"
#include "engine/engine.h"
#include "engine/log.h"
#include "task_kinds/handlers.h"
#include "task_kinds/scheduler.h"
#include "world/flags.h"
#include "world/names.h"
#include "world/world.h"

// WALK tasks: a character walks to the place that was tapped, to an item, to a mark of the room, or up to
// another character. The task ends on arrival.

namespace {

constexpr Point nowhere{100000, 100000};  // no path leads there
constexpr const char *besideRight = "WALK_CHARACTER_RIGHT", *besideLeft = "WALK_CHARACTER_LEFT",
                     *above = "WALK_CHARACTER_UP", *below = "WALK_CHARACTER_DOWN";

// --- who walks

// The character isn't here: the friend began in a room that the player has left since.
bool isOutOfSight(Walking& task) {
    Engine& engine = task.engine;
    const std::string name = engine.names.text(task.CharacterMovieName, &task);
    return engine.characters.FindMovieCharacter(name) && !engine.world.curScene->GetItemByMovieName(name);
}

// Nothing if there is no character to walk; then the friend has ended, or the game is halted.
MovieCharacter* findWalker(Walking& task) {
    Engine& engine = task.engine;
    Scene& scene = *engine.world.curScene;
    Item* item = scene.CurCharacterItem;
    if (!task.CharacterMovieName.empty()) {
        const std::string name = engine.names.text(task.CharacterMovieName, &task);
        item = scene.GetItemByMovieName(name);
        if (!item || !item->MovieCharacter) {
            engine.HaltEngine(task.describe() + " is for a character that isn't in " + scene.Name + ": " +
                              name);
            return nullptr;
        }
    } else if (!item) {
        engine.scheduler.AbortAll(task.Friend);
        return nullptr;
    }
    task.Item = task.ItemCharacter = item;
    if (task.Action != "ITEM" && !task.ItemName.empty()) task.ItemName = item->ID;

    MovieCharacter* walker = item->MovieCharacter;
    if (task.BringCharacterHere && walker->CurrentScene != &scene)
        engine.characters.ChangeCharacterScene(walker->MovieName, scene.Name, true, true);
    return walker;
}

// --- where to: in the coordinates of the room

std::optional<Point> tappedPoint(Walking& task) {
    Engine& engine = task.engine;
    Scene& scene = *engine.world.curScene;
    const Point tap{engine.scheduler.ReleaseXMouse, engine.scheduler.ReleaseYMouse};
    if (!scene.IsWalkablePoint(tap.x, tap.y, task.Friend->Item->isFloor())) return {};
    return scene.Movie.fromStage(tap);
}

Clip findGuide(Walking& task) {
    Engine& engine = task.engine;
    if (task.Action == "MOVIE")
        return engine.world.curScene->FindMovieInScene(engine.names.GetText(task.MovieName, &task));
    const Item* item =
        task.Action == "TARGET" ? task.Friend->TargetItem : engine.world.GetItem(task.ItemName, &task);
    if (!item) return {};
    Clip guide = item->mc;
    if (task.Action == "TARGET") return guide.child("mcTarget");
    // An mcTarget can contain another one.
    for (int depth = 0; depth < 2 && task.UseTargetGuide; depth++)
        if (Clip inner = guide.child("mcTarget")) guide = inner;
    return guide;
}

// A spot beside a character, in stage coordinates.
struct Spot {
    const char* side;
    Point at, beyond;  // the spot is better if `beyond` is free, too
};

enum Space { none, tight, enough };
Space spaceAt(Scene& scene, const Spot& spot) {
    const auto isFree = [&](Point point) { return scene.IsWalkablePoint(point.x, point.y, false); };
    return !isFree(spot.at) ? none : isFree(spot.beyond) ? enough : tight;
}

// The spot with more room, else the nearer one.
std::optional<Spot> better(Scene& scene, const Spot& one, const Spot& two, Point from) {
    const Space first = spaceAt(scene, one), second = spaceAt(scene, two);
    if (first == none && second == none) return {};
    if (first != second) return first > second ? one : two;
    const auto distance = [&](const Spot& spot) {
        return std::hypot(spot.at.x - from.x, spot.at.y - from.y);
    };
    return distance(one) <= distance(two) ? one : two;
}

// A free place beside, above or below a character, else its mark. A flag tells the friend which side.
std::optional<Point> placeBeside(Walking& task, Item& walker) {
    Engine& engine = task.engine;
    Scene& scene = *engine.world.curScene;
    for (const char* side : {besideRight, besideLeft, above, below}) engine.flags.ClearFlag(side);
    walker.FaceToFaceAction.clear();

    Clip other = task.TargetCharMovie =
        scene.Movie.child(engine.names.text(task.TargetMovieCharacter, &task));
    Clip guide = other.child(task.MovieName.empty() ? "mcTarget" : engine.names.text(task.MovieName, &task));
    if (!guide) return {};
    const Point there = other.toStage({}), mark = guide.toStage({}), here = walker.mc.toStage({});
    const auto spot = [&](const char* side, double right, double down, bool wide) -> Spot {
        const double more = wide ? 1.2 : 1;
        return {side, {there.x + right, there.y + down}, {there.x + more * right, there.y + more * down}};
    };
    const double across = std::abs(mark.x - there.x), down = std::abs(mark.y - there.y);
    std::optional<Spot> found;
    if (task.ProbeSides)
        found = better(scene, spot(besideRight, across, 0, task.ProbeFar),
                       spot(besideLeft, -across, 0, task.ProbeFar), here);
    if (!found && task.ProbeVertical)
        found = better(scene, spot(below, 0, down, true), spot(above, 0, -down, true), here);
    if (!found) return scene.Movie.fromStage(mark);
    engine.flags.SetFlag(found->side);
    walker.FaceToFaceAction = found->side;
    return scene.Movie.fromStage(found->at);
}

void turnTo(Scene& scene, Item* item, const char* side) { scene.SetPose(side, item, true); }

// The other character takes a pose, or only has its picture mirrored, as the task says.
void faceEachOther(Walking& task) {
    const std::string& side = task.Item->FaceToFaceAction;
    if (side != besideRight && side != besideLeft) return;
    const bool right = side == besideRight;
    Scene& scene = *task.Item->Scene;
    turnTo(scene, task.Item, right ? "LEFT" : "RIGHT");

    Clip clip = task.TargetCharMovie;
    Item* other = itemShownBy(clip);
    if (!other || !other->MovieCharacter) return;
    if (task.TurnTargetCharacter) return turnTo(scene, other, right ? "RIGHT" : "LEFT");
    mirror(clip, other->MovieCharacter->LateralSide != (right ? "RIGHT" : "LEFT"));
}

// There is no path. The friend is aborted, unless its task says otherwise. But a character that stands off
// the floor must not abort every friend that makes it walk, or the player would be stuck.
void refuse(Walking& task, const Item& item) {
    Engine& engine = task.engine;
    const GridCell cell = WalkGrids::CellOfPoint(*item.Scene, {item.mc.x(), item.mc.y()});
    engine.log.TraceOnce("There is no path for " + item.ID + ": " + task.describe(), 20);
    if (task.CancelIfNotWalkable && task.Action != "CHARACTER" && IsCellWalkable(item.Scene->FloorGrid, cell))
        return engine.scheduler.AbortAll(task.Friend);
    engine.flags.SetFlag("NOT_WALKABLE");
    task.Finish();
}

}  // namespace

void RunWalk(Walking& task) {
    Engine& engine = task.engine;
    Scene& scene = *engine.world.curScene;
    if (engine.document.TestMode) engine.grids.DrawTerrainMap();
    if (isOutOfSight(task)) return task.Finish();
    if (!scene.Movie.child("mcWalkRange"))
        return engine.HaltEngine(scene.Name + " has no floor (mcWalkRange) for " + task.describe());

    std::optional<Point> target;
    if (task.Action == "MOUSE") {
        target = tappedPoint(task);
        if (!target) return engine.scheduler.AbortAll(task.Friend);
    }
    MovieCharacter* walker = findWalker(task);
    if (!walker) return;
    Item& item = *task.Item;
    Clip clip = item.mc;
    if (!walker->swWalking) engine.grids.RefreshWalkRange(item, false);  // or it would block its own path

    if (task.Action == "CHARACTER") {
        target = placeBeside(task, item);
        if (!target) return task.Finish();
    } else if (task.Action != "MOUSE") {
        const Clip guide = findGuide(task);
        if (!guide && task.Action == "TARGET")
            return engine.HaltEngine(task.describe() + " leads to an item without mcTarget");
        target = guide ? guide.convert({}, scene.Movie) : nowhere;
    }
    if (task.Action != "MOUSE") {
        if (task.KeepX) target->x = clip.x();
        if (task.KeepY) target->y = clip.y();
    }
    if (task.WalkPointFilter && !task.WalkPointFilter(target->x, target->y))
        return engine.scheduler.AbortAll(task.Friend);

    if (*target == Point{clip.x(), clip.y()} && !walker->swWalking) {
        walker->WalkTask = &task;
        engine.walker.StopWalking(walker);
    } else if (!engine.walker.ProcessTerrainClick(*walker, *target, task)) {
        refuse(task, item);
    }
    task.ApplyExpresion(item.NormalExpresion, true, &item);
    walker->ApplyVisibilityConditions();
}

void EndWalk(Walking& task) {
    Engine& engine = task.engine;
    engine.balloons.RefreshCaption();
    if (!task.Item) return;
    if (task.Action == "CHARACTER" && task.FaceEachOther) faceEachOther(task);
    // A character that the player controls, or that has left, blocks no path.
    Scene* scene = task.Item->Scene;
    if (task.Item != scene->CurCharacterItem && task.Item->mc.visible() &&
        !task.Item->MovieCharacter->swWalking)
        engine.grids.RefreshWalkRange(*task.Item, true);
}
