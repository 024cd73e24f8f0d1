/*
 * Stores the variables of the room scripts as two parallel lists, names and values, and keeps
 * bound clips on the frame that their variable names. SetVar writes a value and then moves the
 * clips through applyVariableBindings. GetVar answers a few reserved names from the running task
 * before it looks into the lists.
 */
#include "world/variables.h"

#include "engine/document.h"
#include "engine/engine.h"
#include "engine/progress.h"
#include "tasks/task.h"
#include "tasks/task_slots.h"
#include "world/flags.h"
#include "world/names.h"
#include "world/world.h"

void Variables::SetVar(const Value& name, const Value& value) {
    const std::string known = engine.names.GetText(name, nullptr, true).text();
    // Positions count from 1, so 0 can stand for a name that isn't there.
    if (int at = VarIndex(known)) {
        DynamicVarsValue[at] = value.text();
    } else {
        DynamicVars.add(known);
        DynamicVarsValue.add(value.text());
    }
    engine.flags.RefreshScene();
    applyVariableBindings(known);
}

std::optional<std::string> Variables::GetVar(std::string_view name, Task* task) {
    auto id = [](Item* item) { return item ? item->ID : ""; };
    Friend* running = task ? task->Friend : nullptr;
    // Without a friend that drags something, this falls back to the last item dragged; the target
    // has no such fallback and is then an empty text.
    if (name == "DRAGGED_ITEM")
        return id(running && running->DragItem ? running->DragItem : engine.tasks.LastItemDragged);
    if (name == "TARGET" || name == "TARGET_ITEM") return id(running ? running->TargetItem : nullptr);
    if (int at = VarIndex(name)) return DynamicVarsValue[at];
    return {};
}

void Variables::DeleteVar(std::string_view name) {
    int at = VarIndex(name);
    // A variable that a clip follows is kept.
    if (!at || isVariableBound(name)) return;
    // Both lists must lose the same position, or later names would get their neighbours' values.
    DynamicVars.removeAt(at);
    DynamicVarsValue.removeAt(at);
}

int Variables::VarIndex(std::string_view name) const {
    for (int i = 1; i <= DynamicVars.count(); ++i)
        if (DynamicVars[i] == name) return i;
    return 0;
}

void Variables::bindClipToVariable(Clip clip, const std::string& name) {
    // The path is stored, not the clip, so each update finds the clip that is there at that time,
    // or skips it.
    Binding binding{clip.path(), name};
    if (!VarBindings.find(binding)) VarBindings.add(binding);
    clip.set("MovieVariable", name);
    // Before the first room exists the clip is only stopped.
    if (engine.world.Scenes.empty())
        clip.stop();
    else
        syncClipToVariable(clip, name);
}

void Variables::applyVariableBindings(std::string_view name) {
    for (const Binding& binding : VarBindings)
        if (name.empty() || binding.variable == name)
            if (Clip clip = engine.names.clip(engine.stage.root(), binding.path))
                syncClipToVariable(clip, binding.variable);
}

void Variables::syncClipToVariable(Clip clip, const std::string& name) {
    std::string value = GetVar(name).value_or("");
    // The value is the label of the frame to show.
    if (!value.empty())
        clip.goTo(value, Then::stop);
    else if (engine.document.TestVersion && engine.progress.GameState == Progress::GameStatePlaying)
        clip.goTo(1, Then::stop);
}

bool Variables::isVariableBound(std::string_view name) const {
    for (const Binding& binding : VarBindings)
        if (binding.variable == name) return true;
    return false;
}

std::string Variables::DumpVars() const {
    std::string text = "---VARS\r\n";
    for (int i = 1; i <= DynamicVars.count(); ++i)
        text += DynamicVars[i] + ";" + DynamicVarsValue[i] + "\r\n";
    return text + "---VARS\r\n";
}
