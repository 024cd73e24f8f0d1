/*
 * Checks how texts are measured, broken into lines and painted. Most tests build a text with field
 * and ask measureText for its size. Where the place of a break matters, paintedLine paints the
 * text and finds the ends of one line in the pixels, which are then compared with limits or with
 * the expected line on its own.
 */
#include "stage/text.h"

#include <gtest/gtest.h>

#include "stage/path.h"

namespace {

// A width of 0 sets no limit, so the text breaks only at its own line ends.
TextState field(const std::string& text, double wrapAt = 0) {
    TextLook look;
    look.text = text;
    look.fontSize = 15;
    look.width = wrapAt;
    return TextState(look);
}

// These widths come from the font: a difference means that the font, its hinting or the rounding has changed.
TEST(Text, IsAsWideAsTheFontSaysOnEveryMachine) {
    // Even the empty text is one line high, though it has no width.
    const std::pair<const char*, double> widths[] = {
        {"Где я? И почему я здесь?", 189.75},
        {"¿Dónde estoy?", 104.63},
        {"Ü", 10.91},
        {"", 0},
    };
    for (const auto& [text, width] : widths) {
        const TextSize size = measureText(field(text));
        EXPECT_NEAR(size.width, width, 0.05) << text;
        EXPECT_DOUBLE_EQ(size.height, 15 * TextState::lineHeight) << text;
    }
}

TEST(Text, WrapsAtTheWidthWrittenAndGrowsDownwards) {
    TextState text = field("Ещё минуту назад это я всех пугал! Donaudampfschifffahrtsgesellschaft", 200);
    // A wrapped text reports the width it was given, not that of its longest line. This holds even
    // at 60, where a word has to be broken. Without wrapping the width is ignored.
    const TextSize narrow = measureText(text);
    EXPECT_EQ(narrow.width, 200);
    EXPECT_GT(narrow.lines, 2);
    EXPECT_DOUBLE_EQ(narrow.height, narrow.lines * 15 * TextState::lineHeight);

    text.width = 60;  // less than its longest word
    EXPECT_GT(measureText(text).lines, narrow.lines);
    EXPECT_EQ(measureText(text).width, 60);

    text.wrap = false;
    EXPECT_EQ(measureText(text).lines, 1);
    EXPECT_GT(measureText(text).width, 400);
}

// "— конец" would still fit on a line of its own.
TEST(Text, BeginsNoLineWithADash) {
    // The width is just enough for the first two words. With "— конец" on the second line there
    // would be two lines; keeping the dash off the start of a line takes three: "Это", "конец —",
    // "конец".
    const double width = measureText(field("Это конец")).width;
    ASSERT_LT(measureText(field("— конец")).width, width);
    EXPECT_EQ(measureText(field("Это конец — конец", width)).lines, 3);
}

TEST(Text, BecomesFlatEnoughForABalloonByWideningIt) {
    TextState text = field("Погоди-ка! Это ведь я всегда всех пугаю! Где я? И почему я здесь?", 100);
    // Widening lowers the number of lines and so the height, until the width is at least 2.5 times
    // as much. The limit of 800 keeps a wrong measurement from making this endless.
    while (text.width < 2.5 * measureText(text).height) {
        text.width++;
        ASSERT_LT(text.width, 800);
    }
}

TEST(Text, ShowsALogFromAnyLineOn) {
    // Each \r\n is one line end, so there are four lines. lineAtHeight counts them from 0 and
    // gives -1 above the first and below the last.
    TextState text = field("a\r\nb\r\nc\r\nd");
    const double line = 15 * TextState::lineHeight;
    EXPECT_EQ(lineAtHeight(text, line * 3.5), 3);
    EXPECT_EQ(lineAtHeight(text, line * 4.5), -1);
    EXPECT_EQ(lineAtHeight(text, -1), -1);

    // firstLine counts from 1: 3 puts "c", which has index 2, at the top. The number of lines
    // stays 4, but the height covers only the two that are shown.
    text.firstLine = 3;
    EXPECT_EQ(lineAtHeight(text, 5), 2);
    EXPECT_EQ(lineAtHeight(text, line * 2.5), -1);
    EXPECT_EQ(measureText(text).lines, 4);
    EXPECT_DOUBLE_EQ(measureText(text).height, 2 * line);
}

TEST(Text, DrawnWordsCanStandAnywhere) {
    PathMaker path;
    traceWords("Jugar", 30, TextLook::Align::middle, {5000, 0}, path);
    Picture::Item words{.path = path.finish(), .fill = {.kind = Picture::Paint::Kind::plain}};
    Picture picture;
    picture.add(words);
    // If nothing was drawn there are no bounds, and the empty rectangle fails the next check.
    const Rect r = picture.bounds(unmoved).value_or(Rect{});
    EXPECT_GT(r.width(), 60);
    EXPECT_NEAR(r.centre().x, 5000, 2);
}

// Where a line begins and ends, as painted.
std::pair<int, int> paintedLine(const TextState& text, int line) {
    constexpr int width = 300, height = 200;
    cairo_surface_t* image = cairo_image_surface_create(CAIRO_FORMAT_A8, width, height);
    cairo_t* on = cairo_create(image);
    paintText(on, text, {});
    // Cairo may hold back drawing until the flush, so the pixels are read only after it.
    cairo_surface_flush(image);
    const int foot = int(text.fontSize * (line * TextState::lineHeight + TextState::baseline)) - 1;
    // Rows are a stride apart, which can be more than the width. In the A8 format each pixel is
    // one byte.
    const unsigned char* row =
        cairo_image_surface_get_data(image) + foot * cairo_image_surface_get_stride(image);
    const auto inked = [&](int x) { return row[x] > 0; };
    int left = 0, right = width - 1;
    while (left < right && !inked(left)) left++;
    while (left < right && !inked(right)) right--;
    cairo_destroy(on);
    cairo_surface_destroy(image);
    return {left, right};
}

TEST(Text, BreaksAWordAtItsHyphenOnlyIfItIsLongerThanALine) {
    const struct {
        const char* text;
        double width;
        const char* firstLine;
    } cases[] = {
        {"Он уже где-то здесь", 90, "Он уже"},
        {"Der Vor-Ort-Termin", 125, "Der"},
        {"extraordinarily-long", 130, "extraordinarily-"},
    };
    // The first line must have the same ends as the expected words painted alone. "где-то"
    // therefore moves down whole, while the word too long for any line breaks and keeps its
    // hyphen.
    for (const auto& [text, width, firstLine] : cases)
        EXPECT_EQ(paintedLine(field(text, width), 0), paintedLine(field(firstLine), 0)) << text;
}

TEST(Text, LeavesNoWordAloneInTheLastCentredLine) {
    TextState text = field("Nobody here has ever heard of a door that opens again", 200);
    // Shows first that the text does leave a short last line when aligned to the left. Centred, it
    // must take the same three lines but share the words out more evenly, each line around the
    // middle of 200.
    const auto alone = paintedLine(text, 2);
    EXPECT_LT(alone.second - alone.first, 50);

    text.align = TextLook::Align::middle;
    ASSERT_EQ(measureText(text).lines, 3);
    for (int line = 0; line < 3; line++) {
        const auto [left, right] = paintedLine(text, line);
        EXPECT_GT(right - left, 100);
        EXPECT_NEAR((left + right) / 2, 100, 4);
    }

    // This word is longer than a line. A line without ink would give 299 and fail too, so the
    // number of lines measured must match what is painted.
    text.text = "An extraordinarily-long-word-without-any-end breaks";
    const int lines = measureText(text).lines;
    for (int line = 0; line < lines; line++) {
        const auto [left, right] = paintedLine(text, line);
        EXPECT_TRUE(left >= 0 && right <= 200) << line;
    }
}

// A text from a file can end in the middle of a letter.
TEST(Text, IsPaintedWithoutItsIncompleteLetter) {
    // The last byte begins a letter of two bytes whose second is missing. The rest must still be
    // painted: an empty picture would give a width of 0.
    TextState text = field("Nobody here has ever heard of a door that opens again \xD0", 200);
    text.align = TextLook::Align::middle;
    const auto [left, right] = paintedLine(text, 0);
    EXPECT_GT(right - left, 100);
}

TEST(Text, EndsCentredLinesAtPunctuationRatherThanAfterAnArticleOrWithinAName) {
    const std::pair<const char*, const char*> cases[] = {
        {"Sorry. I haven't seen a single door around here.", "Sorry. I haven't seen"},
        {"Good luck, Wendral Guy. Write soon.", "Good luck, Wendral Guy."},
    };
    for (const auto& [words, firstLine] : cases) {
        TextState text = field(words, 200);
        text.align = TextLook::Align::middle;
        const auto [left, right] = paintedLine(text, 0);
        // Painted ink and measured width differ slightly, hence the 4 pixels. A further word on
        // the line, or one fewer, would change the width by more.
        EXPECT_NEAR(right - left, measureText(field(firstLine)).width, 4) << words;
    }
}

}  // namespace
