/*
 * Turns the frame groups of one clip into the frames of its Drawing. read() first collects the
 * groups in document order, then walks through them: a group with data-run goes to addAnimation(),
 * which may also use up the groups after it, and the rest go to addPose(). Both append to the
 * section that stands last, so a section has to be opened before its frames are added. Marks for
 * the whole clip go on its first frame at the end. Mistakes are reported through the fault
 * callback and don't stop the reading.
 */
#include "stage/svg_frames.h"

#include <algorithm>
#include <cmath>
#include <filesystem>
#include <span>
#include <string_view>

#include "stage/svg_names.h"

namespace {

using pugi::xml_node;

// Keeps references to the caller's objects, so it must not outlive the readFrames() call that
// creates it.
class FrameReader {
public:
    using Draw = std::function<Frame(xml_node frame)>;
    FrameReader(Drawing& result, const Draw& toFrame, const SvgFault& report)
        : drawing(result), draw(toFrame), fault(report) {}

    void read(xml_node group) {
        std::string loop = group.attribute("data-loop").value();
        drawing.loops = loop == "yes";
        if (!loop.empty() && !drawing.loops) fault(group, "data-loop can only be \"yes\"");

        find(group);
        drawing.sections.emplace_back();
        // Without frame groups the clip still gets one frame, drawn from a null node; addMarks()
        // relies on that frame.
        if (groups.empty()) add("", draw({}));
        for (size_t i = 0; i < groups.size();) {
            if (beginsSection(groups[i])) addSection(groups[i]);
            if (groups[i].attribute("data-run"))
                i = addAnimation(i);
            else
                addPose(groups[i++]);
        }
        addMarks(group);
        for (Drawing::Section& section : drawing.sections) {
            std::vector<Frame>& all = section.frames;
            all.shrink_to_fit();
            // Runs from the back so that a count can build on the next frame's: of three equal
            // frames whose last one holds a, the others get a + 1 and a + 2. A mark on the later
            // frame or a file on the earlier one breaks the chain.
            for (size_t i = all.size(); i-- > 1;)
                if (all[i].pieces == all[i - 1].pieces && all[i - 1].file.empty() && all[i].marks.empty())
                    all[i - 1].alike = all[i].alike + 1;
        }
    }

private:
    // Frames may be inside layers, which have no other meaning.
    void find(xml_node group, bool inFrame = false) {
        for (xml_node child : group.children()) {
            if (!isDrawn(child)) continue;
            if (isFrame(child)) {
                if (inFrame) fault(child, "a frame inside another one");
                if (!inFrame) groups.push_back(child);
                find(child, true);
            } else if (std::string_view(child.name()) == "g" && clipName(child).empty()) {
                // Groups that clipName() recognises are not entered, so their frames don't end up
                // in this clip.
                find(child, inFrame);
            }
        }
    }

    static bool beginsSection(xml_node frame) { return !frame.attribute("data-section").empty(); }

    std::vector<Frame>& frames() { return drawing.sections.back().frames; }

    void add(const std::string& label, const Frame& drawn) {
        frames().push_back(drawn);
        frames().back().label = label;
    }

    // Gives a whole number from 1 to 9999. Unreadable text counts as 0 and is thus reported like
    // 2.5 or 10000, and `without` is used instead. The callers pass 1, so they can rely on at
    // least one frame.
    int count(xml_node frame, const char* attribute, int without) {
        if (!frame.attribute(attribute)) return without;
        double number = readLength(frame.attribute(attribute).value()).value_or(0);
        if (number >= 1 && number <= 9999 && number == std::floor(number)) return int(number);
        fault(frame, std::string(attribute) + " must be a number of frames");
        return without;
    }

    // read() has already opened the first section, so a data-section on the very first frame names
    // that one instead of leaving an empty section before it.
    void addSection(xml_node frame) {
        if (frames().empty())
            fault(frame, "the first frames have no data-section");
        else
            drawing.sections.emplace_back();
        drawing.sections.back().name = frame.attribute("data-section").value();
    }

    // Labels have to be unique within a section; the same one may return in another.
    std::string newLabel(xml_node frame) {
        std::string label = nameOf(frame);
        bool known =
            std::any_of(frames().begin(), frames().end(), [&](const Frame& f) { return f.label == label; });
        if (!label.empty() && known) fault(frame, "the label \"" + label + "\" stands twice");
        return label;
    }

