/*
 * Keeps a list of paths and nested pictures, and paints, measures and hit-tests them in its own
 * coordinates. Bounds come from sizes(), which lets cairo measure each path; hits are first sifted
 * by the rougher rectangles of reach(). Both results are kept until add() or clear(), but changes
 * inside a nested picture don't drop them, so that one must be complete before the outer one is
 * measured. Measuring and hit tests share one scratch context and must therefore stay on one
 * thread.
 */
#include "stage/picture.h"

#include <cmath>

#include "stage/matrix.h"

namespace {

// Cairo rounds points to 1/256 pixel. At this many pixels per unit, that doesn't matter.
constexpr double pixels = 64;

// A context for measuring; nothing is painted on it.
cairo_t* scratchContext() {
    // Made once and kept. Its surface can be empty, as cairo's extents and hit tests ignore the
    // surface size. The tolerance counts in pixels: 64 / 20 = 3.2 of them are 1/20 unit.
    static const std::shared_ptr<cairo_t> scratch = [] {
        cairo_surface_t* surface = cairo_image_surface_create(CAIRO_FORMAT_A8, 0, 0);
        std::shared_ptr<cairo_t> made(cairo_create(surface), cairo_destroy);
        cairo_surface_destroy(surface);
        cairo_scale(made.get(), pixels, pixels);
        cairo_set_tolerance(made.get(), pixels / 20);
        return made;
    }();
    return scratch.get();
}

const cairo_path_t& pathOf(const Picture::Item& item) {
    // An item without a path needs a `trace` that returns one. The result is kept in the item, so
    // it is traced once.
    if (!item.path) item.path = item.trace();
    return *item.path;
}

void addPath(cairo_t* on, const Picture::Item& item) {
    cairo_append_path(on, &pathOf(item));
    cairo_set_fill_rule(on, item.evenOdd ? CAIRO_FILL_RULE_EVEN_ODD : CAIRO_FILL_RULE_WINDING);
}

void takePath(cairo_t* on, const Picture::Item& item) {
    cairo_new_path(on);
    addPath(on, item);
}

void takePen(cairo_t* on, const Picture::Item& item) {
    // Must follow the path: points already added stay where they are, while the stroke uses the
    // matrix in force when it is drawn. The matrix stays changed, so callers save and restore
    // around this.
    cairo_transform(on, &item.pen);
    cairo_set_line_width(on, item.lineWidth);
    cairo_set_line_cap(on, item.cap);
    cairo_set_line_join(on, item.join);
    cairo_set_miter_limit(on, item.miterLimit);
    cairo_set_dash(on, item.dashes.data(), int(item.dashes.size()), item.dashStart);
}

void takePaint(cairo_t* on, const Picture::Paint& paint) {
    if (paint.gradient)
        cairo_set_source(on, paint.gradient.get());
    else
        cairo_set_source_rgba(on, paint.red, paint.green, paint.blue, paint.alpha);
}

bool isSet(const Picture::Paint& paint) { return paint.kind != Picture::Paint::Kind::none; }

// `turned` may rotate and mirror, but not scale: lines keep their width.
std::optional<Rect> measure(const Picture::Item& item, const cairo_matrix_t& turned) {
    cairo_t* scratch = scratchContext();
    std::optional<Rect> all;
    Rect r;
    // The path isn't part of what cairo saves. It stays turned after the restore, and the extents
    // come out in plain units along the turned axes.
    cairo_save(scratch);
    cairo_transform(scratch, &turned);
    takePath(scratch, item);
    cairo_restore(scratch);
    if (isSet(item.fill)) {
        cairo_path_extents(scratch, &r.left, &r.top, &r.right, &r.bottom);
        // Cairo reports zeros for an empty path, which would stretch the bounds to the origin. A
        // level line has no height but still counts.
        if (r.width() > 0 || r.height() > 0) all = r;
    }
    if (isSet(item.line)) {
        cairo_save(scratch);
        takePen(scratch, item);
        cairo_stroke_extents(scratch, &r.left, &r.top, &r.right, &r.bottom);
        cairo_restore(scratch);
        if (r.width() > 0 || r.height() > 0) all = joined(all, around(item.pen, r));
    }
    return all;
}

// A rectangle that contains the path and its line: it surrounds all points, control points included.
std::optional<Rect> reachOf(const Picture::Item& item) {
    std::optional<Rect> all;
    const cairo_path_t& path = pathOf(item);
    for (int i = 0; i < path.num_data; i += path.data[i].header.length)
        for (int k = 1; k < path.data[i].header.length; k++) {
            const auto& [x, y] = path.data[i + k].point;
            all = joined(all, Rect{x, y, x, y});
        }
    if (!all || !isSet(item.line)) return all;
    // No direction is stretched by more than this. For xx = yy = 1 and no slant it is 1.41, so a
    // line of width 2 with a miter limit of 4 reaches at most 1 * 1.41 * 4 = 5.66 beyond its
    // points.
    const double pen = std::hypot(std::hypot(item.pen.xx, item.pen.yx), std::hypot(item.pen.xy, item.pen.yy));
    const double corner = item.join == CAIRO_LINE_JOIN_MITER ? item.miterLimit : 1;
    const double over = item.lineWidth / 2 * pen * std::max(corner, 1.5);  // 1.5: for square line ends
    return Rect{all->left - over, all->top - over, all->right + over, all->bottom + over};
}

}  // namespace

