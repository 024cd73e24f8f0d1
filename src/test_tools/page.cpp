#include "test_tools/page.h"

#include <algorithm>

void Page::Open(Clip in, const std::string& text, bool atEnd) {
    window = in;
    window.show();
    field().setText(text);
    turnTo(atEnd ? field().lines() : 1);
}

void Page::Update(const std::string& text) {
    if (text == field().text()) return;
    const bool atEnd = field().firstLine() >= lastFirstLine();
    field().setText(text);
    turnTo(atEnd ? field().lines() : field().firstLine());
}

int Page::linesSeen() const {
    const double lineHeight = field().height() / (field().lines() - field().firstLine() + 1);
    return int(window.child("mcFondo").height() / lineHeight);
}

// The last page is filled to the bottom, too.
void Page::turnTo(int line) {
    field().setFirstLine(line);
    field().setFirstLine(std::min(line, lastFirstLine()));
}

// One line of the previous page stays visible.
void Page::scroll(int pages) { turnTo(field().firstLine() + pages * (linesSeen() - 1)); }
