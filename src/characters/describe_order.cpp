#include "characters/depth.h"
#include "engine/engine.h"
#include "world/world.h"

// Lists the drawing order, to find out why one item hides another.

std::string Depth::DescribeOrder() const {
    std::string text =
        "From back to front. FRONT: the character is in front of it, BACK: behind it, NONE: apart.\r\n";
    for (const Clip clip : engine.world.curScene->Movie.children())
        if (const Item* item = itemShownBy(clip); item && !item->isFloor() && clip.visible())
            text += item->ID + " " + item->SortType + "\r\n";
    return text;
}
