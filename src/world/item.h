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

// A thing of a room that the game knows by name, or one of the helpers that every room has. Kinds:
// "W" a thing or figure with a clip, "T" the floor, "S" what happens when a game begins here, "D" holder of
// friends that other tasks start, "I" the bar, "M" the pointer, "A" the one item "ANY".
struct Item {
    Item(Engine& engine, Clip clip, std::string id, std::string kind, std::source_location at);

    // --- building
    // For a trigger "MOUSE" or "INVENTORY" the room must have its floor already, or the game is halted.
    ::Friend* AddFriend(std::string trigger);
    void AddVisibilityCondition(std::string path, std::string_view condition);
    void SyncAuxiliaryFrames();  // the helper clips go to the frame of the picture
    void CollectFrontPieces();

    // --- when all rooms are built
    void LinkFriends();  // to the things that are used on it
    void PrepareFriends();
    bool ResolveFriendTasks();  // false: the load must stop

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
    void PlayWalk(std::string_view direction = "Lateral");  // the next round of the walk cycle
    bool ComputeGraphRect();                                // false: it can't be measured
    void ProcessSortRule();

    // --- who stands in front (item_front.cpp)
    void ComputeFrontLine();
    // Does this figure stand in front of it? `block`: the rectangle of its mcBlock in the room.
    bool IsInFront(Clip figure, const Rect& block);
    bool HitsFrontPieces(const Rect& block) const;

    Engine& engine;

    // --- what it is
    int Index = 0;  // in the list of all items
    std::string ID, Tipo;
    Clip mc;
    ::Scene* Scene = nullptr;
    std::source_location at;
    std::string ExportMovieName;  // its drawing; the bar makes its copies from it
    bool IsCharacter = false;
    ::MovieCharacter* MovieCharacter = nullptr;
    bool StartScene = false;      // its figure begins in this room,
    bool StartCharacter = false;  // and is the one that is played

    // --- texts and friends
    List<std::string> Messages{""};  // description, one a language
    std::vector<::Friend*> Friends;
    ::Friend* MouseFriend = nullptr;  // runs on a tap
    ::Friend* AnyFriend = nullptr;    // whatever is used on it
    ::Friend* InventoryFriend = nullptr;
    std::vector<::Friend*> Links;  // of other items: what happens when it is used on them

    // --- pointer
    bool HasMouseEvents = false;
    bool RefreshPanel = false;    // for saved games only
    bool EventsDisabled = false;  // by its room script: the load leaves it deaf
    bool MouseBlocked = false, MouseClickBlocked = false, DropBlocked = false;

    // --- as a figure
    bool ActiveCharacter = false;  // for saved games only
    bool Frozen = false;
    bool HasFace = false;  // no figure, but its head shows expressions
    std::string NormalExpresion = "Normal", LockedExpresion;
    std::string FaceToFaceAction;  // the side chosen by the last walk towards it
    bool ScaleByPerspective = true;
    bool SincroSize = false;       // it comes in as large as it was in the room before,
    std::string SincroSizeFilter;  // but not out of these, joined by ";"
    List<Clip> ProximityMovies;    // it is as large as these where they stand, the nearest first

    // --- balloons
    std::string PopUpPosition;  // such as "MID;LEFT"
    std::optional<bool> AdjustPanelPosition;

    // --- in the bar
    bool InInventory = false, Used = false;
    int BoxIndex = -1;
    Clip InventoryMovie;       // its picture there
    bool InvMultiple = false;  // several of it are one, with a count
    int InvMultipleCount = 0;
    std::string Family;  // things that are collected together
    std::string Owner;
    bool ForceOwner = false, AllOwners = false;
    bool AlwaysFirstInInventory = false, AlwaysSecondInInventory = false, AlwaysThirdInInventory = false;
    std::string curGraphFrame = "Normal";

    // --- as drawn
    double StartX = 0, StartY = 0, StartWidth = 0, StartHeight = 0, StartXScale = 1, StartYScale = 1;
    double StartAlpha = 1;
    int InitialFrame = 0;
    std::optional<Rect> GraphRect;  // in the room: its block if a figure, else its picture

    // --- drawing order
    ::SortRule* SortRule = nullptr;
    bool HaveRule = false;
    std::string RuleName;
    std::string SortType = "NONE";  // the walking figure stands in "FRONT" of it, or "BACK"
    bool SortValidated = false, SortAsCharacter = false;
    bool AlwaysForward = false, AlwaysBackward = false;
    bool HitFrontVisibility = false;  // who touches its front touches it

    // --- the line where it meets the floor
    List<Clip> FrontPieces;
    bool HasFrontCompuesto = false;  // more than one piece
    double Front_xMin = 0, Front_xMax = 0, Front_yMin = 0, Front_yMax = 0;
    std::string ComplexFront_Type;
    double Front_m = 0, Front_b = 0;
    std::string FrontOwnerName;  // another item whose front stands for its own
    Item* FrontOwner = nullptr;

    // --- its footprint on the walk grid
    bool AlwaysWalkable = false, StampsWalkGrid = true;
    bool BlockWalkOnBase = true, BaseBlocked = false, ReScanBase = false;
    bool BaseCached = false;
    std::vector<int> BaseCacheRows, BaseCacheCols;

    // --- parts that show by the story
    List<VisibilityCondition> VisibilityConditions;

private:
    bool meetsFrontFirst(Clip figure, const Rect& block, bool fromLeft) const;
};

// Whose clip or picture this is; the floor is an item, too. Nothing for all other clips.
Item* itemShownBy(Clip clip);

// The owner of a clip, if it has one, keeps up with what the clip now shows: its parts that depend on the
// story, and the room that it takes up.
void refreshOwner(Clip clip);

void savedFields(Item& item, SavedFields& visit);
