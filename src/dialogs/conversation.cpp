/*
 * Runs a conversation as a state machine whose timer has three phases: before, during and after a
 * line. TickDialogTimer counts a frame in the current phase, then Perform looks up BlockName and
 * starts, ends or leaves that block. GoNextBlock only stores the next name, so curBlock is still
 * the old block until Perform runs again. The methods reach the running task through DialogTask,
 * which StartDialog sets and EndDialog clears after it has reset the balloon, the window and the
 * counters.
 */
#include <algorithm>
#include <utility>

#include "dialogs/balloons.h"
#include "dialogs/block_admin.h"
#include "dialogs/voices.h"
#include "engine/engine.h"
#include "engine/languages.h"
#include "engine/log.h"
#include "tasks/kinds.h"
#include "tasks/task_slots.h"
#include "world/flags.h"
#include "world/names.h"
#include "world/world.h"

// How a conversation runs: one step per frame, after the tasks. A line shows for as long as it takes to read,
// then there is a short pause, then the next block begins.

namespace {

constexpr std::string_view endOfTalk = "FIN_JUEGO";  // used instead of the name of a block

std::string orNormal(const std::string& expression, const Item* who) {
    return expression.empty() && who ? who->NormalExpresion : expression;
}

// A voice that has fallen silent no longer counts, so endLine can move on although line.Voice is
// still set.
bool isSaidAloud(const Block& line) { return line.Voice && line.Voice->speaks(); }

}  // namespace

// --- from the start of its task to the end

void BlockAdmin::StartDialog(Conversing& task) {
    // The old conversation must be over before the new task is stored, because EndDialog clears
    // BlockName and DialogTask. A task that starts itself again isn't finished; only its
    // conversation is reset.
    if (Task* before = engine.tasks.DialogTask) before == &task ? EndDialog() : before->Finish();
    engine.tasks.DialogTask = &task;
    SetDialogsLocked(task.HideDialogHelp);
    MainMovie = engine.world.curScene->Personaje;
    BlockName = task.val.text();
    Started = false;
}

bool BlockAdmin::AbortDialog() {
    Conversing* task = engine.tasks.DialogTask;
    const bool stopsFriend = !curBlock || curBlock->CancelStopsFriend;
    if (const Item* hero = engine.world.curScene->CurCharacterItem)
        task->ApplyExpresion(hero->NormalExpresion, true);
    engine.flags.SetFlag("DIALOG_CANCELED");
    task->Finish();
    return stopsFriend;
}

void BlockAdmin::EndDialog() {
    BlockName.clear();
    // A speaker who is interrupted closes his mouth.
    if (Started && curBlock && (DialogTimerCurrentType == DuringLine || isSaidAloud(*curBlock))) {
        if (curBlock->Voice) curBlock->Voice->AbortDialog();
        act(speakerOf(*curBlock), curBlock->SpeakerPositionEnd, curBlock->SpeakerExpresionEnd, false);
    }
    if (curBlock) curBlock->restart();
    HideOptions();
    engine.balloons.HidePopUp("DIALOG", engine.tasks.DialogTask->Friend->FreeFlow);
    // Cleared last, since hiding the balloon still needs the task's friend.
    engine.tasks.DialogTask = nullptr;
}

// Fills both counters, so for a line on show the next Perform goes through endLine straight into
// leaveLine: with AditionalDelay 5, the pause of five frames is dropped too. The voice has to stop
// as well, or endLine would wait for it.
void BlockAdmin::SkipLine() {
    curBlock->curTalkDelay = curBlock->TalkDelay;
    curBlock->curAditionalDelay = curBlock->AditionalDelay;
    if (curBlock->Voice) curBlock->Voice->AbortDialog();
}

void BlockAdmin::SetDialogsLocked(bool locked) {
    DialogsLocked = locked;
    DialogWindow.child("mcDialogHelp").setVisible(!locked);
}

// What is said, and what can be said, appears in the current language.
void BlockAdmin::GoOnAfterLoad() {
    SetDialogsLocked(DialogsLocked);
    // Without a last choice there is no MessageSelected to repeat, and textOf would follow a null
    // pointer for a block still marked EmptyMessage.
    if (LastOptionBlock)
        translateChoice(*LastOptionBlock);
    else
        for (Block* block : Blocks) block->EmptyMessage = false;
    const bool choosing = std::exchange(DialogWindowVisible, false);
    const Conversing* dialog = engine.tasks.DialogTask;
    if (!dialog) return BlockName.clear();
    if (!curBlock) return;
    if (choosing) return ShowOptions();
    if (!engine.balloons.IsOutdated("DIALOG", textOf(*curBlock), dialog->Friend->FreeFlow)) return;
    ComputeTalkDelay(*curBlock);
    showBalloon(speakerOf(*curBlock), textOf(*curBlock));
}

