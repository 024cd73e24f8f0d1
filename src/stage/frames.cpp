/*
 * Moves clips from frame to frame and keeps the tree of nodes in step with their drawings. enter()
 * switches a clip to a frame and rearranges its drawn children; display() then marks what has come
 * on stage and lists the scripts to run, and run() calls them. goTo() does all this in one call,
 * while show() and moveOn() leave their entries in `entered` for runScripts(). An entry carries
 * the clip's visit number, which enter() and leave() raise, and is skipped once it reports left().
 */
#include "stage/frames.h"

#include <algorithm>
#include <optional>
#include <utility>

namespace {

// The listener's name under which classOf() adds a class's step and begin() removes it.
constexpr const char* classStep = "step of its class";

bool contains(const std::vector<Node*>& nodes, const Node* node) {
    return std::find(nodes.begin(), nodes.end(), node) != nodes.end();
}

bool sameDrawing(const Node& child, const Piece& piece) {
    if (child.kind != piece.kind) return false;
    switch (piece.kind) {
        case Clip::Kind::clip:
            return child.drawing == piece.drawing;
        case Clip::Kind::text:
            // Equal looks count as the same even from different poses, so a field keeps the text
            // that the game has put in it.
            return child.look == piece.look || *child.look == *piece.look;
        case Clip::Kind::shape:
            return child.picture == piece.picture;
    }
    return false;
}

// Whatever the game has not set follows the drawing from frame to frame.
void follow(Node& child, const Piece& piece) {
    if (!child.placeWritten) child.place = piece.place;
    if (!child.alphaWritten) child.alpha = piece.alpha;
    if (!child.visibleWritten) child.visible = piece.visible;
    // These two have no written flag, so the drawing always decides.
    child.hole = piece.hole;
    child.paintOnly = piece.paintOnly;
}

void insertAbove(std::vector<Node*>& children, const Node* below, Node& child) {
    const auto found = std::find(children.begin(), children.end(), below);
    // With nothing below, or if that one isn't among the children, it goes to the bottom.
    children.insert(found == children.end() ? children.begin() : found + 1, &child);
}

// Removes a clip from its parent, and for good from the clip it was drawn in.
void detach(Node& child) {
    if (Node* parent = std::exchange(child.parent, nullptr)) {
        std::erase(parent->children, &child);
        std::erase(parent->added, &child);
    }
    // From here on childFor() can't find it, and makes a new node when the owner needs that piece
    // again.
    if (Node* owner = std::exchange(child.drawnIn, nullptr)) {
        std::erase(owner->shapes, &child);
        std::erase_if(owner->drawnChildren, [&](const auto& entry) { return entry.second == &child; });
    }
}

std::optional<int> findFrame(const std::vector<Frame>& frames, const Value& where) {
    if (const auto number = where.number()) {
        // Written this way round to catch NaN as well. Of 10 frames, -3 gives 1, 2.7 gives 2 and
        // 99 gives 10; the limit is applied before the conversion, so a huge number can't
        // overflow.
        if (!(*number >= 1)) return 1;
        return int(std::min(*number, double(frames.size())));
    }
    const std::string label = where.text();
    for (size_t i = 0; i < frames.size() && !label.empty(); i++)
        if (frames[i].label == label) return int(i) + 1;
    return {};
}

// The clip's place in the tree, for sorting: a clip before its children, lower ones first.
std::vector<int> treePlace(const Node& clip) {
    std::vector<int> place;
    for (const Node* node = &clip; node->parent; node = node->parent) {
        const auto& siblings = node->parent->children;
        // Vectors compare item by item and a shorter one comes first: a clip at {2} sorts before
        // its child at {2, 0}, and both before {3}.
        place.push_back(int(std::find(siblings.begin(), siblings.end(), node) - siblings.begin()));
    }
    std::reverse(place.begin(), place.end());
    return place;
}

}  // namespace

// --- going to a frame

