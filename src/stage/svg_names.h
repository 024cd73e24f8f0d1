#pragma once

#include <pugixml.hpp>
#include <string>

// What the elements of a file are called and what they are for.

// Not so definitions, notes and what a drawing program keeps for itself.
bool isDrawn(pugi::xml_node element);
bool isFrame(pugi::xml_node element);

// Only what follows the last dot counts. A name given in a drawing program's list of objects wins over the
// id.
std::string nameOf(pugi::xml_node element);
std::string clipName(pugi::xml_node element);  // nothing if the element is no clip

// "#name" or a file.
std::string linkOf(pugi::xml_node element);
