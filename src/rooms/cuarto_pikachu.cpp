#include "rooms/script.h"

// The house of the current. Still to come: Pikachoo.exe, who chases whoever comes in, and the way down.

void CuartoPikachu(RoomScript& room) {
    room.queued("DELAY_CUARTO_PIKACHU_INTRO")
        .start(nothing("DUMMY"))
        .after("DUMMY",
            goTo("A_CUARTO_PIKACHU", "CUARTO_PIKACHU", "mcFlechaIzquierda.mcTarget").facing("RIGHT"),
            showClip("MUESTRA_PIKACHU_MURO", "Main.Root.mcCuartoPrevioPikachu.mcPikachuMuro"));

    room.floor();
    room.hero();

    room.exit("IZQUIERDA",
        goTo("A_CUARTO_PREVIO_PIKACHU", "CUARTO_PREVIO_PIKACHU", "mcFlechaDerecha.mcTarget").facing("LEFT"));
    room.hideAtFirst({"mcJarraChocolate", "mcFlechaDerecha", "mcFlechaArriba", "mcFlechaAbajo"});
}
