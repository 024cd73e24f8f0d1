#pragma once

#include <span>
#include <string_view>

#include "tasks/kinds.h"

class Engine;

// The tables in handlers.cpp give each type word its functions and its actions. The functions stand in the
// file of their topic. What they must do is told by Handler in tasks/task.h.
//
// A new kind: its functions, a line in a table, and a struct in tasks/kinds.h if it needs more than every
// task has; what changes in that while it runs, also in tasks/task_saved.cpp. If it reads ItemName or another
// name that some kinds don't, the check of the rooms must know that: unread() in rooms/check_content.cpp.
struct KindOfTask {
    std::string_view type;
    Handler handler;
};
extern const std::span<const KindOfTask> usedKinds, idleKinds;  // by our rooms, and by none of them

const Handler& handlerOf(std::string_view type);
bool isUnderstood(const Task& task);  // does its kind know its action, and what that is done with?

// --- flow.cpp: which friend or task goes on
void RunDummy(Task&);
void RunAction(Task&);
void EndAction(Task&);
void RunLuncher(Task&);
void RunDelay(Launching&);  // also of a watcher that fires
void RunFreeFlow(Launching&);
void RunDialog(Conversing&);
void EndDialog(Conversing&);

// --- jumps.cpp: rarer ways to go on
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

// --- items.cpp: the things of the rooms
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

// --- events.cpp: what is waited for
void RunCheckEvent(Watching&);
void RunEnableEvent(Watching&);

// --- scenes.cpp: from room to room
void RunScene(ChangingScene&);
void EndScene(ChangingScene&);

// --- figures.cpp
void RunCharacter(DirectingFigure&);
void RunPosition(TakingSide&);
void RunVisibility(Task&);

// --- facing.cpp: how figures stand to each other and to things
void RunWatch(Turning&);
void RunAlign(Aligning&);
void RunCharacterPosition(Task&);
void RunExpresion(Task&);
void RunProximity(Task&);
void RunDisfraz(Task&);

// --- input.cpp: what the player may do
void useBlocksOfPlayedFigure(Engine&);  // if every figure has its own
void RunMouseState(AllowingInput&);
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
void RunSortRule(Sorting&);
void RunSetupButton(Task&);
void RunPublisherMask(Task&);
void RunDynamicText(ChangingText&);
void RunLinkVideoChannel(Task&);

// --- end_game.cpp
void RunFinishGame(EndingGame&);
void EndGame(Engine&, bool stopSounds = true);
