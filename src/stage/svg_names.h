#pragma once

#include <pugixml.hpp>
#include <string>

// What the elements of a file are called and what they are for.

// False for definitions, notes and a drawing program's own data.
bool isDrawn(pugi::xml_node element);
bool isFrame(pugi::xml_node element);

// Only the part after the last dot counts. A label given in a drawing program takes precedence over the id.
std::string nameOf(pugi::xml_node element);
std::string clipName(pugi::xml_node element);  // nothing if the element is no clip

// "#name" or a file.
std::string linkOf(pugi::xml_node element);
