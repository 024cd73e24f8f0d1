#pragma once

#include <functional>
#include <string>

class Engine;

// Fights Vude as a child does who has just understood it: runs to him, faces him and strikes, until one of
// the two lies there. Gives what was wrong; "" if nothing was.
std::string fightVude(Engine& engine, const std::function<std::string(int frames)>& run);
