/*
 * Prepares the stage, the shared records and the windows, and then starts the frame loop. InitGame
 * does this in one call and may run only once, which loop.Started guards. The order counts:
 * InitInterface comes last because it uses the DialogWindow that InitGame has looked up.
 */
#include "dialogs/balloons.h"
#include "dialogs/block_admin.h"
#include "dialogs/screens.h"
#include "engine/document.h"
#include "engine/engine.h"
#include "engine/languages.h"
#include "engine/progress.h"
#include "engine/storage.h"
#include "save/saved_games.h"
#include "shell/frame_loop.h"
#include "shell/loader.h"
#include "shell/pointer.h"
#include "tasks/task.h"
#include "tasks/task_slots.h"
#include "world/world.h"

// Hides all windows and starts the frame loop. The world is built by the frames that follow.
void Loader::InitGame() {
    if (engine.loop.Started) return engine.HaltEngine("the game is started a second time");
    const Document& document = engine.document;
    // Must come before the next check, so that a direct start is also stamped with the present
    // version. In a game that isn't new, StartedVersion is left alone.
    if (document.DirectStart) engine.saves.NewGame = true;
    if (engine.saves.NewGame) engine.document.StartedVersion = document.VersionRelease;
    if (document.DirectStart) engine.storage.SavingAllowed = true;

    HideWindows();
    engine.stage.sounds().setMasterVolume(1);
    // Both rates begin equal, so the replacement in SetFrameRate has no effect until TestFrameRate
    // gets another value.
    engine.progress.GameFrameRate = engine.loop.TestFrameRate = document.InitialFrameRate;
    AddDummyRecords();
    engine.languages.SetLanguageIndex();

    Clip root = engine.stage.root();
    engine.DialogManager.DialogWindow = root.child("mcDialogWindow");
    engine.screens.SkipIntroText = root.child("mcSkipIntroText");
    engine.balloons.PopUpTextWidth = root.child("mcPopUp").child("txtPopUp").width();
    engine.balloons.PopUp2TextWidth = root.child("mcPopUp2").child("txtPopUp").width();
    engine.balloons.curDelayTexto = engine.balloons.curDelay + 1;  // no balloon is being timed
    engine.balloons.curDelayTextoFreeFlow = engine.balloons.curDelayFreeFlow + 1;

    engine.pointer.InstallPointerDown();
    engine.loop.install();
    engine.loop.Started = true;
    InitInterface();
}

void Loader::HideWindows() {
    Clip root = engine.stage.root();
    for (const char* name : {"mcTimer", "mcIngresoCodigo", "mcPerdiste", "mcScreen", "mcXFiles",
                             "mcDialogWindow", "mcSkipIntroText", "mcGlobalDrag", "mcHintButton",
                             "mcIntroHint", "mcViewHint", "mcAdIntro", "mcTestAd", "mcBlackFade"})
        root.child(name).hide();
    for (const char* name : {"mcIngresoCodigo", "mcPerdiste", "mcScreen"}) root.child(name).stop();
}

// These records belong to no room and come first in their lists: saved games count them.
void Loader::AddDummyRecords() {
    World& world = engine.world;
    // Taken here, so the dummy item names this function as its place in the source.
    const auto here = std::source_location::current();
    Item* item = world.Items.add(std::make_unique<Item>(engine, Clip(), "DUMMY_VIRTUAL_ITEM", "", here));
    // Lists count from 1, so the count after adding is the number of the item just added.
    item->Index = world.Items.count();
    // Every ID added here is closed by a bar, which keeps neighbouring IDs apart.
    world.ItemIds += item->ID + "|";
    Task& task = item->AddFriend("DUMMY_VIRTUAL_FRIEND")->AddTask("DUMMY_TASK", "DUMMY_TASK", "", "", "");
    // Only a pointer is kept, so the task must stay where it is in memory.
    engine.tasks.DummyTask = &task;
}

// Shows what is drawn for the publisher's edition, or what it replaces.
static void chooseEdition(Clip root, bool publishers) {
    // The plain background and the four Morvelte clips are opposites: exactly one of the two sets
    // is visible.
    Clip menu = root.child("mcMenuInv");
    menu.child("mcFondo").setVisible(!publishers);
    for (Clip part : {root.child("mcMarcoMorvelte1"), root.child("mcIntroHint").child("mcMarcoMorvelte2"),
                      root.child("mcViewHint").child("mcMarcoMorvelte2"), menu.child("mcFondoMorvelte")})
        part.setVisible(publishers);
}

void Loader::InitInterface() {
    Clip root = engine.stage.root();
    // The name of the language is the frame's label, so the clip needs a frame named for each
    // language.
    engine.DialogManager.DialogWindow.child("mcDialogHelp").goTo(engine.document.Language, Then::stop);
    root.child("mcFondoNegro").child("mcCortina").goTo(2, Then::stop);
    chooseEdition(root, engine.document.Morvelte);
    // A stage without the hint button has no need of the hint pictures; with the button, their
    // absence halts the engine.
    if (!root.child("mcHintButton")) return;
    Clip hints = root.child("mcViewHint").child("mcHints");
    if (!hints) return engine.HaltEngine("the window of the hints has no pictures: mcViewHint.mcHints");
    hints.goTo(1, Then::stop);
}
