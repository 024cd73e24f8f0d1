/*
 * Does the arithmetic of upright rectangles, in fractions as `Rect` and in whole pixels as
 * `Pixels`. The two express "nothing" differently: a missing `Rect` is an empty optional, whereas
 * `Pixels` has reversed or zero sides and must be asked with empty(). In `Pixels`, right and
 * bottom lie just outside, so 0 to 2 and 2 to 4 share no column.
 */
#pragma once

#include <algorithm>
#include <optional>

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
        return std::min(right, r.right) > std::max(left, r.left) &&
               std::min(bottom, r.bottom) > std::max(top, r.top);
    }
    bool operator==(const Rect&) const = default;
};

// The rectangle around both. Something that isn't drawn has none, and adds nothing.
inline std::optional<Rect> joined(const std::optional<Rect>& a, const std::optional<Rect>& b) {
    if (!a || !b) return a ? a : b;
    return Rect{std::min(a->left, b->left), std::min(a->top, b->top), std::max(a->right, b->right),
                std::max(a->bottom, b->bottom)};
}

// The area where both overlap.
inline std::optional<Rect> common(const std::optional<Rect>& a, const std::optional<Rect>& b) {
    // Tested first, so that a result has a positive width and height; areas that only touch give
    // none.
    if (!a || !b || !a->overlaps(*b)) return {};
    return Rect{std::max(a->left, b->left), std::max(a->top, b->top), std::min(a->right, b->right),
                std::min(a->bottom, b->bottom)};
}

// A rectangle of whole pixels.
struct Pixels {
    int left = 0, top = 0, right = 0, bottom = 0;

    int width() const { return right - left; }
    int height() const { return bottom - top; }
    bool empty() const { return right <= left || bottom <= top; }
    // Multiplied as double, since a large int product would overflow. Ask empty() first: two
    // negative sides give a positive area.
    double area() const { return double(width()) * height(); }
    bool overlaps(const Pixels& o) const {
        return left < o.right && o.left < right && top < o.bottom && o.top < bottom;
    }
    bool covers(const Pixels& o) const {
        return left <= o.left && top <= o.top && right >= o.right && bottom >= o.bottom;
    }
    Pixels moved(int x, int y) const { return {left + x, top + y, right + x, bottom + y}; }
    // Areas that lie apart give reversed sides, not zeros: 0 to 10 cut to 20 to 30 has left 20 and
    // right 10, which empty() reports.
    Pixels cutTo(const Pixels& o) const {
        return {std::max(left, o.left), std::max(top, o.top), std::min(right, o.right),
                std::min(bottom, o.bottom)};
    }
    // An empty start is replaced, so a union can grow from a default value without taking in the
    // origin. `o` itself is not tested.
    Pixels with(const Pixels& o) const {
        if (empty()) return o;
        return {std::min(left, o.left), std::min(top, o.top), std::max(right, o.right),
                std::max(bottom, o.bottom)};
    }
};
