/*
 * Holds the drawings of the game against rules for rooms, figures, carried things, exit arrows and
 * curtains, and returns the breaches as lines of text with file, line and symbol. A run looks up
 * the files once to collect what goes wrong in reading them, then checks the rooms and, by
 * recursion, the clips placed in them, and last the root drawing, which is compared with the
 * rooms. The checks share one list of faults and one set of visited drawings, so a clip that many
 * rooms use is examined in itself only once.
 */
#include "stage/check_drawings.h"

#include <algorithm>
#include <cmath>
#include <set>

#include "stage/still.h"

namespace {

// The identity matrix: bounds taken with it come out in the clip's own units, whatever its place
// in a room.
constexpr cairo_matrix_t unmoved{1, 0, 0, 1, 0, 0};
constexpr Rect stageArea{0, 0, 800, 500};
constexpr double barTop = 360;
constexpr double slack = 0.5;  // in units: nobody sees that

// Their scripts hide the bar, so that taps may reach down to the edge.
const std::set<std::string> roomsWithoutBar{"mcCuartoVude", "mcCuartoNotas", "mcCuartoMapa"};

// The first piece of that name wins. The result points into the frame's own list, so it lasts only
// as long as the drawing does.
const Piece* find(const Frame& frame, std::string_view name) {
    for (const Piece& piece : *frame.pieces)
        if (piece.name == name) return &piece;
    return nullptr;
}

// Sees the first frame only: a piece that appears on a later frame counts as absent here.
const Piece* find(const Drawing& drawing, std::string_view name) { return find(drawing.frames()[0], name); }

bool hasLabel(const Drawing& drawing, std::string_view label) {
    return std::any_of(drawing.frames().begin(), drawing.frames().end(),
                       [&](const Frame& frame) { return frame.label == label; });
}

// A mark needs only to begin with the given text. The blank at the end of "walk " thus lets "walk
// 3" match, but not "walking".
bool hasMark(const Drawing& drawing, std::string_view mark) {
    for (const Frame& frame : drawing.frames())
        for (const std::string& given : frame.marks)
            if (given.starts_with(mark)) return true;
    return false;
}

bool playsAnimations(const Drawing& drawing) {
    return hasMark(drawing, "report") || hasMark(drawing, "walk ");
}

bool isFigure(const Drawing& drawing) { return find(drawing, "mcBlock"); }

bool isRoom(std::string_view symbol) { return symbol.starts_with("mcCuarto"); }

// The limit itself still passes: 47.5 is near 48, 47.4 is not.
bool near(double a, double b) { return std::abs(a - b) <= slack; }

class Checker {
public:
    explicit Checker(const std::filesystem::path& art) : drawings(art) {}

    // The first pass hands faults to the lookup, later ones hand it unused, so that reading errors
    // enter the report from one place only.
    std::vector<std::string> run(const std::filesystem::path& art) {
        if (drawings.files().empty()) return {art.string() + ": there are no drawings"};
        for (const std::string& file : drawings.files()) drawings.find(file, &faults);
        for (const std::string& file : drawings.files()) {
            const Drawing* drawing = drawings.find(file, &unused);
            if (drawing->line == 0) continue;  // nothing could be read
            if (isRoom(file)) checkRoom(*drawing);
            checkClips(*drawing);
        }
        // Without a root drawing the rules for the whole game are skipped, and the faults of the
        // other files still come back.
        if (const Drawing* root = drawings.find("root", &unused)) checkRoot(*root);
        return faults;
    }

private:
    void fault(const Drawing& in, int line, const std::string& reason) {
        std::string text = drawings.fileOf(in.symbol).string() + ":" + std::to_string(line) + ": " +
                           in.symbol + ": " + reason;
        // The same piece can be met on several frames and would give the same text again. Faults
        // stay in the order in which they were found.
        if (std::find(faults.begin(), faults.end(), text) == faults.end()) faults.push_back(text);
    }
    void fault(const Drawing& in, const Piece& piece, const std::string& reason) {
        fault(in, piece.line, piece.name + " " + reason);
    }

