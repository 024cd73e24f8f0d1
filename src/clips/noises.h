#pragma once

#include <span>

class Engine;

// What is heard of the drawings themselves, beside what the rooms tell to play: doors, bombs.
struct Noise {
    const char* drawing;  // its symbol
    const char* label;
    int later;  // frames after the label
    const char* sound;
};
std::span<const Noise> noises();

// Tells the stage of all of them.
void SetNoises(Engine& engine);
