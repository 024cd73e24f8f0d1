#include "test_tools/page.h"

#include <algorithm>
#include <utility>

void Page::Open(Clip in, std::string text, bool atEnd) {
    window = in;
    window.show();
    field().setText(text);
    field().setFirstLine(atEnd ? lastFirstLine() : 1);
}

void Page::Update(const std::string& text) {
    if (text == field().text()) return;
    const bool atEnd = field().firstLine() >= lastFirstLine();
    field().setText(text);
    if (atEnd) field().setFirstLine(lastFirstLine());
}

int Page::linesSeen() const {
    const double lineHeight = field().height() / (field().lines() - field().firstLine() + 1);
    return int(window.child("mcFondo").height() / lineHeight);
}

// One line stays in sight.
void Page::scroll(int pages) {
    field().setFirstLine(std::min(field().firstLine() + pages * (linesSeen() - 1), lastFirstLine()));
}
