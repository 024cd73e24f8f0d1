/*
 * Checks the named fields that the engine's records hand to a SavedFields visitor, first against
 * the names listed in an older saved game, then by a round trip. Writer copies what it is shown
 * and returns false; Reader puts the copies back and returns true to say that it has replaced the
 * value.
 */
#include "engine/saved_fields.h"

#include <fstream>
#include <map>

#include "characters/movie_character.h"
#include "engine/words.h"
#include "game.h"
#include "save/engine_saved.h"
#include "save/record_kinds.h"
#include "save/slot_file.h"
#include "task_kinds/scheduler.h"
#include "tasks/task.h"
#include "tasks/task_slots.h"

namespace {

struct Writer : SavedFields {
    std::vector<std::string> names;
    std::map<std::string, SavedValue> values;

    bool visit(std::string_view name, SavedValue& saved) override {
        // The list keeps a repeated name while the map keeps one entry for it, so different sizes
        // reveal two fields with the same name.
        names.emplace_back(name);
        values[names.back()] = saved;
        return false;
    }
};

struct Reader : SavedFields {
    std::map<std::string, SavedValue> values;

    explicit Reader(const Writer& written) : values(written.values) {}
    bool visit(std::string_view name, SavedValue& saved) override {
        // A field that Writer has not met makes at() throw, which fails the test instead of
        // leaving the field unread.
        saved = values.at(std::string(name));
        return true;
    }
};

}  // namespace

// A renamed field would be lost in every game that players have saved.
TEST(SavedFields, KeepTheirNamesFromEarlierVersions) {
    std::ifstream file(artFolder() / "../tests/game/saved_by_1.0.23.txt", std::ios::binary);
    SlotFile saved;
    ASSERT_TRUE(saved.ParseSlotText(std::string(std::istreambuf_iterator<char>(file), {})));
    std::map<std::string, std::vector<std::string>> names;
    // The section divides kinds by '#': "K@a|b" gives names["K"] = {a, b}. Pieces without '@' are
    // skipped.
    for (const std::string& kind : split(*saved.ReadSection("class_properties_order.txt"), '#'))
        if (const size_t end = kind.find('@'); end != kind.npos)
            names[kind.substr(0, end)] = split(std::string_view(kind).substr(end + 1), '|');

    LoadedGame game;
    for (const RecordKind& kind : recordKinds) {
        if (!kind.has(game.engine, 1)) continue;
        Writer now;
        kind.fields(game.engine, 1, now);
        EXPECT_EQ(now.values.size(), now.names.size()) << kind.name << " has two fields of the same name";
        // Only the old names are required, so fields may be added freely. A kind that the old file
        // lacks gets an empty list here and passes.
        for (const std::string& name : names[std::string(kind.name)])
            EXPECT_TRUE(name.empty() || now.values.contains(name)) << kind.name << " has no " << name;
    }
}

TEST(SavedFields, ComeBackAsTheyWere) {
    LoadedGame game;
    Engine& engine = game.engine;
    World& world = engine.world;
    engine.tasks.FreeFlows = {world.Friends[3], world.Friends[2]};
    engine.tasks.curFlowFriend = world.Friends[4];
    Item& spoon = *world.GetItem("CUCHARA");
    spoon.Owner = "mcWendralman";

    Writer ofGame, ofSpoon;
    savedFields(engine, ofGame);
    savedFields(spoon, ofSpoon);
    ASSERT_EQ(ofGame.values["FreeFlows"].list.size(), 3u);
    EXPECT_FALSE(ofGame.values["FreeFlows"].list[0].isSet()) << "lists numbered from 1 have an empty entry 0";
    EXPECT_FALSE(ofSpoon.values["AdjustPanelPosition"].value.isSet());

    // Everything is emptied first, so what is found below can only have come from the two Readers.
    engine.tasks.FreeFlows.clear();
    engine.tasks.curFlowFriend = nullptr;
    world.curScene = nullptr;
    spoon.Owner.clear();
    // Must happen before the Reader copies the map. Friends[3] stood in entry 1; with it gone,
    // Friends[2] moves up from 2 to 1 and the count is 1.
    ofGame.values["FreeFlows"].list[1] = {};  // a friend that this version no longer has
    Reader game2(ofGame), spoon2(ofSpoon);
    savedFields(engine, game2);
    savedFields(spoon, spoon2);

    ASSERT_EQ(engine.tasks.FreeFlows.count(), 1);
    EXPECT_EQ(engine.tasks.FreeFlows[1], world.Friends[2]);
    EXPECT_EQ(engine.tasks.curFlowFriend, world.Friends[4]);
    EXPECT_EQ(world.curScene, world.GetScene("CUARTO_CALLE"));
    EXPECT_EQ(spoon.Owner, "mcWendralman");
}
