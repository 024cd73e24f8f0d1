#pragma once

#include "stage/clip.h"

class Engine;

// Draws frames on a clip over the stage, around the areas of the room that can be tapped, that accept items,
// or that are dangerous.
void drawAreas(const Engine& engine, Clip on);
