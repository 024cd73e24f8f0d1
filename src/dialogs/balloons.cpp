#include "dialogs/balloons.h"

#include <algorithm>
#include <ranges>

#include "dialogs/balloon_place.h"
#include "dialogs/balloon_shape.h"
#include "dialogs/block_admin.h"
#include "dialogs/heads.h"
#include "engine/document.h"
#include "engine/engine.h"
#include "inventory/inventario.h"
#include "tasks/kinds.h"
#include "tasks/task_slots.h"
#include "world/input_blocks.h"
#include "world/names.h"
#include "world/world.h"

namespace {

// How a balloon should look and where it should go: as its task or line asks, completed from the state of the
// stage. Names of items have neither.
struct Wishes {
    Balloons::Snapshot look{.rounded = false, .shadow = true};
    BalloonPlace place;
    double extraWidth = 0;
    bool fitWidth = false;  // widen it until it is low enough
    bool useGuide = false;  // put it on the mark over the speaker's head
    std::optional<bool> adjust;
};

Wishes wishesOf(const ShowingBalloon& panel, std::string_view speaker) {
    Wishes wishes;
    if (panel.PopUpFontSize > 0) wishes.look.font_size = panel.PopUpFontSize;
    wishes.look.rounded = panel.Rounded || speaker == "A";
    wishes.look.shadow = panel.Shadow;
    wishes.place.onAnchor = panel.PanelGuideMode;
    wishes.place.shift = {panel.DeltaX, panel.DeltaY};
    wishes.place.side = panel.PanelSide;
    wishes.place.atNamedClip = !panel.MovieName.empty();
    wishes.extraWidth = panel.PopUpExtraWidth;
    wishes.fitWidth = panel.AdjustPanelWidth;
    wishes.useGuide = panel.UsePanelAnchor;
    wishes.adjust = panel.AdjustPanelPosition;
    return wishes;
}

// Settings that the line leaves out come from the task of the conversation.
Wishes wishesOf(const Block& line, const Conversing& dialog) {
    Wishes wishes = wishesOf(dialog, "");
    if (line.FontSize > 0) wishes.look.font_size = line.FontSize;
    wishes.look.rounded = true;
    wishes.place.shift = {line.DeltaX, line.DeltaY};
    wishes.place.side = line.PanelSide;
    wishes.place.arrow = dialog.PanelArrow;
    if (line.ExtraWidth != 0) wishes.extraWidth = line.ExtraWidth;
    wishes.fitWidth = line.AdjustPanelWidth;
    wishes.useGuide = line.UsePanelClip;
    if (line.AdjustPanelPosition) wishes.adjust = line.AdjustPanelPosition;
    return wishes;
}

// Finds the narrowest width, from the current one up, that is at least `ratio` times the height. Each try
// breaks the lines again, so this is a binary search.
void fitWidth(Clip words, double ratio) {
    const double least = words.width();
    const auto more = std::views::iota(0, std::max(1, int(ratio * words.height() - least) + 2));
    const auto enough = std::ranges::partition_point(more, [&](int units) {
        words.setWidth(least + units);
        return words.width() < ratio * words.height();
    });
    words.setWidth(least + double(enough - more.begin()));
}

// Narrows the text to its longest line, plus the margin that a full balloon has beside its words.
void fitLines(Clip words) {
    constexpr double air = 16;
    if (words.wrap()) words.setWidth(std::min(words.width(), words.widestLine() + air));
}

// Writes the words and draws the balloon round them.
void layOut(Clip popUp, Wishes& wishes, const Document& document) {
    Balloons::Snapshot& look = wishes.look;
    if (look.font_size == 0) look.font_size = document.Morvelte ? 17 : 15;
    writePopUp(popUp, look);
    Clip words = popUp.child("txtPopUp");
    if (wishes.fitWidth) fitWidth(words, document.WidePopUps ? 2.5 : 2);
    words.setWidth(words.width() + wishes.extraWidth);
    fitLines(words);
    look.width = words.width();
    look.height = words.height();
    SetPopUpStyle(popUp, look, document.Morvelte);
}

// The mark for balloons over the speaker's head, if it is wanted and there is one.
Clip finalAnchor(Clip anchor, bool useGuide) {
    if (!useGuide) return anchor.name() == "mcPanel" ? anchor.parent() : anchor;
    for (Clip owner : {anchor.parent(), anchor})
        if (Clip guide = owner.child("mcPanel")) return guide;
    return anchor;
}

// Completes the wishes from the state of the stage.
void lookAround(const Engine& engine, Wishes& wishes, Clip anchor) {
    const auto boundsOf = [&](Clip clip) {
        return engine.document.PreciseBounds ? clip.tightVisibleBounds() : clip.stageBounds();
    };
    BalloonPlace& place = wishes.place;
    Clip picture = anchor.parent().child("mcGraph");
    if (!picture && anchor.name() == "mcGraph") picture = anchor;
    if (picture) place.figure = boundsOf(picture);
    const Item* speaker = itemShownBy(picture.parent());
    if (!wishes.adjust && speaker) wishes.adjust = speaker->AdjustPanelPosition;
    if (!wishes.adjust && place.source == "DIALOG") wishes.adjust = engine.document.AdjustDialogPanel;
    place.adjust = (place.source == "DIALOG" || place.source == "PANEL") && wishes.adjust.value_or(false);
    place.facing = engine.world.curScene->Personaje.get("LastOrientation").text();

    anchor = finalAnchor(anchor, wishes.useGuide);
    place.anchor = boundsOf(anchor);
    if (const Clip head = anchor.parent().child("mcCabeza"))  // hair may stand higher than the mark
        place.anchor.bottom = std::min(place.anchor.bottom, head.stageBounds().top + 1);
    place.onAnchor |= anchor.name() == "mcPanel" || !place.position.empty();
    place.row = anchor.get("Position").text();
}

// The tapped item, if it is visible and isn't the speaker.
std::optional<Rect> topicOf(const Speaking& panel) {
    const Item* thing = panel.Friend->TargetItem;
    if (!thing || thing->InInventory || thing == speakerOf(panel) || !thing->mc.visible()) return {};
    const Clip picture = thing->mc.child("mcGraph");
    return picture ? std::optional(picture.stageBounds()) : std::nullopt;
}

// The centre above the bar; the publisher's edition counts only one of the bar's two rows.
Point centreOfRoom(const Engine& engine) {
    const double bar = !engine.inventory.Visible ? 0 : engine.document.Morvelte ? 70 : 140;
    return {Stage::width / 2.0, (Stage::height - bar) / 2};
}

}  // namespace

