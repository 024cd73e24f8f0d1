#include "engine/log.h"

#include <iostream>
#include <utility>

#include "engine/document.h"
#include "engine/engine.h"
#include "engine/storage.h"

void Log::Trace(std::string_view line) {
    if (lines.size() == 1000) lines.erase(lines.begin(), lines.begin() + 500);
    lines.push_back(std::string(line) + engine.document.TimeStamp());
}

void Log::Halt(std::string_view reason) {
    std::cerr << "The game has stopped: " << reason << "\n";
    Trace("The game has stopped: " + std::string(reason));
    SaveLogFile();
}

void Log::SaveLogFile() {
    if (!engine.document.SaveLogFile) return;
    const std::string& folder = engine.storage.GameFolder;
    if (!std::exchange(keptLastOne, true))
        engine.storage.WriteFile(folder, "log_2.txt",
                                 engine.storage.ReadFile(folder, "log.txt").value_or(""));
    std::string text;
    for (const std::string& line : lines) text += line + "\r\n";
    engine.storage.WriteFile(folder, "log.txt", text);
}
