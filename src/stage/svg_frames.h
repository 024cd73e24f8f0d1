#pragma once

#include <functional>
#include <pugixml.hpp>
#include <vector>

#include "stage/drawing.h"
#include "stage/svg_look.h"

// Lays out the frames of the clip that `group` describes: labels, animations, marks and sections.
// `draw` returns what is on the clip during that frame group (none: the clip has no frames).
void readFrames(Drawing& drawing, pugi::xml_node group,
                const std::function<Frame(pugi::xml_node frame)>& draw, const SvgFault& fault);
