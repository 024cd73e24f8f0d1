/*
 * Lays a panel of buttons over the game and joins it to the engine through listeners and hooks,
 * which the destructor takes off again. At each frame follow() shows or hides the panel, notes the
 * current room and refreshes what is shown. A press decides whether the tools or the game get the
 * tap; the release then runs the button. Texts open in one page, either renewed at each refresh,
 * through read(), or fixed, through tell().
 */
#include "test_tools/test_tools.h"

#include <algorithm>
#include <cstdio>
#include <optional>
#include <utility>

#include "characters/walk_grids.h"
#include "dialogs/balloons.h"
#include "engine/document.h"
#include "engine/engine.h"
#include "engine/log.h"
#include "engine/progress.h"
#include "engine/storage.h"
#include "shell/options_menu.h"
#include "shell/pause.h"
#include "shell/pointer.h"
#include "tasks/kinds.h"
#include "tasks/task_slots.h"
#include "tasks/watchers.h"
#include "test_tools/areas.h"
#include "test_tools/bug_report.h"
#include "test_tools/log_codes.h"
#include "world/world.h"

// Listening and unlistening must use the same name.
static constexpr const char* listener = "test tools";

// The listeners and hooks keep `this`, so the object must stay where it is while they are set, and
// the engine must outlive it, as the destructor still uses it.
TestTools::TestTools(Engine& game) : engine(game), tools(game.stage.make("mcTestTools", "mcTestTools")) {
    engine.document.TestVersion = engine.document.ShowTaskLog = engine.document.SaveLogFile = true;
    Clip root = engine.stage.root();  // the game adds its listeners later, so it gets each tap later
    root.listen(On::enterFrame, listener, [this](const Event&) { follow(); });
    root.listen(On::pointerDown, listener, [this](const Event&) { onPress(); });
    root.listen(On::pointerUp, listener, [this](const Event&) { onRelease(); });
    // Steps enter the log as codes; inWords below gives a line's readable form.
    engine.log.onStep = [this](const Friend& record, const Task* task, bool starts) {
        engine.log.Trace(stepCode(record, task, starts));
    };
    engine.log.inWords = [this](const std::string& line) { return ExpandLogCode(engine, line); };
    engine.options.ReportFault = [this] { writeReport(); };
}

TestTools::~TestTools() {
    Clip root = engine.stage.root();
    for (const On event : {On::enterFrame, On::pointerDown, On::pointerUp}) root.unlisten(event, listener);
    engine.log.onStep = {};
    engine.log.inWords = {};
    engine.options.ReportFault = {};
    root.remove(tools);
}

// --- what shows

void TestTools::follow() {
    Clip root = engine.stage.root();
    const bool inGame = root.label() == "BeginGame" && engine.progress.GameState != Progress::GameStateIntro;
    tools.setVisible(inGame);
    if (!inGame) return;
    // Done at each frame, so the panel returns if it has lost its place under the root and stays
    // above clips added since.
    if (tools.parent() != root) root.add(tools);
    tools.toTop();
    // The exchange stores the new room and returns the old one, so the map is drawn once per
    // change. It stands before the test of TestMode because the room must be noted in either case:
    // refresh() and onPress() read it.
    if (std::exchange(room, engine.world.curScene) != engine.world.curScene && engine.document.TestMode)
        engine.grids.DrawTerrainMap();
    refresh();
}

void TestTools::refresh() {
    // Frame 2 is the lit one. Buttons without isOn keep the frame they have.
    for (const Button& button : buttons())
        if (button.isOn) clipOf(button).child("mcFondo").goTo(button.isOn(*this) ? 2 : 1, Then::stop);

    const Item* pointed = engine.pointer.thingAt(engine.stage.pointer());
    tools.child("mcButtons").child("txtWhere").setText(pointed ? pointed->ID : room->Name);
    // Cleared each time, so that drawings don't pile up and the last one goes away when seesAreas
    // is switched off.
    tools.child("mcAreas").clearDrawing();
    if (seesAreas) drawAreas(engine, tools.child("mcAreas"));
    showCountdown();
    if (open) page.Update(open(*this));
}

