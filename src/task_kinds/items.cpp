/*
 * Changes one item of a room: its picture, visibility, size, alpha, owner or switches. RunItem
 * finds the item and its clips, frees the floor under it if need be and lets act do the work.
 * Changes over several frames are carried on by ProcessItem, and EndItem settles what depends on
 * the final picture or shape. The steps share their state through the task, above all Item,
 * mcTarget and pRefreshTerrain, so resolveItem must succeed before the others are called.
 */
#include "characters/characters.h"
#include "characters/depth.h"
#include "characters/walk_grids.h"
#include "engine/document.h"
#include "engine/engine.h"
#include "engine/log.h"
#include "inventory/inventario.h"
#include "task_kinds/clips.h"
#include "task_kinds/handlers.h"
#include "tasks/task_slots.h"
#include "world/names.h"
#include "world/world.h"

// ITEM tasks: the picture of an item or character, whether it is visible, and how it stands in its room.

namespace {

// The forms with "MC" must be listed too, because resolveItem may have added that ending before
// this is asked.
bool movesPicture(const ChangingItem& task) {
    return isOneOf(task.Action, "GOTOANDSTOP", "GOTOANDSTOPMC", "GOTOANDPLAY", "GOTOANDPLAYMC");
}

// --- which item, and which of its clips

Item* itemOf(ChangingItem& task) {
    if (task.ItemName == "DRAGGED_ITEM") return task.engine.tasks.LastItemDragged;
    return task.engine.world.GetItem(task.ItemName, &task);
}

// Usually the picture mcGraph has the poses. A character, or an item with more than two frames, has them
// itself; the action of its task then gets the ending "MC" for good.
bool resolveItem(ChangingItem& task) {
    task.Item = itemOf(task);
    // Leaves mcTarget unset, so the caller must stop here.
    if (!task.Item || !task.Item->mc) return false;
    Clip clip = task.CurrentMovie = task.Item->mc;
    task.mcTarget = clip.child("mcGraph");
    if (task.Item->IsCharacter || !task.mcTarget || clip.frames() > 2) {
        task.mcTarget = clip;
        // Only the two plain words get the ending, so a task that runs again doesn't collect a
        // second "MC".
        if (isOneOf(task.Action, "GOTOANDSTOP", "GOTOANDPLAY")) task.Action += "MC";
    }
    return true;
}

// --- the floor under the item

Clip baseOf(const Item& item) { return item.mc.child("mcBase"); }

// Whether the floor under the item becomes walkable now. When the task is done, the scheduler blocks the
// floor where the item then stands.
bool changesGrid(const ChangingItem& task) {
    const Item& item = *task.Item;
    // A missing base or one with a single frame looks the same in every pose, so a new picture
    // can't alter the floor of an item that isn't a character.
    const bool stillBase = !baseOf(item) || baseOf(item).frames() == 1;
    // The character the player controls never has its floor changed by default.
    if (&item == item.Scene->CurCharacterItem) return false;
    // Nobody waits for an animation that plays asynchronously, so the floor stays as it is.
    if (task.playsClip() && task.SyncMode == "ASYNC") return false;
    if (movesPicture(task) && !item.IsCharacter && stillBase) return false;
    if (isOneOf(task.Action, "BRING_FORWARD", "SEND_BACKWARD", "ALWAYS_BACKWARD", "ALWAYS_FORWARD", "ALPHA",
                "MOUSE_ENABLED", "MOUSE_DISABLED", "INFO", "GRAPH_FRAME", "CHANGE_OWNER"))
        return false;
    return !item.mc.get("Moving").isTrue();
}

void liftBase(const ChangingItem& task) {
    Item& item = *task.Item;
    // Once set, ReScanBase is never cleared here. BLOCK_BASE and FREE_BASE don't set it, since
    // they only switch the floor.
    if (!item.ReScanBase) item.ReScanBase = !isOneOf(task.Action, "BLOCK_BASE", "FREE_BASE");
    task.engine.grids.RefreshWalkRange(item, false);
}

// These actions have already updated the floor themselves.
bool leavesGridAlone(const ChangingItem& task) {
    // RunItem then clears pRefreshTerrain, so that the scheduler doesn't, for instance, block
    // again what FREE_BASE has just freed.
    return isOneOf(task.Action, "VISIBLE", "BLOCK_BASE", "FREE_BASE", "ALWAYS_WALKABLE");
}

// --- the actions

void show(ChangingItem& task, bool visible) {
    Engine& engine = task.engine;
    Item& item = *task.Item;
    // Must be read before setVisible. Nearly all that follows is skipped if the item already is as
    // wanted; only the visibility conditions are applied in any case.
    const bool changes = item.mc.visible() != visible;
    const MovieCharacter* character = item.MovieCharacter;
    if (changes && visible) engine.inventory.ForgetItem(&item);

    // A character that is still in another scene is brought over as a whole instead of just having
    // its clip shown.
    if (changes && visible && character && character->CurrentScene != item.Scene && task.BringCharacterHere) {
        engine.characters.ChangeCharacterScene(item.mc.name(), item.Scene->Name, true, true);
    } else if (changes) {
        item.mc.setVisible(visible);
        if (baseOf(item) && task.pRefreshTerrain) {
            // The sort rule runs before the floor is refreshed, and only for an item that appears.
            if (visible) item.ProcessSortRule();
            engine.grids.RefreshWalkRange(item, visible);
        }
    }
    item.ApplyVisibilityConditions();
}

// Moves the clip's origin to where its mark is now.
void goToOwnMark(Clip clip) {
    // The mark's own origin is converted to the coordinates of the clip's parent, because those
    // are what setPlace takes. Without a mark nothing moves.
    if (Clip mark = clip.child("mcSincro")) clip.setPlace(mark.convert({}, clip.parent()));
}

void fade(ChangingItem& task) {
    prepareFade(task);
    // DIRECT sets the alpha in one go: 50 becomes 0.5, and a value that is no number becomes 0.
    // Other modes fade over time through ProcessAlpha and endFade.
    if (task.AlphaMode != "DIRECT") return beginFade(task, task.Item->mc);
    task.Item->mc.setAlpha(task.val.number().value_or(0) / 100);
}

void resize(ChangingItem& task) {
    Engine& engine = task.engine;
    const Item& item = *task.Item;
    Clip clip = task.MovingClip = item.mc;
    // Takes percentages and fractions alike: 50 and 0.5 both mean half. Exactly 1 means full size,
    // not one percent. With a StartWidth of 200, 50 gives a target of 100, whatever the width is
    // now.
    const auto part = [](double given) { return given > 1 ? given / 100 : given; };
    if (task.TargetMovieName.empty()) {
        task.TargetX = part(task.ResizeXPercent) * item.StartWidth;
        task.TargetY = part(task.ResizeYPercent) * item.StartHeight;
    } else if (task.TargetMovieName == "ORIGINAL") {
        task.TargetX = item.StartWidth;
        task.TargetY = item.StartHeight;
    } else if (const Clip model = findClip(task, task.TargetMovieName)) {
        task.TargetX = model.width();
        task.TargetY = model.height();
    }
    task.CurrentX = clip.width();
    task.CurrentY = clip.height();
    // Zero frames means at once: for RESIZE_DIRECT, and for a tween during fast testing.
    const int frames = task.Action == "RESIZE_TWEEN" && !engine.document.FastTesting ? task.TweenFrames : 0;
    // From 100 to 160 in 30 frames is a step of 2 a frame. The test for zero frames avoids a
    // division by zero.
    task.DeltaX = frames ? (task.TargetX - task.CurrentX) / frames : 0;
    task.DeltaY = frames ? (task.TargetY - task.CurrentY) / frames : 0;
    // A step of 0 means a direct change or a side that already fits, so the target is set right
    // away.
    if (task.DeltaX == 0) clip.setWidth(task.TargetX);
    if (task.DeltaY == 0) clip.setHeight(task.TargetY);
    // Tells RunItem not to finish the task; stepSize does that once both sides have arrived.
    if (frames) task.State = Task::Processed;
}

void takeSize(const ChangingItem& task, double width, double height) {
    Clip clip = task.MovingClip;
    clip.setWidth(width);
    clip.setHeight(height);
}

void stepSize(ChangingItem& task) {
    // Both results are stored first, since calling approach inside the && below would hold back
    // the height until the width had arrived.
    const bool wide = approach(task.CurrentX, task.DeltaX, task.TargetX);
    const bool high = approach(task.CurrentY, task.DeltaY, task.TargetY);
    takeSize(task, task.CurrentX, task.CurrentY);
    if (task.sortDepths) task.engine.depth.CheckVisibilityEnterFrame = true;
    if (wide && high) task.Finish();
}

// A shadow drawn into the picture replaces the separate one.
void chooseShadow(Clip clip) { clip.child("mcSombra").setVisible(!clip.child("mcGraph").child("mcSombra")); }

void movePicture(ChangingItem& task) {
    const bool plays = task.playsClip(), whole = task.Action.ends_with("MC");
    // Needed when the task itself names an "MC" action for an item whose poses are in mcGraph:
    // resolveItem has then chosen mcGraph as the target.
    if (whole) task.mcTarget = task.Item->mc;
    if (!plays) task.mcTarget.set("Task", task.engine.tasks.DummyTask);  // a still pose has no end to report
    // The frame is remembered only for a still pose whose label was reached; an animation leaves
    // curGraphFrame as it was.
    if (goToLabel(task, task.mcTarget, plays ? Then::play : Then::stop) && !plays)
        task.Item->curGraphFrame = task.engine.names.text(task.FrameLabel, &task);
    if (whole && !task.Expresion.empty()) task.ApplyExpresion();
    if (!whole) chooseShadow(task.Item->mc);
    refreshOwner(task.mcTarget);
}

// Changes the picture, also in the bar while the item is carried.
void setGraphFrame(ChangingItem& task) {
    Item& item = *task.Item;
    Inventario& inventory = task.engine.inventory;
    // The order is changed first but drawn only at the end, when the picture in the bar is already
    // the new one.
    if (task.MoveFirst) inventory.MoveFirst(&item);
    item.curGraphFrame = task.engine.names.text(task.val, &task);

    // Every mode other than "STOP" plays.
    const Then then = task.GraphFrameMode == "STOP" ? Then::stop : Then::play;
    task.mcTarget = item.mc.child("mcGraph");
    task.mcTarget.goTo(item.curGraphFrame, then);
    task.mcTarget.set("IsPlaying", then == Then::play);
    item.InventoryMovie.child("mcGraph").goTo(item.curGraphFrame, then);
    if (task.MoveFirst) inventory.DrawInventory();
}

// The actions that only set a flag of the item.
bool setSwitch(ChangingItem& task) {
    Item& item = *task.Item;
    const bool on = task.val.isTrue();
    // Built anew on each call, because the references are bound to the fields of this item. The
    // DROP_ and MOUSE_ actions carry their meaning in the name and ignore the value of the task.
    const struct {
        std::string_view action;
        bool& field;
        bool value;
    } switches[] = {
        {"ALWAYS_WALKABLE", item.AlwaysWalkable, on}, {"ALWAYS_FORWARD", item.AlwaysForward, on},
        {"ALWAYS_BACKWARD", item.AlwaysBackward, on}, {"FORCE_OWNER", item.ForceOwner, on},
        {"DROP_DISABLED", item.DropBlocked, true},    {"DROP_ENABLED", item.DropBlocked, false},
        {"MOUSE_DISABLED", item.MouseBlocked, true},  {"MOUSE_ENABLED", item.MouseBlocked, false},
    };
    for (const auto& each : switches)
        if (task.Action == each.action) {
            each.field = each.value;
            // True means that the action was found, even if the flag already had this value; act
            // then stops.
            return true;
        }
    return false;
}

void act(ChangingItem& task) {
    Item& item = *task.Item;
    const std::string& action = task.Action;
    // At most one branch below fits an action, as the words differ. Those that don't return simply
    // fall through to the end.
    if (setSwitch(task)) return;
    if (movesPicture(task)) return movePicture(task);
    if (action == "VISIBLE") return show(task, task.val.isTrue());
    if (action == "INFO") {
        item.Messages = task.Messages;
        if (task.engine.inventory.keepsInHand()) task.engine.inventory.RefreshBoxCaption();
    }
    if (action == "GRAPH_FRAME") return setGraphFrame(task);
    if (action == "ALPHA") return fade(task);
    if (action == "BRING_FORWARD") item.mc.toTop();
    if (action == "SEND_BACKWARD") item.mc.toBottom();
    // The second argument is true to block the floor and false to free it, as in liftBase and
    // show.
    if (action == "BLOCK_BASE" || action == "FREE_BASE")
        task.engine.grids.RefreshWalkRange(item, action == "BLOCK_BASE");
    if (action == "ORIENTATION") setOrientation(task, item.mc);
    if (action == "SINCRO") goToOwnMark(item.mc);
    if (action == "RESTORE_VISUAL_PROPERTIES") item.RestoreVisualProperties();
    if (action == "RESIZE_DIRECT" || action == "RESIZE_TWEEN") return resize(task);
    if (action == "PLAY" || action == "STOP") {
        action == "PLAY" ? task.mcTarget.play() : task.mcTarget.stop();
        task.mcTarget.set("IsPlaying", action == "PLAY");
    }
    if (action == "CHANGE_OWNER") {
        item.Owner = task.val.text();
        // A new owner may change the layout of the bar, but it is redrawn only if the task asks
        // for it.
        if (task.RefreshInventoryLayout) task.engine.inventory.DrawInventory();
    }
}

}  // namespace

