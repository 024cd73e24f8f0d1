/*
 * Splits, converts and compares texts byte by byte, with no shared state: each function leaves its
 * input alone and returns a new result. Letter case changes for ASCII only, so the bytes of UTF-8
 * characters pass through unchanged. CompareValues can also set a text's character count against a
 * number.
 */
#include "engine/words.h"

#include <algorithm>
#include <limits>
#include <optional>

std::vector<std::string> split(std::string_view text, char separator) {
    std::vector<std::string> parts;
    for (size_t from = 0;;) {
        size_t end = text.find(separator, from);
        // For the last part end is npos, so the length is huge and substr takes all that is left.
        // "a;;b" gives "a", "" and "b".
        parts.emplace_back(text.substr(from, end - from));
        if (end == text.npos) return parts;
        from = end + 1;
    }
}

bool IsInList(std::string_view list, std::string_view name) {
    // Without this an empty name would match the one empty part that split returns.
    if (list.empty()) return false;
    std::vector<std::string> parts = split(list, ';');
    return std::find(parts.begin(), parts.end(), name) != parts.end();
}

namespace {
char upper(char c) { return c >= 'a' && c <= 'z' ? char(c - 'a' + 'A') : c; }
char lower(char c) { return c >= 'A' && c <= 'Z' ? char(c - 'A' + 'a') : c; }
}  // namespace

std::string upperCase(std::string_view text) {
    std::string result(text);
    std::transform(result.begin(), result.end(), result.begin(), upper);
    return result;
}

int characterCount(std::string_view text) {
    // Skips UTF-8 continuation bytes, which begin with the bits 10: "é" has two bytes but counts
    // as 1.
    return int(std::count_if(text.begin(), text.end(), [](char c) { return (c & 0xC0) != 0x80; }));
}

std::string CapitalizeWords(std::string_view name) {
    std::string result;
    bool first = true;
    for (char c : name) {
        if (c != '_') result += first ? upper(c) : lower(c);
        first = c == '_';
    }
    return result;
}

std::string SceneMovieName(std::string_view scene) { return "mc" + CapitalizeWords(scene); }

std::string AddressPart(std::string_view value) {
    constexpr std::string_view plain = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789-._~";
    constexpr char digits[] = "0123456789ABCDEF";
    std::string text;
    for (const char byte : value) {
        // Works on bytes: a space becomes %20, and "é" becomes %C3%A9. The mask 15 is needed
        // because a char can be negative.
        if (plain.find(byte) != plain.npos)
            text += byte;
        else
            text.append({'%', digits[(byte >> 4) & 15], digits[byte & 15]});
    }
    return text;
}

std::string DotsToSlashes(std::string_view path) {
    std::string result(path);
    std::replace(result.begin(), result.end(), '.', '/');
    return result;
}

std::string ReplaceAll(std::string_view text, std::string_view part, std::string_view replacement) {
    std::string result;
    for (size_t from = 0;;) {
        // An empty part would be found again and again without moving on, so the text is returned
        // unchanged. Replacements are not searched again.
        size_t at = part.empty() ? text.npos : text.find(part, from);
        result += text.substr(from, at - from);
        if (at == text.npos) return result;
        result += replacement;
        from = at + part.size();
    }
}

std::string PlaceOf(const std::source_location& at) {
    const std::string_view file = at.file_name();
    // Without a slash rfind gives npos, and npos + 1 is 0: the whole name stays.
    return std::string(file.substr(file.rfind('/') + 1)) + ":" + std::to_string(at.line());
}

bool CompareValues(const Value& value, std::string_view operation, const Value& expected, bool byLength) {
    auto asNumber = [](const Value& side) -> std::optional<double> {
        // An empty text counts as 0, so "" equals 0.
        return side.isText() && side.text().empty() ? 0 : side.number();
    };
    auto compare = [&](const auto& left, const auto& right) {
        if (operation == "=" || operation == "==") return left == right;
        if (operation == "!=") return left != right;
        if (operation == "<") return left < right;
        if (operation == "<=") return left <= right;
        if (operation == ">") return left > right;
        if (operation == ">=") return left >= right;
        return false;
    };
    const double notANumber = std::numeric_limits<double>::quiet_NaN();  // never equal, less or greater
    std::optional<double> left = byLength ? characterCount(value.text()) : asNumber(value);
    std::optional<double> right = asNumber(expected);
    // If just one side is a number, the other becomes NaN: "abc" < 5 is false, but "abc" != 5 is
    // true.
    if (!left && !right && !byLength) return compare(value.text(), expected.text());
    return compare(left.value_or(notANumber), right.value_or(notANumber));
}
