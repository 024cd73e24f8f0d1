#include <glib.h>
#include <glob.h>
#include <malloc.h>
#include <pwd.h>
#include <unistd.h>

#include <algorithm>
#include <cstdio>
#include <cstdlib>
#include <exception>
#include <filesystem>
#include <optional>
#include <random>
#include <string_view>

#include "app/farewell.h"
#include "app/window.h"
#include "engine/engine.h"
#include "engine/folders.h"
#include "engine/languages.h"
#include "rooms/rooms.h"
#include "save/saved_games.h"
#include "stage/drawing.h"
#include "test_tools/test_tools.h"

namespace {

double milliseconds() {
    return 1000.0 * double(SDL_GetPerformanceCounter()) / double(SDL_GetPerformanceFrequency());
}

// Never empty: a stage without a folder keeps its files in memory, and the player would think them saved.
std::filesystem::path homeFolder() {
    if (const char* home = std::getenv("HOME"); home && *home) return home;
    const passwd* player = getpwuid(getuid());
    return player ? player->pw_dir : "/";
}

// The game itself checks whether it can write there, and says so.
std::filesystem::path dataFolder() {
    const char* data = std::getenv("XDG_DATA_HOME");
    return (data && *data ? std::filesystem::path(data) : homeFolder() / ".local/share") / "wendral";
}

std::string language() {
    SDL_Locale* locales = SDL_GetPreferredLocales();
    const std::string first = locales && locales->language ? locales->language : "en";
    SDL_free(locales);
    return first.substr(0, 2);
}

bool hasSoundCard() {
    glob_t outputs{};
    const bool found = glob("/dev/snd/pcm*p", 0, nullptr, &outputs) == 0;
    globfree(&outputs);
    return found;
}

// Without a sound card, everything else that OpenAL would try prints errors.
void tryOnlySoundServers() {
    setenv("ALSOFT_DRIVERS", "pipewire,pulse,jack", 0);
    setenv("ALSOFT_LOGLEVEL", "0", 0);
}

// Runs until the stage exits.
int show(Window& window, Stage& stage) {
    while (!stage.exitCode()) {
        window.deliver(stage);
        stage.turn();
        window.show(stage);
    }
    return *stage.exitCode();
}

// `playsSaveBefore`: passed on from one game to the next, in case nothing can be written.
int play(Window& window, bool forTests, bool& playsSaveBefore) {
    Stage stage({
        .art = artFolder(),
        .sounds = soundsFolder(),
        .files = dataFolder(),
        .desktop = g_get_user_special_dir(G_USER_DIRECTORY_DESKTOP),  // never null
        .seed = std::random_device()(),
        .language = language(),
        .touchPoints = SDL_GetNumTouchDevices() > 0 ? 10 : 0,
        .clock = milliseconds,
        .soundCard = true,
        .openAddress = [](const std::string& address) { SDL_OpenURL(address.c_str()); },
    });
    window.drawIcon(stage);
    Engine engine(stage, wendral());
    engine.saves.playsSaveBefore = playsSaveBefore;
    std::optional<TestTools> tools;
    if (forTests) tools.emplace(engine);
    const Farewell farewell(stage);
    const int end = show(window, stage);
    playsSaveBefore = engine.saves.playsSaveBefore;
    return end;
}

// Shown instead of the game, in the hope that the drawing for this message is intact.
int tellOfDamage(Window& window, const std::string& fault) {
    std::fprintf(stderr, "%s\n", fault.c_str());
    Drawings drawings(artFolder());
    Stage stage(
        {.drawings = [&](std::string_view) { return drawings.find("mcAveria"); }, .clock = milliseconds});
    const auto spoken = std::ranges::find(Languages::all, language(), &LanguageRecord::Code);
    if (spoken == Languages::all.end() || !stage.root().goTo(spoken->Name, Then::stop))
        stage.root().goTo("English", Then::stop);
    stage.root().child("txtArchivo").setText(fault.substr(0, fault.find('\n')));
    stage.root().listen(On::pointerUp, "end", [&](const Event&) { stage.exit(0); });
    show(window, stage);
    return 1;
}

constexpr const char* help =
    "./play          starts the game. F11 or Alt+Enter switches to full screen and back\n"
    "./play --test   starts it with developer tools\n"
    "./play --help   shows this text\n";

int run(bool forTests) {
    Window window;
    if (!hasSoundCard()) tryOnlySoundServers();
    setenv("ALSOFT_CONF", (soundsFolder() / "mixer.conf").c_str(), 0);
    try {
        int end;
        bool playsSaveBefore = false;
        do end = play(window, forTests, playsSaveBefore);
        while (end == Stage::beginAnew);
        return end;
    } catch (const DrawingError& error) {
        return tellOfDamage(window, error.what());
    }
}

}  // namespace

int main(int argc, char** argv) {
    const std::string_view option = argc > 1 ? argv[1] : "";
    if (option == "--help") {
        std::fputs(help, stdout);
        return 0;
    }
    if (argc > 2 || (argc == 2 && option != "--test")) {
        std::fprintf(stderr, "The game doesn't know \"%s\".\n%s", argv[argc - 1], help);
        return 2;
    }
    mallopt(M_MMAP_THRESHOLD, 128 * 1024);  // memory of dropped pictures goes back to the system at once
    try {
        return run(option == "--test");
    } catch (const Window::NoDisplay&) {
        std::puts("The game is ready, but there is no display here to play it on.");
        return 0;
    } catch (const std::exception& error) {
        std::fprintf(stderr, "%s\n", error.what());
        return 1;
    }
}
