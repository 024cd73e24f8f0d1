/*
 * Compares the loaded content of the game with itself: rooms, items, characters, tasks,
 * conversations and hints. It looks for names that lead nowhere, clips and labels that aren't
 * drawn, and scripts that can't start or end. The flags that something sets are collected first,
 * because the later checks of conditions look them up. Each check adds a line of text to one
 * shared list and goes on, so a single run tells all that it finds. Names that are known only
 * while the game is played are passed over.
 */
#include "rooms/check_content.h"

#include <algorithm>
#include <iterator>
#include <set>
#include <source_location>

#include "characters/characters.h"
#include "characters/sort_rule.h"
#include "dialogs/block_admin.h"
#include "dialogs/hints.h"
#include "engine/engine.h"
#include "engine/folders.h"
#include "stage/drawing.h"
#include "task_kinds/conditions.h"
#include "task_kinds/handlers.h"
#include "tasks/kinds.h"
#include "world/names.h"
#include "world/world.h"

namespace {

// Targets that name no task on purpose: nothing follows then.
constexpr std::string_view nothingNext[] = {"", "NADA"};

// Flags that no room script sets, but the engine or a drawing's own code. Only the beginning of the name is compared.
constexpr std::string_view flagsOfOthers[] = {
    "ADS_RETURNED", "DIALOG_CANCELED", "NOT_WALKABLE", "WALK_CHARACTER_", "BLOQUE_ACTUAL", "HINT_JALA_MUNECO", "PUEDE_GANAR_OBJETO"};

// The same for scripts that are started by the engine or a drawing's own code.
constexpr std::string_view startedByOthers[] = {
    "NOFRIEND_HANDLE", "SKIP_INTRO", "DELAY_CUARTO_HEROBRINE_", "DELAY_CUARTO_CIRCO_LANZA_CANON", "DELAY_CUARTO_VUDE_"};

// Names whose value is known only while the game is played.
bool isVariable(std::string_view name) { return name.find('<') != name.npos || name.starts_with('*'); }

// One object serves for one run: the collected flags and the list of faults are kept in it, and
// run() gives the list away at its end.
class ContentCheck {
public:
    explicit ContentCheck(Engine& game) : engine(game) {}

    std::vector<std::string> run() {
        // Must come first. With no flags collected, nearly every condition checked below would be
        // reported as naming a flag that nothing sets.
        collectFlags();
        // The empty braces stand for a place in the source that isn't known; fault() then names
        // the table of rooms instead.
        for (Scene* scene : engine.world.Scenes)
            if (!scene->AmbientalSound.empty()) sound({}, scene->AmbientalSound);
        for (Scene* scene : engine.world.Scenes) row(*scene);
        for (Scene* scene : engine.world.Scenes) place(*scene);
        for (Scene* scene : engine.world.Scenes)
            if (const Clip drawn = scene->Movie.child("mcWendralman"); drawn && !itemShownBy(drawn))
                fault({}, scene->Name + " has no hero, though he is drawn there: its script needs room.hero()");
        for (Item* item : engine.world.Items) check(*item);
        for (MovieCharacter* figure : engine.characters.MovieCharacters) check(*figure);
        for (Task* task : engine.world.Tasks) check(*task);
        for (Block* block : engine.DialogManager.Blocks) check(*block);
        // Taken by reference on purpose: check() knows the last hint by its address, and a copy
        // would have another one.
        for (const Hints::Hint& hint : engine.hints.all) check(hint);
        // These were noted by the world itself and are only passed on, with their own places.
        for (const World::LooseEnd& end : engine.world.looseEnds) fault(end.at, end.what);
        // A member isn't moved by a plain return, it would be copied. After this the object has no
        // list left to use.
        return std::move(faults);
    }

private:
    void fault(std::source_location at, const std::string& what) {
        const std::string file = at.file_name();
        const size_t from = file.rfind("src/");
        const std::string place = at.line() ? file.substr(from == file.npos ? 0 : from) + ":" + std::to_string(at.line()) : "the table of rooms";
        faults.push_back(place + ": " + what);
    }

    // A character is sorted into this row from the front on: before the first item that it stands in front of.
    void row(const Scene& scene) {
        // The rule must name its items from the nearest to the farthest, so Front_yMin may stay
        // equal or fall along the list, but not rise. With 300, 250, 250 all is well; with 300,
        // 320, 310 only the second is reported, since the third is compared with 320.
        if (!scene.RuleSorting || !scene.MainSortRule) return;
        const Item* before = nullptr;
        for (const Item* item : scene.MainSortRule->Items) {
            // An item that has a FrontOwner is measured by the front of that owner.
            const Item* front = item->FrontOwner ? item->FrontOwner : item;
            // Skipped items don't become `before` either, so the items on both sides of them are
            // compared with each other.
            if (front->FrontPieces.empty() || item->isWayOut() || item->AlwaysBackward) continue;
            if (before && front->Front_yMin > before->Front_yMin)
                fault(item->at, item->ID + " stands nearer to the viewer than " + before->ID + ": " + scene.MainSortRule->Name + " must name it first");
            before = front;
        }
    }

