#include <algorithm>
#include <string>
#include <vector>

#include "clips/clips.h"

// The map. For each of these rooms it has a marker, which shows that the hero has come from there.

static constexpr const char* rooms[] = {
    "Aspiradora",  "Circo",         "Computadora", "DespuesPikachu", "Doctor",        "Dummy",
    "Dummy2",      "Eyeless",       "Ganador",     "Herobrine",      "Inicio",        "Jack",
    "Lavender",    "Link",          "Mouse",       "Pikachu",        "PrevioEyeless", "PrevioMascara",
    "PrevioMouse", "PrevioPikachu", "PrevioRake",  "PrevioSonic",    "Rake",          "Raton",
    "SkullKid",    "Sonic",         "Teletubie",   "Zalgo",          "Zorrito",
};

ClipClass CuartoMapaClip(Engine&, Clip map) {
    ClipClass rules;
    // Nothing on it moves until the game sets it going.
    rules.frames["1"] = [map] {
        for (Clip child : map.children())
            if (child.kind() == Clip::Kind::clip) child.goTo(1, Then::stop);
    };
    rules.functions["HideRoomMarkers"] = [map] {
        for (const char* room : rooms) map.child(std::string("mc") + room).hide();
    };
    // Corvask has counted every monster as a win for himself. Each one that is crossed out is the hero's.
    rules.functions["CountScore"] = [map] {
        const std::vector<Clip> clips = map.children();
        const auto beaten = std::ranges::count_if(
            clips, [](Clip clip) { return clip.name().starts_with("mcEquis") && clip.visible(); });
        map.child("mcMarcador").goTo(1 + int(beaten), Then::stop);
    };
    return rules;
}
