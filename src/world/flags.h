#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "engine/list.h"

class Engine;
struct Item;
struct MovieCharacter;

// The flags that record the story's progress, and the parts of items and characters that depend on them.
class Flags {
public:
    explicit Flags(Engine& game) : engine(game) {}

    // A flag that switches a watcher on or off only does that, and is not stored.
    void SetFlag(const std::string& name);
    void ClearFlag(std::string_view name);
    bool HasFlag(std::string_view name) const;
    void SetFlags(std::string_view names);  // joined by ";"
    void ClearFlags(std::string_view names);
    // HAVE@ or DONTHAVE@ and a flag, several joined by ";"; other words count as true.
    bool TestFlagConditions(std::string_view conditions) const;

    // All items and characters with parts that depend on the story; without `force`, only playing ones.
    void RefreshVisibility(bool force);
    void RefreshScene();  // those in the current room
    void InitialVisibility();

    void RegisterItemVisualRules(Item* item);
    void RegisterCharacterVisualRules(MovieCharacter* character);
    std::string DumpActions() const;  // for the bug report

    Engine& engine;
    std::vector<std::string> Actions;  // the flags that are set, in the order of setting
    List<Item*> ConditionItems;
    List<MovieCharacter*> ConditionCharacters;
};
