/*
 * Ties the name of each button's clip to a function that acts on the game and, where the button
 * switches something, to one that tells if it is on. TestTools calls the first when a tap ends on
 * the button, and the second at every refresh to light it. Most state is kept in the engine and
 * read back from there, so a button also shows changes made elsewhere. The text functions build
 * their text anew at each call, which lets an open page follow the game.
 */
#include <string>

#include "characters/depth.h"
#include "characters/walk_grids.h"
#include "engine/document.h"
#include "engine/engine.h"
#include "engine/log.h"
#include "engine/progress.h"
#include "inventory/inventario.h"
#include "shell/frame_loop.h"
#include "shell/pause.h"
#include "task_kinds/scheduler.h"
#include "tasks/kinds.h"
#include "tasks/task_slots.h"
#include "test_tools/log_codes.h"
#include "test_tools/test_tools.h"
#include "world/flags.h"
#include "world/input_blocks.h"
#include "world/variables.h"

// What each button does.

namespace {

// The setting is a template argument because the table holds plain function pointers, which can't
// carry a captured value. So each setting gets a function of its own.
template <bool Document::*setting>
bool isSet(const TestTools& tools) {
    return tools.engine.document.*setting;
}
template <bool Document::*setting>
void flip(TestTools& tools) {
    tools.engine.document.*setting = !isSet<setting>(tools);
}

// FastTestingSkipAnimations has no effect on this answer unless FastTesting is on as well.
bool skipsAnimations(const TestTools& tools) {
    return tools.engine.document.FastTesting && tools.engine.document.FastTestingSkipAnimations;
}
// Flips what skipsAnimations() answers, not the stored flag. If the flag is on but FastTesting is
// off, the answer is false, so a tap keeps the flag on and turns FastTesting on. Switching off
// leaves FastTesting as it is.
void toggleAnimations(TestTools& tools) {
    Document& document = tools.engine.document;
    document.FastTestingSkipAnimations = !skipsAnimations(tools);
    if (document.FastTestingSkipAnimations) document.FastTesting = true;
}

template <int framesASecond>
void setSpeed(TestTools& tools) {
    tools.engine.loop.TestFrameRate = framesASecond;
    tools.engine.loop.SetFrameRate(framesASecond);
}
// Compares with the rate in progress, not with TestFrameRate, so at a rate without a button none
// is lit.
template <int framesASecond>
bool hasSpeed(const TestTools& tools) {
    return tools.engine.progress.GameFrameRate == framesASecond;
}

// A finished game doesn't count as playing, even if GameState still says so: breakOff() then does
// nothing, and togglePause() takes its other branch.
bool isPlaying(const TestTools& tools) {
    return tools.engine.progress.GameState == Progress::GameStatePlaying && !tools.engine.GameOver;
}
bool isPaused(const TestTools& tools) { return tools.engine.progress.GameState == Progress::GameStatePaused; }

// Pauses without the menu, which would cover the room.
void togglePause(TestTools& tools) {
    if (isPlaying(tools))
        tools.engine.pause.PauseGame();
    else
        tools.engine.pause.RequestPause();
}

// Aborts the main friend, which keeps the player waiting; if there is none, all others.
void breakOff(TestTools& tools) {
    if (!isPlaying(tools)) return;
    TaskSlots& tasks = tools.engine.tasks;
    tasks.CanceledDelayFriend = tasks.curFlowFriend;
    tools.engine.scheduler.AbortAll(tasks.curFlowFriend);
}

// Goes through the grids instead of flip(). While TestMode is on, follow() draws the map again
// when the room changes.
void toggleFloor(TestTools& tools) { tools.engine.grids.SetTestMode(!tools.engine.document.TestMode); }

Clip balloon(const TestTools& tools) { return tools.engine.stage.root().child("mcPopUp"); }
bool seesBalloons(const TestTools& tools) { return balloon(tools).alpha() > 0; }
// The first balloon decides for all three, which keeps them in step: if it is at 0, all go to 1,
// whatever the others had. Only the alpha changes; the visible flag is left alone.
void toggleBalloons(TestTools& tools) {
    const double alpha = seesBalloons(tools) ? 0 : 1;
    for (const char* name : {"mcPopUp", "mcPopUp2", "mcPopUp3"})
        tools.engine.stage.root().child(name).setAlpha(alpha);
}

Clip groundOfBar(const TestTools& tools) { return tools.engine.stage.root().child("mcFondoInventario"); }
bool seesBar(const TestTools& tools) { return groundOfBar(tools).alpha() > 0; }
// The ground of the bar decides, and the boxes follow it, as with the balloons.
void toggleBar(TestTools& tools) {
    const double alpha = seesBar(tools) ? 0 : 1;
    groundOfBar(tools).setAlpha(alpha);
    for (Inventario::Box& box : tools.engine.inventory.Boxes) box.clip.setAlpha(alpha);
}

// --- the texts to read

std::string logText(const TestTools& tools) {
    std::string text;
    // Goes line by line, since ExpandLogCode() looks for a code only at the start of what it gets.
    for (const std::string& line : tools.engine.log.lines) text += ExpandLogCode(tools.engine, line) + "\n";
    return text;
}
std::string orderText(const TestTools& tools) {
    // Sorts first, so that the text tells the present order. A const TestTools allows this because
    // its engine is a reference to a non-const Engine.
    tools.engine.depth.sortDepths();
    return tools.engine.depth.DescribeOrder();
}
std::string flagsText(const TestTools& tools) { return tools.engine.flags.DumpActions(); }
std::string variablesText(const TestTools& tools) { return tools.engine.variables.DumpVars(); }
std::string blocksText(const TestTools& tools) { return tools.engine.blocks.DescribeMouseState(); }

}  // namespace

