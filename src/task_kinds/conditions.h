#pragma once

#include <optional>
#include <string_view>

// What the argument of a condition names, so that the room check can look it up.
enum class Named { nothing, flagName, itemName, figureName, clipPath, sceneName, groupName, friendName };

std::optional<Named> namedBy(std::string_view word);  // nothing if no condition has that word
