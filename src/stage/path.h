#pragma once

#include <cairo.h>

#include <memory>
#include <vector>

#include "stage/matrix.h"

// Builds a cairo path, point by point. Unlike a cairo context, it keeps the points exact. All points are
// transformed by the matrix.
class PathMaker {
public:
    explicit PathMaker(const cairo_matrix_t& through = unmoved) : matrix(through) {}

    void moveTo(Point to);
    void lineTo(Point to);
    void curveTo(Point control1, Point control2, Point to);
    void curveTo(Point control, Point to);  // quadratic
    // An arc of an ellipse, as SVG describes it: the shorter or longer way round, clockwise or not.
    void arcTo(Point radius, double turned, bool longWay, bool clockwise, Point to);
    void close();
    void rect(const Rect& r, Point corner = {});
    void ellipse(Point centre, Point radius);
    void add(const cairo_path_t& path);

    Point last() const { return now; }
    std::shared_ptr<const cairo_path_t> finish();

private:
    void put(cairo_path_data_type_t type, std::initializer_list<Point> points);

    cairo_matrix_t matrix;
    std::vector<cairo_path_data_t> data;
    Point start, now;
};
