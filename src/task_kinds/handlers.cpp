#include "task_kinds/handlers.h"

#include <unordered_map>

#include "task_kinds/transitions.h"
#include "tasks/task.h"

// Every type word that a task can bear, by topic.
const Handler& handlerOf(std::string_view type) {
    static const std::unordered_map<std::string_view, Handler> handlers = {
        // Time and turns
        {"DUMMY", {.Start = RunDummy}},
        {"ACTION", {.Start = RunAction, .Ended = EndAction}},
        {"CONDITIONAL", {.Start = RunConditional}},
        {"VAR", {.Start = RunVar}},
        {"LUNCHER", {.Start = RunLuncher}},
        {"DELAY", {.Start = RunDelay}},
        {"FREE_FLOW", {.Start = RunFreeFlow}},
        {"FINISH_MAIN_FLOW", {.Start = RunFinishMainFlow}},
        {"JUMP_FRIEND", {.Start = RunJumpFriend}},
        {"WAIT_FOR_ACTION", {.Start = RunWaitForAction, .Process = ProcessWaitForAction}},
        {"ITEM_RESTRICTION", {.Start = RunItemRestriction}},

        // Clips and things
        {"MOVIE", {.Start = RunMovie, .Process = ProcessMovie, .Ended = EndMovie}},
        {"ITEM", {.Start = RunItem, .Process = ProcessItem, .Ended = EndItem}},
        {"MOVE", {.Start = RunMove, .Process = ProcessMove, .Ended = EndMove}},
        {"ZOOM", {.Start = RunZoom, .Process = ProcessZoom, .Ended = EndZoom}},
        {"ALIGN", {.Start = RunAlign}},
        {"MASK", {.Start = RunMask}},
        {"SORT_RULE", {.Start = RunSortRule}},
        {"VISIBILITY", {.Start = RunVisibility}},
        {"PROXIMITY", {.Start = RunProximity}},
        {"DISFRAZ", {.Start = RunDisfraz}},
        {"ENABLE_EVENTS", {.Start = RunHearTaps}},
        {"DISABLE_EVENTS", {.Start = RunIgnoreTaps}},
        {"DESTROY_EVENTS", {.Start = RunIgnoreTaps}},
        {"MODIFY_SELF_FRIEND", {.Start = RunModifySelfFriend}},

        // Figures and rooms
        {"WALK", {.Start = RunWalk, .Ended = EndWalk}},
        {"SCENE", {.Start = RunScene, .Process = ProcessTransition, .Ended = EndScene}},
        {"CHARACTER", {.Start = RunCharacter}},
        {"CHARACTER_POSITION", {.Start = RunCharacterPosition}},
        {"POSITION", {.Start = RunPosition}},
        {"WATCH", {.Start = RunWatch}},
        {"EXPRESION", {.Start = RunExpresion}},
        {"FREEZE", {.Start = RunFreeze}},
        {"MOUSE_STATE", {.Start = RunMouseState}},

        // Words and windows
        {"PANEL", {.Start = RunPanel, .Ended = EndPanel}},
        {"DIALOG", {.Start = RunDialog, .Ended = EndDialog}},
        {"SCREEN", {.Start = RunScreen, .Process = ProcessScreen, .Ended = EndScreen}},
        {"XFILESTEXT", {.Start = RunXFilesText, .Process = ProcessXFilesText, .Ended = EndXFilesText}},
        {"DYNAMIC_TEXT", {.Start = RunDynamicText}},
        {"MENUSCENE", {.Start = RunMenuScene, .Ended = EndMenuScene}},
        {"MENU_INVENTORY", {.Start = RunMenuInventory, .Ended = EndMenuInventory}},
        {"MAP", {.Start = RunMap}},
        {"SETUP_BUTTON", {.Start = RunSetupButton}},
        {"HINT_BUTTON", {.Start = RunHintButton}},
        {"ADD_PREVIOUS_HINT_ACTIONS", {.Start = RunAddPreviousHintActions}},
        {"MORVELTE_SHOW_MASK", {.Start = RunPublisherMask}},
        {"LINK_YOUTUBE", {.Start = RunLinkVideoChannel}},

        // What the hero carries
        {"INVENTORY", {.Start = RunInventory}},
        {"INV_DRAG", {.Start = RunInvDrag}},

        // Sound, and what is waited for
        {"SOUND", {.Start = RunSound}},
        {"CHECK_EVENT", {.Start = RunCheckEvent}},
        {"CHECKTASK_ENABLE", {.Start = RunEnableEvent}},

        // The game as a whole
        {"FUNCTION", {.Start = RunFunction}},
        {"FINISH_GAME", {.Start = RunFinishGame}},
        {"REQUEST_AD", {.Start = RunRequestAd, .Process = ProcessRequestAd}},
        {"SHOW_AD", {.Start = RunShowAd, .Process = ProcessShowAd, .Ended = EndShowAd}},
        {"FRAME_RATE", {.Start = RunFrameRate}},
        {"PAUSE_GAME", {.Start = RunPauseGame, .Process = RunDummy}},
        {"EXIT_APPLICATION", {.Start = RunExitApplication}},
        {"SCORE_TIMER", {.Start = RunScoreTimer}},
        {"POOL", {.Start = RunPool}},
        {"DATA", {.Start = RunDummy}},
        {"TEST_MODE", {.Start = RunTestMode}},
        {"SHOW_VISIBILITY_LOG", {.Start = RunVisibilityLog}},
        {"WRITE_LOG", {.Start = RunWriteLog}},
    };
    static const Handler unknown;
    const auto found = handlers.find(type);
    return found == handlers.end() ? unknown : found->second;
}
