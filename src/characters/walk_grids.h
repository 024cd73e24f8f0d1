#pragma once

#include <vector>

#include "characters/find_path.h"
#include "stage/clip.h"
#include "world/scene.h"

class Engine;
struct Item;

// Where figures may walk: the floor of each room, less the footprints (mcBase) of what stands on it.
class WalkGrids {
public:
    explicit WalkGrids(Engine& game) : engine(game) {}

    // In the room's coordinates.
    static GridCell CellOfPoint(const Scene& scene, Point point);
    static Point CellToPoint(const Scene& scene, GridCell cell);  // its centre

    // Measures the floor as drawn, and closes it under all that stands there when a game begins.
    void MapScene(Scene& scene);
    // The same floor under what stands there now, and closes it.
    void MeasureBases(Scene& scene);
    // Closes the floor under a thing, where it stands now, or opens it again.
    void RefreshWalkRange(Item& item, bool block);

    // --- for one search of a way, on a copy of the walk grid
    // Without the footprint that a figure stands on, and without all that touch it.
    static Scene::Grid WithoutBasesAround(const Item& figure);
    // The floor in line with a goal that is closed.
    static void FreeTargetPoint(Scene::Grid& grid, const Scene& scene, GridCell goal);
    static void CloseUnder(Scene::Grid& grid, const Item& item);  // its footprint as it is now

    // --- for those who draw (grid_view.cpp, grid_export.cpp)
    void SetTestMode(bool on);  // the grid can be seen, and what lies beside the stage
    // Over the current room: green is free, red is not. The marks where figures stop show, too.
    void DrawTerrainMap();
    void ExportGrids();  // all rooms as text, in files on the desktop

    Engine& engine;

private:
    void refresh(Scene& scene);
};
