/*
 * Measures, hit-tests and paints a tree of pieces by recursion, taking frame 0 of each nested
 * drawing. Bounds carry a matrix down to the pictures and texts, a hit test carries the point into
 * each piece's own coordinates, and painting moves the cairo matrix instead. Paint-only pieces are
 * painted but have no bounds and can't be hit.
 */
#include "stage/still.h"

#include "stage/path.h"
#include "stage/text.h"

namespace {

bool inOwn(const Piece& piece, Point& point) {
    cairo_matrix_t toOwn = matrixOf(piece.place);
    // A place squeezed to nothing has no inverse; such a piece can't be hit.
    if (cairo_matrix_invert(&toOwn) != CAIRO_STATUS_SUCCESS) return false;
    cairo_matrix_transform_point(&toOwn, &point.x, &point.y);
    return true;
}

Picture boxOf(const TextLook& look) {
    TextSize size = measureText(TextState(look));
    PathMaker path;
    path.rect({0, 0, size.width, size.height});
    Picture::Item item;
    item.path = path.finish();
    item.fill.kind = Picture::Paint::Kind::plain;
    Picture box;
    box.add(std::move(item));
    return box;
}

}  // namespace

bool boundsOf(const Piece& piece, const cairo_matrix_t& to, Rect& result) {
    if (piece.paintOnly) return false;
    cairo_matrix_t own = matrixOf(piece.place);
    // cairo applies the first factor first: the piece's own place, then the way out.
    cairo_matrix_multiply(&own, &own, &to);
    if (piece.picture) return piece.picture->bounds(own, result);
    if (piece.look) return boxOf(*piece.look).bounds(own, result);
    return piece.drawing && boundsOf(piece.drawing->frames()[0], own, result);
}

bool boundsOf(const Frame& frame, const cairo_matrix_t& to, Rect& result) {
    bool any = false;
    for (const Piece& piece : *frame.pieces) {
        Rect r;
        if (!boundsOf(piece, to, r)) continue;
        // Widens the box so far; result is written only once some piece has bounds.
        if (any)
            r = {std::min(r.left, result.left), std::min(r.top, result.top), std::max(r.right, result.right),
                 std::max(r.bottom, result.bottom)};
        result = r;
        any = true;
    }
    return any;
}

bool contains(const Piece& piece, Point point) {
    if (piece.paintOnly || !inOwn(piece, point)) return false;
    if (piece.hole && !piece.hole->contains(point)) return false;
    if (piece.picture) return piece.picture->contains(point);
    if (piece.look) return boxOf(*piece.look).contains(point);
    for (const Piece& child : *piece.drawing->frames()[0].pieces)
        if (contains(child, point)) return true;
    return false;
}

void paint(cairo_t* on, const Piece& piece) {
    if (!piece.visible || piece.alpha <= 0) return;
    cairo_save(on);
    cairo_matrix_t own = matrixOf(piece.place);
    cairo_transform(on, &own);
    if (piece.hole) piece.hole->cut(on);
    // The group makes overlapping parts fade as one; faded singly, they would show through each
    // other.
    if (piece.alpha < 1) cairo_push_group(on);
    if (piece.picture) piece.picture->paint(on);
    if (piece.look) paintText(on, TextState(*piece.look), piece.look->glow);
    if (piece.drawing) paint(on, piece.drawing->frames()[0]);
    if (piece.alpha < 1) {
        cairo_pop_group_to_source(on);
        cairo_paint_with_alpha(on, piece.alpha);
    }
    cairo_restore(on);
}

void paint(cairo_t* on, const Frame& frame) {
    for (const Piece& piece : *frame.pieces) paint(on, piece);
}
