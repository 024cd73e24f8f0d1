/*
 * Finds languages by name or code and turns the current one into a position among those offered,
 * by which choose picks from a list of texts. SetLanguageIndex reads document.Language, so that
 * has to be set first.
 */
#include "engine/languages.h"

#include <algorithm>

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
    // Names match in either case, codes only as written: "es" finds Spanish, "ES" doesn't.
    for (const std::string& name : offered())
        if (!name.empty() && (upperCase(name) == upperCase(wished) || LanguageCode(name) == wished))
            return name;
    return "English";
}

void Languages::SetLanguageIndex() {
    const std::vector<std::string> names = offered();
    const auto found = std::ranges::find(names, engine.document.Language);
    // Counts from 1, as List does: English, offered second, gives 2.
    LanguageIndex = found == names.end() ? -1 : int(found - names.begin()) + 1;
}

const std::string& Languages::choose(const List<std::string>& texts) const {
    // Static, because the caller gets a reference that must outlive this call.
    static const std::string none;
    if (texts.empty()) return none;
    // An index of -1, or 3 with only two texts, falls back to the first.
    return texts[texts.has(LanguageIndex) ? LanguageIndex : 1];
}
