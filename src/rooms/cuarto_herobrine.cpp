#include "rooms/script.h"

// The school yard. Still to come: Herobrine and his six blocks.

void CuartoHerobrine(RoomScript& room) {
    room.queued("DELAY_CUARTO_HEROBRINE_INTRO")
        .start(nothing("DUMMY"))
        .after("DUMMY",
            goTo("A_CUARTO_HEROBRINE", "CUARTO_HEROBRINE", "mcFlechaAbajo.mcTarget").facing("BACK"),
            showClip("MUESTRA_HEROBRINE_MURO", "Main.Root.mcCuartoMouse.mcHerobrineMuro"));

    room.floor();
    room.hero();

    room.exit("ABAJO",
        goTo("A_CUARTO_MOUSE", "CUARTO_MOUSE", "mcFlechaArriba.mcTarget").facing("FRONT"));
}
