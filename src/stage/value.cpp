/*
 * Turns numbers into text and back, and lets a Value be read as a flag, a text, a number or a
 * clip. Each reading checks which kind the variant holds and gives an empty result where nothing
 * fits. Numbers inside a Value go through numberText and readNumber, so they follow the same
 * format as numbers handled directly.
 */
#include "stage/value.h"

#include <charconv>
#include <cmath>

#include "stage/clip.h"

std::string numberText(double number) {
    if (number == 0) return "0";  // also for -0
    if (std::isnan(number)) return "NaN";
    if (std::isinf(number)) return number < 0 ? "-Infinity" : "Infinity";
    const double size = std::abs(number);
    // Sizes from 1e-6 to just below 1e21 are written without an exponent, so 1500000 gives
    // "1500000".
    const auto form = size >= 1e-6 && size < 1e21 ? std::chars_format::fixed : std::chars_format::scientific;
    char digits[64];
    return {digits, std::to_chars(digits, digits + sizeof digits, number, form).ptr};
}

std::optional<double> readNumber(std::string_view text) {
    constexpr std::string_view blank = " \t\r\n";
    const size_t first = text.find_first_not_of(blank);
    if (first == text.npos) return {};
    text = text.substr(first, text.find_last_not_of(blank) - first + 1);
    // from_chars accepts no leading plus, so "+5" loses it here, while "+-5" keeps it and is
    // refused.
    if (text.size() > 1 && text[0] == '+' && text[1] != '-') text.remove_prefix(1);

    double number;
    const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), number);
    if (error != std::errc() || end != text.data() + text.size() || !std::isfinite(number)) return {};
    return number;
}

Value::Value(Clip clip) {
    // An empty clip leaves the value unset.
    if (clip) held = clip.node;
}

bool Value::isTrue() const {
    if (const bool* flag = std::get_if<bool>(&held)) return *flag;
    if (const double* number = std::get_if<double>(&held)) return *number != 0 && !std::isnan(*number);
    if (const std::string* text = std::get_if<std::string>(&held)) return !text->empty();
    // A clip or a record counts as true.
    return isSet();
}

std::string Value::text() const {
    if (const bool* flag = std::get_if<bool>(&held)) return *flag ? "true" : "false";
    if (const double* number = std::get_if<double>(&held)) return numberText(*number);
    if (const std::string* text = std::get_if<std::string>(&held)) return *text;
    return {};
}

std::optional<double> Value::number() const {
    if (const double* number = std::get_if<double>(&held)) return *number;
    if (const std::string* text = std::get_if<std::string>(&held)) return readNumber(*text);
    return {};
}

Clip Value::clip() const {
    Node* const* node = std::get_if<Node*>(&held);
    return node ? Clip(*node) : Clip();
}
