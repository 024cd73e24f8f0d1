/*
 * Saves how the clips on the stage differ from the world as built, and puts those differences
 * back. RememberBuilt() stores a state, keyed by node, for each saved window and the clips inside
 * it. Write() walks the same tree, compares, and adds a line for each clip that differs; Read()
 * finds the clips by their paths in a newly built world and applies the lines. RememberBuilt() has
 * to come before Write(), or each clip would be compared with plain defaults. Frames, places and
 * the like take effect while the lines are read, properties and masks only after the last line.
 */
#include "save/saved_clips.h"

#include <algorithm>
#include <cmath>

#include "engine/engine.h"
#include "engine/log.h"
#include "save/slot_file.h"
#include "shell/pause.h"

namespace {

constexpr std::string_view section = "scene_movies.txt";
// A line is a path, then its values: if the clip mcB in the window mcA has a property count of 3,
// the line is mcA.mcB@count_%N_%3| and a line end.
constexpr std::string_view lineEnd = "\r\n", pathEnd = "@", valueEnd = "|", nameEnd = "_%";

// Properties that the stage itself knows; all other names are properties that the game has set on a clip.
constexpr std::string_view frameName = ":frame", placeName = ":place", alphaName = ":alpha",
                           visibleName = ":visible", textName = ":text", maskName = ":mask",
                           orderName = ":order";

// Windows that belong to the program, or that are restored elsewhere: the bar, the balloons and the choices
// draw themselves anew.
constexpr std::string_view notSaved[] = {
    "mcExit",   "mcViewHint", "mcSetupGame",       "mcHintButton",   "mcStageLoader", "mcPopUp",
    "mcPopUp2", "mcPopUp3",   "mcFondoInventario", "mcDialogWindow", "mcTestTools"};

// Remembering, writing and finding all ask this, so a window added to the list drops out of all
// three at once.
bool isSaved(Clip window) {
    return window.kind() == Clip::Kind::clip && !window.name().starts_with("mcBox") &&
           std::ranges::find(notSaved, window.name()) == std::end(notSaved);
}

SavedValue one(Value value) { return {std::move(value), {}, false}; }

// A new pose changes the frame numbers of a drawing. So a frame is saved as its label and its distance from
// that label.
SavedValue frameOf(Clip clip, bool playing) {
    const std::string& label = clip.label();
    // With the label on frame 10 and the clip on frame 13, the distance is 3. If the label has no
    // frame, the distance counts from frame 1, as findFrame() does for an empty label.
    const int start = std::max(clip.frameAt(label), 1);
    return {{}, {Value(label), Value(clip.frame() - start), Value(playing)}, true};
}

// 0: the label no longer exists.
int findFrame(Clip clip, const std::string& label, int distance, bool playing) {
    const int start = label.empty() ? 1 : clip.frameAt(label);
    if (!start) return 0;
    // The end is the last frame before the next label. If the label is now on 12 and the next one
    // on 20, a distance of 3 leads to 15. If the next one is on 14, the end is 13: a stopped clip
    // gets 13, a playing one 12, so that it still has a frame to run.
    int end = clip.frames();
    for (const std::string& other : clip.labels())
        if (const int next = clip.frameAt(other); next > start) end = std::min(end, next - 1);
    // If a playing animation has become shorter, its end is still to come: a task may wait for it.
    if (start + distance > end) return std::max(start, playing ? end - 1 : end);
    return start + std::max(distance, 0);
}

// The language or a variable decides which frame the clip shows.
bool findsItsFrame(Clip clip) { return clip.has("MovieLanguage") || clip.has("MovieVariable"); }

// False if the animation that was playing no longer exists.
bool readFrame(Clip clip, const std::vector<Value>& saved) {
    if (saved.size() != 3 || findsItsFrame(clip)) return true;
    const bool playing = saved[2].isTrue();
    // The clamp has to come before the conversion: a double outside the range of int has no
    // defined result there.
    const int distance = int(std::clamp(saved[1].number().value_or(0), 0.0, 1e5));
    const int frame = findFrame(clip, saved[0].text(), distance, playing);
    if (frame) clip.goTo(frame, playing ? Then::play : Then::stop);
    // Only a clip that was playing reports a lost label; a stopped one just keeps the frame it
    // has.
    return frame || !playing;
}

// Values that are unset stay as they were built.
void readPlace(Clip clip, const std::vector<Value>& saved) {
    constexpr double farthest = 1e5;
    // The order must be that of State::place, since the saved list holds no names. The limit below
    // also keeps out infinity and NaN, for which the comparison is false.
    constexpr void (Clip::*parts[])(double) = {&Clip::setX, &Clip::setY, &Clip::setScaleX, &Clip::setScaleY,
                                               &Clip::setRotation};
    for (size_t i = 0; i < std::min(saved.size(), std::size(parts)); ++i)
        if (const auto number = saved[i].number(); number && std::abs(*number) <= farthest)
            (clip.*parts[i])(*number);
}

SavedValue namesOf(const std::vector<Clip>& clips) {
    SavedValue names{{}, {}, true};
    for (const Clip clip : clips)
        if (clip.kind() != Clip::Kind::shape) names.list.emplace_back(clip.name());
    return names;
}

// Saved clips are reordered only among themselves.
void readOrder(Clip room, const std::vector<Value>& saved) {
    // Places held by known clips are filled again in the saved order; all others keep theirs. With
    // the children A, B, C, D and the saved names D, B, A, the result is D, B, C, A. Names that
    // are gone or come twice are passed over, so there are as many known clips as places to fill.
    std::vector<Clip> known, wanted = room.children();
    for (const Value& name : saved)
        if (const Clip child = room.child(name.text());
            child && std::ranges::find(known, child) == known.end())
            known.push_back(child);
    auto next = known.begin();
    for (Clip& child : wanted)
        if (std::ranges::find(known, child) != known.end()) child = *next++;
    // Raising each clip in turn, lowest first, leaves the whole room in the wanted order.
    for (Clip child : wanted) child.toTop();
}

}  // namespace

