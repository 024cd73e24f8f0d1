#include "tasks/countdown.h"

#include <cstdio>

#include "tasks/task.h"

// All chases are timed by this: a counted second is a frame longer than a real one.
constexpr int framesASecond = 26;

static void showTime(Task& task) {
    char time[32];
    std::snprintf(time, sizeof time, "%02d:%02d", task.TimerCounter / 60, task.TimerCounter % 60);
    task.mcTimer.child("txtTimer").setText(time);
}

void StartTimer(Task& task) {
    if (task.TimerState != "P") {
        task.TimerCounter = task.TimerSeconds;
        task.TimerFrameCounter = 0;
        showTime(task);
        task.mcTimer.show();
    }
    task.TimerState = "E";
}

void PauseTimer(Task& task) {
    if (task.TimerState == "E") task.TimerState = "P";
}

void TickTimer(Task& task) {
    if (task.TimerState != "E" || task.TimerCounter <= 0) return;
    showTime(task);
    if (++task.TimerFrameCounter < framesASecond) return;
    task.TimerFrameCounter = 0;
    --task.TimerCounter;
}

void HideTimer(Task& task) {
    task.TimerState = "S";
    task.mcTimer.hide();
}
