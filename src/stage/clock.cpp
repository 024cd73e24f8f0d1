#include "stage/clock.h"

#include <algorithm>

namespace {

constexpr double shortest = 1;     // of a timer, or one that starts itself again would never let time go on
constexpr double rounding = 1e-6;  // thirty thirtieths of a second are a second

}  // namespace

Clock::Clock(std::function<double()> real, Sounds& played)
    : realTime(std::move(real)), sounds(played), delivered(realTime ? realTime() : 0) {}

double Clock::now() const { return realTime ? std::max(delivered, realTime()) : delivered; }

int Clock::start(double milliseconds, std::function<void()> fire) {
    timers.push_back({++lastTimer, now() + std::max(milliseconds, shortest), std::move(fire)});
    return lastTimer;
}

void Clock::stop(int timer) {
    std::erase_if(timers, [&](const Timer& t) { return t.id == timer; });
}

void Clock::end() { ended = true; }

std::vector<Clock::Timer>::iterator Clock::earliest() {
    return std::ranges::min_element(timers, {}, &Timer::due);
}

void Clock::deliver(double until) {
    while (!ended) {
        double next = until;
        // A sound card may be late with an end, so ask again a little later.
        if (const double end = sounds.untilNextEnd(); end >= 0)
            next = std::min(next, delivered + std::max(end, 1.0));
        if (const auto timer = earliest(); timer != timers.end()) next = std::min(next, timer->due);
        next = std::max(next, delivered);

        const double passed = next - delivered;
        delivered = next;  // what hears of an end reads the clock
        sounds.advance(passed);

        if (const auto timer = earliest(); timer != timers.end() && timer->due <= delivered + rounding) {
            const auto fire = std::move(timer->fire);
            timers.erase(timer);
            fire();
        } else if (delivered >= until) {
            return;
        }
    }
}