    // Every room with an exit needs a marker on the map, except the last one: the hero never comes back from there.
    void place(const Scene& scene) {
        // A room without a way out needs no marker. For the others, the first way out also lends
        // its place in the source to the message.
        const auto wayOut = std::ranges::find_if(scene.Items, &Item::isWayOut);
        if (wayOut == scene.Items.end() || scene.Name == "CUARTO_FINAL") return;
        const std::string marker = "mc" + NameOnMap(scene.Name);
        if (!engine.stage.root().child("mcCuartoMapa").child(marker))
            fault((*wayOut)->at, scene.Name + " has no place on the map: mcCuartoMapa.svg has no clip " + marker);
    }

    // A character without a home room is seen only if a task brings it into a room.
    void check(MovieCharacter& figure) {
        for (const VisibilityCondition& part : figure.VisibilityConditions) storyCondition({}, part.Conditions);
        balloon({}, figure.PopUpPosition);
        // Two kinds of task bring a character into a room: a CHANGE_SCENE that names its clip, or
        // a VISIBLE with a true value on an item that stands for this character.
        const auto fetches = [&](const Task* task) {
            if (task->Action == "CHANGE_SCENE") return task->CharacterMovieName == figure.MovieName;
            const Item* shown = task->Action == "VISIBLE" && task->val.isTrue() ? engine.world.FindItemByName(task->ItemName) : nullptr;
            return shown && shown->MovieCharacter == &figure;
        };
        if (!figure.StartScene.empty() || std::ranges::any_of(engine.world.Tasks, fetches)) return;
        const Item* item = *std::ranges::find(engine.world.Items, &figure, &Item::MovieCharacter);
        fault(item->at, item->ID + " will never be seen: it has no room to start in (SetUpCharacters in rooms.cpp), and no task brings it into one");
    }

    void check(const Item& item) {
        if (item.IsCharacter && !item.Scene->Movie.child("mcWalkRange")) fault(item.at, item.ID + " has no floor: there is no clip mcWalkRange");
        texts(item.at, item.Messages);
        balloon(item.at, item.PopUpPosition);
        for (const VisibilityCondition& part : item.VisibilityConditions) storyCondition(item.at, part.Conditions);
        // A friend is named after an event or after the item that is used, so `used` below is null
        // for a plain event.
        for (Friend* record : item.Friends) {
            // Other tasks find a task by its name, and so do saved games.
            for (const Task* task : record->Tasks)
                if (record->StartingTask && record->findTask(task->ID) != task)
                    fault(task->at, "this friend already has a task " + task->ID + ": give this one another name");
            const Item* used = engine.world.GetItem(record->Name);
            // On items of type W every friend must be named after an item.
            if (!used && item.Tipo == "W") fault(placeOf(*record), "there is no item " + record->Name + " to use on " + item.ID);
            // The search always ends at this record at the latest, so its result can be read at
            // once. Of two friends with one name, the later is reported and the earlier is named
            // in the message.
            if (const Friend* first = *std::ranges::find(item.Friends, record->Name, &Friend::Name); first != record)
                fault(placeOf(*record), item.ID + " has another script for the same event, in " + PlaceOf(placeOf(*first)) + ": join them, or one may never run");
            if (item.Tipo == "D" && record->StartingTask && !isStarted(*record)) fault(placeOf(*record), "nothing starts " + record->Name + ": no queue() or startBeside() names it");
            if (used && record->StartingTask && used->Tipo != "M" && used->Tipo != "I" && item.mc && !item.mc.draws("mcDrag"))
                fault(record->StartingTask->at, used->ID + " can't be used on " + item.ID + ", which has no mcDrag");
        }
    }

    // A launching task whose friend name is a variable counts as a start for every friend of its
    // item, because the real name can't be known here. A friend that is never started can thus go
    // unnoticed, but a started one isn't reported by mistake for that reason.
    bool isStarted(const Friend& record) const {
        const auto begins = [&](std::string_view beginning) { return record.Name.starts_with(beginning); };
        const auto mayStart = [&](const Task* task) {
            const auto* other = task->as<Launching>();
            return starts(*task, record) || (other && other->ItemName == record.Item->ID && isVariable(other->FriendToLunch));
        };
        return std::ranges::any_of(startedByOthers, begins) || std::ranges::any_of(engine.world.Tasks, mayStart);
    }

