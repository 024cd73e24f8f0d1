#pragma once

#include <string>

#include "stage/clip.h"

class SavedFields;
class Stage;

// A part of a figure that moves by itself now and then: eyes that blink, an arm. Its clip rests on its first
// frame, plays once until it is there again, and rests for some other time.
struct Gesture {
    int least, spread;  // frames of rest: how many at least, and how many more by chance

    void Start(Stage& stage);
    void Stop() { Running = false; }  // what has begun comes to its end
    void Rest(Stage& stage);          // draws how long
    bool Process(Clip clip);          // once a frame; true if the clip has just come to rest

    bool Running = false, Moving = false;
    int RestFrames = 0;  // until it moves; 0: somebody else says when
};

void savedFields(const std::string& name, Gesture& gesture, SavedFields& visit);
