#pragma once

#include <span>
#include <string>
#include <string_view>

class Engine;

// What a play waits for or expects, such as: scene CUARTO_INICIO · not have MAPA · text "Where am I?"
class Condition {
public:
    using Words = std::span<const std::string>;

    static std::string check(Words words);  // what is wrong with it; "" if nothing is
    explicit Condition(Words words);        // only words that have passed check()
    bool holds(Engine& engine) const;
    // Makes the condition true, as if it had happened in another room; returns what prevents it, or "".
    std::string bringAbout(Engine& engine) const;

private:
    struct Kind {
        std::string_view word, form;
        size_t arguments;
        bool (*holds)(Engine&, Words);
        std::string (*bringAbout)(Engine&, Words, bool so) = nullptr;
    };
    static const Kind kinds[];
    static const Kind* find(Words words);

    bool negated;
    Words words;
};
