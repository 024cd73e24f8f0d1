#pragma once

#include <string>
#include <string_view>

#include "stage/clip.h"

class Engine;
struct Item;
struct Speaking;

// The texts over the room: speech, and the names of items. One balloon serves the main friend and the names,
// the other one the friends that run beside it.
//
// Each text has a source: "PANEL" (of a task), "DIALOG" (a line of a conversation), "INV" and "DRAG" (the
// name of the item in hand, or of the one under the mouse). A panel gives way only to another panel.
class Balloons {
public:
    explicit Balloons(Engine& game) : engine(game) {}

    // `speaker` "A" is the player's character. `position` is a place on the anchor, such as "MID;LEFT".
    void ShowPopUp(std::string_view text, Clip anchor, std::string_view source,
                   std::string_view speaker = "A", bool freeFlow = false, std::string_view position = {},
                   Speaking* panel = nullptr);
    void HidePopUp(std::string_view source = {}, bool freeFlow = false);
    void ClearPopUp(bool freeFlow = false);  // whatever it shows
    void HideNameInHand();                   // unless the balloon shows another text by now
    void RefreshCaption();                   // shows the name of the item in hand, hides other names
    void ArrangePopUpOverButtons();
    void DrawAsSaved();  // after a load, as they were last drawn, but in the current language

    // --- panels: texts of tasks, which stay until they have been read (panels.cpp)
    void ShowPanel(Speaking& task);
    void ClosePanel(bool freeFlow = false);
    // True if the balloon shows another text from that source: the game was saved in another language.
    bool IsOutdated(std::string_view source, std::string_view text, bool freeFlow);
    void TickPanelTimer();                           // counts one frame; not called during a conversation
    void PanelTimer();                               // closes the panels whose time is up
    int PanelDuration(std::string_view text) const;  // frames that it takes to read
    Item* Speaker(bool freeFlow);                    // the speaker of the panel shown now,
    Clip SpeakerMark(bool freeFlow);                 // or the mark that it hangs over

    Engine& engine;
    int curDelay = 0, curDelayTexto = 0;  // frames that the main panel stays, and has been shown
    int curDelayFreeFlow = 0, curDelayTextoFreeFlow = 0;
    std::string LastPopUpSource, LastPopUpSourceFreeFlow;  // "" while the balloon is hidden
    double PopUpTextWidth = 0, PopUp2TextWidth = 0;        // as drawn

    // How a balloon was last drawn, for saved games.
    struct Snapshot {
        bool visible = false;
        double x = 0, y = 0;
        double height = 0, width = 0;  // of its words
        std::string fondo = "A";       // the speaker
        bool rounded = true;
        std::string texto;
        double font_size = 0;
        bool shadow = false;  // white words and no balloon
    };
    Snapshot mcPopUp, mcPopUp2, mcPopUp3;

private:
    // A balloon, and what it shows.
    struct Window {
        Clip popUp;
        double textWidth;
        std::string& source;
        Snapshot& drawn;
        void clear();
    };
    // One of the two balloons for speech, with its task and timer.
    struct Flow : Window {
        Speaking*& panel;  // its text is shown, or was until another text hid it
        int &limit, &count;
        bool speaks() const { return panel && source == "PANEL" && popUp.visible(); }
    };
    Flow flow(bool freeFlow);
    void writePanel(Speaking& task);
    void translatePanel(bool freeFlow);
    Window nameInHand();  // in the publisher's edition, names have a balloon of their own:
    std::string sourceOfName;
};

// The hero, unless the task names another speaker, or only a place for the text.
Item* speakerOf(const Speaking& panel);
// Where the balloon of an item or character goes: to the mark over its head, else to its picture.
Clip balloonAnchor(Clip speaker, bool useGuide = true);
// The place on that anchor: `wished`, else the one set for the item or its character.
std::string balloonPosition(const std::string& wished, const Item* speaker);
