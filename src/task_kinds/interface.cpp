/*
 * Shows and hides child clips of the stage for the map and the hint button, and sets the flags of
 * hints the player has passed. Clip names are built from a prefix and the room's name on the map,
 * so the clips must be named to match.
 */
#include "dialogs/hints.h"
#include "engine/engine.h"
#include "engine/words.h"
#include "task_kinds/handlers.h"
#include "tasks/task.h"
#include "world/flags.h"
#include "world/world.h"

// Tasks for the map and the hints.

namespace {

void reveal(Clip map, const std::string& room) {
    map.child("mcSigno" + room).hide();
    map.child("mc" + room + "Mapa").show();
}

void markRoomLeft(Engine& engine, Clip map) {
    // All markers are hidden first, so that only the room just left gets one; without a PrevScene
    // none is shown.
    for (const Scene* scene : engine.world.Scenes)
        if (scene->Movie != map) map.child("mc" + NameOnMap(scene->Name)).hide();
    if (!engine.world.PrevScene) return;
    Clip marker = map.child("mc" + NameOnMap(engine.world.PrevScene->Name));
    marker.show();
    marker.goTo(1, Then::play);
}

}  // namespace

void RunMap(Task& task) {
    Clip map = task.engine.stage.root().child("mcCuartoMapa");
    const std::string room = NameOnMap(task.val.text());
    // These tests are independent: SHOW_X also passes this one, so it reveals the room before its
    // mcEquis clip appears.
    if (task.Action.starts_with("SHOW")) reveal(map, room);
    if (task.Action == "SHOW_X") map.child("mcEquis" + room).show();
    if (task.Action.ends_with("UPDATE")) markRoomLeft(task.engine, map);
    task.Finish();
}

void RunHintButton(Task& task) {
    const bool shows = task.Action == "SHOW";
    task.engine.stage.root().child("mcHintButton").setVisible(shows);
    task.engine.hints.IsHintButtonVisible = shows;
    task.Finish();
}

// A player who gets this far needs no hints for earlier steps.
void RunAddPreviousHintActions(Task& task) {
    Engine& engine = task.engine;
    // Starts at 1 and stops before the named hint: with index 4 the flags of hints 1, 2 and 3 are
    // set, with index 1 none.
    for (int i = 1; i < engine.hints.HintIndex(task.val.text()); ++i)
        engine.flags.SetFlag(engine.hints.all[i].Name);
    task.Finish();
}
