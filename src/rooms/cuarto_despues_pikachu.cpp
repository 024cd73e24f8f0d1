#include "rooms/script.h"

// The parcel office. Still to come: Sally, and the hole into the house of the current.

void CuartoDespuesPikachu(RoomScript& room) {
    room.floor();
    room.hero();

    room.exit("ARRIBA",
        goTo("A_CUARTO_PREVIO_MOUSE", "CUARTO_PREVIO_MOUSE", "mcFlechaAbajo.mcTarget").facing("BACK"));
    room.exit("DERECHA",
        showOnMap("SHOW_MAP_CUARTO_PREVIO_SONIC", "CUARTO_PREVIO_SONIC"),
        goTo("A_CUARTO_PREVIO_SONIC", "CUARTO_PREVIO_SONIC", "mcFlechaIzquierda.mcTarget").facing("RIGHT"));
}
