#include "rooms/texts/cuarto_circo.h"
#include "rooms/script.h"

// The circus. Still to come: the wheel and the booth.

void CuartoCirco(RoomScript& room) {
    room.floor();
    room.hero();
    room.thing("JARRA_CHOCOLATE", "mcJarraChocolate").pickUp("AGACHA_ESPALDA", "AgachaEspalda", "BACK", AnEmptyPitcher);

    room.exit("ARRIBA",
        showOnMap("SHOW_MAP_CUARTO_JACK", "CUARTO_JACK"),
        queue("DELAY_INTRO", "DELAY_CUARTO_JACK", "DELAY_CUARTO_JACK_INTRO"));
    room.exit("IZQUIERDA",
        clearFlag("DROP_ACTIVA_ZOOM1", "ACTIVA_ZOOM1"),
        goTo("A_CUARTO_PREVIO_PIKACHU", "CUARTO_PREVIO_PIKACHU", "mcFlechaAbajo.mcTarget").facing("BACK"));
}
