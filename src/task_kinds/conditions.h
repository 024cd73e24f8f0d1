#pragma once

#include <optional>
#include <string_view>
#include <vector>

struct BranchCase;
struct Task;

// What the argument of a condition names, so that the room check can look it up.
enum class Named { nothing, flagName, itemName, figureName, clipPath, sceneName, groupName, friendName };

std::optional<Named> namedBy(std::string_view word);  // nothing if no condition has that word

// Null if none holds, or if the game has been halted.
const BranchCase* firstThatHolds(Task& task, std::vector<BranchCase>& cases);
