/*
 * Decides which task follows a conditional one, by testing its cases in order until one holds.
 * RunConditional asks firstThatHolds, which splits each case's condition into pieces; each piece
 * is looked up in a table of words, its argument is prepared as the word demands, and the word's
 * function tests it. A test can halt the game when the script names something that doesn't exist,
 * so GameOver is checked after each piece and again before a task is started. Apart from such
 * halts, most tests only read the state of the engine, but figureOn may also fill in a field of
 * the case.
 */
#include "task_kinds/conditions.h"

#include <cmath>
#include <cstring>
#include <unordered_map>

#include "characters/characters.h"
#include "dialogs/phrases.h"
#include "engine/document.h"
#include "engine/engine.h"
#include "inventory/inventario.h"
#include "task_kinds/handlers.h"
#include "task_kinds/scheduler.h"
#include "tasks/task_slots.h"
#include "tasks/watchers.h"
#include "world/flags.h"
#include "world/input_blocks.h"
#include "world/names.h"
#include "world/variables.h"
#include "world/world.h"

// CONDITIONAL tasks: the first case that holds names the next task. A condition is a list of pieces
// WORD@ARGUMENT joined by ";", which must all hold.

namespace {

// One piece, ready to be tested.
struct Piece {
    // The references are borrowed: a piece lives only while its one test runs.
    Engine& engine;
    Task& task;
    BranchCase& branch;
    Value value;  // the argument, and the same as text
    // Computed from `value`, so it must stay declared after it; whoever builds a piece gives only
    // the first four members.
    std::string text = value.text();

    // Words that use the room need one to be current.
    Scene& scene() const { return *engine.world.curScene; }
    Item* item() const { return engine.world.GetItem(text, &task); }
    Value meaning(std::string_view part) const { return engine.names.GetText(part, &task); }
    // Passes `value` and not `text`, because a clip held in a Value has "" as its text.
    Clip clip() const { return engine.names.clip(scene().Movie, value); }

