#pragma once

#include <vector>

#include "engine/list.h"
#include "stage/clip.h"
#include "stage/geometry.h"

class Engine;
struct Item;

// Shows expressions on faces, and moves mouths and hands during speech.
class Heads {
public:
    explicit Heads(Engine& game) : engine(game) {}

    void UpdateTalkingHeads();  // once a frame
    void MoveMouths();          // after it, because a new face starts with its mouth shut
    std::vector<Rect> FacesBeside(const Item& speaker) const;  // of all others in the room

    Engine& engine;
    List<Item*> SpeakingItems;  // items with a face

private:
    std::vector<Clip> moving;  // mouths and hands
    int gestures = 0;          // counted so that each differs from the last
};
