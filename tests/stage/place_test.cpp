/*
 * Checks where clips are and how large they are: converting points and rectangles between clips,
 * hitting shapes, setting sizes, and measuring text and masks. Most tests share a fixture with a
 * flag in a mirrored room, whose expected numbers can be worked out by hand. Both clips are made
 * invisible there, since measuring must not depend on being seen.
 */
#include <gtest/gtest.h>

#include "art.h"
#include "stage/outline.h"

namespace {

// Leaves a hundredth of a pixel for rounding in the rotated and mirrored matrices.
void expectRect(const Rect& found, const Rect& wanted) {
    EXPECT_NEAR(found.left, wanted.left, 0.01);
    EXPECT_NEAR(found.top, wanted.top, 0.01);
    EXPECT_NEAR(found.right, wanted.right, 0.01);
    EXPECT_NEAR(found.bottom, wanted.bottom, 0.01);
}

// Gives two of the three sides; filling closes the third. A point lies inside if neither x nor y
// is negative and their sum is at most the size.
Clip::Outline triangle(double size) {
    return {.from = {0, 0}, .segments = {{.to = {size, 0}}, {.to = {0, size}}}, .fill = {0xFF0000, 1}};
}

// A hidden flag of 10 x 4, turned and doubled, in a mirrored room.
struct Place : testing::Test {
    Art art;
    std::unique_ptr<Stage> stage;
    Clip room, flag;

