/*
 * Looks up items and clips for a play, and works out whether and where a tap would reach them.
 * isSeen climbs from a clip through its parents, while findShown goes down from a clip and skips
 * hidden branches. The answers about taps follow the engine's blocks of this moment, so they have
 * to be asked for again after a frame has run.
 */
#include "player/find.h"

#include <algorithm>
#include <vector>

#include "engine/engine.h"
#include "inventory/inventario.h"
#include "shell/pointer.h"
#include "world/input_blocks.h"
#include "world/names.h"
#include "world/world.h"

Item* findItem(Engine& engine, const std::string& name) {
    if (Item* item = engine.world.FindItemByName(upperCase(name))) return item;
    return engine.world.GetItem(name);
}

Clip findClip(Engine& engine, const std::string& name) {
    // An item without a clip falls through to the search by path and name.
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
    // A hidden clip ends the search of its whole branch; the clips around `from` aren't looked at.
    if (!from.visible() || from.alpha() <= 0) return {};
    if (found(from)) return from;
    for (const Clip child : from.children())
        if (const Clip clip = findShown(child, found)) return clip;
    return {};
}

std::optional<Point> freePoint(Engine& engine, const Item& item) {
    const Rect around = item.mc.stageBounds();
    const auto reaches = [&](Point point) {
        return point.x >= 0 && point.x < Stage::width && point.y >= 0 && point.y < Stage::height &&
               !engine.inventory.covers(point) && engine.pointer.itemAt(point) == &item;
    };
    // From the middle outwards.
    constexpr int steps = 12;
    // 25 by 25 points, as parts of half the width and height. The outermost is 12/13, so none lies
    // on the edge: at a width of 130 it is 60 from the centre.
    std::vector<Point> ways;
    for (int row = -steps; row <= steps; ++row)
        for (int column = -steps; column <= steps; ++column)
            ways.push_back({double(column) / (steps + 1), double(row) / (steps + 1)});
    // Stable, so points at equal distance keep their order and the choice is the same each time.
    std::ranges::stable_sort(ways, {}, [](Point way) { return way.x * way.x + way.y * way.y; });
    for (const Point way : ways) {
        const Point point{around.centre().x + way.x * around.width() / 2,
                          around.centre().y + way.y * around.height() / 2};
        if (reaches(point)) return point;
    }
    return {};
}

// Whether the item can be seen is left to the caller.
bool answersTaps(const Engine& engine, const Item& item) {
    if (engine.blocks.MouseDisabled) return false;
    return item.InInventory ? engine.blocks.CanDrag(item) : item.HasMouseEvents && engine.blocks.CanTap(item);
}

bool answersAnyTap(const Engine& engine) {
    const Scene& scene = *engine.world.curScene;
    // Walking counts as an answer, so the items matter only when the hero can't walk.
    if (!engine.blocks.MouseDisabled && !engine.blocks.WalkBlocked && scene.CurCharacterItem &&
        scene.Movie.child("mcWalkRange"))
        return true;
    const auto answers = [&](const Item* item) { return answersTaps(engine, *item); };
    const auto isHere = [&](const Item* item) {
        return !item->InInventory && isSeen(item->mc) && answers(item);
    };
    return std::ranges::any_of(scene.Items, isHere) ||
           (engine.inventory.Visible && std::ranges::any_of(engine.inventory.Items, answers));
}
