#pragma once

#include <functional>
#include <optional>
#include <string>

#include "stage/clip.h"

class Engine;
struct Item;

// How a play names what it means.

// By its name, wherever it is.
Item* findItem(Engine& engine, const std::string& name);
// An item, a path in the room or from the root, or any clip of that name that can be seen.
Clip findClip(Engine& engine, const std::string& name);

bool isSeen(Clip clip);  // it and all around it are shown
// Down from the root through everything that is shown, until `found` says so.
Clip findShown(Clip from, const std::function<bool(Clip)>& found);

// Where a tap reaches the thing of this room and nothing in front of it.
std::optional<Point> freePoint(Engine& engine, const Item& item);

// While nobody runs: would a tap on it do anything, and would any tap at all?
bool hearsTaps(const Engine& engine, const Item& item);
bool hearsAnyTap(const Engine& engine);
