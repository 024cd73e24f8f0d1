#pragma once

#include <string>
#include <string_view>

#include "stage/clip.h"

// The part of a TIMER watcher that counts down, and its display.
struct Countdown {
    static constexpr std::string_view readBy = "CHECK_EVENT";

    int TimerSeconds = 0;
    std::string TimerState = "S";  // "S" stopped, "E" counting, "P" paused
    int TimerCounter = 0, TimerFrameCounter = 0;
    Clip mcTimer;

    bool operator==(const Countdown&) const = default;
};

void StartTimer(Countdown& timer);  // from TimerSeconds; a paused one goes on
void PauseTimer(Countdown& timer);
void TickTimer(Countdown& timer);  // once a frame
void HideTimer(Countdown& timer);
