/*
 * Decides when a watcher's event has happened and what follows. RunCheckEvent ticks the timer,
 * then asks happens(), which looks the action up in a table and tests flags, facing and the event
 * itself. If all agree, fire() runs the task's callback or starts its friend through RunDelay, and
 * then sets the fired flags. The main friend in the task slots can hold a watcher back, and so can
 * a scene change.
 */
#include <cmath>
#include <unordered_map>

#include "engine/engine.h"
#include "engine/words.h"
#include "task_kinds/clips.h"
#include "task_kinds/handlers.h"
#include "task_kinds/scheduler.h"
#include "tasks/countdown.h"
#include "tasks/task_slots.h"
#include "world/flags.h"
#include "world/music.h"
#include "world/world.h"

// CHECK_EVENT tasks, the watchers: an armed watcher checks on every frame whether its event has happened, and
// then starts a friend. Story flags arm and disarm it.

namespace {

// --- the events

bool isInRange(Watching& task) {
    // Both ends of the range count: from 5 to 8, frame 8 is within. FrameRangeOutside turns the
    // answer round, so frame 9 matches and 8 does not. A missing clip matches in neither case.
    const Clip clip = findClip(task, task.FrameMovie);
    const bool within = clip.frame() >= task.FrameFrom && clip.frame() <= task.FrameTo;
    return clip && within != task.FrameRangeOutside;
}

// Tests a single point of the clip against the drawn shape of the zone, so a clip that merely
// overlaps the edge does not count. A missing clip on either side gives false.
bool covers(Clip zone, Clip clip) { return zone && clip && zone.shapeContains(clip.toStage({})); }

bool heroIsInZone(Watching& task) {
    const Clip hero = task.engine.world.curScene->Personaje;
    if (!hero) return false;
    const Clip feet = hero.child("mcBase");
    if (!feet)
        task.engine.HaltEngine("the character " + hero.path() +
                               " has no mcBase, which tells whether it is in a zone");
    return covers(findClip(task, task.HitMovieName), feet);
}

bool clipHitsClip(Watching& task) {
    return covers(findClip(task, task.HitMovie2), findClip(task, task.HitMovie1));
}

bool boundsMeet(Watching& task) {
    const Clip one = findClip(task, task.HitMovie1), other = findClip(task, task.HitMovie2);
    return one && other && one.touches(other);
}

bool hitsWithinRange(Watching& task) {
    return isInRange(task) && (task.HitPointTest ? clipHitsClip(task) : boundsMeet(task));
}

// The limit itself is excluded: for an XValue of 300, an x of 251 or 349 matches and 350 does not.
bool isNearX(Watching& task) {
    constexpr double near = 50;
    const Clip clip = findClip(task, task.XValueMovie);
    return clip && std::abs(clip.x() - task.XValue) < near;
}

struct Event {
    bool (*happens)(Watching&);
    bool byFlags = true;  // only while RequiredFlag is set and ForbiddenFlag is not
    bool bySide = false;  // only while OrientationMovie faces that way
};

const Event* eventOf(const Watching& task) {
    // The two switches after each function are byFlags and bySide. HIT_MOVIE_FRAME turns the flags
    // off, so it can fire whatever RequiredFlag and ForbiddenFlag say; HAVE_ACTION has no test of
    // its own and fires as soon as the flags allow it.
    static const std::unordered_map<std::string_view, Event> events = {
        {"TIMER", {[](Watching& t) { return t.TimerCounter == 0; }}},
        {"HIT_CHAR", {heroIsInZone, true, true}},
        {"HIT_MOVIE", {clipHitsClip, true, true}},
        {"HIT_MOVIE_RECT", {boundsMeet, true, true}},
        {"MATCH_FRAME", {isInRange, true, true}},
        {"HIT_MOVIE_FRAME", {hitsWithinRange, false}},
        {"X_VALUE", {isNearX}},
        {"HAVE_ACTION", {[](Watching&) { return true; }}},
        {"FAMILY_COMPLETE",
         {[](Watching& t) { return t.engine.world.IsFamilyComplete(upperCase(t.Family)); }}},
    };
    const auto found = events.find(task.Action);
    return found == events.end() ? nullptr : &found->second;
}

bool flagsAllow(const Watching& task) {
    const Flags& flags = task.engine.flags;
    return (task.RequiredFlag.empty() || flags.HasFlag(task.RequiredFlag)) &&
           !flags.HasFlag(task.ForbiddenFlag);
}

bool sideAllows(Watching& task) {
    if (task.OrientationMovie.empty()) return true;
    // A negative scaleX means that the clip is mirrored. Any sign other than POSITIVE asks for the
    // mirrored side: a scaleX of -1 passes with NEGATIVE and fails with POSITIVE.
    const bool asDrawn = findClip(task, task.OrientationMovie).scaleX() >= 0;
    return asDrawn == (task.OrientationSign == "POSITIVE");
}

bool happens(Watching& task) {
    const Event* event = eventOf(task);
    if (!event) {
        task.engine.HaltEngine(task.describe() + " waits for an unknown event");
        return false;
    }
    // The event comes last, so its clips are not looked up while the flags or the side forbid it.
    return (!event->byFlags || flagsAllow(task)) && (!event->bySide || sideAllows(task)) &&
           event->happens(task);
}

// --- after the event

bool isSuspended(const Watching& task) {
    const Friend* main = task.engine.tasks.curFlowFriend;
    return main &&
           (IsInList(task.SuspendFlowNames, main->Name) || IsInList(task.SuspendItemNames, main->Item->ID));
}

// Aborts what was running so that the friend starts at once, unless it runs in parallel.
void startFriend(Watching& task) {
    Scheduler& scheduler = task.engine.scheduler;
    // RunDelay either starts a parallel friend itself or leaves the next main friend in
    // FriendToLunch. In the second case the running one has to be ended, since the next waits for
    // it.
    RunDelay(task);
    if (task.ParallelFlow) return;
    if (!task.AbortMainOnly)
        scheduler.AbortAll();
    else if (task.engine.tasks.curFlowFriend)
        scheduler.AbortAll(task.engine.tasks.curFlowFriend);
}

void fire(Watching& task) {
    // Cleared first, because the friend's start goes through RunDelay, which finishes the task.
    task.Waiting = false;
    if (task.Action == "TIMER") HideTimer(task);
    if (task.EventCallback)
        task.EventCallback();
    else
        startFriend(task);
    task.CheckCode = Watching::Fired;
    task.engine.flags.SetFlag(task.FiredFlag);
    task.engine.flags.SetFlags(task.FiredFlags);
}

}  // namespace

void RunCheckEvent(Watching& task) {
    Flags& flags = task.engine.flags;
    if (flags.HasFlag(task.TimerPauseFlag)) {
        // The pause flag is used up here, so setting it once pauses the timer once.
        flags.ClearFlag(task.TimerPauseFlag);
        return PauseTimer(task);
    }
    const int before = task.TimerCounter;
    TickTimer(task);
    // Sounds only when the counter has changed, and alternates: leaving 5 plays the tick, leaving
    // 4 the tock.
    if (task.TimerCounter != before) task.engine.music.PlaySound(before % 2 ? "tick" : "tock", 1, 0, true);
    // This comes after TickTimer, so the timer is still ticked while the event is held or
    // suspended, or while the scene changes.
    if (task.HoldEvent || isSuspended(task) || task.engine.tasks.SceneChangeTask) return;
    happens(task) ? fire(task) : task.Finish();
}

void RunEnableEvent(Watching& task) { task.EnableEvent(); }
