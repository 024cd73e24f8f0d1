/*
 * Sends the release of a tap to the one place that should act on it. OnPointerUp first asks
 * windowHears whether what is in front reacts yet, judged by the press in `pressed` and
 * `pressedAt` and by what lookAtWindow keeps in `window`. Then taken looks the pointer up in a
 * table: onTheLastPage in the end scene, `always` before the checks on the state of the game,
 * inPlay from release. What no table takes goes to the title or, in play, on to the bar and the
 * room.
 */
#include <cmath>
#include <sstream>
#include <utility>

#include "dialogs/adverts.h"
#include "dialogs/block_admin.h"
#include "dialogs/hints.h"
#include "dialogs/screens.h"
#include "dialogs/tips.h"
#include "engine/engine.h"
#include "engine/progress.h"
#include "inventory/inventario.h"
#include "inventory/menus.h"
#include "shell/options_menu.h"
#include "shell/pause.h"
#include "shell/pointer.h"
#include "shell/title.h"
#include "task_kinds/scheduler.h"
#include "tasks/task_slots.h"
#include "world/music.h"

// Where a release goes. The tables are read from top to bottom: the first line whose window is shown and
// whose button is under the pointer counts. A line without buttons takes every other tap while its window is
// shown.

namespace {

// Without `does`, a line only blocks: the release counts as taken, nothing happens, and whatever
// would be tried after the table doesn't get it.
struct Line {
    const char* window;  // "": a button over everything, which counts unless it is faded
    const char* buttons;
    void (*does)(Engine&, Clip button) = nullptr;
    bool exact = false;  // as it is drawn, not the rectangle around it
};

// A line that blocks must follow the buttons of its window, or they could no longer be reached.
// mcSetupGame stands first and so works over the windows below it, while mcSkipIntroText stands
// last and gives way to them.
constexpr Line always[] = {
    {"", "mcSetupGame", [](Engine& engine, Clip) { engine.pause.RequestPause(); }},
    {"mcTestAd", "mcCompleted", [](Engine& engine, Clip) { engine.adverts.GrantHint(); }},
    {"mcTestAd", "mcClose", [](Engine& engine, Clip) { engine.pause.RequestPause(); }},
    {"mcTestAd", ""},
    {"mcIntroHint", "mcHint", [](Engine& engine, Clip) { engine.adverts.WatchHintAdvert(); }},
    {"mcIntroHint", "mcVolver", [](Engine& engine, Clip) { engine.pause.RequestPause(); }},
    {"mcIntroHint", ""},
    {"mcViewHint", "mcAux", [](Engine& engine, Clip) { engine.pause.RequestPause(); }},
    {"mcViewHint", "mcMas", [](Engine& engine, Clip) { engine.hints.ShowHint(); }},
    {"mcViewHint", ""},
    {"mcExit", "", [](Engine& engine, Clip) { engine.options.OnPointerUp(engine.stage.pointer()); }},
    {"", "mcSkipIntroText", [](Engine& engine, Clip) { engine.scheduler.SkipIntro(); }},
};

// mcMenuScene, mcMenuInv and mcDialogWindow have no line that blocks, so a tap beside their
// buttons goes on to the later lines and then to the bar and the room.
constexpr Line inPlay[] = {
    {"mcPerdiste", "mcCerrar", [](Engine& engine, Clip) { engine.screens.CloseLoseScreen(); }},
    {"mcPerdiste", ""},
    {"", "mcHintButton", [](Engine& engine, Clip) { engine.pause.OnHintButton(); }},
    {"mcTips", "mcUseTip", [](Engine& engine, Clip) { engine.tips.ShowTip(); }},
    {"mcTips", "mcCloseTips", [](Engine& engine, Clip) { engine.tips.Close(); }},
    {"mcTips", ""},
    {"mcTipButton", "btnShowTipSpanish btnShowTipEnglish", [](Engine& engine, Clip) { engine.tips.Open(); }},

    {"mcMenuScene", "mcTouchHand mcTouchMouth mcTouchEye",
     [](Engine& engine, Clip icon) { engine.menus.ChooseVerb(icon); }, true},
    {"mcMenuInv", "mcOpcion1 mcOpcion2 mcOpcion3 mcOpcion4",
     [](Engine& engine, Clip option) { engine.menus.ChooseMenuOption(option); }},
    {"mcDialogWindow", "mcOption1Button mcOption2Button mcOption3Button",
     [](Engine& engine, Clip option) { engine.DialogManager.ClickDialogOption(option); }},

    {"mcScreen", "mcCloseScreen", [](Engine& engine, Clip) { engine.screens.CloseScreen(); }},
    {"mcScreen", ""},
    {"mcIngresoCodigo", "btnAceptarTablero", [](Engine& engine, Clip) { engine.screens.AcceptKeypad(); }},
    {"mcIngresoCodigo", "btnLimpiarTablero", [](Engine& engine, Clip) { engine.screens.ClearKeypad(); }},
    {"mcIngresoCodigo", "mcCloseScreen", [](Engine& engine, Clip) { engine.screens.CloseKeypad(); }},
    {"mcIngresoCodigo", "btnNum0 btnNum1 btnNum2 btnNum3 btnNum4 btnNum5 btnNum6 btnNum7 btnNum8 btnNum9",
     [](Engine& engine, Clip digit) { engine.screens.PressKeypadDigit(digit); }},
    {"mcIngresoCodigo", ""},
};

// Here mcExit is a button, but in `always` it is a window that takes every tap. The last page must
// therefore not be looked up in both tables.
constexpr Line onTheLastPage[] = {
    {"", "mcExit", [](Engine& engine, Clip) { engine.stage.exit(0); }},
    {"", "mcRate", [](Engine& engine, Clip) { engine.title.OpenRatePage(); }},
    {"", "mcFacebook", [](Engine& engine, Clip) { engine.title.OpenFacebookPage(); }},
    {"", "mcInstagram", [](Engine& engine, Clip) { engine.title.OpenInstagramPage(); }},
    {"", "mcMorvelte", [](Engine& engine, Clip) { engine.title.OpenMakerSite(); }},
    {"", "mcMoreGames", [](Engine& engine, Clip) { engine.title.OpenMoreGamesPage(); }},
    {"", "btnAudio", [](Engine& engine, Clip) { engine.music.ToggleAudio(); }},
};

Clip buttonAt(Clip window, const Line& line, Point pointer) {
    std::istringstream names(line.buttons);
    for (std::string name; names >> name;) {
        const Clip button = window.child(name);
        // Only buttons that lie directly on the root can be too faded to count: at an alpha of 0.5
        // they are passed over, while a button inside a named window still reacts.
        const bool faded = !*line.window && button.alpha() < 1;
        const bool hit = line.exact ? button.shapeContains(pointer) : button.boundsContain(pointer);
        if (button.visible() && hit && !faded) return button;
    }
    return {};
}

// True if a line has taken the release.
template <size_t lines>
bool taken(Engine& engine, const Line (&table)[lines]) {
    const Clip root = engine.stage.root();
    for (const Line& line : table) {
        const Clip window = *line.window ? root.child(line.window) : root;
        if (!window.visible()) continue;
        // A line without buttons is hit wherever the pointer is, as long as its window is visible.
        const Clip hit = *line.buttons ? buttonAt(window, line, engine.stage.pointer()) : window;
        if (!hit) continue;
        if (line.does) {
            // No click for a line that takes the whole window, such as mcExit: the tap may have
            // missed everything in it.
            if (*line.buttons)
                engine.music.PlaySound(hit.name().starts_with("btnNum") ? "beep" : "click", 1, 0, true);
            line.does(engine, hit);
        }
        return true;
    }
    return false;
}

// A window, a page of the title, or the last page, which is recognized by its exit button.
std::string windowInFront(const Clip& root) {
    // The first visible one wins. Without any of them the label of the title's page serves as the
    // name, so turning a page counts as a new window, too.
    for (const char* name : {"mcTestAd", "mcIntroHint", "mcViewHint", "mcExit", "mcPerdiste"})
        if (root.child(name).visible()) return name;
    return root.child("mcPresentation").label();
}

}  // namespace

