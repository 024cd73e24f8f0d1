#include "shell/pointer.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <ranges>
#include <utility>

#include "dialogs/balloons.h"
#include "dialogs/block_admin.h"
#include "engine/document.h"
#include "engine/engine.h"
#include "engine/progress.h"
#include "inventory/inventario.h"
#include "inventory/menus.h"
#include "save/saved_games.h"
#include "task_kinds/scheduler.h"
#include "task_kinds/transitions.h"
#include "tasks/kinds.h"
#include "tasks/task_slots.h"
#include "tasks/watchers.h"
#include "world/input_blocks.h"
#include "world/world.h"

void Pointer::InstallPointerDown() {
    if (engine.saves.ResumingSavedGame) return;
    engine.stage.root().listen(On::pointerDown, "press", [this](const Event&) { OnPointerDown(); });
}
void Pointer::InstallPointerUp() {
    Clip root = engine.stage.root();
    root.listen(On::exitFrame, "window", [this](const Event&) { lookAtWindow(); });
    root.listen(On::pointerDown, "window", [this](const Event&) {
        lookAtWindow();
        pressed = engine.stage.now();
        pressedAt = engine.stage.pointer();
    });
    root.listen(On::pointerUp, "release", [this](const Event&) { OnPointerUp(); });
}

// --- the press

void Pointer::OnPointerDown() {
    PointerIsDown = true;
    if (TakenByTools || engine.GameOver || engine.progress.GameState != Progress::GameStatePlaying) return;
    if (engine.tasks.ShowAdTask) return;
    SwallowNextRelease = false;
    Played = Played || windowHears(engine.stage.now(), engine.stage.pointer());
    if (isOnOwnButton()) return;
    engine.inventory.AuxRelease = false;
    const Point pointer = engine.stage.pointer();
    const Friend* speaker = engine.tasks.curFlowFriend;
    const bool onlyReads = speaker && meansWordsOf(*speaker);
    const bool lineSkipped = skipSpokenLine();
    const bool panelClosed = closeReadPanels();
    // A player who taps elsewhere instead of on a line of the menu means to use the item there.
    Item* offered = engine.inventory.covers(pointer) ? nullptr : engine.menus.OfferedForUse();
    const bool menuClosed = engine.menus.closeUnless(pointer);
    const bool wordsSkipped = lineSkipped || (panelClosed && onlyReads);
    SwallowNextRelease = wordsSkipped || menuClosed;
    if (wordsSkipped) rememberTap(nullptr, 200);  // the player can't see yet that this was the last line
    waiting.lifted.reset();                       // if two taps wait, the last one counts
    if (panelClosed) waiting = {SwallowNextRelease ? nullptr : speaker, engine.world.curScene, {}, 0};
    if (menuClosed && offered) {
        engine.scheduler.StopFriend();  // it only showed the menu
        engine.inventory.SelectItem(offered);
    }
    if (!menuClosed || offered) EndDrag();
    if (const Item* item = itemAt(pointer); item && item->MouseFriend) ExpectRoom(*item->MouseFriend);
}

// True on the balloon, and on the item that the text is about, where a mouse still rests. Also true if the
// player has just tapped through other texts of this friend, or through a conversation.
bool Pointer::meansWordsOf(const Friend& speaker) const {
    const Point pointer = engine.stage.pointer();
    const Inventario::Box* box = engine.inventory.boxAt(pointer);
    const Item* there = box ? box->item : itemAt(pointer);
    return engine.stage.root().child("mcPopUp").boundsContain(pointer) || waiting.speaker == &speaker ||
           (there && there == speaker.TargetItem) || std::ranges::any_of(speaker.Tasks, [](const Task* task) {
               return task->Tipo == "DIALOG" && task->State == Task::Done;
           });
}

// These buttons only open their window; what is being said is still there afterwards.
bool Pointer::isOnOwnButton() const {
    const Clip root = engine.stage.root();
    return std::ranges::any_of(std::array{"mcSetupGame", "mcHintButton"}, [&](const char* name) {
        const Clip button = root.child(name);
        return button.visible() && button.boundsContain(engine.stage.pointer());
    });
}

static bool mayBeSkipped(const Engine& engine, bool skippable, bool never) {
    return !never && (skippable || engine.document.FastTesting || engine.document.FastPanels);
}

// Ends the time of the line; the conversation then continues by itself.
bool Pointer::skipSpokenLine() {
    const Conversing* dialog = engine.tasks.DialogTask;
    const Block* line = engine.DialogManager.curBlock;
    if (!dialog || !line || line->BlockKind != "B") return false;
    if (!engine.stage.root().child(dialog->Friend->FreeFlow ? "mcPopUp2" : "mcPopUp").visible()) return false;
    if (!mayBeSkipped(engine, line->Skippable && dialog->PanelClickClose, line->NeverSkip)) return false;
    engine.DialogManager.SkipLine();
    return true;
}

