#include "rooms/texts/cuarto_previo_mascara.h"
#include "rooms/script.h"

// The passage before the trickster: the only place to put a mask on. Whoever goes up, leaves it off.

void CuartoPrevioMascara(RoomScript& room) {
    room.newGame()
        .start(nothing("DUMMY"))
        .after("DUMMY",
            take("GANA_MASCARA1", "MASCARA1"),
            take("GANA_MASCARA2", "MASCARA2"),
            take("GANA_ESPEJO", "ESPEJO"),
            take("GANA_MESA", "MESA"),
            setFlag("ADD_DEJO_ESPEJO", "DEJO_ESPEJO"),
            task("ADD_PREVIOUS_HINT_ACTIONS", "ADD_PREVIOUS_HINT_ACTIONS", "", "HINT_PONE_MAJORA"),
            showHintButton("HINT_BUTTON_SHOW"));
    room.queued("DELAY_CUARTO_PREVIO_MASCARA_INTRO").start(nothing("DUMMY"));

    room.floor();
    room.hero();
    room.thing("AUX_TOCADOR", "mcAuxTocador").remark(ThePlaceToPutOnAMask);
    room.thing("AUX_ABRIGO", "mcAuxAbrigo").remark(ACoatThatHugsItself);

    room.exit("DERECHA",
        showOnMap("SHOW_MAP_CUARTO_SKULL_KID", "CUARTO_SKULL_KID"),
        queue("DELAY_INTRO", "DELAY_CUARTO_SKULL_KID", "DELAY_CUARTO_SKULL_KID_INTRO"));
    room.exit("ARRIBA",
        clearFlag("DROP_PUSO_MASCARA2", "PUSO_MASCARA2"),
        clearFlag("DROP_PUSO_MASCARA1", "PUSO_MASCARA1"),
        goTo("A_CUARTO_LINK", "CUARTO_LINK", "mcFlechaAbajo.mcTarget").facing("BACK"));

    room.hideAtFirst({"mcGuiaStart", "mcSkullMuro"});
    room.frontToBack("RULE_FLECHA_DERECHA_CUARTO_PREVIO_MASCARA",
        {"FLECHA_DERECHA_CUARTO_PREVIO_MASCARA", "FLECHA_ARRIBA_CUARTO_PREVIO_MASCARA"});
}
