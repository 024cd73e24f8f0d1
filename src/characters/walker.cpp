#include "characters/walker.h"

#include <algorithm>
#include <cmath>
#include <utility>

#include "characters/characters.h"
#include "characters/depth.h"
#include "characters/walk_grids.h"
#include "engine/document.h"
#include "engine/engine.h"
#include "engine/words.h"
#include "tasks/kinds.h"
#include "world/world.h"

namespace {

// Whether the walk goes to a tapped exit arrow, and its friend only leaves the room.
bool leadsOut(const Task& task) {
    const Friend& record = *task.Friend;
    if (task.Action != "TARGET") return false;
    if (!record.TargetItem || !record.TargetItem->isWayOut() || record.Name.starts_with("DELAY"))
        return false;
    return !record.hasTaskOfType("INVENTORY", "ADD") && !record.hasTaskOfType("INVENTORY", "DROP") &&
           !record.hasTaskOfType("INVENTORY", "INSERT");
}

// The path through those cells, between two exact points. These are not at the centres of their cells; the
// difference is spread over the whole path, so that all steps are equally long.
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

// "SLOW" adds a point halfway between two cells, "FAST" drops every other point, but never the two ends.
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

constexpr double drift = 0.4;  // smaller parts of a cell don't count as a step

// A point about halfway, and on the floor: the exact middle of a diagonal step may be blocked.
Point between(const Scene& scene, Point from, Point to) {
    for (const double part : {0.5, 0.4, 0.6, 0.3, 0.7}) {
        const Point place{std::lerp(from.x, to.x, part), std::lerp(from.y, to.y, part)};
        if (IsCellWalkable(scene.WalkGrid, WalkGrids::CellOfPoint(scene, place))) return place;
    }
    return from;
}

// Where characters shrink a lot with distance, the back of the room is far away: each step to or from there
// takes two frames. Otherwise they would grow and shrink too fast.
std::vector<Point> throughDepth(const Scene& scene, std::vector<Point> path) {
    constexpr double deep = 40;  // percent
    if (!scene.HasProximityLines || scene.PerspectivePercent < deep) return path;
    std::vector<Point> points;
    for (const Point here : path) {
        if (!points.empty() && std::abs(here.y - points.back().y) > drift * scene.CellHeight)
            points.push_back(between(scene, points.back(), here));
        points.push_back(here);
    }
    return points;
}

// --- front or back view, or side view?

constexpr int fewestSteps = 3;  // a view shown for fewer steps would only flicker

struct StepsInARow {
    int vertical, sideways;
};

// Paths are full of corners: a single step sideways, up or down must not turn the character.
bool fitsUpright(const MovieCharacter& walker, int to, StepsInARow& steps) {
    const std::vector<Point>& path = walker.WalkPath;
    const auto goesSideways = [&](int point) {
        return std::abs(path[point].x - path[point + 1].x) > drift * walker.CurItem->Scene->CellWidth;
    };
    if (!goesSideways(to)) {
        steps = {steps.vertical + 1, 0};
    } else if (steps.vertical >= 2 || (to > 0 && !goesSideways(to - 1))) {
        steps = {1, 1};
    } else {
        steps = {0, steps.sideways + 1};
        return false;
    }
    return true;
}

// The character turns only if it keeps the new direction for a while.
bool showsUpright(MovieCharacter& walker) {
    const int at = walker.curWalking;
    StepsInARow steps{walker.VWalkCounter, walker.HWalkCounter};
    const bool upright = fitsUpright(walker, at, steps);
    walker.VWalkCounter = steps.vertical;
    walker.HWalkCounter = steps.sideways;

    const bool setsOut = walker.curWalkMode.empty();
    if (!setsOut && upright == (walker.curWalkMode != "Lateral")) return upright;
    for (int next = at - 1; next > at - fewestSteps; next--) {
        if (next < 0) return setsOut ? upright : !upright;
        if (fitsUpright(walker, next, steps) != upright) return !upright;
    }
    return upright;
}

}  // namespace

// --- setting out

bool Walker::ProcessTerrainClick(MovieCharacter& walker, Point target, Walking& task) {
    if (walker.swWalking) {  // the character goes on to its old destination
        task.Finish();
        return true;
    }
    Clip clip = walker.CurMovie;
    const bool jumps = task.JumpToTarget.value_or(JumpToExits && leadsOut(task));
    if (jumps || engine.document.FastTesting) {
        clip.setPlace(target);
        task.Finish();
        engine.depth.sortDepths();
        engine.depth.ProcessProximity(clip, true);
        return true;
    }

    std::vector<Point> path = findWay(walker, target, task);
    if (path.empty()) return false;

    walker.WalkTask = &task;
    walker.WalkPath = throughDepth(*walker.CurItem->Scene, atPace(path, task.PathMode));
    walker.curWalking = int(walker.WalkPath.size()) - 1;
    walker.MouseX = target.x;
    walker.MouseY = target.y;
    if (!walker.curWalkMode.empty()) walker.LastWalkMode = upperCase(walker.curWalkMode);
    walker.curWalkMode.clear();
    walker.VWalkCounter = walker.HWalkCounter = 0;
    walker.swWalking = true;
    engine.characters.AddWalkingCharacter(&walker);
    return true;
}

