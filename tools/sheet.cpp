// sheet FILE PNG: every clip of a drawing on one page, with its poses, labels, frame numbers and origins.
// Invisible parts, such as floors and footprints, are tinted.

#include <algorithm>
#include <cstdio>
#include <set>
#include <string>
#include <vector>

#include "stage/node.h"
#include "stage/painter.h"
#include "stage/stage.h"
#include "stage/text.h"

namespace {

constexpr double pageWidth = 1560, margin = 20, gap = 12, captionHeight = 34, titleHeight = 26;

struct Tint {
    const char* name;  // the start of the clips' names
    const char* meaning;
    unsigned colour;
    double alpha;  // low for areas that would cover the picture; those get an outline
};
constexpr Tint tints[]{
    {"mcWalkRange", "floor", 0x5fe08a, 0.30},
    {"mcBlock", "block", 0xff5a4a, 0.55},
    {"mcBase", "footprint", 0xffd84a, 0.70},
    {"mcFront", "front line", 0x4ab8ff, 0.85},
    {"mcProximityLine", "distance line", 0xff7ae0, 0.90},
    {"mcTarget", "target", 0xff3030, 1},
    {"mcGuia", "guide", 0xff9a3c, 1},
    {"mcPanel", "balloon points here", 0xffffff, 1},
    {"mcDrag", "accepts items", 0xb98aff, 0.08},
    {"mcGraphTouch", "touch area", 0x9fe8ff, 0.08},
    {"", "hidden", 0xffffff, 0.15},
};

const Tint& tintOf(Clip clip) {
    return *std::ranges::find_if(tints, [&](const Tint& t) { return clip.name().starts_with(t.name); });
}

void setColour(cairo_t* on, unsigned colour, double alpha = 1) {
    cairo_set_source_rgba(on, (colour >> 16) / 255.0, (colour >> 8 & 255) / 255.0, (colour & 255) / 255.0,
                          alpha);
}

double widthOf(const std::string& words, double size) {
    TextLook look;
    look.text = words;
    look.fontSize = size;
    return measureText(TextState(look)).width;
}

void write(cairo_t* on, double x, double y, const std::string& words, double size,
           unsigned colour = 0xfdf3d3) {
    TextLook look;
    look.text = words;
    look.fontSize = size;
    look.colour = colour;
    cairo_save(on);
    cairo_translate(on, x, y);
    paintText(on, TextState(look), {});
    cairo_restore(on);
}

// Draws hidden and transparent clips in the colour of their purpose. The picture of a whole room leaves out
// those that matter only to a single item.
void paintHidden(cairo_t* on, Clip clip, int depth = 0) {
    for (Clip child : clip.children()) {
        if (child.kind() != Clip::Kind::clip) continue;
        cairo_save(on);
        if (child.visible() && child.alpha() > 0) {
            const cairo_matrix_t place = matrixOf(child.node->place);
            cairo_transform(on, &place);
            paintHidden(on, child, depth + 1);
        } else if (const Tint& tint = tintOf(child); depth == 0 || tint.alpha >= 0.5) {
            child.show();
            child.setAlpha(1);
            cairo_push_group(on);
            Painter::paintOnce(*child.node, on);
            cairo_pattern_t* shape = cairo_pop_group(on);
            child.hide();
            setColour(on, tint.colour, tint.alpha);
            cairo_mask(on, shape);
            cairo_pattern_destroy(shape);
            if (tint.alpha < 0.2) {
                const Rect r = child.bounds(clip);
                setColour(on, tint.colour);
                cairo_set_line_width(on, 1);
                cairo_rectangle(on, r.left, r.top, r.width(), r.height());
                cairo_stroke(on);
            }
        }
        cairo_restore(on);
    }
}

void paintOrigin(cairo_t* on, double x, double y) {
    for (auto [colour, width] : {std::pair{0x120f22u, 4.0}, {0xffffffu, 1.5}}) {
        setColour(on, colour);
        cairo_set_line_width(on, width);
        cairo_move_to(on, x - 6, y);
        cairo_line_to(on, x + 6, y);
        cairo_move_to(on, x, y - 6);
        cairo_line_to(on, x, y + 6);
        cairo_stroke(on);
    }
}

// A picture of a clip that lasts for some frames.
struct Pose {
    std::string section;
    int frame;
    std::string label, numbers;
};

std::vector<Pose> posesOf(const Drawing::Section& section) {
    std::vector<Pose> poses;
    std::set<const void*> shown;
    size_t first = 0;
    for (size_t i = 0; i < section.frames.size(); i++) {
        const Frame& frame = section.frames[i];
        bool next = i + 1 == section.frames.size() || section.frames[i + 1].pieces != frame.pieces ||
                    !section.frames[i + 1].label.empty();
        if (!next) continue;
        // An animation repeats its poses: show each only once.
        const Frame& start = section.frames[first];
        std::string numbers = std::to_string(first + 1);
        if (i > first) numbers += "–" + std::to_string(i + 1);
        if (shown.insert(frame.pieces.get()).second || !start.label.empty())
            poses.push_back({section.name, int(first) + 1, start.label, numbers});
        first = i + 1;
    }
    return poses;
}

// All clips in this file that are more than a single shape, starting with the file itself.
void gather(const Drawing& drawing, const std::string& file, std::vector<const Drawing*>& found) {
    if (std::find(found.begin(), found.end(), &drawing) != found.end()) return;
    found.push_back(&drawing);
    for (const Drawing::Section& section : drawing.sections)
        for (const Frame& frame : section.frames)
            for (const Piece& piece : *frame.pieces) {
                if (!piece.drawing || !piece.drawing->symbol.starts_with(file + ".")) continue;
                const std::vector<Frame>& frames = piece.drawing->frames();
                bool plain = frames.size() == 1 && frames[0].label.empty() &&
                             std::all_of(frames[0].pieces->begin(), frames[0].pieces->end(),
                                         [](const Piece& p) { return p.kind == Clip::Kind::shape; });
                bool helper = !piece.visible && frames.size() == 1;
                if (!plain && !helper) gather(*piece.drawing, file, found);
            }
}

// One clip with all its poses at the same scale.
class Block {
public:
    explicit Block(const Drawing& drawing) : clip(stage.make(drawing)) {
        for (const Drawing::Section& section : drawing.sections)
            for (Pose& pose : posesOf(section)) poses.push_back(std::move(pose));

        // Full-screen pictures are shown whole, all others with their origin.
        bool wholeStage = drawing.view.width() >= Stage::width;
        area = drawing.view;
        if (!wholeStage) {
            area = {};
            for (const Pose& pose : poses) area = *joined(area, show(pose).bounds(clip));
            area = {area.left - 6, area.top - 6, area.right + 6, area.bottom + 6};
        }
        double limit = !wholeStage ? 210 : poses.size() > 2 ? 360 : 750;
        scale = std::min({2.0, limit / area.width(), limit / area.height()});

        title = drawing.symbol + (drawing.loops ? " (plays by itself)" : "");
        cell = std::max(area.width() * scale, 30.0);
        for (const Pose& pose : poses) cell = std::max(cell, widthOf(pose.label, 14));
        columns = std::min(poses.size(), size_t((pageWidth - 2 * margin + gap) / (cell + gap)));
    }

