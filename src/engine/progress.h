#pragma once

#include <string>

// The progress of the game: its state, frames and score.
struct Progress {
    enum : int { GameStateIntro = 100, GameStatePlaying = 101, GameStatePaused = 102 };
    int GameState = GameStateIntro;
    bool ProcessingExitFrame = false;  // a frame is being processed

    double GameFrameRate = 25;  // frames per second during play
    bool PausedByTask = false;  // the game pauses from the next frame on

    int NewVersion = 0;   // frames run in this game
    int NewVersion2 = 0;  // those that count for the score
    bool ProcessScoreTimer = true;
    double Puntaje = 0;  // the score, at the end
    int pais = 0;        // sum of the score's digits

    std::string EndFrameLabel = "Ganaste", EndSceneName = "Scene 2";
    bool PlayEndMusic = true;
};
