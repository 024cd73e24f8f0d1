#pragma once

#include <filesystem>

// What the game is made of, beside its program.
std::filesystem::path artFolder();
std::filesystem::path soundsFolder();
