/*
 * Fills a pop-up with its text and draws the ground behind it. writePopUp must come first, since
 * SetPopUpStyle takes the size of the hidden bars from the finished text and the size of the
 * drawing from the bars. A snapshot with `shadow` set is a name and gets no balloon, only a glow,
 * or a black strip in the publishers' style.
 */
#include "dialogs/balloon_shape.h"

#include "stage/outline.h"

namespace {

constexpr unsigned black = 0x000000, white = 0xFFFFFF, paleYellow = 0xFFFFCC, ivory = 0xEFE5D7;

Clip::Outline box(double width, double height, double radius, unsigned colour) {
    const double r = radius;
    Clip::Outline outline;
    outline.from = {r, 0};
    // Runs clockwise from the end of the top left corner. A curved segment gives its end point,
    // then the corner that it bends towards. With a radius of 0 the curves shrink to points and a
    // plain rectangle remains.
    outline.segments = {
        {{width - r, 0}},
        {{width, r}, {width, 0}, true},
        {{width, height - r}},
        {{width - r, height}, {width, height}, true},
        {{r, height}},
        {{0, height - r}, {0, height}, true},
        {{0, r}},
        {{r, 0}, {0, 0}, true},
    };
    outline.fill = {colour, 1};
    outline.line = {black, 1};
    outline.lineWidth = 2;
    return outline;
}

// Names get a strip of half the height.
void layPublishersGround(Clip popUp, bool isName) {
    Clip words = popUp.child("txtPopUp"), bar = popUp.child("mcBarFondo2");
    Clip ground = popUp.child("mcFondoMorvelte"), strip = popUp.child("mc_globe_mcx2");
    const Point corner = {bar.x(), bar.y() + (isName ? 3 : -5)};
    const double height = bar.height() / (isName ? 2 : 1);
    ground.setVisible(!isName);
    ground.setPlace(corner);
    ground.setWidth(bar.width());
    ground.setHeight(height);
    strip.setPlace(corner);
    if (isName) strip.draw(box(bar.width(), height, 0, black));
    popUp.setGlow({});
    words.setColour(ivory);
    words.setY(corner.y + (height - words.height()) / 2);
}

}  // namespace

void writePopUp(Clip popUp, const Balloons::Snapshot& drawn) {
    Clip words = popUp.child("txtPopUp");
    words.setWrap(!drawn.shadow);
    words.setWidth(drawn.width);
    words.setText(drawn.texto);
    words.setFontSize(drawn.font_size);
}

void SetPopUpStyle(Clip popUp, const Balloons::Snapshot& drawn, bool publishers) {
    Clip words = popUp.child("txtPopUp"), bar = popUp.child("mcBarFondo2");
    Clip round = popUp.child("mc_globe_mcx"), square = popUp.child("mc_globe_mcx2");
    // The bars are never visible; they only give the size of the balloon.
    for (Clip each : {popUp.child("mcBarFondo"), bar}) {
        each.hide();
        each.setWidth(words.width() + 20);
        each.setHeight(words.height() + 20);
    }
    // Both are cleared because the pop-up may still hold the other shape from its last text.
    round.clearDrawing();
    square.clearDrawing();
    if (publishers) return layPublishersGround(popUp, drawn.shadow);
    popUp.setGlow(drawn.shadow ? Clip::Glow{black, 4} : Clip::Glow{});
    words.setColour(drawn.shadow ? white : black);

    const unsigned colour = drawn.fondo == "A" ? paleYellow : white;
    double top = bar.y(), height = bar.height();
    if (drawn.shadow) {
        // no balloon
    } else if (drawn.rounded) {
        top -= 2.4;
        // A bar 56 high gives a balloon of (56 + 4) * 0.95 = 57.
        height = (height + 4) * 0.95;
        round.setPlace({bar.x() - 2, top});
        round.draw(box(bar.width() + 4, height, 20, colour));
    } else {
        top -= 5;
        square.setPlace({bar.x() - 3, top});
        square.draw(box(bar.width(), height, 0, colour));
    }
    // Centres the text in the shape just drawn, or in the bar if there is none; `top` and `height`
    // must be final by now.
    words.setY(top + (height - words.height()) / 2);
}
