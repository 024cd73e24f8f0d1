/*
 * Applies settings to the game and its interface, mostly as tasks that do their work and finish in
 * the same call; the pause is the one that stays in progress. The Action picks what to do and val
 * carries the setting, often as a truth value, a number or a name. Results go into shared state
 * such as engine.progress, phrases and depth, or straight to clips of the stage. An Action that a
 * handler doesn't know usually changes nothing, but the task still finishes, so the friend isn't
 * held up.
 */
#include "characters/depth.h"
#include "characters/sort_rule.h"
#include "characters/walk_grids.h"
#include "dialogs/phrases.h"
#include "engine/document.h"
#include "engine/engine.h"
#include "engine/log.h"
#include "engine/progress.h"
#include "task_kinds/clips.h"
#include "task_kinds/handlers.h"
#include "tasks/task_slots.h"
#include "tasks/watchers.h"
#include "world/names.h"
#include "world/world.h"

// Settings of the whole game, and parts of its interface, for games that need them.

void RunScoreTimer(Task& task) {
    Progress& progress = task.engine.progress;
    if (task.Action == "START") progress.ProcessScoreTimer = true;
    if (task.Action == "STOP") progress.ProcessScoreTimer = false;
    task.Finish();
}

void RunFrameRate(Task& task) {
    // A value that isn't a number becomes 0, and is then ignored just like 0 or a negative rate:
    // the old rate stays.
    if (const double rate = task.val.number().value_or(0); rate > 0) {
        task.engine.progress.GameFrameRate = rate;
        task.engine.stage.setFrameRate(rate);
    }
    task.Finish();
}

// The pause begins with the next frame. The player ends it, and the task with it.
void RunPauseGame(Task& task) {
    task.engine.progress.PausedByTask = true;
    task.State = Task::Processed;
}

void RunTestMode(Task& task) {
    task.engine.grids.SetTestMode(task.val.isTrue());
    task.Finish();
}

// These two write to the log only in test builds.
void RunVisibilityLog(Task& task) {
    Engine& engine = task.engine;
    // The order is described only in a test build; otherwise not even the text is put together.
    if (engine.document.testBuild()) engine.log.Trace(engine.depth.DescribeOrder());
    task.Finish();
}

void RunWriteLog(Task& task) {
    Engine& engine = task.engine;
    if (engine.document.testBuild()) engine.log.Trace(engine.names.text(task.val, &task));
    task.Finish();
}

void RunPool(Task& task) {
    Phrases& phrases = task.engine.phrases;
    // The attempts start afresh whatever the Action is, even if neither setting below changes.
    phrases.attempts.Reset();
    if (task.Action == "STATE") phrases.TrackAttempts = task.val.isTrue();
    if (task.Action == "COUNTER_STATE") phrases.AttemptPhrases = task.val.isTrue();
    task.Finish();
}

void RunSortRule(Sorting& task) {
    Engine& engine = task.engine;
    Scene* scene = engine.world.GetScene(engine.names.text(task.SceneName, &task));
    // An unknown room gives no rule, and the task then goes on without one.
    SortRule* rule = scene ? scene->GetSortRule(engine.names.text(task.SortRuleName, &task)) : nullptr;
    if (rule) {
        // Any text but DISABLED enables the rule, an empty one included.
        if (task.Action == "STATE") rule->SetEnabled(task.val.text() != "DISABLED");
        // Enabling a rule therefore applies it at once. PROCESS applies it once even while it is
        // disabled, and leaves it disabled.
        if (rule->Enabled || task.Action == "PROCESS") rule->Process();
    }
    // This check is asked for even if no rule was found.
    if (task.sortDepths) engine.depth.CheckVisibilityEnterFrame = true;
    task.Finish();
}

void RunSetupButton(Task& task) {
    Clip button = task.engine.stage.root().child("mcSetupGame");
    // Only a button that is fully faded out is shown, and below only a fully opaque one is hidden.
    // At an alpha of 0.5 both leave it alone.
    if (task.Action == "SHOW" && button.alpha() == 0) button.setAlpha(1);
    if (task.Action == "HIDE" && button.alpha() == 1) button.setAlpha(0);
    task.Finish();
}

// A frame with the publisher's name, small or large.
void RunPublisherMask(Task& task) {
    const Clip root = task.engine.stage.root();
    // Both frames are set each time, so SMALL hides the large one and LARGE the small one. Any
    // other Action hides both.
    root.child("mcMarcoMorvelte1").setVisible(task.Action == "SMALL");
    root.child("mcMarcoMorvelte2").setVisible(task.Action == "LARGE");
    task.Finish();
}

void RunDynamicText(ChangingText& task) {
    Clip field = findClip(task, task.engine.names.GetText(task.val, &task));
    const std::string text = task.engine.names.text(task.TextValue, &task);
    if (task.Action == "CONCAT") field.appendText(text);
    if (task.Action == "SET") field.setText(text);
    if (task.Action == "CLEAR") field.setText("");
    task.Finish();
}

// Does nothing during a chase.
void RunLinkVideoChannel(Task& task) {
    Engine& engine = task.engine;
    const std::string where = task.val.text();
    // Either condition is enough to keep the page closed, but the task finishes all the same. Any
    // Action other than URL takes the value as the name of a channel.
    if (!engine.watchers.TimerRunning && engine.tasks.FreeFlows.empty())
        engine.stage.openAddress(task.Action == "URL" ? where
                                                      : "https://www.youtube.com/user/" + AddressPart(where));
    task.Finish();
}
