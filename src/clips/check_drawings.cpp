/*
 * Reads every drawing of an art folder and gathers broken rules as lines of text. Each drawing
 * goes through the general rules together with the clips nested in it, and rooms first go through
 * rules of their own. The root comes last, since its window names are compared with the pieces of
 * all rooms. Faults found while reading open the list, and each later check adds to it. The checks
 * only report: after most faults they go on with the next rule, and they give up a clip where the
 * rest could not be measured.
 */
#include "clips/check_drawings.h"

#include <algorithm>
#include <cmath>
#include <set>

#include "engine/folders.h"
#include "stage/drawing.h"
#include "stage/stage.h"

namespace {

constexpr Rect stageArea{0, 0, Stage::width, Stage::height};
constexpr double barTop = 360;
constexpr double slack = 0.5;  // in units: too little to be seen

// The scripts of these rooms hide the bar, so that taps may reach down to the edge.
const std::set<std::string> roomsWithoutBar{"mcCuartoVude", "mcCuartoNotas", "mcCuartoMapa"};

// The first piece of that name in the frame, or null. The pointer leads into the frame's own list
// and is valid only as long as that list.
const Piece* find(const Frame& frame, std::string_view name) {
    const auto piece = std::ranges::find(*frame.pieces, name, &Piece::name);
    return piece == frame.pieces->end() ? nullptr : &*piece;
}

// Looks at the first frame only: a piece that appears later is not found here.
const Piece* find(const Drawing& drawing, std::string_view name) { return find(drawing.frames()[0], name); }

// Compares only the beginning, because a mark may carry an argument after its keyword, as in
// "sound " and a name.
bool hasMark(const Drawing& drawing, std::string_view mark) {
    for (const Frame& frame : drawing.frames())
        for (const std::string& given : frame.marks)
            if (given.starts_with(mark)) return true;
    return false;
}

bool playsAnimations(const Drawing& drawing) {
    return hasMark(drawing, "report") || hasMark(drawing, "walk ");
}

// The clips mcProximity... look like a character, but are marks, which only tell its size there.
bool isFigure(Clip clip) { return clip.child("mcBlock") && !clip.name().starts_with("mcProximity"); }

// Used for symbols as well as for the names of pieces on the root.
bool isRoom(std::string_view symbol) { return symbol.starts_with("mcCuarto"); }

// The limit itself still passes: 48.5 counts as 48, but 48.6 does not.
bool near(double a, double b) { return std::abs(a - b) <= slack; }

// Names and labels are read in the drawing; sizes and places are measured on a clip.
class Checker {
public:
    explicit Checker(const std::filesystem::path& art) : drawings(art) {}

    std::vector<std::string> run(const std::filesystem::path& art) {
        if (drawings.files().empty()) return {art.string() + ": there are no drawings"};
        std::vector<const Drawing*> files;
        // All files are fetched before the list of faults is copied below. That copy replaces the
        // whole list, so it must also come before the first check that adds to it.
        for (const std::string& file : drawings.files()) files.push_back(drawings.findDamaged(file));
        faults = drawings.faults();
        for (const Drawing* drawing : files) {
            if (drawing->line == 0) continue;  // nothing could be read
            if (isRoom(drawing->symbol)) checkRoom(*drawing);
            checkClips(*drawing);
        }
        if (const Drawing* root = drawings.findDamaged("root")) checkRoot(*root, files);
        return faults;
    }

private:
    void fault(const Drawing& in, int line, const std::string& reason) {
        const std::string text = drawings.fileOf(in.symbol).string() + ":" + std::to_string(line) + ": " +
                                 in.symbol + ": " + reason;
        // A piece is checked again on each frame that shows it, so the same text can come up many
        // times. It is kept once.
        if (std::ranges::find(faults, text) == faults.end()) faults.push_back(text);
    }
    void fault(const Drawing& in, const std::string& reason) { fault(in, in.line, reason); }
    void fault(const Drawing& in, const Piece& piece, const std::string& reason) {
        fault(in, piece.line, piece.name + " " + reason);
    }
    // The child must be on the first frame, because its piece is looked up there and used without
    // a test for null. For other frames, find the piece in that frame and pass it to the overload
    // above.
    void fault(const Drawing& in, Clip child, const std::string& reason) {
        fault(in, *find(in, child.name()), reason);
    }

