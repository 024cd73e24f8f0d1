#include "rooms/texts/cuarto_doctor.h"
#include "rooms/script.h"

// The laboratory of a doctor whose mouse went into the wall and never came back. Still to come: his talk, and the
// way into the wall.

void CuartoDoctor(RoomScript& room) {
    room.newGame()
        .start(nothing("DUMMY"))
        .after("DUMMY",
            take("GANA_CONEJO_INV", "CONEJO_INV"),
            take("GANA_CASITA_MONOPOLIO", "CASITA_MONOPOLIO"));

    room.queued("DELAY_CUARTO_DOCTOR_INTRO").start(nothing("DUMMY"));

    room.floor();
    room.hero();
    room.thing("RATON", "mcRaton").deaf();
    room.thing("DOCTOR_SILUETA", "mcDoctorSilueta").description(AScientist).onTap();
    room.thing("DOCTOR_MESA", "mcDoctorMesa").deaf();

    Thing match = room.thing("FOSFORO", "mcFosforo").pickUp("AGACHA_ESPALDA", "AgachaEspalda", "BACK", AMatchstick);
    match.onUse("CAJA_FOSFORO").startInBar(queue("DELAY_FOSFORO", "DELAY_CUARTO_JACK", "DELAY_CUARTO_JACK_FOSFORO"));
    room.thing("ENCHUFE", "mcEnchufe").pickUp("AGACHA_PERFIL", "AgachaPerfil", "LEFT", AComputerCable);

    room.exit("ABAJO",
        goTo("A_CUARTO_PREVIO_PIKACHU", "CUARTO_PREVIO_PIKACHU", "mcFlechaArriba.mcTarget").facing("FRONT"));
    room.exit("DERECHA",
        showOnMap("SHOW_MAP_CUARTO_MOUSE", "CUARTO_MOUSE"),
        queue("DELAY_INTRO", "DELAY_CUARTO_MOUSE", "DELAY_CUARTO_MOUSE_INTRO"));

    room.frontToBack("RULE_RATON",
        {"FLECHA_ABAJO_CUARTO_DOCTOR", "ENCHUFE", "RATON", "DOCTOR_SILUETA", "DOCTOR_MESA", "FLECHA_DERECHA_CUARTO_DOCTOR", "FOSFORO"});
    room.hideAtFirst({"mcGuiaConversar", "mcRaton", "mcGuiaStart2", "mcMouseMuro"});
}
