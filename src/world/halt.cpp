#include "engine/engine.h"
#include "engine/log.h"
#include "world/input_blocks.h"

void Engine::HaltEngine(const std::string& reason) {
    log.Halt(reason);
    Halted = true;
    stop();
}

// Frames and presses mean nothing from now on: their listeners look first whether the game is over.
void Engine::stop() {
    GameOver = true;
    blocks.SetInputBlocked(true);
}
