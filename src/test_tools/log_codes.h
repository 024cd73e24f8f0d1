#pragma once

#include <string>
#include <string_view>

class Engine;
struct Friend;
struct Task;

// Friends and tasks stand in the log and in reports as short codes with numbers: "ST;412". So a long game
// fits in, and a report tells the story to nobody but us.

std::string friendCode(std::string_view code, const Friend& record);  // and the thing that it acts on
std::string taskCode(std::string_view code, const Task& task);
// The friend, or one of its tasks, starts or ends.
std::string stepCode(const Friend& record, const Task* task, bool starts);

// The line with names in place of its numbers. One without a code, or whose numbers name nothing, stays as it
// is.
std::string ExpandLogCode(const Engine& engine, const std::string& line);
