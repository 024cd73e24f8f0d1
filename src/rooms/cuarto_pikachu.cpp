#include "rooms/script.h"

// The house of the current. Still to come: Pikachoo.exe, who chases whoever comes in.

void CuartoPikachu(RoomScript& room) {
    room.queued("DELAY_CUARTO_PIKACHU_INTRO")
        .start(nothing("DUMMY"))
        .after("DUMMY",
            goTo("A_CUARTO_PIKACHU", "CUARTO_PIKACHU", "mcFlechaIzquierda.mcTarget").facing("RIGHT"),
            showClip("MUESTRA_PIKACHU_MURO", "Main.Root.mcCuartoPrevioPikachu.mcPikachuMuro"),
            show("MUESTRA_FLECHA_IZQUIERDA_CUARTO_PIKACHU", "FLECHA_IZQUIERDA_CUARTO_PIKACHU"),
            show("MUESTRA_FLECHA_ABAJO_CUARTO_PIKACHU", "FLECHA_ABAJO_CUARTO_PIKACHU"));

    room.floor();
    room.hero();

    room.exit("IZQUIERDA",
        goTo("A_CUARTO_PREVIO_PIKACHU", "CUARTO_PREVIO_PIKACHU", "mcFlechaDerecha.mcTarget").facing("LEFT"));
    room.exit("ABAJO",
        setFlag("ADD_ACTIVA_ZOOM1", "ACTIVA_ZOOM1"),
        showOnMap("SHOW_MAP_CUARTO_PREVIO_EYELESS", "CUARTO_PREVIO_EYELESS"),
        goTo("A_CUARTO_PREVIO_EYELESS_2", "CUARTO_PREVIO_EYELESS", "mcFlechaArriba.mcTarget").facing("FRONT"));
    room.hideAtFirst({"mcFlechaVolver"});
}
