#include "rooms/script.h"

// The powder store. Still to come: the crazy mouse and his bomb.

void CuartoMouse(RoomScript& room) {
    room.queued("DELAY_CUARTO_MOUSE_INTRO")
        .start(nothing("DUMMY"))
        .after("DUMMY",
            goTo("A_CUARTO_MOUSE", "CUARTO_MOUSE", "mcFlechaIzquierda.mcTarget").facing("RIGHT"),
            show("MUESTRA_FLECHA_ARRIBA_CUARTO_MOUSE", "FLECHA_ARRIBA_CUARTO_MOUSE"),
            show("MUESTRA_FLECHA_DERECHA_CUARTO_MOUSE", "FLECHA_DERECHA_CUARTO_MOUSE"),
            show("MUESTRA_FLECHA_IZQUIERDA_CUARTO_MOUSE", "FLECHA_IZQUIERDA_CUARTO_MOUSE"));

    room.floor();
    room.hero();

    room.exit("IZQUIERDA",
        goTo("A_CUARTO_DOCTOR", "CUARTO_DOCTOR", "mcFlechaDerecha.mcTarget").facing("LEFT"));
    room.exit("DERECHA",
        showOnMap("SHOW_MAP_CUARTO_PREVIO_MOUSE", "CUARTO_PREVIO_MOUSE"),
        goTo("A_CUARTO_PREVIO_MOUSE", "CUARTO_PREVIO_MOUSE", "mcFlechaIzquierda.mcTarget").facing("RIGHT"),
            show("MUESTRA_FLECHA_ARRIBA_CUARTO_MOUSE", "FLECHA_ARRIBA_CUARTO_MOUSE"),
            show("MUESTRA_FLECHA_DERECHA_CUARTO_MOUSE", "FLECHA_DERECHA_CUARTO_MOUSE"),
            show("MUESTRA_FLECHA_IZQUIERDA_CUARTO_MOUSE", "FLECHA_IZQUIERDA_CUARTO_MOUSE"));
    room.exit("ARRIBA",
        showOnMap("SHOW_MAP_CUARTO_HEROBRINE", "CUARTO_HEROBRINE"),
        queue("DELAY_INTRO", "DELAY_CUARTO_HEROBRINE", "DELAY_CUARTO_HEROBRINE_INTRO"));
    room.hideAtFirst({"mcHerobrineMuro"});
}
