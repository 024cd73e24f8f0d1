/*
 * Turns drawn shapes into grid cells and keeps each room's walk grid up to date. MapScene comes
 * first: it fills FloorGrid, decides which items block, and measures their footprints. From then
 * on refresh derives WalkGrid from FloorGrid and the cached cells of the items with BaseBlocked
 * set. A path search gets a separate grid from WithoutBasesAround, so what it opens or closes
 * there leaves the room's own grid alone.
 */
#include "characters/walk_grids.h"

#include <algorithm>
#include <cmath>

#include "engine/document.h"
#include "engine/engine.h"
#include "world/item.h"
#include "world/world.h"

GridCell WalkGrids::CellOfPoint(const Scene& scene, Point point) {
    const Rect floor = scene.WalkRangeRect.value_or(Rect());
    // Rounded down, not towards zero: with the floor's left at 100 and cells 10 wide, x = 95 gives
    // column -1, where a plain cast would give 0.
    return {int(std::floor((point.y - floor.top) / scene.CellHeight)),
            int(std::floor((point.x - floor.left) / scene.CellWidth))};
}

Point WalkGrids::CellToPoint(const Scene& scene, GridCell cell) {
    const Rect floor = scene.WalkRangeRect.value_or(Rect());
    // With the same numbers, column 3 gives x = 135, which CellOfPoint turns back into 3.
    return {(cell.Column + 0.5) * scene.CellWidth + floor.left,
            (cell.Row + 0.5) * scene.CellHeight + floor.top};
}

// --- measuring

namespace {

// The cells whose centre lies on the drawn shape.
std::vector<GridCell> cellsUnder(const Scene& scene, Clip shape) {
    const Rect bounds = shape.bounds(scene.Movie);
    const GridCell first = WalkGrids::CellOfPoint(scene, {bounds.left, bounds.top});
    const GridCell last = WalkGrids::CellOfPoint(scene, {bounds.right, bounds.bottom});
    std::vector<GridCell> cells;
    // Limited to the grid, so callers can use the cells as indexes without a check of their own.
    for (int row = std::max(first.Row, 0); row <= std::min(last.Row, scene.nRows - 1); row++)
        for (int column = std::max(first.Column, 0); column <= std::min(last.Column, scene.nCols - 1);
             column++)
            if (shape.shapeContains(scene.Movie.toStage(WalkGrids::CellToPoint(scene, {row, column}))))
                cells.push_back({row, column});
    return cells;
}

void measureBase(Item& item) {
    item.BaseCacheRows.clear();
    item.BaseCacheCols.clear();
    // Cells arrive row by row with rising columns; runsOf in the grid export needs this order to
    // join them into runs.
    for (const GridCell cell : cellsUnder(*item.Scene, item.mc.child("mcBase"))) {
        item.BaseCacheRows.push_back(cell.Row);
        item.BaseCacheCols.push_back(cell.Column);
    }
    item.BaseCached = true;
    item.ReScanBase = false;
}

// Blocks the footprint as it was last measured.
void closeBase(Scene::Grid& grid, const Item& item) {
    const Scene& scene = *item.Scene;
    for (size_t i = 0; i < item.BaseCacheRows.size(); i++) {
        const int row = item.BaseCacheRows[i], column = item.BaseCacheCols[i];
        // Cached cells that lie outside the grid are skipped.
        if (row >= 0 && row < scene.nRows && column >= 0 && column < scene.nCols) grid[row][column] = 0;
    }
}

bool stampsFromTheStart(const Scene& scene, const Item& item) {
    // The room's current character is left out, or its own footprint would block the floor it
    // stands on.
    return item.StampsWalkGrid && !item.AlwaysWalkable && item.mc.visible() && item.mc.child("mcBase") &&
           &item != scene.CurCharacterItem;
}

}  // namespace