    // LEFT OPERATOR RIGHT. The first operator of this list that occurs anywhere in the text counts.
    struct Comparison {
        // The left side stays as written, since some words look it up as a variable, others as an
        // item, a clip or a text field.
        std::string left, operation;
        Value right;
        bool holds(const Value& value, bool byLength = false) const {
            return CompareValues(value, operation, right, byLength);
        }
    };
    // Longer operators stand before the shorter ones they contain, otherwise "COINS>=3" would be
    // cut at ">" and leave "=3" on the right. As it is, the left side is "COINS", the operation
    // ">=" and the right side the meaning of "3".
    Comparison comparison() const {
        for (const char* operation : {"!=", ">=", "<=", ">", "<", "==", "="})
            if (const size_t at = text.find(operation); at != text.npos) {
                const std::string_view right = std::string_view(text).substr(at + std::strlen(operation));
                // The right side ends where the same operator occurs again: "A=B=C" compares A
                // with B. If it doesn't occur again, find gives npos and the whole rest is taken.
                return {text.substr(0, at), operation, meaning(right.substr(0, right.find(operation)))};
            }
        // Without an operator the whole text is the left side, and the right side is unset.
        return {text, "", {}};
    }
};

// --- the character or clip that a piece is about

Clip figure(const Piece& piece) {
    // A case that names no character is about the room's Personaje. A name that matches no item
    // gives an empty clip, which the tests have to expect.
    if (piece.branch.CharacterName.empty()) return piece.scene().Personaje;
    const Item* item = piece.engine.world.GetItem(piece.branch.CharacterName, &piece.task);
    return item ? item->mc : Clip();
}

// The clip in which the pointer or a character should be: given with the case, else by the argument.
Clip zone(const Piece& piece) {
    // All three are looked up from the root, and the first that exists wins. Only then is the
    // argument tried within the current room.
    for (const Value& path : {Value(piece.branch.MovieName), Value(piece.branch.MatchMovie1), piece.value})
        if (Clip clip = piece.engine.names.clip(piece.engine.stage.root(), path)) return clip;
    return piece.clip();
}

// A missing clip gives false whatever is expected, so MOUSE_NOT_OVER_MOVIE isn't simply the
// opposite of MOUSE_OVER_MOVIE.
bool pointerOn(const Piece& piece, bool expected) {
    const Clip clip = zone(piece);
    const Scheduler& scheduler = piece.engine.scheduler;
    // Without UseLivePointer, the point kept by the scheduler counts, so a pointer that has moved
    // on since then doesn't change the answer.
    const Point point = piece.branch.UseLivePointer ? piece.engine.stage.pointer()
                                                    : Point{scheduler.ReleaseXMouse, scheduler.ReleaseYMouse};
    return clip && clip.shapeContains(point) == expected;
}

bool figureOn(const Piece& piece, bool expected) {
    BranchCase& branch = piece.branch;
    // This is written into the case itself and stays there. figure() below reads CharacterName, so
    // it must be filled in before that call.
    if (branch.CharacterName.empty()) branch.CharacterName = branch.ItemName;
    const Clip clip = zone(piece);
    if (!clip) {
        // Testers can go on in a room that isn't drawn yet. `check` finds what is missing before players do.
        if (piece.engine.document.TestVersion) return false;
        // The task is finished and the scheduler aborted before the halt, and the false returned
        // afterwards ends the testing of this case.
        piece.task.Finish();
        piece.engine.scheduler.AbortAll();
        piece.engine.HaltEngine(piece.task.describe() + " tests a clip that doesn't exist: " + piece.text);
        return false;
    }
    const Clip who = figure(piece);
    // A named character must also be in the current room to count as standing on the clip. This is
    // asked only for HIT_CHAR; for DONTHIT_CHAR the position alone decides.
    if (expected && !branch.CharacterName.empty() &&
        piece.engine.characters.GetCharacterScene(who.name()) != &piece.scene())
        return false;
    // The figure is tested by one point, its own origin brought to stage coordinates, and not by
    // its whole outline. Without a figure the result is false for both words.
    return who && clip.shapeContains(who.toStage({})) == expected;
}

// The limits form a rectangle and include its edge: with DeltaX 10 and DeltaY 4, clips that are 10
// apart across and 4 apart down are still near. If either clip is missing, they aren't.
bool near(Clip a, Clip b, const BranchCase& branch) {
    return a && b && std::abs(a.x() - b.x()) <= branch.DeltaX && std::abs(a.y() - b.y()) <= branch.DeltaY;
}

// Tests the clip's origin in stage coordinates. A missing clip is neither walkable nor unwalkable,
// so both words fail for it.
bool walkable(const Piece& piece, Clip clip, bool expected) {
    if (!clip) return false;
    const Point point = clip.toStage({});
    return piece.scene().IsWalkablePoint(point.x, point.y, false) == expected;
}

// The argument has the form NAME=SIDE, where NAME is the name of the item's clip and SIDE must
// equal the clip's LastOrientation exactly. Any other number of parts is simply false, while a
// name that isn't in the room halts the game.
bool looksTowards(const Piece& piece) {
    const std::vector<std::string> sides = split(piece.text, '=');
    if (sides.size() != 2) return false;
    if (const Item* item = piece.scene().GetItemByMovieName(sides[0]))
        return item->mc.get("LastOrientation").text() == sides[1];
    piece.engine.HaltEngine(piece.task.describe() +
                            " asks which way a character faces that isn't in the room: " + sides[0]);
    return false;
}

// Compares signs, not sizes: a start scale of -1 and a present scale of -0.5 multiply to 0.5, so
// the item still faces as drawn, while 1 and -0.5 give -0.5 and count as turned. A missing item
// fails both words.
bool facesAsDrawn(const Piece& piece, bool expected) {
    const Item* item = piece.item();
    return item && (item->mc.scaleX() * item->StartXScale > 0) == expected;
}

// Compares a frame number, or a number of frames, of an item's picture or of a clip.
bool frames(const Piece& piece, bool ofItem, int (Clip::*number)() const) {
    // `number` chooses between the current frame and the count of frames, so four words share this
    // test. For an item the frames are those of its mcGraph child, and an item without that child
    // halts the game just as a missing item does.
    const Piece::Comparison test = piece.comparison();
    Clip clip;
    if (const Item* item = ofItem ? piece.engine.world.GetItem(test.left, &piece.task) : nullptr)
        clip = item->mc.child("mcGraph");
    else if (!ofItem)
        clip = piece.engine.names.clip(piece.scene().Movie, piece.meaning(test.left));
    if (clip) return test.holds((clip.*number)());
    piece.engine.HaltEngine(piece.task.describe() +
                            " asks for the frame of an item or clip that doesn't exist: " + test.left);
    return false;
}

// A typed code is compared with a text of a room; if that text doesn't exist, its path is left in `right`.
bool comparesVariable(const Piece& piece) {
    const Piece::Comparison test = piece.comparison();
    // With the prefix removed, "Main.Root.mcSafe.Code" becomes "mcSafe.Code". Its second part
    // doesn't start with "mc", so this counts as a path left unresolved and halts the game. The
    // check applies only to CLAVE_INGRESADA and only to a right side with a dot.
    const std::string right = ReplaceAll(test.right.text(), "Main.Root.", "");
    if (test.left == "CLAVE_INGRESADA" && right.find('.') != right.npos)
        for (const std::string& part : split(right, '.'))
            if (!part.starts_with("mc")) {
                piece.engine.HaltEngine(piece.task.describe() +
                                        " compares the typed code with a text that doesn't exist: " + right);
                return false;
            }
    // The left side is replaced only now, because the check above needs the variable's name and
    // not its value.
    return test.holds(piece.meaning(test.left));
}

// A variable that doesn't exist, or an argument without "=", gives false, and therefore makes
// DYNVAR_ISNOT hold.
bool variableIs(const Piece& piece) {
    const std::vector<std::string> sides = split(piece.text, '=');
    const auto value = piece.engine.variables.GetVar(sides[0], &piece.task);
    return value && sides.size() > 1 && *value == piece.meaning(sides[1]).text();
}

// A path may lead to a clip, whose shown text then counts, or directly to a value. Callers needn't
// know which of the two they named.
std::string textOfField(const Piece& piece, const std::string& path) {
    const Value field = piece.meaning(path);
    return field.isClip() ? field.clip().text() : field.text();
}

// 1.2.3 counts as 1203; an unknown version counts as newer than all.
double versionBegun(const Piece& piece) {
    // A version that doesn't have exactly three parts gives 9999. Within three parts, one that
    // isn't a number counts as 0, so 1.x.3 gives 1003.
    const std::vector<std::string> parts = split(piece.engine.document.StartedVersion, '.');
    if (parts.size() != 3) return 9999;
    const auto number = [&](int i) { return readNumber(parts[i]).value_or(0); };
    return number(0) * 1000 + number(1) * 100 + number(2);
}

// One blocked kind of input, or a single disabled item in one of the lists, is enough.
bool anythingBlocked(const Piece& piece) {
    const InputBlocks& now = piece.engine.blocks;
    return now.WalkBlocked || now.MenuSceneBlocked || now.InventoryBlocked || now.SceneDragBlocked ||
           now.InventoryDragBlocked || !now.DisabledMenuItems.empty() ||
           !now.DisabledInventoryItems.empty() || !now.DisabledSceneDragItems.empty() ||
           !now.DisabledInventoryDragItems.empty();
}

// A null pointer matches no name, so the words can pass slots that may be empty.
bool isNamed(const Item* item, const std::string& id) { return item && item->ID == id; }
bool isNamed(const Friend* record, const std::string& name) { return record && record->Name == name; }
// Compares the name of the character's clip, not the item's ID.
bool isPlayed(const Piece& piece) {
    const Item* played = piece.scene().CurCharacterItem;
    return played && played->mc.name() == piece.text;
}
// An item that doesn't exist gives -1.
int depthOfItem(const Piece& piece) {
    const Item* item = piece.engine.world.GetItem(piece.branch.ItemName, &piece.task);
    return item ? item->mc.index() : -1;
}

// --- the words

enum class Argument {
    plain,  // placeholders and variables are replaced
    upper,  // and the result is made upper-case
    // For words that split the argument first and replace each side afterwards, so that an
    // operator inside a replaced text can't be taken for the one in the condition.
    asWritten,
    upperAsWritten,
};
struct Word {
    Argument argument;
    bool (*holds)(const Piece&);
    // What kind of thing the argument names. The tests themselves don't use it; namedBy hands it
    // out.
    Named named = Named::nothing;
};

// Gives null for an unknown word. The table is built once and not changed afterwards, so the
// pointer stays valid; its keys are literals, which outlive it.
const Word* findWord(std::string_view name) {
    using enum Argument;
    using enum Named;
    using P = const Piece&;
    static const std::unordered_map<std::string_view, Word> words = {
        {"ELSE", {plain, [](P) { return true; }}},

        // The story
        {"HAVE", {upper, [](P p) { return p.engine.flags.HasFlag(p.text); }, flagName}},
        {"DONTHAVE", {upper, [](P p) { return !p.engine.flags.HasFlag(p.text); }, flagName}},
        {"HAVE_FAMILY", {upper, [](P p) { return p.engine.world.IsFamilyComplete(p.text); }}},
        {"DONTHAVE_FAMILY", {upper, [](P p) { return !p.engine.world.IsFamilyComplete(p.text); }}},
        {"FREE_FLOW_RUNNING", {plain, [](P p) { return !p.engine.tasks.FreeFlows.empty(); }}},
        {"TIMER_RUNNING", {plain, [](P p) { return p.engine.watchers.TimerRunning; }}},
        {"CURDELAY_IS",
         {plain, [](P p) { return isNamed(p.engine.tasks.curFlowFriend, p.text); }, friendName}},
        {"CANCELED_DELAY_IS",
         {plain, [](P p) { return isNamed(p.engine.tasks.CanceledDelayFriend, p.text); }, friendName}},

        // The program
        {"FIRST_SAVED_VERSION_NUMBER_GREATER_THAN",
         {upper, [](P p) { return versionBegun(p) > readNumber(p.text).value_or(0); }}},
        {"FIRST_SAVED_VERSION_NUMBER_LESS_THAN",
         {upper, [](P p) { return versionBegun(p) < readNumber(p.text).value_or(0); }}},
        {"TEST_VERSION", {plain, [](P p) { return p.engine.document.TestVersion; }}},
        {"HAVE_TOUCH_SCREEN", {plain, [](P) { return true; }}},
        {"HAVE_MOBILE_DEVICE", {plain, [](P) { return true; }}},
        {"HAVE_SOUND_ENABLED", {plain, [](P p) { return p.engine.stage.sounds().onCard(); }}},
        {"LANGUAGE_IS", {plain, [](P p) { return upperCase(p.engine.document.Language) == p.text; }}},

        // Variables and texts
        {"DYNVAR", {plain, comparesVariable}},
        {"DYNVAR_LEN",
         {plain,
          [](P p) {
              // As for DYNVAR, but the comparison is made by length.
              const auto test = p.comparison();
              return test.holds(p.meaning(test.left), true);
          }}},
        {"DYNVAR_IS", {upperAsWritten, variableIs}},
        {"DYNVAR_ISNOT", {upper, [](P p) { return !variableIs(p); }}},
        {"DYNVAR_DEF", {asWritten, [](P p) { return p.engine.variables.GetVar(p.text).has_value(); }}},
        {"DYNVAR_NODEF", {asWritten, [](P p) { return !p.engine.variables.GetVar(p.text); }}},
        {"DYNTEXT",
         {asWritten,
          [](P p) {
              // Splits the text as it was written, and only then looks up both sides. Parts after
              // a second "=" are ignored.
              const std::vector<std::string> sides = split(p.text, '=');
              return sides.size() > 1 && CompareValues(textOfField(p, sides[0]), "=", p.meaning(sides[1]));
          }}},
        {"DYNTEXT_LEN",
         {asWritten,
          [](P p) {
              const auto test = p.comparison();
              return test.holds(textOfField(p, test.left), true);
          }}},

        // Clips
        {"GRAPH_FRAME_NUMBER", {plain, [](P p) { return frames(p, true, &Clip::frame); }, itemName}},
        {"GRAPH_TOTAL_FRAMES", {plain, [](P p) { return frames(p, true, &Clip::frames); }, itemName}},
        {"MOVIE_FRAME_NUMBER", {plain, [](P p) { return frames(p, false, &Clip::frame); }, clipPath}},
        {"MOVIE_TOTAL_FRAMES", {plain, [](P p) { return frames(p, false, &Clip::frames); }, clipPath}},
        {"MOVIE_IS_VISIBLE", {plain, [](P p) { return p.clip().visible(); }, clipPath}},
        {"MOVIE_ISNOT_VISIBLE", {plain, [](P p) { return p.clip() && !p.clip().visible(); }, clipPath}},
        {"MOVIE_IS_WALKABLE", {plain, [](P p) { return walkable(p, p.clip(), true); }, clipPath}},
        {"MOVIE_ISNOT_WALKABLE", {plain, [](P p) { return walkable(p, p.clip(), false); }, clipPath}},
        {"TARGETITEM_IS_WALKABLE",
         {upper, [](P p) { return p.item() && walkable(p, p.item()->mc.child("mcTarget"), true); },
          itemName}},
        {"TARGETITEM_ISNOT_WALKABLE",
         {upper, [](P p) { return p.item() && walkable(p, p.item()->mc.child("mcTarget"), false); },
          itemName}},
        {"MATCHXY",
         {plain,
          [](P p) {
              // The argument isn't used: both clips come from the case and are looked up from the
              // root, not from the room.
              const Clip root = p.engine.stage.root();
              return near(p.engine.names.clip(root, p.branch.MatchMovie1),
                          p.engine.names.clip(root, p.branch.MatchMovie2), p.branch);
          }}},
        {"MATCHXY_CHAR",
         {plain, [](P p) { return near(p.scene().Movie.child(p.text), figure(p), p.branch); }, clipPath}},
        {"MOUSE_OVER_MOVIE", {plain, [](P p) { return pointerOn(p, true); }, clipPath}},
        {"MOUSE_NOT_OVER_MOVIE", {plain, [](P p) { return pointerOn(p, false); }, clipPath}},

        // Rooms
        {"IN_SCENE", {upper, [](P p) { return p.scene().Name == p.text; }, sceneName}},
        {"NOT_IN_SCENE", {upper, [](P p) { return p.scene().Name != p.text; }, sceneName}},
        {"PREVIOUS_SCENE",
         {upper, [](P p) { return p.engine.world.PrevScene && p.engine.world.PrevScene->Name == p.text; },
          sceneName}},
        {"IN_SCENE_FAMILY", {upper, [](P p) { return p.scene().SceneFamily == p.text; }, groupName}},
        {"NOT_IN_SCENE_FAMILY", {upper, [](P p) { return p.scene().SceneFamily != p.text; }, groupName}},
        {"FAMILY_CURRENT_SCENE_CALL_INTRO",
         {upper,
          [](P p) {
              // The group's name goes through GetText once more, after having been made
              // upper-case. An unknown group halts only a test build; elsewhere the condition just
              // doesn't hold.
              const SceneGroup* group = p.engine.world.GetSceneGroup(p.meaning(p.text).text());
              if (!group && p.engine.document.testBuild())
                  p.engine.HaltEngine(p.task.describe() +
                                      " names a group of rooms that doesn't exist: " + p.text);
              return group && group->CurrentCallsDelayIntro();
          },
          groupName}},

        // Characters and items
        {"CURCHAR_IS", {plain, isPlayed, figureName}},
        {"CURCHAR_ISNOT", {plain, [](P p) { return !isPlayed(p); }, figureName}},
        {"CURCHAR_IS_VISIBLE", {plain, [](P p) { return p.scene().Personaje.visible(); }}},
        {"CURCHAR_IS_NOT_VISIBLE", {plain, [](P p) { return !p.scene().Personaje.visible(); }}},
        {"CURCHAR_HAS_ITEM",
         {plain,
          [](P p) {
              // The item must still be unused and belong to the figure on screen; having it in the
              // inventory isn't enough.
              const Item* item = p.item();
              return item && item->InInventory && !item->Used && item->Owner == p.scene().Personaje.name();
          },
          itemName}},
        {"CHARACTER_IN_CURSCENE",
         {plain, [](P p) { return p.engine.characters.GetCharacterScene(p.text) == &p.scene(); },
          figureName}},
        {"CHARACTER_NOTIN_CURSCENE",
         {plain,
          [](P p) {
              // A character for whom no room is found fails this word as well as
              // CHARACTER_IN_CURSCENE.
              const Scene* scene = p.engine.characters.GetCharacterScene(p.text);
              return scene && scene != &p.scene();
          },
          figureName}},
        {"CHAR_ORIENTATION", {plain, looksTowards, figureName}},
        {"CHAR_POSITION", {plain, looksTowards, figureName}},
        {"CHAR_IS_WALKING",
         {plain,
          [](P p) {
              const MovieCharacter* character = p.engine.characters.FindMovieCharacter(p.text);
              return character && character->swWalking;
          },
          figureName}},
        {"ORIENTATION_DESIGN", {upper, [](P p) { return facesAsDrawn(p, true); }, itemName}},
        {"NOT_ORIENTATION_DESIGN", {upper, [](P p) { return facesAsDrawn(p, false); }, itemName}},
        {"IS_FROZEN", {upper, [](P p) { return p.item() && p.item()->Frozen; }, itemName}},
        {"ITEM_IN_INVENTORY", {upper, [](P p) { return p.item() && p.item()->InInventory; }, itemName}},
        {"TARGET_ITEM", {plain, [](P p) { return isNamed(p.task.Friend->TargetItem, p.text); }, itemName}},
        {"REAL_TARGET_ITEM",
         {plain, [](P p) { return isNamed(p.engine.inventory.RealTargetItem, p.text); }, itemName}},
        {"INVENTORY_SELECTED_ITEM",
         {plain, [](P p) { return isNamed(p.engine.inventory.ItemDragged, p.text); }, itemName}},
        {"DRAGGED_ITEM", {plain, [](P p) { return isNamed(p.task.Friend->DragItem, p.text); }, itemName}},
        {"HIT_CHAR", {plain, [](P p) { return figureOn(p, true); }, clipPath}},
        {"DONTHIT_CHAR", {plain, [](P p) { return figureOn(p, false); }, clipPath}},
        {"DEPTH_ITEM_GREATER_THAN_CHAR", {plain, [](P p) { return depthOfItem(p) >= figure(p).index(); }}},
        {"DEPTH_ITEM_LESS_THAN_CHAR", {plain, [](P p) { return depthOfItem(p) <= figure(p).index(); }}},

        // What the player may touch
        {"MOUSE_IS_BLOCKED", {plain, anythingBlocked}},
        {"MOUSE_STATE_GLOBAL", {plain, [](P p) { return !p.engine.blocks.MouseStateCharacterMode; }}},
        {"MOUSE_STATE_CHARACTER", {plain, [](P p) { return p.engine.blocks.MouseStateCharacterMode; }}},
        {"MENUSCENE_STATE",
         {plain,
          [](P p) {
              // An argument other than these two words holds in either state.
              if (p.text == "ENABLED") return !p.engine.blocks.MenuSceneBlocked;
              return p.text != "DISABLED" || p.engine.blocks.MenuSceneBlocked;
          }}},
    };
    const auto found = words.find(name);
    return found == words.end() ? nullptr : &found->second;
}

// An unknown word halts the game.
bool holds(Task& task, BranchCase& branch, std::string_view text) {
    Engine& engine = task.engine;
    const size_t at = text.find('@');
    // Without "@", substr takes the whole text, so "ELSE" is found as it stands and gets "" as its
    // argument.
    const Word* word = findWord(text.substr(0, at));
    if (!word) {
        task.Finish();
        engine.HaltEngine(task.describe() + " has an unknown condition: \"" + std::string(text) + "\"");
        return false;
    }
    Value argument(at == text.npos ? "" : text.substr(at + 1));
    const bool expanded = word->argument == Argument::plain || word->argument == Argument::upper;
    const bool upper = word->argument == Argument::upper || word->argument == Argument::upperAsWritten;
    // Replacing comes before upper-casing, so that the replaced text is made upper-case too. For
    // HAVE@key without placeholders, the flag asked for is "KEY".
    if (expanded) argument = engine.names.GetText(argument, &task);
    if (upper) argument = upperCase(argument.text());
    return word->holds({engine, task, branch, argument});
}

bool holds(Task& task, BranchCase& branch) {
    // GameOver is checked even when a piece holds, so that no later piece is tested in a halted
    // game.
    for (const std::string& piece : split(branch.Condition, ';'))
        if (!holds(task, branch, piece) || task.engine.GameOver) return false;
    return true;
}

// The chosen case names no task, so using the item did nothing: react as if nothing accepted it.
void refuseUse(const Task& task) {
    // Acts only if attempts are tracked, this is a start task, the dragged item is still in the
    // inventory and its ID is the name of the task's friend. A friend already waiting in
    // FriendToLunch is kept.
    TaskSlots& tasks = task.engine.tasks;
    const Item* used = task.Friend->DragItem;
    if (task.engine.phrases.TrackAttempts && task.IsStartTask && used && used->InInventory &&
        used->ID == task.Friend->Name && !tasks.FriendToLunch)
        tasks.FriendToLunch = tasks.NoFriendHandle;
}

}  // namespace

