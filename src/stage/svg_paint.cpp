/*
 * Builds a Picture from the elements of a drawing. add() reads an element's look, combines its
 * matrix with the outer one and goes on by kind: children of a group pass through add() again, a
 * use goes through used(), and the rest become items in addShape(), which gets paths from
 * outline() and colours from paint(). Opacity and clip-paths may need a group item around the
 * content. The painter keeps gradients by id and used groups by target and look, so later users
 * get the finished one. Mistakes are reported through the fault callback and don't stop the
 * reading.
 */
#include "stage/svg_paint.h"

#include <algorithm>
#include <cmath>
#include <string_view>
#include <unordered_set>

#include "stage/path.h"
#include "stage/svg_names.h"
#include "stage/text.h"

namespace {

double lengthOf(pugi::xml_node element, const char* name, double without = 0) {
    return readLength(element.attribute(name).value()).value_or(without);
}

void traceLines(const std::vector<SvgLine>& lines, double fontSize, TextLook::Align align, PathMaker& path) {
    for (const SvgLine& line : lines) traceWords(line.words, fontSize, align, {line.x, line.y}, path);
}

// False if its numbers can't be read.
bool trace(pugi::xml_node shape, const SvgLook& look, PathMaker& path) {
    std::string_view kind = shape.name();
    auto length = [&](const char* name) { return lengthOf(shape, name); };
    if (kind == "path") return readPath(shape.attribute("d").value(), path);
    if (kind == "rect") {
        double x = length("x"), y = length("y"), rx = length("rx"), ry = length("ry");
        // A radius that isn't given takes the other one's value: rx="4" alone rounds the corners
        // by 4 both ways.
        if (!shape.attribute("rx")) rx = ry;
        if (!shape.attribute("ry")) ry = rx;
        path.rect({x, y, x + length("width"), y + length("height")}, {rx, ry});
    } else if (kind == "circle") {
        path.ellipse({length("cx"), length("cy")}, {length("r"), length("r")});
    } else if (kind == "ellipse") {
        path.ellipse({length("cx"), length("cy")}, {length("rx"), length("ry")});
    } else if (kind == "line") {
        path.moveTo({length("x1"), length("y1")});
        path.lineTo({length("x2"), length("y2")});
    } else if (kind == "polyline" || kind == "polygon") {
        auto points = readNumbers(shape.attribute("points").value());
        if (!points || points->size() % 2) return false;
        for (size_t i = 0; i < points->size(); i += 2) {
            Point p{(*points)[i], (*points)[i + 1]};
            i == 0 ? path.moveTo(p) : path.lineTo(p);
        }
        if (kind == "polygon" && !points->empty()) path.close();
    } else {
        traceLines(linesOf(shape), look.fontSize, look.align, path);
    }
    return true;
}

// Lines keep an even width if the matrix only rotates and scales evenly; other matrices distort the pen.
bool scalesEvenly(const cairo_matrix_t& m, double& scale) {
    // The lengths of the two axes after the matrix. Turning by 90 degrees and scaling by 2 gives 2
    // and 2 at a right angle, so the scale is 2. Scaling by 2 and 3 gives a difference of 1, far
    // over the tolerance of 0.000005. Mirroring passes as well.
    double x = std::hypot(m.xx, m.yx), y = std::hypot(m.xy, m.yy);
    scale = x;
    return std::abs(x - y) < 1e-6 * (x + y) && std::abs(m.xx * m.xy + m.yx * m.yy) < 1e-6 * x * y;
}

}  // namespace

cairo_matrix_t useMatrix(pugi::xml_node use) { return {1, 0, 0, 1, lengthOf(use, "x"), lengthOf(use, "y")}; }

