#pragma once

#include <array>
#include <string>
#include <string_view>
#include <unordered_map>
#include <unordered_set>
#include <utility>
#include <vector>

#include "save/save_codec.h"
#include "stage/clip.h"

class Engine;
class SlotFile;

// The state of all clips, in the rooms and over them: frames, places, visibility, and properties that the
// game has set. Only what has changed since the world was built is saved, so everything else looks as it is
// drawn now.
class SavedClips {
public:
    explicit SavedClips(const SaveCodec& with) : codec(with) {}

    void RememberBuilt();  // before play begins
    void Write(SlotFile& slot) const;
    void Read(const SlotFile& slot);  // clips that were playing play on
    std::vector<Clip> endedClips;     // they played an animation that no longer exists

private:
    struct State {
        int frame = 1;
        bool playing = false;
        Clip::Written written;
        std::array<double, 5> place = {0, 0, 1, 1, 0};  // x, y, both scales, rotation
        double alpha = 1;
        bool visible = true;
        std::string text;
        Clip mask;
        std::vector<std::pair<std::string, Value>> properties;  // set only for the state as built
    };
    static State stateOf(Clip clip, bool playing);
    void remember(Clip clip);
    using Playing = std::unordered_set<const Node*>;
    void write(Clip clip, const std::string& path, bool parentMoved, const Playing& playing,
               std::string& lines) const;
    template <class Save>
    static void saveLook(const State& now, const State& was, bool all, const Save& save);
    Clip find(std::string_view path) const;
    void readLook(Clip clip, std::string_view name, std::string_view text);

    const SaveCodec& codec;
    std::unordered_map<const Node*, State> built;              // all clips that existed then
    std::unordered_map<const Node*, std::vector<Clip>> order;  // the clips in a room, lowest first
};
