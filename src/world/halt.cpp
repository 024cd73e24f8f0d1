#include "engine/engine.h"
#include "engine/log.h"
#include "world/input_blocks.h"

void Engine::HaltEngine(const std::string& reason) {
    log.Halt(reason);
    Halted = true;
    stop();
}

// Frames and presses are ignored from now on: their listeners first check whether the game is over.
void Engine::stop() {
    GameOver = true;
    blocks.SetInputBlocked(true);
}
