/*
 * Writes SVG files into a folder of its own and reads them back through one Drawings object, made
 * at the first read and kept afterwards.
 */
#pragma once

#include <filesystem>
#include <fstream>
#include <optional>
#include <string>

#include "../own_folder.h"
#include "stage/drawing.h"

// Drawings as files, for tests of what reads them.
struct ArtFolder {
    // Declared first because folder refers into it; it is also destroyed last, after the drawings.
    OwnFolder own;
    const std::filesystem::path& folder = own.path;
    std::optional<Drawings> drawings;

    const Drawing& read(const std::string& symbol = "mcTest") {
        if (!drawings) drawings.emplace(folder);
        // The symbol must exist, as the result of find is not checked for null.
        return *drawings->find(symbol);
    }

    void write(const std::string& name, const std::string& content) {
        // Lets names contain folders, such as shared/mcCub.svg.
        std::filesystem::create_directories((folder / name).parent_path());
        std::ofstream(folder / name) << content;
    }
    // `body` begins on line 2.
    void draw(const std::string& name, const std::string& body, const std::string& attributes = "") {
        write(name, "<svg xmlns=\"http://www.w3.org/2000/svg\" viewBox=\"0 0 800 500\" " + attributes +
                        ">\n" + body + "\n</svg>");
    }
};