    // A friend has no place of its own: its first task gives one, or its item if it has no tasks.
    static std::source_location placeOf(const Friend& record) {
        return record.Tasks.empty() ? record.Item->at : record.Tasks[0]->at;
    }

    // The general checks come first, then those of the kind, and last those that need the item. A
    // missing item is reported once by itemOf(), which returns null, and the checks after it
    // accept null.
    void check(Task& task) {
        if (&task == engine.world.Tasks[1]) return;  // the engine's own
        texts(task.at, task.Messages);
        for (const Predecessor& before : task.Prev) predecessor(task, before);
        for (const Predecessor& before : task.AltPrev) predecessor(task, before);
        if (waitsForItself(task)) fault(task.at, task.ID + " never starts: it waits for tasks that wait for it");
        // An unknown kind is recognised by a handler without a Start.
        if (!handlerOf(task.Tipo).Start) fault(task.at, "there is no kind of task " + task.Tipo);
        unread(task);
        action(task);
        ofItsKind(task);
        // Except for UPDATE, the value of a MAP task is the name of a room.
        if (task.Tipo == "MAP" && task.Action != "UPDATE") scene(task, task.val.text());
        figure(task, task.CharacterMovieName);

        Item* item = itemOf(task);
        if (const auto* launching = task.as<Launching>(); launching && item) friendOf(task, *item, launching->FriendToLunch);
        // The item that is walked to isn't named in the task. It depends on what was tapped, so
        // all possible targets are tested for their mark.
        if (task.Tipo == "WALK" && task.Action == "TARGET")
            for (const Item* target : targetsOf(*task.Friend))
                if (!target->mc.child("mcTarget")) fault(task.at, "nobody can walk to " + target->ID + ": it has no mcTarget");
        clips(task, item);
        if (const auto* showing = task.as<ShowingBalloon>()) balloon(task.at, showing->PopUpPosition);
        if (const auto* speaking = task.as<Speaking>()) {
            // Only if the item itself speaks: with a PanelSpeaker or a MovieName, its own drawing
            // needs no mouth. If no item is known, the hero's poses are checked instead.
            if (speaking->PanelSpeaker.empty() && speaking->MovieName.empty()) mouth(task.at, item);
            acting(task.at, *speaking, item ? item : hero());
        }
    }

    // as() gives null if the task isn't of that type. The blocks aren't joined by else, so a task
    // that fits two types gets the checks of both.
    void ofItsKind(const Task& task) {
        if (const auto* branching = task.as<Branching>())
            for (const BranchCase& branch : branching->Conditions) {
                // Each branch is checked whether or not its condition can hold. The items and
                // clips are looked up only to report missing ones; the results aren't used.
                next(task, branch.Target);
                conditions(task, branch);
                for (const std::string& name : {branch.ItemName, branch.CharacterName}) findItem(task, name);
                for (const std::string& path : {branch.MovieName, branch.MatchMovie1, branch.MatchMovie2})
                    if (!path.empty()) find(task, nullptr, path);
            }
        if (const auto* menu = task.as<OfferingOptions>())
            for (const MenuOption& option : menu->Options)
                if (option.Target != "DRAG_ACTION") next(task, option.Target);
        if (const auto* menu = task.as<OfferingVerbs>())
            for (const std::string& verb : {menu->VerbUse, menu->VerbTalk, menu->VerbLook})
                if (!verb.empty()) next(task, verb);
        // Both fields hold several names parted by semicolons; empty pieces between them are
        // passed over.
        if (const auto* input = task.as<AllowingInput>())
            for (const std::string& names : {input->EnabledMenuItems, input->EnabledInventoryItems})
                for (const std::string& name : split(names, ';'))
                    if (!name.empty() && !engine.world.FindItemByName(name)) fault(task.at, "there is no item " + name);
        if (const auto* playing = task.as<PlayingSounds>()) sound(task.at, playing->SoundName);
        // The sound is checked for every action, the room only for CHANGE, where the value is its
        // name.
        if (const auto* change = task.as<ChangingScene>()) {
            sound(task.at, change->SoundName);
            if (task.Action == "CHANGE") scene(task, task.val.text());
        }
        if (task.as<Conversing>()) line(task.at, task.val.text());
        if (const auto* approaching = task.as<Approaching>()) figure(task, approaching->TargetMovieCharacter);
    }

    void conditions(const Task& task, const BranchCase& branch) {
        for (const std::string& piece : split(branch.Condition, ';')) condition(task, piece);
    }

