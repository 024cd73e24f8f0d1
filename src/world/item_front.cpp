/*
 * Decides whether a character stands in front of an item. CollectFrontPieces gathers the pieces of
 * mcFront and has ComputeFrontLine store their extent and, for several pieces, a fitted line.
 * IsInFront reads these together with GraphRect, so they must be up to date when the item has
 * moved or changed its frame. Coordinates are those of the room's clip, with y growing downwards.
 */
#include <algorithm>

#include "characters/sort_rule.h"
#include "engine/engine.h"
#include "world/item.h"
#include "world/scene.h"

// The front of an item is the line where it meets the floor: one plain shape, or several pieces along it.
void Item::CollectFrontPieces() {
    FrontPieces.clear();
    Clip front = mc.child("mcFront");
    if (front.count() == 1) {
        FrontPieces.add(front);
    } else {
        // Only clips count as pieces; other children of mcFront are ignored.
        for (Clip piece : front.children())
            if (piece.kind() == Clip::Kind::clip) FrontPieces.add(piece);
    }
    if (FrontPieces.count() > 1) {
        HasFrontCompuesto = true;
        if (SortRule) SortRule->HasFrontCompuesto = true;
    }
    ComputeFrontLine();
}

void Item::ComputeFrontLine() {
    if (FrontPieces.empty()) return;
    // Start values beyond the expected coordinates, so the first piece replaces them all.
    Front_xMin = Front_yMin = 10000;
    Front_xMax = Front_yMax = -10000;
    double x = 0, y = 0, xy = 0, xx = 0;
    for (Clip piece : FrontPieces) {
        const Rect r = piece.bounds(Scene->Movie);
        Front_xMin = std::min(Front_xMin, r.left);
        Front_xMax = std::max(Front_xMax, r.right);
        Front_yMin = std::min(Front_yMin, r.top);
        Front_yMax = std::max(Front_yMax, r.bottom);
        x += r.right;
        y += r.bottom;
        xy += r.right * r.bottom;
        xx += r.right * r.right;
    }
    const int n = FrontPieces.count();
    // A single piece needs only its extent, as IsInFront never gets to the line for it.
    if (n == 1) return;
    // The straight line that best fits their lower right corners.
    const double spread = xx - x * x / n;
    // Corners (100,200) and (200,250) give spread 5000, slope 0.5 and Front_b 150. If all corners
    // share one x, spread is 0 and the line lies level at their average y.
    Front_m = spread == 0 ? 0 : (xy - x * y / n) / spread;
    Front_b = y / n - Front_m * x / n;
    ComplexFront_Type = Front_m < 0 ? "SLASH" : "BACK_SLASH";
}

bool Item::HitsFrontPieces(const Rect& block) const {
    return std::ranges::any_of(FrontPieces,
                               [&](Clip piece) { return piece.bounds(Scene->Movie).overlaps(block); });
}

bool Item::IsInFront(Clip figure, const Rect& block) {
    if (!FrontOwnerName.empty()) {
        // The owner may itself borrow a front, which is then followed in turn.
        if (FrontOwner) return FrontOwner->IsInFront(figure, block);
        engine.HaltEngine(ID + " uses the front of " + FrontOwnerName + ", which isn't in " + Scene->Name);
        return false;
    }
    if (FrontPieces.empty() || !GraphRect) return false;
    // With Front_yMin at 300, a block ending at 300 is in front and one ending at 299 is behind.
    if (FrontPieces.count() == 1) return block.bottom >= Front_yMin;

    const Clip base = mc.child("mcBase");
    const Rect print = base.bounds(Scene->Movie);
    // Lower than the picture means in front, unless the footprint reaches further down. With the
    // picture ending at 400 and the base at 420, a block ending at 425 is in front, while 410 is
    // left to the tests below.
    if (block.bottom > GraphRect->bottom && !(base && block.bottom <= print.bottom)) return true;
    // Tested before the picture, so a block that touches both counts as in front.
    if (HitsFrontPieces(block)) return true;
    if (mc.named("mcGraph").clip().bounds(Scene->Movie).overlaps(block)) return false;

    const bool fromLeft = block.right <= GraphRect->left, fromRight = block.left >= GraphRect->right;
    if (base && (fromLeft || fromRight)) return meetsFrontFirst(figure, block, fromLeft);
    if (figure.y() < Front_yMin) return false;
    // Between the extremes the line decides: with slope 0.5 and Front_b 150 it is at 230 for x
    // 160, so feet at 240 are in front and at 225 behind.
    return figure.y() > Front_yMax || figure.y() > Front_m * figure.x() + Front_b;
}

// For a character beside the item: moved sideways towards it, would it touch the front before the footprint?
bool Item::meetsFrontFirst(Clip figure, const Rect& block, bool fromLeft) const {
    const Clip base = mc.child("mcBase");
    const Rect print = base.bounds(Scene->Movie);
    const double left = std::min(print.left, Front_xMin), right = std::max(print.right, Front_xMax);
    const double step = fromLeft ? 10 : -10;
    // Starts with the block 10 units inside the nearer edge: for an edge at 300 and a block ending
    // at 200, the first shift is 110.
    for (double way = (fromLeft ? left - block.right : right - block.left) + step;; way += step) {
        const Point feet{figure.x() + way, figure.y()};
        // Ends the loop once the feet are past the far edge without a hit; height alone decides
        // then.
        if (fromLeft ? feet.x > right : feet.x < left) return block.bottom >= Front_yMin;
        // The front is tested with the whole block and the footprint with the feet only. The front
        // comes first, so it wins if both are met in the same step.
        if (HitsFrontPieces({block.left + way, block.top, block.right + way, block.bottom})) return true;
        if (base.shapeContains(Scene->Movie.toStage(feet))) return false;
    }
}
