#pragma once

#include <functional>
#include <vector>

#include "stage/sound.h"

// The time of the stage, in milliseconds: by a real clock, or only as far as it is moved. Timers and ends of
// sounds are delivered in the order of their time.
class Clock {
public:
    Clock(std::function<double()> realTime, Sounds& sounds);

    double now() const;
    int start(double milliseconds, std::function<void()> fire);
    void stop(int timer);
    double nextDue() const;  // of a timer or the end of a sound; without any it is infinite
    void deliver(double until);
    void end();  // nothing is delivered any more

private:
    struct Timer {
        int id;
        double due;
        std::function<void()> fire;
    };

    std::function<double()> realTime;
    Sounds& sounds;
    double delivered;                // all until then
    mutable double seen, slept = 0;  // the real time when last asked, and how much of it doesn't count
    std::vector<Timer> timers;
    int lastTimer = 0;
    bool ended = false;
};
