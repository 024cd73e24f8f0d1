#pragma once

#include <functional>
#include <string>
#include <string_view>

#include "stage/clip.h"

class Engine;
class Title;

// The menu behind which the game stands still: what the player prefers, saving, and the way out. It also lies
// over the title, where there is nothing to save. It is drawn in art/windows/mcExit.svg.
class OptionsMenu {
public:
    explicit OptionsMenu(Engine& game) : engine(game) {}

    void Open();
    void Close();
    // Only that, for as many frames as it says; behind it the menu's own ground, if it was open.
    int ShowSaving();
    void ShowSaveFailed(bool leaves);  // and, to a player who wants to leave, a way out all the same
    bool TellsOfFailure() const;       // for long enough to be read
    void OnPointerUp(Point point);

    Engine& engine;
    std::function<void()> ReportFault;  // the test tools do; without them there is no button for it

private:
    Clip menu() const;
    bool overTitle() const;
    std::string versions() const;
    void closeGap();
    void showChoices();
    void keepChoices();
    void exit();
    void exitAnyway();
    void openPage(void (Title::*page)());

    struct Button {
        std::string_view name;
        void (*press)(OptionsMenu&);
    };
    static const Button buttons[];
    double failureSince = 0;  // milliseconds
};
