#pragma once

#include <cairo.h>

#include <memory>
#include <vector>

#include "stage/stage.h"

// Paints the clips below a node on a surface, and next time only what has changed since.
class Painter {
public:
    Painter();
    ~Painter();

    // Gives the parts that were painted. Another surface or size begins afresh.
    std::vector<Pixels> paint(const Node& root, cairo_surface_t* surface, int width, int height);
    // Between two frames nothing moves, however often it is painted.
    void beginFrame();
    // A child of the root that is soon to be seen: it is drawn beforehand, while there is little else to paint.
    void expect(const Node* clip);
    // A single clip on any ground, as it stands in its parent, whose coordinates are those of `on`.
    static void paintOnce(const Node& clip, cairo_t* on);

private:
    struct Inner;
    std::unique_ptr<Inner> inner;
};