// The first frames don't count: the tap that started a friend must not close its text.
bool Pointer::closeIfRead(bool beside) {
    constexpr int firstFrames = 2;
    const Speaking* panel = beside ? engine.tasks.PanelTaskFreeFlow : engine.tasks.PanelTask;
    if (!panel || panel->Friend->PassedFrames <= firstFrames ||
        !mayBeSkipped(engine, panel->PanelClickClose, panel->PanelNoClose))
        return false;
    engine.balloons.ClosePanel(beside);
    if (panel->EndFriendOnSkip) engine.scheduler.StopFriend(panel->Friend);
    return true;
}

bool Pointer::closeReadPanels() {
    const bool wasRead = engine.tasks.curFlowFriend && closeIfRead(false);
    const bool takesThing = !engine.inventory.Dragging && engine.inventory.boxAt(engine.stage.pointer());
    if (!takesThing) closeIfRead(true);
    return wasRead;
}

// --- the release, in the room

// A friend with nothing left to do ends within two frames, or a little later if it puts something back first.
// If it runs longer, the tap does nothing more, however long the finger stays.
void Pointer::GoOnWithTap() {
    constexpr int soon = 12;
    if (!waiting.speaker) return;
    if (engine.tasks.curFlowFriend == waiting.speaker && ++waiting.frames < soon) return;
    const auto tap = std::exchange(waiting, {});
    const bool counts = !engine.tasks.curFlowFriend && engine.world.curScene == tap.scene;
    if (!tap.lifted) {
        SwallowNextRelease |= !counts;
    } else if (counts) {
        const Point pointer = engine.stage.pointer();  // a mouse may have moved on
        engine.stage.pointerMoved(*tap.lifted);
        release();
        engine.stage.pointerMoved(pointer);
    }
}

Clip Pointer::touchArea(const Item& item) {
    const Clip larger = item.mc.child("mcGraphTouch");
    return larger ? larger : item.IsCharacter ? item.mc : item.mc.child("mcGraph");
}

// The topmost visible item that `meets` accepts, except the floor.
template <class Meets>
static Item* topmost(const Scene& room, Meets meets) {
    for (const Clip clip : std::views::reverse(room.Movie.children()))
        if (Item* item = itemShownBy(clip); item && !item->isFloor() && clip.visible() && meets(*item))
            return item;
    return nullptr;
}

Item* Pointer::itemAt(Point onStage) const {
    return topmost(*engine.world.curScene, [&](const Item& item) {
        return item.HasMouseEvents && touchArea(item).shapeContains(onStage);
    });
}

Item* Pointer::thingAt(Point onStage) const {
    return topmost(*engine.world.curScene, [&](const Item& item) {
        const bool takesThings = item.mc.child("mcDrag").boundsContain(onStage);
        return item.mc.alpha() > 0 && (takesThings || touchArea(item).shapeContains(onStage));
    });
}

bool Pointer::repeatsWayOut(Point onStage) const {
    constexpr double soon = 400, near = 30;  // milliseconds, units of the stage
    return lastTap.scene != engine.world.curScene && engine.stage.now() - lastTap.time < soon &&
           std::hypot(onStage.x - lastTap.place.x, onStage.y - lastTap.place.y) < near;
}

bool Pointer::isBetweenRooms() const { return engine.tasks.SceneChangeTask; }

void Pointer::rememberTap(const Scene* scene, double longer) {
    lastTap = {scene, engine.stage.pointer(), engine.stage.now() + longer};
}

void Pointer::pointerDispatch() {
    const Point pointer = engine.stage.pointer();
    rememberTap(engine.world.curScene);
    if (isBetweenRooms() || engine.inventory.covers(pointer)) return;
    if (Item* item = itemAt(pointer)) return ProcessItemClick(*item);
    if (engine.world.curScene->Movie.child("mcWalkRange").shapeContains(pointer)) ProcessWalkRangeClick();
}

// A watcher has just queued a friend, which takes precedence over a tap.
bool Pointer::queuedJustNow() const {
    return engine.tasks.FriendToLunch &&
           engine.watchers.LastCheckEventDelayFrame == engine.progress.NewVersion;
}

void Pointer::ProcessItemClick(Item& item) {
    Inventario& inventory = engine.inventory;
    const bool leadsOut = item.isWayOut() && !engine.tasks.curFlowFriend;
    if (inventory.AuxRelease && !leadsOut) return;
    if (queuedJustNow() || !engine.blocks.CanTap(item)) return;
    ProcessRelease(engine.world.curScene->MouseItem, &item, item.MouseFriend, true);
}

void Pointer::ProcessWalkRangeClick() {
    if (engine.inventory.AuxRelease || queuedJustNow() || engine.blocks.WalkBlocked) return;
    const Scene& scene = *engine.world.curScene;
    Item* floor = itemShownBy(scene.Movie.child("mcWalkRange"));
    if (floor) ProcessRelease(scene.MouseItem, floor, floor->MouseFriend, true);
}
