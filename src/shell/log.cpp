/*
 * Keeps recent trace lines in memory, time stamp last, and also writes a halt to the error stream.
 */
#include "shell/log.h"

#include <iostream>

#include "engine/document.h"
#include "engine/engine.h"

void Log::Trace(std::string_view line) {
    // At 1000 lines the oldest 500 go in one step, so 501 remain after this call.
    if (lines.size() == 1000) lines.erase(lines.begin(), lines.begin() + 500);
    lines.push_back(std::string(line) + engine.document.TimeStamp());
}

void Log::Halt(std::string_view reason) {
    std::cerr << "The game has stopped: " << reason << "\n";
    Trace("The game has stopped: " + std::string(reason));
}
