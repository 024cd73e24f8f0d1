/*
 * Puts a task's text into a balloon and finishes the task once the text has been up long enough.
 * ShowPanel closes the earlier panel of the same flow, then writePanel finds the anchor, sets the
 * limit and draws. TickPanelTimer raises count, and PanelTimer closes a panel whose count has
 * reached its limit.
 */
#include <utility>

#include "characters/characters.h"
#include "dialogs/balloons.h"
#include "dialogs/phrases.h"
#include "engine/document.h"
#include "engine/engine.h"
#include "engine/settings.h"
#include "tasks/kinds.h"
#include "tasks/task_slots.h"
#include "world/names.h"
#include "world/world.h"

// Texts of PANEL tasks: who says them, and how long they stay.

Clip balloonAnchor(Clip speaker, bool useGuide) {
    if (const Clip guide = speaker.child("mcPanel"); guide && useGuide) return guide;
    const Clip picture = speaker.child("mcGraph");
    return picture ? picture : speaker;
}

// The wish of the task goes first, then the item's own position, then that of its character.
std::string balloonPosition(const std::string& wished, const Item* speaker) {
    if (!wished.empty() || !speaker) return wished;
    if (speaker->PopUpPosition.empty() && speaker->MovieCharacter)
        return speaker->MovieCharacter->PopUpPosition;
    return speaker->PopUpPosition;
}

// A task that names neither an item nor a clip is spoken by the hero. Null if it names one but has
// no ItemCharacter.
Item* speakerOf(const Speaking& task) {
    if (task.ItemCharacter) return task.ItemCharacter;
    const bool heroSpeaks = task.ItemName.empty() && task.MovieName.empty();
    return heroSpeaks ? task.engine.world.curScene->CurCharacterItem : nullptr;
}

Item* Balloons::Speaker(bool freeFlow) {
    const Flow shown = flow(freeFlow);
    return shown.speaks() ? speakerOf(*shown.panel) : nullptr;
}

static Clip markOf(Speaking& panel) {
    if (panel.MovieName.empty()) return {};
    const Engine& engine = panel.engine;
    return engine.names.clip(engine.world.curScene->Movie, engine.names.GetText(panel.MovieName, &panel));
}

Clip Balloons::SpeakerMark(bool freeFlow) {
    const Flow shown = flow(freeFlow);
    return shown.speaks() ? markOf(*shown.panel) : Clip();
}

void Balloons::ShowPanel(Speaking& task) {
    const bool freeFlow = task.Friend->FreeFlow;
    // Finishes the task that held this flow, so it has to come before the new task is stored.
    ClosePanel(freeFlow);
    const Flow shown = flow(freeFlow);
    shown.panel = &task;
    shown.count = 0;
    HidePopUp("SHOWPOPUP");  // the names of items give way to it
    writePanel(task);
}

void Balloons::writePanel(Speaking& task) {
    const Scene& scene = *engine.world.curScene;
    Item* speaker = nullptr;
    Clip anchor = markOf(task);
    if (task.MovieName.empty()) {
        speaker = speakerOf(task);
        if (speaker) anchor = balloonAnchor(speaker->mc);
    }
    std::string letter = speaker && speaker == scene.CurCharacterItem ? "A" : "";
    if (!task.PanelSpeaker.empty()) letter = task.PanelSpeaker;

    const bool freeFlow = task.Friend->FreeFlow;
    const std::string& text = task.Message();
    const int frames = int(readNumber(task.Action).value_or(0));
    // Without a number in Action, or with 0, the length of the text decides. An empty text gets
    // limit 0, so the next PanelTimer that reaches it closes it.
    flow(freeFlow).limit = text.empty() ? 0 : frames == 0 ? PanelDuration(text) : frames;

    if (!anchor) anchor = scene.Movie;
    if (task.PanelAsInventoryText)
        ShowPopUp(text, anchor, "INV");
    else
        ShowPopUp(text, anchor, "PANEL", letter, freeFlow, balloonPosition(task.PopUpPosition, speaker),
                  &task);
}

bool Balloons::IsOutdated(std::string_view source, std::string_view text, bool freeFlow) {
    const Flow shown = flow(freeFlow);
    return shown.drawn.visible && shown.source == source && !text.empty() &&
           shown.drawn.texto != engine.names.words(text, shown.panel);
}

// A saved game doesn't tell which phrase of a group the hero is saying; its words do.
void Balloons::translatePanel(bool freeFlow) {
    const Flow shown = flow(freeFlow);
    if (!shown.panel) return;
    if (!shown.panel->PanelTemplate.empty())
        if (const Phrase* phrase = engine.phrases.FindPhrase(shown.drawn.texto))
            shown.panel->Messages = phrase->Messages;
    // Writing again sets a new limit but leaves count alone, so the time already shown isn't lost.
    if (IsOutdated("PANEL", shown.panel->Message(), freeFlow)) writePanel(*shown.panel);
}

// The task may have ended before its text, or its friend restarted: then there is nothing to finish.
void Balloons::ClosePanel(bool freeFlow) {
    const Flow shown = flow(freeFlow);
    // The flow is emptied first and Finish comes last: a panel that Finish leads to finds no old
    // task here, and its count isn't overwritten.
    Task* task = std::exchange(shown.panel, nullptr);
    if (!task) return;
    if (shown.source != "DIALOG") ClearPopUp(freeFlow);  // a line of a conversation stays
    shown.count = shown.limit + 1;
    if (task->State == Task::Running) task->Finish();
}

// Counts even while the balloon is hidden, or its task would wait for ever.
void Balloons::TickPanelTimer() {
    for (const bool freeFlow : {false, true})
        if (const Flow shown = flow(freeFlow); shown.panel && shown.count < shown.limit) ++shown.count;
}

void Balloons::PanelTimer() {
    for (const bool freeFlow : {false, true}) {
        const Flow shown = flow(freeFlow);
        if (shown.panel) {
            if (shown.count < shown.limit) return;  // the other panel stays at least as long
            ClosePanel(freeFlow);
        } else if (shown.count == shown.limit) {
            // ClosePanel leaves count one past limit, so a panel closed there doesn't come here to
            // be hidden again.
            HidePopUp("PANEL", freeFlow);
            if (!freeFlow) RefreshCaption();
        }
    }
}

int Balloons::PanelDuration(std::string_view text) const {
    constexpr int tenthsOfFrames[] = {9, 14, 22};  // to read one letter: quickly, normally, slowly
    const int letters = characterCount(engine.names.words(text));
    if (letters == 0 && engine.document.testBuild()) engine.HaltEngine("a text to be shown has no words");
    // A base of 50 frames plus the reading time, where adding 5 rounds to the nearest frame: 39
    // letters at normal speed give 546 tenths, so 55 frames and 105 in all. ReadingSpeed must be 0
    // to 2, as it is the index.
    return letters == 0 ? 0 : 50 + (letters * tenthsOfFrames[engine.settings.ReadingSpeed] + 5) / 10;
}