    // --- rules for every clip
    void checkClips(const Drawing& drawing) {
        // A drawing can be used in many places, but its own rules need checking only once. This
        // also ends the recursion if a drawing is met again inside itself.
        if (!seen.insert(&drawing).second) return;
        for (const Drawing::Section& section : drawing.sections)
            for (const Frame& frame : section.frames) {
                checkSound(drawing, frame);
                for (const Piece& piece : *frame.pieces)
                    if (piece.drawing) {
                        // This judges the piece in its surroundings, so it runs for each use. The
                        // call after it judges the drawing itself and returns at once if that was
                        // done before.
                        checkClip(drawing, piece);
                        checkClips(*piece.drawing);
                    }
            }
        const Clip clip = stage.make(drawing);
        // One of the two labels is enough, so that an item that lacks the other one is reported
        // and not passed over.
        if (clip.hasLabel("Escenary") || clip.hasLabel("Inventory")) checkCarried(drawing);
        // The label counts too, so that a character without mcBlock still gets here and is told
        // that it needs one.
        if (isFigure(clip) || clip.hasLabel("Walk_Lateral")) checkFigure(drawing);
        if ((hasMark(drawing, "language") || clip.hasLabel("Spanish")) && !clip.hasLabel("English"))
            fault(drawing, "needs the label English, which stands in for missing languages");
        if (drawing.symbol == "mcPerdiste")
            for (const Frame& frame : drawing.frames())
                if (!find(frame, "mcCerrar"))
                    fault(drawing, frame.line, "has no mcCerrar on the frame \"" + frame.label + "\"");
    }

    void checkSound(const Drawing& drawing, const Frame& frame) {
        // "sound " has six characters, and what follows is the name: "sound door" asks for the
        // sound "door".
        for (const std::string& mark : frame.marks)
            if (mark.starts_with("sound ") && !stage.sounds().exists(mark.substr(6)))
                fault(drawing, frame.line, "there is no " + mark);
    }

    void checkClip(const Drawing& in, const Piece& piece) {
        if (piece.name == "mcTarget" || piece.name.starts_with("mcGuia")) {
            const Clip mark = stage.make(*piece.drawing);
            // Measured in the clip's own coordinates, where the origin is (0,0). A mark that
            // reaches from -5 to 6 has its centre at 0.5 and passes; from -5 to 7 it is at 1 and
            // fails.
            const Point centre = mark.bounds(mark).centre();
            if (!near(centre.x, 0) || !near(centre.y, 0)) fault(in, piece, "must be centred on its origin");
        }
        if (piece.name.starts_with("mcZoom")) {
            const Clip zoom = stage.make(*piece.drawing);
            const Rect r = zoom.bounds(zoom);
            if (!near(r.left, 0) || !near(r.top, 0))
                fault(in, piece, "must have its origin in its top left corner");
        }

        if (piece.name == "mcBoca" && piece.drawing->frames().size() < 2)
            fault(in, piece, "needs two frames, shut and speaking");

        // The frames of the root are the phases of the game: none of them waits for a clip of another.
        if (in.symbol == "root" || !playsAnimations(*piece.drawing)) return;
        // The name alone is not enough: another drawing under the same name counts as missing. The
        // first frame without the piece ends the check, so there is one fault and not one per
        // frame.
        for (const Frame& frame : in.frames()) {
            const Piece* there = find(frame, piece.name);
            if (!there || there->drawing != piece.drawing)
                return fault(in, piece,
                             "plays animations, so it must be on all frames of the clip around it");
        }
    }

    void checkCarried(const Drawing& drawing) {
        Clip thing = stage.make(drawing);
        // The last condition also moves the clip to Inventory. The children, their number and the
        // frame used below are those of that frame.
        if (thing.frames() != 2 || !thing.hasLabel("Escenary") || !thing.goTo("Inventory", Then::stop))
            return fault(drawing, "a carried item has two frames, Escenary and Inventory");
        Clip ground = thing.child("mcFondo"), picture = thing.child("mcGraph");
        if (thing.count() != 2 || !ground || !picture)
            return fault(drawing, "Inventory has only two clips, mcFondo and mcGraph");
        // Clips count frames from 1, the list from 0.
        const Frame& inventory = drawing.frames()[thing.frame() - 1];
        const Rect square = ground.bounds(thing);
        if (!near(square.left, 0) || !near(square.top, 0) || !near(square.right, 48) ||
            !near(square.bottom, 48))
            fault(drawing, *find(inventory, "mcFondo"), "must be a square from (0,0) to (48,48)");
        // Every pose of the picture must fit, with one unit to spare on each side: from -1 to 49
        // for a square of 48. The first pose that does not fit ends the check.
        for (int pose = 1; pose <= picture.frames(); pose++) {
            picture.goTo(pose, Then::stop);
            const Rect r = picture.bounds(thing);
            if (r.left < -1 || r.top < -1 || r.right > 49 || r.bottom > 49)
                return fault(drawing, *find(inventory, "mcGraph"),
                             "reaches beyond the square of mcFondo on Inventory");
        }
    }

