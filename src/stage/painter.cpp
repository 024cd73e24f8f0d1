#include "stage/painter.h"

#include <malloc.h>

#include <algorithm>
#include <bit>
#include <cmath>
#include <cstdint>
#include <memory>
#include <optional>
#include <unordered_map>
#include <vector>

#include "stage/matrix.h"
#include "stage/node.h"

// Each painting turns the clips into a flat list of steps. What differs from the list before is repainted,
// and nothing else. Each picture is drawn once for the place and size at which it stands and then copied.

namespace {

// Two things with the same stamp look the same.
using Stamp = std::uint64_t;

Stamp mix(Stamp stamp, std::uint64_t with) {
    stamp = (stamp ^ with) * 0x9E3779B97F4A7C15u;
    return stamp ^ stamp >> 32;
}
Stamp mix(Stamp stamp, double with) { return mix(stamp, std::bit_cast<std::uint64_t>(with)); }
Stamp mix(Stamp stamp, const void* with) {
    return mix(stamp, std::uint64_t(reinterpret_cast<std::uintptr_t>(with)));
}
Stamp mix(Stamp stamp, const cairo_matrix_t& with) {
    for (double value : {with.xx, with.yx, with.xy, with.yy, with.x0, with.y0}) stamp = mix(stamp, value);
    return stamp;
}

Stamp stampOf(const TextState& text, Clip::Glow glow) {
    Stamp stamp = mix(std::hash<std::string>()(text.text), text.fontSize);
    stamp = mix(stamp, text.wrap ? text.width : -1);
    stamp = mix(stamp,
                std::uint64_t(text.colour) << 32 | std::uint64_t(text.firstLine) << 2 | unsigned(text.align));
    return mix(mix(stamp, glow.size), std::uint64_t(glow.colour));
}

// What is drawn by code changes in place, so its address says nothing.
Stamp stampOfContent(const Picture& picture) {
    Stamp stamp = 1;
    for (const Picture::Item& item : picture.items()) {
        for (int i = 0; i < item.path->num_data; i += item.path->data[i].header.length) {
            const cairo_path_data_t* part = item.path->data + i;
            stamp = mix(stamp, std::uint64_t(part->header.type));
            for (int k = 1; k < part->header.length; k++)
                stamp = mix(mix(stamp, part[k].point.x), part[k].point.y);
        }
        for (const Picture::Paint* paint : {&item.fill, &item.line})
            for (double value : {double(paint->kind), paint->red, paint->green, paint->blue, paint->alpha})
                stamp = mix(stamp, value);
        stamp = mix(stamp, item.lineWidth);
    }
    return stamp;
}

// A place can be any number; far out of sight is far enough.
int wholePixel(double place) { return int(std::clamp(place, -1e8, 1e8)); }

Pixels pixelsAround(const std::optional<Rect>& r) {
    if (!r) return {};
    return {wholePixel(std::floor(r->left - 0.1)), wholePixel(std::floor(r->top - 0.1)),
            wholePixel(std::ceil(r->right + 0.1)), wholePixel(std::ceil(r->bottom + 0.1))};
}

void clipTo(cairo_t* on, const Pixels& area) {
    cairo_new_path(on);
    cairo_rectangle(on, area.left, area.top, area.width(), area.height());
    cairo_clip(on);
}

// A picture or text as it looks at one size and turn.
struct Kept {
    Pixels ink;                        // seen from its origin
    cairo_surface_t* image = nullptr;  // made when first painted
    bool opaque = false;
    int lastSeen = 0;

    Kept() = default;
    Kept(const Kept&) = delete;
    ~Kept() { cairo_surface_destroy(image); }
    double bytes() const { return image ? ink.area() * 4 : 0; }
};

struct Step {
    // A group is what stands between `open` and `close`.
    enum class Kind { picture, text, open, close } kind;
    Stamp stamp = 0;
    cairo_matrix_t matrix;
    int x = 0, y = 0;  // where its origin stands
    Pixels ink;        // what shows of it
    double alpha = 1;

    const Picture* picture = nullptr;
    const TextState* text = nullptr;
    Clip::Glow glow;
    Kept* kept = nullptr;

