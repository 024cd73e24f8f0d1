#pragma once

#include <cairo.h>

#include <memory>
#include <string>

#include "stage/drawing.h"

class PathMaker;

// The current state of a text field. Its size is correct right after a change, and the same everywhere:
// one font, no hinting, whatever the window's size.
struct TextState {
    // In font sizes: the height of a line, and the distance from its top to its baseline.
    static constexpr double lineHeight = 1.27, baseline = 0.93;

    std::string text;
    double fontSize = 16;
    unsigned colour = 0;
    TextLook::Align align = TextLook::Align::left;
    bool wrap = false;
    double width = 0;   // as set, for wrap
    int firstLine = 1;  // from 1; the lines before it are not shown

    explicit TextState(const TextLook& look);

    // Made when first needed, and again after a change.
    struct Lines;
    mutable std::shared_ptr<const Lines> laidOut;
};

struct TextSize {
    double width, height;
    int lines;  // all of them, also those before the first one shown
};
TextSize measureText(const TextState& state);
double widestLine(const TextState& state);           // as painted
int lineAtHeight(const TextState& state, double y);  // from 0, counting all lines; -1 outside
// With its top left corner at (0,0).
void paintText(cairo_t* on, const TextState& state, Clip::Glow glow);
// Adds words to a path, as outlines; `at` is on their baseline.
void traceWords(const std::string& words, double fontSize, TextLook::Align align, Point at, PathMaker& path);
