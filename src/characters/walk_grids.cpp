#include "characters/walk_grids.h"

#include <cmath>

#include "engine/engine.h"
#include "world/world.h"

WalkGrids::Cell WalkGrids::CellOfPoint(Point point) const {
    const Scene& scene = *engine.world.curScene;
    const Rect floor = scene.WalkRangeRect.value_or(Rect());
    return {int(std::floor((point.y - floor.top) / scene.CellHeight)),
            int(std::floor((point.x - floor.left) / scene.CellWidth))};
}

Point WalkGrids::CellToPoint(Cell cell) const {
    const Scene& scene = *engine.world.curScene;
    const Rect floor = scene.WalkRangeRect.value_or(Rect());
    return {(cell.Column + 0.5) * scene.CellWidth + floor.left,
            (cell.Row + 0.5) * scene.CellHeight + floor.top};
}

std::vector<int> WalkGrids::toggles(const Scene::Grid& grid) {
    std::vector<int> changes;
    bool on = false;
    int number = 0;
    for (const auto& row : grid)
        for (bool free : row) {
            ++number;
            if (free != on) changes.push_back(number);
            on = free;
        }
    changes.push_back(-1);
    return changes;
}

void WalkGrids::fill(Scene::Grid& grid, const std::vector<int>& toggles) {
    bool on = false;
    int number = 0;
    auto next = toggles.begin();
    for (auto& row : grid)
        for (char& free : row) {
            if (next != toggles.end() && *next == ++number) {
                on = !on;
                ++next;
            }
            if (on) free = 1;
        }
}

// Nobody walks yet, and nothing is in the way.
void WalkGrids::RefreshWalkRange(Scene*, Item*, bool, bool) {}
