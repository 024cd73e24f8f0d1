#include "tasks/task.h"

// No watcher is armed yet: countdowns don't run, and danger zones do no harm.
void Task::EnableEvent() {}
void Task::DisableEvent() {}
