#include "dialogs/map_scrap.h"

#include <algorithm>
#include <cmath>
#include <numbers>

#include "engine/engine.h"
#include "world/input_blocks.h"
#include "world/world.h"

std::string RoomOfHero(const World& world) {
    const Scene* scene = world.curScene;
    if (scene &&
        (scene->Name == "CUARTO_MAPA" || scene->Name == "CUARTO_NOTAS" || world.engine.blocks.heroLooksIn()))
        scene = world.PrevScene;
    return scene ? scene->Name : "";
}

// Copies curtains and crosses from the player's own map, so that the player recognises the place.
static void copyMap(Clip map, Clip own) {
    for (Clip part : map.children())
        if (part.name().starts_with("mcSigno") || part.name().starts_with("mcEquis"))
            part.setVisible(own.child(part.name()).visible());
    for (const char* button : {"mcCloseScreen1", "mcCloseScreen2", "mcOtraMitad1", "mcOtraMitad2"})
        map.child(button).hide();
    map.call("CountScore");
    map.stopAll();
}

// Puts the hero's head on his room, or at the edge if the scrap doesn't reach that far, with an arrow to the
// ring.
static void showWay(Clip head, Point hero, Point ring, const Rect& page) {
    constexpr double margin = 12;
    const Point way{hero.x - ring.x, hero.y - ring.y};
    const double across = way.x < 0 ? page.left + margin - ring.x : page.right - margin - ring.x,
                 down = way.y < 0 ? page.top + margin - ring.y : page.bottom - margin - ring.y;
    const double part = std::min({1.0, way.x == 0 ? 1 : across / way.x, way.y == 0 ? 1 : down / way.y});
    head.setPlace({ring.x + part * way.x, ring.y + part * way.y});
    head.child("mcFlecha").setRotation(std::atan2(-way.y, -way.x) * 180 / std::numbers::pi);
}

void LayMap(Engine& engine, Clip scrap, const std::string& room) {
    const Clip own = engine.stage.root().child("mcCuartoMapa");
    Clip paper = scrap.child("mcPapel"), ring = scrap.child("mcMarca"), head = scrap.child("mcDesde");
    if (!own || !paper) return;
    paper.remove(paper.child(own.name()));  // of the last hint
    const Rect hole = paper.bounds(paper);
    Clip map = paper.add(engine.stage.make(own.symbol(), own.name()));
    copyMap(map, own);
    map.child("mcSigno" + NameOnMap(room)).hide();
    Clip hero = map.child("mc" + NameOnMap(RoomOfHero(engine.world)));
    hero.show();

    const Rect rooms =
        *joined(map.child("mcAuxCuartos1").bounds(map), map.child("mcAuxCuartos2").bounds(map));
    const Clip marked = map.child("mc" + NameOnMap(room)), middle = marked ? marked : hero;
    const double scale = marked ? 1 : hole.width() / rooms.width();
    // Near the edge of the map the room isn't in the middle, or the scrap would reach over the edge.
    const double halfWidth = hole.width() / scale / 2, halfHeight = hole.height() / scale / 2;
    const double x = std::max(rooms.left + halfWidth, std::min(middle.x(), rooms.right - halfWidth));
    const double y = std::max(rooms.top + halfHeight, std::min(middle.y(), rooms.bottom - halfHeight));
    map.setPlace({-scale * x, -scale * y});
    map.setScaleX(scale);
    map.setScaleY(scale);
    ring.setVisible(bool(marked));
    head.hide();
    if (!marked) return;

    // The ring is drawn on the paper, not beside it. It is wider than a room, and so still surrounds it.
    const Rect page = paper.bounds(scrap), line = ring.bounds(ring);
    const Point at = marked.convert({}, scrap);
    ring.setPlace({std::clamp(at.x, page.left - line.left, page.right - line.right),
                   std::clamp(at.y, page.top - line.top, page.bottom - line.bottom)});
    if (!hero || hero == marked) return;
    hero.hide();
    head.show();
    showWay(head, hero.convert({}, scrap), at, page);
}
