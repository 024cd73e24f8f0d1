// strip FILE PNG STEP...: plays clips in a room and puts every third frame side by side. The steps:
//   mcMouse:Apaga    finish the previous pose, then play this one in that clip or its mcGraph
//   12               let 12 frames pass
//   +mcBomba  -mcBomba  ~mcWendralman  _mcWendralman
//                    show, hide or mirror a clip, or put it behind the others
//   every=2  wide=260  cut=300,100,260,260  shape
//                    from here on, show every second frame, 260 pixels wide, only that part (x, y, width,
//                    height), black on white

#include <algorithm>
#include <cstdio>
#include <cstdlib>
#include <stdexcept>
#include <string>
#include <vector>

#include "stage/painter.h"
#include "stage/text.h"

namespace {

// The captured pictures, in rows on one page.
class Page {
public:
    Page() = default;
    Page(const Page&) = delete;
    ~Page() {
        for (cairo_surface_t* picture : pictures) cairo_surface_destroy(picture);
    }

    // Returns the surface for a new picture.
    cairo_t* add(int width, int height, const std::string& caption) {
        cairo_t* on = newGround(width, height + captionHeight);
        pictures.push_back(cairo_surface_reference(cairo_get_target(on)));
        TextLook look;
        look.text = caption;
        look.colour = 0x120f22;
        cairo_save(on);
        cairo_translate(on, 2, height);
        paintText(on, TextState(look), {});
        cairo_restore(on);
        cairo_rectangle(on, 0, 0, width, height);
        cairo_clip(on);
        return on;
    }

    cairo_status_t write(const char* png) const {
        int columnWidth = 0, rowHeight = 0;
        for (cairo_surface_t* picture : pictures) {
            columnWidth = std::max(columnWidth, cairo_image_surface_get_width(picture) + gap);
            rowHeight = std::max(rowHeight, cairo_image_surface_get_height(picture));
        }
        const int columns = std::clamp((pageWidth + gap) / columnWidth, 1, int(pictures.size()));
        const int rows = (int(pictures.size()) + columns - 1) / columns;
        cairo_t* on = newGround(columns * columnWidth - gap, rows * rowHeight);
        for (int i = 0; i < int(pictures.size()); i++) {
            cairo_set_source_surface(on, pictures[i], i % columns * columnWidth, i / columns * rowHeight);
            cairo_paint(on);
        }
        const cairo_status_t status = cairo_surface_write_to_png(cairo_get_target(on), png);
        cairo_destroy(on);
        return status;
    }

private:
    static constexpr int pageWidth = 1600, gap = 8, captionHeight = 24;

    static cairo_t* newGround(int width, int height) {
        cairo_surface_t* surface = cairo_image_surface_create(CAIRO_FORMAT_RGB24, width, height);
        cairo_t* on = cairo_create(surface);
        cairo_surface_destroy(surface);  // `on` keeps it alive
        cairo_set_source_rgb(on, 1, 1, 1);
        cairo_paint(on);
        return on;
    }

    std::vector<cairo_surface_t*> pictures;
};

class Strip {
public:
    explicit Strip(Stage& played) : stage(played), room(played.root()) {}

    void step(const std::string& word) {
        if (readLook(word)) return;
        if (const size_t colon = word.find(':'); colon != word.npos)
            playPose(word.substr(0, colon), word.substr(colon + 1));
        else if (const int frames = std::atoi(word.c_str()); frames > 0 && word[0] != '+')
            for (int i = 0; i < frames; i++) pass();
        else
            change(word);
    }

    cairo_status_t write(const char* png) {
        finish(player);
        take();
        return page.write(png);
    }

private:
    bool readLook(const std::string& word) {
        Rect r;
        if (word == "shape") return shape = true;
        if (std::sscanf(word.c_str(), "cut=%lf,%lf,%lf,%lf", &r.left, &r.top, &r.right, &r.bottom) == 4) {
            cut = {r.left, r.top, r.left + std::max(r.right, 1.0), r.top + std::max(r.bottom, 1.0)};
            return true;
        }
        for (int* number : {&every, &wide}) {
            const char* form = number == &every ? "every=%d" : "wide=%d";
            if (std::sscanf(word.c_str(), form, number) != 1) continue;
            *number = std::max(*number, 1);
            return true;
        }
        return false;
    }

