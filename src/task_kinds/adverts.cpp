#include "dialogs/adverts.h"

#include <algorithm>
#include <utility>

#include "engine/document.h"
#include "engine/engine.h"
#include "engine/progress.h"
#include "task_kinds/handlers.h"
#include "tasks/task.h"
#include "tasks/task_slots.h"
#include "world/flags.h"

// An advert between two steps of a friend: one task asks for it, and another one shows it if it has come.

static constexpr const char* hasCome = "ADS_RETURNED";

static double secondsOf(const Task& task) {
    const Progress& progress = task.engine.progress;
    return (progress.NewVersion - task.StartFrame) / progress.GameFrameRate;
}

// In a game without adverts, the one that was asked for has been shown already.
void RunRequestAd(Task& task) {
    Engine& engine = task.engine;
    if (!engine.document.AdsEnabled) {
        engine.flags.SetFlag(hasCome);
    } else if (engine.adverts.TimedOut) {
        engine.flags.ClearFlag(hasCome);
    } else if (!engine.adverts.TooSoon()) {
        task.State = Task::Processed;
        return;
    }
    task.Finish();
}

void ProcessRequestAd(Task& task) {
    Engine& engine = task.engine;
    const double needed = engine.document.AdLoadSeconds;
    if (secondsOf(task) < std::min(needed, Adverts::LoadTimeout)) return;
    engine.adverts.TimedOut = needed > Adverts::LoadTimeout;
    engine.adverts.TimedOut ? engine.flags.ClearFlag(hasCome) : engine.flags.SetFlag(hasCome);
    task.Finish();
}

// It is announced first, or the player would tap on it by mistake.
void RunShowAd(Task& task) {
    Engine& engine = task.engine;
    if (!engine.document.AdsEnabled || engine.adverts.TimedOut || engine.adverts.TooSoon())
        return task.Finish();
    engine.stage.root().child("mcAdIntro").show();
    engine.tasks.ShowAdTask = &task;
    task.State = Task::Processed;
}

// The next frame of play comes only when the player has closed it.
void ProcessShowAd(Task& task) {
    Engine& engine = task.engine;
    constexpr double announced = 1.5;  // seconds
    if (secondsOf(task) < announced) return;
    if (std::exchange(engine.tasks.ShowAdTask, nullptr) == &task) {
        engine.adverts.ShowTestAdvert();
        engine.progress.PausedByTask = true;
    } else {
        engine.adverts.NextAdTime = engine.stage.now() + Adverts::MinInterval * 1000;
        task.Finish();
    }
}

void EndShowAd(Task& task) { task.engine.stage.root().child("mcAdIntro").hide(); }
