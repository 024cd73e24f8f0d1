#pragma once

#include <algorithm>

struct Point {
    double x = 0, y = 0;
    bool operator==(const Point&) const = default;
};

// Edges belong to a rectangle; two that only touch do not overlap.
struct Rect {
    double left = 0, top = 0, right = 0, bottom = 0;

    double width() const { return right - left; }
    double height() const { return bottom - top; }
    Point centre() const { return {(left + right) / 2, (top + bottom) / 2}; }
    bool contains(Point p) const { return p.x >= left && p.x <= right && p.y >= top && p.y <= bottom; }
    bool overlaps(const Rect& r) const {
        return std::min(right, r.right) > std::max(left, r.left) && std::min(bottom, r.bottom) > std::max(top, r.top);
    }
    bool operator==(const Rect&) const = default;
};
