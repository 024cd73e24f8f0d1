#pragma once

#include <cairo.h>

#include <cstdint>

#include "stage/sheet.h"

// A room that is enlarged more with each frame is painted as it is unscaled, and then scaled as a whole.
class ScaledSheet {
public:
    void begin(int newWidth, int newHeight, const Pixels& newStage);  // for another window
    void beginPainting() { free = true; }
    void endPainting();  // drops it if no clip has taken it
    // True for the first clip in each painting of which no more is seen than if it were unscaled.
    bool take(const cairo_matrix_t& scaled, const cairo_matrix_t& unscaled);
    // The steps of the clip as it is unscaled. Gives the one that shows them scaled.
    PaintStep paint(PaintSteps steps, Stamp around, Images& images);
    bool inUse() const { return sheet.surface; }
    void drop();

private:
    int width = 0, height = 0;
    Pixels stage;
    Sheet sheet;
    std::uint64_t version = 0;
    bool free = false;
    cairo_matrix_t back;  // from the window to the sheet
};
