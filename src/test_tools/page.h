#pragma once

#include <string>

#include "stage/clip.h"

// A text over the room, longer than its window.
class Page {
public:
    void Open(Clip window, const std::string& text, bool atEnd);
    // If the end was visible, it stays visible.
    void Update(const std::string& text);
    void ScrollUp() { scroll(-1); }
    void ScrollDown() { scroll(1); }

private:
    Clip field() const { return window.child("mcText").child("txtLog"); }
    int linesSeen() const;
    int lastFirstLine() const { return field().lines() - linesSeen() + 1; }
    void turnTo(int line);
    void scroll(int pages);

    Clip window;
};
