// player: plays the game from a script, without a window. src/player/player.cpp lists the steps.

#include <cstdlib>
#include <fstream>
#include <iostream>
#include <sstream>
#include <string_view>
#include <vector>

#include "player/player.h"

// `--publisher` plays the publisher's edition. `--reload FRAMES` saves the game at that interval, and
// continues in a new game that has loaded the save.
int main(int count, char** arguments) {
    Player player(std::cout);
    std::vector<std::string_view> given(arguments + 1, arguments + count);
    player.publishers = std::erase(given, "--publisher") > 0;
    const bool reloads = given.size() == 3 && given[0] == "--reload";
    if (reloads) player.reloadEvery = std::atoi(given[1].data());
    if (reloads ? player.reloadEvery <= 0 : given.size() != 1) {
        std::cerr << "usage: player [--publisher] [--reload FRAMES] FILE\n";
        return 2;
    }
    const char* name = given.back().data();
    std::ostringstream steps;
    if (!(steps << std::ifstream(name).rdbuf())) {
        std::cerr << name << " is missing, empty or can't be read\n";
        return 2;
    }
    try {
        return player.play(steps.str(), name) ? 0 : 1;
    } catch (const std::exception& error) {  // such as a damaged drawing
        std::cerr << error.what() << "\n";
        return 1;
    }
}
