#pragma once

#include <optional>
#include <string_view>

// What the argument of a condition names, so that the check of the rooms can follow it.
enum class Named { nothing, flagName, itemName, figureName, clipPath, sceneName, groupName, friendName };

std::optional<Named> namedBy(std::string_view word);  // nothing if no condition has that word