    // One part of a condition: WORD@ARGUMENT. The argument may end in a comparison, which is cut off.
    void condition(const Task& task, const std::string& piece) {
        // A missing @ is brought back to the end of the piece, so the whole piece is the word and
        // the name is empty.
        const size_t at = std::min(piece.find('@'), piece.size());
        const std::optional<Named> named = namedBy(piece.substr(0, at));
        if (!named) return fault(task.at, task.ID + " has an unknown condition: " + piece);
        std::string name = piece.substr(std::min(at + 1, piece.size()));
        // This comes before the cut, and so a name with a < in it isn't checked at all.
        if (isVariable(name)) return;
        // From WORD@COINS>=3 only COINS remains: the name ends at the first of the three signs, or
        // stays whole if there is none.
        name.resize(std::min(name.find_first_of("!=>"), name.size()));
        // What the name stands for depends on the word before it, and each sort has its own place
        // to be looked up. An empty clip path is accepted.
        switch (*named) {
            case Named::nothing: break;
            case Named::flagName: flag(task.at, name); break;
            case Named::itemName: findItem(task, name); break;
            case Named::figureName: figure(task, name); break;
            case Named::clipPath: if (!name.empty()) find(task, nullptr, name); break;
            case Named::sceneName: scene(task, name); break;
            case Named::groupName:
                if (!engine.world.GetSceneGroup(name)) fault(task.at, "there is no group of rooms " + name);
                break;
            case Named::friendName:
                if (std::ranges::none_of(engine.world.Friends, [&](const Friend* each) { return each->Name == name; }))
                    fault(task.at, "there is no friend " + name);
        }
    }

    // Choices, and parts that are shown by flags, understand fewer words. Any other word would count as true.
    void storyCondition(std::source_location at, const std::vector<ConditionTerm>& terms) {
        // Only for HAVE and DONTHAVE is the name looked up, as a flag. The names after ORIENTATION
        // and DYNVAR aren't checked.
        for (const ConditionTerm& term : terms)
            if (term.Kind == "HAVE" || term.Kind == "DONTHAVE")
                flag(at, term.Name);
            else if (term.Kind != "ORIENTATION" && term.Kind != "DYNVAR")
                fault(at, "there is no condition " + term.Kind + " here, only HAVE, DONTHAVE, ORIENTATION and DYNVAR");
    }

    void collectFlags() {
        for (const std::string_view name : flagsOfOthers) flagBeginnings.emplace_back(name);
        // Sorts names into whole ones and beginnings: DOOR_OPEN;SEEN_<item> puts DOOR_OPEN into
        // `flags` and SEEN_ into `flagBeginnings`.
        const auto add = [&](const std::string& names) {
            for (const std::string& name : split(names, ';'))
                if (const size_t variable = name.find('<'); variable != name.npos)
                    flagBeginnings.push_back(name.substr(0, variable));
                else
                    flags.insert(name);
        };
        // Flags come from ADD actions, from watchers and from conversations, both from a block and
        // from its options. A new way to set flags must be added here, or the flags it sets will
        // be reported as set by nothing.
        for (const Task* task : engine.world.Tasks) {
            if (task->Tipo == "ACTION" && task->Action == "ADD") add(task->val.text());
            if (const auto* watcher = task->as<Watching>()) add(watcher->FiredFlag + ";" + watcher->FiredFlags);
        }
        for (const Block* block : engine.DialogManager.Blocks) {
            add(block->Flag);
            for (const DialogOption& option : block->Options) add(option.Flag);
        }
    }

    // A beginning accepts whatever follows it: WALK_CHARACTER_ covers WALK_CHARACTER_ANY, and so a
    // misspelt ending isn't noticed.
    bool isSetBySomebody(const std::string& flag) const {
        const auto begins = [&](const std::string& beginning) { return flag.starts_with(beginning); };
        return flags.contains(flag) || std::ranges::any_of(flagBeginnings, begins);
    }
    void flag(std::source_location at, const std::string& name) {
        if (!isSetBySomebody(name)) fault(at, "nothing sets the flag " + name);
    }

    // A hint whose step is never done would hide all later ones. After the step of the last hint the game is won.
    void check(const Hints::Hint& hint) {
        // Writes to the list directly, as a hint has no place in the source that fault() could
        // print.
        const auto tell = [&](const std::string& what) { faults.push_back("src/rooms/hints.cpp: " + hint.Name + what); };
        if (&hint != &engine.hints.all.last() && !isSetBySomebody(hint.Name)) tell(" is never done: nothing sets this flag");
        // A hint may do without a room if it names a thing to show, or if it is the last one.
        // Without either, it is reported for naming no room.
        const bool anywhere = hint.Room.empty() && (!hint.Thing.empty() || &hint == &engine.hints.all.last());
        if (!anywhere && !engine.stage.root().child("mcCuartoMapa").child("mc" + NameOnMap(hint.Room)))
            tell(" has no picture: " + (hint.Room.empty() ? "it names no room" : hint.Room + " has no place on the map"));
        // The things must be items that can be carried, which is told by the label Inventory of
        // their clip.
        for (const std::string& name : split(hint.Thing, ';'))
            if (const Item* thing = engine.world.FindItemByName(name); !name.empty() && (!thing || !thing->mc.hasLabel("Inventory")))
                tell(" shows " + name + ", which can't be carried");
        constexpr std::string_view carried = "IN_INVENTORY@";
        // IN_INVENTORY@KEY asks for an item KEY; any other piece is taken as a flag that something
        // must set. Empty pieces are passed over.
        for (const std::string& other : split(hint.Condition, ';'))
            if (other.starts_with(carried) ? !engine.world.FindItemByName(other.substr(carried.size())) : !other.empty() && !isSetBySomebody(other))
                tell(" is skipped once " + other + " holds, which never happens");
    }

