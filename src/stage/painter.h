#pragma once

#include <cairo.h>

#include <memory>
#include <vector>

#include "stage/stage.h"

// Paints the clips below a node onto a surface; from the second time on, only what has changed.
class Painter {
public:
    Painter();
    ~Painter();

    // Returns the areas that were painted. For another surface or size it starts from scratch.
    std::vector<Pixels> paint(const Node& root, cairo_surface_t* surface, int width, int height);
    // Once per frame: between frames nothing moves, however often it is painted.
    void beginFrame();
    // Draws a child of the root that will soon be seen in advance, while there is little else to paint.
    void expect(const Node* clip);
    // Paints a single clip on any background. `on` has the coordinates of the clip's parent.
    static void paintOnce(const Node& clip, cairo_t* on);

private:
    struct Inner;
    std::unique_ptr<Inner> inner;
};
