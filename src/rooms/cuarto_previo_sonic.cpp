#include "rooms/script.h"

// The road of snails. Still to come: the earth in which a tree can grow, and the chase.

void CuartoPrevioSonic(RoomScript& room) {
    room.floor();
    room.hero();

    room.exit("DERECHA",
        showOnMap("SHOW_MAP_CUARTO_SONIC", "CUARTO_SONIC"),
        queue("DELAY_INTRO", "DELAY_CUARTO_SONIC", "DELAY_CUARTO_SONIC_INTRO"));
    room.exit("IZQUIERDA",
        goTo("A_CUARTO_DESPUES_PIKACHU", "CUARTO_DESPUES_PIKACHU", "mcFlechaDerecha.mcTarget").facing("LEFT"));
}