    // Every task has these fields, but not every kind reads them: setting one would compile, and do nothing.
    void unread(const Task& task) {
        // Each row holds a field and the kinds that read it. A bare kind such as WALK stands for
        // all its actions, while MOVE/ITEM means only that action. If a kind begins to read
        // another field, its word must be added to that row, or correct scripts will be reported.
        constexpr struct {
            std::string Task::*field;
            std::string_view name, readBy;
        } fields[] = {
            {&Task::ItemName, "an item (by, ItemName)",
                "ITEM INVENTORY MOVE/ITEM WALK/ITEM POSITION CHARACTER CHARACTER_POSITION FREEZE WATCH ALIGN EXPRESION PANEL SCENE DELAY FREE_FLOW VAR "
                "CHECK_EVENT DESTROY_EVENTS DISABLE_EVENTS ENABLE_EVENTS INV_DRAG/ITEM ITEM_RESTRICTION"},
            {&Task::CharacterMovieName, "a character's clip (by, CharacterMovieName)",
                "WALK MOVE CHARACTER CHARACTER_POSITION WATCH EXPRESION PROXIMITY MOUSE_STATE"},
            {&Task::MovieName, "a clip (over, MovieName)",
                "MOVIE MASK MOVE/MOVIE WALK/MOVIE WALK/CHARACTER WATCH ALIGN CHARACTER_POSITION SCENE ZOOM PANEL SCREEN"},
            {&Task::FrameLabel, "a label (FrameLabel)", "ITEM MOVIE SCENE SCREEN INVENTORY"},
        };
        // The field is read through a pointer to member. It is accepted if either the kind alone
        // or the kind with its action stands in the row.
        for (const auto& [field, name, readBy] : fields)
            if (!(task.*field).empty() && !isIn(readBy, task.Tipo) && !isIn(readBy, kindOf(task)))
                fault(task.at, task.ID + " sets " + std::string(name) + ", which does nothing for " + kindOf(task) + ", only for " + std::string(readBy));
    }

    void action(const Task& task) {
        if (isUnderstood(task)) return;
        // If the action itself is among the known ones, its value must be what isn't understood,
        // so the value is added to the message.
        const std::string known(handlerOf(task.Tipo).Actions);
        const std::string asked = task.Action + (known.find(task.Action) == known.npos ? "" : " " + task.val.text());
        fault(task.at, task.ID + " can't be done: " + task.Tipo + " has no action " + asked + (known.empty() ? "" : ", only " + known));
    }

    static std::string kindOf(const Task& task) { return task.Tipo + (task.Action.empty() ? "" : "/" + task.Action); }
    // Compares whole words, so ITEM isn't found in ITEM_RESTRICTION.
    static bool isIn(std::string_view words, std::string_view word) {
        const std::vector<std::string> all = split(words, ' ');
        return std::ranges::find(all, word) != all.end();
    }

    void check(const Block& block) {
        // NextBlock may be unset or empty, and neither names a line to check.
        if (block.NextBlock && !block.NextBlock->empty()) line(block.at, *block.NextBlock);
        if (!block.StartRedirectTarget.empty()) line(block.at, block.StartRedirectTarget);
        for (const DialogOption& option : block.Options)
            if (!option.Condition.empty()) storyCondition(block.at, ParseCondition(option.Condition));
        // An option may leave out its next block if it has answers or closes the conversation.
        // Otherwise even an empty name is looked up, so that a forgotten one is reported.
        for (const DialogOption& option : block.Options)
            if (!option.NextBlock.empty() || (option.Answers.empty() && !option.Close)) line(block.at, option.NextBlock);
        // Besides MAIN and items, a speaker may be a clip that is drawn in some room. Any one room
        // is enough.
        const auto drawsSpeaker = [&](const Scene* scene) { return scene->Movie.draws(block.Speaker); };
        if (!block.Speaker.empty() && block.Speaker != "MAIN" && !engine.world.FindItemByName(block.Speaker) &&
            std::ranges::none_of(engine.world.Scenes, drawsSpeaker))
            fault(block.at, block.Name + " has no speaker: there is no item or clip " + block.Speaker);
        balloon(block.at, block.PopUpPosition);
        if (!block.Messages.empty()) mouth(block.at, engine.world.FindItemByName(block.Speaker));
        acting(block.at, block, block.Speaker == "MAIN" ? hero() : engine.world.FindItemByName(block.Speaker));
    }