// `drawn` leaves out paint-only items, `ink` includes them. `items` has one entry per item, in the
// same order, empty where nothing counts.
struct Picture::Sizes {
    std::optional<Rect> drawn, ink;
    std::vector<std::optional<Rect>> items;  // as drawn
};

void Picture::add(Item item) {
    all.push_back(std::move(item));
    // Dropped, not changed in place: a copy of this picture may share the same sizes.
    measured.reset();
    reached.reset();
}

void Picture::clear() {
    all.clear();
    measured.reset();
    reached.reset();
}

Picture::Sizes& Picture::sizes() const {
    if (measured) return *measured;
    measured = std::make_shared<Sizes>();
    for (const Item& item : all) {
        std::optional<Rect> drawn, ink;
        if (item.kind == Item::Kind::path) {
            drawn = ink = measure(item, unmoved);
        } else {
            drawn = item.inside->bounds(item.place);
            ink = item.inside->inkBounds(item.place);
            // The hole lies in this picture's coordinates, not in those of the group, so `place`
            // doesn't apply to it.
            if (item.hole) {
                drawn = common(drawn, item.hole->sizes().drawn);
                ink = common(ink, item.hole->sizes().drawn);
            }
        }
        if (item.paintOnly) drawn = {};
        measured->drawn = joined(measured->drawn, drawn);
        measured->ink = joined(measured->ink, ink);
        measured->items.push_back(drawn);
    }
    return *measured;
}

std::optional<Rect> Picture::bounds(const cairo_matrix_t& to) const {
    const Sizes& known = sizes();
    if (!known.drawn) return {};

    // A rotated picture can be smaller than its rotated rectangle: a round one keeps its size.
    const double scale = std::hypot(to.xx, to.yx);
    const bool upright = to.yx == 0 && to.xy == 0;
    const bool even = std::abs(scale - std::hypot(to.xy, to.yy)) < 1e-6 * scale;
    // The quick way, from the known rectangle. Otherwise the items are measured again on each
    // call, turned but not scaled, and the result is scaled and moved at the end. A circle of
    // radius 10 turned by 45 degrees stays 20 wide, where its turned rectangle would be 28.3.
    if (upright || !even || scale == 0) return around(to, *known.drawn);
    const cairo_matrix_t turned{to.xx / scale, to.yx / scale, to.xy / scale, to.yy / scale, 0, 0};
    std::optional<Rect> whole;
    for (size_t i = 0; i < all.size(); i++) {
        if (!known.items[i]) continue;
        if (all[i].kind == Item::Kind::path)
            whole = joined(whole, measure(all[i], turned));
        else if (all[i].hole)
            whole = joined(whole, around(turned, *known.items[i]));
        else
            whole = joined(whole, all[i].inside->bounds(::inside(all[i].place, turned)));
    }
    return around({scale, 0, 0, scale, to.x0, to.y0}, whole.value_or(Rect{}));
}

