#pragma once

#include <functional>
#include <map>
#include <pugixml.hpp>
#include <string>

#include "stage/picture.h"
#include "stage/svg_look.h"

// Turns the plain drawing of a file into pictures.
class SvgPainter {
public:
    using ById = std::function<pugi::xml_node(const std::string& id)>;
    SvgPainter(ById byId, Rect view, SvgFault fault);

    // Adds an element and its contents to the picture.
    void add(Picture& picture, pugi::xml_node element, const SvgLook& look, const cairo_matrix_t& matrix);
    // The mask with that id, transformed by `matrix`.
    std::shared_ptr<const Picture> hole(pugi::xml_node user, const std::string& id,
                                        const cairo_matrix_t& matrix);

private:
    struct Gradient;
    const Gradient* gradient(pugi::xml_node user, const std::string& id);
    Picture::Paint paint(pugi::xml_node shape, const SvgLook::Paint& from, const cairo_matrix_t& matrix,
                         const SvgLook& look);
    std::shared_ptr<const cairo_path_t> outline(pugi::xml_node shape, const SvgLook& look,
                                                const cairo_matrix_t& matrix);
    void addShape(Picture& picture, pugi::xml_node element, const SvgLook& look,
                  const cairo_matrix_t& matrix);
    std::shared_ptr<const Picture> used(pugi::xml_node use, const SvgLook& look);

    ById byId;
    Rect view;
    SvgFault fault;
    std::map<std::string, std::shared_ptr<const Gradient>> gradients;
    std::map<pugi::xml_node, std::vector<std::pair<SvgLook, std::shared_ptr<const Picture>>>> shared;
    std::vector<pugi::xml_node> inUse;  // `use` elements that are being followed
};

// The offset between a `use` and the element that it shows.
cairo_matrix_t useMatrix(pugi::xml_node use);

// The words of a text, line by line as they were typed.
struct SvgLine {
    std::string words;
    double x, y;  // of its baseline
};
std::vector<SvgLine> linesOf(pugi::xml_node text);
