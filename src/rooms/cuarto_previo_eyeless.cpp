#include "rooms/script.h"

// The graves from below. Still to come: everything but the way back up.

void CuartoPrevioEyeless(RoomScript& room) {
    room.floor();
    room.hero();

    room.exit("ARRIBA",
        clearFlag("DROP_ACTIVA_ZOOM1", "ACTIVA_ZOOM1"),
        goTo("A_CUARTO_PIKACHU", "CUARTO_PIKACHU", "mcFlechaAbajo.mcTarget").facing("BACK"));
}
