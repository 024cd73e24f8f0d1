#pragma once

#include "stage/clip.h"

struct Task;

// What the kinds of tasks that work on clips share.

// Turns the clip's owner, if it has one, towards what the clip now shows: its parts that depend on the story,
// and the room that it takes up.
void refreshOwner(Clip clip);
