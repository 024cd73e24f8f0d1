#pragma once

#include <string>

class Engine;

// What is going on in the game, to find out why nothing happens: the room, which friends run and what each
// waits for, open windows, flags, variables, and what the hero carries.
std::string describeState(Engine& engine);
