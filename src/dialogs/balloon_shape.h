#pragma once

#include "dialogs/balloons.h"

// Writes the words of a balloon, `width` wide if they wrap.
void writePopUp(Clip popUp, const Balloons::Snapshot& drawn);
// Draws the balloon round its words: pale yellow if the figure that is played speaks, else white. Names of
// things are white words with a dark rim and no balloon. In the publisher's edition all words are ivory: on a
// drawn ground what is said, on a black strip the names.
void SetPopUpStyle(Clip popUp, const Balloons::Snapshot& drawn, bool publishers);
