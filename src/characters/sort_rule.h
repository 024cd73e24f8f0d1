#pragma once

#include <string>
#include <string_view>

#include "engine/list.h"

class Engine;
class SavedFields;
struct Item;
struct Scene;

// Items of a room that keep their drawing order among themselves, the frontmost first.
struct SortRule {
    SortRule(Engine& game, std::string name, ::Scene* scene)
        : engine(game), Name(std::move(name)), Scene(scene) {}

    void AddItem(std::string_view id);  // does nothing if the room has no such item
    void SetEnabled(bool on);
    void Process();

    Engine& engine;
    int Index = 0;  // in the list of all rules
    std::string Name;
    ::Scene* Scene;
    List<Item*> Items;

    bool Enabled = true;
    bool HasFrontCompuesto = false;  // for saved games only
    bool Strict = true;              // if a walking character affects one item, it affects all
    bool ProcessAllItems = false;    // the same in rooms with several characters

private:
    void claim(Item& item);
};

void savedFields(SortRule& rule, SavedFields& visit);
