/*
 * Gives the game a light handle on a node of the stage, through which it reads and changes
 * children, frames, properties, masks, drawings, texts and listeners. A handle may be empty:
 * reading then falls back on one shared hidden node or a plain default, and writing does nothing.
 * Simple values are kept in the node itself, while adding and removing children and changing
 * frames go through the stage's frames, and listeners through its events. Copies of a handle mean
 * the same node, so a change made through one shows in the others.
 */
#include "stage/clip.h"

#include <algorithm>

#include "stage/inner.h"
#include "stage/outline.h"
#include "stage/path.h"

// Positions, bounds and hit tests are in place.cpp.

namespace {

// Stands in for an empty handle.
const Node& orNothing(const Node* node) {
    // Made once and shared by all empty handles, so it must stay unchanged. Methods that write
    // test node themselves instead of coming here.
    static const Node nothing = [] {
        Node hidden;
        hidden.visible = false;
        hidden.alpha = 0;
        hidden.frame = 0;
        return hidden;
    }();
    return node ? *node : nothing;
}

// Several getters return a reference, which needs a string that outlives the call.
const std::string noText;

bool isClip(const Node* node) { return node && node->kind == Clip::Kind::clip; }

Node* findChild(const Node& clip, std::string_view name) {
    const auto drawn = clip.drawnChildren.find(name);
    // An entry counts only while its node still has this clip as its parent. One that has moved
    // elsewhere is passed over, and the added children are searched.
    if (drawn != clip.drawnChildren.end() && drawn->second->parent == &clip) return drawn->second;
    const auto added = std::ranges::find(clip.added, name, &Node::name);
    return added == clip.added.end() ? nullptr : *added;
}

// Declared ahead because the two overloads call each other, one step down the path at a time.
bool drawsPart(const Drawing& drawing, std::string_view path);

bool drawsPart(const std::vector<Piece>& pieces, std::string_view path) {
    // For "a.b.c" the name is "a", and the rest "b.c" is looked for in the drawing of that piece.
    // Without a dot the name alone decides.
    const size_t dot = path.find('.');
    const std::string_view name = path.substr(0, dot);
    return std::ranges::any_of(pieces, [&](const Piece& piece) {
        return piece.name == name &&
               (dot == path.npos || (piece.drawing && drawsPart(*piece.drawing, path.substr(dot + 1))));
    });
}

// Asks all frames of all sections, so a part counts even if it is not on display now.
bool drawsPart(const Drawing& drawing, std::string_view path) {
    return std::ranges::any_of(drawing.sections, [&](const Drawing::Section& section) {
        return std::ranges::any_of(section.frames,
                                   [&](const Frame& frame) { return drawsPart(*frame.pieces, path); });
    });
}

// Lists the clip before its children, and goes on below a clip that stands still, since its
// children play on their own.
void addPlaying(const Node& clip, std::vector<Clip>& playing) {
    if (clip.playing) playing.emplace_back(const_cast<Node*>(&clip));
    for (const Node* child : clip.children) addPlaying(*child, playing);
}

// Serves readers with a const node. set repeats the search, because it needs an entry that it may
// change.
auto findProperty(const Node& clip, std::string_view property) {
    return std::ranges::find(clip.properties, property, &std::pair<std::string, Value>::first);
}

Picture::Paint paintOf(const Clip::Outline::Paint& paint) {
    if (paint.alpha <= 0) return {};
    // The shift binds tighter than the mask. 0xFF8000 gives red 255/255 = 1, green 128/255, about
    // 0.5, and blue 0.
    auto part = [&](int shift) { return (paint.colour >> shift & 255) / 255.0; };
    return {Picture::Paint::Kind::plain, part(16), part(8), part(0), paint.alpha, {}};
}

}  // namespace

// --- identity

Clip::Kind Clip::kind() const { return orNothing(node).kind; }
const std::string& Clip::name() const { return orNothing(node).name; }
const std::string& Clip::symbol() const { return isClip(node) ? node->drawing->symbol : noText; }
Clip Clip::parent() const { return Clip(orNothing(node).parent); }
bool Clip::onDisplay() const { return orNothing(node).displayed; }
Stage* Clip::stage() const { return orNothing(node).stage; }

