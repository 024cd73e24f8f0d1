#include "rooms/script.h"

// The haunted bedroom. Still to come: all but the way back out.

void CuartoLavender(RoomScript& room) {
    room.floor();
    room.hero();
    room.exit("ARRIBA",
        goTo("A_CUARTO_GANADOR", "CUARTO_GANADOR", "mcFlechaAbajo.mcTarget").facing("BACK"));
}
