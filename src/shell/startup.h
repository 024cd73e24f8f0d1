#pragma once

#include "stage/clip.h"

class Engine;

// The way from the first frame of the root to the frame on which the game runs.
class Startup {
public:
    explicit Startup(Engine& game) : engine(game) {}

    void setUp();  // before the first frame: gives the root the scripts of its frames
    void LoadStartupFiles();

    Engine& engine;
    bool SetupDone = false;
    int LoadPercent = 0;
    size_t RoomsRead = 0;  // rooms whose drawings have been read
    Clip LoadingMovie;     // the picture that covers the stage while the world is built
    void setLoadingMovie(Clip clip) { LoadingMovie = clip, LoadingMovie.show(); }

private:
    void ShowLoadProgress(Clip text);
    void PreloaderTick();
    void StartServices();
    void readRoomAhead();
    void enterGame();
};
