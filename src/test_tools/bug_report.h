#pragma once

#include <optional>
#include <string>
#include <string_view>

class Engine;

// What the game is doing now, for those who are to find a fault. The last line but one is a digest of the
// rest, by which a damaged report is told.
std::string BugReport(const Engine& engine);

// A report with names in place of its codes, together with whatever stands around it. Nothing if there is
// none, or if it is damaged.
std::optional<std::string> ReadBugReport(const Engine& engine, std::string_view text);
