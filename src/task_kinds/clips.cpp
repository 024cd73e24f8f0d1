/*
 * Finds the clip that a task names, moves it to a labelled frame, and fades or mirrors it. A fade
 * needs its calls in order: prepareFade turns the task's settings into a step per frame, beginFade
 * sets the starting alpha and remembers the clip, ProcessAlpha takes one step per call, and
 * endFade sets the final alpha. CurrentMovie and DeltaAlpha carry the fade from call to call.
 */
#include "task_kinds/clips.h"

#include <algorithm>
#include <cmath>

#include "characters/movie_character.h"
#include "engine/document.h"
#include "engine/engine.h"
#include "engine/log.h"
#include "tasks/kinds.h"
#include "world/names.h"
#include "world/world.h"

Clip findClip(Task& task, const Value& path) {
    Engine& engine = task.engine;
    const Value named = path.text().find('<') == std::string::npos ? path : engine.names.GetText(path, &task);
    if (const Clip clip = engine.names.clip(engine.stage.root(), named)) return clip;
    return engine.world.curScene ? engine.names.clip(engine.world.curScene->Movie, named) : Clip();
}

// The last frame of the animation that the clip is showing.
static int lastFrame(Clip clip) {
    int last = clip.frames();
    // The frame before the nearest later label ends this animation: at frame 12 of 40, with labels
    // at 10 and 25, the result is 24.
    for (const std::string& label : clip.labels())
        if (const int next = clip.frameAt(label); next > clip.frame()) last = std::min(last, next - 1);
    return last;
}

bool goToLabel(Task& task, Clip clip, Then then) {
    const Value label = task.engine.names.GetText(task.FrameLabel, &task);
    if (!clip.goTo(label, then)) {
        task.engine.log.Trace(clip.path() + " has no frame " + label.text() + ", asked for by " +
                              task.describe());
        return false;
    }
    const Document& document = task.engine.document;
    if (then == Then::play && document.FastTesting && document.FastTestingSkipAnimations) {
        // `then` itself changes, so that IsPlaying is set to false below.
        then = Then::stop;
        clip.goTo(lastFrame(clip), then);
    }
    clip.set("IsPlaying", then == Then::play);
    return true;
}

void finishUnlessAwaited(Task& task, Clip clip) {
    if (task.SyncMode == "ASYNC" || !clip.playing()) task.Finish();
}

void setOrientation(Task& task, Clip clip) { mirror(clip, task.Orientation != "POSITIVE"); }

// Sums of fractions miss a round number by a hair.
bool approach(double& value, double step, double target) {
    constexpr double hair = 1e-9;
    value += step;
    const bool there = step > 0 ? value >= target - hair : step == 0 || value <= target + hair;
    if (there) value = target;
    return there;
}

// AlphaFrom and AlphaTo are percentages; DeltaAlpha may be one, too.
void prepareFade(Fading& task) {
    // Going from 100 to 0 in 20 frames gives -0.05 a frame; without TweenFrames, a DeltaAlpha of 5
    // becomes 0.05.
    if (task.TweenFrames)
        task.DeltaAlpha = (task.AlphaTo - task.AlphaFrom) / (100 * task.TweenFrames);
    else if (task.DeltaAlpha > 1)
        task.DeltaAlpha /= 100;
    // A falling fade needs a negative step, whatever sign the task gave.
    if (task.AlphaFrom > task.AlphaTo) task.DeltaAlpha = -std::abs(task.DeltaAlpha);
}

void beginFade(Fading& task, Clip clip) {
    clip.setAlpha(task.AlphaFrom / 100);
    task.CurrentMovie = clip;
    task.State = Task::Processed;
}

void ProcessAlpha(Fading& task) {
    double alpha = task.CurrentMovie.alpha();
    const bool there = approach(alpha, task.DeltaAlpha, task.AlphaTo / 100);
    task.CurrentMovie.setAlpha(alpha);
    if (there) task.Finish();
}

void endFade(const Fading& task) { Clip(task.CurrentMovie).setAlpha(task.AlphaTo / 100); }
