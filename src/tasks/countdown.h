#pragma once

struct Task;

// The countdown of a TIMER watcher, and its display mcTimer. TimerState is "S" stopped, "E" counting, "P"
// paused.
void StartTimer(Task& task);  // from TimerSeconds; a paused one goes on
void PauseTimer(Task& task);
void TickTimer(Task& task);  // once a frame
void HideTimer(Task& task);
