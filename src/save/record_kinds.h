#pragma once

#include <span>
#include <string>
#include <string_view>
#include <vector>

#include "stage/value.h"

class Engine;
class SavedFields;

// One kind of record in a saved game. Records are identified by their number in the list of their kind.
// Another version of the game may number them differently, so their names are saved too.
struct RecordKind {
    std::string_view name;     // "ITEM": comes before the names of its fields
    std::string_view section;  // "Items.txt": their values
    char letter = 0;           // marks values that are such a record

    std::string_view idTable;  // "items_id.txt": section with the names, in the order of the numbers
    std::string_view owners;   // letters of the kinds whose numbers these names begin with
    std::string (*ids)(Engine&) = nullptr;  // NAME|NAME|

    std::vector<int> (*saved)(Engine&);                 // numbers of the records to be saved
    void (*fields)(Engine&, int number, SavedFields&);  // of one record
    bool (*has)(Engine&, int number);
    Value (*value)(Engine&, int number) = nullptr;  // the record itself
    int (*numberOf)(const Value&) = nullptr;        // 0: it is no such record
    bool whole = false;  // all their fields are saved, not only what the game has changed
};

// A kind whose names contain numbers of other kinds comes after those.
extern const std::span<const RecordKind> recordKinds;
