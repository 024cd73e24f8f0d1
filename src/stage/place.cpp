/*
 * Converts points and rectangles between clips by walking up the parents to the stage, and answers
 * from that where a clip is, how large it is and what it covers. Measuring and hit-testing go down
 * through the children, and leave out paint-only nodes with all they contain. A Clip without a
 * node is allowed throughout: it reads as default values, ignores changes, and as a target of
 * conversions stands for the stage.
 */
#include <cmath>
#include <numbers>
#include <optional>

#include "stage/clip.h"
#include "stage/images.h"
#include "stage/inner.h"
#include "stage/matrix.h"

// Positions, bounds and hit tests of clips. Only tight bounds need painting.

namespace {

// From the parent's coordinates to those of the child at this place; outOf() converts back.
Point into(const Place& place, Point p) {
    // Undoes move, rotation and scale in that order. With x = 10, 90 degrees and a scale of 2, the
    // point (10, 4) becomes (0, 4), then (4, 0), then (2, 0).
    p = {p.x - place.x, p.y - place.y};
    if (place.rotation != 0) {
        const double angle = place.rotation * std::numbers::pi / 180, c = std::cos(angle),
                     s = std::sin(angle);
        p = {p.x * c + p.y * s, p.y * c - p.x * s};
    }
    return {p.x / place.scaleX, p.y / place.scaleY};
}

Point outOf(const Place& place, Point p) {
    const cairo_matrix_t matrix = matrixOf(place);
    cairo_matrix_transform_point(&matrix, &p.x, &p.y);
    return p;
}

Point fromStageTo(const Node& node, Point onStage) {
    return into(node.place, node.parent ? fromStageTo(*node.parent, onStage) : onStage);
}

// From the coordinates of a clip to those of `in`, or of the stage if `in` is null.
cairo_matrix_t matrixTo(const Node& clip, const Node* in) {
    // If `in` is the clip itself or lies above it, the walk ends there and nothing needs
    // inverting. Otherwise the way leads up to the stage and back down through the inverse of
    // `in`.
    cairo_matrix_t matrix = unmoved;
    for (const Node* node = &clip; node; node = node->parent) {
        if (node == in) return matrix;
        matrix = inside(matrix, matrixOf(node->place));
    }
    if (!in) return matrix;
    cairo_matrix_t back = matrixTo(*in, nullptr);
    if (cairo_matrix_invert(&back) != CAIRO_STATUS_SUCCESS) return {};  // a flattened clip contains no points
    return inside(matrix, back);
}

// Bounds of all that is drawn in a clip, transformed by `to`; nothing if it is empty.
std::optional<Rect> measure(const Node& node, const cairo_matrix_t& to) {
    // Neither `visible` nor `alpha` is looked at: hidden clips have bounds too. Text counts with
    // its whole box.
    if (node.paintOnly) return {};
    std::optional<Rect> all;
    if (node.picture) all = node.picture->bounds(to);
    if (!node.drawn.empty()) all = joined(all, node.drawn.bounds(to));
    if (node.text) {
        const TextSize size = measureText(*node.text);
        all = joined(all, around(to, {0, 0, size.width, size.height}));
    }
    for (const Node* child : node.children)
        all = joined(all, measure(*child, inside(matrixOf(child->place), to)));
    return node.hole ? common(all, node.hole->bounds(to)) : all;
}

std::optional<Rect> measureOnStage(const Node* node) {
    return node ? measure(*node, matrixTo(*node, nullptr)) : std::nullopt;
}

// Is something drawn at this point of the clip?
bool covers(const Node& node, Point own) {
    // The hole is in the node's own coordinates and limits the children too, so it is checked
    // before anything else.
    if (node.paintOnly || (node.hole && !node.hole->contains(own))) return false;
    if (node.picture && node.picture->contains(own)) return true;
    if (!node.drawn.empty() && node.drawn.contains(own)) return true;
    if (node.text) {
        const TextSize size = measureText(*node.text);
        if (Rect{0, 0, size.width, size.height}.contains(own)) return true;
    }
    for (const Node* child : node.children)
        if (covers(*child, into(child->place, own))) return true;
    return false;
}

// The scale that brings content of this size to the wanted size; what is mirrored stays mirrored.
double scaleFor(double wanted, double size, double scale) {
    // `size` is measured without the clip's own scale. For 50 wide content, a wanted 100 and a
    // scale of -1, the result is -2. Without any size, the scale stays as it is.
    return size > 0 ? std::copysign(wanted / size, scale) : scale;
}

}  // namespace

// --- place, in the parent's coordinates

double Clip::x() const { return node ? node->place.x : 0; }
double Clip::y() const { return node ? node->place.y : 0; }
double Clip::scaleX() const { return node ? node->place.scaleX : 1; }
double Clip::scaleY() const { return node ? node->place.scaleY : 1; }
double Clip::rotation() const { return node ? node->place.rotation : 0; }
// No clip counts as fully faded and hidden, although its scale reads as 1.
double Clip::alpha() const { return node ? node->alpha : 0; }
bool Clip::visible() const { return node && node->visible; }

// The place, to be changed; from then on it no longer follows the drawing.
static Place* writtenPlace(Node* node) {
    // One flag covers the whole place: setting x alone also marks y, the scales and the rotation
    // as written.
    if (!node) return nullptr;
    node->placeWritten = true;
    return &node->place;
}

void Clip::setX(double x) {
    if (Place* place = writtenPlace(node)) place->x = x;
}

