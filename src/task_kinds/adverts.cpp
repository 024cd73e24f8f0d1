#include "dialogs/adverts.h"

#include <utility>

#include "engine/document.h"
#include "engine/engine.h"
#include "engine/progress.h"
#include "task_kinds/handlers.h"
#include "tasks/task.h"
#include "tasks/task_slots.h"
#include "world/flags.h"

// An advert between two steps of a friend: one task requests it, and another one shows it if it has loaded.

static constexpr const char* hasCome = "ADS_RETURNED";

static double secondsOf(const Task& task) {
    const Progress& progress = task.engine.progress;
    return (progress.NewVersion - task.StartFrame) / progress.GameFrameRate;
}

// In a game without adverts, a request counts as answered at once.
void RunRequestAd(Task& task) {
    Engine& engine = task.engine;
    if (!engine.document.AdsEnabled) {
        engine.flags.SetFlag(hasCome);
    } else if (!engine.adverts.TooSoon()) {
        engine.adverts.RequestAd();
        engine.stage.root().child("mcAdIntro").show();
        task.State = Task::Processed;
        return;
    }
    task.Finish();
}

void ProcessRequestAd(Task& task) {
    Engine& engine = task.engine;
    if (engine.adverts.IsAwaited()) return;
    engine.adverts.IsAdReady() ? engine.flags.SetFlag(hasCome) : engine.flags.ClearFlag(hasCome);
    task.Finish();
}

// An advert is announced first, so that nobody taps on it by mistake, except in the publisher's edition.
static double secondsAnnounced(const Engine& engine) { return engine.document.Morvelte ? 0 : 1.5; }

void RunShowAd(Task& task) {
    Engine& engine = task.engine;
    if (!engine.document.AdsEnabled || !engine.adverts.IsAdReady() || engine.adverts.TooSoon())
        return task.Finish();
    engine.stage.root().child("mcAdIntro").setVisible(secondsAnnounced(engine) > 0);
    engine.tasks.ShowAdTask = &task;
    task.State = Task::Processed;
}

// The next frame of play comes only after the player has closed the advert.
void ProcessShowAd(Task& task) {
    Engine& engine = task.engine;
    if (secondsOf(task) < secondsAnnounced(engine)) return;
    if (std::exchange(engine.tasks.ShowAdTask, nullptr) == &task) {
        engine.progress.PausedByTask = true;
        engine.adverts.ShowAd(AdNetwork::interstitial);
    } else {
        engine.adverts.NextAdTime = engine.stage.now() + Adverts::MinInterval * 1000;
        task.Finish();
    }
}

void EndShowAd(Task& task) {
    Task*& announced = task.engine.tasks.ShowAdTask;
    if (announced == &task) announced = nullptr;
    task.engine.stage.root().child("mcAdIntro").hide();
}
