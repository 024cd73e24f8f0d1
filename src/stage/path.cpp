/*
 * Builds the flat list of entries that cairo reads as a path: a header with type and length, then
 * its points. Shapes are reduced to moves, lines, cubic curves and closings, which pass through
 * put(), where the matrix is applied. `now` and `start` stay untransformed, so shapes are computed
 * in the caller's coordinates. finish() hands over the list and leaves the maker empty.
 */
#include "stage/path.h"

#include <cmath>
#include <numbers>

// `now` is taken before the matrix changes the point, as the next curve or arc starts from it. The
// length includes the header: 4 for a curve, 1 for a closing.
void PathMaker::put(cairo_path_data_type_t type, std::initializer_list<Point> points) {
    cairo_path_data_t head;
    head.header.type = type;
    head.header.length = int(points.size()) + 1;
    data.push_back(head);
    for (Point p : points) {
        now = p;
        cairo_matrix_transform_point(&matrix, &p.x, &p.y);
        cairo_path_data_t entry;
        entry.point = {p.x, p.y};
        data.push_back(entry);
    }
}

void PathMaker::moveTo(Point to) {
    put(CAIRO_PATH_MOVE_TO, {to});
    start = to;
}

void PathMaker::lineTo(Point to) { put(CAIRO_PATH_LINE_TO, {to}); }

void PathMaker::curveTo(Point control1, Point control2, Point to) {
    put(CAIRO_PATH_CURVE_TO, {control1, control2, to});
}

// Raised to a cubic curve, whose control points lie two thirds of the way from each end to
// `control`: from (0, 0) over (3, 3) to (6, 0), they are (2, 2) and (4, 2).
void PathMaker::curveTo(Point control, Point to) {
    Point from = now;
    auto towards = [&](Point end) {
        return Point{end.x + (control.x - end.x) * 2 / 3, end.y + (control.y - end.y) * 2 / 3};
    };
    curveTo(towards(from), towards(to), to);
}

void PathMaker::close() {
    put(CAIRO_PATH_CLOSE_PATH, {});
    now = start;
}

void PathMaker::arcTo(Point radius, double turned, bool longWay, bool clockwise, Point to) {
    double rx = std::abs(radius.x), ry = std::abs(radius.y);
    if (now == to) return;
    if (rx == 0 || ry == 0) return lineTo(to);

    // Both ends, rotated back and scaled by the radii, lie on a circle of radius 1.
    double angle = turned * std::numbers::pi / 180, cosine = std::cos(angle), sine = std::sin(angle);
    auto onCircle = [&](Point p) {
        return Point{(cosine * p.x + sine * p.y) / rx, (-sine * p.x + cosine * p.y) / ry};
    };
    Point a = onCircle(now), b = onCircle(to);
    Point half{(b.x - a.x) / 2, (b.y - a.y) / 2};
    double distance = std::hypot(half.x, half.y);
    if (distance > 1) {  // too small to reach both ends: enlarged until it does
        rx *= distance;
        ry *= distance;
        // onCircle() sees the enlarged radii by reference. Ends 10 apart with radii of 4 have a
        // distance of 1.25, so the radii become 5.
        a = onCircle(now);
        b = onCircle(to);
        half = {half.x / distance, half.y / distance};
        distance = 1;
    }
    // Two circles pass through both ends, with centres on either side of the line between them.
    // `aside` is how far to go from its middle, in half lengths; the sign picks the circle.
    double aside = std::sqrt(std::max(0.0, 1 - distance * distance)) / distance;
    if (longWay == clockwise) aside = -aside;
    Point centre{(a.x + b.x) / 2 - half.y * aside, (a.y + b.y) / 2 + half.x * aside};

    double from = std::atan2(a.y - centre.y, a.x - centre.x);
    double sweep = std::atan2(b.y - centre.y, b.x - centre.x) - from;
    if (clockwise && sweep < 0) sweep += 2 * std::numbers::pi;
    if (!clockwise && sweep > 0) sweep -= 2 * std::numbers::pi;

    // At most a quarter turn per curve, to stay close to the ellipse. The 1e-9 keeps a quarter
    // with rounding errors from becoming two parts.
    int parts = std::max(1, int(std::ceil(std::abs(sweep) / (std::numbers::pi / 2) - 1e-9)));
    double step = sweep / parts, reach = 4.0 / 3 * std::tan(step / 4);
    auto offCircle = [&](double x, double y) {
        x = (x + centre.x) * rx;
        y = (y + centre.y) * ry;
        return Point{cosine * x - sine * y, sine * x + cosine * y};
    };
    for (int i = 0; i < parts; i++) {
        double s = from + step * i, e = s + step;
        // The last curve ends at `to` itself, so rounding leaves no gap.
        Point end = i + 1 == parts ? to : offCircle(std::cos(e), std::sin(e));
        curveTo(offCircle(std::cos(s) - reach * std::sin(s), std::sin(s) + reach * std::cos(s)),
                offCircle(std::cos(e) + reach * std::sin(e), std::sin(e) - reach * std::cos(e)), end);
    }
}

