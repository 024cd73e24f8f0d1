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

    // What it shows: one of these three, by its kind.
    const Drawing* drawing = nullptr;
    std::shared_ptr<const Picture> picture;
    std::shared_ptr<const TextLook> look;  // as drawn; `text` is what became of it
    std::unique_ptr<TextState> text;

    // Place, alpha and visibility; what the game has written no longer follows the drawing.
    Place place;
    double alpha = 1;
    bool visible = true;
    bool placeWritten = false, alphaWritten = false, visibleWritten = false;
    std::shared_ptr<const Picture> hole;  // fixed mask of the drawing
    bool paintOnly = false;

    Node* parent = nullptr;
    Node* drawnIn = nullptr;  // the clip whose drawing it stands for; none if the game made or moved it
    std::vector<Node*> children;  // on the present frame, lowest first
    // One object per name, for the life of the parent, and one per plain drawing; mostly not all are present.
    std::map<std::string, Node*, std::less<>> drawnChildren;
    std::vector<Node*> shapes;
    std::vector<Node*> added;  // those of the present children that the game put there

    // Frames, see frames.h.
    int section = 0, frame = 1;
    std::shared_ptr<const std::vector<Piece>> pieces;  // that its children stand for
    bool displayed = false;                            // on display, though perhaps hidden
    bool hasClass = false;                             // known from then on
    bool playing = false;
    bool listed = false;  // among the clips that a frame moves on
    bool due = false;     // has yet to move on in this frame
    int alike = 0;        // frames ahead that look like the present one
    unsigned visit = 0;   // counts the frames entered, and the times it left the display

    // Hung on it by the game.
    Node* mask = nullptr;     // it shows only where this is drawn
    Node* masking = nullptr;  // the one that it masks
    Picture drawn;            // by code, below the children
    Clip::Glow glow;          // of a text field: at first as drawn
    bool takesPointer = true, childrenTakePointer = true;
    std::vector<std::pair<std::string, Value>> properties;
    std::map<std::string, std::string, std::less<>> aliases;
    std::shared_ptr<ClipClass> logic;  // shared with the script that is running
};
