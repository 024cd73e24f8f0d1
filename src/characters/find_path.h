#pragma once

#include <vector>

#include "world/scene.h"

// A place on a walk grid, counted from 0 at the top left.
struct GridCell {
    int Row = 0, Column = 0;
    bool operator==(const GridCell&) const = default;
};

inline bool IsCellWalkable(const Scene::Grid& grid, GridCell cell) {
    return cell.Row >= 0 && cell.Row < int(grid.size()) && cell.Column >= 0 &&
           cell.Column < int(grid[cell.Row].size()) && grid[cell.Row][cell.Column];
}

// The path over free cells, from the goal back to the start; empty if there is none. The start itself need
// not be free, and may lie just outside the grid. Equal arguments always give the same path.
std::vector<GridCell> findPath(const Scene::Grid& grid, GridCell start, GridCell goal);
