#include "stage/clock.h"

#include <algorithm>
#include <limits>

namespace {

constexpr double shortest = 1;     // for a timer; with 0, one that restarts itself would loop forever
constexpr double rounding = 1e-6;  // so that thirty thirtieths of a second make a second

}  // namespace

Clock::Clock(std::function<double()> real, Sounds& played)
    : realTime(std::move(real)), sounds(played), delivered(realTime ? realTime() : 0), seen(delivered) {}

// Time when the computer was asleep doesn't count, so the game has nothing to catch up on.
double Clock::now() const {
    if (!realTime) return delivered;
    constexpr double longestWait = 10'000;
    const double real = realTime();
    if (real - seen > longestWait) slept += real - seen;
    seen = real;
    return std::max(delivered, real - slept);
}

int Clock::start(double milliseconds, std::function<void()> fire) {
    timers.push_back({++lastTimer, now() + std::max(milliseconds, shortest), std::move(fire)});
    return lastTimer;
}

void Clock::stop(int timer) {
    std::erase_if(timers, [&](const Timer& t) { return t.id == timer; });
}

void Clock::end() { ended = true; }

double Clock::nextDue() const {
    double next = std::numeric_limits<double>::infinity();
    for (const Timer& timer : timers) next = std::min(next, timer.due);
    // A sound card may be late with an end, so ask again a little later.
    if (const double end = sounds.untilNextEnd(); end >= 0)
        next = std::min(next, delivered + std::max(end, 1.0));
    return next;
}

void Clock::deliver(double until) {
    while (!ended) {
        const double next = std::max(delivered, std::min(until, nextDue()));
        const double passed = next - delivered;
        delivered = next;  // before listeners for ends of sounds read the clock
        sounds.advance(passed);

        const auto timer = std::ranges::min_element(timers, {}, &Timer::due);
        if (timer != timers.end() && timer->due <= delivered + rounding) {
            const auto fire = std::move(timer->fire);
            timers.erase(timer);
            fire();
        } else if (delivered >= until) {
            return;
        }
    }
}
