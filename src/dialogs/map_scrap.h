#pragma once

#include <string>

#include "stage/clip.h"

class Engine;
class World;
struct Scene;

// The hero's room, even while the map or the notes lie over it.
const Scene* SceneOfHero(const World& world);

// Shows part of the map on a scrap of paper, with a ring round the room of that scene. Without a scene, it is
// a larger part, around the hero.
void LayMap(Engine& engine, Clip scrap, const std::string& scene);
