/*
 * Compares the words drawn inside SVG files with the same words in the game's lists of texts,
 * language by language. The drawings are read directly with pugixml, and a group is found by an id
 * that ends in the name of the language. One test takes its texts from tasks of a loaded game, the
 * other from Text constants.
 */
#include <pugixml.hpp>

#include "engine/folders.h"
#include "game.h"
#include "rooms/texts/cuarto_calle.h"
#include "tasks/task.h"
#include "world/names.h"

namespace {

// All words in this group of a drawing, with its lines joined.
std::string drawnWords(const pugi::xml_document& drawing, const std::string& id) {
    // Lines are joined by one space, as a drawing splits a sentence over several text nodes. An id
    // that isn't found gives an empty string.
    std::string words;
    for (const auto& line : drawing.select_nodes(("//*[@id='" + id + "']//text//text()").c_str())) {
        if (!words.empty()) words += ' ';
        words += line.node().value();
    }
    return words;
}

// The order matters: the position here, counted from 1, is the index into the listed texts.
constexpr const char* languages[] = {"Spanish", "English",  "Portugues", "Frances",
                                     "Aleman",  "Italiano", "Ruso"};

}  // namespace

// Texts that are part of drawings are also listed with the other texts, for translators.
TEST(Texts, SayWhatIsDrawn) {
    pugi::xml_document drawing;
    ASSERT_TRUE(drawing.load_file((artFolder() / "windows/mcPerdiste.svg").c_str()));
    LoadedGame game;
    Item* street = game.engine.world.GetItem("DELAY_CUARTO_CALLE");
    for (Task* task : street->FindFriend("DELAY_TRANSLATE")->Tasks) {
        if (!task->ID.starts_with("GAME_OVER_")) continue;
        // "GAME_OVER_" has 10 characters, so the rest of the ID names the group in the drawing.
        const std::string defeat = CapitalizeWords(task->ID.substr(10));
        // Raised before use, so Spanish is compared with entry 1 and entry 0 is left out.
        int number = 0;
        for (const char* language : languages)
            EXPECT_EQ(task->Messages[++number], drawnWords(drawing, defeat + ".mcConsejo." + language));
    }
}

TEST(Texts, MatchTheLabelsInDrawings) {
    const struct {
        const char *drawing, *clip;
        const Text& text;
    } labels[] = {
        {"windows/mcPresentation.svg", "mcPremisa", WholePremise},
        {"mcCuartoComputadora.svg", "mcClaves", PasswordFile},
        {"mcCuartoComputadora.svg", "mcFoto", DogPicture},
        {"mcCuartoComputadora.svg", "mcProtegida", ComputerIsSafe},
        {"mcCuartoNotas.svg", "mcTitulo", FoundNotes},
    };
    for (const auto& label : labels) {
        pugi::xml_document drawing;
        ASSERT_TRUE(drawing.load_file((artFolder() / label.drawing).c_str()));
        // Counts from 1 in the same way as above.
        int number = 0;
        for (const char* language : languages)
            EXPECT_EQ(label.text.all()[++number],
                      drawnWords(drawing, std::string(label.clip) + "." + language));
    }
}
