#include <algorithm>
#include <string>
#include <vector>

#include "clips/clips.h"

ClipClass CuartoMapaClip(Engine&, Clip map) {
    ClipClass rules;
    // Nothing on the map moves until the game starts it.
    rules.frames["1"] = [map] {
        for (Clip child : map.children())
            if (child.kind() == Clip::Kind::clip) child.goTo(1, Then::stop);
    };
    // At first every monster counts as a win for Corvask. Each one that is crossed out counts for the hero.
    rules.functions["CountScore"] = [map] {
        const std::vector<Clip> clips = map.children();
        const auto beaten = std::ranges::count_if(
            clips, [](Clip clip) { return clip.name().starts_with("mcEquis") && clip.visible(); });
        map.child("mcMarcador").goTo(1 + int(beaten), Then::stop);
    };
    return rules;
}
