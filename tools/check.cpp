// check: holds all drawings of the game against the rules in art/README.md. Prints every fault.

#include <cstdio>

#include "stage/check_drawings.h"

int main() {
    const std::vector<std::string> faults = checkDrawings(std::filesystem::proximate(DATA_FOLDER "/art"));
    for (const std::string& fault : faults) std::printf("%s\n", fault.c_str());
    if (faults.empty()) std::printf("All drawings are in order.\n");
    return faults.empty() ? 0 : 1;
}
