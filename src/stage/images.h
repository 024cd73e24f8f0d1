#pragma once

#include <cairo.h>

#include <chrono>
#include <cstddef>
#include <optional>
#include <unordered_map>

#include "stage/picture.h"
#include "stage/stamp.h"
#include "stage/text.h"

Stamp stampOf(const TextState& text, Clip::Glow glow);
// What is drawn by code changes in place, so its address says nothing.
Stamp stampOfContent(const Picture& picture);

// A place can be any number; far out of sight is far enough.
int wholePixel(double place);
Pixels pixelsAround(const std::optional<Rect>& r);

// A picture or a text, at one size and turn.
struct Look {
    cairo_matrix_t matrix;
    const Picture* picture = nullptr;
    const TextState* text = nullptr;
    Clip::Glow glow;

    Pixels ink() const;
};

// What a look makes of some pixels.
struct Image {
    bool measured = false;
    Pixels ink;                          // seen from its origin
    cairo_surface_t* surface = nullptr;  // made when first painted
    std::size_t itemsDrawn = 0;          // of the picture
    bool ready = false, opaque = false;
    int lastSeen = 0;

    Image() = default;
    Image(const Image&) = delete;
    ~Image() { cairo_surface_destroy(surface); }
    double bytes() const { return surface ? ink.area() * 4 : 0; }
};

// All images that may be seen again: each is drawn once and then copied.
class Images {
public:
    using Clock = std::chrono::steady_clock;

    void clear();
    void beginPainting() { ++painting; }
    // The one with this stamp, which is seen in this painting.
    Image& find(Stamp stamp);
    // Goes on drawing where it was left. False if time is up before all is drawn.
    bool draw(Image& image, const Look& look, Clock::time_point until = Clock::time_point::max());
    // Once for each painting. `mostBytes`: of all images.
    void forgetUnseen(double mostBytes);
    // The system would not get back the holes that small images leave. That takes a moment.
    void giveBackHoles();

private:
    std::unordered_map<Stamp, Image> all;
    int painting = 0;
    double bytes = 0, holes = 0;
};
