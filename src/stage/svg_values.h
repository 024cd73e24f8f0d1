#pragma once

#include <cairo.h>

#include <memory>
#include <optional>
#include <string_view>
#include <utility>
#include <vector>

#include "stage/matrix.h"

// Readers for the attributes of SVG files. Each returns nothing if the text is not of that kind.

std::optional<double> readLength(std::string_view text);  // "12", "12px"
std::optional<double> readShare(std::string_view text);   // ".5", "50%"
std::optional<std::vector<double>> readNumbers(std::string_view text);

struct Colour {
    double red = 0, green = 0, blue = 0;
    bool operator==(const Colour&) const = default;
};
std::optional<Colour> readColour(std::string_view text);  // "#18f", "#1188ff", "rgb(17, 136, 255)"
unsigned colourNumber(Colour colour);                     // 0xRRGGBB

std::optional<cairo_matrix_t> readTransform(std::string_view text);

class PathMaker;
bool readPath(std::string_view text, PathMaker& path);

// "a: b; c: d" as pairs.
std::vector<std::pair<std::string_view, std::string_view>> readStyle(std::string_view text);
