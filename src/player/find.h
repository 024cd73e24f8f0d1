#pragma once

#include <functional>
#include <optional>
#include <string>

#include "stage/clip.h"

class Engine;
struct Item;

// How a play finds items and clips by name.

// The item of that name, in whatever room it is.
Item* findItem(Engine& engine, const std::string& name);
// The clip of an item, a path in the room or from the root, or any visible clip of that name.
Clip findClip(Engine& engine, const std::string& name);

bool isSeen(Clip clip);  // it and all clips around it are visible
// The first clip that `found` accepts, among `from` and all visible clips inside it.
Clip findShown(Clip from, const std::function<bool(Clip)>& found);

// A point where a tap reaches this item of the room, and nothing in front of it.
std::optional<Point> freePoint(Engine& engine, const Item& item);

// When no main friend is running: would a tap on the item do anything, and would any tap at all?
bool answersTaps(const Engine& engine, const Item& item);
bool answersAnyTap(const Engine& engine);
