/*
 * Ties a clip on the stage to the item it stands for, and runs the item from building to play. The
 * constructor records how the clip looks at the start and stores the item in the clip as "Parent",
 * which itemShownBy and refreshOwner read to get back from a clip to its item. AddFriend attaches
 * friends while a room is built. Once all rooms exist, LinkFriends turns their names into items,
 * and PrepareFriends and ResolveFriendTasks complete their tasks. During play the other methods
 * switch events, apply visibility conditions and measure the picture.
 */
#include "world/item.h"

#include "characters/characters.h"
#include "characters/sort_rule.h"
#include "engine/document.h"
#include "engine/engine.h"
#include "engine/languages.h"
#include "engine/words.h"
#include "tasks/task.h"
#include "tasks/task_slots.h"
#include "world/flags.h"
#include "world/world.h"

Item::Item(Engine& game, Clip clip, std::string id, std::string kind, std::source_location where)
    : engine(game), ID(std::move(id)), Tipo(std::move(kind)), mc(clip), at(where) {
    // Helpers without a clip end here and keep the default values.
    if (!mc) return;
    ExportMovieName = mc.symbol();
    IsCharacter = bool(mc.child("mcBlock"));
    if (mc.name().starts_with("mcAux")) mc.child("mcGraph").setAlpha(0);  // only there to be tapped
    if (IsCharacter) {
        // The item is only half built at this point: ID, Tipo and mc are set, the Start values and
        // Scene aren't.
        engine.characters.CreateMovieCharacter(this);
        mc.set("Task", engine.tasks.DummyTask);
    } else {
        mc.child("mcGraphTouch").setAlpha(0);
    }
    // Only a still arrow qualifies: FLECHA_1 with one frame is walkable, with five frames it
    // isn't.
    AlwaysWalkable = (isWayOut() || mc.name().starts_with("mcFlecha")) && mc.frames() == 1;

    // Measured before the clip is sent to another frame below. RestoreVisualProperties compares
    // with these values and goes back to them.
    StartX = mc.x();
    StartY = mc.y();
    StartWidth = mc.width();
    StartHeight = mc.height();
    StartXScale = mc.scaleX();
    StartYScale = mc.scaleY();
    StartAlpha = mc.alpha();
    mc.set("Parent", this);

    Clip graph = mc.child("mcGraph");
    if (graph && !isFloor()) {
        graph.set("Task", engine.tasks.DummyTask);
        mc.set("Task", engine.tasks.DummyTask);
        mc.goTo("Escenary", Then::stop);
        mc.set("IsPlaying", false);
        graph.goTo(curGraphFrame, Then::stop);
    }
    // Lets mcBlock answer to the name mcGraph, so that code asking for the picture by name also
    // works for a character without one.
    if (!graph && IsCharacter) {
        mc.alias("mcGraph", "mcBlock");
        graph = mc.child("mcBlock");
    }
    // Set on the picture as well as on the clip, so itemShownBy works with either.
    graph.set("Parent", this);
}

void Item::HideAuxiliary() {
    if (engine.document.TestMode) return;
    for (const char* name : {"mcFront", "mcBase", "mcDrag", "mcPanel", "mcSincro", "mcRoll"})
        mc.child(name).hide();
}

void Item::SyncAuxiliaryFrames() {
    Clip reference = IsCharacter ? mc : mc.child("mcGraph");
    if (!mc.named("mcGraph").isClip()) return;
    // A helper follows only if it has such a frame: with the picture at frame 5, one of 8 frames
    // goes to 5 and one of 3 stays where it is.
    for (const char* name : {"mcDrag", "mcFront", "mcBase", "mcTarget", "mcPanel", "mcRoll", "mcSombra"})
        if (Clip helper = mc.child(name); helper.frames() > 1 && helper.frames() >= reference.frame())
            helper.goTo(reference.frame(), Then::stop);
    // Comes after the moves because another frame of mcFront may hold other pieces.
    CollectFrontPieces();
}

::Friend* Item::AddFriend(std::string trigger) {
    // These two words stand for helper items of the current room. Their IDs replace the words, so
    // LinkFriends can look them up like any other item.
    if (trigger == "MOUSE" || trigger == "INVENTORY") {
        Item* handler =
            trigger == "MOUSE" ? engine.world.curScene->MouseItem : engine.world.curScene->InventoryItem;
        if (!handler) {
            engine.HaltEngine(PlaceOf(at) + ": " + ID +
                              " can be tapped only if room.floor() comes before it");
            return nullptr;
        }
        trigger = handler->ID;
    }
    // Names are stored in upper case and FindFriend compares exactly, so search in upper case.
    auto made = std::make_unique<::Friend>(engine, upperCase(trigger), this);
    ::Friend* record = engine.world.Friends.add(std::move(made));
    // Has to be set before tasks are added, since AddTask writes it into TaskIds.
    record->Index = engine.world.Friends.count();
    engine.world.FriendIds += std::to_string(Index) + "#" + record->Name + "|";
    Friends.push_back(record);

    if (Tipo == "S") Scene->StartFriend = record;
    if (record->Name == "SKIP_INTRO") engine.tasks.SkipIntroFriend = record;
    if (record->Name == "NOFRIEND_HANDLE") engine.tasks.NoFriendHandle = record;
    return record;
}