bool Frames::goTo(Node& clip, const Value& where, Then then, std::string_view sectionName) {
    const auto& sections = clip.drawing->sections;
    int section = clip.section;
    if (!sectionName.empty()) {
        const auto found = std::ranges::find(sections, sectionName, &Drawing::Section::name);
        if (found == sections.end()) return false;
        section = int(found - sections.begin());
    }
    const std::optional<int> frame = findFrame(sections[section].frames, where);
    if (!frame) return false;

    const bool shown = section == clip.section && *frame == clip.frame;
    if (!shown) enter(clip, section, *frame);
    // After enter(), because it counts the frames of the clip's current section.
    setPlaying(clip, then == Then::play);
    // Off display, the scripts wait until the clip is displayed.
    if (shown || !clip.displayed) return true;

    Entries entries;  // their scripts run inside the call
    display(clip, entries);
    run(entries);
    return true;
}

void Frames::setPlaying(Node& clip, bool plays) {
    clip.playing = plays && sectionOf(clip).frames.size() > 1;
    // `listed` prevents a second entry in the list. A clip off display only keeps the flag;
    // display() calls this again to list it.
    if (clip.playing && clip.displayed && !clip.listed) {
        clip.listed = true;
        playing.push_back(&clip);
    }
}

// --- a frame of the whole stage

void Frames::show(Node& root) { display(root, entered); }

void Frames::moveOn() {
    std::erase_if(playing, [](Node* clip) {
        clip->listed = clip->due = clip->playing && clip->displayed;
        return !clip->due;
    });
    const size_t count = playing.size();  // clips that appear now stay on their first frame
    for (size_t i = 0; i < count; i++) {
        // By index, since display() may add to the list and move its storage.
        Node& clip = *playing[i];
        // leave() clears `due`, so a clip that an earlier one in this loop took away, or
        // restarted, doesn't advance.
        if (!std::exchange(clip.due, false)) continue;
        // With `alike` 3 on frame 5, the next three steps only count to 6, 7 and 8; frame 9 goes
        // through enter().
        if (clip.alike > 0 && !clip.hasClass) {  // the usual case: nothing else changes
            clip.alike--;
            clip.frame++;
            clip.visit++;
            continue;
        }
        // Of 10 frames, 9 leads to 10, and 10 back to 1.
        enter(clip, clip.section, clip.frame % int(sectionOf(clip).frames.size()) + 1);
        display(clip, entered);
    }
}

void Frames::runScripts() {
    Entries entries = std::exchange(entered, {});
    std::erase_if(entries, &Entry::left);
    if (entries.size() > 1) {
        // The playing list follows the order in which clips began to play, so tree order is
        // restored here. Places are taken before any script can change the tree.
        std::vector<std::pair<std::vector<int>, Entry>> sorted;
        for (const Entry& entry : entries) sorted.emplace_back(treePlace(*entry.clip), entry);
        std::ranges::sort(sorted, {}, &decltype(sorted)::value_type::first);
        std::ranges::transform(sorted, entries.begin(), &decltype(sorted)::value_type::second);
    }
    run(entries);
}

// --- scripts

// Puts a clip and its children on display, and lists the scripts to run: a clip's before its children's,
// lower clips first.
void Frames::display(Node& clip, Entries& entries) {
    const bool comes = !std::exchange(clip.displayed, true);
    if (clip.kind == Clip::Kind::clip) {
        if (comes) {
            // Looked up only when the clip comes on display; a class set later takes effect the
            // next time it comes.
            clip.hasClass = classes.contains(clip.drawing->symbol);
            setPlaying(clip, clip.playing);
        }
        // A class is reason enough for an entry, because its logic may not be made until
        // runScript() asks for it.
        if (clip.hasClass || !frameOf(clip).marks.empty()) entries.push_back({&clip, clip.visit});
    }
    for (Node* child : clip.children)
        if (!child->displayed) display(*child, entries);
}

void Frames::run(const Entries& entries) {
    // Asked just before each script, since an earlier one may have moved or removed the clip.
    for (const Entry& entry : entries)
        if (!entry.left()) runScript(*entry.clip);
}

