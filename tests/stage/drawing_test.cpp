/*
 * Checks how SVG files become drawings with sections, frames and pieces, which files are refused
 * and with what message, and how a Picture is measured, hit and painted. The reading tests write a
 * body with ArtFolder, read it, and compare the short text that describe makes of the result, so
 * that a failure shows all frames at once. The picture tests take the first piece of the first
 * frame and ask its Picture directly. Since a file is read when it is first asked for, it has to
 * be written before that.
 */
#include "stage/drawing.h"

#include <gtest/gtest.h>

#include <array>
#include <cmath>

#include "art_folder.h"
#include "stage/stage.h"
#include "stage/value.h"

namespace {

// Writes just what differs from the defaults, so an unmoved, visible clip is merely its name. A
// shape is "#" and nothing else, which means that its place or fading can't be checked this way.
std::string describe(const Piece& piece) {
    if (piece.kind == Clip::Kind::shape) return "#";
    std::string text = piece.name;
    const Place& p = piece.place;
    // One coordinate that isn't 0 is enough to print both, as in "@3,0"; the scale below works the
    // same way.
    if (p.x != 0 || p.y != 0) text += "@" + numberText(p.x) + "," + numberText(p.y);
    if (p.scaleX != 1 || p.scaleY != 1) text += "*" + numberText(p.scaleX) + "," + numberText(p.scaleY);
    if (p.rotation != 0) text += "/" + numberText(p.rotation);
    if (piece.alpha != 1) text += " alpha " + numberText(piece.alpha);
    if (!piece.visible) text += " hidden";
    if (piece.paintOnly) text += " paint";
    if (piece.hole) text += " cut";
    return text;
}

// "label{mark}: children | next frame"
std::string describe(const Drawing& drawing) {
    std::string text;
    for (const Frame& frame : drawing.frames()) {
        // The first frame is recognized by its address, which needs frames() to return the same
        // array at every call.
        if (&frame != &drawing.frames()[0]) text += " | ";
        text += frame.label;
        for (const std::string& mark : frame.marks) text += "{" + mark + "}";
        text += ":";
        for (const Piece& piece : *frame.pieces) text += " " + describe(piece);
    }
    return text;
}

// Returns the first piece of that name, as a reference into the drawing. A missing name throws, so
// the test fails with the name in its message instead of following a null pointer.
const Piece& childOf(const Drawing& drawing, const std::string& name, size_t frame = 0) {
    for (const Piece& piece : *drawing.frames()[frame].pieces)
        if (piece.name == name) return piece;
    throw std::runtime_error("no child " + name);
}

// A picture without any extent has no bounds and comes back as an empty Rect, which then fails the
// comparison with real numbers.
Rect boundsOf(const Picture& picture, const cairo_matrix_t& to = unmoved) {
    return picture.bounds(to).value_or(Rect{});
}

// The tolerance leaves room for expected values rounded to three digits and for curves that are
// measured approximately.
void expectNear(const Rect& r, double left, double top, double right, double bottom) {
    EXPECT_NEAR(r.left, left, 0.06);
    EXPECT_NEAR(r.top, top, 0.06);
    EXPECT_NEAR(r.right, right, 0.06);
    EXPECT_NEAR(r.bottom, bottom, 0.06);
}

}  // namespace