// The choice is stored as text, so its option is found by looking for that text among the messages
// of all languages. If none has it, the text stays as it is.
void BlockAdmin::translateChoice(Block& choice) {
    for (const DialogOption& option : choice.Options)
        if (option.Messages.find(choice.MessageSelected)) {
            choice.MessageSelected = engine.languages.choose(option.Messages);
            return;
        }
}

// --- the work of a frame

// A block that has just been left is counted once more, so if it returns, its pause is a frame shorter.
void BlockAdmin::TickDialogTimer() {
    if (!Started || !curBlock) return;
    const auto count = [](int& frames, int limit) { frames = std::min(frames + 1, limit); };
    if (DialogTimerCurrentType == BeforeLine) count(curBlock->curInitialDelay, curBlock->InitialDelay);
    if (DialogTimerCurrentType == DuringLine) count(curBlock->curTalkDelay, curBlock->TalkDelay);
    if (DialogTimerCurrentType == AfterLine) count(curBlock->curAditionalDelay, curBlock->AditionalDelay);
}

bool BlockAdmin::Perform() {
    if (BlockName.empty()) return true;
    curBlock = FindBlock(BlockName);
    if (!curBlock) {
        const bool ends = BlockName == endOfTalk;
        if (!ends) engine.log.Trace("a conversation leads to a block that doesn't exist: " + BlockName);
        engine.tasks.DialogTask->Finish();
        return ends;
    }
    perform(*curBlock);
    return true;
}

void BlockAdmin::perform(Block& block) {
    // Tested on each frame that the block is current, even while its line shows, so a flag set
    // meanwhile still leads away. The block left this way counts as Used.
    if (const std::string other = EvalRedirect(block.StartRedirect, block.StartRedirectTarget);
        !other.empty())
        return GoNextBlock(other);

    // Later blocks got their talk delay in GoNextBlock; the first one never passes through it.
    if (!Started) {
        block.restart();
        ComputeTalkDelay(block);
    }
    if (!Started || swNextBlock) DialogTimerCurrentType = BeforeLine;
    Started = true;
    swNextBlock = false;
    if (block.LockDialogsAtStart) SetDialogsLocked(true);

    if (block.curInitialDelay < block.InitialDelay) return;
    // Equality marks the one frame on which a line begins; the increment then moves the counter
    // past the limit. With InitialDelay 0, the counter goes from 0 to 1 and the line starts at
    // once.
    const bool begins = block.curInitialDelay == block.InitialDelay;
    if (begins) ++block.curInitialDelay;
    if (block.BlockKind == "B") {
        if (begins)
            startLine();
        else if (block.curTalkDelay >= block.TalkDelay)
            endLine();
    }
    if (block.BlockKind == "O") {
        // An open choice stays in the phase BeforeLine, where the timer caps the counter at
        // InitialDelay again, so `begins` keeps coming true. OptionsShowed stops the window from
        // being rebuilt each time.
        if (begins && !block.OptionsShowed)
            ShowOptions();
        else if (DialogTimerCurrentType == DuringLine && block.curTalkDelay >= block.TalkDelay)
            endAnswer();
    }
    if (block.BlockKind == "A") leaveLine();
}

void BlockAdmin::startLine() {
    Block& line = *curBlock;
    Conversing& dialog = *engine.tasks.DialogTask;
    Item *speaker = speakerOf(line), *hero = leader();
    if (line.Speaker == "MAIN" && !hero)
        return engine.HaltEngine("the player controls no character who could say " + line.Name);
    if (!line.TaskAtStart.empty()) dialog.startTaskByName(line.TaskAtStart);
    if (engine.tasks.DialogTask != &dialog) return;  // that task has ended the conversation
    // Drops the voice of an earlier run of this block, which Speaker would otherwise still take
    // for this line's.
    line.Voice = nullptr;
    if (dialog.UseVoices && line.Speaker != "MAIN")  // the hero's lines have no sound
        line.Voice = engine.voices.PlayDialog(speaker, line.VoiceID.empty() ? line.Name : line.VoiceID);
    act(speaker, line.SpeakerPositionStart, line.SpeakerExpresionStart, false);
    act(hero, line.MainPositionStart, orNormal(line.MainExpresionStart, hero), false);
    if (dialog.ShowBalloons) showBalloon(speaker, textOf(line));  // it avoids the heads in their new poses
    DialogTimerCurrentType = DuringLine;
}

