#include <gtest/gtest.h>

#include "engine/folders.h"
#include "stage/stage.h"

namespace {

// The real drawings, played from the first frame to the title. Two lines replace the game's code: the loading
// page starts the root, and the root stops at the title.
TEST(Title, IsReachedFromTheFirstFrame) {
    Stage stage({.art = artFolder()});
    stage.setClass("mcPreloader", [&](Clip) {
        ClipClass rules;
        rules.frames["2"] = [&] { stage.root().play(); };
        return rules;
    });
    stage.setClass("root", [&](Clip root) {
        ClipClass rules;
        rules.frames["4"] = [root]() mutable { root.goTo("BeginGame2", Then::stop); };
        return rules;
    });
    Clip root = stage.root();
    stage.run(2);
    EXPECT_TRUE(root.child("mcPreloader").onDisplay());
    stage.run(3);
    EXPECT_EQ(root.label(), "BeginGame2");
    EXPECT_FALSE(root.playing());
    EXPECT_FALSE(root.child("mcPreloader"));
    const Clip title = root.child("mcPresentation");
    EXPECT_TRUE(title.visible());
    EXPECT_TRUE(title.shapeContains({400, 480}));

    const std::string shown = stage.shown();
    stage.run(5);
    EXPECT_NE(stage.shown(), shown);  // it moves
}

}  // namespace
