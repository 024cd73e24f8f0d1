#include "characters/walker.h"

#include <cmath>
#include <utility>

#include "characters/characters.h"
#include "characters/depth.h"
#include "characters/walk_grids.h"
#include "engine/document.h"
#include "engine/engine.h"
#include "engine/scheduler.h"
#include "shell/log.h"
#include "tasks/task.h"
#include "world/flags.h"
#include "world/names.h"
#include "world/world.h"

namespace {

// What is left of a cell's width is drift, no step to the side.
bool goesSideways(const Scene& scene, Point from, Point to) {
    return std::abs(to.x - from.x) > 0.4 * scene.CellWidth;
}

// A tap on a way out that does nothing but lead out.
bool leadsOut(const Task& task) {
    const Friend& record = *task.Friend;
    if (!record.TargetItem || !record.TargetItem->ID.starts_with("FLECHA") ||
        record.Name.starts_with("DELAY"))
        return false;
    return !record.hasTaskOfType("INVENTORY", "ADD") && !record.hasTaskOfType("INVENTORY", "DROP") &&
           !record.hasTaskOfType("INVENTORY", "INSERT");
}

// From one exact place to another through those cells. Neither stands in the middle of its cell; the
// difference is spread over the whole way, so that all steps are equally long.
std::vector<Point> through(const Scene& scene, const std::vector<GridCell>& cells, Point from, Point to) {
    if (cells.empty()) return {};
    const Point first = WalkGrids::CellToPoint(scene, cells.back()),
                last = WalkGrids::CellToPoint(scene, cells.front());
    std::vector<Point> points;
    for (size_t i = 0; i < cells.size(); i++) {
        const double done = cells.size() > 1 ? 1 - double(i) / double(cells.size() - 1) : 1;
        const Point middle = WalkGrids::CellToPoint(scene, cells[i]);
        points.push_back({middle.x + (from.x - first.x) * (1 - done) + (to.x - last.x) * done,
                          middle.y + (from.y - first.y) * (1 - done) + (to.y - last.y) * done});
    }
    return points;
}

// "SLOW" has a point halfway between two cells too, "FAST" leaves out every other one; never the two ends.
std::vector<Point> atPace(const std::vector<Point>& path, const std::string& mode) {
    if (mode != "SLOW" && mode != "FAST") return path;
    std::vector<Point> points{path.front()};
    for (size_t i = 1; i < path.size(); i++) {
        const Point before = path[i - 1], here = path[i];
        if (mode == "SLOW") points.push_back({(before.x + here.x) / 2, (before.y + here.y) / 2});
        if (mode == "SLOW" || i % 2 || i + 1 == path.size()) points.push_back(here);
    }
    return points;
}

}  // namespace

// --- setting out

void Walker::ProcessTerrainClick(MovieCharacter& walker, Point target, Task& task) {
    if (walker.swWalking) return task.Finish();  // he goes on to where he was going
    Clip clip = walker.CurMovie;
    Item& item = *walker.CurItem;
    if (JumpToExits && leadsOut(task)) task.JumpToTarget = true;
    if (task.JumpToTarget || engine.document.FastTesting) {
        clip.setPlace(target);
        task.Finish();
        engine.depth.sortDepths();
        return engine.depth.ProcessProximity(clip, true);
    }

    std::vector<Point> path = findWay(walker, target, task);
    if (path.empty()) return refuse(walker, task);

    walker.WalkTask = &task;
    walker.WalkPath = atPace(path, task.PathMode);
    walker.curWalking = int(walker.WalkPath.size()) - 1;
    walker.MouseX = target.x;
    walker.MouseY = target.y;
    if (!walker.curWalkMode.empty()) walker.LastWalkMode = upperCase(walker.curWalkMode);
    walker.curWalkMode.clear();
    walker.VWalkCounter = walker.HWalkCounter = 0;
    walker.swWalking = true;
    engine.characters.AddWalkingCharacter(&walker);
    engine.grids.RefreshWalkRange(item.Scene, &item, false);
}

// Points from the goal back to where the figure stands.
std::vector<Point> Walker::findWay(const MovieCharacter& walker, Point target, const Task& task) {
    const Item& item = *walker.CurItem;
    const Scene& scene = *item.Scene;
    const GridCell start = WalkGrids::CellOfPoint(scene, {item.mc.x(), item.mc.y()});
    const GridCell goal = WalkGrids::CellOfPoint(scene, target);

    Scene::Grid grid =
        task.ReleaseNearBases.value_or(true) ? WalkGrids::LiftBasesAround(item) : scene.WalkGrid;
    const bool tapped = task.Action == "MOUSE" || task.Action == "CHARACTER";
    if (!tapped && task.FreeTargetPointIfBlocked.value_or(true))
        WalkGrids::FreeTargetPoint(grid, scene, goal);

    // The hero never closes the floor. Others go round him if they can, wherever the player has left him.
    std::vector<GridCell> way;
    if (const Item* hero = scene.CurCharacterItem; hero && hero != &item && hero->mc.visible()) {
        Scene::Grid round = grid;
        WalkGrids::CloseUnder(round, *hero);
        way = findPath(round, start, goal);
    }
    if (way.empty()) way = findPath(grid, start, goal);
    return through(scene, way, {item.mc.x(), item.mc.y()}, target);
}

