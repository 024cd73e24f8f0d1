/*
 * Checks the pixels that a Painter leaves on a canvas in memory. The tests build a small tree of
 * nodes, paint it, and either look at single pixels or compare the whole canvas with one painted
 * by a fresh Painter. The fixture's painter is kept between calls, and what it carries over from
 * one call to the next is what the later tests are about: the result must be the same as if it had
 * started from nothing.
 */
#include "stage/painter.h"

#include <gtest/gtest.h>

#include <cstring>
#include <deque>
#include <limits>
#include <random>
#include <utility>

#include "stage/images.h"
#include "stage/node.h"
#include "stage/path.h"

namespace {

// An image in memory that stands in for a window.
struct Canvas {
    int width, height;
    cairo_surface_t* surface;

    explicit Canvas(int w = 800, int h = 500)
        : width(w), height(h), surface(cairo_image_surface_create(CAIRO_FORMAT_ARGB32, w, h)) {}
    ~Canvas() { cairo_surface_destroy(surface); }
    // The destructor frees the surface, so a copy would free it a second time.
    Canvas(const Canvas&) = delete;

    unsigned* row(int y) const {
        // The stride is in bytes, so it is added before the cast to whole pixels.
        return reinterpret_cast<unsigned*>(cairo_image_surface_get_data(surface) +
                                           y * cairo_image_surface_get_stride(surface));
    }
    // Drops the alpha byte and leaves 0xRRGGBB, so the tests can compare with plain colours.
    unsigned at(int x, int y) const { return row(y)[x] & 0xFFFFFF; }
};

// Makes a picture with a single filled rectangle. The colour is written as 0xRRGGBB and split into
// parts from 0 to 1: 0xFF0000 gives red 1, green 0 and blue 0.
std::shared_ptr<const Picture> box(const Rect& r, unsigned colour) {
    PathMaker path;
    path.rect(r);
    Picture::Item item;
    item.path = path.finish();
    item.fill = {.kind = Picture::Paint::Kind::plain,
                 .red = (colour >> 16) / 255.0,
                 .green = (colour >> 8 & 255) / 255.0,
                 .blue = (colour & 255) / 255.0};
    auto picture = std::make_shared<Picture>();
    picture->add(item);
    return picture;
}

class Painting : public testing::Test {
protected:
    // A deque keeps its elements in place when it grows at the end. The nodes point at each other,
    // and root is a reference into it, so a vector would not do. It must also stand before root,
    // which is made from it.
    std::deque<Node> nodes;
    Node& root = nodes.emplace_back();
    Canvas canvas;
    Painter painter;

