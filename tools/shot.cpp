// shot FILE PNG [scale] [label]: a drawing as the game shows it, on that frame (its label or number).

#include <cstdio>
#include <cstdlib>
#include <deque>
#include <filesystem>
#include <string>

#include "stage/node.h"
#include "stage/outline.h"
#include "stage/painter.h"
#include "stage/path.h"

namespace {

// The art folder that a file belongs to: images in it are looked up there.
std::filesystem::path artFolder(const std::filesystem::path& file) {
    const std::filesystem::path own = std::filesystem::absolute(file).parent_path();
    for (std::filesystem::path folder = own; folder.has_relative_path(); folder = folder.parent_path())
        if (folder.filename() == "art") return folder;
    return own;
}

// Frame by label or number, in whichever section has it.
const Frame* findFrame(const Drawing& drawing, const std::string& wanted) {
    const int number = std::atoi(wanted.c_str());
    for (const Drawing::Section& section : drawing.sections)
        for (size_t i = 0; i < section.frames.size(); i++)
            if (section.frames[i].label == wanted || int(i) + 1 == number) return &section.frames[i];
    return nullptr;
}

// Puts a frame's children on a node, each on its own first frame.
void show(const Frame& frame, Node& parent, std::deque<Node>& nodes) {
    for (const Piece& piece : *frame.pieces) {
        Node& node = nodes.emplace_back();
        node.parent = &parent;
        node.picture = piece.picture;
        node.hole = piece.hole;
        node.place = piece.place;
        node.alpha = piece.alpha;
        node.visible = piece.visible;
        if (piece.look) {
            node.text = std::make_unique<TextState>(*piece.look);
            node.glow = piece.look->glow;
        }
        parent.children.push_back(&node);
        if (piece.drawing) show(piece.drawing->frames().front(), node, nodes);
    }
}

// What lies behind a figure or a thing that does not fill the stage.
void drawBackdrop(Node& root) {
    PathMaker path;
    path.rect({-1000, -1000, 2000, 2000});
    Picture::Item night;
    night.path = path.finish();
    night.fill = {.kind = Picture::Paint::Kind::plain, .red = 0.20, .green = 0.23, .blue = 0.40};
    root.drawn.add(night);
}

}  // namespace

int main(int count, char** words) {
    if (count < 3) {
        std::fprintf(stderr, "Usage: shot FILE PNG [scale] [label]\n");
        return 2;
    }
    const std::filesystem::path file = words[1];
    const double scale = count > 3 ? std::atof(words[3]) : 1;
    const std::string label = count > 4 ? words[4] : "1";
    try {
        Drawings drawings(artFolder(file));
        const Drawing* drawing = drawings.find(file.stem().string());
        if (!drawing || scale <= 0) {
            std::fprintf(stderr, "%s is no drawing of the game.\n", words[1]);
            return 1;
        }
        const Frame* frame = findFrame(*drawing, label);
        if (!frame) {
            std::fprintf(stderr, "%s has no frame \"%s\".\n", words[1], label.c_str());
            return 1;
        }

        const Rect area = drawing->view;
        std::deque<Node> nodes;
        Node& root = nodes.emplace_back();
        root.place = {.x = -area.left, .y = -area.top};
        drawBackdrop(root);
        show(*frame, root, nodes);

        const int width = int(Stage::width * scale), height = int(Stage::height * scale);
        cairo_surface_t* stage = cairo_image_surface_create(CAIRO_FORMAT_RGB24, width, height);
        Painter().paint(root, stage, width, height);
        cairo_surface_t* cut = cairo_image_surface_create_for_data(
            cairo_image_surface_get_data(stage), CAIRO_FORMAT_RGB24,
            std::min(width, int(area.width() * scale)), std::min(height, int(area.height() * scale)),
            cairo_image_surface_get_stride(stage));
        const cairo_status_t status = cairo_surface_write_to_png(cut, words[2]);
        cairo_surface_destroy(cut);
        cairo_surface_destroy(stage);
        if (status) std::fprintf(stderr, "%s: %s\n", words[2], cairo_status_to_string(status));
        return status ? 1 : 0;
    } catch (const DrawingError& error) {
        std::fprintf(stderr, "%s\n", error.what());
        return 1;
    }
}
