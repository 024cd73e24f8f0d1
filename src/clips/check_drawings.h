#pragma once

#include <filesystem>
#include <string>
#include <vector>

// Checks a whole art folder against its guide. Returns every fault, with file, line and clip.
std::vector<std::string> checkDrawings(const std::filesystem::path& art);
