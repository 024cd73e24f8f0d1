#include <algorithm>
#include <functional>
#include <utility>
#include <vector>

#include "characters/depth.h"
#include "characters/sort_rule.h"
#include "world/item.h"
#include "world/scene.h"

// For rooms where several characters move among items that don't all stand in one row. Each sort rule is a
// row, with groups of characters between its items; a character belongs to the last row that it touches.

namespace {

struct Figure {
    const Item* item;
    Rect block;
};

struct Row {
    int layer;
    bool touchedByAll;
    std::vector<Item*> things;  // the frontmost first
};

// From the back of the room to the front: a greater Place is drawn over a smaller one.
enum Layer { thingsBehind, figuresBehind, firstRow, figuresInFront = 1000, thingsInFront, waysOut };
struct Place {
    int layer;
    int group = 0;  // in a row: odd for its items, even for the characters between them
    double y = 0;
    auto operator<=>(const Place&) const = default;
};

bool touches(const Item& thing, const Rect& block) {
    const auto meets = [&](const char* part) {
        return thing.mc.named(part).clip().bounds(thing.Scene->Movie).overlaps(block);
    };
    return meets("mcGraph") || (thing.HitFrontVisibility && meets("mcFront"));
}

struct Stand {
    int behind;  // number of the row's items that are in front of it
    bool touching;
};

// Items count only if the character touches them, directly or through another one; if there are none, all do.
Stand standIn(const Row& row, const Figure& figure, const std::vector<Figure>& figures) {
    enum Contact { none, throughOthers, direct };
    std::vector<Contact> contacts;
    for (const Item* thing : row.things) {
        const auto leadsTo = [&](const Figure& other) {
            return other.block.overlaps(figure.block) && touches(*thing, other.block);
        };
        const bool touching = row.touchedByAll || touches(*thing, figure.block);
        contacts.push_back(touching ? direct : std::ranges::any_of(figures, leadsTo) ? throughOthers : none);
    }
    const auto has = [&](Contact kind) { return std::ranges::find(contacts, kind) != contacts.end(); };
    const bool onlyThose = has(direct) || has(throughOthers);

    // It may be in front of some items, behind the next, and in front of others again: the last ones count.
    int behind = int(contacts.size());
    bool before = false;
    for (size_t i = 0; i < contacts.size(); i++) {
        if (before ? contacts[i] != direct : onlyThose && contacts[i] == none) continue;
        const bool wasBefore = std::exchange(before, row.things[i]->IsInFront(figure.item->mc, figure.block));
        if (before && !wasBefore) behind = int(i);
    }
    return {behind, has(direct)};
}

Place placeOf(const Figure& figure, const std::vector<Row>& rows, const std::vector<Figure>& figures) {
    const Item& item = *figure.item;
    Place place{item.AlwaysForward ? figuresInFront : figuresBehind, 0, item.mc.y()};
    if (item.AlwaysForward || item.AlwaysBackward) return place;
    bool touching = false;
    for (const Row& row : rows) {
        const Stand stand = standIn(row, figure, figures);
        if (touching && !stand.touching) continue;
        touching = stand.touching;
        place.layer = row.layer;
        place.group = -2 * stand.behind;
    }
    return place;
}

}  // namespace

void Depth::sortMultiCharacter(Scene& scene) {
    std::vector<std::pair<Place, Clip>> places;
    const auto put = [&](const Item* item, Place place) { places.push_back({place, item->mc}); };

    std::vector<Row> rows;
    for (const SortRule* rule : scene.SortRules) {
        Row row{firstRow + int(rows.size()), rule->ProcessAllItems, {}};
        for (Item* thing : rule->Items) {
            if (!thing->mc.visible() || thing->isWayOut() || scene.Sortables.find(thing)) continue;
            if (thing->AlwaysForward || thing->AlwaysBackward) {
                put(thing, {thing->AlwaysForward ? thingsInFront : thingsBehind});
            } else {
                row.things.push_back(thing);
                put(thing, {row.layer, 1 - 2 * int(row.things.size())});
            }
        }
        rows.push_back(std::move(row));
    }

    std::vector<Figure> figures;
    for (Item* item : scene.Sortables)
        if (item->mc.visible() && item->ComputeGraphRect()) figures.push_back({item, *item->GraphRect});
    for (const Figure& figure : figures) put(figure.item, placeOf(figure, rows, figures));
    for (const Item* arrow : scene.GraphItems)
        if (arrow->isWayOut() && arrow->mc.visible()) put(arrow, {waysOut});

    std::ranges::stable_sort(places, std::greater(), &std::pair<Place, Clip>::first);
    int at = scene.Movie.count();
    for (auto& [place, clip] : places) clip.moveTo(--at);
}
