#include "tasks/task.h"

// What tasks do is still to come: they start and end without effect.
void Task::Start(bool) {}
void Task::Finish() {}
void Task::Process() {}
void Task::EnableEvent() {}
void Task::DisableEvent() {}
void Task::startTaskByName(std::string_view) {}
