/*
 * Splits a condition text into terms once, when a VisibilityCondition is made, and tests them
 * against flags, variables and orientation at each Apply(). All terms must hold for the part to
 * show. Names and values are put in upper case, but kinds are compared as written.
 */
#include "world/conditions.h"

#include "engine/engine.h"
#include "engine/words.h"
#include "world/flags.h"
#include "world/names.h"
#include "world/variables.h"

std::vector<ConditionTerm> ParseCondition(std::string_view text) {
    std::vector<ConditionTerm> terms;
    for (const std::string& part : split(text, ';')) {
        std::vector<std::string> pieces = split(part, '@');
        ConditionTerm term;
        term.Kind = pieces.size() == 1 ? "HAVE" : pieces[0];
        term.Name = pieces[pieces.size() == 1 ? 0 : 1];
        // The search starts at 1, so a leading "=" belongs to the name. "DYNVAR@coins=3" gives the
        // name COINS, the operator "=" and the value 3; a second "=" would end the value.
        if (size_t equals = term.Name.find('=', 1); equals != term.Name.npos) {
            term.Operator = "=";
            term.Value = upperCase(split(std::string_view(term.Name).substr(equals + 1), '=')[0]);
            term.Name.resize(equals);
        }
        term.Name = upperCase(term.Name);
        terms.push_back(std::move(term));
    }
    return terms;
}

void VisibilityCondition::Apply(Engine& engine, const std::vector<Clip>& copies, Clip owner) const {
    // Tested once, so all copies get the same answer. Copies without the part are passed over.
    const bool show = CheckCondition(engine, owner);
    for (Clip copy : copies)
        if (Clip part = engine.names.clip(copy, MoviePath); part && part.visible() != show)
            part.setVisible(show);
}

bool VisibilityCondition::CheckCondition(Engine& engine, Clip owner) const {
    // A scale of 0 counts as both orientations, and without an owner neither holds. A variable
    // without a value fails. Unknown kinds count as holding, and so does a condition without
    // terms.
    auto holds = [&](const ConditionTerm& term) {
        if (term.Kind == "HAVE") return engine.flags.HasFlag(term.Name);
        if (term.Kind == "DONTHAVE") return !engine.flags.HasFlag(term.Name);
        if (term.Kind == "ORIENTATION") {
            if (!owner) return false;
            if (term.Name == "POSITIVE") return owner.scaleX() >= 0;
            if (term.Name == "NEGATIVE") return owner.scaleX() <= 0;
        }
        if (term.Kind == "DYNVAR") {
            auto value = engine.variables.GetVar(term.Name);
            return value && CompareValues(*value, term.Operator, term.Value);
        }
        return true;
    };
    for (const ConditionTerm& term : Conditions)
        if (!holds(term)) return false;
    return true;
}