    // Groups: how many steps it has, `close` included, and what it is for: to fade as one (alpha), to show
    // only through a hole of the drawing, or only where another clip is drawn.
    int length = 0;
    const Picture* hole = nullptr;
    std::shared_ptr<std::vector<Step>> mask;

    bool isGroup() const { return kind == Kind::open || kind == Kind::close; }
};
using Steps = std::vector<Step>;

}  // namespace

struct Painter::Inner {
    cairo_surface_t* surface = nullptr;
    int width = 0, height = 0;
    Pixels stage;  // without the bars
    cairo_matrix_t toWindow;

    const Node* root = nullptr;
    Steps steps, before;
    int painting = 0;
    std::unordered_map<Stamp, Kept> kept;
    double keptBytes = 0;
    bool leftHoles = false;  // in memory, by what was forgotten
    // Of clips that the game has placed: where they stood in their parents at the last painting.
    struct Motion {
        cairo_matrix_t place;
        bool byPixels = false;
    };
    std::unordered_map<const Node*, Motion> motions;

    ~Inner() { cairo_surface_destroy(surface); }

    // --- what there is to paint

    // Who walks goes by whole pixels: his steps look alike, and are drawn once. What glides slowly would
    // tremble, and what changes its size is drawn anew all the same.
    void stepByPixels(const Node& node, cairo_matrix_t& matrix, const cairo_matrix_t& parent) {
        constexpr double quick = 2;  // pixels from one painting to the next
        cairo_matrix_t now = matrix;
        now.x0 -= parent.x0;
        now.y0 -= parent.y0;
        const auto [found, isNew] = motions.try_emplace(&node, Motion{now});
        auto& [last, byPixels] = found->second;
        const double way = std::hypot(now.x0 - last.x0, now.y0 - last.y0);
        const bool sameSize = std::abs(now.xx) == std::abs(last.xx) && now.yx == last.yx &&
                              now.xy == last.xy && now.yy == last.yy;
        if (!sameSize || way > 0) byPixels = sameSize && way >= quick;
        last = now;
        if (!byPixels) return;
        matrix.x0 = parent.x0 + std::round(now.x0);
        matrix.y0 = parent.y0 + std::round(now.y0);
    }

    void collect(Steps& to, const Node& node, const cairo_matrix_t& parent, Stamp around, Clip::Glow glow) {
        if (!node.visible || node.alpha <= 0 || node.masking) return;
        cairo_matrix_t matrix = inside(matrixOf(node.place), parent);
        if (!leavesASize(matrix)) return;
        if (node.placeWritten) stepByPixels(node, matrix, parent);

        const int start = int(to.size());
        if (node.mask) {
            Step group{.kind = Step::Kind::open, .mask = std::make_shared<Steps>()};
            collectMask(*group.mask, *node.mask);
            for (const Step& step : *group.mask) around = mix(around, step.stamp);
            around = mix(around, std::uint64_t(1));
            to.push_back(std::move(group));
        }
        if (node.hole) {
            to.push_back({.kind = Step::Kind::open, .matrix = matrix, .hole = node.hole.get()});
            around = mix(mix(around, node.hole.get()), matrix);
        }
        if (node.alpha < 1) {
            to.push_back({.kind = Step::Kind::open, .alpha = node.alpha});
            around = mix(around, node.alpha);
        }
        const int groups = int(to.size()) - start;
        collectInside(to, node, matrix, around, glow);
        for (int i = groups - 1; i >= 0; i--) closeGroup(to, start + i);
    }

    void collectInside(Steps& to, const Node& node, const cairo_matrix_t& matrix, Stamp around,
                       Clip::Glow glow) {
        if (node.glow.size > 0) glow = node.glow;
        if (node.picture)
            add(to, {.kind = Step::Kind::picture, .matrix = matrix, .picture = node.picture.get()},
                mix(1, node.picture.get()), around);
        if (!node.drawn.empty())
            add(to, {.kind = Step::Kind::picture, .matrix = matrix, .picture = &node.drawn},
                stampOfContent(node.drawn), around);
        if (node.text)
            add(to, {.kind = Step::Kind::text, .matrix = matrix, .text = node.text.get(), .glow = glow},
                stampOf(*node.text, glow), around);
        for (const Node* child : node.children) collect(to, *child, matrix, around, glow);
    }

