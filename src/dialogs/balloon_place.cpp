/*
 * Finds the place of a balloon in steps that move a rectangle without changing its size. `of` puts
 * it on or over the anchor, then applies the rules for talkers, topic, row, figure, offset and
 * faces. Later steps can overrule earlier ones, so their order matters, and keepOnStage runs
 * between them because a step may push the balloon out. Y grows downwards: a smaller top is
 * higher.
 */
#include "dialogs/balloon_place.h"

#include <algorithm>
#include <utility>

#include "engine/words.h"
#include "stage/stage.h"

namespace {

void setLeft(Rect& r, double left) { r = {left, r.top, left + r.width(), r.bottom}; }
void setTop(Rect& r, double top) { r = {r.left, top, r.right, top + r.height()}; }
void setRight(Rect& r, double right) { setLeft(r, right - r.width()); }
void setBottom(Rect& r, double bottom) { setTop(r, bottom - r.height()); }
void centreAcross(Rect& r, Point on) { setLeft(r, on.x - r.width() / 2); }
void centreUpright(Rect& r, Point on) { setTop(r, on.y - r.height() / 2); }

// A balloon must hide less than this part of its topic, and of a face.
constexpr double ofTopic = 1. / 3, ofFace = .02;
// Compares the shared area with that of `seen`, not of the balloon. For a picture of 30 by 30, 900
// in all, a balloon hides it as a topic from an overlap of 300, but as a face from 18.
bool hides(const Rect& balloon, const Rect& seen, double part) {
    const auto area = [](const Rect& r) { return r.width() * r.height(); };
    const std::optional<Rect> hidden = common(balloon, seen);
    return hidden && area(*hidden) >= area(seen) * part;
}

}  // namespace

// The left edge is checked after the right one, so a balloon wider than the stage keeps its left
// margin. On the right, up to 5 from the edge is tolerated, but a balloon that has to move goes to
// 10.
void keepOnStage(Rect& balloon) {
    constexpr double margin = 10, least = 5;
    if (balloon.right > Stage::width - least) setRight(balloon, Stage::width - margin);
    if (balloon.left < margin) setLeft(balloon, margin);
    if (balloon.top < margin) setTop(balloon, margin);
    if (balloon.bottom > Stage::height) setBottom(balloon, Stage::height - margin);
}

Rect BalloonPlace::of(Rect balloon) const {
    onAnchor ? sitOnAnchor(balloon) : hoverOverAnchor(balloon);
    keepOnStage(balloon);
    if (adjust && !onAnchor && source == "DIALOG") standBesideTalkers(balloon);
    if (adjust && !onAnchor && source == "PANEL") standBesideSpeaker(balloon);
    keepOnStage(balloon);
    if (topic) keepOff(*topic, ofTopic, balloon);
    if (row == "UP") setTop(balloon, anchor.top - 35);
    if (row == "DOWN") setTop(balloon, anchor.top - 25);
    keepOnStage(balloon);
    if (adjust && onAnchor && position.empty() && figure) keepOffFigure(balloon);
    setLeft(balloon, balloon.left + shift.x);
    setTop(balloon, balloon.top + shift.y);
    keepOnStage(balloon);
    for (const Rect& face : faces) {
        Rect aside = balloon;
        keepOff(face, ofFace, aside);
        // Keeping the topic visible comes before keeping a face visible: a move that would hide
        // the topic is dropped.
        if (!topic || !hides(aside, *topic, ofTopic)) balloon = aside;
    }
    // Nothing follows this step, not even keepOnStage, so the given centre is kept exactly.
    if (centre) {
        centreAcross(balloon, *centre);
        centreUpright(balloon, *centre);
    }
    return balloon;
}

// An unknown word leaves the balloon where it was.
void BalloonPlace::sitOnAnchor(Rect& balloon) const {
    constexpr double overlap = 1.1;
    std::vector<std::string> words = split(position, ';');
    if (words.size() != 2) words = {"BOTTOM", "CENTER"};
    const std::string &upright = words[0], &across = words[1];

    if (upright == "BOTTOM") setBottom(balloon, anchor.bottom + overlap);
    if (upright == "TOP") setTop(balloon, anchor.top + overlap);
    if (upright == "MID") centreUpright(balloon, anchor.centre());
    if (across == "CENTER") centreAcross(balloon, anchor.centre());
    if (across == "LEFT") setLeft(balloon, anchor.left);
    if (across == "RIGHT") setRight(balloon, anchor.right);
}

void BalloonPlace::hoverOverAnchor(Rect& balloon) const {
    // The label of an item reaches 10 into its anchor; other balloons end 10 above it.
    const bool isName = source == "INV" || source == "DRAG";
    centreAcross(balloon, anchor.centre());
    setBottom(balloon, anchor.top + (isName ? 10 : -10));
}