// Gives at least one line, even for an empty text. Spaces and line breaks in the file shrink to
// one space, also across the borders of tspans, because the test looks at the line's words so far.
std::vector<SvgLine> linesOf(pugi::xml_node text) {
    std::vector<SvgLine> lines{{"", lengthOf(text, "x"), lengthOf(text, "y")}};
    // True until the first tspan, which moves the first line instead of beginning another.
    bool fresh = true;
    auto gather = [&](auto& self, pugi::xml_node from) -> void {
        for (pugi::xml_node part : from.children()) {
            if (part.type() == pugi::node_pcdata || part.type() == pugi::node_cdata) {
                for (char c : std::string_view(part.value())) {
                    bool space = c == ' ' || c == '\n' || c == '\r' || c == '\t';
                    std::string& words = lines.back().words;
                    if (!space)
                        words += c;
                    else if (!words.empty() && words.back() != ' ')
                        words += ' ';
                }
            } else if (std::string_view(part.name()) == "tspan") {
                // Only a line break typed by hand begins a new line; the game wraps the others again.
                bool typed = std::string_view(part.attribute("sodipodi:role").value()) == "line";
                // The new line starts from the last one's position, so a tspan with only a y keeps
                // the x.
                if (typed && !fresh) lines.push_back({"", lines.back().x, lines.back().y});
                if (typed || fresh) {
                    lines.back().x = lengthOf(part, "x", lines.back().x);
                    lines.back().y = lengthOf(part, "y", lines.back().y);
                }
                fresh = false;
                self(self, part);
            }
        }
    };
    gather(gather, text);
    for (SvgLine& line : lines)
        if (line.words.ends_with(' ')) line.words.pop_back();
    return lines;
}

// Coordinates are shares of the shape's box if `onShape` is set, else they are in the user's
// coordinates. In a radial gradient, point 1 is the focus with radius 0 and point 2 the centre of
// the outer circle. The points have no defaults, so gradient() has to set them for both kinds.
struct SvgPainter::Gradient {
    bool linear = true, onShape = true;
    double x1, y1, r1 = 0, x2, y2, r2 = 0;
    cairo_matrix_t matrix = unmoved;
    cairo_extend_t beyond = CAIRO_EXTEND_PAD;
    struct Stop {
        double offset, opacity;
        Colour colour;
    };
    std::vector<Stop> stops;
};

SvgPainter::SvgPainter(ById idFinder, Rect viewBox, SvgFault report)
    : byId(std::move(idFinder)), view(viewBox), fault(std::move(report)) {}