    double width() const { return std::max(columns * (cell + gap), widthOf(title, 16) + gap) + gap; }
    double height() const {
        size_t rows = (poses.size() + columns - 1) / columns;
        return titleHeight + rows * (area.height() * scale + captionHeight + gap);
    }

    void paintAt(cairo_t* on, double x, double y) {
        write(on, x, y, title, 16, 0xf5cf7a);
        for (size_t i = 0; i < poses.size(); i++)
            paintPose(on, poses[i], x + (i % columns) * (cell + gap),
                      y + titleHeight + (i / columns) * (area.height() * scale + captionHeight + gap));
    }

private:
    Clip show(const Pose& pose) {
        clip.goTo(pose.frame, Then::stop, pose.section);
        return clip;
    }

    void paintPose(cairo_t* on, const Pose& pose, double x, double y) {
        double bottom = y + area.height() * scale;
        cairo_save(on);
        cairo_rectangle(on, x, y, area.width() * scale, area.height() * scale);
        setColour(on, 0x4b527f);
        cairo_fill_preserve(on);
        cairo_clip(on);
        cairo_translate(on, x - area.left * scale, y - area.top * scale);
        cairo_scale(on, scale, scale);
        Painter::paintOnce(*show(pose).node, on);
        paintHidden(on, clip);
        cairo_restore(on);
        paintOrigin(on, x - area.left * scale, y - area.top * scale);
        if (!pose.label.empty()) write(on, x, bottom + 1, pose.label, 14);
        if (poses.size() > 1)
            write(on, x, bottom + (pose.label.empty() ? 1 : 17), pose.numbers, 12, 0xaeb6dc);
    }

