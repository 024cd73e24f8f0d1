#include "save/slot_file.h"

namespace {
constexpr std::string_view SectionStart = "_$#|_", SectionNameEnd = "_$|#_";
}

void SlotFile::WriteSection(std::string name, std::string text) {
    sections.emplace_back(std::move(name), std::move(text));
}

const std::string* SlotFile::ReadSection(std::string_view wanted) const {
    for (const auto& [name, text] : sections)
        if (name == wanted) return &text;
    return nullptr;
}

std::string SlotFile::SlotText() const {
    std::string all;
    for (const auto& [name, text] : sections) {
        all += SectionStart;
        all.append(name).append(SectionNameEnd).append(text);
    }
    return all.append(SectionStart);
}

void SlotFile::ParseSlotText(std::string_view text) {
    sections.clear();
    size_t start = text.find(SectionStart);
    while (start != text.npos) {
        start += SectionStart.size();
        const size_t end = text.find(SectionStart, start);
        if (end == text.npos) return;
        const std::string_view section = text.substr(start, end - start);
        const size_t nameEnd = section.find(SectionNameEnd);
        if (nameEnd != section.npos)
            WriteSection(std::string(section.substr(0, nameEnd)),
                         std::string(section.substr(nameEnd + SectionNameEnd.size())));
        start = end;
    }
}
