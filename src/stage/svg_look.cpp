/*
 * Translates the attributes and the style of one SVG element into values for painting. readLook()
 * hands the properties to readProperty(), which finds a reader for each in a table. Readers write
 * inherited properties into the caller's SvgLook and those of the element as a whole into a fresh
 * SvgOwn. The caller's `look` is changed in place, so it has to be a copy if the inherited one is
 * still needed. A value that can't be read is reported, and reading goes on with the next
 * property.
 */
#include "stage/svg_look.h"

#include <algorithm>
#include <string_view>
#include <unordered_map>
#include <unordered_set>

namespace {

using Texts = std::unordered_set<std::string_view>;

// Read elsewhere, or without meaning here.
const Texts otherAttributes{
    "id",        "class",      "style",     "d",           "points",       "x",
    "y",         "width",      "height",    "cx",          "cy",           "r",
    "rx",        "ry",         "x1",        "y1",          "x2",           "y2",
    "href",      "viewBox",    "version",   "aria-label",  "xmlns",        "preserveAspectRatio",
    "data-run",  "data-hold",  "data-loop", "data-script", "data-section", "data-glow",
    "data-file", "data-sound",
};

// These would change the picture but aren't supported, so only values without effect are accepted.
const Texts refusedProperties{"filter",         "mask",          "marker",          "marker-start",
                              "marker-mid",     "marker-end",    "visibility",      "mix-blend-mode",
                              "paint-order",    "vector-effect", "text-decoration", "baseline-shift",
                              "letter-spacing", "word-spacing"};
const Texts noChange{"none", "normal", "visible", "baseline", "0", "0px"};

// Ignored attributes. In a style, all unknown properties are ignored.
const Texts passedOver{"font-family", "font-weight", "font-style",  "font-variant",   "font-stretch",
                       "color",       "overflow",    "line-height", "shape-rendering"};

// "url(#name)" gives "name".
std::string linkedId(std::string_view text) {
    if (!text.starts_with("url(") || !text.ends_with(')')) return {};
    // "url(#a)" has 7 characters; 2 of them from position 4 on leave "#a".
    text = text.substr(4, text.size() - 5);
    while (!text.empty() && (text.front() == '"' || text.front() == '\'' || text.front() == '#'))
        text.remove_prefix(1);
    while (!text.empty() && (text.back() == '"' || text.back() == '\'')) text.remove_suffix(1);
    return std::string(text);
}

// Changes `paint` only once the text is understood, so an unreadable colour leaves the inherited
// paint.
bool readPaint(std::string_view text, SvgLook::Paint& paint) {
    SvgLook::Paint next;
    // The opacity has a property of its own, which may have been read before this one, so it has
    // to survive a new colour.
    next.opacity = paint.opacity;
    if (text != "none") {
        next.set = true;
        // Cuts off the fallback in "url(#a) red". Without a bracket, find() gives npos and npos +
        // 1 is 0, so the piece is empty and the text is read as a colour.
        next.gradient = linkedId(text.substr(0, text.find(')') + 1));
        if (next.gradient.empty()) {
            auto colour = readColour(text);
            if (!colour) return false;
            next.colour = *colour;
        }
    }
    paint = next;
    return true;
}

bool readDashes(std::string_view text, std::vector<double>& dashes) {
    const auto lengths = text == "none" ? std::vector<double>() : readNumbers(text);
    if (!lengths || std::ranges::any_of(*lengths, [](double length) { return length < 0; })) return false;
    dashes = *lengths;
    // Cairo refuses dashes whose lengths are all 0, so they become an empty list, the same as for
    // "none".
    if (std::ranges::all_of(dashes, [](double length) { return length == 0; })) dashes.clear();
    return true;
}

// An empty result leaves the old value in place and makes readProperty() answer `bad`.
template <class T>
bool take(const std::optional<T>& read, T& into) {
    if (read) into = *read;
    return read.has_value();
}

// Compares the exact text, case included; `into` keeps its value when no name fits.
template <class T>
bool choose(std::string_view text, std::initializer_list<std::pair<std::string_view, T>> choices, T& into) {
    for (const auto& [name, value] : choices)
        if (name == text) {
            into = value;
            return true;
        }
    return false;
}

// `bad` is a known property with a value that can't be read; `unknown` leaves it to readLook()
// whether the name deserves a fault.
enum class Read { done, bad, unknown };

Read readProperty(std::string_view name, std::string_view text, SvgLook& look, SvgOwn& own) {
    using Reader = bool (*)(std::string_view, SvgLook&, SvgOwn&);
    // Built on the first call and then shared. The lambdas capture nothing, which lets them
    // convert to plain function pointers; whatever a reader needs has to come through its three
    // parameters.
    static const std::unordered_map<std::string_view, Reader> readers{
        {"fill", [](auto t, auto& l, auto&) { return readPaint(t, l.fill); }},
        {"fill-opacity", [](auto t, auto& l, auto&) { return take(readShare(t), l.fill.opacity); }},
        {"fill-rule",
         [](auto t, auto& l, auto&) {
             return choose(t, {{"nonzero", false}, {"evenodd", true}}, l.evenOdd);
         }},
        {"stroke", [](auto t, auto& l, auto&) { return readPaint(t, l.line); }},
        {"stroke-opacity", [](auto t, auto& l, auto&) { return take(readShare(t), l.line.opacity); }},
        {"stroke-width", [](auto t, auto& l, auto&) { return take(readLength(t), l.lineWidth); }},
        {"stroke-miterlimit", [](auto t, auto& l, auto&) { return take(readLength(t), l.miterLimit); }},
        {"stroke-linecap",
         [](auto t, auto& l, auto&) {
             return choose(t,
                           {{"butt", CAIRO_LINE_CAP_BUTT},
                            {"round", CAIRO_LINE_CAP_ROUND},
                            {"square", CAIRO_LINE_CAP_SQUARE}},
                           l.cap);
         }},
        {"stroke-linejoin",
         [](auto t, auto& l, auto&) {
             return choose(t,
                           {{"miter", CAIRO_LINE_JOIN_MITER},
                            {"round", CAIRO_LINE_JOIN_ROUND},
                            {"bevel", CAIRO_LINE_JOIN_BEVEL}},
                           l.join);
         }},
        {"stroke-dasharray", [](auto t, auto& l, auto&) { return readDashes(t, l.dashes); }},
        {"stroke-dashoffset", [](auto t, auto& l, auto&) { return take(readLength(t), l.dashStart); }},
        {"font-size", [](auto t, auto& l, auto&) { return take(readLength(t), l.fontSize); }},
        {"text-anchor",
         [](auto t, auto& l, auto&) {
             using enum TextLook::Align;
             return choose(t, {{"start", left}, {"middle", middle}, {"end", right}}, l.align);
         }},
        {"pointer-events",
         [](auto t, auto& l, auto&) {
             // Any other value sets it back to false, so an element can undo what it inherits.
             l.paintOnly = t == "none";
             return true;
         }},
        {"transform", [](auto t, auto&, auto& o) { return take(readTransform(t), o.matrix); }},
        {"opacity", [](auto t, auto&, auto& o) { return take(readShare(t), o.opacity); }},
        {"display",
         [](auto t, auto&, auto& o) {
             o.hidden = t == "none";
             return true;
         }},
        {"clip-path",
         [](auto t, auto&, auto& o) {
             // "none" gives an empty id too, which is why the next line tells it apart from a text
             // without a usable url().
             o.hole = linkedId(t);
             return t == "none" || !o.hole.empty();
         }},
        {"clip-rule",
         [](auto t, auto&, auto& o) {
             return choose(t, {{"nonzero", false}, {"evenodd", true}}, o.evenOddHole);
         }},
        {"inline-size", [](auto t, auto&, auto& o) { return take(readLength(t), o.wrapWidth); }},
    };
    auto reader = readers.find(name);
    if (reader == readers.end()) return Read::unknown;
    return reader->second(text, look, own) ? Read::done : Read::bad;
}

}  // namespace

