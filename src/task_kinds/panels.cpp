/*
 * Shows what characters say, and types a text letter by letter. RunPanel chooses the text, sets
 * poses and expressions and hands the task to the balloons; EndPanel sets the poses for
 * afterwards. The typewriter keeps its progress in the task: RunXFilesText resets the counters,
 * then ProcessXFilesText types, holds and fades, in that order, a step per pass.
 */
#include <algorithm>

#include "dialogs/balloons.h"
#include "dialogs/phrases.h"
#include "engine/engine.h"
#include "task_kinds/handlers.h"
#include "world/names.h"
#include "world/world.h"

// Texts over the room: what characters say, and the typewriter.

// The hero doesn't comment on something with his back to the player.
static void turnToPlayer(const Item* speaker) {
    Scene& scene = *speaker->Scene;
    if (speaker == scene.CurCharacterItem && speaker->mc.label().starts_with("Stand_Back"))
        scene.SetPose("FRONT");
}

void RunPanel(Speaking& task) {
    Balloons& balloons = task.engine.balloons;
    if (task.Action.starts_with("CANCEL")) {
        // CANCEL closes the panel on the friend's own side, main or free; the other CANCEL actions
        // fix the side by their name.
        const bool own = task.Action == "CANCEL";
        balloons.ClosePanel(own ? task.Friend->FreeFlow : task.Action == "CANCEL_FREE");
        return task.Finish();
    }
    if (PhraseGroup* group = task.engine.phrases.FindPhraseGroup(task.PanelTemplate)) {
        const Phrase& phrase = task.engine.phrases.NextPhrase(*group);
        if (phrase.Messages[1].empty()) return task.Finish();
        // The phrase replaces the task's own values, even with an empty Position. This has to
        // precede the test of Position below, which chooses the pose.
        task.Messages = phrase.Messages;
        task.Expresion = phrase.Expresion;
        task.Position = phrase.Position;
    }
    if (!task.Position.empty()) {
        Scene* scene = task.ItemCharacter ? task.ItemCharacter->Scene : task.engine.world.curScene;
        scene->SetPose(task.Position, task.ItemCharacter);
    } else if (const Item* speaker = speakerOf(task)) {
        turnToPlayer(speaker);
    }
    task.ApplyExpresion();
    act(speakerOf(task), task.SpeakerPositionStart, task.SpeakerExpresionStart, true);
    act(task.engine.world.curScene->CurCharacterItem, task.MainPositionStart, task.MainExpresionStart, true);
    balloons.ShowPanel(task);
    if (task.Action == "ASINCRONO") task.Finish();  // the text stays until it has been read
}

void EndPanel(Speaking& task) {
    act(speakerOf(task), task.SpeakerPositionEnd, task.SpeakerExpresionEnd, true);
    act(task.engine.world.curScene->CurCharacterItem, task.MainPositionEnd, task.MainExpresionEnd, true);
}

// --- one letter after the other

static Clip typewriter(const Typewriter& task) { return task.engine.stage.root().child("mcXFiles"); }

// A letter takes one to four bytes.
static std::string_view firstLetters(std::string_view text, int letters) {
    // Only bytes that begin a letter are counted, so no letter is cut in two. For "año" and 2
    // letters the loop stops at the o and returns the 3 bytes of "añ". With 0 or -1 letters the
    // result is empty.
    size_t end = 0;
    for (; end < text.size(); ++end)
        if ((text[end] & 0xC0) != 0x80 && letters-- <= 0) break;
    return text.substr(0, end);
}

void RunXFilesText(Typewriter& task) {
    Clip panel = typewriter(task);
    panel.child("txtTexto1").setText("");
    panel.setAlpha(0);
    panel.show();
    task.curCharXFiles = -1;
    task.CharXFileCurDelay = task.TextoXFilesCurDelay = 0;
    task.State = Task::Processed;
}

void ProcessXFilesText(Typewriter& task) {
    Clip panel = typewriter(task);
    const std::string text = task.engine.names.words(task.Message(), &task);
    if (task.curCharXFiles == -1) panel.setAlpha(1);

    const bool types = task.curCharXFiles < characterCount(text);
    // A CharXFileDelay of 2 gives one step every 3 passes, and 0 gives one in each pass. The first
    // step, from -1 to 0, shows no letter yet.
    if (types && task.CharXFileCurDelay++ >= task.CharXFileDelay) {
        task.CharXFileCurDelay = 0;
        ++task.curCharXFiles;
    }
    // All of it, as a saved game may go on in another language.
    panel.child("txtTexto1").setText(firstLetters(text, task.curCharXFiles));
    if (types) return;

    if (task.TextoXFilesCurDelay < task.XFilesHoldFrames) {
        ++task.TextoXFilesCurDelay;
    } else {
        // DeltaAlpha is a percentage: 10 takes 0.1 off per pass. Repeated subtraction may leave a
        // tiny rest instead of zero, hence the tolerance below. Without XFilesFadeOut the panel
        // vanishes in one pass.
        const double left = task.XFilesFadeOut ? panel.alpha() - task.DeltaAlpha / 100 : 0;
        panel.setAlpha(std::max(left, 0.0));
        if (left < 1e-6) task.Finish();
    }
}

void EndXFilesText(Typewriter& task) { typewriter(task).hide(); }
