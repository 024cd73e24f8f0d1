#pragma once

#include <optional>
#include <string_view>
#include <vector>

#include "stage/clip.h"

class Engine;
class SavedFields;
struct Item;

// The bar with the items that the player carries. An item is used by two taps: the first takes it in hand,
// the second chooses the target. Meanwhile it stays in its box, framed and named. Or the player drags it.
class Inventario {
public:
    explicit Inventario(Engine& game) : engine(game) {}

    // --- boxes (boxes.cpp)
    struct Box {
        Clip clip;
        Item* item = nullptr;  // null if the box is empty
        Clip picture;          // of the item
    };
    void AddBox(Clip clip, std::string_view row);  // "UP" or "DOWN"
    void DrawInventory();                          // puts the items into the boxes
    void ShowInventory(bool show);
    void ShowAsSaved();        // after a load
    void FadeUnusableItems();  // items that can't be used now; each frame
    void OneRow();
    void TwoRows();
    const Box* boxAt(Point onStage) const;  // the box there, if it holds an item
    bool covers(Point onStage) const;       // taps there never reach the room

    // --- items
    void AddItem(Item* item, std::optional<bool> moveFirst = {}, std::string_view owner = {});
    void RemoveItem(Item* item, bool redraw = true);  // one of them, if there are several
    void DropAll();
    void MoveFirst(Item* item);
    void ForgetItem(Item* item);  // a used-up item that is in a room again
    // The hero has picked the item up and looks at it, until it goes into the bar. His pose has a place for
    // it, the clip mcMano.
    void HoldUp(Item* item);
    Clip Draw(Item* item, Clip place);  // as it looks in the bar

    // --- the item in hand (selection.cpp)
    void SelectItem(Item* item);
    void Unselect();
    bool putsBack(const Item& tapped) const;
    bool keepsInHand() const;  // until the player puts it back; else until the next tap
    void CloseIfBlocked();     // closes the menu, and puts back the item in hand
    void RefreshBoxCaption();  // shows the name of the item in hand
    void CheckRollOut();       // hides the names of items when the finger lifts

    Engine& engine;
    std::vector<Item*> Items;  // newest first; one that was used up stays, marked Used
    static constexpr int MaxMultipleCount = 99;

    std::vector<Box> Boxes;
    int nBoxesVisible = 0;  // those that hold something: the first ones
    bool Visible = true, SlotsDown = false;
    bool Refresh = true;        // DrawInventory may draw
    bool DisplayOwner = false;  // only the items of the player's character

    bool Dragging = false;  // an item is in hand:
    Item* ItemDragged = nullptr;
    int BoxDragged = -1;

    // --- the last use: of which item, on which target
    Item* LastItemTargeted = nullptr;  // for saved games only
    // As the player chose them, even if they are defined the other way round.
    Item* RealItemDragged = nullptr;  // for saved games only
    Item* RealTargetItem = nullptr;
    bool FromRelease = false;  // it was a plain tap, without an item

    bool AuxRelease = false;  // a press has used an item: its release does nothing in the room

private:
    bool isShown(const Item& item) const;
    void FillBox(Box& box, Item* item);
    void EmptyBox(Box& box);
    void ShiftSlots(double down);
    void PutAway();
    void selectBox(int index);

    bool someFaded = false;
    Clip heldUp;  // picture of the item in the hero's hand
};

void savedFields(Inventario& inventory, SavedFields& visit);
