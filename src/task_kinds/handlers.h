#pragma once

#include <string_view>

class Engine;
struct Handler;
struct Task;

// The table in handlers.cpp gives each type word its handler; the functions stand in the file of their topic.
// What they must do is told by Handler in tasks/task.h.
//
// A new kind may use the fields of tasks/task.h; the table at its end says which kinds read which. What only
// the new one needs goes into tasks/topics.h, and into tasks/task_saved.cpp if it changes while the task
// runs.
const Handler& handlerOf(std::string_view type);

// --- flow.cpp: which friend or task goes on
void RunDummy(Task&);
void RunAction(Task&);
void EndAction(Task&);
void RunLuncher(Task&);
void RunDelay(Task&);  // also of a watcher that fires
void RunFreeFlow(Task&);
void RunDialog(Task&);
void EndDialog(Task&);

// --- jumps.cpp: rarer ways to go on
void RunFinishMainFlow(Task&);
void RunJumpFriend(Task&);
void RunWaitForAction(Task&);
void ProcessWaitForAction(Task&);
void RunModifySelfFriend(Task&);
void RunExitApplication(Task&);

// --- conditions.cpp
void RunConditional(Task&);

// --- variables.cpp
void RunVar(Task&);

// --- movies.cpp: any clip by its path
void RunMovie(Task&);
void ProcessMovie(Task&);
void EndMovie(Task&);

// --- items.cpp: the things of the rooms
void RunItem(Task&);
void ProcessItem(Task&);
void EndItem(Task&);

// --- moves.cpp
void RunMove(Task&);
void ProcessMove(Task&);
void EndMove(Task&);

// --- zoom.cpp
void RunZoom(Task&);
void ProcessZoom(Task&);
void EndZoom(Task&);

// --- walks.cpp
void RunWalk(Task&);
void EndWalk(Task&);

// --- panels.cpp: texts over the room
void RunPanel(Task&);
void EndPanel(Task&);
void RunXFilesText(Task&);
void ProcessXFilesText(Task&);
void EndXFilesText(Task&);

// --- screens.cpp: pictures that cover the room, and menus
void RunScreen(Task&);
void ProcessScreen(Task&);
void EndScreen(Task&);
void RunMenuScene(Task&);
void EndMenuScene(Task&);
void RunMenuInventory(Task&);
void EndMenuInventory(Task&);

// --- inventory.cpp
void RunInventory(Task&);
void RunInvDrag(Task&);

// --- functions.cpp
void RunFunction(Task&);
void RunFreeze(Task&);
void RunItemRestriction(Task&);
void RunMask(Task&);

// --- sounds.cpp
void RunSound(Task&);

// --- events.cpp: what is waited for
void RunCheckEvent(Task&);
void RunEnableEvent(Task&);

// --- scenes.cpp: from room to room
void RunScene(Task&);
void EndScene(Task&);

// --- figures.cpp
void RunCharacter(Task&);
void RunPosition(Task&);
void RunVisibility(Task&);

// --- facing.cpp: how figures stand to each other and to things
void RunWatch(Task&);
void RunAlign(Task&);
void RunCharacterPosition(Task&);
void RunExpresion(Task&);
void RunProximity(Task&);
void RunDisfraz(Task&);

// --- input.cpp: what the player may do
void useBlocksOfPlayedFigure(Engine&);  // if every figure has its own
void RunMouseState(Task&);
void RunHearTaps(Task&);
void RunIgnoreTaps(Task&);

// --- interface.cpp: what stands around the rooms
void RunMap(Task&);
void RunHintButton(Task&);
void RunAddPreviousHintActions(Task&);

// --- adverts.cpp
void RunRequestAd(Task&);
void ProcessRequestAd(Task&);
void RunShowAd(Task&);
void ProcessShowAd(Task&);
void EndShowAd(Task&);

// --- switches.cpp: of the whole game
void RunScoreTimer(Task&);
void RunFrameRate(Task&);
void RunPauseGame(Task&);
void RunTestMode(Task&);
void RunVisibilityLog(Task&);
void RunWriteLog(Task&);
void RunPool(Task&);
void RunSortRule(Task&);
void RunSetupButton(Task&);
void RunPublisherMask(Task&);
void RunDynamicText(Task&);
void RunLinkVideoChannel(Task&);

// --- end_game.cpp
void RunFinishGame(Task&);
void EndGame(Engine&, bool stopSounds = true);
