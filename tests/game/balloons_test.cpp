#include "dialogs/balloons.h"

#include "dialogs/balloon_place.h"
#include "game.h"
#include "inventory/inventario.h"

namespace {

// A balloon of 220 × 80; `place` begins with what it belongs to.
TEST(Balloons, StandBesideWhatTheyBelongTo) {
    constexpr Rect head{398, 200, 402, 206}, box{115, 365, 170, 425}, figure{380, 200, 420, 350};
    const struct {
        const char* what;
        BalloonPlace place;
        Point corner;
    } cases[] = {
        {"on the mark over the head", {head, "PANEL", true}, {290, 127.1}},
        {"where the script puts it", {head, "PANEL", true, "MID;LEFT"}, {398, 163}},
        {"under the mark's upper edge", {head, "PANEL", true, "TOP;RIGHT"}, {182, 201.1}},
        {"a position that isn't two words", {head, "PANEL", true, "MID"}, {290, 127.1}},
        {"over a thing", {head, "PANEL"}, {290, 110}},
        {"the name of a thing overlaps it a little", {head, "DRAG"}, {290, 130}},
        {"over a box of the upper row", {box, "INV", false, "", "UP"}, {32.5, 330}},
        {"over a box of the lower row", {box, "INV", false, "", "DOWN"}, {32.5, 340}},
        {"shifted by the script", {head, "PANEL", true, "", "", {-120, 40}}, {170, 167.1}},
        {"beyond the right edge it ends 10 inside", {{720, 200, 730, 206}, "PANEL", true}, {570, 127.1}},
        {"5 inside is inside", {{680, 200, 690, 206}, "PANEL", true}, {575, 127.1}},
        {"left edge", {{20, 200, 30, 206}, "PANEL", true}, {10, 127.1}},
        {"upper edge", {{398, 40, 402, 46}, "PANEL", true}, {290, 10}},
        {"lower edge, by a shift", {head, "PANEL", true, "", "", {0, 400}}, {290, 410}},
        {"in the middle of the stage", {.anchor = head, .source = "PANEL", .centre = Point{400, 180}}, {290, 140}},

        {"no room above: to the side that has more",
         {.anchor = {100, 20, 140, 170}, .source = "PANEL", .adjust = true},
         {140, 10}},
        {"no room above: behind the hero's back",
         {.anchor = {300, 20, 340, 170}, .source = "PANEL", .adjust = true, .facing = "RIGHT"},
         {80, 10}},
        {"talkers: the hero's words behind his back",
         {.anchor = figure, .source = "DIALOG", .adjust = true, .facing = "RIGHT"},
         {202, 110}},
        {"talkers: those of the other on the other side",
         {.anchor = figure, .source = "DIALOG", .adjust = true, .heroSpeaks = false, .facing = "RIGHT"},
         {378, 110}},
        {"off the face, upwards",
         {.anchor = {398, 210, 402, 216}, .source = "PANEL", .onAnchor = true, .adjust = true, .figure = figure},
         {290, 110}},
        {"off the face, sideways where there is no room above",
         {.anchor = {398, 60, 402, 66}, .source = "PANEL", .onAnchor = true, .adjust = true, .figure = Rect{380, 40, 420, 190}},
         {135, 10}},
    };
    for (const auto& c : cases) {
        const Rect balloon = c.place.of({0, 0, 220, 80});
        EXPECT_NEAR(balloon.left, c.corner.x, 1e-9) << c.what;
        EXPECT_NEAR(balloon.top, c.corner.y, 1e-9) << c.what;
        EXPECT_NEAR(balloon.width(), 220, 1e-9) << c.what;
        EXPECT_NEAR(balloon.height(), 80, 1e-9) << c.what;
    }
}

}  // namespace
