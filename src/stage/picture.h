#pragma once

#include <cairo.h>

#include <memory>
#include <string>
#include <vector>

#include "stage/geometry.h"

// Plain drawing: filled and stroked paths, drawn words, and groups of them that fade or are cut as one.
// Measured and hit exactly, without being painted.
class Picture {
public:
    struct Stop {
        double offset, red, green, blue, alpha;
    };
    struct Paint {
        enum class Kind { none, plain, linear, radial } kind = Kind::none;
        double red = 0, green = 0, blue = 0, alpha = 1;
        // Gradients: the two circles (or points), in the space that `matrix` leads to.
        double x1 = 0, y1 = 0, r1 = 0, x2 = 0, y2 = 0, r2 = 0;
        cairo_matrix_t matrix{1, 0, 0, 1, 0, 0};
        std::vector<Stop> stops;
    };
    struct Item {
        enum class Kind { path, group } kind = Kind::path;
        std::shared_ptr<const cairo_path_t> path;  // in the picture's coordinates
        Paint fill, line;
        bool evenOdd = false;
        double lineWidth = 1;
        cairo_line_cap_t cap = CAIRO_LINE_CAP_BUTT;
        cairo_line_join_t join = CAIRO_LINE_JOIN_MITER;
        double miterLimit = 4;
        std::vector<double> dashes;
        bool paintOnly = false;  // never hit, never measured
        // A group: painted as one, with this alpha, cut by this hole.
        double alpha = 1;
        std::shared_ptr<const Picture> inside, hole;
    };
    std::vector<Item> items;

    bool empty() const { return items.empty(); }
    // Of all that is drawn, lines with their width, after `to`; false if nothing is.
    bool bounds(const cairo_matrix_t& to, Rect& result) const;
    // Everything that paints, paint-only items too.
    bool inkBounds(const cairo_matrix_t& to, Rect& result) const;
    bool contains(Point own) const;
    void paint(cairo_t* on) const;
};
