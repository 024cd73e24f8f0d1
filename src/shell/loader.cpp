/*
 * Builds the world by running a table of stages in order, spread over as many calls as the time
 * budget demands. RunLoaderStages repeats a stage until it returns true, and eachInSlices
 * remembers in cursor which record comes next. Rooms are created first, then their scripts run,
 * and the later stages work on the scenes and items that exist by then. The windows are set up
 * last.
 */
#include "shell/loader.h"

#include "characters/characters.h"
#include "dialogs/balloons.h"
#include "dialogs/block_admin.h"
#include "dialogs/heads.h"
#include "engine/engine.h"
#include "engine/words.h"
#include "inventory/inventario.h"
#include "tasks/task.h"
#include "tasks/watchers.h"
#include "world/flags.h"
#include "world/input_blocks.h"
#include "world/variables.h"
#include "world/world.h"

// LoaderStage counts from 1 into this table. LastLoaderStage must match the number of entries: if
// it were larger, the rest would be null pointers that the loop calls.
const Loader::Stage Loader::stages[LastLoaderStage] = {
    &Loader::CreateRooms,         &Loader::BuildRoomScripts,  &Loader::buildItemIndex,
    &Loader::LinkFriends,         &Loader::PrepareSceneItems, &Loader::BuildEventScenes,
    &Loader::SetUpCharacters,     &Loader::PrepareStartScene, &Loader::PlaceMovieCharacters,
    &Loader::PrepareSceneGrids,   &Loader::EnterStartScene,   &Loader::InitialVisibility,
    &Loader::SetUpInventoryBoxes, &Loader::PrepareFriends,    &Loader::ResolveFriendTasks,
    &Loader::SetUpWindows,
};

void Loader::StartTimeSlice() { sliceStart = engine.stage.now(); }
bool Loader::TimeSliceOver() const { return engine.stage.now() - sliceStart > TimeSliceBudget; }

void Loader::RunLoaderStages() {
    constexpr int together = 4;  // the first stages run without a break
    StartTimeSlice();
    while (LoaderStage <= LastLoaderStage) {
        const Stage stage = stages[LoaderStage - 1];
        // False means unfinished: LoaderStage stays, and the next call enters the same stage
        // again. GameOver is asked as well because some stages, such as EnterStartScene, return
        // true even after halting the engine.
        if (!(this->*stage)() || engine.GameOver) return;
        ++LoaderStage;
        // After stage 4 LoaderStage is 5 and the loop goes on; after stage 5 it is 6, and the time
        // is looked at. A sliced stage may break off earlier by itself.
        if (LoaderStage > together + 1 && TimeSliceOver()) return;
    }
}

// Does the work for each record, across several calls if need be. With 10 records and the time up
// after the third, cursor is 4 and the next call goes on there. Each call handles at least one
// record, so loading advances even on a slow device. The sliced stages share cursor, which is why
// it returns to 1 at the end. An empty list is done at once.
template <class Record, class Work>
bool Loader::eachInSlices(List<Record*>& records, Work work) {
    while (cursor <= records.count()) {
        work(records[cursor]);
        if (engine.GameOver) return false;
        ++cursor;
        if (cursor <= records.count() && TimeSliceOver()) return false;
    }
    cursor = 1;
    return true;
}

// Runs in one piece: it has no cursor, so stopping for time would make the next call create the
// first rooms again.
bool Loader::CreateRooms() {
    for (const Room& room : engine.setup.rooms) {
        const std::string name(room.scene);
        Clip clip = engine.stage.root().child(SceneMovieName(name));
        if (!clip)
            engine.HaltEngine("the room " + name + " isn't drawn: game.svg has no clip " +
                              SceneMovieName(name));
        if (engine.GameOver) return false;
        engine.world.CreateScene(name, clip, std::string(room.music));
    }
    return true;
}

bool Loader::BuildRoomScripts() {
    bool done = eachInSlices(engine.world.Scenes, [&](Scene* scene) {
        engine.world.curScene = scene;
        // Scenes count from 1 and setup.rooms from 0, so scene 1 starts rooms[0]. This relies on
        // CreateRooms having made the scenes in the same order.
        engine.setup.rooms[scene->Index - 1].Start(engine);
        if (Task* second = engine.world.DoubleStartTask)
            engine.HaltEngine(second->describe() + " is a second start task");
        scene->Movie.child(scene->AnimatedMovieName).goTo(1, Then::stop);
    });
    // Waits until the script of the last room has run, and so happens only once.
    if (done) engine.variables.applyVariableBindings();
    return done;
}

bool Loader::buildItemIndex() {
    return eachInSlices(engine.world.Items, [&](Item* item) { engine.world.indexItem(item); });
}

