/*
 * Paints a zoomed clip at its unscaled size on a sheet of its own and hands back a single step
 * that shows this sheet scaled. A painting goes from beginPainting() through take(), which picks
 * the clip and sets `back`, and paint(), which uses `back`, to endPainting(). `free` stays true
 * until a clip is taken.
 */
#include "stage/scaled_sheet.h"

#include <utility>

#include "stage/matrix.h"

void ScaledSheet::begin(int newWidth, int newHeight, const Pixels& newStage) {
    width = newWidth;
    height = newHeight;
    stage = newStage;
    drop();
}

void ScaledSheet::endPainting() {
    if (free) drop();
}

void ScaledSheet::drop() {
    cairo_surface_destroy(std::exchange(sheet.surface, nullptr));
    sheet.steps.clear();
    sheet.before.clear();
}

bool ScaledSheet::take(const cairo_matrix_t& scaled, const cairo_matrix_t& unscaled) {
    if (!free || scaled.xx == unscaled.xx) return false;
    cairo_matrix_t inverse = scaled;
    cairo_matrix_invert(&inverse);
    back = inside(inverse, unscaled);

    const Rect whole{double(stage.left), double(stage.top), double(stage.right), double(stage.bottom)};
    // The part of the sheet that the stage will show; past the sheet's edges there is nothing
    // painted to show.
    const Rect seen = around(back, whole);
    constexpr double rounding = 0.5;
    const bool stays = seen.left >= whole.left - rounding && seen.top >= whole.top - rounding &&
                       seen.right <= whole.right + rounding && seen.bottom <= whole.bottom + rounding;
    free = !stays;
    return stays;
}

PaintStep ScaledSheet::paint(PaintSteps steps, Stamp around, Images& images) {
    const bool afresh = !sheet.surface;
    if (afresh) sheet.surface = cairo_image_surface_create(CAIRO_FORMAT_RGB24, width, height);
    sheet.before = std::exchange(sheet.steps, std::move(steps));
    const std::vector<Pixels> areas = afresh ? std::vector{stage} : sheet.changes();
    sheet.paint(areas, stage, images);
    // Lists of steps are compared by stamp, so a new version gets this step repainted.
    if (!areas.empty()) version++;
    return {
        .stamp = mix(mix(around, version), back), .look = {.matrix = back}, .ink = stage, .sheet = &sheet};
}
