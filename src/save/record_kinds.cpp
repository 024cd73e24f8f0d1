#include "save/record_kinds.h"

#include <algorithm>
#include <numeric>

#include "characters/characters.h"
#include "characters/sort_rule.h"
#include "dialogs/block_admin.h"
#include "dialogs/tips.h"
#include "dialogs/voices.h"
#include "engine/engine.h"
#include "inventory/inventario.h"
#include "save/saved_kinds.h"
#include "shell/minigames.h"
#include "tasks/task.h"
#include "tasks/task_slots.h"
#include "world/music.h"
#include "world/world.h"

namespace {

// Tasks are many, and mostly at rest. What counts is who runs, who watches, and whose sound is heard.
std::vector<int> tasksAtWork(Engine& engine) {
    std::vector<int> numbers;
    const auto add = [&](const Task* task) { numbers.push_back(task->Index); };
    const auto addFriend = [&](const Friend* record) { std::ranges::for_each(record->Tasks, add); };
    if (engine.tasks.curFlowFriend) addFriend(engine.tasks.curFlowFriend);
    std::ranges::for_each(engine.tasks.FreeFlows, addFriend);
    for (const Scene* scene : engine.world.Scenes) std::ranges::for_each(scene->EventTasks, add);
    for (const Task* task : engine.music.SoundTasks)
        if (task->PlayingSound) add(task);
    std::ranges::sort(numbers);
    numbers.erase(std::ranges::unique(numbers).begin(), numbers.end());
    return numbers;
}

// Of which there is one.
template <auto owner>
constexpr RecordKind single(std::string_view name, std::string_view section) {
    return {.name = name,
            .section = section,
            .saved = [](Engine&) { return std::vector{1}; },
            .fields = [](Engine& engine, int, SavedFields& visit) { savedFields(owner(engine), visit); },
            .has = [](Engine&, int number) { return number == 1; },
            .whole = true};
}

template <auto all>
constexpr RecordKind listed(RecordKind kind) {
    using Record = std::remove_pointer_t<std::remove_cvref_t<decltype(all(std::declval<Engine&>())[1])>>;
    if (!kind.saved)
        kind.saved = [](Engine& engine) {
            std::vector<int> numbers(all(engine).count());
            std::iota(numbers.begin(), numbers.end(), 1);
            return numbers;
        };
    kind.fields = [](Engine& engine, int number, SavedFields& visit) {
        savedFields(*all(engine)[number], visit);
    };
    kind.has = [](Engine& engine, int number) { return all(engine).has(number); };
    kind.value = [](Engine& engine, int number) { return Value(all(engine)[number]); };
    kind.numberOf = [](const Value& value) {
        const Record* record = value.record<Record>();
        return record ? record->Index : 0;
    };
    return kind;
}

constexpr RecordKind kinds[] = {
    single<[](Engine& engine) -> Engine& { return engine; }>("ENGINE", "Engine.txt"),
    single<[](Engine& engine) -> Inventario& { return engine.inventory; }>("INVENTARIO", "Inventario.txt"),
    single<[](Engine& engine) -> BlockAdmin& { return engine.DialogManager; }>("BLOCK_ADMIN",
                                                                               "BlockAdmin.txt"),
    single<[](Engine& engine) -> Tips& { return engine.tips; }>("TIPS", "Tips.txt"),
    listed < [](Engine& engine) -> auto& {return engine.world.Scenes;
}  // namespace
> ({.name = "SCENE",
    .section = "Scenes.txt",
    .letter = 'E',
    .idTable = "scenes_id.txt",
    .ids = [](Engine& engine) { return engine.world.SceneIds; }}),
    listed < [](Engine& engine) -> auto& {
    return engine.world.Items;
}
> ({.name = "ITEM",
    .section = "Items.txt",
    .letter = 'I',
    .idTable = "items_id.txt",
    .ids = [](Engine& engine) { return engine.world.ItemIds; }}),
    listed < [](Engine& engine) -> auto& {
    return engine.world.Friends;
}
> ({.name = "FRIEND",
    .section = "Friends.txt",
    .letter = 'F',
    .idTable = "friends_id.txt",
    .owners = "I",
    .ids = [](Engine& engine) { return engine.world.FriendIds; }}),
    listed < [](Engine& engine) -> auto& {
    return engine.world.Tasks;
}
> ({.name = "TASK",
    .section = "Tasks.txt",
    .letter = 'T',
    .idTable = "tasks_id.txt",
    .owners = "IF",
    .ids = [](Engine& engine) { return engine.world.TaskIds; },
    .saved = tasksAtWork,
    .whole = true}),
    listed < [](Engine& engine) -> auto& {
    return engine.world.SortRules;
}
> ({.name = "SORT_RULE",
    .section = "SortRules.txt",
    .letter = 'L',
    .idTable = "sort_rules_id.txt",
    .owners = "E",
    .ids = [](Engine& engine) { return engine.world.SortRuleIds; }}),
    listed < [](Engine& engine) -> auto& {
    return engine.characters.MovieCharacters;
}
> ({.name = "MOVIE_CHARACTER",
    .section = "MovieCharacters.txt",
    .letter = 'O',
    .idTable = "movie_characters_id.txt",
    .ids = [](Engine& engine) { return engine.characters.MovieCharacterIds; }}),
    listed < [](Engine& engine) -> auto& {
    return engine.world.SceneGroups;
}
> ({.name = "SCENE_GROUP",
    .section = "SceneGroups.txt",
    .letter = 'Z',
    .idTable = "scene_groups_id.txt",
    .ids = [](Engine& engine) { return engine.world.SceneGroupIds; }}),
    listed < [](Engine& engine) -> auto& {
    return engine.DialogManager.Blocks;
}
> ({.name = "BLOCK",
    .section = "Blocks.txt",
    .letter = 'K',
    .idTable = "blocks_id.txt",
    .ids = [](Engine& engine) { return engine.DialogManager.BlockIds.substr(1); }}),
    listed < [](Engine& engine) -> auto& {
    return engine.voices.all;
}
> ({.name = "VOICE",
    .section = "Voices.txt",
    .letter = 'V',
    .idTable = "voices_id.txt",
    .ids = [](Engine& engine) { return engine.voices.Ids(); }}),
    listed < [](Engine& engine) -> auto& {
    return engine.minigames.all;
}
> ({.name = "MINI_GAME",
    .section = "Minigames.txt",
    .letter = 'G',
    .idTable = "mini_games_id.txt",
    .ids = [](Engine& engine) { return engine.minigames.MinigameIds; }}),
}
;

}  // namespace

const std::span<const RecordKind> recordKinds = kinds;