TEST(Drawing, ReadsTheContentsOfAClip) {
    // Names count from the last dot, a label wins over an id, and a group such as layer1 hands its
    // children to the clip around it. Places are worked out through all groups: translate(10 0)
    // scale(2) around translate(1 1) gives x = 10 + 2 * 1 = 12 and y = 2 * 1 = 2. Turning by 90
    // around (10, 0) takes the origin to (10, -10). A use adds its x and y inside its own
    // transform, so 3,4 under scale(2) becomes 6,8. Mirroring both axes reads as a rotation by
    // 180, mirroring one as a negative scale.
    const std::pair<const char*, const char*> cases[] = {
        // Names, and groups that only hold things together.
        {R"svg(<g id="a.b.mcDoor"/><g id="btnPlay"/><g id="move"/><g id="layer1"><g id="mcKey"/></g>)svg",
         ": mcDoor btnPlay mcKey"},
        {R"svg(<g id="g55" inkscape:label="mcDoor"/><g id="mcOld" inkscape:label="mcNew"/>)svg",
         ": mcDoor mcNew"},
        // All plain drawing between two clips is one shape.
        {R"svg(<path d="M0 0H9V9Z"/><g><circle r="3"/></g><g id="mcA"/><rect width="4" height="4"/>)svg",
         ": # mcA #"},
        {R"svg(<path d="M0 0H9V9Z" display="none"/><g id="mcA"/><g/>)svg", ": mcA"},
        // Places.
        {R"svg(<g id="mcA" transform="translate(23 25) rotate(-32) scale(.82)"/>)svg",
         ": mcA@23,25*0.82,0.82/-32"},
        {R"svg(<g id="mcA" transform="scale(-1 1)"/><g id="mcB" transform="matrix(-1 0 0 -1 5 0)"/>)svg",
         ": mcA*-1,1 mcB@5,0/180"},
        {R"svg(<g id="mcA" transform="scale(2 -1)"/><g id="mcB" transform="rotate(90 10 0)"/>)svg",
         ": mcA*2,-1 mcB@10,-10/90"},
        {R"svg(<g transform="translate(10 0) scale(2)"><g id="mcA" transform="translate(1 1)"/></g>)svg",
         ": mcA@12,2*2,2"},
        // How it is seen.
        {R"svg(<g id="mcA" opacity="0"/><g id="mcB" style="opacity:.5;display:none"/>)svg",
         ": mcA alpha 0 mcB alpha 0.5 hidden"},
        {R"svg(<g display="none"><g id="mcA"/></g><g pointer-events="none"><g id="mcB"/></g>)svg",
         ": mcA hidden mcB paint"},
        {R"svg(<defs><clipPath id="h"><path d="M0 0H9V9Z"/></clipPath></defs><g id="mcA" clip-path="url(#h)"/>)svg",
         ": mcA cut"},
        // Groups that are used.
        {R"svg(<defs><g id="head"/></defs><use id="mcA" href="#head" x="3" y="4" transform="scale(2)"/>)svg",
         ": mcA@6,8*2,2"},
        {R"svg(<defs><g id="pair"><g id="mcEye"/></g></defs><use href="#pair" x="3"/>)svg", ": mcEye@3,0"},
    };
    for (const auto& [body, expected] : cases) {
        // Each body gets a new folder, because they all use the same file name and an ArtFolder
        // keeps the Drawings from its first read.
        ArtFolder art;
        art.draw("mcTest.svg", body);
        EXPECT_EQ(describe(art.read()), expected) << body;
    }
}

TEST(Drawing, ReadsFrames) {
    // Content outside the frames shows in all of them. With data-run 5, poses held for 2 and 1
    // frames give A A B A A, and the last frame reports the end. In the sound case the poses begin
    // at 0 and 4 and repeat after 6 frames. Growl comes 1 after its pose and whoosh 3 before its
    // own, so both fall on 1 and again on 7. The second whoosh counts although its pose would
    // begin at 10, past the run of 8. A Walk_ animation ends with a walk mark in place of the
    // report.
    const std::pair<const char*, const char*> cases[] = {
        {R"svg(<g id="mcAll"/><g class="frame" id="mcTest.Normal"/><g class="frame" id="mcTest.Open"><g id="mcB"/></g>)svg",
         "Normal{rest}: mcAll | Open: mcAll mcB"},
        // What stands before and after the frames keeps its order.
        {R"svg(<g id="mcA"/><g class="frame"><g id="mcB"/></g><g class="frame" style="display:none"><g id="mcC"/></g><g id="mcD"/>)svg",
         "{rest}: mcA mcB mcD | : mcA mcC mcD"},
        {R"svg(<g id="layer1"><g class="frame" id="g12"/><g class="frame" id="Off"/></g>)svg",
         "{rest}: | Off:"},
        // The poses of an animation repeat until it has all its frames.
        {R"svg(<g class="frame" id="Normal"/>
            <g class="frame" id="Open" data-run="5" data-hold="2"><g id="mcA"/></g><g class="frame"><g id="mcB"/></g>
            <g class="frame" id="Shut"/>)svg",
         "Normal{rest}: | Open: mcA | : mcA | : mcB | : mcA | {report}: mcA | Shut:"},
        // A sound belongs to its pose: it repeats with the pose, at the same distance from it.
        {R"svg(<g class="frame" id="Lit" data-sound="match"/>
            <g class="frame" id="Hit" data-run="8" data-hold="4" data-sound="growl 1"/>
            <g class="frame" data-hold="2" data-sound="whoosh -3"/>)svg",
         "Lit{rest}{sound match}: | Hit: | {sound growl}{sound whoosh}: | : | : | : | : | : | "
         "{sound growl}{sound whoosh}{report}:"},
        {R"svg(<g class="frame" id="Stand_Front"/><g class="frame" id="Walk_Front" data-run="2"/>)svg",
         "Stand_Front{rest}: | Walk_Front: | {walk Front}:"},
    };
    for (const auto& [body, expected] : cases) {
        ArtFolder art;
        art.draw("mcTest.svg", body);
        EXPECT_EQ(describe(art.read()), expected) << body;
    }
}

