#pragma once

#include <optional>
#include <string>
#include <vector>

#include "stage/geometry.h"

// What decides where a balloon stands: beside what it belongs to, and whole on the stage.
struct BalloonPlace {
    Rect anchor;                  // a mark over a head, a picture, a box of the bar
    std::string source;           // "PANEL", "DIALOG", "INV", "DRAG"
    bool onAnchor = false;        // it sits on the anchor; else it hovers over it
    std::string position;         // where on the anchor: "MID;LEFT"; else "BOTTOM;CENTER"
    std::string row;              // of the bar: "UP", "DOWN"
    Point shift;                  // as the room script wishes
    std::optional<Rect> topic;    // what the words are about: it must stay to be seen
    std::vector<Rect> faces;      // of who listens: they should
    std::optional<Point> centre;  // there, whatever else holds

    // --- for room scripts that ask to keep balloons off the figures
    bool adjust = false;
    bool heroSpeaks = true;
    bool atNamedClip = false;    // the script chose the anchor
    std::string facing;          // of the figure that is played
    std::string side = "NONE";   // "LEFT" or "RIGHT" of the anchor
    std::string arrow;           // "CHAR_LEFT", "OTHER_RIGHT" ...: whose balloon goes to which side
    std::optional<Rect> figure;  // the picture of who speaks

    Rect of(Rect balloon) const;

private:
    void sitOnAnchor(Rect& balloon) const;
    void hoverOverAnchor(Rect& balloon) const;
    void keepOff(const Rect& seen, double part, Rect& balloon) const;
    void standBesideTalkers(Rect& balloon) const;
    void standBesideSpeaker(Rect& balloon) const;
    void keepOffFigure(Rect& balloon) const;
};

// A balloon that would leave the stage ends a little inside.
void keepOnStage(Rect& balloon);
