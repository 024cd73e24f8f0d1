#pragma once

#include "stage/clip.h"
#include "world/scene.h"

class Engine;
struct Item;

// Where figures may walk: the floor of each room, less the footprints of what stands on it.
class WalkGrids {
public:
    struct Cell {
        int Row = 0, Column = 0;
        bool operator==(const Cell&) const = default;
    };

    explicit WalkGrids(Engine& game) : engine(game) {}

    // On the grid of the current scene, in the room's coordinates.
    Cell CellOfPoint(Point point) const;
    Point CellToPoint(Cell cell) const;  // its centre
    bool IsCellWalkable(const Scene::Grid& grid, int row, int column) const;

    // Closes the cells under a thing's footprint, or opens them again.
    void RefreshWalkRange(Scene* scene, Item* item, bool block, bool restore = true);
    // A grid as a list of the cells, counted from 1, at which free and not free change; closed by -1.
    static std::vector<int> toggles(const Scene::Grid& grid);
    static void fill(Scene::Grid& grid, const std::vector<int>& toggles);

    Engine& engine;
    bool NoWalkGrid = true;         // until walking is built: every cell counts as free
    bool UseItemBaseCache = false;  // footprints are measured from the drawings
    int StartRow = 0, StartCol = 0, EndRow = 0, EndCol = 0;  // of the last walk
};