TEST(Drawing, ReadsLoopsAndScriptsOfClips) {
    ArtFolder art;
    // A looping clip gets no rest mark on its first frame, unlike mcWord, whose two frames are
    // poses to choose from. Its own hold of 2 and the default of 1 make three frames.
    art.draw("mcTest.svg", R"svg(
        <g id="mcFire" data-loop="yes"><g class="frame" data-hold="2"/><g class="frame"/></g>
        <g id="mcWord" data-script="language"><g class="frame" id="English"/><g class="frame" id="Ruso"/></g>
        <g id="mcBox" data-script="variable NOTES"/>)svg");
    Drawings drawings(art.folder);
    // Clips inside a file have symbols of their own, made of the file's name, a dot and the clip's
    // name.
    EXPECT_TRUE(drawings.find("mcTest.mcFire")->loops);
    EXPECT_EQ(describe(*drawings.find("mcTest.mcFire")), ": | : | :");
    EXPECT_EQ(describe(*drawings.find("mcTest.mcWord")), "English{rest}{language}: | Ruso:");
    EXPECT_EQ(describe(*drawings.find("mcTest.mcBox")), "{variable NOTES}:");
}

TEST(Drawing, CountsTheFramesOfEachSectionForItself) {
    ArtFolder art;
    // A section begins at the frame that carries data-section, so End is frame 0 of the second
    // one. The clip mcMain stands outside the frames and has to appear in both sections.
    art.draw("root.svg", R"svg(<g id="mcMain"/><g class="frame" id="Play"/><g class="frame" id="Pause"/>
        <g class="frame" id="End" data-section="Scene 2"/>)svg");
    const Drawing& root = art.read("root");
    ASSERT_EQ(root.sections.size(), 2u);
    EXPECT_EQ(root.sections[1].name, "Scene 2");
    ASSERT_EQ(root.frames(1).size(), 1u);
    EXPECT_EQ(root.frames(1)[0].label, "End");
    EXPECT_EQ(root.frames(1)[0].pieces->at(0).name, "mcMain");
}

