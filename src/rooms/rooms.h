#pragma once

#include <string>

#include "engine/engine.h"

// The whole game, for an engine to play: its rooms, characters and hints.
// `startScene`: begin a new game there instead of in the street; for trying a room alone.
Engine::Setup wendral(std::string startScene = {});
