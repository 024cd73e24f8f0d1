/*
 * Opens the two item menus, turns the tapped icon or line into the next task, and closes them
 * again. Nothing here records which menu is open: that follows from MenuSceneTask and MenuInvTask,
 * the running tasks in engine.tasks. A choice is read while its task still runs, then the task is
 * finished, and after that the chosen one starts. Placing, sizing and hit tests share groundOf, so
 * they agree on which background counts.
 */
#include "inventory/menus.h"

#include <algorithm>

#include "characters/characters.h"
#include "dialogs/balloons.h"
#include "engine/document.h"
#include "engine/engine.h"
#include "inventory/inventario.h"
#include "tasks/kinds.h"
#include "tasks/task_slots.h"
#include "world/world.h"

namespace {

// The background of a menu is the part that takes taps. Its origin is the top left corner.
Clip groundOf(Clip menu) {
    const Clip publishers = menu.child("mcFondoMorvelte");
    return publishers.visible() ? publishers : menu.child("mcFondo");
}

void keepOnStage(Clip menu, Point margin) {
    const Rect ground = groundOf(menu).stageBounds();
    // A negative margin lets the menu hang over the edge: with x -5 it is caught once its left
    // side passes 0, and is then put at -5. Margin 5 keeps it 5 inside.
    if (ground.left < std::max(margin.x, 0.0)) menu.setX(margin.x);
    if (ground.right > Stage::width) menu.setX(Stage::width - ground.width() - margin.x);
    if (ground.top < 0) menu.setY(margin.y);
    if (ground.bottom > Stage::height) menu.setY(Stage::height - ground.height() - margin.y);
}

// Places the menu with its mark under the finger, but keeps it on the stage.
void showUnder(Point pointer, Clip menu, Point margin) {
    menu.show();
    const Point mark = menu.child("mcTarget").convert({0, 0}, menu.parent());
    // Moves the menu by the distance from mark to finger: with the mark at 150 and the finger at
    // 200, a menu at x 120 goes to 170.
    menu.setPlace({menu.x() + pointer.x - mark.x, menu.y() + pointer.y - mark.y});
    keepOnStage(menu, margin);
}

}  // namespace

// --- hand, mouth, eye

void Menus::OpenSceneMenu(OfferingVerbs& task) {
    engine.balloons.HidePopUp();
    task.mcMenuScene = engine.stage.root().child("mcMenuScene");
    showUnder(engine.stage.pointer(), task.mcMenuScene, {-5, 10});
}

void Menus::ChooseVerb(Clip icon) {
    // Needs a running verb menu and a current scene; neither is checked.
    OfferingVerbs& menu = *engine.tasks.MenuSceneTask;
    const Scene& scene = *engine.world.curScene;
    if (const Item* hero = scene.CurCharacterItem) {
        menu.ApplyExpresion(hero->NormalExpresion, true);
        if (menu.TurnToTarget) lookAt(*menu.Friend->TargetItem);
    }
    // An icon that is neither hand nor mouth counts as the eye.
    const bool takes = icon.name() == "mcTouchHand", talks = icon.name() == "mcTouchMouth";
    // Finished before the next task starts. The verbs are read from the same task afterwards, so
    // it has to outlive Finish.
    menu.Finish();
    menu.startTaskByName(takes ? menu.VerbUse : talks ? menu.VerbTalk : menu.VerbLook);
}

void Menus::lookAt(const Item& thing) {
    Scene& scene = *engine.world.curScene;
    // The hero turns toward mcBase if the thing has one, else toward its drawing.
    const Clip foot = thing.mc.child("mcBase");
    scene.SetPose(FacingToward(scene.Personaje, foot ? foot : thing.mc.child("mcGraph")));
}

// --- what to do with a carried item

static Clip line(Clip menu, int number) { return menu.child("mcOpcion" + std::to_string(number)); }

