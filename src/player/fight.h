#pragma once

#include <functional>
#include <string>

class Engine;

// Fights Vude like a child who has just understood how: runs to him, faces him and strikes, until one of the
// two is beaten. Returns what was wrong; "" if nothing was.
std::string fightVude(Engine& engine, const std::function<std::string(int frames)>& run);
