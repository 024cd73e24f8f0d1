#pragma once

#include <optional>
#include <string>
#include <vector>

#include "stage/geometry.h"

// Decides where a balloon goes: next to its speaker or item, and completely on the stage.
struct BalloonPlace {
    Rect anchor;                  // a mark over a head, a picture, a box of the bar
    std::string source;           // "PANEL", "DIALOG", "INV", "DRAG"
    bool onAnchor = false;        // it sits on the anchor; else it hovers over it
    std::string position;         // where on the anchor: "MID;LEFT"; else "BOTTOM;CENTER"
    std::string row;              // of the bar: "UP", "DOWN"
    Point shift;                  // offset from the room script
    std::optional<Rect> topic;    // what the text is about: it must stay visible
    std::vector<Rect> faces;      // of the listeners: they should stay visible
    std::optional<Point> centre;  // overrides all other rules

    // --- for room scripts that ask to keep balloons off the characters
    bool adjust = false;
    bool heroSpeaks = true;
    bool atNamedClip = false;    // the script chose the anchor
    std::string facing;          // of the player's character
    std::string side = "NONE";   // "LEFT" or "RIGHT" of the anchor
    std::string arrow;           // "CHAR_LEFT", "OTHER_RIGHT" ...: whose balloon goes to which side
    std::optional<Rect> figure;  // the speaker's picture

    Rect of(Rect balloon) const;

private:
    void sitOnAnchor(Rect& balloon) const;
    void hoverOverAnchor(Rect& balloon) const;
    void keepOff(const Rect& seen, double part, Rect& balloon) const;
    void standBesideTalkers(Rect& balloon) const;
    void standBesideSpeaker(Rect& balloon) const;
    void keepOffFigure(Rect& balloon) const;
};

// Moves a balloon that would leave the stage back inside.
void keepOnStage(Rect& balloon);
