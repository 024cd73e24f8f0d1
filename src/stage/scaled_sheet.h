#pragma once

#include <cairo.h>

#include <cstdint>

#include "stage/sheet.h"

// While a room is being zoomed, it is painted unscaled, and then scaled as a whole.
class ScaledSheet {
public:
    void begin(int newWidth, int newHeight, const Pixels& newStage);  // for another window
    void beginPainting() { free = true; }
    void endPainting();  // drops the sheet if no clip has taken it
    // True for the first clip in each painting that shows no more of itself scaled than unscaled.
    bool take(const cairo_matrix_t& scaled, const cairo_matrix_t& unscaled);
    // `steps`: those of the unscaled clip. Returns the step that shows them scaled.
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
