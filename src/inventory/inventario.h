#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "stage/clip.h"

class Engine;
class SavedFields;
struct Friend;
struct Item;

// The bar with what the player carries.
class Inventario {
public:
    explicit Inventario(Engine& game) : engine(game) {}

    // --- boxes
    void AddBox(Clip box, std::string_view row);  // "UP" or "DOWN"
    void DrawInventory();
    void ShowInventory(bool show);
    void OneRow();
    void TwoRows();

    // --- things
    void AddItem(Item* item, bool moveFirst = false, std::string_view owner = {});
    void RemoveItem(Item* item, bool redraw = true);
    void DropAll();
    void MoveFirst(Item* item);
    void ForgetItem(Item* item);

    // --- the thing in hand
    void SelectItem(Item* item);
    void SelectLastDragged();
    void Unselect();
    void CheckDragAllowed();  // ends the selection of a thing that may no longer be used
    void CheckRollOut();
    void RefreshBoxCaption(bool force = false);

    Engine& engine;
    std::vector<Item*> Items;  // newest first; one that was used up stays, marked Used
    bool Visible = true, SlotsDown = false, Refresh = true;
    bool DisplayOwner = false;  // only the things of the figure that is played

    std::vector<Clip> Boxes, ShowClips, DragClips;  // by box: the two pictures of the thing in it
    int nBoxesVisible = 0;
    double BoxRectLeft = 0;

    bool Dragging = false;
    int BoxDragged = -1;
    Item* ItemDragged = nullptr;
    Item* LastItemDragged = nullptr;
    Item* LastItemTargeted = nullptr;
    Item* RealItemDragged = nullptr;  // as the player chose them, whichever way round they go together
    Item* RealTargetItem = nullptr;
    Item* CurTargetItem = nullptr;
    Friend* CurFriend = nullptr;
    Item* ItemRolled = nullptr;  // under the pointer
    bool FromRelease = false, AuxRelease = false, IgnoreNextRelease = false;
};

void savedFields(Inventario& inventory, SavedFields& visit);
