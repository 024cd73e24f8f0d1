#pragma once

#include <deque>
#include <filesystem>
#include <functional>
#include <string>
#include <string_view>
#include <vector>

#include "stage/drawing.h"

// One file of drawings, read whole.
struct SvgFile {
    std::string symbol;
    std::filesystem::path path;
    Rect view;                        // its viewBox
    bool ready = false;               // false while it is being read
    std::deque<Drawing> drawings;     // the first is the file itself, the others are clips in it
    std::vector<std::string> faults;  // "art/mcPuerta.svg:12: mcPuerta.mcGraph: the reason"

    const Drawing* find(std::string_view name) const;
};

// `other` returns the file that an image shows, or null if there is none.
using OtherSvg = std::function<const SvgFile*(const std::filesystem::path&)>;
void readSvgFile(SvgFile& file, const OtherSvg& other);
