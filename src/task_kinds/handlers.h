#pragma once

#include <string_view>

#include "tasks/kinds.h"

class Engine;

// The table in handlers.cpp gives each type word its functions and its actions. Each function is in the file
// of its topic. Handler in tasks/task.h says what the functions must do.
//
// To add a kind, write its functions and a line in the table. Fields that not every task has go into a struct
// in tasks/kinds.h; those that change while the task runs, also into tasks/task_saved.cpp. If the kind reads
// ItemName or another name that some kinds don't, tell the room check: unread() in rooms/check_content.cpp.

const Handler& handlerOf(std::string_view type);
bool isUnderstood(const Task& task);  // does its kind accept its action and value?

// --- flow.cpp: which friend or task comes next
void RunDummy(Task&);
void RunAction(Task&);
void EndAction(Task&);
void RunLuncher(Task&);
void RunDelay(Launching&);  // also called when a watcher fires
void RunFreeFlow(Launching&);
void RunDialog(Conversing&);
void EndDialog(Conversing&);

// --- jumps.cpp: rarer ways to continue
void RunFinishMainFlow(Task&);
void RunJumpFriend(Jumping&);
void RunWaitForAction(AwaitingFlag&);
void ProcessWaitForAction(AwaitingFlag&);
void RunModifySelfFriend(ChangingText&);
void RunExitApplication(Task&);

// --- conditions.cpp
void RunConditional(Branching&);

// --- variables.cpp
void RunVar(Calculating&);

// --- movies.cpp: any clip by its path
void RunMovie(ChangingClip&);
void ProcessMovie(ChangingClip&);
void EndMovie(ChangingClip&);

// --- items.cpp: the items of the rooms
void RunItem(ChangingItem&);
void ProcessItem(ChangingItem&);
void EndItem(ChangingItem&);

// --- moves.cpp
void RunMove(Moving&);
void ProcessMove(Moving&);
void EndMove(Moving&);

// --- zoom.cpp
void RunZoom(Zooming&);
void ProcessZoom(Zooming&);
void EndZoom(Zooming&);

// --- walks.cpp
void RunWalk(Walking&);
void EndWalk(Walking&);

// --- panels.cpp: texts over the room
void RunPanel(Speaking&);
void EndPanel(Speaking&);
void RunXFilesText(Typewriter&);
void ProcessXFilesText(Typewriter&);
void EndXFilesText(Typewriter&);

// --- screens.cpp: pictures that cover the room, and menus
void RunScreen(CoveringScreen&);
void ProcessScreen(CoveringScreen&);
void EndScreen(CoveringScreen&);
void RunMenuScene(OfferingVerbs&);
void EndMenuScene(OfferingVerbs&);
void RunMenuInventory(OfferingOptions&);
void EndMenuInventory(OfferingOptions&);

// --- inventory.cpp
void RunInventory(Carrying&);
void RunInvDrag(Task&);

// --- functions.cpp
void RunFunction(CallingFunction&);
void RunFreeze(Task&);
void RunItemRestriction(Launching&);
void RunMask(Task&);

// --- sounds.cpp
void RunSound(PlayingSounds&);

// --- events.cpp: the events that watchers wait for
void RunCheckEvent(Watching&);
void RunEnableEvent(Watching&);

// --- scenes.cpp: from room to room
void RunScene(ChangingScene&);
void EndScene(ChangingScene&);

// --- figures.cpp
void RunCharacter(DirectingFigure&);
void RunPosition(TakingSide&);
void RunVisibility(Task&);

// --- facing.cpp: how characters stand in relation to each other and to items
void RunWatch(Turning&);
void RunAlign(Aligning&);
void RunCharacterPosition(Task&);
void RunExpresion(Task&);
void RunProximity(Task&);
void RunDisfraz(Task&);

// --- input.cpp: what the player may do
void useBlocksOfPlayedFigure(Engine&);  // if every character has its own
void RunMouseState(AllowingInput&);
void RunAnswerTaps(Task&);
void RunIgnoreTaps(Task&);

// --- interface.cpp: the map and the hints
void RunMap(Task&);
void RunHintButton(Task&);
void RunAddPreviousHintActions(Task&);

// --- adverts.cpp
void RunRequestAd(Task&);
void ProcessRequestAd(Task&);
void RunShowAd(Task&);
void ProcessShowAd(Task&);
void EndShowAd(Task&);

// --- switches.cpp: settings of the whole game
void RunScoreTimer(Task&);
void RunFrameRate(Task&);
void RunPauseGame(Task&);
void RunTestMode(Task&);
void RunVisibilityLog(Task&);
void RunWriteLog(Task&);
void RunPool(Task&);
void RunSortRule(Sorting&);
void RunSetupButton(Task&);
void RunPublisherMask(Task&);
void RunDynamicText(ChangingText&);
void RunLinkVideoChannel(Task&);

// --- end_game.cpp
void RunFinishGame(EndingGame&);
void EndGame(Engine&, bool stopSounds = true);
