#include "rooms/script.h"

// The toy box. Still to come: Laughing Jack.

void CuartoJack(RoomScript& room) {
    room.queued("DELAY_CUARTO_JACK_INTRO")
        .start(nothing("DUMMY"))
        .after("DUMMY",
            goTo("A_CUARTO_JACK", "CUARTO_JACK", "mcFlechaAbajo.mcTarget").facing("BACK"));

    room.floor();
    room.hero();

    room.exit("ABAJO",
        goTo("A_CUARTO_CIRCO", "CUARTO_CIRCO", "mcFlechaArriba.mcTarget").facing("FRONT"));
}
