#include "dialogs/map_scrap.h"

#include <algorithm>

#include "engine/engine.h"
#include "world/world.h"

const Scene* SceneOfHero(const World& world) {
    const Scene* scene = world.curScene;
    const bool isSheet = scene && (scene->Name == "CUARTO_MAPA" || scene->Name == "CUARTO_NOTAS");
    return isSheet ? world.PrevScene : scene;
}

// Copies curtains and crosses from the player's own map, so that the player recognises the place.
static void copyMap(Clip map, Clip own) {
    for (Clip part : map.children())
        if (part.name().starts_with("mcSigno") || part.name().starts_with("mcEquis"))
            part.setVisible(own.child(part.name()).visible());
    for (const char* button : {"mcCloseScreen1", "mcCloseScreen2"}) map.child(button).hide();
    map.call("CountScore");
    map.stopAll();
}

void LayMap(Engine& engine, Clip scrap, const std::string& scene) {
    const Clip own = engine.stage.root().child("mcCuartoMapa");
    Clip paper = scrap.child("mcPapel"), ring = scrap.child("mcMarca");
    if (!own || !paper) return;
    paper.remove(paper.child(own.name()));
    const Rect hole = paper.bounds(paper);
    Clip map = paper.add(engine.stage.make(own.symbol(), own.name()));
    copyMap(map, own);
    map.child("mcSigno" + NameOnMap(scene)).hide();
    const Scene* here = SceneOfHero(engine.world);
    Clip hero = here ? map.child("mc" + NameOnMap(here->Name)) : Clip();
    hero.show();

    // The scrap must not reach over the edge of the map.
    const Rect rooms =
        *joined(map.child("mcAuxCuartos1").bounds(map), map.child("mcAuxCuartos2").bounds(map));
    const Clip room = map.child("mc" + NameOnMap(scene)), middle = room ? room : hero;
    const double scale = room ? 1 : hole.width() / rooms.width();
    const auto within = [&](double place, double from, double to, double size) {
        return std::max(from + size / scale / 2, std::min(place, to - size / scale / 2));
    };
    map.setPlace({-scale * within(middle.x(), rooms.left, rooms.right, hole.width()),
                  -scale * within(middle.y(), rooms.top, rooms.bottom, hole.height())});
    map.setScaleX(scale);
    map.setScaleY(scale);
    ring.setVisible(bool(room));
    if (!room) return;

    // The ring is drawn on the paper, not beside it. It is wider than a room, and so still surrounds it.
    const Rect page = paper.bounds(scrap), line = ring.bounds(ring);
    const Point at = room.convert({}, scrap);
    ring.setPlace({std::clamp(at.x, page.left - line.left, page.right - line.right),
                   std::clamp(at.y, page.top - line.top, page.bottom - line.bottom)});
}
