#pragma once

#include <vector>

#include "characters/find_path.h"
#include "stage/clip.h"
#include "world/scene.h"

class Engine;
struct Item;

// Where characters may walk: the floor of each room, minus the footprints (mcBase) of the items on it.
class WalkGrids {
public:
    explicit WalkGrids(Engine& game) : engine(game) {}

    // In the room's coordinates.
    static GridCell CellOfPoint(const Scene& scene, Point point);
    static Point CellToPoint(const Scene& scene, GridCell cell);  // its centre

    // Measures the floor as drawn, and blocks it under all items that stand there when a game begins.
    void MapScene(Scene& scene);
    // Measures all footprints on the floor again, and blocks them.
    void MeasureBases(Scene& scene);
    // Blocks the floor under an item, where it stands now, or frees it again.
    void RefreshWalkRange(Item& item, bool block);

    // --- for a single path search, on a copy of the walk grid
    // Without the character's footprint and all that touch it, directly or through others.
    static Scene::Grid WithoutBasesAround(const Item& figure);
    // Frees the floor in the row and the column of a blocked goal.
    static void FreeTargetPoint(Scene::Grid& grid, const Scene& scene, GridCell goal);
    static void CloseUnder(Scene::Grid& grid, const Item& item);  // its footprint as it is now

    // --- for people who draw rooms (grid_view.cpp, grid_export.cpp)
    void SetTestMode(bool on);  // shows the grid, and what lies outside the stage
    // Over the current room: green is free, red is blocked. Also shows the marks where characters stop.
    void DrawTerrainMap();
    void ExportGrids();  // all rooms as text, in files on the desktop

    Engine& engine;

private:
    void refresh(Scene& scene);
};