    // --- rules for every clip
    void checkClips(const Drawing& drawing) {
        // Marked as seen before going down, so a drawing reached a second time, even from within
        // itself, ends the recursion.
        if (!seen.insert(&drawing).second) return;
        for (const Drawing::Section& section : drawing.sections)
            for (const Frame& frame : section.frames)
                for (const Piece& piece : *frame.pieces)
                    if (piece.drawing) {
                        // How a clip is named and placed depends on the clip around it, so this
                        // runs for each use, while the recursion below examines the drawing itself
                        // once.
                        checkClip(drawing, piece);
                        checkClips(*piece.drawing);
                    }
        // One of the two labels is enough to be taken for a carried thing, so a drawing that lacks
        // the other is reported instead of passed over.
        if (hasLabel(drawing, "Escenary") || hasLabel(drawing, "Inventory")) checkCarried(drawing);
        if (isFigure(drawing)) checkFigure(drawing);
        if ((hasMark(drawing, "language") || hasLabel(drawing, "Spanish")) && !hasLabel(drawing, "English"))
            fault(drawing, drawing.line, "needs the label English, which stands in for missing languages");
        if (drawing.symbol == "mcPerdiste")
            for (const Frame& frame : drawing.frames())
                if (!find(frame, "mcCerrar"))
                    fault(drawing, drawing.line, "has no mcCerrar on the frame \"" + frame.label + "\"");
    }

    void checkClip(const Drawing& in, const Piece& piece) {
        Rect r;
        // When the first frame draws nothing, r holds no bounds, so the rules about position ask
        // for drawn first.
        bool drawn = boundsOf(piece.drawing->frames()[0], unmoved, r);
        bool isMark = piece.name == "mcTarget" || piece.name.starts_with("mcGuia");
        // Bounds from (-5,-5) to (5,5) have their centre at (0,0) and pass. From (0,0) to (10,10)
        // the centre is (5,5), which is a fault.
        if (isMark && drawn && !(near(r.centre().x, 0) && near(r.centre().y, 0)))
            fault(in, piece, "must be centred on its origin");
        if (piece.name.starts_with("mcZoom") && drawn && !(near(r.left, 0) && near(r.top, 0)))
            fault(in, piece, "must have its origin in its top left corner");

        // The frames of the whole game are its phases: there nothing waits for a clip of another one.
        if (in.symbol == "root" || !playsAnimations(*piece.drawing)) return;
        for (const Frame& frame : in.frames()) {
            const Piece* there = find(frame, piece.name);
            // A piece of the same name with another drawing is as bad as none. The return keeps it
            // to one fault for each use.
            if (!there || there->drawing != piece.drawing)
                return fault(in, piece,
                             "plays animations, so it must be on all frames of the clip around it");
        }
    }

    // Leaves at the first fault in the structure, because the measuring further down needs the
    // frame Inventory and both of its clips.
    void checkCarried(const Drawing& thing) {
        const Frame* inventory = nullptr;
        for (const Frame& frame : thing.frames())
            if (frame.label == "Inventory") inventory = &frame;
        if (thing.frames().size() != 2 || !hasLabel(thing, "Escenary") || !inventory)
            return fault(thing, thing.line, "a carried thing has two frames, Escenary and Inventory");
        const Piece* ground = find(*inventory, "mcFondo");
        const Piece* picture = find(*inventory, "mcGraph");
        if (inventory->pieces->size() != 2 || !ground || !picture || !picture->drawing)
            return fault(thing, thing.line, "Inventory holds two clips only, mcFondo and mcGraph");
        Rect r;
        // A ground that draws nothing is a fault, too, since it has no square to measure.
        if (!boundsOf(*ground, unmoved, r) ||
            !(near(r.left, 0) && near(r.top, 0) && near(r.right, 48) && near(r.bottom, 48)))
            fault(thing, *ground, "must be a square from (0,0) to (48,48)");
        cairo_matrix_t place = matrixOf(picture->place);
        // The picture may have several poses, and each is measured where the picture stands. One
        // unit may stick out on each side, so -1 to 49 is allowed; a pose that draws nothing
        // passes.
        for (const Frame& pose : picture->drawing->frames())
            if (boundsOf(pose, place, r) && (r.left < -1 || r.top < -1 || r.right > 49 || r.bottom > 49))
                return fault(thing, *picture, "reaches out of the square of mcFondo on Inventory");
    }

