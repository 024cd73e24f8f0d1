#pragma once

#include "stage/clip.h"

class Engine;

// Draws on a clip over the stage what can be tapped in the room, where things are used on it, and where
// danger waits.
void drawAreas(const Engine& engine, Clip on);
