#pragma once

#include <deque>
#include <functional>
#include <map>
#include <string>
#include <string_view>
#include <vector>

#include "stage/events.h"
#include "stage/node.h"

// Moves clips from frame to frame: decides which children are present, and when scripts run.
class Frames {
public:
    using FindDrawing = std::function<const Drawing*(std::string_view symbol)>;
    Frames(Stage& stage, Events& events, FindDrawing find)
        : stage(stage), events(events), findDrawing(std::move(find)) {}

    void setClass(std::string symbol, std::function<ClipClass(Clip)> makeClass);
    // The class of the clip's drawing, made when first needed; usually none.
    std::shared_ptr<ClipClass> classOf(Node& clip);

    // A clip without a parent; nothing is left of an earlier use.
    Node& make(const Drawing& drawing, std::string_view name);
    void add(Node& parent, Node& child);
    void remove(Node& child);

    // False, and nothing changes, if there is no such frame or section.
    bool goTo(Node& clip, const Value& where, Then then, std::string_view section);
    void setPlaying(Node& clip, bool playing);

    // The steps of a frame, in this order; the first frame calls show() instead of moveOn().
    void show(Node& root);
    void moveOn();
    void runScripts();

private:
    // A frame that was entered and whose script has yet to run.
    struct Entry {
        Node* clip;
        unsigned visit;
        bool left() const { return clip->visit != visit; }
    };
    using Entries = std::vector<Entry>;

    void enter(Node& clip, int section, int frame);
    void placeChildren(Node& clip);
    const std::shared_ptr<const std::vector<Piece>>& piecesOf(const Frame& frame);
    Node& childFor(Node& clip, const Piece& piece, const std::vector<Node*>& taken);
    void begin(Node& child, const Piece& piece);
    void leave(Node& clip);
    void forget(Node& clip);
    void display(Node& clip, Entries& entries);
    void run(const Entries& entries);
    void runScript(Node& clip);

    Stage& stage;
    Events& events;
    FindDrawing findDrawing;
    std::deque<Node> nodes;  // kept as long as the stage, so that no handle dangles
    std::map<const Drawing*, std::vector<Node*>> removed;  // to be reused by make()
    std::map<std::string, std::function<ClipClass(Clip)>, std::less<>> classes;
    std::vector<Node*> playing;  // also some that have stopped since the last frame
    Entries entered;             // with scripts to run in this frame
};

inline const Drawing::Section& sectionOf(const Node& clip) { return clip.drawing->sections[clip.section]; }
inline const Frame& frameOf(const Node& clip) { return sectionOf(clip).frames[clip.frame - 1]; }
