/*
 * Hands out the phrases of a named group in turn, and holds back counted groups until enough item
 * attempts have failed. Process updates the counters in attempts and NextPhrase reads them while
 * AttemptPhrases is set, so an attempt has to be recorded before a phrase is asked for. Positions
 * and counters are saved, the phrases themselves are not.
 */
#include "dialogs/phrases.h"

#include <algorithm>

#include "engine/saved_fields.h"
#include "world/item.h"

Phrase& PhraseGroup::AddPhrase(std::string text, std::string expression, std::string position) {
    return Phrases.emplace_back(List{std::move(text)}, std::move(expression), std::move(position));
}

void FailedAttempts::Process(Item* used, Item* target, bool failed) {
    const bool same = used == LastDragItem && target == LastTargetItem;
    // Three failures in a row with a new pair give RepeatCount 0, 1 and 2; another pair or a
    // success sets it back to 0.
    RepeatCount = failed && same ? RepeatCount + 1 : 0;
    FailCount = failed ? FailCount + 1 : 0;
    LastDragItem = used;
    LastTargetItem = target;
}

PhraseGroup& Phrases::AddPhraseGroup(std::string name) {
    if (PhraseGroup* group = FindPhraseGroup(name)) return *group;
    // A deque that grows at its end keeps references to its elements valid, so groups handed out
    // earlier stay usable.
    return groups.emplace_back(std::move(name));
}

PhraseGroup* Phrases::FindPhraseGroup(std::string_view name) {
    const auto found = std::ranges::find(groups, name, &PhraseGroup::Name);
    return found == groups.end() ? nullptr : &*found;
}

const Phrase& Phrases::NextPhrase(PhraseGroup& group) {
    static const Phrase nothing{{""}, "", ""};
    if (group.Phrases.empty()) return nothing;
    if (group.Counted && AttemptPhrases) {
        if (attempts.FailCount < attempts.FailLimit) return nothing;
        PhraseGroup* other = FindPhraseGroup(group.RepeatGroup);
        // RepeatLimit 1 is passed at the third identical failure. A group that names itself must
        // not get here, or it would call itself forever.
        if (other && other != &group && attempts.RepeatCount > FailedAttempts::RepeatLimit)
            return NextPhrase(*other);
    }
    const Phrase& phrase = group.Phrases[group.Index];
    group.Index = (group.Index + 1) % int(group.Phrases.size());
    // The wait starts again: with FailLimit 4, three more failures stay silent and the fourth
    // speaks.
    if (group.Counted) attempts.FailCount = 0;
    return phrase;
}

const Phrase* Phrases::FindPhrase(const std::string& words) const {
    for (const PhraseGroup& group : groups)
        for (const Phrase& phrase : group.Phrases)
            if (phrase.Messages.find(words)) return &phrase;
    return nullptr;
}

void savedFields(Phrases& phrases, SavedFields& visit) {
    visit.ofEach("PhraseIndexes", phrases.groups, &PhraseGroup::Index);
    for (PhraseGroup& group : phrases.groups)  // another version may have had more phrases
        if (group.Index < 0 || group.Index >= int(group.Phrases.size())) group.Index = 0;
    visit("TrackAttempts", phrases.TrackAttempts);
    visit("AttemptPhrases", phrases.AttemptPhrases);
    visit("LastDragItem", phrases.attempts.LastDragItem);
    visit("LastTargetItem", phrases.attempts.LastTargetItem);
    visit("RepeatCount", phrases.attempts.RepeatCount);
    visit("FailCount", phrases.attempts.FailCount);
}
