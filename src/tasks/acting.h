#pragma once

#include <string>
#include <string_view>

#include "stage/clip.h"

struct Item;

// Expressions and poses during a line: Speaker is whoever speaks, Main the player's character.
struct Acting {
    std::string MainExpresionStart, MainExpresionEnd, MainPositionStart, MainPositionEnd;
    std::string SpeakerExpresionStart, SpeakerExpresionEnd, SpeakerPositionStart, SpeakerPositionEnd;
};

// Characters take a pose or a side, other items only a pose; both may have a face. Empty arguments change
// nothing. `keep`: the expression stays until another one is asked for.
void act(Item* who, const std::string& pose, const std::string& face, bool keep);

// The clip that holds the head, mcCabeza: a character's own clip, or the picture of an item. In a pose
// without a head, it is `who` itself.
Clip ownerOfHead(Clip who);
