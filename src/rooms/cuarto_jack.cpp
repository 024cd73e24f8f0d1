#include "rooms/texts/cuarto_jack.h"
#include "rooms/script.h"

// The toy box. Still to come: Laughing Jack.

void CuartoJack(RoomScript& room) {
    room.queued("DELAY_CUARTO_JACK_INTRO")
        .start(nothing("DUMMY"))
        .after("DUMMY",
            goTo("A_CUARTO_JACK", "CUARTO_JACK", "mcFlechaAbajo.mcTarget").facing("BACK"));

    // What belongs together finds together in the bar, in whatever room the hero is.
    room.queued("DELAY_CUARTO_JACK_PALETA")
        .start(nothing("DUMMY"))
        .after("DUMMY",
            lose("PIERDE_PINCEL", "PINCEL"),
            changeLook("PALETA_PINCEL", "PALETA", "Pincel"),
            setFlag("ADD_PINCEL_PALETA", "PINCEL_PALETA"),
            describe("CAMBIA_INFO_PALETA", "PALETA", APaletteWithABrush),
            setFlag("ADD_HINT_JUNTA_PINCEL", "HINT_JUNTA_PINCEL"));
    room.queued("DELAY_CUARTO_JACK_FOSFORO")
        .start(nothing("DUMMY"))
        .after("DUMMY",
            lose("PIERDE_CAJA_FOSFORO", "CAJA_FOSFORO"),
            changeLook("FOSFORO_PRENDIDA", "FOSFORO", "Prendida"),
            setFlag("ADD_PRENDIO_FOSFORO", "PRENDIO_FOSFORO"),
            describe("CAMBIA_INFO_FOSFORO", "FOSFORO", ALitMatch),
            setFlag("ADD_HINT_PRENDE_FOSFORO", "HINT_PRENDE_FOSFORO"));

    room.floor();
    room.hero();

    room.thing("POKEBOLA", "mcPokebola")
        .pickUp("CHAR_GSTOP_AGACHA_PERFIL", "AgachaPerfil", "RIGHT",
            describe("CAMBIA_INFO_POKEBOLA", "POKEBOLA", AnEmptyCaptureBall),
            take("GANA_POKEBOLA", "POKEBOLA"),
            face("ORIENTA_RIGHT", "RIGHT"));

    room.exit("ABAJO",
        goTo("A_CUARTO_CIRCO", "CUARTO_CIRCO", "mcFlechaArriba.mcTarget").facing("FRONT"));
}