const SvgPainter::Gradient* SvgPainter::gradient(pugi::xml_node user, const std::string& id) {
    if (auto known = gradients.find(id); known != gradients.end()) return known->second.get();
    // Makes the entry before anything can fail, so a wrong id stays there as null and is reported
    // for its first user only.
    auto& kept = gradients[id];

    // A gradient inherits whatever it doesn't specify from the one that it links to.
    std::vector<pugi::xml_node> chain;
    // The limit of 9 ends the walk if gradients link to each other in a circle.
    for (std::string next = id; !next.empty() && chain.size() < 9;) {
        pugi::xml_node element = byId(next);
        std::string_view kind = element.name();
        if (kind != "linearGradient" && kind != "radialGradient") {
            fault(user, "#" + next + " is no gradient of this file");
            return nullptr;
        }
        chain.push_back(element);
        next = linkOf(element);
        if (next.starts_with('#')) next.erase(0, 1);
    }
    auto text = [&](const char* name) -> std::string_view {
        for (pugi::xml_node element : chain)
            if (pugi::xml_attribute attribute = element.attribute(name)) return attribute.value();
        return {};
    };

    auto made = std::make_shared<Gradient>();
    made->linear = std::string_view(chain[0].name()) == "linearGradient";
    made->onShape = text("gradientUnits") != "userSpaceOnUse";
    // Say the view begins at 10 and is 200 wide. In user space a missing x2 becomes 10 + 1 * 200 =
    // 210 and "50%" becomes 10 + 0.5 * 200 = 110; on the shape a missing x2 stays 1.
    auto length = [&](const char* name, double share, double whole, double start) {
        std::string_view value = text(name);
        if (value.empty()) return made->onShape ? share : start + share * whole;
        if (value.ends_with('%') && !made->onShape) return start + readShare(value).value_or(0) * whole;
        return readShare(value).value_or(readLength(value).value_or(0));
    };
    if (made->linear) {
        made->x1 = length("x1", 0, view.width(), view.left);
        made->y1 = length("y1", 0, view.height(), view.top);
        made->x2 = length("x2", 1, view.width(), view.left);
        made->y2 = length("y2", 0, view.height(), view.top);
    } else {
        made->x2 = length("cx", .5, view.width(), view.left);
        made->y2 = length("cy", .5, view.height(), view.top);
        // A share of a radius refers to the view's diagonal divided by the root of 2: for a view
        // of 30 by 40 that is 50 / 1.414 = 35.4. A radius has no position, so it starts from 0.
        made->r2 = length("r", .5, std::hypot(view.width(), view.height()) / std::sqrt(2), 0);
        // The focus falls back on the centre, so this has to come after x2 and y2.
        made->x1 = text("fx").empty() ? made->x2 : length("fx", .5, view.width(), view.left);
        made->y1 = text("fy").empty() ? made->y2 : length("fy", .5, view.height(), view.top);
    }
    if (std::string_view moved = text("gradientTransform"); !moved.empty()) {
        if (auto matrix = readTransform(moved))
            made->matrix = *matrix;
        else
            fault(chain[0], "gradientTransform=\"" + std::string(moved) + "\" can't be read");
    }
    if (text("spreadMethod") == "reflect") made->beyond = CAIRO_EXTEND_REFLECT;
    if (text("spreadMethod") == "repeat") made->beyond = CAIRO_EXTEND_REPEAT;

    // Stops come from the nearest gradient in the chain that has some; they are not mixed with
    // those of the linked ones.
    for (pugi::xml_node element : chain) {
        for (pugi::xml_node stop : element.children("stop")) {
            Gradient::Stop next{readShare(stop.attribute("offset").value()).value_or(0), 1, {}};
            auto take = [&](std::string_view name, std::string_view value) {
                if (name == "stop-color") {
                    auto colour = readColour(value);
                    if (!colour) fault(stop, "stop-color=\"" + std::string(value) + "\" can't be read");
                    next.colour = colour.value_or(Colour{});
                } else if (name == "stop-opacity") {
                    next.opacity = readShare(value).value_or(1);
                }
            };
            for (pugi::xml_attribute a : stop.attributes()) take(a.name(), a.value());
            for (auto [name, value] : readStyle(stop.attribute("style").value())) take(name, value);
            made->stops.push_back(next);
        }
        if (!made->stops.empty()) break;
    }
    kept = made;
    return made.get();
}

// Reports trouble but still returns what was traced so far, which may be an empty path. addShape()
// looks into the result without a test for null, so finish() has to give a path even then.
std::shared_ptr<const cairo_path_t> SvgPainter::outline(pugi::xml_node shape, const SvgLook& look,
                                                        const cairo_matrix_t& matrix) {
    PathMaker path(matrix);
    static const std::unordered_set<std::string_view> shapes{"path", "rect",     "circle",  "ellipse",
                                                             "line", "polyline", "polygon", "text"};
    if (!shapes.contains(shape.name()))
        fault(shape, "<" + std::string(shape.name()) + "> is not drawn by the game");
    else if (!trace(shape, look, path))
        fault(shape, "its outline can't be read");
    return path.finish();
}

