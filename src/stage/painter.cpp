#include "stage/painter.h"

#include <algorithm>
#include <cmath>
#include <cstdint>
#include <memory>
#include <utility>
#include <vector>

#include "stage/images.h"
#include "stage/matrix.h"
#include "stage/motions.h"
#include "stage/node.h"
#include "stage/scaled_sheet.h"
#include "stage/sheet.h"

// Each painting turns the clips into a flat list of steps. Only what differs from the previous list is
// repainted. Each picture is drawn once for its position and size, and then copied.

struct Painter::Inner {
    int width = 0, height = 0;
    Pixels stage;  // without the black bars
    cairo_matrix_t toWindow;

    const Node *root = nullptr, *unplaced = nullptr;
    Sheet window;
    ScaledSheet scaled;
    Motions motions;
    Images images;

    const Node* expected = nullptr;

    // --- collecting the steps

    void collect(PaintSteps& to, const Node& node, const cairo_matrix_t& parent, Stamp around,
                 Clip::Glow glow) {
        if (!node.visible || node.alpha <= 0 || node.masking) return;
        cairo_matrix_t matrix = inside(matrixOf(node.place), parent);
        if (!leavesASize(matrix)) return;
        if (node.placeWritten) motions.follow(node, matrix, parent);

        const int start = int(to.size());
        if (node.mask) {
            PaintStep group{.kind = PaintStep::Kind::open, .mask = std::make_shared<PaintSteps>()};
            collectMask(*group.mask, *node.mask);
            for (const PaintStep& step : *group.mask) around = mix(around, step.stamp);
            around = mix(around, std::uint64_t(1));
            to.push_back(std::move(group));
        }
        if (node.hole) {
            to.push_back(
                {.kind = PaintStep::Kind::open, .look = {.matrix = matrix}, .hole = node.hole.get()});
            around = mix(mix(around, node.hole.get()), matrix);
        }
        if (node.alpha < 1) {
            to.push_back({.kind = PaintStep::Kind::open, .alpha = node.alpha});
            around = mix(around, node.alpha);
        }
        const int groups = int(to.size()) - start;
        if (!node.placeWritten || !addScaled(to, node, matrix, parent, around, glow))
            collectInside(to, node, matrix, around, glow);
        for (int i = groups - 1; i >= 0; i--) closeGroup(to, start + i);
    }

    void collectInside(PaintSteps& to, const Node& node, const cairo_matrix_t& matrix, Stamp around,
                       Clip::Glow glow) {
        if (node.glow.size > 0) glow = node.glow;
        if (node.picture)
            add(to, {.matrix = matrix, .picture = node.picture.get()}, mix(1, node.picture.get()), around);
        if (!node.drawn.empty())
            add(to, {.matrix = matrix, .picture = &node.drawn}, stampOfContent(node.drawn), around);
        if (node.text)
            add(to, {.matrix = matrix, .text = node.text.get(), .glow = glow}, stampOf(*node.text, glow),
                around);
        for (const Node* child : node.children) collect(to, *child, matrix, around, glow);
    }

    // A mask counts as drawn even if it is hidden or faded itself; off the display it counts as empty.
    void collectMask(PaintSteps& to, const Node& mask) {
        cairo_matrix_t matrix = matrixOf(mask.place);
        const Node* node = &mask;
        for (; node->parent && node != root; node = node->parent)
            if (node->parent != unplaced) matrix = inside(matrix, matrixOf(node->parent->place));
        matrix = inside(matrix, toWindow);
        if (node == root && leavesASize(matrix)) collectInside(to, mask, matrix, 0, {});
    }

    // The steps as if the clip were unscaled in its parent's corner.
    PaintSteps collectUnplaced(const Node& node, const cairo_matrix_t& parent, Clip::Glow glow) {
        PaintSteps steps;
        unplaced = &node;
        collectInside(steps, node, parent, 0, glow);
        unplaced = nullptr;
        return steps;
    }

    void add(PaintSteps& to, Look look, Stamp content, Stamp around) {
        // Pictures are drawn at quarter-pixel positions and then copied, so a moving one is seldom redrawn.
        const double x = std::round(look.matrix.x0 * 4) / 4, y = std::round(look.matrix.y0 * 4) / 4;
        PaintStep step{.x = wholePixel(std::floor(x)), .y = wholePixel(std::floor(y))};
        look.matrix.x0 = x - step.x;
        look.matrix.y0 = y - step.y;

        Stamp stamp = mix(content, look.matrix);
        Image* image = &images.find(stamp);
        if (!std::exchange(image->measured, true)) image->ink = look.ink();
        step.ink = image->ink.moved(step.x, step.y).cutTo(stage);
        if (step.ink.empty()) return;
        stamp = mix(stamp, std::uint64_t(step.x) << 32 ^ std::uint64_t(step.y));
        if (image->ink.area() > stage.area() / 2) {  // of large pictures, only the visible part
            image = &images.find(stamp);
            image->ink = step.ink.moved(-step.x, -step.y);
        }
        step.stamp = mix(stamp, around);
        step.look = look;
        step.image = image;
        to.push_back(std::move(step));
    }

