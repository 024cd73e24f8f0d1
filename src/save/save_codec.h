#pragma once

#include <map>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "engine/saved_fields.h"

class Engine;
class SlotFile;
struct RecordKind;

// How saved games write values: a letter for the kind, a sign, and a text. "N_%3", "S_%spoon", "I_%12" (an
// item), "M_%mcCuartoInicio.mcPuerta" (a clip), "A_%N_&1_#N_&2" (a list).
class SaveCodec {
public:
    explicit SaveCodec(Engine& game) : engine(game) {}

    std::string encode(const SavedValue& value) const;  // "": it couldn't be read back
    std::optional<SavedValue> decode(std::string_view text) const;

    // --- which record had which number when the game was saved
    void WriteIdTables(SlotFile& slot) const;
    void ReadIdTables(const SlotFile& slot);
    int numberNow(const RecordKind& kind, std::string_view savedNumber) const;  // 0: it no longer exists

    Engine& engine;

private:
    std::string encodeOne(const Value& value, std::string_view sign) const;
    std::optional<Value> decodeOne(std::string_view text, std::string_view sign) const;
    std::optional<std::string> nameNow(const RecordKind& kind, std::string_view saved) const;

    std::map<char, std::vector<int>> numbers;  // by letter of the kind and saved number: the present one
};

// Encodes the separators of the files within a text, and decodes them.
std::string escaped(std::string_view text);
std::string unescaped(std::string_view text);

// The parts of a text between the signs; what follows the last sign is one, too.
std::vector<std::string_view> partsOf(std::string_view text, std::string_view sign);
