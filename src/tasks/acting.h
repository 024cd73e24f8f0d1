#pragma once

#include <string>
#include <string_view>

#include "stage/clip.h"

struct Item;

// Faces and poses for the time of a line: of who speaks, and of the figure that is played, the main one.
struct Acting {
    std::string MainExpresionStart, MainExpresionEnd, MainPositionStart, MainPositionEnd;
    std::string SpeakerExpresionStart, SpeakerExpresionEnd, SpeakerPositionStart, SpeakerPositionEnd;
};

// A thing takes a pose, a figure a pose or a side; either may have a face. Where nothing is asked, nothing
// changes. `keep`: the face stays until another one is asked for.
void act(Item* who, const std::string& pose, const std::string& face, bool keep);

// The head mcCabeza is drawn in a figure itself, but in the picture of a thing. Poses that show no face have
// none; then it is the figure.
Clip ownerOfHead(Clip who);
