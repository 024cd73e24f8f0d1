#include "engine/scheduler.h"

// Friends don't run yet, so there is nothing to break off.
void Scheduler::AbortAll(Friend*, bool) {}