std::optional<Rect> Picture::inkBounds(const cairo_matrix_t& to) const {
    const std::optional<Rect>& ink = sizes().ink;
    return ink ? std::optional(around(to, *ink)) : std::nullopt;
}

// Holes are ignored here, which can only make the area larger; contains() checks them afterwards.
const Picture::Reach& Picture::reach() const {
    if (reached) return *reached;
    reached.emplace();
    for (const Item& item : all) {
        std::optional<Rect> r;
        if (item.kind == Item::Kind::path)
            r = reachOf(item);
        else if (const std::optional<Rect>& inner = item.inside->reach().all)
            r = around(item.place, *inner);
        if (item.paintOnly) r = {};
        reached->all = joined(reached->all, r);
        reached->items.push_back(r);
    }
    return *reached;
}

bool Picture::contains(Point own) const {
    const Reach& known = reach();
    if (!known.all || !known.all->contains(own)) return false;

    auto hit = [&](const Item& item) {
        if (item.kind == Item::Kind::group) {
            Point there = own;
            cairo_matrix_t toInside = item.place;
            // A group flattened to a line or point has no way back to its own coordinates and is
            // never hit.
            if (cairo_matrix_invert(&toInside) != CAIRO_STATUS_SUCCESS) return false;
            cairo_matrix_transform_point(&toInside, &there.x, &there.y);
            return item.inside->contains(there) && (!item.hole || item.hole->contains(own));
        }
        cairo_t* scratch = scratchContext();
        takePath(scratch, item);
        if (isSet(item.fill) && cairo_in_fill(scratch, own.x, own.y)) return true;
        if (!isSet(item.line)) return false;
        // The pen changes the coordinates cairo expects, so the point goes through pixels and
        // back. If the pen doubles x, 6 becomes 384 pixels and then 3.
        double x = own.x, y = own.y;
        cairo_user_to_device(scratch, &x, &y);
        cairo_save(scratch);
        takePen(scratch, item);
        cairo_device_to_user(scratch, &x, &y);
        bool inside = cairo_in_stroke(scratch, x, y);
        cairo_restore(scratch);
        return inside;
    };
    for (size_t i = 0; i < all.size(); i++)
        if (known.items[i] && known.items[i]->contains(own) && hit(all[i])) return true;
    return false;
}

void Picture::paint(cairo_t* on) const {
    for (const Item& item : all) paint(on, item);
}

void Picture::paint(cairo_t* on, const Item& item) {
    cairo_save(on);
    if (item.kind == Item::Kind::path) {
        takePath(on, item);
        if (isSet(item.fill)) {
            takePaint(on, item.fill);
            cairo_fill_preserve(on);
        }
        if (isSet(item.line)) {
            // Before the pen: cairo fixes a gradient to the matrix in force when it is set, and
            // the pen would distort it.
            takePaint(on, item.line);
            takePen(on, item);
            cairo_stroke(on);
        }
    } else if (const std::optional<Rect>& ink = item.inside->sizes().ink; ink && item.alpha > 0) {
        if (item.hole) item.hole->cut(on);
        cairo_transform(on, &item.place);
        if (item.alpha < 1) {
            // Clip to its size first, or the group allocates a canvas as large as the window.
            cairo_new_path(on);
            cairo_rectangle(on, ink->left, ink->top, ink->width(), ink->height());
            cairo_clip(on);
            // Painted as one layer, so that overlapping items don't show through each other when
            // faded.
            cairo_push_group(on);
        }
        item.inside->paint(on);
        if (item.alpha < 1) {
            cairo_pop_group_to_source(on);
            cairo_paint_with_alpha(on, item.alpha);
        }
    }
    cairo_restore(on);
    // cairo_restore leaves the path as it is, so it is emptied here for the next item.
    cairo_new_path(on);
}

// All outlines go into one path, so the items need a path or a `trace`. An empty picture clips
// everything away.
void Picture::cut(cairo_t* on) const {
    cairo_new_path(on);
    for (const Item& item : all) addPath(on, item);
    cairo_clip(on);
}
