/*
 * Decides from an element's tag, class, label and id whether it is drawn, whether it is a frame
 * and what it is called. clipName() builds on isFrame() and nameOf(), so a frame is no clip even
 * if its name looks like one, and generated ids count as no name.
 */
#include "stage/svg_names.h"

#include <string_view>
#include <unordered_set>

namespace {

// Ids that a drawing program generates: "g55", "path7-3", "layer1".
bool isMadeUp(std::string_view id) {
    static const std::unordered_set<std::string_view> kinds{
        "g",    "path",  "rect", "circle", "ellipse", "line", "polygon", "polyline",
        "text", "tspan", "use",  "image",  "layer",   "svg",  "defs"};
    // "path7-3" splits into "path" and "7-3"; "mcDoor2" stays a name because "mcDoor" is no listed
    // kind.
    size_t digits = id.find_first_of("0123456789");
    return digits != id.npos && kinds.contains(id.substr(0, digits)) &&
           id.find_first_not_of("0123456789-", digits) == id.npos;
}

}  // namespace

bool isDrawn(pugi::xml_node element) {
    static const std::unordered_set<std::string_view> others{
        "defs", "style", "title", "desc", "metadata", "linearGradient", "radialGradient", "clipPath"};
    std::string_view name = element.name();
    return element.type() == pugi::node_element && !others.contains(name) && name.find(':') == name.npos;
}

bool isFrame(pugi::xml_node element) {
    return std::string_view(element.attribute("class").value()) == "frame";
}

std::string nameOf(pugi::xml_node element) {
    std::string_view name = element.attribute("inkscape:label").value();
    if (name.empty()) {
        name = element.attribute("id").value();
        if (isMadeUp(name)) return {};
    }
    // Without a dot rfind() gives npos, and npos + 1 is 0, so the whole name stays.
    return std::string(name.substr(name.rfind('.') + 1));
}

std::string clipName(pugi::xml_node element) {
    if (isFrame(element)) return {};
    std::string name = nameOf(element);
    // The character after the prefix must not be a small letter: "mcDoor" and "mc2" are clips,
    // "movie" and a bare "mc" are not.
    auto isLower = [](char c) { return c >= 'a' && c <= 'z'; };
    for (std::string_view prefix : {"mc", "btn", "mov", "txt"})
        if (name.starts_with(prefix) && name.size() > prefix.size() && !isLower(name[prefix.size()]))
            return name;
    return {};
}

std::string linkOf(pugi::xml_node element) {
    pugi::xml_attribute link = element.attribute("href");
    return link ? link.value() : element.attribute("xlink:href").value();
}
