#include "rooms/script.h"

// The gallery of one picture. Still to come: Ash, and what lies about.

void CuartoPrevioMouse(RoomScript& room) {
    room.floor();
    room.hero();

    room.exit("IZQUIERDA",
        goTo("A_CUARTO_MOUSE", "CUARTO_MOUSE", "mcFlechaDerecha.mcTarget").facing("LEFT"));
    room.exit("ABAJO",
        showOnMap("SHOW_MAP_CUARTO_DESPUES_PIKACHU", "CUARTO_DESPUES_PIKACHU"),
        goTo("A_CUARTO_DESPUES_PIKACHU", "CUARTO_DESPUES_PIKACHU", "mcFlechaArriba.mcTarget").facing("FRONT"));
}