    void checkFigure(const Drawing& drawing) {
        const Clip figure = stage.make(drawing), graph = figure.child("mcGraph");
        // Without both of these labels, only the two lateral poses are required. A character that
        // has just one of them needs all six.
        const bool fromTheSideOnly = !figure.hasLabel("Walk_Front") && !figure.hasLabel("Walk_Back");
        for (const std::string pose :
             {"Stand_Lateral", "Walk_Lateral", "Stand_Front", "Stand_Back", "Walk_Front", "Walk_Back"})
            if (!figure.hasLabel(pose) && (pose.ends_with("_Lateral") || !fromTheSideOnly))
                fault(drawing, "a character needs the pose " + pose);
        // Walker adds "_I" or "_D" to Walk_Lateral for characters that are not SingleLateral.
        if (figure.hasLabel("Walk_Lateral_D"))
            fault(drawing, "leave out Walk_Lateral_D: it would require two side views");
        if (!std::ranges::all_of(drawing.frames(), [](const Frame& frame) { return find(frame, "mcBlock"); }))
            fault(drawing, "a character needs its mcBlock on all frames");
        if (graph.frames() != 1 || !graph.child("mcGraphJuego"))
            fault(drawing, "a character needs an mcGraph of one frame with mcGraphJuego in it");
    }

    // --- rooms
    void checkRoom(const Drawing& drawing) {
        if (drawing.frames().size() != 1) fault(drawing, "a room has one frame");
        // A Rect holds its edges, while the viewBox in the message gives width and height: -440 to
        // 440 is 880 wide.
        const bool fromMiddle = drawing.view == Rect{-440, 0, 440, 550};
        if (!(drawing.view == stageArea) && !fromMiddle)
            fault(drawing, "a room has the viewBox 0 0 800 500, or -440 0 880 550");

        const std::vector<Piece>& pieces = *drawing.frames()[0].pieces;
        // Pieces are listed from the bottom up. The lowest one may be a shape, so the loop starts
        // at the second.
        for (size_t i = 1; i < pieces.size(); i++)
            if (pieces[i].kind == Clip::Kind::shape)
                fault(drawing, pieces[i].line,
                      "shapes outside any clip belong to the background, below all clips");

        Clip room = stage.make(drawing);
        // Puts the left edge of the view at x = 0 of the stage: a view that begins at -440 moves
        // the room by 440. All stage coordinates measured below depend on this.
        room.setX(-drawing.view.left);
        // Each number needs the one before it: with 1, 2 and 4, the fault is reported at 4.
        // Numbers above 50 are not looked at.
        for (int n = 2; n <= 50; n++)
            if (const Clip blocker = room.child("mcBlockWalk" + std::to_string(n)))
                if (!room.child("mcBlockWalk" + std::to_string(n - 1)))
                    fault(drawing, blocker, "comes after a missing number");

        const Clip front = room.child("mcProximityLineFront"), back = room.child("mcProximityLineBottom");
        // True if exactly one of the two lines exists.
        if (!front != !back)
            fault(drawing, front ? front : back, "is alone: a room has both a near and a far line, or none");
        // y grows downwards, so the nearer line has the larger y.
        if (front && back && front.y() <= back.y()) fault(drawing, front, "must lie lower than the far line");

        for (const Clip child : room.children()) {
            if (child.name().starts_with("mcFlecha")) checkArrow(drawing, room, child);
            if (front && isFigure(child) && child.y() <= front.y())
                fault(drawing, child,
                      "is a character and must stand below the near line, or it grows beyond its size");
            if (!roomsWithoutBar.contains(room.symbol())) checkAboveBar(drawing, child);
        }
        checkFaces(drawing, room, front, back);
    }

    // Characters may pass behind an exit arrow, but must not stop with an arrow in front of their face.
    void checkFaces(const Drawing& drawing, Clip room, Clip front, Clip back) {
        for (const Clip arrow : room.children()) {
            if (!arrow.name().starts_with("mcFlecha")) continue;
            const Rect sign = arrow.child("mcGraph").stageBounds();
            for (const Clip thing : room.children()) {
                // A guide is itself the place to stop at, other things have a mcTarget in them.
                // The arrows are among these things, so an arrow must not cover the face of
                // someone who stops at its own target either.
                const Clip mark = thing.name().starts_with("mcGuia") ? thing : thing.child("mcTarget");
                if (!mark || isFigure(thing)) continue;
                const Point feet = mark.toStage({0, 0});
                // Full size at the near line, 15 percent less at the far one, and in proportion
                // between them. With the lines at y = 400 and 300, feet at 350 give 1 - 0.15 * 50
                // / 100 = 0.925.
                const double size =
                    front && back ? 1 - 0.15 * (front.y() - feet.y) / (front.y() - back.y()) : 1;
                // The face is measured from the feet upwards. At full size, feet at (300,400) give
                // a face from x = 280 to 320 and y = 275 to 312.
                const Rect face{feet.x - 20 * size, feet.y - 125 * size, feet.x + 20 * size,
                                feet.y - 88 * size};
                if (sign.overlaps(face))
                    fault(drawing, arrow, "covers the face of a character that stops at " + thing.name());
            }
        }
    }

