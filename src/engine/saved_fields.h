#pragma once

#include <algorithm>
#include <optional>
#include <string>
#include <string_view>
#include <type_traits>
#include <vector>

#include "engine/list.h"
#include "stage/clip.h"

// The content of one saved field: a value, or a list of values.
struct SavedValue {
    Value value;
    std::vector<Value> list;
    bool isList = false;
};

// Visits the saved fields of a record. Each kind of record has one function
//     void savedFields(RECORD&, SavedFields&)
// that names its fields, for both writing and reading games. Each file tells the order of its fields, so the
// order may change, and fields may be added: if a saved game lacks one, it stays as the room scripts have set
// it. The names are part of the file format: they never change, even if the field itself is renamed.
class SavedFields {
public:
    virtual ~SavedFields() = default;

    template <class T>
    void operator()(std::string_view name, T& field) {
        SavedValue saved = take(field);
        if (visit(name, saved)) put(saved, field);
    }

    // Written but never read: the saved file lists this field, though this program doesn't need it.
    void constant(std::string_view name, Value always = {}) {
        SavedValue saved{std::move(always), {}, false};
        visit(name, saved);
    }

    // The length of a list that is saved as well; reading the list restores its length.
    template <class L>
    void count(std::string_view name, const L& list) {
        constant(name, int(std::size(list)));
    }
    template <class T>
    void count(std::string_view name, const List<T>& list) {
        constant(name, list.count());
    }

    // One field of each entry of a list, as a list of its own.
    template <class L, class Entry, class T>
    void ofEach(std::string_view name, L& entries, T Entry::*field) {
        List<T> values;
        for (const Entry& entry : entries) values.add(entry.*field);
        (*this)(name, values);
        auto value = values.begin();
        for (Entry& entry : entries)
            if (value != values.end()) entry.*field = *value++;
    }

protected:
    // True if `saved` has been changed and is to go back into the field.
    virtual bool visit(std::string_view name, SavedValue& saved) = 0;

private:
    template <class T>
    static Value toValue(const T& field) {
        if constexpr (std::is_same_v<T, std::optional<bool>> || std::is_same_v<T, std::optional<double>>)
            return field ? Value(*field) : Value();
        else
            return Value(field);
    }

    // A field accepts only values of its type: the value may come from a damaged file.
    template <class T>
    static void fromValue(const Value& value, T& field) {
        if constexpr (std::is_same_v<T, Value>) {
            field = value;
        } else if constexpr (std::is_same_v<T, bool>) {
            if (value.isFlag()) field = value.isTrue();
        } else if constexpr (std::is_arithmetic_v<T>) {
            constexpr double most = 1e9;
            if (value.isNumber()) field = T(std::clamp(*value.number(), -most, most));
        } else if constexpr (std::is_same_v<T, std::string>) {
            if (value.isText()) field = value.text();
        } else if constexpr (std::is_same_v<T, Clip>) {
            field = value.clip();
        } else if constexpr (std::is_same_v<T, std::optional<bool>>) {
            field = value.isFlag() ? std::optional(value.isTrue()) : std::nullopt;
        } else if constexpr (std::is_same_v<T, std::optional<double>>) {
            field = value.isNumber() ? value.number() : std::nullopt;
        } else {
            field = value.record<std::remove_pointer_t<T>>();
        }
    }

    template <class T>
    static SavedValue take(const T& field) {
        return {toValue(field), {}, false};
    }
    template <class T>
    static void put(const SavedValue& saved, T& field) {
        fromValue(saved.value, field);
    }

    // Lists numbered from 1 are saved with an empty entry 0.
    template <class T>
    static SavedValue take(const List<T>& field) {
        SavedValue saved{{}, {}, true};
        if (!field.empty()) saved.list.emplace_back();
        for (const T& each : field) saved.list.push_back(toValue(each));
        return saved;
    }
    template <class T>
    static void put(const SavedValue& saved, List<T>& field) {
        field.clear();
        for (size_t i = 1; i < saved.list.size(); ++i) {
            T each{};
            fromValue(saved.list[i], each);
            if (keeps(each)) field.add(std::move(each));
        }
    }
    template <class T>
    static SavedValue take(const std::vector<T>& field) {
        SavedValue saved{{}, {}, true};
        for (const T& each : field) saved.list.push_back(toValue(each));
        return saved;
    }
    template <class T>
    static void put(const SavedValue& saved, std::vector<T>& field) {
        field.clear();
        for (const Value& value : saved.list) {
            T each{};
            fromValue(value, each);
            if (keeps(each)) field.push_back(std::move(each));
        }
    }

    // Drops records that this version of the game no longer has, so that lists have no gaps.
    template <class T>
    static bool keeps(const T& each) {
        if constexpr (std::is_pointer_v<T>)
            return each;
        else
            return true;
    }
};
