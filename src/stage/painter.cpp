#include "stage/painter.h"

#include <algorithm>
#include <cmath>
#include <cstdint>
#include <memory>
#include <unordered_map>
#include <utility>
#include <vector>

#include "stage/images.h"
#include "stage/matrix.h"
#include "stage/node.h"

// Each painting turns the clips into a flat list of steps. What differs from the list before is repainted,
// and nothing else. Each picture is drawn once for the place and size at which it stands and then copied.

namespace {

void clipTo(cairo_t* on, const Pixels& area) {
    cairo_new_path(on);
    cairo_rectangle(on, area.left, area.top, area.width(), area.height());
    cairo_clip(on);
}

struct Sheet;

struct Step {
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
    std::shared_ptr<std::vector<Step>> mask;

    bool isGroup() const { return kind != Kind::image; }
    bool covers(const Pixels& area) const {
        return alpha >= 1 && (sheet || image->opaque) && ink.covers(area);
    }
};
using Steps = std::vector<Step>;

// What is painted on, and the steps of this painting and of the one before.
struct Sheet {
    cairo_surface_t* surface = nullptr;
    Steps steps, before;

    Sheet() = default;
    Sheet(const Sheet&) = delete;
    ~Sheet() { cairo_surface_destroy(surface); }

    void turnOver() {
        before.swap(steps);
        steps.clear();
    }
    std::vector<Pixels> changes() const;
    // The highest picture that leaves nothing of the area to what lies below it.
    const Step* lowestShown(const Pixels& area) const;
};

std::vector<Pixels> Sheet::changes() const {
    std::vector<Pixels> areas;
    auto add = [&](const Step& step) {
        Pixels area = step.ink;
        for (size_t i = 0; i < areas.size();) {
            // One rectangle for both, where that is no more to paint than two.
            const Pixels both = areas[i].with(area);
            if (both.area() <= areas[i].area() + area.area()) {
                area = both;
                areas[i] = areas.back();
                areas.pop_back();
                i = 0;
            } else {
                i++;
            }
        }
        areas.push_back(area);
    };
    // What both lists have in the same order has not changed.
    auto old = before.begin();
    for (const Step& step : steps) {
        if (step.isGroup()) continue;
        while (old != before.end() && old->isGroup()) ++old;
        auto same = std::find_if(old, before.end(), [&](const Step& s) { return s.stamp == step.stamp; });
        if (same == before.end()) {
            add(step);
        } else {
            for (; old != same; ++old)
                if (!old->isGroup()) add(*old);
            ++old;
        }
    }
    for (; old != before.end(); ++old)
        if (!old->isGroup()) add(*old);
    return areas;
}

const Step* Sheet::lowestShown(const Pixels& area) const {
    for (int i = int(steps.size()) - 1; i >= 0; i--) {
        const Step& step = steps[i];
        if (step.isGroup())
            i -= step.length;
        else if (step.covers(area))
            return &step;
    }
    return nullptr;
}

}  // namespace

struct Painter::Inner {
    int width = 0, height = 0;
    Pixels stage;  // without the bars
    cairo_matrix_t toWindow;

    const Node *root = nullptr, *unplaced = nullptr;
    Sheet window;
    Images images;
    int painting = 0, frame = 0;

    // Of a clip that the game has placed: how it moves in its parent.
    struct Motion {
        cairo_matrix_t place;  // at the last painting
        int frame = 0;         // of that painting
        bool byPixels = false, resizes = false;
    };
    std::unordered_map<const Node*, Motion> motions;

    struct {
        Sheet sheet;
        int painting = 0;  // in which it was last looked at
        std::uint64_t version = 0;
    } unscaled;

    const Node* expected = nullptr;

    // --- what there is to paint

