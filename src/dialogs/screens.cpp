/*
 * Lays one picture at a time over the room and ties it to the task that asked for it. ShowScreen
 * stores the task in the clip's "Task" value, where the closing buttons find it again and finish
 * it. The defeat picture and the keypad are prepared before they appear. Skipping the intro is
 * separate: it switches a text and the score timer together.
 */
#include "dialogs/screens.h"

#include <utility>

#include "dialogs/hints.h"
#include "engine/engine.h"
#include "engine/progress.h"
#include "tasks/kinds.h"
#include "world/music.h"
#include "world/names.h"
#include "world/variables.h"
#include "world/world.h"

void Screens::ShowScreen(CoveringScreen& task) {
    Clip root = engine.stage.root();
    // End the previous screen first: that may show things which the new screen must cover.
    Task* before = curMovieScreen.visible() ? curMovieScreen.get("Task").record<Task>() : nullptr;
    // A task that shows its own screen again has to go on, so it is not finished here.
    if (before && before != &task) before->Finish();
    curMovieScreen.hide();
    // The old clip lets go of its task, so that its buttons can't finish it any more.
    curMovieScreen.unset("Task");
    if (task.ShowScreenBackground) root.child("mcFondo").show();

    curMovieScreen = root.child(task.MovieName);
    curMovieScreen.set("Task", &task);
    if (const std::string label = engine.names.text(task.FrameLabel, &task); !label.empty()) {
        curMovieScreen.goTo(1, Then::stop);
        curMovieScreen.goTo(label, Then::stop);
    }
    // Both are set up before show(), so the keypad appears empty and its variable already says
    // "UNDEFINED".
    if (task.MovieName == "mcPerdiste") SetupLoseScreen();
    if (task.MovieName == "mcIngresoCodigo") SetupKeypad();
    curMovieScreen.show();
}

void Screens::HideScreenMovie() {
    const auto* task = curMovieScreen.get("Task").record<CoveringScreen>();
    if (!task || !task->HideScreenOnFinish) return;
    curMovieScreen.hide();
    engine.stage.root().child("mcFondo").hide();
}

void Screens::finishTaskOf(const char* screen) {
    if (Task* task = engine.stage.root().child(screen).get("Task").record<Task>()) task->Finish();
}

// --- defeat

void Screens::SetupLoseScreen() {
    if (engine.progress.GameState != Progress::GameStatePlaying) return;
    engine.hints.RememberDefeat(*engine.world.curScene);
    // Silence comes first, because the other order would cut off the new sound as well. loseSound
    // keeps it for CloseLoseScreen.
    engine.music.StopAllSounds();
    loseSound = engine.music.PlaySound("Pierde", 1, 0, true);
}

void Screens::CloseLoseScreen() {
    finishTaskOf("mcPerdiste");
    // The exchange empties loseSound, so a second call finds nothing to stop.
    if (ChannelRef sound = std::exchange(loseSound, nullptr)) sound->stop();
}

void Screens::CloseScreen() { finishTaskOf("mcScreen"); }

// --- keypad

Clip Screens::typedCode() const { return engine.stage.root().child("mcIngresoCodigo").child("txtCodigo"); }

void Screens::SetupKeypad() {
    ClearKeypad();
    engine.variables.SetVar("CLAVE_INGRESADA", "UNDEFINED");
}

// The digit is what follows "btnNum" in the button's name: btnNum7 adds "7". A name shorter than
// that prefix makes substr throw. Without a number in KeypadPreset the limit is 4, and a fifth
// digit is ignored.
void Screens::PressKeypadDigit(Clip button) {
    const auto* task = curMovieScreen.get("Task").record<CoveringScreen>();
    const double longest = task ? task->KeypadPreset.number().value_or(4) : 4;
    Clip code = typedCode();
    if (characterCount(code.text()) < longest)
        code.appendText(button.name().substr(std::string("btnNum").size()));
}

void Screens::ClearKeypad() { typedCode().setText(""); }

void Screens::AcceptKeypad() {
    CodigoIngresado = typedCode().text();
    // Set before the task finishes, so that whatever follows the task can read the code.
    engine.variables.SetVar("CLAVE_INGRESADA", CodigoIngresado);
    CloseKeypad();
}

void Screens::CloseKeypad() { finishTaskOf("mcIngresoCodigo"); }

// --- skipping the intro

void Screens::ShowSkipIntro() {
    engine.progress.ProcessScoreTimer = false;
    // FrameLoop::EndGame also looks at whether this text is visible, to tell the intro from the
    // game.
    SkipIntroText.show();
}

void Screens::HideSkipIntro() {
    engine.progress.ProcessScoreTimer = true;
    SkipIntroText.hide();
}

void Screens::LeaveIntro() {
    HideSkipIntro();
    engine.stage.root().child("mcXFiles").hide();
    if (const Item* hero = engine.world.curScene->CurCharacterItem)
        hero->mc.child("mcCabeza").goTo(hero->NormalExpresion, Then::stop);
}
