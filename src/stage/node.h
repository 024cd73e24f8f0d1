#pragma once

#include <map>
#include <memory>
#include <string>
#include <utility>
#include <vector>

#include "stage/drawing.h"
#include "stage/stage.h"
#include "stage/text.h"

// The state of one use of a drawing: what a Clip handle points to. Changed by Clip and Frames only.
struct Node {
    Stage* stage = nullptr;
    Clip::Kind kind = Clip::Kind::shape;
    std::string name;

    // What it shows: one of these three, depending on its kind.
    const Drawing* drawing = nullptr;
    std::shared_ptr<const Picture> picture;
    std::shared_ptr<const TextLook> look;  // as drawn; `text` is its current state
    std::unique_ptr<TextState> text;

    // Place, alpha and visibility; what the game has set no longer follows the drawing.
    Place place;
    double alpha = 1;
    bool visible = true;
    bool placeWritten = false, alphaWritten = false, visibleWritten = false;
    std::shared_ptr<const Picture> hole;  // fixed mask of the drawing
    bool paintOnly = false;

    Node* parent = nullptr;
    Node* drawnIn = nullptr;  // the clip whose drawing it belongs to; none if the game made or moved it
    std::vector<Node*> children;  // on the current frame, lowest first
    // One node per name and one per plain drawing, kept as long as the parent; usually not all are present.
    std::map<std::string, Node*, std::less<>> drawnChildren;
    std::vector<Node*> shapes;
    std::vector<Node*> added;  // the current children that the game added

    // Frames, see frames.h.
    int section = 0, frame = 1;
    std::shared_ptr<const std::vector<Piece>> pieces;  // that its children represent
    bool displayed = false;                            // on display, though perhaps hidden
    bool hasClass = false;                             // valid once displayed
    bool playing = false;
    bool listed = false;  // in Frames::playing
    bool due = false;     // has yet to move on in this frame
    int alike = 0;        // frames ahead that look like the current one
    unsigned visit = 0;   // counts the frames entered, and the times it left the display

    // Attached by the game.
    Node* mask = nullptr;     // this clip shows only where `mask` is drawn
    Node* masking = nullptr;  // the clip that this one masks
    Picture drawn;            // by code, below the children
    Clip::Glow glow;          // of a text field: initially as drawn
    bool takesPointer = true, childrenTakePointer = true;
    std::vector<std::pair<std::string, Value>> properties;
    std::map<std::string, std::string, std::less<>> aliases;
    std::shared_ptr<ClipClass> logic;  // shared with the script that is running
};
