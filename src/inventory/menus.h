#pragma once

#include "stage/clip.h"

class Engine;
struct Item;
struct OfferingOptions;
struct OfferingVerbs;
struct Task;

// The verb menu of items in the room, and the menu of carried items. Each shows while its task runs.
class Menus {
public:
    explicit Menus(Engine& game) : engine(game) {}

    // The task ends when the player chooses an option or closes the menu.
    void OpenSceneMenu(OfferingVerbs& task);
    void OpenInventoryMenu(OfferingOptions& task);
    void ChooseVerb(Clip icon);
    void ChooseMenuOption(Clip option);

    bool isOpen() const { return bool(openTask()); }
    void Close();
    bool closeUnless(Point onMenu);  // true: it was open, and the point lies outside it
    Item* OfferedForUse() const;     // the carried item whose menu is open, if one of its lines is "Use"
    void FinishInventoryMenu();
    void HideMenuScene();
    void HideMenuInv();

    Engine& engine;

private:
    Task* openTask() const;
    void showOverBox(Clip menu, int box);  // in the publisher's edition
    void lookAt(const Item& thing);
};
