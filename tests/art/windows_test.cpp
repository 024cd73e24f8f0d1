/*
 * Measures the real drawings of the windows in every language, to find words that leave their
 * board or button and buttons that come too close to each other. Each test puts a clip on a new
 * stage, goes to a page, then to the label of each language, and compares the bounds on the stage.
 * The number of labels is checked before most of the loops, because a clip without labels would
 * let a loop pass without testing anything.
 */
#include <gtest/gtest.h>

#include "engine/folders.h"
#include "stage/stage.h"

// Asks for a margin of 10 on all four sides: on a board from 100 to 300, the text has to stay
// between 110 and 290.
static void expectWithin(Clip board, Clip words, const std::string& what) {
    const Rect around = board.stageBounds(), text = words.stageBounds();
    const bool fits = text.left >= around.left + 10 && text.right <= around.right - 10 &&
                      text.top >= around.top + 10 && text.bottom <= around.bottom - 10;
    EXPECT_TRUE(fits) << what << " leaves its board";
}

// The lines of advice are broken by hand, so a new wording in one language may not fit on its board.
TEST(LoseScreen, AdviceStaysOnItsBoardInEveryLanguage) {
    Stage stage({.art = artFolder()});
    Clip screen = stage.root().add(stage.make("mcPerdiste", "mcPerdiste"));
    stage.run(1);

    // Each label of this screen is one way to lose, with its own advice.
    for (const std::string& defeat : screen.labels()) {
        ASSERT_TRUE(screen.goTo(defeat, Then::stop));
        Clip advice = screen.child("mcConsejo");
        // Looked up again for each defeat, after the screen has moved to that frame. Where no
        // labels are expected, the loop below has nothing to do.
        EXPECT_EQ(advice.labels().size(), defeat == "Eyeless2" ? 0 : 7) << defeat;  // a picture says it there
        for (const std::string& language : advice.labels()) {
            advice.goTo(language, Then::stop);
            expectWithin(screen.child("mcTablero"), advice, defeat + ", " + language);
        }
    }
}

// Goes through pairs of a button and its words, page by page. The same button may appear twice, as
// btnMainJugar does, because two different texts can stand on it.
TEST(TitlePages, WordsStayOnTheirButtonsInEveryLanguage) {
    Stage stage({.art = artFolder()});
    Clip title = stage.root().add(stage.make("mcPresentation", "mcPresentation"));
    stage.run(1);
    struct Case {
        const char *page, *button, *words = nullptr;  // none: they are part of the button
    };
    for (const Case& c : {Case{"Intro", "btnMainJugar", "mcTextoBotonJugar"},
                          {"Intro", "btnMainJugar", "mcTextoBotonContinuarJuego"},
                          {"Intro", "btnMainNuevoJuego", "mcTextoNuevoJuego"},
                          {"Intro", "mcIdiomas"},
                          {"Intro", "btnMainComoJugar"},
                          {"Confirmacion", "mcConfirmacionSI"},
                          {"Confirmacion", "mcConfirmacionNO"},
                          {"Instructions", "btnVolverIntro"},
                          {"Instructions", "mcBotonMenuPrincipal"},
                          {"Incompatible", "btnIncompatibleMainContinuar"}}) {
        ASSERT_TRUE(title.goTo(c.page, Then::stop));
        const Clip button = title.child(c.button);
        // Words that are part of the button are its child mcTexto; the others lie beside it on the
        // page.
        Clip words = c.words ? title.child(c.words) : button.child("mcTexto");
        ASSERT_EQ(words.labels().size(), 7) << c.page << ", " << c.button;
        for (const std::string& language : words.labels()) {
            words.goTo(language, Then::stop);
            const Rect around = button.stageBounds(), text = words.stageBounds();
            // Only the sides are checked here, not top and bottom.
            EXPECT_TRUE(text.left >= around.left + 10 && text.right <= around.right - 10)
                << c.button << ", " << language;
        }
    }
}

