#pragma once

#include <cairo.h>

#include <algorithm>
#include <cmath>

#include "stage/geometry.h"

inline constexpr cairo_matrix_t unmoved{1, 0, 0, 1, 0, 0};

// The inner matrix, then the outer one.
inline cairo_matrix_t inside(const cairo_matrix_t& inner, const cairo_matrix_t& outer) {
    cairo_matrix_t both;
    cairo_matrix_multiply(&both, &inner, &outer);
    return both;
}

// False if the matrix flattens everything to nothing. Cairo refuses it, and everything painted after it.
inline bool leavesASize(const cairo_matrix_t& m) {
    return std::isnormal(m.xx * m.yy - m.xy * m.yx) && std::isfinite(m.x0) && std::isfinite(m.y0);
}

// The upright rectangle around one that was moved, scaled or rotated.
inline Rect around(const cairo_matrix_t& to, const Rect& r) {
    const auto [left, right] = std::minmax({to.xx * r.left, to.xx * r.right});
    const auto [leftMore, rightMore] = std::minmax({to.xy * r.top, to.xy * r.bottom});
    const auto [top, bottom] = std::minmax({to.yy * r.top, to.yy * r.bottom});
    const auto [topMore, bottomMore] = std::minmax({to.yx * r.left, to.yx * r.right});
    return {left + leftMore + to.x0, top + topMore + to.y0, right + rightMore + to.x0,
            bottom + bottomMore + to.y0};
}
