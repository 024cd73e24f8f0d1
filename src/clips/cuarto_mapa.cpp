#include <string>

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
    return rules;
}
