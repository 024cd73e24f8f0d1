#include "engine/languages.h"

#include "engine/document.h"
#include "engine/engine.h"
#include "engine/words.h"

const List<LanguageRecord> Languages::all = {
    {"Spanish", 1, "es"}, {"English", 2, "en"}, {"Portugues", 3, "pt"},
    {"Frances", 4, "fr"}, {"Aleman", 5, "de"},  {"Italiano", 6, "it"},
    {"Ruso", 7, "ru"},    {"Chino", 8, "zh"},   {"Japones", 9, "ja"},
};

const LanguageRecord* Languages::FindLanguage(std::string_view name) {
    for (const LanguageRecord& language : all)
        if (language.Name == name) return &language;
    return nullptr;
}

std::string_view Languages::LanguageCode(std::string_view name) {
    const LanguageRecord* language = FindLanguage(name);
    return language ? language->Code : "en";
}

std::vector<std::string> Languages::offered() const {
    return split("Spanish;English;" + engine.document.ExtraLanguages, ';');
}

std::string Languages::nearest(std::string_view wished) const {
    for (const std::string& name : offered())
        if (!name.empty() && (upperCase(name) == upperCase(wished) || LanguageCode(name) == wished))
            return name;
    return "English";
}

void Languages::SetLanguageIndex() {
    LanguageIndex = -1;
    int number = 0;
    for (const std::string& name : offered()) {
        ++number;
        if (name == engine.document.Language && LanguageIndex < 0) LanguageIndex = number;
    }
}

const std::string& Languages::choose(const List<std::string>& texts) const {
    static const std::string none;
    if (texts.empty()) return none;
    return texts[texts.has(LanguageIndex) ? LanguageIndex : 1];
}
