#include "rooms/script.h"

// Inside the shell. Still to come: Zonic.exe, and what he has collected.

void CuartoSonic(RoomScript& room) {
    room.queued("DELAY_CUARTO_SONIC_INTRO")
        .start(nothing("DUMMY"))
        .after("DUMMY",
            goTo("A_CUARTO_SONIC", "CUARTO_SONIC", "mcFlechaIzquierda.mcTarget").facing("RIGHT"));

    room.floor();
    room.hero();

    room.exit("IZQUIERDA",
        goTo("A_CUARTO_PREVIO_SONIC", "CUARTO_PREVIO_SONIC", "mcFlechaDerecha.mcTarget").facing("LEFT"));
    room.hideAtFirst({"mcSonicAtaca"});
}
