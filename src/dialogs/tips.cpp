/*
 * Offers written tips through a button whose bar fills while the player waits, and shows them in a
 * window. Tick leads to offer, which advances the wait and decides whether the button can be used;
 * Open then asks for confirmation, and ShowTip displays the text and charges for it. All of them
 * take the tip from nextTip, so setting a flag moves the whole display on to the next one.
 */
#include "dialogs/tips.h"

#include <algorithm>
#include <cmath>

#include "engine/document.h"
#include "engine/engine.h"
#include "engine/languages.h"
#include "engine/saved_fields.h"
#include "tasks/task_slots.h"
#include "world/flags.h"

Clip Tips::window() const { return engine.stage.root().child("mcTips"); }
Clip Tips::button() const { return engine.stage.root().child("mcTipButton"); }

void Tips::AddTip(std::string name, List<std::string> texts, std::string flag, std::string doneFlag) {
    if (all.empty()) {
        // Measured with the first tip, before offer() starts to change the width of the bar.
        ProgressFullWidth = button().child("mcProgressTip").width();
        Close();
    }
    all.push_back({std::move(name), std::move(texts), std::move(flag), std::move(doneFlag)});
}

// Tips are tried in the order in which they were added; null means that none is of use now.
const Tips::Tip* Tips::nextTip() const {
    const auto tip = std::ranges::find_if(all, [&](const Tip& one) {
        return !engine.flags.HasFlag(one.Flag) && !engine.flags.HasFlag(one.DoneFlag);
    });
    return tip == all.end() ? nullptr : &*tip;
}

// The time runs only while the button is visible, and no tip is offered while the hero is busy.
void Tips::offer() {
    Clip offered = button(), bar = offered.child("mcProgressTip");
    if (!window() || !offered.visible() || window().visible()) return;

    const bool left = TipsShown < MaxTips;
    // Once MaxTips is reached the counter stands still, and with it the bar stays hidden.
    if (left) CurTipWaitFrames = std::min(CurTipWaitFrames + 1, TipWaitFrames);
    const bool waits = left && CurTipWaitFrames < TipWaitFrames;
    // ProgressFullWidth is a double, so nothing is lost to integer division: 750 of 3000 frames
    // make a bar of 80 units 20 wide.
    bar.setWidth(std::floor(ProgressFullWidth * CurTipWaitFrames / TipWaitFrames));
    bar.setVisible(waits);
    offered.child("mcProgressTipBorder").setVisible(waits);

    const bool ready = left && !waits && !engine.tasks.curFlowFriend && nextTip();
    const std::string wanted = engine.document.Language == "Spanish" ? "Spanish" : "English";
    for (const std::string language : {"Spanish", "English"}) {
        offered.child("mcShowTipDisabled" + language).setVisible(language == wanted);
        offered.child("btnShowTip" + language).setVisible(language == wanted && ready);
    }
}

void Tips::Open() {
    const Tip* tip = nextTip();
    if (!tip) return;
    window().show();
    // A tip that is already paid for opens without a question. Tips are compared by name, so
    // neighbours need different names.
    if (tip->Name == LastTip) return ShowTip();
    window().goTo(TipsShown == 0 ? "TipIntro" : "ConfirmTip", Then::stop);
}

void Tips::ShowTip() {
    const Tip* tip = nextTip();
    if (!tip) return Close();  // the player has found it out meanwhile
    constexpr int english = 2;
    const int language = engine.languages.LanguageIndex;
    window().goTo("ShowTip", Then::stop);
    window().child("txtTip").setText(tip->Messages[tip->Messages.has(language) ? language : english]);
    // Only the first showing of a tip counts and restarts the wait; reading it again is free.
    if (tip->Name == LastTip) return;
    LastTip = tip->Name;
    ++TipsShown;
    CurTipWaitFrames = 0;
}

void Tips::Close() { window().hide(); }

void savedFields(Tips& tips, SavedFields& visit) {
    visit("TipsShown", tips.TipsShown);
    visit("CurTipWaitFrames", tips.CurTipWaitFrames);
    visit("LastTip", tips.LastTip);
}
