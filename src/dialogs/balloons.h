#pragma once

#include <string>
#include <string_view>

#include "stage/clip.h"

class Engine;
struct Item;
struct Speaking;

// The words over the room: what somebody says, and the names of things. One balloon serves the main friend
// and the names, the other those who talk beside it.
//
// Each text has a source: "PANEL" (of a task), "DIALOG" (a line of a conversation), "INV" and "DRAG" (the
// name of the thing in hand, or of the one under the mouse). A panel gives way only to another panel.
class Balloons {
public:
    explicit Balloons(Engine& game) : engine(game) {}

    // `speaker` "A" is the figure that is played. `position` is a place on the anchor, such as "MID;LEFT".
    void ShowPopUp(std::string_view text, Clip anchor, std::string_view source,
                   std::string_view speaker = "A", bool freeFlow = false, std::string_view position = {},
                   Speaking* panel = nullptr);
    void HidePopUp(std::string_view source = {}, bool freeFlow = false);
    void ClearPopUp(bool freeFlow = false);  // whatever it shows
    void HideNameInHand();                   // unless something else is said there by now
    void RefreshCaption();                   // of what is in hand; that of all else goes
    void ArrangePopUpOverButtons();
    void DrawAsSaved();  // after a load, as they were last drawn

    // --- panels: texts of tasks, which stay until they have been read (panels.cpp)
    void ShowPanel(Speaking& task);
    void ClosePanel(bool freeFlow = false);
    void TickPanelTimer();                           // one frame more; not while a conversation runs
    void PanelTimer();                               // closes the panels whose time is over
    int PanelDuration(std::string_view text) const;  // frames that it takes to read
    Item* Speaker(bool freeFlow);                    // whose words a panel shows now,
    Clip SpeakerMark(bool freeFlow);                 // or the mark over which it hangs

    Engine& engine;
    int curDelay = 0, curDelayTexto = 0;  // frames that the main panel stays, and has stood
    int curDelayFreeFlow = 0, curDelayTextoFreeFlow = 0;
    std::string LastPopUpSource, LastPopUpSourceFreeFlow;  // "" while the balloon is hidden
    double PopUpTextWidth = 0, PopUp2TextWidth = 0;        // as drawn

    // How a balloon was last drawn, for saved games.
    struct Snapshot {
        bool visible = false;
        double x = 0, y = 0;
        double height = 0, width = 0;  // of its words
        std::string fondo = "A";       // who speaks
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
    // One of the two that speak, with all that belongs to it.
    struct Flow : Window {
        Speaking*& panel;  // whose text it shows, or showed until something hid it
        int &limit, &count;
        bool speaks() const { return panel && source == "PANEL" && popUp.visible(); }
    };
    Flow flow(bool freeFlow);
    Window nameInHand();  // in the publisher's edition that has a balloon of its own:
    std::string sourceOfName;
};

// The hero, unless the task of a panel names somebody, or only a place for its words.
Item* speakerOf(const Speaking& panel);
// Where the words of a thing or figure belong: at the mark over its head, else at its picture.
Clip balloonAnchor(Clip speaker, bool useGuide = true);
// On which side of it: as wished, else as its room script or its figure says.
std::string balloonPosition(const std::string& wished, const Item* speaker);
