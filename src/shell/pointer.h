#pragma once

#include <optional>
#include <string>

#include "stage/clip.h"

class Engine;
struct Friend;
struct Item;
struct Scene;

// Presses and releases of mouse and finger: what was meant by them.
//
// A press puts away what the player has read, closes menus, and uses the thing in hand. A release does what
// lies under it: buttons first (router.cpp), then the bar, then the room. Between the two a thing of the bar
// may be drawn to where it is used.
class Pointer {
public:
    explicit Pointer(Engine& game) : engine(game) {}

    void InstallPointerDown();  // from the start of the game on
    void InstallPointerUp();    // from the title on
    void OnPointerDown();
    void OnPointerUp();

    // --- each frame, after the tasks
    void GoOnWithTap();      // the one that waits for a friend to end
    void ShowDrawnThing();   // use.cpp
    void NameWhatIsThere();  // hover.cpp

    static Clip touchArea(const Item& item);
    Item* itemAt(Point onStage) const;   // the topmost thing of the room that a tap there reaches
    Item* thingAt(Point onStage) const;  // the topmost one that is there, also if it is deaf to taps
    // Would a tap there still belong to the one that led out of the room before, or skipped what somebody
    // says? Many tap twice, and the next way out often lies at the same place.
    bool repeatsWayOut(Point onStage) const;
    // Does the window, page or room in front hear a press of that time and place? In its first moment only
    // one that is meant for it: many tap twice, and some windows open by themselves.
    bool windowHears(double press, Point place);
    bool isBetweenRooms() const;  // the one that is left still shows, but the next one would answer

    Engine& engine;
    bool PointerIsDown = false;
    bool Played = false;        // the player has done something in this game
    bool TakenByTools = false;  // the test tools lie under this tap

private:
    bool isOnOwnButton() const;
    bool meansWordsOf(const Friend& speaker) const;  // and not what lies there
    bool skipSpokenLine(bool freeFlow);
    bool closeReadPanels();  // true: the one of the main friend

    // --- using things (use.cpp)
    struct Use {
        Item* used = nullptr;
        Item* target = nullptr;
        Friend* handler = nullptr;
    };
    void EndDrag();        // a press: uses the thing in hand on what lies there
    void CheckBoxTap();    // a release: takes what lies there in hand, or puts it back
    bool UseDrawnThing();  // a release: the same as EndDrag, if its press was on a thing of the bar
    Item* drawnThing() const;
    // What happens when `used` is used on `target`; of a plain tap, `used` stands for the finger.
    void ProcessRelease(Item* used, Item* target, Friend* handler, bool fromRelease);
    Use FindDropTarget(Point pointer);
    Use useInBar(Item* target);
    void CountAttempt(Item* used, Item* target, Point pointer);
    Use useInRoom(Point pointer);
    bool CancelWalkOnRelease();

    void release();          // over the running game
    void pointerDispatch();  // to what lies there in the room
    void ProcessItemClick(Item& item);
    void ProcessWalkRangeClick();
    bool queuedJustNow() const;

    bool SwallowNextRelease = false;  // all that the tap does was done by its press
    // Its press has put away what a friend said. If those were his last words, it does its own work as well.
    struct {
        const Friend* speaker = nullptr;  // none: no tap waits
        const Scene* scene = nullptr;
        std::optional<Point> lifted;  // where the finger left the stage
        int frames = 0;
    } waiting;
    struct {
        const Scene* scene = nullptr;  // none: it skipped words
        Point place;
        double time = -1000;
    } lastTap;
    void rememberTap(const Scene* scene, double longer = 0);  // milliseconds
    struct {
        std::string name;                      // none: the room is in front
        double since = -1000, looked = -1000;  // when another one was seen last, and this one
        std::optional<Point> opener;           // the tap that opened it
    } window;
    void lookAtWindow();
    double pressed = -1000;  // when the finger came down,
    Point pressedAt;         // and where

    // --- names (hover.cpp)
    const Item* nameableAt(Point onStage) const;
    const Item* underMouse = nullptr;  // its name shows, unless somebody speaks
};