    // A still pose or, without a label, a frame that the game selects by number.
    void addPose(xml_node frame) {
        std::string label = newLabel(frame);
        if (label.starts_with("Walk_"))
            fault(frame, "\"" + label + "\" must be an animation: it needs data-run");
        bool afterLabel =
            std::any_of(frames().begin(), frames().end(), [](const Frame& f) { return !f.label.empty(); });
        if (label.empty() && afterLabel && !drawing.loops)
            fault(frame, "a frame after a still pose needs a label, or the pose needs data-run");
        int hold = count(frame, "data-hold", 1);
        if (hold > 1 && !drawing.loops)
            fault(frame, "data-hold is for animations and for what plays by itself");

        const Frame drawn = draw(frame);
        for (int n = 0; n < hold; n++) add(n == 0 ? label : "", drawn);
        // Taken after the copies are added, since adding may move the frames and leave the span
        // dangling.
        const std::span<Frame> held = std::span(frames()).last(hold);
        addSound(frame, held, 0);
        if (const auto file = frame.attribute("data-file"))
            held[0].file = std::filesystem::path(file.value()).stem().string();
    }

    // Repeats this pose and the ones without a label after it until the animation has its full length.
    size_t addAnimation(size_t first) {
        xml_node start = groups[first];
        std::string label = newLabel(start);
        int length = count(start, "data-run", 1);
        if (length < 2) fault(start, "an animation has at least two frames");
        if (label.empty()) fault(start, "an animation needs a label");
        if (frames().empty()) fault(start, "an animation can't begin on frame 1");

        std::vector<Frame> poses;
        size_t next = first;
        do {
            const size_t begins = poses.size();
            poses.insert(poses.end(), count(groups[next], "data-hold", 1), draw(groups[next]));
            addSound(groups[next], poses, begins);
            next++;
        } while (next < groups.size() && nameOf(groups[next]).empty() &&
                 !groups[next].attribute("data-run") && !beginsSection(groups[next]));
        // With data-run at 5 and poses A and B held for 2 and 1 frames, `poses` is A A B and the
        // frames are A A B A A. Poses beyond the length are cut off. Marks are copied along, so a
        // sound mark returns in each round.
        for (int n = 0; n < length; n++) add(n == 0 ? label : "", poses[n % poses.size()]);

        // A variant of a walk is named like "Walk_Front@Mask".
        bool walk = label.starts_with("Walk_");
        // "Walk_Front@Mask" has its @ at position 10, so 5 characters from position 5 on give
        // "walk Front". Without an @ the count is huge and substr stops at the end of the label.
        frames().back().marks.push_back(walk ? "walk " + label.substr(5, label.find('@') - 5) : "report");
        return next;
    }

    // The sound of the last pose so far: "thud" plays when it begins, "whoosh -3" three frames earlier.
    void addSound(xml_node pose, std::span<Frame> poses, size_t begins) {
        const std::string sound = pose.attribute("data-sound").value();
        if (sound.empty()) return;
        const size_t gap = sound.find(' ');
        // 0.5 stands for an unreadable number, as it fails the test for whole frames below. For
        // "whoosh -3" on a pose that begins at index 4, the mark goes on index 1.
        const double at =
            double(begins) + (gap == sound.npos ? 0 : readLength(sound.substr(gap)).value_or(0.5));
        if (at != std::floor(at))
            fault(pose, "data-sound needs a name and perhaps a number of frames, like \"whoosh -3\"");
        else if (at < 0 || at >= double(poses.size()))
            fault(pose, "its sound begins before the animation or after the pose");
        else
            poses[size_t(at)].marks.push_back("sound " + sound.substr(0, gap));
    }

    void addMarks(xml_node group) {
        std::vector<std::string>& marks = drawing.sections[0].frames[0].marks;
        bool several = drawing.sections[0].frames.size() > 1 || drawing.sections.size() > 1;
        if (several && !drawing.loops) marks.insert(marks.begin(), "rest");

        std::string script = group.attribute("data-script").value();
        bool known = script == "language" || script == "layout" ||
                     (script.starts_with("variable ") && script.size() > 9);
        if (known)
            marks.push_back(script);
        else if (!script.empty())
            fault(group, "data-script=\"" + script + "\" is unknown");
    }

    Drawing& drawing;
    const Draw& draw;
    const SvgFault& fault;
    std::vector<xml_node> groups;  // one for each pose
};

}  // namespace

void readFrames(Drawing& drawing, xml_node group, const std::function<Frame(xml_node)>& draw,
                const SvgFault& fault) {
    FrameReader(drawing, draw, fault).read(group);
}
