/*
 * Checks that a figure gets its size from marks in the room, by the height at which it stands.
 * Between two marks the size changes evenly, and beyond the outer ones it stays that of the
 * nearest mark. Moving and aligning tasks apply this by themselves unless the script switches it
 * off. The sizes must still work after a saved game is loaded.
 */
#include "characters/depth.h"
#include "one_room.h"

namespace {

// Three marks tell how large the guard is.
struct Marked : OneRoom {
    explicit Marked(const Files* left = nullptr)
        : OneRoom(
              "Spanish",
              [](RoomScript& room) {
                  // Each mark is twice as high in scale as it is wide. A mix-up of the two
                  // directions would show.
                  const auto mark = [&](const char* name, double y, double size) {
                      Clip clip = add(room, "hero", name, {600, y});
                      clip.setScaleX(size);
                      clip.setScaleY(size * 2);
                  };
                  mark("mcProximityNear", 390, 1);
                  mark("mcProximityMiddle", 350, 0.8);
                  mark("mcProximityFar", 310, 0.2);
                  addFigure(room, "GUARD", "mcGuard", {500, 390})
                      .sizedBy("mcProximityNear;mcProximityMiddle;mcProximityFar");
              },
              left) {}

    // Set after the room has been built, because the base class comes first.
    Clip guard = item("GUARD").mc;
};

TEST(Proximity, CharactersAreAsLargeAsTheMarksWhereTheyStand) {
    const struct {
        // A height of 370 lies halfway between the marks at 390 and 350, so the size is (1 + 0.8)
        // / 2 = 0.9. Halfway between 0.8 and 0.2, at 330, it is 0.5.
        double y, size;
    } cases[] = {{399, 1}, {390, 1}, {370, 0.9}, {350, 0.8}, {330, 0.5}, {310, 0.2}, {301, 0.2}};
    Marked game;
    EXPECT_FALSE(game.room().child("mcProximityFar").visible());
    for (const auto& [y, size] : cases)
        for (const int side : {1, -1}) {
            // A figure that looks the other way has a negative width. The sign must survive, while
            // the height stays positive.
            game.guard.setScaleX(side);
            game.room().child("mcGuide").setPlace({500, y});
            game.engine.scheduler.Start(
                &game.script("PUT", [](Script& s) { s.start(put("PUT", "GUARD", "mcGuide")); }));
            game.stage.run(3);
            EXPECT_NEAR(game.guard.scaleX(), side * size, 1e-9) << y;
            EXPECT_NEAR(game.guard.scaleY(), size * 2, 1e-9) << y;
        }
    game.guard.setScaleX(-1);
    game.engine.scheduler.Start(&game.script("PUT", [](Script& s) {
        s.start(put("PUT", "GUARD", "mcGuide").with(&Moving::ProcessProximity, false))
            .after("PUT", task("ALIGN", "ALIGN", "XY")
                              .with(&Task::MovieName, "mcGuide")
                              .with(&Aligning::TargetMovieName, "mcGuard")
                              .with(&Aligning::ProcessProximity, false));
    }));
    game.stage.run(5);
    EXPECT_EQ(game.guard.scaleX(), -1) << "the script has switched this off";
    // Sizes the guard after all. He stands at 301, where the last case left the guide, so the
    // saved width is -0.2.
    game.engine.depth.ProcessProximity(game.guard, true);

    game.save();
    Marked loaded(&game.stage.files());
    EXPECT_NEAR(loaded.guard.scaleX(), -0.2, 1e-9);
    loaded.guard.setY(350);
    loaded.engine.depth.ProcessProximity(loaded.guard);
    EXPECT_NEAR(loaded.guard.scaleX(), -0.8, 1e-9);
}

// Wrong names are an error that ends the game, not one that is passed over.
TEST(Proximity, MarksMustHaveTheRightName) {
    OneRoom game;
    game.engine.depth.AddProximityMovies(game.item("HERO"), "mcBox");
    EXPECT_TRUE(game.engine.GameOver);
}

}  // namespace