// A clip keeps its state as long as its frames show the same drawing.
TEST(Drawing, SharesADrawingBetweenItsUses) {
    ArtFolder art;
    // The ids differ, as they must within one file, but the part after the dot makes all three the
    // same clip mcHead. The first two show the group front and differ merely in place.
    art.draw("mcFox.svg", R"svg(
        <defs><g id="front"><g id="front.mcEye"/></g><g id="side"/></defs>
        <g class="frame"><use id="a.mcHead" href="#front" y="1"/></g>
        <g class="frame"><use id="b.mcHead" href="#front" y="2"/></g>
        <g class="frame"><use id="c.mcHead" href="#side"/></g>)svg");
    art.draw(
        "mcDen.svg",
        R"svg(<image id="mcReynard" href="shared/mcCub.svg" x="-5" y="-10" width="800" height="500"/>)svg");
    art.draw("shared/mcCub.svg", "<g id='mcPaw'/>");
    Drawings drawings(art.folder);
    const Drawing& fox = *drawings.find("mcFox");
    const Drawing* head = childOf(fox, "mcHead", 0).drawing;
    // Pointers are compared, not contents: two equal copies of the drawing would not do.
    EXPECT_EQ(childOf(fox, "mcHead", 1).drawing, head);
    EXPECT_NE(childOf(fox, "mcHead", 2).drawing, head);
    // The symbol comes from the group that is shown, not from the use that shows it, so all uses
    // of front can share one drawing.
    EXPECT_EQ(head->symbol, "mcFox.front");
    EXPECT_EQ(childOf(*head, "mcEye").drawing->symbol, "mcFox.front.mcEye");
    EXPECT_EQ(drawings.find("mcFox.front"), head);

    // The drawing is found by its file name alone, without the folder shared. The image's width
    // and height equal the size of the viewBox, so no scale appears in the description below.
    EXPECT_EQ(childOf(*drawings.find("mcDen"), "mcReynard").drawing, drawings.find("mcCub"));
    EXPECT_EQ(describe(*drawings.find("mcDen")), ": mcReynard@-5,-10");
    // A missing file and a missing clip in an existing file both give null, not an error.
    EXPECT_EQ(drawings.find("mcWolf"), nullptr);
    EXPECT_EQ(drawings.find("mcFox.mcTail"), nullptr);
}

TEST(Drawing, PlacesTextByItsCorner) {
    ArtFolder art;
    // The size stands on the first tspan alone and the text is split over two; the look has to
    // join the words and take the 20 from there.
    art.draw("mcTest.svg", R"svg(
        <text id="txtA" x="100" y="50" text-anchor="middle" fill="#f00" style="inline-size:80px" data-glow="#000 4"
              ><tspan x="100" y="50" style="font-size:20px">Two </tspan><tspan>words</tspan></text>)svg");
    const Piece text = childOf(art.read(), "txtA");
    EXPECT_EQ(text.kind, Clip::Kind::text);
    // With the anchor in the middle, x = 100 is the centre of a box 80 wide, so its left edge is
    // 100 - 80 / 2 = 60.
    EXPECT_EQ(text.place.x, 60);
    // The exact height depends on the font that is installed, so y is held merely between 20 and
    // 36.
    EXPECT_LT(text.place.y, 50 - 14);  // above the baseline by the height of a capital and more
    EXPECT_GT(text.place.y, 50 - 30);
    EXPECT_EQ(*text.look, (TextLook{"Two words", 20, 0xff0000, TextLook::Align::middle, 80, {0, 4}}));
}

