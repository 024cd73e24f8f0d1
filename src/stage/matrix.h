#pragma once

#include <cairo.h>

#include <algorithm>

#include "stage/geometry.h"

inline cairo_matrix_t after(const cairo_matrix_t& first, const cairo_matrix_t& then) {
    cairo_matrix_t both;
    cairo_matrix_multiply(&both, &first, &then);
    return both;
}

// The upright rectangle around one that was moved, scaled or turned.
inline Rect around(const cairo_matrix_t& to, const Rect& r) {
    const auto [left, right] = std::minmax({to.xx * r.left, to.xx * r.right});
    const auto [leftMore, rightMore] = std::minmax({to.xy * r.top, to.xy * r.bottom});
    const auto [top, bottom] = std::minmax({to.yy * r.top, to.yy * r.bottom});
    const auto [topMore, bottomMore] = std::minmax({to.yx * r.left, to.yx * r.right});
    return {left + leftMore + to.x0, top + topMore + to.y0, right + rightMore + to.x0,
            bottom + bottomMore + to.y0};
}