// Moves the balloon sideways, the shorter way if there is room, else up, but not too far from the speaker.
void BalloonPlace::keepOff(const Rect& seen, double part, Rect& balloon) const {
    constexpr double farthest = 50;  // from the anchor
    if (!hides(balloon, seen, part)) return;

    Rect nearer = balloon, other = balloon;
    setRight(nearer, seen.left);
    setLeft(other, seen.right);
    // For something seen from 100 to 200 and a balloon from 150 to 250, going left costs 150 and
    // going right 50, so the two are swapped and the right is tried first.
    if (balloon.left - nearer.left > other.left - balloon.left) std::swap(nearer, other);
    for (const Rect& place : {nearer, other})
        if (place.left >= 0 && place.right <= Stage::width && place.left <= anchor.right + farthest &&
            place.right >= anchor.left - farthest)
            return void(balloon = place);

    // If this place doesn't fit either, the balloon stays where it was and goes on hiding what is
    // seen.
    Rect higher = balloon;
    setBottom(higher, seen.top);
    if (higher.top >= 0 && higher.bottom >= anchor.top - farthest) balloon = higher;
}

// In a conversation, each balloon goes behind the back of its speaker.
void BalloonPlace::standBesideTalkers(Rect& balloon) const {
    if (side == "RIGHT" || side == "LEFT") {
        const double step = balloon.width() / 1.5;
        setLeft(balloon, balloon.left + (side == "RIGHT" ? step : -step));
        setTop(balloon, balloon.top + 40);
    } else if (facing == "RIGHT" || facing == "LEFT") {
        // Half of both widths just clears an anchor that the balloon is centred on: with widths of
        // 200 and 40, a step of 120 leaves the edges touching.
        const double step =
            balloon.overlaps(anchor) ? (balloon.width() + anchor.width()) / 2 : balloon.width() / 2.5;
        // A hero who faces right gets his balloon on the left, and the other speaker gets his on
        // the right; facing left reverses both.
        const bool toTheLeft = (facing == "RIGHT") == heroSpeaks;
        setLeft(balloon, balloon.left + (toTheLeft ? -step : step));
    } else if (arrow == (heroSpeaks ? "CHAR_LEFT" : "OTHER_LEFT")) {
        setRight(balloon, anchor.left - 20);
        centreUpright(balloon, anchor.centre());
    } else if (arrow == (heroSpeaks ? "CHAR_RIGHT" : "OTHER_RIGHT")) {
        setLeft(balloon, anchor.right + 20);
        centreUpright(balloon, anchor.centre());
    }
}

// If there is no room above the speaker, the balloon goes to the wider side, or behind the hero's back.
void BalloonPlace::standBesideSpeaker(Rect& balloon) const {
    if (side == "RIGHT" || side == "LEFT") {
        if (side == "RIGHT")
            setLeft(balloon, anchor.right + 20);
        else
            setRight(balloon, anchor.left - 20);
        return setTop(balloon, balloon.top + 40);
    }
    if (balloon.bottom <= anchor.top) return;
    const bool hero = heroSpeaks && !atNamedClip;
    bool toTheRight = (hero ? anchor.centre().x : anchor.left) < Stage::width / 2;
    if (hero && facing == "LEFT") toTheRight = true;
    if (hero && facing == "RIGHT") toTheRight = false;
    if (toTheRight)
        setLeft(balloon, anchor.right);
    else
        setRight(balloon, anchor.left);
}

// Upwards if that is the shorter way, else sideways.
void BalloonPlace::keepOffFigure(Rect& balloon) const {
    const Rect near = {figure->left - 25, figure->top - 10, figure->right + 25, figure->bottom};
    if (!balloon.overlaps(near)) return;

    // How far the balloon must go sideways to clear the figure. With the figure from 300 to 400
    // and its top at 200, a balloon whose left is 350 and bottom 240 needs 50 across but only 40
    // up, so it goes up.
    double across = figure->width();
    if (balloon.left > near.left && balloon.left < near.right)
        across = figure->right - balloon.left;
    else if (balloon.right > near.left && balloon.right < near.right)
        across = balloon.right - figure->left;

    if (balloon.bottom - figure->top <= across) {
        setTop(balloon, std::max(near.top - balloon.height(), 10.0));
        // A tall balloon is held at 10 from the top and may still overlap; then it must go
        // sideways after all.
        if (!balloon.overlaps(near)) return;
    }
    if (anchor.right > figure->right)
        setLeft(balloon, std::max(balloon.left, near.right));
    else
        setRight(balloon, std::min(balloon.right, near.left));
}
