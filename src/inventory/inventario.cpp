#include "inventory/inventario.h"

#include "save/saved_fields.h"
#include "world/friend.h"
#include "world/item.h"

// The bar stays empty for now.
void Inventario::AddBox(Clip, std::string_view) {}
void Inventario::ShowInventory(bool show) { Visible = show; }
void Inventario::CheckDragAllowed() {}
void Inventario::CheckRollOut() {}
void Inventario::RefreshBoxCaption(bool) {}
void Inventario::ForgetItem(Item*) {}
void Inventario::MoveFirst(Item*) {}
void Inventario::DrawInventory() {}

void savedFields(Inventario& inventory, SavedFields& visit) {
    visit("SlotsDown", inventory.SlotsDown);
    visit("Refresh", inventory.Refresh);
    visit("FromRelease", inventory.FromRelease);
    visit("nBoxesVisible", inventory.nBoxesVisible);
    visit.constant("ConMsgInvBorde", 0);
    visit.constant("LabelFromDragHit", false);
    visit.constant("AnulaBoxOnPress", false);
    visit.constant("AnularDragBoxOnPress", false);
    visit.constant("LastBoxPressed");
    visit("AuxRelease", inventory.AuxRelease);
    visit("Dragging", inventory.Dragging);
    visit("BoxDragged", inventory.BoxDragged);
    visit("RealItemDragged", inventory.RealItemDragged);
    visit("RealTargetItem", inventory.RealTargetItem);
    visit("ItemDragged", inventory.ItemDragged);
    visit("LastItemDragged", inventory.LastItemDragged);
    visit("LastItemTargeted", inventory.LastItemTargeted);
    visit.constant("FirstIndex", 0);
    visit.count("nItems", inventory.Items);
    visit.count("nBoxes", inventory.Boxes);
    visit("DisplayOwner", inventory.DisplayOwner);
    visit("CurTargetItem", inventory.CurTargetItem);
    visit("CurFriend", inventory.CurFriend);
    visit("ItemRolled", inventory.ItemRolled);
    visit("Visible", inventory.Visible);
    visit("Items", inventory.Items);
    visit("BoxRectLeft", inventory.BoxRectLeft);
}
