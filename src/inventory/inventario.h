#pragma once

#include <optional>
#include <string_view>
#include <vector>

#include "stage/clip.h"

class Engine;
class SavedFields;
struct Item;

// The bar with what the player carries. A thing is used by two taps: the first takes it in hand, the second
// says on what. It stays in its box meanwhile, framed and named. Or it is drawn there in one go.
class Inventario {
public:
    explicit Inventario(Engine& game) : engine(game) {}

    // --- boxes (boxes.cpp)
    struct Box {
        Clip clip;
        Item* item = nullptr;  // what lies in it
        Clip picture;          // of that
    };
    void AddBox(Clip clip, std::string_view row);  // "UP" or "DOWN"
    void DrawInventory();                          // lays the things into the boxes
    void ShowInventory(bool show);
    void ShowAsSaved();    // after a load
    void FadeWhatRests();  // each frame
    void OneRow();
    void TwoRows();
    const Box* boxAt(Point onStage) const;  // the one there that holds something
    bool covers(Point onStage) const;       // taps there never reach the room

    // --- things
    void AddItem(Item* item, std::optional<bool> moveFirst = {}, std::string_view owner = {});
    void RemoveItem(Item* item, bool redraw = true);  // one of them, if there are several
    void DropAll();
    void MoveFirst(Item* item);
    void ForgetItem(Item* item);  // it is used up, and lies in a room again
    // The hero has picked it up and looks at it, until it goes into the bar. His pose has a place for it:
    // mcMano.
    void HoldUp(Item* item);
    Clip Draw(Item* item, Clip place);  // as it looks in the bar

    // --- the thing in hand (selection.cpp)
    void SelectItem(Item* item);
    void Unselect();
    void SelectLastDragged();  // that was too early: it stays in hand
    bool putsBack(const Item& tapped) const;
    bool keepsInHand() const;  // until the player puts it back; else his next tap does
    void CloseIfBlocked();     // then no menu stays open, nothing stays in hand
    void RefreshBoxCaption();  // its name
    void CheckRollOut();       // the names of things go when the finger does

    Engine& engine;
    std::vector<Item*> Items;  // newest first; one that was used up stays, marked Used
    static constexpr int MaxMultipleCount = 99;

    std::vector<Box> Boxes;
    int nBoxesVisible = 0;  // those that hold something: the first ones
    bool Visible = true, SlotsDown = false;
    bool Refresh = true;        // DrawInventory may draw
    bool DisplayOwner = false;  // only the things of the figure that is played

    bool Dragging = false;  // something is in hand:
    Item* ItemDragged = nullptr;
    int BoxDragged = -1;

    // --- what was used last, and on what
    Item* LastItemTargeted = nullptr;  // for saved games only
    // As the player chose them, whichever way round they go together.
    Item* RealItemDragged = nullptr;  // for saved games only
    Item* RealTargetItem = nullptr;
    bool FromRelease = false;  // it was a plain tap

    bool AuxRelease = false;  // a press has used something: its release does nothing in the room

private:
    bool isShown(const Item& item) const;
    void FillBox(Box& box, Item* item);
    void EmptyBox(Box& box);
    void ShiftSlots(double down);
    void PutAway();
    void selectBox(int index);

    bool rests = false;  // some of it is faded
    bool stays = false;  // in hand, though the player has used it
    Clip heldUp;
};

void savedFields(Inventario& inventory, SavedFields& visit);