    static void closeGroup(PaintSteps& steps, int start) {
        const int inside = int(steps.size()) - start - 1;
        if (inside == 0) {
            steps.pop_back();
            return;
        }
        PaintStep& open = steps[start];
        if (inside == 1 && open.alpha < 1) {  // a single picture needs no group to fade
            steps[start + 1].alpha *= open.alpha;
            steps.erase(steps.begin() + start);
            return;
        }
        for (int i = start + 1; i < int(steps.size()); i++) open.ink = open.ink.with(steps[i].ink);
        open.length = inside + 1;
        PaintStep close = open;
        close.kind = PaintStep::Kind::close;
        steps.push_back(std::move(close));
    }

    // False if the clip must be painted directly (scaled_sheet.h).
    bool addScaled(PaintSteps& to, const Node& node, const cairo_matrix_t& matrix,
                   const cairo_matrix_t& parent, Stamp around, Clip::Glow glow) {
        if (!std::ranges::all_of(to, &PaintStep::isGroup)) return false;  // something below may show through
        if (!scaled.take(matrix, parent)) return false;

        PaintSteps unscaled = collectUnplaced(node, parent, glow);  // also keeps the images for zooming back
        if (!motions.resizes(node)) {  // once it stops resizing, it is drawn sharply
            const size_t start = to.size();
            collectInside(to, node, matrix, around, glow);
            if (!scaled.inUse() || drawSome(to)) {
                scaled.drop();
                return true;
            }
            to.erase(to.begin() + int(start), to.end());
        }
        to.push_back(scaled.paint(std::move(unscaled), around, images));
        return true;
    }

    void begin(cairo_surface_t* surface, int newWidth, int newHeight) {
        cairo_surface_destroy(window.surface);
        window.surface = cairo_surface_reference(surface);  // kept, so that no other surface gets its address
        width = newWidth;
        height = newHeight;
        const Stage::Fit fit = Stage::fit(width, height);
        cairo_matrix_init(&toWindow, fit.scale, 0, 0, fit.scale, fit.left, fit.top);
        constexpr double rounding = 1e-6;  // without it, a window that fits exactly loses a column
        stage = {int(fit.left), int(fit.top), int(fit.left + Stage::width * fit.scale + rounding),
                 int(fit.top + Stage::height * fit.scale + rounding)};
        images.clear();
        motions.clear();
        scaled.begin(width, height, stage);
    }

    // --- drawing in advance

    // Draws for a few milliseconds. False if some is left for the next painting.
    bool drawSome(PaintSteps& steps) {
        constexpr std::chrono::milliseconds slice(7);
        const Images::Clock::time_point end = Images::Clock::now() + slice;
        return std::ranges::all_of(steps, [&](const PaintStep& step) {
            return !step.image || images.draw(*step.image, step.look, end);
        });
    }

    void drawExpected() {
        if (!expected) return;
        PaintSteps steps = collectUnplaced(*expected, toWindow, {});
        if (drawSome(steps)) expected = nullptr;
    }
};

void Painter::paintOnce(const Node& clip, cairo_t* on) {
    Inner once;
    once.root = &clip;
    once.images.beginPainting();
    cairo_get_matrix(on, &once.toWindow);
    cairo_save(on);
    cairo_identity_matrix(on);
    Rect seen;
    cairo_clip_extents(on, &seen.left, &seen.top, &seen.right, &seen.bottom);
    once.stage = pixelsAround(seen);
    once.collect(once.window.steps, clip, once.toWindow, 0, {});
    paintSteps(on, once.window.steps, 0, once.stage, once.images);
    cairo_restore(on);
}

Painter::Painter() : inner(std::make_unique<Inner>()) {}
Painter::~Painter() = default;

void Painter::beginFrame() { inner->motions.beginFrame(); }
void Painter::expect(const Node* clip) { inner->expected = clip; }

std::vector<Pixels> Painter::paint(const Node& root, cairo_surface_t* surface, int width, int height) {
    Inner& in = *inner;
    const bool afresh = surface != in.window.surface || width != in.width || height != in.height;
    if (afresh) in.begin(surface, width, height);

    in.root = &root;
    in.images.beginPainting();
    in.scaled.beginPainting();
    in.window.turnOver();
    in.collect(in.window.steps, root, in.toWindow, 0, {});
    in.scaled.endPainting();
    constexpr int pictures = 20;  // each as large as the stage
    in.images.forgetUnseen(pictures * 4 * in.stage.area());

    const std::vector<Pixels> areas =
        afresh ? std::vector<Pixels>{{0, 0, width, height}} : in.window.changes();
    in.window.paint(areas, in.stage, in.images);

    double painted = 0;
    for (const Pixels& area : areas) painted += area.area();
    if (painted <= in.stage.area() / 2) {
        in.drawExpected();
        in.images.giveBackHoles();
    }
    return areas;
}
