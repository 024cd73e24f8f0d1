#pragma once

#include <string>

#include "stage/clip.h"

class Engine;
class World;

// Shows part of the player's map on a scrap of paper, with that room in the middle and a ring round it. If
// the map doesn't have that room, the scrap shows a larger part around the hero.
void LayMap(Engine& engine, Clip scrap, const std::string& room);

// The room that the hero is in, even while the map or the notes lie over it, or while he looks into another
// one; "" if there is none.
std::string RoomOfHero(const World& world);
