#include "world/conditions.h"

#include "engine/engine.h"
#include "save/saved_fields.h"
#include "world/flags.h"
#include "world/names.h"
#include "world/variables.h"
#include "world/world.h"

std::vector<ConditionTerm> ParseCondition(std::string_view text) {
    std::vector<ConditionTerm> terms;
    for (const std::string& part : split(text, ';')) {
        std::vector<std::string> pieces = split(part, '@');
        ConditionTerm term;
        term.Kind = pieces.size() == 1 ? "HAVE" : pieces[0];
        term.Name = pieces[pieces.size() == 1 ? 0 : 1];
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

bool VisibilityCondition::CheckCondition(Engine& engine, Clip owner) const {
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

void SceneGroup::CreateScene(std::string scene, std::string character, bool callIntro) {
    if (CurrentScene.empty()) CurrentScene = scene;
    Members.add({std::move(scene), std::move(character), callIntro});
}

bool SceneGroup::HasScene(std::string_view scene) const {
    for (const Member& member : Members)
        if (member.Scene == scene) return true;
    return false;
}

bool SceneGroup::CallsDelayIntro(std::string_view scene) const {
    for (const Member& member : Members)
        if (member.Scene == scene) return member.CallDelayIntro;
    return false;
}

void SceneGroup::CancelDelayIntro(std::string_view scene) {
    for (Member& member : Members)
        if (member.Scene == scene) member.CallDelayIntro = false;
}

void SceneGroup::setGroupCurrentScene(Engine& engine, std::string_view scene) {
    PreviousScene = CurrentScene;
    CurrentScene = scene;
    engine.world.LastSceneGroupUsed = ID;
}

void savedFields(SceneGroup& group, SavedFields& visit) {
    visit("CurrentScene", group.CurrentScene);
    visit("PreviousScene", group.PreviousScene);
    List<bool> calls;
    for (const SceneGroup::Member& member : group.Members) calls.add(member.CallDelayIntro);
    visit("CallDelayIntros", calls);
    int number = 0;
    for (bool call : calls)
        if (group.Members.has(++number)) group.Members[number].CallDelayIntro = call;
}
