/*
 * Finds the owner through the clip's "Parent", then refreshes its visibility and after that its
 * rectangle; without an owner nothing happens.
 */
#include "tasks/clips.h"

#include "engine/engine.h"
#include "world/flags.h"
#include "world/item.h"

void refreshOwner(Clip clip) {
    Item* owner = clip.get("Parent").record<Item>();
    if (!owner) return;
    if (owner->IsCharacter)
        owner->engine.flags.RefreshVisibility(owner->MovieCharacter);
    else
        owner->engine.flags.RefreshVisibility(owner);
    owner->ComputeGraphRect();
}
