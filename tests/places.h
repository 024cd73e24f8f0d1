#pragma once

#include <ostream>

#include "stage/geometry.h"

// How a failing test prints points and areas.
inline void PrintTo(const Point& point, std::ostream* out) { *out << point.x << ", " << point.y; }
inline void PrintTo(const Rect& area, std::ostream* out) {
    *out << area.left << ", " << area.top << " to " << area.right << ", " << area.bottom;
}
