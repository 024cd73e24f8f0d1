/*
 * Runs the meeting with Eyeless in the cave, with its two outcomes, and ties the cave to the rooms
 * beside and above it. DELAY_CUARTO_PREVIO_EYELESS_ENTRA_EYELESS hides the exits, lets him walk in
 * and starts the clock. The hammer stops it and sets DERROTO_EYELESS; otherwise
 * DELAY_ATRAPA_EYELESS runs, and puts figures and exits back so that the meeting can be repeated.
 * He goes by two names here: mcEyeless when he walks, and EYELESS_CUARTO_PREVIO_EYELESS when he is
 * shown, hidden or hit.
 */
#include "rooms/texts/cuarto_previo_eyeless.h"
#include "rooms/script.h"
#include "rooms/texts/cuarto_previo_mouse.h"
#include "rooms/texts/everywhere.h"

// A cave under a graveyard, with coffins in its roof. Eyeless lives next door. The ocarina lures him out, and then the
// hero has five seconds to use the hammer.

void CuartoPrevioEyeless(RoomScript& room) {
    room.with(&Scene::RuleSorting, true);

    // A game begun in this room hands over the two things the meeting needs: the ocarina to call
    // him and the hammer to beat him.
    room.newGame()
        .start(
            take("OCARINA"),
            take("MARTILLO"),
            showHintButton("HINT_BUTTON_SHOW"));

    // Eyeless comes in and walks past the hero, who is behind him then.
    room.queued("DELAY_CUARTO_PREVIO_EYELESS_ENTRA_EYELESS")
        .start(
            enter("CUARTO_PREVIO_EYELESS").with(&Task::Expresion, "Asusta").wait(5),
            hide("FLECHA_DERECHA_CUARTO_PREVIO_EYELESS"),
            hide("FLECHA_ARRIBA_CUARTO_PREVIO_EYELESS"),
            moveCharacter("REUBICA_EYELESS", "mcEyeless", "CUARTO_PREVIO_EYELESS"))
        .after("A_CUARTO_PREVIO_EYELESS",
            hideClip("OCULTA_BLOCK_WALK", "mcBlockWalk"),
            walkTo("CAMINAR_WALK_EYELESS", "mcGuiaWalkWenyess").by("mcEyeless").facing("LEFT"),
            allowOnly("MOUSE_DISABLED", "", "MARTILLO"))
        .after("CAMINAR_WALK_EYELESS",
            setFlag("ACTIVA_TIMER_EYELESS"),
            showClip("MUESTRA_BLOCK_WALK", "mcBlockWalk"));

    // The name links the clock to ACTIVA_TIMER_EYELESS, DESACTIVA_TIMER_EYELESS and
    // DELAY_ATRAPA_EYELESS. The clock is started after CAMINAR_WALK_EYELESS, so his walk past the
    // hero takes nothing from the five seconds. mcBlockWalk is hidden for that walk and shown
    // again afterwards.
    room.chase("EYELESS", 5);
    // After the defeat the entrance is undone step by step: Eyeless goes back to his place and is
    // hidden, the arrows return and the mouse is freed. If one of these were left out, the player
    // would be stuck or the next meeting would begin wrongly. The hammer isn't taken away, so the
    // last remark depends on whether the hero has it with him.
    room.queued("DELAY_ATRAPA_EYELESS")
        .start(
            face("ORIENTA_RIGHT", "RIGHT").by("EYELESS_CUARTO_PREVIO_EYELESS"),
            sound("START_CARTOON_SORPRENDE", "cartoon_sorprende"),
            say("MSJ_EYELESS", ShhThoseShoes).by("EYELESS_CUARTO_PREVIO_EYELESS").poses("Escucha", "RIGHT").heroLooks("Asusta", "Asusta"))
        .after("MSJ_EYELESS", walkUpTo("CAMINAR", "mcWendralman", "mcGuiaEyeless").by("mcEyeless").with(&Walking::FaceEachOther, false))
        .after("CAMINAR",
            hide("CURRENT_CHARACTER"),
            play("EYELESS_CUARTO_EYELESS_GPLAY_AGARRA", "EYELESS_CUARTO_PREVIO_EYELESS", "Agarra").wait(25))
        .defeat("EYELESS_CUARTO_EYELESS_GPLAY_AGARRA", "Eyeless2",
            goTo("A_CUARTO_PREVIO_EYELESS_2", "CUARTO_PREVIO_EYELESS", "mcGuiaStart").facing("RIGHT").with(&Task::Expresion, "Normal"),
            face("ORIENTA_LEFT", "LEFT").by("EYELESS_CUARTO_EYELESS"),
            put("MUEVE_EYELESS_CUARTO_EYELESS_EYELESS", "EYELESS_CUARTO_EYELESS", "mcGuiaEyeless"),
            face("ORIENTA_LEFT2", "LEFT").by("EYELESS_CUARTO_PREVIO_EYELESS"),
            put("MUEVE_EYELESS_CUARTO_EYELESS_EYELESS2", "EYELESS_CUARTO_PREVIO_EYELESS", "mcGuiaWenyess"),
            hide("EYELESS_CUARTO_PREVIO_EYELESS"),
            show("FLECHA_DERECHA_CUARTO_PREVIO_EYELESS"),
            show("FLECHA_ARRIBA_CUARTO_PREVIO_EYELESS"),
            show("CURRENT_CHARACTER"),
            allowAll("MOUSE_ENABLED"))
        .after("SCREEN_PERDISTE",
            decide("DECIDE_TRAE_MARTILLO").when("ITEM_IN_INVENTORY@MARTILLO", "MSJ_MARTILLO").otherwise("MSJ_SIN_MARTILLO"))
        .named(
            say("MSJ_MARTILLO", AHardHittingArgument).facing("FRONT"),
            say("MSJ_SIN_MARTILLO", LowBlowsAreJacksDepartment).facing("FRONT"));

    room.floor();

    Thing eyeless = room.thing("EYELESS_CUARTO_PREVIO_EYELESS", "mcEyeless");
    // The clock is stopped first, so that it can't run out during the blow. Both figures are
    // hidden while CAE_EYELESS plays the scene in front of everything, and he gives up that place
    // when it ends. Two lines of steps then wait for the same clip: he fades out while the hero
    // comes back and speaks. The mouse is freed only after the hero's remark.
    eyeless.onUse("MARTILLO")
        .start(
            setFlag("DESACTIVA_TIMER_EYELESS"),
            lose("MARTILLO"),
            hide("CURRENT_CHARACTER"),
            hide("EYELESS_CUARTO_PREVIO_EYELESS"),
            show("CAE_EYELESS"),
            keepInFront("CAE_EYELESS_ALWAYS_FORWARD", "CAE_EYELESS"),
            bringForward("BRING_FORWARD_CAE_EYELESS", "CAE_EYELESS"),
            task("DESACTIVA_VISIBILIDAD", "VISIBILITY", "DISABLED"),
            play("CAE_EYELESS_GPLAY_GOLPEA_MARTILLO", "CAE_EYELESS", "GolpeaMartillo"))
        .after("CAE_EYELESS_GPLAY_GOLPEA_MARTILLO",
            keepInFront("CAE_EYELESS_ALWAYS_FORWARD_2", "CAE_EYELESS", false),
            setFlag("DERROTO_EYELESS"),
            setFlag("HINT_DERROTA_EYELESS"),
            crossOut("SHOW_X_CUARTO_EYELESS", "CUARTO_EYELESS"),
            show("FLECHA_DERECHA_CUARTO_PREVIO_EYELESS"),
            show("FLECHA_ARRIBA_CUARTO_PREVIO_EYELESS"),
            pose("CAE_EYELESS_GSTOP_DERROTADO", "CAE_EYELESS", "Derrotado"),
            fadeOut("APAGA_CAE_EYELESS", "CAE_EYELESS", 10))
        .after("APAGA_CAE_EYELESS", hide("CAE_EYELESS"))
        .after("CAE_EYELESS_GPLAY_GOLPEA_MARTILLO",
            task("ACTIVA_VISIBILIDAD", "VISIBILITY", "ENABLED"),
            show("CURRENT_CHARACTER"))
        .after("MUESTRA_CURRENT_CHARACTER", say("MSJ_WENDRALMAN", TheHammerWorkedVeryWell).looks("Alegre"))
        .after("MSJ_WENDRALMAN",
            allowAll("MOUSE_ENABLED"),
            nothing("DUMMY_ANUNCIO"))
        .advert();

    room.hero();
    room.thing("AUX_LECTOR", "mcAuxLector").remark(HeReadsThePaper);
    room.thing("AUX_ATAUD", "mcAuxAtaud").remark(ThisOneSmilesInHisSleep);
    room.thing("AUX_HILO_PREVIO_EYELESS", "mcAuxHilo").remark(CorvaskListens);
    // With Eyeless unbeaten, the jump goes into the ocarina's own script in
    // cuarto_previo_mouse.cpp, at DECIDE_DERROTO_EYELESS, and so passes over its menu. There
    // IN_SCENE@CUARTO_PREVIO_EYELESS makes the hero play. That step can't be renamed without
    // changing this call.
    room.thing("AUX_PUERTA_EYELESS", "mcAuxPuertaEyeless")
        .ignoresTaps()
        .onUse("OCARINA")
        .start(decide("DECIDE_DERROTO_EYELESS").when("HAVE@DERROTO_EYELESS", "MSJ_PANEL").otherwise("MSJ_WENDRALMAN"))
        .named(
            say("MSJ_PANEL", NoEncore),
            say("MSJ_WENDRALMAN", OneDoesNotKnockWithAnOcarina))
        .after("MSJ_WENDRALMAN",
            jump("TOCA", "OCARINA", "InventoryCuartoPrevioMouse", "DECIDE_DERROTO_EYELESS"));
    room.thing("CAE_EYELESS", "mcCaeEyeless").ignoresTaps();
    room.thing("PARED_PEYELESS", "mcParedPEyeless").ignoresTaps();
    room.thing("LUPA", "mcLupa").pickUp("AGACHA_ESPALDA", "AgachaEspalda", "BACK", AMagnifyingGlass);
    // Not the cable for Pikachoo.exe: used on his rod, it only gets a remark.
    room.thing("CABLE2", "mcCable2").pickUp("AGACHA_PERFIL", "AgachaPerfil", "LEFT", AWireForASpotlight);
    // Eyeless's likeness, burnt into the wall: it shows once the hero has met him.
    room.thing("EYELESS_CABEZA", "mcEyelessCabeza").with(&Item::AlwaysForward, true).remark(ALikenessBurntIntoTheWall);

    room.exit("DERECHA",
        showOnMap("CUARTO_EYELESS"),
        queue("DELAY_INTRO", "DELAY_CUARTO_EYELESS", "DELAY_CUARTO_EYELESS_INTRO"));
    // Enters the room directly and not through DELAY_CUARTO_PIKACHU_INTRO, so no clock starts
    // there. The arrow that leads down from it appears only after Pikachoo.exe is beaten.
    room.exit("ARRIBA",
        clearFlag("ACTIVA_ZOOM1"),
        enter("CUARTO_PIKACHU", "mcFlechaAbajo.mcTarget").facing("BACK"));

    room.hideAtFirst({"mcGuiaStart", "mcGuiaWenyess", "mcEyeless", "mcGuiaWalk", "mcCaeEyeless", "mcGuiaWalkWenyess", "mcEyelessCabeza"});
    // CAE_EYELESS has a fixed place in this order; keepInFront lifts him out of it just for the
    // blow.
    room.frontToBack("RULE_CAE_EYELESS",
        {"EYELESS_CABEZA", "PARED_PEYELESS", "CABLE2", "CAE_EYELESS", "FLECHA_DERECHA_CUARTO_PREVIO_EYELESS",
            "FLECHA_ARRIBA_CUARTO_PREVIO_EYELESS", "LUPA"});
}
