#pragma once

#include <functional>
#include <string>
#include <string_view>
#include <vector>

class Engine;
struct Friend;
struct Task;

// What happened, line by line: for those who make the game, and for reports of faults.
class Log {
public:
    explicit Log(Engine& game) : engine(game) {}

    void Trace(std::string_view line);
    void Halt(std::string_view reason);  // also to standard error

    void SaveLogFile();  // where that is switched on; the log of the last run is kept beside it

    // A friend starts or ends, or one of its tasks does. Only the test tools want to know (src/test_tools/).
    std::function<void(const Friend&, const Task*, bool starts)> onStep;
    void Step(const Friend& record, const Task* task, bool starts) const {
        if (onStep) onStep(record, task, starts);
    }

    Engine& engine;
    std::vector<std::string> lines;  // the last ones

private:
    bool keptLastOne = false;
};