    void collect(Steps& to, const Node& node, const cairo_matrix_t& parent, Stamp around, Clip::Glow glow) {
        if (!node.visible || node.alpha <= 0 || node.masking) return;
        cairo_matrix_t matrix = inside(matrixOf(node.place), parent);
        if (!leavesASize(matrix)) return;
        if (node.placeWritten) follow(node, matrix, parent);

        const int start = int(to.size());
        if (node.mask) {
            Step group{.kind = Step::Kind::open, .mask = std::make_shared<Steps>()};
            collectMask(*group.mask, *node.mask);
            for (const Step& step : *group.mask) around = mix(around, step.stamp);
            around = mix(around, std::uint64_t(1));
            to.push_back(std::move(group));
        }
        if (node.hole) {
            to.push_back({.kind = Step::Kind::open, .look = {.matrix = matrix}, .hole = node.hole.get()});
            around = mix(mix(around, node.hole.get()), matrix);
        }
        if (node.alpha < 1) {
            to.push_back({.kind = Step::Kind::open, .alpha = node.alpha});
            around = mix(around, node.alpha);
        }
        const int groups = int(to.size()) - start;
        if (!node.placeWritten || !addScaled(to, node, matrix, parent, around, glow))
            collectInside(to, node, matrix, around, glow);
        for (int i = groups - 1; i >= 0; i--) closeGroup(to, start + i);
    }

