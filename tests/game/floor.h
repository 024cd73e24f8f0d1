#pragma once

#include "cell.h"
#include "characters/characters.h"
#include "characters/walk_grids.h"
#include "characters/walker.h"

// The cell with the hero and a guard, who looks like him and stands at the left, near the viewer.
struct Floor : Cell {
    Floor() {
        World& world = engine.world;
        scene.Movie.add(stage.make("mcWendralman", "mcGuard")).setPlace({230, 350});
        guard = world.AddItem("mcGuard", "GUARD", "W");
        world.indexItem(guard);
        scene.Sortables.add(guard);
        scene.GraphItems.add(guard);
        guard->ComputeGraphRect();
        engine.characters.MoveCharacterToScene("mcGuard", &scene);
        engine.grids.RefreshWalkRange(*guard, true);
    }

    void place(Item* figure, Point point) { figure->mc.setPlace(point); }
    Point placeOf(const Item* figure) { return {figure->mc.x(), figure->mc.y()}; }
    bool isFree(Point point) { return IsCellWalkable(scene.WalkGrid, WalkGrids::CellOfPoint(scene, point)); }
    // A mark to walk to.
    const char* mark(Point point) {
        Clip clip = scene.Movie.child("mcGuiaStart");
        clip.setPlace(point);
        return "mcGuiaStart";
    }

    Scene& scene = *engine.world.curScene;
    Item* guard = nullptr;
};