// Lets other code ask what a word's argument refers to. No result means the word is unknown, while
// Named::nothing means it is known but its argument names nothing to look up.
std::optional<Named> namedBy(std::string_view word) {
    const Word* known = findWord(word);
    return known ? std::optional(known->named) : std::nullopt;
}

// The cases aren't const because a test may fill in a character's name. The result points into
// `cases`, so it is valid only while that vector stays unchanged. Null means either that no case
// holds or that a test halted the game; GameOver tells which.
const BranchCase* firstThatHolds(Task& task, std::vector<BranchCase>& cases) {
    for (BranchCase& branch : cases) {
        if (holds(task, branch)) return &branch;
        if (task.engine.GameOver) break;
    }
    return nullptr;
}

void RunConditional(Branching& task) {
    const BranchCase* chosen = firstThatHolds(task, task.Conditions);
    // A test has halted the game and reported why, so no task is started and no second message
    // follows.
    if (task.engine.GameOver) return;
    if (chosen) {
        task.startTaskByName(chosen->Target);
        // A target that the friend doesn't have is allowed: it is how a case says that nothing
        // happens.
        if (!task.Friend->findTask(chosen->Target)) refuseUse(task);
    }
    task.Finish();
    // A list of cases must cover every situation, for example by ending with ELSE; falling through
    // all of them halts the game.
    if (!chosen) task.engine.HaltEngine("no condition holds in " + task.describe());
}
