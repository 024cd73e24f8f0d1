/*
 * Ties the game together in one Engine::Setup: a table from scene names to the functions that fill
 * the scenes, a function for the characters and one for the hints. Calling wendral builds nothing
 * yet; it hands over function pointers and the start scene. SetUpCharacters later reads the start
 * scene back from the engine and decides by it where the world and the hero begin.
 */
#include "rooms/rooms.h"

#include "characters/characters.h"
#include "rooms/script.h"

// A new room: write its function in a file of its own, declare it here and name it in the table.
void CuartoInicio(RoomScript& room);
void CuartoCalle(RoomScript& room);
void CuartoLeyenda(RoomScript& room);
void CuartoMouse(RoomScript& room);
void CuartoPrevioMouse(RoomScript& room);
void CuartoHerobrine(RoomScript& room);
void CuartoJack(RoomScript& room);
void CuartoPrevioPikachu(RoomScript& room);
void CuartoDespuesPikachu(RoomScript& room);
void CuartoPikachu(RoomScript& room);
void CuartoSonic(RoomScript& room);
void CuartoPrevioSonic(RoomScript& room);
void CuartoCirco(RoomScript& room);
void CuartoSkullKid(RoomScript& room);
void CuartoNotas(RoomScript& room);
void CuartoDoctor(RoomScript& room);
void CuartoPrevioEyeless(RoomScript& room);
void CuartoEyeless(RoomScript& room);
void CuartoDummy(RoomScript& room);
void CuartoTeletubie(RoomScript& room);
void CuartoAspiradora(RoomScript& room);
void CuartoRaton(RoomScript& room);
void CuartoDummy2(RoomScript& room);
void CuartoPrevioRake(RoomScript& room);
void CuartoRake(RoomScript& room);
void CuartoZorrito(RoomScript& room);
void CuartoGanador(RoomScript& room);
void CuartoLavender(RoomScript& room);
void CuartoComputadora(RoomScript& room);
void CuartoLink(RoomScript& room);
void CuartoPrevioMascara(RoomScript& room);
void CuartoZalgo(RoomScript& room);
void CuartoFinal(RoomScript& room);
void CuartoVude(RoomScript& room);
void CuartoMapa(RoomScript& room);

void UselessUses(RoomScript& room);       // in any room
void AlmostUsefulUses(RoomScript& room);  // after all items are made
void UsesInAllRooms(RoomScript& room);    // likewise
void AddHints(Engine& engine);            // hints.cpp

