/*
 * Collects log lines in memory and copies them to a file if SaveLogFile is set. Halt and TraceOnce
 * both pass through Trace, which completes the line before writeDown stores it.
 */
#include "engine/log.h"

#include <glib.h>

#include <algorithm>
#include <iostream>
#include <utility>

#include "engine/document.h"
#include "engine/engine.h"
#include "engine/storage.h"
#include "engine/words.h"

void Log::Trace(std::string_view line, std::source_location from) {
    const Document& document = engine.document;
    // At 1000 lines the older 500 go, so the new line becomes number 501 and memory stays bounded.
    if (lines.size() == 1000) lines.erase(lines.begin(), lines.begin() + 500);
    std::string& told = lines.emplace_back(std::string(line) + document.TimeStamp());
    if (document.WithStackTrace) told += " ....[" + PlaceOf(from) + "]";
    if (document.TestVersion) told += " ---- FR=" + numberText(engine.stage.frameRate());
    if (document.SaveLogFile) writeDown();
}

void Log::TraceOnce(std::string_view line, size_t depth, std::source_location from) {
    // Looks for the text within a line, since Trace has put the time and perhaps more behind it.
    const auto tellsIt = [&](const std::string& told) { return told.find(line) != told.npos; };
    if (std::none_of(lines.end() - std::min(depth, lines.size()), lines.end(), tellsIt)) Trace(line, from);
}

void Log::Halt(std::string_view reason) {
    std::cerr << "The game has stopped: " << reason << "\n";
    Trace("The game has stopped: " + std::string(reason));
}

// The line with the version stays readable.
std::string Log::scrambleLogLine(const std::string& line) const {
    const Document& document = engine.document;
    if (document.TestVersion || !document.ScrambleLogLines || line.starts_with("---RELEASE:")) return line;
    // Reverses whole characters rather than bytes, so the text remains valid UTF-8. GLib allocates
    // the result, hence the copy and g_free.
    char* turned = g_utf8_strreverse(line.data(), gssize(line.size()));
    const std::string scrambled = turned;
    g_free(turned);
    return scrambled;
}

// Writes at once, in case the game crashes. Lines from before the folder exists are written together with the
// first one after that.
void Log::writeDown() {
    Storage& storage = engine.storage;
    const std::string& folder = storage.GameFolder;
    if (!storage.SavingAllowed) return;
    const auto written = [&](const std::string& line) {
        return (inWords ? inWords(line) : scrambleLogLine(line)) + "\r\n";
    };
    // Only the first call that gets past the check above goes on below; later ones append just the
    // newest line.
    if (std::exchange(hasFile, true))
        return void(storage.AppendToFile(folder, "log.txt", written(lines.back())));

    // Has to precede the writing of log.txt, which replaces the previous run's log. If there was
    // none, log_2.txt becomes empty.
    storage.WriteFile(folder, "log_2.txt", storage.ReadFile(folder, "log.txt").value_or(""));
    std::string all;
    for (const std::string& line : lines) all += written(line);
    storage.WriteFile(folder, "log.txt", all);
}