bool Loader::LinkFriends() {
    return eachInSlices(engine.world.Items, [](Item* item) { item->LinkFriends(); });
}

bool Loader::PrepareSceneItems() {
    return eachInSlices(engine.world.Scenes, [](Scene* scene) {
        for (Item* item : scene->Items) {
            Clip graph = item->mc.named("mcGraph").clip();
            if (!graph) continue;
            // A character's frame is read from its own clip, that of other items from mcGraph.
            item->InitialFrame = (item->IsCharacter ? item->mc : graph).frame();
            if (item->EventsDisabled || !item->MouseFriend) continue;
            // A friend without tasks is dropped, so later tests of MouseFriend treat the item as
            // having none.
            if (item->MouseFriend->Tasks.empty())
                item->MouseFriend = nullptr;
            else
                item->EnableEvents();
        }
        scene->CollectGraphItems();
    });
}

bool Loader::BuildEventScenes() {
    engine.watchers.BuildEventScenes();
    return true;
}

bool Loader::SetUpCharacters() {
    engine.setup.SetUpCharacters(engine);
    return true;
}

bool Loader::PrepareStartScene() {
    engine.characters.PrepareStartScene();
    return true;
}

bool Loader::PlaceMovieCharacters() {
    engine.characters.PlaceMovieCharacters();
    return true;
}

// In every room where the hero is drawn, taps control the hero.
bool Loader::PrepareSceneGrids() {
    return eachInSlices(engine.world.Scenes, [&](Scene* scene) {
        // Cells are 4 by 3 in a fine grid, else 7 by 5: a width of 700 makes 175 columns instead
        // of 100.
        scene->CellWidth = scene->FineGrid ? 4 : 7;
        scene->CellHeight = scene->FineGrid ? 3 : 5;
        scene->CollectSortables();
        Item* played = scene->GetItemByMovieName(engine.characters.StartCharacterMovie);
        if (played && played->IsCharacter) scene->SetCurrentCharacter(played->ID, true, false);
    });
}

bool Loader::EnterStartScene() {
    engine.world.curScene = engine.world.GetScene(engine.world.StartSceneName);
    if (!engine.world.curScene)
        engine.HaltEngine("there is no room to begin in: \"" + engine.world.StartSceneName + "\"");
    return true;
}

bool Loader::InitialVisibility() {
    engine.flags.InitialVisibility();
    return true;
}

bool Loader::SetUpInventoryBoxes() {
    // Boxes 1 to 14 are "UP" and 15 to 28 "DOWN".
    for (int number = 1; number <= 28; ++number)
        engine.inventory.AddBox(engine.stage.root().child("mcBox" + std::to_string(number)),
                                number <= 14 ? "UP" : "DOWN");
    return true;
}

bool Loader::PrepareFriends() {
    return eachInSlices(engine.world.Items, [](Item* item) { item->PrepareFriends(); });
}

bool Loader::ResolveFriendTasks() {
    return eachInSlices(engine.world.Items, [&](Item* item) {
        if (item->HasFace) {
            engine.heads.SpeakingItems.add(item);
            Clip graph = item->mc.child("mcGraph");
            graph.child("mcCabeza").goTo("Normal", Then::stop);
            graph.set("Expresion", "Normal");
        }
        item->ResolveFriendTasks();
    });
}

bool Loader::SetUpWindows() {
    Clip root = engine.stage.root();
    engine.blocks.BlockMouse();
    for (const char* name : {"mcPopUp", "mcPopUp2", "mcPopUp3"}) {
        root.child(name).child("txtPopUp").setWrap(true);
        root.child(name).hide();
    }
    // An empty source means that nobody speaks, which lets NameWhatIsThere show captions.
    engine.balloons.LastPopUpSource.clear();
    engine.DialogManager.SetupDialogOptions();

    Clip things = root.child("mcMenuInv");
    for (int number = 1; number <= 4; ++number) {
        Clip option = things.child("mcOpcion" + std::to_string(number));
        option.set("OptionNumber", number);
        option.goTo(1, Then::stop);
    }
    things.child("mcTarget").hide();
    things.hide();
    // Multiplies the present scale, so it must happen once: a second time would give 1.44.
    things.setScaleX(things.scaleX() * 1.2);  // large enough for fingers
    things.setScaleY(things.scaleY() * 1.2);

    Clip verbs = root.child("mcMenuScene");
    for (const char* name : {"mcTouchHand", "mcTouchMouth", "mcTouchEye"}) verbs.child(name).setAlpha(0);
    verbs.child("mcTarget").hide();
    verbs.hide();
    return true;
}