    void checkFigure(const Drawing& figure) {
        for (const char* pose :
             {"Stand_Front", "Stand_Back", "Stand_Lateral", "Walk_Front", "Walk_Back", "Walk_Lateral"})
            if (!hasLabel(figure, pose))
                fault(figure, figure.line, std::string("a figure needs the pose ") + pose);
        if (hasLabel(figure, "Walk_Lateral_D"))
            fault(figure, figure.line, "Walk_Lateral_D asks for two side views: leave it out");
        const Piece* graph = find(figure, "mcGraph");
        // Stays null when mcGraph is missing or has no drawing. The test of body therefore has to
        // come first in the next condition, which then reads graph->drawing.
        const Piece* body = graph && graph->drawing ? find(*graph->drawing, "mcGraphJuego") : nullptr;
        if (!body || graph->drawing->frames().size() != 1)
            fault(figure, figure.line, "a figure needs an mcGraph of one frame with mcGraphJuego in it");
    }

    // --- rooms
    void checkRoom(const Drawing& room) {
        if (room.frames().size() != 1) fault(room, room.line, "a room has one frame");
        // Such a room has x = 0 in the middle of the stage. checkAboveBar shifts by the left edge
        // of the view to make up for it.
        bool fromMiddle = room.view == Rect{-400, 0, 400, 500};
        if (!(room.view == stageArea) && !fromMiddle)
            fault(room, room.line, "a room has the viewBox 0 0 800 500, or -400 0 800 500");

        const std::vector<Piece>& pieces = *room.frames()[0].pieces;
        // Starts at 1, because a shape at the very bottom is the background and allowed.
        for (size_t i = 1; i < pieces.size(); i++)
            if (pieces[i].kind == Clip::Kind::shape)
                fault(room, pieces[i].line, "loose drawing lies above a clip: it belongs to the background");

        // With 2 and 4 but no 3, the fault is put on 4. The first one, without a predecessor,
        // needs no test.
        for (int n = 2; n <= 50; n++)
            if (const Piece* blocker = find(room, "mcBlockWalk" + std::to_string(n)))
                if (!find(room, "mcBlockWalk" + std::to_string(n - 1)))
                    fault(room, *blocker, "comes after a gap in the numbers");

        const Piece* front = find(room, "mcProximityLineFront");
        const Piece* back = find(room, "mcProximityLineBottom");
        // True when exactly one of the two lines is there. A room with neither is fine.
        if (!front != !back)
            fault(room, front ? *front : *back, "stands alone: there are always a near and a far line");
        // y grows downwards, so the near line needs the greater y. Equal heights are a fault as
        // well.
        if (front && back && front->place.y <= back->place.y)
            fault(room, *front, "must lie lower than the far line");

        for (const Piece& piece : pieces) {
            if (!piece.drawing) continue;
            if (piece.name.starts_with("mcFlecha")) checkArrow(room, piece);
            if (front && find(*piece.drawing, "mcBlock") && piece.place.y <= front->place.y)
                fault(room, piece,
                      "is a figure and must stand below the near line, or it grows beyond its size");
            if (!roomsWithoutBar.contains(room.symbol)) checkAboveBar(room, piece);
        }
    }

