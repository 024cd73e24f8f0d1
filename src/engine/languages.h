#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "engine/list.h"

class Engine;

struct LanguageRecord {
    std::string_view Name;  // also the frame label of pictures with words
    int Number;
    std::string_view Code;  // two letters
};

// The languages that the game knows, and the one shown. Texts are always given in the order of this table.
class Languages {
public:
    explicit Languages(Engine& game) : engine(game) {}

    static const List<LanguageRecord> all;
    static const LanguageRecord* FindLanguage(std::string_view name);
    static std::string_view LanguageCode(std::string_view name);  // "en" for one not in the table

    std::vector<std::string> offered() const;  // those that the player can choose
    // The offered language of that name (in upper or lower case) or code; English if there is none.
    std::string nearest(std::string_view wished) const;
    // Call once, before any room is built; a later choice applies from the next game on.
    void SetLanguageIndex();
    // Chooses the text to show from a list with one per language.
    const std::string& choose(const List<std::string>& texts) const;

    Engine& engine;
    int LanguageIndex = 0;  // position of the language in the texts; -1: texts don't have it
};
