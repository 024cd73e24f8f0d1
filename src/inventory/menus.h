#pragma once

#include <string>

#include "stage/clip.h"

class Engine;
struct Item;
struct Task;

// The verb menu of things in the room, and the menu of carried things.
class Menus {
public:
    explicit Menus(Engine& game) : engine(game) {}

    // The task ends when the player has chosen, or wants nothing after all.
    void OpenSceneMenu(Item* item, Task& task);
    void OpenInventoryMenu(Task& task);
    void FinishOpenMenus();
    void FinishInventoryMenu();
    void HideMenuScene();
    void HideMenuInv();
    std::string FacingToward(Clip character, Clip target);

    Engine& engine;
};
