#include "rooms/script.h"

// One picture between the street and the cell: Corvask and his new toy.

void CuartoLeyenda(RoomScript& room) {
    room.newGame()
        .start(
            take("GANA_NOTAS", "NOTAS_HOJA"),
            setFlag("GANO_NOTA1"));

    room.queued("DELAY_CUARTO_LEYENDA_INTRO")
        .start(
            enter("CUARTO_LEYENDA"),
            stopClip("MOVIE_STOP", "Main.Root.mcCuartoCalle.mcLuzTrailer"))
        .after("A_CUARTO_LEYENDA", nothing("DUMMY_2").wait(70))
        .after("DUMMY_2", queue("DELAY_INTRO", "DELAY_CUARTO_INICIO", "DELAY_CUARTO_INICIO_INTRO"))
        .after("A_CUARTO_LEYENDA", playClip("GPLAY_CORVASK_RIE", "mcCorvask", "Rie"));

    room.floor();
}
