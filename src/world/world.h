#pragma once

#include <source_location>
#include <string>
#include <string_view>
#include <unordered_map>
#include <vector>

#include "engine/list.h"
#include "stage/clip.h"
#include "world/conditions.h"
#include "world/friend.h"
#include "world/item.h"
#include "world/scene.h"
#include "world/scene_group.h"

class Engine;
struct SortRule;
struct Task;

// Everything that room scripts build, and lookup by name. Filled while the world is loaded; nothing is ever
// removed. The name of each new record is also added to an id table, which is needed to read saved games.
class World {
public:
    explicit World(Engine& engine);
    ~World();

    // --- scenes
    // Null without a clip, or if there is a scene of that name.
    Scene* CreateScene(const std::string& name, Clip movie, const std::string& music, double volume = 1);
    Scene* GetScene(std::string_view name);  // "CURRENT_SCENE" is the current one

    // --- items
    // `movie`: name of a clip in the current scene, or "" for an item without one. Null if the clip or the
    // name is taken.
    Item* AddItem(std::string_view movie, std::string_view name, std::string kind, std::string text = {},
                  std::source_location at = std::source_location::current());
    // "CURRENT_CHARACTER" (or "MAIN"); with a task also "TARGET" and "DRAGGED_ITEM" of its friend; else an
    // ID, or a variable that holds one. Finds nothing before the load has built its index.
    Item* GetItem(const Value& name, Task* task = nullptr);
    Item* FindItemByName(std::string_view id);  // by its exact ID, start items included
    void indexItem(Item* item);                 // GetItem finds it from now on

    // Has the player collected all items of this family? False if it has none.
    bool IsFamilyComplete(std::string_view family) const;

    // --- rooms that belong together for a character
    void AddSceneGroup(const std::string& group, std::string scene, std::string character,
                       bool callIntro = false);
    SceneGroup* GetSceneGroup(std::string_view id);
    SceneGroup* FindSceneGroupOfScene(std::string_view scene);
    SceneGroup* FindSceneGroupOfCharacterScene(std::string_view character, std::string_view scene);

    Engine& engine;

    // --- the current scene, and a change under way
    Scene* curScene = nullptr;  // while the world is built: the one that AddItem fills
    Scene* PrevScene = nullptr;
    Scene* ActivatedScene = nullptr;  // where the character activated last is
    std::string LastSceneGroupUsed;
    std::string StartSceneName;  // where a new game begins

    // --- all there is
    Records<Scene> Scenes;
    Records<Item> Items;
    Records<Friend> Friends;
    Records<Task> Tasks;
    Records<SortRule> SortRules;
    Records<SceneGroup> SceneGroups;

    // --- id tables: one entry and "|" for each record, in the order of their numbers
    std::string SceneIds, ItemIds, FriendIds, TaskIds, SortRuleIds, SceneGroupIds;

    // Names in room scripts that refer to nothing. The game ignores them; the check of the content lists
    // them.
    struct LooseEnd {
        std::source_location at;
        std::string what;
    };
    std::vector<LooseEnd> looseEnds;

    bool AnyItemAdded = false;
    Task* DoubleStartTask = nullptr;  // a second one for the same friend: a mistake that ends the load

private:
    std::unordered_map<std::string, Item*> itemIndex;
};
