#pragma once

#include "engine/list.h"

class Engine;

// Builds the world in stages, one time slice per frame, so that the picture keeps moving.
class Loader {
public:
    explicit Loader(Engine& game) : engine(game) {}

    void InitGame();         // once, when the root reaches its game frame
    void RunLoaderStages();  // once a frame, until the last stage is done

    // --- time slices, also for other long work
    void StartTimeSlice();
    bool TimeSliceOver() const;

    Engine& engine;
    static constexpr int LastLoaderStage = 16;
    int LoaderStage = 1;           // beyond the last one when the world is ready
    double TimeSliceBudget = 100;  // milliseconds

private:
    // --- steps of InitGame (init_game.cpp)
    void HideWindows();
    void AddDummyRecords();
    void InitInterface();

    // --- the stages. Each returns whether it is done; if not, it continues in the next frame.
    using Stage = bool (Loader::*)();
    static const Stage stages[LastLoaderStage];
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
    bool EnterStartScene();
    bool InitialVisibility();
    bool SetUpInventoryBoxes();
    bool PrepareFriends();
    bool ResolveFriendTasks();
    bool SetUpWindows();

    // Works on one record after another, as long as the time slice lasts and the game isn't halted.
    template <class Record, class Work>
    bool eachInSlices(List<Record*>& records, Work work);

    double sliceStart = 0;
    int cursor = 1;  // the record with which a stage continues
};
