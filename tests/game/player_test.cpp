#include "player/player.h"

#include <gtest/gtest.h>

#include <sstream>

namespace {

// What is told; the last line says whether all went well.
std::string told(std::string_view steps) {
    std::ostringstream out;
    const bool good = Player(out).play(steps, "it");
    return out.str() + (good ? "good" : "bad");
}

TEST(Player, RefusesTextsWithMistakesBeforePlaying) {
    EXPECT_EQ(told("dance\n"
                   "wait # how long?\n"
                   "expect not happy\n"
                   "until text \"two words\" within 5\n"
                   "until flag within 5\n"
                   "use SPOON WALL on\n"),
              "it:1: dance\n  there is no step \"dance\"\n"
              "it:2: wait\n  this step reads: wait FRAMES\n"
              "it:3: expect not happy\n  there is no condition \"happy\"\n"
              "it:5: until flag within 5\n  this condition reads: flag NAME\n"
              "bad");
}

TEST(Player, TellsWhatFailedAndWhatGoesOn) {
    const std::string text = told("new game\n\nuntil scene CUARTO_INICIO within 20\nwait 5");
    EXPECT_TRUE(
        text.starts_with("it:3: until scene CUARTO_INICIO within 20\n  it hasn't come in 20 frames\n"));
    for (const char* part : {"room        CUARTO_CALLE", "DELAY_CUARTO_CALLE_INTRO of DELAY_CUARTO_CALLE",
                             "MUEVE_VIEJITA_VIEJITA_END", "then VIEJITA_GSTOP_NORMAL", "cuarto_calle.cpp:"})
        EXPECT_NE(text.find(part), std::string::npos) << part << " in\n" << text;
}

TEST(Player, PlaysTheSameTextTheSameWay) {
    constexpr std::string_view text = "seed 7\nnew game in CUARTO_INICIO\nwait 30\nstate";
    const std::string first = told(text);
    EXPECT_NE(first.find("MSJ_WENDRALMAN"), std::string::npos) << first;
    EXPECT_EQ(told(text), first);
}

}  // namespace
