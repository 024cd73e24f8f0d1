#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "engine/words.h"
#include "stage/clip.h"

class Engine;
struct Task;

// What a name, path or text of a room script stands for.
class Names {
public:
    explicit Names(Engine& game) : engine(game) {}

    // <VARIABLE> anywhere in a text becomes its value; *VARIABLE and the bare name of a variable become its
    // value; "Main.Root." with a path becomes a clip. Everything else stays as it is.
    // `keepPlainNames`: a bare name is not looked up.
    Value GetText(const Value& value, Task* task = nullptr, bool keepPlainNames = false);
    std::string text(const Value& value, Task* task = nullptr) { return GetText(value, task).text(); }
    // For texts that are spoken or read: only <VARIABLE> becomes its value, if there is such a variable.
    std::string words(std::string_view text, Task* task = nullptr);

    // The clip, property or text at a path of names joined by "/" or else by ".". Read from `base`, or from
    // the root if `base` has nothing of the first name, or if the path begins with "Main.Root".
    Value eval(Clip base, const Value& path);
    Clip clip(Clip base, const Value& path) { return eval(base, path).clip(); }

    // The forms in which saved games name clips.
    Clip resolveDottedPath(std::string_view path);  // from the root
    Clip resolvePipePath(std::string_view path);    // each name followed by "|"

    Engine& engine;

private:
    Value expand(std::string_view text, Task* task);
    std::string fillIn(std::string_view text, Task* task, bool keepUnknown);
    Value meaning(const std::string& text);
    Value clipOrNothing(std::string_view path);
};