    void SetUp() override {
        const Drawing* cloth = art.add("flag", {frame({box({0, 0, 10, 4})})});
        // The global name is needed, because inside the fixture Place means the fixture itself.
        const ::Place turned{.x = 10, .y = 20, .scaleX = 2, .scaleY = 2, .rotation = 90};
        const Drawing* inside = art.add("room", {frame({clip("flag", cloth, turned)})});
        art.add("root", {frame({clip("room", inside, {.x = 100, .y = 50, .scaleX = -1})})});
        stage = std::make_unique<Stage>(art.setup());
        room = stage->root().child("room");
        flag = room.child("flag");
        room.hide();
        flag.setAlpha(0);
    }
};

TEST_F(Place, IsConvertedThroughMirroredAndRotatedParents) {
    expectRect(flag.bounds(flag), {0, 0, 10, 4});
    // The flag's point (x, y) lies at (10 - 2y, 20 + 2x) in the room, so 10 x 4 becomes 2 to 10
    // across and 20 to 40 down. The mirrored room turns that into 100 - x and 50 + y on the stage,
    // which gives 90 to 98 and 70 to 90.
    expectRect(flag.bounds(room), {2, 20, 10, 40});
    expectRect(flag.stageBounds(), {90, 70, 98, 90});
    expectRect(stage->root().bounds(flag), {0, 0, 10, 4});
    const Point corner = flag.toStage({10, 4});
    EXPECT_NEAR(corner.x, 98, 1e-9);
    EXPECT_NEAR(corner.y, 90, 1e-9);
    const Point back = room.convert({2, 40}, flag);
    EXPECT_NEAR(back.x, 10, 1e-9);
    EXPECT_NEAR(back.y, 4, 1e-9);

    room.setX(0);  // takes effect at once
    expectRect(flag.stageBounds(), {-10, 70, -2, 90});
    // The stage point (-2, 90) is the far corner of the flag now, where its own x is 10.
    stage->pointerMoved({-2, 90});
    EXPECT_NEAR(flag.pointer().x, 10, 1e-9);
}

TEST_F(Place, ShapesAreHitExactlyAndBoundsIncludeTheirEdges) {
    flag.draw(triangle(40));  // on the stage from (90,70) to (170,70) and (90,150)
    const struct {
        Point point;
        bool inBounds, onShape;
    } cases[] = {
        {{91, 71}, true, true},    {{125, 105}, true, true},     {{135, 120}, true, false},
        {{170, 150}, true, false}, {{170.1, 150}, false, false}, {{89, 71}, false, false},
    };
    // The third point is within the bounds but beyond the slanted side: its distances from the
    // corner are 45 and 50, together more than 80. The fourth lies exactly on the corner of the
    // bounds and still counts. The room answers for the shapes of its children.
    for (const auto& c : cases) {
        EXPECT_EQ(flag.boundsContain(c.point), c.inBounds) << c.point.x;
        EXPECT_EQ(flag.shapeContains(c.point), c.onShape) << c.point.x;
        EXPECT_EQ(room.shapeContains(c.point), c.onShape) << c.point.x;
    }
    flag.clearDrawing();
    EXPECT_FALSE(flag.shapeContains({125, 105}));
}

TEST_F(Place, SettingASizeScalesAndKeepsTheMirroring) {
    flag.setRotation(0);
    flag.setScaleX(-3);
    // The flag is 10 wide, so 40 needs a scale of 4, and the sign stays negative.
    flag.setWidth(40);
    EXPECT_DOUBLE_EQ(flag.scaleX(), -4);
    flag.setWidth(0);
    EXPECT_DOUBLE_EQ(flag.width(), 0);
    // The width is worked out from the drawing, not from the current scale, so it can come back
    // from 0, and the mirroring is still known.
    flag.setWidth(25);  // 0 and back
    EXPECT_DOUBLE_EQ(flag.scaleX(), -2.5);
    flag.setHeight(2);
    EXPECT_NEAR(flag.height(), 2, 1e-9);
    room.setWidth(50);  // the width of what is in it now
    EXPECT_NEAR(room.width(), 50, 0.01);

    // Drawings can be added after the stage was built, and make still finds them.
    art.add("dot", {frame({})});
    Clip empty = stage->make("dot", "empty");
    // Nothing is drawn in it, so there is no width to scale and the call changes nothing.
    empty.setWidth(9);
    EXPECT_EQ(empty.scaleX(), 1);
}

TEST_F(Place, BoundsLeaveOutShadowsAndWhatIsMasked) {
    Piece shadow = box({0, 0, 100, 100}),
          window = clip("window", art.add("wall", {frame({box({0, 0, 50, 50})})}));
    shadow.paintOnly = true;
    window.hole = rectangle({10, 10, 20, 20});
    const Drawing* dot = art.add("dot", {frame({})});
    art.add("house", {frame({shadow, window, clip("far", dot, {.x = -500})})});
    Clip house = stage->make("house", "house");
    // The shadow is only painted, the wall counts no further than its hole, and the empty clip at
    // -500 does not stretch the bounds.
    expectRect(house.stageBounds(), {10, 10, 20, 20});
    EXPECT_TRUE(house.shapeContains({15, 15}));
    EXPECT_FALSE(house.shapeContains({30, 30}));

    Clip far = house.child("far");  // nothing is drawn in it
    // An empty clip has bounds without a size, at its own place.
    EXPECT_EQ(far.stageBounds().centre(), (Point{-500, 0}));
    EXPECT_FALSE(far.touches(house));

    Clip left = stage->make("wall", "left"), right = stage->make("wall", "right");
    // Both walls are 50 wide, so they share just an edge here. Unlike a point on the edge of the
    // bounds, that does not count.
    right.setX(50);
    EXPECT_FALSE(left.touches(right));  // side by side is not enough
    right.setX(49.9);
    EXPECT_TRUE(left.touches(right));
}

TEST_F(Place, TightBoundsSurroundThePaintedPixels) {
    art.add("dot", {frame({})});
    Clip sign = room.add(stage->make("dot", "sign"));  // the room is mirrored
    sign.setPlace({10, 5});
    sign.draw(Clip::Outline::rect({0, 0, 60, 40}, {0xFFFFFF, 1}));
    sign.draw(Clip::Outline::rect({20, 10, 30, 25}, {0xFF0000, 1}));
    // A point of the sign lies at 90 - x and 55 + y on the stage. The whole sign is therefore 30
    // to 90 across, and the tight bounds shrink to the red rectangle, 60 to 70.
    expectRect(sign.stageBounds(), {30, 55, 90, 95});
    expectRect(sign.tightVisibleBounds(), {60, 65, 70, 80});
    // The room is hidden from the start, which did not prevent the measurement. Hiding the sign
    // itself makes it fall back to the plain bounds.
    sign.hide();
    EXPECT_EQ(sign.tightVisibleBounds(), sign.stageBounds())
        << "a hidden clip has no painted pixels to measure";
}

TEST_F(Place, HandleToNothingIsHarmless) {
    Clip none = stage->root().child("nowhere").child("deeper");
    EXPECT_FALSE(none.visible() || none.shapeContains({}) || none.boundsContain({}) || none.touches(room));
    EXPECT_EQ(none.path(), "U");
    none.setWidth(3);
    none.setText("x");
    // Must not take the room away from its parent, which is checked below.
    none.add(room);
    EXPECT_FALSE(none.goTo(1, Then::play) || none.has("Task") || none.call("Start"));
    EXPECT_EQ(room.parent(), stage->root());
    EXPECT_FALSE(Stage({}).root().draws("mcDoor"));  // this stage has no drawings
}

TEST(TextField, WidensUntilItIsFlatEnough) {
    Art art;
    TextLook look{.text = "", .fontSize = 15, .width = 60};
    art.add("root", {frame({text("txtPopUp", look)})});
    Stage stage(art.setup());
    Clip field = stage.root().child("txtPopUp");
    field.setText("Where am I? And why am I here, of all places?");
    EXPECT_EQ(field.width(), 60);
    EXPECT_GT(field.lines(), 3);
    // Widening lowers the number of lines and so the height, until the field is 2.5 times as wide
    // as it is high. The limit of 500 steps ends the loop if that never happens.
    for (int i = 0; i < 500 && field.width() < 2.5 * field.height(); i++) field.setWidth(field.width() + 1);
    EXPECT_GE(field.width(), 2.5 * field.height());
    EXPECT_LT(field.width(), 250);

    const double line = field.height() / field.lines();
    // One and a half lines down is the middle of the second line, which has the number 1. Beside
    // the field the answer is -1.
    EXPECT_EQ(field.lineAt({5, 1.5 * line}), 1);
    EXPECT_EQ(field.lineAt({field.width() + 1, 1.5 * line}), -1);
    field.setWrap(false);
    EXPECT_EQ(field.lines(), 1);
}

TEST(Masks, OneClipMasksOneOther) {
    Art art;
    const Drawing* dot = art.add("dot", {frame({})});
    art.add("root", {frame({clip("a", dot), clip("b", dot), clip("hole", dot)})});
    Stage stage(art.setup());
    Clip a = stage.root().child("a"), b = stage.root().child("b"), hole = stage.root().child("hole");
    a.setMask(hole);
    // A clip can mask one other at a time, so b takes the mask over and a is left without one.
    b.setMask(hole);
    EXPECT_FALSE(a.mask());
    EXPECT_EQ(b.mask(), hole);
    EXPECT_EQ(stage.shown(), "a 1 at 0 0\nb 1 at 0 0\n");  // the mask itself is not painted
    // An empty handle removes the mask, and the clip that served as one is painted again.
    b.setMask({});
    EXPECT_EQ(stage.shown(), "a 1 at 0 0\nb 1 at 0 0\nhole 1 at 0 0\n");
}

}  // namespace
