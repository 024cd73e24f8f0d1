#include "stage/text.h"

#include <pango/pangocairo.h>
#include <pango/pangofc-fontmap.h>

#include <algorithm>
#include <cmath>
#include <cstdio>
#include <cstdlib>
#include <utility>
#include <vector>

#include "stage/path.h"

#ifdef __SANITIZE_ADDRESS__
// Fontconfig keeps its data until the program ends, behind pointers that the leak detector can't follow.
extern "C" const char* __lsan_default_suppressions() { return "leak:libfontconfig"; }
extern "C" const char* __lsan_default_options() { return "print_suppressions=0"; }
#endif

namespace {

// Knows a single font and neither hints nor rounds, so that texts have the same width on every machine.
PangoContext* fontContext() {
    static PangoContext* const context = [] {
        FcConfig* fonts = FcConfigCreate();
        if (!FcConfigAppFontAddFile(fonts, reinterpret_cast<const FcChar8*>(FONT_FILE))) {
            std::fprintf(stderr, "The font %s is missing.\n", FONT_FILE);
            std::exit(1);
        }
        FcConfigSetCurrent(fonts);  // otherwise Pango first scans all fonts of the machine
        PangoFontMap* map = pango_cairo_font_map_new_for_font_type(CAIRO_FONT_TYPE_FT);
        pango_fc_font_map_set_config(PANGO_FC_FONT_MAP(map), fonts);
        FcConfigDestroy(fonts);  // the map keeps it now

        PangoContext* made = pango_font_map_create_context(map);
        g_object_unref(map);
        cairo_font_options_t* options = cairo_font_options_create();
        cairo_font_options_set_hint_style(options, CAIRO_HINT_STYLE_NONE);
        cairo_font_options_set_hint_metrics(options, CAIRO_HINT_METRICS_OFF);
        pango_cairo_context_set_font_options(made, options);
        cairo_font_options_destroy(options);
        pango_context_set_round_glyph_positions(made, FALSE);
        pango_context_set_language(made, pango_language_from_string("en"));  // not the machine's
        return made;
    }();
    return context;
}

bool wordsFit(PangoLayout* layout) {
    PangoRectangle words;
    pango_layout_get_extents(layout, nullptr, &words);
    return words.width <= pango_layout_get_width(layout);
}

// Lines end between words, and none begins with a dash. Only a word that is longer than a line is broken:
// after a hyphen, or else anywhere.
void wrapLines(PangoLayout* layout, const std::string& text, double width) {
    pango_layout_set_width(layout, int(std::ceil(width * PANGO_SCALE)));
    pango_layout_set_wrap(layout, PANGO_WRAP_WORD);
    PangoAttrList* whole = pango_attr_list_new();
    for (const std::string_view mark : {"-", " —"})
        for (size_t at = text.find(mark); at < text.size(); at = text.find(mark, at + mark.size())) {
            PangoAttribute* joined = pango_attr_allow_breaks_new(FALSE);
            joined->start_index = guint(at);
            joined->end_index = guint(g_utf8_next_char(text.data() + at + 1) - text.data());
            pango_attr_list_insert(whole, joined);
        }
    pango_layout_set_attributes(layout, whole);
    pango_attr_list_unref(whole);
    if (!wordsFit(layout)) pango_layout_set_attributes(layout, nullptr);
    if (!wordsFit(layout)) pango_layout_set_wrap(layout, PANGO_WRAP_WORD_CHAR);
}

// `width`: where lines wrap; negative: nowhere.
PangoLayout* makeLayout(const std::string& text, double fontSize, TextLook::Align align, double width) {
    PangoLayout* layout = pango_layout_new(fontContext());
    PangoFontDescription* font = pango_font_description_from_string("Andika Bold");
    pango_font_description_set_absolute_size(font, std::clamp(fontSize, 1.0, 1000.0) * PANGO_SCALE);
    pango_layout_set_font_description(layout, font);
    pango_font_description_free(font);
    pango_layout_set_text(layout, text.data(), int(text.size()));
    pango_layout_set_alignment(layout, align == TextLook::Align::left     ? PANGO_ALIGN_LEFT
                                       : align == TextLook::Align::middle ? PANGO_ALIGN_CENTER
                                                                          : PANGO_ALIGN_RIGHT);
    if (width >= 0) wrapLines(layout, text, width);
    return layout;
}

// A space where a line can end: its index in the text, and its position if all text were on one line.
struct Gap {
    size_t space;
    double end, next, cost;
};

// All gaps, with the beginning and end of the text. Lines end preferably at punctuation, and if possible not
// after a short word, usually an article, or within a name: those gaps cost more.
std::vector<Gap> gapsOf(PangoLayout* layout, const std::string& text) {
    constexpr int shortWord = 3;
    constexpr double withinPhrase = 0.05, withinPair = 0.25;  // 0.25: as bad as a line that is 50% too long

    PangoLayout* whole = pango_layout_copy(layout);
    pango_layout_set_width(whole, -1);
    const auto placeOf = [&](size_t at) {
        PangoRectangle letter;
        pango_layout_index_to_pos(whole, int(at), &letter);
        return double(letter.x) / PANGO_SCALE;
    };
    int places;
    const PangoLogAttr* next = pango_layout_get_log_attrs_readonly(whole, &places);
    std::vector<Gap> gaps{{}};
    int letters = 0;  // of the word so far
    bool isName = false;
    gunichar before = ' ';
    for (const char* at = text.data(); *at; at = g_utf8_next_char(at)) {
        ++next;
        const gunichar now = g_utf8_get_char(at);
        if (now == ' ' && next->is_line_break) {
            const size_t place = at - text.data();
            const bool isPair =
                letters <= shortWord || (isName && g_unichar_isupper(g_utf8_get_char(at + 1)));
            const double cost = !g_unichar_isalnum(before) ? 0 : isPair ? withinPair : withinPhrase;
            gaps.push_back({place, placeOf(place), placeOf(place + 1), cost});
        }
        if (now == ' ') letters = 0;
        if (g_unichar_isalnum(now) && letters++ == 0) isName = g_unichar_isupper(now);
        before = now;
    }
    gaps.push_back({text.size(), placeOf(text.size())});
    g_object_unref(whole);
    return gaps;
}

// Breaks the text into this many lines of similar length, so that no word is left alone at the end.
std::string evenLines(PangoLayout* layout, double width, int lines) {
    // Pango has replaced invalid characters in it, so it is safe to step through.
    std::string text = pango_layout_get_text(layout);
    const std::vector<Gap> gaps = gapsOf(layout, text);

    // The best line breaks up to each gap, for each number of lines.
    struct Way {
        double cost = HUGE_VAL;
        size_t from = 0;
    };
    std::vector ways(lines + 1, std::vector<Way>(gaps.size()));
    ways[0][0].cost = 0;
    const double wished = gaps.back().end / lines;
    for (int line = 1; line <= lines; ++line)
        for (size_t to = 1; to < gaps.size(); ++to)
            for (size_t from = 0; from < to; ++from) {
                const double length = gaps[to].end - gaps[from].next, off = length / wished - 1;
                const double cost = ways[line - 1][from].cost + off * off + gaps[to].cost;
                if (length <= width && cost < ways[line][to].cost) ways[line][to] = {cost, from};
            }
    size_t at = gaps.size() - 1;
    if (ways[lines][at].cost == HUGE_VAL) return text;  // a word is longer than a line
    for (int line = lines; line > 1; --line) {
        at = ways[line][at].from;
        text[gaps[at].space] = '\n';
    }
    return text;
}

void setColour(cairo_t* on, unsigned colour, double alpha = 1) {
    cairo_set_source_rgba(on, (colour >> 16 & 255) / 255.0, (colour >> 8 & 255) / 255.0,
                          (colour & 255) / 255.0, alpha);
}

}  // namespace

