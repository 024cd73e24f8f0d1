#pragma once

#include <span>
#include <string>
#include <string_view>
#include <vector>

#include "stage/value.h"

class Engine;
class SavedFields;

// One kind of record in a saved game. Records are known by their number in the list of their kind. Another
// version of the game may number them anew, so their names are saved too.
struct RecordKind {
    std::string_view name;     // "ITEM": over the names of its fields
    std::string_view section;  // "Items.txt": their values
    char letter = 0;           // of values that are such a record

    std::string_view idTable;  // "items_id.txt": section with the names, in the order of the numbers
    std::string_view owners;   // letters of the kinds by whose numbers these names begin
    std::string (*ids)(Engine&) = nullptr;  // NAME|NAME|

    std::vector<int> (*saved)(Engine&);                 // those that a saved game tells of
    void (*fields)(Engine&, int number, SavedFields&);  // of one of them
    bool (*has)(Engine&, int number);
    Value (*value)(Engine&, int number) = nullptr;  // the record itself
    int (*numberOf)(const Value&) = nullptr;        // 0: it is no such record
    bool whole = false;  // all their fields are saved, not only what the game has changed
};

// Who is named by the numbers of others comes after them.
extern const std::span<const RecordKind> recordKinds;