// There is no way. The friend ends with it, unless it asks to go on all the same. A figure that stands where
// there is no floor must not end everything that is tried with it, or the player would be stuck.
void Walker::refuse(const MovieCharacter& walker, Task& task) {
    const Item& item = *walker.CurItem;
    const GridCell cell = WalkGrids::CellOfPoint(*item.Scene, {item.mc.x(), item.mc.y()});
    engine.log.Trace("There is no way for " + item.ID + ": " + task.describe());
    if (task.CancelIfNotWalkable && task.Action != "CHARACTER" && IsCellWalkable(item.Scene->FloorGrid, cell))
        return engine.scheduler.AbortAll(task.Friend);
    engine.flags.SetFlag("NOT_WALKABLE");
    task.Finish();
}

// --- on the way

void Walker::ProcessWalkingCharacters() {
    // Who arrives leaves the list at once, and the next one waits a frame.
    List<MovieCharacter*>& walkers = engine.characters.WalkingMovieCharacters;
    for (int i = 1; i <= walkers.count(); i++) WalkStep(*walkers[i]);
    for (const MovieCharacter* walker : walkers) {
        engine.depth.ProcessProximity(walker->CurMovie);
        engine.depth.CheckVisibilityEnterFrame = true;
    }
}

void Walker::WalkStep(MovieCharacter& walker) {
    if (!walker.swWalking) return;
    if (walker.curWalking > 0)
        AdvanceOnPath(walker);
    else
        StopWalking(&walker);
}

void Walker::AdvanceOnPath(MovieCharacter& walker) {
    const int at = --walker.curWalking;
    const Point point = walker.WalkPath[at];
    Clip clip = walker.CurMovie;
    const Scene& scene = *walker.CurItem->Scene;
    double right = point.x - clip.x(), down = point.y - clip.y();

    // Ways are full of corners: a single step to the side, or up or down, does not turn the figure.
    bool vertical = true;
    if (!goesSideways(scene, {clip.x(), clip.y()}, point)) {
        walker.HWalkCounter = 0;
        ++walker.VWalkCounter;
    } else if (walker.VWalkCounter >= 2 || (at > 0 && !goesSideways(scene, point, walker.WalkPath[at - 1]))) {
        walker.HWalkCounter = walker.VWalkCounter = 1;
    } else {
        vertical = false;
        ++walker.HWalkCounter;
        walker.VWalkCounter = 0;
    }

    const std::string& own = walker.WalkDirection;
    const std::string& forced =
        walker.WalkTask && !walker.WalkTask->WalkDirection.empty() ? walker.WalkTask->WalkDirection : own;
    if (forced == "LEFT" || forced == "RIGHT") {
        vertical = false;
        right = forced == "LEFT" ? -1 : 1;
    } else if (forced == "FRONT" || forced == "BACK") {
        vertical = true;
        down = forced == "BACK" ? -1 : 1;
    }

    std::string mode, label;
    if (vertical) {
        if (!walker.KeepFacingOnVertical) mirror(clip, false);
        mode = down > 0 ? "Front" : "Back";
        label = "Walk_" + mode;
    } else {
        const bool looksLeft = right <= 0;
        mirror(clip, looksLeft != (walker.LateralSide == "LEFT"));
        mode = "Lateral";
        label = walker.SingleLateral ? "Walk_Lateral" : looksLeft ? "Walk_Lateral_I" : "Walk_Lateral_D";
    }
    if (walker.curWalkMode != mode) {
        walker.curWalkMode = mode;
        walker.PlayWalk(label);
    }
    clip.setPlace(at > 0 ? point : Point{walker.MouseX, walker.MouseY});
}

void Walker::StopWalking(MovieCharacter* walker) {
    walker->swWalking = false;
    walker->curWalking = -1;
    engine.characters.RemoveWalkingCharacter(walker);
    Task* task = std::exchange(walker->WalkTask, nullptr);

    const std::string mode =
        upperCase(walker->curWalkMode.empty() ? walker->LastWalkMode : walker->curWalkMode);
    if (!mode.empty() && walker->CurItem) {
        walker->LastWalkMode = mode;
        walker->CurItem->Scene->SetPose(mode, walker->CurItem, false, "Stand", task);
    }
    if (!task) return;
    if (!task->Orientation.empty()) mirror(walker->CurMovie, task->Orientation != "POSITIVE");
    task->Finish();
}
