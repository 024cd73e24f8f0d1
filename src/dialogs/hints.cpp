#include "dialogs/hints.h"

#include <algorithm>

#include "engine/document.h"
#include "engine/engine.h"

void Hints::AddHint(std::string name, std::string condition) {
    if (HintIndex(name)) {
        if (engine.document.testBuild()) engine.HaltEngine("there are two hints " + name);
        return;
    }
    all.add({std::move(name), std::move(condition)});
}

int Hints::HintIndex(std::string_view name) const {
    for (int number = 1; number <= all.count(); ++number)
        if (all[number].Name == name) return number;
    return 0;
}

void Hints::ShowHintPage() {
    if (!all.has(CurrentHint)) return;
    Hint& hint = all[CurrentHint];
    ++hint.Page;
    hint.Seen = true;
    Clip picture = engine.stage.root().child("mcViewHint").child("mcHints");
    picture.goTo(CurrentHint, Then::stop);
    if (Clip pages = picture.childAt(0); pages && pages.kind() == Clip::Kind::clip) {
        hint.Page = std::min(hint.Page, pages.frames());
        pages.goTo(hint.Page, Then::stop);
    }
}