// Runs again on each frame of the pause that follows.
void BlockAdmin::endLine() {
    Block& line = *curBlock;
    Conversing& dialog = *engine.tasks.DialogTask;
    Item *speaker = speakerOf(line), *hero = leader();
    // The pause counts from here even while the voice goes on. With AditionalDelay 5, a voice that
    // lasts eight frames longer uses it up, and the line is left as soon as it falls silent.
    DialogTimerCurrentType = AfterLine;
    if (isSaidAloud(line)) return;  // the voice may take longer than reading
    engine.balloons.HidePopUp("DIALOG", dialog.Friend->FreeFlow);
    act(speaker, line.SpeakerPositionEnd, line.SpeakerExpresionEnd, false);
    act(hero, line.MainPositionEnd, orNormal(line.MainExpresionEnd, hero), !line.MainExpresionEnd.empty());
    if (line.curAditionalDelay >= line.AditionalDelay) leaveLine();
}

void BlockAdmin::leaveLine() {
    const Block& line = *curBlock;
    Conversing& dialog = *engine.tasks.DialogTask;
    GoNextBlock(blockAfter(line));
    if (line.UnlockDialogsAtEnd) SetDialogsLocked(false);
    if (!line.TaskAtEnd.empty()) dialog.startTaskByName(line.TaskAtEnd);
    // Set after the next block has been chosen, so it comes too late for this line's own
    // EndRedirect, but the StartRedirect of the next block sees it.
    engine.flags.SetFlag(line.Flag);
    if (line.Close || line.BlockKind == "A" || BlockName.empty()) dialog.Finish();
}

// --- from block to block

void BlockAdmin::GoNextBlock(const std::string& name) {
    engine.balloons.HidePopUp("DIALOG", engine.tasks.DialogTask->Friend->FreeFlow);
    curBlock->Used = true;
    curBlock->restart();
    BlockName = name;
    swNextBlock = true;
    // An EmptyMessage mark must be set before this, as the delay is measured on the text chosen by
    // it. An unknown name is left for Perform to report.
    if (Block* next = FindBlock(name)) ComputeTalkDelay(*next);
}

std::string BlockAdmin::blockAfter(const Block& line) const {
    const std::string other = EvalRedirect(line.EndRedirect, line.EndRedirectTarget);
    if (!other.empty()) return other;
    // A NextBlock that is set but empty ends the conversation; only an unset one returns to the
    // last choice.
    if (line.NextBlock) return *line.NextBlock;
    return LastOptionBlock ? LastOptionBlock->Name : "";
}

// FLAG@BLOCK: that block if the flag is set. With a target: that block if the condition holds. Else "".
std::string BlockAdmin::EvalRedirect(const std::string& redirect, const std::string& target) const {
    if (redirect.empty()) return "";
    if (!target.empty()) return engine.flags.TestFlagConditions(redirect) ? target : "";
    const size_t at = redirect.find('@');
    return at != redirect.npos && engine.flags.HasFlag(redirect.substr(0, at)) ? redirect.substr(at + 1) : "";
}

// --- what is said, and by whom

const std::string& BlockAdmin::textOf(const Block& line) const {
    return line.EmptyMessage ? LastOptionBlock->MessageSelected : engine.languages.choose(line.Messages);
}

void BlockAdmin::ComputeTalkDelay(Block& line) {
    // A line without text keeps the TalkDelay it already has.
    if (const std::string& text = textOf(line); !text.empty())
        line.TalkDelay = engine.balloons.PanelDuration(text);
}

Item* BlockAdmin::leader() const { return itemShownBy(MainMovie); }

Item* BlockAdmin::speakerOf(const Block& line) const {
    return line.Speaker == "MAIN" ? leader() : engine.world.GetItem(line.Speaker);
}

Item* BlockAdmin::Speaker() const {
    // Once swNextBlock is set, curBlock and the phase still belong to the line just left, so they
    // don't count.
    const bool speaks = engine.tasks.DialogTask && Started && !swNextBlock && curBlock &&
                        DialogTimerCurrentType == DuringLine && !curBlock->Voice;
    return speaks ? speakerOf(*curBlock) : nullptr;
}

// A speaker that isn't an item is a clip of the room.
void BlockAdmin::showBalloon(const Item* speaker, const std::string& text) {
    const Block& line = *curBlock;
    const Conversing& dialog = *engine.tasks.DialogTask;
    const bool leads = line.Speaker == "MAIN";
    // The hero may speak from a clip named by the task; an item leaves this empty and uses its own
    // anchor.
    const std::string clip = leads ? dialog.MainBalloonClip : speaker ? "" : line.Speaker;
    const Clip anchor = speaker && clip.empty()
                            ? balloonAnchor(speaker->mc, line.UsePanelClip)
                            : engine.names.clip(engine.world.curScene->Movie, engine.names.GetText(clip));
    // The line's own position goes before the task's; balloonPosition falls back on the speaker's
    // if both are empty.
    const std::string& wished = line.PopUpPosition.empty() ? dialog.PopUpPosition : line.PopUpPosition;
    engine.balloons.ShowPopUp(text, anchor, "DIALOG", leads ? "A" : line.SpeakerLetter,
                              dialog.Friend->FreeFlow, balloonPosition(wished, speaker));
}