constexpr double firstMoment = 500;  // milliseconds

// A new window counts from the last check that found another: a pause has only one frame a second.
void Pointer::lookAtWindow() {
    if (std::string name = windowInFront(engine.stage.root()); name != window.name) {
        // `looked` is still the last time the old window was seen. With a press at 10000, a last
        // look at 10100 gives 100, below 500, so that tap counts as the opener. A last look at
        // 10700 gives 700, and the window has opened by itself.
        const bool byTap = window.looked - pressed < firstMoment;
        window = {std::move(name), window.looked, 0, byTap ? std::optional(pressedAt) : std::nullopt};
    }
    window.looked = engine.stage.now();
}

// After a tap that opened or closed a window, only a tap elsewhere counts; without one, only the room reacts.
bool Pointer::windowHears(double press, Point place) {
    constexpr double near = 30;  // units of the stage
    lookAtWindow();
    // The time of the press counts, not that of the release: holding the finger down for longer
    // doesn't make an early tap valid.
    if (press - window.since > firstMoment) return true;
    if (!window.opener) return window.name.empty();
    // With an opener at (100, 100), a tap at (120, 120) is about 28 units away and is ignored; one
    // at (100, 140) is 40 away and may count.
    const bool movedOn = std::hypot(place.x - window.opener->x, place.y - window.opener->y) > near;
    // A finger that was down before the window came can't press anything in it by being lifted. In
    // the room such a tap still counts.
    return movedOn && (press > window.since || window.name.empty());
}

void Pointer::OnPointerUp() {
    // Must come before the first return, since the finger is up even if the tap is ignored.
    PointerIsDown = false;
    if (TakenByTools || !windowHears(pressed, pressedAt)) return;
    const Clip root = engine.stage.root();
    if (root.section() == engine.progress.EndSceneName) {
        taken(engine, onTheLastPage);
        return;
    }
    // The picture of a defeat covers the other buttons.
    const bool plays = engine.progress.GameState == Progress::GameStatePlaying;
    const bool covered = plays && root.child("mcPerdiste").visible();
    // Asked before GameState and GameOver are looked at, so that these windows can also be used
    // when the game isn't running.
    if (!covered && taken(engine, always)) return;
    if (root.label() == "BeginGame2") return engine.title.OnPointerUp(engine.stage.pointer());
    if (!plays || engine.GameOver || engine.tasks.ShowAdTask) return;
    // Reading the flag clears it, so it swallows a single release.
    if (std::exchange(SwallowNextRelease, false)) return;
    // While a tap waits for a friend's text to end, its release only leaves its place here;
    // GoOnWithTap needs it later. A further release, with the place already set, is handled at
    // once.
    if (waiting.speaker && !waiting.lifted)
        waiting.lifted = engine.stage.pointer();
    else
        release();
}

void Pointer::release() {
    const Point pointer = engine.stage.pointer();
    if (repeatsWayOut(pointer)) return rememberTap(lastTap.scene);
    // The order decides: an item dragged onto a visible button presses the button and isn't used
    // on what lies beneath.
    if (taken(engine, inPlay) || UseItemPulledOut()) return;

    CheckBoxTap();
    engine.inventory.CheckRollOut();
    if (!engine.stage.root().child("mcCortina").shapeContains(pointer)) pointerDispatch();
}
