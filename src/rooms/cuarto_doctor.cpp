#include "rooms/script.h"

// The laboratory. Still to come: the doctor, his table, and the way right to the crazy mouse.

void CuartoDoctor(RoomScript& room) {
    room.floor();
    room.hero();

    room.exit("ABAJO",
        goTo("A_CUARTO_PREVIO_PIKACHU", "CUARTO_PREVIO_PIKACHU", "mcFlechaArriba.mcTarget").facing("FRONT"));
    room.hideAtFirst({"mcJarraChocolate", "mcFlechaDerecha", "mcFlechaIzquierda", "mcFlechaArriba"});
}
