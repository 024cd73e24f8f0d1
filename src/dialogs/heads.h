#pragma once

#include <vector>

#include "engine/list.h"
#include "stage/clip.h"
#include "stage/geometry.h"

class Engine;
struct Item;

// Faces that show what their owner feels; mouths and hands that move while he speaks.
class Heads {
public:
    explicit Heads(Engine& game) : engine(game) {}

    void UpdateTalkingHeads();  // once a frame
    void MoveMouths();          // after it, for a new face begins with its mouth shut
    std::vector<Rect> FacesBeside(const Item& speaker) const;  // of all others in the room

    Engine& engine;
    List<Item*> SpeakingItems;  // things with a face

private:
    std::vector<Clip> moving;  // mouths and hands
    int gestures = 0;          // so far, for each is another one than the last
};
