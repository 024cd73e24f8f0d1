#pragma once

#include <string>
#include <vector>

#include "engine/list.h"
#include "stage/clip.h"

class Engine;
class SavedFields;

// Written tips for players who are stuck: a few in each game, and some minutes between them.
//
// A game with tips draws two clips over its rooms; if one is missing, nothing happens.
// - mcTipButton: the bar mcProgressTip with mcProgressTipBorder, which fills while the player waits;
//   mcShowTipDisabledEnglish, and over it btnShowTipEnglish; the same two for Spanish. It can be hidden until
//   the game wants to offer it.
// - mcTips, a window: the frames "TipIntro" (what tips are), "ConfirmTip" (spend one?) and "ShowTip" with the
//   text txtTip. A tap on mcUseTip shows the tip, one on mcCloseTips closes the window.
class Tips {
public:
    explicit Tips(Engine& game) : engine(game) {}

    // Of use until one of the flags is set. There is one text per language; English replaces missing ones.
    void AddTip(std::string name, List<std::string> texts, std::string flag, std::string doneFlag = {});

    void Tick() {  // each frame
        if (!all.empty()) offer();
    }
    void Open();  // asks first, unless the player has paid for this tip
    void ShowTip();
    void Close();

    Engine& engine;
    int MaxTips = 3, TipWaitFrames = 2 * 60 * 25;

    int TipsShown = 0;
    int CurTipWaitFrames = TipWaitFrames;  // the first tip is available at once
    std::string LastTip;

private:
    struct Tip {
        std::string Name;
        List<std::string> Messages;
        std::string Flag, DoneFlag;
    };
    const Tip* nextTip() const;  // the first one that is still of use
    void offer();
    Clip window() const;
    Clip button() const;

    std::vector<Tip> all;
    double ProgressFullWidth = 0;
};

void savedFields(Tips& tips, SavedFields& visit);