void Frames::runScript(Node& clip) {
    const Frame& frame = frameOf(clip);
    const int number = clip.section == 0 ? clip.frame : 0;  // in other sections, scripts have labels only
    // This shared pointer keeps the scripts alive if one of them makes the clip drop its logic.
    const std::shared_ptr<ClipClass> logic = classOf(clip);

    if (stage.onMark)
        for (const std::string& mark : frame.marks) stage.onMark(Clip(&clip), mark);
    if (!logic) return;
    for (const std::string& key : {std::to_string(number), frame.label})
        if (const auto script = logic->frames.find(key); script != logic->frames.end()) script->second();
}

void Frames::setClass(std::string symbol, std::function<ClipClass(Clip)> makeClass) {
    classes[std::move(symbol)] = std::move(makeClass);
}

std::shared_ptr<ClipClass> Frames::classOf(Node& clip) {
    if (clip.logic || clip.kind != Clip::Kind::clip) return clip.logic;
    const auto found = classes.find(clip.drawing->symbol);
    if (found == classes.end()) return {};
    clip.logic = std::make_shared<ClipClass>(found->second(Clip(&clip)));
    // The listener has its own copy of the step, which stays valid when the logic is reset.
    if (clip.logic->step)
        events.listen(On::enterFrame, clip, classStep, [step = clip.logic->step](const Event&) { step(); });
    return clip.logic;
}

// --- children across frame changes

void Frames::enter(Node& clip, int section, int frame) {
    clip.section = section;
    clip.frame = frame;
    clip.visit++;
    clip.alike = frameOf(clip).alike;
    placeChildren(clip);
}

// A frame with a file of its own is read here, when it is first shown.
const std::shared_ptr<const std::vector<Piece>>& Frames::piecesOf(const Frame& frame) {
    if (frame.file.empty()) return frame.pieces;
    const Drawing* drawing = findDrawing(frame.file);
    if (!drawing) throw DrawingError("There is no drawing " + frame.file);
    return drawing->frames()[0].pieces;
}

void Frames::placeChildren(Node& clip) {
    const auto& pieces = piecesOf(frameOf(clip));
    // Frames of one pose share their pieces, so the same pointer means that nothing changes.
    if (clip.pieces == pieces) return;
    clip.pieces = pieces;

    std::vector<Node*> present;
    // Passing `present` gives two pieces with the same picture a node each.
    for (const Piece& piece : *pieces) present.push_back(&childFor(clip, piece, present));

    std::erase_if(clip.children, [&](Node* child) {
        // Clips that the game added are not drawn in this one and stay on every frame.
        if (child->drawnIn != &clip || contains(present, child)) return false;
        leave(*child);
        child->parent = nullptr;
        return true;
    });

    // Children that stay keep their order. A new one goes directly above the one drawn below it.
    const Node* below = nullptr;
    // If the children are a, g, b, with g added by the game, and the pieces are a, c, b, the
    // result is a, c, g, b.
    for (size_t i = 0; i < present.size(); i++) {
        Node& child = *present[i];
        const Piece& piece = (*pieces)[i];
        const bool stays = child.parent == &clip;
        if (!stays) {
            insertAbove(clip.children, below, child);
            child.parent = &clip;
        }
        // Before follow(), because begin() clears the written flags and so lets the drawing decide
        // again.
        if (!stays || !sameDrawing(child, piece)) begin(child, piece);
        follow(child, piece);
        below = &child;
    }
}

// The one node that represents this piece on every frame.
Node& Frames::childFor(Node& clip, const Piece& piece, const std::vector<Node*>& taken) {
    if (piece.kind == Clip::Kind::shape) {
        for (Node* shape : clip.shapes)
            if (shape->picture == piece.picture && !contains(taken, shape)) return *shape;
    } else if (const auto found = clip.drawnChildren.find(piece.name);
               found != clip.drawnChildren.end() && found->second->kind == piece.kind) {
        return *found->second;
    }
    // The tree, the lists and the handles hold plain pointers, so a node must never move.
    Node& child = nodes.emplace_back();
    child.stage = &stage;
    child.kind = piece.kind;
    child.name = piece.name;
    child.drawnIn = &clip;
    if (piece.kind == Clip::Kind::shape)
        clip.shapes.push_back(&child);
    else
        clip.drawnChildren.insert_or_assign(piece.name, &child);
    return child;
}

