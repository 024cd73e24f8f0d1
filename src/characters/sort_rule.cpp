#include "characters/sort_rule.h"

#include "save/saved_fields.h"
#include "world/item.h"
#include "world/scene.h"

void SortRule::AddItem(std::string_view id) {
    Item* item = Scene->GetItem(id);
    if (!item || !item->mc) return;
    Items.add(item);
    if (item->HasFrontCompuesto) HasFrontCompuesto = true;
    if (!item->FrontOwnerName.empty()) item->FrontOwner = Scene->GetItem(item->FrontOwnerName);
    if (Enabled) attach(item);
}

void SortRule::AttachItems() {
    for (Item* item : Items) attach(item);
}

void SortRule::attach(Item* item) {
    item->HaveRule = true;
    item->RuleName = Name;
    item->SortRule = this;
}

void savedFields(SortRule& rule, SavedFields& visit) {
    visit("Activated", rule.Activated);
    visit("Enabled", rule.Enabled);
    visit("HasFrontCompuesto", rule.HasFrontCompuesto);
    visit("Strict", rule.Strict);
    visit("ProcessAllItems", rule.ProcessAllItems);
}
