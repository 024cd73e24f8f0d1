#include "engine/saved_fields.h"

#include <map>

#include "characters/movie_character.h"
#include "dialogs/block_admin.h"
#include "game.h"
#include "inventory/inventario.h"
#include "save/engine_saved.h"
#include "task_kinds/scheduler.h"
#include "tasks/task.h"
#include "tasks/task_slots.h"

namespace {

struct Writer : SavedFields {
    std::vector<std::string> names;
    std::map<std::string, SavedValue> values;

    bool visit(std::string_view name, SavedValue& saved) override {
        names.emplace_back(name);
        values[names.back()] = saved;
        return false;
    }
};

struct Reader : SavedFields {
    std::map<std::string, SavedValue> values;

    explicit Reader(const Writer& written) : values(written.values) {}
    bool visit(std::string_view name, SavedValue& saved) override {
        saved = values.at(std::string(name));
        return true;
    }
};

}  // namespace

// Files find values by the place of their names. A new field comes last, and counts here.
TEST(SavedFields, HaveTheirPlaces) {
    LoadedGame game;
    Engine& engine = game.engine;
    auto fields = [](auto& record) {
        Writer writer;
        savedFields(record, writer);
        EXPECT_EQ(writer.values.size(), writer.names.size()) << "a name twice";
        return writer.names;
    };
    EXPECT_EQ(fields(engine).size(), 160u);
    EXPECT_EQ(fields(engine)[87], "curScene");
    EXPECT_EQ(fields(engine)[130], "mcPopUp2_rounded");
    EXPECT_EQ(fields(engine)[159], "LastActiveMovieChar");
    EXPECT_EQ(fields(engine.inventory).size(), 27u);
    EXPECT_EQ(fields(*engine.world.Items[1]).size(), 73u);
    EXPECT_EQ(fields(*engine.world.Scenes[1]).size(), 18u);
    EXPECT_EQ(fields(*engine.world.Friends[1]).size(), 14u);
    EXPECT_EQ(fields(*engine.world.Tasks[1]).size(), 73u);
    EXPECT_EQ(fields(*engine.world.Tasks[1])[5], "State");
    EXPECT_EQ(fields(engine.DialogManager).size(), 13u);
    EXPECT_EQ(fields(*engine.DialogManager.Blocks[1]).size(), 12u);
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
    EXPECT_FALSE(ofGame.values["FreeFlows"].list[0].isSet()) << "lists from 1 have an empty place 0";
    EXPECT_FALSE(ofSpoon.values["AdjustPanelPosition"].value.isSet());

    engine.tasks.FreeFlows.clear();
    engine.tasks.curFlowFriend = nullptr;
    world.curScene = nullptr;
    spoon.Owner.clear();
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
