/*
 * Walks through the fields of one item under fixed names and hands each to the visitor. A plain
 * call passes the member itself, while `count` passes a list whose length is meant. `constant`
 * passes a name alone or a name with a value, and the visitor gets no member to fill from it. So
 * whether a field follows the item or stays out of its reach is decided here, by the kind of call.
 */
#include "characters/movie_character.h"
#include "characters/sort_rule.h"
#include "engine/saved_fields.h"
#include "world/item.h"

// What depends on the drawings is measured again, and never read.
void savedFields(Item& item, SavedFields& visit) {
    visit.constant("WalkItemBases");  // no walk begins or ends while a game is saved
    visit.constant("CheckingWalkItemBases", false);
    visit("InvMultipleCount", item.InvMultipleCount);
    visit.constant("MustActivateEvents", false);
    visit("Messages", item.Messages);
    // The list itself is passed, not a number kept beside it, so no separate counter has to stay
    // in step with Messages.
    visit.count("nMessages", item.Messages);
    visit.constant("Voice");
    visit("AlwaysWalkable", item.AlwaysWalkable);
    visit("ActiveCharacter", item.ActiveCharacter);
    visit("MouseBlocked", item.MouseBlocked);
    visit("MouseClickBlocked", item.MouseClickBlocked);
    // Fixed at false, although its neighbours MouseBlocked and DropBlocked follow the item.
    visit.constant("DragBlocked", false);
    visit("DropBlocked", item.DropBlocked);
    visit("Frozen", item.Frozen);
    visit("HitFrontVisibility", item.HitFrontVisibility);
    visit("HasMouseEvents", item.HasMouseEvents);
    visit("RefreshPanel", item.RefreshPanel);
    visit("curGraphFrame", item.curGraphFrame);
    visit.constant("BoxIndex");
    visit("InInventory", item.InInventory);
    visit("Used", item.Used);
    visit.constant("Tipo");
    visit("HaveRule", item.HaveRule);
    visit("RuleName", item.RuleName);
    visit("SortRule", item.SortRule);
    // Names alone, without a value: the item's own numbers for these seven don't pass through
    // here.
    for (const char* asDrawn :
         {"StartX", "StartY", "StartWidth", "StartHeight", "StartXScale", "StartYScale", "StartAlpha"})
        visit.constant(asDrawn);
    visit.constant("ExportMovieName");
    visit("NormalExpresion", item.NormalExpresion);
    visit("LockedExpresion", item.LockedExpresion);
    visit("SortValidated", item.SortValidated);
    visit("SortType", item.SortType);
    // This and the next are the only constants whose value comes from the item, so what is passed
    // can differ from item to item.
    visit.constant("SincroSize", item.SincroSize);
    visit.constant("SincroSizeFilter", item.SincroSizeFilter);
    visit("AlwaysBackward", item.AlwaysBackward);
    visit("AlwaysForward", item.AlwaysForward);
    visit.constant("PerformBaseCache", true);
    visit.constant("BaseCached");
    visit.constant("ZipBaseCacheBuffer");
    visit("BlockWalkOnBase", item.BlockWalkOnBase);
    visit("ReScanBase", item.ReScanBase);
    visit("Owner", item.Owner);
    visit("ForceOwner", item.ForceOwner);
    visit("AllOwners", item.AllOwners);
    // May be null: SetCurrentCharacter tests this pointer before it uses it.
    visit("MovieCharacter", item.MovieCharacter);
    visit("BaseBlocked", item.BaseBlocked);
    visit("AlwaysFirstInInventory", item.AlwaysFirstInInventory);
    visit("AlwaysSecondInInventory", item.AlwaysSecondInInventory);
    visit("AlwaysThirdInInventory", item.AlwaysThirdInInventory);
    visit("AdjustPanelPosition", item.AdjustPanelPosition);
    visit.constant("AdjustPanelWidth", true);
    visit.constant("HitGraph");
    for (const char* front : {"Front_xMin", "Front_xMax", "Front_yxMax", "Front_yxMin", "Front_yMax",
                              "Front_yMin", "ComplexFront_Type", "Front_m", "Front_b"})
        visit.constant(front);
    visit.constant("UseComplexFrontLine", true);
    visit.constant("HitCharacterSortRule", false);
    visit.constant("HitCharacterSortRuleDirect", false);
    visit.constant("HitCharacterSortRuleIndirect", false);
    visit("SortAsCharacter", item.SortAsCharacter);
    visit.constant("InitialFrame");
    visit("FaceToFaceAction", item.FaceToFaceAction);
}
