/*
 * Keeps the clips of a rule's items in the order of its list by swapping pairs that stand the
 * wrong way round. An item that joins or is claimed again points back to its rule through RuleName
 * and SortRule.
 */
#include "characters/sort_rule.h"

#include "characters/depth.h"
#include "engine/engine.h"
#include "engine/saved_fields.h"
#include "world/item.h"
#include "world/scene.h"

void SortRule::AddItem(std::string_view id) {
    Item* item = Scene->GetItem(id);
    if (!item || !item->mc) return;
    Items.add(item);
    if (item->HasFrontCompuesto) HasFrontCompuesto = true;
    if (!item->FrontOwnerName.empty()) item->FrontOwner = Scene->GetItem(item->FrontOwnerName);
    if (Enabled) claim(*item);
}

// Each item belongs to the rule that was enabled last.
void SortRule::claim(Item& item) {
    item.HaveRule = true;
    item.RuleName = Name;
    item.SortRule = this;
}

void SortRule::SetEnabled(bool on) {
    Enabled = on;
    if (!on) return;
    // Another rule may have claimed some of these items in the meantime, so they are taken back.
    for (Item* item : Items) claim(*item);
}

// The items only swap places with each other.
void SortRule::Process() {
    const Depth& depth = engine.depth;
    if (depth.VisibilityDisabled) return;
    const bool onlyAlike = Strict || depth.MultiCharacterMode;
    // Items A, B, C at 0, 1, 2 become 1, 0, 2, then 2, 0, 1, then 2, 1, 0: A ends up frontmost.
    for (int i = 1; i <= Items.count(); i++)
        for (int j = i + 1; j <= Items.count(); j++) {
            Item *front = Items[i], *back = Items[j];
            if (!front->mc.visible() || !back->mc.visible()) continue;
            if (onlyAlike && front->SortType != back->SortType) continue;
            if (front->mc.index() < back->mc.index()) front->mc.swap(back->mc);
        }
}

void savedFields(SortRule& rule, SavedFields& visit) {
    visit.constant("Activated", false);
    visit("Enabled", rule.Enabled);
    visit("HasFrontCompuesto", rule.HasFrontCompuesto);
    visit("Strict", rule.Strict);
    visit("ProcessAllItems", rule.ProcessAllItems);
}
