#pragma once

#include <string>

#include "stage/clip.h"

class Engine;
class World;
struct Scene;

// Not the map or the notes, which only lie over it.
const Scene* SceneOfHero(const World& world);

// Lays the map into a scrap of paper, and a ring round the room of that scene. Without a scene it is a larger
// piece, round the hero.
void LayMap(Engine& engine, Clip scrap, const std::string& scene);
