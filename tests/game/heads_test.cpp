#include "dialogs/heads.h"

#include "cell.h"
#include "tasks/task_slots.h"

namespace {

TEST(Heads, KeepTheirExpressionExceptInConversations) {
    const struct {
        const char* what;
        const char *expression, *locked;
        bool talks;
        const char* shown;
    } cases[] = {
        {"as a task gave it last", "Enojado", "", false, "Enojado"},
        {"a locked one wins", "Enojado", "Alegre", false, "Alegre"},
        {"one that the head doesn't have", "NADA", "", false, "Asusta"},
        {"a conversation sees to the faces itself", "Enojado", "Alegre", true, "Asusta"},
    };
    Cell game;
    game.engine.world.curScene->SetPose("FRONT", game.hero, true);
    Clip clip = game.hero->mc, head = clip.child("mcCabeza");
    Task& dialog = game.task("DIALOG", "");
    for (const auto& c : cases) {
        ASSERT_TRUE(head.goTo("Asusta", Then::stop));
        clip.set("Expresion", c.expression);
        game.hero->LockedExpresion = c.locked;
        game.engine.tasks.DialogTask = c.talks ? &dialog : nullptr;
        game.engine.heads.UpdateTalkingHeads();
        EXPECT_EQ(head.label(), c.shown) << c.what;
    }
}

}  // namespace
