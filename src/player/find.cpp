#include "player/find.h"

#include <algorithm>
#include <cmath>
#include <vector>

#include "engine/engine.h"
#include "inventory/inventario.h"
#include "world/names.h"
#include "world/world.h"

Item* findItem(Engine& engine, const std::string& name) {
    if (Item* item = engine.world.FindItemByName(upperCase(name))) return item;
    return engine.world.GetItem(name);
}

Clip findClip(Engine& engine, const std::string& name) {
    if (const Item* item = findItem(engine, name); item && item->mc) return item->mc;
    const Clip root = engine.stage.root();
    const Scene* scene = engine.world.curScene;
    if (const Clip clip = engine.names.clip(scene ? scene->Movie : root, name)) return clip;
    return findShown(root, [&](Clip clip) { return clip.name() == name; });
}

bool isSeen(Clip clip) {
    if (!clip.onDisplay()) return false;
    for (; clip; clip = clip.parent())
        if (!clip.visible() || clip.alpha() <= 0) return false;
    return true;
}

Clip findShown(Clip from, const std::function<bool(Clip)>& found) {
    if (!from.visible() || from.alpha() <= 0) return {};
    if (found(from)) return from;
    for (const Clip child : from.children())
        if (const Clip clip = findShown(child, found)) return clip;
    return {};
}

static Clip touchArea(const Item& item) {
    const Clip touch = item.mc.child("mcGraphTouch");
    return touch ? touch : item.mc.child("mcGraph");
}

std::optional<Point> freePoint(Engine& engine, Item& item) {
    const Clip area = touchArea(item);
    Rect room = area.stageBounds();
    room.bottom = std::min(room.bottom, engine.inventory.Visible ? 360.0 : Stage::height);
    const auto covered = [&](Point point) {
        return std::ranges::any_of(item.Scene->Items, [&](const Item* other) {
            return other->HasMouseEvents && other->mc.visible() && other->mc.index() > item.mc.index() &&
                   touchArea(*other).shapeContains(point);
        });
    };
    // From the middle outwards.
    constexpr int steps = 8;
    std::vector<Point> points;
    for (int row = -steps; row <= steps; ++row)
        for (int column = -steps; column <= steps; ++column)
            points.push_back({double(column) / (steps + 1), double(row) / (steps + 1)});
    std::ranges::stable_sort(points, {}, [](Point p) { return p.x * p.x + p.y * p.y; });
    for (const Point way : points) {
        const Point point{room.centre().x + way.x * room.width() / 2,
                          room.centre().y + way.y * room.height() / 2};
        if (area.shapeContains(point) && !covered(point)) return point;
    }
    return {};
}