Balloons::Flow Balloons::flow(bool freeFlow) {
    Clip root = engine.stage.root();
    TaskSlots& tasks = engine.tasks;
    if (freeFlow)
        return {root.child("mcPopUp2"),  PopUp2TextWidth,  LastPopUpSourceFreeFlow, mcPopUp2,
                tasks.PanelTaskFreeFlow, curDelayFreeFlow, curDelayTextoFreeFlow};
    return {root.child("mcPopUp"), PopUpTextWidth, LastPopUpSource, mcPopUp,
            tasks.PanelTask,       curDelay,       curDelayTexto};
}

Balloons::Window Balloons::nameInHand() {
    if (!engine.document.Morvelte) return flow(false);
    return {engine.stage.root().child("mcPopUp3"), 0, sourceOfName, mcPopUp3};
}

void Balloons::ShowPopUp(std::string_view text, Clip anchor, std::string_view source,
                         std::string_view speaker, bool freeFlow, std::string_view position,
                         Speaking* panel) {
    const std::string words = engine.names.words(text, panel);
    if (words.empty() || !anchor) return;
    Window shown = source == "INV" ? nameInHand() : flow(freeFlow);
    if (shown.source == "PANEL" && source != "PANEL") return;
    if (source == "DRAG" && engine.blocks.everythingBlocked()) return;
    shown.source = source;

    Wishes wishes;
    if (panel) wishes = wishesOf(*panel, speaker);
    if (source == "DIALOG") wishes = wishesOf(*engine.DialogManager.curBlock, *engine.tasks.DialogTask);
    wishes.look.texto = words;
    wishes.look.fondo = speaker;
    wishes.look.width = shown.textWidth;
    layOut(shown.popUp, wishes, engine.document);

    wishes.place.source = source;
    wishes.place.position = position;
    wishes.place.heroSpeaks = speaker == "A";
    const Item* who = panel ? speakerOf(*panel) : source == "DIALOG" ? itemShownBy(anchor.parent()) : nullptr;
    if (who) wishes.place.faces = engine.heads.FacesBeside(*who);
    if (panel) wishes.place.topic = topicOf(*panel);
    if (panel && panel->CenterOnScreen.value_or(engine.document.Morvelte && !freeFlow))
        wishes.place.centre = centreOfRoom(engine);
    lookAround(engine, wishes, anchor);
    Clip popUp = shown.popUp;
    const Rect before = popUp.stageBounds(), after = wishes.place.of(before);
    popUp.setPlace({popUp.x() + after.left - before.left, popUp.y() + after.top - before.top});
    popUp.show();
    // The newer balloon lies above the other one.
    if (Clip other = flow(!freeFlow).popUp; other.visible() && other.index() > popUp.index())
        other.swap(popUp);

    shown.drawn = wishes.look;
    shown.drawn.visible = true;
    shown.drawn.x = popUp.x();
    shown.drawn.y = popUp.y();
}

void Balloons::DrawAsSaved() {
    for (const bool freeFlow : {false, true}) {
        Flow shown = flow(freeFlow);
        shown.popUp.setVisible(shown.drawn.visible);
        shown.popUp.setPlace({shown.drawn.x, shown.drawn.y});
        if (!shown.drawn.visible) continue;
        writePopUp(shown.popUp, shown.drawn);
        SetPopUpStyle(shown.popUp, shown.drawn, engine.document.Morvelte);
        translatePanel(freeFlow);
    }
    if (engine.document.Morvelte || LastPopUpSource == "INV") engine.inventory.RefreshBoxCaption();
}

void Balloons::HidePopUp(std::string_view source, bool freeFlow) {
    Flow shown = flow(freeFlow);
    if (shown.source == "PANEL" && source != "PANEL") return;
    ClearPopUp(freeFlow);
    if (source == "PANEL") shown.count = shown.limit + 1;
}

void Balloons::ClearPopUp(bool freeFlow) { flow(freeFlow).clear(); }

void Balloons::HideNameInHand() {
    if (Window shown = nameInHand(); shown.source == "INV") shown.clear();
}

void Balloons::Window::clear() {
    popUp.hide();
    drawn.visible = false;
    source.clear();
}
