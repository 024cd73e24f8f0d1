/*
 * Connects the type word of a task with the code that runs it. Templates turn each handler
 * function, which takes its own task type, into a plain function on Task, and pair it with a
 * factory that creates that type. The table lists the words with their functions and allowed
 * actions; handlerOf finds an entry by its word, and isUnderstood checks a task's action and value
 * against it. Since the factory and the functions of an entry come from the same type, a task must
 * be run by the handler that created it.
 */
#include "task_kinds/handlers.h"

#include <algorithm>
#include <unordered_map>

#include "engine/words.h"
#include "task_kinds/transitions.h"

namespace {

// Declared without a body, because it is used only inside decltype: given a function that takes
// Kind&, its return type is Kind.
template <class Kind>
Kind takenBy(void (*)(Kind&));

// Wraps a function on Kind& as one on Task&. The cast is not checked at run time, so the task
// really has to be a Kind, which holds for tasks that the same handler made. The lambda captures
// nothing and can therefore become a plain function pointer.
template <class Kind, auto function>
constexpr void (*call)(Task&) = [](Task& task) { function(static_cast<Kind&>(task)); };
// A step that a kind leaves out becomes a null pointer instead of a wrapper, so a caller has to
// test it before calling.
template <class Kind>
constexpr void (*call<Kind, nullptr>)(Task&) = nullptr;

// The factory comes first, followed by the functions in the order given, which must match the
// order of the members of Handler. With no functions, as in handler<Task>, only the factory is
// filled in.
template <class Kind, auto... functions>
constexpr Handler handler = {
    [](TaskHead head) -> std::unique_ptr<Task> { return std::make_unique<Kind>(std::move(head)); },
    call<Kind, functions>...};

// The parameter type of a kind's first function is the type of its tasks.
template <auto start, auto process = nullptr, auto ended = nullptr>
constexpr Handler kind(std::string_view actions = {}) {
    // RunAction takes a Task&, so its kind creates plain Task objects, while RunDialog leads to
    // Conversing. The process and end functions must accept that type too, either directly or
    // through a base class, as EndAction and RunDummy do with Task&.
    Handler made = handler<decltype(takenBy(start)), start, process, ended>;
    made.Actions = actions;
    return made;
}

// --- every type word that a task can have, and its actions. Our rooms don't use all of them.

constexpr struct {
    std::string_view type;
    Handler handler;
} kinds[] = {
    // Flow, flags and variables
    {"DUMMY", kind<RunDummy>()},
    {"ACTION", kind<RunAction, nullptr, EndAction>("ADD DROP")},
    {"CONDITIONAL", kind<RunConditional>()},
    // VAR also accepts a variable's name as its action, which would hide every misspelt action: write SET.
    {"VAR",
     kind<RunVar>("SET INC DEC ADD ABS_DIFF SET_RANDOM CONCAT DELETE_LAST_CHAR REMOVE_SEMICOLON DELETE "
                  "SAVE_STOCK SAVE_ITEM_GRAPH_FRAME SAVE_DRAGGED_ITEM SAVE_CURRENT_SCENE "
                  "SAVE_CURRENT_CHARACTER SAVE_INVENTORY_VISIBLE SAVE_FAMILY_CURRENT_SCENE")},
    {"LUNCHER", kind<RunLuncher>()},
    {"DELAY", kind<RunDelay>()},
    {"FREE_FLOW", kind<RunFreeFlow>("START END")},
    {"FINISH_MAIN_FLOW", kind<RunFinishMainFlow>()},
    {"JUMP_FRIEND", kind<RunJumpFriend>()},
    {"WAIT_FOR_ACTION", kind<RunWaitForAction, ProcessWaitForAction>()},
    {"ITEM_RESTRICTION", kind<RunItemRestriction>("START END ADD DROP")},

    // Clips and items
    {"MOVIE", kind<RunMovie, ProcessMovie, EndMovie>(
                  "VISIBLE GOTOANDSTOP GOTOANDPLAY PLAY STOP ALPHA ALPHA_TWEEN ALPHA_DIRECT ROTATE_TWEEN "
                  "ROTATE_DIRECT ORIENTATION BRING_FORWARD SEND_BACKWARD HIDE_AUXILIAR")},
    {"ITEM",
     kind<RunItem, ProcessItem, EndItem>(
         "VISIBLE INFO GRAPH_FRAME GOTOANDSTOP GOTOANDPLAY GOTOANDSTOPMC GOTOANDPLAYMC PLAY STOP ALPHA "
         "ORIENTATION SINCRO RESIZE_DIRECT RESIZE_TWEEN RESTORE_VISUAL_PROPERTIES BRING_FORWARD "
         "SEND_BACKWARD ALWAYS_FORWARD ALWAYS_BACKWARD ALWAYS_WALKABLE BLOCK_BASE FREE_BASE CHANGE_OWNER "
         "FORCE_OWNER MOUSE_ENABLED MOUSE_DISABLED DROP_ENABLED DROP_DISABLED")},
    {"MOVE", kind<RunMove, ProcessMove, EndMove>("ITEM MOVIE CHARACTER")},
    {"ZOOM", kind<RunZoom, ProcessZoom, EndZoom>("DIRECT TWEEN RESET TWEEN_RESET")},
    {"VISIBILITY", kind<RunVisibility>("ENABLED DISABLED PROCESS")},
    {"ENABLE_EVENTS", kind<RunAnswerTaps>()},
    {"DISABLE_EVENTS", kind<RunIgnoreTaps>()},
    {"DESTROY_EVENTS", kind<RunIgnoreTaps>()},
    {"ALIGN", kind<RunAlign>("X Y XY POSITION_ITEM POSITION_MOVIE_CHAR")},
    {"MASK", kind<RunMask>("START END")},
    {"SORT_RULE", kind<RunSortRule>("STATE PROCESS")},
    {"DISFRAZ", kind<RunDisfraz>()},
    {"MODIFY_SELF_FRIEND", kind<RunModifySelfFriend>("ROLLMSG")},

    // Characters and rooms
    {"WALK", kind<RunWalk, nullptr, EndWalk>("MOUSE TARGET ITEM MOVIE CHARACTER")},
    {"SCENE",
     kind<RunScene, ProcessTransition, EndScene>(
         "CHANGE CHANGE_PREVIOUS CHANGE_ACTIVATED CHANGE_FAMILY CHANGE_MUSIC RESUME_MUSIC STOP_MUSIC "
         "CANCEL_FAMILY_CURRENT_SCENE_CALL_INTRO")},
    {"CHARACTER", kind<RunCharacter>("ACTIVATE CHANGE_SCENE STOP_WALK WALK_ALIAS PROXIMITY_ENABLED "
                                     "PROXIMITY_DISABLED ALWAYS_FORWARD|ALWAYS_BACKWARD=START|END")},
    {"POSITION", kind<RunPosition>("DYNAMIC")},
    {"WATCH", kind<RunWatch>("ITEM MOVIE CHARACTER")},
    {"EXPRESION", kind<RunExpresion>("LOCK UNLOCK")},
    {"MOUSE_STATE",
     kind<RunMouseState>("ENABLED DISABLED DISABLED_TOTAL CHARACTER_ENABLED CHARACTER_DISABLED "
                         "CHARACTER_DISABLED_TOTAL WALK|MENUSCENE|INVENTORY|TOTAL=ENABLED|DISABLED")},
    {"PROXIMITY", kind<RunProximity>("ENABLED DISABLED CHARACTER_ENABLED CHARACTER_DISABLED")},
    {"CHARACTER_POSITION", kind<RunCharacterPosition>("FRONT BACK")},
    {"FREEZE", kind<RunFreeze>("START END")},

    // Words and windows
    {"PANEL", kind<RunPanel, nullptr, EndPanel>("# ASINCRONO CANCEL CANCEL_MAIN CANCEL_FREE")},
    {"DIALOG", kind<RunDialog, nullptr, EndDialog>()},
    {"SCREEN", kind<RunScreen, ProcessScreen, EndScreen>("START END")},
    {"MENUSCENE", kind<RunMenuScene, nullptr, EndMenuScene>()},
    {"MENU_INVENTORY", kind<RunMenuInventory, nullptr, EndMenuInventory>()},
    {"MAP", kind<RunMap>("SHOW SHOW_X UPDATE SHOW_UPDATE")},
    {"HINT_BUTTON", kind<RunHintButton>("SHOW HIDE")},
    {"ADD_PREVIOUS_HINT_ACTIONS", kind<RunAddPreviousHintActions>()},
    {"XFILESTEXT", kind<RunXFilesText, ProcessXFilesText, EndXFilesText>()},
    {"DYNAMIC_TEXT", kind<RunDynamicText>("SET CONCAT CLEAR")},
    {"SETUP_BUTTON", kind<RunSetupButton>("SHOW HIDE")},
    {"MORVELTE_SHOW_MASK", kind<RunPublisherMask>("SMALL LARGE HIDE_ALL")},
    {"LINK_YOUTUBE", kind<RunLinkVideoChannel>("URL")},

    // What the hero carries
    {"INVENTORY",
     kind<RunInventory>("ITEM|TARGET|DRAG|REAL_TARGET=ADD|DROP|HOLD_UP|MOVE_FIRST SELECT VISIBLE "
                        "ONE_ROW TWO_ROWS DISPLAY_OWNER REFRESH DROP_ALL UNSELECT "
                        "SELECT_LAST_DRAGGED")},
    {"INV_DRAG", kind<RunInvDrag>("ITEM")},

    // Sounds and events
    {"SOUND", kind<RunSound>("SINCRONO ASINCRONO STOP SCENE_VOLUME")},
    {"CHECK_EVENT", kind<RunCheckEvent>("TIMER HIT_CHAR HIT_MOVIE HIT_MOVIE_RECT MATCH_FRAME HIT_MOVIE_FRAME "
                                        "X_VALUE HAVE_ACTION FAMILY_COMPLETE")},
    {"CHECKTASK_ENABLE", kind<RunEnableEvent>()},

    // The game as a whole
    {"FUNCTION",
     kind<RunFunction>("CUSTOM SHOWSKIP HIDESKIP SHOWMAP STOPALLSOUNDS SWAP_DEPTHS ORDER_DEPTHS")},
    {"FINISH_GAME", kind<RunFinishGame>()},
    {"REQUEST_AD", kind<RunRequestAd, ProcessRequestAd, EndShowAd>()},
    {"SHOW_AD", kind<RunShowAd, ProcessShowAd, EndShowAd>()},
    {"FRAME_RATE", kind<RunFrameRate>()},
    {"PAUSE_GAME", kind<RunPauseGame, RunDummy>()},
    {"EXIT_APPLICATION", kind<RunExitApplication>()},
    {"SCORE_TIMER", kind<RunScoreTimer>("START STOP")},
    {"POOL", kind<RunPool>("STATE COUNTER_STATE")},
    {"DATA", kind<RunDummy>("REMOVE")},
    {"TEST_MODE", kind<RunTestMode>()},
    {"SHOW_VISIBILITY_LOG", kind<RunVisibilityLog>()},
    {"WRITE_LOG", kind<RunWriteLog>()},
};

bool isAmong(std::string_view words, std::string_view word) {
    // Compares whole words, so START does not match a list that has only RESTART.
    const std::vector<std::string> all = split(words, '|');
    return std::ranges::find(all, word) != all.end();
}

}  // namespace