struct TextState::Lines {
    std::string text;
    double fontSize;
    TextLook::Align align;
    double wrapWidth;  // negative: one line

    PangoLayout* layout;
    mutable std::vector<double> lefts;  // where each line begins
    mutable double widest = 0;          // of the lines; smaller once they are evened out
    double width = 0;                   // of the widest line, before that

    explicit Lines(const TextState& state)
        : text(state.text),
          fontSize(state.fontSize),
          align(state.align),
          wrapWidth(state.wrap ? state.width : -1),
          layout(makeLayout(text, fontSize, align, wrapWidth)) {
        width = widest = readLines();
    }
    ~Lines() { g_object_unref(layout); }
    Lines(const Lines&) = delete;
    Lines& operator=(const Lines&) = delete;

    bool fits(const TextState& state) const {
        return wrapWidth == (state.wrap ? state.width : -1) && fontSize == state.fontSize &&
               align == state.align && text == state.text;
    }
    int count() const { return int(lefts.size()); }

    // Only for painting: the number of lines stays the same, and so do all measurements.
    void even() const {
        if (std::exchange(isEven, true) || align != TextLook::Align::middle || wrapWidth < 0 || count() < 2)
            return;
        if (text.find('\n') != text.npos) return;  // has line breaks of its own
        const std::string broken = evenLines(layout, wrapWidth, count());
        pango_layout_set_text(layout, broken.data(), int(broken.size()));
        widest = readLines();
    }

