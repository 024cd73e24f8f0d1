#pragma once

#include <functional>
#include <string>
#include <string_view>

#include "stage/clip.h"

class Engine;
class Title;

// The menu behind which the game is paused: settings, saving, and the way out. It also opens over the title,
// where there is nothing to save. It is drawn in art/windows/mcExit.svg.
class OptionsMenu {
public:
    explicit OptionsMenu(Engine& game) : engine(game) {}

    void Open();
    void Close();
    // Shows only that the game is being saved, and returns for how many frames.
    int ShowSaving();
    void ShowSaveFailed(bool leaves);  // `leaves`: also offers to exit without saving
    bool TellsOfFailure() const;       // true once the player has had time to read it
    void OnPointerUp(Point point);

    Engine& engine;
    std::function<void()> ReportFault;  // set by the test tools; without them there is no button for it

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
