#include "game.h"
#include "task_kinds/scheduler.h"
#include "tasks/kinds.h"

namespace {

TEST(PublishersEdition, AFrameStandsRoundTheRooms) {
    Game game(wendral("CUARTO_INICIO"));
    game.engine.document.Morvelte = true;
    game.play();
    const auto frame = [root = game.stage.root()] {
        const bool small = root.child("mcMarcoMorvelte1").visible();
        return root.child("mcMarcoMorvelte2").visible() ? small ? "BOTH" : "LARGE" : small ? "SMALL" : "";
    };
    EXPECT_STREQ(frame(), "SMALL");
    const auto task = [&](const char* type, const char* action, const char* value) -> Task& {
        Friend* record = game.engine.world.GetItem("DELAY_CUARTO_INICIO")->AddFriend("TEST");
        return record->AddTask("TASK", type, action, value, "START");
    };
    for (const char* which : {"LARGE", "SMALL", "LARGE"}) {
        task("MORVELTE_SHOW_MASK", which, "").Start();
        EXPECT_STREQ(frame(), which);
    }
    auto& change = dynamic_cast<ChangingScene&>(task("SCENE", "CHANGE", "CUARTO_DOCTOR"));
    change.Transition = change.TransitionFade = change.HidePublisherFrames = true;
    game.engine.scheduler.StartFreeFlow(change.Friend);
    game.stage.run(5);
    EXPECT_STREQ(frame(), "LARGE") << "until it is dark";
    game.stage.run(10);
    EXPECT_STREQ(frame(), "");
}

}  // namespace
