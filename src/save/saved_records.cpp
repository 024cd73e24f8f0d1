/*
 * Saves the records of each kind as lists of encoded fields, and reads them back into the world as
 * built. One walk over a kind's fields serves all purposes, depending on the visitor: Writer
 * gathers values, NameList gathers names, and Reader replaces values. RememberBuilt() keeps each
 * record's text, and Write() blanks the fields that still equal it. Values are stored without
 * names, so a separate section lists the field names of each kind, and Read() needs it to find a
 * value's position.
 */
#include "save/saved_records.h"

#include <algorithm>
#include <unordered_map>

#include "save/record_kinds.h"
#include "save/slot_file.h"

namespace {

constexpr std::string_view orderSection = "class_properties_order.txt";
constexpr std::string_view fieldEnd = "\r\n", numberEnd = "%&%", recordEnd = "#@&";

// The name of an item stays as the player has read it.
bool keepsItsWords(const RecordKind& kind, std::string_view field, const SavedValue& saved) {
    // Such a field is left blank in the text as built, so it never equals the present one.
    // changesSince() therefore keeps it, and the saved words replace those of the world being
    // loaded.
    return kind.name == "ITEM" && field == "Messages" &&
           std::ranges::any_of(saved.list, [](const Value& text) { return text.isTrue(); });
}

struct Writer : SavedFields {
    Writer(const SaveCodec& with, const RecordKind& of, bool asBuilt)
        : codec(with), kind(of), built(asBuilt) {}

    bool visit(std::string_view name, SavedValue& saved) override {
        if (!built || !keepsItsWords(kind, name, saved)) text += codec.encode(saved);
        // The end is written even after an empty value, because a field is known only by its
        // position.
        text += fieldEnd;
        return false;
    }

    const SaveCodec& codec;
    const RecordKind& kind;
    bool built;
    std::string text;
};

std::string textOf(const SaveCodec& codec, const RecordKind& kind, int number, bool built = false) {
    Writer writer(codec, kind, built);
    kind.fields(codec.engine, number, writer);
    return std::move(writer.text);
}

// The same text without unchanged values; "" if nothing has changed.
std::string changesSince(const std::string& before, const std::string& now) {
    // The text ends with a field end, so the last part is empty and the loop stops before it. If
    // the fields a and b become a and c, the result is an empty field followed by c.
    if (before == now) return "";
    const std::vector<std::string_view> old = partsOf(before, fieldEnd), present = partsOf(now, fieldEnd);
    std::string text;
    for (size_t i = 0; i + 1 < present.size(); ++i)
        text.append(i < old.size() && old[i] == present[i] ? "" : present[i]).append(fieldEnd);
    return text;
}

struct NameList : SavedFields {
    bool visit(std::string_view name, SavedValue&) override {
        names.append(names.empty() ? "" : "|").append(name);
        return false;
    }
    std::string names;
};

// Finds values by the position of their names in the version that saved them. A value that is missing or
// can't be read stays as it is.
struct Reader : SavedFields {
    using Places = std::unordered_map<std::string_view, size_t>;
    Reader(const SaveCodec& with, const Places& of, std::string_view record)
        : codec(with), places(of), values(partsOf(record, fieldEnd)) {}

    // Returns true only if the value was replaced. A list never replaces a single value, nor the
    // other way round.
    bool visit(std::string_view name, SavedValue& saved) override {
        const auto place = places.find(name);
        if (place == places.end() || place->second >= values.size()) return false;
        std::optional<SavedValue> read = codec.decode(values[place->second]);
        if (!read || read->isList != saved.isList) return false;
        // The text names a clip, but decoding it gave none. Read() uses this to report tasks.
        clipIsGone |= values[place->second].starts_with('M') && !read->value.isSet();
        saved = std::move(*read);
        return true;
    }

    const SaveCodec& codec;
    const Places& places;
    std::vector<std::string_view> values;
    bool clipIsGone = false;
};

}  // namespace

