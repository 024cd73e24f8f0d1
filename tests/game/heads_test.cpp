/*
 * Checks how faces, mouths and hands follow the dialogue. The first test sets the inputs of the
 * head update itself and calls it once; the mouth and hand tests speak or close a balloon, let the
 * stage run two frames and then read which frame the clips stand on. The remaining one compares
 * the rectangles given for faces with the mark from which balloons hang. Each test builds its own
 * game, so no pose or balloon carries over.
 */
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
        {"the expression that a task set last", "Enojado", "", false, "Enojado"},
        {"a locked expression comes first", "Enojado", "Alegre", false, "Alegre"},
        {"an expression that the head doesn't have", "NADA", "", false, "Asusta"},
        {"a conversation sets the faces itself", "Enojado", "Alegre", true, "Asusta"},
    };
    Cell game;
    game.engine.world.curScene->SetPose("FRONT", game.hero, true);
    Clip clip = game.hero->mc, head = clip.child("mcCabeza");
    auto& dialog = game.task<Conversing>("DIALOG", "");
    for (const auto& c : cases) {
        // Each case starts from this face, so finding it again afterwards means that the update
        // left the head alone. That is the result for the unknown expression and for the
        // conversation.
        ASSERT_TRUE(head.goTo("Asusta", Then::stop));
        clip.set("Expresion", c.expression);
        game.hero->LockedExpresion = c.locked;
        // The slot alone tells the update that a conversation is going on; the task in it is never
        // started here.
        game.engine.tasks.DialogTask = c.talks ? &dialog : nullptr;
        game.engine.heads.UpdateTalkingHeads();
        EXPECT_EQ(head.label(), c.shown) << c.what;
    }
}

TEST(Heads, MoveTheMouthOfTheSpeaker) {
    Cell game;
    const Clip puppet = game.engine.world.GetItem("RAVIDA")->mc.child("mcGraph");
    ASSERT_TRUE(Clip(puppet).goTo("Ravida", Then::stop));
    // Names those whose mouth clip stands on frame 2. Joining the names makes one comparison show
    // both that the speaker's mouth moves and that the other one is still.
    const auto mouths = [&] {
        game.stage.run(2);
        const bool hero = game.hero->mc.child("mcCabeza").child("mcBoca").frame() == 2;
        const bool corvask = puppet.child("mcBaila").child("mcBoca").frame() == 2;
        return std::string(hero ? "hero" : "") + (corvask ? "corvask" : "");
    };
    game.engine.world.curScene->SetPose("FRONT", game.hero, true);
    EXPECT_EQ(mouths(), "");
    game.say("Boo!");
    EXPECT_EQ(mouths(), "hero");
    game.engine.world.curScene->SetPose("LEFT", game.hero, true);
    EXPECT_EQ(mouths(), "hero") << "also after he has turned";
    game.say("Boo yourself!", "RAVIDA");
    EXPECT_EQ(mouths(), "corvask");
    // This balloon hangs from a clip given by name, not from a speaking item, so the speaker has
    // to be found by who stands under it.
    auto& overMark = game.task<Speaking>("PANEL", "0", "Where am I?");
    overMark.MovieName = "mcWendralman.mcPanel";
    game.engine.balloons.ShowPanel(overMark);
    EXPECT_EQ(mouths(), "hero") << "he stands under the balloon";
    game.hero->mc.setScaleX(3);
    game.hero->mc.setScaleY(3);
    EXPECT_EQ(mouths(), "hero") << "balloons are higher above large characters";
    game.engine.balloons.ClosePanel();
    EXPECT_EQ(mouths(), "");
}

TEST(Heads, ReachUpToTheMarkForBalloons) {
    Cell game;
    const Clip puppet = game.engine.world.GetItem("RAVIDA")->mc;
    ASSERT_TRUE(puppet.child("mcGraph").goTo("Ravida", Then::stop));
    const double mark = puppet.child("mcPanel").toStage({}).y;
    const std::vector<Rect> heads = game.engine.heads.FacesBeside(*game.hero);
    // One face whose top lies within one pixel of the mark is enough, as several rectangles may be
    // returned.
    EXPECT_TRUE(std::ranges::any_of(heads, [&](const Rect& head) { return std::abs(head.top - mark) < 1; }))
        << "the face includes the hat";
}

TEST(Heads, SpeakersMoveTheirHandsDifferentlyEachTime) {
    Cell game;
    game.engine.world.curScene->SetPose("FRONT", game.hero, true);
    const auto hands = [&] {
        game.stage.run(2);
        return game.hero->mc.child("mcManos").frame();
    };
    EXPECT_EQ(hands(), 1) << "at rest";
    game.say("Boo!");
    // The frame is kept because the second speech has to choose another one. Only a frame above 1
    // counts as a gesture.
    const int first = hands();
    EXPECT_GT(first, 1);
    EXPECT_EQ(hands(), first) << "they don't change while he speaks";
    game.engine.balloons.ClosePanel();
    EXPECT_EQ(hands(), 1);
    game.say("Boo again!");
    EXPECT_GT(hands(), 1);
    EXPECT_NE(hands(), first);
}

}  // namespace
