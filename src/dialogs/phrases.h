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
    List<std::string> Messages;  // one a language
    std::string Expresion = "Normal", Position = "Front";
};

// Phrases that take turns.
struct PhraseGroup {
    std::string Name;
    std::deque<Phrase> Phrases;
    size_t Index = 0;         // said next
    bool Counted = false;     // silent until the player has failed often enough
    std::string RepeatGroup;  // another one speaks when he tries the same again and again

    Phrase& AddPhrase(std::string text, std::string expression = "Normal", std::string position = "Front");
    // The next one is any of them; `chance` as Stage::chance() gives it.
    void RandomizePhrase(double chance) { Index = size_t(chance * double(Phrases.size())); }
};

// Things used where nothing takes them.
struct FailedAttempts {
    int FailLimit = 4;  // so many until groups that count them say something
    static constexpr int RepeatLimit = 1;

    Item *LastDragItem = nullptr, *LastTargetItem = nullptr;
    int RepeatCount = 0;  // the same two in a row
    int FailCount = 0;

    void Reset() { RepeatCount = FailCount = 0; }
    void Process(Item* used, Item* target, bool failed);
};

// What PANEL tasks can say in turn, and when not.
class Phrases {
public:
    PhraseGroup& AddPhraseGroup(std::string name);
    PhraseGroup* FindPhraseGroup(std::string_view name);
    const Phrase& NextPhrase(PhraseGroup& group);

    FailedAttempts attempts;
    bool TrackAttempts = false;   // attempts are counted,
    bool AttemptPhrases = false;  // and groups ask for the count

private:
    friend void savedFields(Phrases& phrases, SavedFields& visit);
    std::deque<PhraseGroup> groups;
};

void savedFields(Phrases& phrases, SavedFields& visit);
