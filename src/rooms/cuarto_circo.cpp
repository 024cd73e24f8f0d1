#include "rooms/texts/cuarto_circo.h"
#include "rooms/script.h"

// The circus. Still to come: the wheel, the booth, and the way up to Laughing Jack.

void CuartoCirco(RoomScript& room) {
    room.floor();
    room.hero();
    room.thing("JARRA_CHOCOLATE", "mcJarraChocolate").pickUp("AGACHA_ESPALDA", "AgachaEspalda", "BACK", AnEmptyPitcher);

    room.exit("IZQUIERDA",
        clearFlag("DROP_ACTIVA_ZOOM1", "ACTIVA_ZOOM1"),
        goTo("A_CUARTO_PREVIO_PIKACHU", "CUARTO_PREVIO_PIKACHU", "mcFlechaAbajo.mcTarget").facing("BACK"));
    room.hideAtFirst({"mcFlechaDerecha", "mcFlechaArriba", "mcFlechaAbajo"});
}