    // Where a balloon stands at its mark.
    void balloon(std::source_location at, const std::string& position) {
        // An empty position is no wish and is accepted. The number of words is tested before they
        // are read, and their order counts: MID;LEFT is right, LEFT;MID is reported.
        const std::vector<std::string> words = split(position, ';');
        if (!position.empty() && (words.size() != 2 || !isIn("BOTTOM TOP MID", words[0]) || !isIn("CENTER LEFT RIGHT", words[1])))
            fault(at, "no balloon can stand at " + position + ": write BOTTOM, TOP or MID, then CENTER, LEFT or RIGHT, such as MID;LEFT");
    }

    // A character that speaks needs a mouth to move.
    void mouth(std::source_location at, const Item* speaker) {
        // Without a speaker, without a clip or without a drawing for its symbol there is nothing
        // to look into, and nothing is reported.
        const Drawing* drawing = speaker && speaker->mc ? drawings.find(speaker->mc.symbol()) : nullptr;
        if (drawing && !hasMouth(*drawing)) fault(at, speaker->ID + " speaks, but " + speaker->mc.symbol() + " has no mouth, mcBoca");
    }
    // Goes down into the drawings inside this one, so a mouth within a head is found. One frame
    // that shows it is enough.
    static bool hasMouth(const Drawing& drawing) {
        for (const Frame& frame : drawing.frames())
            for (const Piece& piece : *frame.pieces)
                if (piece.name == "mcBoca" || (piece.drawing && hasMouth(*piece.drawing))) return true;
        return false;
    }

    // The speaker's face and pose, and the hero's face.
    void acting(std::source_location at, const Acting& wished, const Item* speaker) {
        // Speaker and hero may both be null, which face() accepts. An empty wish is no fault.
        face(at, speaker, wished.SpeakerExpresionStart);
        face(at, hero(), wished.MainExpresionStart);
        const std::string& pose = wished.SpeakerPositionStart;
        // The pose of an item may be a label of its clip or of the mcGraph in it, so it is
        // reported only if both lack it. Characters are left out of this test.
        if (speaker && !speaker->IsCharacter && !pose.empty() && !speaker->mc.hasLabel(pose) &&
            !speaker->mc.child("mcGraph").hasLabel(pose))
            fault(at, speaker->ID + " has no pose " + pose);
    }

    // Not every pose shows a face.
    void face(std::source_location at, const Item* who, const std::string& label) {
        if (!who || label.empty()) return;
        // A head that is on the stage now must have the label. If the head is drawn only on other
        // frames, its labels can't be asked for here, so that it is drawn somewhere is enough.
        const Clip head = ownerOfHead(who->mc).child("mcCabeza");
        const bool elsewhere = who->mc.draws("mcCabeza") || who->mc.draws("mcGraph.mcCabeza");
        if (head ? !head.hasLabel(label) : !elsewhere) fault(at, who->ID + " has no face " + label);
    }

    // Takes the first room in which the hero is drawn and belongs to an item. Null if there is
    // none.
    const Item* hero() const {
        for (const Scene* scene : engine.world.Scenes)
            if (const Clip clip = scene->Movie.child("mcWendralman"))
                if (const Item* item = itemShownBy(clip)) return item;
        return nullptr;
    }

    // Looks only among the tasks of the same friend; a target in another friend counts as missing.
    void next(const Task& task, const std::string& target) {
        if (std::ranges::find(nothingNext, target) == std::end(nothingNext) && !task.Friend->findTask(target))
            fault(task.at, task.ID + " leads to a task that doesn't exist: " + target);
    }

    void predecessor(const Task& task, const Predecessor& before) {
        // The name was looked up before; a null task means that nothing was found for it.
        if (!before.Task) fault(before.at, task.ID + " comes after a task that doesn't exist: " + before.Name);
    }

    static bool waitsForItself(const Task& task) {
        // Walks back through all earlier tasks. The list grows during the walk, hence the index,
        // and each task enters it once, so the walk ends even at a circle that doesn't include
        // this task. If A comes after B, B after C and C after A, the list becomes A, B, C, and C
        // leads back to A. AltPrev isn't followed.
        std::vector<const Task*> earlier{&task};
        for (size_t i = 0; i < earlier.size(); ++i)
            for (const Predecessor& before : earlier[i]->Prev) {
                if (before.Task == &task) return true;
                if (before.Task && std::ranges::find(earlier, before.Task) == earlier.end()) earlier.push_back(before.Task);
            }
        return false;
    }