void WalkGrids::MapScene(Scene& scene) {
    scene.BuildGrids();
    for (const GridCell cell : cellsUnder(scene, scene.Movie.child("mcWalkRange")))
        scene.FloorGrid[cell.Row][cell.Column] = 1;
    if (engine.document.NoWalkGrid) {
        // The whole grid becomes floor, and AlwaysWalkable keeps items from blocking it. This has
        // to come before BaseBlocked is worked out below.
        for (auto& row : scene.FloorGrid) std::ranges::fill(row, 1);
        for (Item* item : scene.Items) item->AlwaysWalkable = true;
    }
    for (Item* item : scene.Items) item->BaseBlocked = stampsFromTheStart(scene, *item);
    MeasureBases(scene);
}

void WalkGrids::MeasureBases(Scene& scene) {
    for (Item* item : scene.Items)
        if (item->BaseBlocked) measureBase(*item);
    refresh(scene);
}

// --- in play

void WalkGrids::RefreshWalkRange(Item& item, bool block) {
    if (item.AlwaysWalkable || !item.mc.child("mcBase") || !item.Scene->Mapped) return;
    // Nothing to do if the state stays the same, unless a blocked item is marked to be measured
    // again.
    if (item.BaseBlocked == block && !(block && item.ReScanBase)) return;
    if (block) measureBase(item);
    // Must be set before refresh, which reads it. A freed item keeps its cached cells, but they no
    // longer count.
    item.BaseBlocked = block;
    refresh(*item.Scene);
}

// Rebuilt from the floor and the current footprints, so that items that have gone leave no trace.
void WalkGrids::refresh(Scene& scene) {
    // Where two footprints share a cell and one item goes, the other still blocks it.
    scene.WalkGrid = scene.FloorGrid;
    for (const Item* item : scene.Items)
        if (item->BaseBlocked) closeBase(scene.WalkGrid, *item);
    if (engine.document.TestMode && &scene == engine.world.curScene) DrawTerrainMap();
}

// --- for one search

Scene::Grid WalkGrids::WithoutBasesAround(const Item& figure) {
    const Scene& scene = *figure.Scene;
    std::vector<const Item*> lifted{&figure};
    const auto stands = [&](const Item* item) {
        return item->BaseBlocked && std::ranges::find(lifted, item) == lifted.end();
    };
    // The list grows while it is walked, hence the index. If the figure touches a table and the
    // table a chair, the table is added at i = 0 and the chair at i = 1.
    for (size_t i = 0; i < lifted.size(); i++)
        for (const Item* item : scene.Items)
            if (stands(item) && item->mc.child("mcBase").touches(lifted[i]->mc.child("mcBase")))
                lifted.push_back(item);

    // Not copied from WalkGrid, where the lifted footprints are already blocked.
    Scene::Grid grid = scene.FloorGrid;
    for (const Item* item : scene.Items)
        if (stands(item)) closeBase(grid, *item);
    return grid;
}

void WalkGrids::FreeTargetPoint(Scene::Grid& grid, const Scene& scene, GridCell goal) {
    if (goal.Row < 0 || goal.Row >= scene.nRows || goal.Column < 0 || goal.Column >= scene.nCols) return;
    // Opens the full column, then the full row, through any footprints. Cells without floor stay
    // closed, even the goal itself, and findPath then returns an empty path.
    for (int row = 0; row < scene.nRows; row++)
        if (scene.FloorGrid[row][goal.Column]) grid[row][goal.Column] = 1;
    for (int column = 0; column < scene.nCols; column++)
        if (scene.FloorGrid[goal.Row][column]) grid[goal.Row][column] = 1;
}

void WalkGrids::CloseUnder(Scene::Grid& grid, const Item& item) {
    // Measured afresh without touching the item's cache or BaseBlocked. The grid must have the
    // size of the item's room.
    for (const GridCell cell : cellsUnder(*item.Scene, item.mc.child("mcBase")))
        grid[cell.Row][cell.Column] = 0;
}