void PathMaker::rect(const Rect& r, Point corner) {
    // Corners take at most half a side: 6 by 6 on a rectangle of 10 by 4 becomes 5 by 2. If one
    // radius is 0, both must be, or the sides would slant.
    double rx = std::min(corner.x, r.width() / 2), ry = std::min(corner.y, r.height() / 2);
    bool round = rx > 0 && ry > 0;
    if (!round) rx = ry = 0;
    auto cornerTo = [&](Point to) {
        if (round) arcTo({rx, ry}, 0, false, true, to);
    };
    moveTo({r.left + rx, r.top});
    lineTo({r.right - rx, r.top});
    cornerTo({r.right, r.top + ry});
    lineTo({r.right, r.bottom - ry});
    cornerTo({r.right - rx, r.bottom});
    lineTo({r.left + rx, r.bottom});
    cornerTo({r.left, r.bottom - ry});
    lineTo({r.left, r.top + ry});
    cornerTo({r.left + rx, r.top});
    close();
}

void PathMaker::ellipse(Point centre, Point radius) {
    Point right{centre.x + radius.x, centre.y}, left{centre.x - radius.x, centre.y};
    moveTo(right);
    // Two halves, because arcTo() adds nothing between equal points.
    arcTo(radius, 0, false, true, left);
    arcTo(radius, 0, false, true, right);
    close();
}

void PathMaker::add(const cairo_path_t& path) {
    const auto at = [](const cairo_path_data_t& data) { return Point{data.point.x, data.point.y}; };
    for (int i = 0; i < path.num_data; i += path.data[i].header.length) {
        const cairo_path_data_t* data = &path.data[i];
        switch (data->header.type) {
            case CAIRO_PATH_MOVE_TO:
                moveTo(at(data[1]));
                break;
            case CAIRO_PATH_LINE_TO:
                lineTo(at(data[1]));
                break;
            case CAIRO_PATH_CURVE_TO:
                curveTo(at(data[1]), at(data[2]), at(data[3]));
                break;
            case CAIRO_PATH_CLOSE_PATH:
                close();
                break;
        }
    }
}

std::shared_ptr<const cairo_path_t> PathMaker::finish() {
    struct Kept {
        std::vector<cairo_path_data_t> data;
        cairo_path_t path;
    };
    auto kept = std::make_shared<Kept>();
    kept->data = std::move(data);
    kept->data.shrink_to_fit();
    // Shrinking may move the entries, so their address is taken only afterwards.
    kept->path = {CAIRO_STATUS_SUCCESS, kept->data.data(), int(kept->data.size())};
    data.clear();
    // Points to the path but shares ownership of all of Kept, so the entries live as long as the
    // result.
    return {kept, &kept->path};
}