// Points from the goal back to where the character stands.
std::vector<Point> Walker::findWay(const MovieCharacter& walker, Point target, const Walking& task) {
    const Item& item = *walker.CurItem;
    const Scene& scene = *item.Scene;
    const Point from{item.mc.x(), item.mc.y()};
    const GridCell start = WalkGrids::CellOfPoint(scene, from), goal = WalkGrids::CellOfPoint(scene, target);

    const bool tapped = task.Action == "MOUSE" || task.Action == "CHARACTER";
    const bool opensGoal = !tapped &&
                           task.FreeTargetPointIfBlocked.value_or(scene.FreeTargetPointIfBlocked) &&
                           !IsCellWalkable(scene.WalkGrid, goal);
    const auto search = [&](Scene::Grid grid, const Item* inTheWay = nullptr) {
        if (opensGoal) WalkGrids::FreeTargetPoint(grid, scene, goal);
        if (inTheWay) WalkGrids::CloseUnder(grid, *inTheWay);
        return findPath(grid, start, goal);
    };

    // A character that stands on the footprint of an item would be locked in by it.
    const bool lifts = task.ReleaseNearBases.value_or(scene.ReleaseNearBases);
    const bool lockedIn = lifts && !IsCellWalkable(scene.WalkGrid, start);
    const Scene::Grid floor = lockedIn ? WalkGrids::WithoutBasesAround(item) : scene.WalkGrid;
    const Item* hero = scene.CurCharacterItem;
    if (hero == &item) return through(scene, search(floor), from, target);

    // Other characters must get to their goals wherever the player has left the hero: they go round him if
    // they can, else through him, and at worst through the items around them.
    std::vector<GridCell> way;
    if (hero && hero->mc.visible()) way = search(floor, hero);
    if (way.empty()) way = search(floor);
    if (way.empty() && lifts) way = search(WalkGrids::WithoutBasesAround(item));
    return through(scene, way, from, target);
}

// --- on the way

void Walker::ProcessWalkingCharacters() {
    // A character that arrives leaves the list at once, and the next one is skipped for a frame.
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
    Clip clip = walker.CurMovie;
    const Scene& scene = *walker.CurItem->Scene;
    const Point ahead = walker.WalkPath[std::max(at + 1 - fewestSteps, 0)];
    const double right = ahead.x - clip.x(), down = ahead.y - clip.y();

    bool upright = showsUpright(walker) && !walker.KeepFacingOnVertical;
    bool looksLeft = right <= 0, looksDown = down > 0;
    // On a nearly vertical or horizontal path, the character keeps the side that it shows.
    if (std::abs(right) < drift * scene.CellWidth)
        looksLeft = (clip.scaleX() > 0) == (walker.LateralSide == "LEFT");
    if (std::abs(down) < drift * scene.CellHeight) looksDown = walker.curWalkMode == "Front";

    const std::string& own = walker.WalkDirection;
    const std::string& forced =
        walker.WalkTask && !walker.WalkTask->WalkDirection.empty() ? walker.WalkTask->WalkDirection : own;
    if (!forced.empty()) {
        upright = forced == "FRONT" || forced == "BACK";
        looksLeft = forced == "LEFT";
        looksDown = forced == "FRONT";
    }

    std::string mode = "Lateral", label = "Walk_Lateral";
    if (upright) {
        mirror(clip, false);
        mode = looksDown ? "Front" : "Back";
        label = "Walk_" + mode;
    } else {
        mirror(clip, looksLeft != (walker.LateralSide == "LEFT"));
        if (!walker.SingleLateral) label += looksLeft ? "_I" : "_D";
    }
    if (walker.curWalkMode != mode) {
        walker.curWalkMode = mode;
        walker.PlayWalk(label);
    }
    clip.setPlace(at > 0 ? walker.WalkPath[at] : Point{walker.MouseX, walker.MouseY});
    // A fast walk plays at double speed, or the feet would slide.
    if (walker.WalkTask && walker.WalkTask->PathMode == "FAST") clip.goTo(clip.frame() + 1, Then::play);
}

void Walker::StopWalking(MovieCharacter* walker) {
    const bool walked = std::exchange(walker->swWalking, false);
    walker->curWalking = -1;
    engine.characters.RemoveWalkingCharacter(walker);
    Walking* task = std::exchange(walker->WalkTask, nullptr);

    const std::string mode =
        upperCase(walker->curWalkMode.empty() ? walker->LastWalkMode : walker->curWalkMode);
    if (!mode.empty() && walker->CurItem) {
        walker->LastWalkMode = mode;
        // Also if the character is frozen: otherwise its legs would keep moving.
        walker->CurItem->Scene->SetPose(mode, walker->CurItem, walked, "Stand", task);
    }
    if (!task) return;
    if (!task->Orientation.empty()) mirror(walker->CurMovie, task->Orientation != "POSITIVE");
    task->Finish();
}
