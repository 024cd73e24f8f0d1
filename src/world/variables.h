#pragma once

#include <optional>
#include <string>
#include <string_view>

#include "engine/list.h"
#include "stage/clip.h"

class Engine;
struct Task;

// The game's variables: named texts that room scripts set, test and show, and the clips whose frame
// follows one of them.
class Variables {
public:
    explicit Variables(Engine& game) : engine(game) {}

    void SetVar(const Value& name, const Value& value);
    // "DRAGGED_ITEM", "TARGET" and "TARGET_ITEM" name the items that the task's friend works with.
    std::optional<std::string> GetVar(std::string_view name, Task* task = nullptr);
    void DeleteVar(std::string_view name);
    int VarIndex(std::string_view name) const;  // 0: there is none

    void bindClipToVariable(Clip clip, const std::string& name);
    void applyVariableBindings(std::string_view name = {});  // without a name: all
    bool isVariableBound(std::string_view name) const;
    std::string DumpVars() const;  // for the bug report

    Engine& engine;
    List<std::string> DynamicVars, DynamicVarsValue;

private:
    void syncClipToVariable(Clip clip, const std::string& name);

    struct Binding {
        std::string path, variable;
        bool operator==(const Binding&) const = default;
    };
    List<Binding> VarBindings;
};
