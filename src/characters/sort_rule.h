#pragma once

#include <string>
#include <string_view>

#include "engine/list.h"

class Engine;
class SavedFields;
struct Item;
struct Scene;

// Things of a room that keep their drawing order among themselves, the frontmost first.
struct SortRule {
    SortRule(Engine& game, std::string name, ::Scene* scene)
        : engine(game), Name(std::move(name)), Scene(scene) {}

    void AddItem(std::string_view id);  // nothing happens without such a thing in the room
    void SetEnabled(bool on);
    void Process();

    Engine& engine;
    int Index = 0;  // in the list of all rules
    std::string Name;
    ::Scene* Scene;
    List<Item*> Items;

    bool Enabled = true;
    bool HasFrontCompuesto = false;  // for saved games only
    bool Strict = true;              // if one of them relates to a walking figure, all do
    bool ProcessAllItems = false;    // the same among several figures

private:
    void claim(Item& item);
};

void savedFields(SortRule& rule, SavedFields& visit);