    void checkArrow(const Drawing& drawing, Clip room, Clip arrow) {
        const Clip target = arrow.child("mcTarget"), floor = room.child("mcWalkRange");
        // The rest needs the target, so a badly built arrow gets this one fault only.
        if (arrow.frames() != 1 || !target || !arrow.child("mcGraph"))
            return fault(drawing, arrow, "an exit arrow has one frame with mcGraph and mcTarget");
        const Point exit = target.toStage({0, 0});
        if (floor && !floor.shapeContains(exit)) fault(drawing, arrow, "has its mcTarget off the floor");
        // The floor may reach under an item, so each mcBase is tested as well.
        for (const Clip thing : room.children())
            if (!isFigure(thing) && thing.child("mcBase").shapeContains(exit))
                fault(drawing, arrow, "has its mcTarget under " + thing.name());
    }

    // Taps on the bar never reach the room.
    void checkAboveBar(const Drawing& drawing, Clip thing) {
        const Clip graph = thing.child("mcGraph"), larger = thing.child("mcGraphTouch");
        // If there is a mcGraphTouch, it alone decides where the item can be tapped, even if the
        // picture reaches further.
        const Clip touch = larger ? larger : graph;
        // Nobody walks to an item without a target: it is mere decoration.
        const bool isTapped = thing.child("mcTarget") || thing.name().starts_with("mcAux");
        if (!touch || !isTapped || isFigure(thing)) return;
        const Rect r = touch.stageBounds();
        // Things wholly off the stage don't matter. With the slack, a lower edge at 360.5 passes
        // and one at 361 is reported.
        if (r.overlaps(stageArea) && r.bottom > barTop + slack)
            fault(drawing, thing,
                  "can be tapped down to y = " + std::to_string(std::lround(r.bottom)) +
                      ", but the bar begins at 360");
    }

    // --- the whole game
    void checkRoot(const Drawing& root, const std::vector<const Drawing*>& files) {
        // Names of everything on the root's frames that is not a room, for the comparison with the
        // rooms at the end.
        std::set<std::string> windows;
        Clip game = stage.make(root);
        for (const Drawing::Section& section : root.sections)
            for (int frame = 1; frame <= int(section.frames.size()); frame++) {
                // A frame may be kept in a file of its own. That drawing is then checked like a
                // root, with its own set of window names, and the frame is skipped here.
                if (const std::string& file = section.frames[frame - 1].file; !file.empty()) {
                    if (const Drawing* apart = drawings.findDamaged(file))
                        checkRoot(*apart, files);
                    else
                        fault(root, "there is no drawing \"" + file + "\" for a frame");
                    continue;
                }
                game.goTo(frame, Then::stop, section.name);
                for (const Clip child : game.children()) {
                    if (!isRoom(child.name())) windows.insert(child.name());
                    // The curtain is either the window itself or a clip directly inside it.
                    const Clip curtain = child.name() == "mcCortina" ? child : child.child("mcCortina");
                    if (reachesOntoStage(curtain))
                        fault(root, *find(section.frames[frame - 1], child.name()),
                              "reaches onto the stage, where an mcCortina blocks every tap");
                }
            }
        for (const Drawing* file : files) {
            if (!isRoom(file->symbol)) continue;
            for (const Piece& piece : *file->frames()[0].pieces)
                if (!piece.name.empty() && windows.contains(piece.name))
                    fault(*file, piece, "has the same name as a window of the game");
        }
    }

    // Tests the middle of each square of 10 units, beginning at (5,5), and stops at the first hit.
    // It asks for the drawn shape, not its bounds, so a curtain may surround the stage.
    static bool reachesOntoStage(Clip clip) {
        for (int x = 5; x < Stage::width; x += 10)
            for (int y = 5; y < Stage::height; y += 10)
                if (clip.shapeContains({double(x), double(y)})) return true;
        return false;
    }

    // Owns the drawings: the pointers in seen, and those collected by run, lead into it.
    Drawings drawings;
    Stage stage{{.sounds = soundsFolder()}};
    std::vector<std::string> faults;
    // Drawings that checkClips has begun, told apart by address and not by symbol.
    std::set<const Drawing*> seen;
};

}  // namespace

// A new Checker for each call, so that no faults or seen drawings are left from an earlier one.
std::vector<std::string> checkDrawings(const std::filesystem::path& art) { return Checker(art).run(art); }
