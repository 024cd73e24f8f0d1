#include "characters/walk_grids.h"
#include "engine/engine.h"
#include "engine/log.h"
#include "engine/storage.h"
#include "stage/files.h"
#include "world/item.h"
#include "world/world.h"

// Writes the walk grids as text, so that people who draw rooms can compare two versions.

namespace {

// The numbers of the cells, counted from 1 row by row, at which the floor becomes free, blocked, free ...;
// then -1.
std::string togglesOf(const Scene::Grid& grid) {
    std::string text;
    int number = 0;
    char state = 0;
    for (const std::vector<char>& row : grid)
        for (const char cell : row) {
            number++;
            if (cell != state) text += std::to_string(number) + ",";
            state = cell;
        }
    return "[" + text + "-1]";
}

// Row;column;count of each run of cells, joined by "|".
std::string runsOf(const Item& item) {
    const std::vector<int>&rows = item.BaseCacheRows, &columns = item.BaseCacheCols;
    std::string text;
    for (size_t first = 0, next; first < rows.size(); first = next) {
        for (next = first + 1; next < rows.size(); next++)
            if (rows[next] != rows[first] || columns[next] != columns[next - 1] + 1) break;
        text += (first ? "|" : "") + std::to_string(rows[first]) + ";" + std::to_string(columns[first]) +
                ";" + std::to_string(next - first);
    }
    return text;
}

std::string floorOf(const Scene& scene) {
    return "AddTerrainMap('" + scene.Name + "'," + togglesOf(scene.WalkGrid) + "," +
           togglesOf(scene.FloorGrid) + ");";
}

std::string footprintsIn(const Scene& scene) {
    std::string text;
    for (const Item* item : scene.Items)
        if (item->BaseCached) text += "AddItemBaseCache('" + item->ID + "','" + runsOf(*item) + "');\r\n";
    return text.empty() ? ";\r\n" : text;
}

}  // namespace

void WalkGrids::ExportGrids() {
    Files& desktop = engine.stage.desktop();
    const std::string folder = engine.storage.GameFolder + "/grids/";
    for (const Scene* scene : engine.world.Scenes)
        if (!desktop.write(folder + scene->Name + "_terrain.txt", floorOf(*scene)) ||
            !desktop.write(folder + scene->Name + "_item_base.txt", footprintsIn(*scene)))
            return engine.log.Trace("The walk grids can't be written to " + folder);
}
