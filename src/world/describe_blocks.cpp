/*
 * Writes the present blocks as text between two border lines: either those of the game as a whole,
 * or those of each figure that has some. Both ways share describe(), which walks a table of
 * groups, each made of a flag and its two lists of exceptions. The tables differ only in their
 * words, so a new group needs a row in both and a larger count in describe().
 */
#include "characters/characters.h"
#include "engine/engine.h"
#include "world/input_blocks.h"

// What the player may not touch, for bug reports. Old reports are searched for these words, so they stay as
// they are, typos included.

namespace {

// A std::string, not a char pointer, so that literals can be joined to it with +.
const std::string end = "\r\n";

// Pointers to members let the same rows read any Blocking, be it InputBlocks or a figure.
struct Group {
    bool Blocking::*blocked;
    std::string Blocking::*enabled;
    std::string Blocking::*disabled;
    const char *ofBlocked, *ofEnabled, *ofDisabled;
};

// The order of the rows is the order in the text. The names of lists end in ";" because the items
// follow on the same line: "KEY;ROPE" gives "DRAGGABLE_ITEMS;KEY;ROPE".
constexpr Group ofTheGame[] = {
    {&Blocking::MenuSceneBlocked, &Blocking::EnabledMenuItems, &Blocking::DisabledMenuItems,
     "MENU_SCENE_BLOCKED", "ENABLED_MENU_ITEMS;", "DISABLED_MENU_ITEMS;"},
    {&Blocking::InventoryBlocked, &Blocking::EnabledInventoryItems, &Blocking::DisabledInventoryItems,
     "MENU_INVENTORY_BLOCKED", "DRAGGABLE_ITEMS;", "NOT_DRAGGABLE_ITEMS;"},
    {&Blocking::SceneDragBlocked, &Blocking::EnabledSceneDragItems, &Blocking::DisabledSceneDragItems,
     "SCENE_DRAG_BLOCKED", "ENABLED_SCENE_DRAG_ITEMS;", "DISABLED_SCENE_DRAG_ITEMS;"},
    {&Blocking::InventoryDragBlocked, &Blocking::EnabledInventoryDragItems,
     &Blocking::DisabledInventoryDragItems, "MENU_INVENTORY_DRAG_BLOCKED", "ENABLED_INVENTORY_DRAG_ITEMS;",
     "DISABELD_INVENTORY_DRAG_ITEMS;"},
};

// The first group has the same words in both tables. The others differ in places, so they can't be
// shared.
constexpr Group ofFigures[] = {
    ofTheGame[0],
    {&Blocking::InventoryBlocked, &Blocking::EnabledInventoryItems, &Blocking::DisabledInventoryItems,
     "INVENTORY_BLOCKED", "ENABLED_INVENTORY_ITEMS;", "DISABLED_INVENTORY_ITEMS;"},
    {&Blocking::SceneDragBlocked, &Blocking::EnabledSceneDragItems, &Blocking::DisabledSceneDragItems,
     "SCENE_DRAG_BLOCKED", "ENABLED_SCENE_DRAG_ITEMS;", "DISABELD_SCENE_DRAG_ITEMS;"},
    {&Blocking::InventoryDragBlocked, &Blocking::EnabledInventoryDragItems,
     &Blocking::DisabledInventoryDragItems, "INVENTORY_DRAG_BLOCKED", "ENABLED_INVENTORY_DRAG_ITEMS;",
     "DISABLED_INVENTORY_DRAG_ITEMS;"},
};

// Taking the array by reference with its size makes a table of another length fail to compile.
std::string describe(const Blocking& blocks, const char* walkBlocked, const Group (&groups)[4]) {
    std::string text = blocks.WalkBlocked ? walkBlocked + end + "-" + end : "";
    for (const Group& group : groups) {
        // Collected apart, so that a group with neither flag nor lists leaves no trace, not even
        // its "-" line. With just SceneDragBlocked set, the whole text is its name and one "-"
        // line.
        std::string lines;
        if (blocks.*group.blocked) lines += group.ofBlocked + end;
        if (const std::string& list = blocks.*group.enabled; !list.empty())
            lines += group.ofEnabled + list + end;
        if (const std::string& list = blocks.*group.disabled; !list.empty())
            lines += group.ofDisabled + list + end;
        if (!lines.empty()) text += lines + "-" + end;
    }
    return text;
}

}  // namespace

std::string InputBlocks::DescribeMouseState() const {
    const std::string border = "---MOUSE" + end;
    // In this mode the frame and STANDARD are written even if nothing is blocked.
    if (!MouseStateCharacterMode)
        return border + "-" + end + "STANDARD" + end + "-" + end +
               describe(*this, "WALK BLOCKED", ofTheGame) + border;
    std::string figures;
    // Figures without blocks are left out, so their absence means that they are free. The first
    // "-" has no line end and stands directly before the figure's first word, as in
    // "-WALK_BLOCKED".
    for (const MovieCharacter* figure : engine.characters.MovieCharacters)
        if (const std::string text = describe(*figure, "WALK_BLOCKED", ofFigures); !text.empty())
            figures += figure->MovieName + end + "-" + text + "-" + end;
    return border + "---" + end + "MOUSE_BY_CHARACTER" + end + "---" + end + figures + border;
}
