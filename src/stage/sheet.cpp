/*
 * Repaints a surface only where its list of steps differs from the previous one. changes()
 * compares both lists and yields rectangles; Sheet::paint() clips to each and starts paintSteps()
 * at the lowest step that still shows. Groups are painted on a temporary surface, which endGroup()
 * lays down faded or through a mask. The surface must still hold the previous painting, as the
 * rest of it is left alone.
 */
#include "stage/sheet.h"

#include <algorithm>

namespace {

void clipTo(cairo_t* on, const Pixels& area) {
    cairo_new_path(on);
    cairo_rectangle(on, area.left, area.top, area.width(), area.height());
    cairo_clip(on);
}

void endGroup(cairo_t* on, const PaintStep& group, const Pixels& area, Images& images) {
    cairo_pattern_t* inside = cairo_pop_group(on);
    if (group.mask) {
        // Only the opacity of the mask counts, so its steps, which may contain groups too, go on
        // an alpha surface.
        cairo_push_group_with_content(on, CAIRO_CONTENT_ALPHA);
        paintSteps(on, *group.mask, 0, area, images);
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

}  // namespace

void paintSteps(cairo_t* on, const PaintSteps& steps, size_t from, const Pixels& area, Images& images) {
    for (size_t i = from; i < steps.size(); i++) {
        const PaintStep& step = steps[i];
        // Tested before the overlap, as a group that was opened must be popped; the `close` of a
        // skipped one is never reached.
        if (step.kind == PaintStep::Kind::close) {
            endGroup(on, step, area, images);
        } else if (!step.ink.overlaps(area)) {
            // With an `open` at 3 and a length of 4, i becomes 7, its `close`, and the loop goes
            // on at 8. An image has length 0 by default.
            i += step.length;
        } else if (step.kind == PaintStep::Kind::open) {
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

std::vector<Pixels> Sheet::changes() const {
    std::vector<Pixels> areas;
    auto add = [&](const PaintStep& step) {
        Pixels area = step.ink;
        for (size_t i = 0; i < areas.size();) {
            // One rectangle for both, if that is no more to paint than two.
            const Pixels both = areas[i].with(area);
            // Two squares of 10 by 10 side by side become one area of 200 pixels; with a gap of 5
            // it would be 250, so they stay apart. After a merger the scan restarts, as the larger
            // area may now fit others.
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
    // Steps that both lists have in the same order have not changed.
    auto old = before.begin();
    for (const PaintStep& step : steps) {
        if (step.isGroup()) continue;
        while (old != before.end() && old->isGroup()) ++old;
        // From A B C to A C D, the search for C passes B, which is repainted as gone; D is not
        // found and is repainted as new.
        auto same =
            std::find_if(old, before.end(), [&](const PaintStep& s) { return s.stamp == step.stamp; });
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

// Searches from the top down and jumps over whole groups, as they may be faded or masked. For
// this, a `close` must carry the same length as its `open`.
const PaintStep* Sheet::lowestShown(const Pixels& area) const {
    for (int i = int(steps.size()) - 1; i >= 0; i--) {
        const PaintStep& step = steps[i];
        if (step.isGroup())
            i -= step.length;
        else if (step.covers(area))
            return &step;
    }
    return nullptr;
}

void Sheet::paint(const std::vector<Pixels>& areas, const Pixels& stage, Images& images) {
    if (areas.empty()) return;
    cairo_t* on = cairo_create(surface);
    for (const Pixels& area : areas) {
        cairo_save(on);
        clipTo(on, area);
        const PaintStep* lowest = lowestShown(area);
        if (!lowest) {
            cairo_set_source_rgb(on, 0, 0, 0);
            cairo_paint(on);
        }
        clipTo(on, stage);  // nothing is painted on the black bars
        paintSteps(on, steps, lowest ? lowest - steps.data() : 0, area, images);
        cairo_restore(on);
    }
    cairo_destroy(on);
    // cairo requires this before the pixels are read directly.
    cairo_surface_flush(surface);
}
