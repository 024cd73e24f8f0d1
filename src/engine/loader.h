#pragma once

#include <string>

class Engine;

// Builds the world in stages, a slice of time a frame, so that the picture goes on moving.
class Loader {
public:
    explicit Loader(Engine& game) : engine(game) {}

    void InitGame();  // once, when the root reaches its game frame
    void RunLoaderStages();

    // --- slices, also for others who have long work
    void StartTimeSlice();
    bool TimeSliceOver() const;

    Engine& engine;
    static constexpr int LastLoaderStage = 19;
    int LoaderStage = 1;           // beyond the last one when the world is ready
    int LoaderCursor = 1;          // scene or item at which a stage goes on
    double TimeSliceBudget = 100;  // milliseconds
    double TimeSliceStart = 0;

private:
    void InitInterface();
    void AddDummyRecords();

    // Each stage tells whether it is done; if not, it goes on with the next frame.
    bool CreateRooms();
    bool BuildRoomScripts();
    bool buildItemIndex();
    bool LinkFriends();
    bool PrepareSceneItems();
    bool BuildEventScenes();
    bool SetUpCharacters();
    bool PrepareStartScene();
    bool PlaceMovieCharacters();
    bool PrepareSceneGrids();
    bool SetUpTerrain();
    bool EnterStartScene();
    bool InitialVisibility();
    bool SetUpInventoryBoxes();
    bool PrepareFriends();
    bool ResolveFriendTasks();
    bool CheckDuplicateShapes();
    bool SetUpWindows();

    template <class Records, class Work>
    bool inSlices(Records& records, Work work);
};
