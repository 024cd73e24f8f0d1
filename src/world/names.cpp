/*
 * Turns texts from scripts and saved games into values and clips. GetText chooses by the form of
 * the text: brackets and a star lead to the variables, the root prefix to a clip, and a bare name
 * is tried as a variable. A value found through brackets or a star goes on through `meaning`,
 * since it may be a path itself. Paths are walked name by name, by `eval` for scripts and by the
 * two resolve methods for saved games.
 */
#include "world/names.h"

#include <algorithm>
#include <cmath>
#include <limits>

#include "engine/document.h"
#include "engine/engine.h"
#include "world/variables.h"

namespace {
constexpr std::string_view rootPath = "Main.Root.";
}

Value Names::clipOrNothing(std::string_view path) {
    // Cuts the prefix off without checking for it, so callers must have tested that the path
    // begins with rootPath.
    Value found = eval(engine.stage.root(), std::string(path.substr(rootPath.size())));
    // Only a test build halts here. Otherwise the unset value goes back, and GetText then keeps
    // the original text.
    if (!found.isSet() && engine.document.testBuild())
        engine.HaltEngine("there is no clip " + std::string(path));
    return found;
}

// The value of a variable may itself be the path of a clip.
Value Names::meaning(const std::string& text) {
    return text.starts_with(rootPath) ? clipOrNothing(text) : Value(text);
}

Value Names::GetText(const Value& value, Task* task, bool keepPlainNames) {
    if (!value.isText()) return value;
    const std::string text = value.text();
    bool opens = text.find('<') != text.npos, closes = text.find('>') != text.npos;

    // One pair round the whole text, such as <HERO>, is a single lookup. An unknown variable gives
    // an unset value here, whereas `expand` would put an empty text in its place.
    if (text.starts_with('<') && text.find('<', 1) == text.npos && text.ends_with('>')) {
        auto found = engine.variables.GetVar(std::string_view(text).substr(1, text.size() - 2), task);
        return found ? meaning(*found) : Value();
    }
    if (text.starts_with('<') || (opens && closes)) return expand(text, task);
    // A lone bracket is ordinary text: "a < b" comes back unchanged.
    if (opens || closes) return value;

    // A single "*" names nothing and falls through to be treated as a bare name.
    if (text.starts_with('*') && text.size() > 1) {
        auto found = engine.variables.GetVar(std::string_view(text).substr(1), task);
        return found ? meaning(*found) : Value();
    }
    if (text.starts_with(rootPath)) {
        Value found = clipOrNothing(text);
        return found.isSet() ? found : value;
    }
    if (keepPlainNames) return value;
    // Unlike the forms above, an unknown name gives back the text itself, and a value found is not
    // read as a path.
    auto found = engine.variables.GetVar(text, task);
    return found ? Value(*found) : value;
}

Value Names::expand(std::string_view text, Task* task) { return meaning(fillIn(text, task, false)); }
std::string Names::words(std::string_view text, Task* task) { return fillIn(text, task, true); }

// Names in brackets become their values, the innermost first: <A<B>> is the variable A1 if B holds 1.
std::string Names::fillIn(std::string_view text, Task* task, bool keepUnknown) {
    std::string result;
    for (const char c : text) {
        result += c;
        // Looking backwards finds the innermost open bracket. With B holding 1, <A<B>> shrinks to
        // <A1 at the first ">", and the second ">" then looks up A1.
        const size_t open = c == '>' ? result.rfind('<') : result.npos;
        if (open == result.npos) continue;
        const std::string name = result.substr(open + 1, result.size() - open - 2);
        const auto value = engine.variables.GetVar(name, task);
        if (value || !keepUnknown) result.replace(open, result.npos, value.value_or(""));
    }
    return result;
}

Value Names::eval(Clip base, const Value& path) {
    if (!path.isText()) return path;
    const std::string text = path.text();
    // One "/" anywhere makes it the separator, and dots then belong to the names: "a.b/c" is "a.b"
    // and "c".
    std::vector<std::string> names = split(text, text.find('/') != text.npos ? '/' : '.');

    // The root is the start unless `base` has the first name. With no base at all, a path without
    // a root prefix gives an unset value, even if the root has that name.
    Clip start = engine.stage.root();
    size_t next = 0;
    if (names[0] == "_root")
        next = 1;
    else if (names[0] == "Main" && names.size() > 1 && names[1] == "Root")
        next = 2;
    else if (!base)
        return {};
    else if (base.named(names[0]).isSet())
        start = base;

    Value found = start;
    for (; next < names.size(); ++next) {
        found = found.clip().named(names[next]);
        if (!found.isSet()) return {};
    }
    return found;
}

Clip Names::resolveDottedPath(std::string_view path) {
    Clip clip = engine.stage.root();
    // Every name is looked up as it stands; the prefixes that `eval` skips mean nothing special
    // here.
    for (const std::string& name : split(path, '.')) clip = clip.named(name).clip();
    return clip;
}

namespace {
// A child without a name is identified by its number of frames and its place: FRAMES°X°Y.
Clip childBySignature(Clip parent, std::string_view signature) {
    double wanted[3] = {};
    size_t from = 0;
    for (double& number : wanted) {
        size_t end = std::min(signature.find("°", from), signature.size());
        // A part that is no number becomes NaN, which equals nothing, so no child can match.
        number =
            readNumber(signature.substr(from, end - from)).value_or(std::numeric_limits<double>::quiet_NaN());
        // The sign may take more than one byte, so its whole length is skipped. The limit keeps
        // the next substr inside the text when parts are missing.
        from = std::min(end + std::string_view("°").size(), signature.size());
    }
    // The frame count must be equal, the place only within 0.01: for 30.5, an x of 30.505 fits and
    // 30.52 doesn't. The first child that fits is taken.
    for (Clip child : parent.children())
        if (child.frames() == wanted[0] && std::abs(child.x() - wanted[1]) <= 0.01 &&
            std::abs(child.y() - wanted[2]) <= 0.01)
            return child;
    return {};
}
}  // namespace

Clip Names::resolvePipePath(std::string_view path) {
    Clip clip = engine.stage.root();
    std::vector<std::string> names = split(path, '|');
    // A path without its closing "|" therefore loses its last name: "a|b" leads to a.
    names.pop_back();  // what follows the last "|"
    for (const std::string& name : names) {
        if (name == "UNIQUE_CHILD")
            clip = clip.childAt(0);
        else if (name.find("°", 1) != name.npos)
            clip = childBySignature(clip, name);
        else
            clip = clip.child(name);
    }
    return clip;
}
