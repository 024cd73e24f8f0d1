/*
 * Builds tasks from what a room script gives and links them to their predecessors. The constructor
 * copies the one value into the fields that suit the kind; AddAfter and AddAfterAny then only note
 * names. The two resolving methods turn these into pointers later, through the friend, so a name
 * may be given before its task exists.
 */
#include "tasks/kinds.h"

#include "engine/engine.h"
#include "engine/languages.h"
#include "engine/log.h"
#include "engine/words.h"
#include "world/world.h"

// The head is moved into the base first, so `Friend` here is the base's own field; it must not be
// null.
Task::Task(TaskHead head) : TaskHead(std::move(head)), engine(Friend->engine) {
    const std::string text = val.text();
    // This goes by the value alone, whatever the kind.
    if (text == "POSITIVE" || text == "NEGATIVE") Orientation = text;
    if (Tipo == "DESTROY_EVENTS") ItemName = text;
    if (Tipo == "POSITION") Position = text;
    if (Tipo == "EXPRESION") Expresion = text;
    if (Tipo == "CHARACTER" &&
        isOneOf(Action, "ACTIVATE", "STOP_WALK", "PROXIMITY_DISABLED", "PROXIMITY_ENABLED"))
        CharacterMovieName = text;
    if (Tipo == "PANEL") UnblockMouseAtStart = true;
    // For these, the value is their first text.
    if (Tipo == "PANEL" || Tipo == "XFILESTEXT" || (Tipo == "ITEM" && Action == "INFO")) Messages.add(text);
    // For ITEM tasks, this depends on the action.
    pRefreshTerrain = isOneOf(Tipo, "WALK", "POSITION", "CHARACTER");
    WaitTerrainUntilFinish = Tipo == "WALK";
}

void Task::AddAfter(std::string name, std::source_location where) {
    Prev.push_back({std::move(name), where});
    // A task with a predecessor starts once that is done, so it no longer counts as one that only
    // another task starts.
    Launched = false;
}

void Task::AddAfterAny(std::string name, std::source_location where) {
    AltPrev.push_back({std::move(name), where});
    Launched = false;
}

const std::string& Task::Message() const { return engine.languages.choose(Messages); }
const std::string& MenuOption::Label(const Engine& engine) const { return engine.languages.choose(Messages); }

bool Task::ResolvePrevious() {
    for (Predecessor& before : Prev) {
        before.Task = Friend->findTask(before.Name);
        if (!before.Task) {
            engine.log.Trace(describe() + " waits for a task that doesn't exist: " + before.Name);
            // Skips the check of the kind, which would read through the null pointer; an unknown
            // name is logged but doesn't make the result false.
            continue;
        }
        const std::string& type = before.Task->Tipo;
        if (type == "CONDITIONAL" || type == "MENUSCENE" || type == "MENU_INVENTORY") {
            engine.HaltEngine(describe() + " waits for " + before.Name +
                              ", which itself chooses the task that follows it");
            return false;
        }
    }
    return true;
}

void Task::ResolveAltPrevious() {
    // Here an unknown name leaves a null pointer without a log entry.
    for (Predecessor& before : AltPrev) before.Task = Friend->findTask(before.Name);
}

std::string Task::describe() const {
    return "task " + ID + " (" + Tipo + (Action.empty() ? "" : " " + Action) + ") of " +
           (Friend ? Friend->describe() : "nothing") + ", " + PlaceOf(at);
}
