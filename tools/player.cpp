// player: plays the game by a text of steps, without a window. What the steps are: src/player/player.h.

#include <cstdlib>
#include <fstream>
#include <iostream>
#include <iterator>

#include "player/player.h"

// `--reload FRAMES`: every so often the game is saved, and goes on in a new one that has loaded it.
int main(int count, char** arguments) {
    Player player(std::cout);
    const bool reloads = count == 4 && std::string_view(arguments[1]) == "--reload";
    if (reloads) player.reloadEvery = std::atoi(arguments[2]);
    if (reloads ? player.reloadEvery <= 0 : count != 2) {
        std::cerr << "usage: player [--reload FRAMES] FILE\n";
        return 2;
    }
    const char* name = arguments[count - 1];
    std::ifstream file(name);
    if (!file) {
        std::cerr << "There is no file " << name << "\n";
        return 2;
    }
    const std::string steps(std::istreambuf_iterator<char>(file), {});
    return player.play(steps, name) ? 0 : 1;
}
