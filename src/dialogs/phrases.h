#pragma once

#include <deque>
#include <string>
#include <string_view>
#include <vector>

#include "engine/list.h"

class SavedFields;
struct Item;

// One of several ways to say something.
struct Phrase {
    List<std::string> Messages;  // one per language
    std::string Expresion = "Normal", Position = "Front";
};

// Phrases that take turns.
struct PhraseGroup {
    std::string Name;
    std::deque<Phrase> Phrases;
    int Index = 0;            // of the next phrase
    bool Counted = false;     // silent until the player has failed often enough
    std::string RepeatGroup;  // replaces it when the player repeats the same attempt

    Phrase& AddPhrase(std::string text, std::string expression = "Normal", std::string position = "Front");
    // Picks the next phrase at random; `chance` comes from Stage::chance().
    void RandomizePhrase(double chance) { Index = int(chance * double(Phrases.size())); }
};

// Counts items that were used where they have no effect.
struct FailedAttempts {
    int FailLimit = 4;  // failures until groups that count them say something
    static constexpr int RepeatLimit = 1;

    Item *LastDragItem = nullptr, *LastTargetItem = nullptr;
    int RepeatCount = 0;  // the same two items in a row
    int FailCount = 0;

    void Reset() { RepeatCount = FailCount = 0; }
    void Process(Item* used, Item* target, bool failed);
};

// The phrase groups of PANEL tasks, and when they stay silent.
class Phrases {
public:
    PhraseGroup& AddPhraseGroup(std::string name);
    PhraseGroup* FindPhraseGroup(std::string_view name);
    const Phrase& NextPhrase(PhraseGroup& group);
    const Phrase* FindPhrase(const std::string& words) const;  // in any language

    FailedAttempts attempts;
    bool TrackAttempts = false;   // attempts are counted,
    bool AttemptPhrases = false;  // and groups check the count

private:
    friend void savedFields(Phrases& phrases, SavedFields& visit);
    std::deque<PhraseGroup> groups;
};

void savedFields(Phrases& phrases, SavedFields& visit);
