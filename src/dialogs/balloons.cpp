#include "dialogs/balloons.h"

// Nobody says anything yet.
void Balloons::HidePopUp(std::string_view, bool) {}
void Balloons::RefreshCaption(bool) {}
void Balloons::PanelTimer() {}
void Balloons::ArrangePopUpOverButtons() {}
