#pragma once

#include <filesystem>

// The folders with the game's data.
std::filesystem::path artFolder();
std::filesystem::path soundsFolder();
