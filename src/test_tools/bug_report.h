#pragma once

#include <optional>
#include <string>
#include <string_view>

class Engine;

// What the game is doing now, for finding faults. The last line but one is a digest of the rest, which
// reveals a damaged report.
std::string BugReport(const Engine& engine);

// A report with names in place of its codes, including any text around it. Nothing if there is no report, or
// if it is damaged.
std::optional<std::string> ReadBugReport(const Engine& engine, std::string_view text);
