#pragma once

#include <functional>
#include <map>
#include <memory>
#include <string>
#include <utility>
#include <vector>

#include "stage/drawing.h"
#include "stage/stage.h"
#include "stage/text.h"

// The state of one use of a drawing: what a Clip handle points to.
struct Node {
    Stage* stage = nullptr;
    Clip::Kind kind = Clip::Kind::shape;
    std::string name, symbol;
    const Drawing* drawing = nullptr;        // of a clip
    std::shared_ptr<const Picture> picture;  // of plain drawing
    std::unique_ptr<TextState> text;         // of a text field

    Node* parent = nullptr;
    std::vector<Node*> children;        // on the present frame, lowest first
    std::map<std::string, Node*, std::less<>> everMade;  // one object per name, for the life of the parent

    // Place, alpha and visibility; what the game has written no longer follows the drawing.
    Place place;
    double alpha = 1;
    bool visible = true;
    bool placeWritten = false, alphaWritten = false, visibleWritten = false;
    std::shared_ptr<const Picture> hole;  // fixed mask of the drawing
    bool paintOnly = false;

    int section = 0, frame = 1;
    bool playing = false;

    Node* mask = nullptr;    // it shows only where this is drawn
    Node* masking = nullptr;  // the one that it masks
    Picture drawn;           // by code, below the children
    Clip::Glow glow;
    bool takesPointer = true, childrenTakePointer = true;
    double soundVolume = 1;

    std::vector<std::pair<std::string, Value>> properties;
    std::map<std::string, std::string, std::less<>> aliases;
    std::unique_ptr<ClipClass> logic;
    struct Listener {
        std::string name;
        std::function<void(const Event&)> hear;
    };
    std::map<On, std::vector<Listener>> listeners;
};
