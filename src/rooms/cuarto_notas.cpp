#include "rooms/texts/cuarto_notas.h"
#include "rooms/script.h"

// The notes that the hero has found. He can't walk here: the room shows by itself when he finds a note, and whenever
// the player taps the sheet in the bar. The eighth note leads to the end of the game.

void CuartoNotas(RoomScript& room) {
    room.newGame()
        .start(nothing("DUMMY"))
        .after("DUMMY", queue("DELAY_INTRO", "DELAY_CUARTO_NOTAS", "DELAY_CUARTO_NOTAS_INTRO"));

    // The hero has found a note. NUMERO_NOTAS is 9 while he has none.
    room.queued("DELAY_CUARTO_NOTAS_INTRO")
        .start(nothing("DUMMY"))
        .after("DUMMY", decide("DECIDE_NOTAS_HOJA").when("DYNVAR@NUMERO_NOTAS=9", "SET_NUMERO_NOTAS").otherwise("INC_NOTA"))
        .named(
            setVariable("SET_NUMERO_NOTAS", "NUMERO_NOTAS", "1"),
            task("INC_NOTA", "VAR", "INC", "NUMERO_NOTAS"))
        .after("DUMMY",
            enter("CUARTO_NOTAS"),
            hideInventory("OCULTA_INVENTARIO"),
            hideClip("OCULTA_BTN_CERRAR", "mcCerrarNotas"),
            nothing("DUMMY_2").wait(10))
        .after("DUMMY_2",
            sound("START_LASER_DISSOLVE2", "laser_dissolve2"),
            setFlag("ADD_GANO_NOTA", "GANO_NOTA<NUMERO_NOTAS>"),
            playClip("ENCIENDE_NOTAS", "mcNotas.mcGraph.mcNota<NUMERO_NOTAS>", "Llega"))
        .after("ENCIENDE_NOTAS", nothing("DUMMY_3").wait(25))
        .after("DUMMY_3",
            goBack("A_ESCENA_PREVIA"),
            showInventory("MUESTRA_INVENTARIO"),
            face("ORIENTA_FRONT", "FRONT").wait(10))
        .after("ORIENTA_FRONT",
            decide("DECIDE_GANO_NOTA")
                .when("HAVE@GANO_NOTA1;HAVE@GANO_NOTA2;HAVE@GANO_NOTA3;HAVE@GANO_NOTA4;HAVE@GANO_NOTA5;HAVE@GANO_NOTA6;HAVE@GANO_NOTA7;HAVE@GANO_NOTA8", "DUMMY_4")
                .otherwise("NADA"))
        .named(nothing("DUMMY_4"))
        .after("DUMMY_4",
            sound("START_LASER_TRANSFORMA", "laser_transforma"),
            fadeOut("APAGA_CURRENT_CHARACTER", "CURRENT_CHARACTER", 20))
        .after("APAGA_CURRENT_CHARACTER", nothing("DUMMY_5").wait(10))
        .after("DUMMY_5", queue("DELAY_INTRO", "DELAY_CUARTO_FINAL", "DELAY_CUARTO_FINAL_INTRO"));

    // The player opens the notes from the bar.
    room.queued("DELAY_CUARTO_NOTAS_VER")
        .start(
            hideInventory("OCULTA_INVENTARIO"),
            enter("CUARTO_NOTAS"),
            showClip("MUESTRA_BTN_CERRAR", "mcCerrarNotas"));

    room.floor();

    Thing notes = room.thing("NOTAS", "mcNotas").ignoresTaps();
    Thing sheet = room.thing("NOTAS_HOJA", "mcNotasHoja").description(FoundNotes).with(&Item::AlwaysSecondInInventory, true);
    // During a chase the notes stay closed.
    sheet.onTapInBar()
        .startInBar(decide("DECIDE_COMPLETO_MEDALLON").when("TIMER_RUNNING", "NADA").otherwise("DELAY_VER"))
        .named(queue("DELAY_VER", "DELAY_CUARTO_NOTAS", "DELAY_CUARTO_NOTAS_VER"));
    for (const std::string number : {"1", "2", "3", "4", "5", "6", "7", "8"}) {
        notes.showsPart("mcGraph.mcNota" + number, "GANO_NOTA" + number);
        sheet.showsPart("mcGraph.mcNota" + number, "GANO_NOTA" + number);
    }

    room.thing("CERRAR_NOTAS", "mcCerrarNotas")
        .onTap()
        .start(goBack("A_ESCENA_PREVIA"), showInventory("MUESTRA_INVENTARIO"));
}
