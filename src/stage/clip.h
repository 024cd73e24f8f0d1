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

// What clips can listen to; for pointer, touch, key and window events, listen on the root.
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
    focusLost,  // the player types in another window; this one may still be visible
    exiting,
};

struct Event {
    Point point;    // pointer and touch: where on the stage
    int touch = 0;  // touch: which finger
    int key = 0;    // keys: 65 = A, arrows 37 to 40, Ctrl 17, Space 32, Escape 27
};

enum class Then { play, stop };

// One drawn object on the stage: a clip, a text field, or the unnamed drawing between clips.
// This is a lightweight handle to copy around; the stage owns the node behind it and never destroys it.
// An empty handle is no error: it reads as hidden, nothing hits it, and changing it does nothing.
class Clip {
public:
    enum class Kind { clip, text, shape };

    Clip() = default;
    explicit Clip(Node* node) : node(node) {}
    explicit operator bool() const { return node; }
    bool operator==(const Clip&) const = default;

    // --- identity
    Kind kind() const;
    const std::string& name() const;
    const std::string& symbol() const;  // name of its drawing; saved games keep it
    std::string path() const;           // names from the root's child down, "U" when not on display
    Clip parent() const;
    bool onDisplay() const;
    Stage* stage() const;

    // --- children on the current frame, index 0 lowest
    int count() const;
    Clip childAt(int index) const;
    std::vector<Clip> children() const;
    Clip child(std::string_view name) const;
    bool draws(std::string_view path) const;                        // on any frame: "mcCabeza.mcMascara"
    void alias(std::string_view name, std::string_view childName);  // `name` means that child from now on
    Clip add(Clip child);                                           // on top; returns the child
    void remove(Clip child);                                        // reused by the next make() of its symbol
    int index() const;
    void moveTo(int index);
    void swap(Clip sibling);
    void toTop();
    void toBottom();

    // --- position and look, in the parent's coordinates; values read back exactly as set
    double x() const;
    double y() const;
    double scaleX() const;
    double scaleY() const;
    double rotation() const;  // degrees, clockwise
    double width() const;     // of its bounds in the parent; setting it scales, and keeps the scale's sign
    double height() const;
    double alpha() const;
    bool visible() const;  // its own flag, not its parents'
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
    // Which of these the game has set; the others follow the drawing from frame to frame.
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
    const std::string& label() const;  // of the current frame, or else the last label before it
    std::vector<std::string> labels() const;
    bool hasLabel(std::string_view label) const { return frameAt(label) > 0; }
    int frameAt(std::string_view label) const;  // where it begins; 0 if there is none
    const std::string& section() const;         // only the root has several; each numbers its frames from 1
    bool playing() const;
    std::vector<Clip> playingClips() const;  // this clip and all below it that are playing
    // A number, a text that reads as one, or a label. False, and nothing changes, if there is no such label.
    // The frame's scripts run inside the call; if the frame is already shown, none run.
    bool goTo(const Value& where, Then then, std::string_view section = {});
    void play();
    void stop();
    void stopAll();  // this clip and all below it

    // --- properties that the game attaches, oldest first
    Value get(std::string_view property) const;
    bool has(std::string_view property) const;
    void set(std::string_view property, Value value);
    void unset(std::string_view property);
    const std::vector<std::pair<std::string, Value>>& properties() const;
    Value named(std::string_view name) const;  // an alias, child, property, or text of its class
    bool call(std::string_view function);      // of its class; false if there is none

    // --- where things are
    Rect bounds(Clip in) const;
    Rect stageBounds() const;
    Rect tightVisibleBounds() const;  // on the stage, of the painted pixels; slow, and ignores white
    bool boundsContain(Point onStage) const;
    bool shapeContains(Point onStage) const;  // exact, by the drawn shapes, even if hidden
    bool touches(Clip other) const;           // their bounds on the stage overlap
    Point toStage(Point own) const;
    Point fromStage(Point onStage) const;
    Point convert(Point own, Clip to) const;
    Point pointer() const;  // in its own coordinates

    // --- masks and drawing by code
    Clip mask() const;
    void setMask(Clip mask);  // show this only where `mask` is drawn; an empty handle removes the mask
    struct Outline;           // see outline.h
    void clearDrawing();
    void draw(const Outline& outline);  // below its children; counts in bounds and shape
    struct Glow {
        unsigned colour = 0;  // 0xRRGGBB
        double size = 0;      // 0: none
        bool operator==(const Glow&) const = default;
    };
    Glow glow() const;  // a soft glow around the texts in it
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
    int lineAt(Point onStage) const;  // from 0; -1 outside the text

    // --- events, received while on display; a second listener with the same name is ignored
    void listen(On event, std::string_view name, std::function<void(const Event&)> listener);
    void unlisten(On event, std::string_view name);

    Node* node = nullptr;  // for the stage's own use
};