// The table is static, so the span stays valid after the return, and spans from separate calls can
// be compared. If clips overlap, the earlier row gets the tap.
std::span<const TestTools::Button> TestTools::buttons() {
    // The three timer buttons use TimerTask without a test. They rely on showCountdown(), which
    // hides them while it is null, and on onRelease(), which passes over hidden clips. btnShowVis
    // uses tell(), so its text stays as it was at the tap, while the texts given to toggle are
    // renewed at each refresh.
    static constexpr Button all[] = {
        {"btn1FPS", setSpeed<1>, hasSpeed<1>},
        {"btn5FPS", setSpeed<5>, hasSpeed<5>},
        {"btn10FPS", setSpeed<10>, hasSpeed<10>},
        {"btn25FPS", setSpeed<25>, hasSpeed<25>},
        {"btn50FPS", setSpeed<50>, hasSpeed<50>},
        {"btn150FPS", setSpeed<150>, hasSpeed<150>},
        {"btnPauseGame", togglePause, isPaused},
        {"btnAbortFlow", breakOff},
        {"btnFastTesting", flip<&Document::FastTesting>, isSet<&Document::FastTesting>},
        {"btnFastAnimations", toggleAnimations, skipsAnimations},
        {"btnFastPanel", flip<&Document::FastPanels>, isSet<&Document::FastPanels>},

        {"btnTimerPausar", [](TestTools& tools) { PauseTimer(*tools.TimerTask); }},
        {"btnTimerContinuar", [](TestTools& tools) { StartTimer(*tools.TimerTask); }},
        {"btnTimerAlcanzar", [](TestTools& tools) { tools.TimerTask->TimerCounter = 0; }},

        {"btnShowMap", toggleFloor, isSet<&Document::TestMode>},
        {"btnShowAux", [](TestTools& tools) { tools.seesAreas = !tools.seesAreas; },
         [](const TestTools& tools) { return tools.seesAreas; }},
        {"btnShowVis", [](TestTools& tools) { tools.tell(orderText(tools)); }},
        {"btnShowPanel", toggleBalloons, seesBalloons},
        {"btnShowInv", toggleBar, seesBar},

        {"btnShowLog", toggle<logText>, shows<logText>},
        {"btnShowActions", toggle<flagsText>, shows<flagsText>},
        {"btnShowVars", toggle<variablesText>, shows<variablesText>},
        {"btnShowMouse", toggle<blocksText>, shows<blocksText>},
        {"mcCloseLog", [](TestTools& tools) { tools.close(); }},
        {"mcScrollUpLog", [](TestTools& tools) { tools.page.ScrollUp(); }},
        {"mcScrollDownLog", [](TestTools& tools) { tools.page.ScrollDown(); }},

        {"mcCopyGameData", [](TestTools& tools) { tools.writeReport(); }},
        {"mcProcessClipboard", [](TestTools& tools) { tools.readReport(); }},
    };
    return all;
}
