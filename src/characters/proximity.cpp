#include <algorithm>
#include <cmath>
#include <optional>

#include "characters/depth.h"
#include "characters/movie_character.h"
#include "engine/engine.h"
#include "engine/words.h"
#include "world/world.h"

// Scales characters by their distance.

namespace {

struct Size {
    double x, y;
};

// An item drawn in front of the near line has its drawn size at that line, any other at the far line.
std::optional<Size> betweenLines(const Item& item, double y, bool beyondLines) {
    const Scene& scene = *item.Scene;
    if (!scene.HasProximityLines || !scene.ProximityLineFront) return {};
    const double near = scene.ProximityLineFront.y(), far = scene.ProximityLineBottom.y();
    if (near <= far) return {};
    const bool drawnNear = item.StartY > near;
    const double place = (y - far) / (near - far);  // 0 on the far line, 1 on the near one
    if (!beyondLines && (drawnNear ? place < 0 : place > 1)) return {};
    const double change = scene.PerspectivePercent / 100, between = std::clamp(place, 0.0, 1.0);
    const double size = drawnNear ? 1 - change * (1 - between) : 1 + change * between;
    return Size{item.StartXScale * size, item.StartYScale * size};
}

// At a mark, the character is as large as the mark; between two marks, its size changes evenly.
Size amongMarks(const List<Clip>& marks, double y) {
    int next = 1;
    while (next <= marks.count() && marks[next].y() > y) next++;
    const Clip near = marks[std::max(next - 1, 1)], far = marks[std::min(next, marks.count())];
    const double way = near == far ? 0 : (near.y() - y) / (near.y() - far.y());
    return {std::lerp(std::abs(near.scaleX()), std::abs(far.scaleX()), way),
            std::lerp(near.scaleY(), far.scaleY(), way)};
}

}  // namespace

void Depth::ProcessProximity(Clip figure, bool beyondLines) {
    if (!CheckProximity) return;
    if (!figure && engine.world.curScene) figure = engine.world.curScene->Personaje;
    const Item* item = itemShownBy(figure);
    if (!item || (item->MovieCharacter && !item->MovieCharacter->ProcessProximity)) return;
    const std::optional<Size> size = item->ProximityMovies.empty()
                                         ? betweenLines(*item, figure.y(), beyondLines)
                                         : amongMarks(item->ProximityMovies, figure.y());
    if (!size) return;
    figure.setScaleX(std::copysign(size->x, figure.scaleX()));
    figure.setScaleY(size->y);
}

void Depth::AddProximityMovies(Item& figure, std::string_view names) {
    for (const std::string& name : split(names, ';')) {
        Clip mark = figure.Scene->Movie.child(name);
        if (!mark || !name.starts_with("mcProximity"))
            return engine.HaltEngine(figure.ID + " can't take its size from " + name + ": " +
                                     figure.Scene->Name +
                                     " has no such clip, or its name doesn't begin with mcProximity");
        mark.goTo(1, Then::stop);
        mark.stopAll();
        mark.hide();
        figure.ProximityMovies.add(mark);
    }
}
