#include "engine/pause.h"

// The game can't be paused yet.
void Pause::OnSetupButton() {}
void Pause::OnHintButton() {}
void Pause::RequestPause() {}
void Pause::CheckDeactivatePause() {}
bool Pause::ProcessPause() { return false; }
bool Pause::ProcessPauseKey() { return false; }
void Pause::RestartGame() {}
