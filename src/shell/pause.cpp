#include "shell/pause.h"

// The game can't be paused yet: nobody carries out what is asked for.
void Pause::OnSetupButton() {}
void Pause::OnHintButton() {}
void Pause::RequestPause() { PauseRequested = true; }
void Pause::CheckDeactivatePause() {}
bool Pause::ProcessPause() { return false; }
bool Pause::ProcessPauseKey() { return false; }
void Pause::RestartGame() {}
