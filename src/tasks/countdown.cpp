/*
 * Counts seconds down in frames while the state is "E"; without a TickTimer on each frame, the
 * time stands still.
 */
#include "tasks/countdown.h"

#include <cstdio>

// All chases are tuned to this: a counted second lasts one frame longer than a real one.
constexpr int framesASecond = 26;

static void showTime(Countdown& timer) {
    char time[32];
    std::snprintf(time, sizeof time, "%02d:%02d", timer.TimerCounter / 60, timer.TimerCounter % 60);
    timer.mcTimer.child("txtTimer").setText(time);
}

void StartTimer(Countdown& timer) {
    // Only a paused timer keeps its time; starting one that still counts sets it back to
    // TimerSeconds.
    if (timer.TimerState != "P") {
        timer.TimerCounter = timer.TimerSeconds;
        timer.TimerFrameCounter = 0;
        showTime(timer);
        timer.mcTimer.show();
    }
    timer.TimerState = "E";
}

void PauseTimer(Countdown& timer) {
    if (timer.TimerState == "E") timer.TimerState = "P";
}

void TickTimer(Countdown& timer) {
    if (timer.TimerState != "E" || timer.TimerCounter <= 0) return;
    showTime(timer);
    if (++timer.TimerFrameCounter < framesASecond) return;
    // From 90, shown as 01:30, the 26th tick makes 89, and the 27th shows it as 01:29.
    timer.TimerFrameCounter = 0;
    --timer.TimerCounter;
}

void HideTimer(Countdown& timer) {
    timer.TimerState = "S";
    timer.mcTimer.hide();
}
