/*
 * Goes through the items of the current room and frames their areas on the given clip, one colour
 * for each use. The bounds are taken in stage coordinates, so areas nested at different depths
 * line up.
 */
#include "test_tools/areas.h"

#include "engine/engine.h"
#include "shell/pointer.h"
#include "stage/outline.h"
#include "tasks/kinds.h"
#include "world/world.h"

static void drawFrame(Clip on, Clip area, unsigned colour) {
    Clip::Outline frame = Clip::Outline::rect(area.stageBounds(), {.colour = colour, .alpha = 0.15});
    frame.line = {.colour = colour, .alpha = 1};
    on.draw(frame);
}

void drawAreas(const Engine& engine, Clip on) {
    constexpr unsigned tapped = 0x4ad8ff, usedOn = 0xffd24a, danger = 0xff4a4a;
    for (const Item* item : engine.world.curScene->Items) {
        // Danger areas come before the test for mouse events, since an item that is hidden or
        // can't be tapped may still own a watcher.
        for (const Friend* record : item->Friends)
            for (const Task* task : record->Tasks)
                if (const auto* watcher = task->as<Watching>(); watcher && watcher->Action == "HIT_CHAR")
                    drawFrame(on, item->Scene->Movie.child(watcher->HitMovieName), danger);
        if (!item->HasMouseEvents || !item->mc.visible()) continue;
        if (const Clip area = item->mc.child("mcDrag")) drawFrame(on, area, usedOn);
        drawFrame(on, Pointer::touchArea(*item), tapped);
    }
}
