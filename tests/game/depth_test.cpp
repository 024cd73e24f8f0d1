#include "characters/depth.h"

#include "characters/sort_rule.h"
#include "floor.h"
#include "stage/outline.h"

// The lines of the cell are at y = 278 and 340; between them the hero's size changes by 15 per cent.
TEST(Depth, CharactersShrinkWithDistance) {
    const struct {
        double drawnAt, standsAt;
        bool beyondLines;
        double size;
    } cases[] = {
        {346, 350, false, 1},   {346, 340, false, 1},     {346, 309, false, 0.925}, {346, 278, false, 0.85},
        {346, 270, false, 0.5}, {346, 270, true, 0.85},  // beyond the lines he keeps the size he has
        {270, 270, false, 1},   {270, 309, false, 1.075}, {270, 340, false, 1.15},  {270, 350, false, 0.5},
        {270, 350, true, 1.15},
    };
    Floor game;
    Clip clip = game.hero->mc;
    for (const auto& each : cases)
        for (const double side : {1, -1}) {
            game.hero->StartY = each.drawnAt;
            clip.setPlace({400, each.standsAt});
            clip.setScaleX(side * 0.5);
            clip.setScaleY(0.5);
            game.engine.depth.ProcessProximity(clip, each.beyondLines);
            EXPECT_NEAR(clip.scaleX(), side * each.size, 1e-9) << each.drawnAt << " " << each.standsAt;
            EXPECT_NEAR(clip.scaleY(), each.size, 1e-9);
        }
}

TEST(Depth, ItemsCoverCharactersBehindThem) {
    Floor game;
    const Clip bellows = game.scene.Movie.child("mcFuelle");
    const auto covers = [&](Point hero) {
        game.place(game.hero, hero);
        game.engine.depth.sortDepths();
        return bellows.index() > game.hero->mc.index();
    };
    EXPECT_TRUE(covers({200, 322}));
    EXPECT_FALSE(covers({200, 350}));
    EXPECT_TRUE(covers({200, 322}));
    EXPECT_TRUE(covers({500, 350})) << "far away nothing changes";
    EXPECT_FALSE(covers({200, 380})) << "his feet don't touch it, but his body is in front of it";
}

TEST(Depth, NobodyHidesAWayOut) {
    for (const bool severalFigures : {false, true}) {
        Floor game;
        const Clip arrow = game.scene.GetItem("FLECHA_DERECHA_CUARTO_INICIO")->mc;
        const Clip bellows = game.scene.Movie.child("mcFuelle");
        game.scene.RuleSorting = severalFigures;
        Clip(arrow).show();
        game.hero->mc.toTop();
        game.place(game.hero, {arrow.x(), arrow.y() + 60});
        game.engine.depth.sortDepths();
        EXPECT_GT(arrow.index(), game.hero->mc.index());
        EXPECT_GT(game.hero->mc.index(), bellows.index()) << "the rest stays as it is";
    }
}

// Rooms with several characters sort them all together, by the room's first rule.
TEST(Depth, SortsAllCharactersAmongTheItems) {
    Floor game;
    Scene& scene = game.scene;
    scene.RuleSorting = true;
    SortRule* rule = scene.MainSortRule = scene.AddSortRule("TEST");
    rule->AddItem("FUELLE");   // its front is at y = 330
    rule->AddItem("CUCHARA");  // and this one's the same
    Item &bellows = *rule->Items[1], &spoon = *rule->Items[2], &hero = *game.hero, &guard = *game.guard;

    const auto fromTheFront = [&] {
        game.engine.depth.sortDepths();
        std::string order;
        for (int i = scene.Movie.count() - 1; order.size() < 4; i--)
            for (const auto& [item, letter] : {std::pair(&hero, 'h'), std::pair(&guard, 'g'),
                                               std::pair(&bellows, 'B'), std::pair(&spoon, 'S')})
                if (scene.Movie.childAt(i) == item->mc) order += letter;
        return order;
    };
    game.place(&hero, {500, 350});
    game.place(&guard, {450, 300});
    EXPECT_EQ(fromTheFront(), "hBSg");
    game.place(&guard, {450, 348});
    EXPECT_EQ(fromTheFront(), "hgBS");
    game.place(&hero, {500, 310});
    game.place(&guard, {450, 300});
    EXPECT_EQ(fromTheFront(), "BShg");
    spoon.AlwaysBackward = true;
    EXPECT_EQ(fromTheFront(), "BhgS");
    guard.AlwaysForward = true;
    EXPECT_EQ(fromTheFront(), "gBhS");
}

// The bellows, with a front in several pieces.
static Item& bent(Floor& game, const std::vector<Rect>& pieces) {
    Item& item = *game.scene.GetItem("FUELLE");
    item.FrontPieces.clear();
    for (const Rect& piece : pieces) {
        item.FrontPieces.add(
            game.scene.Movie.add(game.stage.make(game.root.child("mcMain").symbol(), "piece")));
        item.FrontPieces.last().draw(Clip::Outline::rect(piece, {.alpha = 1}));
    }
    item.ComputeFrontLine();
    return item;
}

// The line where a bent item meets the floor lies through the lower right corners of its pieces.
TEST(Depth, FrontLineLiesThroughThePieces) {
    const struct {
        std::vector<Rect> pieces;
        double slope, offset;
        const char* type;
    } cases[] = {
        {{{80, 290, 100, 300}, {180, 240, 200, 250}}, -0.5, 350, "SLASH"},
        {{{80, 290, 100, 300}, {60, 240, 100, 250}}, 0, 275, "BACK_SLASH"},  // one above the other
    };
    for (const auto& each : cases) {
        Floor game;
        const Item& item = bent(game, each.pieces);
        EXPECT_NEAR(item.Front_m, each.slope, 1e-9);
        EXPECT_NEAR(item.Front_b, each.offset, 1e-9);
        EXPECT_EQ(item.ComplexFront_Type, each.type);
    }
}

// Its footprint is wider than its front, so whoever comes from the side would touch the footprint first.
TEST(Depth, BentItemsCoverCharactersOnBothSides) {
    Floor game;
    Item& item = bent(game, {{180, 330, 184, 336}, {184, 330, 188, 336}});
    const Clip hero = game.hero->mc;
    for (const double x : {100, 268}) {
        game.place(game.hero, {x, 334});
        EXPECT_FALSE(item.IsInFront(hero, hero.child("mcBlock").bounds(game.scene.Movie))) << x;
    }
}
