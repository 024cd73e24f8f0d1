#pragma once

#include <functional>
#include <pugixml.hpp>
#include <string>
#include <vector>

#include "stage/drawing.h"
#include "stage/svg_values.h"

// How shapes are painted; inherited from the groups around them.
struct SvgLook {
    struct Paint {
        bool set = false;
        Colour colour;
        std::string gradient;  // id, if it is one
        double opacity = 1;
        bool operator==(const Paint&) const = default;
    };
    Paint fill{true, {}, {}, 1}, line;
    bool evenOdd = false;
    double lineWidth = 1, miterLimit = 4, dashStart = 0;
    cairo_line_cap_t cap = CAIRO_LINE_CAP_BUTT;
    cairo_line_join_t join = CAIRO_LINE_JOIN_MITER;
    std::vector<double> dashes;
    double fontSize = 16;
    TextLook::Align align = TextLook::Align::left;
    bool paintOnly = false;
    bool operator==(const SvgLook&) const = default;
};

// What applies to an element and its contents as a whole.
struct SvgOwn {
    cairo_matrix_t matrix = unmoved;
    double opacity = 1;
    bool hidden = false;
    std::string hole;          // id of its clip-path
    bool evenOddHole = false;  // of a shape in a clip-path
    double wrapWidth = 0;      // of a text
};

using SvgFault = std::function<void(pugi::xml_node at, const std::string& reason)>;

// Reads an element's attributes and style; `look` starts out as the inherited one.
SvgOwn readLook(pugi::xml_node element, SvgLook& look, const SvgFault& fault);