SavedClips::State SavedClips::stateOf(Clip clip, bool playing) {
    return {.frame = clip.frame(),
            .playing = playing,
            .written = clip.written(),
            .place = {clip.x(), clip.y(), clip.scaleX(), clip.scaleY(), clip.rotation()},
            .alpha = clip.alpha(),
            .visible = clip.visible(),
            .text = clip.text(),
            .mask = clip.mask()};
}

// --- as built

void SavedClips::RememberBuilt() {
    built.clear();
    order.clear();
    for (const Clip window : codec.engine.stage.root().children())
        if (isSaved(window)) remember(window);
}

// Properties are added only here, because write() reads the present ones from the clip itself.
void SavedClips::remember(Clip clip) {
    built.emplace(clip.node, stateOf(clip, clip.playing())).first->second.properties = clip.properties();
    // Only clips with the property Scene have an entry in this map, so write() saves an order for
    // no others.
    if (clip.has("Scene")) order.emplace(clip.node, clip.children());
    for (int i = 0; i < clip.count(); ++i)
        if (const Clip child = clip.childAt(i); child.kind() != Clip::Kind::shape) remember(child);
}

// --- writing

void SavedClips::Write(SlotFile& slot) const {
    Playing playing;  // before the pause
    for (const Clip clip : codec.engine.pause.PausedClips) playing.insert(clip.node);
    std::string lines;
    for (const Clip window : codec.engine.stage.root().children())
        if (isSaved(window)) write(window, window.name(), false, playing, lines);
    slot.WriteSection(std::string(section), std::move(lines));
}

// Adds the clip's line, if it has one, and then those of the clips inside it. Read() depends on a
// parent's line coming first: setting the parent's frame may create its children anew, and they
// must be looked up after that.
void SavedClips::write(Clip clip, const std::string& path, bool parentMoved, const Playing& playing,
                       std::string& lines) const {
    // Clips that didn't exist when the world was remembered are compared with the defaults of
    // State: frame 1, full size, visible.
    static const State asDrawn;
    const auto known = built.find(clip.node);
    const State& was = known == built.end() ? asDrawn : known->second;
    // The pause has stopped these clips, but they must count as playing, or they would stand still
    // after loading.
    const State now = stateOf(clip, clip.playing() || playing.contains(clip.node));
    // A playing clip counts as moved even if it happens to be on its old frame again. The result
    // is handed down, so the clips inside save their frames as well.
    const bool moved = parentMoved || now.frame != was.frame || now.playing || was.playing;

    std::string values;
    const auto save = [&](std::string_view name, const SavedValue& value) {
        const std::string text = codec.encode(value);
        if (text.empty())
            return codec.engine.log.TraceOnce("Saved games can't hold the value of " + std::string(name) +
                                              " in " + path);
        values.append(name).append(nameEnd).append(text).append(valueEnd);
    };
    if (moved && clip.frames() > 1 && !findsItsFrame(clip)) save(frameName, frameOf(clip, now.playing));
    // A clip's own change of frame doesn't create the clip itself anew, so what counts here is
    // whether its parent has moved.
    saveLook(now, was, parentMoved || known == built.end(), save);
    if (const auto room = order.find(clip.node); room != order.end() && room->second != clip.children())
        save(orderName, namesOf(clip.children()));

    // A property that wasn't there as built yields an unset value, so one that the game has added
    // differs from it and is saved.
    const auto before = [&](const std::string& name) {
        const auto found = std::ranges::find(was.properties, name, &std::pair<std::string, Value>::first);
        return found == was.properties.end() ? Value() : found->second;
    };
    for (const auto& [name, value] : clip.properties())
        if (value != before(name)) save(escaped(name), one(value));
    // Properties that the game has removed are saved as an unset value, which makes Read() remove
    // them from the newly built clip.
    for (const auto& [name, value] : was.properties)
        if (value.isSet() && !clip.has(name)) save(escaped(name), one({}));

    if (!values.empty()) lines.append(path).append(pathEnd).append(values).append(lineEnd);
    for (int i = 0; i < clip.count(); ++i)
        if (const Clip child = clip.childAt(i); child.kind() != Clip::Kind::shape)
            write(child, path + "." + escaped(child.name()), moved, playing, lines);
}