// Names are joined from the top down, without the topmost node: a clip b in a clip a under the
// root gives "a.b". The root itself and whatever is off display give "U".
std::string Clip::path() const {
    if (!onDisplay() || !node->parent) return "U";
    std::string path = node->name;
    for (const Node* above = node->parent; above->parent; above = above->parent)
        path = above->name + "." + path;
    return path;
}

// --- children on the current frame

int Clip::count() const { return int(orNothing(node).children.size()); }

Clip Clip::childAt(int index) const {
    // An empty handle has a count of 0, so node is not touched then.
    return index >= 0 && index < count() ? Clip(node->children[index]) : Clip();
}

// The list is a copy, so the caller may add, remove or reorder children while walking through it.
std::vector<Clip> Clip::children() const {
    const auto& nodes = orNothing(node).children;
    return {nodes.begin(), nodes.end()};
}

Clip Clip::child(std::string_view name) const {
    if (!node) return {};
    // An alias goes before a child of that very name. If the child it stands for is not there, the
    // name is tried as it is.
    if (!node->aliases.empty())
        if (const auto alias = node->aliases.find(name); alias != node->aliases.end())
            if (Node* meant = findChild(*node, alias->second)) return Clip(meant);
    return Clip(findChild(*node, name));
}

// Only the names are stored and resolved at each lookup, so the child may come later. A second
// alias of the same name replaces the first.
void Clip::alias(std::string_view name, std::string_view childName) {
    if (node) node->aliases.insert_or_assign(std::string(name), std::string(childName));
}

// Hands the child back in any case, even when this handle cannot take it, so the result does not
// tell whether it was added.
Clip Clip::add(Clip child) {
    if (!isClip(node) || !child) return child;
    // A child that is already here is only raised above its siblings and does not pass through the
    // frames again.
    if (child.node->parent == node)
        child.toTop();
    else
        node->stage->inner->frames.add(*node, *child.node);
    return child;
}

void Clip::remove(Clip child) {
    if (node && child && child.node->parent == node) node->stage->inner->frames.remove(*child.node);
}

// Without a parent the siblings are those of the empty node, so the answer is -1.
int Clip::index() const {
    const auto& siblings = orNothing(parent().node).children;
    const auto found = std::ranges::find(siblings, node);
    return found == siblings.end() ? -1 : int(found - siblings.begin());
}

void Clip::moveTo(int index) {
    if (!parent()) return;
    auto& siblings = node->parent->children;
    // Taken out first, so the index counts among the others: moving A to 1 in A B C gives B A C.
    // Without the clamp, an index past the end would insert outside the list.
    std::erase(siblings, node);
    siblings.insert(siblings.begin() + std::clamp(index, 0, int(siblings.size())), node);
}

void Clip::swap(Clip sibling) {
    if (!parent() || !sibling || sibling.parent() != parent()) return;
    auto& siblings = node->parent->children;
    // Both share a parent by now, so neither index is -1.
    std::swap(siblings[index()], siblings[sibling.index()]);
}

// The count still includes the clip itself and is one too high once it is taken out. The clamp in
// moveTo turns that into the last place.
void Clip::toTop() { moveTo(parent().count()); }
void Clip::toBottom() { moveTo(0); }

// The current frame may come from another file.
bool Clip::draws(std::string_view path) const {
    return isClip(node) && (drawsPart(*node->pieces, path) || drawsPart(*node->drawing, path));
}

// --- frames

int Clip::frame() const { return orNothing(node).frame; }
// A node that is no clip has one frame, an empty handle none.
int Clip::frames() const { return isClip(node) ? int(sectionOf(*node).frames.size()) : node ? 1 : 0; }

