#pragma once

#include <optional>
#include <string>
#include <string_view>
#include <type_traits>
#include <variant>

class Clip;
struct Node;

// Numbers as the game writes and reads them, whatever the locale: 9 is "9", 0.5 is "0.5",
// " 3.0 " reads as 3, "" is no number.
std::string numberText(double number);
std::optional<double> readNumber(std::string_view text);

// What a clip's property or a task's value can hold. Unset, "" and false are three different things.
// For a record of the game, only its address and type are kept.
class Value {
public:
    Value() = default;
    Value(bool flag) : held(flag) {}
    Value(int number) : held(double(number)) {}
    Value(double number) : held(number) {}
    Value(const char* text) : held(std::string(text)) {}
    Value(std::string_view text) : held(std::string(text)) {}
    Value(std::string text) : held(std::move(text)) {}
    Value(Clip clip);
    template <class T>
        requires(!std::is_same_v<std::remove_cv_t<T>, char>)
    Value(T* record) {
            if (record) held = Record{static_cast<Kept<T>*>(record), typeTag<Kept<T>>()};
    }

    bool isSet() const { return held.index() != 0; }
    bool isFlag() const { return std::holds_alternative<bool>(held); }
    bool isNumber() const { return std::holds_alternative<double>(held); }
    bool isText() const { return std::holds_alternative<std::string>(held); }
    bool isClip() const { return std::holds_alternative<Node*>(held); }
    bool isRecord() const { return std::holds_alternative<Record>(held); }

    // False for unset, false, 0, NaN and "": tells whether a flag on a clip is set.
    bool isTrue() const;
    // Flags read as "true" and "false", numbers as above; unset, clips and records give "".
    std::string text() const;
    // Numbers, and texts that read as one.
    std::optional<double> number() const;
    Clip clip() const;
    template <class T>
    T* record() const {
        const Record* r = std::get_if<Record>(&held);
        if (!r || r->type != typeTag<Kept<T>>()) return nullptr;
        if constexpr (std::is_same_v<Kept<T>, T>)
            return static_cast<T*>(r->address);
        else
            return dynamic_cast<T*>(static_cast<Kept<T>*>(r->address));
    }

    // Same kind and same content.
    bool operator==(const Value&) const = default;

private:
    // Records of several kinds are kept as their common base, T::AnyKind.
    template <class T>
    struct KeptAs {
        static_assert(sizeof(T) > 0, "whoever keeps a record must know what it is");
        using Type = T;
    };
    template <class T>
    requires requires { typename T::AnyKind; }
    struct KeptAs<T> {
        using Type = typename T::AnyKind;
    };
    template <class T>
    using Kept = typename KeptAs<T>::Type;

    struct Record {
        void* address;
        const void* type;
        bool operator==(const Record&) const = default;
    };
    template <class T>
    static const void* typeTag() {
        static const char tag = 0;
        return &tag;
    }
    std::variant<std::monostate, bool, double, std::string, Node*, Record> held;
};
