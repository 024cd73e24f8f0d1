/*
 * Each balloon test compares what the balloon code leaves in the clips, or the rectangle from
 * BalloonPlace, with expected text, place and visibility. The first works on bare rectangles; the
 * later ones build a Cell or OneRoom, make somebody speak and read the clips under mcPopUp.
 * Nothing carries over between tests, but within one the order of calls matters, since a panel, an
 * item's name and the buttons under a balloon share the state of one Balloons object. The
 * typewriter tests count frames exactly, and the last test saves one room and loads it into
 * another that was furnished by the same function.
 */
#include "dialogs/balloons.h"

#include "cell.h"
#include "dialogs/balloon_place.h"
#include "dialogs/phrases.h"
#include "engine/languages.h"
#include "one_room.h"
#include "world/variables.h"

namespace {

// A balloon of 220 × 80; `place` begins with what the balloon belongs to.
TEST(Balloons, StandBesideWhatTheyBelongTo) {
    // Rect lists left, top, right, bottom, and y grows downwards. The middle of head is x 400, so
    // a centred balloon 220 wide starts at 400 - 110 = 290.
    constexpr Rect head{398, 200, 402, 206}, box{115, 365, 170, 425}, figure{380, 200, 420, 350};
    // On a mark, the balloon's bottom ends 1.1 below the mark's: 206 + 1.1 - 80 = 127.1. Over an
    // item it ends 10 above the upper edge (200 - 10 - 80 = 110), and for DRAG 10 below that edge,
    // which gives 130. The two words of a position name the vertical and then the horizontal
    // alignment: MID;LEFT centres on y 203 and starts at the mark's left, 398.
    const struct {
        const char* what;
        // Limits apply after the shift: 127.1 + 400 would end at 607.1, so the balloon goes back
        // to end at 490, top 410. At the right, a balloon from 615 to 835 is moved to end at 790,
        // while one that ends at 795 stays as it is.
        BalloonPlace place;
        // Avoiding a face can also decide the corner. The listener's face at 430 pushes the
        // balloon left to 430 - 220 = 210; with a topic at 230 to 280 that place would hide the
        // topic, so 290 is kept. Off the speaker's own figure, it rises to end 10 above the top,
        // 200 - 10 - 80 = 110; under a figure whose top is 40 there is no room for that, so it
        // ends 25 left of it: 380 - 25 - 220 = 135.
        Point corner;
    } cases[] = {
        {"on the mark over the head", {head, "PANEL", true}, {290, 127.1}},
        {"where the script puts it", {head, "PANEL", true, "MID;LEFT"}, {398, 163}},
        {"under the mark's upper edge", {head, "PANEL", true, "TOP;RIGHT"}, {182, 201.1}},
        {"a position that isn't two words", {head, "PANEL", true, "MID"}, {290, 127.1}},
        {"over an item", {head, "PANEL"}, {290, 110}},
        {"the name of an item overlaps it a little", {head, "DRAG"}, {290, 130}},
        {"over a box of the upper row", {box, "INV", false, "", "UP"}, {32.5, 330}},
        {"over a box of the lower row", {box, "INV", false, "", "DOWN"}, {32.5, 340}},
        {"shifted by the script", {head, "PANEL", true, "", "", {-120, 40}}, {170, 167.1}},
        {"beyond the right edge: moved to 10 from it", {{720, 200, 730, 206}, "PANEL", true}, {570, 127.1}},
        {"5 from the edge is far enough", {{680, 200, 690, 206}, "PANEL", true}, {575, 127.1}},
        {"left edge", {{20, 200, 30, 206}, "PANEL", true}, {10, 127.1}},
        {"upper edge", {{398, 40, 402, 46}, "PANEL", true}, {290, 10}},
        {"lower edge, by a shift", {head, "PANEL", true, "", "", {0, 400}}, {290, 410}},
        {"beside its topic",
         {.anchor = head, .source = "PANEL", .onAnchor = true, .topic = Rect{330, 120, 380, 170}},
         {380, 127.1}},
        {"beside the listener's face",
         {.anchor = head, .source = "PANEL", .onAnchor = true, .faces = {{430, 120, 480, 170}}},
         {210, 127.1}},
        {"above that face where there is no room beside it",
         {.anchor = {100, 200, 104, 206},
          .source = "PANEL",
          .onAnchor = true,
          .faces = {{150, 160, 250, 210}}},
         {10, 80}},
        {"over the listener's face, if it would hide its topic otherwise",
         {.anchor = head,
          .source = "PANEL",
          .onAnchor = true,
          .topic = Rect{230, 120, 280, 170},
          .faces = {{430, 120, 480, 170}}},
         {290, 127.1}},
        {"in the middle of the stage",
         {.anchor = head, .source = "PANEL", .centre = Point{400, 180}},
         {290, 140}},

        {"no room above: on the side with more room",
         {.anchor = {100, 20, 140, 170}, .source = "PANEL", .adjust = true},
         {140, 10}},
        {"no room above: behind the hero's back",
         {.anchor = {300, 20, 340, 170}, .source = "PANEL", .adjust = true, .facing = "RIGHT"},
         {80, 10}},
        {"in a conversation: behind the hero's back",
         {.anchor = figure, .source = "DIALOG", .adjust = true, .facing = "RIGHT"},
         {202, 110}},
        {"in a conversation: the other speaker's, on the other side",
         {.anchor = figure, .source = "DIALOG", .adjust = true, .heroSpeaks = false, .facing = "RIGHT"},
         {378, 110}},
        {"off the face, upwards",
         {.anchor = {398, 210, 402, 216},
          .source = "PANEL",
          .onAnchor = true,
          .adjust = true,
          .figure = figure},
         {290, 110}},
        {"off the face, sideways where there is no room above",
         {.anchor = {398, 60, 402, 66},
          .source = "PANEL",
          .onAnchor = true,
          .adjust = true,
          .figure = Rect{380, 40, 420, 190}},
         {135, 10}},
    };
    for (const auto& c : cases) {
        // The rectangle passed in starts at 0, 0 and supplies only the size; the corner has to
        // come from the place.
        const Rect balloon = c.place.of({0, 0, 220, 80});
        // The tolerance is for decimal values such as 127.1, which binary floating point can't
        // hold exactly.
        EXPECT_NEAR(balloon.left, c.corner.x, 1e-9) << c.what;
        EXPECT_NEAR(balloon.top, c.corner.y, 1e-9) << c.what;
        // Moving away from edges and faces must not squeeze the balloon, so the size is checked in
        // each case too.
        EXPECT_NEAR(balloon.width(), 220, 1e-9) << c.what;
        EXPECT_NEAR(balloon.height(), 80, 1e-9) << c.what;
    }
}

// Text in angle brackets is replaced only if a variable of that name is set. Of these texts just
// <NOTES> qualifies; the bare word NOTES, the stray brackets around "3 you " and a dotted path
// must come through unchanged.
TEST(Balloons, FillInOnlyVariablesThatExist) {
    Cell game;
    game.engine.variables.SetVar("NOTES", "3");
    const struct {
        const char *text, *said;
    } cases[] = {{"<NOTES> of eight.", "3 of eight."},
                 {"*gulp* That was close.", "*gulp* That was close."},
                 {"I <3 you > me.", "I <3 you > me."},
                 {"NOTES", "NOTES"},
                 {"Main.Root.mcPopUp", "Main.Root.mcPopUp"}};
    for (const auto& each : cases) {
        // The text is read from texto right after the call, without running a frame, so the
        // replacement has to happen inside ShowPopUp.
        game.engine.balloons.ShowPopUp(each.text, game.hero->mc, "PANEL");
        EXPECT_EQ(game.engine.balloons.mcPopUp.texto, each.said);
    }
}

// Whatever the hero says, in any room and language, the balloon must be whole and not cover his face.
TEST(Balloons, HoldAllThatTheHeroSays) {
    Cell game;
    ASSERT_TRUE(game.hero);
    // Both are handles to clips, fetched once; their bounds are asked for anew after each panel,
    // because the balloon's size depends on the text.
    const Clip face = game.hero->mc.child("mcCabeza"), words = game.popUp.child("txtPopUp");
    int texts = 0;
    for (Task* task : game.engine.world.Tasks) {
        auto* panel = task->as<Speaking>();
        // Tasks that name an item or a movie are passed over, since their balloon need not stand
        // over the hero's head, which is what the test measures against.
        if (!panel || !task->ItemName.empty() || !task->MovieName.empty()) continue;
        // Languages count from 1, so the last index is equal to the number of messages.
        for (int language = 1; language <= task->Messages.count(); ++language) {
            // The language must be set before ShowPanel, which picks the message by it.
            game.engine.languages.LanguageIndex = language;
            game.engine.balloons.ShowPanel(*panel);
            const Rect balloon = game.popUp.child("mc_globe_mcx").stageBounds(), text = words.stageBounds();
            // The balloon may touch the edge of the stage, but the text has to lie strictly inside
            // the balloon on all four sides.
            const bool whole = balloon.left >= 0 && balloon.right <= Stage::width && balloon.top >= 0 &&
                               text.left > balloon.left && text.right < balloon.right &&
                               text.top > balloon.top && text.bottom < balloon.bottom;
            // The balloon may reach at most 5 below the top of the head: with the head's top at
            // 200, a bottom of 205 passes and 206 fails.
            const bool overHisHead = balloon.bottom <= face.stageBounds().top + 5;
            EXPECT_TRUE(whole && overHisHead) << task->describe() << ", text " << language;
            ++texts;
        }
    }
    // The loop would pass without checking anything if the filter let no task through, so a
    // minimum number of texts is required.
    EXPECT_GE(texts, 14);
}

// The top of the head differs between poses, so the balloon's height has to come from the clip as
// it is now drawn. The pose is set first, as the face labels belong to the head shown in it.
TEST(Balloons, KeepOffHairThatStandsOnEnd) {
    Cell game;
    game.engine.world.curScene->SetPose("LEFT", game.hero, true);
    const Clip head = game.hero->mc.child("mcCabeza");
    for (const char* face : {"Normal", "Asusta"}) {
        // The head is sent to the face before anything is said, because the balloon is placed when
        // it appears; the comparison then uses the bounds of that same frame.
        ASSERT_TRUE(Clip(head).goTo(face, Then::stop));
        game.say("Boo!");
        EXPECT_NEAR(game.popUp.child("mc_globe_mcx").stageBounds().bottom, head.stageBounds().top, 3) << face;
    }
}

// A single word has as much space around it as a long text.
TEST(Balloons, AreAsWideAsTheirWordsAlsoInALoadedGame) {
    Cell game;
    const Clip words = game.popUp.child("txtPopUp"), balloon = game.popUp.child("mc_globe_mcx");
    for (const char* text : {"O!", "Зальго!", "Why the long face?",
                             "A master has no monster. Not a single one. Not even a small one."}) {
        game.say(text);
        // Measured against the widest line rather than the whole text, so that a wrapped text and
        // a single word can share the same limits of 34 to 46.
        const double width = balloon.width(), air = width - words.widestLine();
        const int lines = words.lines();
        EXPECT_TRUE(air > 34 && air < 46) << text << ": " << air;
        // Drawing from the saved state must give exactly the same width and line breaks. Both were
        // noted beforehand, because this call lays out the same clips again.
        game.engine.balloons.DrawAsSaved();
        EXPECT_EQ(balloon.width(), width) << text;
        EXPECT_EQ(words.lines(), lines) << text;
    }
}

// An item's name covers a panel only for a while: when the name is hidden, the panel's text
// returns. A new panel replaces the old one, and hiding the panel itself leaves nothing to return
// to. The steps build on each other, so they can't be reordered.
TEST(Balloons, ShowAPanelUntilAnotherPanelComes) {
    Cell game;
    Balloons& balloons = game.engine.balloons;
    const Clip words = game.popUp.child("txtPopUp"), balloon = game.popUp.child("mc_globe_mcx");
    const Clip spoon = game.engine.world.GetItem("CUCHARA")->mc.child("mcGraph");

    // The name of an item: white on a dark rim, in one line, without a balloon.
    balloons.ShowPopUp("A spoon that has seen better soups than this one", spoon, "INV");
    EXPECT_TRUE(words.colour() == 0xFFFFFF && game.popUp.glow().size > 0 && words.lines() == 1);
    // With width 0 the balloon is gone though the text is visible; the text's white colour and
    // glow have to keep it readable on the room.
    EXPECT_EQ(balloon.width(), 0);

    game.say("A spoon!");
    // A panel must undo the colour and glow that the item's name set on the shared text clip.
    EXPECT_TRUE(words.colour() == 0x000000 && game.popUp.glow().size == 0);
    EXPECT_GT(balloon.width(), words.width());

    balloons.ShowPopUp("A spoon", spoon, "INV");
    // This ends the item's name only, so the popup stays visible and shows the panel again.
    balloons.HidePopUp("ROLLOUT_ITEM");
    EXPECT_EQ(words.text(), "A spoon!");
    EXPECT_TRUE(game.popUp.visible());
    game.say("And a bellows!");
    EXPECT_EQ(words.text(), "And a bellows!");
    balloons.HidePopUp("PANEL");
    EXPECT_FALSE(game.popUp.visible());
}

TEST(Balloons, FollowTheSpeakerAndHideTheButtonTheyCover) {
    Cell game;
    Balloons& balloons = game.engine.balloons;
    const Clip options = game.root.child("mcSetupGame");
    Clip puppet = game.engine.world.GetItem("RAVIDA")->mc;
    // Says a line as the puppet and returns how far the balloon's centre lies from the puppet's x.
    // Distances from the puppet can be compared after it turns; places on the stage could not.
    const auto aheadOfPuppet = [&] {
        game.say("Hello!", "RAVIDA", "MID;CENTER");
        balloons.ArrangePopUpOverButtons();
        return game.popUp.stageBounds().centre().x - puppet.x();
    };
    // The puppet's mark for balloons is off its centre, and turns round with it.
    puppet.setPlace({400, 314});
    const double ahead = aheadOfPuppet();
    // Negating the horizontal scale mirrors the puppet about its own x, so a mark 30 to the right,
    // say, ends up 30 to the left and the distance changes sign.
    puppet.setScaleX(-puppet.scaleX());
    EXPECT_NEAR(aheadOfPuppet(), -ahead, 1e-6);
    EXPECT_TRUE(options.visible());

    // So far left, the balloon comes to lie over the setup button. The button's visibility follows
    // from ArrangePopUpOverButtons, so that is called again after the balloon is cleared, to bring
    // the button back.
    puppet.setPlace({-60, 314});
    aheadOfPuppet();
    EXPECT_FALSE(options.visible());
    balloons.ClearPopUp();
    balloons.ArrangePopUpOverButtons();
    EXPECT_TRUE(options.visible());
}

// One letter appears per frame, from the second on; then the text stays for 40 frames, and vanishes or fades.
TEST(Typewriter, WritesHoldsAndEnds) {
    // The frames add up to 2 + 2 + (frames - 5) + 1 = frames. Three letters are written by frame 4
    // and 40 frames of holding reach 44, so without a fade the text goes in frame 45; the fade
    // takes 9 more.
    for (const auto& [fades, frames] : {std::pair(false, 45), std::pair(true, 54)}) {
        Cell game;
        auto& task = game.task<Typewriter>("XFILESTEXT", "", "Ёжи");
        task.XFilesFadeOut = fades;
        game.engine.scheduler.Start(task.Friend);
        const Clip panel = game.root.child("mcXFiles"), words = panel.child("txtTexto1");
        game.stage.run(2);
        // These letters take two bytes each in UTF-8, so the text must grow by whole letters and
        // not by bytes.
        EXPECT_EQ(words.text(), "Ё");
        game.stage.run(2);
        EXPECT_EQ(words.text(), "Ёжи");
        game.stage.run(frames - 5);
        // One frame before the end, the panel must still be there and the task unfinished; with
        // the next frame both change together.
        EXPECT_TRUE(panel.visible() && task.State == Task::Processed);
        game.stage.run(1);
        EXPECT_TRUE(!panel.visible() && task.State == Task::Done);
    }
}

// A saved game that goes on in another language can be further on in the text than that has bytes.
TEST(Typewriter, GoesOnInAnotherLanguage) {
    Cell game;
    auto& task = game.task<Typewriter>("XFILESTEXT", "", "");
    task.Messages = {"Ёжик", "Igel!"};
    game.engine.languages.LanguageIndex = 1;
    game.engine.scheduler.Start(task.Friend);
    const Clip words = game.root.child("mcXFiles").child("txtTexto1");
    game.stage.run(4);
    // Three letters are six bytes here, while the whole of "Igel!" has five. Counted in letters,
    // the next frame goes on with the fourth, which gives "Igel".
    EXPECT_EQ(words.text(), "Ёжи");
    game.engine.languages.LanguageIndex = 2;
    game.stage.run(1);
    EXPECT_EQ(words.text(), "Igel");
}

constexpr Text greeting = {"¡Hola!", "Hello!", "Oi!", "Salut !", "Hallo!", "Ciao!", "Привет!"};
constexpr Text question = {"¿Quién?", "Who?", "Quem?", "Qui ?", "Wer?", "Chi?", "Кто?"};

TEST(Balloons, SpeakTheLanguageInWhichASavedGameGoesOn) {
    // Used for both rooms, so that the loaded game finds the same things, scripts and
    // conversations as the saved one. Each thing reaches its text by another way: directly,
    // through a phrase group, as an item's description, as a line of conversation or as a chosen
    // option.
    const auto furnish = [](RoomScript& room) {
        room.engine.phrases.AddPhraseGroup("GREETINGS").Phrases = {{greeting.all()}};
        room.thing("DOOR", "mcDoor").onTap().start(say("SAY", greeting));
        room.thing("KEY", "mcKey")
            .onTap()
            .start(task("SAY", "PANEL", "0").with(&Speaking::PanelTemplate, "GREETINGS"));
        room.thing("COIN", "mcCoin")
            .description(greeting)
            .onTap()
            .start(take("COIN"))
            .after("GANA_COIN", task("HAND", "INV_DRAG", "ITEM").with(&Task::ItemName, "COIN"));
        room.thing("WINDOW", "mcWindow").onTap().start(converse("TALK", "LINE"));
        room.thing("ROPE", "mcRope").onTap().start(converse("TALK", "CHOICE"));
        room.queued("BESIDE").start(say("SAY", question).by("BOX"));
        room.conversation(line("LINE", "MAIN", greeting).ends(), choice("CHOICE").option(question, "REPEAT"),
                          repeatChoice("REPEAT").ends());
    };
    // In each case the box speaks as well.
    for (const auto& [tapped, said] : {std::pair("DOOR", greeting),
                                       {"KEY", greeting},
                                       {"COIN", greeting},
                                       {"WINDOW", greeting},
                                       {"ROPE", question}}) {
        OneRoom before("Spanish", furnish);
        // The box starts first and in a flow of its own, so its question is still up in the second
        // balloon when the tapped thing speaks.
        before.engine.scheduler.StartFreeFlow(before.item("DELAY_CUARTO_A").FindFriend("BESIDE"));
        before.stage.run(2);
        before.engine.scheduler.Start(before.item(tapped).MouseFriend);
        before.stage.run(5);
        // Only the case with a choice opens the dialog window; its single option has to be chosen
        // before the text is spoken.
        if (before.engine.DialogManager.DialogWindowVisible)
            before.engine.DialogManager.ChooseDialogOption(1);
        before.stage.run(5);
        // Confirms that the balloon is up in Spanish before saving; otherwise the comparison after
        // loading would prove little.
        EXPECT_EQ(before.stage.root().child("mcPopUp").child("txtPopUp").text(), said.es.text) << tapped;
        before.save();
        OneRoom after("English", furnish, &before.stage.files());
        for (const auto& [name, text] : {std::pair("mcPopUp", said), {"mcPopUp2", question}}) {
            // No frame is run after loading: both balloons have to be visible and in English as
            // soon as the room exists.
            const Clip balloon = after.stage.root().child(name);
            EXPECT_TRUE(balloon.visible()) << tapped;
            EXPECT_EQ(balloon.child("txtPopUp").text(), text.en.text) << tapped;
        }
    }
}

}  // namespace