    Stage stage{{}};
    Clip clip;
    std::vector<Pose> poses;
    std::string title;
    Rect area;
    double scale, cell;
    size_t columns;
};

double paintLegend(cairo_t* on, const std::string& file) {
    write(on, margin, margin, file, 26);
    double x = margin + widthOf(file, 26) + 30;
    for (const Tint& tint : tints) {
        setColour(on, tint.colour, std::max(tint.alpha, 0.4));
        cairo_rectangle(on, x, margin + 10, 18, 14);
        cairo_fill(on);
        write(on, x + 24, margin + 8, tint.meaning, 14);
        x += 24 + widthOf(tint.meaning, 14) + 16;
    }
    return margin + 52;
}

// Returns the length of the page; on a surface without a size it draws nothing.
double layOut(cairo_surface_t* surface, const std::string& file,
              const std::vector<const Drawing*>& drawings) {
    cairo_t* on = cairo_create(surface);
    setColour(on, 0x1a1c3c);
    cairo_paint(on);
    double x = margin, y = paintLegend(on, file), rowHeight = 0;
    for (const Drawing* drawing : drawings) {
        Block block(*drawing);
        if (x > margin && x + block.width() > pageWidth) {
            x = margin;
            y += rowHeight;
            rowHeight = 0;
        }
        block.paintAt(on, x, y);
        x += block.width();
        rowHeight = std::max(rowHeight, block.height());
    }
    cairo_destroy(on);
    return y + rowHeight + margin;
}

}  // namespace

int main(int count, char** words) {
    if (count != 3) {
        std::fprintf(stderr, "Usage: sheet FILE PNG\n");
        return 2;
    }
    const std::filesystem::path file = words[1];
    try {
        Drawings drawings(artFolderOf(file));
        const Drawing* whole = drawings.find(file.stem().string());
        if (!whole) {
            std::fprintf(stderr, "%s is not one of the game's drawings.\n", words[1]);
            return 1;
        }
        std::vector<const Drawing*> clips;
        gather(*whole, whole->symbol, clips);

        cairo_surface_t* none = cairo_image_surface_create(CAIRO_FORMAT_RGB24, 0, 0);
        int height = int(layOut(none, whole->symbol, clips));
        cairo_surface_t* page = cairo_image_surface_create(CAIRO_FORMAT_RGB24, int(pageWidth), height);
        layOut(page, whole->symbol, clips);
        const cairo_status_t status = cairo_surface_write_to_png(page, words[2]);
        cairo_surface_destroy(page);
        cairo_surface_destroy(none);
        if (status) std::fprintf(stderr, "%s: %s\n", words[2], cairo_status_to_string(status));
        return status ? 1 : 0;
    } catch (const DrawingError& error) {
        std::fprintf(stderr, "%s\n", error.what());
        return 1;
    }
}
