// shot FILE PNG [scale] [label]: saves a drawing as the game shows it, at that frame (a label or number).
// shot --grid FILE PNG [scale]: saves a room at the start of a game, covered by its walk grid: characters can
// walk on green, not on red.

#include <algorithm>
#include <cstdio>
#include <cstdlib>
#include <stdexcept>
#include <string>

#include "characters/walk_grids.h"
#include "engine/engine.h"
#include "engine/progress.h"
#include "rooms/rooms.h"
#include "shell/frame_loop.h"
#include "shell/title.h"
#include "stage/drawing.h"
#include "stage/painter.h"
#include "world/world.h"

namespace {

namespace fs = std::filesystem;

bool goToAnySection(Clip clip, const Drawing& drawing, const std::string& frame) {
    return std::ranges::any_of(drawing.sections, [&](const Drawing::Section& section) {
        return clip.goTo(frame, Then::stop, section.name);
    });
}

cairo_status_t paintTo(const char* png, Clip clip, const Rect& view, double scale) {
    cairo_surface_t* surface =
        cairo_image_surface_create(CAIRO_FORMAT_RGB24, int(view.width() * scale), int(view.height() * scale));
    cairo_t* on = cairo_create(surface);
    cairo_set_source_rgb(on, 0.20, 0.23, 0.40);  // the colour of night, where the drawing is transparent
    cairo_paint(on);
    cairo_scale(on, scale, scale);
    cairo_translate(on, -view.left, -view.top);
    Painter::paintOnce(*clip.node, on);
    cairo_destroy(on);
    const cairo_status_t status = cairo_surface_write_to_png(surface, png);
    cairo_surface_destroy(surface);
    return status;
}

void pictureOfGrid(const fs::path& file, const char* png, double scale) {
    Stage stage({.art = artFolderOf(file)});
    Engine engine(stage, wendral());
    stage.run(1);
    engine.title.startGame();
    while (engine.progress.GameState != Progress::GameStatePlaying && !engine.GameOver) stage.run(1);
    if (engine.GameOver) throw std::runtime_error("The rooms can't be built.");
    for (Scene* scene : engine.world.Scenes) {
        if (scene->Movie.symbol() != file.stem().string()) continue;
        for (Clip other : stage.root().children()) other.setVisible(other == scene->Movie);
        scene->Movie.setPlace({});
        engine.world.curScene = scene;
        engine.grids.DrawTerrainMap();
        return stage.picture(png, int(Stage::width * scale), int(Stage::height * scale));
    }
    throw std::runtime_error(fs::exists(file) ? file.string() + " is drawn, but has no room script yet"
                                              : "There is no drawing " + file.string());
}

int fail(const std::string& reason) {
    std::fprintf(stderr, "%s\n", reason.c_str());
    return 1;
}

}  // namespace

int main(int count, char** words) {
    const bool grid = count > 1 && words[1] == std::string("--grid");
    if (grid) count--, words++;
    const double scale = count > 3 ? std::atof(words[3]) : 1;
    if (count < 3 || scale <= 0)
        return fail("Usage: shot FILE PNG [scale] [label], or shot --grid FILE PNG [scale]");
    const fs::path file = words[1];
    const std::string label = count > 4 ? words[4] : "1";
    try {
        if (grid) {
            pictureOfGrid(file, words[2], scale);
            return 0;
        }
        Drawings drawings(artFolderOf(file));
        const Drawing* drawing = drawings.find(file.stem().string());
        if (!drawing) return fail("There is no drawing " + file.string());
        Stage stage({});
        const Clip clip = stage.make(*drawing);
        if (!goToAnySection(clip, *drawing, label))
            return fail(file.string() + " has no frame \"" + label + "\"");
        const cairo_status_t status = paintTo(words[2], clip, drawing->view, scale);
        return status ? fail(std::string(words[2]) + ": " + cairo_status_to_string(status)) : 0;
    } catch (const std::exception& error) {
        return fail(error.what());
    }
}
