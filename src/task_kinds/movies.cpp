/*
 * Changes a clip that a task names by its path: its opacity, rotation, visibility, stacking or
 * frame. RunMovie looks up the clip and passes fades and rotations to helpers of their own; other
 * actions take effect at once, and finishUnlessAwaited then settles whether the task is over. A
 * rotation over several frames leaves the task in Processed, and ProcessMovie turns the clip one
 * step per pass. EndMovie sets the final angle and detaches the task from a clip that no longer
 * plays.
 */
#include "engine/document.h"
#include "engine/engine.h"
#include "task_kinds/clips.h"
#include "task_kinds/handlers.h"

// MOVIE tasks: any clip, by its path.

namespace {

bool isFade(const ChangingClip& task) { return isOneOf(task.Action, "ALPHA", "ALPHA_TWEEN", "ALPHA_DIRECT"); }
// Plain ALPHA takes several frames unless AlphaMode is DIRECT; ALPHA_DIRECT never does.
bool takesFrames(const ChangingClip& task) {
    return task.Action == "ALPHA_TWEEN" || (task.Action == "ALPHA" && task.AlphaMode != "DIRECT");
}

void fade(ChangingClip& task, Clip clip) {
    prepareFade(task);
    if (takesFrames(task) && !task.engine.document.FastTesting) return beginFade(task, clip);
    // The value is a percentage and the clip wants a fraction: 50 becomes 0.5. A value that is not
    // a number counts as 0.
    clip.setAlpha(task.val.number().value_or(0) / 100);
    task.Finish();
}

void rotate(ChangingClip& task, Clip clip) {
    // Both rotating actions need both values. TweenFrames is a divisor below, so zero must not get
    // past here.
    if (!task.TweenFrames || !task.RotateBy)
        return task.engine.HaltEngine(task.describe() + " needs an angle and a number of frames");
    task.CurRotation = clip.rotation();
    task.FinalRotation = clip.rotation() + task.RotateBy;
    // A RotateBy of 90 over 10 frames gives a step of 9 per pass.
    task.DeltaRotate = task.RotateBy / task.TweenFrames;
    if (task.Action == "ROTATE_TWEEN" && !task.engine.document.FastTesting) {
        task.State = Task::Processed;
        return;
    }
    clip.setRotation(task.FinalRotation);
    task.Finish();
}

void hideAuxiliary(Clip clip) {
    for (const char* name : {"mcFront", "mcBase", "mcDrag", "mcTarget", "mcPanel", "mcSincro", "mcRoll"})
        clip.child(name).hide();
}

bool movesFrames(const ChangingClip& task) {
    return isOneOf(task.Action, "GOTOANDPLAY", "GOTOANDSTOP", "PLAY", "STOP");
}

}  // namespace

void RunMovie(ChangingClip& task) {
    Clip clip = task.CurrentMovie = findClip(task, task.MovieName);
    if (!clip) return task.Finish();
    const std::string& action = task.Action;
    if (isFade(task)) return fade(task, clip);
    if (action == "ROTATE_DIRECT" || action == "ROTATE_TWEEN") return rotate(task, clip);

    if (action == "VISIBLE") clip.setVisible(task.val.isTrue());
    if (action == "ORIENTATION") setOrientation(task, clip);
    if (action == "BRING_FORWARD") clip.toTop();
    if (action == "SEND_BACKWARD") clip.toBottom();
    if (action == "HIDE_AUXILIAR") hideAuxiliary(clip);

    // The clip reports to the last task that changed its frame.
    if (movesFrames(task) || task.SyncMode == "SYNC") clip.set("Task", &task);
    if (task.SyncMode == "SYNC") task.AniMovieTarget = clip;
    if (action == "GOTOANDSTOP") goToLabel(task, clip, Then::stop);
    if (action == "GOTOANDPLAY") goToLabel(task, clip, Then::play);
    if (action == "PLAY" || action == "STOP") {
        action == "PLAY" ? clip.play() : clip.stop();
        clip.set("IsPlaying", action == "PLAY");
    }
    finishUnlessAwaited(task, clip);
}

void ProcessMovie(ChangingClip& task) {
    if (isFade(task)) return ProcessAlpha(task);
    if (task.Action != "ROTATE_TWEEN") return;
    const bool there = approach(task.CurRotation, task.DeltaRotate, task.FinalRotation);
    task.CurrentMovie.setRotation(task.CurRotation);
    if (there) task.Finish();
}

// A clip that is still playing because its friend was aborted keeps its task, so that its report stops it.
void EndMovie(ChangingClip& task) {
    if (takesFrames(task)) endFade(task);
    // When a friend is stopped, the scheduler finishes its Processed tasks early, so a rotation
    // cut short still has to reach its full angle.
    if (task.Action == "ROTATE_TWEEN") task.CurrentMovie.setRotation(task.FinalRotation);
    if (!task.AniMovieTarget.get("IsPlaying").isTrue()) task.AniMovieTarget.unset("Task");
}
