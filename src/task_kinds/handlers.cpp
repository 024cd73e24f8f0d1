#include "task_kinds/handlers.h"

#include <unordered_map>

#include "task_kinds/transitions.h"

namespace {

template <class Kind>
Kind takenBy(void (*)(Kind&));

template <class Kind, auto function>
constexpr void (*call)(Task&) = [](Task& task) { function(static_cast<Kind&>(task)); };
template <class Kind>
constexpr void (*call<Kind, nullptr>)(Task&) = nullptr;

template <class Kind, auto... functions>
constexpr Handler handler = {
    [](TaskHead head) -> std::unique_ptr<Task> { return std::make_unique<Kind>(std::move(head)); },
    call<Kind, functions>...};

// Tasks of a kind are what its first function takes.
template <auto start, auto process = nullptr, auto ended = nullptr>
constexpr Handler kind = handler<decltype(takenBy(start)), start, process, ended>;

}  // namespace

// Every type word that a task can bear, by topic. What no room names is for other games of this engine.
const Handler& handlerOf(std::string_view type) {
    static const std::unordered_map<std::string_view, Handler> handlers = {
        // Time and turns
        {"DUMMY", kind<RunDummy>},
        {"ACTION", kind<RunAction, nullptr, EndAction>},
        {"CONDITIONAL", kind<RunConditional>},
        {"VAR", kind<RunVar>},
        {"LUNCHER", kind<RunLuncher>},
        {"DELAY", kind<RunDelay>},
        {"FREE_FLOW", kind<RunFreeFlow>},
        {"FINISH_MAIN_FLOW", kind<RunFinishMainFlow>},
        {"JUMP_FRIEND", kind<RunJumpFriend>},
        {"WAIT_FOR_ACTION", kind<RunWaitForAction, ProcessWaitForAction>},
        {"ITEM_RESTRICTION", kind<RunItemRestriction>},

        // Clips and things
        {"MOVIE", kind<RunMovie, ProcessMovie, EndMovie>},
        {"ITEM", kind<RunItem, ProcessItem, EndItem>},
        {"MOVE", kind<RunMove, ProcessMove, EndMove>},
        {"ZOOM", kind<RunZoom, ProcessZoom, EndZoom>},
        {"ALIGN", kind<RunAlign>},
        {"MASK", kind<RunMask>},
        {"SORT_RULE", kind<RunSortRule>},
        {"VISIBILITY", kind<RunVisibility>},
        {"PROXIMITY", kind<RunProximity>},
        {"DISFRAZ", kind<RunDisfraz>},
        {"ENABLE_EVENTS", kind<RunHearTaps>},
        {"DISABLE_EVENTS", kind<RunIgnoreTaps>},
        {"DESTROY_EVENTS", kind<RunIgnoreTaps>},
        {"MODIFY_SELF_FRIEND", kind<RunModifySelfFriend>},

        // Figures and rooms
        {"WALK", kind<RunWalk, nullptr, EndWalk>},
        {"SCENE", kind<RunScene, ProcessTransition, EndScene>},
        {"CHARACTER", kind<RunCharacter>},
        {"CHARACTER_POSITION", kind<RunCharacterPosition>},
        {"POSITION", kind<RunPosition>},
        {"WATCH", kind<RunWatch>},
        {"EXPRESION", kind<RunExpresion>},
        {"FREEZE", kind<RunFreeze>},
        {"MOUSE_STATE", kind<RunMouseState>},

        // Words and windows
        {"PANEL", kind<RunPanel, nullptr, EndPanel>},
        {"DIALOG", kind<RunDialog, nullptr, EndDialog>},
        {"SCREEN", kind<RunScreen, ProcessScreen, EndScreen>},
        {"XFILESTEXT", kind<RunXFilesText, ProcessXFilesText, EndXFilesText>},
        {"DYNAMIC_TEXT", kind<RunDynamicText>},
        {"MENUSCENE", kind<RunMenuScene, nullptr, EndMenuScene>},
        {"MENU_INVENTORY", kind<RunMenuInventory, nullptr, EndMenuInventory>},
        {"MAP", kind<RunMap>},
        {"SETUP_BUTTON", kind<RunSetupButton>},
        {"HINT_BUTTON", kind<RunHintButton>},
        {"ADD_PREVIOUS_HINT_ACTIONS", kind<RunAddPreviousHintActions>},
        {"MORVELTE_SHOW_MASK", kind<RunPublisherMask>},
        {"LINK_YOUTUBE", kind<RunLinkVideoChannel>},

        // What the hero carries
        {"INVENTORY", kind<RunInventory>},
        {"INV_DRAG", kind<RunInvDrag>},

        // Sound, and what is waited for
        {"SOUND", kind<RunSound>},
        {"CHECK_EVENT", kind<RunCheckEvent>},
        {"CHECKTASK_ENABLE", kind<RunEnableEvent>},

        // The game as a whole
        {"FUNCTION", kind<RunFunction>},
        {"FINISH_GAME", kind<RunFinishGame>},
        {"REQUEST_AD", kind<RunRequestAd, ProcessRequestAd, EndShowAd>},
        {"SHOW_AD", kind<RunShowAd, ProcessShowAd, EndShowAd>},
        {"FRAME_RATE", kind<RunFrameRate>},
        {"PAUSE_GAME", kind<RunPauseGame, RunDummy>},
        {"EXIT_APPLICATION", kind<RunExitApplication>},
        {"SCORE_TIMER", kind<RunScoreTimer>},
        {"POOL", kind<RunPool>},
        {"DATA", kind<RunDummy>},
        {"TEST_MODE", kind<RunTestMode>},
        {"SHOW_VISIBILITY_LOG", kind<RunVisibilityLog>},
        {"WRITE_LOG", kind<RunWriteLog>},
    };
    const auto found = handlers.find(type);
    return found == handlers.end() ? handler<Task> : found->second;
}
