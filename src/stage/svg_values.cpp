/*
 * Turns the text of SVG attributes into numbers, colours, a matrix, path segments or style pairs.
 * Decimal numbers go through Reader, a cursor that drops from the front of a view what it has
 * read, so what is left shows whether the text was used up. Hex colours are parsed directly, and
 * style texts are only cut at their separators. Malformed input ends the reading with an empty
 * optional or false, except in styles, where an entry without a colon is skipped. No state
 * outlives a call.
 */
#include "stage/svg_values.h"

#include <charconv>
#include <cmath>
#include <numbers>

#include "stage/path.h"

namespace {

bool isSpace(char c) { return c == ' ' || c == '\t' || c == '\n' || c == '\r'; }

std::string_view trim(std::string_view text) {
    while (!text.empty() && isSpace(text.front())) text.remove_prefix(1);
    while (!text.empty() && isSpace(text.back())) text.remove_suffix(1);
    return text;
}

// Reads a text from left to right. Numbers may stand as close as SVG allows: "1-2.5.5" are three.
struct Reader {
    std::string_view rest;

    void skipSpace() {
        while (!rest.empty() && isSpace(rest.front())) rest.remove_prefix(1);
    }
    // Takes at most one comma. In "1,,2" the second one stays in front, so the next number fails.
    void skipGap() {
        skipSpace();
        if (rest.starts_with(',')) rest.remove_prefix(1);
        skipSpace();
    }
    bool atNumber() const {
        return !rest.empty() && std::string_view("+-.0123456789").find(rest[0]) != rest.npos;
    }
    std::optional<double> number() {
        skipSpace();
        // std::from_chars accepts a minus but no plus.
        if (rest.starts_with('+')) rest.remove_prefix(1);
        double value = 0;
        auto [end, error] = std::from_chars(rest.data(), rest.data() + rest.size(), value);
        // from_chars also reads "inf" and "nan", which must not get into coordinates.
        if (error != std::errc() || !std::isfinite(value)) return {};
        rest.remove_prefix(end - rest.data());
        skipGap();
        return value;
    }
    // The flags of an arc are single digits, often with nothing between them.
    std::optional<bool> flag() {
        skipSpace();
        if (rest.empty() || (rest[0] != '0' && rest[0] != '1')) return {};
        bool value = rest[0] == '1';
        rest.remove_prefix(1);
        skipGap();
        return value;
    }
};

// Takes the number bare or with this one unit. As number() also skips the gap behind it, "50 %" is
// read like "50%": 50 * 0.01 = 0.5.
std::optional<double> withUnit(std::string_view text, std::string_view unit, double factor) {
    Reader reader{trim(text)};
    auto value = reader.number();
    if (!value) return {};
    if (reader.rest.empty()) return value;
    if (reader.rest == unit) return *value * factor;
    return {};
}

}  // namespace

std::optional<double> readLength(std::string_view text) { return withUnit(text, "px", 1); }

std::optional<double> readShare(std::string_view text) { return withUnit(text, "%", 0.01); }

// An empty text gives an empty list, not a failure, so callers have to check the count. One bad
// number discards the whole list.
std::optional<std::vector<double>> readNumbers(std::string_view text) {
    std::vector<double> numbers;
    Reader reader{trim(text)};
    while (!reader.rest.empty()) {
        auto value = reader.number();
        if (!value) return {};
        numbers.push_back(*value);
    }
    return numbers;
}

std::optional<Colour> readColour(std::string_view text) {
    text = trim(text);
    if (text.starts_with("rgb(") && text.ends_with(')')) {
        // The 5 characters left out are "rgb(" and the closing bracket.
        auto parts = readNumbers(text.substr(4, text.size() - 5));
        if (!parts || parts->size() != 3) return {};
        return Colour{(*parts)[0] / 255, (*parts)[1] / 255, (*parts)[2] / 255};
    }
    if (!text.starts_with('#') || (text.size() != 4 && text.size() != 7)) return {};
    unsigned number = 0;
    auto [end, error] = std::from_chars(text.data() + 1, text.data() + text.size(), number, 16);
    // Stopping early means a character that is no hex digit, as in "#12g".
    if (error != std::errc() || end != text.data() + text.size()) return {};
    // A short digit stands for a doubled one: 1 / 15 equals 0x11 / 255, so "#18f" and "#1188ff"
    // give the same colour.
    if (text.size() == 4)
        return Colour{(number >> 8) / 15.0, (number >> 4 & 15) / 15.0, (number & 15) / 15.0};
    return Colour{(number >> 16) / 255.0, (number >> 8 & 255) / 255.0, (number & 255) / 255.0};
}

// Shares must lie between 0 and 1, or a part spills into its neighbour's byte. Rounding keeps a
// product that lands just below a whole number from losing one step.
unsigned colourNumber(Colour colour) {
    auto part = [](double share) { return unsigned(std::lround(share * 255)); };
    return part(colour.red) << 16 | part(colour.green) << 8 | part(colour.blue);
}