    static const Lines& of(const TextState& state) {
        if (!state.laidOut || !state.laidOut->fits(state)) state.laidOut = std::make_shared<Lines>(state);
        return *state.laidOut;
    }

private:
    // Returns the width of the widest one.
    double readLines() const {
        double widest = 0;
        lefts.clear();
        PangoLayoutIter* iter = pango_layout_get_iter(layout);
        do {
            PangoRectangle line;
            pango_layout_iter_get_line_extents(iter, nullptr, &line);
            lefts.push_back(double(line.x) / PANGO_SCALE);
            widest = std::max(widest, double(line.width) / PANGO_SCALE);
        } while (pango_layout_iter_next_line(iter));
        pango_layout_iter_free(iter);
        return widest;
    }
    mutable bool isEven = false;
};

namespace {

// The number of lines above the first one shown; never all.
int hiddenLines(const TextState& state, const TextState::Lines& lines) {
    return std::clamp(state.firstLine - 1, 0, lines.count() - 1);
}

}  // namespace

TextState::TextState(const TextLook& look)
    : text(look.text), fontSize(look.fontSize), colour(look.colour), align(look.align) {
    width = look.width > 0 ? look.width : Lines::of(*this).width;
    wrap = look.width > 0;
}

TextSize measureText(const TextState& state) {
    const TextState::Lines& lines = TextState::Lines::of(state);
    return {state.wrap ? state.width : lines.width,
            (lines.count() - hiddenLines(state, lines)) * TextState::lineHeight * state.fontSize,
            lines.count()};
}

double widestLine(const TextState& state) {
    const TextState::Lines& lines = TextState::Lines::of(state);
    lines.even();
    return lines.widest;
}

int lineAtHeight(const TextState& state, double y) {
    const TextState::Lines& lines = TextState::Lines::of(state);
    const double line = std::floor(y / (TextState::lineHeight * state.fontSize)) + hiddenLines(state, lines);
    return y >= 0 && line < lines.count() ? int(line) : -1;
}

void paintText(cairo_t* on, const TextState& state, Clip::Glow glow) {
    const TextState::Lines& lines = TextState::Lines::of(state);
    lines.even();
    const double height = TextState::lineHeight * state.fontSize;
    double left, top, right, bottom;
    cairo_clip_extents(on, &left, &top, &right, &bottom);

    cairo_new_path(on);
    const int hidden = hiddenLines(state, lines);
    for (int i = hidden; i < lines.count(); i++) {
        const double y = (i - hidden) * height;
        if (y + 2 * height < top || y - height > bottom) continue;  // a long log is mostly out of sight
        cairo_move_to(on, lines.lefts[i], y + TextState::baseline * state.fontSize);
        pango_cairo_layout_line_path(on, pango_layout_get_line_readonly(lines.layout, i));
    }
    if (glow.size > 0) {
        // Faint outlines on top of one another, each narrower than the last.
        constexpr int rims = 8;
        cairo_set_line_join(on, CAIRO_LINE_JOIN_ROUND);
        setColour(on, glow.colour, 0.3);
        for (int i = rims; i > 0; i--) {
            cairo_set_line_width(on, 2 * glow.size * i / rims);
            cairo_stroke_preserve(on);
        }
    }
    setColour(on, state.colour);
    cairo_fill(on);
}

void traceWords(const std::string& words, double fontSize, TextLook::Align align, Point at, PathMaker& path) {
    PangoLayout* layout = makeLayout(words, fontSize, TextLook::Align::left, -1);
    PangoLayoutLine* line = pango_layout_get_line_readonly(layout, 0);
    PangoRectangle size;
    pango_layout_line_get_extents(line, nullptr, &size);
    const double width = double(size.width) / PANGO_SCALE;
    if (align == TextLook::Align::middle) at.x -= width / 2;
    if (align == TextLook::Align::right) at.x -= width;

    // Cairo rounds points, so they are enlarged. It also leaves out letters beyond the edge of a surface, so
    // this one has no edges.
    constexpr double enlarged = 64;
    cairo_surface_t* endless = cairo_recording_surface_create(CAIRO_CONTENT_ALPHA, nullptr);
    cairo_t* on = cairo_create(endless);
    cairo_scale(on, enlarged, enlarged);
    cairo_move_to(on, at.x, at.y);
    pango_cairo_layout_line_path(on, line);
    cairo_path_t* traced = cairo_copy_path(on);
    path.add(*traced);

    cairo_path_destroy(traced);
    cairo_destroy(on);
    cairo_surface_destroy(endless);
    g_object_unref(layout);
}
