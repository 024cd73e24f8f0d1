#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "stage/clip.h"
#include "world/list.h"

class Engine;
class SavedFields;
struct Friend;
struct Item;
struct Scene;

// The parts of a condition text: KIND@NAME, several joined by ";"; a bare name means HAVE@NAME.
struct ConditionTerm {
    std::string Kind, Name, Operator, Value;
};
std::vector<ConditionTerm> ParseCondition(std::string_view text);

// A clip inside an item or figure that shows only while a condition on the story holds.
struct VisibilityCondition {
    VisibilityCondition(std::string path, std::string_view condition)
        : MoviePath(std::move(path)), Conditions(ParseCondition(condition)) {}

    // `owner`: the clip whose mirroring counts, if any.
    bool CheckCondition(Engine& engine, Clip owner) const;

    std::string MoviePath;  // from the clip of the item or figure
    std::vector<ConditionTerm> Conditions;
};

// A friend of one item that handles another one being used on it; kept by the one that is used.
struct InteractionLink {
    Item* TargetItem;
    Item* DragItem;
    ::Friend* LinkFriend;
};

// Rooms that belong together for a figure ("family"); it remembers where that figure was last.
struct SceneGroup {
    struct Member {
        std::string Scene, Character;
        bool CallDelayIntro = false;  // the intro of that room is still to come
    };

    void CreateScene(std::string scene, std::string character, bool callIntro = false);
    bool HasScene(std::string_view scene) const;
    bool CallsDelayIntro(std::string_view scene) const;
    bool CurrentCallsDelayIntro() const { return CallsDelayIntro(CurrentScene); }
    void CancelDelayIntro(std::string_view scene);
    void setGroupCurrentScene(Engine& engine, std::string_view scene);

    std::string ID;
    int Index = 0;
    List<Member> Members;
    std::string CurrentScene, PreviousScene;
};

void savedFields(SceneGroup& group, SavedFields& visit);
