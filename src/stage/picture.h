#pragma once

#include <cairo.h>

#include <functional>
#include <memory>
#include <optional>
#include <vector>

#include "stage/matrix.h"

// Plain drawing: filled and stroked paths, and groups of them that are faded or clipped as a whole.
// Bounds and hits are exact, and need no painting.
class Picture {
public:
    struct Paint {
        enum class Kind { none, plain, gradient } kind = Kind::none;
        double red = 0, green = 0, blue = 0, alpha = 1;
        std::shared_ptr<cairo_pattern_t> gradient;  // in the picture's coordinates
    };
    struct Item {
        enum class Kind { path, group } kind = Kind::path;
        // In the picture's coordinates; see path.h. `trace` makes the path when it is first needed, as few of
        // the words in seven languages are ever seen.
        mutable std::shared_ptr<const cairo_path_t> path;
        std::function<std::shared_ptr<const cairo_path_t>()> trace;
        Paint fill, line;
        bool evenOdd = false;
        double lineWidth = 1;
        cairo_line_cap_t cap = CAIRO_LINE_CAP_BUTT;
        cairo_line_join_t join = CAIRO_LINE_JOIN_MITER;
        double miterLimit = 4;
        std::vector<double> dashes;
        double dashStart = 0;
        cairo_matrix_t pen = unmoved;  // rotates and distorts the line, not the path
        bool paintOnly = false;        // never hit, never measured
        // A group: another picture, placed in this one, faded as a whole and shown only inside `hole`.
        std::shared_ptr<const Picture> inside, hole;
        cairo_matrix_t place = unmoved;
        double alpha = 1;
    };

    void add(Item item);
    void clear();
    void trim() { all.shrink_to_fit(); }  // nothing more will be added
    const std::vector<Item>& items() const { return all; }
    bool empty() const { return all.empty(); }

    // Bounds of all that is drawn, with line widths, transformed by `to`; nothing if empty.
    std::optional<Rect> bounds(const cairo_matrix_t& to) const;
    // The same with paint-only items.
    std::optional<Rect> inkBounds(const cairo_matrix_t& to) const;
    bool contains(Point own) const;
    void paint(cairo_t* on) const;
    static void paint(cairo_t* on, const Item& item);
    // Clips later painting to this picture's outlines, until the next cairo_restore.
    void cut(cairo_t* on) const;

private:
    struct Sizes;
    // Nothing outside can be hit. Larger than necessary, but much faster to find than the sizes.
    struct Reach {
        std::optional<Rect> all;
        std::vector<std::optional<Rect>> items;
    };
    Sizes& sizes() const;
    const Reach& reach() const;

    std::vector<Item> all;
    // Made when first needed, dropped on any change.
    mutable std::shared_ptr<Sizes> measured;
    mutable std::optional<Reach> reached;
};
