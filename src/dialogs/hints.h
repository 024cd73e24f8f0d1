#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "engine/list.h"
#include "stage/clip.h"

class Engine;
struct Item;
struct Scene;

// What to do next, for players who are stuck: a list of steps, each done when the flag of its name is set.
class Hints {
public:
    struct Hint {
        std::string Name;
        std::string Condition;  // flag that also marks it done; "IN_INVENTORY@ITEM": carrying that item
        std::string AlsoSeen;   // hints that the same advert pays for, joined by ";"
        std::vector<List<std::string>> Pages;  // its texts, each in all languages: a nudge, then what to do
        std::string Room;                      // where the step is done; "": in the bar, or all over the map
        std::string Thing;                     // the items that it needs, joined by ";"
        int Page = 0;                          // text and picture shown last, from 1
    };

    explicit Hints(Engine& game) : engine(game) {}

    // The number of a hint is the frame of its picture, so the order of the calls matters. If a hint has
    // several pictures, they are the frames of the lowest clip there. With a single frame, all share it.
    void AddHint(std::string name, std::string condition = {}, std::vector<List<std::string>> pages = {},
                 std::string alsoSeen = {}, std::string room = {}, std::string thing = {});
    int HintIndex(std::string_view name) const;  // 0: there is none
    void FindCurrentHint();                      // the first step that isn't done
    void ShowHint();                             // opens the window with the next page of the current hint
    void HideHint();
    void MarkInventoryHints();                // steps that are done by carrying something stay done
    void RememberDefeat(const Scene& where);  // until any step is done: it may have been the revenge

    Engine& engine;
    List<Hint> all;
    // What the first page says before its nudge, in all languages: the player is in the room of the step or
    // has lost there, or has lost in another one.
    List<std::string> RightPlace, NotThereYet;
    int CurrentHint = 0;
    bool IsHintButtonVisible = false;  // in play

private:
    std::string lostIn;
    int lostAfter = 0;  // the steps done by then

    std::string aboutThePlace(const Hint& hint) const;
    bool conditionHolds(const Hint& hint) const;
    bool isDone(const Hint& hint) const;
    int stepsDone() const;
    bool drawWay(const Hint& hint, Clip scrap);
    void drawThing(Item& thing, Clip place);
};
