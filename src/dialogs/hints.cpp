#include "dialogs/hints.h"

#include <algorithm>

#include "dialogs/map_scrap.h"
#include "engine/document.h"
#include "engine/engine.h"
#include "engine/languages.h"
#include "engine/words.h"
#include "inventory/inventario.h"
#include "tasks/kinds.h"
#include "tasks/task_slots.h"
#include "world/flags.h"
#include "world/world.h"

void Hints::AddHint(std::string name, std::string condition, std::vector<List<std::string>> pages,
                    std::string alsoSeen, std::string room, std::string thing) {
    if (HintIndex(name) && engine.document.testBuild())
        return engine.HaltEngine("there are two hints named " + name);
    all.add({std::move(name), std::move(condition), std::move(alsoSeen), std::move(pages), std::move(room),
             std::move(thing)});
}

int Hints::HintIndex(std::string_view name) const {
    for (int number = 1; number <= all.count(); ++number)
        if (all[number].Name == name) return number;
    return 0;
}

static constexpr std::string_view carried = "IN_INVENTORY@";

bool Hints::conditionHolds(const Hint& hint) const {
    return std::ranges::any_of(split(hint.Condition, ';'), [&](const std::string& one) {
        if (!one.starts_with(carried)) return engine.flags.HasFlag(one);
        const Item* item = engine.world.FindItemByName(one.substr(carried.size()));
        return item && item->InInventory;
    });
}

bool Hints::isDone(const Hint& hint) const { return engine.flags.HasFlag(hint.Name) || conditionHolds(hint); }

int Hints::stepsDone() const {
    return int(std::ranges::count_if(all, [&](const Hint& hint) { return isDone(hint); }));
}

// When all steps are done, the last one shows again.
void Hints::FindCurrentHint() {
    MarkInventoryHints();
    for (int number = 1; number <= all.count(); ++number)
        if (!isDone(all[number])) {
            CurrentHint = number;
            return;
        }
    if (CurrentHint == 0) CurrentHint = all.count();
}

void Hints::MarkInventoryHints() {
    for (const Hint& hint : all)
        if (hint.Condition.find(carried) != std::string::npos && !engine.flags.HasFlag(hint.Name) &&
            conditionHolds(hint))
            engine.flags.SetFlag(hint.Name);
}

void Hints::RememberDefeat(const Scene& where) {
    lostIn = where.Name;
    lostAfter = stepsDone();
}

// Each request shows the next page, up to the last one.
void Hints::ShowHint() {
    FindCurrentHint();
    if (!all.has(CurrentHint)) return;
    Hint& hint = all[CurrentHint];
    Clip window = engine.stage.root().child("mcViewHint"), drawn = window.child("mcHints");
    drawn.goTo(CurrentHint, Then::stop);
    Clip pictures = drawn.childAt(0), words = window.child("txtHint");
    const int texts = int(hint.Pages.size());
    hint.Page = std::min(hint.Page + 1, std::max(texts, pictures.frames()));
    pictures.goTo(hint.Page, Then::stop);
    const bool missing = drawWay(hint, pictures);
    window.child("mcMas").setVisible(hint.Page < (missing ? pictures.frames() : texts));
    const std::string text = texts ? engine.languages.choose(hint.Pages[std::min(hint.Page, texts) - 1]) : "";
    words.setText(hint.Page == 1 ? aboutThePlace(hint) + text : text);
    words.setY(window.child("mcGlobo").bounds(window).centre().y - words.height() / 2);
    window.show();
}

// Tells players whether they have been trying in the right room.
std::string Hints::aboutThePlace(const Hint& hint) const {
    const std::string lost = lostAfter == stepsDone() ? lostIn : "";
    if (!lost.empty() && lost != hint.Room) return engine.languages.choose(NotThereYet) + " ";
    const Scene* seen = engine.world.curScene;  // some steps are done through a window
    const std::string places[] = {lost, RoomOfHero(engine.world), seen ? seen->Name : ""};
    if (hint.Room.empty() || std::ranges::find(places, hint.Room) == std::end(places)) return "";
    return engine.languages.choose(RightPlace) + " ";
}

// The room where a task adds the item to the bar. Some items are drawn only in the room where they are used.
// An item that has been taken is hidden there, but may since have been put down in another room.
static std::string sourceOf(const Item& item, const World& world) {
    const Scene* source = nullptr;
    for (const Task* task : world.Tasks) {
        const Item* giver = task->Friend->TargetItem;
        if (!giver || task->Tipo != "INVENTORY" || task->ItemName != item.ID || task->val.text() != "ADD" ||
            !giver->mc.visible())
            continue;
        if (!source || giver->Scene == item.Scene) source = giver->Scene;
    }
    return (source ? source : item.Scene)->Name;
}

// An item also counts as carried while the hero puts it in its place: the step is done a little later.
static bool isCarried(const Item& item, const Friend* running) {
    const auto putsItDown = [&](const Task* task) {
        return task->Tipo == "INVENTORY" && task->ItemName == item.ID && task->val.text() != "ADD";
    };
    return item.InInventory || (running && std::ranges::any_of(running->Tasks, putsItDown));
}

// True if the hero doesn't have all items that the step needs.
bool Hints::drawWay(const Hint& hint, Clip scrap) {
    std::vector<Item*> things;
    for (const std::string& name : split(hint.Thing, ';'))
        if (Item* item = engine.world.FindItemByName(name)) things.push_back(item);
    const auto lacking = std::ranges::find_if(
        things, [&](const Item* item) { return !isCarried(*item, engine.tasks.curFlowFriend); });
    const bool missing = lacking != things.end();
    Item* thing = missing ? *lacking : things.empty() ? nullptr : things.back();
    Clip slip = scrap.child("mcCosa");  // only on the last page

    // The last page shows where to get a missing item.
    std::string room = hint.Room;
    if (missing && (slip || room.empty())) room = sourceOf(*thing, engine.world);
    const bool inBar = thing && room.empty();
    scrap.child("mcPapel").setVisible(!inBar);
    LayMap(engine, scrap, room);

    // A step in the bar needs no map: the scrap shows one item first, then all that belong together.
    Clip together = scrap.child("mcJuntos");
    together.setVisible(inBar);
    if (inBar) {
        if (hint.Page == 1) things.resize(1);
        together.goTo(int(things.size()), Then::stop);
        for (size_t i = 0; i < things.size(); ++i) drawThing(*things[i], together.childAt(int(i)));
    }
    slip.setVisible(thing && !inBar);
    if (slip && thing) drawThing(*thing, slip);
    return missing;
}

void Hints::drawThing(Item& thing, Clip place) {
    place.remove(place.childAt(1));  // the item of the last hint
    engine.inventory.Draw(&thing, place);
}

void Hints::HideHint() {
    engine.stage.root().child("mcViewHint").hide();
    engine.stage.root().child("mcHintButton").setVisible(IsHintButtonVisible);
}
