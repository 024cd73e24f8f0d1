#pragma once

#include <functional>
#include <string>
#include <string_view>
#include <utility>
#include <vector>

#include "stage/geometry.h"
#include "stage/value.h"

struct Node;
class Stage;

// What clips can listen to. Pointer, touch, key and window events are heard by the root's listeners.
enum class On {
    enterFrame,
    exitFrame,
    pointerDown,
    pointerUp,
    touchBegin,
    touchMove,
    touchEnd,
    keyDown,
    keyUp,
    backKey,
    activate,
    deactivate,
    exiting,
};

struct Event {
    Point point;    // pointer and touch: where on the stage
    int touch = 0;  // touch: which finger
    int key = 0;    // keys: 65 = A, arrows 37 to 40, Ctrl 17, Space 32, Escape 27
};

enum class Then { play, stop };

// One drawn thing on the stage: a clip, a text field, or the nameless drawing between clips.
// This is a light handle to copy around; the stage owns what it points to and never destroys it.
// A handle to nothing is no error: asked, it is hidden and hit by nothing; told something, it does nothing.
class Clip {
public:
    enum class Kind { clip, text, shape };

    Clip() = default;
    explicit Clip(Node* node) : node(node) {}
    explicit operator bool() const { return node; }
    bool operator==(const Clip&) const = default;

    // --- who it is
    Kind kind() const;
    const std::string& name() const;
    const std::string& symbol() const;  // name of its drawing; saved games keep it
    std::string path() const;           // names from the root's child down, "U" when not on display
    Clip parent() const;
    bool onDisplay() const;
    Stage* stage() const;

    // --- its children on the present frame, index 0 lowest
    int count() const;
    Clip childAt(int index) const;
    std::vector<Clip> children() const;
    Clip child(std::string_view name) const;
    bool draws(std::string_view path) const;  // also on another frame: "mcCabeza.mcMascara"
    void alias(std::string_view name, std::string_view childName);  // `name` means that child from now on
    Clip add(Clip child);                                           // on top; gives the child
    void remove(Clip child);                                        // kept for the next make() of its symbol
    int index() const;
    void moveTo(int index);
    void swap(Clip sibling);
    void toTop();
    void toBottom();

    // --- where and how it stands, in its parent's coordinates; read back as written
    double x() const;
    double y() const;
    double scaleX() const;
    double scaleY() const;
    double rotation() const;  // degrees, clockwise
    double width() const;     // of its bounds in the parent; writing it scales, and keeps the scale's sign
    double height() const;
    double alpha() const;
    bool visible() const;  // its own flag
    void setX(double);
    void setY(double);
    void setPlace(Point);
    void setScaleX(double);
    void setScaleY(double);
    void setRotation(double);
    void setWidth(double);
    void setHeight(double);
    void setAlpha(double);
    void setVisible(bool);
    void show() { setVisible(true); }
    void hide() { setVisible(false); }
    // Which of these the game has written; the others follow the drawing from frame to frame.
    struct Written {
        bool place = false, alpha = false, visible = false;
    };
    Written written() const;

    // --- stored for the game, without effect on the stage
    bool takesPointer() const;
    bool childrenTakePointer() const;
    void setTakesPointer(bool);
    void setChildrenTakePointer(bool);

    // --- frames, counted from 1
    int frame() const;
    int frames() const;
    const std::string& label() const;  // of the present frame: its own, or the last one before it
    std::vector<std::string> labels() const;
    bool hasLabel(std::string_view label) const { return frameAt(label) > 0; }
    int frameAt(std::string_view label) const;  // where it begins; 0 if there is none
    const std::string& section() const;         // the root has several, each counting its frames for itself
    bool playing() const;
    std::vector<Clip> playingClips() const;  // this one and all below that play
    // A number, a text that reads as one, or a label. False, and nothing changed, if there is no such label.
    // Scripts of the frame run inside the call; if it is already shown, none do.
    bool goTo(const Value& where, Then then, std::string_view section = {});
    void play();
    void stop();
    void stopAll();  // this one and all below

    // --- names hung on it by the game, in the order of first writing
    Value get(std::string_view property) const;
    bool has(std::string_view property) const;
    void set(std::string_view property, Value value);
    void unset(std::string_view property);
    const std::vector<std::pair<std::string, Value>>& properties() const;
    Value named(std::string_view name) const;  // alias, child, property, text of its class
    bool call(std::string_view function);      // of its class; false if there is none

    // --- where things are
    Rect bounds(Clip in) const;
    Rect stageBounds() const;
    Rect tightVisibleBounds() const;  // on the stage, of what is painted; slow, and white counts as nothing
    bool boundsContain(Point onStage) const;
    bool shapeContains(Point onStage) const;  // exact, from what is drawn, also if it can't be seen
    bool touches(Clip other) const;           // their bounds on the stage share an area
    Point toStage(Point own) const;
    Point fromStage(Point onStage) const;
    Point convert(Point own, Clip to) const;
    Point pointer() const;  // in its own coordinates

    // --- masks and drawing by code
    Clip mask() const;
    void setMask(Clip mask);  // shown only where `mask` is drawn; a handle to nothing ends it
    struct Outline;           // see outline.h
    void clearDrawing();
    void draw(const Outline& outline);  // below its children; counts in bounds and shape
    struct Glow {
        unsigned colour = 0;  // 0xRRGGBB
        double size = 0;      // 0: none
        bool operator==(const Glow&) const = default;
    };
    Glow glow() const;  // a soft rim round the texts in it
    void setGlow(Glow);

    // --- text fields; on others these do nothing
    const std::string& text() const;
    void setText(std::string_view);
    void appendText(std::string_view);
    unsigned colour() const;
    void setColour(unsigned);
    double fontSize() const;
    void setFontSize(double);
    bool wrap() const;
    void setWrap(bool);
    int lines() const;
    double widestLine() const;  // as painted
    int firstLine() const;      // first line shown, from 1
    void setFirstLine(int);
    int lineAt(Point onStage) const;  // from 0; -1 beside the text

    // --- events, heard while it is on display; a second listener of one name counts as the first
    void listen(On event, std::string_view name, std::function<void(const Event&)> listener);
    void unlisten(On event, std::string_view name);

    Node* node = nullptr;  // the stage's own
};
