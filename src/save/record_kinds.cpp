/*
 * Describes the kinds of record in a saved game as a table of plain data and function pointers, so
 * that the saving code can handle them all alike. Kinds with one record are built by single, those
 * kept in a numbered list by listed, which derives the functions from an accessor for that list.
 * SaveCodec goes through the table to write references to records, to save their names and to find
 * their present numbers after a load. Because it does so from top to bottom, the order of the
 * entries matters.
 */
#include "save/record_kinds.h"

#include <algorithm>
#include <numeric>

#include "characters/characters.h"
#include "characters/sort_rule.h"
#include "dialogs/block_admin.h"
#include "dialogs/phrases.h"
#include "dialogs/tips.h"
#include "dialogs/voices.h"
#include "engine/engine.h"
#include "inventory/inventario.h"
#include "save/engine_saved.h"
#include "shell/minigames.h"
#include "tasks/kinds.h"
#include "tasks/task_slots.h"
#include "world/music.h"
#include "world/world.h"

namespace {

// Most tasks are idle. Those saved belong to running friends, are watchers, or have a sound playing.
std::vector<int> tasksAtWork(Engine& engine) {
    // The same task can be reached in several ways, for instance as a sound that belongs to a
    // running friend, so numbers may come in twice here.
    std::vector<int> numbers;
    const auto add = [&](const Task* task) { numbers.push_back(task->Index); };
    const auto addFriend = [&](const Friend* record) { std::ranges::for_each(record->Tasks, add); };
    if (engine.tasks.curFlowFriend) addFriend(engine.tasks.curFlowFriend);
    std::ranges::for_each(engine.tasks.FreeFlows, addFriend);
    // The event tasks of all rooms are taken, not only those of the current one.
    for (const Scene* scene : engine.world.Scenes) std::ranges::for_each(scene->EventTasks, add);
    for (const PlayingSounds* task : engine.music.SoundTasks)
        if (task->PlayingSound) add(task);
    // unique removes only neighbours that are equal, so sorting has to come first: 7, 3, 7 becomes
    // 3, 7, 7 and then 3, 7.
    std::ranges::sort(numbers);
    numbers.erase(std::ranges::unique(numbers).begin(), numbers.end());
    return numbers;
}

// A kind with only one record.
template <auto owner>
constexpr RecordKind single(std::string_view name, std::string_view section) {
    // The one record has number 1. Letter, ids, value and numberOf keep their defaults, so no
    // value can refer to such a record and no table of names is written for it. The type that
    // owner returns selects the savedFields to be called.
    return {.name = name,
            .section = section,
            .saved = [](Engine&) { return std::vector{1}; },
            .fields = [](Engine& engine, int, SavedFields& visit) { savedFields(owner(engine), visit); },
            .has = [](Engine&, int number) { return number == 1; },
            .whole = true};
}

// Completes an entry with the functions that follow from its list. The accessor is a template
// argument, so the lambdas capture nothing and can be stored as function pointers in a constexpr
// table.
template <auto all>
constexpr RecordKind listed(RecordKind kind) {
    using Record = std::remove_pointer_t<std::remove_cvref_t<decltype(all(std::declval<Engine&>())[1])>>;
    // Members left out of an entry's initializer are null. TASK brings its own function, which
    // must not be replaced here.
    if (!kind.saved)
        kind.saved = [](Engine& engine) {
            // Numbers start at 1, since 0 means no record: a list of three gives 1, 2, 3, an empty
            // one nothing.
            std::vector<int> numbers(all(engine).count());
            std::iota(numbers.begin(), numbers.end(), 1);
            return numbers;
        };
    // Dereferences the record at once, so the number must be one that the list has.
    kind.fields = [](Engine& engine, int number, SavedFields& visit) {
        savedFields(*all(engine)[number], visit);
    };
    kind.has = [](Engine& engine, int number) { return all(engine).has(number); };
    kind.value = [](Engine& engine, int number) { return Value(all(engine)[number]); };
    // Value tells whether it holds a Record of this type; for another type the pointer is null and
    // the answer 0. encodeOne relies on that when it asks one kind after the other.
    kind.numberOf = [](const Value& value) {
        const Record* record = value.record<Record>();
        return record ? record->Index : 0;
    };
    return kind;
}

// --- where the records are kept

Engine& game(Engine& engine) { return engine; }
auto& bar(Engine& engine) { return engine.inventory; }
auto& conversations(Engine& engine) { return engine.DialogManager; }
auto& tips(Engine& engine) { return engine.tips; }
auto& phrases(Engine& engine) { return engine.phrases; }

// These accessors return references to the engine's own lists, so fields restored through them
// change the game itself and not a copy.
auto& scenes(Engine& engine) { return engine.world.Scenes; }
auto& items(Engine& engine) { return engine.world.Items; }
auto& friends(Engine& engine) { return engine.world.Friends; }
auto& tasks(Engine& engine) { return engine.world.Tasks; }
auto& sortRules(Engine& engine) { return engine.world.SortRules; }
auto& figures(Engine& engine) { return engine.characters.MovieCharacters; }
auto& sceneGroups(Engine& engine) { return engine.world.SceneGroups; }
auto& blocks(Engine& engine) { return engine.DialogManager.Blocks; }
auto& voices(Engine& engine) { return engine.voices.all; }
auto& minigames(Engine& engine) { return engine.minigames.all; }

// ReadIdTables fills the numbers in this order, and names with owners are translated by the
// numbers already filled. If TASK came before ITEM or FRIEND, no saved task would be found again.
// Each letter must be unique and differ from A, B, M, N, S and U, which mark other values. The
// initializers must follow the order of the members in RecordKind. The names of a table start with
// record 1, hence the first character of BlockIds is cut off.
constexpr RecordKind kinds[] = {
    single<game>("ENGINE", "Engine.txt"),
    single<bar>("INVENTARIO", "Inventario.txt"),
    single<conversations>("BLOCK_ADMIN", "BlockAdmin.txt"),
    single<tips>("TIPS", "Tips.txt"),
    single<phrases>("PHRASES", "Phrases.txt"),
    listed<scenes>({.name = "SCENE",
                    .section = "Scenes.txt",
                    .letter = 'E',
                    .idTable = "scenes_id.txt",
                    .ids = [](Engine& engine) { return engine.world.SceneIds; }}),
    listed<items>({.name = "ITEM",
                   .section = "Items.txt",
                   .letter = 'I',
                   .idTable = "items_id.txt",
                   .ids = [](Engine& engine) { return engine.world.ItemIds; }}),
    listed<friends>({.name = "FRIEND",
                     .section = "Friends.txt",
                     .letter = 'F',
                     .idTable = "friends_id.txt",
                     .owners = "I",
                     .ids = [](Engine& engine) { return engine.world.FriendIds; }}),
    listed<tasks>({.name = "TASK",
                   .section = "Tasks.txt",
                   .letter = 'T',
                   .idTable = "tasks_id.txt",
                   .owners = "IF",
                   .ids = [](Engine& engine) { return engine.world.TaskIds; },
                   .saved = tasksAtWork,
                   .whole = true}),
    listed<sortRules>({.name = "SORT_RULE",
                       .section = "SortRules.txt",
                       .letter = 'L',
                       .idTable = "sort_rules_id.txt",
                       .owners = "E",
                       .ids = [](Engine& engine) { return engine.world.SortRuleIds; }}),
    listed<figures>({.name = "MOVIE_CHARACTER",
                     .section = "MovieCharacters.txt",
                     .letter = 'O',
                     .idTable = "movie_characters_id.txt",
                     .ids = [](Engine& engine) { return engine.characters.MovieCharacterIds; }}),
    listed<sceneGroups>({.name = "SCENE_GROUP",
                         .section = "SceneGroups.txt",
                         .letter = 'Z',
                         .idTable = "scene_groups_id.txt",
                         .ids = [](Engine& engine) { return engine.world.SceneGroupIds; }}),
    listed<blocks>({.name = "BLOCK",
                    .section = "Blocks.txt",
                    .letter = 'K',
                    .idTable = "blocks_id.txt",
                    .ids = [](Engine& engine) { return engine.DialogManager.BlockIds.substr(1); }}),
    listed<voices>({.name = "VOICE",
                    .section = "Voices.txt",
                    .letter = 'V',
                    .idTable = "voices_id.txt",
                    .ids = [](Engine& engine) { return engine.voices.Ids(); }}),
    listed<minigames>({.name = "MINI_GAME",
                       .section = "Minigames.txt",
                       .letter = 'G',
                       .idTable = "mini_games_id.txt",
                       .ids = [](Engine& engine) { return engine.minigames.MinigameIds; }}),
};

}  // namespace

// Only a view: the array above has static storage, so the span stays valid as long as the program
// runs.
const std::span<const RecordKind> recordKinds = kinds;
