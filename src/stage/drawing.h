#pragma once

#include <cairo.h>

#include <filesystem>
#include <map>
#include <memory>
#include <optional>
#include <stdexcept>
#include <string>
#include <string_view>
#include <vector>

#include "stage/clip.h"
#include "stage/picture.h"

struct Drawing;

// The place of a child on a frame, as drawn.
struct Place {
    double x = 0, y = 0, scaleX = 1, scaleY = 1, rotation = 0;
    bool operator==(const Place&) const = default;
};
cairo_matrix_t matrixOf(const Place& place);
std::optional<Place> placeOf(const cairo_matrix_t& matrix);  // nothing if it is skewed

// How a text field was drawn.
struct TextLook {
    std::string text;
    double fontSize = 16;
    unsigned colour = 0;
    enum class Align { left, middle, right } align = Align::left;
    double width = 0;  // where lines wrap; 0: one line
    Clip::Glow glow;
    bool operator==(const TextLook&) const = default;
};

// One child on one frame: a clip with its drawing, a text field with its look, or plain drawing.
struct Piece {
    Clip::Kind kind = Clip::Kind::shape;
    std::string name;
    const Drawing* drawing = nullptr;        // of a clip
    std::shared_ptr<const TextLook> look;    // of a text field
    std::shared_ptr<const Picture> picture;  // of plain drawing
    std::shared_ptr<const Picture> hole;     // fixed mask, in the child's own coordinates; usually none
    bool paintOnly = false;                  // shadows and light: never hit, never measured
    Place place;
    double alpha = 1;
    bool visible = true;
    int line = 0;  // of the file, for messages
};

struct Frame {
    std::string label;                                 // only where a label begins
    std::vector<std::string> marks;                    // "rest", "report", "sound boom", "language" ...
    std::shared_ptr<const std::vector<Piece>> pieces;  // lowest first; frames of one pose share them
    std::string file;                                  // symbol of the drawing that it shows instead, if any
    int alike = 0;                                     // frames after it that look the same and have no marks
    int line = 0;                                      // of the file, for messages
};

// What a file, or a clip drawn in one, describes. Read once, shared and never changed.
struct Drawing {
    std::string symbol;
    bool loops = false;  // plays by itself, for ever
    struct Section {
        std::string name;
        std::vector<Frame> frames;  // frame 1 is the first
    };
    std::vector<Section> sections;  // only the root has more than one

    Rect view;     // of a file: its viewBox
    int line = 0;  // of the file, for messages

    const std::vector<Frame>& frames(int section = 0) const { return sections[section].frames; }
};

// A drawing that can't be used. Each line names a file, the line in it, the clip and the reason.
struct DrawingError : std::runtime_error {
    using std::runtime_error::runtime_error;
};

// The art folder that a file belongs to: the nearest folder above it named "art", else its own.
std::filesystem::path artFolderOf(const std::filesystem::path& file);

// All drawings of an art folder, each file read on first use.
class Drawings {
public:
    explicit Drawings(std::filesystem::path folder);
    ~Drawings();

    // By symbol: "mcCuartoInicio" or "mcCuartoInicio.mcCuchara"; the folder is searched for the file. Null if
    // no file or no clip in it has that name; throws DrawingError if any file read so far is damaged.
    const Drawing* find(std::string_view symbol);
    // For checkers: returns whatever could be read of a damaged one.
    const Drawing* findDamaged(std::string_view symbol);
    std::vector<std::string> faults() const;  // in all files read so far

    std::vector<std::string> files() const;  // their symbols
    std::filesystem::path fileOf(std::string_view symbol) const;

private:
    struct Inner;
    std::unique_ptr<Inner> inner;
};
