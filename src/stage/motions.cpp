/*
 * Compares a clip's place within its parent with that at its last painting, to decide whether it
 * is rounded to whole pixels and whether it counts as resizing.
 */
#include "stage/motions.h"

#include <cmath>

void Motions::follow(const Node& clip, cairo_matrix_t& matrix, const cairo_matrix_t& parent) {
    constexpr double quick = 3;                    // pixels from one painting to the next
    constexpr double slightly = 0.01, much = 0.4;  // of the size
    cairo_matrix_t now = matrix;
    now.x0 -= parent.x0;
    now.y0 -= parent.y0;
    const cairo_matrix_t asDrawn{parent.xx, parent.yx, parent.xy, parent.yy, now.x0, now.y0};
    Motion& motion = all.try_emplace(&clip, Motion{asDrawn, frame}).first->second;
    const cairo_matrix_t& last = motion.place;
    const double way = std::hypot(now.x0 - last.x0, now.y0 - last.y0);
    const bool sameSize =
        std::abs(now.xx) == std::abs(last.xx) && now.yx == last.yx && now.xy == last.xy && now.yy == last.yy;
    // A clip at rest keeps its last choice, so stopping does not shift it by part of a pixel.
    if (!sameSize || way > 0) motion.byPixels = sameSize && way >= quick;
    // A second painting in the same frame sees no growth and must not clear `resizes`.
    if (!sameSize || frame != motion.frame) {
        const double growth = std::abs(now.xx / last.xx - 1);
        motion.resizes = growth > slightly && growth < much;
    }
    motion.place = now;
    motion.frame = frame;
    if (!motion.byPixels) return;
    matrix.x0 = parent.x0 + std::round(now.x0);
    matrix.y0 = parent.y0 + std::round(now.y0);
}
