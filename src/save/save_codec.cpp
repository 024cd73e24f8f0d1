/*
 * Turns values into text for a saved game and back, and keeps references to records valid when
 * their numbers have changed. A value becomes a letter for its type, a sign and its content; a
 * record is written as its number. WriteIdTables stores the names behind those numbers, and
 * ReadIdTables matches them with the present names to fill the numbers map. That must happen
 * before decode, which would otherwise turn each reference to a listed record into an unset value.
 */
#include "save/save_codec.h"

#include <charconv>
#include <unordered_map>

#include "engine/engine.h"
#include "save/record_kinds.h"
#include "save/slot_file.h"
#include "world/names.h"

namespace {

// A number with the text 5 is written as N_%5. In a list the elements carry the second sign and
// are parted by the third: 5 and true give A_%N_&5_#B_&t.
constexpr std::string_view typeSign = "_%", elementSign = "_&", listSign = "_#";
constexpr std::string_view signs = "\\%&#$|@\r\n";  // every separator in the files contains one of these

// The letter 0 would match the first kind that has none, so callers must rule it out.
const RecordKind* kindOf(char letter) {
    for (const RecordKind& kind : recordKinds)
        if (kind.letter == letter) return &kind;
    return nullptr;
}

// Gives 0 unless the whole text is a number that fits: "12" is 12, but "12a", an empty text and an
// overflow are 0. Records start at 1, so 0 can stand for none.
int readWhole(std::string_view text) {
    int number = 0;
    const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), number);
    return error == std::errc() && end == text.data() + text.size() ? number : 0;
}

}  // namespace

// --- texts

std::string escaped(std::string_view text) {
    // Each sign becomes a backslash and two hex digits, so "50%" turns into "50\25". The backslash
    // is itself a sign, or a text that already contains "\25" would come back changed.
    if (text.find_first_of(signs) == text.npos) return std::string(text);
    constexpr char digits[] = "0123456789ABCDEF";
    std::string result;
    for (const char letter : text) {
        if (signs.find(letter) == signs.npos)
            result += letter;
        else
            result.append({'\\', digits[letter >> 4], digits[letter & 15]});
    }
    return result;
}

std::string unescaped(std::string_view text) {
    std::string result;
    // A backslash counts as a code only if two hex digits follow; otherwise it is kept as an
    // ordinary character.
    for (size_t i = 0; i < text.size(); ++i) {
        unsigned char letter = 0;
        const char* code = text.data() + i + 1;
        if (text[i] == '\\' && i + 2 < text.size() &&
            std::from_chars(code, code + 2, letter, 16).ptr == code + 2) {
            result += char(letter);
            i += 2;
        } else {
            result += text[i];
        }
    }
    return result;
}

// The parts are views into the given text, which must outlive them. There is one part more than
// signs: "a|b|" gives "a", "b" and an empty one, and an empty text gives one empty part. The sign
// must not be empty, or the loop would never end.
std::vector<std::string_view> partsOf(std::string_view text, std::string_view sign) {
    std::vector<std::string_view> parts;
    for (size_t end; (end = text.find(sign)) != text.npos; text.remove_prefix(end + sign.size()))
        parts.push_back(text.substr(0, end));
    parts.push_back(text);
    return parts;
}

// --- values

std::string SaveCodec::encode(const SavedValue& value) const {
    if (!value.isList) return encodeOne(value.value, typeSign);
    std::string text = "A";
    text += typeSign;
    for (const Value& each : value.list) {
        // Compares addresses to leave out the separator before the first element.
        if (&each != value.list.data()) text += listSign;
        text += encodeOne(each, elementSign);
    }
    return text;
}

std::string SaveCodec::encodeOne(const Value& value, std::string_view sign) const {
    const auto written = [&](char letter, std::string_view text) {
        std::string result(1, letter);
        return result.append(sign).append(text);
    };
    if (value.isFlag()) return written('B', value.isTrue() ? "t" : "f");
    if (value.isNumber()) return written('N', value.text());
    if (value.isText()) return written('S', escaped(value.text()));
    if (value.isClip()) {
        const std::string path = value.clip().path();
        return path == "U" ? written('U', "") : written('M', escaped(path));
    }
    if (!value.isSet()) return written('U', "");
    // Kinds with a single record have no numberOf and are passed over.
    for (const RecordKind& kind : recordKinds)
        if (const int number = kind.numberOf ? kind.numberOf(value) : 0)
            return written(kind.letter, std::to_string(number));
    return "";
}

