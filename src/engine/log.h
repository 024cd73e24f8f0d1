#pragma once

#include <string>
#include <string_view>
#include <vector>

class Engine;

// What happened, line by line: for those who make the game, and for reports of faults.
class Log {
public:
    explicit Log(Engine& game) : engine(game) {}

    void Trace(std::string_view line);
    void Halt(std::string_view reason);  // also to standard error

    void SaveLogFile();  // where that is switched on; the log of the last run is kept beside it

    Engine& engine;
    std::vector<std::string> lines;  // the last ones

private:
    bool keptLastOne = false;
};
