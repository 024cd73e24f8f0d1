/*
 * Moves and scales a room's clip so that a frame inside it fills the width of the stage, or puts
 * the room back. RunZoom works out the view to reach and either applies it at once or leaves it to
 * ProcessZoom, which gets there in ZoomFrames equal steps. CurZoomFrame below ZoomFrames means
 * that a zoom is still under way, and EndZoom relies on this to undo one that was cut short. The
 * scene keeps the unzoomed scale and the InZoom flag between tasks.
 */
#include "engine/document.h"
#include "engine/engine.h"
#include "task_kinds/handlers.h"
#include "world/names.h"
#include "world/world.h"

// ZOOM tasks: a part of the room fills the whole stage, at once or over several frames, and back.

namespace {

struct View {
    double x, y, scaleX, scaleY;
};

View asDrawn(const Scene& scene) {
    return {scene.InitialX, scene.InitialY, scene.InitialXScale, scene.InitialYScale};
}

void take(Clip room, const View& view) {
    room.setPlace({view.x, view.y});
    room.setScaleX(view.scaleX);
    room.setScaleY(view.scaleY);
}

// The view in which the frame is as wide as the stage, with its corner in the stage's corner.
View enlarged(const Zooming& task, Clip room, Clip frame) {
    const View now = {room.x(), room.y(), room.scaleX(), room.scaleY()};
    // The caller must have made sure that the width isn't 0. A frame 200 wide on a stage 800 wide
    // would give 4.
    const double factor = Stage::width / frame.stageBounds().width();
    // The room is really enlarged for a moment, because the corner's place on the stage can only
    // be measured at the new scale.
    take(room, {now.x, now.y, now.scaleX * factor, now.scaleY * factor});
    Point corner = frame.toStage({});
    if (task.ZoomFromCentre)
        corner = frame.parent().toStage({frame.x() - frame.width() / 2, frame.y() - frame.height() / 2});
    // Moving the room back by the corner's offset brings the corner to 0. With the room at 0 and
    // the corner at 800, the room goes to -800.
    const View view = {now.x - corner.x, now.y - corner.y, room.scaleX(), room.scaleY()};
    // Undo the trial, so that a gradual zoom starts from what the player sees.
    take(room, now);
    return view;
}

}  // namespace

void RunZoom(Zooming& task) {
    Engine& engine = task.engine;
    const std::string sceneName = engine.names.text(task.SceneName, &task);
    Scene* scene = task.Scene = sceneName.empty() ? engine.world.curScene : engine.world.GetScene(sceneName);
    if (!scene) return task.Finish();
    Clip room = task.MovingClip = scene->Movie;
    const bool back = task.Action.ends_with("RESET");
    task.CurZoomFrame = task.ZoomFrames;  // no frames to come, unless the zoom takes several
    // Zero frames must count as at once, or the steps below would be divided by zero.
    const bool atOnce = !task.Action.starts_with("TWEEN") || !task.ZoomFrames || engine.document.FastTesting;

    // The scale is noted only while the room isn't zoomed. A second zoom on top of the first would
    // otherwise take the enlarged scale for the normal one.
    if (!back && !scene->InZoom) {
        scene->InitialXScale = room.scaleX();
        scene->InitialYScale = room.scaleY();
    }
    scene->InZoom = !back;
    if (atOnce) take(room, asDrawn(*scene));
    if (atOnce && back) return task.Finish();

    View view = asDrawn(*scene);
    if (!back) {
        const Clip frame = room.child(engine.names.text(task.MovieName, &task));
        if (!frame) {
            task.Finish();
            return engine.HaltEngine(task.describe() +
                                     " enlarges a clip that doesn't exist: " + task.MovieName);
        }
        if (frame.stageBounds().width() <= 0) return task.Finish();
        view = enlarged(task, room, frame);
    }
    if (atOnce) {
        take(room, view);
        return task.Finish();
    }
    // The exact target is kept besides the steps, for the last frame to land on.
    task.TargetX = view.x;
    task.TargetY = view.y;
    task.TargetXScale = view.scaleX;
    task.TargetYScale = view.scaleY;
    // The steps are start minus target, and ProcessZoom subtracts them. From 0 to -300 in 10
    // frames, the step is 30 and x goes to -30, -60 and so on.
    task.DeltaX = (room.x() - view.x) / task.ZoomFrames;
    task.DeltaY = (room.y() - view.y) / task.ZoomFrames;
    task.DeltaXScale = (room.scaleX() - view.scaleX) / task.ZoomFrames;
    task.DeltaYScale = (room.scaleY() - view.scaleY) / task.ZoomFrames;
    // From here until the last frame, EndZoom takes the zoom for unfinished.
    task.CurZoomFrame = 0;
    task.State = Task::Processed;
}

void ProcessZoom(Zooming& task) {
    Clip room = task.MovingClip;
    // With 10 frames, nine calls take a step and the tenth sets the target itself, so no rounding
    // error is left over.
    if (++task.CurZoomFrame < task.ZoomFrames)
        return take(room, {room.x() - task.DeltaX, room.y() - task.DeltaY, room.scaleX() - task.DeltaXScale,
                           room.scaleY() - task.DeltaYScale});
    take(room, {task.TargetX, task.TargetY, task.TargetXScale, task.TargetYScale});
    task.Finish();
}

void EndZoom(Zooming& task) {
    // There is no scene if RunZoom didn't find the one that was named.
    if (!task.Scene) return;
    // A zoom that is cut short is undone, or the room would stay displaced: nothing else would zoom back.
    if (task.CurZoomFrame < task.ZoomFrames) {
        take(task.MovingClip, asDrawn(*task.Scene));
        task.Scene->InZoom = false;
    }
    task.Scene->SaveView();
}
