#pragma once

#include <optional>
#include <source_location>
#include <string>
#include <string_view>
#include <vector>

#include "engine/list.h"
#include "stage/clip.h"
#include "world/conditions.h"

class Engine;
class SavedFields;
struct Friend;
struct MovieCharacter;
struct Scene;
struct SortRule;

// A thing in a room that the game knows by name, or one of the helpers that every room has. Kinds: "W" a
// thing or character with a clip, "T" the floor, "S" what happens when a game begins here, "D" holder of
// friends that other tasks start, "I" the inventory bar, "M" the pointer, "A" the one item "ANY".
struct Item {
    Item(Engine& engine, Clip clip, std::string id, std::string kind, std::source_location at);

    // --- building
    // For a trigger "MOUSE" or "INVENTORY" the room must have its floor already, or the game is halted.
    ::Friend* AddFriend(std::string trigger);
    void AddVisibilityCondition(std::string path, std::string_view condition);
    void SyncAuxiliaryFrames();  // moves the helper clips to the frame of the picture
    void CollectFrontPieces();

    // --- once all rooms are built
    void LinkFriends();  // to the items that are used on this one
    void PrepareFriends();
    bool ResolveFriendTasks();  // false: loading must stop

    // --- running
    bool isFloor() const { return Tipo == "T"; }
    bool isWayOut() const { return ID.starts_with("FLECHA"); }  // an arrow that leads to another room
    const std::string& Description() const;                     // in the language of the game, else the first
    ::Friend* FindFriend(std::string_view name);
    void EnableEvents(bool force = false);
    void DisableEvents(bool force = false);
    void ApplyVisibilityConditions();
    void HideAuxiliary();
    void RestoreVisualProperties();
    void PlayWalk(std::string_view direction = "Lateral");  // plays the next walk cycle
    bool ComputeGraphRect();                                // false: it can't be measured
    void ProcessSortRule();

    // --- what is drawn in front (item_front.cpp)
    void ComputeFrontLine();
    // Is this character in front of the item? `block`: the rectangle of its mcBlock in the room.
    bool IsInFront(Clip figure, const Rect& block);
    bool HitsFrontPieces(const Rect& block) const;

    Engine& engine;

    // --- what it is
    int Index = 0;  // in the list of all items
    std::string ID, Tipo;
    Clip mc;
    ::Scene* Scene = nullptr;
    std::source_location at;
    std::string ExportMovieName;  // its drawing, which the inventory bar copies
    bool IsCharacter = false;
    ::MovieCharacter* MovieCharacter = nullptr;
    bool StartScene = false;      // its character begins in this room,
    bool StartCharacter = false;  // and is the one that the player controls

    // --- texts and friends
    List<std::string> Messages{""};  // descriptions, one per language
    std::vector<::Friend*> Friends;
    ::Friend* MouseFriend = nullptr;  // runs on a tap
    ::Friend* AnyFriend = nullptr;    // runs for any item used on it
    ::Friend* InventoryFriend = nullptr;
    std::vector<::Friend*> Links;  // of other items: they run when this one is used on them

    // --- pointer
    bool HasMouseEvents = false;
    bool RefreshPanel = false;    // for saved games only
    bool EventsDisabled = false;  // by its room script: loading doesn't enable them
    bool MouseBlocked = false, MouseClickBlocked = false, DropBlocked = false;

    // --- as a character
    bool ActiveCharacter = false;  // for saved games only
    bool Frozen = false;
    bool HasFace = false;  // not a character, but its head shows expressions
    std::string NormalExpresion = "Normal", LockedExpresion;
    std::string FaceToFaceAction;  // the side chosen by the last walk towards it
    bool ScaleByPerspective = true;
    bool SincroSize = false;       // it enters with the size it had in the previous room,
    std::string SincroSizeFilter;  // but not from these rooms, joined by ";"
    List<Clip> ProximityMovies;    // marks in the room that give its size there, nearest first

    // --- balloons
    std::string PopUpPosition;  // such as "MID;LEFT"
    std::optional<bool> AdjustPanelPosition;

    // --- in the inventory bar
    bool InInventory = false, Used = false;
    int BoxIndex = -1;
    Clip InventoryMovie;       // its picture there
    bool InvMultiple = false;  // several are shown as one, with a count
    int InvMultipleCount = 0;
    std::string Family;  // items that are collected together
    std::string Owner;
    bool ForceOwner = false, AllOwners = false;
    bool AlwaysFirstInInventory = false, AlwaysSecondInInventory = false, AlwaysThirdInInventory = false;
    std::string curGraphFrame = "Normal";

    // --- as drawn
    double StartX = 0, StartY = 0, StartWidth = 0, StartHeight = 0, StartXScale = 1, StartYScale = 1;
    double StartAlpha = 1;
    int InitialFrame = 0;
    std::optional<Rect> GraphRect;  // in the room: of mcBlock for a character, else of its picture

    // --- drawing order
    ::SortRule* SortRule = nullptr;
    bool HaveRule = false;
    std::string RuleName;
    std::string SortType = "NONE";  // the walking character is in "FRONT" of it, or in "BACK"
    bool SortValidated = false, SortAsCharacter = false;
    bool AlwaysForward = false, AlwaysBackward = false;
    bool HitFrontVisibility = false;  // touching its front counts as touching it

    // --- the line where it meets the floor
    List<Clip> FrontPieces;
    bool HasFrontCompuesto = false;  // more than one piece
    double Front_xMin = 0, Front_xMax = 0, Front_yMin = 0, Front_yMax = 0;
    std::string ComplexFront_Type;
    double Front_m = 0, Front_b = 0;
    std::string FrontOwnerName;  // another item whose front is used instead
    Item* FrontOwner = nullptr;

    // --- its footprint on the walk grid
    bool AlwaysWalkable = false, StampsWalkGrid = true;
    bool BlockWalkOnBase = true, BaseBlocked = false, ReScanBase = false;
    bool BaseCached = false;
    std::vector<int> BaseCacheRows, BaseCacheCols;

    // --- parts that are shown depending on the story
    List<VisibilityCondition> VisibilityConditions;

private:
    bool meetsFrontFirst(Clip figure, const Rect& block, bool fromLeft) const;
};

// The item that a clip or picture belongs to; the floor is an item, too. Null for all other clips.
Item* itemShownBy(Clip clip);

// Call after changing what a clip shows. Updates the item that owns it, if any: its parts that depend on the
// story, and its bounds.
void refreshOwner(Clip clip);

void savedFields(Item& item, SavedFields& visit);