    void texts(std::source_location at, const List<std::string>& messages) {
        // One empty text counts as no text. Any other list must have exactly one text for each of
        // the 7 languages.
        const bool none = messages.empty() || (messages.count() == 1 && messages[1].empty());
        if (!none && messages.count() != 7) fault(at, "a text has " + std::to_string(messages.count()) + " languages instead of 7");
    }

    void sound(std::source_location at, const std::string& name) {
        if (!name.empty() && !isVariable(name) && !engine.stage.sounds().exists(name))
            fault(at, "there is no sound " + name);
    }

    // Unlike in sound() and figure(), an empty name isn't passed over here.
    void scene(const Task& task, const std::string& name) {
        if (!isVariable(name) && !engine.world.GetScene(name)) fault(task.at, "there is no room " + name);
    }

    void figure(const Task& task, const std::string& name) {
        // CURRENT_CHARACTER is settled while the game is played, as variables are.
        if (name.empty() || isVariable(name) || name == "CURRENT_CHARACTER") return;
        if (!engine.characters.FindMovieCharacter(name)) fault(task.at, "there is no character " + name);
    }

    void friendOf(const Task& task, Item& item, const std::string& name) {
        if (!name.empty() && !isVariable(name) && !item.FindFriend(name)) fault(task.at, item.ID + " has no friend " + name);
    }

    void line(std::source_location at, const std::string& name) {
        // An empty name is looked up like any other, so callers that allow one must test for it
        // first.
        if (!engine.DialogManager.FindBlock(name)) fault(at, "no conversation has a line " + name);
    }

    // The items that may have been tapped: the target of this friend, or those of the friends that start it.
    std::vector<const Item*> targetsOf(const Friend& record) {
        // Walks backwards from this friend to those that start it, until it comes to friends with
        // a target of their own. Each friend is entered once, so friends that start each other
        // don't keep it going. If no target turns up, the friend's own item is taken.
        std::vector<const Friend*> friends{&record};
        std::vector<const Item*> targets;
        for (size_t i = 0; i < friends.size(); ++i)
            if (const Friend& next = *friends[i]; next.TargetItem)
                targets.push_back(next.TargetItem);
            else
                for (const Task* task : engine.world.Tasks)
                    if (starts(*task, next) && std::ranges::find(friends, task->Friend) == friends.end()) friends.push_back(task->Friend);
        if (targets.empty()) targets.push_back(record.Item);
        return targets;
    }
    static bool starts(const Task& task, const Friend& next) {
        // Item and friend must both match, since several items can have friends of the same name.
        // A launching task with the action END doesn't start anything.
        if (const auto* jump = task.as<Jumping>()) return jump->JumpItemName == next.Item->ID && jump->JumpFriendName == next.Name;
        const auto* other = task.Action != "END" ? task.as<Launching>() : nullptr;
        return other && other->ItemName == next.Item->ID && other->FriendToLunch == next.Name;
    }

    // The item that the task works with; null if it is known only while the game is played.
    Item* itemOf(const Task& task) { return findItem(task, task.ItemName); }
    Item* findItem(const Task& task, const std::string& name) {
        // Null without a fault: there is no name, or it is settled only by what the player does.
        if (name.empty() || isVariable(name) || name.starts_with("TARGET") || name == "DRAGGED_ITEM") return nullptr;
        // The hero is looked up in the room of the friend, not in the first room that has him, as
        // hero() does.
        if (name == "CURRENT_CHARACTER" || name == "MAIN") return task.Friend->Item->Scene->GetItemByMovieName("mcWendralman");
        Item* item = engine.world.FindItemByName(name);
        if (!item) fault(task.at, "there is no item " + name);
        return item;
    }

    void clips(const Task& task, Item* item) {
        Clip clip;
        // `clip` and `shown` are gathered first and compared at the end: the clip from MovieName
        // or from the item, the label from FrameLabel or from the value.
        std::string shown = task.FrameLabel;
        if (!task.MovieName.empty() && !isVariable(task.MovieName)) clip = find(task, item, task.MovieName);
        if (const auto* moving = task.as<Moving>(); moving && !moving->TargetMovieName.empty() && !isVariable(moving->TargetMovieName))
            find(task, item, moving->TargetMovieName);

        if (item && item->mc && (task.Tipo == "ITEM" || task.Tipo == "INVENTORY")) {
            Clip graph = item->mc.child("mcGraph");
            // Chooses whose labels count. An item with an mcGraph and up to 2 frames is judged by
            // the mcGraph; with 3 frames, as a character, or without an mcGraph, it is judged by
            // its own clip.
            clip = item->IsCharacter || !graph || item->mc.frames() > 2 ? item->mc : graph;
            if (task.Action == "GRAPH_FRAME") shown = task.val.text();
            if (task.Tipo == "INVENTORY" && !item->mc.hasLabel("Inventory"))
                fault(task.at, item->ID + " can't be carried: " + item->mc.symbol() + " has no frame Inventory");
        }
        // A number is a frame and not a label, so there is no name to look for.
        if (clip && !shown.empty() && !isVariable(shown) && !readNumber(shown)) label(task, clip, shown);
        if (const auto* screen = task.as<CoveringScreen>(); screen && clip)
            for (const BranchCase& frame : screen->Frames) {
                conditions(task, frame);
                label(task, clip, frame.Target);
            }
    }

