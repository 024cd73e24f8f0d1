/*
 * Names the engine-wide state that a saved game keeps besides the records of rooms, items, tasks
 * and so on, and hands it to a visitor entry by entry. Variables are passed by reference, so the
 * same list serves to write them and to fill them again, while constants go only into the file.
 * The ENGINE kind in record_kinds.cpp leads here. After a load, SavedGames::putInOrder checks,
 * rebuilds or resets part of this state, so a change to an entry may need a matching change there.
 */
#include "save/engine_saved.h"

#include "characters/characters.h"
#include "characters/depth.h"
#include "dialogs/balloons.h"
#include "dialogs/block_admin.h"
#include "dialogs/hints.h"
#include "dialogs/screens.h"
#include "engine/engine.h"
#include "engine/progress.h"
#include "engine/saved_fields.h"
#include "save/saved_games.h"
#include "task_kinds/scheduler.h"
#include "tasks/kinds.h"
#include "tasks/task_slots.h"
#include "tasks/watchers.h"
#include "world/flags.h"
#include "world/input_blocks.h"
#include "world/music.h"
#include "world/variables.h"
#include "world/world.h"

void savedFields(Engine& engine, SavedFields& visit) {
    // The ten entries of one balloon take its name as prefix, so the three snapshots share this
    // list without clashing: the width of the second one is mcPopUp2_width. They only fill the
    // snapshot; putInOrder calls DrawAsSaved once everything is loaded.
    const auto balloon = [&](const std::string& name, Balloons::Snapshot& drawn) {
        visit(name + "_visible", drawn.visible);
        visit(name + "_x", drawn.x);
        visit(name + "_y", drawn.y);
        visit(name + "_height", drawn.height);
        visit(name + "_width", drawn.width);
        visit(name + "_fondo", drawn.fondo);
        visit(name + "_rounded", drawn.rounded);
        visit(name + "_texto", drawn.texto);
        visit(name + "_font_size", drawn.font_size);
        visit(name + "_shadow", drawn.shadow);
    };

    // Constants are written but never read back: the running program has its own values.
    visit.constant("ScreenHeight");
    visit.constant("ScreenWidth");
    visit("TaskItemRestriction", engine.tasks.TaskItemRestriction);
    visit("ItemsEnabled", engine.scheduler.ItemsEnabled);
    // The length of a list is an entry of its own, and the list itself is passed, not a number, so
    // the two can't be given different sources here.
    visit.count("nItemsEnabled", engine.scheduler.ItemsEnabled);
    visit("SceneMusicVolume", engine.music.SceneMusicVolume);
    for (const char* timer : {"InPrevAdIntroTimer", "InAdIntroTimer", "InShowingAdTimeoutTimer"})
        visit.constant(timer, false);
    // Whatever is restored here doesn't last: putInOrder sets it to null after finishing the
    // advert tasks.
    visit("ShowAdTask", engine.tasks.ShowAdTask);
    // settleFigures empties this list after a load and fills it from the swWalking of each
    // character. That flag, not this entry, decides who goes on walking.
    visit("WalkingMovieCharacters", engine.characters.WalkingMovieCharacters);
    visit("GameFrameRate", engine.progress.GameFrameRate);
    // Counts the current friend along with the free ones: two in FreeFlows and a curFlowFriend
    // give 3, without a current one 2. The entry nFreeFlows below leaves the current one out.
    visit.constant("nRunningFlows", engine.tasks.FreeFlows.count() + (engine.tasks.curFlowFriend ? 1 : 0));
    // The flag alone doesn't show the button: putInOrder copies it to the visibility of
    // mcHintButton.
    visit("IsHintButtonVisible", engine.hints.IsHintButtonVisible);
    visit.count("nActions", engine.flags.Actions);
    // The publisher's frames are restored with all other clips.
    visit.constant("MorvelteSmallMaskVisible", engine.stage.root().child("mcMarcoMorvelte1").visible());
    visit.constant("MorvelteLargeMaskVisible", engine.stage.root().child("mcMarcoMorvelte2").visible());
    visit("LastSceneGroupUsed", engine.world.LastSceneGroupUsed);
    visit("MouseStateCharacterMode", engine.blocks.MouseStateCharacterMode);
    visit.constant("JustProcessMiniGames", false);
    visit("DisabledMenuItems", engine.blocks.DisabledMenuItems);
    // The name in the file differs from that of the member, here and in DraggableItems below,
    // which holds EnabledInventoryItems. The text is what identifies the entry in a saved game, so
    // it has to stay when a member is renamed.
    visit("NotDraggableItems", engine.blocks.DisabledInventoryItems);
    visit("SceneDragBlocked", engine.blocks.SceneDragBlocked);
    visit("EnabledSceneDragItems", engine.blocks.EnabledSceneDragItems);
    visit("DisabledSceneDragItems", engine.blocks.DisabledSceneDragItems);
    visit("InventoryDragBlocked", engine.blocks.InventoryDragBlocked);
    visit("EnabledInventoryDragItems", engine.blocks.EnabledInventoryDragItems);
    visit("DisabledInventoryDragItems", engine.blocks.DisabledInventoryDragItems);
    visit("PlayingSceneMusic", engine.music.PlayingSceneMusic);
    visit.constant("CanProcessExitFrame", false);
    visit.constant("CanProcessExitFrame3", false);
    visit.constant("ProcessingExitFrame", false);
    visit("Puntaje", engine.progress.Puntaje);
    visit("NewVersion", engine.progress.NewVersion);
    visit("NewVersionSaved", engine.saves.NewVersionSaved);
    visit("NewVersion2", engine.progress.NewVersion2);
    visit("pais", engine.progress.pais);
    visit("AnyItemAdded", engine.world.AnyItemAdded);
    visit.constant("curSceneIndex", 0);
    visit("PrevAmbSound", engine.music.PrevAmbSound);
    visit.constant("swDrag", false);
    visit("DialogsLocked", engine.DialogManager.DialogsLocked);
    // From here to MouseY nearly all entries are fixed: each save gets the same 0, false, -1 or
    // empty text, whatever the engine is doing at that moment.
    visit.constant("VWalkCounter", 0);
    visit.constant("HWalkCounter", 0);
    visit.constant("SobreItem", false);
    visit.constant("DeltaX", 0);
    visit.constant("DeltaY", 0);
    visit.constant("i", 0);
    visit.constant("j", 0);
    visit.constant("swWalking", false);
    visit.constant("curWalking", -1);
    visit.constant("StartRow", 0);
    visit.constant("StartCol", 0);
    visit.constant("EndRow", 0);
    visit.constant("EndCol", 0);
    visit.constant("curWalkMode", "");
    visit.constant("MouseX", 0);
    visit.constant("MouseY", 0);
    visit.count("nDynamicVars", engine.variables.DynamicVars);
    visit("TimerRunning", engine.watchers.TimerRunning);
    visit("ReleaseXMouse", engine.scheduler.ReleaseXMouse);
    visit("ReleaseYMouse", engine.scheduler.ReleaseYMouse);
    visit("VisibilityDisabled", engine.depth.VisibilityDisabled);
    visit("curFramesDelay", engine.scheduler.curFramesDelay);
    visit("TotalFramesDelay", engine.scheduler.TotalFramesDelay);
    visit.count("nFreeFlows", engine.tasks.FreeFlows);
    visit("LastCheckEventDelayFrame", engine.watchers.LastCheckEventDelayFrame);
    visit("curDelay", engine.balloons.curDelay);
    visit("curDelayTexto", engine.balloons.curDelayTexto);
    visit("curDelayFreeFlow", engine.balloons.curDelayFreeFlow);
    visit("curDelayTextoFreeFlow", engine.balloons.curDelayTextoFreeFlow);
    visit("ProcessScoreTimer", engine.progress.ProcessScoreTimer);
    visit("LastPopUpSource", engine.balloons.LastPopUpSource);
    visit("LastPopUpSourceFreeFlow", engine.balloons.LastPopUpSourceFreeFlow);
    visit("MouseBlocked", engine.blocks.MouseBlocked);
    visit("MouseDisabled", engine.blocks.MouseDisabled);
    visit("WalkBlocked", engine.blocks.WalkBlocked);
    visit("MenuSceneBlocked", engine.blocks.MenuSceneBlocked);
    visit("EnabledMenuItems", engine.blocks.EnabledMenuItems);
    visit("InventoryBlocked", engine.blocks.InventoryBlocked);
    visit("DraggableItems", engine.blocks.EnabledInventoryItems);
    visit("CheckProximity", engine.depth.CheckProximity);
    visit("MultiCharacterMode", engine.depth.MultiCharacterMode);
    visit("CharacterAlwaysForward", engine.depth.CharacterAlwaysForward);
    visit("CharacterAlwaysBackward", engine.depth.CharacterAlwaysBackward);
    visit("CheckVisibilityEnterFrame", engine.depth.CheckVisibilityEnterFrame);
    visit.constant("GameOver", false);
    // Must lead to an existing room: putInOrder refuses the saved game first of all if this is
    // null, since its later checks read through the pointer.
    visit("curScene", engine.world.curScene);
    visit.constant("NewScene");
    visit("PrevScene", engine.world.PrevScene);
    visit.constant("SoundTask");
    visit.constant("DelayTask");
    // Null when no such friend is running. If it is set, tasksAtWork saves the tasks of this
    // friend too, and a load is refused unless its State is 1.
    visit("curFlowFriend", engine.tasks.curFlowFriend);
    visit("FriendToLunch", engine.tasks.FriendToLunch);
    visit.constant("WalkTask");
    visit("DialogTask", engine.tasks.DialogTask);
    visit("ScreenTask", engine.tasks.ScreenTask);
    visit("MenuSceneTask", engine.tasks.MenuSceneTask);
    visit("MenuInvTask", engine.tasks.MenuInvTask);
    visit("SceneChangeTask", engine.tasks.SceneChangeTask);
    visit("PanelTask", engine.tasks.PanelTask);
    visit.constant("RequestAdTask");
    visit.constant("ForceAutoSaveAd", false);
    visit("PanelTaskFreeFlow", engine.tasks.PanelTaskFreeFlow);
    // Taken from the engine, yet a constant: the value is written, but a load leaves the engine's
    // own handle as it is.
    visit.constant("NoFriendHandle", Value(engine.tasks.NoFriendHandle));
    visit("ActivatedScene", engine.world.ActivatedScene);
    visit.constant("TimerTask");
    visit("curMovieScreen", engine.screens.curMovieScreen);
    visit.constant("LastMovieScreen");
    visit.constant("CurWalkingMovie");
    // Names and values are two lists that belong together by position. A load is refused if their
    // lengths differ, so neither may be saved without the other.
    visit("DynamicVars", engine.variables.DynamicVars);
    visit("DynamicVarsValue", engine.variables.DynamicVarsValue);
    // The tasks of these friends are the ones saved by tasksAtWork. After a load each friend in
    // the list must have State 1, or the game is refused.
    visit("FreeFlows", engine.tasks.FreeFlows);
    visit("Actions", engine.flags.Actions);
    visit.constant("SkipIntroVisible", engine.screens.SkipIntroText.visible());
    balloon("mcPopUp", engine.balloons.mcPopUp);
    balloon("mcPopUp2", engine.balloons.mcPopUp2);
    balloon("mcPopUp3", engine.balloons.mcPopUp3);
    // The countdown is restored with all other clips; there is only one now.
    const Clip timer = engine.stage.root().child("mcTimer");
    visit.constant("mcTimerBVisible", false);
    // Visibility, alpha and text are read from the clip at the time of saving, so these three
    // entries can differ between saves. Those with B or 2 in their names have no clip behind them
    // and stay fixed.
    visit.constant("mcTimerVisible", timer.visible());
    visit.constant("mcTimerVisible2", false);
    visit.constant("mcTimerBAlpha", 1);
    visit.constant("mcTimerAlpha", timer.alpha());
    visit.constant("mcTimerAlpha2", 1);
    visit.constant("mcTimerText", timer.child("txtTimer").text());
    visit.constant("mcTimerBText", "");
    visit.constant("mcTimerText2", "");
    for (const char* button : {"btnAlcanzarVisible", "btnPausarVisible", "btnContinuarVisible"})
        visit.constant(button, false);
    visit.constant("TextoIngresoCodigo", "");
    visit("CodigoIngresado", engine.screens.CodigoIngresado);
    visit("LastActiveMovieChar", engine.characters.LastActiveMovieChar);
}