std::optional<cairo_matrix_t> readTransform(std::string_view text) {
    cairo_matrix_t whole = unmoved;
    text = trim(text);
    while (!text.empty()) {
        size_t open = text.find('('), close = text.find(')');
        // The order is checked too, since close - open - 1 below would wrap around.
        if (open == text.npos || close == text.npos || close < open) return {};
        std::string_view name = trim(text.substr(0, open));
        auto v = readNumbers(text.substr(open + 1, close - open - 1));
        if (!v || v->empty()) return {};
        size_t count = v->size();
        // Left out arguments count as 0, so "translate(5)" moves only along x and "rotate(90)"
        // turns about the origin.
        auto at = [&](size_t i) { return i < count ? (*v)[i] : 0; };

        cairo_matrix_t step = unmoved;
        if (name == "translate" && count <= 2) {
            cairo_matrix_translate(&step, at(0), at(1));
        } else if (name == "scale" && count <= 2) {
            cairo_matrix_scale(&step, at(0), count == 2 ? at(1) : at(0));
        } else if (name == "rotate" && (count == 1 || count == 3)) {
            // Cairo applies the last call to a point first: the centre moves to the origin, the
            // turn follows, then the centre moves back.
            cairo_matrix_translate(&step, at(1), at(2));
            cairo_matrix_rotate(&step, at(0) * std::numbers::pi / 180);
            cairo_matrix_translate(&step, -at(1), -at(2));
        } else if (name == "matrix" && count == 6) {
            // Cairo's fields xx, yx, xy, yy, x0, y0 have the same order as SVG's six values.
            step = {at(0), at(1), at(2), at(3), at(4), at(5)};
        } else if (name == "skewX" && count == 1) {
            step.xy = std::tan(at(0) * std::numbers::pi / 180);
        } else if (name == "skewY" && count == 1) {
            step.yx = std::tan(at(0) * std::numbers::pi / 180);
        } else {
            return {};
        }
        // The order of the two matters: in SVG, "translate(10) scale(2)" takes x = 1 to 12, not to
        // 22.
        whole = inside(step, whole);

        text = trim(text.substr(close + 1));
        if (text.starts_with(',')) text = trim(text.substr(1));
    }
    return whole;
}

// On failure, segments already added stay in the path, so a caller can't take it to be unchanged.
bool readPath(std::string_view text, PathMaker& path) {
    Reader reader{trim(text)};
    char command = 0, before = 0;
    Point control;  // last one, which S and T mirror
    while (!reader.rest.empty()) {
        // A number here repeats the last command with new values: "L1 1 2 2" draws two lines.
        // Nothing can be repeated at the start or after Z.
        if (!reader.atNumber()) {
            command = reader.rest[0];
            reader.rest.remove_prefix(1);
            reader.skipSpace();
        } else if (command == 0 || command == 'Z' || command == 'z') {
            return false;
        }
        bool relative = command >= 'a';
        char kind = relative ? char(command - 'a' + 'A') : command;
        if (before == 0 && kind != 'M') return false;
        // `from` is added to each coordinate read, so points are absolute from here on. After (10,
        // 20), "h5" leads to (15, 20).
        Point now = path.last(), from = relative ? now : Point{};

        bool good = true;
        // A failure only clears `good`, which is checked after the switch; until then a missing
        // number counts as 0.
        auto number = [&](double offset) {
            auto value = reader.number();
            good = good && value;
            return value.value_or(0) + offset;
        };
        auto point = [&] {
            double x = number(from.x);
            return Point{x, number(from.y)};
        };
        // With the pen at (10, 10) and the last control point at (8, 6), this gives (12, 14).
        // After another kind of command it is the pen's own position.
        auto mirrored = [&](std::string_view after) {
            return after.find(before) != after.npos ? Point{2 * now.x - control.x, 2 * now.y - control.y}
                                                    : now;
        };

        // After Z a line may begin without M, where the last outline began.
        if (before == 'Z' && kind != 'M' && kind != 'Z') path.moveTo(now);
        switch (kind) {
            case 'M': {
                Point to = point();
                if (good) path.moveTo(to);
                command = relative ? 'l' : 'L';  // further points are lines
                break;
            }
            case 'L':
                path.lineTo(point());
                break;
            case 'H':
                path.lineTo({number(from.x), now.y});
                break;
            case 'V':
                path.lineTo({now.x, number(from.y)});
                break;
            case 'C': {
                // Points are read in separate statements because C++ doesn't fix the order in
                // which the arguments of a call are evaluated.
                Point first = point();
                control = point();
                path.curveTo(first, control, point());
                break;
            }
            case 'S': {
                // Must come before `control` is overwritten, as it mirrors the old one.
                Point first = mirrored("CS");
                control = point();
                path.curveTo(first, control, point());
                break;
            }
            case 'Q':
                control = point();
                path.curveTo(control, point());
                break;
            case 'T':
                // The mirrored point is stored, so that a following T can mirror it in turn.
                control = mirrored("QT");
                path.curveTo(control, point());
                break;
            case 'A': {
                double rx = number(0), ry = number(0), turned = number(0);
                // Read as plain numbers, "0110 5" would be 110 and 5; here it is the flags 0 and 1
                // and the point (10, 5).
                auto longWay = reader.flag(), clockwise = reader.flag();
                good = good && longWay && clockwise;
                Point to = point();
                // The flags may be dereferenced only if both were read.
                if (good) path.arcTo({rx, ry}, turned, *longWay, *clockwise, to);
                break;
            }
            case 'Z':
                path.close();
                break;
            default:
                return false;
        }
        if (!good) return false;
        // Stored as a capital, so that mirroring works alike after "c" and "C".
        before = kind;
        reader.skipGap();
    }
    return true;
}

// The pairs are views into `text`, whose characters must outlive them. Repeated names are all
// kept, in order.
std::vector<std::pair<std::string_view, std::string_view>> readStyle(std::string_view text) {
    std::vector<std::pair<std::string_view, std::string_view>> pairs;
    while (!text.empty()) {
        size_t end = std::min(text.find(';'), text.size());
        std::string_view entry = text.substr(0, end);
        // Only the first colon separates, so a value may contain more of them.
        size_t colon = entry.find(':');
        if (colon != entry.npos)
            pairs.emplace_back(trim(entry.substr(0, colon)), trim(entry.substr(colon + 1)));
        // The last entry may lack its semicolon; end + 1 would then lie beyond the text.
        text.remove_prefix(std::min(end + 1, text.size()));
    }
    return pairs;
}
