// player: plays the game by a text of steps, without a window. What the steps are: src/player/player.h.

#include <fstream>
#include <iostream>
#include <iterator>

#include "player/player.h"

int main(int count, char** arguments) {
    if (count != 2) {
        std::cerr << "usage: player FILE\n";
        return 2;
    }
    std::ifstream file(arguments[1]);
    if (!file) {
        std::cerr << "There is no file " << arguments[1] << "\n";
        return 2;
    }
    const std::string steps(std::istreambuf_iterator<char>(file), {});
    return Player(std::cout).play(steps, arguments[1]) ? 0 : 1;
}
