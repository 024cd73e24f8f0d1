#pragma once

#include <filesystem>
#include <string>
#include <vector>

// Holds a whole art folder against its guide. Gives every fault, with file, line and clip.
std::vector<std::string> checkDrawings(const std::filesystem::path& art);
