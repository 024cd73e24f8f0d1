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
// For pictures drawn by code: they change in place, so their address says nothing.
Stamp stampOfContent(const Picture& picture);

// Limits a position, which can be any number, to one far out of sight.
int wholePixel(double place);
Pixels pixelsAround(const std::optional<Rect>& r);

// A picture or a text, at one size and rotation.
struct Look {
    cairo_matrix_t matrix;
    const Picture* picture = nullptr;
    const TextState* text = nullptr;
    Clip::Glow glow;

    Pixels ink() const;
};

// A look, drawn as pixels.
struct Image {
    bool measured = false;
    Pixels ink;                          // relative to its origin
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
    // The image with this stamp, marked as seen in this painting.
    Image& find(Stamp stamp);
    // Continues drawing where it stopped. False if time runs out before all is drawn.
    bool draw(Image& image, const Look& look, Clock::time_point until = Clock::time_point::max());
    // Once per painting. `mostBytes`: limit for all images together.
    void forgetUnseen(double mostBytes);
    // Returns the memory of small dropped images to the system. Takes a moment.
    void giveBackHoles();

private:
    std::unordered_map<Stamp, Image> all;
    int painting = 0;
    double bytes = 0, holes = 0;
};
