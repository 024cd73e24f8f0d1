#pragma once

#include "dialogs/balloons.h"

// Writes the words of a balloon, `width` wide if they wrap.
void writePopUp(Clip popUp, const Balloons::Snapshot& drawn);
// Draws the balloon round its words: pale yellow for the player's character, else white. Names of items are
// white words with a dark rim and no balloon. In the publisher's edition all words are ivory: speech on a
// drawn background, names on a black strip.
void SetPopUpStyle(Clip popUp, const Balloons::Snapshot& drawn, bool publishers);
