#pragma once

#include <string>

class Engine;

// The order of the work of one frame.
class FrameLoop {
public:
    explicit FrameLoop(Engine& game) : engine(game) {}

    void install();  // on the clip whose frames drive the game
    void remove();
    void SetFrameRate(double framesASecond);

    Engine& engine;

    bool Started = false;              // InitGame has run
    bool CanProcessExitFrame = false;  // a frame began, and its work is still to do
    double TestFrameRate = 25;

    // --- walk grids are measured scene by scene once the world is loaded
    int WalkRangeScene = 1;
    bool WorldBuilt = false;
    static constexpr double OffStageY = -800;  // where hidden rooms are kept

private:
    void OnExitFrame();
    void ProcessFrame();
    void Play();  // the work of a frame of the running game
    bool isTimeToSave() const;

    // --- from a loaded world into play (start_game.cpp)
    void PrepareWorld();  // the work of a frame until then
    void prepareWalkGrids();
    void StartPlayAfterLoading();
    void StartGame();  // a new game, not a loaded one
};
