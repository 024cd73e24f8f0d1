#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "engine/list.h"

class Engine;

struct LanguageRecord {
    std::string_view Name;  // also the label of pictures with words
    int Number;
    std::string_view Code;  // two letters
};

// The languages that the game knows, and the one that its texts are in. Texts are always given in the order
// of this table.
class Languages {
public:
    explicit Languages(Engine& game) : engine(game) {}

    static const List<LanguageRecord> all;
    static const LanguageRecord* FindLanguage(std::string_view name);
    static std::string_view LanguageCode(std::string_view name);  // "en" for one not in the table

    std::vector<std::string> offered() const;  // those that the player can choose
    // The offered language of that name (in any spelling) or code; English if there is none.
    std::string nearest(std::string_view wished) const;
    // Once, before any room is built; a later choice counts from the next game.
    void SetLanguageIndex();
    // Of texts given one a language: the one to show.
    const std::string& choose(const List<std::string>& texts) const;

    Engine& engine;
    int LanguageIndex = 0;  // place of the language in the texts; -1: texts don't have it
};
