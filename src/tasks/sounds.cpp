#include "tasks/task.h"

// Nobody waits for a sound yet.
void Task::CheckSoundStalled() {}