Picture::Paint SvgPainter::paint(pugi::xml_node shape, const SvgLook::Paint& from,
                                 const cairo_matrix_t& matrix, const SvgLook& look) {
    Picture::Paint paint;
    if (!from.set) return paint;
    if (from.gradient.empty()) {
        paint.kind = Picture::Paint::Kind::plain;
        paint.red = from.colour.red;
        paint.green = from.colour.green;
        paint.blue = from.colour.blue;
        paint.alpha = from.opacity;
        return paint;
    }

    const Gradient* drawn = gradient(shape, from.gradient);
    if (!drawn) return paint;
    cairo_matrix_t toPicture = inside(drawn->matrix, matrix);
    if (drawn->onShape) {
        // The box is that of the bare outline in the shape's own coordinates: the line's width
        // doesn't count, and the matrix is applied afterwards.
        Picture alone;
        Picture::Item item;
        item.path = outline(shape, look, unmoved);
        item.fill.kind = Picture::Paint::Kind::plain;
        alone.add(item);
        const Rect box = alone.bounds(unmoved).value_or(Rect{});
        // Stretches the unit square over the box: with left 10, top 20, width 100 and height 50,
        // the point (0.5, 0.5) lands on (60, 45).
        toPicture =
            inside(drawn->matrix, inside({box.width(), 0, 0, box.height(), box.left, box.top}, matrix));
    }
    // On a shape without any width or height such a gradient paints nothing, in browsers too.
    if (cairo_matrix_invert(&toPicture) != CAIRO_STATUS_SUCCESS) return paint;

    cairo_pattern_t* pattern =
        drawn->linear
            ? cairo_pattern_create_linear(drawn->x1, drawn->y1, drawn->x2, drawn->y2)
            : cairo_pattern_create_radial(drawn->x1, drawn->y1, drawn->r1, drawn->x2, drawn->y2, drawn->r2);
    // Cairo wants the way from the picture to the gradient, hence the inversion above.
    cairo_pattern_set_matrix(pattern, &toPicture);
    cairo_pattern_set_extend(pattern, drawn->beyond);
    for (const Gradient::Stop& stop : drawn->stops)
        cairo_pattern_add_color_stop_rgba(pattern, stop.offset, stop.colour.red, stop.colour.green,
                                          stop.colour.blue, stop.opacity * from.opacity);
    paint.kind = Picture::Paint::Kind::gradient;
    paint.gradient = {pattern, cairo_pattern_destroy};
    return paint;
}

void SvgPainter::addShape(Picture& picture, pugi::xml_node element, const SvgLook& look,
                          const cairo_matrix_t& matrix) {
    Picture::Item item;
    if (std::string_view(element.name()) == "text") {
        // A text is traced later, when the item's `trace` is called, so the lambda holds copies
        // and needs neither the element nor `look` by then.
        item.trace = [lines = linesOf(element), size = look.fontSize, align = look.align, matrix] {
            PathMaker path(matrix);
            traceLines(lines, size, align, path);
            return path.finish();
        };
    } else {
        item.path = outline(element, look, matrix);
        // Drops shapes without an outline, among them the elements of an unknown kind that
        // outline() has just reported.
        if (item.path->num_data == 0) return;
    }
    item.fill = paint(element, look.fill, matrix, look);
    item.line = paint(element, look.line, matrix, look);
    item.evenOdd = look.evenOdd;
    item.lineWidth = look.lineWidth;
    item.cap = look.cap;
    item.join = look.join;
    item.miterLimit = look.miterLimit;
    item.dashes = look.dashes;
    item.dashStart = look.dashStart;
    item.paintOnly = look.paintOnly;
    // The path is already in the picture's coordinates, so the line has to follow: width 2 at
    // scale 3 becomes 6. With an uneven matrix the widths stay as they are and the pen carries the
    // distortion, without the shift.
    if (double scale; scalesEvenly(matrix, scale)) {
        item.lineWidth *= scale;
        item.dashStart *= scale;
        for (double& dash : item.dashes) dash *= scale;
    } else {
        item.pen = {matrix.xx, matrix.yx, matrix.xy, matrix.yy, 0, 0};
    }
    if (look.lineWidth <= 0) item.line = {};
    picture.add(std::move(item));
}

