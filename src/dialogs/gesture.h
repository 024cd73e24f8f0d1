#pragma once

#include <string>

#include "stage/clip.h"

class SavedFields;
class Stage;

// A part of a character that moves by itself now and then: blinking eyes, an arm. Its clip rests on its first
// frame, plays once, and rests again for a random time.
struct Gesture {
    int least, spread;  // frames of rest: the minimum, and how many more at random

    void Start(Stage& stage);
    void Stop() { Running = false; }  // a movement that has begun plays to its end
    void Rest(Stage& stage);          // for a random time
    bool Process(Clip clip);          // once a frame; true if the clip has just come to rest

    bool Running = false, Moving = false;
    int RestFrames = 0;  // until it moves; 0: the owner decides when
};

void savedFields(const std::string& name, Gesture& gesture, SavedFields& visit);
