#pragma once

#include <string_view>

#include "stage/clip.h"

class Engine;

// What the game does when a clip enters a frame that has a mark. The marks come from the drawings.
void ObeyMark(Engine& engine, Clip clip, std::string_view mark);
