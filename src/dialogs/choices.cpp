#include "dialogs/balloons.h"
#include "dialogs/block_admin.h"
#include "engine/engine.h"
#include "engine/languages.h"
#include "tasks/kinds.h"
#include "tasks/task_slots.h"
#include "world/flags.h"
#include "world/friend.h"

// The window in which the player chooses what to say.

namespace {

constexpr int lines = 3;

Clip lineOf(Clip window, int number) { return window.child("mcOption" + std::to_string(number)); }
Clip buttonOf(Clip window, int number) {
    return window.child("mcOption" + std::to_string(number) + "Button");
}

}  // namespace

void BlockAdmin::SetupDialogOptions() {
    for (int number = 1; number <= lines; ++number) buttonOf(DialogWindow, number).setAlpha(0);
    HideOptions();
}

void BlockAdmin::HideOptions() {
    for (int number = 1; number <= lines; ++number) {
        lineOf(DialogWindow, number).hide();
        buttonOf(DialogWindow, number).hide();
    }
    DialogWindow.hide();
    DialogWindowVisible = false;
    if (curBlock) curBlock->OptionsShowed = false;
}

// The first three options whose condition holds; there is no second page. Once it is due, the option to leave
// is never missing: if need be, it replaces the first one.
std::vector<int> BlockAdmin::offered(const Block& choice) {
    std::vector<int> numbers;
    int leaves = 0;
    bool allHeard = true;
    for (int number = 1; number <= choice.Options.count(); ++number) {
        const DialogOption& option = choice.Options[number];
        if (!engine.flags.TestFlagConditions(option.Condition)) continue;
        if (option.WhenAllHeard) {
            leaves = number;
        } else if (int(numbers.size()) < lines) {
            numbers.push_back(number);
            const Block* answer = FindBlock(option.NextBlock);
            allHeard &= option.Used || (answer && answer->Used);  // older saved games know only the answer
        }
    }
    if (!leaves || !allHeard) return numbers;
    if (int(numbers.size()) == lines) numbers.erase(numbers.begin());
    numbers.push_back(leaves);
    return numbers;
}

// Questions that have been asked before have paler letters. Decisions, which have no option to leave, don't.
// Options that can be chosen only once stay visible afterwards, but faded.
void BlockAdmin::ShowOptions() {
    HideOptions();
    Block& choice = *curBlock;
    int shown = 0;
    bool any = false;
    const bool asks = std::ranges::any_of(choice.Options, &DialogOption::WhenAllHeard);
    for (const int number : offered(choice)) {
        const DialogOption& option = choice.Options[number];
        Clip line = lineOf(DialogWindow, ++shown), words = line.child("txtOpcion");
        words.setText(std::to_string(shown) + ". " + engine.languages.choose(option.Messages));
        words.setAlpha(asks && option.Used && !option.OnceOnly && !option.WhenAllHeard ? 0.6 : 1);
        line.setAlpha(option.isSpent() ? 0.6 : 1);
        line.set("OptionIndex", number);
        line.show();
        buttonOf(DialogWindow, shown).setVisible(!option.isSpent());
        any |= !option.isSpent();
    }
    if (!any) return engine.tasks.DialogTask->Finish();  // or the conversation would never end
    LastOptionBlock = &choice;
    choice.OptionsShowed = true;
    DialogWindow.show();
    DialogWindowVisible = true;
}

void BlockAdmin::ClickDialogOption(Clip button) {
    constexpr size_t nameOfLine = 9;  // length of "mcOption2" in "mcOption2Button"
    const Clip line = DialogWindow.child(button.name().substr(0, nameOfLine));
    ChooseDialogOption(int(line.get("OptionIndex").number().value_or(0)));
}

void BlockAdmin::ChooseDialogOption(int number) {
    Block& choice = *curBlock;
    if (!choice.OptionsShowed || !choice.Options.has(number)) return;
    DialogOption& option = choice.Options[number];
    if (option.isSpent()) return;
    choice.MessageSelected = engine.languages.choose(option.Messages);
    option.Used = true;
    engine.flags.SetFlag(option.Flag);
    if (option.Close || choice.Close) return engine.tasks.DialogTask->Finish();

    const std::string other = EvalRedirect(option.EndRedirect, option.EndRedirectTarget);
    const std::string& next = other.empty() ? option.NextBlock : other;
    if (next.empty()) return SayNextAnswer(option);
    HideOptions();
    if (Block* answer = FindBlock(next); answer && answer->Messages.empty()) answer->EmptyMessage = true;
    GoNextBlock(next);
}

// The option leads nowhere: the player may choose again, even before reading the answer.
void BlockAdmin::SayNextAnswer(DialogOption& option) {
    Block& choice = *curBlock;
    choice.TalkDelay = choice.curTalkDelay = 0;
    DialogTimerCurrentType = DuringLine;
    if (option.Answers.empty()) return;
    option.CurAnswer = option.CurAnswer % option.Answers.count() + 1;
    const std::string& text = engine.languages.choose(option.Answers[option.CurAnswer]);
    showBalloon(leader(), text);
    choice.TalkDelay = engine.balloons.PanelDuration(text);
}

// The choice may have changed which options are available.
void BlockAdmin::endAnswer() {
    engine.balloons.HidePopUp("DIALOG", engine.tasks.DialogTask->Friend->FreeFlow);
    DialogTimerCurrentType = BeforeLine;
    ShowOptions();
}
