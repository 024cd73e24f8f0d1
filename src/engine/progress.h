#pragma once

#include <string>

// How far the game is: its state, its frames and its score.
struct Progress {
    enum : int { GameStateIntro = 100, GameStatePlaying = 101, GameStatePaused = 102 };
    int GameState = GameStateIntro;
    bool ProcessingExitFrame = false;  // the work of a frame is being done

    double GameFrameRate = 25;  // of play: a second
    bool PausedByTask = false;  // the game stands still from the next frame on

    int NewVersion = 0;   // frames of this game
    int NewVersion2 = 0;  // those that count for the score
    bool ProcessScoreTimer = true;
    double Puntaje = 0;  // the score, at the end
    int pais = 0;        // sum of its digits

    std::string EndFrameLabel = "Ganaste", EndSceneName = "Scene 2";
    bool PlayEndMusic = true;
};