    Clip childOf(const std::string& name) const {
        const Clip clip = room.child(name);
        if (!clip) throw std::invalid_argument("There is no clip \"" + name + "\" in the room");
        return clip;
    }

    void playPose(const std::string& name, const std::string& pose) {
        Clip next = childOf(name);
        if (const Clip graph = next.child("mcGraph"); graph.hasLabel(pose)) next = graph;
        finish(next);
        if (!next.goTo(pose, Then::stop)) throw std::invalid_argument(name + " has no pose \"" + pose + "\"");
        if (isAnimation(next)) next.play();
        player = next;
        caption = pose;
        frame = 0;
    }

    void change(const std::string& word) {
        if (word.find_first_of("+-~_") != 0) throw std::invalid_argument("Unknown step: " + word);
        Clip clip = childOf(word.substr(1));
        if (word[0] == '~')
            clip.setScaleX(-clip.scaleX());
        else if (word[0] == '_')
            clip.moveTo(1);  // 0 is the background
        else
            clip.setVisible(word[0] == '+');
    }

    // A pose includes the unlabelled frames after it.
    static bool isAnimation(Clip clip) {
        const int first = clip.frame();
        const std::string label = clip.label();
        clip.goTo(first + 1, Then::stop);
        const bool goesOn = clip.frame() > first && clip.label() == label;
        clip.goTo(first, Then::stop);
        return goesOn;
    }

    void finish(Clip clip) {
        constexpr int longest = 1000;  // some animations never end
        while (clip.playing() && frame < longest) pass();
    }

    void pass() {
        if (frame % every == 0) take();
        stage.run(1);
        frame++;
    }

    void take() {
        const double scale = wide / cut.width();
        cairo_t* on = page.add(wide, int(cut.height() * scale), caption + " " + std::to_string(frame + 1));
        cairo_scale(on, scale, scale);
        cairo_translate(on, -cut.left, -cut.top);
        if (shape)
            paintShapes(on);
        else
            Painter::paintOnce(*room.node, on);
        cairo_destroy(on);
    }

    void paintShapes(cairo_t* on) const {
        for (const Clip clip : room.children()) {
            if (clip.kind() != Clip::Kind::clip || !clip.visible()) continue;
            cairo_push_group(on);
            Painter::paintOnce(*clip.node, on);
            cairo_pattern_t* painted = cairo_pop_group(on);
            cairo_set_source_rgb(on, 0.07, 0.06, 0.13);
            cairo_mask(on, painted);
            cairo_pattern_destroy(painted);
        }
    }

    Stage& stage;
    Clip room;
    Page page;
    int every = 3, wide = 400;
    Rect cut{0, 0, Stage::width, Stage::height};
    bool shape = false;

    Clip player;  // the clip playing the last requested pose
    std::string caption;
    int frame = 0;  // since then
};

int fail(const std::string& reason) {
    std::fprintf(stderr, "%s\n", reason.c_str());
    return 1;
}

}  // namespace

int main(int count, char** words) {
    if (count < 4)
        return fail(
            "Usage: strip FILE PNG STEP..., for example strip art/mcCuartoMouse.svg a.png mcMouse:Apaga");
    const std::filesystem::path file = words[1];
    const std::string room = file.stem().string();
    try {
        Drawings drawings(artFolderOf(file));
        if (!drawings.find(room)) return fail("There is no drawing " + file.string());
        Stage stage({.drawings = [&](std::string_view symbol) {
            return drawings.find(symbol == "root" ? room : symbol);
        }});
        stage.onMark = [](Clip clip, const std::string& mark) {
            if (mark == "rest" || mark == "report") clip.stop();
        };
        stage.run(1);
        Strip strip(stage);
        for (int i = 3; i < count; i++) strip.step(words[i]);
        const cairo_status_t status = strip.write(words[2]);
        return status ? fail(std::string(words[2]) + ": " + cairo_status_to_string(status)) : 0;
    } catch (const std::exception& error) {
        return fail(error.what());
    }
}
