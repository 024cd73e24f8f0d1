#pragma once

#include <string>
#include <vector>

class Engine;

// Follows every name in the rooms of a loaded game to what it names: items, friends, tasks, rooms, clips and
// their labels, sounds, lines of conversations. Returns every one that leads nowhere, with file and line.
std::vector<std::string> checkContent(Engine& engine);