TEST(Drawing, RefusesWhatTheGameCannotShow) {
    // Nests 100,000 groups: the outer loop writes all opening tags first, then all closing ones.
    // The reader has to stop with a message before its recursion uses up the stack.
    std::string deep;
    for (const char* group : {"<g>", "</g>"})
        for (int i = 0; i < 100'000; ++i) deep += group;
    const std::pair<const char*, const char*> cases[] = {
        {deep.c_str(), "too many groups inside one another"},
        {R"svg(<rect filter="url(#blur)"/>)svg", "2: mcTest: filter"},
        {R"svg(<rect style="mask:url(#m)"/>)svg", "2: mcTest: mask"},
        {R"svg(<rect fill="url(#pattern1)"/>)svg", "#pattern1 is no gradient"},
        {R"svg(<rect stroke-dasharray="4 -1"/>)svg", "stroke-dasharray=\"4 -1\" can't be read"},
        {R"svg(<rect fill="reddish"/>)svg", "fill=\"reddish\" can't be read"},
        {R"svg(<rect tranform="scale(2)"/>)svg", "tranform=\"scale(2)\" is unknown"},
        {R"svg(<foreignObject/>)svg", "foreignObject"},
        {R"svg(<style>.a{fill:red}</style>)svg", "style sheet"},
        {R"svg(<g transform="skewX(20)"><rect/></g>)svg", "skewing"},
        {R"svg(<g transform="scale(1 2)"><g id="mcA" transform="rotate(30)"/></g>)svg",
         "skewed by the groups around it"},
        {R"svg(<path id="mcA" d="M0 0H9V9Z"/>)svg", "\"mcA\" names a single shape"},
        {R"svg(<path d="M0 0 L 5"/>)svg", "its outline can't be read"},
        {"<g id=\"mcA\">\n<g id=\"a.mcB\"/>\n<g id=\"b.mcB\"/></g>",
         "4: mcTest.mcA.mcB: two clips named \"mcB\""},
        {R"svg(<g id="mcA"/><g id="mcA"/>)svg", "stands twice in the file"},
        {R"svg(<g class="frame" id="a.Open"/><g class="frame" id="b.Open"/>)svg",
         "the label \"Open\" stands twice"},
        {R"svg(<g class="frame"/><g class="frame" id="Open" data-run="1"/>)svg", "at least two frames"},
        {R"svg(<g class="frame" id="Open" data-run="9"/>)svg", "can't begin on frame 1"},
        {R"svg(<g class="frame"/><g class="frame" id="Walk_Front"/>)svg",
         "\"Walk_Front\" must be an animation"},
        {R"svg(<g class="frame"><g class="frame"/></g>)svg", "a frame inside another one"},
        {R"svg(<g class="frame" id="Normal"/><g class="frame"/>)svg", "a frame after a still pose"},
        {R"svg(<g class="frame" data-sound="thud now"/>)svg", "needs a name and perhaps a number of frames"},
        {R"svg(<g class="frame"/><g class="frame" id="Open" data-run="9" data-sound="thud -1"/>)svg",
         "its sound begins before the animation"},
        {R"svg(<g id="mcA" data-script="dance"/>)svg", "data-script=\"dance\" is unknown"},
        {R"svg(<image id="mcA" href="mcGone.svg"/>)svg", "there is no drawing \"mcGone.svg\""},
        {R"svg(<image id="mcA" href="../../mcTest.svg"/>)svg", "there is no drawing"},
        {R"svg(<image id="mcA" href="mcTest.svg"/>)svg", "shows this file again"},
        {R"svg(<use id="mcA" href="#gone"/>)svg", "\"#gone\" is no group"},
        {R"svg(<use href="#gone"/>)svg", "\"#gone\" is not in this file"},
        {R"svg(<g id="a"><use href="#a"/></g>)svg", "shows itself"},
        {R"svg(<g id="a"><use id="mcA" href="#a"/></g><use id="mcB" href="#a"/>)svg", "shows itself"},
        {R"svg(<defs><g id="a"><g class="frame"/></g></defs><use href="#a"/>)svg", "needs a name"},
        {R"svg(<g opacity=".5"><g id="mcA"/></g>)svg", "faded or masked"},
        {R"svg(<g stroke="#f00"><use id="mcA" href="#b"/></g><use id="mcB" href="#b"/><defs><g id="b"/></defs>)svg",
         "different colours or lines"},
        {R"svg(<g id="mcA">)svg", "mcTest.svg:3: mcTest: "},
    };
    for (const auto& [body, expected] : cases) {
        ArtFolder art;
        art.draw("mcTest.svg", body);
        Drawings drawings(art.folder);
        // The file is read within find, so the error is expected from there. A body that is
        // accepted reaches ADD_FAILURE, and an exception of another type leaves the test and fails
        // it.
        try {
            drawings.find("mcTest");
            ADD_FAILURE() << "not refused: " << body;
        } catch (const DrawingError& error) {
            EXPECT_NE(std::string(error.what()).find(expected), std::string::npos) << body << "\n"
                                                                                   << error.what();
        }
    }
}

TEST(Drawing, FrameInAFileOfItsOwnIsReadWhenItIsFirstShown) {
    ArtFolder art;
    // The third frame names a file that can't be read. Making the stage and showing the other
    // frames must work all the same.
    art.draw("root.svg", R"svg(<g class="frame" id="Title"/>
        <g class="frame" id="Game" data-file="game.svg"/><g class="frame" id="Torn" data-file="torn.svg"/>)svg");
    art.draw("game.svg",
             R"svg(<g id="mcRoom"><g class="frame"/><g class="frame" id="Lit"><g id="mcLamp"/></g></g>)svg");
    art.draw("torn.svg", R"svg(<rect fill="reddish"/>)svg");
    Stage stage({.art = art.folder});
    Clip root = stage.root();
    // The frame Game holds mcRoom, but its file has not been read yet, so the root doesn't know of
    // the clip.
    EXPECT_FALSE(root.draws("mcRoom"));
    root.goTo("Game", Then::stop);
    EXPECT_TRUE(root.child("mcRoom"));
    // True although mcLamp stands in the second frame of mcRoom: draws asks what the drawing
    // contains, while child asks what is there now.
    EXPECT_TRUE(root.draws("mcRoom.mcLamp"));
    root.goTo("Title", Then::stop);
    EXPECT_FALSE(root.child("mcRoom"));
    try {
        // The file is read here, so the error comes out of goTo, with the file, the line and the
        // symbol in front of the reason.
        root.goTo("Torn", Then::stop);
        ADD_FAILURE() << "not refused";
    } catch (const DrawingError& error) {
        EXPECT_NE(std::string(error.what()).find("torn.svg:2: torn: fill=\"reddish\""), std::string::npos);
    }
}

TEST(Drawing, IgnoresWhatADrawingProgramAdds) {
    ArtFolder art;
    // Uses write instead of draw, as the test needs a root element and an XML header of its own.
    // An unused filter in defs and filter:none are accepted, whereas a filter that is applied is
    // refused in the test above.
    art.write("mcTest.svg", R"svg(<?xml version="1.0" encoding="UTF-8" standalone="no"?>
<svg viewBox="0 0 800 500" version="1.1" id="svg5" inkscape:version="1.2" sodipodi:docname="a.svg"
     xmlns:inkscape="i" xmlns:sodipodi="s" xmlns="http://www.w3.org/2000/svg">
<sodipodi:namedview id="namedview7"><inkscape:grid id="grid1"/></sodipodi:namedview>
<defs id="defs2"><filter id="unused"/><inkscape:path-effect id="e"/></defs><metadata id="m"/>
<g inkscape:label="Layer 1" inkscape:groupmode="layer" id="layer1" style="display:inline">
<path id="path7" sodipodi:nodetypes="cc" d="m 1,2 h 3 v 4 z"
      style="fill:#ff0000;stroke:none;stroke-width:1px;-inkscape-stroke:none;paint-order:normal;filter:none"/>
</g></svg>)svg");
    // Neither the layer nor the editor's own elements may leave a piece behind, so one shape is
    // all that remains.
    EXPECT_EQ(describe(art.read()), ": #");
}

TEST(Picture, MeasuresAndHitsWhatIsDrawn) {
    struct Case {
        const char* body;
        Rect bounds;
        Point inside, outside;
    };
    // For the corner at (20, 8), half of the stroke is 2 and the sine of half the angle is 8 /
    // 21.54, so the tip reaches 2 / 0.371 = 5.385 further, to 25.385. The cubic curve with handles
    // at 10 rises to 3/4 of that, 7.5, and the quadratic one with its handle at 20 to half, 10.
    // Points on the edge count as inside, such as (30, 20) in the first case. A fill of opacity 0
    // can still be hit, but a shape with pointer-events none adds neither to the bounds nor to the
    // hits.
    const Case cases[] = {
        {R"svg(<path d="M10 10H30V20H10Z"/>)svg", {10, 10, 30, 20}, {30, 20}, {30.5, 15}},
        {R"svg(<path d="m10 10 20 0 0 10-20 0z m5 2v2h2v-2z" fill-rule="evenodd"/>)svg",
         {10, 10, 30, 20},
         {20, 15},
         {16, 13}},
        {R"svg(<path d="M0 0H20" stroke="#000" stroke-width="4"/>)svg", {0, -2, 20, 2}, {10, 1.9}, {10, 2.1}},
        {R"svg(<path d="M0 0H20" stroke="#000" stroke-width="4" stroke-linecap="round"/>)svg",
         {-2, -2, 22, 2},
         {-1, 0},
         {-1.9, 1.9}},
        {R"svg(<path d="M0 0L20 8 0 16" fill="none" stroke="#000" stroke-width="4"/>)svg",
         {-0.743, -1.857, 25.385, 17.857},
         {25, 8},
         {26, 8}},
        {R"svg(<circle cx="5" r="10" fill="none" stroke="#000" stroke-width="2"/>)svg",
         {-6, -11, 16, 11},
         {15, 0},
         {5, 0}},
        {R"svg(<circle r="10" fill="#000" fill-opacity="0"/>)svg", {-10, -10, 10, 10}, {0, 9}, {9, 9}},
        {R"svg(<path d="M-10 0a10 10 0 1020 0A10 10 0 0 0-10 0"/>)svg", {-10, -10, 10, 10}, {0, -9}, {9, -9}},
        {R"svg(<path d="M0 0Q10 20 20 0T40 0"/>)svg", {0, -10, 40, 10}, {10, 9}, {10, -1}},
        {R"svg(<path d="M0 0C0 10 20 10 20 0S40-10 40 0Z"/>)svg", {0, -7.5, 40, 7.5}, {10, 7}, {10, -1}},
        {R"svg(<rect width="20" height="10" rx="5"/>)svg", {0, 0, 20, 10}, {10, 1}, {0.5, 0.5}},
        {R"svg(<g transform="scale(1 .5)"><path d="M0 0H20" stroke="#000" stroke-width="4"/></g>)svg",
         {0, -1, 20, 1},
         {10, .9},
         {10, 1.1}},
        {R"svg(<g transform="scale(2)" opacity=".5"><rect x="1" width="2" height="2"/></g>)svg",
         {2, 0, 6, 4},
         {5, 3},
         {1, 1}},
        {R"svg(<g clip-path="url(#h)"><rect width="90" height="90"/></g>)svg", {0, 0, 9, 9}, {8, 1}, {1, 8}},
        {R"svg(<rect width="5" height="5"/><circle r="99" pointer-events="none"/>)svg",
         {0, 0, 5, 5},
         {1, 1},
         {-9, -9}},
        // A shape without a size doesn't affect the others.
        {R"svg(<g transform="scale(0)"><path stroke="#000" d="M0 0H9"/></g><rect width="5" height="5"/>)svg",
         {0, 0, 5, 5},
         {1, 1},
         {6, 1}},
        {R"svg(<path d="M0 0H20" stroke="#000" stroke-width="4" stroke-dasharray="0 0"/>)svg",
         {0, -2, 20, 2},
         {10, 1},
         {10, 3}},
    };
    for (const Case& c : cases) {
        ArtFolder art;
        // The clip path h is put in front of every body so that a case can refer to it. It adds no
        // piece, so the shape stays at index 0.
        art.draw(
            "mcTest.svg",
            std::string(R"svg(<defs><clipPath id="h"><path d="M0 0H9V9Z"/></clipPath></defs>)svg") + c.body);
        // Refers into a drawing kept by art, which lives until the end of this round.
        const Picture& picture = *art.read().frames()[0].pieces->at(0).picture;
        // Failures inside expectNear are reported at the helper's lines; the trace adds which case
        // they belong to.
        SCOPED_TRACE(c.body);
        expectNear(boundsOf(picture), c.bounds.left, c.bounds.top, c.bounds.right, c.bounds.bottom);
        EXPECT_TRUE(picture.contains(c.inside));
        EXPECT_FALSE(picture.contains(c.outside));
    }
}

TEST(Picture, MeasuresThroughRotatedAndMirroredParents) {
    ArtFolder art;
    art.draw("mcTest.svg", R"svg(<circle cx="10" r="5"/>)svg");
    const Picture& picture = *art.read().frames()[0].pieces->at(0).picture;
    // The circle spans 5 to 15 across and -5 to 5 down. Doubled and mirrored around x = 100 it
    // reaches from 100 - 30 = 70 to 100 - 10 = 90.
    expectNear(boundsOf(picture, matrixOf({100, 0, -2, 2, 0})), 70, -10, 90, 10);
    // A positive rotation turns from the x axis towards y, which points down, so the centre moves
    // from (10, 0) to (0, 10).
    expectNear(boundsOf(picture, matrixOf({0, 0, 1, 1, 90})), -5, 5, 5, 15);
    // The centre ends up at 2 * 7.07 = 14.14 on both axes, with a radius of 10. The outline itself
    // has to be measured: turning its upright box instead would give 14.14 to each side rather
    // than 10.
    const double aside = 10 * std::sqrt(0.5);
    expectNear(boundsOf(picture, matrixOf({0, 0, 2, 2, 45})), 2 * aside - 10, 2 * aside - 10, 2 * aside + 10,
               2 * aside + 10);
}

TEST(Picture, PaintsColoursGradientsAndFadedGroups) {
    ArtFolder art;
    // The gradients across and down take their stops from another one by href. The first has no
    // units and so runs over the box of the rectangle it fills, the second runs over 0 to 100 of
    // the drawing itself.
    art.draw("mcTest.svg", R"svg(
        <defs>
          <linearGradient id="stops"><stop offset="0" stop-color="#f00"/><stop offset="1" style="stop-color:#00f"/></linearGradient>
          <linearGradient id="across" href="#stops"/>
          <linearGradient id="down" href="#stops" gradientUnits="userSpaceOnUse" x1="0" y1="0" x2="0" y2="100"/>
        </defs>
        <rect width="100" height="100" fill="url(#across)"/>
        <rect x="100" width="100" height="100" fill="url(#down)"/>
        <g opacity=".5">
          <rect x="200" width="100" height="100" fill="#fff"/><rect x="200" width="50" height="100" fill="#fff"/>
        </g>)svg");
    // A new image surface starts out black, so what is half transparent comes out darker.
    cairo_surface_t* surface = cairo_image_surface_create(CAIRO_FORMAT_RGB24, 300, 100);
    cairo_t* on = cairo_create(surface);
    art.read().frames()[0].pieces->at(0).picture->paint(on);
    // Cairo may hold back drawing; the surface has to be flushed before its bytes are read
    // directly.
    cairo_surface_flush(surface);
    auto pixel = [&](int x, int y) {
        // A pixel takes 4 bytes, with blue first on a little-endian machine, and rows lie a stride
        // apart, which may be more than the width needs. Dividing by 32 makes the comparison
        // coarse enough for gradients: 2 pixels from the edge red is still about 248, which gives
        // 7, and blue about 6, which gives 0.
        const unsigned char* p =
            cairo_image_surface_get_data(surface) + y * cairo_image_surface_get_stride(surface) + x * 4;
        return std::array<int, 3>{p[2] / 32, p[1] / 32, p[0] / 32};  // 0 to 7 each
    };
    using Rgb = std::array<int, 3>;
    EXPECT_EQ(pixel(2, 50), (Rgb{7, 0, 0}));
    EXPECT_EQ(pixel(97, 50), (Rgb{0, 0, 7}));
    EXPECT_EQ(pixel(150, 2), (Rgb{7, 0, 0}));
    EXPECT_EQ(pixel(150, 97), (Rgb{0, 0, 7}));
    // Two white rectangles overlap at x = 220 and one lies alone at 280. Faded as a whole, the
    // group gives about 128 at both. Fading each rectangle for itself would give about 191 where
    // they overlap.
    EXPECT_EQ(pixel(220, 50), pixel(280, 50))
        << "the parts of a faded group must not show through each other";
    cairo_destroy(on);
    cairo_surface_destroy(surface);
}
