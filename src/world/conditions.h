#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "stage/clip.h"

class Engine;

// The parts of a condition text: KIND@NAME, several joined by ";"; a bare name means HAVE@NAME.
struct ConditionTerm {
    std::string Kind, Name, Operator, Value;
};
std::vector<ConditionTerm> ParseCondition(std::string_view text);

// A clip inside an item or character that shows only while a condition on the story holds.
struct VisibilityCondition {
    VisibilityCondition(std::string path, std::string_view condition)
        : MoviePath(std::move(path)), Conditions(ParseCondition(condition)) {}

    // Shows or hides it in each copy of the item or character. `owner`: the clip whose orientation is tested,
    // if any.
    void Apply(Engine& engine, const std::vector<Clip>& copies, Clip owner = {}) const;

    std::string MoviePath;  // from the clip of the item or character
    std::vector<ConditionTerm> Conditions;

private:
    bool CheckCondition(Engine& engine, Clip owner) const;
};