// Shows the frames left of the countdown's current second, or of a text spoken beside the main friend.
void TestTools::showCountdown() {
    // Searched anew at each refresh, so it is null once no countdown waits. If several match, the
    // last one found is used.
    TimerTask = nullptr;
    for (const Scene* scene : engine.watchers.EventScenes)
        for (Watching* task : scene->EventTasks)
            if (task->Waiting && task->TimerState != "S") TimerTask = task;
    // A delay of 10 with 3 frames gone leaves 6. The last frame gives 0, and below that no text
    // counts as being said. A spoken text goes before the countdown, which with 10 frames counted
    // would show 15.
    int left = engine.balloons.curDelayFreeFlow - engine.balloons.curDelayTextoFreeFlow - 1;
    const bool isSaid = engine.tasks.PanelTaskFreeFlow && left >= 0;
    if (!isSaid) left = TimerTask ? 25 - TimerTask->TimerFrameCounter : 0;

    Clip window = tools.child("mcCountdown");
    window.setVisible(TimerTask || isSaid);
    window.child("mcTimerB").child("txtTimer").setText(std::to_string(left));
    // The window may be open just for a spoken text; then there is no task for these buttons to
    // act on.
    window.child("btnTimerAlcanzar").setVisible(TimerTask);
    window.child("btnTimerPausar").setVisible(TimerTask && TimerTask->TimerState == "E");
    window.child("btnTimerContinuar").setVisible(TimerTask && TimerTask->TimerState == "P");
}

// --- taps on the buttons, which don't reach what lies below

void TestTools::onPress() {
    const Point pointer = engine.stage.pointer();
    // Cleared before the test for visibility, so that hidden tools don't keep an earlier claim.
    // The value lasts until the next press, and onRelease() relies on it.
    engine.pointer.TakenByTools = false;
    if (!tools.visible()) return;
    for (const char* part : {"btnTestTools", "mcButtons", "mcPage", "mcCountdown"})
        if (const Clip clip = tools.child(part); clip.visible() && clip.boundsContain(pointer))
            engine.pointer.TakenByTools = true;
    // A press that goes past the tools is logged with the room's index, as in "SD;7".
    if (!engine.pointer.TakenByTools) engine.log.Trace("SD;" + std::to_string(room->Index));
}

void TestTools::onRelease() {
    // A press that began in the room and ends over a button doesn't run it.
    if (!engine.pointer.TakenByTools) return;
    const Point pointer = engine.stage.pointer();
    const auto isHit = [&](Clip clip) {
        // The parent is tested too, since a button in a closed group may itself still be visible.
        return clip.visible() && clip.parent().visible() && clip.boundsContain(pointer);
    };
    const auto hit =
        std::ranges::find_if(buttons(), [&](const Button& button) { return isHit(clipOf(button)); });
    if (isHit(tools.child("btnTestTools")))
        tools.child("mcButtons").setVisible(!tools.child("mcButtons").visible());
    else if (hit != buttons().end())
        hit->press(*this);
    // Shows the effect of the tap at once, without waiting for the next frame.
    refresh();
}

// The table doesn't say which group a button is in, so the groups are tried in turn; a clip that
// isn't found tests as false.
Clip TestTools::clipOf(const Button& button) const {
    for (const char* part : {"mcButtons", "mcPage"})
        if (const Clip clip = tools.child(part).child(button.name)) return clip;
    return tools.child("mcCountdown").child(button.name);
}

// --- reading

void TestTools::read(Text text) {
    // The function itself marks which text is open: toggle and shows compare this pointer. The
    // page is renewed later, but the clipboard keeps the text of this moment.
    open = text;
    page.Open(tools.child("mcPage"), text(*this), true);
    engine.stage.setClipboard(text(*this));  // to be pasted elsewhere
}

void TestTools::tell(std::string words) {
    message = std::move(words);
    // A lambda that captures can't become a Text, so the words are kept in a member. As this
    // pointer matches no text button, those go dark.
    open = [](const TestTools& tools) { return tools.message; };
    page.Open(tools.child("mcPage"), message, false);
}

void TestTools::close() {
    open = nullptr;
    tools.child("mcPage").hide();
}

// The game is also saved, beside the report. If it was being played, it goes on.
void TestTools::writeReport() {
    const int state = engine.progress.GameState;
    engine.pause.SaveAtOnce();
    // Restarts only if saving changed the state, so a game that was already paused stays paused.
    if (engine.progress.GameState != state) engine.pause.RestartGame();

    const Stage::Date now = engine.stage.date();
    char name[64];
    // Padded with zeros, so that names within a year sort by time.
    std::snprintf(name, sizeof name, "bug_report_%d-%02d-%02d_%02d-%02d-%02d.txt", now.year, now.month,
                  now.day, now.hours, now.minutes, now.seconds);
    const std::string report = BugReport(engine), &folder = engine.storage.SlotFolder;
    const bool written = engine.storage.WriteFile(folder, name, report);
    tell((written ? "Written to " + folder + "/" + name + " on the desktop" : "No file could be written") +
         ". The report is also in the clipboard.");
    engine.stage.setClipboard(report);
}

void TestTools::readReport() {
    const std::optional<std::string> report = ReadBugReport(engine, engine.stage.clipboard());
    if (!report)
        return tell("ERROR: the clipboard holds no report, or a damaged one. Copy a whole report first.");
    engine.stage.setClipboard(*report);
    tell(*report);
}