    // A mask counts as drawn even if it is hidden or faded itself; off the display it is not drawn at all.
    void collectMask(Steps& to, const Node& mask) {
        cairo_matrix_t matrix = matrixOf(mask.place);
        const Node* node = &mask;
        for (; node->parent && node != root; node = node->parent)
            matrix = inside(matrix, matrixOf(node->parent->place));
        matrix = inside(matrix, toWindow);
        if (node == root && leavesASize(matrix)) collectInside(to, mask, matrix, 0, {});
    }

    void add(Steps& to, Step step, Stamp content, Stamp around) {
        // The picture is drawn to a quarter of a pixel and copied to where it stands: what moves is seldom
        // drawn anew.
        const double x = std::round(step.matrix.x0 * 4) / 4, y = std::round(step.matrix.y0 * 4) / 4;
        step.x = wholePixel(std::floor(x));
        step.y = wholePixel(std::floor(y));
        step.matrix.x0 = x - step.x;
        step.matrix.y0 = y - step.y;

        Stamp look = mix(content, step.matrix);
        Kept* known = &kept[look];
        if (!known->lastSeen) known->ink = inkOf(step);
        known->lastSeen = painting;
        step.ink = known->ink.moved(step.x, step.y).cutTo(stage);
        if (step.ink.empty()) return;
        look = mix(look, std::uint64_t(step.x) << 32 ^ std::uint64_t(step.y));
        if (known->ink.area() > stage.area() / 2) {  // of large ones only what shows
            known = &kept[look];
            known->ink = step.ink.moved(-step.x, -step.y);
            known->lastSeen = painting;
        }
        step.stamp = mix(look, around);
        step.kept = known;
        to.push_back(std::move(step));
    }