void SavedRecords::RememberBuilt() {
    built.clear();
    for (const RecordKind& kind : recordKinds) {
        // Kinds marked whole get no text as built, so Write() finds nothing to compare and saves
        // their records in full.
        if (kind.whole) continue;
        std::map<int, std::string>& texts = built[kind.name];
        for (const int number : kind.saved(codec.engine)) texts[number] = textOf(codec, kind, number, true);
    }
}

void SavedRecords::Write(SlotFile& slot) const {
    std::string order;
    for (const RecordKind& kind : recordKinds) {
        NameList fields;
        // Record 1 stands for its whole kind here: every record must visit the same fields in the
        // same order, or the positions would not fit.
        if (kind.has(codec.engine, 1)) kind.fields(codec.engine, 1, fields);
        order.append(kind.name).append("@").append(fields.names).append("#");

        const auto before = built.find(kind.name);
        std::string section;
        for (const int number : kind.saved(codec.engine)) {
            std::string text = textOf(codec, kind, number);
            // A record that didn't exist in the built world is saved with all its fields; an
            // unchanged one gives "" and is left out.
            if (before != built.end())
                if (const auto record = before->second.find(number); record != before->second.end())
                    text = changesSince(record->second, text);
            if (!text.empty())
                section.append(std::to_string(number)).append(numberEnd).append(text).append(recordEnd);
        }
        slot.WriteSection(std::string(kind.section), std::move(section));
    }
    slot.WriteSection(std::string(orderSection), std::move(order));
}

// Returns false if a section is missing or a record is damaged. Records read before that have
// already been changed, so the world can't be played on after a failure.
bool SavedRecords::Read(const SlotFile& slot) {
    const std::string* order = slot.ReadSection(orderSection);
    if (!order) return false;
    std::map<std::string_view, Reader::Places> places;
    for (const std::string_view kind : partsOf(*order, "#")) {
        const size_t nameEnd = std::min(kind.find('@'), kind.size());
        Reader::Places& ofKind = places[kind.substr(0, nameEnd)];
        // The size before the insertion is the position: A|B|C gives 0, 1 and 2. This needs names
        // that are unique within a kind, as a repeated one would not be counted.
        for (const std::string_view name : partsOf(kind.substr(std::min(nameEnd + 1, kind.size())), "|"))
            ofKind.emplace(name, ofKind.size());
    }

    // Each section has its records in the order of their numbers, and each record all its fields.
    bool gameIsThere = false;
    for (const RecordKind& kind : recordKinds) {
        const auto ofKind = places.find(kind.name);
        if (ofKind == places.end()) continue;  // a kind newer than the saved game
        const std::string* section = slot.ReadSection(kind.section);
        if (!section) return false;
        double last = 0;
        for (const std::string_view record : partsOf(*section, recordEnd)) {
            if (record.empty()) continue;  // what follows the last one
            const size_t end = record.find(numberEnd);
            if (end == record.npos) return false;
            // A number that can't be read becomes 0 and fails the check below, as does one that is
            // repeated or out of order.
            const double saved = readNumber(record.substr(0, end)).value_or(0);
            Reader reader(codec, ofKind->second, record.substr(end + numberEnd.size()));
            // Each field ends with a sign, so a record of two fields splits into three parts. A
            // record that was cut off has fewer and is refused.
            if (saved <= last || reader.values.size() != ofKind->second.size() + 1) return false;
            last = saved;
            const int number = codec.numberNow(kind, record.substr(0, end));
            // The record no longer exists in this world, so its values are dropped and the rest is
            // still read.
            if (!number) continue;
            kind.fields(codec.engine, number, reader);
            // A save without a record of the kind ENGINE is refused, even if all else could be
            // read.
            gameIsThere |= kind.name == "ENGINE";
            if (reader.clipIsGone && kind.letter == 'T') tasksWithoutClip.push_back(number);
        }
    }
    return gameIsThere;
}