    // Links parent and child in both directions. The new node comes last among the children and is
    // painted above the earlier ones.
    Node& add(Node& parent, std::shared_ptr<const Picture> picture = nullptr) {
        Node& node = nodes.emplace_back();
        node.picture = std::move(picture);
        node.parent = &parent;
        parent.children.push_back(&node);
        return node;
    }
    // Returns the areas that were painted in this call, which is empty if nothing has changed.
    std::vector<Pixels> paint() { return painter.paint(root, canvas.surface, canvas.width, canvas.height); }
};

TEST_F(Painting, FadedClipFadesAsOnePicture) {
    Node& clip = add(root);
    clip.alpha = 0.5;
    add(clip, box({10, 10, 60, 60}, 0xFFFFFF));
    add(clip, box({40, 10, 90, 60}, 0xFFFFFF));
    Node& faded = add(clip, box({10, 80, 60, 130}, 0xFFFFFF));
    faded.alpha = 0.5;

    paint();
    // White at half strength over black gives 128. Where the two parts overlap, fading them one by
    // one would give about 191, because the second would add to the first. The child with its own
    // 0.5 ends at a quarter, which is 64.
    EXPECT_NEAR(canvas.at(20, 20) & 255, 128, 1);
    EXPECT_EQ(canvas.at(50, 20), canvas.at(20, 20))
        << "the parts of a faded clip must not show through each other";
    EXPECT_NEAR(canvas.at(20, 100) & 255, 64, 1) << "a child must fade with its parent";
}

TEST_F(Painting, MaskShowsAClipOnlyWhereTheMaskIsDrawn) {
    Node& below = add(root, box({0, 0, 800, 500}, 0x0000FF));
    Node& clip = add(root, box({100, 100, 200, 200}, 0xFF0000));
    Node& mask = add(root, box({0, 0, 50, 50}, 0x00FF00));
    // The mask now covers 100 to 150 in both directions, which is the upper left quarter of the
    // red clip.
    mask.place = {.x = 100, .y = 100};
    mask.visible = false;
    // The link has two ends, and the tests set and clear both together.
    clip.mask = &mask;
    mask.masking = &clip;
    paint();
    EXPECT_EQ(canvas.at(125, 125), 0xFF0000u);
    EXPECT_EQ(canvas.at(175, 175), 0x0000FFu);

    // Moves the mask over the right half of the red clip's upper part. The point at 125 falls
    // outside it, while the one at 175 shows red at half strength over the blue. Green there would
    // mean that the mask itself was painted.
    mask.place.x = 150;
    mask.visible = true;  // a mask is not painted, even if visible
    clip.alpha = 0.5;
    paint();
    EXPECT_EQ(canvas.at(125, 125), 0x0000FFu);
    EXPECT_EQ(canvas.at(175, 125) & 0xFF00, 0u);
    EXPECT_NEAR(canvas.at(175, 125) >> 16, 128, 1);

    // Without the link the former mask is an ordinary clip again and covers the red one, being the
    // last child.
    clip.mask = mask.masking = nullptr;
    below.visible = false;
    paint();
    EXPECT_EQ(canvas.at(175, 125), 0x00FF00u);
}

TEST_F(Painting, HoleOfTheDrawingCutsAClip) {
    Node& clip = add(root);
    clip.place = {.x = 100, .y = 100, .scaleX = 2, .scaleY = 2};
    // The hole is measured in the clip's own coordinates. With the scale of 2 and the place at 100
    // it reaches from 100 to 120 on the canvas, so 110 shows the child and both 95 and 125 stay
    // black. Its colour plays no part.
    clip.hole = box({0, 0, 10, 10}, 0);
    add(clip, box({-50, -50, 50, 50}, 0xFFFFFF));
    paint();
    EXPECT_EQ(canvas.at(110, 110), 0xFFFFFFu);
    EXPECT_EQ(canvas.at(125, 110), 0u);
    EXPECT_EQ(canvas.at(95, 110), 0u);
}

// An empty bar has no width, and a mistake in a calculation can give places like these.
TEST_F(Painting, ClipWithoutASizeHidesNothingElse) {
    Node& clip = add(root, box({0, 0, 50, 50}, 0xFFFFFF));
    clip.hole = box({0, 0, 20, 20}, 0);
    add(root, box({100, 0, 150, 50}, 0xFF0000));
    constexpr double huge = 1e300, none = std::numeric_limits<double>::quiet_NaN();
    // A scale of 0 has no inverse, the product of two huge scales overflows to infinity, -3e9 does
    // not fit into a 32-bit integer, and NaN fails each comparison. The red box beside it must
    // come through all of them.
    for (const Place& place : {Place{.scaleX = 0}, Place{.scaleX = huge, .scaleY = huge}, Place{.x = huge},
                               Place{.x = -3e9}, Place{.y = none}, Place{.scaleY = none}}) {
        clip.place = place;
        // A new painter for each place, so that nothing kept from the previous one can hide a
        // failure.
        Painter().paint(root, canvas.surface, canvas.width, canvas.height);
        EXPECT_EQ(canvas.at(125, 25), 0xFF0000u) << place.x << " " << place.scaleX;
    }
}

TEST_F(Painting, WindowOfAnotherShapeGetsBars) {
    // Reaches far beyond the stage on all sides, and the next box crosses its upper edge. Neither
    // may spill into the bars.
    add(root, box({-500, -500, 1500, 1500}, 0xFFFFFF));
    add(root, box({390, -20, 410, 20}, 0xFFFFFF));
    const Canvas tall(700, 900);
    painter.paint(root, tall.surface, 700, 900);
    const Stage::Fit fit = Stage::fit(700, 900);
    // The width decides, as 700 / 800 is less than 900 / 500. The picture is then 437.5 pixels
    // high, which is why the row at 436 is still white and the one at 438 is black.
    EXPECT_EQ(fit.scale, 0.875);
    EXPECT_EQ(tall.at(350, int(fit.top) - 1), 0u);
    EXPECT_EQ(tall.at(0, int(fit.top)), 0xFFFFFFu);
    EXPECT_EQ(tall.at(699, int(fit.top) + 436), 0xFFFFFFu);
    EXPECT_EQ(tall.at(350, int(fit.top) + 438), 0u);

    const Canvas uneven(803, 600);  // 803 / 800 * 800 is a little less than 803
    painter.paint(root, uneven.surface, 803, 600);
    EXPECT_EQ(uneven.at(802, 300), 0xFFFFFFu);
}

// A clip that moves slowly is painted exactly where it is, so that it doesn't tremble. One that moves fast is
// painted on whole pixels, so that it looks the same everywhere.
TEST_F(Painting, SlowClipsMoveSmoothlyAndFastOnesByWholePixels) {
    for (const double step : {0.3, 1.3, 5.3}) {
        Node& clip = add(root, box({0, 0, 20, 20}, 0xFFFFFF));
        clip.placeWritten = true;
        paint();
        for (int frame = 1; frame <= 20; frame++) {
            clip.place.x = frame * step;
            paint();
            // Finds the right edge of the box from the brightness of the two pixels around it.
            // With the edge at 20.3, pixel 19 is full and pixel 20 about 0.3 bright, which gives
            // 19 + 1.3 = 20.3. On whole pixels both are either full or black, and the sum is a
            // whole number.
            const int edge = int(clip.place.x + 20);
            const double seen =
                edge - 1 + ((canvas.at(edge - 1, 10) & 255) + (canvas.at(edge, 10) & 255)) / 255.0;
            if (step < 2)
                EXPECT_NEAR(seen, clip.place.x + 20, 0.15) << "by " << step;
            else
                EXPECT_EQ(seen, std::round(seen)) << "by " << step;
        }
        // The next round adds its own box to the same root, and this one would disturb the
        // measurement.
        clip.visible = false;
    }
}

// While a room grows, it is painted once and then scaled. Its things must still show where they are, and
// changes in it must show, too. Once it stops growing, it must be as sharp as ever.
TEST_F(Painting, ZoomShowsWhatARoomDoesMeanwhile) {
    Node& room = add(root, box({0, 0, 800, 500}, 0x203040));
    // The mask leaves only the part from 310 to 330 visible, so the left edge to look for is at
    // 310.
    Node& thing = add(room, box({300, 200, 340, 240}, 0xFFFFFF));
    Node& mask = add(room, box({310, 200, 330, 240}, 0));
    thing.mask = &mask;
    mask.masking = &thing;
    room.placeWritten = true;
    paint();
    for (int step = 1; step <= 25; step++) {
        const double scale = 1 + step * 0.08;
        // The room grows from 1.08 to 3 times its size. In step 10 the scale is 1.8 and x is -200,
        // so the edge at 310 is found at 358.
        room.place = {.x = -20.0 * step, .y = -10.0 * step, .scaleX = scale, .scaleY = scale};
        // Hides the thing for a single step, to see that a change inside the room shows at once
        // while it is still growing, and that the thing comes back afterwards.
        thing.visible = step != 20;
        painter.beginFrame();
        paint();
        const int left = int(room.place.x + 310 * scale), y = int(room.place.y + 220 * scale);
        // Stays 4 pixels away from the edge on both sides, because a scaled picture may be blurred
        // right at it.
        EXPECT_EQ(canvas.at(left - 4, y), 0x203040u) << "in step " << step;
        EXPECT_EQ(canvas.at(left + 4, y), thing.visible ? 0xFFFFFFu : 0x203040u) << "in step " << step;
    }
    // One more frame with the room at rest. The result must now match a fresh painting byte for
    // byte, with no trace of the scaled picture.
    painter.beginFrame();
    paint();
    const Canvas fresh;
    Painter().paint(root, fresh.surface, fresh.width, fresh.height);
    // Compares the canvas in one piece, which works because rows of 4-byte pixels have no padding
    // between them.
    EXPECT_EQ(std::memcmp(canvas.row(0), fresh.row(0), size_t(fresh.width) * fresh.height * 4), 0);
}

// The time limit is over at once, so each call draws a single shape of the picture.
TEST_F(Painting, PictureDrawnInPiecesIsWhole) {
    Picture picture;
    for (const Rect& r : {Rect{0, 0, 40, 40}, Rect{20, 20, 60, 60}, Rect{50, 0, 80, 30}})
        picture.add(box(r, 0x8090A0)->items()[0]);
    const Look look{.matrix = unmoved, .picture = &picture};
    Images images;
    images.beginPainting();
    Image& image = images.find(1);
    image.ink = look.ink();
    // Starts at 1 because the call that finishes the picture ends the loop without being counted.
    // Three shapes therefore take three calls.
    int calls = 1;
    while (!images.draw(image, look, Images::Clock::now())) calls++;
    EXPECT_EQ(calls, 3);

    cairo_t* on = cairo_create(canvas.surface);
    // The image covers just the inked area, so it has to be put at the upper left corner of that
    // area.
    cairo_set_source_surface(on, image.surface, image.ink.left, image.ink.top);
    cairo_paint(on);
    cairo_destroy(on);
    add(root, std::make_shared<Picture>(picture));
    const Canvas fresh;
    Painter().paint(root, fresh.surface, fresh.width, fresh.height);
    // These points lie in the first shape, in the overlap of the first two, in the second, in the
    // third and outside all of them.
    for (const auto& [x, y] : {std::pair(10, 10), {30, 30}, {55, 55}, {70, 10}, {70, 40}})
        EXPECT_EQ(canvas.at(x, y), fresh.at(x, y)) << x << " " << y;
}

// Painting only what has changed must give exactly the same picture as painting everything.
TEST_F(Painting, RepaintsEveryChange) {
    // A fixed seed gives the same numbers in each run, so a failure comes back in the same turn.
    std::mt19937 random(7);
    auto upTo = [&](int n) { return int(random() % n); };
    auto colour = [&] { return unsigned(random() & 0xFFFFFF); };

    add(root, box({0, 0, 800, 500}, 0x203040));
    // Holds the parts as well as the clips around them, so that the changes below hit both levels.
    // The root is left out, so a chosen node has a parent.
    std::vector<Node*> clips;
    for (int i = 0; i < 6; i++) {
        Node& clip = add(root);
        clip.place = {.x = 100.0 * i, .y = 100.0 + upTo(200)};
        for (int k = 0; k < 3; k++)
            clips.push_back(&add(clip, box({0, 0, 20.0 + upTo(90), 20.0 + upTo(90)}, colour())));
        if (i % 2 == 0) {
            TextLook look;
            look.text = "Лупа";
            clips.push_back(&add(clip));
            clips.back()->text = std::make_unique<TextState>(look);
        }
        clips.push_back(&clip);
    }
    const Canvas window;  // is handed only what was painted
    // Copies nothing but the areas that were reported. If the painter changes a pixel without
    // reporting it, the window keeps the old one and the comparison fails. Right and bottom are
    // just past the area.
    const auto handOver = [&](const std::vector<Pixels>& areas) {
        for (const Pixels& area : areas)
            for (int y = area.top; y < area.bottom; y++)
                std::copy(canvas.row(y) + area.left, canvas.row(y) + area.right, window.row(y) + area.left);
    };
    handOver(paint());
    // Painting again without a change must report no area at all.
    EXPECT_TRUE(paint().empty()) << "nothing has changed";

    for (int turn = 0; turn < 300; turn++) {
        Node& clip = *clips[upTo(int(clips.size()))];
        switch (upTo(9)) {
            case 0:
                // Moves by -2 to about 2.1 in sevenths, so that most places fall between whole
                // pixels.
                clip.place.x += upTo(30) / 7.0 - 2;
                break;
            case 1:
                clip.place.rotation += upTo(40) - 20;
                break;
            case 2:
                clip.place.scaleX = -clip.place.scaleX;
                break;
            case 3:
                // Gives 0, 0.25, 0.5, 0.75 or 1, so clips also vanish and become solid.
                clip.alpha = upTo(5) / 4.0;
                break;
            case 4:
                clip.visible = !clip.visible;
                break;
            case 5:
                // Changes what covers what without changing any of the nodes themselves.
                std::swap(clip.parent->children.front(), clip.parent->children.back());
                break;
            case 6:
                if (clip.text) clip.text->text += "!";
                clip.glow = {colour(), double(upTo(5))};
                break;
            case 7:
                clip.drawn.clear();
                clip.drawn.add(box({-9, -9, 9.0 + upTo(40), 30}, colour())->items()[0]);
                break;
            case 8:
                // A masked clip loses its mask. Another one gets a random mask, unless that node
                // already masks something or is the clip itself.
                if (clip.mask) {
                    // The right side is evaluated first, so clip.mask still points to the mask
                    // when its end of the link is cleared.
                    clip.mask = clip.mask->masking = nullptr;
                } else if (Node& mask = *clips[upTo(int(clips.size()))]; !mask.masking && &mask != &clip) {
                    clip.mask = &mask;
                    mask.masking = &clip;
                }
                break;
        }
        handOver(paint());
        const Canvas fresh;
        Painter().paint(root, fresh.surface, fresh.width, fresh.height);
        // Stops at the first difference, since a stale area would stay in the window and make
        // later turns fail as well.
        ASSERT_EQ(std::memcmp(window.row(0), fresh.row(0), size_t(fresh.width) * fresh.height * 4), 0)
            << "in turn " << turn;
    }
}

}  // namespace
