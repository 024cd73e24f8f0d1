#include "task_kinds/handlers.h"

#include <unordered_map>

#include "tasks/task.h"

// Every type word that a task can bear, by topic. Words without functions are known, but nothing in the game
// needs them yet.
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
        {"FINISH_MAIN_FLOW", {}},
        {"JUMP_FRIEND", {}},
        {"WAIT_FOR_ACTION", {}},
        {"ITEM_RESTRICTION", {.Start = RunItemRestriction}},

        // Clips and things
        {"MOVIE", {.Start = RunMovie, .Process = ProcessMovie, .Ended = EndMovie}},
        {"ITEM", {.Start = RunItem, .Process = ProcessItem, .Ended = EndItem}},
        {"MOVE", {.Start = RunMove, .Process = ProcessMove, .Ended = EndMove}},
        {"ZOOM", {.Start = RunZoom, .Process = ProcessZoom}},
        {"ALIGN", {}},
        {"MASK", {.Start = RunMask}},
        {"SORT_RULE", {}},
        {"VISIBILITY", {.Start = RunVisibility}},
        {"PROXIMITY", {}},
        {"DISFRAZ", {}},
        {"ENABLE_EVENTS", {.Start = RunHearTaps}},
        {"DISABLE_EVENTS", {.Start = RunIgnoreTaps}},
        {"DESTROY_EVENTS", {.Start = RunIgnoreTaps}},
        {"MODIFY_SELF_FRIEND", {}},

        // Figures and rooms
        {"WALK", {.Start = RunWalk, .Ended = EndWalk}},
        {"SCENE", {.Start = RunScene, .Ended = EndScene}},
        {"CHARACTER", {.Start = RunCharacter}},
        {"CHARACTER_POSITION", {}},
        {"POSITION", {.Start = RunPosition}},
        {"WATCH", {}},
        {"EXPRESION", {}},
        {"FREEZE", {.Start = RunFreeze}},
        {"MOUSE_STATE", {.Start = RunMouseState}},

        // Words and windows
        {"PANEL", {.Start = RunPanel, .Ended = EndPanel}},
        {"DIALOG", {.Start = RunDialog, .Ended = EndDialog}},
        {"SCREEN", {.Start = RunScreen, .Process = ProcessScreen, .Ended = EndScreen}},
        {"XFILESTEXT", {.Start = RunXFilesText, .Process = ProcessXFilesText, .Ended = EndXFilesText}},
        {"DYNAMIC_TEXT", {}},
        {"MENUSCENE", {.Start = RunMenuScene, .Ended = EndMenuScene}},
        {"MENU_INVENTORY", {.Start = RunMenuInventory, .Ended = EndMenuInventory}},
        {"MAP", {.Start = RunMap}},
        {"SETUP_BUTTON", {}},
        {"HINT_BUTTON", {.Start = RunHintButton}},
        {"ADD_PREVIOUS_HINT_ACTIONS", {.Start = RunAddPreviousHintActions}},
        {"MORVELTE_SHOW_MASK", {}},
        {"LINK_YOUTUBE", {}},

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
        {"REQUEST_AD", {.Start = RunRequestAd}},
        {"SHOW_AD", {.Start = RunDummy}},
        {"FRAME_RATE", {}},
        {"PAUSE_GAME", {}},
        {"EXIT_APPLICATION", {}},
        {"SCORE_TIMER", {}},
        {"POOL", {}},
        {"DATA", {}},
        {"TEST_MODE", {}},
        {"SHOW_VISIBILITY_LOG", {}},
        {"WRITE_LOG", {}},
    };
    static const Handler unknown;
    const auto found = handlers.find(type);
    return found == handlers.end() ? unknown : found->second;
}
