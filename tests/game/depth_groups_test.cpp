/*
 * Checks the order in which a room draws two characters among three items when its items are split
 * over two sorting rules. Crowd builds the room; put places the characters, has a task sort the
 * clips and returns the order from front to back as initials, so LHTSG has the lamp in front and
 * the guard at the back.
 */
#include "characters/sort_rule.h"
#include "one_room.h"

namespace {

// A hero and a guard among the items of two rows: a table before a shelf, and a lamp at the other end of the
// room.
struct Crowd : OneRoom {
    // Given the files of another game, the room starts from what was saved there.
    explicit Crowd(const Files* left = nullptr)
        : OneRoom(
              "Spanish",
              [](RoomScript& room) {
                  const auto thing = [&](const char* id, const char* name, Point at) {
                      Clip clip = add(room, "box", name, at);
                      clip.setScaleX(4);
                      clip.add(room.engine.stage.make("mark", "mcFront"));  // begins 2 above its foot
                      room.thing(id, name);
                  };
                  thing("TABLE", "mcTable", {300, 370});
                  thing("SHELF", "mcShelf", {300, 350});
                  thing("LAMP", "mcLamp", {600, 340});
                  addFigure(room, "GUARD", "mcGuard", {500, 390});
                  // The table and the shelf share a rule and the lamp has its own, so characters
                  // near the one group needn't be compared with the other.
                  room.frontToBack("RULE_TABLE", {"TABLE", "SHELF"});
                  room.frontToBack("RULE_LAMP", {"LAMP"});
                  room.with(&Scene::RuleSorting, true).with(&Scene::UseSceneSort, false);
              },
              left) {}

    // The clips from front to back, by their first letters.
    std::string fromTheFront() {
        std::string order;
        const std::vector<Clip> clips = room().children();
        for (const Clip clip : clips)
            for (const char* id : {"HERO", "GUARD", "TABLE", "SHELF", "LAMP"})
                if (item(id).mc == clip) order.insert(0, 1, id[0]);
        // Children are listed from back to front, so each letter is put before those already
        // found. This relies on the five IDs having different initials.
        return order;
    }
    std::string put(Point hero, Point guard) {
        Clip(item("HERO").mc).setPlace(hero);
        Clip(item("GUARD").mc).setPlace(guard);
        // The box isn't among the five; the task is only there to set off the sorting.
        engine.scheduler.Start(&script("SORT", [](Script& s) { s.start(bringForward("SORT", "BOX")); }));
        stage.run(3);
        return fromTheFront();
    }
};

TEST(DepthGroups, CharactersStandBetweenItems) {
    // With fronts 2 above their feet, the table begins at y = 368, the shelf at 348 and the lamp
    // at 338. A character at 345 is thus behind the shelf but before the lamp, and one at 355 or
    // 360 stands between shelf and table.
    const struct {
        Point hero, guard;
        const char* order;
        const char* why;
    } cases[] = {
        {{300, 380}, {310, 345}, "LHTSG", "one before both items, one behind both"},
        {{300, 345}, {310, 380}, "LGTSH", "the other way round"},
        {{300, 360}, {310, 355}, "LTHGS", "both between them, the lower one in front"},
        {{300, 345}, {600, 345}, "GLTSH", "each among the items that he touches"},
        {{600, 335}, {610, 330}, "LHGTS", "both behind the lamp"},
        {{100, 390}, {110, 380}, "HGLTS", "far from everything: the lowest in front"},
    };
    Crowd game;
    for (const auto& each : cases) EXPECT_EQ(game.put(each.hero, each.guard), each.order) << each.why;

    game.put({300, 360}, {310, 345});
    game.save();
    Crowd loaded(&game.stage.files());
    // Read before put is called, so this order comes from loading and not from a new sort.
    EXPECT_EQ(loaded.fromTheFront(), "LTHSG");

    loaded.item("GUARD").AlwaysForward = loaded.item("SHELF").AlwaysForward = true;
    EXPECT_EQ(loaded.put({300, 360}, {310, 345}), "SGLTH") << "these two are always in front";
    loaded.item("HERO").AlwaysBackward = loaded.item("TABLE").AlwaysBackward = true;
    // At y = 380 the hero would stand before the table, but AlwaysBackward outweighs his position
    // and puts him behind the lamp.
    EXPECT_EQ(loaded.put({300, 380}, {310, 345}), "SGLHT");
}

}  // namespace