// The child appears, reappears or gets another drawing. Whatever the game attached to it stays.
void Frames::begin(Node& child, const Piece& piece) {
    // Takes it off display, so that display() treats it as newly come and lists its scripts.
    leave(child);
    child.placeWritten = child.alphaWritten = child.visibleWritten = false;
    child.picture = piece.picture;
    if (piece.look) {
        child.look = piece.look;
        child.text = std::make_unique<TextState>(*piece.look);
        child.glow = piece.look->glow;
    }
    if (!piece.drawing) return;

    // With the same drawing, the logic and its state survive a reappearance.
    if (child.drawing != piece.drawing) {
        child.drawing = piece.drawing;
        child.logic.reset();
        events.unlisten(On::enterFrame, child, classStep);
    }
    // Everything drawn in it starts over as well.
    std::erase_if(child.children, [&](Node* inner) {
        if (inner->drawnIn != &child) return false;
        inner->parent = nullptr;
        return true;
    });
    // Forces placeChildren() to work even if frame 1 has the pieces that were shown last.
    child.pieces = nullptr;
    enter(child, 0, 1);
    setPlaying(child, child.drawing->loops);
}

void Frames::leave(Node& clip) {
    // `listed` stays set, because the clip remains in the playing list until moveOn() drops it;
    // clearing it here could list the clip twice.
    clip.displayed = clip.playing = clip.due = false;
    clip.visit++;
    for (Node* child : clip.children) leave(*child);
}

// --- clips that the game makes

Node& Frames::make(const Drawing& drawing, std::string_view name) {
    std::vector<Node*>& spare = removed[&drawing];
    Node* clip;
    if (spare.empty()) {
        clip = &nodes.emplace_back();
        clip->stage = &stage;
        clip->kind = Clip::Kind::clip;
    } else {
        clip = spare.back();
        // Taken out before forget(), which may put other clips into the same list.
        spare.pop_back();
        forget(*clip);
    }
    clip->name = name;
    // Carries only the drawing and the default place and look; begin() and follow() don't read its
    // kind.
    const Piece piece{.drawing = &drawing};
    begin(*clip, piece);
    follow(*clip, piece);
    return *clip;
}

void Frames::add(Node& parent, Node& child) {
    for (const Node* node = &parent; node; node = node->parent)
        if (node == &child) return;  // a clip can't contain itself
    // A removed clip that the game adds again must not be handed out by make().
    if (child.drawing) std::erase(removed[child.drawing], &child);
    detach(child);
    parent.children.push_back(&child);
    parent.added.push_back(&child);
    child.parent = &parent;

    // A clip that moves between two displayed parents does neither of these and keeps its frame.
    if (child.displayed && !parent.displayed) leave(child);
    if (parent.displayed && !child.displayed) {
        Entries entries;
        display(child, entries);
        run(entries);
    }
}

void Frames::remove(Node& child) {
    leave(child);
    detach(child);
    if (child.kind == Clip::Kind::clip) removed[child.drawing].push_back(&child);
}

// Drops all that the game attached to a clip and to those drawn in it.
void Frames::forget(Node& clip) {
    events.unlistenAll(clip);
    Clip(&clip).setMask({});
    Clip(clip.masking).setMask({});
    clip.drawn.clear();
    clip.glow = {};
    clip.properties.clear();
    clip.aliases.clear();
    // Goes together with the listeners dropped above: classOf() adds the step again only when it
    // makes new logic.
    clip.logic.reset();
    while (!clip.added.empty()) remove(*clip.added.back());
    // Includes children not on the current frame, since childFor() would bring them back with what
    // was attached.
    for (const auto& [name, child] : clip.drawnChildren) forget(*child);
}
