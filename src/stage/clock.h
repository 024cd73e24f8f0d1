#pragma once

#include <functional>
#include <vector>

#include "stage/sound.h"

// The time of the stage, in milliseconds: from a real clock, or advanced only by deliver(). Timers and ends
// of sounds are delivered in chronological order.
class Clock {
public:
    Clock(std::function<double()> realTime, Sounds& sounds);

    double now() const;
    int start(double milliseconds, std::function<void()> fire);
    void stop(int timer);
    double nextDue() const;  // the next timer or end of a sound; infinite if there is none
    void deliver(double until);
    void end();  // nothing is delivered after this

private:
    struct Timer {
        int id;
        double due;
        std::function<void()> fire;
    };

    std::function<double()> realTime;
    Sounds& sounds;
    double delivered;                // everything up to this time
    mutable double seen, slept = 0;  // the real time at the last look, and how much of it doesn't count
    std::vector<Timer> timers;
    int lastTimer = 0;
    bool ended = false;
};
