#pragma once

#include <functional>
#include <source_location>
#include <string>
#include <string_view>
#include <vector>

class Engine;
struct Friend;
struct Task;

// What happened, line by line, for developers and for bug reports. If that is switched on, each line also
// goes to a file; the log of the previous run is kept beside it.
class Log {
public:
    explicit Log(Engine& game) : engine(game) {}

    void Trace(std::string_view line, std::source_location from = std::source_location::current());
    // Adds a line unless it is already there: among all lines, or the last `depth` ones.
    void TraceOnce(std::string_view line, size_t depth = std::string::npos,
                   std::source_location from = std::source_location::current());
    void Halt(std::string_view reason);  // also to standard error

    // Called when a friend or one of its tasks starts or ends. Only for the test tools (src/test_tools/).
    std::function<void(const Friend&, const Task*, bool starts)> onStep;
    void Step(const Friend& record, const Task* task, bool starts) const {
        if (onStep) onStep(record, task, starts);
    }

    std::function<std::string(const std::string&)> inWords;  // turns coded lines into words, for the file
    // For files and reports, if Document::ScrambleLogLines is set. Scrambling twice restores the line.
    std::string scrambleLogLine(const std::string& line) const;

    Engine& engine;
    std::vector<std::string> lines;  // the most recent ones

private:
    void writeDown();
    bool hasFile = false;
};
