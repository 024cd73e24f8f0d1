// check: checks all drawings against the rules in art/README.md, and that every name in the room scripts
// exists. Prints every fault.

#include <cstdio>

#include "clips/check_drawings.h"
#include "engine/engine.h"
#include "engine/folders.h"
#include "rooms/check_content.h"
#include "rooms/rooms.h"
#include "shell/loader.h"
#include "shell/title.h"

static std::vector<std::string> checkRooms() {
    Stage stage({.art = artFolder(), .sounds = soundsFolder()});
    Engine engine(stage, wendral());
    stage.run(1);
    engine.title.startGame();
    while (engine.loader.LoaderStage <= Loader::LastLoaderStage && !engine.GameOver) stage.run(1);
    return engine.GameOver ? std::vector<std::string>{"The rooms can't be built."} : checkContent(engine);
}

int main() {
    std::vector<std::string> faults = checkDrawings(std::filesystem::proximate(artFolder()));
    if (faults.empty()) faults = checkRooms();
    for (const std::string& fault : faults) std::printf("%s\n", fault.c_str());
    if (faults.empty()) std::printf("Drawings and rooms are in order.\n");
    return faults.empty() ? 0 : 1;
}