    // The end of an animation matters only under SYNC, and is asked for only once the label is
    // known to exist.
    void label(const Task& task, Clip clip, const std::string& shown) {
        if (!clip.hasLabel(shown))
            fault(task.at, clip.symbol() + " has no label " + shown);
        else if (task.SyncMode == "SYNC" && !reports(clip, shown))
            fault(task.at, task.ID + " would wait for ever: " + shown + " of " + clip.symbol() + " is a still pose, not an animation");
    }

    // Returns no clip if it shows only on other frames.
    Clip find(const Task& task, const Item* item, const std::string& path) {
        // First looks for a clip that is there now. Failing that, it is enough that one of the
        // places, or the root, draws the path on some frame. The empty clip returned then makes
        // clips() leave out the label, which can't be checked.
        const std::vector<Clip> places = placesOf(task, item);
        for (Clip place : places)
            if (Clip clip = engine.names.clip(place, path)) return clip;
        std::string_view name = path;
        // The prefix is cut off because draws() is asked from the place itself, where the path
        // begins below the root.
        if (constexpr std::string_view root = "Main.Root."; name.starts_with(root)) name.remove_prefix(root.size());
        const auto hasIt = [&](Clip place) { return place.draws(name); };
        if (!std::ranges::any_of(places, hasIt) && !engine.stage.root().draws(name))
            fault(task.at, "there is no clip " + path);
        return {};
    }

    // Where to look for the clips that a task names. Arrivals: in the room that the hero goes to. Marks for walking
    // up to a character: in that character. All others: in the rooms that the friend shows and in that of the task's item;
    // or in any room, if the player can start the friend from the bar.
    std::vector<Clip> placesOf(const Task& task, const Item* item) {
        const auto leadsTo = [&](const Task& change) {
            return change.Tipo == "SCENE" && change.Action == "CHANGE" ? engine.world.GetScene(change.val.text()) : nullptr;
        };
        // A task that changes the room is judged by the new room alone.
        if (const Scene* scene = leadsTo(task)) return {scene->Movie};

        const Friend& record = *task.Friend;
        std::vector<Clip> places{record.Item->Scene->Movie};
        if (item) places.push_back(item->Scene->Movie);
        // The clip may belong to a room that another task of this friend goes to, whether before
        // or after this task, so all those rooms are added.
        for (const Task* change : record.Tasks)
            if (const Scene* scene = leadsTo(*change)) places.push_back(scene->Movie);
        if (record.StartingInvTask)
            for (const Scene* scene : engine.world.Scenes) places.push_back(scene->Movie);
        if (const auto* approaching = task.as<Approaching>(); approaching && !approaching->TargetMovieCharacter.empty())
            for (Clip& place : places) place = place.child(approaching->TargetMovieCharacter);
        return places;
    }

    // Does the animation report its end?
    bool reports(Clip clip, const std::string& label) {
        const Drawing* drawing = drawings.find(clip.symbol());
        if (!drawing) return false;
        const std::vector<Frame>& frames = drawing->frames();
        // A label on the very first frame counts as a still pose, and so does one that isn't
        // found.
        auto frame = std::find_if(frames.begin(), frames.end(), [&](const Frame& each) { return each.label == label; });
        if (frame == frames.begin() || frame == frames.end()) return false;
        // Looks from the labelled frame up to the next label. With labels on frames 5 and 9 and
        // the mark on 7, the first label reports and the second doesn't. The test comes after the
        // step, because the first frame has a label itself and would end the loop at once.
        do {
            if (std::find(frame->marks.begin(), frame->marks.end(), "report") != frame->marks.end()) return true;
        } while (++frame != frames.end() && frame->label.empty());
        return false;
    }

    Engine& engine;
    // Whole names only; those with a variable part are in the next list.
    std::set<std::string> flags;
    std::vector<std::string> flagBeginnings;  // the rest of the name is known only while the game is played
    // Read apart from the stage, to look into frames, pieces and marks by the symbol of a clip.
    Drawings drawings{artFolder()};
    std::vector<std::string> faults;
};

}  // namespace

std::vector<std::string> checkContent(Engine& engine) { return ContentCheck(engine).run(); }
