/*
 * Plays at random: each turn picks a point, taps or drags there and lets some frames pass, until
 * something is wrong, the taps are used up or the program ends. After each frame, complaint looks
 * for new lines in the log, for a player left with nothing to do and for a hero in an impossible
 * state. All chance comes from roll, so a change in the order of its calls changes what a seed
 * plays.
 */
#include "player/fidget.h"

#include <algorithm>
#include <vector>

#include "characters/movie_character.h"
#include "engine/engine.h"
#include "engine/log.h"
#include "engine/progress.h"
#include "inventory/inventario.h"
#include "player/find.h"
#include "shell/minigames.h"
#include "tasks/task_slots.h"
#include "world/world.h"

std::string Fidget::play(int taps) {
    // complaint reports the line at this index: with 10 lines now, lines[10] is the first new one.
    logged = engine.log.lines.size();
    for (int i = 0; i < taps && !engine.stage.exitCode(); ++i) {
        const Point point = target();
        // A skipped point still uses up a tap, so the loop ends even if no point will do.
        if (leadsOut(point)) continue;
        std::string wrong = tap(point);
        // Mostly waits briefly; now and then long enough for something to happen.
        if (wrong.empty()) wrong = run(roll(3) ? roll(12) : 50 + roll(200));
        if (!wrong.empty())
            return wrong + " (tap " + std::to_string(i + 1) + ", at " + std::to_string(int(point.x)) + " " +
                   std::to_string(int(point.y)) + ")";
    }
    return "";
}

Point Fidget::somewhere() { return {double(roll(int(Stage::width))), double(roll(int(Stage::height)))}; }

// A button of an open window, if there is one; an item of the room or of the bar; or a random place.
Point Fidget::target() {
    std::vector<Clip> buttons;
    for (const char* name : {"mcOption1", "mcOption2", "mcOption3", "mcOpcion1", "mcOpcion2", "mcOpcion3",
                             "mcOpcion4", "mcTouchHand", "mcTouchMouth", "mcTouchEye", "mcCerrar"})
        if (const Clip button =
                findShown(engine.stage.root(), [&](Clip clip) { return clip.name() == name; }))
            buttons.push_back(button);
    // Three times in four a button is taken. The test for empty comes first, because roll(0) would
    // divide by zero.
    if (!buttons.empty() && roll(4)) return buttons[roll(int(buttons.size()))].stageBounds().centre();
    const int kind = roll(3);
    if (kind == 0 && engine.world.curScene) {
        std::vector<const Item*> things;
        for (const Item* item : engine.world.curScene->Items)
            if (!item->InInventory && item->HasMouseEvents && isSeen(item->mc)) things.push_back(item);
        if (!things.empty())
            if (const auto point = freePoint(engine, *things[roll(int(things.size()))])) return *point;
    }
    if (kind == 1 && engine.inventory.Visible && engine.inventory.nBoxesVisible) {
        const auto& box = engine.inventory.Boxes[roll(engine.inventory.nBoxesVisible)];
        return box.clip.child("mcFondo").stageBounds().centre();
    }
    return somewhere();
}

// The menu's exit button ends the program, and then there is nothing left to try.
bool Fidget::leadsOut(Point point) const {
    const Clip exit = engine.stage.root().child("mcExit").child("mcExit");
    return isSeen(exit) && exit.boundsContain(point);
}

std::string Fidget::tap(Point point) {
    Stage& stage = engine.stage;
    // 0 drags, 1 taps twice with up to three frames between, 2 to 4 tap once.
    const int way = roll(5);
    if (way == 0) {  // drag
        stage.press(point.x, point.y);
        // A failure is returned only after the release, so that the press doesn't stay open.
        std::string wrong = run(roll(5));
        Point end = roll(2) ? point : somewhere();
        if (leadsOut(end)) end = {};
        stage.release(end.x, end.y);
        return wrong;
    }
    stage.tap(point.x, point.y);
    if (way > 1) return "";
    std::string wrong = run(roll(4));
    stage.tap(point.x, point.y);
    return wrong;
}

std::string Fidget::run(int frames) {
    for (int frame = 0; frame < frames; ++frame) {
        if (std::string wrong = runFrames(1); !wrong.empty()) return wrong;
        if (std::string wrong = complaint(); !wrong.empty()) return wrong;
    }
    return "";
}

std::string Fidget::complaint() {
    if (engine.log.lines.size() > logged) return engine.log.lines[logged];

    constexpr int aMinute = 1500;
    const Friend* main = engine.tasks.curFlowFriend;
    const TaskSlots& tasks = engine.tasks;
    // While a main friend runs, only a question to the player lets him act.
    const bool asked = tasks.DialogTask || tasks.ScreenTask || tasks.MenuSceneTask || tasks.MenuInvTask;
    const bool plays = engine.progress.GameState == Progress::GameStatePlaying && engine.world.curScene;
    const bool mayAct = !plays || engine.minigames.IsPlayed() || (main ? asked : answersAnyTap(engine));
    // One frame in which he may act starts the count anew, so only an unbroken wait of more than
    // 1500 frames is reported.
    waited = mayAct ? 0 : waited + 1;
    if (waited > aMinute)
        return main ? "the player has been waiting for " + main->Name + " for a minute"
                    : "no friend is running, but all taps have been ignored for a minute";

    const Clip hero = engine.world.curScene ? engine.world.curScene->Personaje : Clip();
    // The hero is judged only when no main friend runs. Below this line curScene exists, since a
    // visible hero came from it.
    if (main || !isSeen(hero)) return "";
    const MovieCharacter* figure = engine.world.curScene->CurCharacterItem->MovieCharacter;
    if (!figure->swWalking && hero.label().starts_with("Walk")) return "the hero walks on the spot";
    if (hero.alpha() < 1) return "the hero has stayed partly transparent";
    const Clip floor = engine.world.curScene->Movie.child("mcWalkRange");
    // His own point may lie just off the edge, so the spots 10 above and below it count too.
    constexpr double cell = 10;  // the hero stops in the middle of one
    for (const double y : {0.0, -cell, cell})
        if (floor.shapeContains(hero.toStage({0, y}))) return "";
    // Without mcWalkRange there is no floor to leave.
    return floor ? "the hero has left the floor" : "";
}
