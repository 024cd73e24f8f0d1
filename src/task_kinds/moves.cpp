#include <cmath>

#include "characters/depth.h"
#include "characters/walk_grids.h"
#include "engine/document.h"
#include "engine/engine.h"
#include "task_kinds/clips.h"
#include "task_kinds/handlers.h"
#include "world/names.h"
#include "world/world.h"

// MOVE tasks: an item, character or clip changes its place without walking, at once or over several frames.

namespace {

Clip clipToMove(Moving& task) {
    Engine& engine = task.engine;
    if (task.Action == "MOVIE") return findClip(task, task.MovieName);
    if (task.Action == "ITEM") {
        const Item* item = engine.world.GetItem(task.ItemName, &task);
        return item ? item->mc : Clip();
    }
    const Scene& scene = *engine.world.curScene;
    return task.CharacterMovieName.empty()
               ? scene.Personaje
               : scene.Movie.child(engine.names.text(task.CharacterMovieName, &task));
}

// Frees the floor where the item stood. When the task is done, it is blocked where the item then stands.
void liftBase(Moving& task, Item& item) {
    task.Item = &item;
    task.pRefreshTerrain = task.RefreshTerrain.value_or(&item != item.Scene->CurCharacterItem);
    item.ReScanBase = true;
    if (task.pRefreshTerrain) task.engine.grids.RefreshWalkRange(item, false);
}

// The exit arrow that this friend belongs to determines where the character stands, and which way it faces.
void aimAtOwnArrow(Moving& task) {
    const Item& arrow = *task.Friend->Item;
    if (arrow.mc.child("mcTarget") && task.TargetMovieName.empty())
        task.TargetMovieName = arrow.mc.name() + ".mcTarget";
    if (!task.Position.empty()) return;
    static constexpr std::pair<const char*, const char*> sides[] = {
        {"DERECHA", "RIGHT"}, {"IZQUIERDA", "LEFT"}, {"ARRIBA", "BACK"}, {"ABAJO", "FRONT"}};
    for (const auto& [word, side] : sides)
        if (arrow.ID.find(word) != std::string::npos) task.Position = side;
}

// Finds the mark that the task names, in the coordinates of the clip's parent. False if there is none.
bool findTarget(Moving& task, Clip clip) {
    Clip mark = task.engine.names.clip(clip.parent(), task.engine.names.GetText(task.TargetMovieName, &task));
    if (!mark) return false;
    if (Clip target = mark.child("mcTarget"); target && task.UseTargetGuide) mark = target;
    task.TargetMovie = mark;
    const Point point = mark.convert({}, clip.parent());
    task.TargetX = task.KeepX ? clip.x() : point.x + task.OffsetX;
    task.TargetY = task.KeepY ? clip.y() : point.y + task.OffsetY;
    return true;
}

// A character looks smaller in the distance.
void keepUp(Moving& task, Clip clip) {
    Item* item = itemShownBy(clip);
    if (task.ProcessProximity.value_or(item && item->IsCharacter))
        task.engine.depth.ProcessProximity(clip, true);
    if (item) item->ComputeGraphRect();
}

double towards(double target, double from, double step) {
    return target > from ? std::abs(step) : -std::abs(step);
}

// The first step is made at once.
void beginSlide(Moving& task, Clip clip) {
    if (task.TweenFrames) {
        task.DeltaX = (task.TargetX - clip.x()) / task.TweenFrames;
        task.DeltaY = (task.TargetY - clip.y()) / task.TweenFrames;
    }
    task.CurrentX = task.DeltaX ? clip.x() + task.DeltaX : task.TargetX;
    task.CurrentY = task.DeltaY ? clip.y() + task.DeltaY : task.TargetY;
    task.DeltaX = towards(task.TargetX, task.CurrentX, task.DeltaX);
    task.DeltaY = towards(task.TargetY, task.CurrentY, task.DeltaY);
    clip.setPlace({task.CurrentX, task.CurrentY});
    clip.set("Moving", true);
    task.State = Task::Processed;
}

}  // namespace

void RunMove(Moving& task) {
    Engine& engine = task.engine;
    Clip clip = task.MovingClip = clipToMove(task);
    if (!clip) return task.Finish();
    if (task.DistanceX == 0) task.DistanceX = task.DeltaX;
    if (task.DistanceY == 0) task.DistanceY = task.DeltaY;
    const bool slides = task.MoveMode == "TWEEN" && !engine.document.FastTesting;
    if (task.JumpItemName == "TARGET" && !slides) aimAtOwnArrow(task);

    Item* item = itemShownBy(clip);
    if (task.Action == "MOVIE")
        task.pRefreshTerrain = false;
    else if (item)
        liftBase(task, *item);

    task.TargetX = clip.x() + task.DistanceX;
    task.TargetY = clip.y() + task.DistanceY;
    if (task.MoveToMouse && !slides) {
        task.TargetX = clip.parent().pointer().x;
        task.TargetY = clip.parent().pointer().y;
    } else if (!task.TargetMovieName.empty() && !findTarget(task, clip)) {
        if (slides) return engine.HaltEngine(task.describe() + " leads to no clip: " + task.TargetMovieName);
        return task.Finish();
    }

    if (slides)
        beginSlide(task, clip);
    else
        clip.setPlace({task.TargetX, task.TargetY});
    keepUp(task, clip);
    if (slides) return;
    if (item && item->IsCharacter) engine.depth.sortDepths();
    task.Finish();
}

void ProcessMove(Moving& task) {
    const bool acrossThere = approach(task.CurrentX, task.DeltaX, task.TargetX);
    const bool downThere = approach(task.CurrentY, task.DeltaY, task.TargetY);
    task.MovingClip.setPlace({task.CurrentX, task.CurrentY});
    keepUp(task, task.MovingClip);
    if (task.sortDepths) task.engine.depth.CheckVisibilityEnterFrame = true;
    if (acrossThere && downThere) task.Finish();
}

void EndMove(Moving& task) {
    // A clip whose move is cut short goes to its target at once: nothing else would take it there.
    if (task.MovingClip.get("Moving").isTrue()) task.MovingClip.setPlace({task.TargetX, task.TargetY});
    task.MovingClip.unset("Moving");
    if (Item* item = itemShownBy(task.MovingClip)) {
        item->ComputeFrontLine();
        item->ComputeGraphRect();
    }
}
