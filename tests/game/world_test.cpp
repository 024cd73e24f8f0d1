#include "game.h"

#include "tasks/task.h"

TEST(World, IsBuiltTwiceInOneProcess) {
    std::string tasks;
    for (int game = 0; game < 2; ++game) {
        Game g;
        g.play();
        EXPECT_EQ(g.engine.world.Scenes.count(), 35);
        if (game == 0) tasks = g.engine.world.TaskIds;
        EXPECT_EQ(g.engine.world.TaskIds, tasks);
    }
}