    void checkArrow(const Drawing& room, const Piece& arrow) {
        const Piece* target = find(*arrow.drawing, "mcTarget");
        if (arrow.drawing->frames().size() != 1 || !target || !find(*arrow.drawing, "mcGraph"))
            return fault(room, arrow, "an exit arrow has one frame with mcGraph and mcTarget");
        // The target's place counts from the arrow's origin, so it goes through the arrow's matrix
        // to become a point of the room. With an unscaled arrow at (700,300), a target at (-40,20)
        // gives (660,320).
        Point exit{target->place.x, target->place.y};
        cairo_matrix_t toRoom = matrixOf(arrow.place);
        cairo_matrix_transform_point(&toRoom, &exit.x, &exit.y);
        // A room without mcWalkRange has no floor to compare with, so only the things standing in
        // it are tested.
        const Piece* floor = find(room, "mcWalkRange");
        if (floor && !contains(*floor, exit)) fault(room, arrow, "has its mcTarget beside the floor");

        cairo_matrix_t toThing;
        for (const Piece& thing : *room.frames()[0].pieces) {
            if (!thing.drawing || isFigure(*thing.drawing)) continue;
            const Piece* base = find(*thing.drawing, "mcBase");
            toThing = matrixOf(thing.place);
            // Turned round, the matrix leads from the room into the thing, where its base is
            // drawn. A thing scaled to nothing has no inverse and is left out.
            if (!base || cairo_matrix_invert(&toThing) != CAIRO_STATUS_SUCCESS) continue;
            // Works on a copy, since exit must stay in units of the room for the next thing.
            Point there = exit;
            cairo_matrix_transform_point(&toThing, &there.x, &there.y);
            if (contains(*base, there)) fault(room, arrow, "has its mcTarget under " + thing.name);
        }
    }

    // Taps on the bar never reach the room.
    void checkAboveBar(const Drawing& room, const Piece& thing) {
        // A shape made for touching takes precedence over the visible picture, as it may be larger
        // or smaller.
        const Piece* touch = find(*thing.drawing, "mcGraphTouch");
        if (!touch) touch = find(*thing.drawing, "mcGraph");
        // Nobody walks to a thing without a target: it only stands there.
        bool isTapped = find(*thing.drawing, "mcTarget") || thing.name.starts_with("mcAux");
        if (!touch || !isTapped || isFigure(*thing.drawing)) return;
        Rect r;
        double left = room.view.left;
        cairo_matrix_t toStage = matrixOf(thing.place);
        // In a room that begins at -400, a thing at x = -100 stands at 300 on the stage.
        toStage.x0 -= left;
        // What lies wholly off the stage cannot be tapped and is left out. A lower edge at 360.5
        // still passes, one at 361 does not.
        if (boundsOf(*touch, toStage, r) && r.overlaps(stageArea) && r.bottom > barTop + slack)
            fault(room, thing,
                  "can be tapped down to y = " + std::to_string(std::lround(r.bottom)) +
                      ", but the bar begins at 360");
    }

    // --- the whole game
    void checkRoot(const Drawing& root) {
        // The names from all sections of the root are gathered first, and only then compared with
        // the rooms.
        std::set<std::string> windows;
        for (const Drawing::Section& section : root.sections)
            for (const Frame& frame : section.frames)
                for (const Piece& piece : *frame.pieces) {
                    // Rooms hang in the root as well, but their own names are no windows.
                    if (!isRoom(piece.name)) windows.insert(piece.name);
                    checkCurtain(root, piece);
                }
        for (const std::string& file : drawings.files()) {
            if (!isRoom(file)) continue;
            const Drawing& room = *drawings.find(file, &unused);
            for (const Piece& piece : *room.frames()[0].pieces)
                if (!piece.name.empty() && windows.contains(piece.name))
                    fault(room, piece, "is named like a window of the game");
        }
    }

    void checkCurtain(const Drawing& root, const Piece& piece) {
        bool hasCurtain = piece.drawing && find(*piece.drawing, "mcCortina");
        if (piece.name != "mcCortina" && !hasCurtain) return;
        // Tries a grid of 80 by 50 points, from (5,5) to (795,495), and stops at the first one
        // that is hit.
        for (int x = 5; x < 800; x += 10)
            for (int y = 5; y < 500; y += 10)
                if (contains(piece, {double(x), double(y)}))
                    return fault(root, piece, "reaches onto the stage, where a curtain swallows every tap");
    }

    Drawings drawings;
    // The second list takes the messages of repeated lookups and is not returned.
    std::vector<std::string> faults, unused;
    std::set<const Drawing*> seen;
};

}  // namespace

std::vector<std::string> checkDrawings(const std::filesystem::path& art) { return Checker(art).run(art); }
