/*
 * Joins named texts into one string and cuts such a string apart again. Each section is a start
 * mark, a name, a name mark and the text; one more start mark closes the last section, and the
 * checksum follows it. Nothing escapes the marks, so names and texts must not contain them.
 */
#include "save/slot_file.h"

#include <zlib.h>

#include <cstdio>

namespace {
constexpr std::string_view SectionStart = "_$#|_", SectionNameEnd = "_$|#_";
constexpr size_t checksumLength = 8;
}  // namespace

std::string SlotFile::checksumOf(std::string_view text) {
    // Room for eight hex digits and the closing null; small sums are padded with zeros, so the
    // length never varies.
    char digits[checksumLength + 1];
    const uLong sum = crc32(0, reinterpret_cast<const Bytef*>(text.data()), uInt(text.size()));
    std::snprintf(digits, sizeof digits, "%08lx", sum);
    return digits;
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
    all += SectionStart;
    return all + checksumOf(all);
}

bool SlotFile::ParseSlotText(std::string_view text) {
    sections.clear();
    if (text.size() < checksumLength) return false;
    const std::string_view checksum = text.substr(text.size() - checksumLength);
    text.remove_suffix(checksumLength);
    if (checksum != checksumOf(text)) return false;

    size_t start = text.find(SectionStart);
    while (start != text.npos) {
        start += SectionStart.size();
        const size_t end = text.find(SectionStart, start);
        // The last mark only ends the section before it; after it nothing is left, as the checksum
        // is already cut off.
        if (end == text.npos) break;
        const std::string_view section = text.substr(start, end - start);
        const size_t nameEnd = section.find(SectionNameEnd);
        if (nameEnd != section.npos)
            WriteSection(std::string(section.substr(0, nameEnd)),
                         std::string(section.substr(nameEnd + SectionNameEnd.size())));
        start = end;
    }
    // A file without sections has a valid checksum but still counts as unreadable.
    return !sections.empty();
}
