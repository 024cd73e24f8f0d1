#include "stage/drawing.h"

#include <numbers>

#include "stage/svg_file.h"

cairo_matrix_t matrixOf(const Place& place) {
    cairo_matrix_t matrix;
    cairo_matrix_init_translate(&matrix, place.x, place.y);
    cairo_matrix_rotate(&matrix, place.rotation * std::numbers::pi / 180);
    cairo_matrix_scale(&matrix, place.scaleX, place.scaleY);
    return matrix;
}

struct Drawings::Inner {
    std::map<std::string, std::filesystem::path, std::less<>> paths;  // by symbol
    std::map<std::string, SvgFile, std::less<>> files;                // those that were read

    const SvgFile* open(std::string_view symbol) {
        if (auto known = files.find(symbol); known != files.end()) return &known->second;
        auto path = paths.find(symbol);
        if (path == paths.end()) return nullptr;
        SvgFile& file = files[path->first];
        file.symbol = path->first;
        file.path = path->second;
        // Only files of the folder can be shown, whatever an image says.
        readSvgFile(file, [this](const std::filesystem::path& shown) -> const SvgFile* {
            auto known = paths.find(shown.stem().string());
            if (known == paths.end() || known->second != shown.lexically_normal()) return nullptr;
            return open(known->first);
        });
        return &file;
    }
};

Drawings::Drawings(std::filesystem::path folder) : inner(std::make_unique<Inner>()) {
    std::error_code none;
    for (const auto& entry : std::filesystem::recursive_directory_iterator(folder.lexically_normal(), none))
        if (entry.path().extension() == ".svg")
            inner->paths.emplace(entry.path().stem().string(), entry.path());
}

Drawings::~Drawings() = default;

const Drawing* Drawings::find(std::string_view symbol, std::vector<std::string>* faults) {
    const SvgFile* file = inner->open(symbol.substr(0, symbol.find('.')));
    if (!file) return nullptr;
    std::vector<std::string> found;
    for (const auto& [name, read] : inner->files)
        found.insert(found.end(), read.faults.begin(), read.faults.end());
    if (faults) {
        *faults = found;
    } else if (!found.empty()) {
        std::string all;
        for (const std::string& fault : found) all += (all.empty() ? "" : "\n") + fault;
        throw DrawingError(all);
    }
    return file->find(symbol);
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