const Handler& handlerOf(std::string_view type) {
    // Built on the first call and not changed afterwards, so the references handed out stay valid.
    // The keys are views of string literals, which last as long as the program.
    static const auto handlers = [] {
        std::unordered_map<std::string_view, Handler> all;
        for (const auto& each : kinds) all.emplace(each.type, each.handler);
        return all;
    }();
    const auto found = handlers.find(type);
    // An unknown type is not an error here: it gets a handler that creates a plain Task and has no
    // functions or actions. Both branches are lasting objects of the same type, so the returned
    // reference does not point to a temporary.
    return found == handlers.end() ? handler<Task> : found->second;
}

bool isUnderstood(const Task& task) {
    // A task without an action passes whatever its type, even an unknown one.
    if (task.Action.empty()) return true;
    for (const std::string& entry : split(handlerOf(task.Tipo).Actions, ' ')) {
        // Without = the search gives npos, which min turns into the length, so the whole entry is
        // actions. In ALWAYS_FORWARD|ALWAYS_BACKWARD=START|END the sign is at 30: the first 30
        // characters are the actions, and the values begin at 31.
        const size_t values = std::min(entry.find('='), entry.size());
        // PANEL has such an entry, so an action of 3 is accepted there although no list contains
        // it.
        if (entry == "#" && readNumber(task.Action)) return true;
        // The first entry that names the action settles the answer. ALWAYS_FORWARD with the value
        // STOP is refused at once, without trying later entries; an entry that lists no values
        // accepts any value.
        if (isAmong(std::string_view(entry).substr(0, values), task.Action))
            return values == entry.size() ||
                   isAmong(std::string_view(entry).substr(values + 1), task.val.text());
    }
    return false;
}
