#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "stage/clip.h"

class Engine;
struct Task;

// What a name, path or text of a room script stands for.
class Names {
public:
    explicit Names(Engine& game) : engine(game) {}

    // <VARIABLE> anywhere in a text becomes its value; *VARIABLE and the bare name of a variable are its
    // value; "Main.Root." and a path is a clip. Everything else stays as it is.
    // `keepPlainNames`: a bare name is only a name.
    Value GetText(const Value& value, Task* task = nullptr, bool keepPlainNames = false);
    std::string text(const Value& value, Task* task = nullptr) { return GetText(value, task).text(); }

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
    Value meaning(const std::string& text);
    Value clipOrNothing(std::string_view path);
};

// --- small helpers for the lists and names that texts are made of
std::vector<std::string> split(std::string_view text, char separator);  // "" gives one empty part
bool IsInList(std::string_view list, std::string_view name);            // parts joined by ";"
std::string upperCase(std::string_view text);                           // names are plain letters
int characterCount(std::string_view text);                              // not bytes
std::string CapitalizeWords(std::string_view name);                     // CUARTO_INICIO: CuartoInicio
std::string SceneMovieName(std::string_view scene);                     // mcCuartoInicio
std::string DotsToSlashes(std::string_view path);
std::string ReplaceAll(std::string_view text, std::string_view part, std::string_view replacement);
// As numbers if both are, else as texts. An unknown operator never holds.
bool CompareValues(const Value& value, std::string_view operation, const Value& expected,
                   bool byLength = false);
