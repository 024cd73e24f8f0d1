/*
 * Converts between a child's place and a cairo matrix, and finds drawings by symbol in a folder of
 * SVG files. The constructor reads no file, it just lists the paths; open() reads one when a
 * lookup or another file's image first needs it, and keeps the result. The part of a symbol before
 * its first dot picks the file, and the whole symbol then picks the drawing in it.
 */
#include "stage/drawing.h"

#include <cmath>
#include <numbers>

#include "stage/svg_file.h"

namespace {

// Rounds off calculation errors: 0.82 stays 0.82.
double tidy(double value) { return std::round(value * 1e9) / 1e9 + 0.0; }

}  // namespace

// Cairo applies the last call to a point first: scale, then rotation, then move. With x 10, scaleX
// 2 and rotation 90, the point (1, 0) goes to (2, 0), (0, 2) and (10, 2).
cairo_matrix_t matrixOf(const Place& place) {
    cairo_matrix_t matrix;
    cairo_matrix_init_translate(&matrix, place.x, place.y);
    if (place.rotation != 0) cairo_matrix_rotate(&matrix, place.rotation * std::numbers::pi / 180);
    cairo_matrix_scale(&matrix, place.scaleX, place.scaleY);
    return matrix;
}

std::optional<Place> placeOf(const cairo_matrix_t& m) {
    double width = std::hypot(m.xx, m.yx), height = std::hypot(m.xy, m.yy);
    // The dot product of the two axes is 0 at a right angle; more than a trace of it means skew.
    if (std::abs(m.xx * m.xy + m.yx * m.yy) > 1e-4 * width * height) return {};
    Place place{tidy(m.x0), tidy(m.y0), tidy(width), tidy(height), 0};
    bool mirrored = m.xx * m.yy - m.xy * m.yx < 0;
    // A vertical flip could also read as scaleX -1 turned by 180 degrees; this keeps it as scaleY
    // -1 with rotation 0.
    bool upsideDown = mirrored && m.xx > 0 && std::abs(m.yx) < 1e-9 * width;
    if (upsideDown) {
        place.scaleY = -place.scaleY;
        return place;
    }
    if (mirrored) place.scaleX = -place.scaleX;
    // Taken from the y axis, because a negative scaleX reverses the x axis. `0 - m.xy` avoids a
    // negative zero, which would turn 180 degrees into -180.
    double angle = height > 0 ? std::atan2(0 - m.xy, m.yy) : std::atan2(m.yx, m.xx);
    place.rotation = tidy(angle * 180 / std::numbers::pi);
    return place;
}

std::filesystem::path artFolderOf(const std::filesystem::path& file) {
    const std::filesystem::path own = std::filesystem::absolute(file).parent_path();
    for (std::filesystem::path folder = own; folder.has_relative_path(); folder = folder.parent_path())
        if (folder.filename() == "art") return std::filesystem::proximate(folder);
    return own;
}

struct Drawings::Inner {
    std::map<std::string, std::filesystem::path, std::less<>> paths;  // by symbol
    std::map<std::string, SvgFile, std::less<>> files;                // those that were read
    std::vector<std::string> doubles;                                 // faults: names shared by two files

    const SvgFile* open(std::string_view symbol) {
        if (auto known = files.find(symbol); known != files.end()) return &known->second;
        auto path = paths.find(symbol);
        if (path == paths.end()) return nullptr;
        // Entered before it is read, so two files whose images show each other find the unfinished
        // entry instead of recursing for ever. A map doesn't move its entries, so `file` stays
        // valid meanwhile.
        SvgFile& file = files[path->first];
        file.symbol = path->first;
        file.path = path->second;
        // An image can show only files of this folder, whatever it links to.
        readSvgFile(file, [this](const std::filesystem::path& shown) -> const SvgFile* {
            auto known = paths.find(shown.stem().string());
            if (known == paths.end() || known->second != shown.lexically_normal()) return nullptr;
            return open(known->first);
        });
        return &file;
    }
};

Drawings::Drawings(std::filesystem::path folder) : inner(std::make_unique<Inner>()) {
    // With an error code, a missing folder gives no files instead of an exception.
    std::error_code none;
    for (const auto& entry : std::filesystem::recursive_directory_iterator(folder.lexically_normal(), none)) {
        if (entry.path().extension() != ".svg") continue;
        const std::string symbol = entry.path().stem().string();
        if (symbol.find('.') != symbol.npos)
            continue;  // "mcDoor.old": a dot separates a file's name from a clip's
        auto [known, isNew] = inner->paths.emplace(symbol, entry.path());
        if (!isNew)
            inner->doubles.push_back(entry.path().string() + ":1: " + symbol + ": " + known->second.string() +
                                     " has the same name");
    }
}

Drawings::~Drawings() = default;

const Drawing* Drawings::find(std::string_view symbol) {
    // Looks before it checks, since reading may add faults. Shared names count too, even if
    // neither file was read.
    const Drawing* drawing = findDamaged(symbol);
    std::string all;
    for (const std::string& fault : faults()) all += (all.empty() ? "" : "\n") + fault;
    if (!all.empty()) throw DrawingError(all);
    return drawing;
}

const Drawing* Drawings::findDamaged(std::string_view symbol) {
    const SvgFile* file = inner->open(symbol.substr(0, symbol.find('.')));
    return file ? file->find(symbol) : nullptr;
}

std::vector<std::string> Drawings::faults() const {
    std::vector<std::string> all = inner->doubles;
    for (const auto& [name, read] : inner->files)
        all.insert(all.end(), read.faults.begin(), read.faults.end());
    return all;
}

std::vector<std::string> Drawings::files() const {
    std::vector<std::string> names;
    for (const auto& [name, path] : inner->paths) names.push_back(name);
    return names;
}

std::filesystem::path Drawings::fileOf(std::string_view symbol) const {
    auto path = inner->paths.find(symbol.substr(0, symbol.find('.')));
    return path == inner->paths.end() ? std::filesystem::path() : path->second;
}