// No result means that the text is unreadable, which differs from a readable value that is unset.
// One unreadable element makes the whole list unreadable.
std::optional<SavedValue> SaveCodec::decode(std::string_view text) const {
    const std::string list = "A" + std::string(typeSign);
    if (!text.starts_with(list)) {
        std::optional<Value> value = decodeOne(text, typeSign);
        return value ? std::optional<SavedValue>({std::move(*value), {}, false}) : std::nullopt;
    }
    text.remove_prefix(list.size());
    SavedValue saved{{}, {}, true};
    // Without this, partsOf would return one empty part, which decodeOne refuses, and an empty
    // list could not be read.
    if (text.empty()) return saved;
    for (const std::string_view part : partsOf(text, listSign)) {
        std::optional<Value> value = decodeOne(part, elementSign);
        if (!value) return {};
        saved.list.push_back(std::move(*value));
    }
    return saved;
}

std::optional<Value> SaveCodec::decodeOne(std::string_view text, std::string_view sign) const {
    // The length is checked first, since substr throws if it starts beyond the end.
    if (text.size() < 1 + sign.size() || text.substr(1, sign.size()) != sign) return {};
    const char letter = text[0];
    text.remove_prefix(1 + sign.size());
    if (letter == 'U') return Value();
    if (letter == 'B' && (text == "t" || text == "f")) return Value(text == "t");
    if (letter == 'S') return Value(unescaped(text));
    if (letter == 'M') return Value(engine.names.resolveDottedPath(unescaped(text)));
    if (letter == 'N') {
        const std::optional<double> number = readNumber(text);
        return number ? std::optional<Value>(*number) : std::nullopt;
    }
    // A zero character must not reach kindOf: it would find a kind with a single record, whose
    // value function is null.
    const RecordKind* kind = letter ? kindOf(letter) : nullptr;
    if (!kind) return {};
    // A record that is gone gives an unset value, not a failure, so the rest of a list stays
    // readable.
    const int number = numberNow(*kind, text);
    return number ? kind->value(engine, number) : Value();
}

// --- numbers of records

void SaveCodec::WriteIdTables(SlotFile& slot) const {
    for (const RecordKind& kind : recordKinds)
        if (kind.ids) slot.WriteSection(std::string(kind.idTable), kind.ids(engine));
}

// The saved number is a position in what ReadIdTables found. With 3, 0, 1 found, "1" gives 3, "2"
// gives 0 because that record is gone, and "4" gives 0 as out of range.
int SaveCodec::numberNow(const RecordKind& kind, std::string_view saved) const {
    const int number = readWhole(saved);
    if (!kind.letter) return number == 1;
    const auto known = numbers.find(kind.letter);
    if (known == numbers.end() || number < 1 || number > int(known->second.size())) return 0;
    return known->second[number - 1];
}

// For "12#7#OPEN", the task OPEN of item 12 and friend 7: the same with the present numbers of these two.
// Nothing if one of them is gone.
std::optional<std::string> SaveCodec::nameNow(const RecordKind& kind, std::string_view saved) const {
    std::string name;
    for (const char owner : kind.owners) {
        // If item 12 is now 14 and friend 7 is now 9, "12#7#OPEN" becomes "14#9#OPEN". The limits
        // to the size cover a name that lacks a "#".
        const size_t end = std::min(saved.find('#'), saved.size());
        const int number = numberNow(*kindOf(owner), saved.substr(0, end));
        if (!number) return {};
        name += std::to_string(number) + "#";
        saved.remove_prefix(std::min(end + 1, saved.size()));
    }
    return name.append(saved);
}

// Records are matched by name. Those with the same name are matched in their order.
void SaveCodec::ReadIdTables(const SlotFile& slot) {
    numbers.clear();
    for (const RecordKind& kind : recordKinds) {
        const std::string* table = kind.ids ? slot.ReadSection(kind.idTable) : nullptr;
        if (!table) continue;
        // Must stay alive through the loop: now and first hold views into it.
        const std::string ids = kind.ids(engine);
        const std::vector<std::string_view> now = partsOf(ids, "|");
        std::unordered_map<std::string_view, int> first;
        // emplace keeps the earliest of equal names. The part after the last "|" is left out.
        for (size_t i = 0; i + 1 < now.size(); ++i) first.emplace(now[i], int(i) + 1);

        std::vector<int>& found = numbers[kind.letter];
        // Index of the name expected next, just after the last match. With A|B|A| both saved and
        // present, the second A is compared with the third place and gets 3; the map alone would
        // give 1. If X now comes first, A is found through the map and the following names match
        // in order again.
        size_t next = 0;
        for (const std::string_view saved : partsOf(*table, "|")) {
            const std::optional<std::string> name = nameNow(kind, saved);
            int number = 0;
            if (name && next + 1 < now.size() && now[next] == *name)
                number = int(next) + 1;
            else if (name && first.contains(*name))
                number = first[*name];
            if (number) next = size_t(number);
            // A 0 is stored too, so that each later name stays at the position of its saved
            // number.
            found.push_back(number);
        }
        found.pop_back();  // what follows the last "|"
    }
}