void RunItem(ChangingItem& task) {
    if (!resolveItem(task)) {
        task.engine.log.Trace("There is no clip for " + task.describe() + ": " + task.ItemName);
        // Set directly, without any of the steps below: EndItem, for one, reads task.Item without
        // a check for null.
        task.State = Task::Done;
        return;
    }
    // A RefreshTerrain given in the task wins over the rule in changesGrid.
    task.pRefreshTerrain = task.RefreshTerrain.value_or(changesGrid(task));
    // If the visibility stays the same, show doesn't refresh the floor and leavesGridAlone stops
    // the scheduler from doing so. Lifting it here would then leave it walkable for good.
    const bool changes = task.Action != "VISIBLE" || task.Item->mc.visible() != task.val.isTrue();
    // The floor is freed before act, while the item still has its old picture and size.
    if (task.pRefreshTerrain && changes) liftBase(task);

    act(task);
    if (leavesGridAlone(task)) task.pRefreshTerrain = false;
    if (task.State == Task::Processed) return;  // a change over several frames

    if (task.SyncMode == "SYNC" || task.playsClip()) {
        // Replaces the DummyTask that movePicture may have set, so that the clip points to this
        // task and can report its end.
        task.mcTarget.set("Task", &task);
        task.AniMovieTarget = task.mcTarget;
    }
    // While the animation plays, the floor under the item stays walkable.
    if (task.SyncMode == "SYNC" && task.playsClip()) task.WaitTerrainUntilFinish = true;
    finishUnlessAwaited(task, task.mcTarget);
}

