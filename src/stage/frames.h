#pragma once

#include <deque>
#include <functional>
#include <map>
#include <string>
#include <string_view>
#include <vector>

#include "stage/events.h"
#include "stage/node.h"

// Takes clips from frame to frame: which children are present, and whose scripts run when.
class Frames {
public:
    using FindDrawing = std::function<const Drawing*(std::string_view symbol)>;
    Frames(Stage& stage, Events& events, FindDrawing find)
        : stage(stage), events(events), findDrawing(std::move(find)) {}

    void setClass(std::string symbol, std::function<ClipClass(Clip)> makeClass);
    // The class of its drawing, made on first need; mostly none.
    std::shared_ptr<ClipClass> classOf(Node& clip);

    // A clip that stands nowhere yet; nothing is left of an earlier use.
    Node& make(const Drawing& drawing, std::string_view name);
    void add(Node& parent, Node& child);
    void remove(Node& child);

    // False, and nothing changed, if there is no such frame or section.
    bool goTo(Node& clip, const Value& where, Then then, std::string_view section);
    void setPlaying(Node& clip, bool playing);

    // Steps of a frame, in this order; the first frame shows the root instead of moving anything on.
    void show(Node& root);
    void moveOn();
    void runScripts();

private:
    // A frame that was entered, and whose script is still to run.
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
    std::deque<Node> nodes;  // for as long as the stage lives, so that no handle dangles
    std::map<const Drawing*, std::vector<Node*>> removed;  // for the next make()
    std::map<std::string, std::function<ClipClass(Clip)>, std::less<>> classes;
    std::vector<Node*> playing;  // and some that have stopped since the last frame
    Entries entered;             // by clips that moved on in this frame
};

inline const Drawing::Section& sectionOf(const Node& clip) { return clip.drawing->sections[clip.section]; }
inline const Frame& frameOf(const Node& clip) { return sectionOf(clip).frames[clip.frame - 1]; }
