#pragma once

#include <string>

#include "stage/clip.h"

// The part of a TIMER watcher that counts down, and its display.
struct Countdown {
    int TimerSeconds = 0;
    std::string TimerState = "S";  // "S" stopped, "E" counting, "P" paused
    int TimerCounter = 0, TimerFrameCounter = 0;
    Clip mcTimer;
};

void StartTimer(Countdown& timer);  // from TimerSeconds; a paused timer resumes
void PauseTimer(Countdown& timer);
void TickTimer(Countdown& timer);  // once a frame
void HideTimer(Countdown& timer);