const std::string& Clip::label() const {
    if (!isClip(node)) return noText;
    const auto& frames = sectionOf(*node).frames;
    // Goes back to the nearest labelled frame: with labels on frames 1 and 5, frame 7 answers with
    // that of 5. Frames count from 1, the list from 0.
    for (int i = node->frame; i > 0; i--)
        if (!frames[i - 1].label.empty()) return frames[i - 1].label;
    return noText;
}

std::vector<std::string> Clip::labels() const {
    std::vector<std::string> labels;
    if (isClip(node))
        for (const Frame& frame : sectionOf(*node).frames)
            if (!frame.label.empty()) labels.push_back(frame.label);
    return labels;
}

int Clip::frameAt(std::string_view label) const {
    // An empty label would otherwise match the first frame without one. 0 means not found, since
    // frames count from 1.
    if (!isClip(node) || label.empty()) return 0;
    const auto& frames = sectionOf(*node).frames;
    const auto found = std::ranges::find(frames, label, &Frame::label);
    return found == frames.end() ? 0 : int(found - frames.begin()) + 1;
}

const std::string& Clip::section() const { return isClip(node) ? sectionOf(*node).name : noText; }
bool Clip::playing() const { return orNothing(node).playing; }

std::vector<Clip> Clip::playingClips() const {
    std::vector<Clip> playing;
    addPlaying(orNothing(node), playing);
    return playing;
}

bool Clip::goTo(const Value& where, Then then, std::string_view section) {
    return isClip(node) && node->stage->inner->frames.goTo(*node, where, then, section);
}

void Clip::play() {
    if (isClip(node)) node->stage->inner->frames.setPlaying(*node, true);
}

void Clip::stop() {
    if (isClip(node)) node->stage->inner->frames.setPlaying(*node, false);
}

void Clip::stopAll() {
    // The clips are gathered before the first one is stopped, and this clip is among them if it
    // plays.
    for (Clip clip : playingClips()) clip.stop();
}

// --- properties that the game attaches

Value Clip::get(std::string_view property) const {
    // A missing property gives an empty Value, just like one that was set to it. has tells them
    // apart.
    const Node& clip = orNothing(node);
    const auto found = findProperty(clip, property);
    return found == clip.properties.end() ? Value() : found->second;
}

bool Clip::has(std::string_view property) const {
    const Node& clip = orNothing(node);
    return findProperty(clip, property) != clip.properties.end();
}

void Clip::set(std::string_view property, Value value) {
    if (!node) return;
    const auto found = std::ranges::find(node->properties, property, &std::pair<std::string, Value>::first);
    // An existing property keeps its place in the list, a new one goes to the end.
    if (found == node->properties.end())
        node->properties.emplace_back(property, std::move(value));
    else
        found->second = std::move(value);
}

void Clip::unset(std::string_view property) {
    if (node) std::erase_if(node->properties, [&](const auto& entry) { return entry.first == property; });
}

// Refers to the node's own list: adding or removing a property while walking through it makes the
// iterators invalid.
const std::vector<std::pair<std::string, Value>>& Clip::properties() const {
    return orNothing(node).properties;
}

Value Clip::named(std::string_view name) const {
    // A child hides a property of the same name, and both hide a text of the clip's class, which
    // is worked out anew at each call.
    if (const Clip found = child(name)) return found;
    if (has(name)) return get(name);
    if (!node) return {};
    if (const auto logic = node->stage->inner->frames.classOf(*node))
        if (const auto text = logic->texts.find(name); text != logic->texts.end()) return text->second();
    return {};
}

// Tells whether the class has such a function and it was run, not how it went.
bool Clip::call(std::string_view function) {
    if (!node) return false;
    const auto logic = node->stage->inner->frames.classOf(*node);
    if (!logic) return false;
    const auto found = logic->functions.find(function);
    if (found == logic->functions.end()) return false;
    found->second();
    return true;
}

// --- stored for the game

bool Clip::takesPointer() const { return orNothing(node).takesPointer; }
bool Clip::childrenTakePointer() const { return orNothing(node).childrenTakePointer; }

void Clip::setTakesPointer(bool takes) {
    if (node) node->takesPointer = takes;
}