void Menus::OpenInventoryMenu(OfferingOptions& task) {
    constexpr int lines = 4;
    Clip menu = task.mcMenuInv = engine.stage.root().child("mcMenuInv");
    // Options and their line clips both count from 1. Options beyond the fourth are not shown.
    const int shown = std::min(task.Options.count(), lines);
    double width = 0;
    for (int i = 1; i <= lines; ++i) {
        line(menu, i).setVisible(i <= shown);
        if (i > shown) continue;
        Clip words = line(menu, i).child("txtOpcion");
        words.setText(task.Options[i].Label(engine));
        // The text is set before it is measured. Its left margin is counted on both sides: x 6 and
        // width 80 make 92.
        width = std::max(width, words.width() + 2 * words.x());
    }
    // A second loop, because the widest line is known only after the first.
    for (int i = 1; i <= shown; ++i) line(menu, i).child("mcFondo").setWidth(width);
    Clip ground = groundOf(menu);
    ground.setWidth(width);
    // Ends 3 below the last visible line: y 60 and height 20 give 83. Without options the height
    // stays as it was.
    if (shown) ground.setHeight(line(menu, shown).y() + line(menu, shown).height() + 3);

    engine.balloons.HideNameInHand();
    const Item* thing = task.Friend->TargetItem;
    // An item without a box has BoxIndex -1, and its menu opens under the finger in either
    // edition.
    if (engine.document.Morvelte && thing && thing->BoxIndex >= 0) return showOverBox(menu, thing->BoxIndex);
    showUnder(engine.stage.pointer(), menu, {5, 5});
}

void Menus::showOverBox(Clip menu, int box) {
    engine.inventory.Unselect();
    const double bar = engine.stage.root().child("mcFondoInventario").y();
    menu.show();
    // The menu stands on the upper edge of the bar: with the bar at 400 and a menu 90 high, y is
    // 310. Reading the bar's y takes in the shift to one row.
    menu.setPlace({engine.inventory.Boxes.at(box).clip.x(), bar - groundOf(menu).stageBounds().height()});
    keepOnStage(menu, {5, 5});
}

void Menus::ChooseMenuOption(Clip option) {
    OfferingOptions& menu = *engine.tasks.MenuInvTask;
    // An option without a number counts as 0. A number not among the options leaves the target
    // empty, yet the menu is still finished.
    const int number = int(option.get("OptionNumber").number().value_or(0));
    const std::string target = menu.Options.has(number) ? menu.Options[number].Target : "";
    menu.Finish();  // first, because the next task may open a menu too
    // This target names no task to start: it takes the item in hand for a second tap.
    if (target == "DRAG_ACTION")
        engine.inventory.SelectItem(menu.Friend->TargetItem);
    else
        menu.startTaskByName(target);
}

// --- both

Task* Menus::openTask() const {
    if (Task* verbs = engine.tasks.MenuSceneTask) return verbs;
    return engine.tasks.MenuInvTask;
}

void Menus::Close() {
    if (Task* task = openTask()) task->Finish();
}

bool Menus::closeUnless(Point onMenu) {
    if (!isOpen()) return false;
    // Asks for the verb menu first, as openTask does, so the menu measured is the one that Close
    // ends.
    const Clip menu = engine.stage.root().child(engine.tasks.MenuSceneTask ? "mcMenuScene" : "mcMenuInv");
    if (groundOf(menu).boundsContain(onMenu)) return false;
    Close();
    return true;
}

Item* Menus::OfferedForUse() const {
    const OfferingOptions* menu = engine.tasks.MenuInvTask;
    const bool takes =
        menu && std::ranges::find(menu->Options, "DRAG_ACTION", &MenuOption::Target) != menu->Options.end();
    // Null if no such menu is open or none of its options is DRAG_ACTION.
    return takes ? menu->Friend->TargetItem : nullptr;
}

void Menus::FinishInventoryMenu() {
    // Leaves an open verb menu alone, unlike Close.
    if (Task* task = engine.tasks.MenuInvTask) task->Finish();
}

// Hides just the clip; isOpen goes by the task, not by what is visible.
void Menus::HideMenuScene() { engine.stage.root().child("mcMenuScene").hide(); }
void Menus::HideMenuInv() { engine.stage.root().child("mcMenuInv").hide(); }