namespace {
// Makes one plain function out of one or more scripts, so that the table can hold its address.
// Scripts of one pack share a single RoomScript, and they have to: its constructor adds the items
// STARTGAME and DELAY_ plus the scene's name, and a second one on the same scene would add them
// again and halt the engine.
template <void (*... scripts)(RoomScript&)>
void build(Engine& engine) {
    // Takes world.curScene as its scene, so the right scene must be current before this runs. The
    // fold below calls the scripts from left to right.
    RoomScript room(engine);
    (scripts(room), ...);
}

// CUARTO_MAPA stays last, because its two extra scripts need the items of the other rooms; a new
// row goes above it.
constexpr Room rooms[] = {
    {"CUARTO_INICIO", build<CuartoInicio, UselessUses>},
    {"CUARTO_CALLE", build<CuartoCalle>},
    {"CUARTO_LEYENDA", build<CuartoLeyenda>},
    {"CUARTO_MOUSE", build<CuartoMouse>},
    {"CUARTO_PREVIO_MOUSE", build<CuartoPrevioMouse>},
    {"CUARTO_HEROBRINE", build<CuartoHerobrine>},
    {"CUARTO_JACK", build<CuartoJack>},
    {"CUARTO_COMPUTADORA", build<CuartoComputadora>},
    {"CUARTO_PREVIO_PIKACHU", build<CuartoPrevioPikachu>},
    {"CUARTO_DESPUES_PIKACHU", build<CuartoDespuesPikachu>},
    {"CUARTO_PIKACHU", build<CuartoPikachu>},
    {"CUARTO_TELETUBIE", build<CuartoTeletubie>},
    {"CUARTO_ASPIRADORA", build<CuartoAspiradora>},
    {"CUARTO_SONIC", build<CuartoSonic>},
    {"CUARTO_PREVIO_SONIC", build<CuartoPrevioSonic>},
    {"CUARTO_CIRCO", build<CuartoCirco>},
    {"CUARTO_LINK", build<CuartoLink>},
    {"CUARTO_PREVIO_MASCARA", build<CuartoPrevioMascara>},
    {"CUARTO_SKULL_KID", build<CuartoSkullKid>},
    {"CUARTO_NOTAS", build<CuartoNotas>, ""},
    {"CUARTO_LAVENDER", build<CuartoLavender>},
    {"CUARTO_DOCTOR", build<CuartoDoctor>},
    {"CUARTO_RATON", build<CuartoRaton>},
    {"CUARTO_ZALGO", build<CuartoZalgo>},
    {"CUARTO_PREVIO_RAKE", build<CuartoPrevioRake>},
    {"CUARTO_RAKE", build<CuartoRake>},
    {"CUARTO_PREVIO_EYELESS", build<CuartoPrevioEyeless>},
    {"CUARTO_EYELESS", build<CuartoEyeless>},
    {"CUARTO_DUMMY", build<CuartoDummy>},
    {"CUARTO_GANADOR", build<CuartoGanador>},
    {"CUARTO_DUMMY2", build<CuartoDummy2>},
    {"CUARTO_ZORRITO", build<CuartoZorrito>},
    {"CUARTO_FINAL", build<CuartoFinal>},
    {"CUARTO_VUDE", build<CuartoVude>, "intro_shooter"},
    {"CUARTO_MAPA", build<CuartoMapa, AlmostUsefulUses, UsesInAllRooms>},
};

// The home rooms of the characters. The hero's home is a room that he reaches later: until the opening brings him in,
// the player controls nobody.
void SetUpCharacters(Engine& engine) {
    // The scenes must exist by now, since the result of GetScene is used below without a test for
    // null.
    const std::string& startScene = engine.setup.startScene;
    // With an empty start scene the world opens in CUARTO_CALLE while the hero waits in
    // CUARTO_DOCTOR. With "CUARTO_RAKE" both begin in that room, and the arrow in CUARTO_INICIO is
    // shown as well.
    engine.world.StartSceneName = startScene.empty() ? "CUARTO_CALLE" : startScene;

    // In a game that begins in a later room, the way out of the cell has already been found.
    if (!startScene.empty() && startScene != "CUARTO_INICIO")
        engine.world.GetScene("CUARTO_INICIO")->Movie.child("mcFlechaDerecha").show();

    if (MovieCharacter* hero = engine.characters.FindMovieCharacter("mcWendralman")) {
        hero->StartCharacter = true;
        hero->StartScene = startScene.empty() ? "CUARTO_DOCTOR" : startScene;
        // A part of the clip is tied to a flag. The head and mcBrazo follow the PUSO_ flags, for a
        // mask that is worn, and mcBrazo2 follows the ENTREGA_ flags, for one that is handed over.
        hero->AddVisibilityCondition("mcCabeza.mcMascara", "PUSO_MASCARA1");
        hero->AddVisibilityCondition("mcCabeza.mcMascara2", "PUSO_MASCARA2");
        hero->AddVisibilityCondition("mcBrazo.mcMascara", "PUSO_MASCARA1");
        hero->AddVisibilityCondition("mcBrazo.mcMascara2", "PUSO_MASCARA2");
        hero->AddVisibilityCondition("mcBrazo2.mcMascara", "ENTREGA_MASCARA1");
        hero->AddVisibilityCondition("mcBrazo2.mcMascara2", "ENTREGA_MASCARA2");
    }
    if (MovieCharacter* jack = engine.characters.FindMovieCharacter("mcJackC")) jack->StartScene = "CUARTO_JACK";
    if (MovieCharacter* eyeless = engine.characters.FindMovieCharacter("mcEyeless"))
        eyeless->StartScene = "CUARTO_EYELESS";
    if (MovieCharacter* fox = engine.characters.FindMovieCharacter("mcZorro")) {
        fox->StartScene = "CUARTO_ZORRITO";
        fox->Position = "RIGHT";
        // The fox's room sets this flag when he takes the holy water.
        fox->AddVisibilityCondition("mcCabeza.mcBotella", "GANO_BENDITA");
    }
}

}  // namespace

Engine::Setup wendral(std::string startScene) {
    // Designated initializers must keep the order in which Engine::Setup declares its members.
    return {.rooms = rooms, .AddHints = AddHints, .SetUpCharacters = SetUpCharacters, .startScene = std::move(startScene)};
}
