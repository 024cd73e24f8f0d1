#pragma once

#include "engine/list.h"

class Engine;
struct Item;

// Faces that show what their owner feels.
class Heads {
public:
    explicit Heads(Engine& game) : engine(game) {}

    void UpdateTalkingHeads();  // once a frame

    Engine& engine;
    List<Item*> SpeakingItems;  // things with a face
};
