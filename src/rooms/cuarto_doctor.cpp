#include "rooms/script.h"

// The laboratory. Still to come: the doctor, his table, and what lies about.

void CuartoDoctor(RoomScript& room) {
    room.floor();
    room.hero();

    room.exit("ABAJO",
        goTo("A_CUARTO_PREVIO_PIKACHU", "CUARTO_PREVIO_PIKACHU", "mcFlechaArriba.mcTarget").facing("FRONT"));
    room.exit("DERECHA",
        showOnMap("SHOW_MAP_CUARTO_MOUSE", "CUARTO_MOUSE"),
        queue("DELAY_INTRO", "DELAY_CUARTO_MOUSE", "DELAY_CUARTO_MOUSE_INTRO"));
}
