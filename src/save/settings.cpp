#include "save/settings.h"

#include "engine/document.h"
#include "engine/engine.h"

// Nothing is kept from game to game yet: the game speaks the language of the device.
void Settings::ReadSettings() {
    engine.document.Language = engine.document.PreferredLanguage = engine.document.DeviceLanguage;
}
void Settings::SaveSettings() {}
