#pragma once

#include <optional>
#include <source_location>
#include <string>
#include <string_view>
#include <vector>

#include "engine/list.h"
#include "stage/clip.h"

class Engine;
class SavedFields;
struct Friend;
struct Item;
struct SortRule;
struct Task;
struct Watching;

// One room: its clip, items, characters, walk grid and music. All rooms exist from the start of the game to
// its end; one of them is the current one.
struct Scene {
    // A cell of a walk grid: 1 free, 0 not.
    using Grid = std::vector<std::vector<char>>;

    Scene(Engine& engine, std::string name, Clip movie, std::string music, double volume);

    // --- building
    void AddItem(Item* item);
    bool HasItem(Clip movie, std::string_view id, bool onlyID = false) const;
    SortRule* AddSortRule(std::string name);
    void CollectGraphItems();
    void CollectSortables();
    void RegisterConditionItem(Item* item);
    void HideWalkBlockers();

    // --- finding
    Item* GetItem(std::string_view id);
    Item* GetItemByMovieName(std::string_view name);
    Clip FindMovieInScene(const Value& path);
    SortRule* GetSortRule(std::string_view name);

    // --- characters
    void PlaceCharacter(std::string_view id, std::string_view expression, std::string_view pose,
                        Clip startPoint, std::string_view orientation);
    // "FRONT", "BACK", "LEFT", "RIGHT", "LATERAL", or any label of the clip. Without an item: for the
    // character that is played.
    void SetPose(std::string_view pose, Item* item = nullptr, bool force = false,
                 std::string_view prefix = "Stand", Task* task = nullptr);
    void SetCurrentCharacter(std::string_view id, bool keepScene, bool refreshGrid = true);
    void ClearCurrentCharacter();

    // --- music
    void StartScene(bool playMusic);
    void PlayMusic(std::string sound = {}, bool remember = false, bool force = false);
    void StopSceneMusic();
    void SetMusic(std::string sound) { AmbientalSound = std::move(sound); }

    // --- view
    void SaveView();
    void RestoreView();
    void PlaceWalkRangeBelowItems();
    bool UpdateGraphRects();  // false: an item can't be measured, and the game is halted

    // --- drawing order of rooms with several characters
    void SortByRule();

    // --- walk grid
    void BuildGrids();
    // Can a tap there start a walk? `checkBlockers`: not inside mcBlockWalk, mcBlockWalk1 ...
    bool IsWalkablePoint(double stageX, double stageY, bool checkBlockers);

    Engine& engine;

    // --- what it is
    int Index = 0;  // in the list of all scenes
    std::string Name;
    Clip Movie;
    std::string AmbientalSound;  // its music; "": the current music continues
    double MusicVolume = 1;
    std::string SceneFamily;
    std::string AnimatedMovieName;  // a clip that plays while the room is shown

    // --- its items
    List<Item*> Items, Characters;
    Item* MouseItem = nullptr;
    Item* InventoryItem = nullptr;
    Friend* StartFriend = nullptr;  // runs when a game begins here
    List<Watching*> EventTasks;     // its watchers
    List<Item*> GraphItems;         // with a picture: drawn in front of or behind characters
    List<Item*> Sortables, VisibleSortables;
    List<Item*> ConditionItems;  // with parts that depend on the story
    List<SortRule*> SortRules;
    SortRule* MainSortRule = nullptr;

    // --- the character that is played here
    std::string CurCharacter;
    Item* CurCharacterItem = nullptr;
    Clip Personaje;
    int nVisibleChars = 0;

    // --- walk grid
    std::optional<Rect> WalkRangeRect;
    double CellWidth = 7, CellHeight = 5;
    bool FineGrid = false;
    int nCols = 0, nRows = 0;
    Grid WalkGrid;   // where characters can walk now
    Grid FloorGrid;  // where they could walk if nothing stood on the floor
    bool Mapped = false;
    bool ReleaseNearBases = true, FreeTargetPointIfBlocked = true;  // for walks that don't set these

    // --- view and zoom
    double InitialX = 0, InitialY = 0, InitialXScale = 1, InitialYScale = 1;
    double CurrentX = 0, CurrentY = 0, CurrentXScale = 1, CurrentYScale = 1;
    bool InZoom = false;
    bool MaxDepth = false;

    // --- size by distance, drawing order
    bool HasProximityLines = false;
    Clip ProximityLineFront, ProximityLineBottom;
    double PerspectivePercent = 15;
    bool ScaleByPerspective = true;
    bool RuleSorting = false, SortOnStart = true;
    // With RuleSorting: characters are sorted among the items of the first rule only. Off: among those of
    // every rule, wherever they touch them.
    bool UseSceneSort = true;

    bool HideHitZones = true;
};

// The map calls CUARTO_JACK Jack. It has up to four clips for a room: mcJackMapa, mcSignoJack, mcEquisJack,
// and mcJack, which shows that the hero has come from there.
std::string NameOnMap(std::string_view scene);

void savedFields(Scene& scene, SavedFields& visit);
