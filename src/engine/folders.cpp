/*
 * Appends each subfolder's name to DATA_FOLDER at compile time.
 */
#include "engine/folders.h"

std::filesystem::path artFolder() { return DATA_FOLDER "/art"; }
std::filesystem::path soundsFolder() { return DATA_FOLDER "/sounds"; }
