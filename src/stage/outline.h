#pragma once

#include <vector>

#include "stage/clip.h"

// A closed outline that the game draws on a clip by code, in the clip's coordinates.
struct Clip::Outline {
    struct Segment {
        Point to;
        Point control;        // of a quadratic curve
        bool curved = false;  // false: a straight line
    };
    struct Paint {
        unsigned colour = 0;  // 0xRRGGBB
        double alpha = 0;     // 0: none
    };
    Point from;
    std::vector<Segment> segments;
    Paint fill;
    Paint line;
    double lineWidth = 1;

    static Outline rect(const Rect& r, Paint fill);
};
