#pragma once

#include <cairo.h>

#include <unordered_map>

struct Node;

// How the clips that the game has placed move in their parents.
class Motions {
public:
    void clear() { all.clear(); }
    void beginFrame() { ++frame; }
    // Who walks goes by whole pixels: his steps look alike, and are drawn once. What glides slowly would
    // tremble, and what changes its size is drawn anew all the same.
    // The matrices: how the clip and its parent are painted.
    void follow(const Node& clip, cairo_matrix_t& matrix, const cairo_matrix_t& parent);
    bool resizes(const Node& clip) const { return all.at(&clip).resizes; }  // a little with each frame

private:
    struct Motion {
        cairo_matrix_t place;  // at the last painting
        int frame = 0;         // of that painting
        bool byPixels = false, resizes = false;
    };
    std::unordered_map<const Node*, Motion> all;
    int frame = 0;
};