    void collectInside(Steps& to, const Node& node, const cairo_matrix_t& matrix, Stamp around,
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

    // A mask counts as drawn even if it is hidden or faded itself; off the display it is not drawn at all.
    void collectMask(Steps& to, const Node& mask) {
        cairo_matrix_t matrix = matrixOf(mask.place);
        const Node* node = &mask;
        for (; node->parent && node != root; node = node->parent)
            if (node->parent != unplaced) matrix = inside(matrix, matrixOf(node->parent->place));
        matrix = inside(matrix, toWindow);
        if (node == root && leavesASize(matrix)) collectInside(to, mask, matrix, 0, {});
    }

    // As it would be if it stood unscaled in its parent's corner.
    Steps collectUnplaced(const Node& node, const cairo_matrix_t& parent, Clip::Glow glow) {
        Steps steps;
        unplaced = &node;
        collectInside(steps, node, parent, 0, glow);
        unplaced = nullptr;
        return steps;
    }

    void add(Steps& to, Look look, Stamp content, Stamp around) {
        // The picture is drawn to a quarter of a pixel and copied to where it stands: what moves is seldom
        // drawn anew.
        const double x = std::round(look.matrix.x0 * 4) / 4, y = std::round(look.matrix.y0 * 4) / 4;
        Step step{.x = wholePixel(std::floor(x)), .y = wholePixel(std::floor(y))};
        look.matrix.x0 = x - step.x;
        look.matrix.y0 = y - step.y;

        Stamp stamp = mix(content, look.matrix);
        Image* image = &images.find(stamp);
        if (!std::exchange(image->measured, true)) image->ink = look.ink();
        step.ink = image->ink.moved(step.x, step.y).cutTo(stage);
        if (step.ink.empty()) return;
        stamp = mix(stamp, std::uint64_t(step.x) << 32 ^ std::uint64_t(step.y));
        if (image->ink.area() > stage.area() / 2) {  // of large ones only what shows
            image = &images.find(stamp);
            image->ink = step.ink.moved(-step.x, -step.y);
        }
        step.stamp = mix(stamp, around);
        step.look = look;
        step.image = image;
        to.push_back(std::move(step));
    }

    static void closeGroup(Steps& steps, int start) {
        const int inside = int(steps.size()) - start - 1;
        if (inside == 0) {
            steps.pop_back();
            return;
        }
        Step& open = steps[start];
        if (inside == 1 && open.alpha < 1) {  // a single picture fades by itself
            steps[start + 1].alpha *= open.alpha;
            steps.erase(steps.begin() + start);
            return;
        }
        for (int i = start + 1; i < int(steps.size()); i++) open.ink = open.ink.with(steps[i].ink);
        open.length = inside + 1;
        Step close = open;
        close.kind = Step::Kind::close;
        steps.push_back(std::move(close));
    }

    // --- what the game moves

    // Who walks goes by whole pixels: his steps look alike, and are drawn once. What glides slowly would
    // tremble, and what changes its size is drawn anew all the same.
    void follow(const Node& node, cairo_matrix_t& matrix, const cairo_matrix_t& parent) {
        constexpr double quick = 3;                    // pixels from one painting to the next
        constexpr double slightly = 0.01, much = 0.4;  // of the size
        cairo_matrix_t now = matrix;
        now.x0 -= parent.x0;
        now.y0 -= parent.y0;
        const cairo_matrix_t asDrawn{parent.xx, parent.yx, parent.xy, parent.yy, now.x0, now.y0};
        Motion& motion = motions.try_emplace(&node, Motion{asDrawn, frame}).first->second;
        const cairo_matrix_t& last = motion.place;
        const double way = std::hypot(now.x0 - last.x0, now.y0 - last.y0);
        const bool sameSize = std::abs(now.xx) == std::abs(last.xx) && now.yx == last.yx &&
                              now.xy == last.xy && now.yy == last.yy;
        if (!sameSize || way > 0) motion.byPixels = sameSize && way >= quick;
        if (!sameSize || frame != motion.frame) {
            const double growth = std::abs(now.xx / last.xx - 1);
            motion.resizes = growth > slightly && growth < much;
        }
        motion.place = now;
        motion.frame = frame;
        if (!motion.byPixels) return;
        matrix.x0 = parent.x0 + std::round(now.x0);
        matrix.y0 = parent.y0 + std::round(now.y0);
    }

    // A room that is enlarged more with each frame is painted as it is unscaled, and then scaled as a whole.
    // Where it stands still it is drawn properly.
    bool addScaled(Steps& to, const Node& node, const cairo_matrix_t& matrix, const cairo_matrix_t& parent,
                   Stamp around, Clip::Glow glow) {
        if (matrix.xx == parent.xx || unscaled.painting == painting) return false;
        if (!std::ranges::all_of(to, &Step::isGroup)) return false;  // something may shine through
        cairo_matrix_t back = matrix;
        cairo_matrix_invert(&back);
        back = inside(back, parent);
        if (!staysOnStage(back)) return false;

        unscaled.painting = painting;
        Sheet& sheet = unscaled.sheet;
        Steps steps = collectUnplaced(node, parent, glow);  // also keeps the images for the way back
        if (!motions.at(&node).resizes) {
            const size_t start = to.size();
            collectInside(to, node, matrix, around, glow);
            if (!sheet.surface || drawSome(to)) {
                dropUnscaled();
                return true;
            }
            to.erase(to.begin() + int(start), to.end());
        }
        const bool afresh = !sheet.surface;
        if (afresh) sheet.surface = cairo_image_surface_create(CAIRO_FORMAT_RGB24, width, height);
        sheet.before = std::exchange(sheet.steps, std::move(steps));
        const std::vector<Pixels> areas = afresh ? std::vector{stage} : sheet.changes();
        paintAreas(sheet, areas);
        if (!areas.empty()) unscaled.version++;
        to.push_back({.stamp = mix(mix(around, unscaled.version), back),
                      .look = {.matrix = back},
                      .ink = stage,
                      .sheet = &sheet});
        return true;
    }

    bool staysOnStage(const cairo_matrix_t& moved) const {
        const Rect whole{double(stage.left), double(stage.top), double(stage.right), double(stage.bottom)};
        const Rect r = around(moved, whole);
        constexpr double rounding = 0.5;
        return r.left >= whole.left - rounding && r.top >= whole.top - rounding &&
               r.right <= whole.right + rounding && r.bottom <= whole.bottom + rounding;
    }

    void dropUnscaled() {
        cairo_surface_destroy(std::exchange(unscaled.sheet.surface, nullptr));
        unscaled.sheet.steps.clear();
        unscaled.sheet.before.clear();
    }

    // --- painting

    void paintSteps(cairo_t* on, Steps& list, size_t from, const Pixels& area) {
        for (size_t i = from; i < list.size(); i++) {
            Step& step = list[i];
            if (step.kind == Step::Kind::close) {
                closePainted(on, step, area);
            } else if (!step.ink.overlaps(area)) {
                i += step.length;
            } else if (step.kind == Step::Kind::open) {
                cairo_save(on);
                clipTo(on, step.ink);
                if (step.hole) {
                    cairo_matrix_t matrix;
                    cairo_get_matrix(on, &matrix);
                    cairo_transform(on, &step.look.matrix);
                    step.hole->cut(on);
                    cairo_set_matrix(on, &matrix);
                }
                cairo_push_group(on);
            } else {
                if (step.sheet) {
                    cairo_set_source_surface(on, step.sheet->surface, 0, 0);
                    cairo_pattern_set_matrix(cairo_get_source(on), &step.look.matrix);
                    cairo_pattern_set_filter(cairo_get_source(on), CAIRO_FILTER_BILINEAR);
                    cairo_pattern_set_extend(cairo_get_source(on), CAIRO_EXTEND_PAD);
                } else {
                    images.draw(*step.image, step.look);
                    cairo_set_source_surface(on, step.image->surface, step.image->ink.left + step.x,
                                             step.image->ink.top + step.y);
                }
                cairo_set_operator(on, step.covers(area) ? CAIRO_OPERATOR_SOURCE : CAIRO_OPERATOR_OVER);
                cairo_paint_with_alpha(on, step.alpha);
                cairo_set_operator(on, CAIRO_OPERATOR_OVER);
            }
        }
    }

    void closePainted(cairo_t* on, const Step& group, const Pixels& area) {
        cairo_pattern_t* inside = cairo_pop_group(on);
        if (group.mask) {
            cairo_push_group_with_content(on, CAIRO_CONTENT_ALPHA);
            paintSteps(on, *group.mask, 0, area);
            cairo_pattern_t* mask = cairo_pop_group(on);
            cairo_set_source(on, inside);
            cairo_mask(on, mask);
            cairo_pattern_destroy(mask);
        } else {
            cairo_set_source(on, inside);
            cairo_paint_with_alpha(on, group.alpha);
        }
        cairo_pattern_destroy(inside);
        cairo_restore(on);
    }

    void paintAreas(Sheet& sheet, const std::vector<Pixels>& areas) {
        if (areas.empty()) return;
        cairo_t* on = cairo_create(sheet.surface);
        for (const Pixels& area : areas) {
            cairo_save(on);
            clipTo(on, area);
            const Step* lowest = sheet.lowestShown(area);
            if (!lowest) {
                cairo_set_source_rgb(on, 0, 0, 0);
                cairo_paint(on);
            }
            clipTo(on, stage);  // nothing reaches into the bars
            paintSteps(on, sheet.steps, lowest ? lowest - sheet.steps.data() : 0, area);
            cairo_restore(on);
        }
        cairo_destroy(on);
        cairo_surface_flush(sheet.surface);
    }

    void begin(cairo_surface_t* surface, int newWidth, int newHeight) {
        cairo_surface_destroy(window.surface);
        window.surface = cairo_surface_reference(surface);  // held, so that its address stays its own
        width = newWidth;
        height = newHeight;
        const Stage::Fit fit = Stage::fit(width, height);
        cairo_matrix_init(&toWindow, fit.scale, 0, 0, fit.scale, fit.left, fit.top);
        constexpr double rounding = 1e-6;  // or a window that fits exactly loses a column
        stage = {int(fit.left), int(fit.top), int(fit.left + Stage::width * fit.scale + rounding),
                 int(fit.top + Stage::height * fit.scale + rounding)};
        images.clear();
        motions.clear();
        dropUnscaled();
    }

    // --- ahead of time

    // Piece by piece. False if some is left for the next painting.
    bool drawSome(Steps& steps) {
        constexpr std::chrono::milliseconds slice(7);
        const Images::Clock::time_point end = Images::Clock::now() + slice;
        return std::ranges::all_of(
            steps, [&](const Step& step) { return !step.image || images.draw(*step.image, step.look, end); });
    }

    void drawExpected() {
        if (!expected) return;
        Steps steps = collectUnplaced(*expected, toWindow, {});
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
    once.paintSteps(on, once.window.steps, 0, once.stage);
    cairo_restore(on);
}

Painter::Painter() : inner(std::make_unique<Inner>()) {}
Painter::~Painter() = default;

void Painter::beginFrame() { inner->frame++; }
void Painter::expect(const Node* clip) { inner->expected = clip; }

std::vector<Pixels> Painter::paint(const Node& root, cairo_surface_t* surface, int width, int height) {
    Inner& in = *inner;
    const bool afresh = surface != in.window.surface || width != in.width || height != in.height;
    if (afresh) in.begin(surface, width, height);

    in.root = &root;
    in.painting++;
    in.images.beginPainting();
    in.window.turnOver();
    in.collect(in.window.steps, root, in.toWindow, 0, {});
    if (in.unscaled.painting != in.painting) in.dropUnscaled();
    constexpr int pictures = 20;  // as large as the stage
    in.images.forgetUnseen(pictures * 4 * in.stage.area());

    const std::vector<Pixels> areas =
        afresh ? std::vector<Pixels>{{0, 0, width, height}} : in.window.changes();
    in.paintAreas(in.window, areas);

    double painted = 0;
    for (const Pixels& area : areas) painted += area.area();
    if (painted <= in.stage.area() / 2) {
        in.drawExpected();
        in.images.giveBackHoles();
    }
    return areas;
}
