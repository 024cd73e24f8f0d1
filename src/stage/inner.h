/*
 * Holds what a stage works with: its clips and their scripts, sounds, files and painter, and the
 * timing and input state that lasts between frames.
 */
#pragma once

#include <memory>
#include <random>
#include <string>

#include "stage/clock.h"
#include "stage/events.h"
#include "stage/files.h"
#include "stage/frames.h"
#include "stage/painter.h"

// The parts of a stage.
struct Stage::Inner {
    Inner(Stage& stage, Setup setup);

    const Drawing* findDrawing(std::string_view symbol);
    void runFrame();

    Setup setup;
    std::unique_ptr<Sounds> sounds;
    Clock clock;
    Events events;
    // Frames keeps a reference to an Events, so `events` is declared first: made earlier and
    // destroyed later.
    Frames frames;
    Files files, desktop;
    Painter painter;
    Node* root;

    double frameRate = 25;
    double lastFrame;  // when it ran
    bool inFrame = false;
    Date start;
    std::mt19937_64 random;
    Point pointer;
    std::optional<double> mouseRestsSince;
    std::string clipboard;
    bool keepAwake = false, systemPointer = true;
    std::optional<int> exitCode;
};
