/*
 * Puts clips on the frame of the current language and writes the time of day as text.
 */
#include "engine/document.h"

#include "engine/engine.h"

void Document::GotoLanguage(Clip clip) {
    clip.set("MovieLanguage", true);
    if (!clip.goTo(Language, Then::stop)) clip.goTo("English", Then::stop);
}

std::string Document::TimeStamp() const {
    const Stage::Date now = engine.stage.date();
    // Numbers are not padded: five past nine gives 9:5.
    return "..<" + std::to_string(now.hours) + ":" + std::to_string(now.minutes) + ":" +
           std::to_string(now.seconds) + ":" + std::to_string(now.milliseconds) + ">";
}
