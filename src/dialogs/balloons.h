#pragma once

#include <string>
#include <string_view>

#include "stage/clip.h"

class Engine;

// Speech balloons and captions: one for the main friend, one for those beside it.
class Balloons {
public:
    explicit Balloons(Engine& game) : engine(game) {}

    void ShowPopUp(std::string_view text, Clip anchor, std::string_view source,
                   std::string_view speaker = "A", bool freeFlow = false, std::string_view position = {});
    void HidePopUp(std::string_view source, bool freeFlow = false);
    void PanelTimer();  // closes a balloon whose time is over
    void RefreshCaption(bool force = false);
    void ArrangePopUpOverButtons();
    int PanelDuration(std::string_view text) const;  // frames that it takes to read

    Engine& engine;
    int curDelay = 0, curDelayTexto = 0;  // frames that the main balloon stays, and has stood
    int curDelayFreeFlow = 0, curDelayTextoFreeFlow = 0;
    std::string LastPopUpSource, LastPopUpSourceFreeFlow;  // "PANEL", "DIALOG", "INV" ...; "" for none
    double PopUpTextWidth = 0, PopUp2TextWidth = 0;        // as drawn

    // How a balloon was last drawn, for saved games.
    struct Snapshot {
        bool visible = false;
        double x = 0, y = 0, height = 0, width = 0;
        std::string fondo = "A";  // whose style
        bool rounded = true;
        std::string texto;
        double font_size = 0;
        bool shadow = false;
    };
    Snapshot mcPopUp, mcPopUp2;
};
