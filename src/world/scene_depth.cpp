#include <algorithm>

#include "characters/sort_rule.h"
#include "world/item.h"
#include "world/scene.h"

// Rooms with several moving characters: sorts them and the items of the room's first rule in one go.

namespace {

// An exchange sort without a tie-break; rooms rely on how it orders characters with the same y.
void sortFrontToBack(List<Item*>& items) {
    const auto before = [](const Item* a, const Item* b) {
        if (a->AlwaysForward != b->AlwaysForward || a->AlwaysBackward != b->AlwaysBackward)
            return a->AlwaysForward || b->AlwaysBackward;
        return a->mc.y() > b->mc.y();
    };
    for (int i = 1; i < items.count(); i++)
        for (int j = i + 1; j <= items.count(); j++)
            if (before(items[j], items[i])) std::swap(items[i], items[j]);
}

bool standsInFront(const Item& figure, Item& thing) {
    if (thing.AlwaysForward) return false;
    if (thing.AlwaysBackward || figure.AlwaysForward) return true;
    return !figure.AlwaysBackward && thing.IsInFront(figure.mc, *figure.GraphRect);
}

}  // namespace

void Scene::SortByRule() {
    sortFrontToBack(Sortables);
    VisibleSortables.clear();
    for (Item* figure : Sortables)
        if (figure->mc.visible() && figure->ComputeGraphRect() && figure->GraphRect)
            VisibleSortables.add(figure);

    // From the top down, exits first, so that nothing hides them. Other clips keep their order below.
    int place = Movie.count();
    int next = 1;
    const auto placeFigure = [&] { VisibleSortables[next++]->mc.moveTo(--place); };
    for (Item* arrow : GraphItems)
        if (arrow->isWayOut() && arrow->mc.visible()) arrow->mc.moveTo(--place);
    if (MainSortRule)
        for (Item* thing : MainSortRule->Items) {
            if (!thing->mc.visible() || thing->isWayOut()) continue;
            while (next <= VisibleSortables.count() && standsInFront(*VisibleSortables[next], *thing))
                placeFigure();
            thing->mc.moveTo(--place);
        }
    while (next <= VisibleSortables.count()) placeFigure();
}
