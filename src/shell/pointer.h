#pragma once

#include <optional>
#include <string>

#include "stage/clip.h"

class Engine;
struct Friend;
struct Item;
struct Scene;

// Finds out what a press or release of mouse or finger means.
//
// A press closes texts that the player has read, closes menus, and uses the item in hand. A release acts on
// what lies under it: buttons first (router.cpp), then the bar, then the room. Between the two, an item of
// the bar may be dragged to where it is used.
class Pointer {
public:
    explicit Pointer(Engine& game) : engine(game) {}

    void InstallPointerDown();  // from the start of the game on
    void InstallPointerUp();    // from the title on
    void OnPointerDown();
    void OnPointerUp();

    // --- each frame, after the tasks
    void GoOnWithTap();        // with the tap that waits for a friend to end
    void ShowItemPulledOut();  // use.cpp
    void NameWhatIsThere();    // hover.cpp

    static Clip touchArea(const Item& item);
    Item* itemAt(Point onStage) const;   // the topmost item of the room that a tap there reaches
    Item* thingAt(Point onStage) const;  // the topmost one that is there, even if it ignores taps
    // Does a tap there still belong to the one before, which led out of a room or skipped a text? Many
    // players tap twice, and the next exit is often at the same place.
    bool repeatsWayOut(Point onStage) const;
    // Does the window, page or room in front react to a press of that time and place? In its first moment
    // only to one that is meant for it: many players tap twice, and some windows open by themselves.
    bool windowHears(double press, Point place);
    bool isBetweenRooms() const;  // the old room is still visible, but the new one would get the taps

    Engine& engine;
    bool PointerIsDown = false;
    bool Played = false;        // the player has done something in this game
    bool TakenByTools = false;  // this tap is on the test tools

private:
    bool isOnOwnButton() const;
    bool meansWordsOf(const Friend& speaker) const;  // the tap is meant for its text, not for the item there
    bool skipSpokenLine();
    bool closeReadPanels();         // true if that of the main friend was closed
    bool closeIfRead(bool beside);  // what the main friend says, or one beside it

    // --- using items (use.cpp)
    struct Use {
        Item* used = nullptr;
        Item* target = nullptr;
        Friend* handler = nullptr;
    };
    void EndDrag();           // a press: uses the item in hand on what lies there
    void CheckBoxTap();       // a release: takes the item there in hand, or puts it back
    bool UseItemPulledOut();  // a release: the same as EndDrag, if its press was on an item of the bar
    Item* itemPulledOut() const;
    // What happens when `used` is used on `target`; for a plain tap, `used` stands for the finger.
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

    bool SwallowNextRelease = false;  // the press has done all that the tap does
    // A tap whose press closed a friend's text. If it was the last text, the tap does its own work, too.
    struct {
        const Friend* speaker = nullptr;  // none: no tap waits
        const Scene* scene = nullptr;
        std::optional<Point> lifted;  // where the finger was lifted
        int frames = 0;
    } waiting;
    struct {
        const Scene* scene = nullptr;  // none: the tap skipped a text
        Point place;
        double time = -1000;
    } lastTap;
    void rememberTap(const Scene* scene, double longer = 0);  // milliseconds
    struct {
        std::string name;                      // none: the room is in front
        double since = -1000, looked = -1000;  // when another window was seen last, and this one
        std::optional<Point> opener;           // the tap that opened it
    } window;
    void lookAtWindow();
    double pressed = -1000;  // when the finger came down,
    Point pressedAt;         // and where

    // --- names (hover.cpp)
    const Item* nameableAt(Point onStage) const;
    const Item* underMouse = nullptr;  // its name is shown, unless a character speaks
};