// For friend KEY of item DOOR, KEY gets the friend in Links, DragItem becomes KEY and TargetItem
// becomes DOOR. Needs the items of all rooms, as the name may belong to another one.
void Item::LinkFriends() {
    for (::Friend* record : Friends) {
        Item* used = engine.world.GetItem(record->Name);
        if (!used) continue;  // started by name, not by using an item
        if (used->Tipo == "M") MouseFriend = record;
        if (used->Tipo == "I") InventoryFriend = record;
        if (record->Name == "ANY") AnyFriend = record;
        used->Links.push_back(record);
        record->DragItem = used;
        record->TargetItem = this;
    }
    // Without a friend of its own for a tap, the item answers with the one for any item.
    if (!MouseFriend) MouseFriend = AnyFriend;
}

void Item::PrepareFriends() {
    for (::Friend* record : Friends) {
        // These marks take precedence over what AddFriend chose by name, because they are applied
        // later.
        if (record->SkipIntro) engine.tasks.SkipIntroFriend = record;
        if (record->NoFriendHandle) engine.tasks.NoFriendHandle = record;
        for (Task* task : record->Tasks) {
            // Makes both fields equal, with a positive EndDelay winning: 5 and 12 become 5, while
            // 0 and 12 become 12.
            if (task->EndDelay > 0)
                task->WaitFramesAtEnd = task->EndDelay;
            else
                task->EndDelay = task->WaitFramesAtEnd;
        }
    }
}

bool Item::ResolveFriendTasks() {
    for (::Friend* record : Friends)
        if (!record->resolveTaskLinks()) return false;
    return true;
}

const std::string& Item::Description() const { return engine.languages.choose(Messages); }

::Friend* Item::FindFriend(std::string_view name) {
    for (::Friend* record : Friends)
        if (record->Name == name) return record;
    return nullptr;
}

// Run LinkFriends first, as it sets MouseFriend. An item without one gets no events, even with
// `force`. EventsDisabled isn't cleared here.
void Item::EnableEvents(bool force) {
    if (!MouseFriend) {
        RefreshPanel = true;
    } else if (!HasMouseEvents || force) {
        HasMouseEvents = RefreshPanel = true;
    }
}

void Item::DisableEvents(bool force) {
    if (HasMouseEvents || force) HasMouseEvents = RefreshPanel = false;
    EventsDisabled = true;
}

void Item::AddVisibilityCondition(std::string path, std::string_view condition) {
    if (!mc) return;
    // Registered twice for different passes: Flags uses its own list in RefreshVisibility, and the
    // scene's list in RefreshScene and InitialVisibility.
    engine.flags.RegisterItemVisualRules(this);
    Scene->RegisterConditionItem(this);
    VisibilityConditions.add(VisibilityCondition(DotsToSlashes(path), condition));
}

void Item::ApplyVisibilityConditions() {
    // The character's own conditions are used only if the item has none.
    if (VisibilityConditions.empty() && MovieCharacter) return MovieCharacter->ApplyVisibilityConditions();

    std::vector<Clip> copies;  // of this item's clip that are visible now
    if (mc.visible()) {
        copies.push_back(mc);
        // A character may also be on view in the previous room, under the same clip name.
        if (IsCharacter && engine.world.PrevScene)
            copies.push_back(engine.world.PrevScene->Movie.child(mc.name()));
    } else {
        // With the clip in the room hidden, the picture in the inventory bar is the one to update.
        copies.push_back(InventoryMovie);
    }
    for (const VisibilityCondition& condition : VisibilityConditions) condition.Apply(engine, copies);
}

void Item::RestoreVisualProperties() {
    // Place, size and horizontal scale decide whether anything is restored. Alpha and frame are
    // reset along with them but don't count as a change.
    if (mc.x() == StartX && mc.y() == StartY && mc.width() == StartWidth && mc.height() == StartHeight &&
        mc.scaleX() == StartXScale)
        return;
    mc.setPlace({StartX, StartY});
    mc.setScaleX(StartXScale);
    mc.setScaleY(StartYScale);
    mc.setAlpha(StartAlpha);
    (IsCharacter ? mc : mc.child("mcGraph")).goTo(InitialFrame, Then::stop);
    mc.set("IsPlaying", false);
}

void Item::PlayWalk(std::string_view direction) {
    if (!MovieCharacter || !MovieCharacter->swWalking) return;
    MovieCharacter->PlayWalk("Walk_" + std::string(direction));
    // The conditions are applied again because the walk cycle has changed what the clip shows.
    MovieCharacter->ApplyVisibilityConditions();
}

// On failure the game is halted and GraphRect keeps its old value.
bool Item::ComputeGraphRect() {
    const std::string part = IsCharacter ? "mcBlock" : "mcGraph";
    const Clip measured = mc.named(part).clip();
    if (measured)
        GraphRect = measured.bounds(Scene->Movie);
    else
        engine.HaltEngine("the clip of item " + ID + " has no " + part);
    return bool(measured);
}

void Item::ProcessSortRule() {
    if (!HaveRule) return;
    if (::SortRule* rule = Scene->GetSortRule(RuleName); rule && rule->Enabled) rule->Process();
}

Item* itemShownBy(Clip clip) { return clip.get("Parent").record<Item>(); }

void refreshOwner(Clip clip) {
    Item* owner = itemShownBy(clip);
    if (!owner) return;
    if (owner->IsCharacter)
        owner->MovieCharacter->ApplyVisibilityConditions();
    else
        owner->ApplyVisibilityConditions();
    // Measured last, since the conditions can change the extent of the picture.
    owner->ComputeGraphRect();
}
