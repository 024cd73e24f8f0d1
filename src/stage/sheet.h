#pragma once

#include <cairo.h>

#include <memory>
#include <vector>

#include "stage/images.h"

struct Sheet;

// A picture that is copied, or the beginning or end of a group.
struct PaintStep {
    // A group consists of the steps between `open` and `close`.
    enum class Kind { image, open, close } kind = Kind::image;
    Stamp stamp = 0;
    Look look;
    int x = 0, y = 0;  // position of its origin
    Pixels ink;        // its visible part
    double alpha = 1;

    // What is copied: an image, or a whole sheet, which is scaled by the matrix of the look.
    Image* image = nullptr;
    const Sheet* sheet = nullptr;

    // Groups: the number of steps, `close` included, and the purpose: to fade as a whole (alpha), to show
    // only inside a mask of the drawing (hole), or only where another clip is drawn (mask).
    int length = 0;
    const Picture* hole = nullptr;
    std::shared_ptr<std::vector<PaintStep>> mask;

    bool isGroup() const { return kind != Kind::image; }
    bool covers(const Pixels& area) const {
        return alpha >= 1 && (sheet || image->opaque) && ink.covers(area);
    }
};
using PaintSteps = std::vector<PaintStep>;

// Paints the steps from the given one on that show in the area.
void paintSteps(cairo_t* on, const PaintSteps& steps, size_t from, const Pixels& area, Images& images);

// A surface to paint on, and the steps of this painting and the previous one.
struct Sheet {
    cairo_surface_t* surface = nullptr;
    PaintSteps steps, before;

    Sheet() = default;
    Sheet(const Sheet&) = delete;
    ~Sheet() { cairo_surface_destroy(surface); }

    void turnOver() {
        before.swap(steps);
        steps.clear();
    }
    std::vector<Pixels> changes() const;
    // Repaints these areas; outside the stage they become black.
    void paint(const std::vector<Pixels>& areas, const Pixels& stage, Images& images);

private:
    // The topmost picture that hides everything below it in this area.
    const PaintStep* lowestShown(const Pixels& area) const;
};
