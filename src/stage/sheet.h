#pragma once

#include <cairo.h>

#include <memory>
#include <vector>

#include "stage/images.h"

struct Sheet;

// A picture that is copied, or the begin or end of a group.
struct PaintStep {
    // A group is what stands between `open` and `close`.
    enum class Kind { image, open, close } kind = Kind::image;
    Stamp stamp = 0;
    Look look;
    int x = 0, y = 0;  // where its origin stands
    Pixels ink;        // what shows of it
    double alpha = 1;

    // What is copied: an image, or a whole sheet that is scaled on the way, by the matrix of the look.
    Image* image = nullptr;
    const Sheet* sheet = nullptr;

    // Groups: how many steps it has, `close` included, and what it is for: to fade as one (alpha), to show
    // only through a hole of the drawing, or only where another clip is drawn.
    int length = 0;
    const Picture* hole = nullptr;
    std::shared_ptr<std::vector<PaintStep>> mask;

    bool isGroup() const { return kind != Kind::image; }
    bool covers(const Pixels& area) const {
        return alpha >= 1 && (sheet || image->opaque) && ink.covers(area);
    }
};
using PaintSteps = std::vector<PaintStep>;

// Those from the given one on, as far as they show in the area.
void paintSteps(cairo_t* on, const PaintSteps& steps, size_t from, const Pixels& area, Images& images);

// What is painted on, and the steps of this painting and of the one before.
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
    // Repaints these areas, of which only what lies on the stage can show something.
    void paint(const std::vector<Pixels>& areas, const Pixels& stage, Images& images);

private:
    // The highest picture that leaves nothing of the area to what lies below it.
    const PaintStep* lowestShown(const Pixels& area) const;
};
