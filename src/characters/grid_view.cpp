/*
 * Paints the current room's walk grid, cell by cell, into a clip that lies over the room and is
 * kept for later draws. SetTestMode stores the mode in engine.document, where WalkGrids::refresh
 * reads it to draw the grid again after a change. Each draw clears the clip first and repaints all
 * cells.
 */
#include "characters/walk_grids.h"
#include "engine/document.h"
#include "engine/engine.h"
#include "stage/outline.h"
#include "world/world.h"

// Shows the walk grid to people who draw rooms.

static void showGuides(const Scene& scene, bool visible) {
    // For a clip that is not a guide itself, just its mcTarget is switched, so the clip keeps its
    // own visibility.
    for (Clip child : scene.Movie.children())
        (child.name().starts_with("mcGuia") ? child : child.child("mcTarget")).setVisible(visible);
}

void WalkGrids::SetTestMode(bool on) {
    engine.document.TestMode = on;
    for (const char* black : {"mcFondoNegro", "mcCortina"}) engine.stage.root().child(black).setVisible(!on);
    if (on) return DrawTerrainMap();
    // All rooms are cleared, since each room drawn while the mode was on keeps its own picture.
    for (const Scene* scene : engine.world.Scenes) {
        scene->Movie.child("mcTerrainMap_Aux").clearDrawing();
        showGuides(*scene, false);
    }
}

void WalkGrids::DrawTerrainMap() {
    const Scene& scene = *engine.world.curScene;
    if (!scene.Mapped) return;
    Clip room = scene.Movie, view = room.child("mcTerrainMap_Aux");
    if (!view)  // mcMain is an empty drawing
        view = room.add(engine.stage.make(engine.stage.root().child("mcMain").symbol(), "mcTerrainMap_Aux"));
    // Sorting in Depth::sortMultiCharacter moves clips to the top places, so the view has to be
    // raised at each draw.
    view.toTop();
    view.clearDrawing();
    for (int row = 0; row < scene.nRows; row++)
        for (int column = 0; column < scene.nCols; column++) {
            const double left = scene.WalkRangeRect->left + column * scene.CellWidth,
                         top = scene.WalkRangeRect->top + row * scene.CellHeight;
            const unsigned colour = scene.WalkGrid[row][column] ? 0x99FF99 : 0xCC0000;
            Clip::Outline cell =
                Clip::Outline::rect({left, top, left + scene.CellWidth, top + scene.CellHeight},
                                    {.colour = colour, .alpha = 0.3});
            cell.line = {.colour = 0, .alpha = 1};
            cell.lineWidth = 0.2;
            view.draw(cell);
        }
    showGuides(scene, true);
}