void ProcessItem(ChangingItem& task) {
    if (task.Action == "ALPHA") return ProcessAlpha(task);
    if (task.Action == "RESIZE_TWEEN") return stepSize(task);
    // The actions with "MC" stop here: in those the whole clip changes its frames, not mcGraph
    // alone.
    if (task.Action != "GOTOANDPLAY") return;
    // The item's shadow, depth and visible parts follow its animation.
    if (task.SyncShadow) task.CurrentMovie.child("mcSombra").goTo(task.mcTarget.frame(), Then::stop);
    if (task.sortDepths) task.engine.depth.CheckVisibilityEnterFrame = true;
    refreshOwner(task.mcTarget);
}

void EndItem(ChangingItem& task) {
    Item& item = *task.Item;
    // A DIRECT change never began a fade, so there is none to end.
    if (task.Action == "ALPHA" && task.AlphaMode != "DIRECT") endFade(task);
    // Sets the exact target, whatever size the last step left.
    if (task.Action == "RESIZE_TWEEN") takeSize(task, task.TargetX, task.TargetY);

    const Item* played = task.engine.world.curScene ? task.engine.world.curScene->CurCharacterItem : nullptr;
    // Without a played character this is false. The clips are compared, so the played character
    // keeps its expression here.
    const bool otherFigure = item.IsCharacter && played && played->mc != item.mc;
    if (otherFigure || (item.HasFace && !item.IsCharacter)) task.ApplyExpresion({}, false, &item);

    const bool newPicture = movesPicture(task) || task.Action == "GRAPH_FRAME";
    const bool newShape = isOneOf(task.Action, "RESTORE_VISUAL_PROPERTIES", "SINCRO", "ORIENTATION",
                                  "RESIZE_TWEEN", "RESIZE_DIRECT");
    if (newPicture || newShape || isOneOf(task.Action, "PLAY", "STOP")) refreshOwner(task.Item->mc);
    // Comes after refreshOwner, when the picture has its final frame.
    if (newPicture) item.SyncAuxiliaryFrames();
    // movePicture chose the shadow at the start; an animation may have ended on a picture that
    // differs in having its own.
    if (isOneOf(task.Action, "GOTOANDPLAY", "GOTOANDSTOP")) chooseShadow(item.mc);
    // Computed only now, when a tween has taken its final size above.
    if (newShape) item.ComputeFrontLine();
    if (task.sortDepths) task.engine.depth.CheckVisibilityEnterFrame = true;
    item.HideAuxiliary();
}