    static Pixels inkOf(const Step& step) {
        if (step.picture) return pixelsAround(step.picture->inkBounds(step.matrix));
        // Letters and their rim reach over the edge of the field.
        const TextSize size = measureText(*step.text);
        const double over = step.text->fontSize / 2 + step.glow.size;
        return pixelsAround(around(step.matrix, {-over, -over, size.width + over, size.height + over}));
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

    // --- what has changed

    std::vector<Pixels> changes() const {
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

    // --- painting

    void draw(Step& step) {
        Kept& k = *step.kept;
        k.image = cairo_image_surface_create(CAIRO_FORMAT_ARGB32, k.ink.width(), k.ink.height());
        keptBytes += k.bytes();
        cairo_t* on = cairo_create(k.image);
        cairo_translate(on, -k.ink.left, -k.ink.top);
        cairo_transform(on, &step.matrix);
        if (step.picture)
            step.picture->paint(on);
        else
            paintText(on, *step.text, step.glow);
        cairo_destroy(on);
        k.opaque = isOpaque(k.image);
    }

    static bool isOpaque(cairo_surface_t* image) {
        cairo_surface_flush(image);
        const unsigned char* row = cairo_image_surface_get_data(image);
        const int columns = cairo_image_surface_get_width(image);
        for (int y = cairo_image_surface_get_height(image); y > 0;
             y--, row += cairo_image_surface_get_stride(image)) {
            const auto* pixels = reinterpret_cast<const std::uint32_t*>(row);
            if (std::any_of(pixels, pixels + columns, [](std::uint32_t p) { return p < 0xFF000000u; }))
                return false;
        }
        return true;
    }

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
                    cairo_transform(on, &step.matrix);
                    step.hole->cut(on);
                    cairo_set_matrix(on, &matrix);
                }
                cairo_push_group(on);
            } else {
                if (!step.kept->image) draw(step);
                cairo_set_source_surface(on, step.kept->image, step.kept->ink.left + step.x,
                                         step.kept->ink.top + step.y);
                cairo_set_operator(on, covers(step, area) ? CAIRO_OPERATOR_SOURCE : CAIRO_OPERATOR_OVER);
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

    static bool covers(const Step& step, const Pixels& area) {
        return step.alpha >= 1 && step.kept->opaque && step.ink.covers(area);
    }

    // The highest picture that leaves nothing of the area to what lies below it.
    const Step* lowestShown(const Pixels& area) const {
        for (int i = int(steps.size()) - 1; i >= 0; i--) {
            const Step& step = steps[i];
            if (step.isGroup())
                i -= step.length;
            else if (covers(step, area))
                return &step;
        }
        return nullptr;
    }

    void paintArea(cairo_t* on, const Pixels& area) {
        cairo_save(on);
        clipTo(on, area);
        const Step* lowest = lowestShown(area);
        if (!lowest) {
            cairo_set_source_rgb(on, 0, 0, 0);
            cairo_paint(on);
        }
        clipTo(on, stage);  // nothing reaches into the bars
        paintSteps(on, steps, lowest ? lowest - steps.data() : 0, area);
        cairo_restore(on);
    }

    // Pictures out of sight may come back, as the poses of a loop do, so they stay for a while.
    void forgetUnseen() {
        constexpr int patience = 250;                    // paintings, or ten seconds
        const double mostBytes = 20 * 4 * stage.area();  // of twenty pictures as large as the stage
        constexpr size_t mostPictures = 5000;
        const bool full = keptBytes >= mostBytes || kept.size() >= mostPictures;
        if (!full && painting % (patience / 5) != 0) return;
        const int longAgo = full ? painting : painting - patience;
        const auto forgotten = std::erase_if(kept, [&](const auto& entry) {
            const bool unseen = entry.second.lastSeen < longAgo;
            if (unseen) keptBytes -= entry.second.bytes();
            return unseen;
        });
        leftHoles |= forgotten > 0;
    }

    // The system would not get back the holes that small pictures leave. That takes a moment, so it waits for
    // a frame with little to paint.
    void giveBackHoles(const std::vector<Pixels>& painted) {
        double area = 0;
        for (const Pixels& part : painted) area += part.area();
        if (leftHoles && area <= stage.area() / 2) {
            malloc_trim(0);
            leftHoles = false;
        }
    }

    void begin(cairo_surface_t* newSurface, int newWidth, int newHeight) {
        cairo_surface_destroy(surface);
        surface = cairo_surface_reference(newSurface);  // held, so that its address stays its own
        width = newWidth;
        height = newHeight;
        const Stage::Fit fit = Stage::fit(width, height);
        cairo_matrix_init(&toWindow, fit.scale, 0, 0, fit.scale, fit.left, fit.top);
        constexpr double rounding = 1e-6;  // or a window that fits exactly loses a column
        stage = {int(fit.left), int(fit.top), int(fit.left + Stage::width * fit.scale + rounding),
                 int(fit.top + Stage::height * fit.scale + rounding)};
        kept.clear();
        keptBytes = 0;
        motions.clear();
    }
};

void Painter::paintOnce(const Node& clip, cairo_t* on) {
    Inner once;
    once.root = &clip;
    once.painting = 1;
    cairo_get_matrix(on, &once.toWindow);
    cairo_save(on);
    cairo_identity_matrix(on);
    Rect seen;
    cairo_clip_extents(on, &seen.left, &seen.top, &seen.right, &seen.bottom);
    once.stage = pixelsAround(seen);
    once.collect(once.steps, clip, once.toWindow, 0, {});
    once.paintSteps(on, once.steps, 0, once.stage);
    cairo_restore(on);
}

Painter::Painter() : inner(std::make_unique<Inner>()) {}
Painter::~Painter() = default;

std::vector<Pixels> Painter::paint(const Node& root, cairo_surface_t* surface, int width, int height) {
    Inner& in = *inner;
    const bool afresh = surface != in.surface || width != in.width || height != in.height;
    if (afresh) in.begin(surface, width, height);

    in.root = &root;
    in.painting++;
    in.before.swap(in.steps);
    in.steps.clear();
    in.collect(in.steps, root, in.toWindow, 0, {});
    in.forgetUnseen();

    std::vector<Pixels> areas = afresh ? std::vector<Pixels>{{0, 0, width, height}} : in.changes();
    in.giveBackHoles(areas);
    if (areas.empty()) return areas;
    cairo_t* on = cairo_create(surface);
    for (const Pixels& area : areas) in.paintArea(on, area);
    cairo_destroy(on);
    cairo_surface_flush(surface);
    return areas;
}
