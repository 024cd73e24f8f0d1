/*
 * Sets up a room that reads and clears the hero's mask, kept in PUSO_MASCARA1 and PUSO_MASCARA2.
 * The dressing table chooses its remark by these flags, the way up clears them, and the way right
 * leaves them alone, so that he reaches the party masked.
 */
#include "rooms/texts/cuarto_previo_mascara.h"
#include "rooms/script.h"
#include "rooms/texts/everywhere.h"

// The cloakroom before Skull Guy's party: the only place to put a mask on. If the hero goes up, he leaves the mask off.

void CuartoPrevioMascara(RoomScript& room) {
    // A game begun here needs what earlier rooms would have given, and the hints start at
    // HINT_PONE_MAJORA.
    room.newGame()
        .start(
            take("MASCARA1"),
            take("MASCARA2"),
            take("ESPEJO"),
            take("MESA"),
            setFlag("DEJO_ESPEJO"),
            skipHintsBefore("ADD_PREVIOUS_HINT_ACTIONS", "HINT_PONE_MAJORA"),
            showHintButton("HINT_BUTTON_SHOW"));

    room.floor();
    room.hero();
    Thing stand = room.thing("AUX_TOCADOR", "mcAuxTocador");
    stand.onTap()
        .start(lookAt("MIRA", "AUX_TOCADOR").wait(10))
        .after("MIRA",
            decide("DECIDE_PUSO_MASCARA")
                .when("HAVE@PUSO_MASCARA1", "MSJ_MASCARA")
                .when("HAVE@PUSO_MASCARA2", "MSJ_MASCARA")
                .otherwise("MSJ_WENDRALMAN"))
        .named(
            say("MSJ_MASCARA", WithThisFaceIWouldBeLetIn).facing("FRONT"),
            say("MSJ_WENDRALMAN", ThePlaceToPutOnAMask).facing("FRONT"));
    // Using a mask on the table only brings a remark; it doesn't set PUSO_MASCARA1 or
    // PUSO_MASCARA2.
    for (const char* mask : {"MASCARA1", "MASCARA2"}) stand.onUse(mask).start(say("MSJ_PANEL", ThatOnlyLeavesMyFace));
    room.thing("AUX_ABRIGO", "mcAuxAbrigo").remark(ACoatThatHugsItself);
    room.thing("AUX_TRAJE", "mcAuxTraje").remark(TheLastGuestHasLostWeight);
    room.thing("AUX_MOSTRADOR", "mcAuxMostrador").remark(HandedInWithItsHat);
    room.thing("AUX_HILO_PREVIO_MASCARA", "mcAuxHilo").remark(MoreThreadsThanBefore);
    room.thing("SKULL_MURO", "mcSkullMuro").with(&Item::AlwaysBackward, true).remark(ALikenessBurntIntoTheWall);

    room.exit("DERECHA",
        showOnMap("CUARTO_SKULL_KID"),
        queue("DELAY_INTRO", "DELAY_CUARTO_SKULL_KID", "DELAY_CUARTO_SKULL_KID_INTRO"));
    // Until DERROTO_SKULL is set, both mask hints are dropped too, since the hero will have to put
    // a mask on again. Afterwards they stay as they are.
    room.exit("ARRIBA",
            clearFlag("PUSO_MASCARA2"),
            clearFlag("PUSO_MASCARA1"),
            decide("DECIDE_DERROTO_SKULL").when("HAVE@DERROTO_SKULL", "NADA").otherwise("DROP_HINT_PONE_MASCARA"),
            enter("CUARTO_LINK", "mcFlechaAbajo.mcTarget").facing("BACK"))
        .named(clearFlag("HINT_PONE_MASCARA"))
        .after("DROP_HINT_PONE_MASCARA", clearFlag("HINT_PONE_MASCARA_2"));

    room.hideAtFirst({"mcGuiaStart", "mcSkullMuro"});
    room.frontToBack("RULE_FLECHA_DERECHA_CUARTO_PREVIO_MASCARA",
        {"FLECHA_DERECHA_CUARTO_PREVIO_MASCARA", "FLECHA_ARRIBA_CUARTO_PREVIO_MASCARA"});
}