// A group that is used repeatedly is read once for each set of colours and lines.
std::shared_ptr<const Picture> SvgPainter::used(pugi::xml_node use, const SvgLook& look) {
    pugi::xml_node target = byId(linkOf(use).erase(0, 1));
    if (!target) {
        fault(use, "\"" + linkOf(use) + "\" is not in this file");
        return std::make_shared<Picture>();
    }
    // A use that comes up again while it is still being read sits inside its own target and would
    // recurse without end.
    if (std::find(inUse.begin(), inUse.end(), use) != inUse.end()) {
        fault(use, "a group that shows itself");
        return std::make_shared<Picture>();
    }
    for (const auto& [known, picture] : shared[target])
        if (known == look) return picture;
    inUse.push_back(use);
    auto picture = std::make_shared<Picture>();
    // Read without the place of this use, so that the picture can serve other uses with the same
    // look; add() sets the place on the group around it.
    add(*picture, target, look, unmoved);
    picture->trim();
    inUse.pop_back();
    // Kept only once it is complete. The target is looked up again because nested uses may have
    // added to `shared` meanwhile.
    shared[target].emplace_back(look, picture);
    return picture;
}

void SvgPainter::add(Picture& picture, pugi::xml_node element, const SvgLook& handedDown,
                     const cairo_matrix_t& outer) {
    std::string_view kind = element.name();
    SvgLook look = handedDown;
    SvgOwn own = readLook(element, look, fault);
    // Hiding doesn't apply to frames: a hidden one is drawn like the others.
    if (own.hidden && !isFrame(element)) return;
    const cairo_matrix_t matrix = inside(own.matrix, outer);
    if (!leavesASize(matrix)) return;

    // Fill and line fade as a group; a shape with only one of them needs none.
    if (kind != "g" && kind != "use" && !(look.fill.set && look.line.set)) {
        look.fill.opacity *= own.opacity;
        look.line.opacity *= own.opacity;
        own.opacity = 1;
    }
    Picture::Item group;
    group.kind = Picture::Item::Kind::group;
    group.alpha = own.opacity;
    if (!own.hole.empty()) group.hole = hole(element, own.hole, matrix);
    const bool asOne = own.opacity != 1 || group.hole;

    if (kind == "use") {
        group.inside = used(element, look);
        // The shift by x and y lies inside the element's own transform, so it is turned and scaled
        // with it.
        group.place = inside(useMatrix(element), matrix);
    } else {
        auto whole = std::make_shared<Picture>();
        Picture& into = asOne ? *whole : picture;
        if (kind == "g") {
            for (pugi::xml_node child : element.children())
                if (isDrawn(child)) add(into, child, look, matrix);
        } else {
            addShape(into, element, look, matrix);
        }
        if (!asOne) return;
        whole->trim();
        group.inside = whole;
    }
    if (!group.inside->empty()) picture.add(std::move(group));
}

std::shared_ptr<const Picture> SvgPainter::hole(pugi::xml_node user, const std::string& id,
                                                const cairo_matrix_t& matrix) {
    auto picture = std::make_shared<Picture>();
    pugi::xml_node mask = byId(id);
    if (std::string_view(mask.name()) != "clipPath") {
        fault(user, "#" + id + " is no clipPath of this file");
        return picture;
    }
    if (std::string_view(mask.attribute("clipPathUnits").value()) == "objectBoundingBox")
        fault(mask, "clipPathUnits=\"objectBoundingBox\" can't be shown");
    pugi::xml_node shape;
    for (pugi::xml_node child : mask.children()) {
        if (!isDrawn(child)) continue;
        if (shape) fault(child, "a clipPath holds one shape; join them");
        shape = child;
    }
    // Starts from the defaults, as a clip shape inherits nothing from its user here. In an empty
    // clipPath `shape` is a null node, whose empty name makes outline() report it.
    SvgLook look;
    SvgOwn own = readLook(shape, look, fault);
    Picture::Item item;
    cairo_matrix_t moved = readTransform(mask.attribute("transform").value()).value_or(unmoved);
    // From the inside out: the shape's own transform, that of the clipPath, then the matrix of the
    // element that is clipped.
    item.path = outline(shape, look, inside(own.matrix, inside(moved, matrix)));
    // Filled whatever the shape's own fill says, since it is the outline that counts.
    item.fill.kind = Picture::Paint::Kind::plain;
    item.evenOdd = own.evenOddHole;
    picture->add(std::move(item));
    return picture;
}