// Most links are hidden until their pages exist, so hardly anybody sees them all side by side.
TEST(TitlePages, ButtonsKeepApartInEveryLanguageAndOffCorvasksFace) {
    Stage stage({.art = artFolder()});
    Clip title = stage.root().add(stage.make("mcPresentation", "mcPresentation"));
    stage.run(1);
    const char* const parts[] = {"mcCabezon",        "btnMainJugar", "btnMainNuevoJuego", "mcIdiomas",
                                 "btnMainComoJugar", "mcTikTok",     "mcFacebookIntro",   "mcInstagramIntro",
                                 "mcSiteButton",     "mcRateIntro",  "mcMoreGames"};
    // The caption of one button supplies the list of languages for all parts.
    for (const std::string& language : title.child("mcMoreGames").child("mcMoreGamesCaption").labels()) {
        // All parts change their language before any is measured, since each is compared with all
        // the others. The children are tried without a check, so one that lacks the label does no
        // harm to the test.
        for (const char* part : parts)
            for (Clip words : title.child(part).children()) words.goTo(language, Then::stop);
        for (const char* part : parts) {
            const Clip button = title.child(part);
            EXPECT_LE(button.stageBounds().right, Stage::width) << part << ", " << language;
            // The part itself is left out, as it would touch itself. Each pair is tested from both
            // sides.
            for (const char* other : parts)
                EXPECT_FALSE(part != other && button.touches(title.child(other)))
                    << part << " and " << other << ", " << language;
        }
    }
}

// A double tap on the first button must not hit the second, which can't be undone.
TEST(Windows, ButtonsThatLoseASavedGameLieApart) {
    Stage stage({.art = artFolder()});
    Clip title = stage.root().add(stage.make("mcPresentation", "mcPresentation"));
    Clip menu = stage.root().add(stage.make("mcExit", "mcExit"));
    stage.run(1);
    // Nor must a quick second tap on one of the buttons beside it.
    for (const char* name : {"btnMainNuevoJuego", "btnMainJugar", "btnMainComoJugar", "mcIdiomas"}) {
        // Needed in every round, because the round before ended on the page Confirmacion.
        title.goTo("Intro", Then::stop);
        // The bounds are kept as numbers before the page changes, so that the button of the first
        // page can be compared with one of the next.
        const Rect pressed = title.child(name).stageBounds();
        title.goTo("Confirmacion", Then::stop);
        EXPECT_FALSE(title.child("mcConfirmacionSI").stageBounds().overlaps(pressed)) << name;
    }
    // In the menu the buttons are on display together, so they are compared directly as clips.
    for (const char* name : {"mcExit", "mcSave", "mcContinue"})
        EXPECT_FALSE(menu.child(name).touches(menu.child("mcExitAnyway"))) << name;
}

TEST(OptionsMenu, WordsKeepToTheirPlacesInEveryLanguage) {
    Stage stage({.art = artFolder()});
    Clip menu = stage.root().add(stage.make("mcExit", "mcExit"));
    stage.run(1);
    // Takes a limit for the right edge only. The ASSERT leaves just this lambda, so a clip with a
    // wrong number of labels doesn't keep the remaining ones from being checked.
    const auto expectLeftOf = [](double right, Clip words) {
        ASSERT_EQ(words.labels().size(), 7);
        for (const std::string& language : words.labels()) {
            words.goTo(language, Then::stop);
            EXPECT_LT(words.stageBounds().right, right) << words.path() << ", " << language;
        }
    };
    // The limit is 10 inside the button's own right edge.
    for (const char* name :
         {"mcContinue", "mcSave", "mcExit", "mcExitAnyway", "mcSaveFailed", "mcPrivacyOptionsButton"})
        expectLeftOf(menu.child(name).stageBounds().right - 10, menu.child(name).child("mcTexto"));
    constexpr double switches = 334;
    // This label isn't on a button: its limit is a fixed position on the stage.
    expectLeftOf(switches, menu.child("mcAutoSaveLabel"));
}

TEST(HowToPlay, StaysOnItsBoardInEveryLanguage) {
    Stage stage({.art = artFolder()});
    Clip title = stage.root().add(stage.make("mcPresentation", "mcPresentation"));
    // The page has to be reached first, as the board and the words are looked up on it.
    ASSERT_TRUE(title.goTo("Instructions", Then::stop));
    stage.run(1);
    Clip words = title.child("mcInstrucciones");
    ASSERT_EQ(words.labels().size(), 7);
    for (const std::string& language : words.labels()) {
        words.goTo(language, Then::stop);
        // Unlike the buttons, this text is checked on all four sides.
        expectWithin(title.child("mcTablero"), words, language);
    }
}
