#pragma once

#include <string>

class Engine;

// The order of the work of one frame, the game's state and its counters.
class FrameLoop {
public:
    enum : int { GameStateIntro = 100, GameStatePlaying = 101, GameStatePaused = 102 };

    explicit FrameLoop(Engine& game) : engine(game) {}

    void install();  // on the clip that carries the beat of the game
    void remove();
    void installTitleLoop();  // until play begins: only the menu over the title
    void removeTitleLoop();
    void OnExitFrame();

    void StartPlayAfterLoading();
    void StartGame();
    void EndGame(bool stopSounds = true);
    void SetFrameRate(double framesASecond);

    Engine& engine;

    int GameState = GameStateIntro;
    bool Started = false;  // InitGame has run
    bool CanProcessExitFrame = false,
         CanProcessExitFrame3 = false;  // a frame began, and its work is still to do
    bool ProcessingExitFrame = false;
    bool JustProcessMiniGames = false;
    double GameFrameRate = 25, TestFrameRate = 25;

    // --- counters and score
    int NewVersion = 0;   // frames of this game
    int NewVersion2 = 0;  // those that count for the score
    bool ProcessScoreTimer = true;
    double Puntaje = 0;  // the score, at the end
    int pais = 0;        // sum of its digits

    // --- walk grids are measured scene by scene once the world is loaded
    int WalkRangeScene = 1;
    static constexpr double OffStageY = -800;  // where rooms wait that are not shown

    // --- the end
    std::string EndFrameLabel = "Ganaste", EndSceneName = "Scene 2";
    bool PlayEndMusic = true;

private:
    void ProcessFrame();
    void Play();  // the work of a frame of the running game
    void prepareWalkGrids();
    void beginPlay();
    void loadSavedGame();
    void resumeSavedGame();
    void writeSavedGame();
    bool startAutoSave();
};