// For a text, its first tspan is read into the same `look` and so overrides the text's own values,
// while the SvgOwn of that part is dropped.
SvgOwn readLook(pugi::xml_node element, SvgLook& look, const SvgFault& fault) {
    SvgOwn own;
    auto read = [&](std::string_view name, std::string_view text, bool inStyle) {
        auto refuse = [&](const std::string& reason) {
            fault(element, std::string(name) + "=\"" + std::string(text) + "\" " + reason);
        };
        switch (readProperty(name, text, look, own)) {
            case Read::done:
                return;
            case Read::bad:
                return refuse("can't be read");
            case Read::unknown:
                break;
        }
        // Comes before the test for a style, so these are reported there too, while other unknown
        // names in a style pass silently.
        if (refusedProperties.contains(name)) {
            if (!noChange.contains(text)) refuse("is not drawn by the game");
        } else if (!inStyle && !passedOver.contains(name)) {
            refuse("is unknown");
        }
    };
    for (pugi::xml_attribute attribute : element.attributes()) {
        std::string_view name = attribute.name();
        // Attributes with a prefix are a drawing program's own notes.
        if (otherAttributes.contains(name) || name.find(':') != name.npos) continue;
        read(name, attribute.value(), false);
    }
    // A style overrides attributes.
    for (auto [name, text] : readStyle(element.attribute("style").value())) read(name, text, true);
    // Drawing programs put the style of a text on its first part.
    if (std::string_view(element.name()) == "text")
        if (pugi::xml_node part = element.child("tspan")) readLook(part, look, fault);
    // This is a report and no more: the matrix is returned as it was read.
    if (!placeOf(own.matrix)) fault(element, "skewing: only moving, turning and scaling can be shown");
    return own;
}
