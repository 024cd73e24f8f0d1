#pragma once

#include <string>
#include <string_view>

#include "engine/list.h"

class Engine;
class SavedFields;

// A group of rooms for one character ("family"), which remembers where that character was last.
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
    std::string CurrentScene;
};

void savedFields(SceneGroup& group, SavedFields& visit);
