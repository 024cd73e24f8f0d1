/*
 * Lays the grids of cells over a room and tells whether a point of the stage can be walked on.
 * BuildGrids has to run first, as IsWalkablePoint ends with a look into WalkGrid.
 */
#include <cmath>

#include "characters/walk_grids.h"
#include "engine/document.h"
#include "engine/engine.h"
#include "world/item.h"
#include "world/scene.h"

void Scene::BuildGrids() {
    if (!WalkRangeRect) return;
    // Rounds to the nearest whole cell: with cells 10 wide, a width of 104 gives 10.5 and so 11
    // columns, 103 gives 10.
    nCols = int(std::floor((WalkRangeRect->width() + 1) / CellWidth + 0.5));
    nRows = int(std::floor((WalkRangeRect->height() + 1) / CellHeight + 0.5));
    WalkGrid = FloorGrid = Grid(nRows, std::vector<char>(nCols));
    Mapped = true;
}

bool Scene::IsWalkablePoint(double stageX, double stageY, bool checkBlockers) {
    const Point point{stageX, stageY};
    if (engine.document.FastTesting) return true;
    if (checkBlockers) {
        const auto blocks = [&](Clip blocker) { return blocker.visible() && blocker.shapeContains(point); };
        if (blocks(Movie.child("mcBlockWalk"))) return false;
        // The numbers must follow each other from 1, as the first one missing ends the search.
        for (int i = 1; Clip blocker = Movie.child("mcBlockWalk" + std::to_string(i)); ++i)
            if (blocks(blocker)) return false;
    }
    // For a tap, a footprint is as large as it is drawn, not as the cells that it blocks.
    for (const Item* item : Items)
        if (item != CurCharacterItem && item->BaseBlocked && item->BlockWalkOnBase && item->mc.visible() &&
            !item->AlwaysWalkable && item->mc.child("mcBase").shapeContains(point))
            return false;
    return IsCellWalkable(WalkGrid, WalkGrids::CellOfPoint(*this, Movie.fromStage(point)));
}
