#include <gtest/gtest.h>

#include <cctype>
#include <filesystem>
#include <map>
#include <pugixml.hpp>
#include <string>

#include "engine/folders.h"

namespace {

// In other drawings the names of the hero's parts begin with "hero": "heroSideBody" is his "sideBody".
std::string ownNames(std::string text) {
    for (size_t at = 0; (at = text.find("hero", at)) != text.npos; at++)
        if (std::isupper(static_cast<unsigned char>(text[at + 4]))) {
            text.erase(at, 4);
            text[at] = char(std::tolower(static_cast<unsigned char>(text[at])));
        }
    return text;
}

std::string describe(pugi::xml_node element) {
    std::string text = element.name();
    for (const pugi::xml_attribute attribute : element.attributes())
        text += std::string(" ") + attribute.name() + "=" + attribute.value();
    for (const pugi::xml_node child : element.children()) text += "<" + describe(child) + ">";
    return text;
}

// Drawings can't share parts, so if the hero gets a new scarf, it has to be drawn in many of them.
TEST(Hero, HasTheSamePartsInAllDrawings) {
    struct Part {
        std::string file, drawn;
    };
    std::map<std::string, Part> parts;
    const auto read = [&](const std::filesystem::path& file, const std::string& prefix) {
        pugi::xml_document svg;
        ASSERT_TRUE(svg.load_file(file.c_str())) << file;
        for (const pugi::xpath_node& found : svg.select_nodes("//*[@id]")) {
            const std::string id = found.node().attribute("id").value();
            if (!id.starts_with(prefix)) continue;
            const Part part{file.filename(), ownNames(describe(found.node()))};
            const Part& first = parts.try_emplace(ownNames(id), part).first->second;
            EXPECT_EQ(first.drawn, part.drawn) << id << " in " << first.file << " and in " << part.file;
        }
    };
    const std::filesystem::path own = artFolder() / "shared/mcWendralman.svg";
    read(own, "");
    for (const auto& entry : std::filesystem::recursive_directory_iterator(artFolder()))
        if (entry.path().extension() == ".svg" && entry.path() != own) read(entry.path(), "hero");
}

}  // namespace
