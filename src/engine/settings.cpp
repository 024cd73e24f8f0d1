#include "engine/settings.h"

#include "engine/document.h"
#include "engine/engine.h"
#include "engine/languages.h"
#include "engine/storage.h"
#include "engine/words.h"

// The file is one line, "Spanish;1;true;true;true;1": language, volume, music, effects, autosave and reading
// speed. New settings go at the end. Whatever is missing or damaged gets its default. The volume is only
// written: the game always begins at full volume.
static constexpr std::string_view settingsFile = "settings.txt";

void Settings::ReadSettings() {
    Document& document = engine.document;
    const std::string text = engine.storage.ReadFile(engine.storage.GameFolder, settingsFile).value_or("");
    if (text.empty()) {
        document.Language = document.DeviceLanguage;
        MusicEnabled = document.DefaultMusicOn;
        return;
    }
    const std::vector<std::string> fields = split(text, ';');
    const auto field = [&](size_t place) { return place < fields.size() ? fields[place] : ""; };
    document.Language = engine.languages.nearest(field(0));
    MusicEnabled = field(2) != "false";
    SoundEnabled = field(3) != "false";
    AutoSaveEnabled = field(4) != "false";
    const double speed = readNumber(field(5)).value_or(1);
    ReadingSpeed = speed >= 0 && speed < 3 ? int(speed) : 1;
}

bool Settings::SaveSettings() {
    const double volume = engine.stage.sounds().masterVolume();
    std::string text = engine.document.Language;
    for (const Value& value : {Value(volume), Value(MusicEnabled), Value(SoundEnabled),
                               Value(AutoSaveEnabled), Value(ReadingSpeed)})
        text += ";" + value.text();
    return engine.storage.WriteFile(engine.storage.GameFolder, settingsFile, text);
}
