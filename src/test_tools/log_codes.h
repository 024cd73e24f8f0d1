#pragma once

#include <string>
#include <string_view>

class Engine;
struct Friend;
struct Task;

// In the log and in reports, friends and tasks are short codes with numbers: "ST;412". So a long game fits
// in, and a report doesn't give the story away.

std::string friendCode(std::string_view code, const Friend& record);  // and the item that it acts on
std::string taskCode(std::string_view code, const Task& task);
// The friend, or one of its tasks, starts or ends.
std::string stepCode(const Friend& record, const Task* task, bool starts);

// The line with names in place of its numbers; unchanged if it has no code, or its numbers are unknown.
std::string ExpandLogCode(const Engine& engine, const std::string& line);