// `all`: saves everything that the game has set, even if unchanged. When a clip changes its frame, the clips
// inside it may be created anew, now or when the saved game is loaded.
template <class Save>
void SavedClips::saveLook(const State& now, const State& was, bool all, const Save& save) {
    // A part that the game has set neither before nor now is left out even if it differs, since
    // then the drawing decides it.
    const auto changed = [&](bool Clip::Written::*part, bool differs) {
        return (now.written.*part || was.written.*part) && (all || differs);
    };
    const auto moved = [&](size_t part) { return std::abs(now.place[part] - was.place[part]) > 1e-9; };
    SavedValue place{{}, {}, true};
    bool hasMoved = false;
    for (size_t i = 0; i < now.place.size(); ++i) {
        Value& part = place.list.emplace_back();
        // Parts that haven't moved stay unset but keep their position in the list. If only x goes
        // from 100 to 140, the list is 140 and four unset values, and y and the rest stay as they
        // are built at loading.
        if (all || moved(i)) part = now.place[i];
        hasMoved |= moved(i);
    }
    if (changed(&Clip::Written::place, hasMoved)) save(placeName, place);
    if (changed(&Clip::Written::alpha, now.alpha != was.alpha)) save(alphaName, one(now.alpha));
    if (changed(&Clip::Written::visible, now.visible != was.visible)) save(visibleName, one(now.visible));
    if (now.text != was.text) save(textName, one(now.text));
    if (now.mask != was.mask) save(maskName, one(now.mask));
}

// --- reading

// A clip is read before the clips inside it. What refers to other clips waits until all of them exist.
void SavedClips::Read(const SlotFile& slot) {
    const std::string* lines = slot.ReadSection(section);
    if (!lines) return;
    struct Later {
        Clip clip;
        std::string_view name, text;
    };
    // The views point into the section's text, so the slot must not change until the second loop
    // is done.
    std::vector<Later> later;
    for (const std::string_view line : partsOf(*lines, lineEnd)) {
        const size_t end = std::min(line.find(pathEnd), line.size());
        const Clip clip = find(line.substr(0, end));
        if (!clip) continue;
        for (const std::string_view value : partsOf(line.substr(end), valueEnd)) {
            // The first value still has the "@" in front of it, which start skips. The first "_%"
            // ends the name; the encoded value has one of its own, as in count_%N_%3.
            const size_t start = value.starts_with(pathEnd), named = value.find(nameEnd);
            if (named == value.npos) continue;
            const std::string_view name = value.substr(start, named - start),
                                   text = value.substr(named + nameEnd.size());
            if (name.starts_with(':') && name != maskName)
                readLook(clip, name, text);
            else
                later.push_back({clip, name, text});
        }
    }
    for (auto& [clip, name, text] : later) {
        const std::optional<SavedValue> saved = codec.decode(text);
        if (!saved || saved->isList) continue;
        if (name == maskName)
            clip.setMask(saved->value.clip());
        else if (saved->value.isSet())
            clip.set(unescaped(name), saved->value);
        else
            clip.unset(unescaped(name));
    }
}

Clip SavedClips::find(std::string_view path) const {
    Clip clip = codec.engine.stage.root();
    for (const std::string_view name : partsOf(path, ".")) {
        // Only the root has no parent, so the check for saved windows applies to the first name of
        // a path alone.
        const bool isWindow = !clip.parent();
        clip = clip.child(unescaped(name));
        if (!clip || (isWindow && !isSaved(clip))) return {};
    }
    return clip;
}

void SavedClips::readLook(Clip clip, std::string_view name, std::string_view text) {
    const std::optional<SavedValue> saved = codec.decode(text);
    if (!saved) return;
    const Value& value = saved->value;
    // A value of the wrong kind is ignored, here and below: readFrame() accepts only a list of
    // three, and the others check the type first.
    if (name == frameName && !readFrame(clip, saved->list)) endedClips.push_back(clip);
    if (name == placeName) readPlace(clip, saved->list);
    if (name == orderName) readOrder(clip, saved->list);
    if (name == alphaName && value.isNumber()) clip.setAlpha(*value.number());
    if (name == visibleName && value.isFlag()) clip.setVisible(value.isTrue());
    if (name == textName && value.isText()) clip.setText(value.text());
}