void Clip::setY(double y) {
    if (Place* place = writtenPlace(node)) place->y = y;
}

void Clip::setPlace(Point p) {
    setX(p.x);
    setY(p.y);
}

void Clip::setScaleX(double scale) {
    if (Place* place = writtenPlace(node)) place->scaleX = scale;
}

void Clip::setScaleY(double scale) {
    if (Place* place = writtenPlace(node)) place->scaleY = scale;
}

void Clip::setRotation(double degrees) {
    if (Place* place = writtenPlace(node)) place->rotation = degrees;
}

void Clip::setAlpha(double alpha) {
    if (!node) return;
    node->alpha = alpha;
    node->alphaWritten = true;
}

void Clip::setVisible(bool visible) {
    if (!node) return;
    node->visible = visible;
    node->visibleWritten = true;
}

Clip::Written Clip::written() const {
    return node ? Written{node->placeWritten, node->alphaWritten, node->visibleWritten} : Written();
}

// Measured along the parent's axes, so rotation counts: a 100 by 20 rectangle turned by 90 degrees
// is 20 wide.
double Clip::width() const { return bounds(parent()).width(); }
double Clip::height() const { return bounds(parent()).height(); }

// Text gets a wider box, not wider letters; the box is in the clip's own units, so 100 at a scale
// of 2 is stored as 50. Other content is scaled, and the width meant is the one before rotation.
// An empty clip stays unchanged.
void Clip::setWidth(double width) {
    if (!node) return;
    if (node->text) {
        if (scaleX() != 0) node->text->width = width / std::abs(scaleX());
    } else if (const auto content = measure(*node, unmoved)) {
        setScaleX(scaleFor(width, content->width(), scaleX()));
    }
}

void Clip::setHeight(double height) {
    // Nothing to set for text: its height comes from measureText().
    if (!node || node->text) return;
    if (const auto content = measure(*node, unmoved))
        setScaleY(scaleFor(height, content->height(), scaleY()));
}

// --- where things are

Rect Clip::bounds(Clip in) const {
    if (!node) return {};
    const cairo_matrix_t to = matrixTo(*node, in.node);
    // An empty clip still has a position: a rectangle without size at its origin.
    return measure(*node, to).value_or(Rect{to.x0, to.y0, to.x0, to.y0});
}

Rect Clip::stageBounds() const { return bounds({}); }

Rect Clip::tightVisibleBounds() const {
    const Rect drawn = stageBounds();
    const Pixels area = pixelsAround(drawn).cutTo({-800, -500, 1600, 1000});  // nothing beyond is visible
    // visible() also rules out a missing node, which is used below. Without anything to scan, the
    // plain bounds are returned.
    if (!visible() || drawn.width() <= 0 || area.empty()) return drawn;
    cairo_surface_t* paper = cairo_image_surface_create(CAIRO_FORMAT_RGB24, area.width(), area.height());
    cairo_t* on = cairo_create(paper);
    cairo_set_source_rgb(on, 1, 1, 1);
    cairo_paint(on);
    cairo_translate(on, -area.left, -area.top);
    // paintOnce() applies the clip's own place and expects the parent's coordinates, so the matrix
    // stops at the parent.
    if (node->parent) {
        const cairo_matrix_t parent = matrixTo(*node->parent, nullptr);
        cairo_transform(on, &parent);
    }
    Painter::paintOnce(*node, on);
    cairo_destroy(on);
    cairo_surface_flush(paper);

    // Collects the pixels that differ from the white paper. The mask drops the upper 8 bits, which
    // RGB24 leaves undefined. Pixels count from the corner of `area`: with its left at -20, column
    // 5 is -15 on the stage.
    Pixels painted;
    for (int y = 0; y < area.height(); y++) {
        // The stride is in bytes, so it is added before the cast to whole pixels.
        const auto* row = reinterpret_cast<const std::uint32_t*>(cairo_image_surface_get_data(paper) +
                                                                 y * cairo_image_surface_get_stride(paper));
        for (int x = 0; x < area.width(); x++)
            if ((row[x] & 0xFFFFFF) != 0xFFFFFF) painted = painted.with({x, y, x + 1, y + 1});
    }
    cairo_surface_destroy(paper);
    painted = painted.moved(area.left, area.top);
    return {double(painted.left), double(painted.top), double(painted.right), double(painted.bottom)};
}

// Tests only the upright rectangle on the stage; shapeContains() follows the outlines and holes.
bool Clip::boundsContain(Point onStage) const {
    const auto bounds = measureOnStage(node);
    return bounds && bounds->contains(onStage);
}

bool Clip::shapeContains(Point onStage) const { return node && covers(*node, fromStage(onStage)); }

// Compares rectangles, not shapes, so clips can touch without a common pixel. An empty clip
// touches nothing.
bool Clip::touches(Clip other) const {
    const auto mine = measureOnStage(node), others = measureOnStage(other.node);
    return mine && others && mine->overlaps(*others);
}

Point Clip::toStage(Point own) const {
    for (const Node* above = node; above; above = above->parent) own = outOf(above->place, own);
    return own;
}

Point Clip::fromStage(Point onStage) const { return node ? fromStageTo(*node, onStage) : onStage; }
// Goes by way of the stage, so the two clips need no common parent.
Point Clip::convert(Point own, Clip to) const { return to.fromStage(toStage(own)); }
Point Clip::pointer() const { return node ? fromStage(node->stage->pointer()) : Point(); }
