/*
 * Composes drawings in memory: clip, text and box make pieces, frame gathers them, and Art::add
 * stores the frames under a symbol. A Stage made from setup() asks the Art for drawings by symbol.
 * Pieces hold plain pointers to drawings that the Art owns, so a drawing is added before the piece
 * that shows it, and the Art must outlive both.
 */
#pragma once

#include <map>
#include <memory>
#include <string>
#include <utility>
#include <vector>

#include "../places.h"
#include "stage/drawing.h"
#include "stage/path.h"
#include "stage/stage.h"

// Drawings made by hand, for tests that need no files.
class Art {
public:
    // The pointer stays valid while other symbols are added, but adding the same symbol again
    // destroys the earlier drawing.
    const Drawing* add(std::string symbol, std::vector<Frame> frames, bool loops = false) {
        auto drawing = std::make_unique<Drawing>();
        drawing->symbol = symbol;
        drawing->loops = loops;
        drawing->sections.push_back({"", std::move(frames)});
        return (all[std::move(symbol)] = std::move(drawing)).get();
    }
    // The symbol must have been added before; at() throws otherwise.
    void addSection(const std::string& symbol, std::string name, std::vector<Frame> frames) {
        all.at(symbol)->sections.push_back({std::move(name), std::move(frames)});
    }
    Stage::Setup setup() const {
        // Captures this, so the Art must stay where it is while the setup is in use. Unknown
        // symbols give null.
        return {.drawings = [this](std::string_view symbol) {
            const auto found = all.find(symbol);
            return found == all.end() ? nullptr : found->second.get();
        }};
    }

private:
    std::map<std::string, std::unique_ptr<Drawing>, std::less<>> all;
};

inline Frame frame(std::vector<Piece> pieces, std::string label = {}, std::vector<std::string> marks = {}) {
    return {std::move(label), std::move(marks),
            std::make_shared<const std::vector<Piece>>(std::move(pieces))};
}

inline Piece clip(std::string name, const Drawing* drawing, Place place = {}) {
    return {.kind = Clip::Kind::clip, .name = std::move(name), .drawing = drawing, .place = place};
}

inline Piece text(std::string name, TextLook look, Place place = {}) {
    return {.kind = Clip::Kind::text,
            .name = std::move(name),
            .look = std::make_shared<const TextLook>(std::move(look)),
            .place = place};
}

// A filled rectangle.
inline std::shared_ptr<const Picture> rectangle(const Rect& r) {
    PathMaker path;
    path.rect(r);
    Picture::Item item;
    item.path = path.finish();
    item.fill.kind = Picture::Paint::Kind::plain;
    auto picture = std::make_shared<Picture>();
    picture->add(std::move(item));
    return picture;
}

inline Piece box(const Rect& r) { return {.picture = rectangle(r)}; }
