#pragma once

#include <string>

class Engine;

// What goes on in the game, for somebody who wonders why nothing does: the room, who runs and what each waits
// for, open windows, flags, variables, and what the hero carries.
std::string describeState(Engine& engine);
