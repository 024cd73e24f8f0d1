#include "engine/pause.h"

// The game can't be paused yet.
void Pause::RequestPause() {}
void Pause::CheckDeactivatePause() {}
bool Pause::ProcessPause() { return false; }
bool Pause::ProcessPauseKey() { return false; }
void Pause::RestartGame() {}
