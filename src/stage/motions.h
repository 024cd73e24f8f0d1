#pragma once

#include <cairo.h>

#include <unordered_map>

struct Node;

// How the clips positioned by the game move within their parents.
class Motions {
public:
    void clear() { all.clear(); }
    void beginFrame() { ++frame; }
    // Moves fast clips, such as a walking character, by whole pixels, so that each pose is drawn only once.
    // Slow clips would jitter that way, and clips that change their size are redrawn anyway.
    // `matrix`, `parent`: how the clip and its parent are painted.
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