void Clip::setChildrenTakePointer(bool take) {
    if (node) node->childrenTakePointer = take;
}

// --- masks and drawing by code

Clip Clip::mask() const { return Clip(orNothing(node).mask); }

void Clip::setMask(Clip mask) {
    if (!node) return;
    // Clip and mask point at each other, so the old link goes first. If it stayed when the same
    // mask is set again, the line that frees the mask from its former clip would clear the mask
    // just set here.
    if (node->mask) node->mask->masking = nullptr;
    node->mask = mask.node;
    if (!mask) return;
    // A mask serves one clip at a time: the clip that had it before goes without.
    if (mask.node->masking) mask.node->masking->mask = nullptr;
    mask.node->masking = node;
}

void Clip::clearDrawing() {
    if (node) node->drawn.clear();
}

// Adds to what was drawn before; only clearDrawing starts afresh.
void Clip::draw(const Outline& outline) {
    if (!isClip(node)) return;
    PathMaker path;
    path.moveTo(outline.from);
    for (const Outline::Segment& segment : outline.segments)
        if (segment.curved)
            path.curveTo(segment.control, segment.to);
        else
            path.lineTo(segment.to);
    // Leads back to the start, which is why Outline::rect names three corners after the first and
    // no fourth line.
    path.close();
    Picture::Item item;
    item.path = path.finish();
    item.fill = paintOf(outline.fill);
    item.line = paintOf(outline.line);
    item.lineWidth = outline.lineWidth;
    node->drawn.add(std::move(item));
}

Clip::Outline Clip::Outline::rect(const Rect& r, Paint fill) {
    const auto to = [](double x, double y) { return Segment{.to = {x, y}}; };
    return {.from = {r.left, r.top},
            .segments = {to(r.right, r.top), to(r.right, r.bottom), to(r.left, r.bottom)},
            .fill = fill};
}

Clip::Glow Clip::glow() const { return orNothing(node).glow; }

void Clip::setGlow(Glow glow) {
    if (node) node->glow = glow;
}

// --- text fields

const std::string& Clip::text() const { return node && node->text ? node->text->text : noText; }

void Clip::setText(std::string_view text) {
    if (node && node->text) node->text->text = text;
}

void Clip::appendText(std::string_view text) {
    if (node && node->text) node->text->text += text;
}

unsigned Clip::colour() const { return node && node->text ? node->text->colour : 0; }

void Clip::setColour(unsigned colour) {
    if (node && node->text) node->text->colour = colour;
}

double Clip::fontSize() const { return node && node->text ? node->text->fontSize : 0; }

void Clip::setFontSize(double size) {
    if (node && node->text) node->text->fontSize = size;
}

bool Clip::wrap() const { return node && node->text && node->text->wrap; }

void Clip::setWrap(bool wrap) {
    if (node && node->text) node->text->wrap = wrap;
}

int Clip::lines() const { return node && node->text ? measureText(*node->text).lines : 0; }
// The two colons reach the free function, which this method would hide otherwise.
double Clip::widestLine() const { return node && node->text ? ::widestLine(*node->text) : 0; }
int Clip::firstLine() const { return node && node->text ? node->text->firstLine : 0; }

void Clip::setFirstLine(int line) {
    // Lines count from 1 here: with 12 lines, 20 becomes 12 and 0 becomes 1.
    if (node && node->text) node->text->firstLine = std::clamp(line, 1, lines());
}

// Gives -1 for a point beside the shape. Inside it, only the height counts, in the field's own
// units.
int Clip::lineAt(Point onStage) const {
    return node && node->text && shapeContains(onStage) ? lineAtHeight(*node->text, fromStage(onStage).y)
                                                        : -1;
}

// --- events

void Clip::listen(On event, std::string_view name, std::function<void(const Event&)> listener) {
    // The name identifies the listener together with event and node, so unlisten must be given the
    // same three.
    if (node) node->stage->inner->events.listen(event, *node, name, std::move(listener));
}

void Clip::unlisten(On event, std::string_view name) {
    if (node) node->stage->inner->events.unlisten(event, *node, name);
}
