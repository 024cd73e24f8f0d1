/*
 * Declares one room: things that each carry a remark, three exits, and the front-to-back order of
 * the arrows. CuartoDummy holds no state of its own and only registers these with the RoomScript
 * it is given.
 */
#include "rooms/texts/cuarto_dummy.h"
#include "rooms/script.h"
#include "rooms/texts/everywhere.h"

// The signpost, where three ways meet.

void CuartoDummy(RoomScript& room) {
    room.floor();
    room.hero();
    room.thing("AUX_LETRERO", "mcAuxLetrero").remark(TheArrowsPointAtThePost);
    room.thing("AUX_AUTOESTOP", "mcAuxAutoestop").remark(HeWaitsForALift);
    room.thing("AUX_OJO_CIELO", "mcAuxOjoCielo").remark(IUsedToKnockFirst);
    Thing sun = room.thing("AUX_SOL_PINTADO", "mcAuxSolPintado").remark(SomebodyPutTheBrushAway);
    // Both masks get the same script, so using MASCARA1 or MASCARA2 on AUX_SOL_PINTADO speaks the
    // same line. No step here takes the mask away.
    for (const char* mask : {"MASCARA1", "MASCARA2"}) sun.onUse(mask).start(say("MSJ_PANEL", TheSkyWontFallForAMask));
    room.thing("AUX_HILO_DUMMY", "mcAuxHilo").remark(MoreThreadsThanBefore);

    room.exit("ARRIBA",
        enter("CUARTO_EYELESS", "mcFlechaAbajo.mcTarget").facing("BACK"));
    room.exit("DERECHA",
        showOnMap("CUARTO_GANADOR"),
        enter("CUARTO_GANADOR", "mcFlechaIzquierda.mcTarget").facing("RIGHT"));
    room.exit("ABAJO",
        showOnMap("CUARTO_TELETUBIE"),
        enter("CUARTO_TELETUBIE", "mcFlechaIzquierda.mcTarget").facing("RIGHT"));

    room.frontToBack("RULE_FLECHA_ABAJO_CUARTO_DUMMY",
        {"FLECHA_ABAJO_CUARTO_DUMMY", "FLECHA_DERECHA_CUARTO_DUMMY", "FLECHA_ARRIBA_CUARTO_DUMMY"});
}
