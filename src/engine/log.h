#pragma once

#include <functional>
#include <source_location>
#include <string>
#include <string_view>
#include <vector>

class Engine;
struct Friend;
struct Task;

// What happened, line by line: for those who make the game, and for reports of faults. Where that is switched
// on, each line also goes to a file; the log of the last run is kept beside it.
class Log {
public:
    explicit Log(Engine& game) : engine(game) {}

    void Trace(std::string_view line, std::source_location from = std::source_location::current());
    // Unless it stands there already: among all lines, or the last `depth` ones.
    void TraceOnce(std::string_view line, size_t depth = std::string::npos,
                   std::source_location from = std::source_location::current());
    void Halt(std::string_view reason);  // also to standard error

    // A friend starts or ends, or one of its tasks does. Only the test tools want to know (src/test_tools/).
    std::function<void(const Friend&, const Task*, bool starts)> onStep;
    void Step(const Friend& record, const Task* task, bool starts) const {
        if (onStep) onStep(record, task, starts);
    }

    std::function<std::string(const std::string&)> inWords;  // for the file, of lines that are codes
    // For files and reports, where Document::ScrambleLogLines asks for it. Done twice, it is undone.
    std::string scrambleLogLine(const std::string& line) const;

    Engine& engine;
    std::vector<std::string> lines;  // the last ones

private:
    void writeDown();
    bool hasFile = false;
};
